namespace Data;

/// <summary>What a task, an achievement or a star of a stage counts, or what the player must have reached for it.</summary>
public enum TaskConditionType
{
    TCT_None = 0,
    /// <summary>Seconds that the hero has survived in a stage. Only for the stars of stages.</summary>
    TCT_Total_LevelTime = 1,
    /// <summary>Whether a stage was won. The target of a task is the id of this stage, not a number of stages.</summary>
    TCT_Total_LevelClear = 2,
    TCT_Total_Login = 3,
    TCT_Total_Shop = 4,
    /// <summary>Battles on the map.</summary>
    TCT_Total_ChallengeLevel = 5,
    TCT_Total_UpgradeEquip = 6,
    TCT_Total_UpgradeHero = 7,
    TCT_Total_KillerMonster = 8,
    TCT_Total_KillerElite = 9,
    TCT_Total_KillerBoss = 10,
    TCT_Total_CostGold = 11,
    TCT_Total_CostGem = 12,
    TCT_Total_MakeEquip = 13,
    TCT_Total_DecomposeEquip = 14,
    TCT_Total_GetBuildResources = 15,
    TCT_Total_UpgradeTalent = 16,
    /// <summary>Attempts to turn equipment into better equipment, including those that failed.</summary>
    TCT_Total_BreakEquip = 17,
    /// <summary>Quick collections of rewards at the campfire.</summary>
    TCT_Total_QuickHookReward = 18,
    /// <summary>Battles in the tower.</summary>
    TCT_Total_ChallengeMode = 19,
    /// <summary>Battles in the endless mode and in the gold mode.</summary>
    TCT_Total_EndlessMode = 20,
    /// <summary>Brawls.</summary>
    TCT_Total_TeamMode = 21,
    /// <summary>Highest level of a hero, like <see cref="TCT_Anyone_HeroLevel"/>.</summary>
    TCT_Anyone_UpgradeHeroByLevel = 22,
    /// <summary>Highest quality of the equipment that the player owns. The next two are the same for heroes and pets.</summary>
    TCT_Total_GetEquipItemByQuality = 23,
    TCT_Total_GetHeroByQuality = 24,
    TCT_Total_GetPetItemByQuality = 25,
    /// <summary>Highest wave that the player has reached in an event. Outside events, the same number stands for <see cref="TCT_Total_RefineHero"/>.</summary>
    TCT_Total_StageLayer = 26,
    /// <summary>Stars that the player has given to heroes.</summary>
    TCT_Total_RefineHero = 26,
    TCT_Total_HeroCount = 27,
    TCT_Total_HeroLevel = 28,
    /// <summary>Stars of all heroes together.</summary>
    TCT_Total_HeroRefineLevel = 29,
    TCT_Anyone_HeroLevel = 30,
    TCT_Total_PetCount = 31,
    TCT_Total_PetLevel = 32,
    TCT_Anyone_PetLevel = 33,
    /// <summary>Battles on the map in which the hero has a pet.</summary>
    TCT_Total_ChallengeLevelByPet = 34,
    TCT_Total_FoxLevel = 35,
    TCT_Total_TalentTreeLevel = 36,
    /// <summary>Purchases at the town's market.</summary>
    TCT_Total_ShopNPCCount = 37,
    /// <summary>Damage in the modes against bosses, such as the world boss. Other battles do not count.</summary>
    TCT_Total_Damage = 38,
    /// <summary>Points from brawls and events.</summary>
    TCT_Total_Fraction = 39,
    /// <summary>Number of times that the player has replaced the affixes of equipment.</summary>
    TCT_Total_RefinementItem = 40,
    TCT_Total_WorldBoss = 41,
}
