namespace Client;

/// <summary>A small icon that flies from a reward to the counter of its money.</summary>
public sealed class CoinsItem : PoolItemBase
{
    public UIImage ImageIcon = null!;

    public override void OnDespawned() => ImageIcon.Load("");
}
