namespace Client;

/// <summary>Changes the hero that a player's unit shows.</summary>
public sealed class HeroSwitchComponent : EntityComponent
{
    /// <summary>Those that can be called.</summary>
    public List<PackageItemData> ActiveHeroes { get; } = [];

    /// <summary>The one that the unit shows.</summary>
    public int CurrentHeroId { get; private set; }

    /// <summary>Calls a hero, who casts his main skill and leaves again.</summary>
    public bool TrySwitchHero(int heroId) => false;

    public void ApplyCurrentHero() { }

    /// <summary>Lets all heroes be called sooner, or later; milliseconds.</summary>
    public void ShiftSwitchTimes(int change) { }
}
