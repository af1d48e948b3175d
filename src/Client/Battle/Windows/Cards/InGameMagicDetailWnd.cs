namespace Client;

/// <summary>Despite its name, shows the cards that were chosen before a battle. A card that was chosen several times has a higher level.</summary>
public sealed class InGameMagicDetailWnd : CardListWnd
{
    public void InitMagicItem(List<int> ids)
    {
        var cards = new OrderedDictionary<int, MagicConfig>();
        foreach (var id in ids)
        {
            var level = cards.TryGetValue(id, out var same) ? same.Level + 1 : 1;
            if (MagicConfigTable.Instance.Get(id, level) is { IsOffered: true } card) cards[id] = card;
        }
        ShowCards(cards.Values);
    }
}
