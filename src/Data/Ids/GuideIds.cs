namespace Data;

/// <summary>Lessons in which a pointing hand leads new players through the town. For hints in battles see <see cref="HintIds"/>.</summary>
public static class GuideIds
{
    public const int NextStage = 1, Equipment = 2, TownHall = 3, Shop = 4, Workshop = 5, Chests = 6;
}
