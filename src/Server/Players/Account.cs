namespace Server;

/// <summary>Everything that the server keeps about a player.</summary>
[ProtoContract]
internal sealed class Account
{
    /// <summary>On the title page. It stays when the player takes another name in the game.</summary>
    [ProtoMember(1)] public string ProfileName { get; set; } = "";

    /// <summary>What the client has a copy of.</summary>
    [ProtoMember(2)] public PlayerData Player { get; set; } = new();

    [ProtoMember(3)] public ActivityStateList Activities { get; set; } = new();

    [ProtoMember(4)] public TaskListData DailyTasks { get; set; } = new();

    [ProtoMember(5)] public TaskListData WeekTasks { get; set; } = new();

    [ProtoMember(6)] public SevenTaskData SevenTasks { get; set; } = new();

    [ProtoMember(7)] public AchievementData Achievements { get; set; } = new();

    /// <summary>What tasks have counted today, this week and ever.</summary>
    [ProtoMember(8)] public TaskCounts Today { get; set; } = new();

    [ProtoMember(9)] public TaskCounts ThisWeek { get; set; } = new();

    [ProtoMember(10)] public TaskCounts Ever { get; set; } = new();

    [ProtoMember(11)] public ChallengeMagicData Tower { get; set; } = new();

    [ProtoMember(12)] public PeakArenaData Arena { get; set; } = new();

    [ProtoMember(13)] public IdleBattleData IdleBattle { get; set; } = new();

    /// <summary>Battles that were paid for and not fought yet: their stage, or 0 for any stage of the mode.</summary>
    [ProtoMember(14)] public OrderedDictionary<ActivityType, int> BattleCredits { get; set; } = [];

    /// <summary>A quick idle reward was paid for and not fetched yet.</summary>
    [ProtoMember(15)] public bool HasQuickIdleCredit { get; set; }

    [ProtoMember(16)] public ShopItemListData Bought { get; set; } = new();

    [ProtoMember(17)] public PassData Pass { get; set; } = new();

    [ProtoMember(18)] public NobilityData Nobility { get; set; } = new();

    [ProtoMember(19)] public List<string> GiftCodes { get; set; } = [];

    [ProtoMember(20)] public EventRecords Events { get; set; } = new();

    [ProtoMember(21)] public MailBox Mail { get; set; } = new();

    [ProtoMember(22)] public int LastMailId { get; set; }

    /// <summary>The newest mail that the player has seen in the list.</summary>
    [ProtoMember(23)] public int LastListedMailId { get; set; }

    [ProtoMember(24)] public LeaguePlace League { get; set; } = new();

    /// <summary>The player's own scores. Places are found against the rivals.</summary>
    [ProtoMember(25)] public OrderedDictionary<RankType, OwnScore> Scores { get; set; } = [];

    /// <summary>Days since 1970, in the game's calendar; like the next three it tells what has begun since.</summary>
    [ProtoMember(26)] public int Day { get; set; }

    [ProtoMember(27)] public int Week { get; set; }

    [ProtoMember(28)] public int RankWeek { get; set; }

    [ProtoMember(29)] public int Month { get; set; }

    /// <summary>The last day with a purchase for money.</summary>
    [ProtoMember(30)] public int LastPaidDay { get; set; }

    public int Id => Player.UserId;

    /// <summary>The record of an activity, made at its first use.</summary>
    public ActivityStateData this[ActivityType activity]
    {
        get
        {
            if (Activities.States.TryGetValue(activity, out var state)) return state;
            return Activities.States[activity] = new ActivityStateData { Id = activity };
        }
    }

    /// <summary>Counts for all tasks that ask for it.</summary>
    public void Count(TaskConditionType condition, long number = 1)
    {
        if (number <= 0) return;
        Today.Add(condition, number);
        ThisWeek.Add(condition, number);
        Ever.Add(condition, number);
    }
}

/// <summary>How often something was done.</summary>
[ProtoContract]
internal sealed class TaskCounts
{
    [ProtoMember(1)] public OrderedDictionary<int, long> Numbers { get; set; } = [];

    /// <summary>Purchases by row of the shop.</summary>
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

    /// <summary>Seconds, where the ranking has a second number.</summary>
    [ProtoMember(2)] public int Time { get; set; }

    /// <summary>At the end of the last week. The rivals go by it.</summary>
    [ProtoMember(3)] public long Last { get; set; }
}

/// <summary>The player's league, and whether the player has seen its last change.</summary>
[ProtoContract]
internal sealed class LeaguePlace
{
    [ProtoMember(1)] public RankLevelType RankLevel { get; set; }

    [ProtoMember(2)] public RankLevelType LastRankLevel { get; set; }

    [ProtoMember(3)] public bool ChangePoint { get; set; }
}
