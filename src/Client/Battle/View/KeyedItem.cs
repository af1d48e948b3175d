namespace Client;

/// <summary>A pooled object that is created for one content address and is reused only for the same one.</summary>
public abstract class KeyedItem : PoolItemBase
{
    private float lastUse;

    /// <summary>Address of what the item shows or plays. It also names the pool to which the item returns.</summary>
    public string ResPath { get; private set; } = "";

    public virtual void Load(string address) => ResPath = address;

    public override void OnDespawned() => lastUse = Clock.Unscaled;

    public override bool Peek() => Clock.Unscaled - lastUse > GameConstants.PoolIdleTime;
}
