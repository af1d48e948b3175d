namespace Client;

// The banner of the hub, which shows the current offers one after another.
public sealed partial class MainWnd
{
    /// <summary>Seconds for which an offer is shown, and seconds in which it is wiped away.</summary>
    private const float BannerTime = 3, WipeTime = 0.35f;

    /// <summary>Height of the panel behind the banner and the buttons, and the same without a banner.</summary>
    private const float PanelHeight = 1000, PanelHeightAlone = 850;

    /// <summary>Space to the left of the buttons, where the banner is, and the same without a banner.</summary>
    private const float LeftPadding = 640, LeftPaddingAlone = 20;

    /// <param name="Caption">Language key of the text.</param>
    /// <param name="Picture">Address of the picture.</param>
    /// <param name="Feature">Feature that has to be unlocked for the offer.</param>
    /// <param name="IsOffered">Whether there is something left to buy.</param>
    /// <param name="HasBadge">Whether the banner has a red badge.</param>
    /// <param name="Open">Opens the window of the offer.</param>
    private sealed record Banner(string Caption, string Picture, int Feature, Func<RechargeRecords, RedPointFlags, bool> IsOffered,
        Func<RedPointFlags, bool> HasBadge, Action Open);

    private static readonly Banner[] Banners =
    [
        new("main.banner.equip", "bg/banner/equip-pack", FeatureIds.EquipBanner,
            (bought, _) => Array.Exists(HubOffers.Equipment, pack => !pack.IsBought(bought)), HasBadge: _ => false, OnClickButtonEquipPackage),
        new("main.banner.legend", "bg/banner/legend-pack", FeatureIds.LegendBanner,
            (bought, _) => Array.Exists(HubOffers.BannerLegends, pack => !pack.IsBought(bought)), HasBadge: _ => false, OnClickButtonCharPackage),
        new("main.banner.box", "bg/banner/mystic-box", FeatureIds.BoxBanner, (bought, _) => Array.Exists(OfferIds.MysticBoxes, box => !bought.HasBought(box)),
            HasBadge: _ => false, OnClickButtonMysticBox),
        new("main.banner.mystic", "bg/banner/mystic-pack", FeatureIds.MysticBanner, (_, flags) => flags.MysticPackOpen,
            flags => flags.MysticPackINotify || flags.MysticPackIINotify, OnClickButtonMysticPack),
        new("main.banner.spin", "bg/banner/lucky-spin", FeatureIds.WheelBanner, (_, _) => true, flags => flags.LuckySpinNotify, OnClickButtonLuckySpin),
        new("main.banner.chapter", "bg/banner/chapter-invest", FeatureIds.ChapterBanner, (_, flags) => flags.ChapterInvestOpen,
            flags => flags.ChapterInvestNotify, OnClickButtonChapterInvest),
    ];

    public UIElement SideSubMenuBackground = null!, Bannder = null!, BannderRedPoint = null!;
    public UIFlow Buttons = null!;
    public UIButton ButtonArrowLeft = null!, ButtonArrowRight = null!;
    public UIImage ImageBannderCur = null!, ImageBannderNext = null!;
    public UIText BannderText = null!;

    private List<Banner> banners = [];
    private int bannerIndex;
    private Tween wipe;

    /// <summary>Whether the banner was filled before the server had sent the current offers. It is then filled once more.</summary>
    private bool isBannerEarly;

    /// <summary>Identifies the timer of the banner, so that it can be stopped without the other animations of the window.</summary>
    private int BannerTimer => Object.InstanceId;

    private static void OnClickButtonEquipPackage() =>
        Open(HubOffers.FindRound(HubOffers.Equipment, RandomUtil.Range(0, HubOffers.Equipment.Length), Player.RechargeRecords));

    private static void OnClickButtonCharPackage() =>
        Open(HubOffers.FindThereAndBack(HubOffers.BannerLegends, RandomUtil.Range(0, HubOffers.BannerLegends.Length), Player.RechargeRecords));

