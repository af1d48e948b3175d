using Core;
using static Data.ActivityType;

namespace Data;

/// <summary>Rules for the gifts of calendars, monthly cards, funds and the strategy guide. Each gift has a condition, and most are given only once.</summary>
public static class GiftRules
{
    /// <summary>The <see cref="ActivityStateData.Value"/> of a daily offer whose gift can still be taken today. Afterwards it is 1, not 0.</summary>
    public const int OneFreeGift = 2;

    private const int MysticDays = 3;

    /// <summary>All gifts of an activity. A single gift has the number 0.</summary>
    public static IEnumerable<(int Id, List<GoodsEntry> Rewards)> GiftsOf(ActivityType activity) => activity switch
    {
        FirstPay => [(0, GameConstants.FirstPayRewards)],
        MonthCard or HighMonthCard or PermanentMonthCard => OfferOf(activity) is { } card ? [(0, card.DailyRewards)] : [],
        DailySign => DaysOf(DailySignConfigTable.Instance.GetAll()),
        DailySignChest => DaysOf(DailySignChestConfigTable.Instance.GetAll()),
        SevenSign => DaysOf(SevenSignConfigTable.Instance.GetAll()),
        MoonFestival => DaysOf(MoonFestivalSignConfigTable.Instance.GetAll()),
        DailyPurchaseGift => DailyPurchaseGiftSignConfigTable.Instance.GetAll().Select(row => (row.Day, row.Rewards)),
        DailyGold or DailyGem => GoodsOf(activity) is { } goods ? [(0, [goods])] : [],
        LevelInvestI or LevelInvestII or LevelInvestIII => LevelInvestConfigTable.Instance.GetAll()
            .Where(row => row.Kind == KindOf(activity) && row.StepReward is not null).Select(row => (row.Id, new List<GoodsEntry> { row.StepReward! })),
        ChapterInvest => ChapterInvestConfigTable.Instance.GetAll().Select(row => (row.Id, row.FreeRewards)),
        VIPCard => FunctionOpenConfigTable.Instance.GetAll()
            .Where(row => row is { GuideIndex: > 0, Reward: not null }).Select(row => (row.Id, new List<GoodsEntry> { row.Reward! })),
        MysticPackI or MysticPackII when OfferOf(activity) is { } pack =>
            Enumerable.Range(1, MysticDays).Select(day => (day, day switch { 1 => pack.Day1Rewards, 2 => pack.Day2Rewards, _ => pack.Day3Rewards })),
        _ => [],
    };

    /// <summary>What the shop gives for free every day, or null.</summary>
    private static GoodsEntry? GoodsOf(ActivityType activity) =>
        ActivityConfigTable.Instance.Get((int)activity) is { } row ? ShopConfigTable.Instance.Get(row.ShopId)?.Goods : null;

    /// <summary>The offer for real money that belongs to the activity, or null.</summary>
    public static RechargeConfig? OfferOf(ActivityType activity) =>
        ActivityConfigTable.Instance.Get((int)activity) is { } row ? RechargeConfigTable.Instance.Get(row.RechargeId) : null;

    /// <summary>Why a gift cannot be taken now, or <see cref="Refusal.None"/>.</summary>
    public static string CheckClaim(PlayerData player, ActivityStateData state, int gift)
    {
        if (!GiftsOf(state.Id).Any(entry => entry.Id == gift)) return Refusal.BadRequest;
        if (!IsReached(player, state, gift) || !IsPaid(player, state.Id)) return Refusal.Locked;
        return IsUsedUp(player, state, gift) ? Refusal.Claimed : Refusal.None;
    }

    /// <summary>Whether a gift can be taken now without watching a video.</summary>
    public static bool CanClaimAny(PlayerData player, ActivityStateData state) =>
        GiftsOf(state.Id).Any(gift => !NeedsVideo(state, gift.Id) && CheckClaim(player, state, gift.Id) == Refusal.None);

    public static List<int> FindClaimable(PlayerData player, ActivityStateData state) =>
        [.. GiftsOf(state.Id).Select(gift => gift.Id).Where(gift => CheckClaim(player, state, gift) == Refusal.None)];

    /// <summary>Gives several gifts together. When one of them is refused, none is given, and the server drops the marks of the others.</summary>
    /// <param name="player">The player who gets the gifts.</param>
    /// <param name="state">The state of the activity, in which taken gifts are marked.</param>
    /// <param name="gifts">The numbers of the gifts.</param>
    /// <param name="rewards">What the gifts contained, equal things added up.</param>
    public static string DoClaim(PlayerData player, ActivityStateData state, IEnumerable<int> gifts, out List<Reward> rewards)
    {
        rewards = [];
        foreach (var gift in gifts)
        {
            if (CheckClaim(player, state, gift) is not Refusal.None and var refusal) return refusal;
            foreach (var goods in RewardsOf(player, state, gift)) ResourceRules.MergeInto(rewards, goods.MainType, goods.SubType, goods.Number);
            Mark(player, state, gift);
        }
        ResourceRules.ApplyRewards(player, rewards);
        return Refusal.None;
    }

