namespace Client;

/// <summary>The magic cards of a hero in this fight. Every new level brings a choice of three. Heroes that no player controls choose at random.</summary>
public sealed class BattleCardComponent : EntityComponent
{
    /// <summary>Number of cards from which computer-controlled heroes choose. The player's window offers as many.</summary>
    private const int Choices = 3;

    private readonly int[] elementCounts = new int[(int)EElementType.WIND + 1];

    public BattleCardComponent()
    {
        Subscribe(EntityEvent.ActionChangeLevel, OnLevelUp);
        Subscribe(EntityEvent.ActionAddMagic, ProcessPendingPicks);
        Subscribe(EntityEvent.ActionOnRevive, ProcessPendingPicks);
    }

    /// <summary>Number of choices that the hero has earned and not made yet.</summary>
    public int PendingPicks { get; private set; }

    /// <summary>Number of chests that the hero has earned and not opened yet.</summary>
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
        PendingPicks = 0;
        PendingChests = 0;
        Array.Clear(elementCounts);
        Cards.Cards.Clear();
        base.Detach();
    }

    /// <summary>Number of cards of an element that the hero has picked. A further level of a card counts as another card.</summary>
    public int GetElementCount(EElementType element) => elementCounts[(int)element];

    public BattleCardEntry? GetCardEntry(int cardId) => Cards.Find(cardId);

    /// <summary>Level of a card; 0 if the hero does not have it.</summary>
    public int GetCardLevel(int cardId) => Cards.Find(cardId)?.Level ?? 0;

    /// <summary>Called when the player has chosen a card. Offers the next choice, if there is one.</summary>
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

    /// <summary>Called when the player has opened a chest. Offers the next one, if there is one.</summary>
    public void ConsumeChest()
    {
        PendingChests--;
        OfferChest();
    }

    /// <summary>Gives the hero a card, or the next level of it, with all its effects.</summary>
    /// <param name="cardId">Id of the card.</param>
    /// <param name="fromPick">Whether the hero must have the card's element to get it in the idle battle. True for all cards that were picked.</param>
    public void ApplyCard(int cardId, bool fromPick)
    {
        if (Owner is not { } owner || MagicConfigTable.Instance.GetFirst(cardId) is not { } first) return;
        if (fromPick && LevelTraits.Now.IsIdle && first.Kind is MagicConfig.Offered or MagicConfig.OfIdleBattle
            && first.Element != owner.UnitConfig?.Element) return;
        if (first.IsOffered && MagicConfigTable.Instance.Get(cardId, GetCardLevel(cardId) + 1) is null) return;
        if (Cards.Upgrade(cardId).Config is { } card) TakeEffect(owner, card);
        owner.RaiseAddMagic();
    }

    /// <summary>Draws cards to choose from, each at the next level that the hero can get.</summary>
    /// <param name="count">Number of cards.</param>
    /// <param name="excluded">Cards that were just offered and must not come again.</param>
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
        var filler = MagicConfigTable.Instance.GetFirst(CardIds.Breather);
        while (filler is not null && offers.Count < count) offers.Add(filler);
        return offers;
    }

    /// <summary>Lets the player choose. Other heroes get a random card, whose event calls this method again for the next choice.</summary>
    public void ProcessPendingPicks()
    {
        if (PendingPicks < 1 || GameLevel.Instance is { IsGameOver: true }) return;
        if (LocalPlayerManager.Instance.IsLocalPlayerUnit(Owner))
        {
            BattleUI.ChooseCards?.Invoke();
            return;
        }
        var offers = PickCardOffers(Choices);
        if (offers.Count == 0) return;
        PendingPicks--;
        ApplyCard(RandomUtil.PickAny(offers).Id, fromPick: true);
    }

    private void OfferChest()
    {
        if (PendingChests > 0 && LocalPlayerManager.Instance.IsLocalPlayerUnit(Owner)) BattleUI.ChooseCards?.Invoke();
    }

    private void OnLevelUp()
    {
        PendingPicks++;
        ProcessPendingPicks();
    }

    private void TakeEffect(BattleEntity owner, MagicConfig card)
    {
        var ident = owner.ServerIdent;
        foreach (var buff in card.BuffIds) CombatRules.AddBuff(ident, buff, level: 1, ident, skipDead: false);
        if (!card.IsOffered || card.Element is < (int)EElementType.FIRE or > (int)EElementType.WIND) return;

        // Each element has a buff of its own, whose id is the value of the element. It has one level for every card of that element.
        owner.Buffs?.AddBuff(card.Element, ++elementCounts[card.Element], ident);
    }

    private bool IsAllowed(MagicConfig card)
    {
        if (card.UnlockStage > 0 && (Owner as PlayerUnit)?.PlayerData?.PveRecords.Stages.ContainsKey(card.UnlockStage) != true) return false;
        if (card.HeroIds.Count > 0 && !card.HeroIds.Contains(Owner?.UnitConfig?.Id ?? 0)) return false;
        return card.Element is < (int)EElementType.FIRE or > (int)EElementType.WIND || card.RequiredElementCount <= elementCounts[card.Element];
    }
}
