using System.Globalization;
using Data;
using static Content.Goods;

namespace Content;

/// <summary>The tree of life, the time artifacts and the temple.</summary>
internal static class Talents
{
    private const int MaxTreeLevel = 12, MaxArtifactLevel = 15, MaxTempleLevel = 6, MaxSkillLevel = 3;

    private const int SkillsPerHall = 4;

    /// <summary>What each star of a time artifact adds to the damage or the health of all heroes, per mille.</summary>
    private const int BonusPerStar = 5;

    /// <summary>The halls of the temple, in the order of their groups of skills.</summary>
    private static readonly (int Id, EElementType Element)[] Temples =
    [
        (NodeIds.FireHall, EElementType.FIRE), (NodeIds.LightningHall, EElementType.LIGHTNING), (NodeIds.IceHall, EElementType.ICE),
        (NodeIds.PoisonHall, EElementType.POISON), (NodeIds.WindHall, EElementType.WIND),
    ];

    public static void AddTo(TableBook book)
    {
        var talents = TalentTreeLifeConfigTable.Instance;
        for (var i = 0; i < NodeIds.TreeOfLife.Length; i++) book.Add(talents, Enumerable.Range(0, MaxTreeLevel + 1).Select(level => OfTree(i, level)));
        for (var i = 0; i < NodeIds.TimeArtifacts.Length; i++)
            book.Add(talents, Enumerable.Range(0, MaxArtifactLevel + 1).Select(level => Artifact(book, i, level)));

        var temple = TampleConfigTable.Instance;
        book.Add(temple, Enumerable.Range(0, MaxTempleLevel + 1).Select(level => Building(NodeIds.Statue, level, EElementType.NONE)));
        for (var group = 1; group <= Temples.Length; group++)
        {
            var (id, element) = Temples[group - 1];
            book.Add(temple, Enumerable.Range(0, MaxTempleLevel + 1).Select(level => Building(id, level, element)));
            for (var skill = 1; skill <= SkillsPerHall; skill++)
                book.Add(temple, Enumerable.Range(0, MaxSkillLevel + 1).Select(level => Skill(book, id, element, group, skill, level)));
        }
    }

    /// <summary>Makes a level of the tree of life. Even level 0 gives something, since its page would be empty otherwise.</summary>
    private static TalentTreeLifeConfig OfTree(int i, int level)
    {
        var id = NodeIds.TreeOfLife[i];
        (EPA Attribute, int Growth)[] nodes =
            [(EPA.Health, Growth: 100), (EPA.Damage, 10), (EPA.Defense, 10), (EPA.CriticalProbability, 10), (EPA.Hit, 30), (EPA.Tenacity, 30)];
        var row = new TalentTreeLifeConfig
        {
            Id = id,
            Level = level,
            Kind = TalentTreeLifeConfig.Added,
            RequiredPlayerLevel = 2 * level + 1,
            UpgradeCost = level < MaxTreeLevel ? [Gold(500 * (level + 1)), Item(ItemIds.LeafOfLife, level + 1)] : [],
            Name = $"talent.{id}",
            Desc = $"talent.{id}.d",
        };
        row[nodes[i].Attribute] = nodes[i].Growth * (level + 1);
        return row;
    }

    private static TalentTreeLifeConfig Artifact(TableBook book, int i, int level)
    {
        var id = NodeIds.TimeArtifacts[i];
        var isDamage = i % 2 == 0;
        var bringsChests = i == NodeIds.TimeArtifacts.Length - 1 && level == 1;
        var givesHeadStart = i == 0 && level == NodeIds.HeadStartLevel;
        var pattern = bringsChests ? "artifact.cards" : givesHeadStart ? "artifact.start" : isDamage ? "artifact.damage" : "artifact.health";
        var row = new TalentTreeLifeConfig
        {
            Id = id,
            Level = level,
            Kind = TalentTreeLifeConfig.Bonus,
            RequiredPlayerLevel = 5,
            UpgradeCost = level < MaxArtifactLevel ? [Item(ItemIds.LeafOfLife, 5 * (level + 1))] : [],
            ModelAsset = $"model/artifact/{1 + i % 3}",
            Name = $"talent.{id}",
            // The page lists all stars, so the text says what this one adds.
            Desc = book.Texts.Make($"talent.{id}.{level}", pattern, Percent(BonusPerStar)),

            // The player gets the cards of all levels that he has reached, so only one level names the card.
            MagicIds = bringsChests ? [CardIds.CardChests] : [],
        };
        row[isDamage ? EPA.Damage : EPA.Health] = BonusPerStar * level;
        return row;
    }

    /// <summary>
    /// Makes a level of the statue, which adds damage of all elements, or of a hall, which adds damage of its own element and resistance to it.
    /// </summary>
    private static TampleConfig Building(int id, int level, EElementType element)
    {
        var row = new TampleConfig
        {
            Id = id,
            Level = level,
            Name = $"temple.{id}",
            Desc = $"temple.{id}.d",
            Icon = $"icon/temple/{id}",
            UpgradeCost = level < MaxTempleLevel ? [Gold(1000 * (level + 1)), Item(ItemIds.TempleShard, 8 * (level + 1))] : [],
        };
        if (element == EElementType.NONE)
        {
            for (var damage = EPA.FireDamage; damage <= EPA.WindDamage; damage++) row[damage] = 5 * (level + 1);
            return row;
        }
        row[DamageOf(element)] = 5 * level;
        row[EPA.FireResistance + (element - EElementType.FIRE)] = 10 * level;
        return row;
    }

    /// <summary>Makes a level of a skill. Each skill requires a level of its hall, and each further level of the skill a higher one.</summary>
    private static TampleConfig Skill(TableBook book, int building, EElementType element, int group, int skill, int level)
    {
        var id = building + skill;
        var isTop = level == MaxSkillLevel;
        var bringsCard = isTop && skill == SkillsPerHall;

        // What each skill needs first: a level of its hall, and points for its group. And how many more hall levels each of its own levels needs.
        int[] hallLevels = [1, 1, 2, 3], groupPoints = [0, 0, 2, 4], extraHallLevels = [0, 1, 3, 3];
        var row = new TampleConfig
        {
            Id = id,
            Level = level,
            Group = group,
            Prerequisite = [building, hallLevels[skill - 1] + extraHallLevels[level], groupPoints[skill - 1]],
            PointCost = isTop ? 0 : 1,
            Name = book.Texts.Make($"temple.{id}", "temple.skill", $"element.{(int)element}", skill),
            Desc = book.Texts.Make(
                $"temple.{id}.{level}", bringsCard ? "temple.skill.card" : "temple.skill.d", $"element.{(int)element}", Percent(30 * level),
                $"card.{CardIds.FinishingBlows}"),
            Icon = $"icon/temple/{id}",
            UpgradeCost = isTop ? [] : [Gold(500 * (level + 1))],
            MagicIds = bringsCard ? [CardIds.FinishingBlows] : [],
        };
        row[DamageOf(element)] = 30 * level;
        return row;
    }

    private static EPA DamageOf(EElementType element) => EPA.FireDamage + (element - EElementType.FIRE);

    private static string Percent(int perMille) => (perMille / 10f).ToString("0.#", CultureInfo.InvariantCulture);
}