    /// <summary>Whether the gift of a day was taken, so that it can only be taken once more for a video.</summary>
    public static bool NeedsVideo(ActivityStateData state, int gift) => state.Id == DailySign && RandomUtil.HasBit(state.ClaimedMask, gift);

    public static bool IsClaimed(ActivityStateData state, int gift) =>
        IsSingle(state.Id) ? state.State == ActivityState.Received : RandomUtil.HasBit(state.ClaimedMask, BitOf(state.Id, gift));

    public static bool IsReached(PlayerData player, ActivityStateData state, int gift) => state.Id switch
    {
        LevelInvestI or LevelInvestII or LevelInvestIII =>
            LevelInvestConfigTable.Instance.Get(KindOf(state.Id), gift) is { } row && player.UserAttributes.Level >= row.RequiredLevel,
        ChapterInvest => ChapterInvestConfigTable.Instance.Get(gift) is { } row && player.PveRecords.Stages.ContainsKey(row.UnlockStage),
        VIPCard => FeatureUnlock.IsOpen(gift, player),
        MysticPackI or MysticPackII => OfferOf(state.Id) is { } pack && player.RechargeRecords.DayOf(pack) >= gift,
        DailyGold or DailyGem => HasFreeGift(state),
        _ when IsSingle(state.Id) => state.State != ActivityState.Init,
        _ => gift <= state.Value,
    };

    public static bool HasFreeGift(ActivityStateData state) => state.Value >= OneFreeGift;

    /// <summary>Whether the player has bought the fund. Funds that are free count as bought.</summary>
    public static bool IsPaid(PlayerData player, ActivityType fund) => fund switch
    {
        LevelInvestII => player.RechargeRecords.HasLevelInvestII,
        LevelInvestIII => player.RechargeRecords.HasLevelInvestIII,
        _ => true,
    };

    private static IEnumerable<(int Id, List<GoodsEntry> Rewards)> DaysOf(IEnumerable<SignConfig> rows) => rows.Select(row => (row.Day, row.Rewards));

    private static bool IsSingle(ActivityType activity) => activity is FirstPay or MonthCard or HighMonthCard or PermanentMonthCard;

    private static int KindOf(ActivityType fund) => fund - LevelInvestI + 1;

    /// <summary>The bit that marks a gift as taken. A gift of the strategy guide has the id of a feature, but is marked by its position in the guide.</summary>
    private static int BitOf(ActivityType activity, int gift) =>
        activity == VIPCard ? FunctionOpenConfigTable.Instance.Get(gift)!.GuideIndex : gift;

    /// <summary>Whether the paid part of a chapter gift can be taken. Each has a free part for everybody and one for those who bought the fund.</summary>
    private static bool HasPaidPart(PlayerData player, ActivityStateData state, int gift) =>
        player.RechargeRecords.HasChapterInvest && !RandomUtil.HasBit(state.ClaimedMask, gift);

    private static bool HasFreePart(ActivityStateData state, int gift) => !RandomUtil.HasBit(state.ExtraClaimedMask, gift);

    private static bool IsUsedUp(PlayerData player, ActivityStateData state, int gift) => state.Id switch
    {
        DailySign => IsClaimed(state, gift) && RandomUtil.HasBit(state.ExtraClaimedMask, gift),
        ChapterInvest => !HasPaidPart(player, state, gift) && !HasFreePart(state, gift),
        DailyGold or DailyGem => false,
        _ => IsClaimed(state, gift),
    };

    private static IEnumerable<GoodsEntry> RewardsOf(PlayerData player, ActivityStateData state, int gift)
    {
        var rewards = GiftsOf(state.Id).First(entry => entry.Id == gift).Rewards;
        if (state.Id != ChapterInvest) return rewards;
        return [
            .. HasPaidPart(player, state, gift) ? ChapterInvestConfigTable.Instance.Get(gift)!.PaidRewards : [],
            .. HasFreePart(state, gift) ? rewards : [],
        ];
    }

    private static void Mark(PlayerData player, ActivityStateData state, int gift)
    {
        if (state.Id is DailyGold or DailyGem)
        {
            state.Value--;
            return;
        }
        if (IsSingle(state.Id))
        {
            state.State = ActivityState.Received;
            return;
        }
        // The extra mask marks the free part of a chapter gift, and a day's gift that was taken again for a video.
        if (state.Id == ChapterInvest || NeedsVideo(state, gift)) state.ExtraClaimedMask = RandomUtil.SetBit(state.ExtraClaimedMask, gift);
        if (state.Id == ChapterInvest && !player.RechargeRecords.HasChapterInvest) return;
        state.ClaimedMask = RandomUtil.SetBit(state.ClaimedMask, BitOf(state.Id, gift));
    }
}
