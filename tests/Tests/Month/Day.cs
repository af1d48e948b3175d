using Data;

namespace Tests;

/// <summary>What a simulated player did and had at the end of one day.</summary>
/// <param name="Stages">Number of stages that he has won so far, on both maps.</param>
/// <param name="News">What he had or saw for the first time.</param>
internal sealed record Day(
    int Number, int Stages, int Level, EquipExtData Hero, int Power, int Fights, int Losses, int Gifts, long Gold, long Gems, string[] News)
{
    public const string Columns = "day  stages  level  hero  power  battles  lost  gifts     gold   gems  new";

    public override string ToString() =>
        $"{Number,3} {Stages,7} {Level,6} {$"{Hero.Level}*{Hero.Star}",5} {Power,6} {Fights,8} {Losses,5} {Gifts,6} {Gold,8} {Gems,6}  "
        + $"{News.Length}: {string.Join(", ", News)}";
}
