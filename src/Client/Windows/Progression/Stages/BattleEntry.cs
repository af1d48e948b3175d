namespace Client;

/// <summary>The way into a battle that the player fights alone.</summary>
public static class BattleEntry
{
    /// <summary>Whether the player can pay. When he cannot, he is shown where to find what is missing.</summary>
    public static bool CheckCost(GoodsEntry? cost) => cost is null || UIHelper.CanPay([cost]);

    /// <summary>Whether the player has a card with which battles are swept. Who has none is shown one.</summary>
    public static bool CheckCard()
    {
        if (PlayerManager.Instance.PlayerData.RechargeRecords.CanSweep) return true;
        Window<VIPCardWnd>.OpenAsync();
        return false;
    }

    /// <summary>Has what a stage gives without another fight.</summary>
    /// <param name="stageId">One that the player can win.</param>
    /// <param name="attempts">Of its mode; none where the stage has a price.</param>
    public static void Sweep(int stageId, ActivityStateData? attempts)
    {
        if (!CheckCard()) return;
        UIHelper.Ask(EOpCode.RequestSweepCmd, new SweepRequest(stageId, BattleMode.Of(stageId)!.Sweep), reply =>
        {
            UIHelper.Follow(BattleRules.DoSweep(PlayerManager.Instance.PlayerData, stageId, attempts));
            UIHelper.TakeRewards(reply.Get<List<Reward>>() ?? []);
        });
    }

    /// <summary>Leaves the server for a room of the player's own and opens the stage in it.</summary>
    public static void Start(int stageId)
    {
        ClientNetworkManager.ModeSwitchedAction = () => ClientNetworkManager.CreateLevelRoom(ClientNetworkManager.StartRoomLevel, 1, stageId);
        ClientNetworkManager.SetOffline(true);
    }
}
