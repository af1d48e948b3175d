namespace Engine;

/// <summary>
/// Shows the scene as the virtual camera with the highest priority sees it. Belongs on the object of the main camera. The view glides from one
/// virtual camera to the next, and to a new target of the same one. While this component is disabled, the view stands still.
/// </summary>
public sealed class CameraDirector : Component
{
    private const float NoiseSpeed = 10, NoiseReach = 0.15f;

    private static readonly List<CameraDirector> Active = [];

    /// <summary>Seconds of game time that a change to another view takes.</summary>
    public float BlendTime = 0.5f;

    private VirtualCamera? shown;
    private Transform? target;
    private float travelled = 1;

    // How the last view differed from the new one. During a change this difference shrinks to nothing.
    private Vector3 placeOffset;
    private Quaternion turnOffset = Quaternion.Identity;
    private Vector2 shiftOffset;
    private float fieldOffset, heightOffset;

    private Vector3 trembling;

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
        if (Get<SceneCamera>() is not { } camera || Choose(shown) is not { } next) return;
        var isNew = next != shown || (next.Follow != target && target.OrNull() is not null);
        // A new virtual camera is at its final position at once. Only the main camera glides there.
        next.Place(isAtOnce: isNew);
        if (isNew) Leave(camera, next);
        target = next.Follow;
        if (next.Jumps) travelled = 1;
        if (travelled < 1) travelled = MathF.Min(1, travelled + (BlendTime > 0 ? Clock.Delta / BlendTime : 1));

        var left = 1 - Ease.InOutQuad.At(travelled);
        trembling = Tremble(next);
        var rotation = Quaternion.Slerp(Quaternion.Identity, turnOffset, left);
        Transform.SetPose(next.Transform.Position + placeOffset * left + trembling, rotation * next.Transform.Rotation);
        camera.FieldOfView = next.FieldOfView + fieldOffset * left;
        camera.ViewHeight = next.SeenHeight + heightOffset * left;
        camera.LensShift = next.LensShift + shiftOffset * left;
    }

    /// <summary>Starts the change to the next virtual camera. Between one with perspective and one without, the main camera jumps instead of gliding.</summary>
    private void Leave(SceneCamera camera, VirtualCamera next)
    {
        var travels = shown is not null && camera.ViewHeight > 0 == next.ViewHeight > 0;
        shown = next;
        travelled = travels ? 0 : 1;
        placeOffset = Transform.Position - trembling - next.Transform.Position;
        turnOffset = Transform.Rotation * Quaternion.Inverse(next.Transform.Rotation);
        shiftOffset = camera.LensShift - next.LensShift;
        fieldOffset = camera.FieldOfView - next.FieldOfView;
        heightOffset = camera.ViewHeight - next.SeenHeight;
    }

    private static Vector3 Tremble(VirtualCamera camera)
    {
        if (camera.Noise <= 0) return default;
        var time = Clock.Game * NoiseSpeed;
        return (camera.Transform.Right * Noise(time, 0) + camera.Transform.Up * Noise(time, 57)) * (camera.Noise * NoiseReach);
    }

    /// <summary>Returns a random value from -1 to 1 that changes smoothly with time. Each row gives another curve.</summary>
    private static float Noise(float time, int row)
    {
        var whole = (int)MathF.Floor(time);
        var share = time - whole;
        return float.Lerp(At(whole), At(whole + 1), share * share * (3 - 2 * share));

        float At(int moment)
        {
            var mixed = (uint)(moment + row * 7919) * 2654435761u;
            mixed = (mixed ^ mixed >> 15) * 2246822519u;
            return (mixed >> 8) / 8388608f - 1;
        }
    }
}
