namespace Client;

/// <summary>The level that is being played: its rows, its outcome and what its windows count.</summary>
public static class LevelContext
{
    private const int ChoicesPerLevel = 3;

    public static LevelStageConfig? StageConfig { get; set; }

    public static LevelGenConfig? GenConfig { get; set; }

    public static LevelSetupConfig? SetupConfig { get; set; }

    public static int StageId { get; private set; }

    /// <summary>None in the hub and in small games.</summary>
    public static BattleMode? Mode { get; private set; }

    public static int LevelId { get; private set; }

    public static ELevelResult Result { get; set; }

    /// <summary>Revivals of any kind, and those paid with the revive item.</summary>
    public static int ReviveCount { get; set; }

    public static int ItemReviveCount { get; set; }

    /// <summary>How often the player may still take all offered cards, and have others offered.</summary>
    public static int AllRequiredLeft { get; set; }

    public static int ReselectLeft { get; set; }

    /// <summary>The wave at which an event's run begins.</summary>
    public static int StartWave { get; set; }

    public static List<PlayerData>? TeamPlayers { get; set; }

    public static List<PlayerData>? ArenaAllies { get; set; }

    public static List<PlayerData>? ArenaOpponents { get; set; }

    /// <summary>Takes over what the room says, at the start of every level switch.</summary>
    public static void Init()
    {
        var room = NetworkFacade.GetCurrentRoom();
        Open(RoomProps.GetStageId(room), RoomProps.GetLevelId(room));
    }

    public static void Open(int stageId, int levelId)
    {
        (StageId, LevelId, Mode) = (stageId, levelId, BattleMode.Of(stageId));
        // The title page and the hub are no stages: the long tables of the battle can wait.
        (StageConfig, GenConfig) = stageId == 0 ? default : (LevelStageConfigTable.Instance.Get(stageId), LevelGenConfigTable.Instance.Get(stageId));
        SetupConfig = LevelSetupConfigTable.Instance.Get(levelId);
        (Result, ReviveCount, ItemReviveCount) = (ELevelResult.None, 0, 0);
        (AllRequiredLeft, ReselectLeft) = (ChoicesPerLevel, ChoicesPerLevel);
    }

    /// <summary>Back in the hub nothing of the last battle counts any more.</summary>
    public static void ClearPlayerLists()
    {
        // Whoever changes the account in the middle of a battle is still in its room.
        Open(0, 0);
        (TeamPlayers, ArenaAllies, ArenaOpponents) = (null, null, null);
        StartWave = 0;
    }
}
