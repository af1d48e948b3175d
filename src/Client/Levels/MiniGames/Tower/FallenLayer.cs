namespace Client;

/// <summary>Component of a layer that has fallen off the tower: plays a sound and shows crumbs wherever the layer hits something.</summary>
public sealed class FallenLayer : Component
{
    protected override void WhenCollisionBegan(Contact contact) => TowerFeedback.Bump(contact.Point);
}
