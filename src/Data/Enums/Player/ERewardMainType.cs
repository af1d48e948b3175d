namespace Data;

/// <summary>What a reward or a price consists of.</summary>
public enum ERewardMainType
{
    Money = 1,
    Exp = 2,
    Item = 3,
    Reward = 4,
}
