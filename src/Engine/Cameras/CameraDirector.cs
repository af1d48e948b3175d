namespace Engine;

/// <summary>
/// Shows the scene as the virtual camera with the highest priority sees it. Belongs on the object of the main camera. The view glides from one
/// virtual camera to the next, and to a new target of the same one. While this component is disabled, the view stands still.
/// </summary>
public sealed class CameraDirector : Component
{
    /// <summary>Number of random positions per second between which a shaking camera moves.</summary>
    private const float ShakeSpeed = 10;

    /// <summary>Maximum number of units by which a camera shakes in each direction, at a <see cref="VirtualCamera.Noise"/> of 1.</summary>
    private const float ShakeDistance = 0.15f;

    private static readonly List<CameraDirector> Active = [];

    /// <summary>Seconds of game time that a change to another view takes.</summary>
    public float BlendTime = 0.5f;

    /// <summary>The virtual camera that is shown, and the target that it followed in the last frame.</summary>
    private VirtualCamera? current;
    private Transform? target;

    /// <summary>Progress of the change to the current view, 0 to 1.</summary>
    private float blendProgress = 1;

    // Difference between the last view and the new one. During a change it shrinks to nothing.
    private Vector3 positionOffset;
    private Quaternion rotationOffset = Quaternion.Identity;
    private Vector2 lensShiftOffset;
    private float fieldOfViewOffset, viewHeightOffset;

    private Vector3 shake;

    internal static void Update()
    {
        TargetGroup.UpdateAll();
        foreach (var director in Active) director.Show();

        // A jump counts for this frame only: to cameras that are shown later the view glides again.
        foreach (var camera in VirtualCamera.All) camera.Jumps = false;
    }

    protected internal override void WhenEnabled() => Active.Add(this);

    protected internal override void WhenDisabled() => Active.Remove(this);

    /// <summary>Returns the camera with the highest priority. Among equals the current one stays.</summary>
    private static VirtualCamera? Choose(VirtualCamera? current)
    {
        var best = current is { IsRunning: true } ? current : null;
        foreach (var camera in VirtualCamera.All)
        {
            if (best is null || camera.Priority > best.Priority) best = camera;
        }
        return best;
    }

    private void Show()
    {
        if (Get<SceneCamera>() is not { } camera || Choose(current) is not { } next) return;
        var isNew = next != current || (next.Follow != target && target.OrNull() is not null);
        // A new virtual camera is at its final position at once. Only the main camera glides there.
        next.Place(jumps: isNew);
        if (isNew) StartBlend(camera, next);
        target = next.Follow;
        if (next.Jumps) blendProgress = 1;
        if (blendProgress < 1) blendProgress = MathF.Min(1, blendProgress + (BlendTime > 0 ? Clock.Delta / BlendTime : 1));

        var remaining = 1 - Ease.InOutQuad.At(blendProgress);
        shake = Shake(next);
        var rotation = Quaternion.Slerp(Quaternion.Identity, rotationOffset, remaining);
        Transform.SetPose(next.Transform.Position + positionOffset * remaining + shake, rotation * next.Transform.Rotation);
        camera.FieldOfView = next.FieldOfView + fieldOfViewOffset * remaining;
        camera.ViewHeight = next.FittedViewHeight + viewHeightOffset * remaining;
        camera.LensShift = next.LensShift + lensShiftOffset * remaining;
    }

    /// <summary>Starts the change to the next virtual camera. If only one of them has perspective, the main camera jumps instead of gliding.</summary>
    private void StartBlend(SceneCamera camera, VirtualCamera next)
    {
        var glides = current is not null && (camera.ViewHeight > 0) == (next.ViewHeight > 0);
        current = next;
        blendProgress = glides ? 0 : 1;
        positionOffset = Transform.Position - shake - next.Transform.Position;
        rotationOffset = Transform.Rotation * Quaternion.Inverse(next.Transform.Rotation);
        lensShiftOffset = camera.LensShift - next.LensShift;
        fieldOfViewOffset = camera.FieldOfView - next.FieldOfView;
        viewHeightOffset = camera.ViewHeight - next.FittedViewHeight;
    }

    private static Vector3 Shake(VirtualCamera camera)
    {
        if (camera.Noise <= 0) return default;
        var time = Clock.Game * ShakeSpeed;
        // Two rows that are far apart, so that the directions have nothing to do with each other.
        var direction = camera.Transform.Right * Noise(time, row: 0) + camera.Transform.Up * Noise(time, row: 57);
        return direction * (camera.Noise * ShakeDistance);
    }

    /// <summary>Returns a random value from -1 to 1 that changes smoothly with time. Each row gives another curve.</summary>
    private static float Noise(float time, int row)
    {
        var whole = (int)MathF.Floor(time);
        var share = time - whole;
        return float.Lerp(At(whole), At(whole + 1), share * share * (3 - 2 * share));

        // Mixes the bits of the index with large odd factors, until neighbours give unrelated values.
        float At(int index)
        {
            var mixed = (uint)(index + row * 7919) * 2654435761u;
            mixed = (mixed ^ mixed >> 15) * 2246822519u;
            return (mixed >> 8) / 8388608f - 1;
        }
    }
}
