namespace Data;

/// <summary>Where the hub shows a red badge because something waits for the player ("Notify"), and which offers are available ("Open").</summary>
[ProtoContract]
public sealed class RedPointFlags
{
    [ProtoMember(1)] public bool DailyTaskNotify { get; set; }
    [ProtoMember(2)] public bool WeekTaskNotify { get; set; }
    [ProtoMember(3)] public bool AchievementNotify { get; set; }
    [ProtoMember(4)] public bool DailySignNotify { get; set; }
    [ProtoMember(5)] public bool SevenSignNotify { get; set; }
    [ProtoMember(6)] public bool FirstPayNotify { get; set; }
    [ProtoMember(7)] public bool MonthCardNotify { get; set; }
    [ProtoMember(8)] public bool DailyPurchaseGiftNotify { get; set; }
    [ProtoMember(9)] public bool LevelInvestNotify { get; set; }
    [ProtoMember(10)] public bool MailBoxNotify { get; set; }
    [ProtoMember(11)] public bool HookNotify { get; set; }
    [ProtoMember(12)] public bool ShopNotify { get; set; }
    [ProtoMember(13)] public bool ChallengeNotify { get; set; }
    [ProtoMember(14)] public bool GoldModeNotify { get; set; }
    [ProtoMember(15)] public bool TeamModeNotify { get; set; }
    [ProtoMember(16)] public bool WorldBossModeNotify { get; set; }
    [ProtoMember(17)] public bool FirstPayOpen { get; set; }
    [ProtoMember(18)] public bool StrategyGuideNotify { get; set; }
    [ProtoMember(19)] public bool LuckySpinNotify { get; set; }
    [ProtoMember(20)] public bool SevenTaskNotify { get; set; }
    [ProtoMember(21)] public bool SevenTaskOpen { get; set; }
    [ProtoMember(22)] public bool PassNotify { get; set; }
    [ProtoMember(23)] public bool PassOpen { get; set; }
    [ProtoMember(24)] public int PassSeasonId { get; set; }
    [ProtoMember(25)] public bool MysticPackOpen { get; set; }
    [ProtoMember(26)] public bool MysticPackINotify { get; set; }
    [ProtoMember(27)] public bool MysticPackIINotify { get; set; }
    /// <summary>For the season event that is open: Summer Jubilee, Halloween, Christmas, Anniversary or Spring Festival.</summary>
    [ProtoMember(28)] public bool SeasonEventNotify { get; set; }
    /// <summary>For the festival that is open: Moon Festival, New Year, Valentine's Day or Spring Day.</summary>
    [ProtoMember(29)] public bool FestivalEventNotify { get; set; }
    [ProtoMember(30)] public bool ChapterInvestNotify { get; set; }
    [ProtoMember(31)] public bool ChapterInvestOpen { get; set; }
    [ProtoMember(32)] public bool NobilityNotify { get; set; }
    /// <summary>Not read by the game.</summary>
    [ProtoMember(33)] public bool TeamPeakArenaNotify { get; set; }
}
