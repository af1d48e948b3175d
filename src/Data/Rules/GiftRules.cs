using Core;
using static Data.ActivityType;

namespace Data;

/// <summary>What calendars, cards, funds and the guide book give. Each gift has its condition and is given once.</summary>
public static class GiftRules
{
    private const int MysticDays = 3;

    /// <summary>All gifts of an activity. One that has only a single gift calls it 0.</summary>
    public static IEnumerable<(int Id, List<GoodsEntry> Rewards)> GiftsOf(ActivityType activity) => activity switch
    {
        FirstPay => [(0, GameConstants.FirstPayRewards)],
        MonthCard or HighMonthCard or PermanentMonthCard => OfferOf(activity) is { } card ? [(0, card.DailyRewards)] : [],
        DailySign => DaysOf(DailySignConfigTable.Instance.GetAll()),
        DailySignChest => DaysOf(DailySignChestConfigTable.Instance.GetAll()),
        SevenSign => DaysOf(SevenSignConfigTable.Instance.GetAll()),
        MoonFestival => DaysOf(MoonFestivalSignConfigTable.Instance.GetAll()),
        DailyPurchaseGift => DailyPurchaseGiftSignConfigTable.Instance.GetAll().Select(row => (row.Day, row.Rewards)),
        DailyGold or DailyGem => ShopConfigTable.Instance.Get(ActivityConfigTable.Instance.Get((int)activity)?.ShopId ?? 0)?.Goods is { } goods ? [(0, [goods])] : [],
        LevelInvestI or LevelInvestII or LevelInvestIII => LevelInvestConfigTable.Instance.GetAll()
            .Where(row => row.Kind == KindOf(activity) && row.StepReward is not null).Select(row => (row.Id, new List<GoodsEntry> { row.StepReward! })),
        ChapterInvest => ChapterInvestConfigTable.Instance.GetAll().Select(row => (row.Id, row.FreeRewards)),
        VIPCard => FunctionOpenConfigTable.Instance.GetAll()
            .Where(row => row is { GuideIndex: > 0, Reward: not null }).Select(row => (row.Id, new List<GoodsEntry> { row.Reward! })),
        MysticPackI or MysticPackII when OfferOf(activity) is { } pack =>
            Enumerable.Range(1, MysticDays).Select(day => (day, day switch { 1 => pack.Day1Rewards, 2 => pack.Day2Rewards, _ => pack.Day3Rewards })),
        _ => [],
    };

    /// <summary>What is sold with the activity, if anything is.</summary>
    public static RechargeConfig? OfferOf(ActivityType activity) =>
        ActivityConfigTable.Instance.Get((int)activity) is { } row ? RechargeConfigTable.Instance.Get(row.RechargeId) : null;

    /// <summary>Why a gift cannot be taken now.</summary>
    public static string CanClaim(PlayerData player, ActivityStateData state, int gift)
    {
        if (!GiftsOf(state.Id).Any(one => one.Id == gift)) return Refusal.BadRequest;
        if (!IsReached(player, state, gift) || !IsPaid(player, state.Id)) return Refusal.Locked;
        return IsUsedUp(player, state, gift) ? Refusal.Claimed : "";
    }

    /// <summary>Whether something waits that costs nothing, not even a video.</summary>
    public static bool CanClaimAny(PlayerData player, ActivityStateData state) =>
        GiftsOf(state.Id).Any(gift => !IsAgain(state, gift.Id) && CanClaim(player, state, gift.Id) == "");

    public static List<int> AllOpen(PlayerData player, ActivityStateData state) =>
        [.. GiftsOf(state.Id).Select(gift => gift.Id).Where(gift => CanClaim(player, state, gift) == "")];

    /// <summary>Gives them all, unless one is refused.</summary>
    /// <param name="player">Who gets them.</param>
    /// <param name="state">Marks what was taken.</param>
    /// <param name="gifts">Their numbers.</param>
    /// <param name="rewards">What was in them.</param>
    public static string DoClaim(PlayerData player, ActivityStateData state, IEnumerable<int> gifts, out List<Reward> rewards)
    {
        rewards = [];
        foreach (var gift in gifts)
        {
            if (CanClaim(player, state, gift) is not "" and var refusal) return refusal;
            foreach (var goods in RewardsOf(player, state, gift)) ResourceRules.Gather(rewards, goods.MainType, goods.SubType, goods.Number);
            Mark(player, state, gift);
        }
        ResourceRules.ApplyRewards(player, rewards);
        return "";
    }

