namespace Data;

/// <summary>Where a piece of equipment is worn.</summary>
public enum EItemEquipSub
{
    None = 0,
    Hat = 1,
    Gloves = 2,
    Shoes = 3,
    Bag = 4,
    Watch = 5,
    Necklace = 6,
    MainWeapon = 7,
    SubWeapon = 8,
}
