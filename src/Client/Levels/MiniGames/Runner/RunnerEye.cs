namespace Client;

/// <summary>What the camera follows: the runner, a little late to the side, and further back when it becomes dense. A crash shakes it.</summary>
public sealed class RunnerEye
{
    /// <summary>How much of his way aside it takes part in, and how fast.</summary>
    private const float Share = 0.62f, Haste = 7;

    private const float ShakeTime = 0.45f, ShakeWay = 0.35f, ShakeSpeed = 55;

    private readonly Transform place = new SceneObject("Eye").Transform;
    private float aside, shakeLeft;

    public RunnerEye() => CameraManager.Instance.SetValentinesDayCameraTarget(place);

    public void Shake()
    {
        if (GameSettings.CameraShake) shakeLeft = ShakeTime;
    }

    public void OnUpdate(Vector3 runner, float density, float delta)
    {
        aside = float.Lerp(aside, runner.X * Share, 1 - MathF.Exp(-Haste * delta));
        shakeLeft = Math.Max(0, shakeLeft - delta);
        var shake = ShakeWay * shakeLeft / ShakeTime;
        place.Position = new Vector3(aside + MathF.Sin(shakeLeft * ShakeSpeed) * shake, MathF.Sin(shakeLeft * ShakeSpeed * 1.3f) * shake, runner.Z + density);
    }
}
