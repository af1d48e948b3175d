using static Data.TaskConditionType;

namespace Server;

/// <summary>Improves heroes, pets, equipment, runes, materials, talents and the temple.</summary>
internal static class DevelopmentOperations
{
    private const int MaxMerged = 10_000;

    public static void AddTo(OperationTable table)
    {
        table.AddChange<UpgradeItemRequest>(Raise);
        table.AddChange<RefineItemRequest>((session, ask) =>
            CountSuccess(session, DevelopmentRules.AddStar(session.Player, ask.Ident), TCT_Total_RefineHero));
        table.AddChange<UnlockItemRequest>((session, ask) => DevelopmentRules.Unlock(session.Player, ask.ItemIdent));
        table.AddChange<ChangeHeroRequest>((session, ask) => DevelopmentRules.ChooseHero(session.Player, ask.HeroIdent));
        table.AddChange<ItemEquipedPetRequest>((session, ask) => DevelopmentRules.WearPet(session.Player, ask.Ident, ask.Equiped));
        table.AddChange<ActivateSkinRequest>((session, ask) => DevelopmentRules.WearSkin(session.Player, ask.Ident, ask.Activate));
        table.AddChange<ItemEquipedRequest>((session, ask) => DevelopmentRules.Wear(session.Player, ask.Ids, ask.Equiped));
        table.AddChange<LockedItemRequest>((session, ask) => DevelopmentRules.Lock(session.Player, ask.Ident, ask.Locked));
        table.AddChange<DecomposeEquipItemRequest>((session, ask) =>
            CountSuccess(session, DevelopmentRules.Dissolve(session.Player, ask.ItemIdents), TCT_Total_DecomposeEquip, ask.ItemIdents.Count));
        table.AddChange<BreakItemRequest>(BreakThrough);
        table.AddChange<RefinementItemRequest>(RefineAffixes);
        table.AddChange<RuneEquipedRequest>((session, ask) => DevelopmentRules.Socket(session.Player, ask.EquipIdent, ask.RuneIdent, ask.Equiped));
        table.AddChange<RuneMergeRequest>(MergeRunes);
        table.AddChange<MergeItemRequest>((session, ask) => DevelopmentRules.Merge(session.Player, ask.ItemIdent, ask.Auto));
        table.AddChange<DecomposeItemRequest>((session, ask) => DevelopmentRules.DissolveMaterial(session.Player, ask.ConfigId, ask.Count));
        table.AddChange<UnlockTalentRequest>(UpgradeTalent);
        table.AddChange<SpawnShopNPCRequest>((session, ask) => DevelopmentRules.UpgradeTemple(session.Player, ask.TampleIdent));
        table.AddChange<SellShopNpcRequest>((session, _) =>
        {
            session.Player.DevelopmentData.TampleData.ResetSkills();
            return Answer.Done;
        });
        table.AddChange<OpenItemRequest>(Open);
        table.AddChange<FreeItemRequest>(Choose);
    }

    private static Answer CountSuccess(Session session, string refusal, TaskConditionType condition, int number = 1)
    {
        if (refusal == "") session.Account.Count(condition, number);
        return refusal;
    }

    private static Answer Raise(Session session, UpgradeItemRequest ask)
    {
        var bag = session.Player.DevelopmentData.PackageData;
        var gear = Levels(EItemMain.EQUIP);
        var heroes = Levels(EItemMain.HERO);
        if (DevelopmentRules.Raise(session.Player, ask.Ids, ask.Auto) is not "" and var refusal) return refusal;
        session.Account.Count(TCT_Total_UpgradeEquip, Levels(EItemMain.EQUIP) - gear);
        session.Account.Count(TCT_Total_UpgradeHero, Levels(EItemMain.HERO) - heroes);
        return Answer.Done;

        long Levels(EItemMain type) =>
            ask.Ids.Sum(id => bag.GetItem(id) is { } item && item.Config?.MainType == (int)type ? (long)item.EquipExt.Level : 0);
    }

    private static Answer UpgradeTalent(Session session, UnlockTalentRequest ask)
    {
        var talents = session.Player.DevelopmentData.TalentData;
        var before = talents.GetLevel(ask.TalentIdent);
        if (DevelopmentRules.UpgradeTalent(session.Player, ask.TalentIdent, ask.Auto) is not "" and var refusal) return refusal;
        session.Account.Count(TCT_Total_UpgradeTalent, talents.GetLevel(ask.TalentIdent) - before);
        return Answer.Done;
    }

