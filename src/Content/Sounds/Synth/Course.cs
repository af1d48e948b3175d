namespace Content.Sounds;

/// <summary>How a note rises, falls to its steady level and fades when let go; all times in seconds.</summary>
public readonly record struct Course(float Rise, float Fall = 1, float Steady = 1, float Fade = 0.1f)
{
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
            var up = time / Rise;
            return up * (2 - up);
        }
        return Steady + (1 - Steady) * MathF.Exp(-(time - Rise) / Fall);
    }
}
