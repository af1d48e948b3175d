namespace Content.Sounds;

/// <summary>An echo whose repeats alternate between left and right, and lose treble and bass each time.</summary>
/// <param name="seconds">Seconds from one repeat to the next.</param>
public sealed class Echo(double seconds) : AudioEffect
{
    /// <summary>Volume of a repeat relative to the one before it, on the other side.</summary>
    private const float LeftLevel = 0.4f, RightLevel = LeftLevel + 0.25f;

    /// <summary>Frequencies in hertz between which repeats are heard, as from a distant wall.</summary>
    private const float Lowest = 250, Highest = 2600;

    private readonly float[] left = new float[(int)(seconds * StereoSound.Rate)], right = new float[(int)(seconds * StereoSound.Rate)];
    private Filter trebleLeft = new(Highest), trebleRight = new(Highest), bassLeft = new(Lowest), bassRight = new(Lowest);
    private int index;

    public override void Next(ref float l, ref float r)
    {
        var outLeft = left[index];
        var outRight = right[index];

        // The sound enters on the left. Each side then repeats what the other one has played.
        var middle = (l + r) * 0.5f;
        left[index] = middle + bassLeft.Above(trebleLeft.Below(outRight)) * LeftLevel;
        right[index] = bassRight.Above(trebleRight.Below(outLeft)) * RightLevel;

        index = (index + 1) % left.Length;
        l = outLeft;
        r = outRight;
    }
}
