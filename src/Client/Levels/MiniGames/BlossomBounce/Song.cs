namespace Client;

/// <summary>
/// Music with a steady beat. The beats are counted here and the music is kept in step with them, so everything that follows <see cref="Beat"/> is in time.
/// </summary>
public sealed class Song : Component
{
    /// <summary>Maximum number of seconds by which the song advances in one frame. After a longer frame the bud would suddenly be somewhere else.</summary>
    private const float MaxStep = 0.1f;

    /// <summary>Seconds by which the music may differ from the beats. If they differ more, the music went on alone in a pause or a long frame.</summary>
    private const float MaxDrift = 0.002f;

    /// <summary>Beats a minute.</summary>
    public float Tempo = 120;

    private SoundSource music = null!;
    private double beat;

    /// <summary>Beats since the song began, its repetitions included.</summary>
    public float Beat => (float)beat;

    /// <summary>Number of beats after which the song begins again.</summary>
    public int Length { get; private set; }

    /// <summary>Seconds by which the song advances in this frame at its own tempo.</summary>
    public static float Seconds => MathF.Min(Clock.UnscaledDelta, MaxStep);

    /// <summary>Number of beats that pass in this frame.</summary>
    public float Step => Seconds * Speed * Tempo / 60;

    /// <summary>Factor by which the song plays faster than its own tempo.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Sets the beat from which the song goes on when it is played again.</summary>
    public void Seek(int start) => beat = start;

    public void Play()
    {
        music.Volume = 1;
        music.Play();
    }

    /// <summary>Slows the music down and fades it out, like a record that stops.</summary>
    /// <param name="share">0 for the usual speed and volume, up to 1 for silence.</param>
    public void FadeOut(float share)
    {
        music.Volume = 1 - share;
        music.Pitch = Speed * (1 - 0.7f * share);
        if (share >= 1) music.Stop();
    }

    /// <summary>
    /// Counts the beats of this frame, and corrects the music if it differs. The music itself moves on after all updates, so here it is one frame behind.
    /// </summary>
    public void Advance()
    {
        beat += Step;
        music.Pitch = Speed;
        var position = (float)((beat * 60 / Tempo - Clock.UnscaledDelta * Speed + music.Length) % music.Length);
        if (MathF.Abs(music.Time - position) > MaxDrift) music.Time = position;
    }

    protected override void WhenCreated()
    {
        music = Get<SoundSource>()!;
        Length = (int)MathF.Round(music.Length / 60 * Tempo);
    }
}
