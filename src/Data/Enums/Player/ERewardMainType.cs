namespace Data;

/// <summary>What a reward or a price consists of.</summary>
public enum ERewardMainType
{
    Money = 1,
    Exp = 2,
    Item = 3,

    /// <summary>A pack whose contents are rolled when the player gets it.</summary>
    Reward = 4,
}
