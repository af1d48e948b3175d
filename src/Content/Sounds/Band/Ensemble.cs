namespace Content.Sounds;

/// <summary>Several players of the same part. Each is slightly out of tune, and has a vibrato and a stereo position of its own.</summary>
public sealed class Ensemble
{
    private struct Player
    {
        public uint Phase, Step;
        public float Tune, Rate, Start, Left, Right;
    }

    private readonly Player[] players;
    private readonly Wave wave;
    private float[] table = [];

    public Ensemble(Wave wave, int count, float detune, float width, uint seed)
    {
        this.wave = wave;
        players = new Player[count];
        var noise = new Noise(seed);
        for (var i = 0; i < count; i++)
        {
            var position = count == 1 ? 0 : 2f * i / (count - 1) - 1;
            var side = (i % 2 == 0 ? 1 : -1) * position * width;
            players[i] = new Player
            {
                // All phases start close together and then drift apart: first the attack is clear, then the sound is broad.
                Phase = count == 1 ? 0 : Wave.ToPhase(0.3f * noise.Next()),
                Tune = position * detune / 2 + (count == 1 ? 0 : noise.Next()),
                Rate = 5.2f + 0.5f * noise.Next(),
                Start = count == 1 ? 0 : noise.Next() * MathF.PI,
                Left = MathF.Sqrt((1 - side) / count),
                Right = MathF.Sqrt((1 + side) / count),
            };
        }
    }

    public void Tune(float hertz, float vibrato, float time)
    {
        table = wave.GetTable(hertz * 1.02f);
        foreach (ref var player in players.AsSpan())
        {
            var cents = player.Tune + vibrato * MathF.Sin(2 * MathF.PI * player.Rate * time + player.Start);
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
}
