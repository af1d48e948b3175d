namespace Client;

/// <summary>Something that lies on the ground until a hero takes it.</summary>
public sealed class DropItem : PoolItemBase
{
    /// <summary>None for an item that the tables do not know.</summary>
    public ItemConfig? ItemConfig { get; private set; }

    public float Number { get; private set; }

    public bool ShouldDespawn { get; set; }

    /// <summary>Whoever took it has it now.</summary>
    public void ClientAckGoodDropItem() { }
}
