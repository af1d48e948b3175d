namespace Client;

/// <summary>Plays sounds by their addresses.</summary>
public sealed class AudioPoolManager : Singleton<AudioPoolManager>
{
    public void PlaySound3DAtVector3(string address, Vector3 position) { }

    /// <summary>A sound that belongs to a unit and ends with its action.</summary>
    public void PlaySound3DAtFollow(string address, int serverIdent) { }

    /// <summary>Ends all sounds that belong to a unit.</summary>
    public void ClearByIdent(int serverIdent) { }
}
