namespace Data;

/// <summary>Chapters, named after the places where they are played.</summary>
public static class ChapterIds
{
    public const int SunkenGarden = 10000, IceCave = 10010, ClockworkRuin = 20000, RuinAgain = 20010;

    public static readonly int[] OfMap = [SunkenGarden, IceCave], OfDifficultMap = [ClockworkRuin, RuinAgain];
}
