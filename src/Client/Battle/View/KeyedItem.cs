namespace Client;

/// <summary>A pooled object that is made for one address of the content.</summary>
public abstract class KeyedItem : PoolItemBase
{
    private float lastUse;

    /// <summary>What it shows or plays; also the address of its pool.</summary>
    public string ResPath { get; private set; } = "";

    public virtual void Load(string address) => ResPath = address;

    public override void OnDespawned() => lastUse = Clock.Unscaled;

    public override bool Peek() => Clock.Unscaled - lastUse > GameConstants.PoolIdleTime;
}
