namespace Client;

/// <summary>Connects the game with the channel on which it is sold: accounts, purchases and videos.</summary>
public sealed class SDKManager : Singleton<SDKManager>, IChannelListener
{
    private const string StorePage = "fivefold", ServerId = "1", ServerName = "Fivefold", NoVip = "0";

    private ChannelLogin? login;

    public void Init()
    {
        ChannelSdk.Listener = this;
        ChannelSdk.Initialise();
    }

    public void Login() => ChannelSdk.LogIn();

    /// <summary>Id of the player's account at the channel; empty before the login.</summary>
    public string GetUid() => login?.UserId ?? "";

    public string GetToken() => login?.Token ?? "";

    public int GetChannelCode() => Protocol.Channel;

    /// <summary>Starts a payment. A window blocks the game until it has ended.</summary>
    public void Pay(string productId, string orderId) => Window<PaymentWnd>.OpenAsync(() => ChannelSdk.Pay(productId, orderId));

    public void ShowRewardedVideo() => ChannelSdk.ShowRewardedVideo();

    public void OpenStorePage(string page) => ChannelSdk.OpenStorePage(page);

    /// <summary>Reports the player's name and level to the channel.</summary>
    public void SubmitRoleInfo()
    {
        var player = PlayerManager.Instance.PlayerData;
        var attributes = player.UserAttributes;
        ChannelSdk.ReportRole(new ChannelRole(ServerId, $"{player.UserId}", GetUid(), $"{attributes.Level}", NoVip, attributes.Name, ServerName));
    }

    /// <summary>Returns to the title page, where the player can choose another account. The channel itself needs no logout.</summary>
    public void SwitchAccount() => OnLogoutSuccess();

    /// <summary>Asks whether to quit the game.</summary>
    public void OnBackKey() => Confirm("shell.leave", Device.Quit);

    public void OnInitSuccess() => LogHelper.Log("The channel is ready.");

    public void OnInitFailed() => LogHelper.LogError("The channel is not available.");

    public void OnLoginSuccess(ChannelLogin login)
    {
        this.login = login;
        // Restarts the time limit of the indicator: the channel has answered, and now the server is asked.
        UIHelper.HideRequestIndicator();
        UIHelper.ShowRequestIndicator();
        var request = new LoginRequest(login.UserId, login.Token, GetChannelCode(), Protocol.ClientStamp);
        ClientNetworkManager.Instance.SendRequest(EOpCode.RequestLoginCmd, request, OnLoginReply);
    }

    /// <summary>Shows why the login has failed. If the player has cancelled it himself, a short tip is enough.</summary>
    public void OnLoginFailed(string error)
    {
        UIHelper.HideRequestIndicator();
        if (error == ProfileChooser.Cancelled) Tip(error);
        else UIHelper.ShowError(error);
    }

    public void OnSwitchAccountSuccess(ChannelLogin login) => OnLoginSuccess(login);

    public void OnLogoutSuccess()
    {
        login = null;
        LoadingHelper.LoadLevel(ELevelID.LOGIN);
    }

    public void OnPaySuccess(string productId, string orderId)
    {
        if (!PlayerManager.Instance.HasPlayer)
        {
            // The game has returned to the title page during the payment, where nobody can collect the order.
            PaymentWnd.GiveUp();
            return;
        }
        var order = new OrderRequest(productId, GetUid(), GetChannelCode(), orderId, Extra: "");
        if (Window<PaymentWnd>.Instance is { } waiting) waiting.Success(order);
        else Window<PaymentWnd>.OpenAsync(window => window.Success(order));
    }

    public void OnPayFailed(string error)
    {
        Window<PaymentWnd>.Close();
        Tip("pay.failed");
    }

    public void OnRewardArrived() => AdManager.Instance.OnRewardArrived();

    public void OnAdClosed() => AdManager.Instance.OnAdClosed();

    public void OnVideoError() => AdManager.Instance.OnVideoError();

    /// <summary>Does nothing: <see cref="OnAdClosed"/> follows and lets the game go on.</summary>
    public void OnVideoSkipped() { }

    private void OnLoginReply(string error, ResponseMessage reply)
    {
        UIHelper.HideRequestIndicator();
        if (error != Refusal.None || reply.Get<PlayerData>() is not { } player)
        {
            var reason = error == Refusal.None ? Refusal.Login : error;
            // Where an update of the game may help, the error leads to its store page.
            UIHelper.ShowError(reason, reason == ClientNetworkManager.Lost || Refusal.IsLocal(reason) ? null : () => OpenStorePage(StorePage));
            return;
        }
        PlayerManager.Instance.SetPlayerData(player);
        PromptFlags.Init();
        if (player.PveRecords.Stages.ContainsKey(StageIds.FirstStage) || !PromptFlags.IsOpeningSceneUnseen)
        {
            LoadingHelper.LoadLevel(ELevelID.MAIN);
        }
        else
        {
            PromptFlags.MarkOpeningSceneSeen();
            Window<OpenSceneWnd>.OpenAsync();
        }
        // The answer waits until the hub is open.
        ClientNetworkManager.Instance.Changes.RecoverAnswer();
        SubmitRoleInfo();
    }
}
