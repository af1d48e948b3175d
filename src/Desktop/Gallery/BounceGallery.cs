using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the blossom bounce game, played by a component that steers to the next blossom.</summary>
public static class BounceGallery
{
    private const int Setup = StageIds.BlossomBounce;

    public static IEnumerable<Screenshot> Pages =>
    [
        new("bounce-start", () => Play(0)),
        new("bounce-leap", () => Play(25)) { Pictures = 10 },
        new("bounce-star", () => Play(83)) { Pictures = 10 },
        new("bounce-fall", () => Play(60, isTired: true)) { Pictures = 14 },
    ];

    /// <param name="until">The beat at which the pictures begin.</param>
    /// <param name="isTired">Whether nobody steers from then on, so that the ball falls.</param>
    private static IEnumerator<WaitFor?> Play(int until, bool isTired = false)
    {
        yield return ContentStore.LoadScene("scene/mini_bounce");
        WindowGallery.Prepare();
        Rand.Seed(5);
        LevelContext.Open(0, Setup);
        LevelKinds.Create(ELevelType.MiniGameSpringDay);
        yield return null;
        yield return null;
        GameLevel.Instance!.StartGame();
        yield return WaitFor.Seconds(1);
        if (until == 0) yield break;
        var way = Scenes.First<BlossomWay>()!;
        SceneObject.CreateWith<Player>("Player").Until = isTired ? until : int.MaxValue;
        while (way.Last.Beat < until) yield return null;
    }

    private sealed class Player : Component
    {
        public int Until;

        private float finger = Device.ScreenSize.X / 2;

        protected override void WhenFrame(float delta)
        {
            var way = Scenes.First<BlossomWay>()!;
            var ball = Scenes.First<BounceBall>();
            var camera = SceneCamera.Main!;
            if (ball is null || way.Last.Beat >= Until) return;
            finger += (way.Next.X - ball.X) * 0.25f * (camera.WorldToScreen(ball.Position + Vector3.UnitX).X - camera.WorldToScreen(ball.Position).X);
            Device.ReportPointer(Pointer.Mouse, new Vector2(finger, 200), true);
        }
    }
}
