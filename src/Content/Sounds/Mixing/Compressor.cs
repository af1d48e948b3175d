namespace Content.Sounds;

/// <summary>Slowly makes quiet passages louder and loud ones softer, so that the sounds of the game never cover the music completely.</summary>
public sealed class Compressor : AudioEffect
{
    private const float TargetPower = 0.02f, MinPower = 0.0005f, Strength = 0.4f;
    private float power = TargetPower, gain = 1;
    private int count;

    public override void Next(ref float left, ref float right)
    {
        power += (left * left + right * right - power) * 0.00006f;
        if (count++ % 32 == 0) gain = MathF.Pow(TargetPower / Math.Max(power, MinPower), Strength / 2);
        left *= gain;
        right *= gain;
    }
}
