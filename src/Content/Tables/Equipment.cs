/*
 * Builds the rows for equipment and runes and adds them to the tables of a TableBook. AddTo drives
 * it all: for each pair of slot and quality it adds an item from Piece and one row per level from
 * Levels, and then come affixes, refinements and runes. An item and its level rows belong together
 * through a shared id, taken from ItemIds.Gear or ItemIds.Rune. The number behind a quality is the
 * common scale: it selects the break chance, and one more than it multiplies prices and main
 * attributes.
 */
using Data;
using static Content.Goods;

namespace Content;

/// <summary>Equipment for eight slots in seven qualities, its refinements, its affixes (players read "extras"), and the runes for its sockets.</summary>
internal static class Equipment
{
    /// <summary>
    /// MaxLevelOf picks among these by quality and slot. The chosen limit sets how many rows Levels
    /// makes, and which of them has no upgrade cost.
    /// </summary>
    private const int MaxLevel = 60, MaxLevelOfReds = 70, MaxLevelOfPhantoms = 100, MaxLevelOfPhantomWeapons = 150;

    /// <summary>
    /// Level from which prices rise only a tenth as fast: otherwise players would need ten or twenty years to reach the last affixes of phantoms.
    /// </summary>
    private const int SteepLevels = 30;

    /// <summary>Chance that a piece of each quality becomes one of the next, per mille.</summary>
    private static readonly int[] BreakChance = [800, 500, 300, 150, 60, 20, 0];

    /// <summary>
    /// The values come in ascending order without the end marker MAX, which would otherwise get
    /// items of its own and an index beyond the end of BreakChance.
    /// </summary>
    public static readonly EItemQuality[] Qualities = [.. Enum.GetValues<EItemQuality>().Where(quality => quality != EItemQuality.MAX)];

    public static void AddTo(TableBook book)
    {
        foreach (var slot in ItemIds.GearSlots)
        {
            foreach (var quality in Qualities)
            {
                book.Add(ItemConfigTable.Instance, Piece(book, slot, quality));
                book.Add(EquipAttribConfigTable.Instance, Levels(slot, quality));
            }
        }
        // Affixes depend on the quality alone, so they are added outside the loop over the slots.
        // Inside it, the same ids would be added again for every slot.
        book.Add(EquipAffixConfigTable.Instance, Qualities.SelectMany(quality => Affixes(book, (int)quality)));

        // Every new piece gets one of these refinements.
        book.Add(EquipRefinementConfigTable.Instance, Enumerable.Range(1, 7).Select(id => new EquipRefinementConfig
        {
            Id = id,
            Name = $"refine.{id}",
            Quality = id - 1,
            Weight = 800 - 100 * id,
            Health = 50 * id,
            Damage = 5 * id,
        }));
        // AddRune adds both the item and its attribute row, so this loop has nothing else to add
        // for a pair of kind and tier.
        for (var kind = 0; kind < ItemIds.RuneKinds; kind++)
            for (var tier = 0; tier < ItemIds.RuneTiers; tier++) AddRune(book, kind, tier);
    }

    /// <summary>
    /// Makes the item of one slot and quality. Sockets grow with the grade up to four: grade 0 has
    /// none, grade 3 has three, grades 4 and above have four. Merging takes 2 + grade breakthrough
    /// stones, so 5 at grade 3.
    /// </summary>
    private static ItemConfig Piece(TableBook book, EItemEquipSub slot, EItemQuality quality)
    {
        // The break result below is this id + 1. That is right only as long as ItemIds.Gear
        // numbers the qualities of a slot consecutively. A phantom gets no break at all, because
        // the next id would not be a better piece of the same slot.
        var id = ItemIds.Gear(slot, quality);
        var grade = (int)quality;
        return new ItemConfig
        {
            Id = id,
            Name = book.Texts.Make($"item.{id}", "gear", $"grade.{grade}", $"slot.{(int)slot}"),
            Desc = book.Texts.Make($"item.{id}.d", "gear.d"),
            Icon = $"icon/item/{id}",
            MainType = (int)EItemMain.EQUIP,
            SubType = (int)slot,
            Quality = grade,
            SpecialQuality = quality == EItemQuality.PHANTOM && IsWeapon(slot) ? 1 : 0,
            SocketCount = Math.Min(4, grade),
            StackLimit = 1,
            AccessTypes = [AccessTypes.HeroShop],
            Merge = new() { Count = 2 + grade, ItemId = ItemIds.BreakthroughStone },
            Break = quality == EItemQuality.PHANTOM ? null
                : new() { Count = 1, ResultItemId = id + 1, SuccessRate = BreakChance[grade], LuckGain = quality < EItemQuality.ORANGE ? 10 : 5 },
        };
    }

