namespace Content.Sounds;

/// <summary>A stereo sound with 44,100 samples per second.</summary>
public sealed class StereoSound(int length)
{
    public const int Rate = 44100;

    public readonly float[] Left = new float[length];
    public readonly float[] Right = new float[length];

    public int Length => Left.Length;
    public double Seconds => (double)Length / Rate;

    public static StereoSound Of(double seconds) => new((int)Math.Ceiling(seconds * Rate));

    /// <summary>Mixes another clip into this one. What reaches beyond the end continues at the start, so that loops have no audible seam.</summary>
    /// <param name="other">The other clip.</param>
    /// <param name="start">The sample of this clip at which the other one starts.</param>
    /// <param name="gain">Factor for the volume of the other clip.</param>
    /// <param name="pan">Stereo position of the other clip, from left (-1) to right (1).</param>
    /// <param name="count">Number of samples of the other clip that are mixed in. Null means all of them.</param>
    public void Add(StereoSound other, int start = 0, float gain = 1, float pan = 0, int? count = null)
    {
        var left = gain * Math.Min(1, 1 - pan);
        var right = gain * Math.Min(1, 1 + pan);
        var target = ((start % Length) + Length) % Length;
        for (var i = 0; i < (count ?? other.Length); i++)
        {
            Left[target] += other.Left[i] * left;
            Right[target] += other.Right[i] * right;
            if (++target == Length) target = 0;
        }
    }

    public void Scale(float gain)
    {
        for (var i = 0; i < Length; i++)
        {
            Left[i] *= gain;
            Right[i] *= gain;
        }
    }

    /// <summary>Returns a copy of the first samples.</summary>
    public StereoSound First(int count)
    {
        var clip = new StereoSound(count);
        Array.Copy(Left, clip.Left, count);
        Array.Copy(Right, clip.Right, count);
        return clip;
    }

    /// <summary>Returns a copy without the silence at its end, and with a short fade-out.</summary>
    public StereoSound Trimmed()
    {
        const float silentShare = 0.003f; // of the loudest sample: 50 dB below it
        const int fadeLength = Rate / 20;
        var silence = Math.Max(Left.Max(Math.Abs), Right.Max(Math.Abs)) * silentShare;
        var end = Length;
        while (end > 1 && Math.Abs(Left[end - 1]) < silence && Math.Abs(Right[end - 1]) < silence) end--;
        var clip = First(end);
        var fade = Math.Min(end, fadeLength);
        for (var i = 0; i < fade; i++)
        {
            clip.Left[end - 1 - i] *= (float)i / fade;
            clip.Right[end - 1 - i] *= (float)i / fade;
        }
        return clip;
    }

    /// <summary>Returns the clip as a 16-bit WAV file.</summary>
    public byte[] ToWav()
    {
        var bytes = new byte[44 + Length * 4];
        using var file = new BinaryWriter(new MemoryStream(bytes));
        file.Write("RIFF"u8);
        file.Write(36 + Length * 4);
        file.Write("WAVEfmt "u8);
        file.Write(16); // length of the format
        file.Write((short)1); // not compressed
        file.Write((short)2); // channels
        file.Write(Rate);
        file.Write(Rate * 4); // bytes per second
        file.Write((short)4); // bytes per sample, with both channels
        file.Write((short)16); // bits per sample and channel
        file.Write("data"u8);
        file.Write(Length * 4);
        var samples = new short[Length * 2];
        for (var i = 0; i < Length; i++)
        {
            samples[i * 2] = (short)MathF.Round(Math.Clamp(Left[i], -1, 1) * 32767);
            samples[i * 2 + 1] = (short)MathF.Round(Math.Clamp(Right[i], -1, 1) * 32767);
        }
        file.Write(System.Runtime.InteropServices.MemoryMarshal.AsBytes<short>(samples));
        return bytes;
    }
}