    /// <summary>The gift of a signed day, once more for a video.</summary>
    public static bool IsAgain(ActivityStateData state, int gift) => state.Id == DailySign && RandomUtil.HasBit(state.ClaimedMask, gift);

    public static bool IsClaimed(ActivityStateData state, int gift) =>
        IsSingle(state.Id) ? state.State == ActivityState.Received : RandomUtil.HasBit(state.ClaimedMask, BitOf(state.Id, gift));

    public static bool IsReached(PlayerData player, ActivityStateData state, int gift) => state.Id switch
    {
        LevelInvestI or LevelInvestII or LevelInvestIII =>
            LevelInvestConfigTable.Instance.Get(KindOf(state.Id), gift) is { } row && player.UserAttributes.Level >= row.RequiredLevel,
        ChapterInvest => ChapterInvestConfigTable.Instance.Get(gift) is { } row && player.PveRecords.Stages.ContainsKey(row.UnlockStage),
        VIPCard => FeatureUnlock.IsOpen(gift, player),
        MysticPackI or MysticPackII => OfferOf(state.Id) is { } pack && player.RechargeRecords.DayOf(pack) >= gift,
        DailyGold or DailyGem => HasFreeOne(state),
        _ when IsSingle(state.Id) => state.State != ActivityState.Init,
        _ => gift <= state.Value,
    };

    /// <summary>Whether a free gift of the shop is left today. The last one of the count is never free.</summary>
    public static bool HasFreeOne(ActivityStateData state) => state.Value > 1;

    /// <summary>Some funds pay only those who have bought them.</summary>
    public static bool IsPaid(PlayerData player, ActivityType fund) => fund switch
    {
        LevelInvestII => player.RechargeRecords.HasLevelInvestII,
        LevelInvestIII => player.RechargeRecords.HasLevelInvestIII,
        _ => true,
    };

    private static IEnumerable<(int Id, List<GoodsEntry> Rewards)> DaysOf(IEnumerable<SignConfig> rows) => rows.Select(row => (row.Day, row.Rewards));

    private static bool IsSingle(ActivityType activity) => activity is FirstPay or MonthCard or HighMonthCard or PermanentMonthCard;

    private static int KindOf(ActivityType fund) => fund - LevelInvestI + 1;

    /// <summary>The places of the guide book are counted apart from the features that they lead to.</summary>
    private static int BitOf(ActivityType activity, int gift) =>
        activity == VIPCard ? FunctionOpenConfigTable.Instance.Get(gift)!.GuideIndex : gift;

    /// <summary>Stages pay twice: to everybody, and to those who have invested.</summary>
    private static bool HasPaidPart(PlayerData player, ActivityStateData state, int gift) =>
        player.RechargeRecords.HasChapterInvest && !RandomUtil.HasBit(state.ClaimedMask, gift);

    private static bool IsUsedUp(PlayerData player, ActivityStateData state, int gift) => state.Id switch
    {
        DailySign => IsClaimed(state, gift) && RandomUtil.HasBit(state.ExtraClaimedMask, gift),
        ChapterInvest => !HasPaidPart(player, state, gift) && RandomUtil.HasBit(state.ExtraClaimedMask, gift),
        DailyGold or DailyGem => false,
        _ => IsClaimed(state, gift),
    };

    private static IEnumerable<GoodsEntry> RewardsOf(PlayerData player, ActivityStateData state, int gift)
    {
        var rewards = GiftsOf(state.Id).First(one => one.Id == gift).Rewards;
        if (state.Id != ChapterInvest) return rewards;
        return [
            .. HasPaidPart(player, state, gift) ? ChapterInvestConfigTable.Instance.Get(gift)!.PaidRewards : [],
            .. RandomUtil.HasBit(state.ExtraClaimedMask, gift) ? [] : rewards,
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
        if (state.Id == ChapterInvest || IsAgain(state, gift)) state.ExtraClaimedMask = RandomUtil.SetBit(state.ExtraClaimedMask, gift);
        if (state.Id != ChapterInvest || player.RechargeRecords.HasChapterInvest)
            state.ClaimedMask = RandomUtil.SetBit(state.ClaimedMask, BitOf(state.Id, gift));
    }
}
