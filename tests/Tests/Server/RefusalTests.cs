using Data;
using Server;
using Xunit;
using static Data.EOpCode;

namespace Tests;

/// <summary>
/// Requests that the game's windows never send, but a second tap, a late answer or a changed client might. Each would give the player something for nothing.
/// </summary>
public sealed class RefusalTests
{
    private const int Food = 2;

    /// <param name="Refusal">Reason for which the server refuses the request, or an empty text if it is granted.</param>
    /// <param name="Code">Operation code of the request.</param>
    /// <param name="MakeRequest">Makes the request.</param>
    /// <param name="Prepare">Prepares the player's account.</param>
    private sealed record Case(string Refusal, EOpCode Code, Func<PlayerData, RequestMessage> MakeRequest, Action<Account>? Prepare = null);

    private static readonly Case[] Cases =
    [
        new(Refusal.Locked, RequestFoxFeedCmd, _ => new FoxFeedRequest(Food),
            account => account.Player.UserAttributes.FoxExp = CompanionRules.RowOf(account.Player, ActivityType.AnimalFox)!.NeedExp),
        new(Refusal.Limit, RequestUpgradeItemCmd, player => new UpgradeItemRequest([Hero(player).Id], false),
            account => Hero(account.Player).EquipExt.Level = DevelopmentRules.GetMaxLevel(Hero(account.Player))),
        new(Refusal.NotOwned, RequestUpgradeItemCmd, player => new UpgradeItemRequest([Hero(player).Id, Hero(player).Id], false)),
        new(Refusal.Limit, RequestRuneEquipedCmd, player => new RuneEquipedRequest(Hat(player).Id, ItemIds.Rune(0, 0), true),
            account => Hat(account.Player).EquipExt.Runes = [.. Enumerable.Repeat(ItemIds.Rune(0, 0), Hat(account.Player).Config!.SocketCount)]),
        new(Refusal.Locked, RequestDecomposeEquipItemCmd, player => new DecomposeEquipItemRequest([Spare(player).Id]), account => Spare(account.Player).EquipExt.Locked = true),
        new(Refusal.Limit, RequestItemEquipedPetCmd, player => new ItemEquipedPetRequest(player.DevelopmentData.PackageData.GetPets()[^1].Id, true), account =>
        {
            ResourceRules.AddItem(account.Player, PetIds.Frog, 1);
            foreach (var pet in account.Player.DevelopmentData.PackageData.GetPets().SkipLast(1)) pet.EquipExt.EquipState = 1;
        }),
        new(Refusal.Locked, RequestOpenItemCmd, player => new OpenItemRequest(player.DevelopmentData.PackageData.GetItemByConfigId(ItemIds.SupplyChest)!.Id, 1),
            account => account.Player.UserAttributes.Level = 0),
        new(Refusal.BadRequest, RequestFreeItemCmd, player => new FreeItemRequest(
            player.DevelopmentData.PackageData.GetItemByConfigId(ItemIds.PetEgg)!.Id, FreeItemConfigTable.Instance.Get(ItemIds.PetEgg)!.ItemIds.Count)),
        new(Refusal.Locked, RequestUnlockTalentCmd, _ => new UnlockTalentRequest(NodeIds.TreeOfLife[0], false), account => account.Player.UserAttributes.Level = 0),
        new(Refusal.Locked, RequestSpawnShopNPC, _ => new SpawnShopNPCRequest(
            TampleConfigTable.Instance.GetAll().Find(row => row is { Group: > 0, Prerequisite: [_, > 0, ..] })!.Id)),
        new(Refusal.Locked, RequestRewardNobilityChestCmd, _ => new RewardNobilityChestRequest(NobilityConfigTable.Instance.GetAll()[^1].Level)),
        new(Refusal.Locked, RequestRewardPassDataCmd, _ => new RewardPassDataRequest(
            0, [PassConfigTable.Instance.GetAll().Find(row => row is { Season: 0, Kind: PassConfig.Premium })!.Id]),
            account => (account.Pass.SeasonId, account.Pass.Level) = (0, 100)),
        new(Refusal.Locked, RequestRewardAchievementCmd, _ => new RewardAchievementRequest(AchievementConfigTable.Instance.GetAll().Find(row => row.PreId > 0)!.Id),
            account => TaskProgress.UpdateAchievements(account).Achievements.ForEach(task => task.State = AchievementState.Finished)),
        new(Refusal.Locked, RequestRewardSevenTaskCmd, _ => new RewardSevenTaskRequest(7, [SevenTaskConfigTable.Instance.GetAll().Find(row => row.Day == 7)!.TaskIndex]),
            account => TaskProgress.UpdateSeven(account).Tasks.ForEach(task => task.State = DailyTaskState.Finished)),
        new(Refusal.SoldOut, RequestBuyItemCmd, _ => new BuyItemRequest(Treasure.Id, ShopRules.InMoney, 1),
            account => ResourceRules.AddItem(account.Player, Treasure.Goods!.SubType, 1)),
        new(Refusal.Limit, RequestTimeCostCmd, _ => new TimeCostRequest(AttemptTypes.Endless), account => account[ActivityType.Challenge].BuyCount = 4),
        new(Refusal.Locked, RequestSweepCmd, _ => new SweepRequest(StageIds.Endless[^1], BattleMode.Endless.SweepType),
            account => Purchases.RecordPurchase(account, RechargeConfigTable.Instance.Get(OfferIds.MonthCard)!)),
        new(Refusal.Locked, RequestRewardActivityCmd, _ => new RewardActivityRequest(
            ActivityType.LevelInvestIII, LevelInvestConfigTable.Instance.GetAll().Find(row => row.Kind == 3)!.Id, []), account => account.Player.UserAttributes.Level = 100),
        new(Refusal.Limit, RequestRewardActivityCmd, _ => new RewardActivityRequest(ActivityType.LuckySpin, 0, []), account => account[ActivityType.LuckySpin].BuyCount = 0),
        new(Refusal.BadRequest, RequestIntoTeamPeakArenaLevelCmd, _ => new IntoTeamPeakArenaLevelRequest(StageIds.PeakArena, [HeroIds.Ember, HeroIds.Ember])),
        new(Refusal.Locked, RequestUpdateUserAttribCmd, _ => new UpdateUserAttribRequest(
            AvatarConfigTable.Instance.GetAll().Find(row => row.UnlockItemId == HeroIds.Boreal)!.Id, 1)),
        new(Refusal.Locked, RequestRewardActivityCmd, _ => new RewardActivityRequest(ActivityType.WorldBossMode, StageIds.WorldBoss[^1], [])),
        new(Refusal.Limit, RequestHookRewardCmd, _ => new HookRewardRequest()),
        new(Refusal.NotOwned, RequestIdleBattleUpdateIndexsCmd, _ => new IdleBattleUpdateIndexsRequest([HeroIds.Ember]),
            account => account.IdleBattle.Health[HeroIds.Ember] = 0),
        new(Refusal.Closed, RequestBuyItemCmd, _ => new BuyItemRequest(
            ShopConfigTable.Instance.GetAll().Find(row => row.ShopType == GameEvents.Halloween.ShopType)!.Id, ShopRules.InMoney, 1)),
        new(Refusal.Closed, RequestRewardSpringFestivalLuckySpinCmd, _ => new RewardSpringFestivalLuckySpinRequest(0)),
        new(Refusal.Closed, RequestExpressLoveCmd, _ => new ExpressLoveRequest(HeroIds.Ember)),

        // These are granted once and refused when they are repeated.
        new("", RequestRewardActivityCmd, _ => new RewardActivityRequest(ActivityType.DailyQuickHookReward, 1, [])),
        new("", RequestQuickHookRewardCmd, _ => new QuickHookRewardRequest()),
        new(Refusal.Limit, RequestQuickHookRewardCmd, _ => new QuickHookRewardRequest()),
        new("", RequestOrderCmd, _ => new OrderRequest(OfferIds.ProductOf(OfferIds.Gifts[0].Free), "", 0, "", "")),
        new(Refusal.Claimed, RequestOrderCmd, _ => new OrderRequest(OfferIds.ProductOf(OfferIds.Gifts[0].Free), "", 0, "", "")),
        new("", RequestGiftCodeCmd, _ => new GiftCodeRequest("welcome")),
        new(Refusal.GiftUsed, RequestGiftCodeCmd, _ => new GiftCodeRequest("WELCOME")),

        // Gift codes cannot be guessed: after five wrong ones in a minute even a right one is refused.
        .. Enumerable.Range(0, 5).Select(i => new Case(Refusal.GiftUnknown, RequestGiftCodeCmd, _ => new GiftCodeRequest($"CODE{i}"))),
        new(Refusal.Busy, RequestGiftCodeCmd, _ => new GiftCodeRequest("FIVEFOLD")),
    ];

