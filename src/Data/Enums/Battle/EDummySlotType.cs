namespace Data;

/// <summary>Points of a body at which effects are attached and bullets start. Models have none at hands and legs: these use the root of the unit.</summary>
public enum EDummySlotType
{
    Origin = 0,
    Head = 1,
    Spine = 2,
    LeftHand = 3,
    RightHand = 4,
    LeftLeg = 5,
    RightLeg = 6,

    /// <summary>In front of the unit, where its shots start.</summary>
    Fire = 7,

    /// <summary>Beside the unit, at the height of its shots.</summary>
    Case = 8,
}
