namespace Server;

/// <summary>Everything that the server stores about a player.</summary>
[ProtoContract]
internal sealed class Account
{
    /// <summary>Name on the title page. It stays when the player is renamed in the game.</summary>
    [ProtoMember(1)] public string ProfileName { get; set; } = "";

    /// <summary>The part of the data of which the client has a copy.</summary>
    [ProtoMember(2)] public PlayerData Player { get; set; } = new();

    [ProtoMember(3)] public ActivityStateList Activities { get; set; } = new();

    [ProtoMember(4)] public TaskListData DailyTasks { get; set; } = new();

    [ProtoMember(5)] public TaskListData WeekTasks { get; set; } = new();

    [ProtoMember(6)] public SevenTaskData SevenTasks { get; set; } = new();

    [ProtoMember(7)] public AchievementData Achievements { get; set; } = new();

    /// <summary>Counts for tasks: of today, of this week and since the first login.</summary>
    [ProtoMember(8)] public TaskCounts Today { get; set; } = new();

    [ProtoMember(9)] public TaskCounts ThisWeek { get; set; } = new();

    [ProtoMember(10)] public TaskCounts AllTime { get; set; } = new();

    [ProtoMember(11)] public ChallengeMagicData Tower { get; set; } = new();

    [ProtoMember(12)] public PeakArenaData Arena { get; set; } = new();

    [ProtoMember(13)] public IdleBattleData IdleBattle { get; set; } = new();

    /// <summary>For each mode the battle that was paid for but not finished yet: its stage, or 0 for any stage of the mode.</summary>
    [ProtoMember(14)] public OrderedDictionary<ActivityType, int> PaidAttempts { get; set; } = [];

    /// <summary>
    /// Whether a quick idle reward was paid for but not collected yet. Only accounts of earlier versions have this: now the state of the activity says so.
    /// </summary>
    [ProtoMember(15)] public bool IsQuickIdleRewardPaid { get; set; }

    [ProtoMember(16)] public ShopItemListData Bought { get; set; } = new();

    [ProtoMember(17)] public PassData Pass { get; set; } = new();

    [ProtoMember(18)] public NobilityData Nobility { get; set; } = new();

    [ProtoMember(19)] public List<string> GiftCodes { get; set; } = [];

    [ProtoMember(20)] public EventRecords Events { get; set; } = new();

    [ProtoMember(21)] public MailBox Mail { get; set; } = new();

    [ProtoMember(22)] public int LastMailId { get; set; }

    /// <summary>Id of the newest mail that the player has seen in the list.</summary>
    [ProtoMember(23)] public int LastListedMailId { get; set; }

    [ProtoMember(24)] public LeaguePlace League { get; set; } = new();

    /// <summary>The player's own scores. Those of the rivals are calculated when a ranking is shown.</summary>
    [ProtoMember(25)] public OrderedDictionary<RankType, OwnScore> Scores { get; set; } = [];

    /// <summary>Day, week, ranking week and month of the player's last update, as <see cref="Rollover"/> counts them.</summary>
    [ProtoMember(26)] public int Day { get; set; }

    [ProtoMember(27)] public int Week { get; set; }

    [ProtoMember(28)] public int RankWeek { get; set; }

    [ProtoMember(29)] public int Month { get; set; }

    /// <summary>The last day on which the player paid real money.</summary>
    [ProtoMember(30)] public int LastPaidDay { get; set; }

    /// <summary>
    /// The answer to the last change that the client has made. If it is lost with the connection or with the server, the client repeats the request and gets this
    /// answer.
    /// </summary>
    [ProtoMember(31)] public StoredAnswer? LastAnswer { get; set; }

    /// <summary>The month for which the present pass was started, as <see cref="Rollover"/> counts it.</summary>
    [ProtoMember(32)] public int PassMonth { get; set; }

    public int Id => Player.UserId;

    /// <summary>The state of an activity. It is created when it is first used.</summary>
    public ActivityStateData this[ActivityType activity]
    {
        get
        {
            if (Activities.States.TryGetValue(activity, out var state)) return state;
            return Activities.States[activity] = new ActivityStateData { Id = activity };
        }
    }

    /// <summary>Runs by itself when an account is read that an earlier version has stored.</summary>
    [ProtoAfterDeserialization]
    public void ConvertPayment()
    {
        if (!IsQuickIdleRewardPaid) return;
        IsQuickIdleRewardPaid = false;
        this[ActivityType.DailyQuickHookReward].State = ActivityState.Finished;
    }

    /// <summary>Adds to the counts of today, this week and all time.</summary>
    public void Count(TaskConditionType condition, long number = 1)
    {
        if (number <= 0) return;
        Today.Add(condition, number);
        ThisWeek.Add(condition, number);
        AllTime.Add(condition, number);
    }
}

/// <summary>The answer to a request that must not be carried out twice.</summary>
[ProtoContract]
internal sealed class StoredAnswer
{
    /// <summary>The number that the client has given to the request.</summary>
    [ProtoMember(1)] public int Number { get; set; }

    /// <summary>The record in the answer; null if it has none.</summary>
    [ProtoMember(2)] public byte[]? Body { get; set; }
}

/// <summary>How often the player has done things that tasks ask for.</summary>
[ProtoContract]
internal sealed class TaskCounts
{
    [ProtoMember(1)] public OrderedDictionary<int, long> Numbers { get; set; } = [];

    /// <summary>Number of purchases by row of the shop table.</summary>
    [ProtoMember(2)] public OrderedDictionary<int, long> ShopRows { get; set; } = [];

    public long this[TaskConditionType condition] => Numbers.GetValueOrDefault((int)condition);

    public void Add(TaskConditionType condition, long number) => Numbers[(int)condition] = this[condition] + number;

    public void Clear()
    {
        Numbers.Clear();
        ShopRows.Clear();
    }
}

[ProtoContract]
internal sealed class OwnScore
{
    [ProtoMember(1)] public long Score { get; set; }

    /// <summary>Seconds, in rankings that also show a time.</summary>
    [ProtoMember(2)] public int Time { get; set; }

    /// <summary>Score at the end of last week, on which the scores of the rivals are based.</summary>
    [ProtoMember(3)] public long LastWeekScore { get; set; }

    /// <summary>Score at the end of the week before last week.</summary>
    [ProtoMember(4)] public long EarlierScore { get; set; }
}

/// <summary>The player's league.</summary>
[ProtoContract]
internal sealed class LeaguePlace
{
    [ProtoMember(1)] public RankLevelType RankLevel { get; set; }

    /// <summary>The league before the changes that are still to be shown to the player.</summary>
    [ProtoMember(2)] public RankLevelType LastRankLevel { get; set; }

    /// <summary>Whether the player has not been shown yet that he is in another league.</summary>
    [ProtoMember(3)] public bool ChangePoint { get; set; }
}
