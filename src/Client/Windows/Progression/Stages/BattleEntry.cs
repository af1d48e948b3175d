namespace Client;

/// <summary>The way into a battle that the player fights alone.</summary>
public static class BattleEntry
{
    /// <summary>Whether the player can pay. When he cannot, he is shown where to find what is missing.</summary>
    public static bool CheckCost(GoodsEntry? cost) => cost is null || UIHelper.CanPay([cost]);

    /// <summary>Leaves the server for a room of the player's own and opens the stage in it.</summary>
    public static void Start(int stageId)
    {
        ClientNetworkManager.ModeSwitchedAction = () => ClientNetworkManager.CreateLevelRoom(ClientNetworkManager.StartRoomLevel, 1, stageId);
        ClientNetworkManager.SetOffline(true);
    }
}
