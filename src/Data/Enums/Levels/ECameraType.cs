namespace Data;

/// <summary>How the camera looks at a level.</summary>
public enum ECameraType
{
    None = 0,
    Normal = 1,
    NormalBoss = 2,
    LookBoss = 3,
    WorldBoss = 4,
    ThirdPerson = 5,
    Disable = 6,
    MiniGame_ValentinesDay = 7,
    MiniGame_SpringDay = 8,
    MiniGame_StackTumble = 9,
    MiniGame_BladeToss = 10,
    MiniGame_Connect = 11,
}
