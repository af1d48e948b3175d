namespace Client;

/// <summary>How the player stands in events and daily offers, and which events are open. Windows change the records as they claim things.</summary>
public sealed class ActivityDataManager : Singleton<ActivityDataManager>
{
    private readonly Dictionary<ActivityType, bool> openFlags = [];

    public event Action? ActivityStatesChanged, SummerJubileeChanged, HalloweenChanged, ChristmasChanged, ValentinesDayChanged;

    public event Action? SpringDayChanged, NewYearChanged, AnniversaryChanged, SpringFestivalChanged;

    public ActivityStateList ActivityStates { get; private set; } = new();

    public SummerJubileeActivityData SummerJubileeData { get; private set; } = new();

    public HalloweenActivityData HalloweenData { get; private set; } = new();

    public SpringFestivalActivityData SpringFestivalData { get; private set; } = new();

    public ChristmasActivityData ChristmasData { get; private set; } = new();

    public ValentinesDayActivityData ValentinesDayData { get; private set; } = new();

    public SpringDayActivityData SpringDayData { get; private set; } = new();

    public NewYearActivityData NewYearData { get; private set; } = new();

    public AnniversaryActivityData AnniversaryData { get; private set; } = new();

    // The windows of these modes ask for their records themselves.
    public ChallengeMagicData ChallengeMagic { get; set; } = new();

    public NobilityData Nobility { get; set; } = new();

    public IdleBattleData IdleBattle { get; set; } = new();

    public OrderedDictionary<ActivityType, ActivityStateData> GetActivityStates() => ActivityStates.States;

    public void RequestActivityData()
    {
        UIHelper.ShowRequestIndicator();
        Request<ActivityStateList>(
            EOpCode.RequestActivityDataCmd, new ActivityDataRequest(), data => ActivityStates = data, () => ActivityStatesChanged);
    }

    public void RequestSpringFestivalData() => Request<SpringFestivalActivityData>(
        EOpCode.RequestSpringFestivalDataCmd, new SpringFestivalDataRequest(), data => SpringFestivalData = data, () => SpringFestivalChanged);

    public void RequestSummerJubileeData() => Request<SummerJubileeActivityData>(
        EOpCode.RequestSummerJubileeDataCmd, new SummerJubileeDataRequest(), data => SummerJubileeData = data, () => SummerJubileeChanged);

    public void RequestSpringDayData() => Request<SpringDayActivityData>(
        EOpCode.RequestSpringDayDataCmd, new SpringDayDataRequest(), data => SpringDayData = data, () => SpringDayChanged);

    public void RequestChristmasData() => Request<ChristmasActivityData>(
        EOpCode.RequestChristmasDataCmd, new ChristmasDataRequest(), data => ChristmasData = data, () => ChristmasChanged);

    public void RequestNewYearData() => Request<NewYearActivityData>(
        EOpCode.RequestNewYearDataCmd, new NewYearDataRequest(), data => NewYearData = data, () => NewYearChanged);

    public void RequestAnniversaryData() => Request<AnniversaryActivityData>(
        EOpCode.RequestAnniversaryDataCmd, new EventDataRequest(), data => AnniversaryData = data, () => AnniversaryChanged);

    public void RequestHalloweenData() => Request<HalloweenActivityData>(
        EOpCode.RequestHalloweenDataCmd, new HalloweenDataRequest(), data => HalloweenData = data, () => HalloweenChanged);

    public void RequestValentinesDayData() => Request<ValentinesDayActivityData>(
        EOpCode.RequestValentinesDayDataCmd, new EventDataRequest(), data => ValentinesDayData = data, () => ValentinesDayChanged);

    /// <summary>As of the last <see cref="RefreshOpenFlags"/>.</summary>
    public bool IsActivityOpen(ActivityType activity) => openFlags.GetValueOrDefault(activity);

    /// <summary>Looks at the calendar: whenever the hub opens.</summary>
    public void RefreshOpenFlags()
    {
        EventCalendar.Update();
        var now = TimeHelper.ServerDateTime;
        foreach (var activity in Enum.GetValues<ActivityType>())
            openFlags[activity] = ActivityConfigTable.Instance.Get((int)activity)?.IsOpenAt(now) == true;
    }

    /// <summary>An answer without a record leaves the last one as it is: windows count on it.</summary>
    private static void Request<T>(EOpCode code, RequestMessage request, Action<T> store, Func<Action?> listeners) where T : class =>
        ClientNetworkManager.Instance.SendRequest(code, request, (error, reply) =>
        {
            UIHelper.HideRequestIndicator();
            if (error != "") UIHelper.ShowError(error);
            if (error != "" || reply.Get<T>() is not { } data) return;
            store(data);
            listeners()?.Invoke();
        });
}
