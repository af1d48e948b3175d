namespace Data;

/// <summary>How the camera looks at a level.</summary>
public enum ECameraType
{
    None = 0,
    Normal = 1,

    /// <summary>From farther away than usual, for battles with a boss or in teams.</summary>
    NormalBoss = 2,

    /// <summary>At a boss who arrives, or at the unit whose death ends a battle.</summary>
    LookBoss = 3,

    /// <summary>From farther away still, for large bosses and endless waves.</summary>
    WorldBoss = 4,

    /// <summary>From behind, for the heroes at their camp.</summary>
    ThirdPerson = 5,

    /// <summary>The view outside battles.</summary>
    Disable = 6,
    MiniGame_ValentinesDay = 7,
    MiniGame_SpringDay = 8,
    MiniGame_StackTumble = 9,
    MiniGame_BladeToss = 10,
    MiniGame_Connect = 11,
}
