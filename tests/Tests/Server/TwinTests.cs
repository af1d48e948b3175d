/*
 * Checks, through whole requests to a ServerFixture, that client and server apply the same rules.
 * A Step pairs a maker of requests with the rule that the client runs on a granted answer; the
 * main test draws steps at random, sends each request, applies the rule to ann.Player and compares
 * the result with the server's account. A refused request must leave the server's player as it
 * was. The other tests empty a bag of 3000 spare pieces, look for requests without a handler, and
 * send random content. The client's draws have fixed seeds, so their order is part of the run.
 */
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
        EOpCode Code, Func<PlayerData, Random, RequestMessage> MakeRequest, Action<PlayerData, RequestMessage, NetMessageReader> Apply);

    /// <summary>Body of an answer, and the records that the client had fetched before.</summary>
    private sealed class NetMessageReader(byte[]? body, ActivityStateList activities, NobilityData nobility)
    {
        /// <summary>
        /// This is the copy made before the request. A rule that changes it changes what the test
        /// then compares with the server's record.
        /// </summary>
        public NobilityData Nobility => nobility;

        /// <summary>
        /// The body is null when the answer holds no byte array under key 1, so only steps whose
        /// answer carries a record may call this.
        /// </summary>
        public T Get<T>() => SerializeHelper.Deserialize<T>(body!);

        /// <summary>
        /// Hands out the state from the copied list itself, so that the changes a rule makes to it
        /// show up when the list is compared with the server's.
        /// </summary>
        public ActivityStateData StateOf(ActivityType activity) => activities.States[activity];
    }

    /// <summary>
    /// RequestRewardActivityCmd draws one of these together with a parameter from 0 to 39. Pairs
    /// that do not fit are refused, which the main test also accepts.
    /// </summary>
    private static readonly ActivityType[] Gifts =
    [
        ActivityType.DailySign, ActivityType.DailySignChest, ActivityType.SevenSign, ActivityType.DailyGem, ActivityType.LevelInvestI,
        ActivityType.ChapterInvest, ActivityType.VIPCard, ActivityType.FirstPay, ActivityType.MonthCard,
    ];

    /// <summary>
    /// Each step needs a code of its own, because the main test ends by comparing these codes with
    /// the set of granted ones. With 28 steps and 2000 rounds a step is tried about 71 times, and
    /// at least one try must be granted. Adding or moving a step shifts all later random draws, so
    /// an unrelated step may then fail.
    /// </summary>
    private static readonly Step[] Steps =
    [
        Simple<UpgradeItemRequest>(RequestUpgradeItemCmd, (player, random) => new([PickItem(player, random)], random.Next(2) == 0),
            (player, request) => DevelopmentRules.Upgrade(player, request.Ids, request.Auto)),
        Simple<RefineItemRequest>(RequestRefineItemCmd, (player, random) =>
            new(PickItem(player, random, EItemMain.HERO)), (player, request) => DevelopmentRules.AddStar(player, request.Ident)),
        Simple<UnlockItemRequest>(RequestUnlockItemCmd, (_, random) =>
            new(1000 + 10 * random.Next(19)), (player, request) => DevelopmentRules.Unlock(player, request.ItemIdent)),
        Simple<ItemEquipedRequest>(RequestItemEquipedCmd, (player, random) => new([PickItem(player, random, EItemMain.EQUIP)], random.Next(4) > 0),
            (player, request) => DevelopmentRules.Wear(player, request.Ids, request.Equiped)),
        Simple<ItemEquipedPetRequest>(RequestItemEquipedPetCmd, (player, random) => new(PickItem(player, random, EItemMain.PET), random.Next(2) == 0),
            (player, request) => DevelopmentRules.EquipPet(player, request.Ident, request.Equiped)),
        Simple<DecomposeEquipItemRequest>(RequestDecomposeEquipItemCmd, (player, random) => new([PickItem(player, random, EItemMain.EQUIP)]),
            (player, request) => DevelopmentRules.Decompose(player, request.ItemIdents)),
        Simple<DecomposeItemRequest>(RequestDecomposeItemCmd, (_, random) => new(ItemIds.StrengtheningStone, random.Next(1, 5)),
            (player, request) => DevelopmentRules.DecomposeMaterial(player, request.ConfigId, request.Count)),
        Simple<RuneEquipedRequest>(RequestRuneEquipedCmd, (player, random) => new(PickItem(player, random, EItemMain.EQUIP), 11000, random.Next(3) > 0),
            (player, request) => DevelopmentRules.Socket(player, request.EquipIdent, request.RuneIdent, request.Equiped)),
        Simple<UnlockTalentRequest>(RequestUnlockTalentCmd, (_, random) => new(NodeIds.TimeArtifacts[random.Next(3)], random.Next(2) == 0),
            (player, request) => DevelopmentRules.UpgradeTalent(player, request.TalentIdent, request.Auto)),
        Simple<SpawnShopNPCRequest>(RequestSpawnShopNPC, (_, _) => new(NodeIds.Statue), (player, request) => DevelopmentRules.UpgradeTemple(player, request.TampleIdent)),
        Simple<InvestBuildRequest>(RequestInvestBuildCmd, (_, random) =>
            new(1000 * random.Next(1, 5)), (player, request) => TownRules.StartUpgrade(player, request.Ident)),
        Simple<UpgradeBuildRequest>(RequestUpgradeBuildCmd, (_, random) =>
            new(1000 * random.Next(1, 5)), (player, request) => TownRules.FinishUpgrade(player, request.Ident)),
        Simple<MakeItemRequest>(RequestMakeItemCmd, (_, random) =>
            new(100 + 10 * random.Next(4), 1), (player, request) => TownRules.Order(player, request.GenIdent, request.Num)),
        Simple<GetMakeItemRequest>(RequestGetMakeItemCmd, (_, random) => new(random.Next(20)), (player, request) => TownRules.Collect(player, request.Ident)),
        new(RequestGetBuildResourcesCmd, (_, random) => new GetBuildResourcesRequest(1000 * random.Next(2, 5)), (player, request, reply) =>
        {
            // The client's copy brings its production up to date first, and only then takes out
            // the reward that the server has answered with.
            TownRules.UpdateProduction(player);
            TownRules.TakeProduction(player, ((GetBuildResourcesRequest)request).Ident, reply.Get<Reward>());
        }),
        new(RequestBreakItemCmd, (player, random) => new BreakItemRequest(PickItem(player, random, EItemMain.EQUIP)), (player, request, reply) =>
            DevelopmentRules.BreakThrough(player, ((BreakItemRequest)request).ItemIdent, reply.Get<ReturnBreakItem>().Result)),
        new(RequestRuneMergeCmd, (player, random) => new RuneMergeRequest(PickItem(player, random, EItemMain.RUNE), random.Next(2) == 0), (player, request, reply) =>
            DevelopmentRules.MergeRunes(
                player, player.DevelopmentData.PackageData.GetItem(((RuneMergeRequest)request).ItemIdent)!.ConfigId, reply.Get<ReturnBreakItem>())),
        new(RequestRefinementItemCmd,
            (player, random) => new RefinementItemRequest(PickItem(player, random, EItemMain.EQUIP), [random.Next(3)]), (player, request, reply) =>
            DevelopmentRules.ReplaceAffixes(player, ((RefinementItemRequest)request).EquipIdent, reply.Get<ReturnRefinementItem>().Result)),
        new(RequestBuyItemCmd, (_, random) => new BuyItemRequest(random.Next(1, 7), random.Next(3), 1), (player, request, reply) =>
        {
            // The rule is given the rewards from the answer instead of finding its own, so both
            // copies gain the same things even where the server drew them at random.
            var purchase = (BuyItemRequest)request;
            var rewards = reply.Get<List<Reward>>();
            Assert.Equal(Refusal.None, ShopRules.DoBuy(player, null, ShopConfigTable.Instance.Get(purchase.ShopIdent)!, purchase.BuyType, purchase.BuyCount, rewards));
        }),
        new(RequestOpenItemCmd,
            (player, _) => new OpenItemRequest(FindItem(player, ItemIds.SupplyChest), 1), (player, request, reply) =>
            Assert.Equal(Refusal.None, DevelopmentRules.Open(player, ((OpenItemRequest)request).Ident, 1, reply.Get<List<Reward>>()))),
        Simple<FreeItemRequest>(RequestFreeItemCmd, (player, random) => new(FindItem(player, ItemIds.PetEgg), random.Next(3)),
            (player, request) => DevelopmentRules.Choose(player, request.ItemIdent, request.Index, out _)),
        new(RequestHookRewardCmd, (_, _) => new HookRewardRequest(), (player, _, reply) =>
            Assert.Equal(Refusal.None, IdleRules.DoTake(player, reply.Get<HookRewardReply>()))),
        new(RequestRewardActivityCmd, (_, random) => new RewardActivityRequest(Gifts[random.Next(Gifts.Length)], random.Next(40), []), (player, request, reply) =>
        {
            // The request carries a single number while the rule takes a list, hence the list of
            // one. The rule works on the copied state, which is compared with the server's
            // afterwards.
            var claim = (RewardActivityRequest)request;
            Assert.Equal(Refusal.None, GiftRules.DoClaim(player, reply.StateOf(claim.Ident), [claim.Param], out _));
        }),
        new(RequestTimeCostCmd, (_, random) => new TimeCostRequest(random.Next(AttemptTypes.Endless, AttemptTypes.Gold + 1)), (player, request, reply) =>
        {
            // Random.Next leaves out its upper bound, so the + 1 in the request lets Gold be drawn
            // too. Endless keeps its attempts in the state of Challenge, any other mode drawn here
            // in that of GoldMode.
            var mode = ((TimeCostRequest)request).TimeCostType;
            Assert.Equal(Refusal.None, ShopRules.DoAddAttempt(player, mode, reply.StateOf(mode == AttemptTypes.Endless ? ActivityType.Challenge : ActivityType.GoldMode)));
        }),
        new(RequestFoxFeedCmd, (_, random) => new FoxFeedRequest(random.Next(1, 3)), (player, request, reply) =>
        {
            // The request draws 1 or 2: 1 plays with the fox and 2 feeds it. Both rules work on
            // the same copied state.
            var fox = reply.StateOf(ActivityType.AnimalFox);
            Assert.Equal(Refusal.None, ((FoxFeedRequest)request).FeedType == 1 ? CompanionRules.DoPlay(player, fox) : CompanionRules.DoFeed(player, fox));
        }),
        new(RequestRewardNobilityAdCmd, (_, _) => new RewardNobilityAdRequest(), (_, _, reply) => Assert.Equal(Refusal.None, NobilityRules.DoWatch(reply.Nobility))),
        new(RequestRewardNobilityChestCmd, (_, random) => new RewardNobilityChestRequest(random.Next(4)), (player, request, reply) =>
            Assert.Equal(Refusal.None, NobilityRules.DoOpen(player, reply.Nobility, ((RewardNobilityChestRequest)request).Ident))),
        new(RequestShopSellBuyCmd,
            (player, random) => new ShopSellBuyRequest(player.TownData.NpcTable.Npcs.Keys.ElementAt(random.Next(6))), (player, request, _) =>
            Assert.Equal(Refusal.None, ShopRules.DoBuy(player, player.TownData.NpcTable.Npcs[((ShopSellBuyRequest)request).Ident]))),
    ];

    [Fact]
    public void Client_and_server_have_the_same_player_after_every_request()
    {
        using var game = new ServerFixture();
        // The server draws from its own generator and the requests from another. With both seeded,
        // a failure in round i comes back in the same round.
        game.Server.Random = new Engine.Rand(7);
        var ann = game.Join(isAdvanced: true);
        var random = new Random(7);
        var granted = new HashSet<EOpCode>();
        for (var i = 0; i < 2000; i++)
        {
            var step = Steps[random.Next(Steps.Length)];
            var request = step.MakeRequest(ann.Player, random);
            // Taken from the client's copy, which the previous round has shown to equal the
            // server's. If the request is refused, the server's player must still have this state.
            var before = GameRun.StateOf(ann.Player);
            var account = game.Server.Accounts.Get(1)!;
            // Both copies must be made before the request is sent, because the server changes the
            // account's own records while it answers. Copied later, they would already hold the
            // change, and the client's rule would apply it a second time.
            var activities = SerializeHelper.DeepCopy(account.Activities);
            var nobility = SerializeHelper.DeepCopy(account.Nobility);
            var answer = ann.Send(step.Code, request);
            if (answer.Text == "")
            {
                // Many answers have no body. The missing value then becomes null, which does no
                // harm to steps made by Simple, as they never read it.
                step.Apply(ann.Player, request, new NetMessageReader(answer.Values.GetValueOrDefault((byte)1) as byte[], activities, nobility));
                // Only the server counts the draws of chests.
                if (step.Code != RequestBuyItemCmd) Assert.Equal(SerializeHelper.Serialize(account.Activities), SerializeHelper.Serialize(activities));
                // Compared after every granted step, also those that do not touch nobility, so a
                // change that the server makes and the client's rule does not is noticed.
                Assert.Equal(SerializeHelper.Serialize(account.Nobility), SerializeHelper.Serialize(nobility));
                granted.Add(step.Code);
            }
            else Assert.Equal((step.Code, before), (step.Code, GameRun.StateOf(game.Server.Accounts.Get(1)!.Player)));
            // Runs after refusals as well. The message names the round, the request and the reason
            // of the refusal, which is empty if the request was granted.
            Assert.True(GameRun.StateOf(game.Server.Accounts.Get(1)!.Player) == GameRun.StateOf(ann.Player), $"{i}: {request} {answer.Text}");
            // The clock moves on in 100 of the 2000 rounds, by 9000 seconds or two and a half
            // hours in all, so that steps which depend on time can be granted. It moves only after
            // the comparison.
            if (i % 20 == 0) game.Time.Now = game.Time.Now.AddSeconds(90);
        }
        // Fails if a step was refused each time, since its rule would then never have been tested.
        // Both sides are sorted because a set has no order to rely on.
        Assert.Equal(Steps.Select(step => step.Code).Order(), granted.Order());

        // Every kind of action has also been counted for the tasks.
        var counted = game.Server.Accounts.Get(1)!.AllTime;
        // The predicate picks conditions whose counter is still zero, so the check passes only if
        // every listed one has been counted at least once.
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
        // The ids are put into a list now, because Spares reads the bag anew each time it is
        // enumerated. The last check relies on that to see the bag after the request.
        List<int> spares = [.. Spares().Select(piece => piece.Id)];
        // The added pieces alone make 3000, which shows that each has an entry of its own instead
        // of sharing one with a count. The rest of the range is room for spare pieces that the
        // player already had.
        Assert.InRange(spares.Count, 3000, 4000);
        Assert.Equal(Refusal.None, ann.Try(RequestDecomposeEquipItemCmd, new DecomposeEquipItemRequest(spares)));
        Assert.Empty(Spares());

        IEnumerable<PackageItemData> Spares() => player.DevelopmentData.PackageData.GetEquipment().Where(piece => !piece.EquipExt.IsEquipped);
    }

    [Fact]
    public void Every_request_has_its_handler()
    {
        var table = AllOperations.CreateTable();
        // Operations without a Request type are passed over. The remaining codes end up in the
        // failure message, so a new request without a handler is named there.
        var missing = Protocol.Operations
            .Where(operation => operation.Value.Request is not null && table.Find(operation.Key) is null)
            .Select(operation => operation.Key)
            .Except([RequestLoginCmd, RequestReconnectionCmd]) // answered by GameService itself
            .ToList();
        Assert.True(missing.Count == 0, $"These requests have no handler in src/Server/Operations: {string.Join(", ", missing)}");
    }

    /// <summary>Requests with random content are refused or do no harm.</summary>
    [Fact]
    public void No_request_breaks_the_server()
    {
        using var game = new ServerFixture();
        var ann = game.Join(isAdvanced: true);
        var random = new Random(3);
        var granted = new HashSet<EOpCode>();
        // Holds zero, negative numbers and both ends of the int range, so that sums and products
        // in the rules are tried at their limits.
        int[] numbers = [0, 1, 2, 3, 10, 30, -1, 7000, 1000, 2400, 6000, 2100, 3000, int.MaxValue, int.MinValue];
        var stages = LevelStageConfigTable.Instance.GetAll();
        var operations = AllOperations.CreateTable();
        foreach (var (code, message) in Protocol.Operations)
        {
            if (message.Request is null || code is RequestLoginCmd or RequestReconnectionCmd) continue;
            // False also when no handler is found, so the check for an unchanged player applies
            // only to handlers that are registered as queries.
            var isQuery = operations.Find(code) is { IsChange: false };
            for (var round = 0; round < 25; round++)
            {
                // Values are made in the order of the constructor's parameters, as
                // Activator.CreateInstance needs them. ClientStamp and StageIdent get real values,
                // since random ones would seldom match.
                var fields = message.Request!.GetConstructors()[0].GetParameters().Select(field => field.Name switch
                {
                    "ClientStamp" => Protocol.ClientStamp,
                    "StageIdent" => stages[random.Next(stages.Count)].Id,
                    _ => Make(field.ParameterType),
                }).ToArray();
                var request = (RequestMessage)Activator.CreateInstance(message.Request, fields)!;
                // Rounds 0, 5, 10, 15 and 20 start on a new connection; the rounds between them go
                // on with the one in use.
                if (round % 5 == 0) ann.Connect();
                // Only queries need the state from before. For other requests the comparison is
                // skipped, so the empty text is never looked at.
                var before = isQuery ? GameRun.StateOf(game.Server.Accounts.Get(1)!.Player) : "";
                var refusal = ann.Try(code, request);
                // What a query changes would not be saved.
                Assert.True(!isQuery || GameRun.StateOf(game.Server.Accounts.Get(1)!.Player) == before,
                    $"{request} changes the player: its handler must be added with {nameof(OperationTable.AddChange)}.");
                // Any other refusal is a fair answer to random content. This one fails the test,
                // and the last two log lines are shown to help find the cause.
                Assert.True(refusal != Refusal.Storage, $"{request}: {string.Join('\n', game.LogLines.TakeLast(2))}");
                if (refusal == "") granted.Add(code);
            }
        }
        // The lower bound keeps the test meaningful: if nearly everything were refused, the checks
        // on the player below would prove little.
        Assert.InRange(granted.Count, 60, 150);
        var player = game.Server.Accounts.Get(1)!.Player;
        // Requests with huge or negative numbers may have been granted, so a sum that fell below
        // zero or an item left with a count of zero would show here.
        Assert.True(player.UserAttributes is { Gold: >= 0, Gem: >= 0, Energy: >= 0, Exp: >= 0 });
        Assert.All(player.DevelopmentData.PackageData.Items.Values, item => Assert.True(item.Count > 0 && item.EquipExt.Level > 0));

        // Half of the numbers are small, because those may be ids of things in the bag.
        int Number() => random.Next(2) == 0 ? random.Next(80) : numbers[random.Next(numbers.Length)];

        // Enums get numbers from -1 to 77, whether defined or not, as Enum.ToObject does not check
        // them. Lists hold one to three numbers and may repeat one. Every type not named gets the
        // dictionary, so a request with a new type of parameter needs a branch here, or creating
        // it fails.
        object Make(Type type) =>
            type == typeof(int) ? Number()
            : type == typeof(long) ? random.NextInt64(long.MinValue, long.MaxValue)
            : type == typeof(bool) ? random.Next(2) == 0
            : type == typeof(string) ? new[] { "", "sample.r13", "x'; DROP TABLE players", "WELCOME" }[random.Next(4)]
            : type.IsEnum ? Enum.ToObject(type, random.Next(-1, 78))
            : type == typeof(List<int>) ? Enumerable.Range(0, random.Next(1, 4)).Select(_ => Number()).ToList()
            : new OrderedDictionary<int, int> { [1] = int.MaxValue, [2100] = numbers[random.Next(numbers.Length)], [-1] = 5 };
    }

    /// <summary>
    /// For rules that need nothing from the answer but its being granted. The rule returns its
    /// refusal as text, and refusing what the server has granted fails the test.
    /// </summary>
    private static Step Simple<TRequest>(EOpCode code, Func<PlayerData, Random, TRequest> request, Func<PlayerData, TRequest, string> rule)
        where TRequest : RequestMessage =>
        new(code, request, (player, request, _) => Assert.Equal(Refusal.None, rule(player, (TRequest)request)));

    /// <summary>
    /// Gives 0 if the player has no such item; the request is then sent with that id all the same.
    /// </summary>
    private static int FindItem(PlayerData player, int item) => player.DevelopmentData.PackageData.GetItemByConfigId(item)?.Id ?? 0;

    /// <summary>
    /// A type of 0 allows every kind of item, and Config is then not read. With nothing to choose
    /// from the result is 0; without that case, indexing the empty list would throw.
    /// </summary>
    private static int PickItem(PlayerData player, Random random, EItemMain type = 0)
    {
        var items = player.DevelopmentData.PackageData.Items.Values.Where(item => type == 0 || item.Config!.MainType == (int)type).ToList();
        return items.Count == 0 ? 0 : items[random.Next(items.Count)].Id;
    }
}
