namespace Engine;

/// <summary>What a room is made with.</summary>
public sealed class RoomOptions
{
    public bool IsVisible = true, IsOpen = true, PublishesUserIds;
    public int MaxPlayers, PlayerLifeMilliseconds, EmptyLifeMilliseconds;

    /// <summary>The first properties of the room, readable as soon as it is joined.</summary>
    public Dictionary<string, object> Properties = [];
}

/// <summary>The place of one battle. Only this client is in it.</summary>
public sealed class Room
{
    private readonly Dictionary<string, object> properties;

    internal Room(string name, RoomOptions options, string lobby)
    {
        (Name, Options, Lobby) = (name, options, lobby);
        properties = new Dictionary<string, object>(options.Properties);
    }

    public string Name { get; }

    public RoomOptions Options { get; }

    public string Lobby { get; }

    public IReadOnlyDictionary<string, object> Properties => properties;

    /// <summary>Writes over the values of these keys. The change counts, and is told, when its turn comes in the pump.</summary>
    public void SetProperties(IReadOnlyDictionary<string, object> changes)
    {
        var copy = new Dictionary<string, object>(changes);
        RealtimeClient.Tell(() =>
        {
            if (RealtimeClient.CurrentRoom != this) return;
            foreach (var (key, value) in copy) properties[key] = value;
            RealtimeClient.RoomPropertiesChanged?.Invoke();
        });
    }
}
