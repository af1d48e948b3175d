namespace Client;

// Every battle is fought in a room of its own, which only this player enters, in offline mode.
public sealed partial class ClientNetworkManager
{
    /// <summary>Makes the room of a stage and enters it.</summary>
    public static void CreateLevelRoom(Action? onJoined, int maxPlayers, int stageId)
    {
        if (LevelStageConfigTable.Instance.Get(stageId) is null) GiveUpRoom();
        else CreateTeamRoom(onJoined, maxPlayers, stageId);
    }

    /// <summary>The same for the modes of two teams, which are no stages.</summary>
    public static void CreateTeamRoom(Action? onJoined, int maxPlayers, int stageId)
    {
        if (LevelGenConfigTable.Instance.Get(stageId)?.RoomLevelIds is not { Count: > 0 } places)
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
            Properties = { [RoomProps.StageId] = stageId, [RoomProps.LevelId] = RandomUtil.Any(places) },
        };
        RealtimeClient.CreateRoom(RandomUtil.NewGuidString(), options, NetworkFacade.Lobby);
    }

    /// <summary>Begins the battle of the room.</summary>
    public static void StartRoomLevel()
    {
        var room = NetworkFacade.GetCurrentRoom();
        var level = RoomProps.GetLevelId(room);
        if (LevelSetupConfigTable.Instance.Get(level) is not { } setup || !LevelKinds.Exists((ELevelType)setup.LevelType))
        {
            GiveUpRoom();
            return;
        }
        // The last outcome, where the room is used again.
        RoomProps.SetResult(room, 0);
        LoadingHelper.LoadLevel(level);
    }

    /// <summary>The battle is over: back to the server, where <see cref="ConnectedAction"/> waits to report it.</summary>
    public static void LeaveRoom()
    {
        if (NetworkFacade.IsOfflineMode()) NetworkFacade.SetOfflineMode(false);
        if (NetworkFacade.IsDisconnected()) CheckReconnection();
        else RealtimeClient.LeaveRoom();
    }

    /// <summary>There will be no battle, and nothing to wait for offline.</summary>
    private static void GiveUpRoom()
    {
        UIHelper.HideRequestIndicator();
        Tip("net.no_room");
        if (NetworkFacade.IsOfflineMode()) LeaveRoom();
    }
}
