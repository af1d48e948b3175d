namespace Client;

/// <summary>The bar along the upper edge of the hub: the player with his level and combat power, and what he can spend.</summary>
public sealed class ResourcesWnd : WindowComponent
{
    /// <summary>What the bar shows: energy, gold and gems, or the materials for the workshop.</summary>
    public const int Money = 0, Materials = 1;

    /// <summary>Only above this level are there buttons that lead to the shops.</summary>
    private const int LastLevelWithoutShops = 3;

    /// <summary>Opacity of the bar under a dialog, which also dims the page. Materials are not dimmed, because the dialog needs them.</summary>
    private const float DimmedAlpha = 0.22f;

    public UIGroup Bar = null!, Power = null!;
    public UIElement GridResources = null!, GridBuild = null!;
    public UIButton ButtonAddEnerge = null!, ButtonAddGold = null!, ButtonAddGem = null!;
    public UIText TextName = null!, TextLevel = null!, TextEnerge = null!, TextGold = null!, TextGem = null!;
    public UIText TextBuildA = null!, TextBuildB = null!, TextBuildC = null!;
    public UISlider SliderExp = null!;
    public PowerItem PowerItem = null!;
    public UIImage ImageAvatar = null!, ImageAvatarFrame = null!;

    private int shownType;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    protected override void WhenFrame(float delta)
    {
        var isCovered = IsUnderDialog();
        Bar.Alpha = isCovered && shownType == Money ? DimmedAlpha : 1;
        Bar.Interactable = !isCovered;
        // The power stays bright while it counts up or down, also under a dialog.
        Power.Alpha = PowerItem.IsCounting ? 1 : Bar.Alpha;
    }

    /// <summary>Whether a dialog is open. Those in the bar's own layer do not count, as they cover it anyway, nor do those that a later page hides.</summary>
    private static bool IsUnderDialog()
    {
        var windows = WindowManager.OpenWindows;
        for (var i = windows.Count - 1; i >= 0; i--)
        {
            if (windows[i] is not { OrderLayer: EWindowOrder.UI2, Transform: { ChildCount: > 0 } window }) continue;
            // The first element of a window is its background.
            var backgroundStyle = (window.Child(0) as UIElement)?.Style;
            if (backgroundStyle is "popup" or "dim" or "page") return backgroundStyle != "page";
        }
        return false;
    }

    public void InitType(int type)
    {
        if (type == shownType) return;
        shownType = type;
        OnRefresh();
    }

    /// <summary>Shows the avatar and the frame that the player has chosen.</summary>
    public void InitAvatar()
    {
        var attributes = Player.UserAttributes;
        ImageAvatar.Picture = AvatarConfigTable.Instance.Get(attributes.AvatarId)?.Icon;
        ImageAvatarFrame.Picture = AvatarFrameConfigTable.Instance.Get(attributes.AvatarFrameId)?.Icon;
    }

    public override void OnRefresh()
    {
        var player = Player;
        var attributes = player.UserAttributes;
        InitAvatar();
        TextName.Literal(attributes.Name);
        TextLevel.Text = $"{attributes.Level}";
        SliderExp.Value = ExperienceBar.ShareOf(attributes);
        foreach (var plus in (ReadOnlySpan<UIButton>)[ButtonAddEnerge, ButtonAddGold, ButtonAddGem]) plus.SetActive(attributes.Level > LastLevelWithoutShops);
        GridResources.SetActive(shownType == Money);
        GridBuild.SetActive(shownType != Money);
        if (shownType == Money) ShowMoney(player);
        else ShowMaterials(player.DevelopmentData.PackageData);
        if (HeroPower.ValuesOf(player) is { } hero) ShowPower(AttributeMath.ComputeCombatPower(hero), hero.Damage);
    }

    private void ShowMoney(PlayerData player)
    {
        var attributes = player.UserAttributes;
        TextEnerge.Text = $"{UIHelper.FormatShortNumber(attributes.Energy)}/{UIHelper.FormatShortNumber(player.RechargeRecords.GetMaxEnergy())}";
        TextGold.Text = UIHelper.FormatShortNumber(attributes.Gold);
        TextGem.Text = UIHelper.FormatShortNumber(attributes.Gem);
    }

    private void ShowMaterials(PackageData bag)
    {
        TextBuildA.Text = UIHelper.FormatShortNumber(bag.GetItemCount(ItemIds.Leather));
        TextBuildB.Text = UIHelper.FormatShortNumber(bag.GetItemCount(ItemIds.Iron));
        TextBuildC.Text = UIHelper.FormatShortNumber(bag.GetItemCount(ItemIds.Fabric));
    }

    /// <summary>Shows the combat power. If it has changed, also sends it to the server.</summary>
    private void ShowPower(int power, int damage)
    {
        if (power != PowerItem.Power) Request(EOpCode.RequestUpdateUserPowerCmd, new UpdateUserPowerRequest(power), callback: null);
        PowerItem.Show(power, damage);
    }

    private void OnClickButtonUser() => Window<UserInfoWnd>.OpenAsync();

    private void OnClickButtonEnerge() => Window<StrengthWnd>.OpenAsync();

    private void OnClickButtonGold() => UIHelper.GoToShopGold();

    private void OnClickButtonGem() => UIHelper.GoToShopGem();
}
