namespace Data;

/// <summary>How a battle ended.</summary>
public enum ELevelResult
{
    None = 0,
    Win = 1,
    Lose = 2,
}