    /// <summary>
    /// Weapons differ from other slots in two places, both for phantoms: Piece marks them with a
    /// special quality, and MaxLevelOf lets them rise to level 150 instead of 100.
    /// </summary>
    private static bool IsWeapon(EItemEquipSub slot) => slot is EItemEquipSub.MainWeapon or EItemEquipSub.SubWeapon;

    /// <summary>Returns the highest level. Better equipment has more affixes, and each of them needs ten more levels.</summary>
    private static int MaxLevelOf(EItemEquipSub slot, EItemQuality quality) => quality switch
    {
        EItemQuality.PHANTOM => IsWeapon(slot) ? MaxLevelOfPhantomWeapons : MaxLevelOfPhantoms,
        EItemQuality.RED => MaxLevelOfReds,
        _ => MaxLevel,
    };

    /// <summary>
    /// Yields one row for each level from 1 to the highest, lazily, while the table takes them in.
    /// Prices and attributes are calculated afresh from the level, so no row depends on the one
    /// before.
    /// </summary>
    private static IEnumerable<EquipAttribConfig> Levels(EItemEquipSub slot, EItemQuality quality)
    {
        // One is added so that quality 0 still has prices and attributes, as a factor of 0 would
        // wipe them out.
        var factor = 1 + (int)quality;
        var maxLevel = MaxLevelOf(slot, quality);
        for (var level = 1; level <= maxLevel; level++)
        {
            // Up to level 30 the effort is the level itself, and after that ten levels add one:
            // level 40 counts as 31 and level 140 as 41. Both branches meet at 30, so prices don't
            // jump there. The divisor must stay a float, since whole division would keep the
            // effort unchanged for ten levels at a time.
            var effort = level <= SteepLevels ? level : SteepLevels + (level - SteepLevels) / 10f;
            // Grows roughly with the cube of the effort, and the cast cuts off the fraction. With
            // factor 1, level 1 costs 27 (from 27.5), level 30 costs 20,400 and level 40 costs
            // 22,242.
            var gold = (int)(factor * effort * (effort + 4) * (effort + 10) / 2);
            // Grows with the square of the effort and doesn't depend on the quality: 2 stones at
            // level 1, 182 at level 30 and 194 at level 40.
            var stones = (int)(2 + effort * effort / 5);
            // The price belongs to the step from this level to the next, so the highest level has
            // an empty one. What decomposing returns grows with the level in gold only; the stones
            // stay at the factor.
            var row = new EquipAttribConfig
            {
                Id = ItemIds.Gear(slot, quality),
                Level = level,
                UpgradeCost = level < maxLevel ? [Gold(gold), Item(ItemIds.StrengtheningStone, stones)] : [],
                DecomposeReturns = [Gold(25 * factor * level), Item(ItemIds.StrengtheningStone, factor)],
            };
            // In most slots the first attribute grows with factor and level, while the second
            // depends on the quality alone: it is the same on all levels and 0 at quality 0. A hat
            // of quality 2 at level 10 has 30 * 3 * 10 = 900 health and a coefficient of 40.
            switch (slot)
            {
                case EItemEquipSub.Hat: (row.Health, row.RevertHealthCoefficient) = (30 * factor * level, 20 * (int)quality); break;
                case EItemEquipSub.Gloves: (row.Damage, row.CriticalProbability) = (2 * factor * level, 10 * (int)quality); break;
                case EItemEquipSub.Shoes: (row.Defense, row.Dodge) = (factor * level, 5 * (int)quality); break;
                case EItemEquipSub.Bag: (row.Health, row.RevertExpCoefficient) = (30 * factor * level, 10 * (int)quality); break;
                case EItemEquipSub.Watch: (row.Damage, row.CoolDownCoefficient) = (2 * factor * level, 15 * (int)quality); break;
                // Counts one level more than the other slots do, so level 1 at factor 1 starts
                // with 2 instead of 1.
                case EItemEquipSub.Necklace: (row.CriticalDamage, row.AbsorbCoefficient) = (factor * (level + 1), 20 * (int)quality); break;
                case EItemEquipSub.MainWeapon: (row.Damage, row.ReductionBreakCoefficient) = (4 * factor * level, 20 * (int)quality); break;
                // Has no bonus that depends on the quality alone. Instead it gives half the damage
                // of a main weapon, some health, and one shared value for all five elements.
                case EItemEquipSub.SubWeapon:
                    row.Damage = 2 * factor * level;
                    row.Health = 10 * factor * level;
                    row.FireDamage = row.IceDamage = row.LightningDamage = row.PoisonDamage = row.WindDamage = factor * LevelSteps.Every(2, level);
                    break;
            }
            yield return row;
        }
    }

