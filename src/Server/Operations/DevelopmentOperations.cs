/*
 * Connects the requests for improving a player's belongings with DevelopmentRules, which checks
 * them and changes the player. Simple requests call a rule directly in AddTo, and the refusal it
 * returns becomes the answer. The other methods add what the rules leave to their caller: random
 * outcomes and progress in tasks. Outcomes are drawn before the rule that applies them and are
 * passed to it, so the reply shows what was applied. Tasks are counted only after the rule has
 * accepted the request.
 */
using static Data.TaskConditionType;

namespace Server;

/// <summary>
/// Improves heroes, pets, equipment, runes, materials, talents and the temple. Some requests have misleading names, see <see cref="EOpCode"/>.
/// </summary>
internal static class DevelopmentOperations
{
    /// <summary>
    /// Limits the loop in MergeRunes, which rolls once for each merge.
    /// </summary>
    private const int MaxMerges = 10_000;

    public static void AddTo(OperationTable table)
    {
        table.AddChange<UpgradeItemRequest>(Upgrade);
        table.AddChange<RefineItemRequest>((session, request) =>
            CountSuccess(session, DevelopmentRules.AddStar(session.Player, request.Ident), TCT_Total_RefineHero));
        table.AddChange<UnlockItemRequest>((session, request) => DevelopmentRules.Unlock(session.Player, request.ItemIdent));
        table.AddChange<ChangeHeroRequest>((session, request) => DevelopmentRules.ChooseHero(session.Player, request.HeroIdent));
        table.AddChange<ItemEquipedPetRequest>((session, request) => DevelopmentRules.EquipPet(session.Player, request.Ident, request.Equiped));
        table.AddChange<ActivateSkinRequest>((session, request) => DevelopmentRules.WearSkin(session.Player, request.Ident, request.Activate));
        table.AddChange<ItemEquipedRequest>((session, request) => DevelopmentRules.Wear(session.Player, request.Ids, request.Equiped));
        table.AddChange<LockedItemRequest>((session, request) => DevelopmentRules.Lock(session.Player, request.Ident, request.Locked));
        // A success counts as many pieces as the request lists, not as one action.
        table.AddChange<DecomposeEquipItemRequest>((session, request) =>
            CountSuccess(session, DevelopmentRules.Decompose(session.Player, request.ItemIdents), TCT_Total_DecomposeEquip, request.ItemIdents.Count));
        table.AddChange<BreakItemRequest>(BreakThrough);
        table.AddChange<RefinementItemRequest>(ReplaceAffixes);
        table.AddChange<RuneEquipedRequest>((session, request) =>
            DevelopmentRules.Socket(session.Player, request.EquipIdent, request.RuneIdent, request.Equiped));
        table.AddChange<RuneMergeRequest>(MergeRunes);
        table.AddChange<MergeItemRequest>((session, request) => DevelopmentRules.Merge(session.Player, request.ItemIdent, request.Auto));
        table.AddChange<DecomposeItemRequest>((session, request) => DevelopmentRules.DecomposeMaterial(session.Player, request.ConfigId, request.Count));
        table.AddChange<UnlockTalentRequest>(UpgradeTalent);
        // This request and the next concern the temple in spite of their names: this one upgrades
        // it, the next resets its skills and has no refusal.
        table.AddChange<SpawnShopNPCRequest>((session, request) => DevelopmentRules.UpgradeTemple(session.Player, request.TampleIdent));
        table.AddChange<SellShopNpcRequest>((session, _) =>
        {
            session.Player.DevelopmentData.TampleData.ResetSkills();
            return Answer.Done;
        });
        table.AddChange<OpenItemRequest>(Open);
        table.AddChange<FreeItemRequest>(Choose);
    }

    /// <summary>
    /// The rule has already run when this is called, since its result is an argument. Only the
    /// counting depends on success; the refusal is passed on unchanged as the answer.
    /// </summary>
    private static Answer CountSuccess(Session session, string refusal, TaskConditionType condition, int number = 1)
    {
        if (refusal == Refusal.None) session.Account.Count(condition, number);
        return refusal;
    }

    private static Answer Upgrade(Session session, UpgradeItemRequest request)
    {
        var bag = session.Player.DevelopmentData.PackageData;
        // Both sums are taken before the upgrade, because the tasks count gained levels and one
        // request can raise several items by several levels. A piece that goes from level 3 to 8
        // counts 5 for equipment and nothing for heroes.
        var gear = Levels(EItemMain.EQUIP);
        var heroes = Levels(EItemMain.HERO);
        if (DevelopmentRules.Upgrade(session.Player, request.Ids, request.Auto) is not Refusal.None and var refusal) return refusal;
        session.Account.Count(TCT_Total_UpgradeEquip, Levels(EItemMain.EQUIP) - gear);
        session.Account.Count(TCT_Total_UpgradeHero, Levels(EItemMain.HERO) - heroes);
        return Answer.Done;

        // Reads the bag anew at each call, so the calls after the upgrade see the new levels. Ids
        // without an item and items of another type add 0.
        long Levels(EItemMain type) =>
            request.Ids.Sum(id => bag.GetItem(id) is { } item && item.Config?.MainType == (int)type ? (long)item.EquipExt.Level : 0);
    }

    private static Answer UpgradeTalent(Session session, UnlockTalentRequest request)
    {
        var talents = session.Player.DevelopmentData.TalentData;
        // Kept to count the gained levels afterwards: from level 4 to 7 counts 3.
        var before = talents.GetLevel(request.TalentIdent);
        if (DevelopmentRules.UpgradeTalent(session.Player, request.TalentIdent, request.Auto) is not Refusal.None and var refusal) return refusal;
        session.Account.Count(TCT_Total_UpgradeTalent, talents.GetLevel(request.TalentIdent) - before);
        return Answer.Done;
    }

