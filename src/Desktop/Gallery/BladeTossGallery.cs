using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the blade toss game at its decisive moments, played by a component that never misses.</summary>
public static class BladeTossGallery
{
    private const int Level = StageIds.BladeToss;

    public static IEnumerable<Screenshot> Pages =>
    [
        new("blade-toss", () => Play(stage: 4, score: 4)),
        new("blade-toss-boss", () => Play(stage: 5, score: 5)),
        new("blade-toss-sky", () => Play(stage: 6, score: 4)),
        new("blade-toss-melon", () => Play(stage: 10, score: 3)),
        new("film-blade-toss", () => Play(stage: 4, score: 6)) { Pictures = 40 },
        new("film-blade-toss-prize", () => Play(stage: 5, score: 9)) { Pictures = 40 },
        new("film-blade-toss-lost", () => Play(stage: 2, score: 4, isHasty: true)) { Pictures = 30 },
    ];

    /// <param name="stage">Stage that the pictures show.</param>
    /// <param name="score">Points in this stage at which the pictures begin.</param>
    /// <param name="isHasty">Whether the player loses from then on, see <see cref="BladeTossBot.IsHasty"/>.</param>
    private static IEnumerator<WaitFor?> Play(int stage, int score, bool isHasty = false)
    {
        yield return ContentStore.LoadScene("scene/mini_knife");
        WindowGallery.Prepare();
        CameraManager.Instance.Init();
        Rand.Seed(3);
        LevelContext.Open(Level, Level);
        LevelKinds.Create(ELevelType.MiniGameBladeToss);
        yield return null;
        var level = (GameMiniBladeTossLevel)BaseLevel.Instance!;
        level.StartGame();
        var game = level.Game<BladeTossGame>();
        var player = SceneObject.CreateWith<BladeTossBot>("Player");
        player.Game = game;
        while (game.Stage < stage) yield return null;
        var totalScore = level.Score + score;
        while (level.Score < totalScore) yield return null;
        player.IsHasty = isHasty;
    }
}

/// <summary>Plays the blade toss game: throws as soon as the knife will hit a free part of the wheel.</summary>
public sealed class BladeTossBot : Component
{
    /// <summary>Seconds that a knife flies, and degrees that must be free on the wheel where it hits.</summary>
    private const float FlightTime = 0.12f, MinGap = 11;

    /// <summary>Share of the flight after which the knife is among the handles of those that stick in the wheel.</summary>
    private const float HandleShare = 0.75f;

    /// <summary>Seconds to wait between two throws.</summary>
    private const float ThrowInterval = 0.3f;

    private float lastAngle, sinceThrow;

    public BladeTossGame Game { get; set; } = null!;

    /// <summary>Whether the bot throws as fast as possible, even where other knives are, and so loses the game.</summary>
    public bool IsHasty { get; set; }

    protected override void WhenFrame(float delta)
    {
        var speed = Num.AngleBetween(lastAngle, Game.Circle.Angle) / delta;
        lastAngle = Game.Circle.Angle;
        sinceThrow += delta;
        var turn = speed * FlightTime;
        var throws = IsHasty ? !Device.IsHeld(Key.Space) : sinceThrow > ThrowInterval && IsFree(turn) && IsFree(turn * HandleShare);
        Device.ReportKey(Key.Space, throws);
        if (throws) sinceThrow = 0;
    }

    /// <summary>Whether a knife would hit a free part of the wheel after this further turn, in degrees.</summary>
    private bool IsFree(float turn) => Game.Circle.DistanceToKnife(turn) > MinGap;
}
