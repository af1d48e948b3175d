using Client;
using Content;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>Whole games of Blossom Bounce, by a player who keeps the mouse over the next blossom as long as the test lets him.</summary>
public sealed class BlossomBounceTests : IDisposable
{
    private const int Setup = StageIds.BlossomBounce;

    private readonly TestTables tables = TestTables.OfTheGame();
    private readonly BlossomWay blossoms;
    private readonly BounceBall ball;
    private readonly Client.Song song;
    private readonly GameMiniSpringDayLevel level;
    private readonly float firstSize;
    /// <summary>
    /// Horizontal pointer position in screen pixels. It is shared by Step, Press and Fall, so the
    /// pointer goes down again where it was last steered.
    /// </summary>
    private float pointerX = 360;
    private bool followsBlossoms = true;

    public BlossomBounceTests()
    {
        StageRun.Clear();
        TestContent.Use();
        TemplateReader.Register(typeof(BounceBall).Assembly);
        Rand.Seed(4);
        LevelContext.Open(0, Setup);
        // FindCell is static, so the previous lookup is kept and put back once the scene has been
        // read.
        var findCell = TemplateReader.FindCell;
        TemplateReader.FindCell = StandIn;
        Scenes.Load(TemplateReader.Read("mini_bounce", File.ReadAllText(Project.FullPath("src/Content/Scenes/mini_bounce.xml"))).Template);
        TemplateReader.FindCell = findCell;
        LevelKinds.Create(ELevelType.MiniGameSpringDay);
        CameraManager.Instance.Init();
        // Frames of zero length let the engine do its updates before the level is read, without
        // any game time passing.
        Host.Step(0);
        Host.Step(0);
        level = (GameMiniSpringDayLevel)GameLevel.Instance!;
        level.StartGame();
        blossoms = Scenes.First<BlossomWay>()!;
        ball = Scenes.First<BounceBall>()!;
        // Taken before the first frame after the start, because later frames could hide a blossom
        // that is still growing.
        firstSize = blossoms.Next.Transform.LocalScale.X;
        Device.ReportPointer(Pointer.Mouse, new Vector2(pointerX, 300), true);
        Host.Step(1 / 60f);
        Host.Step(1 / 60f);
        // The two frames above have moved the playing song past beat 0, which tells it apart from
        // a song that is not running.
        song = Scenes.RootObjects.Select(sceneObject => sceneObject.Get<Client.Song>()).OfType<Client.Song>().First(candidate => candidate.Beat > 0);
    }

    public void Dispose()
    {
        StageRun.Clear();
        tables.Dispose();
    }

    /// <summary>
    /// Leaps stay on the beat after the star in the middle, which speeds everything up, after pauses and uneven frames, and when the song starts again.
    /// </summary>
    [Theory]
    [InlineData(60)]
    [InlineData(45)]
    public void Every_leap_ends_on_a_beat_of_the_music(int framesPerSecond)
    {
        var largestDelay = 0f;
        var lastBeat = 0;
        var random = new Random(1);
        // Going on to 1.2 times the length takes the run a fifth of the way into the song's second
        // pass, past the restart.
        for (var frame = 0; song.Beat < song.Length * 1.2f; frame++)
        {
            if (frame % 500 == 250) Pause();
            // Each frame lasts 0.8 to 1.2 times the nominal time, which is about 13 to 20 ms at 60
            // frames per second.
            Step((0.8f + 0.4f * random.NextSingle()) / framesPerSecond);
            // The delay is measured only in the frame in which the ball has reached a new blossom.
            if (blossoms.Last.Beat == lastBeat) continue;
            lastBeat = blossoms.Last.Beat;
            var beat = SoundMixer.Main.Voices.Single(voice => voice.Clip.Channel == SoundChannel.Music).Time * song.Tempo / 60;
            // The voice's time starts again with the song while the blossoms' beats count on, so
            // whole song lengths are removed. With a length of 168, beat 2.01 against blossom 170
            // leaves 0.01 beats. The rest turns beats into seconds and allows for the raised
            // speed.
            largestDelay = MathF.Max(largestDelay, MathF.Abs(MathF.IEEERemainder(beat - lastBeat, song.Length)) * 60 / song.Tempo / song.Speed);
        }
        Assert.InRange(largestDelay, 0, 0.02f);
        Assert.Equal(1.2f, song.Speed, 0.01f);
        Assert.InRange(level.Score, 500 + 2 * lastBeat, 500 + 10 * lastBeat);
    }

    [Fact]
    public void The_blossoms_have_their_full_size_when_the_game_starts() => Assert.Equal(1, firstSize);

    [Fact]
    public void After_a_miss_the_camera_slows_down_smoothly()
    {
        var camera = Scenes.Named("View")!.Transform;
        var lastZ = camera.Position.Z;
        var lastDistance = song.Step * BlossomWay.Stride;
        var isOver = false;
        BattleUI.OfferRevive = (_, _) => isOver = true;
        followsBlossoms = false;
        while (!isOver)
        {
            Step(1 / 60f);
            var distance = camera.Position.Z - lastZ;
            // Each frame's movement is compared with the one before: it may shrink by at most 30
            // percent and must not grow. After a movement of 1, the next may be 0.7 and the one
            // after that 0.49, but not 0.
            Assert.InRange(distance, lastDistance * 0.7f - 0.001f, lastDistance + 0.001f);
            lastZ = camera.Position.Z;
            lastDistance = distance;
        }
    }

