namespace Client;

/// <summary>The ring under the player's hero, or under the enemy at whom he aims.</summary>
public sealed class SelectionControl : Component
{
    public DiscMark Disc1 = null!, Disc2 = null!;

    public float Radius
    {
        set => Disc1.Radius = Disc2.Radius = value;
    }
}
