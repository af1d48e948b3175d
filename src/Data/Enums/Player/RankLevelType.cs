namespace Data;

/// <summary>The leagues of a ranking.</summary>
public enum RankLevelType
{
    None = 0,
    LevelI = 1,
    LevelII = 2,
    LevelIII = 3,
    LevelIV = 4,
    LevelV = 5,
}