    /// <summary>The next landing is at most half a second away: until the player's finger is back, the run would often be lost.</summary>
    [Fact]
    public void After_a_pause_the_bud_waits_for_a_moment()
    {
        Step(0.1f);
        level.SetPaused(true);
        level.Resume();
        var beat = song.Beat;
        // Thirty frames are half a second, in which the beat must stand still. After thirty more
        // it must have moved on.
        for (var i = 0; i < 30; i++) Step(1 / 60f);
        Assert.Equal(beat, song.Beat);
        for (var i = 0; i < 30; i++) Step(1 / 60f);
        Assert.True(song.Beat > beat);
    }

    /// <summary>The bud follows the finger's movements. Where the finger was in the pause does not count, whether it was lifted or not.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_a_pause_the_bud_is_where_it_was(bool isLifted)
    {
        Step(0.1f);
        var x = ball.X;
        followsBlossoms = false;
        level.SetPaused(true);
        if (isLifted) Device.ReportPointer(Pointer.Mouse, new Vector2(360, 300), false);
        Step(1 / 60f);
        // The pointer moves 200 pixels to the right during the pause. It is a new press if it was
        // lifted and a continued drag if not, and neither may shift the ball.
        Device.ReportPointer(Pointer.Mouse, new Vector2(pointerX + 200, 300), true);
        Step(1 / 60f);
        level.SetPaused(false);
        for (var i = 0; i < 10; i++) Step(1 / 60f);
        Assert.Equal(x, ball.X, 0.1f);
    }

    /// <summary>The song does not leap ahead then, either.</summary>
    [Fact]
    public void A_held_key_does_not_throw_the_bud_aside_when_the_game_stalls()
    {
        followsBlossoms = false;
        var x = ball.X;
        Device.ReportKey(Key.Right, true);
        // A single frame of half a second stands for the stall.
        Step(0.5f);
        Device.ReportKey(Key.Right, false);
        for (var i = 0; i < 10; i++) Step(1 / 60f);
        // The lower bound shows that the key did work, the upper one that the long frame did not
        // carry the ball too far.
        Assert.InRange(ball.X - x, 0.5f, 1);
    }

    [Fact]
    public void A_player_who_misses_can_continue_once_from_the_last_blossom()
    {
        Action? revive = null;
        BattleUI.OfferRevive = (onRevived, _) => revive = onRevived;
        Fall(() => revive is not null);
        var last = blossoms.Last.Beat;
        var score = level.Score;
        // The test counts the revival itself, so that the second miss further down ends the game.
        LevelContext.ReviveCount++;
        revive!();
        Assert.Equal(blossoms.Last.Transform.Position.Z, ball.Position.Z);
        var x = blossoms.Last.X;
        // The pointer is still up from Fall in this frame. The press that follows must set the
        // ball moving forward from the blossom.
        Step(1 / 60f);
        Press();
        Assert.True(ball.Position.Z > blossoms.Last.Transform.Position.Z);
        // A blossom that drifts like a boat must not move away under the player.
        Assert.Equal(x, blossoms.Last.X, 0.05f);
        // Steering starts again only now, since Step would otherwise have pressed the pointer down
        // before the checks above.
        followsBlossoms = true;
        RunUntil(() => blossoms.Last.Beat > last + 4);
        Assert.True(level.Score > score);

        Fall(() => level.State == ELevelState.End);
        Assert.Equal(ELevelResult.Lose, LevelContext.Result);
        Assert.DoesNotContain(SoundMixer.Main.Voices, voice => voice.Clip.Channel == SoundChannel.Music);
    }

    /// <summary>Replaces models by empty objects, and music by silence of the same length.</summary>
    private static SceneObject? StandIn(string address)
    {
        var cell = TemplateReader.Read(address, "<Object/>").Template!;
        if (!address.StartsWith("music/")) return cell;
        // About 74.7 seconds for music/mini and 77.1 for other music. The length matters because
        // the beat test reads the voice's playing time and runs past the point where the loop
        // starts again.
        var seconds = address == "music/mini" ? 168 * 60 / 135f : 144 * 60 / 112f;
        cell.Add(new SoundSource { Clip = new SoundClip(address, seconds, true, SoundChannel.Music), Loop = true });
        return cell;
    }

    /// <summary>Pauses the level for a moment. The music goes on meanwhile.</summary>
    private void Pause()
    {
        level.SetPaused(true);
        // Host.Step is called directly because Step would go on steering the pointer. The forty
        // frames last two thirds of a second.
        for (var i = 0; i < 40; i++) Host.Step(1 / 60f);
        level.SetPaused(false);
    }

    private void Fall(Func<bool> isOver)
    {
        // Must be off before the pointer is lifted, or the next Step would press it down again.
        followsBlossoms = false;
        Device.ReportPointer(Pointer.Mouse, new Vector2(pointerX, 300), false);
        RunUntil(isOver);
    }

    private void Press()
    {
        Device.ReportPointer(Pointer.Mouse, new Vector2(pointerX, 300), true);
        Step(1 / 60f);
    }

    private void RunUntil(Func<bool> condition)
    {
        for (var frame = 0; !condition(); frame++)
        {
            // 6000 frames are 100 seconds of game time.
            Assert.True(frame < 6000, "Waited in vain.");
            Step(1 / 60f);
        }
    }

    private void Step(float seconds)
    {
        if (followsBlossoms)
        {
            var camera = SceneCamera.Main!;
            // The last factor is the number of pixels that one world unit covers at the ball. The
            // pointer makes up 30 percent of the gap per frame: 2 units at 50 pixels each move it
            // by 30 pixels. It is shifted and not set to a place, because the ball follows
            // movements.
            pointerX += (blossoms.Next.X - ball.X) * 0.3f * (camera.WorldToScreen(ball.Position + Vector3.UnitX).X - camera.WorldToScreen(ball.Position).X);
            Device.ReportPointer(Pointer.Mouse, new Vector2(pointerX, 300), true);
        }
        Host.Step(seconds);
    }
}
