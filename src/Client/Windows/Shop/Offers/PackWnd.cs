namespace Client;

/// <summary>Base class of windows that sell one package. Arrows lead to other packages of its group that are still for sale.</summary>
/// <param name="packs">The packages of the group, in the order of the arrows.</param>
public abstract class PackWnd(HubOffers.Pack[] packs) : WindowComponent
{
    /// <summary>Backgrounds with a floor, which the packages use in turn.</summary>
    private static readonly string[] Backgrounds = ["bg/event/first-purchase", "bg/stage/chest-a", "bg/stage/chest-c", "bg/stage/chest-b", "bg/stage/chest-d"];

    public UIImage Background = null!, ImageFigure = null!;
    public RewardItem RewardItem = null!;
    public UIText TextName = null!, TextPrice = null!, TextReceived = null!;
    public UIButton ButtonBuy = null!, ButtonArrowLeft = null!, ButtonArrowRight = null!;

    private static RechargeRecords Purchases => Player.RechargeRecords;

    private int Index => Array.FindIndex(packs, pack => pack.Window == GetType().Name);

    private RechargeConfig? Row => RechargeConfigTable.Instance.Get(packs[Index].Offer);

    /// <summary>The other packages of the group, from the next one round to the previous one.</summary>
    private HubOffers.Pack[] Others => [.. packs[(Index + 1)..], .. packs[..Index]];

    public override void Init()
    {
        base.Init();
        Background.Picture = Backgrounds[Index % Backgrounds.Length];
        if (Array.TrueForAll(Others, pack => pack.IsBought(Purchases))) HideArrow();
        if (Row is not { } row) return;
        TextName.Key = row.ProductName;
        TextPrice.Text = PurchaseManager.Instance.GetPriceText(row.ProductId);
        ImageFigure.Load(packs[Index].Picture);
        RewardItem.Fill(row.Rewards);
    }

    public override void OnRefresh()
    {
        var isBought = packs[Index].IsBought(Purchases);
        ButtonBuy.SetActive(!isBought);
        TextReceived.SetActive(isBought);
    }

    /// <summary>Hides the arrows, for a package that is offered alone.</summary>
    public void HideArrow()
    {
        ButtonArrowLeft.SetActive(false);
        ButtonArrowRight.SetActive(false);
    }

    private void OnClickButtonBuy()
    {
        if (Row is { } row) PurchaseManager.Instance.Buy(row.ProductId);
    }

    private void OnClickButtonArrowLeft() => OpenOther(Array.FindLast(Others, pack => !pack.IsBought(Purchases)));

    private void OnClickButtonArrowRight() => OpenOther(Array.Find(Others, pack => !pack.IsBought(Purchases)));

    private void OpenOther(HubOffers.Pack? pack)
    {
        if (pack is not null) NamedWindow.Open(pack.Window);
        OnClickButtonClose();
    }
}
