namespace Content.Sounds;

/// <summary>Several players of the same part. Each is slightly out of tune, and has a vibrato and a stereo position of its own.</summary>
public sealed class Ensemble
{
    private struct Player
    {
        /// <summary>Position in the wave, and how far it moves with each sample.</summary>
        public uint Phase, Step;

        /// <summary>Cents by which the player is out of tune.</summary>
        public float Detune;

        /// <summary>Frequency of the vibrato in hertz, and its phase at the start in radians.</summary>
        public float VibratoHertz, VibratoStart;

        /// <summary>Volume on the left and on the right.</summary>
        public float Left, Right;
    }

    private readonly Player[] players;
    private readonly Wave wave;
    private float[] table = [];

    /// <param name="wave">The waveform that all of them play.</param>
    /// <param name="count">Number of players.</param>
    /// <param name="detune">Cents between the lowest and the highest player.</param>
    /// <param name="width">Stereo width, from 0 to 1.</param>
    /// <param name="seed">Seed of the small differences between the players.</param>
    public Ensemble(Wave wave, int count, float detune, float width, uint seed)
    {
        this.wave = wave;
        players = new Player[count];
        var noise = new Noise(seed);
        for (var i = 0; i < count; i++) players[i] = count == 1 ? Soloist(ref noise) : Member(i, count, detune, width, ref noise);
    }

    /// <summary>Sets the pitch of the next samples.</summary>
    /// <param name="hertz">The pitch without vibrato.</param>
    /// <param name="vibrato">Depth of the vibrato, in cents.</param>
    /// <param name="time">Seconds since the start of the note.</param>
    public void Tune(float hertz, float vibrato, float time)
    {
        const float highestPlayer = 1.02f; // detune and vibrato raise a player by up to 34 cents
        table = wave.GetTable(hertz * highestPlayer);
        foreach (ref var player in players.AsSpan())
        {
            var cents = player.Detune + vibrato * MathF.Sin(2 * MathF.PI * player.VibratoHertz * time + player.VibratoStart);
            player.Step = Wave.Step(hertz * Note.Cents(cents));
        }
    }

    /// <summary>Fills both spans with the next samples of all players together.</summary>
    public void Play(Span<float> left, Span<float> right)
    {
        left.Clear();
        right.Clear();
        foreach (ref var player in players.AsSpan())
        {
            // Local variables, because the loop would otherwise read and write the player for each sample.
            var phase = player.Phase;
            var step = player.Step;
            var toLeft = player.Left;
            var toRight = player.Right;
            for (var i = 0; i < left.Length; i++)
            {
                var value = Wave.At(table, phase);
                phase += step;
                left[i] += value * toLeft;
                right[i] += value * toRight;
            }
            player.Phase = phase;
        }
    }

    private static Player Soloist(ref Noise noise) => new() { VibratoHertz = VibratoOf(ref noise), Left = 1, Right = 1 };

    private static Player Member(int index, int count, float detune, float width, ref Noise noise)
    {
        // The players are tuned evenly from the lowest (-1) to the highest (1). Neighbours in pitch sit on opposite sides, so that both sides are in tune.
        var tuning = 2f * index / (count - 1) - 1;
        var side = (index % 2 == 0 ? 1 : -1) * tuning * width;
        return new Player
        {
            // All phases start close together and then drift apart: first the attack is clear, then the sound is broad.
            Phase = Wave.ToPhase(0.3f * noise.Next()),
            Detune = tuning * detune / 2 + noise.Next(),
            VibratoHertz = VibratoOf(ref noise),
            VibratoStart = noise.Next() * MathF.PI,
            Left = MathF.Sqrt((1 - side) / count),
            Right = MathF.Sqrt((1 + side) / count),
        };
    }

    /// <summary>Returns the frequency of a player's vibrato: from 4.7 to 5.7 hertz, about as fast as violinists play it.</summary>
    private static float VibratoOf(ref Noise noise) => 5.2f + 0.5f * noise.Next();
}
