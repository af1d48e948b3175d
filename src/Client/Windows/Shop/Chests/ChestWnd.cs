namespace Client;

/// <summary>Opens a chest from the shop: shows its contents one after the other, then all together, and offers the next chest.</summary>
public sealed class ChestWnd : WindowComponent
{
    private const float ModelScale = 2.85f;

    /// <summary>Size of the cells in which all contents are shown at the end, for many and for few items; and the gap between them.</summary>
    private const float CellSize = 256, LargeCellSize = 352, CellGap = 32;
    private const int MaxLargeCells = 3, CellsPerRow = 4, MaxRows = 3;

    /// <summary>Angles from which the chest is seen, in degrees: tilted towards the player, and turned.</summary>
    private const float Pitch = 24, Yaw = 208;

    /// <summary>Number of items that fit into the row below the chest. Further ones replace them.</summary>
    private const int MaxProgressItems = 10;

    /// <summary>Seconds until the chest is heard, from then until it opens, for which each item is shown, and of shaking before a rare item.</summary>
    private const float QuietTime = 0.35f, ShakeTime = 0.9f, ItemTime = 1, RareShakeTime = 0.55f;

    /// <summary>Names of the chest's animations.</summary>
    private const string Shaking = "Idle", Opening = "RepeatOpen", Opened = "Opened";

    public PreviewCtrl PreviewCtrl = null!;
    public UIElement RootChest = null!, RootReward = null!, View = null!, About = null!, Flash = null!;
    public RewardItem RewardItem = null!, RewardChest = null!, ProgressItem = null!;
    public UIFlow Grid = null!;
    public EffectPlayer Sparks = null!;
    public UIText TextChest = null!, TextProgress = null!, TextName = null!, TextQuality = null!;
    public UIButton ButtonSkin = null!, ButtonBuy = null!, ButtonBuyMore = null!, ButtonItem = null!;
    public PriceItem PriceItem = null!, PriceItemMore = null!, PropItem = null!;

    private IReadOnlyList<Reward> rewards = [];
    private ShopConfig? shopConfig;
    private Routine? opening;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public override bool HasFullScreen => true;

    public override void UnInit()
    {
        opening?.Stop();
        Window<BackgroundChestWnd>.Close();
        Window<ResourcesWnd>.Show();
        base.UnInit();
    }

    /// <param name="address">Address of the chest's model.</param>
    /// <param name="type">Id of the row in the shop that sells the chest.</param>
    public void BindChest(string address, int type)
    {
        BackdropWnd.OpenBackdrop<BackgroundChestWnd>(background =>
        {
            if (ChestDraw.HasEquipment(type)) background.SetChestAWnd();
            if (type == ShopIds.HeroChest) background.SetChestBWnd();
            if (type == ShopIds.PetChest) background.SetChestCWnd();
            if (type == ShopIds.RuneChest) background.SetChestDWnd();
        });
        TextChest.Key = ShopConfigTable.Instance.Get(type)?.Name;
        PreviewCtrl.ModelScale = ModelScale;
        PreviewCtrl.LookFrom(Pitch, Yaw);
        PreviewCtrl.SpawnSceneObject(address);
        PreviewCtrl.OnUpdatePos();
    }

