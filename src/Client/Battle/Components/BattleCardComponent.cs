namespace Client;

/// <summary>The magic cards of a hero in this fight. Every new level earns a choice of three; heroes that nobody steers choose at once.</summary>
public sealed class BattleCardComponent : EntityComponent
{
    private const int Choices = 3;

    private readonly int[] elementCounts = new int[(int)EElementType.WIND + 1];

    public BattleCardComponent()
    {
        Hear(EntityEvent.ActionChangeLevel, OnLevelUp);
        Hear(EntityEvent.ActionAddMagic, ProcessPendingPicks);
        Hear(EntityEvent.ActionOnRevive, ProcessPendingPicks);
    }

    /// <summary>Choices earned and not yet made.</summary>
    public int PendingPicks { get; private set; }

    /// <summary>Chests earned and not yet opened.</summary>
    public int PendingChests { get; private set; }

    public BattleCardSet Cards { get; } = new();

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        if (!LevelTraits.Now.IsHelpedAtStart) return;
        if (PlayerManager.Instance.GetTalentData().GetNodeByConfigId(NodeIds.FirstHourglass) is { Level: >= NodeIds.HeadStartLevel }) PendingPicks++;
    }

    public override void Detach()
    {
        (PendingPicks, PendingChests) = (0, 0);
        Array.Clear(elementCounts);
        Cards.Cards.Clear();
        base.Detach();
    }

    /// <summary>How many cards of an element it has picked, a further level of one included.</summary>
    public int GetElementCount(EElementType element) => elementCounts[(int)element];

    public BattleCardEntry? GetCardEntry(int cardId) => Cards.Find(cardId);

    /// <summary>0 for a card that the unit does not have.</summary>
    public int GetCardLevel(int cardId) => Cards.Find(cardId)?.Level ?? 0;

    /// <summary>The player has chosen.</summary>
    public void ConsumePick()
    {
        PendingPicks--;
        ProcessPendingPicks();
    }

    public void AddChest()
    {
        PendingChests++;
        OfferChest();
    }

    /// <summary>The player has opened one.</summary>
    public void ConsumeChest()
    {
        PendingChests--;
        OfferChest();
    }

    /// <summary>Gives a card, or a further level of it, with all that it does.</summary>
    public void ApplyCard(int cardId, bool fromPick)
    {
        if (Owner is not { } owner || MagicConfigTable.Instance.Get(cardId, 1) is not { } first) return;
        // In the idle battle heroes of another element get nothing of it.
        if (fromPick && LevelTraits.Now.IsIdle && first.Kind is MagicConfig.Offered or MagicConfig.OfIdleBattle
            && first.Element != owner.UnitConfig?.Element) return;
        if (first.IsOffered && MagicConfigTable.Instance.Get(cardId, GetCardLevel(cardId) + 1) is null) return;
        if (Cards.Raise(cardId).Config is { } card) TakeEffect(owner, card);
        owner.RaiseAddMagic();
    }

    /// <summary>Cards to choose from: each at the level that the hero does not have yet.</summary>
    /// <param name="count">How many.</param>
    /// <param name="excluded">Cards that were offered a moment ago.</param>
    public List<MagicConfig> PickCardOffers(int count, IReadOnlyCollection<MagicConfig>? excluded = null)
    {
        var candidates = new List<MagicConfig>();
        foreach (var card in MagicConfigTable.Instance.GetAll())
        {
            if (!card.IsOffered || card.Level <= GetCardLevel(card.Id) || !IsAllowed(card)) continue;
            if (candidates.Exists(other => other.Id == card.Id) || excluded?.Any(other => other.Id == card.Id) == true) continue;
            candidates.Add(card);
        }
        var offers = HeroAttributeCalc.DrawCards(candidates, count);
        var filler = MagicConfigTable.Instance.Get(CardIds.Breather, 1);
        while (filler is not null && offers.Count < count) offers.Add(filler);
        return offers;
    }

    /// <summary>Lets the player choose; others make one choice, and the card that comes of it asks for the next.</summary>
    public void ProcessPendingPicks()
    {
        if (PendingPicks < 1 || GameLevel.Instance is { IsGameOver: true }) return;
        if (LocalPlayerManager.Instance.IsLocalPlayerUnit(Owner))
        {
            BattleScreens.ChooseCards?.Invoke();
            return;
        }
        var offers = PickCardOffers(Choices);
        if (offers.Count == 0) return;
        PendingPicks--;
        ApplyCard(RandomUtil.Any(offers).Id, fromPick: true);
    }

    private void OfferChest()
    {
        if (PendingChests > 0 && LocalPlayerManager.Instance.IsLocalPlayerUnit(Owner)) BattleScreens.ChooseCards?.Invoke();
    }

    private void OnLevelUp()
    {
        PendingPicks++;
        ProcessPendingPicks();
    }

    private void TakeEffect(BattleEntity owner, MagicConfig card)
    {
        var ident = owner.ServerIdent;
        foreach (var buff in card.BuffIds) CombatRules.AddBuff(ident, buff, 1, ident, false);
        if (!card.IsOffered || card.Element is < (int)EElementType.FIRE or > (int)EElementType.WIND) return;

        // Each element has a buff of its own, with one level for every card of that element.
        owner.Buffs?.AddBuff(card.Element, ++elementCounts[card.Element], ident);
    }

    private bool IsAllowed(MagicConfig card)
    {
        if (card.UnlockStage > 0 && (Owner as PlayerUnit)?.PlayerData?.PveRecords.Stages.ContainsKey(card.UnlockStage) != true) return false;
        if (card.HeroIds.Count > 0 && !card.HeroIds.Contains(Owner?.UnitConfig?.Id ?? 0)) return false;
        return card.Element is < (int)EElementType.FIRE or > (int)EElementType.WIND || card.RequiredElementCount <= elementCounts[card.Element];
    }
}
