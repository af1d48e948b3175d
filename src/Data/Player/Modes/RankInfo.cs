namespace Data;

/// <summary>A fighter's line in the ranking shown during a battle.</summary>
public sealed class RankInfo
{
    public string Name { get; set; } = "";
    public int Fraction { get; set; }
    /// <summary>Finds the fighter again.</summary>
    public int ServerIdent { get; set; }
}
