namespace Client;

/// <summary>Magic cards to look at.</summary>
public abstract class CardListWnd : WindowComponent
{
    public UIFlow Grid = null!;
    public UIMagicItem UIMagicItem = null!;

    protected void ShowCards(IEnumerable<MagicConfig> cards)
    {
        foreach (var card in cards)
        {
            var cell = UIExtensions.InstantiateLocal(UIMagicItem, Grid).Get<UIMagicItem>()!;
            cell.Config = card;
            cell.SetActive(true);
        }
    }
}
