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
        Request(EOpCode.RequestOrderCmd, order, (error, reply) =>
        {
            if (error == Refusal.None) Deliver(reply.Get<PurchaseResult>());
            else if (IsDestroyed) return;
            else if (++checks < MaxChecks) Start(Check(order));
            else GiveUp();
        });
    }

    /// <summary>Gives the player what he has bought, even when the window has closed meanwhile.</summary>
    internal static void Deliver(PurchaseResult? result)
    {
        if (result is { Rewards.Count: > 0 }) Window<RewardWnd>.OpenAsync(window => window.BindReward(result.Rewards));
        else if (result?.Status == Protocol.SentByMail) UIHelper.ShowMessageBox(LanguageManager.Instance.GetValue("pay.mailed"), EMessageStyle.OK);
        if (result?.PlayerData is { } player) PlayerManager.Instance.SetPlayerData(player);
        RedPointManager.Instance.Request();
        ActivityDataManager.Instance.RequestAll();
        Window<PaymentWnd>.Close();
    }

    private static void GiveUp()
    {
        Window<PaymentWnd>.Close();
        UIHelper.ShowMessageBox(LanguageManager.Instance.GetValue("pay.late"), EMessageStyle.OK);
    }
}
