namespace Client;

/// <summary>Sells boxes for chapters that the player has won, or the first pack of an event. Arrows switch between those that are for sale.</summary>
public sealed class UIChapterBoxItem : UIView
{
    public UIText TextName = null!, ButtonBuy = null!;
    public RewardItem RewardItem = null!;
    public UIButton ButtonArrowLeft = null!, ButtonArrowRight = null!;

    private List<RechargeConfig> boxes = [];
    private int index;

    /// <param name="offers">Ids of the boxes' offers. Each box can be bought once, after its stage has been won.</param>
    public void Bind(int[] offers)
    {
        var player = PlayerManager.Instance.PlayerData;
        boxes = [.. offers.Select(id => RechargeConfigTable.Instance.Get(id)).OfType<RechargeConfig>().Where(offer =>
            !player.RechargeRecords.HasBought(offer.Id) && (offer.UnlockStage == 0 || player.PveRecords.Stages.ContainsKey(offer.UnlockStage)))];
        this.SetActive(boxes.Count > 0);
        ButtonArrowLeft.SetActive(boxes.Count > 1);
        ButtonArrowRight.SetActive(boxes.Count > 1);
        if (boxes.Count > 0) Show(index < boxes.Count ? index : 0);
    }

    private void Show(int chosen)
    {
        index = chosen;
        TextName.Key = boxes[index].ProductName;
        ButtonBuy.Text = PurchaseManager.Instance.GetPriceText(boxes[index].ProductId);
        RewardItem.Fill(boxes[index].Rewards);
    }

    private void OnClickButtonArrowLeft() => Show((index + boxes.Count - 1) % boxes.Count);

    private void OnClickButtonArrowRight() => Show((index + 1) % boxes.Count);

    private void OnClickButtonBuy() => PurchaseManager.Instance.Buy(boxes[index].ProductId);
}
