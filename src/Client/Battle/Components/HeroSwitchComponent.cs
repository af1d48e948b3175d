namespace Client;

/// <summary>Changes the hero that a player's unit shows.</summary>
public sealed class HeroSwitchComponent : EntityComponent
{
    public void ApplyCurrentHero() { }
}
