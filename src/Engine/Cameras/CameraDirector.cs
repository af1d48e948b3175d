namespace Engine;

/// <summary>
/// Lets the main camera, on whose object it is, show the virtual camera of the highest priority. It travels from one to the next, and from target
/// to target; disabled, the view stands still.
/// </summary>
public sealed class CameraDirector : Component
{
    private const float NoiseSpeed = 10, NoiseReach = 0.15f;

    private static readonly List<CameraDirector> Known = [];

    /// <summary>Seconds of game time from one view to the next.</summary>
    public float BlendTime = 0.5f;

    private VirtualCamera? shown;
    private Transform? target;
    private float travelled = 1;

    // What is left of the last view, as seen from the new one.
    private Vector3 placeLeft;
    private Quaternion turnLeft = Quaternion.Identity;
    private Vector2 shiftLeft;
    private float fieldLeft, heightLeft;

    private Vector3 trembling;

    internal static void Update()
    {
        TargetGroup.UpdateAll();
        foreach (var director in Known) director.Show();

        // Whoever is shown later travels there.
        foreach (var camera in VirtualCamera.All) camera.Jumps = false;
    }

    protected internal override void WhenEnabled() => Known.Add(this);

    protected internal override void WhenDisabled() => Known.Remove(this);

    /// <summary>The one that is shown stays when others are as important.</summary>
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
        var isNew = next != shown || (next.Follow != target && target.OrNone() is not null);
        // The picture travels to where a new one wants to be.
        next.Place(isAtOnce: isNew);
        if (isNew) Leave(camera, next);
        target = next.Follow;
        if (next.Jumps) travelled = 1;
        if (travelled < 1) travelled = MathF.Min(1, travelled + (BlendTime > 0 ? Clock.Delta / BlendTime : 1));

        var left = 1 - Ease.InOutQuad.At(travelled);
        trembling = Tremble(next);
        var turn = Quaternion.Slerp(Quaternion.Identity, turnLeft, left);
        Transform.SetPose(next.Transform.Position + placeLeft * left + trembling, turn * next.Transform.Rotation);
        camera.FieldOfView = next.FieldOfView + fieldLeft * left;
        camera.ViewHeight = next.SeenHeight + heightLeft * left;
        camera.LensShift = next.LensShift + shiftLeft * left;
    }

    /// <summary>Remembers how the picture differs from the next view. Between a view with perspective and one without it jumps.</summary>
    private void Leave(SceneCamera camera, VirtualCamera next)
    {
        var travels = shown is not null && camera.ViewHeight > 0 == next.ViewHeight > 0;
        shown = next;
        travelled = travels ? 0 : 1;
        placeLeft = Transform.Position - trembling - next.Transform.Position;
        turnLeft = Transform.Rotation * Quaternion.Inverse(next.Transform.Rotation);
        shiftLeft = camera.LensShift - next.LensShift;
        (fieldLeft, heightLeft) = (camera.FieldOfView - next.FieldOfView, camera.ViewHeight - next.SeenHeight);
    }

    private static Vector3 Tremble(VirtualCamera camera)
    {
        if (camera.Noise <= 0) return default;
        var time = Clock.Game * NoiseSpeed;
        return (camera.Transform.Right * Noise(time, 0) + camera.Transform.Up * Noise(time, 57)) * (camera.Noise * NoiseReach);
    }

    /// <summary>Smooth and without a pattern, -1 to 1.</summary>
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
