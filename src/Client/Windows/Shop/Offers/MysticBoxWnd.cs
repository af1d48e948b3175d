/*
 * Keeps the index of the box on show, from which its row, texts, picture and bought state are
 * derived. Init starts at a box still for sale, and the arrows move on in a circle. ShowBox draws
 * the contents and OnRefresh the bought state, so a change of index needs both.
 */
namespace Client;

/// <summary>Sells boxes that can be bought once each. Arrows lead from one to the next.</summary>
public sealed class MysticBoxWnd : WindowComponent
{
    public UIText TextName = null!, TextCount = null!, TextPrice = null!, TextReceived = null!;
    public UIImage ImageBox = null!;
    public RewardItem RewardItem = null!;
    public UIButton ButtonBuy = null!;

    private int index;

    private static RechargeRecords Purchases => Player.RechargeRecords;

    private RechargeConfig? Row => RechargeConfigTable.Instance.Get(OfferIds.MysticBoxes[index]);

    public override void Init()
    {
        // FindIndex gives -1 when no box is left to buy, which Max turns into 0, the first box.
        index = Math.Max(0, Array.FindIndex(OfferIds.MysticBoxes, id => RechargeConfigTable.Instance.Get(id) is not null && !Purchases.HasBought(id)));
        ShowBox();
        base.Init();
    }

    public override void OnRefresh()
    {
        var isBought = Purchases.HasBought(OfferIds.MysticBoxes[index]);
        ButtonBuy.SetActive(!isBought);
        TextReceived.SetActive(isBought);
    }

    private void ShowBox()
    {
        if (Row is not { } row) return;
        TextName.Key = row.ProductName;
        TextCount.Text = $"{index + 1}/{OfferIds.MysticBoxes.Length}";
        TextPrice.Text = PurchaseManager.Instance.GetPriceText(row.ProductId);
        ImageBox.Load($"icon/chest/{index + 1}");
        RewardItem.Fill(row.Rewards);
    }

    private void Step(int step)
    {
        // Adding the length keeps the sum from going negative, as % would keep the sign: with 5
        // boxes, a step of -1 from 0 gives 4 % 5 = 4.
        index = (index + step + OfferIds.MysticBoxes.Length) % OfferIds.MysticBoxes.Length;
        ShowBox();
        OnRefresh();
    }

    private void OnClickButtonArrowLeft() => Step(-1);

    private void OnClickButtonArrowRight() => Step(1);

    private void OnClickButtonBuy()
    {
        if (Row is { } row) PurchaseManager.Instance.Buy(row.ProductId);
    }
}
