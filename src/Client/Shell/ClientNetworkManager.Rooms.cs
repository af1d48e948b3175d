namespace Client;

// Every battle has a room of its own. Only this player enters it, in offline mode.
public sealed partial class ClientNetworkManager
{
    /// <summary>Creates a room for a stage and enters it.</summary>
    public static void CreateLevelRoom(Action? onJoined, int maxPlayers, int stageId)
    {
        if (LevelStageConfigTable.Instance.Get(stageId) is null) GiveUpRoom();
        else CreateTeamRoom(onJoined, maxPlayers, stageId);
    }

    /// <summary>The same for any stage that has levels, even if the table of stages does not contain it.</summary>
    public static void CreateTeamRoom(Action? onJoined, int maxPlayers, int stageId)
    {
        if (LevelGenConfigTable.Instance.Get(stageId)?.RoomLevelIds is not { Count: > 0 } levelIds)
        {
            GiveUpRoom();
            return;
        }
        UIHelper.ShowRequestIndicator();
        JoinedRoomAction = () =>
        {
            UIHelper.HideRequestIndicator();
            onJoined?.Invoke();
        };
        var options = new RoomOptions
        {
            MaxPlayers = maxPlayers,
            PlayerLifeMilliseconds = 30_000,
            Properties = { [RoomProps.StageId] = stageId, [RoomProps.LevelId] = RandomUtil.PickAny(levelIds) },
        };
        RealtimeClient.CreateRoom(RandomUtil.NewGuidString(), options, NetworkFacade.Lobby);
    }

    /// <summary>Loads the level of the current room.</summary>
    public static void StartRoomLevel()
    {
        var room = NetworkFacade.GetCurrentRoom();
        var level = RoomProps.GetLevelId(room);
        if (LevelSetupConfigTable.Instance.Get(level) is not { } setup || !LevelKinds.Exists((ELevelType)setup.LevelType))
        {
            GiveUpRoom();
            return;
        }
        // A room that is used again still has the result of its last battle.
        RoomProps.SetResult(room, (byte)ELevelResult.None);
        LoadingHelper.LoadLevel(level);
    }

    /// <summary>Leaves the room and connects to the server again. <see cref="ConnectedAction"/> then runs, for example to report the result.</summary>
    public static void LeaveRoom()
    {
        if (NetworkFacade.IsOfflineMode()) NetworkFacade.SetOfflineMode(false);
        // An attempt to connect may be running already, but only the reconnection window repeats it if it fails.
        if (NetworkFacade.IsConnectedAndReady()) RealtimeClient.LeaveRoom();
        else CheckReconnection();
    }

    /// <summary>Tells the player that the battle cannot start, and connects to the server again.</summary>
    private static void GiveUpRoom()
    {
        UIHelper.HideRequestIndicator();
        Tip("net.no_room");
        if (NetworkFacade.IsOfflineMode()) LeaveRoom();
    }
}
