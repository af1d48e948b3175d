namespace Client;

/// <summary>Starts battles, or gives their rewards without a fight.</summary>
public static class BattleEntry
{
    /// <summary>Whether the player can pay. If not, he is shown where to get what is missing.</summary>
    public static bool CheckCost(GoodsEntry? cost) => cost is null || UIHelper.CanPay([cost]);

    /// <summary>Whether the player has a card with which he can skip battles. If not, the window opens that offers one.</summary>
    public static bool CheckCard()
    {
        if (PlayerManager.Instance.PlayerData.RechargeRecords.CanSweep) return true;
        Window<VIPCardWnd>.OpenAsync();
        return false;
    }

    /// <summary>Gives the player the rewards of a stage without a fight, if he has a card for that and can pay the price.</summary>
    /// <param name="stageId">A stage that the player is able to win.</param>
    /// <param name="attempts">Attempts of the stage's mode; null where the stage has a price instead.</param>
    public static void Sweep(int stageId, ActivityStateData? attempts)
    {
        // The card comes first: nobody should buy energy for a sweep that he cannot make.
        if (!CheckCard()) return;
        if (attempts is null && !UIHelper.CanPay(BattleRules.PriceOfSweep(LevelStageConfigTable.Instance.Get(stageId)!))) return;
        UIHelper.ChangePlayer<List<Reward>>(
            EOpCode.RequestSweepCmd, new SweepRequest(stageId, BattleMode.Of(stageId)!.SweepType), (player, rewards) =>
            {
                if (BattleRules.DoSweep(player, stageId, attempts) is not Refusal.None and var refusal) return refusal;
                return ResourceRules.ApplyRewards(player, rewards);
            }, UIHelper.ShowRewards);
    }

    /// <summary>Disconnects from the server, and opens the stage in a room without other players.</summary>
    public static void Start(int stageId)
    {
        // Until the room is there, another tap would pay for a second battle.
        UIHelper.ShowRequestIndicator();
        ClientNetworkManager.ModeSwitchedAction = () => ClientNetworkManager.CreateLevelRoom(ClientNetworkManager.StartRoomLevel, maxPlayers: 1, stageId);
        ClientNetworkManager.SetOffline(true);
    }
}
