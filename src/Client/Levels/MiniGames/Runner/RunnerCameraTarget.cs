namespace Client;

/// <summary>
/// Moves the point that the camera follows. The point is with the runner, but lags behind to the sides, falls back as the obstacles get denser, and shakes
/// after a crash.
/// </summary>
public sealed class RunnerCameraTarget
{
    /// <summary>Share of the runner's movement to the side that the camera follows, and how quickly it does so.</summary>
    private const float FollowShare = 0.62f, FollowSpeed = 7;

    /// <summary>Seconds that a shake takes, its width in units, and its speed in radians a second.</summary>
    private const float ShakeTime = 0.45f, ShakeDistance = 0.35f, ShakeSpeed = 55;

    private readonly Transform target = new SceneObject("Eye").Transform;
    private float x, shakeLeft;

    public RunnerCameraTarget() => CameraManager.Instance.SetValentinesDayCameraTarget(target);

    public void Shake()
    {
        if (GameSettings.CameraShake) shakeLeft = ShakeTime;
    }

    public void OnUpdate(Vector3 runner, float density, float delta)
    {
        x = float.Lerp(x, runner.X * FollowShare, 1 - MathF.Exp(-FollowSpeed * delta));
        shakeLeft = Math.Max(0, shakeLeft - delta);
        var shake = ShakeDistance * shakeLeft / ShakeTime;
        target.Position = new Vector3(x + MathF.Sin(shakeLeft * ShakeSpeed) * shake, MathF.Sin(shakeLeft * ShakeSpeed * 1.3f) * shake, runner.Z + density);
    }
}
