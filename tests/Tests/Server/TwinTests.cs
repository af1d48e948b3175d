using Data;
using Server;
using Xunit;
using static Data.EOpCode;
using static Data.TaskConditionType;

namespace Tests;

/// <summary>After every granted request the client changes its own copy of the player by the server's rules. Both copies must stay equal.</summary>
public sealed class TwinTests
{
    /// <summary>Makes a request as a window does, and applies the answer to the client's copy of the player.</summary>
    private sealed record Step(
        EOpCode Code, Func<PlayerData, Random, RequestMessage> Ask, Action<PlayerData, RequestMessage, NetMessageReader> Follow);

    /// <summary>Body of an answer, and the records that the client had fetched before.</summary>
    private sealed class NetMessageReader(byte[]? body, ActivityStateList activities, NobilityData nobility)
    {
        public NobilityData Nobility => nobility;

        public T Get<T>() => SerializeHelper.Deserialize<T>(body!);

        public ActivityStateData StateOf(ActivityType activity) => activities.States[activity];
    }

    private static readonly ActivityType[] Gifts =
    [
        ActivityType.DailySign, ActivityType.DailySignChest, ActivityType.SevenSign, ActivityType.DailyGem, ActivityType.LevelInvestI,
        ActivityType.ChapterInvest, ActivityType.VIPCard, ActivityType.FirstPay, ActivityType.MonthCard,
    ];

