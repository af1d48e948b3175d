namespace Client;

/// <summary>The bar along the upper edge of the hub: the player with his level and combat power, and what he can spend.</summary>
public sealed class ResourcesWnd : WindowComponent
{
    /// <summary>What the bar shows: energy, gold and gems, or the materials for the workshop.</summary>
    public const int Money = 0, Materials = 1;

    private const int LevelWithoutShops = 3;

    /// <summary>Opacity of the bar under a dialog, which also dims the page. Materials are not dimmed, because the dialog needs them.</summary>
    private const float Dimmed = 0.22f;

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
        Bar.Alpha = isCovered && shownType == Money ? Dimmed : 1;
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
            var ground = windows[i] is { OrderLayer: EWindowOrder.UI2, Transform: { ChildCount: > 0 } window } ? (window.Child(0) as UIElement)?.Style : null;
            if (ground is "popup" or "dim" or "page") return ground != "page";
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
        var own = Player.UserAttributes;
        ImageAvatar.Picture = AvatarConfigTable.Instance.Get(own.AvatarId)?.Icon;
        ImageAvatarFrame.Picture = AvatarFrameConfigTable.Instance.Get(own.AvatarFrameId)?.Icon;
    }

    public override void OnRefresh()
    {
        var player = Player;
        var own = player.UserAttributes;
        InitAvatar();
        TextName.Literal(own.Name);
        TextLevel.Text = $"{own.Level}";
        SliderExp.Max = PlayerLevelConfigTable.Instance.Get(own.Level)?.Exp ?? 0;
        SliderExp.Value = own.Exp;
        foreach (var plus in (ReadOnlySpan<UIButton>)[ButtonAddEnerge, ButtonAddGold, ButtonAddGem]) plus.SetActive(own.Level > LevelWithoutShops);
        GridResources.SetActive(shownType == Money);
        GridBuild.SetActive(shownType != Money);
        if (shownType == Money) ShowMoney(player);
        else ShowMaterials(player.DevelopmentData.PackageData);
        if (HeroPower.ValuesOf(player) is { } hero) ShowPower(AttributeMath.ComputeCombatPower(hero), hero.Damage);
    }

    private void ShowMoney(PlayerData player)
    {
        var own = player.UserAttributes;
        TextEnerge.Text = $"{UIHelper.FormatShortNumber(own.Energy)}/{UIHelper.FormatShortNumber(player.RechargeRecords.GetMaxEnergy())}";
        TextGold.Text = UIHelper.FormatShortNumber(own.Gold);
        TextGem.Text = UIHelper.FormatShortNumber(own.Gem);
    }

    private void ShowMaterials(PackageData bag)
    {
        TextBuildA.Text = UIHelper.FormatShortNumber(bag.GetItemCount(ItemIds.Leather));
        TextBuildB.Text = UIHelper.FormatShortNumber(bag.GetItemCount(ItemIds.Iron));
        TextBuildC.Text = UIHelper.FormatShortNumber(bag.GetItemCount(ItemIds.Fabric));
    }

    /// <summary>Shows the combat power. If it has changed, the server is told as well.</summary>
    private void ShowPower(int power, int damage)
    {
        if (power != PowerItem.Power)
            ClientNetworkManager.Instance.SendRequest(EOpCode.RequestUpdateUserPowerCmd, new UpdateUserPowerRequest(power), null);
        PowerItem.Show(power, damage);
    }

    private void OnClickButtonUser() => Window<UserInfoWnd>.OpenAsync();

    private void OnClickButtonEnerge() => Window<StrengthWnd>.OpenAsync();

    private void OnClickButtonGold() => UIHelper.GoToShopGold();

    private void OnClickButtonGem() => UIHelper.GoToShopGem();
}
