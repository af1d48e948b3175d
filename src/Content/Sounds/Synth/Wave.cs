namespace Content.Sounds;

/// <summary>A waveform, defined by the level of each harmonic. Higher notes use tables with fewer harmonics, which prevents aliasing.</summary>
public sealed class Wave
{
    public static readonly Wave Sine = new(h => h == 1 ? 1 : 0);
    public static readonly Wave Triangle = new(h => h % 2 == 0 ? 0 : (h % 4 == 1 ? 1f : -1f) / (h * h));
    public static readonly Wave Square = new(h => h % 2 == 0 ? 0 : 1f / h);
    public static readonly Wave Pulse = new(h => MathF.Sin(MathF.PI * h * 0.22f) / h);
    public static readonly Wave Saw = new(h => 1f / h);

    /// <summary>Its first harmonics are almost equally loud, as those of a horn.</summary>
    public static readonly Wave Horn = new(h => 1 / (1 + 0.045f * h * h));
    public static readonly Wave Reed = new(h => (h % 2 == 0 ? 0.25f : 1f) / (h + 0.06f * h * h));

    /// <summary>The table of a sine. It has no overtones, so one table is enough for all pitches.</summary>
    public static float[] SineTable => Sine.tables[0];

    private const int Bits = 11, Size = 1 << Bits, MaxHarmonics = 512;
    private const float MinFrequency = 30, MaxFrequency = 19000;

    /// <summary>Each table is for frequencies up to this factor above those of the one before: a third of an octave.</summary>
    private const float TableStep = 1.26f;

    private readonly List<float[]> tables = [];

    private Wave(Func<int, float> level)
    {
        var sine = new double[Size];
        for (var i = 0; i < Size; i++) sine[i] = Math.Sin(2 * Math.PI * i / Size);

        for (var top = MinFrequency; top < MaxFrequency; top *= TableStep)
        {
            var table = new float[Size + 1];
            var harmonics = Math.Clamp((int)(MaxFrequency / top), 1, MaxHarmonics);
            for (var h = 1; h <= harmonics; h++)
            {
                var amplitude = level(h);
                if (amplitude == 0) continue;
                for (var i = 0; i < Size; i++) table[i] += (float)(amplitude * sine[h * i % Size]);
            }
            table[Size] = table[0];
            tables.Add(table);
        }

        var power = MathF.Sqrt(tables[0].Sum(x => x * x) / Size) * MathF.Sqrt(2);
        foreach (var table in tables)
            for (var i = 0; i <= Size; i++) table[i] /= power;
    }

    /// <summary>Returns the table for notes of this pitch. It holds one period of the wave.</summary>
    public float[] GetTable(float hertz) =>
        tables[Math.Clamp((int)MathF.Ceiling(MathF.Log(hertz / MinFrequency) / MathF.Log(TableStep)), 0, tables.Count - 1)];

    /// <summary>Returns the value at a phase. A period is 2^32, so phases wrap around by overflow.</summary>
    public static float At(float[] table, uint phase)
    {
        var i = phase >> (32 - Bits);
        var rest = (phase << Bits) * (1f / 4294967296f);
        return table[i] + (table[i + 1] - table[i]) * rest;
    }

    /// <summary>Converts a part of a period, such as 0.25, to a phase.</summary>
    public static uint ToPhase(float part) => (uint)(long)(part * 4294967296.0);

    /// <summary>Returns how much the phase grows with each sample.</summary>
    public static uint Step(float hertz) => ToPhase(hertz / StereoSound.Rate);
}