    private static Answer BreakThrough(Session session, BreakItemRequest request)
    {
        // A piece without a Merge entry in its configuration has no price for a breakthrough and
        // is refused like a missing one.
        if (session.Player.DevelopmentData.PackageData.GetItem(request.ItemIdent) is not { Config.Merge: { } price } piece) return Refusal.NotOwned;
        // The chance is in thousandths: with 250, rolls from 0 to 249 succeed. The roll is made
        // here and the rule is told the result.
        var isSuccess = session.Random.Range(0, 1000) < DevelopmentRules.GetBreakChance(session.Player, piece);
        if (DevelopmentRules.BreakThrough(session.Player, request.ItemIdent, isSuccess) is not Refusal.None and var refusal) return refusal;
        // Counts the attempt, whether or not it succeeded. A failed breakthrough is a normal
        // answer with Result false, not a refusal.
        session.Account.Count(TCT_Total_BreakEquip);
        return Answer.With(new ReturnBreakItem { Result = isSuccess, UseItemCount = price.Count });
    }

    private static Answer ReplaceAffixes(Session session, RefinementItemRequest request)
    {
        if (session.Player.DevelopmentData.PackageData.GetItem(request.EquipIdent) is not { Config: { } row } piece) return Refusal.NotOwned;
        // Works on a copy, so the piece keeps its affixes until the rule accepts the new list.
        var affixes = piece.EquipExt.Affixes.ToList();
        // Each index must point to an existing affix and occur once: a piece with 3 affixes
        // accepts [0, 2] but not [1, 1], [3] or an empty list.
        if (request.Indexs.Count == 0 || request.Indexs.Distinct().Count() < request.Indexs.Count
            || request.Indexs.Exists(index => index < 0 || index >= affixes.Count))
            return Refusal.BadRequest;
        // Only affixes of the piece's own quality can be drawn. The current ones are not left out,
        // so a place can get the same affix again.
        var candidates = EquipAffixConfigTable.Instance.GetAll().FindAll(affix => affix.AffixQuality == row.Quality);
        foreach (var index in request.Indexs)
        {
            // The weight decides how likely an affix is. If nothing can be picked, the old affix
            // stays.
            if (RandomUtil.Pick(session.Random, candidates, affix => affix.Weight) is { } affix) affixes[index] = affix.Id;
        }
        if (DevelopmentRules.ReplaceAffixes(session.Player, request.EquipIdent, affixes) is not Refusal.None and var refusal) return refusal;
        session.Account.Count(TCT_Total_RefinementItem);
        return Answer.With(new ReturnRefinementItem { Result = affixes });
    }

    /// <summary>A merge either succeeds or returns some material. Very large stacks take several requests.</summary>
    private static Answer MergeRunes(Session session, RuneMergeRequest request)
    {
        var player = session.Player;
        // The lines below depend on this check: they use the rune and its Break entry without
        // testing for null.
        if (DevelopmentRules.CheckRuneMerge(player, request.ItemIdent) is not Refusal.None and var refusal) return refusal;
        var rune = player.DevelopmentData.PackageData.GetItem(request.ItemIdent)!;
        var rule = rune.Config!.Break!;
        var owned = player.DevelopmentData.PackageData.GetItemCount(rune.ConfigId);
        // An automatic merge uses the runes of this kind in full groups: if a merge took 3, then
        // 10 owned runes would give 3 merges and leave 1 over.
        var merges = request.Auto ? Math.Min(owned / DevelopmentRules.RunesPerMerge, MaxMerges) : 1;
        var outcome = new ReturnBreakItem { UseItemCount = DevelopmentRules.RunesPerMerge * merges };
        // Each merge has its own roll, and the loop only fills the outcome; the player is
        // unchanged until the rule below applies it. Result becomes true if at least one merge
        // succeeds, so the numbers are in RewardItems.
        for (var i = 0; i < merges; i++)
        {
            if (session.Random.Range(0, 1000) < rule.SuccessRate)
            {
                outcome.Result = true;
                ResourceRules.MergeInto(outcome.RewardItems, (int)ERewardMainType.Item, rule.ResultItemId, 1);
                continue;
            }
            // A failed merge returns what decomposing one such rune of this level would give, or
            // nothing if the table has no row for it.
            foreach (var reward in EquipAttribConfigTable.Instance.Get(rune.ConfigId, rune.EquipExt.Level)?.DecomposeReturns ?? [])
                ResourceRules.MergeInto(outcome.RewardItems, reward.MainType, reward.SubType, reward.Number);
        }
        if (DevelopmentRules.MergeRunes(player, rune.ConfigId, outcome) is not Refusal.None and var mergeRefusal) return mergeRefusal;
        return Answer.With(outcome);
    }

    private static Answer Open(Session session, OpenItemRequest request)
    {
        // Must come before the draw: the next line takes the item and its configuration for
        // granted, and a refused request should not roll any contents.
        if (DevelopmentRules.CheckOpen(session.Player, request.Ident, request.Count) is not Refusal.None and var refusal) return refusal;
        var contents = session.Player.DevelopmentData.PackageData.GetItem(request.Ident)!.Config!.Contents;
        var rewards = Chests.Open(contents, request.Count, session.Random);
        DevelopmentRules.Open(session.Player, request.Ident, request.Count, rewards);
        return Answer.With(rewards);
    }

    /// <summary>Turns an item into the one that the player has picked.</summary>
    private static Answer Choose(Session session, FreeItemRequest request)
    {
        if (DevelopmentRules.Choose(session.Player, request.ItemIdent, request.Index, out var reward) is not Refusal.None and var refusal) return refusal;
        return Answer.With(reward);
    }
}
