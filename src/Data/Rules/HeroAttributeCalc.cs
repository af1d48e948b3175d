using Engine;

namespace Data;

/// <summary>Computes the attributes of a player's heroes from everything that the player has developed.</summary>
public static partial class HeroAttributeCalc
{
    /// <summary>The attributes that a hero has outside battles, including the effects of the cards that he starts with.</summary>
    public static AttributeSet ComputeHeroAttributes(PlayerData player, int heroId, int level, int star)
    {
        var sum = ComputeBaseHeroAttributes(heroId, level, star);
        AddDevelopment(sum, player, heroId);
        AddCards(sum, GetPassiveCards(player, heroId, level, star));
        sum.AttackSpeed = SaturateAttackSpeed(sum.AttackSpeed, HeroLevelAttribTable.Instance.GetFirst(heroId)?.AttackSpeed ?? 0);
        return sum;
    }

    /// <summary>The hero's own attributes, without equipment and other development.</summary>
    /// <param name="heroId">The hero, by his item id.</param>
    /// <param name="level">His level outside battles.</param>
    /// <param name="star">Number of his stars.</param>
    /// <param name="battleLevel">The level that he has reached in the current battle.</param>
    public static AttributeSet ComputeBaseHeroAttributes(int heroId, int level, int star, int battleLevel = 1)
    {
        var sum = new AttributeSet();
        Add(sum, HeroLevelAttribTable.Instance.Get(heroId, battleLevel));
        Add(sum, EquipAttribConfigTable.Instance.Get(heroId, level));
        Add(sum, RefineAttribConfigTable.Instance.Get(heroId, star));
        return sum;
    }

    /// <summary>Adds what equipment, talents, pets and the like give a hero. The order matters: a bonus applies only to the sum so far.</summary>
    public static void AddDevelopment(AttributeSet sum, PlayerData player, int heroId)
    {
        var bag = player.DevelopmentData.PackageData;
        AddEquipment(sum, bag);
        AddTrees(sum, player.DevelopmentData);
        AddHeroesAndPets(sum, bag);
        if (player.TownData.GetMainBuilding()?.ShopBuildConfig is { } building)
            AttributeMath.ApplyBonus(sum, new AttributeSet { Health = building.HealthBonus, Damage = building.DamageBonus });
        Add(sum, AttributesOf(AnimalFoxConfigTable.Instance.Get(player.UserAttributes.FoxId)));
        ApplyBonus(sum, AttributesOf(AnimalCatConfigTable.Instance.Get(player.UserAttributes.CatId)));
        foreach (var skin in PlayerSkinConfigTable.Instance.GetAll())
        {
            if (bag.GetItemByConfigId(skin.SkinItemId) is { EquipExt.IsEquipped: true }) AttributeMath.ApplyBonus(sum, skin);
        }

        // Resistance to the hero's own element also strengthens his element shield.
        var element = UnitConfigTable.Instance.Get(heroId)?.Element ?? 0;
        if (element is >= (int)EElementType.FIRE and <= (int)EElementType.WIND)
            sum.ElementShield += sum.ElementShield * sum[EPA.FireResistance + element - 1] / 1000;
    }

    /// <summary>Returns the attack speed that really counts, in per mille. Each further bonus adds less, and it stays below 10,000.</summary>
    /// <param name="speed">The attack speed with all bonuses, in per mille.</param>
    /// <param name="baseSpeed">The attack speed of the hero without bonuses, in per mille.</param>
    public static int SaturateAttackSpeed(int speed, int baseSpeed)
    {
        var total = speed * 0.001f;
        var basic = baseSpeed * 0.001f;
        var divisor = total * 0.1f + basic;
        return divisor > 0 ? Num.Round(total / divisor * 1000) : 0;
    }

    private static void AddEquipment(AttributeSet sum, PackageData bag)
    {
        var affixes = new AttributeSet();
        foreach (var item in bag.GetEquippedEquipment())
        {
            foreach (var affix in GetActiveAffixes(item)) AttributeMath.Add(affixes, affix);
            var (basic, refinement) = GetEquipmentValues(item);
            Add(sum, basic);
            Add(sum, refinement);
            foreach (var rune in item.EquipExt.Runes) ApplyBonus(sum, EquipAttribConfigTable.Instance.GetFirst(rune));
        }
        AttributeMath.ApplyBonus(sum, affixes);
    }

