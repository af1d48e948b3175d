namespace Client;

/// <summary>Music with a steady beat. It counts the beats itself and keeps the music to them: whatever follows the count is on the beat.</summary>
public sealed class Song : Component
{
    /// <summary>A longer frame interrupts the song, or whoever follows it would find himself somewhere else.</summary>
    private const float LongestFrame = 0.1f;

    /// <summary>The music has gone on alone: the level was paused, or a frame took too long.</summary>
    private const float LargestDrift = 0.002f;

    /// <summary>Beats a minute.</summary>
    public float Tempo = 120;

    private SoundSource music = null!;
    private double beat;

    /// <summary>Since it began, its repetitions included.</summary>
    public float Beat => (float)beat;

    /// <summary>How many beats it has until it begins again.</summary>
    public int Length { get; private set; }

    /// <summary>So many beats pass in this frame.</summary>
    public float Step => MathF.Min(Clock.UnscaledDelta, LongestFrame) * Speed * Tempo / 60;

    /// <summary>1 for its own tempo.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Before it plays on from there.</summary>
    public void WindTo(int start) => beat = start;

    public void Play()
    {
        music.Volume = 1;
        music.Play();
    }

    /// <summary>It runs down like a record, from 0 to 1.</summary>
    public void RunDown(float share)
    {
        (music.Volume, music.Pitch) = (1 - share, Speed * (1 - 0.7f * share));
        if (share >= 1) music.Stop();
    }

    /// <summary>Goes on by this frame. The music does so only when everybody has moved, and then has to be at the same place.</summary>
    public void Advance()
    {
        beat += Step;
        music.Pitch = Speed;
        var place = (float)((beat * 60 / Tempo - Clock.UnscaledDelta * Speed + music.Length) % music.Length);
        if (MathF.Abs(music.Time - place) > LargestDrift) music.Time = place;
    }

    protected override void WhenCreated()
    {
        music = Get<SoundSource>()!;
        Length = (int)MathF.Round(music.Length / 60 * Tempo);
    }
}