    private static readonly Step[] Steps =
    [
        Simple<UpgradeItemRequest>(RequestUpgradeItemCmd, (player, draw) => new([Any(player, draw)], draw.Next(2) == 0),
            (player, ask) => DevelopmentRules.Upgrade(player, ask.Ids, ask.Auto)),
        Simple<RefineItemRequest>(RequestRefineItemCmd, (player, draw) =>
            new(Any(player, draw, EItemMain.HERO)), (player, ask) => DevelopmentRules.AddStar(player, ask.Ident)),
        Simple<UnlockItemRequest>(RequestUnlockItemCmd, (_, draw) =>
            new(1000 + 10 * draw.Next(19)), (player, ask) => DevelopmentRules.Unlock(player, ask.ItemIdent)),
        Simple<ItemEquipedRequest>(RequestItemEquipedCmd, (player, draw) => new([Any(player, draw, EItemMain.EQUIP)], draw.Next(4) > 0),
            (player, ask) => DevelopmentRules.Wear(player, ask.Ids, ask.Equiped)),
        Simple<ItemEquipedPetRequest>(RequestItemEquipedPetCmd, (player, draw) => new(Any(player, draw, EItemMain.PET), draw.Next(2) == 0),
            (player, ask) => DevelopmentRules.WearPet(player, ask.Ident, ask.Equiped)),
        Simple<DecomposeEquipItemRequest>(RequestDecomposeEquipItemCmd, (player, draw) => new([Any(player, draw, EItemMain.EQUIP)]),
            (player, ask) => DevelopmentRules.Decompose(player, ask.ItemIdents)),
        Simple<DecomposeItemRequest>(RequestDecomposeItemCmd, (_, draw) => new(2120, draw.Next(1, 5)),
            (player, ask) => DevelopmentRules.DecomposeMaterial(player, ask.ConfigId, ask.Count)),
        Simple<RuneEquipedRequest>(RequestRuneEquipedCmd, (player, draw) => new(Any(player, draw, EItemMain.EQUIP), 11000, draw.Next(3) > 0),
            (player, ask) => DevelopmentRules.Socket(player, ask.EquipIdent, ask.RuneIdent, ask.Equiped)),
        Simple<UnlockTalentRequest>(RequestUnlockTalentCmd, (_, draw) => new(6000 + 10 * draw.Next(3), draw.Next(2) == 0),
            (player, ask) => DevelopmentRules.UpgradeTalent(player, ask.TalentIdent, ask.Auto)),
        Simple<SpawnShopNPCRequest>(RequestSpawnShopNPC, (_, _) => new(6000), (player, ask) => DevelopmentRules.UpgradeTemple(player, ask.TampleIdent)),
        Simple<InvestBuildRequest>(RequestInvestBuildCmd, (_, draw) =>
            new(1000 * draw.Next(1, 5)), (player, ask) => TownRules.StartUpgrade(player, ask.Ident)),
        Simple<UpgradeBuildRequest>(RequestUpgradeBuildCmd, (_, draw) =>
            new(1000 * draw.Next(1, 5)), (player, ask) => TownRules.FinishUpgrade(player, ask.Ident)),
        Simple<MakeItemRequest>(RequestMakeItemCmd, (_, draw) =>
            new(100 + 10 * draw.Next(4), 1), (player, ask) => TownRules.Order(player, ask.GenIdent, ask.Num)),
        Simple<GetMakeItemRequest>(RequestGetMakeItemCmd, (_, draw) => new(draw.Next(20)), (player, ask) => TownRules.Collect(player, ask.Ident)),
        new(RequestGetBuildResourcesCmd, (_, draw) => new GetBuildResourcesRequest(1000 * draw.Next(2, 5)), (player, request, reply) =>
        {
            TownRules.UpdateProduction(player);
            TownRules.TakeProduction(player, ((GetBuildResourcesRequest)request).Ident, reply.Get<Reward>());
        }),
        new(RequestBreakItemCmd, (player, draw) => new BreakItemRequest(Any(player, draw, EItemMain.EQUIP)), (player, request, reply) =>
            DevelopmentRules.BreakThrough(player, ((BreakItemRequest)request).ItemIdent, reply.Get<ReturnBreakItem>().Result)),
        new(RequestRuneMergeCmd, (player, draw) => new RuneMergeRequest(Any(player, draw, EItemMain.RUNE), draw.Next(2) == 0), (player, request, reply) =>
            DevelopmentRules.MergeRunes(
                player, player.DevelopmentData.PackageData.GetItem(((RuneMergeRequest)request).ItemIdent)!.ConfigId, reply.Get<ReturnBreakItem>())),
        new(RequestRefinementItemCmd,
            (player, draw) => new RefinementItemRequest(Any(player, draw, EItemMain.EQUIP), [draw.Next(3)]), (player, request, reply) =>
            DevelopmentRules.RefineAffixes(player, ((RefinementItemRequest)request).EquipIdent, reply.Get<ReturnRefinementItem>().Result)),
        new(RequestBuyItemCmd, (_, draw) => new BuyItemRequest(draw.Next(1, 7), draw.Next(3), 1), (player, request, reply) =>
        {
            var wish = (BuyItemRequest)request;
            var found = reply.Get<List<Reward>>();
            Assert.Equal("", ShopRules.DoBuy(player, null, ShopConfigTable.Instance.Get(wish.ShopIdent)!, wish.BuyType, wish.BuyCount, found));
        }),
        new(RequestOpenItemCmd,
            (player, _) => new OpenItemRequest(First(player, ItemIds.SupplyChest), 1), (player, request, reply) =>
            Assert.Equal("", DevelopmentRules.Open(player, ((OpenItemRequest)request).Ident, 1, reply.Get<List<Reward>>()))),
        Simple<FreeItemRequest>(RequestFreeItemCmd, (player, draw) => new(First(player, ItemIds.PetEgg), draw.Next(3)),
            (player, ask) => DevelopmentRules.Choose(player, ask.ItemIdent, ask.Index, out _)),
        new(RequestHookRewardCmd, (_, _) => new HookRewardRequest(), (player, _, reply) =>
        {
            var idle = reply.Get<HookRewardReply>();
            player.UserAttributes.RollSeed = idle.RollSeed;
            player.UserAttributes.HookTime = TimeHelper.ServerTime;
            ResourceRules.ApplyRewards(player, idle.Rewards);
        }),
        new(RequestRewardActivityCmd, (_, draw) => new RewardActivityRequest(Gifts[draw.Next(Gifts.Length)], draw.Next(40), []), (player, request, reply) =>
        {
            var wish = (RewardActivityRequest)request;
            Assert.Equal("", GiftRules.DoClaim(player, reply.StateOf(wish.Ident), [wish.Param], out _));
        }),
        new(RequestTimeCostCmd, (_, draw) => new TimeCostRequest(draw.Next(AttemptTypes.Endless, AttemptTypes.Gold + 1)), (player, request, reply) =>
        {
            var mode = ((TimeCostRequest)request).TimeCostType;
            Assert.Equal("", ShopRules.DoAddAttempt(player, mode, reply.StateOf(mode == AttemptTypes.Endless ? ActivityType.Challenge : ActivityType.GoldMode)));
        }),
        new(RequestFoxFeedCmd, (_, draw) => new FoxFeedRequest(draw.Next(1, 3)), (player, request, reply) =>
        {
            var fox = reply.StateOf(ActivityType.AnimalFox);
            Assert.Equal("", ((FoxFeedRequest)request).FeedType == 1 ? CompanionRules.DoPlay(player, fox) : CompanionRules.DoFeed(player, fox));
        }),
        new(RequestRewardNobilityAdCmd, (_, _) => new RewardNobilityAdRequest(), (_, _, reply) => Assert.Equal("", NobilityRules.DoWatch(reply.Nobility))),
        new(RequestRewardNobilityChestCmd, (_, draw) => new RewardNobilityChestRequest(draw.Next(4)), (player, request, reply) =>
            Assert.Equal("", NobilityRules.DoOpen(player, reply.Nobility, ((RewardNobilityChestRequest)request).Ident))),
        new(RequestShopSellBuyCmd,
            (player, draw) => new ShopSellBuyRequest(player.TownData.NpcTable.Npcs.Keys.ElementAt(draw.Next(6))), (player, request, _) =>
            Assert.Equal("", ShopRules.DoBuy(player, player.TownData.NpcTable.Npcs[((ShopSellBuyRequest)request).Ident]))),
    ];

