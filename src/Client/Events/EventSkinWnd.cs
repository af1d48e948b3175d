namespace Client;

/// <summary>Sells outfits of an event for real money. It shows who wears them, which attributes they raise, and what else the player gets.</summary>
public abstract class EventSkinWnd(GameEvent gameEvent) : EventFigureWnd(gameEvent, EventPage.Skin)
{
    public UIText TextName = null!, TextPrice = null!;
    public RewardItem RewardItem = null!;
    public AttribCard AttribCard = null!;
    public UIElement TextLocked = null!, ButtonBuy = null!, TextReceived = null!, ButtonArrowLeft = null!, ButtonArrowRight = null!;

    private readonly RechargeConfig[] outfits = [.. gameEvent.Outfits];
    private int index;

    private RechargeConfig Row => outfits[index];

    private static RechargeRecords Purchases => Player.RechargeRecords;

    /// <summary>Begins with the first outfit that the player has not bought yet.</summary>
    public override void Init()
    {
        index = Math.Max(0, Array.FindIndex(outfits, row => !Purchases.HasBought(row.Id)));
        base.Init();
        // The button needs the space of the text about the event.
        EventHead.TextWords.SetActive(false);
        ButtonArrowLeft.SetActive(outfits.Length > 1);
        ButtonArrowRight.SetActive(outfits.Length > 1);
        ShowOutfit();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        ButtonBuy.SetActive(!Purchases.HasBought(Row.Id));
        TextReceived.SetActive(Purchases.HasBought(Row.Id));
    }

    private void ShowOutfit()
    {
        var texts = LanguageManager.Instance;
        var outfit = Row.Rewards[0].SubType;
        TextName.Text = texts.GetValue(Row.ProductName);
        TextPrice.Text = PurchaseManager.Instance.GetPriceText(Row.ProductId);
        RewardItem.Fill(Row.Rewards);
        var bonuses = PlayerSkinConfigTable.Instance.GetAll().FirstOrDefault(row => row.SkinItemId == outfit);
        TextLocked.SetActive(bonuses is not null && Player.DevelopmentData.PackageData.GetItemByConfigId(bonuses.HeroId) is null);
        HeroSkinWnd.ShowBonuses(AttribCard, bonuses);
        PreviewCtrl.SpawnPreviewEntity(outfit, player: null);
        PreviewCtrl.OnUpdatePos();
        OnRefresh();
    }

    private void OnClickButtonArrow(int step)
    {
        index = (index + step + outfits.Length) % outfits.Length;
        ShowOutfit();
        PreviewCtrl.Cheer();
    }

    private void OnClickButtonRecharge() => PurchaseManager.Instance.Buy(Row.ProductId);
}
