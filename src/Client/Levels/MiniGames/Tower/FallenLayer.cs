namespace Client;

/// <summary>Component of a layer that has fallen off the tower: wherever it hits something there is a sound, and crumbs.</summary>
public sealed class FallenLayer : Component
{
    protected override void WhenCollisionBegan(Contact contact) => TowerFeedback.Bump(contact.Point);
}