    /// <summary>Opens the pack in which something can be claimed, or else a random one that is still for sale.</summary>
    private static void OnClickButtonMysticPack()
    {
        var bought = Player.RechargeRecords;
        var isFirst = RandomUtil.Range(0, 2) == 0;
        if (Flags.MysticPackINotify) isFirst = true;
        else if (Flags.MysticPackIINotify) isFirst = false;
        else if (isFirst ? bought.HasMysticPackI : bought.HasMysticPackII) isFirst = !isFirst;
        if (isFirst) Window<MysticPackIWnd>.OpenAsync();
        else Window<MysticPackIIWnd>.OpenAsync();
    }

    private static void OnClickButtonMysticBox() => Window<MysticBoxWnd>.OpenAsync();

    private static void OnClickButtonLuckySpin() => Window<LuckySpinWnd>.OpenAsync();

    private static void OnClickButtonChapterInvest() => Window<ChapterInvestWnd>.OpenAsync();

    private static void Open(HubOffers.Pack? pack)
    {
        if (pack is not null) NamedWindow.Open(pack.Window);
    }

    /// <summary>Fills the banner with the current offers. They stay in it until the window is opened again.</summary>
    private void InitBannder()
    {
        isBannerEarly = !RedPointManager.Instance.IsLoaded;
        banners = [.. Banners.Where(banner => FeatureUnlock.IsOpen(banner.Feature, Player) && banner.IsOffered(Player.RechargeRecords, Flags))];
        var isShown = banners.Count > 0;
        SideSubMenuBackground.SizeDelta = SideSubMenuBackground.SizeDelta with { Y = isShown ? PanelHeight : PanelHeightAlone };
        Buttons.Padding = Buttons.Padding with { X = isShown ? LeftPadding : LeftPaddingAlone };
        Bannder.SetActive(isShown);
        if (!isShown) return;
        ButtonArrowLeft.SetActive(banners.Count > 1);
        ButtonArrowRight.SetActive(banners.Count > 1);
        bannerIndex = RandomUtil.Range(0, banners.Count);
        BannderText.Key = banners[bannerIndex].Caption;
        ImageBannderCur.Picture = banners[bannerIndex].Picture;
        // Loaded materials are shared, so the wipe gets a copy of its own.
        ImageBannderCur.Material = ImageBannderCur.Material?.Copy();
        // The picture may have been wiped away already, if the banner is filled a second time.
        foreach (var side in (ReadOnlySpan<int>)[RenderValues.WipeA, RenderValues.WipeB]) ImageBannderCur.Material?.Values[side] = default;
        WaitForNextBanner();
    }

    private void WaitForNextBanner()
    {
        Tweens.Kill(BannerTimer);
        if (banners.Count > 1) Tweens.Call(BannerTime, OnClickButtonArrowRight).On(TweenClock.Unscaled).Id(BannerTimer);
    }

    private void OnClickButtonArrowLeft() => ChangeBannder(-1, RenderValues.WipeA, RenderValues.WipeB);

    private void OnClickButtonArrowRight() => ChangeBannder(1, RenderValues.WipeB, RenderValues.WipeA);

    /// <summary>Changes to another offer. The old picture lies on top and is wiped away.</summary>
    /// <param name="step">1 for the next offer, -1 for the one before.</param>
    /// <param name="wipeOut">Value of the material that wipes the old picture away, from the left or from the right.</param>
    /// <param name="unused">Value of the material for the other side, which may be left from the last change.</param>
    private void ChangeBannder(int step, int wipeOut, int unused)
    {
        if (banners.Count == 0) return;
        WaitForNextBanner();
        ImageBannderCur.Picture = banners[bannerIndex].Picture;
        bannerIndex = (bannerIndex + step + banners.Count) % banners.Count;
        ImageBannderNext.Picture = banners[bannerIndex].Picture;
        BannderText.Key = banners[bannerIndex].Caption;
        if (ImageBannderCur.Material is { } material) Wipe(material, wipeOut, unused);
        InitBannderRedPoint();
    }

    private void Wipe(Material material, int wipeOut, int unused)
    {
        material.Values[unused] = default;
        material.Values[wipeOut] = default;
        wipe.Kill();
        wipe = Tweens.Value(material, wipeOut, 1, WipeTime).Ease(Ease.InOutQuad).On(TweenClock.Unscaled).Id(this);
    }

    private void InitBannderRedPoint() => BannderRedPoint.SetActive(banners.Count > 0 && banners[bannerIndex].HasBadge(Flags));

    private void OnClickButtonBannder() => banners[bannerIndex].Open();
}
