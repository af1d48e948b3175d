namespace Client;

/// <summary>A way to grow stronger, with the power that it brings; the arrow leads there.</summary>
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
        (TextName.Text, TextDesc.Text) = (texts.GetValue($"grow.{hint.Name}"), texts.GetValue($"grow.{hint.Name}.d"));
        TextGain.SetActive(hint.Gain > 0);
        TextGain.Text = $"+{UIHelper.FormatNumber(hint.Gain)}";
    }

    private void OnClickButtonGo()
    {
        MainLevel.HubReturnAction = go;
        LoadingHelper.LoadLevel(ELevelID.MAIN);
    }
}