    /// <param name="contents">Contents of the chest; null only offers the next one.</param>
    /// <param name="row">Row of the shop that sells the next chest; null after a free one.</param>
    public void BindRewards(IReadOnlyList<Reward>? contents, ShopConfig? row)
    {
        if (row is not null) Offer(row);
        if (contents is null) return;
        rewards = contents;
        RewardItem.Fill(rewards, static (cell, reward) =>
        {
            cell.Reward = reward;
            cell.Transform.Find("Highlight").SetActive(ItemOf(reward) is { MainType: (int)EItemMain.HERO or (int)EItemMain.PET });
        });
        var size = rewards.Count > MaxLargeCells ? CellSize : LargeCellSize;
        Grid.CellSize = new Vector2(size);
        var rows = (rewards.Count + CellsPerRow - 1) / CellsPerRow; // rounded up
        View.SizeDelta = View.SizeDelta with { Y = (size + CellGap) * Math.Clamp(rows, 1, MaxRows) };
        HideItem();
        ShowProgress(current: -1);
        Window<ResourcesWnd>.Hide();
        RootChest.SetActive(true);
        RootReward.SetActive(false);
        // The first chest can be skipped only after a moment, the following ones at once.
        ButtonSkin.SetActive(opening is not null);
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
        var canPay = price is not null && ResourceRules.CheckAfford(Player, [price]) == Refusal.None;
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
        for (var i = 0; i < rewards.Count; i++)
        {
            var quality = (EItemQuality)(ItemOf(rewards[i])?.Quality ?? 0);
            // The chest has always shaken before the first item, so that one is not announced again.
            var isRare = i > 0 && quality >= EItemQuality.ORANGE;
            if (isRare)
            {
                HideItem();
                PreviewCtrl.PlayAnimator(Shaking);
                yield return WaitFor.Seconds(RareShakeTime);
                Flash.SetActive(true);
            }
            AudioPoolManager.Instance.PlaySound(isRare ? "snd/prize" : "snd/chest-open");
            PreviewCtrl.PlayAnimator(Opening);
            Reveal(i, quality);
            yield return WaitFor.Seconds(ItemTime);
        }
        Complete();
    }

    private void Reveal(int index, EItemQuality quality)
    {
        var reward = rewards[index];
        ShowProgress(index);
        RewardChest.Reward = reward;
        About.Tone = QualityColors.GetTone(quality);
        TextQuality.Text = UIHelper.GetQualityName(quality);
        TextName.Text = UIHelper.GetRewardName(reward.MainType, reward.SubType);
        RewardChest.SetActive(true);
        About.SetActive(true);
        RootChest.RestartTweens();
        Window<BackgroundChestWnd>.Instance?.Shine(quality);
        Sparks.Play(quality switch { <= EItemQuality.BLUE => "fx/chest/1", EItemQuality.PURPLE => "fx/chest/2", _ => "fx/chest/3" });
    }

    private void HideItem()
    {
        foreach (var part in (ReadOnlySpan<Component>)[RewardChest, About, Flash]) part.SetActive(false);
        Window<BackgroundChestWnd>.Instance?.Dim();
    }

    /// <summary>Shows the items that are out already, and closed cells for those still to come.</summary>
    /// <param name="current">Index of the item that has just come out; -1 before the first.</param>
    private void ShowProgress(int current)
    {
        var first = Math.Max(0, current) / MaxProgressItems * MaxProgressItems;
        TextProgress.Text = rewards.Count > 1 ? $"{current + 1}/{rewards.Count}" : "";
        ProgressItem.Fill(rewards.Index().Skip(first).Take(rewards.Count > 1 ? MaxProgressItems : 0), (cell, reward) =>
        {
            // Closed cells are emptied: otherwise their content would shine through, and a tap would explain it.
            cell.OnReset();
            if (reward.Index <= current) cell.ShowKind(reward.Item);
            cell.Transform.Find("Closed").SetActive(reward.Index > current);
            cell.Transform.Find("Current").SetActive(reward.Index == current);
        });
    }

    private void Complete()
    {
        opening?.Stop();
        PreviewCtrl.PlayAnimator(Opened);
        RootChest.SetActive(false);
        ButtonSkin.SetActive(false);
        RootReward.SetActive(true);
        Window<ResourcesWnd>.Show();
        AudioPoolManager.Instance.PlaySound("snd/chest-reward");
    }

    /// <summary>Skips the opening. "Skin" stands for "skip".</summary>
    private void OnClickButtonSkin() => Complete();

    /// <param name="buyType">How the player pays, see <see cref="ShopRules"/>.</param>
    private void OnClickButtonBuy(int buyType)
    {
        if (shopConfig is not { } row || !ChestDraw.HasRoom(row) || ChestDraw.Of(row, buyType) is not { } draw) return;
        if (ResourceRules.CheckAfford(Player, [draw.Price]) is not Refusal.None and var missing)
        {
            Tip(missing);
            return;
        }
        draw.Buy(contents =>
        {
            if (IsDestroyed) UIHelper.ShowRewards(contents);
            else BindRewards(contents, row);
        });
    }
}