    private static ShopConfig Treasure => ShopConfigTable.Instance.GetAll().Find(row => row.IsTreasure)!;

    [Fact]
    public void Requests_that_break_the_rules_are_refused_and_change_nothing()
    {
        using var game = new ServerFixture();
        // Christmas and New Year: no other event can be open in this week, not even when the calendar gets further events.
        game.Time.Now = new DateTime(2025, 1, 1, 12, 0, 0);
        var ann = game.Join(isAdvanced: true);
        foreach (var (index, test) in Cases.Index())
        {
            var account = game.Server.Accounts.Get(1)!;
            var before = SerializeHelper.Serialize(account.Player);
            test.Prepare?.Invoke(account);
            Assert.Equal((index, test.Code, test.Refusal), (index, test.Code, ann.Try(test.Code, test.MakeRequest(account.Player))));

            // After a refusal the server reads the player from its storage again. That undoes what Prepare has changed, so each case begins with the same
            // player.
            if (test.Refusal != "") Assert.Equal(before, SerializeHelper.Serialize(game.Server.Accounts.Get(1)!.Player));
        }
    }

    private static PackageItemData Hero(PlayerData player) => player.DevelopmentData.PackageData.GetItemByConfigId(HeroIds.Ember)!;

    private static PackageItemData Spare(PlayerData player) => player.DevelopmentData.PackageData.GetEquipment().Find(piece => !piece.EquipExt.IsEquipped)!;

    private static PackageItemData Hat(PlayerData player) => player.DevelopmentData.PackageData.GetEquippedInSlot(EItemEquipSub.Hat)!;
}
