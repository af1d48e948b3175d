namespace Client;

/// <summary>
/// Holds the player's records of events and daily offers, and which events are open. Windows change the records when the player claims something.
/// </summary>
public sealed class ActivityDataManager : Singleton<ActivityDataManager>
{
    private readonly Dictionary<ActivityType, bool> openFlags = [];

    public event Action? ActivityStatesChanged;

    /// <summary>Raised when the server has sent the record of an event.</summary>
    public event Action<GameEvent>? EventChanged;

    public ActivityStateList ActivityStates { get; private set; } = new();

    /// <summary>Records of all events, empty until they are requested.</summary>
    public EventRecords Events { get; private set; } = new();

    // The following records are requested by the windows of their modes.
    public ChallengeMagicData ChallengeMagic { get; set; } = new();

    public NobilityData Nobility { get; set; } = new();

    public IdleBattleData IdleBattle { get; set; } = new();

    /// <summary>Forgets the last player.</summary>
    public void Clear()
    {
        ActivityStates = new();
        Events = new();
        ChallengeMagic = new();
        Nobility = new();
        IdleBattle = new();
    }

    public OrderedDictionary<ActivityType, ActivityStateData> GetActivityStates() => ActivityStates.States;

    /// <summary>Returns the record of an event, or null if its data is part of <see cref="ActivityStates"/>.</summary>
    public EventActivityData? RecordOf(GameEvent gameEvent) => gameEvent.RecordOf?.Invoke(Events);

    public void RequestActivityData()
    {
        UIHelper.ShowRequestIndicator();
        Request(EOpCode.RequestActivityDataCmd, data =>
        {
            var states = (ActivityStateList)data;
            states.ReuseStatesOf(ActivityStates);
            ActivityStates = states;
            NotifyStatesChanged();
        }, UIHelper.EndQuery);
    }

    /// <summary>Notifies the open pages of new states, for example after something was claimed on one of them.</summary>
    public void NotifyStatesChanged() => ActivityStatesChanged?.Invoke();

    public void Request(GameEvent gameEvent) => Request(gameEvent.DataCode, data =>
    {
        // Copied into the existing record, because a change that waits for its answer already refers to that one.
        RecordOf(gameEvent)!.CopyFrom((EventActivityData)data);
        EventChanged?.Invoke(gameEvent);
    });

    /// <summary>Whether an activity was open at the last call of <see cref="RefreshOpenFlags"/>.</summary>
    public bool IsActivityOpen(ActivityType activity) => openFlags.GetValueOrDefault(activity);

    /// <summary>Updates which activities are open. Called when the hub opens and when a new day begins.</summary>
    public void RefreshOpenFlags()
    {
        EventCalendar.Update();
        var now = TimeHelper.ServerDateTime;
        foreach (var activity in Enum.GetValues<ActivityType>())
            openFlags[activity] = ActivityConfigTable.Instance.Get((int)activity)?.IsOpenAt(now) == true;
    }

    /// <summary>Requests the activity states, and the records of all events whose windows are open.</summary>
    public void RequestAll()
    {
        RequestActivityData();
        foreach (var gameEvent in GameEvents.All)
        {
            if (gameEvent is { IsOpen: true, RecordOf: not null } && NamedWindow.IsOpen(gameEvent.Window)) Request(gameEvent);
        }
    }

    /// <summary>Requests a record. If the answer contains none, the last record stays, because windows rely on having one.</summary>
    private static void Request(EOpCode code, Action<object> store, Action? answered = null) =>
        ClientNetworkManager.Instance.SendRequest(code, Protocol.Request(code), (error, reply) =>
        {
            answered?.Invoke();
            if (error != Refusal.None) UIHelper.ShowError(error);
            else if (reply.Get(Protocol.Operations[code].Reply!) is { } data)
            {
                store(data);
                WindowManager.RefreshSoon();
            }
        });
}
