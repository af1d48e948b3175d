/*
 * Checks that the battle tables fit together: ids must lead to existing rows, levels must run
 * without gaps, and units must be able to move, attack and wear shields down. CheckBattle goes
 * through units, skills, other tables that name cards, and buffs, and ends with CheckCards. The
 * small methods at the end are conditions for these rules and look rows up in the book by id or by
 * id and level. The tables have to be filled first, because many rules judge a row by the rows of
 * another table.
 */
using Data;

namespace Content;

internal sealed partial class TableChecks
{
    /// <summary>Checks units, skills, buffs and cards. Columns named MagicId hold the id of a card.</summary>
    private void CheckBattle()
    {
        RequireEach<UnitConfig>("Id", HasAttributes, "has no attributes at level 1");
        RequireEach<UnitConfig>("BuffImmunity", row => row.UnitType != (int)EUnitType.PET || row.BuffImmunity == UnitConfig.ImmuneToAll,
            "lets a pet take buffs");
        RequireEach<UnitLevelConfig>("MoveSpeed", row => row.MoveSpeed > 0 && row.AttackSpeed > 0, "stands still, or never attacks");
        RequireEach<UnitLevelConfig>("FireDamage", row => row.FireDamage > 0 || !IsFighter(row.Id), "could never wear an element shield down");

        // The owner is the action set of a unit, not the unit's id. One unit that uses the set is
        // enough.
        RequireEach<SkillConfig>("OwnerId", row => All<UnitConfig>().Any(unit => unit.ActionSetId == row.OwnerId), "belongs to nobody");
        // 0 ends a chain of skills. Any other id must have a row at level 1, whatever the level of
        // the skill that leads to it.
        RequireEach<SkillConfig>("NextSkillId",
            row => row.NextSkillId == 0
                || (book.Rows<SkillConfig>().TryGetValue(TableBook.KeyOf(row.NextSkillId, 1), out var next) && next.OwnerId == row.OwnerId),
            "is no skill of the same owner");
        RequireEach<SkillConfig>("MagicId", row => IsCardOrNone(row.MagicId), "is no card");
        // The list is either empty or has exactly two entries; any other length fails the pattern.
        // A card of 0 is allowed.
        RequireEach<SkillConfig>("ChainCondition", row => row.ChainCondition is [] || (row.ChainCondition is [var card, _] && IsCardOrNone(card)),
            "is no card and level");
        RequireEach<RefineAttribConfig>("MagicId", row => IsCardOrNone(row.MagicId), "is no card");
        RequireEach<EquipAffixConfig>("MagicId", row => IsCardOrNone(row.MagicId), "is no card");
        RequireEach<TalentTreeLifeConfig>("MagicIds", row => row.MagicIds.All(IsCardOrNone), "names no card");
        RequireEach<TampleConfig>("MagicIds", row => row.MagicIds.All(IsCardOrNone), "names no card");

        // The game finds definitions of buffs and cards by id × 100 + level.
        foreach (var buff in Groups<BuffConfig>(row => row.Id))
            Require<BuffConfig>(buff.Count() < 100 && IsInOrder(buff.Select(row => row.Level), 1),
                $"The levels of buff {buff.Key} are not 1, 2, 3 ... 99");
        RequireEach<BuffConfig>("AttributeNames", row => row.AttributeNames.All(name => Enum.TryParse<EPA>(name, out _)), "names no attribute");
        // The three lists belong together by position. Buffs without attribute names pass with
        // lists of any length, because rules such as that of Heat fill only the ratios or only the
        // values.
        RequireEach<BuffConfig>("AttributeValues",
            row => row.AttributeNames is []
                || (row.AttributeNames.Count == row.AttributeRatios.Count && row.AttributeNames.Count == row.AttributeValues.Count),
            "has not as many entries as there are attributes");
        CheckCards();
    }

    private void CheckCards()
    {
        foreach (var card in Groups<MagicConfig>(row => row.Id))
        {
            var first = card.First();
            // With 100 levels, keys would collide: level 100 of card 7 would have the key 800, the
            // same as level 0 of card 8.
            Require<MagicConfig>(card.Count() < 100 && IsInOrder(card.Select(row => row.Level), 1),
                $"The levels of card {card.Key} are not 1, 2, 3 ... 99");
            // The hero lists are compared apart from the tuple, because == on lists would ask
            // whether they are the same object. The order of the heroes counts, too.
            Require<MagicConfig>(
                card.All(row => (row.Kind, row.UnlockStage, row.RequiredElementCount, row.Element)
                    == (first.Kind, first.UnlockStage, first.RequiredElementCount, first.Element) && row.HeroIds.SequenceEqual(first.HeroIds)),
                $"The levels of card {card.Key} have different conditions: level 2 would be offered to players without level 1");
        }
        // Buffs are looked up at the level of the card, so level 3 of SharperEdge needs level 3 of
        // both its buffs. The count is tested as well because All accepts an empty list.
        RequireEach<MagicConfig>("BuffIds", row => row.BuffIds.Count > 0 && row.BuffIds.All(buff => book.Has<BuffConfig>(buff, row.Level)),
            "names no buff of this level");
        RequireEach<MagicConfig>("UnlockStage", row => IsStageOrNone(row.UnlockStage), "is no stage");

        var offered = All<MagicConfig>().Where(row => row.IsOffered).ToArray();
        RequireEach<MagicConfig>("Weight", row => !row.IsOffered || row.Weight > 0, "would never be offered");
        // Taking only level 1 counts each card once, however many levels it has.
        var free = offered.Where(row => row.Level == 1 && row.HeroIds is [] && row.UnlockStage == 0 && row.RequiredElementCount == 0);
        Require<MagicConfig>(free.Count() >= 10, "There are fewer than ten cards without conditions");

        // Each element has a buff whose id is the element's number. Its level is the number of cards of that element that the hero holds.
        foreach (var element in offered.GroupBy(row => row.Element))
        {
            // This counts rows, so each level of a card adds one. The fire cards have 1 + 1 + 3 +
            // 3 + 3 + 3 = 14 levels, and their buff must reach level 14. Testing the highest level
            // is enough, since buff levels are checked for gaps above.
            var (buff, highestLevel) = (element.Key, element.Count());
            Require<BuffConfig>(book.Has<BuffConfig>(buff, highestLevel), $"Buff {buff} has no level for all {highestLevel} cards of its element");
        }
    }

    /// <summary>
    /// Heroes have their attributes in another table than monsters and pets. Units of other types
    /// need none and pass.
    /// </summary>
    private bool HasAttributes(UnitConfig unit) => (EUnitType)unit.UnitType switch
    {
        EUnitType.PLAYER => book.Has<AttributeSet>(unit.Id, 1),
        EUnitType.MONSTER or EUnitType.PET => book.Has<UnitLevelConfig>(unit.Id, 1),
        _ => true,
    };

    /// <summary>Whether a unit is a monster that attacks. What heroes have to guard only stands there.</summary>
    private bool IsFighter(int unit) => book.Rows<UnitConfig>().TryGetValue(unit, out var row) && row.UnitType == (int)EUnitType.MONSTER
        && row.Grade != UnitConfig.Guarded;

    /// <summary>
    /// Level 1 stands for the whole card, because CheckCards requires the levels to start there.
    /// </summary>
    private bool IsCardOrNone(int id) => id == 0 || book.Has<MagicConfig>(id, 1);
}
