namespace Client;

/// <summary>Data of the level that is being played: its table rows, its result and the counters that its windows show.</summary>
public static class LevelContext
{
    /// <summary>How often in a battle the player may take all offered cards at once, and how often he may have others offered.</summary>
    private const int MaxCardHelps = 3;

    /// <summary>Rules and rewards of the stage.</summary>
    public static LevelStageConfig? StageConfig { get; set; }

    /// <summary>Enemies of the stage, and when they appear.</summary>
    public static LevelGenConfig? GenConfig { get; set; }

    /// <summary>Surroundings in which the stage is played: scene, music and weather.</summary>
    public static LevelSetupConfig? SetupConfig { get; set; }

    /// <summary>The stage that is played: its enemies and rewards. 0 in the hub.</summary>
    public static int StageId { get; private set; }

    /// <summary>Null in the hub and in mini-games.</summary>
    public static BattleMode? Mode { get; private set; }

    /// <summary>Id of <see cref="SetupConfig"/>. Many stages share the same surroundings.</summary>
    public static int LevelId { get; private set; }

    public static ELevelResult Result { get; set; }

    /// <summary>Number of revivals in this battle. Those paid for with the revive item are also counted in <see cref="ItemReviveCount"/>.</summary>
    public static int ReviveCount { get; set; }

    /// <summary>Number of revivals that cost a phoenix feather.</summary>
    public static int ItemReviveCount { get; set; }

    /// <summary>How often the player may still take all offered cards at once.</summary>
    public static int AllRequiredLeft { get; set; }

    /// <summary>How often the player may still have other cards offered.</summary>
    public static int ReselectLeft { get; set; }

    /// <summary>Number of waves that the next run of an endless event mode skips.</summary>
    public static int StartWave { get; set; }

    /// <summary>The players of a team battle, chosen by the server. Bots take the other seats.</summary>
    public static List<PlayerData>? TeamPlayers { get; set; }

    /// <summary>For each hero who fights in the arena, a copy of the player with that hero.</summary>
    public static List<PlayerData>? ArenaAllies { get; set; }

    /// <inheritdoc cref="ArenaAllies"/>
    public static List<PlayerData>? ArenaOpponents { get; set; }

    /// <summary>Reads stage and level from the current room. Called at the start of every level switch.</summary>
    public static void Init()
    {
        var room = NetworkFacade.GetCurrentRoom();
        Open(RoomProps.GetStageId(room), RoomProps.GetLevelId(room));
    }

    public static void Open(int stageId, int levelId)
    {
        StageId = stageId;
        LevelId = levelId;
        Mode = BattleMode.Of(stageId);
        // The title page and the hub have no stage. Reading the battle's tables takes long, so it waits until a battle needs them.
        (StageConfig, GenConfig) = stageId == 0 ? default : (LevelStageConfigTable.Instance.Get(stageId), LevelGenConfigTable.Instance.Get(stageId));
        SetupConfig = LevelSetupConfigTable.Instance.Get(levelId);
        Result = ELevelResult.None;
        ReviveCount = 0;
        ItemReviveCount = 0;
        AllRequiredLeft = MaxCardHelps;
        ReselectLeft = MaxCardHelps;
    }

    /// <summary>Forgets the last battle. Called when the hub or the title page opens.</summary>
    public static void ClearPlayerLists()
    {
        // A player who switches accounts in the middle of a battle is still in its room, so the stage is not read from the room here.
        Open(stageId: 0, levelId: 0);
        TeamPlayers = null;
        ArenaAllies = null;
        ArenaOpponents = null;
        StartWave = 0;
    }
}
