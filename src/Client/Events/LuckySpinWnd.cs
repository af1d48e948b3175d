namespace Client;

/// <summary>A wheel of fortune that gives gems. It can be turned every day, and more turns can be bought. The server draws the prize before it turns.</summary>
public sealed class LuckySpinWnd : ActivityPageWnd
{
    private const float SpinTime = 8, FlickTime = 0.15f;

    /// <summary>Degrees of a sector, and distance in degrees that the pointer keeps from its borders when the wheel stops.</summary>
    private const float SectorAngle = 45, Margin = 5.625f;

    /// <summary>Rotations of the wheel, give or take half a one. With many more, its sectors would flicker, which is dangerous for players with epilepsy.</summary>
    private const int Rotations = 4;

    public UIText TextPrice = null!, TextReceived = null!;
    public UIText[] TextCount = null!;
    public UIButton ButtonBuy = null!, ButtonReward = null!;
    public UIElement WheelCircle = null!, WheelArrow = null!;
    public WheelPrize WheelPrize = null!;

    private bool isSpinning;
    private int lastSector;

    public override bool HasHalfScreen => true;

    private static ActivityStateData State => StateOf(ActivityType.LuckySpin);

    private static RechargeConfig? Offer => RechargeConfigTable.Instance.Get(LuckyWheel.Offer);

    public override void Init()
    {
        base.Init();
        WheelPrize.Fill(LuckyWheel.Sectors.Index(), static (prize, sector) =>
        {
            prize.TextGems.Text = $"{sector.Item.Gems}";
            prize.Transform.LocalEulerAngles = new Vector3(0, 0, SectorAngle * sector.Index);
        });
    }

    public override void UnInit()
    {
        Window<ResourcesWnd>.Show();
        base.UnInit();
    }

    /// <summary>Shows how many turns are left. The buttons are hidden while the wheel is turning.</summary>
    protected override void ShowStates()
    {
        // For the wheel, BuyCount is the number of turns that the player has, and Value the number that he can still buy today.
        var turns = State.BuyCount;
        var forSale = State.Value;
        foreach (var text in TextCount) text.Text = LanguageManager.Instance.LanguageFormat(turns > 0 ? "wheel.left" : "wheel.sale", turns + forSale);
        ButtonReward.SetActive(!isSpinning && turns > 0);
        ButtonBuy.SetActive(!isSpinning && turns < 1 && forSale > 0);
        if (Offer is { } offer) TextPrice.Text = PurchaseManager.Instance.GetPriceText(offer.ProductId);
        TextReceived.SetActive(!isSpinning && turns + forSale < 1);
        TextReceived.Text = LanguageManager.Instance.LanguageFormat("wheel.wait", TimeHelper.ConvertToShortDHMS((int)TimeHelper.UntilTomorrow.TotalSeconds));
    }

    protected override void OnClickButtonClose()
    {
        if (!isSpinning) base.OnClickButtonClose();
    }

    /// <summary>Returns the rotation at which the wheel stops: anywhere in the sector, but never close to its borders.</summary>
    /// <param name="from">Present rotation.</param>
    /// <param name="index">Index of the sector.</param>
    private static float StopAngle(float from, int index)
    {
        const float maxOffset = SectorAngle / 2 - Margin;
        return from + 360 * Rotations + Num.AngleBetween(from, RandomUtil.Range(-maxOffset, maxOffset) - SectorAngle * index);
    }

    /// <summary>Number of sectors by which the wheel has turned. It goes on counting after a full rotation.</summary>
    private static int SectorAt(float angle) => (int)MathF.Round(angle / SectorAngle);

    private static void ShowPrize(ReturnLuckySpine prize) =>
        UIHelper.ShowRewards([new Reward((int)ERewardMainType.Money, (int)EMoneySubType.Gem, prize.Number)]);

    private void OnClickButtonReward()
    {
        var state = State;
        ChangePlayer<ReturnLuckySpine>(
            EOpCode.RequestRewardActivityCmd, new RewardActivityRequest(ActivityType.LuckySpin, Param: 0, []),
            (player, prize) => LuckyWheel.DoTurn(player, state, prize.Number), prize =>
            {
                if (IsDestroyed) ShowPrize(prize);
                else Spin(prize);
            });
    }

    private void Spin(ReturnLuckySpine prize)
    {
        isSpinning = true;
        Window<ResourcesWnd>.Hide();
        ShowStates();
        var from = WheelCircle.LocalEulerAngles.Z;
        lastSector = SectorAt(from);
        Tweens.Value(from, StopAngle(from, prize.Index), SpinTime, Rotate).Ease(Ease.InOutQuad).On(TweenClock.Unscaled).Id(this).OnDone(() =>
        {
            isSpinning = false;
            Window<ResourcesWnd>.Show();
            ShowStates();
            WindowManager.RefreshAll();
            ShowPrize(prize);
        });
    }

    /// <summary>Rotates the wheel. The pointer flicks at every border between two sectors.</summary>
    private void Rotate(float angle)
    {
        WheelCircle.LocalEulerAngles = new Vector3(0, 0, angle);
        var sector = SectorAt(angle);
        if (sector == lastSector) return;
        lastSector = sector;
        AudioPoolManager.Instance.PlaySound("snd/wheel");
        WheelArrow.LocalEulerAngles = new Vector3(0, 0, -20);
        Tweens.Rotate(WheelArrow, Vector3.Zero, FlickTime).On(TweenClock.Unscaled).Id(this);
    }

    private void OnClickButtonRecharge()
    {
        if (Offer is { } offer) UIHelper.Confirm("wheel.buy", () => PurchaseManager.Instance.Buy(offer.ProductId));
    }

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(window => window.BindRule("wheel.rules"));
}
