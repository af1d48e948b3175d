namespace Content.Sounds;

/// <summary>The volume envelope of a note: attack, decay and release in seconds, and the sustain level.</summary>
public readonly record struct Envelope(float Attack, float Decay = 1, float Sustain = 1, float Release = 0.1f)
{
    /// <summary>Returns the volume after this time, for a note that is released after the seconds held.</summary>
    public float At(float time, float held)
    {
        if (time <= held) return Held(time);
        var released = (time - held) / Release;
        return released >= 1 ? 0 : Held(held) * MathF.Exp(-5 * released) * (1 - released);
    }

    private float Held(float time)
    {
        if (time < Attack)
        {
            var progress = time / Attack;
            return progress * (2 - progress);
        }
        return Sustain + (1 - Sustain) * MathF.Exp(-(time - Attack) / Decay);
    }
}
