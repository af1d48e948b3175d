namespace Data;

/// <summary>The cards that a hero has in a battle, each once with its level.</summary>
public sealed class BattleCardSet
{
    /// <summary>The cards by their number in the set, in the order in which the hero got them.</summary>
    public OrderedDictionary<int, BattleCardEntry> Cards { get; } = [];

    /// <summary>The last number given to a card. It keeps rising when the set is reused for another hero.</summary>
    public int NextIdent { get; private set; }

    public BattleCardEntry Add(int cardId, int level)
    {
        var entry = new BattleCardEntry(++NextIdent, cardId, level);
        Cards.Add(entry.Ident, entry);
        return entry;
    }

    public BattleCardEntry? Find(int cardId)
    {
        foreach (var entry in Cards.Values)
        {
            if (entry.CardId == cardId) return entry;
        }
        return null;
    }

    /// <summary>Adds a card, or upgrades it by a level when the hero has it already.</summary>
    public BattleCardEntry Upgrade(int cardId)
    {
        if (Find(cardId) is not { } entry) return Add(cardId, 1);
        entry.Level++;
        entry.BindConfig();
        return entry;
    }
}

public sealed class BattleCardEntry
{
    public BattleCardEntry(int ident, int cardId, int level)
    {
        Ident = ident;
        CardId = cardId;
        Level = level;
        BindConfig();
    }

    public int Ident { get; }

    public int CardId { get; }

    public int Level { get; set; }

    /// <summary>The row of the card's level; null beyond its last level.</summary>
    public MagicConfig? Config { get; private set; }

    /// <summary>Finds the row of the card's level. Call it after every change of the level.</summary>
    public void BindConfig() => Config = MagicConfigTable.Instance.Get(CardId, Level);
}
