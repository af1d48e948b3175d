using Core;

namespace Data;

/// <summary>Rules of the events: their gifts, prize draws and the scores of their mini-games.</summary>
public static class EventRules
{
    /// <summary>Number of draws during an event that can be paid by watching a video.</summary>
    public const int AdDraws = 5;

    public const int MaxDraws = 10, Reels = 3;

    /// <summary>All gifts of one kind that an event has.</summary>
    public static IEnumerable<(int Id, List<GoodsEntry> Rewards)> GiftsOf(GameEvent gameEvent, EventClaim claim) => claim switch
    {
        EventClaim.Sign => gameEvent.Signs().Select(row => (row.Day, row.Rewards)),
        EventClaim.SignChest => gameEvent.SignChests().Select(row => (row.Day, row.Rewards)),
        EventClaim.Task => gameEvent.Tasks().Select(row => (row.Id, row.Rewards)),
        _ => gameEvent.DrawChests().Select(row => (row.Id, row.Rewards)),
    };

    /// <summary>Why a gift cannot be taken now, or <see cref="Refusal.None"/>. One that is not reached is locked, even if it is marked as taken.</summary>
    public static string CheckClaim(GameEvent gameEvent, EventActivityData record, EventClaim claim, int id)
    {
        if (!GiftsOf(gameEvent, claim).Any(gift => gift.Id == id)) return Refusal.BadRequest;
        if (!IsReached(gameEvent, record, claim, id)) return Refusal.Locked;
        return IsClaimed(record, claim, id) ? Refusal.Claimed : Refusal.None;
    }

    public static bool CanClaimAny(GameEvent gameEvent, EventActivityData record, EventClaim claim) =>
        GiftsOf(gameEvent, claim).Any(gift => CheckClaim(gameEvent, record, claim, gift.Id) == Refusal.None);

    /// <summary>Gives a gift and marks it as taken, or returns why the player cannot take it.</summary>
    public static string DoClaim(PlayerData player, GameEvent gameEvent, EventActivityData record, EventClaim claim, int id)
    {
        if (CheckClaim(gameEvent, record, claim, id) is not Refusal.None and var refusal) return refusal;
        switch (claim)
        {
            case EventClaim.Sign:
                record.SignMask = RandomUtil.SetBit(record.SignMask, id);
                break;
            case EventClaim.SignChest:
                record.SignChestMask = RandomUtil.SetBit(record.SignChestMask, id);
                break;
            case EventClaim.Task:
                record.Tasks.Find(task => task.Id == id)!.State = AchievementState.Received;
                break;
            case EventClaim.DrawChest:
                record.DrawChestMask = RandomUtil.SetBit(record.DrawChestMask, id);
                break;
        }
        ResourceRules.ApplyRewards(player, GiftsOf(gameEvent, claim).First(gift => gift.Id == id).Rewards);
        return Refusal.None;
    }

    /// <summary>Number of draws that the player has tickets for, at most <see cref="MaxDraws"/>.</summary>
    public static int DrawsFor(PlayerData player, GameEvent gameEvent) => gameEvent.DrawCost() is { Number: > 0 } cost
        ? (int)Math.Min(MaxDraws, (ResourceRules.CountOf(player, cost.MainType, cost.SubType) ?? 0) / cost.Number)
        : 0;

    /// <summary>Why the player cannot draw now, or <see cref="Refusal.None"/>. The caller checks whether the event is open.</summary>
    public static string CheckDraw(PlayerData player, GameEvent gameEvent, EventActivityData record, bool isForVideo, int count)
    {
        if (count < 1 || count > (isForVideo ? 1 : MaxDraws) || gameEvent.DrawCost() is not { } cost) return Refusal.BadRequest;
        if (isForVideo) return record.AdDrawsLeft < 1 ? Refusal.Limit : Refusal.None;
        return ResourceRules.CheckAfford(player, [cost], count);
    }

    /// <summary>Gives what was drawn, then takes the price. The order matters: the bags of client and server must stay the same.</summary>
    /// <returns>All prizes, equal ones added up.</returns>
    public static List<Reward> DoDraw(PlayerData player, GameEvent gameEvent, EventActivityData record, bool isForVideo, int count, IEnumerable<int> drawn)
    {
        var all = new List<Reward>();
        foreach (var prize in drawn.Select(id => gameEvent.Prizes().FirstOrDefault(prize => prize.Id == id)?.Reward).OfType<GoodsEntry>())
        {
            var reward = new Reward(prize, gameEvent.HasReels ? count : 1);
            ResourceRules.ApplyReward(player, reward);
            ResourceRules.MergeInto(all, reward.MainType, reward.SubType, reward.Number);
        }
        if (isForVideo) record.AdDrawsLeft--;
        else if (gameEvent.DrawCost() is { } cost) ResourceRules.Consume(player, [cost], count);
        record.DrawCount += count;
        return all;
    }

    /// <summary>Turns over a lucky card. Each card makes the next one more expensive.</summary>
    public static string DoFlip(PlayerData player, SpringFestivalActivityData record, int card, Reward reward)
    {
        var cost = SpringFestivalLuckySpinConfigTable.Instance.Get(record.FlippedCards.Count)!.Cost!;
        ResourceRules.ApplyReward(player, reward);
        record.FlippedCards[card] = reward;
        return ResourceRules.Consume(player, [cost]);
    }

    /// <summary>Sends a love letter to a hero, and gives the player the reward for it.</summary>
    public static string DoSendLetter(PlayerData player, ValentinesDayActivityData record, int hero, Reward reward)
    {
        record.VotesLeft--;
        record.MyVotes[hero] = record.MyVotes.GetValueOrDefault(hero) + 1;
        return ResourceRules.ApplyReward(player, reward);
    }

    /// <summary>Adds the score of a mini-game to the total, which the tasks count, and remembers the best one.</summary>
    public static void CountScore(EventActivityData record, int stage, int score)
    {
        if (stage == StageIds.BladeToss && record is AnniversaryActivityData anniversary)
        {
            anniversary.BladeTossTotalScore = Sum(anniversary.BladeTossTotalScore, score);
            anniversary.BladeTossBestScore = Math.Max(anniversary.BladeTossBestScore, score);
        }
        else
        {
            record.TotalScore = Sum(record.TotalScore, score);
            record.BestScore = Math.Max(record.BestScore, score);
        }
    }

    public static int GetBestScore(EventActivityData record, int stage) =>
        stage == StageIds.BladeToss && record is AnniversaryActivityData anniversary ? anniversary.BladeTossBestScore : record.BestScore;

    /// <summary>Adds a score to a total, which stops at the largest number instead of overflowing.</summary>
    public static int Sum(int total, int score) => (int)Math.Min((long)total + score, int.MaxValue);

    private static bool IsReached(GameEvent gameEvent, EventActivityData record, EventClaim claim, int id) => claim switch
    {
        EventClaim.Sign or EventClaim.SignChest => id <= record.SignDay,
        EventClaim.Task => record.Tasks.Exists(task => task.Id == id && task.State != AchievementState.Init),
        _ => record.DrawCount >= gameEvent.DrawChests().First(row => row.Id == id).Draws,
    };

    private static bool IsClaimed(EventActivityData record, EventClaim claim, int id) => claim switch
    {
        EventClaim.Sign => RandomUtil.HasBit(record.SignMask, id),
        EventClaim.SignChest => RandomUtil.HasBit(record.SignChestMask, id),
        EventClaim.Task => record.Tasks.Exists(task => task.Id == id && task.State == AchievementState.Received),
        _ => RandomUtil.HasBit(record.DrawChestMask, id),
    };
}