    private static Answer BreakThrough(Session session, BreakItemRequest ask)
    {
        if (session.Player.DevelopmentData.PackageData.GetItem(ask.ItemIdent) is not { Config.Merge: { } price } piece) return Refusal.NotOwned;
        var isSuccess = session.Chance.Range(0, 1000) < DevelopmentRules.GetBreakChance(session.Player, piece);
        if (DevelopmentRules.BreakThrough(session.Player, ask.ItemIdent, isSuccess) is not "" and var refusal) return refusal;
        session.Account.Count(TCT_Total_BreakEquip);
        return Answer.With(new ReturnBreakItem { Result = isSuccess, UseItemCount = price.Count });
    }

    private static Answer RefineAffixes(Session session, RefinementItemRequest ask)
    {
        if (session.Player.DevelopmentData.PackageData.GetItem(ask.EquipIdent) is not { Config: { } row } piece) return Refusal.NotOwned;
        var affixes = piece.EquipExt.Affixes.ToList();
        if (ask.Indexs.Count == 0 || ask.Indexs.Distinct().Count() < ask.Indexs.Count
            || ask.Indexs.Exists(index => index < 0 || index >= affixes.Count))
            return Refusal.BadRequest;
        var candidates = EquipAffixConfigTable.Instance.GetAll().FindAll(affix => affix.AffixQuality == row.Quality);
        foreach (var index in ask.Indexs)
        {
            if (RandomUtil.Pick(session.Chance, candidates, affix => affix.Weight) is { } affix) affixes[index] = affix.Id;
        }
        if (DevelopmentRules.RefineAffixes(session.Player, ask.EquipIdent, affixes) is not "" and var refusal) return refusal;
        session.Account.Count(TCT_Total_RefinementItem);
        return Answer.With(new ReturnRefinementItem { Result = affixes });
    }

    /// <summary>Each merge takes three runes. It either succeeds or returns some material. Very large stacks take several requests.</summary>
    private static Answer MergeRunes(Session session, RuneMergeRequest ask)
    {
        var player = session.Player;
        if (DevelopmentRules.CheckRuneMerge(player, ask.ItemIdent) is not "" and var refusal) return refusal;
        var rune = player.DevelopmentData.PackageData.GetItem(ask.ItemIdent)!;
        var rule = rune.Config!.Break!;
        var merges = ask.Auto ? Math.Min(player.DevelopmentData.PackageData.GetItemCount(rune.ConfigId) / 3, MaxMerged) : 1;
        var outcome = new ReturnBreakItem { UseItemCount = 3 * merges };
        for (var i = 0; i < merges; i++)
        {
            if (session.Chance.Range(0, 1000) < rule.SuccessRate)
            {
                outcome.Result = true;
                ResourceRules.MergeInto(outcome.RewardItems, (int)ERewardMainType.Item, rule.ResultItemId, 1);
                continue;
            }
            foreach (var part in EquipAttribConfigTable.Instance.Get(rune.ConfigId, rune.EquipExt.Level)?.DecomposeReturns ?? [])
                ResourceRules.MergeInto(outcome.RewardItems, part.MainType, part.SubType, part.Number);
        }
        if (DevelopmentRules.MergeRunes(player, rune.ConfigId, outcome) is not "" and var missing) return missing;
        return Answer.With(outcome);
    }

    private static Answer Open(Session session, OpenItemRequest ask)
    {
        if (DevelopmentRules.CanOpen(session.Player, ask.Ident, ask.Count) is not "" and var refusal) return refusal;
        var contents = session.Player.DevelopmentData.PackageData.GetItem(ask.Ident)!.Config!.Contents;
        var found = Chests.Open(contents, ask.Count, session.Chance);
        DevelopmentRules.Open(session.Player, ask.Ident, ask.Count, found);
        return Answer.With(found);
    }

    /// <summary>Turns an item into the one that the player has picked.</summary>
    private static Answer Choose(Session session, FreeItemRequest ask)
    {
        if (DevelopmentRules.Choose(session.Player, ask.ItemIdent, ask.Index, out var reward) is not "" and var refusal) return refusal;
        return Answer.With(reward);
    }
}
