namespace Client;

/// <summary>Changes the hero that a player's unit shows.</summary>
public sealed class HeroSwitchComponent : EntityComponent
{
    public void ApplyCurrentHero() { }

    /// <summary>Lets all heroes be called sooner, or later; milliseconds.</summary>
    public void ShiftSwitchTimes(int change) { }
}
