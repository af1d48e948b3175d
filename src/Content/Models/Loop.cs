namespace Content;

/// <summary>
/// Cuts an endless movement into a clip that can repeat: it ends where the pose comes nearest to the first one.
/// Its last fifth blends into the movement just before that first pose, so that no jump is seen.
/// </summary>
public static class Loop
{
    /// <summary>Shortest and longest clip, in seconds.</summary>
    private const float MinLength = 0.4f, MaxLength = 8;

    /// <summary>Share of the clip that blends into its start.</summary>
    private const float BlendShare = 0.2f;

    /// <summary>Time in the endless movement at which clips begin, in seconds. The blend at their end uses the time before it.</summary>
    private const float StartTime = MaxLength * BlendShare + 0.4f;

    /// <summary>Seconds between the lengths that are tried.</summary>
    private const float Step = 1 / 30f;

    /// <summary>Seconds between the two poses that are compared.</summary>
    private const float CompareDelay = 0.1f;

    /// <summary>Returns the length in seconds at which the movement repeats best.</summary>
    public static float LengthOf(Movement movement)
    {
        Pose first = movement(new Pose(), StartTime), soonAfter = movement(new Pose(), StartTime + CompareDelay), pose = new();
        var minDifference = float.MaxValue;
        var length = MinLength;
        for (var time = MinLength; time <= MaxLength; time += Step)
        {
            // A limb that swings passes the same pose on its way back. Comparing the poses a moment later as well excludes that.
            var difference = first.DistanceTo(movement(pose.Clear(), StartTime + time)) + soonAfter.DistanceTo(movement(pose.Clear(), StartTime + time + CompareDelay));
            if (difference > minDifference - 0.5f) continue; // a longer clip must be clearly better
            minDifference = difference;
            length = time;
        }
        return length;
    }

    /// <summary>Returns the movement for times from 0 to the length of its clip, with its end blended into its start.</summary>
    public static Movement Close(Movement movement, float length) => (pose, time) =>
    {
        movement(pose, StartTime + time);
        var share = Motion.Ease(time, length * (1 - BlendShare), length);
        return share > 0 ? pose.Mix(movement(new Pose(), StartTime + time - length), share) : pose;
    };
}