    [Fact]
    public void Client_and_server_have_the_same_player_after_every_request()
    {
        using var game = new ServerFixture();
        game.Server.Chance = new Engine.Rand(7);
        var ann = game.Join(isAdvanced: true);
        var draw = new Random(7);
        var done = new HashSet<EOpCode>();
        for (var i = 0; i < 2000; i++)
        {
            var step = Steps[draw.Next(Steps.Length)];
            var request = step.Ask(ann.Player, draw);
            var before = GameRun.StateOf(ann.Player);
            var account = game.Server.Accounts.Get(1)!;
            var activities = SerializeHelper.DeepCopy(account.Activities);
            var nobility = SerializeHelper.DeepCopy(account.Nobility);
            var answer = ann.Send(step.Code, request);
            if (answer.Text == "")
            {
                step.Follow(ann.Player, request, new NetMessageReader(answer.Values.GetValueOrDefault((byte)1) as byte[], activities, nobility));
                // Only the server counts the draws of chests.
                if (step.Code != RequestBuyItemCmd) Assert.Equal(SerializeHelper.Serialize(account.Activities), SerializeHelper.Serialize(activities));
                Assert.Equal(SerializeHelper.Serialize(account.Nobility), SerializeHelper.Serialize(nobility));
                done.Add(step.Code);
            }
            else Assert.Equal((step.Code, before), (step.Code, GameRun.StateOf(game.Server.Accounts.Get(1)!.Player)));
            Assert.True(GameRun.StateOf(game.Server.Accounts.Get(1)!.Player) == GameRun.StateOf(ann.Player), $"{i}: {request} {answer.Text}");
            if (i % 20 == 0) game.Time.Now = game.Time.Now.AddSeconds(90);
        }
        Assert.Equal(Steps.Select(step => step.Code).Order(), done.Order());

        // Every kind of action has also been counted for the tasks.
        var counted = game.Server.Accounts.Get(1)!.AllTime;
        Assert.DoesNotContain(
        [
            TCT_Total_UpgradeEquip, TCT_Total_UpgradeHero, TCT_Total_RefineHero, TCT_Total_DecomposeEquip, TCT_Total_BreakEquip, TCT_Total_RefinementItem,
            TCT_Total_UpgradeTalent, TCT_Total_MakeEquip, TCT_Total_GetBuildResources, TCT_Total_Shop, TCT_Total_ShopNPCCount,
        ], condition => counted[condition] == 0);
    }

    [Fact]
    public void A_full_bag_can_be_cleared_at_once()
    {
        using var game = new ServerFixture();
        var ann = game.Join(isAdvanced: true);
        var player = game.Server.Accounts.Get(1)!.Player;
        ResourceRules.AddItem(player, ItemIds.Gear(EItemEquipSub.MainWeapon, EItemQuality.GREEN), 3000);
        List<int> spares = [.. Spares().Select(piece => piece.Id)];
        Assert.InRange(spares.Count, 3000, 4000);
        Assert.Equal("", ann.Try(RequestDecomposeEquipItemCmd, new DecomposeEquipItemRequest(spares)));
        Assert.Empty(Spares());

        IEnumerable<PackageItemData> Spares() => player.DevelopmentData.PackageData.GetEquipment().Where(piece => !piece.EquipExt.IsEquipped);
    }

