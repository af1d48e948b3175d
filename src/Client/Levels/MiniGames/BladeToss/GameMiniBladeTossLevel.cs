namespace Client;

/// <summary>The blade thrower's booth at the anniversary's fair.</summary>
[LevelKind(ELevelType.MiniGameBladeToss)]
public sealed class GameMiniBladeTossLevel : MiniGameLevel
{
    protected override ECameraType View => ECameraType.MiniGame_BladeToss;

    protected override MiniGame CreateGame() => new BladeTossGame();

    protected override void OnStart()
    {
        CameraManager.Instance.SetBladeTossCameraTarget(Scenes.Named("KnifeTarget")!.Transform);
        base.OnStart();
        CameraManager.Instance.SnapCameras();
    }
}
