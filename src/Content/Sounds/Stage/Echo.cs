namespace Content.Sounds;

/// <summary>An echo whose repeats alternate between left and right and lose treble each time.</summary>
public sealed class Echo(double seconds) : AudioEffect
{
    /// <summary>Volume of a repeat relative to the one before. Those on the right get a little more.</summary>
    private const float Back = 0.4f;

    private readonly float[] left = new float[(int)(seconds * StereoSound.Rate)], right = new float[(int)(seconds * StereoSound.Rate)];
    private Filter darkLeft = new(2600), darkRight = new(2600), thinLeft = new(250), thinRight = new(250);
    private int at;

    public override void Next(ref float l, ref float r)
    {
        var outLeft = left[at];
        var outRight = right[at];
        darkLeft.Next(outRight);
        darkRight.Next(outLeft);
        thinLeft.Next(darkLeft.Low);
        thinRight.Next(darkRight.Low);
        left[at] = (l + r) * 0.5f + thinLeft.High * Back;
        right[at] = thinRight.High * (Back + 0.25f);
        at = (at + 1) % left.Length;
        l = outLeft;
        r = outRight;
    }
}
