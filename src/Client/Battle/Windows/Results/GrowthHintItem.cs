namespace Client;

/// <summary>A row for a <see cref="GrowthHint"/>, with the combat power that it brings. Its arrow leads to the page where the player can follow it.</summary>
public sealed class GrowthHintItem : UIView
{
    public UIImage ImageIcon = null!;
    public UIText TextName = null!, TextDesc = null!, TextGain = null!;

    private Action go = null!;

    public void Bind(GrowthHint hint)
    {
        go = hint.Go;
        ImageIcon.Picture = hint.Icon;
        var texts = LanguageManager.Instance;
        TextName.Text = texts.GetValue($"grow.{hint.Name}");
        TextDesc.Text = texts.GetValue($"grow.{hint.Name}.d");
        TextGain.SetActive(hint.Gain > 0);
        TextGain.Text = $"+{UIHelper.FormatNumber(hint.Gain)}";
    }

    private void OnClickButtonGo()
    {
        MainLevel.HubReturnAction = go;
        LoadingHelper.LoadLevel(ELevelID.MAIN);
    }
}
