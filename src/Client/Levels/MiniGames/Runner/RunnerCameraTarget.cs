namespace Client;

/// <summary>
/// Moves the point that the camera follows. It is with the runner, but lags behind to the sides, falls back as the obstacles get denser, and shakes after a
/// crash.
/// </summary>
public sealed class RunnerCameraTarget
{
    /// <summary>Share of the runner's way to the side that the camera follows, and how quickly it does so.</summary>
    private const float Share = 0.62f, Haste = 7;

    private const float ShakeTime = 0.45f, ShakeDistance = 0.35f, ShakeSpeed = 55;

    private readonly Transform eye = new SceneObject("Eye").Transform;
    private float x, shakeLeft;

    public RunnerCameraTarget() => CameraManager.Instance.SetValentinesDayCameraTarget(eye);

    public void Shake()
    {
        if (GameSettings.CameraShake) shakeLeft = ShakeTime;
    }

    public void OnUpdate(Vector3 runner, float density, float delta)
    {
        x = float.Lerp(x, runner.X * Share, 1 - MathF.Exp(-Haste * delta));
        shakeLeft = Math.Max(0, shakeLeft - delta);
        var shake = ShakeDistance * shakeLeft / ShakeTime;
        eye.Position = new Vector3(x + MathF.Sin(shakeLeft * ShakeSpeed) * shake, MathF.Sin(shakeLeft * ShakeSpeed * 1.3f) * shake, runner.Z + density);
    }
}
