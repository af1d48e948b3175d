/*
 * Plays the blade game frame by frame and checks its scoring, its single revival, its effects and
 * how knives sit in the wheel. The constructor loads the scene and the level, listens to the
 * score, starts the game and adds a BladeTossBot that does the throwing. Tests steer the bot
 * through IsHasty, which makes it hit other knives, and let time pass with Run or RunUntil. The
 * random seed is fixed, so the games can be repeated.
 */
using Client;
using Data;
using Desktop;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The blade thrower's game, played with the space key.</summary>
public sealed class BladeTossTests : IDisposable
{
    private const int Stage = StageIds.BladeToss;
    private const float Frame = 1 / 60f;

    private readonly TestTables tables = TestTables.OfTheGame();
    private readonly GameMiniBladeTossLevel level;
    private readonly BladeTossGame game;
    private readonly BladeTossBot player;
    private readonly List<int> points = [];

    public BladeTossTests()
    {
        Host.Reset();
        TestContent.Use();
        Rand.Seed(5);
        ContentStore.LoadScene("scene/mini_knife").WaitNow();
        LevelContext.Open(Stage, Stage);
        LevelKinds.Create(ELevelType.MiniGameBladeToss);
        Host.Step(Frame);
        level = (GameMiniBladeTossLevel)BaseLevel.Instance!;
        // The event reports the total, so the sum of the earlier gains is taken off. Totals of 1,
        // 2 and 4 are stored as gains of 1, 1 and 2. The handler is added before StartGame, so
        // that no gain is missed and the sum stays equal to the score.
        level.ScoreChanged += score => points.Add(score - points.Sum());
        level.StartGame();
        game = level.Game<BladeTossGame>();
        player = SceneObject.CreateWith<BladeTossBot>("Player");
        player.Game = game;
    }

    public void Dispose()
    {
        // The handler is static and would otherwise still be called in later tests.
        BattleUI.OfferRevive = null;
        Host.Reset();
        tables.Dispose();
    }

    [Fact]
    public void A_good_player_breaks_wheel_after_wheel_and_gets_points_for_knives_and_apples()
    {
        RunUntil(() => game.Stage == 7);
        // At stage 7 six wheels are broken, so the gains of one point must equal the knives that
        // those six wheels require. Gains of two points come on top of that.
        Assert.Equal(Enumerable.Range(1, 6).Sum(stage => CircleTemplate.Of(stage).TotalKnife), points.Count(point => point == 1));
        Assert.Contains(2, points);
        Assert.DoesNotContain(points, point => point is not (1 or 2));
    }

    /// <summary>Several knives may hit others at the same moment. That counts as one failure.</summary>
    [Fact]
    public void A_player_who_hits_a_knife_can_continue_once()
    {
        var offers = new List<Action>();
        BattleUI.OfferRevive = (revive, _) => offers.Add(revive);
        player.IsHasty = true;
        RunUntil(() => offers.Count > 0);
        var stage = game.Stage;
        var score = level.Score;
        // The offer is only stored and not accepted. Another second gives further colliding knives
        // time to cause a second offer, which must not come.
        Run(1);
        Assert.Equal((1, score, ELevelState.Gameing), (offers.Count, level.Score, level.State));

        // The test counts the revival itself before it accepts the offer. With the count at 1, the
        // next failure must end the game without a new offer.
        LevelContext.ReviveCount = 1;
        player.IsHasty = false;
        offers[0]();
        RunUntil(() => game.Stage > stage);

        player.IsHasty = true;
        RunUntil(() => level.State == ELevelState.End);
        Assert.Equal((1, ELevelResult.Lose), (offers.Count, LevelContext.Result));
    }

    /// <summary>Whoever has tapped on until the revival was offered would otherwise throw at once, at the knife that he has just hit.</summary>
    [Fact]
    public void After_a_revival_nothing_is_thrown_by_itself()
    {
        Action? revive = null;
        BattleUI.OfferRevive = (onRevived, _) => revive = onRevived;
        player.IsHasty = true;
        RunUntil(() => Scenes.Named("fx/clash") is not null);
        // The bot goes as soon as the clash is seen, so that from here on the space key is
        // controlled by this test alone.
        player.Object.Destroy();
        RunUntil(() =>
        {
            // This returns before the key is reported again, so the space key is still down when
            // the revival starts.
            if (revive is not null) return true;
            // A tap in every frame.
            Device.ReportKey(Key.Space, false);
            Device.ReportKey(Key.Space, true);
            return false;
        });
        var score = level.Score;
        revive!();
        // Emptied so that a second offer would show. A knife thrown by itself would change the
        // score, bring a new offer or end the game.
        revive = null;
        Run(2);
        Assert.Equal((score, ELevelState.Gameing, null), (level.Score, level.State, revive));
    }

    /// <summary>At a low frame rate the blade is already deep in the wheel when the collision is found.</summary>
    [Fact]
    public void Sparks_appear_where_two_knives_collide()
    {
        player.IsHasty = true;
        while (Scenes.Named("fx/clash") is null) Host.Step(1 / 20f);
        // The sparks lie below the wheel's centre, so the difference is positive. It must be at
        // least the radius, or the sparks would be inside the wheel.
        var distance = Scenes.Named("Wheel")!.Transform.Position.Y - Scenes.Named("fx/clash")!.Transform.Position.Y;
        Assert.InRange(distance, Circle.Radius, Circle.Radius + 0.8f);
    }

    [Fact]
    public void The_effects_of_every_wheel_are_loaded_in_advance() => Assert.All(
        Enumerable.Range(1, 15).Select(stage => CircleTemplate.Of(stage).Look),
        look => Assert.True(ContentStore.IsLoaded(look.Hit) && ContentStore.IsLoaded(look.Burst), look.Burst));

    /// <summary>Also in the frame in which a knife hits the wheel.</summary>
    [Fact]
    public void Knives_in_the_wheel_point_to_its_centre_in_every_frame() => RunUntil(() =>
    {
        // A part counts as a knife if it has a child named Streak. Without a wheel in the scene
        // there is nothing to check in that frame.
        foreach (var knife in Scenes.Named("Wheel")?.Transform.Children.Where(part => part.Find("Streak") is not null) ?? [])
        {
            // The angle is measured from straight below the centre: a knife at (0, -1) gives 0
            // degrees and one at (1, 0) gives 90. Its own rotation may differ from that by up to 7
            // degrees.
            var angle = MathF.Atan2(knife.LocalPosition.X, -knife.LocalPosition.Y) * (180 / MathF.PI);
            Assert.InRange(Num.AngleBetween(angle, knife.LocalEulerAngles.Z), -7, 7);
        }
        return game.Stage == 3;
    });

    private static void Run(float seconds)
    {
        for (var passed = 0f; passed < seconds; passed += Frame) Host.Step(Frame);
    }

    private void RunUntil(Func<bool> condition)
    {
        // The condition is checked before each step, so it sees every frame, and conditions with
        // checks or key presses of their own rely on that. After 120 seconds of game time the test
        // fails and reports the state.
        for (var passed = 0f; !condition(); passed += Frame)
        {
            Assert.True(passed < 120, $"Stage {game.Stage}, score {level.Score}, {level.State}");
            Host.Step(Frame);
        }
    }
}
