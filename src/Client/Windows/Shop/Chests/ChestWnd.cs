namespace Client;

/// <summary>A chest from the shop springs open: one thing after the other comes out, then all of them lie side by side. The next one can be bought at once.</summary>
public sealed class ChestWnd : WindowComponent
{
    private const float Metre = 2.2f, CellHeight = 288, MostRows = 4;
    private const float QuietTime = 0.35f, ShakeTime = 0.9f, SeenTime = 1, BuildUpTime = 0.55f;

    /// <summary>States of the chest's model.</summary>
    private const string Shaking = "Idle", Opening = "RepeatOpen", Opened = "Opened";

    public PreviewCtrl PreviewCtrl = null!;
    public UIElement RootChest = null!, RootReward = null!, View = null!;
    public RewardItem RewardItem = null!, RewardChest = null!;
    public EffectPlayer Sparks = null!;
    public UIText TextName = null!;
    public UIButton ButtonSkin = null!, ButtonBuy = null!, ButtonBuyMore = null!, ButtonItem = null!;
    public PriceItem PriceItem = null!, PriceItemMore = null!, PropItem = null!;

    private readonly Queue<Reward> queue = new();
    private ShopConfig? shopConfig;
    private Routine? opening;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public override bool HasFullScreen => true;

    public override void UnInit()
    {
        opening?.Stop();
        PreviewCtrl.UnInit();
        Window<BackgroundChestWnd>.Close(true);
        base.UnInit();
    }

    /// <param name="address">Of the chest's model.</param>
    /// <param name="type">The row of the shop that sells it.</param>
    public void BindChest(string address, int type)
    {
        Window<BackgroundChestWnd>.OpenAsync(ground =>
        {
            if (type is >= 1 and <= 3) ground.SetChestAWnd();
            if (type == 4) ground.SetChestBWnd();
            if (type == 5) ground.SetChestCWnd();
            if (type == 6) ground.SetChestDWnd();
        });
        PreviewCtrl.Metre = Metre;
        PreviewCtrl.SpawnSceneObject(address);
        PreviewCtrl.OnUpdatePos();
    }

    /// <param name="rewards">What came out of it; none only offers the next one.</param>
    /// <param name="row">Sells the next one; none for a free chest.</param>
    public void BindRewards(IReadOnlyList<Reward>? rewards, ShopConfig? row)
    {
        if (row is not null) Offer(row);
        if (rewards is null) return;
        queue.Clear();
        foreach (var reward in rewards) queue.Enqueue(reward);
        RewardItem.Fill(rewards, static (cell, reward) =>
        {
            cell.Reward = reward;
            cell.Transform.Find("Highlight")!.SetActive(ItemOf(reward) is { MainType: (int)EItemMain.HERO or (int)EItemMain.PET });
        });
        View.SizeDelta = View.SizeDelta with { Y = CellHeight * MathF.Min(MathF.Ceiling(rewards.Count / 4f), MostRows) };
        RewardChest.SetActive(false);
        TextName.Text = "";
        RootChest.SetActive(true);
        RootReward.SetActive(false);
        opening?.Stop();
        opening = Start(Open());
    }

    private static ItemConfig? ItemOf(Reward reward) => ResourceRules.ItemOf(reward.MainType, reward.SubType);

    private void Offer(ShopConfig row)
    {
        shopConfig = row;
        var keys = ChestDraw.KeysFor(row);
        ButtonItem.SetActive(keys is not null);
        if (keys is not null) PropItem.Bind(keys);
        Offer(ButtonBuy, PriceItem, keys is null ? row.Price : null);
        Offer(ButtonBuyMore, PriceItemMore, keys is null ? row.TenPrice : null);
    }

    private static void Offer(UIButton button, PriceItem cell, GoodsEntry? price)
    {
        var canPay = price is not null && ResourceRules.CheckAfford(Player, [price]) == "";
        button.SetActive(canPay);
        if (canPay) cell.Bind(price!);
    }

    private IEnumerator<WaitFor?> Open()
    {
        PreviewCtrl.PlayAnimator(Shaking);
        yield return WaitFor.Seconds(QuietTime);
        ButtonSkin.SetActive(true);
        AudioPoolManager.Instance.PlaySound("snd/chest-shake");
        yield return WaitFor.Seconds(ShakeTime);
        for (var isFirst = true; queue.TryDequeue(out var reward); isFirst = false)
        {
            var quality = (EItemQuality)(ItemOf(reward)?.Quality ?? 0);
            var isRare = !isFirst && quality >= EItemQuality.ORANGE;
            if (isRare)
            {
                RewardChest.SetActive(false);
                TextName.Text = "";
                PreviewCtrl.PlayAnimator(Shaking);
                yield return WaitFor.Seconds(BuildUpTime);
            }
            AudioPoolManager.Instance.PlaySound(isRare ? "snd/prize" : "snd/chest-open");
            PreviewCtrl.PlayAnimator(Opening);
            Reveal(reward, quality);
            yield return WaitFor.Seconds(SeenTime);
        }
        Complete();
    }

    private void Reveal(Reward reward, EItemQuality quality)
    {
        RewardChest.Reward = reward;
        TextName.Text = UIHelper.GetRewardName(reward.MainType, reward.SubType);
        RewardChest.SetActive(true);
        RootChest.RestartTweens();
        Sparks.Play($"fx/chest/{Math.Clamp((int)quality - 1, 1, 3)}");
    }

    private void Complete()
    {
        opening?.Stop();
        PreviewCtrl.PlayAnimator(Opened);
        RootChest.SetActive(false);
        RootReward.SetActive(true);
        AudioPoolManager.Instance.PlaySound("snd/chest-reward");
    }

    private void OnClickButtonSkin() => Complete();

    private void OnClickButtonBuy(int buyType)
    {
        if (shopConfig is not { } row || !ChestDraw.HasRoom(row) || ChestDraw.Of(row, buyType) is not { } draw) return;
        if (ResourceRules.CheckAfford(Player, [draw.Price]) is not "" and var missing)
        {
            Tip(missing);
            return;
        }
        draw.Buy(rewards =>
        {
            if (!IsDestroyed) BindRewards(rewards, row);
        });
    }
}
