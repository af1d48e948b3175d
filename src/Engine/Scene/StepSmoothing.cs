namespace Engine;

/// <summary>
/// Shows objects between their poses of the last two fixed steps, so that they move smoothly, and restores their exact poses before the next step. A pose
/// that code sets outside a step is exact and shown at once; position and rotation are treated separately.
/// </summary>
internal static class StepSmoothing
{
    /// <summary>Distance in units above which a move within one step is a jump, and is not smoothed.</summary>
    private const float JumpDistance = 3;

    private static readonly List<Pose> Poses = [];

    public static void Set(Transform transform, bool on)
    {
        if (on == transform.Smoothed is not null) return;
        if (on)
        {
            transform.Smoothed = new Pose(transform);
            Poses.Add(transform.Smoothed);
        }
        else
        {
            Poses.Remove(transform.Smoothed!);
            transform.Smoothed = null;
        }
    }

    /// <summary>Returns the pose after the last step, not the smoothed one that is shown.</summary>
    public static (Vector3 Position, Quaternion Rotation) ExactPose(Transform transform) =>
        transform.Smoothed?.Exact ?? (transform.Position, transform.Rotation);

    /// <summary>Moves all smoothed objects back from the positions that are shown to their exact poses.</summary>
    public static void RestoreExact()
    {
        for (var i = Poses.Count - 1; i >= 0; i--)
        {
            if (Poses[i].Transform.IsDestroyed) Set(Poses[i].Transform, on: false);
            else Poses[i].RestoreExact();
        }
    }

    public static void BeforeStep()
    {
        foreach (var pose in Poses) pose.BeforeStep();
    }

    /// <param name="progress">How much of the next fixed step has passed, 0 to 1.</param>
    public static void Show(float progress)
    {
        foreach (var pose in Poses) pose.Show(progress);
    }

    public static void Reset() => Poses.Clear();

    internal sealed class Pose(Transform transform)
    {
        // The poses after the last step and after the one before it, and the pose that is shown.
        // The last position is infinitely far away at first, so that objects created during a step appear where they are and do not glide there.
        private Vector3 position = transform.Position, lastPosition = new(float.PositiveInfinity), shownPosition = transform.Position;
        private Quaternion rotation = transform.Rotation, lastRotation = transform.Rotation, shownRotation = transform.Rotation;

        public Transform Transform => transform;

        public (Vector3 Position, Quaternion Rotation) Exact =>
            (transform.Position == shownPosition ? position : transform.Position, transform.Rotation == shownRotation ? rotation : transform.Rotation);

        public void RestoreExact()
        {
            if (transform.Position == shownPosition) transform.Position = position;
            else position = lastPosition = transform.Position;
            if (transform.Rotation == shownRotation) transform.Rotation = rotation;
            else rotation = lastRotation = transform.Rotation;
            shownPosition = transform.Position;
            shownRotation = transform.Rotation;
        }

        public void BeforeStep()
        {
            lastPosition = transform.Position;
            lastRotation = transform.Rotation;
        }

        public void Show(float progress)
        {
            position = transform.Position;
            rotation = transform.Rotation;
            if (Vector3.DistanceSquared(position, lastPosition) > JumpDistance * JumpDistance)
            {
                lastPosition = position;
                lastRotation = rotation;
            }
            if (position != lastPosition) transform.Position = Vector3.Lerp(lastPosition, position, progress);
            if (rotation != lastRotation) transform.Rotation = Quaternion.Slerp(lastRotation, rotation, progress);
            // Read back from the transform, which may change a pose slightly: the next frame compares with these values.
            shownPosition = transform.Position;
            shownRotation = transform.Rotation;
        }
    }
}
