namespace Data;

/// <summary>Hints for new players in their first battles. Each is shown once.</summary>
public static class HintIds
{
    public const int Walk = 100, Heroes = 101, Boss = 102, Dash = 103, LastSwarm = 104;
    public const int Cards = 105, Webs = 106, MainSkill = 113, OtherElement = 129, Speed = 130;
    public const int Chargers = 107, Magnet = 108, Callers = 109, Hearts = 110, Bombers = 111, Shields = 112;
}
