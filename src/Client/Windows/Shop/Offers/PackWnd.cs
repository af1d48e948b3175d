namespace Client;

/// <summary>A package for money on a page of its own. Arrows lead to those of its kind that are still for sale.</summary>
public abstract class PackWnd(HubOffers.Pack[] family) : WindowComponent
{
    /// <summary>Grounds with a floor, which take turns.</summary>
    private static readonly string[] Grounds = ["bg/event/first-purchase", "bg/stage/chest-a", "bg/stage/chest-c", "bg/stage/chest-b", "bg/stage/chest-d"];

    public UIImage Background = null!, ImageFigure = null!;
    public RewardItem RewardItem = null!;
    public UIText TextName = null!, TextPrice = null!, TextReceived = null!;
    public UIButton ButtonBuy = null!, ButtonArrowLeft = null!, ButtonArrowRight = null!;

    private static RechargeRecords Bought => Player.RechargeRecords;

    private int Index => Array.FindIndex(family, pack => pack.Window == GetType().Name);

    private RechargeConfig? Row => RechargeConfigTable.Instance.Get(family[Index].Offer);

    /// <summary>The rest of the family, from the right neighbour round to the left one.</summary>
    private HubOffers.Pack[] Others => [.. family[(Index + 1)..], .. family[..Index]];

    public override void Init()
    {
        base.Init();
        Background.Picture = Grounds[Index % Grounds.Length];
        if (Array.TrueForAll(Others, pack => pack.IsBought(Bought))) HideArrow();
        if (Row is not { } row) return;
        TextName.Key = row.ProductName;
        TextPrice.Text = PurchaseManager.Instance.GetPriceText(row.ProductId);
        ImageFigure.Load(family[Index].Picture);
        RewardItem.Fill(row.Rewards);
    }

    public override void OnRefresh()
    {
        var isBought = family[Index].IsBought(Bought);
        ButtonBuy.SetActive(!isBought);
        TextReceived.SetActive(isBought);
    }

    /// <summary>For a package that is offered alone.</summary>
    public void HideArrow()
    {
        ButtonArrowLeft.SetActive(false);
        ButtonArrowRight.SetActive(false);
    }

    private void OnClickButtonBuy()
    {
        if (Row is { } row) PurchaseManager.Instance.Buy(row.ProductId);
    }

    private void OnClickButtonArrowLeft() => GoOn(Array.FindLast(Others, pack => !pack.IsBought(Bought)));

    private void OnClickButtonArrowRight() => GoOn(Array.Find(Others, pack => !pack.IsBought(Bought)));

    private void GoOn(HubOffers.Pack? next)
    {
        if (next is not null) NamedWindow.Open(next.Window);
        OnClickButtonClose();
    }
}
