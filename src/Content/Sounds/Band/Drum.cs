namespace Content.Sounds;

/// <summary>A percussion instrument, mixed from three sounds: a tone with falling pitch (the skin), noise, and a metallic ring.</summary>
public sealed record Drum : Instrument
{
    /// <summary>Pitch of the skin at first, in hertz. 0 for an instrument without a skin.</summary>
    public float From { get; init; }

    /// <summary>Pitch of the skin in the end, in hertz.</summary>
    public float To { get; init; }

    /// <summary>Seconds in which the pitch covers two thirds of the way from the first to the last.</summary>
    public float Drop { get; init; } = 0.03f;

    /// <summary>Seconds until the tone of the skin has faded.</summary>
    public float Ring { get; init; } = 0.2f;

    /// <summary>Level of the noise.</summary>
    public float Hiss { get; init; }

    /// <summary>Lowest frequency of noise and metal, in hertz.</summary>
    public float Low { get; init; } = 500;

    /// <summary>Highest frequency of noise and metal, in hertz.</summary>
    public float High { get; init; } = 9000;

    /// <summary>Seconds until noise and metal have faded.</summary>
    public float Fade { get; init; } = 0.1f;

    /// <summary>Number of times the noise starts, shortly after each other, as when several hands clap.</summary>
    public int Claps { get; init; } = 1;

    /// <summary>Level of the metallic ring.</summary>
    public float Metal { get; init; }

    /// <summary>Seconds to the loudest point. 0 means the length of the note, as for a cymbal that swells until the next bar.</summary>
    public float Rise { get; init; } = 0.0005f;
    public float Width { get; init; } = 0.3f;

    /// <summary>Seconds between two claps.</summary>
    private const float ClapInterval = 0.011f;

    /// <summary>Frequency of the lowest tone in the metallic ring, in hertz, and those of all its tones relative to it.</summary>
    private const float LowestRing = 540;
    private static readonly float[] RingRatios = [1, 1.342f, 1.2312f, 1.6532f, 1.9523f, 2.1523f];

    /// <summary>Plays the drum as its properties say for an x in a tune. Notes such as c or g change the pitch of the skin.</summary>
    public override int Play(Note note, StereoSound clip)
    {
        var rise = Rise > 0 ? Rise : note.Seconds;
        var length = Samples(rise + Math.Max(From > 0 ? Ring : 0, Hiss + Metal > 0 ? Fade : 0) * 1.5f + 0.02f, clip);
        var tuning = MathF.Pow(2, (note.Pitch - FirstPitch) / 12);
        var sine = Wave.SineTable;
        var square = Wave.Square.GetTable(400);
        var phase = 0u;
        var rings = new uint[RingRatios.Length];
        Noise left = new(note.Seed), right = new(note.Seed + 77);
        Filter lowCutLeft = new(Low), lowCutRight = new(Low), highCutLeft = new(High), highCutRight = new(High);

        for (var i = 0; i < length; i++)
        {
            var time = (float)i / StereoSound.Rate;
            var fadeIn = time < rise ? time / rise * time / rise : 1;
            var fadeOut = Math.Min(1, (length - i) / 400f);
            var skin = 0f;
            if (From > 0)
            {
                skin = Wave.At(sine, phase) * MathF.Exp(-time * 5 / Ring);
                phase += Wave.Step((To + (From - To) * MathF.Exp(-time / Drop)) * tuning);
            }

            var noiseLeft = 0f;
            var noiseRight = 0f;
            if (Hiss + Metal > 0)
            {
                var clap = Math.Min((int)(time / ClapInterval), Claps - 1);
                var sinceClap = Math.Max(0, time - rise) - clap * ClapInterval;
                var level = MathF.Exp(-sinceClap * 5 / (clap < Claps - 1 ? 0.02f : Fade));
                var metal = 0f;
                for (var m = 0; Metal > 0 && m < rings.Length; m++)
                {
                    metal += Wave.At(square, rings[m]) * Metal * 0.3f;
                    rings[m] += Wave.Step(LowestRing * RingRatios[m]);
                }
                var white = left.Next();
                var other = right.Next();
                noiseLeft = Band(ref lowCutLeft, ref highCutLeft, white * Hiss + metal) * level;
                noiseRight = Band(ref lowCutRight, ref highCutRight, (white + (other - white) * Width) * Hiss + metal) * level;
            }
            clip.Left[i] = (skin + noiseLeft) * note.Strength * fadeIn * fadeOut;
            clip.Right[i] = (skin + noiseRight) * note.Strength * fadeIn * fadeOut;
        }
        return length;
    }

    private static float Band(ref Filter lowCut, ref Filter highCut, float x)
    {
        lowCut.Next(x);
        highCut.Next(lowCut.High);
        return highCut.Low;
    }
}
