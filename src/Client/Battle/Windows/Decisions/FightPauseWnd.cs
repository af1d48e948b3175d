namespace Client;

/// <summary>The pause window: the hero's cards and attributes, the settings, and the way out of the battle.</summary>
public sealed class FightPauseWnd : DecisionWnd
{
    public UIButton ButtonReset = null!, ButtonInfo = null!;

    /// <summary>Buttons for the cards and attributes of the hero whom the player steers.</summary>
    public UIElement Details = null!;

    public override void Init()
    {
        base.Init();
        var traits = LevelTraits.Now;
        // Ends the battle early, which counts as won. A battle that is already decided only shows its end.
        ButtonReset.SetActive(traits.CanEndEarly && GamePveLevel.Instance is { IsResultCertain: false });
        Details.SetActive(traits.IsSteered);
        ButtonInfo.SetActive(traits.IsPve || traits.IsTeam);
    }

    private static void Leave()
    {
        // The hero may have just fallen for the last time: the defeat must not be decided while the connection is restored.
        GameLevel.Instance?.Clear();
        UIHelper.ShowRequestIndicator();
        ClientNetworkManager.ConnectedAction = () =>
        {
            UIHelper.HideRequestIndicator();
            BattleResultWnd.GoHome();
        };
        ClientNetworkManager.LeaveRoom();
    }

    private void OnClickButtonContinue() => Window<FightPauseWnd>.Close();

    private void OnClickButtonSetting() => Window<SettingWnd>.OpenAsync();

    private void OnClickButtonReset() => GamePveLevel.Instance?.FinishEarly();

    private void OnClickButtonInfo() => Window<FightMagicDetailWnd>.OpenAsync();

    private void OnClickButtonAttrib() => Window<AttribDetailWnd>.OpenAsync(window => window.OnInit());

    private void OnClickButtonExit()
    {
        if (LevelTraits.Now.IsIdle) LoadingHelper.LoadLevel(ELevelID.MAIN);
        else Confirm(LevelTraits.Now.LeaveQuestion, Leave);
    }
}
