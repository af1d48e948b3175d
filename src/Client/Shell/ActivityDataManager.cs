namespace Client;

/// <summary>How the player stands in events and daily offers, and which events are open. Windows change the records as they claim things.</summary>
public sealed class ActivityDataManager : Singleton<ActivityDataManager>
{
    private readonly Dictionary<ActivityType, bool> openFlags = [];

    public event Action? ActivityStatesChanged;

    /// <summary>The record of an event has come.</summary>
    public event Action<GameEvent>? EventChanged;

    public ActivityStateList ActivityStates { get; private set; } = new();

    /// <summary>Of all events, empty until they are asked for.</summary>
    public EventRecords Events { get; private set; } = new();

    // The windows of these modes ask for their records themselves.
    public ChallengeMagicData ChallengeMagic { get; set; } = new();

    public NobilityData Nobility { get; set; } = new();

    public IdleBattleData IdleBattle { get; set; } = new();

    /// <summary>Nothing of the last player is left.</summary>
    public void Clear()
    {
        (ActivityStates, Events) = (new(), new());
        (ChallengeMagic, Nobility, IdleBattle) = (new(), new(), new());
    }

    public OrderedDictionary<ActivityType, ActivityStateData> GetActivityStates() => ActivityStates.States;

    /// <summary>None for an event that lies with the activity states.</summary>
    public EventActivityData? RecordOf(GameEvent one) => one.RecordOf?.Invoke(Events);

    public void RequestActivityData()
    {
        UIHelper.ShowRequestIndicator();
        Request(EOpCode.RequestActivityDataCmd, data =>
        {
            ActivityStates = (ActivityStateList)data;
            TellStates();
        }, UIHelper.HideRequestIndicator);
    }

    /// <summary>To the open pages, after something was claimed here.</summary>
    public void TellStates() => ActivityStatesChanged?.Invoke();

    public void Request(GameEvent one) => Request(one.DataCode, data =>
    {
        one.Store(Events, (EventActivityData)data);
        EventChanged?.Invoke(one);
    });

    /// <summary>As of the last <see cref="RefreshOpenFlags"/>.</summary>
    public bool IsActivityOpen(ActivityType activity) => openFlags.GetValueOrDefault(activity);

    /// <summary>Looks at the calendar, whenever the hub opens and with every new day.</summary>
    public void RefreshOpenFlags()
    {
        EventCalendar.Update();
        var now = TimeHelper.ServerDateTime;
        foreach (var activity in Enum.GetValues<ActivityType>())
            openFlags[activity] = ActivityConfigTable.Instance.Get((int)activity)?.IsOpenAt(now) == true;
    }

    /// <summary>Asks anew for all that open pages show from here.</summary>
    public void RequestAll()
    {
        RequestActivityData();
        foreach (var one in GameEvents.All.Where(one => one.IsOpen && one.RecordOf is not null && NamedWindow.IsOpen(one.Window))) Request(one);
    }

    /// <summary>An answer without a record leaves the last one as it is: windows count on it.</summary>
    private static void Request(EOpCode code, Action<object> store, Action? answered = null) =>
        ClientNetworkManager.Instance.SendRequest(code, Protocol.Request(code), (error, reply) =>
        {
            answered?.Invoke();
            // Once the connection is back all of this is asked for again.
            if (error == ClientNetworkManager.Lost) return;
            if (error != "") UIHelper.ShowError(error);
            else if (reply.Get(Protocol.Operations[code].Reply!) is { } data)
            {
                store(data);
                WindowManager.RefreshSoon();
            }
        });
}
