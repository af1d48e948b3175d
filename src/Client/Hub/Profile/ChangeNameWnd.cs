namespace Client;

/// <summary>Lets the player change his name. The first change is free, later ones have a price.</summary>
public sealed class ChangeNameWnd : WindowComponent
{
    public UIInput InputFieldName = null!;
    public UIText TextCount = null!;
    public UIButton ButtonFree = null!, ButtonBuy = null!;
    public RewardItem PriceItem = null!;
    public UIImage ImageHero = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    /// <summary>Price of the change; null for the first one.</summary>
    private static GoodsEntry? Cost => Player.UserAttributes.RenameCount > 0 ? GameConstants.RenameCost : null;

    public override void Init()
    {
        base.Init();
        ImageHero.Load(GetFigure("show", Player.UserAttributes.HeroId));
        ShowCount();
        InputFieldName.Focus();
    }

    /// <summary>Shows the price. After a lost connection the name may turn out to be changed already, and the next change is no longer free.</summary>
    public override void OnRefresh()
    {
        if (Cost is { } cost)
        {
            PriceItem.Reward = new Reward(cost);
            PriceItem.CountReal = cost.Number;
        }
        PriceItem.SetActive(Cost is not null);
        ButtonBuy.SetActive(Cost is not null);
        ButtonFree.SetActive(Cost is null);
    }

    private void ShowCount() => TextCount.Text = $"{InputFieldName.Text.Length}/{NameRules.MaxLength}";

    private void OnClickButtonConfirm()
    {
        var name = InputFieldName.Text.Trim();
        if (name == "")
        {
            InputFieldName.Focus();
            return;
        }
        if (Cost is { } cost && ResourceRules.CheckAfford(Player, [cost]) != Refusal.None)
        {
            Window<ItemAccessWnd>.OpenAsync(access => access.Bind(new Reward(cost)));
            return;
        }
        if (NameRules.Shorten(name) is var shorter && shorter != name)
        {
            // The player can confirm the shortened name, or type another one.
            InputFieldName.Text = shorter;
            ShowReason("name.short");
            return;
        }
        if (NameRules.HasBlockedWord(name))
        {
            InputFieldName.Text = "";
            ShowReason("name.blocked");
            return;
        }
        ChangePlayer(EOpCode.RequestRenameCmd, new RenameRequest(name), player => NameRules.Rename(player, name), OnClickButtonClose, refused: Refuse);
    }

    private void Refuse(string error)
    {
        // If the name is taken, a short message is enough: the player can try another one.
        if (error == Refusal.NameUsed) ShowReason(error);
        else UIHelper.ShowError(error);
    }

    /// <summary>Shows a message, and lets the player type another name at once.</summary>
    private void ShowReason(string key)
    {
        Tip(key);
        if (!IsDestroyed) InputFieldName.Focus();
    }
}