    [Fact]
    public void Every_request_has_its_rule()
    {
        var table = AllOperations.CreateTable();
        Assert.Equal([RequestLoginCmd, RequestReconnectionCmd],
            Protocol.Operations.Where(operation => operation.Value.Request is not null && table.Find(operation.Key) is null).Select(operation => operation.Key));
    }

    /// <summary>Requests with random content are refused or do no harm.</summary>
    [Fact]
    public void No_request_breaks_the_server()
    {
        using var game = new ServerFixture();
        var ann = game.Join(isAdvanced: true);
        var draw = new Random(3);
        var done = new HashSet<EOpCode>();
        int[] numbers = [0, 1, 2, 3, 10, 30, -1, 7000, 1000, 2400, 6000, 2100, 3000, int.MaxValue, int.MinValue];
        var stages = LevelStageConfigTable.Instance.GetAll();
        foreach (var (code, message) in Protocol.Operations)
        {
            if (message.Request is null || code is RequestLoginCmd or RequestReconnectionCmd) continue;
            for (var round = 0; round < 25; round++)
            {
                var fields = message.Request!.GetConstructors()[0].GetParameters().Select(field => field.Name switch
                {
                    "ClientStamp" => Protocol.ClientStamp,
                    "StageIdent" => stages[draw.Next(stages.Count)].Id,
                    _ => Make(field.ParameterType),
                }).ToArray();
                var request = (RequestMessage)Activator.CreateInstance(message.Request, fields)!;
                if (round % 5 == 0) ann.Connect();
                var refusal = ann.Try(code, request);
                Assert.True(refusal != Refusal.Storage, $"{request}: {string.Join('\n', game.LogLines.TakeLast(2))}");
                if (refusal == "") done.Add(code);
            }
        }
        Assert.InRange(done.Count, 60, 150);
        var player = game.Server.Accounts.Get(1)!.Player;
        Assert.True(player.UserAttributes is { Gold: >= 0, Gem: >= 0, Energy: >= 0, Exp: >= 0 });
        Assert.All(player.DevelopmentData.PackageData.Items.Values, item => Assert.True(item.Count > 0 && item.EquipExt.Level > 0));

        // Half of the numbers are small, because those may be ids of things in the bag.
        int Number() => draw.Next(2) == 0 ? draw.Next(80) : numbers[draw.Next(numbers.Length)];

        object Make(Type type) =>
            type == typeof(int) ? Number()
            : type == typeof(long) ? draw.NextInt64(long.MinValue, long.MaxValue)
            : type == typeof(bool) ? draw.Next(2) == 0
            : type == typeof(string) ? new[] { "", "sample.r13", "x'; DROP TABLE players", "WELCOME" }[draw.Next(4)]
            : type.IsEnum ? Enum.ToObject(type, draw.Next(-1, 78))
            : type == typeof(List<int>) ? Enumerable.Range(0, draw.Next(1, 4)).Select(_ => Number()).ToList()
            : new OrderedDictionary<int, int> { [1] = int.MaxValue, [2100] = numbers[draw.Next(numbers.Length)], [-1] = 5 };
    }

    private static Step Simple<TRequest>(EOpCode code, Func<PlayerData, Random, TRequest> ask, Func<PlayerData, TRequest, string> rule)
        where TRequest : RequestMessage =>
        new(code, ask, (player, request, _) => Assert.Equal("", rule(player, (TRequest)request)));

    private static int First(PlayerData player, int item) => player.DevelopmentData.PackageData.GetItemByConfigId(item)?.Id ?? 0;

    private static int Any(PlayerData player, Random draw, EItemMain type = 0)
    {
        var items = player.DevelopmentData.PackageData.Items.Values.Where(item => type == 0 || item.Config!.MainType == (int)type).ToList();
        return items.Count == 0 ? 0 : items[draw.Next(items.Count)].Id;
    }
}
