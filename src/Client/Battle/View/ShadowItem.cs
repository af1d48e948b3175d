/*
 * Keeps a disc at the parking position until ShadowComponent moves it under a unit.
 */
namespace Client;

/// <summary>The dark disc below a unit.</summary>
public sealed class ShadowItem : PoolItemBase
{
    public DiscMark Disc = null!;

    public float Radius
    {
        set => Disc.Radius = value;
    }

    public override void OnSpawned() => Hide();

    public override void OnDespawned() => Hide();

    /// <summary>
    /// Changes only the position, so setting a new one shows it again.
    /// </summary>
    public void Hide() => Transform.Position = Parking.Position;
}
