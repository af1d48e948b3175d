/*
 * Bind shows the gift and keeps its row and kind, which a click on the button later needs to
 * choose between buying, showing a video and taking the gift at once.
 */
namespace Client;

/// <summary>A gift that is free or costs a video or money, with the button that buys it.</summary>
public sealed class UIDailyPurchaseGiftItem : UIView
{
    public UIText TextName = null!, ButtonBuy = null!;
    public UIElement ButtonReceived = null!;
    public RewardItem RewardItem = null!;

    private RechargeConfig offer = null!;
    private bool isForVideo;

    public void Bind(RechargeConfig row, bool forVideo, bool isTaken)
    {
        offer = row;
        isForVideo = forVideo;
        TextName.Key = row.ProductName;
        ButtonBuy.Text = row.Price > 0 ? PurchaseManager.Instance.GetPriceText(row.ProductId) : LanguageManager.Instance.GetValue("gifts.free");
        // Only the icon depends on IsAdFree; a click goes through ShowRewardedAd in either case.
        ButtonBuy.Picture = forVideo && !AdManager.IsAdFree ? "film-projector:snow" : null;
        ButtonBuy.Tone = row.Price > 0 ? "gold" : "green";
        ButtonBuy.SetActive(!isTaken);
        ButtonReceived.SetActive(isTaken);
        RewardItem.Fill(row.Rewards);
    }

    private void OnClickButtonBuy()
    {
        // The price is checked first, so a gift with a price is bought even if it is marked for
        // video. A video gift is taken only in the callback given to the ad.
        if (offer.Price > 0) PurchaseManager.Instance.Buy(offer.ProductId);
        else if (isForVideo) AdManager.Instance.ShowRewardedAd(() => PurchaseManager.Instance.TakeFree(offer.ProductId));
        else PurchaseManager.Instance.TakeFree(offer.ProductId);
    }
}
