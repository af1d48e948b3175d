namespace Content.Sounds;

/// <summary>How the volume of a note rises and falls.</summary>
/// <param name="Attack">Seconds until the note is loudest.</param>
/// <param name="Decay">Seconds after that in which the volume covers two thirds of the way to <paramref name="Sustain"/>.</param>
/// <param name="Sustain">Volume of a note that is held for long, from 0 to 1.</param>
/// <param name="Release">Seconds until the note is silent after it has been released.</param>
public readonly record struct Envelope(float Attack, float Decay = 1, float Sustain = 1, float Release = 0.1f)
{
    /// <summary>Returns the volume after this time, for a note that is released after the seconds held.</summary>
    public float At(float time, float held)
    {
        if (time <= held) return Held(time);
        var progress = (time - held) / Release;
        return progress >= 1 ? 0 : Held(held) * MathF.Exp(-5 * progress) * (1 - progress); // the last factor ends it at exactly 0
    }

    private float Held(float time)
    {
        if (time < Attack)
        {
            var progress = time / Attack;
            return progress * (2 - progress); // steep at first, so that notes start on time, and without a bend at the top
        }
        return Sustain + (1 - Sustain) * MathF.Exp(-(time - Attack) / Decay);
    }
}
