/*
 * Sends the server a claim for each reward that needs no battle. Collect goes through sign-ins,
 * free offers, mail and nobility, then calls CollectTasks and CollectEvents. Many claims are sent
 * without checking first whether they are due; a refusal only ends a loop or is ignored. Accepted
 * claims may change the account, so later steps read it again.
 */
using Client;
using Core;
using Data;
using static Data.ActivityType;

namespace Tests;

// Rewards that he can collect every day without a fight.
internal sealed partial class SimulatedPlayer
{
    private void Collect()
    {
        Claim(new HookRewardRequest());
        // Sends every day up to the current one, also those collected before: at Value 3 it asks
        // for days 1, 2 and 3, at 0 for none.
        foreach (var sign in new[] { DailySign, DailySignChest, SevenSign, MoonFestival })
            for (var day = 1; day <= Account[sign].Value; day++) Claim(new RewardActivityRequest(sign, day, []));
        foreach (var free in new[] { DailyGold, DailyGem, DailyChestA, DailyChestB, MonthCard, FirstPay })
            while (Claim(new RewardActivityRequest(free, 0, []))) { }
        while (Do(new RewardActivityRequest(DailyQuickHookRewardAd, 0, []))) Claim(new QuickHookRewardRequest());
        foreach (var row in FunctionOpenConfigTable.Instance.GetAll()) Claim(new RewardActivityRequest(VIPCard, row.Id, []));
        // The two masks hold one bit per step id, so steps that were already collected are not
        // requested again. The second activity is checked against its extra mask.
        foreach (var step in ChapterInvestConfigTable.Instance.GetAll())
        {
            if (!RandomUtil.HasBit(Account[LevelInvestI].ClaimedMask, step.Id)) Claim(new RewardActivityRequest(LevelInvestI, 0, [step.Id]));
            if (!RandomUtil.HasBit(Account[ChapterInvest].ExtraClaimedMask, step.Id)) Claim(new RewardActivityRequest(ChapterInvest, 0, [step.Id]));
        }
        foreach (var gift in OfferIds.Gifts.SelectMany(gifts => new[] { gifts.Free, gifts.ForVideo }))
            Claim(new OrderRequest(OfferIds.ProductOf(gift), SDKManager.Instance.GetUid(), Protocol.Channel, "", ""));
        while (Claim(new BuyItemRequest(ShopIds.EnergyForVideo, ShopRules.InMoney, 1))) { }
        Do(new MailBoxRequest());
        Claim(new PickAllMailRequest());
        // The sweep is sent only if the reset was accepted.
        if (habits.HasCard && Do(new ResetTowerDataRequest())) Claim(new SweepTowerDataRequest());
        Claim(new RewardNobilitySignRequest(Account.Nobility.SignDay));
        while (Claim(new RewardNobilityAdRequest())) { }
        // Level 0 has a chest as well, so level 2 gives three requests.
        for (var level = 0; level <= Account.Nobility.Level; level++) Claim(new RewardNobilityChestRequest(level));
        // Comes after the claims above, so that a task finished by one of them can still be
        // collected in this visit.
        CollectTasks();
        CollectEvents();
    }

    private void CollectTasks()
    {
        // These four requests go first, because the loops below read the state of the tasks from
        // the account. FindAll copies the matches, so a claim may change the lists during a loop.
        Do(new DailyTaskRequest());
        Do(new WeekTaskRequest());
        Do(new SevenTaskRequest());
        Do(new AchievementRequest());
        foreach (var task in Account.DailyTasks.Tasks.FindAll(task => task.State == DailyTaskState.Finished)) Claim(new RewardDailyTaskRequest([task.Id]));
        foreach (var task in Account.WeekTasks.Tasks.FindAll(task => task.State == DailyTaskState.Finished)) Claim(new RewardWeekTaskRequest([task.Id]));
        foreach (var task in Account.SevenTasks.Tasks.FindAll(task => task.State == DailyTaskState.Finished))
            Claim(new RewardSevenTaskRequest(task.Day, [task.Index]));
        // Tries the chests 1 to 7 of all three kinds without looking at the points; only an
        // accepted one of the first week is a milestone.
        for (var chest = 1; chest <= 7; chest++)
        {
            Claim(new RewardDailyChestRequest([chest]));
            Claim(new RewardWeekChestRequest([chest]));
            if (Claim(new RewardSevenChestRequest([chest]))) milestones.Add($"first week's chest {chest}");
        }
        foreach (var deed in Account.Achievements.Achievements.FindAll(deed => deed.State == AchievementState.Finished))
            if (Claim(new RewardAchievementRequest(deed.Id))) milestones.Add($"deed {deed.Id}");
        while (Claim(new RewardAchievementChestRequest(0))) milestones.Add("deeds' chest");
        foreach (var star in ServerPlayer.PveRecords.ChapterChests.FindAll(star => star.State == AchievementState.Finished))
            Claim(new RewardChapterChestRequest(star.StageId, star.ChestIndex));
        var pass = Account.Pass;
        // Stops at the first refusal, so the rows after it in the table are not tried.
        foreach (var row in PassConfigTable.Instance.GetAll().Where(row => row.Season == pass.SeasonId && row.Kind == 1 && !pass.ClaimedRewards.Contains(row.Id)))
            if (!Claim(new RewardPassDataRequest(row.Season, [row.Id]))) break;
    }

    /// <summary>Collects all rewards and draws of the events that are open.</summary>
    private void CollectEvents()
    {
        foreach (var gameEvent in GameEvents.All.Where(gameEvent => gameEvent is { IsOpen: true, RecordOf: not null }))
        {
            // Asks for the event's data before its record is checked below.
            Do(gameEvent.DataCode, new EventDataRequest());
            foreach (var (claim, code) in gameEvent.Claims)
            {
                // CheckClaim must return an empty text before anything is sent. The record is
                // fetched anew for each gift, so the check sees what the previous claim changed.
                // Draws follow once the claims are through.
                foreach (var (id, _) in EventRules.GiftsOf(gameEvent, claim).ToArray())
                    if (EventRules.CheckClaim(gameEvent, gameEvent.RecordOf!(Account.Events), claim, id) == "" && Do(code, Make(code, id))) gifts++;
            }
            while (gameEvent.DrawCode != 0 && (Do(gameEvent.DrawCode, Make(gameEvent.DrawCode, 1, 1)) || Do(gameEvent.DrawCode, Make(gameEvent.DrawCode, 0, 1)))) gifts++;
        }

        // Finds the request type by its code and picks the constructor that fits the values. It
        // throws if the type has none with these parameters.
        static RequestMessage Make(EOpCode code, params object[] values) =>
            (RequestMessage)Activator.CreateInstance(Protocol.Operations[code].Request!, values)!;
    }
}
