namespace Data;

/// <summary>What a task counts.</summary>
public enum TaskConditionType
{
    TCT_None = 0,
    TCT_Total_LevelTime = 1,
    TCT_Total_LevelClear = 2,
    TCT_Total_Login = 3,
    TCT_Total_Shop = 4,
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
    TCT_Total_BreakEquip = 17,
    TCT_Total_QuickHookReward = 18,
    /// <summary>Battles in the tower.</summary>
    TCT_Total_ChallengeMode = 19,
    TCT_Total_EndlessMode = 20,
    TCT_Total_TeamMode = 21,
    TCT_Anyone_UpgradeHeroByLevel = 22,
    TCT_Total_GetEquipItemByQuality = 23,
    TCT_Total_GetHeroByQuality = 24,
    TCT_Total_GetPetItemByQuality = 25,
    /// <summary>In events; elsewhere the same number stands for <see cref="TCT_Total_RefineHero"/>.</summary>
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
    TCT_Total_ChallengeLevelByPet = 34,
    TCT_Total_FoxLevel = 35,
    TCT_Total_TalentTreeLevel = 36,
    /// <summary>Purchases at the town's market.</summary>
    TCT_Total_ShopNPCCount = 37,
    TCT_Total_Damage = 38,
    TCT_Total_Fraction = 39,
    /// <summary>Number of times that the player has replaced the affixes of equipment.</summary>
    TCT_Total_RefinementItem = 40,
    TCT_Total_WorldBoss = 41,
}
