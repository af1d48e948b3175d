using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Removes the high tones, as if the sound came from the next room. Runs on the thread that plays the sound.</summary>
internal static unsafe class LowPass
{
    private const float SampleRate = 48000;

    /// <summary>Last samples after the first and after the second filter, for the left and the right channel.</summary>
    private static readonly float[] Filtered = new float[4];

    /// <summary>Tones above this frequency are removed.</summary>
    public static float Hertz { get; set; }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    public static void Process(void* buffer, uint frames)
    {
        var weight = 1 - MathF.Exp(-MathF.Tau * Hertz / SampleRate);
        var samples = new Span<float>(buffer, (int)frames * 2);
        for (var i = 0; i < samples.Length; i++)
        {
            // Samples of the left and right channel alternate. Each runs through the filter twice.
            ref float once = ref Filtered[i & 1], twice = ref Filtered[2 + (i & 1)];
            once += (samples[i] - once) * weight;
            twice += (once - twice) * weight;
            samples[i] = twice;
        }
    }
}
