namespace Content;

/// <summary>
/// Cuts an endless movement into a clip that can repeat: it ends where the pose comes nearest to the first one.
/// Its last fifth blends into the movement just before that first pose, so that no jump is seen.
/// </summary>
public static class Loop
{
    private const float MinSeconds = 0.4f, MaxSeconds = 8, Blend = 0.2f;

    /// <summary>Time in the endless movement at which clips begin, in seconds. The blend at their end uses the time before it.</summary>
    private const float Start = MaxSeconds * Blend + 0.4f;

    private const float Frame = 1 / 30f, Glance = 0.1f;

    public static float LengthOf(Movement act)
    {
        Pose first = act(new Pose(), Start), soonAfter = act(new Pose(), Start + Glance), pose = new();
        var best = float.MaxValue;
        var length = MinSeconds;
        for (var time = MinSeconds; time <= MaxSeconds; time += Frame)
        {
            // A swing passes the same pose on its way back. Comparing the poses a moment later as well rules that out.
            var miss = first.DistanceTo(act(pose.Clear(), Start + time)) + soonAfter.DistanceTo(act(pose.Clear(), Start + time + Glance));
            if (miss > best - 0.5f) continue; // a longer clip must be clearly better
            best = miss;
            length = time;
        }
        return length;
    }

    /// <summary>Returns the movement for times from 0 to the length of its clip, with its end blended into its start.</summary>
    public static Movement Close(Movement act, float length) => (pose, time) =>
    {
        act(pose, Start + time);
        var share = Motion.Ease(time, length * (1 - Blend), length);
        return share > 0 ? pose.Mix(act(new Pose(), Start + time - length), share) : pose;
    };
}
