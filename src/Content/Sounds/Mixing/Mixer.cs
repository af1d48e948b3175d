namespace Content.Sounds;

/// <summary>Mixes the tracks of instruments: places them from left to right, adds reverb and echo, and sets the final loudness.</summary>
/// <param name="length">Number of samples.</param>
/// <param name="echo">Seconds between the repeats of the echo.</param>
/// <param name="loop">Whether the sound is a loop.</param>
/// <param name="reverb">Seconds until the reverb has faded.</param>
public sealed class Mixer(int length, double echo, bool loop, float reverb = 1.7f)
{
    /// <summary>Highest sample of the finished mix: 1.7 dB below full volume.</summary>
    private const float Ceiling = 0.82f;

    /// <summary>How much of the echo goes into the reverb, as in a real hall.</summary>
    private const float EchoInReverb = 0.3f;

    private readonly StereoSound direct = new(length), toReverb = new(length), toEcho = new(length);

    public void Add(StereoSound track, Instrument instrument)
    {
        if (instrument.ChorusLevel > 0) new Chorus(instrument.ChorusLevel).Run(track, loop);
        Add(track, instrument.Pan, instrument.ReverbLevel, instrument.EchoLevel);
    }

    /// <param name="track">The track.</param>
    /// <param name="pan">Stereo position from left (-1) to right (1).</param>
    /// <param name="reverbLevel">How much of the track goes into the reverb, from 0 to 1.</param>
    /// <param name="echoLevel">How much of the track goes into the echo, from 0 to 1.</param>
    public void Add(StereoSound track, float pan, float reverbLevel, float echoLevel)
    {
        direct.Add(track, pan: pan);
        toReverb.Add(track, gain: reverbLevel, pan: pan * 0.5f); // the walls throw the sound back to both sides
        if (echoLevel > 0) toEcho.Add(track, gain: echoLevel);
    }

    /// <summary>Returns the finished mix. The loudness is in LUFS, as the given function measures it.</summary>
    public StereoSound Finish(double loudness, Func<StereoSound, double> measure)
    {
        new Echo(echo).Run(toEcho, loop);
        toReverb.Add(toEcho, gain: EchoInReverb);
        new Reverb(reverb).Run(toReverb, loop);
        direct.Add(toEcho);
        direct.Add(toReverb);
        new LowCut().Run(direct, loop);
        if (loop) new Compressor().Run(direct, loop);

        // The limiter makes the mix a little quieter, so the loudness is set twice.
        for (var round = 0; round < 2; round++)
        {
            direct.Scale(Decibels.ToGain(loudness - measure(direct)));
            Limiter.Run(direct, Ceiling, loop);
        }
        return direct;
    }

    /// <summary>Removes frequencies below 28 hertz, which move the loudspeaker but cannot be heard.</summary>
    private sealed class LowCut : AudioEffect
    {
        private Filter left = new(28), right = new(28);

        public override void Next(ref float l, ref float r)
        {
            l = left.Above(l);
            r = right.Above(r);
        }
    }
}