    /// <summary>
    /// Makes the three affixes of a quality. From orange on, the third one gives a card. Attributes are raised per mille, and the texts say so in per cent.
    /// </summary>
    private static IEnumerable<EquipAffixConfig> Affixes(TableBook book, int quality)
    {
        // The attribute is per mille and the text per cent, so the numbers in both must change
        // together: at quality 2 the factor is 3, which makes 60 in the row and 6 in the text.
        var factor = 1 + quality;
        // Leaves a block of 100 ids to each quality, of which three are used: 1 to 3 for quality
        // 0, 401 to 403 for quality 4.
        var first = 100 * quality + 1;
        yield return new EquipAffixConfig
        {
            Id = first,
            AffixQuality = quality,
            Quality = quality,
            Weight = 100,
            Desc = book.Texts.Make($"affix.{first}", "affix.1", 2 * factor),
            Health = 20 * factor,
        };
        yield return new EquipAffixConfig
        {
            Id = first + 1,
            AffixQuality = quality,
            Quality = quality,
            Weight = 100,
            Desc = book.Texts.Make($"affix.{first + 1}", "affix.2", 2 * factor),
            BasicBonus = 20 * factor,
        };
        // Switches text, bonus and card together. AllBonus and MagicId exclude each other, and the
        // unused one is 0.
        var isCard = quality >= (int)EItemQuality.ORANGE;
        yield return new EquipAffixConfig
        {
            Id = first + 2,
            AffixQuality = quality,
            Quality = quality,
            Weight = 100,
            Desc = isCard
                ? book.Texts.Make($"affix.{first + 2}", "affix.card", $"card.{CardIds.StrongerSkills}")
                : book.Texts.Make($"affix.{first + 2}", "affix.3", factor),
            AllBonus = isCard ? 0 : 10 * factor,
            MagicId = isCard ? CardIds.StrongerSkills : 0,
        };
    }

    /// <summary>Adds a rune. Runes raise an attribute by a share of its value, per mille.</summary>
    private static void AddRune(TableBook book, int kind, int tier)
    {
        // A successful break leads to id + 1, so the tiers of a kind need consecutive ids. The
        // last tier has no break, as the next id is not a higher tier of this kind.
        var id = ItemIds.Rune(kind, tier);
        var factor = tier + 1;
        book.Add(ItemConfigTable.Instance, new ItemConfig
        {
            Id = id,
            Name = book.Texts.Make($"item.{id}", "rune", $"rune.tier.{tier}", $"rune.kind.{kind}"),
            Desc = book.Texts.Make($"item.{id}.d", "rune.d"),
            Icon = $"icon/item/{id}",
            MainType = (int)EItemMain.RUNE,
            Quality = 1 + 2 * tier,
            AccessTypes = [AccessTypes.RuneShop],
            Break = tier < ItemIds.RuneTiers - 1 ? new() { Count = 1, ResultItemId = id + 1, SuccessRate = 600 } : null,
        });

        // The player gets these returns when a merge fails.
        var row = new EquipAttribConfig { Id = id, Level = 1, DecomposeReturns = [Gold(200 * factor)] };
        // The numbers of the kinds must match the text keys "rune.kind.0" and so on, which name
        // the rune. A kind without a case here would get a row without attributes. For example,
        // kind 0 at tier 2 has 60 health, which is 6 per cent.
        switch (kind)
        {
            case 0: row.Health = 20 * factor; break;
            case 1: row.Damage = 20 * factor; break;
            case 2: row.Defense = 20 * factor; break;
            case 3: row.CriticalProbability = 10 * factor; break;
            case 4: row.FireDamage = row.IceDamage = row.LightningDamage = row.PoisonDamage = row.WindDamage = 40 * factor; break;
        }
        // Added after the switch, when the attributes are filled in. Runes have this single row,
        // for level 1.
        book.Add(EquipAttribConfigTable.Instance, row);
    }
}
