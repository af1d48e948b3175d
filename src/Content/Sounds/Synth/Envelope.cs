namespace Content.Sounds;

/// <summary>The volume envelope of a note: seconds of attack (Rise) and decay (Fall), the sustain level (Steady), and seconds of release (Fade).</summary>
public readonly record struct Envelope(float Rise, float Fall = 1, float Steady = 1, float Fade = 0.1f)
{
    /// <summary>Returns the volume after this time, for a note that is released after the seconds held.</summary>
    public float At(float time, float held)
    {
        if (time <= held) return Held(time);
        var gone = (time - held) / Fade;
        return gone >= 1 ? 0 : Held(held) * MathF.Exp(-5 * gone) * (1 - gone);
    }

    private float Held(float time)
    {
        if (time < Rise)
        {
            var progress = time / Rise;
            return progress * (2 - progress);
        }
        return Steady + (1 - Steady) * MathF.Exp(-(time - Rise) / Fall);
    }
}
