/*
 * Plugs BladeTossGame and its camera view into the mini-game level base class.
 */
namespace Client;

/// <summary>Runs the knife throwing, a game of the anniversary event.</summary>
[LevelKind(ELevelType.MiniGameBladeToss)]
public sealed class GameMiniBladeTossLevel : MiniGameLevel
{
    protected override ECameraType View => ECameraType.MiniGame_BladeToss;

    protected override MiniGame CreateGame() => new BladeTossGame();

    protected override void OnStart()
    {
        // BladeTossGame moves this same scene object with its spring, so strikes, bursts and
        // clashes jolt the camera's target.
        CameraManager.Instance.SetBladeTossCameraTarget(Scenes.Named("KnifeTarget")!.Transform);
        base.OnStart();
        CameraManager.Instance.SnapCameras();
    }
}
