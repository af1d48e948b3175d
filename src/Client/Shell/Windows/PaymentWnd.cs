namespace Client;

/// <summary>Waits for a payment, and then for the server to deliver what was bought.</summary>
public sealed class PaymentWnd : WaitingWnd
{
    /// <summary>Number of times that the server is asked for the delivery.</summary>
    private const int MaxChecks = 6;

    /// <summary>Seconds before each of these checks, and seconds until the window gives up in any case.</summary>
    private const float CheckInterval = 2, MaxWait = 30;

    private int checks;

    public override void Init()
    {
        base.Init();
        Say("pay.paying");
    }

    /// <summary>Called when the payment has succeeded: asks the server until it delivers, or gives up.</summary>
    public void Success(OrderRequest order)
    {
        Say("pay.checking");
        Start(EndLate());
        Start(Check(order));
    }

    private static IEnumerator<WaitFor?> EndLate()
    {
        yield return WaitFor.RealSeconds(MaxWait);
        GiveUp();
    }

    private IEnumerator<WaitFor?> Check(OrderRequest order)
    {
        yield return WaitFor.RealSeconds(CheckInterval);
        Deliver(order, refused: _ =>
        {
            if (IsDestroyed) return;
            if (++checks < MaxChecks) Start(Check(order));
            else GiveUp();
        });
    }

    /// <summary>Asks the server for what the player has ordered, and gives it to him, even when the window has closed meanwhile.</summary>
    /// <param name="order">The order, which is free or was paid for.</param>
    /// <param name="refused">Called after a refusal, instead of showing an error.</param>
    internal static void Deliver(OrderRequest order, Action<string>? refused = null) =>
        ChangePlayer<PurchaseResult>(EOpCode.RequestOrderCmd, order, static (player, result) =>
        {
            // The answer contains the whole player. If it was lost at first, the player has been loaded again since then, and this rule gets only a copy.
            if (player == Player && result.PlayerData is { } delivered) PlayerManager.Instance.SetPlayerData(delivered);
            return Refusal.None;
        }, static result =>
        {
            if (result.Rewards.Count > 0) Window<RewardWnd>.OpenAsync(window => window.BindReward(result.Rewards));
            else if (result.Status == Protocol.SentByMail) UIHelper.ShowMessageBox(LanguageManager.Instance.GetValue("pay.mailed"), EMessageStyle.OK);
            ActivityDataManager.Instance.RequestAll();
            Window<PaymentWnd>.Close();
        }, refused);

    /// <summary>Tells the player that his purchase will come by mail.</summary>
    internal static void GiveUp()
    {
        Window<PaymentWnd>.Close();
        UIHelper.ShowMessageBox(LanguageManager.Instance.GetValue("pay.late"), EMessageStyle.OK);
    }
}
