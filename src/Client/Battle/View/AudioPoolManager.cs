namespace Client;

/// <summary>Plays sounds by their addresses, and one piece of music at a time, which goes on from scene to scene.</summary>
public sealed class AudioPoolManager : ScenePool<AudioPoolManager, AudioItem>, IScenePool
{
    /// <summary>Seconds before the same sound may start again: many hits at once are heard as one.</summary>
    private const float MinInterval = 0.1f;

    private const float FadeTime = 1;

    private readonly KeyedPools<AudioItem> sounds = new("Sounds"), tunes = new("Music");
    private readonly Dictionary<string, float> lastTimes = [];
    private AudioItem? music, fading;

    /// <summary>Address of the music that starts when the player switches music on again.</summary>
    private string pendingMusic = "";

    public bool IsSoundMuted { get; set; }

    /// <summary>Whether no new music starts. Music that is already playing goes on: the settings silence it.</summary>
    public bool IsMusicMuted
    {
        get;
        set
        {
            field = value;
            if (!value) PlayMusic(pendingMusic);
        }
    }

    /// <summary>Plays a sound. Returns null if sounds are off, or if the same one has just started.</summary>
    public AudioItem? PlaySound(string address)
    {
        if (address.Length == 0 || !TryBeginSound(address)) return null;
        var item = sounds.Spawn(address);
        Live.Add(item);
        return item;
    }

    /// <summary>Plays a sound at a position. It is as loud as any other: distance does not matter.</summary>
    public AudioItem? PlaySound3DAtVector3(string address, Vector3 position) => PlaySound(address);

    /// <summary>Plays a sound that belongs to a unit: <see cref="ClearByIdent"/> can end it early.</summary>
    public AudioItem? PlaySound3DAtFollow(string address, int serverIdent)
    {
        var item = PlaySound(address);
        if (item is not null) item.Ident = serverIdent;
        return item;
    }

    /// <summary>Fades over to another piece of music. If the same piece is already playing, it goes on.</summary>
    public void PlayMusic(string address)
    {
        if (address.Length == 0) return;
        if (music is { } current)
        {
            if (!IsMusicMuted && current.ResPath == address) return;
            FadeOut(current);
        }
        music = null;
        pendingMusic = IsMusicMuted ? address : "";
        if (IsMusicMuted) return;
        music = tunes.Spawn(address);
        music.FadeVolume(from: 0, to: 1, FadeTime);
    }

    /// <summary>Fades out the music, for a level that has none or starts its own.</summary>
    public void StopMusic()
    {
        if (music is { } current) FadeOut(current);
        music = null;
        pendingMusic = "";
    }

    /// <summary>Ends all sounds that belong to a unit.</summary>
    public void ClearByIdent(int serverIdent)
    {
        foreach (var item in Live)
        {
            if (item.Ident == serverIdent) item.Despawn();
        }
    }

    public void Update(float delta)
    {
        sounds.Trim();
        tunes.Trim();
        UpdateLive(delta);
        if (fading?.OnUpdate(delta) == false) EndFading();
    }

    protected override void ReturnToPool(AudioItem sound) => sounds.Despawn(sound, keepActive: false);

    /// <summary>Removes all sounds. The music goes on into the next scene.</summary>
    protected override void ClearIdle()
    {
        lastTimes.Clear();
        sounds.Clear();
    }

    /// <summary>Returns whether the sound may start now. If so, it counts as started.</summary>
    private bool TryBeginSound(string address)
    {
        if (IsSoundMuted || (lastTimes.TryGetValue(address, out var last) && Clock.Unscaled - last < MinInterval)) return false;
        lastTimes[address] = Clock.Unscaled;
        return true;
    }

    private void FadeOut(AudioItem tune)
    {
        EndFading();
        fading = tune;
        tune.FadeVolume(from: 1, to: 0, FadeTime);
        tune.SetReturnDelay(FadeTime);
        tune.Despawn();
    }

    private void EndFading()
    {
        if (fading is not null) tunes.Despawn(fading, keepActive: false);
        fading = null;
    }
}
