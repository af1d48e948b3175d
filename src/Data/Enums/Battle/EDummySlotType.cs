namespace Data;

/// <summary>Points of a body at which effects are attached and bullets start.</summary>
public enum EDummySlotType
{
    Origin = 0,
    Head = 1,
    Spine = 2,
    LeftHand = 3,
    RightHand = 4,
    LeftLeg = 5,
    RightLeg = 6,
    Fire = 7,
    Case = 8,
}
