/*
 * Fills the picture, rewards and price once in Init, while ShowStates picks the control to show
 * from the activity's record. Init leads to the buy button, Finished to the claim button and
 * Received to the text, so at most one of them is visible.
 */
namespace Client;

/// <summary>Rewards the player's first purchase, whatever he buys.</summary>
public sealed class FirstPayWnd : ActivityPageWnd
{
    public UIImage ImageCharacter = null!;
    public RewardItem RewardItem = null!;
    public UIText TextPrice = null!;
    public UIElement ButtonBuy = null!, ButtonReward = null!, TextReceived = null!;

    private static ActivityStateData State => StateOf(ActivityType.FirstPay);

    public override void Init()
    {
        base.Init();
        var rewards = GameConstants.FirstPayRewards;
        // Null if none of the rewards is a hero; the picture then stays as it is.
        var hero = rewards.Find(goods => ResourceRules.ItemOf(goods.MainType, goods.SubType) is { MainType: (int)EItemMain.HERO });
        var pose = GameConstants.AltCharacterArt > 0 ? "show" : "cheer";
        if (hero is not null) ImageCharacter.Load($"icon/{pose}/{hero.SubType}");
        // Converted for what the player owns at this moment; ShowStates does not fill these cells
        // again.
        RewardItem.Fill(rewards.Select(static goods => ResourceRules.ConvertOwned(Player, new Reward(goods))));
        if (RechargeConfigTable.Instance.Get(OfferIds.FirstPay) is { } row) TextPrice.Text = PurchaseManager.Instance.GetPriceText(row.ProductId);
    }

    protected override void ShowStates()
    {
        ButtonBuy.SetActive(State.State == ActivityState.Init);
        ButtonReward.SetActive(State.State == ActivityState.Finished);
        TextReceived.SetActive(State.State == ActivityState.Received);
    }

    private void OnClickButtonBuy()
    {
        if (RechargeConfigTable.Instance.Get(OfferIds.FirstPay) is { } row) PurchaseManager.Instance.Buy(row.ProductId);
    }

    private void OnClickButtonReward() => Claim(ActivityType.FirstPay, gift: 0);
}
