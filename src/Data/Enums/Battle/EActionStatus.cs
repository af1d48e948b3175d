namespace Data;

/// <summary>
/// The kinds of actions. Walking belongs to Idle, and Roll is a dash. Of the others, the game's units have only Attack, Skill, Buff_Dizzy, and the reactions to
/// hits: Knock_Up, Knock_Back, Hit_Ground and Hit_Air.
/// </summary>
public enum EActionStatus
{
    Idle = 1,
    Move = 2,
    Jump = 3,
    Attack = 4,
    Skill = 5,
    Buff_Dizzy = 6,
    Buff_Freeze = 7,
    Buff_Break = 8,
    Knock_Up = 9,
    Knock_Back = 10,
    Hit_Ground = 11,
    Hit_Air = 12,
    Roll = 13,
    Fall = 14,
    Land = 15,
    Jump_Air = 16,
    Glid = 17,
    Roll_Air = 19,
    Glid_Dive = 26,
}
