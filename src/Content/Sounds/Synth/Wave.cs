namespace Content.Sounds;

/// <summary>
/// A waveform, defined by the level of each harmonic: 1 is the note itself, 2 is twice its frequency. High notes use tables with fewer harmonics, because those
/// above half the sample rate would be heard as wrong notes (aliasing).
/// </summary>
public sealed class Wave
{
    private const int Bits = 11, Size = 1 << Bits, MaxHarmonics = 512;

    /// <summary>Number of different phases: a period fills all 32 bits.</summary>
    private const double Period = 1L << 32;

    /// <summary>The highest pitch of the first table, and the highest harmonic of all tables, in hertz.</summary>
    private const float MinFrequency = 30, MaxFrequency = 19000;

    /// <summary>Each table is for frequencies up to this factor above those of the one before: a third of an octave.</summary>
    private const float TableStep = 1.26f;

    private static readonly double[] SinePeriod = [.. Enumerable.Range(0, Size).Select(i => Math.Sin(2 * Math.PI * i / Size))];

    /// <summary>Soft, without overtones.</summary>
    public static readonly Wave Sine = new(h => h == 1 ? 1 : 0);

    /// <summary>A little brighter than a sine.</summary>
    public static readonly Wave Triangle = new(h => IsEven(h) ? 0 : (h % 4 == 1 ? 1f : -1f) / (h * h));

    /// <summary>Hollow and bright.</summary>
    public static readonly Wave Square = new(h => IsEven(h) ? 0 : 1f / h);

    /// <summary>Nasal, as from old game consoles: high for 22 percent of each period, and low for the rest.</summary>
    public static readonly Wave Pulse = new(h => MathF.Sin(MathF.PI * h * 0.22f) / h);

    /// <summary>Rich and buzzing, with all harmonics: the start for strings, voices and engines.</summary>
    public static readonly Wave Saw = new(h => 1f / h);

    /// <summary>Its first harmonics are almost equally loud, as those of a horn.</summary>
    public static readonly Wave Horn = new(h => 1 / (1 + 0.045f * h * h));

    /// <summary>Its even harmonics are weak, as those of a clarinet.</summary>
    public static readonly Wave Reed = new(h => (IsEven(h) ? 0.25f : 1f) / (h + 0.06f * h * h));

    /// <summary>The table of a sine. It has no overtones, so one table is enough for all pitches.</summary>
    public static float[] SineTable => Sine.tables[0];

    private readonly List<float[]> tables = [];

    private Wave(Func<int, float> level)
    {
        for (var highestPitch = MinFrequency; highestPitch < MaxFrequency; highestPitch *= TableStep)
            tables.Add(MakeTable(level, harmonics: Math.Clamp((int)(MaxFrequency / highestPitch), 1, MaxHarmonics)));
        MakeAsLoudAsSine();
    }

    /// <summary>Returns the table for notes of this pitch. It holds one period of the wave.</summary>
    public float[] GetTable(float hertz) =>
        tables[Math.Clamp((int)MathF.Ceiling(MathF.Log(hertz / MinFrequency) / MathF.Log(TableStep)), 0, tables.Count - 1)];

    /// <summary>Returns the value at a phase. A period is 2^32, so phases wrap around by overflow.</summary>
    public static float At(float[] table, uint phase)
    {
        var i = phase >> (32 - Bits);
        var rest = (phase << Bits) * (float)(1 / Period);
        return table[i] + (table[i + 1] - table[i]) * rest;
    }

    /// <summary>Converts a part of a period, such as 0.25, to a phase.</summary>
    public static uint ToPhase(float part) => (uint)(long)(part * Period);

    /// <summary>Returns how much the phase grows with each sample.</summary>
    public static uint Step(float hertz) => ToPhase(hertz / StereoSound.Rate);

    private static bool IsEven(int harmonic) => harmonic % 2 == 0;

    private static float[] MakeTable(Func<int, float> level, int harmonics)
    {
        var table = new float[Size + 1];
        for (var h = 1; h <= harmonics; h++)
        {
            var amplitude = level(h);
            if (amplitude == 0) continue;
            for (var i = 0; i < Size; i++) table[i] += (float)(amplitude * SinePeriod[h * i % Size]);
        }
        table[Size] = table[0]; // so that the last value can be blended with the next one, too
        return table;
    }

    private void MakeAsLoudAsSine()
    {
        var loudness = MathF.Sqrt(tables[0].Sum(x => x * x) / Size) * MathF.Sqrt(2);
        foreach (var table in tables)
            for (var i = 0; i <= Size; i++) table[i] /= loudness;
    }
}