    /// <summary>The attributes that a piece gives by its level and by its refinement, both raised by its affixes.</summary>
    public static (AttributeSet? Basic, AttributeSet? Refinement) GetEquipmentValues(PackageItemData item)
    {
        var (basic, refinement) = GetEquipmentBonus(item);
        return (WithBonus(EquipAttribConfigTable.Instance.Get(item.ConfigId, item.EquipExt.Level), basic),
            WithBonus(EquipRefinementConfigTable.Instance.Get(item.EquipExt.RefinementId), refinement));
    }

    /// <summary>The attributes that the next level of a piece will give; null at the highest.</summary>
    public static AttributeSet? GetNextLevel(PackageItemData item) =>
        WithBonus(EquipAttribConfigTable.Instance.Get(item.ConfigId, item.EquipExt.Level + 1), GetEquipmentBonus(item).Basic);

    /// <summary>Per mille by which the affixes of a piece raise the attributes of its level and those of its refinement.</summary>
    public static (int Basic, int Refinement) GetEquipmentBonus(PackageItemData item)
    {
        var basic = 0;
        var refinement = 0;
        foreach (var affix in GetActiveAffixes(item))
        {
            basic += affix.BasicBonus + affix.AllBonus;
            refinement += affix.RefineBonus + affix.AllBonus;
        }
        return (basic, refinement);
    }

    /// <summary>The level that a piece needs for its affix at this index, counted from 0.</summary>
    public static int GetAffixLevel(int index) => 10 * (index + 1);

    private static IEnumerable<EquipAffixConfig> GetActiveAffixes(PackageItemData item)
    {
        var ids = item.EquipExt.Affixes;
        for (var i = 0; i < ids.Count && item.EquipExt.Level >= GetAffixLevel(i); i++)
        {
            if (EquipAffixConfigTable.Instance.Get(ids[i]) is { } affix) yield return affix;
        }
    }

    private static void AddTrees(AttributeSet sum, DevelopmentData development)
    {
        foreach (var talent in development.TalentData.Items.Values)
        {
            if (talent.Config is { Kind: TalentTreeLifeConfig.Added }) AttributeMath.Add(sum, talent.Config);
            else if (talent.Config is { Kind: TalentTreeLifeConfig.Bonus }) AttributeMath.ApplyBonus(sum, talent.Config);
        }
        foreach (var node in development.TampleData.Items.Values)
        {
            if (node.Config is { IsSkill: true }) AttributeMath.ApplyBonus(sum, node.Config);
            else Add(sum, node.Config);
        }
    }

    /// <summary>Adds the bonuses that all heroes of the player have reached, and the attributes of all his pets, worn or not.</summary>
    private static void AddHeroesAndPets(AttributeSet sum, PackageData bag)
    {
        foreach (var hero in bag.GetHeroes())
        {
            foreach (var step in PlayerBreakConfigTable.Instance.GetGroup(hero.ConfigId))
            {
                if (step.RequiredLevel <= hero.EquipExt.Level) AttributeMath.ApplyBonus(sum, step);
            }
        }
        foreach (var pet in bag.GetPets()) Add(sum, EquipAttribConfigTable.Instance.Get(pet.ConfigId, pet.EquipExt.Level));
    }

    private static AttributeSet? AttributesOf(AnimalConfig? companion) =>
        companion is null ? null : new AttributeSet { Health = companion.Health, Damage = companion.Damage, Defense = companion.Defense };

    private static void Add(AttributeSet sum, AttributeBlock? row)
    {
        if (row is not null) AttributeMath.Add(sum, row);
    }

    private static AttributeSet? WithBonus(AttributeBlock? row, int ratio) =>
        row is null ? null : AttributeMath.ScalePositive(AttributeMath.Add(new AttributeSet(), row), ratio);

    private static void ApplyBonus(AttributeSet sum, AttributeBlock? row)
    {
        if (row is not null) AttributeMath.ApplyBonus(sum, row);
    }
}
