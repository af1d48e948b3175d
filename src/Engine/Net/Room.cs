namespace Engine;

/// <summary>Settings for a new room. Apart from the properties they are only stored, because no other player can join.</summary>
public sealed class RoomOptions
{
    public bool IsVisible = true, IsOpen = true, PublishesUserIds;
    public int MaxPlayers, PlayerLifeMilliseconds, EmptyLifeMilliseconds;

    /// <summary>The first properties of the room, readable as soon as it is joined.</summary>
    public Dictionary<string, object> Properties = [];
}

/// <summary>The room in which one battle takes place. Only this client is in it.</summary>
public sealed class Room
{
    private readonly Dictionary<string, object> properties;

    internal Room(string name, RoomOptions options, string lobby)
    {
        Name = name;
        Options = options;
        Lobby = lobby;
        properties = new Dictionary<string, object>(options.Properties);
    }

    public string Name { get; }

    public RoomOptions Options { get; }

    public string Lobby { get; }

    public IReadOnlyDictionary<string, object> Properties => properties;

    /// <summary>Changes the values of these keys with the next callbacks, and calls <see cref="RealtimeClient.RoomPropertiesChanged"/> afterwards.</summary>
    public void SetProperties(IReadOnlyDictionary<string, object> changes)
    {
        var copy = new Dictionary<string, object>(changes);
        RealtimeClient.QueueCallback(() =>
        {
            if (RealtimeClient.CurrentRoom != this) return;
            foreach (var (key, value) in copy) properties[key] = value;
            RealtimeClient.RoomPropertiesChanged?.Invoke();
        });
    }
}
