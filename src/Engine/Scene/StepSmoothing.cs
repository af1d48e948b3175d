namespace Engine;

/// <summary>
/// Shows units at positions between the fixed steps on which they move, and restores their exact poses before the next step. What code sets outside a
/// step is exact and shown at once; position and rotation are treated separately.
/// </summary>
internal static class StepSmoothing
{
    /// <summary>Distance in units above which a move within one step is a jump, and is not smoothed.</summary>
    private const float Jump = 3;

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

    public static void PutBack()
    {
        for (var i = Poses.Count - 1; i >= 0; i--)
        {
            if (Poses[i].Transform.IsDestroyed) Set(Poses[i].Transform, false);
            else Poses[i].PutBack();
        }
    }

    public static void BeforeStep()
    {
        foreach (var pose in Poses) pose.BeforeStep();
    }

    public static void Show(float share)
    {
        foreach (var pose in Poses) pose.Show(share);
    }

    public static void Reset() => Poses.Clear();

    internal sealed class Pose(Transform transform)
    {
        // The last position is infinitely far away at first, so that objects created during a step appear where they are and do not glide there.
        private Vector3 position = transform.Position, lastPosition = new(float.PositiveInfinity), shownPosition = transform.Position;
        private Quaternion rotation = transform.Rotation, lastTurn = transform.Rotation, shownTurn = transform.Rotation;

        public Transform Transform => transform;

        public (Vector3 Position, Quaternion Rotation) Exact =>
            (transform.Position == shownPosition ? position : transform.Position, transform.Rotation == shownTurn ? rotation : transform.Rotation);

        public void PutBack()
        {
            if (transform.Position == shownPosition) transform.Position = position;
            else position = lastPosition = transform.Position;
            if (transform.Rotation == shownTurn) transform.Rotation = rotation;
            else rotation = lastTurn = transform.Rotation;
            shownPosition = transform.Position;
            shownTurn = transform.Rotation;
        }

        public void BeforeStep()
        {
            lastPosition = transform.Position;
            lastTurn = transform.Rotation;
        }

        public void Show(float share)
        {
            position = transform.Position;
            rotation = transform.Rotation;
            if (Vector3.DistanceSquared(position, lastPosition) > Jump * Jump)
            {
                lastPosition = position;
                lastTurn = rotation;
            }
            if (position != lastPosition) transform.Position = Vector3.Lerp(lastPosition, position, share);
            if (rotation != lastTurn) transform.Rotation = Quaternion.Slerp(lastTurn, rotation, share);
            // Read back from the transform, which may change a pose slightly: the next frame compares with these values.
            shownPosition = transform.Position;
            shownTurn = transform.Rotation;
        }
    }
}
