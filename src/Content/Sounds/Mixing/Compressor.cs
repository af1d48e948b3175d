namespace Content.Sounds;

/// <summary>Slowly makes quiet passages louder and loud ones softer, so that the sounds of the game never cover the music completely.</summary>
public sealed class Compressor : AudioEffect
{
    /// <summary>Power of both channels together at which the volume stays the same.</summary>
    private const float TargetPower = 0.02f;

    /// <summary>Passages below this power are not made any louder than those at it: they are meant to be silent.</summary>
    private const float MinPower = 0.0005f;

    /// <summary>Share of the decibels to the target that are made up for: from 0 (nothing changes) to 1 (all passages are equally loud).</summary>
    private const float Strength = 0.4f;

    /// <summary>Share of each new sample in the average power. The average covers about the last 0.4 seconds, so single notes keep their accents.</summary>
    private const float AverageShare = 0.00006f;

    /// <summary>Number of samples after which the volume is computed again. It changes so slowly that nobody hears the steps.</summary>
    private const int Interval = 32;

    private float power = TargetPower, gain = 1;
    private int count;

    public override void Next(ref float left, ref float right)
    {
        power += (left * left + right * right - power) * AverageShare;
        if (count++ % Interval == 0) gain = MathF.Pow(TargetPower / Math.Max(power, MinPower), Strength / 2); // half, because power is volume squared
        left *= gain;
        right *= gain;
    }
}
