using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the blossom bounce game, played by a component that steers to the next blossom.</summary>
public static class BounceGallery
{
    /// <summary>Share of the way to the next blossom that the finger covers in each frame.</summary>
    private const float SteerShare = 0.25f;

    public static IEnumerable<Screenshot> Pages =>
    [
        new("bounce-start", () => Play(until: 0)),
        new("bounce-leap", () => Play(until: 25)) { Pictures = 10 },
        new("bounce-star", () => Play(until: 83)) { Pictures = 10 },
        new("bounce-fall", () => Play(until: 60, stopsSteering: true)) { Pictures = 14 },
    ];

    /// <param name="until">The beat at which the pictures begin.</param>
    /// <param name="stopsSteering">Whether nobody steers from then on, so that the ball falls.</param>
    private static IEnumerator<WaitFor?> Play(int until, bool stopsSteering = false)
    {
        yield return ContentStore.LoadScene("scene/mini_bounce");
        WindowGallery.Prepare();
        Rand.Seed(5);
        LevelContext.Open(0, StageIds.BlossomBounce);
        LevelKinds.Create(ELevelType.MiniGameSpringDay);
        yield return null;
        GameLevel.Instance!.StartGame();
        yield return WaitFor.Seconds(1);
        if (until == 0) yield break;
        var path = Scenes.First<BlossomWay>()!;
        SceneObject.CreateWith<Player>("Player").LastBeat = stopsSteering ? until : int.MaxValue;
        while (path.Last.Beat < until) yield return null;
    }

    private sealed class Player : Component
    {
        public int LastBeat;

        private float finger = Device.ScreenSize.X / 2;

        protected override void WhenFrame(float delta)
        {
            var path = Scenes.First<BlossomWay>()!;
            var ball = Scenes.First<BounceBall>();
            var camera = SceneCamera.Main!;
            if (ball is null || path.Last.Beat >= LastBeat) return;
            var pixelsPerUnit = camera.WorldToScreen(ball.Position + Vector3.UnitX).X - camera.WorldToScreen(ball.Position).X;
            finger += (path.Next.X - ball.X) * SteerShare * pixelsPerUnit;
            Device.ReportPointer(Pointer.Mouse, new Vector2(finger, 200), pressed: true);
        }
    }
}
