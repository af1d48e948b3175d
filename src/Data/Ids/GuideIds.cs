namespace Data;

/// <summary>Where the hand leads new players in the town. What they are told in battles: see <see cref="HintIds"/>.</summary>
public static class GuideIds
{
    public const int NextStage = 1, Equipment = 2, TownHall = 3, Shop = 4, Workshop = 5, Chests = 6;
}
