namespace Client;

/// <summary>A layer that nothing holds any more: it is heard wherever it strikes, and leaves crumbs there.</summary>
public sealed class FallenLayer : Component
{
    protected override void WhenTouched(Contact contact) => CakeFeast.Bump(contact.Point);
}
