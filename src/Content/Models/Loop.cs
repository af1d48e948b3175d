namespace Content;

/// <summary>
/// Cuts a movement that goes on for ever into a clip that begins again at its end: there where the pose comes nearest to its beginning.
/// The last fifth of the clip leads over into the time before its first pose.
/// </summary>
public static class Loop
{
    private const float Shortest = 0.4f, Longest = 8, Blend = 0.2f;

    /// <summary>Where clips begin. There is enough time before it to lead over from.</summary>
    private const float Start = Longest * Blend + 0.4f;

    private const float Frame = 1 / 30f, Glance = 0.1f;

    public static float LengthOf(Act act)
    {
        Pose first = act(new Pose(), Start), soonAfter = act(new Pose(), Start + Glance), pose = new();
        var (best, length) = (float.MaxValue, Shortest);
        for (var time = Shortest; time <= Longest; time += Frame)
        {
            // The same pose on its way back is no match, so a second look is taken a moment later.
            var miss = first.DistanceTo(act(pose.Clear(), Start + time)) + soonAfter.DistanceTo(act(pose.Clear(), Start + time + Glance));
            if (miss > best - 0.5f) continue; // a longer clip must be clearly better
            (best, length) = (miss, time);
        }
        return length;
    }

    /// <summary>The movement from 0 to the length of its clip, with both ends alike.</summary>
    public static Act Close(Act act, float length) => (pose, time) =>
    {
        act(pose, Start + time);
        var share = Motion.Ease(time, length * (1 - Blend), length);
        return share > 0 ? pose.Mix(act(new Pose(), Start + time - length), share) : pose;
    };
}
