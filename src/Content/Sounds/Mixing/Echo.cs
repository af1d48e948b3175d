namespace Content.Sounds;

/// <summary>An echo whose repeats alternate between left and right and lose treble each time.</summary>
public sealed class Echo(double seconds) : AudioEffect
{
    /// <summary>Volume of a repeat relative to the one before. Repeats on the right get a little more.</summary>
    private const float Feedback = 0.4f;

    private readonly float[] left = new float[(int)(seconds * StereoSound.Rate)], right = new float[(int)(seconds * StereoSound.Rate)];
    private Filter lowPassLeft = new(2600), lowPassRight = new(2600), highPassLeft = new(250), highPassRight = new(250);
    private int index;

    public override void Next(ref float l, ref float r)
    {
        var outLeft = left[index];
        var outRight = right[index];
        lowPassLeft.Next(outRight);
        lowPassRight.Next(outLeft);
        highPassLeft.Next(lowPassLeft.Low);
        highPassRight.Next(lowPassRight.Low);
        left[index] = (l + r) * 0.5f + highPassLeft.High * Feedback;
        right[index] = highPassRight.High * (Feedback + 0.25f);
        index = (index + 1) % left.Length;
        l = outLeft;
        r = outRight;
    }
}
