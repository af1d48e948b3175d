namespace Data;

/// <summary>The cards that a hero has in a fight, each once with its level.</summary>
public sealed class BattleCardSet
{
    /// <summary>In the order in which they came.</summary>
    public OrderedDictionary<int, BattleCardEntry> Cards { get; } = [];

    /// <summary>The last number given to a card; it goes on rising for the next hero who uses the set.</summary>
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

    /// <summary>A new card, or a further level of one that is there.</summary>
    public BattleCardEntry Raise(int cardId)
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
        (Ident, CardId, Level) = (ident, cardId, level);
        BindConfig();
    }

    public int Ident { get; }

    public int CardId { get; }

    public int Level { get; set; }

    /// <summary>None beyond the last level of the card.</summary>
    public MagicConfig? Config { get; private set; }

    /// <summary>Finds the row of its level; needed after every change of it.</summary>
    public void BindConfig() => Config = MagicConfigTable.Instance.Get(CardId, Level);
}
