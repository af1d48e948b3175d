using Client;
using Data;
using Engine;
using Server;
using Xunit;

namespace Tests;

/// <summary>
/// A simulated player. He plays battles that are new to him in the running game, from the window to the result, and only reports those again that he has won
/// before. Everything else he requests from the server as the windows do.
/// </summary>
internal sealed partial class SimulatedPlayer : GameRun
{
    /// <summary>Minutes of every visit that he spends on rewards, heroes and shops.</summary>
    private const float ChoreMinutes = 4;

    /// <summary>Maximum number of requests in one day. With more of them something can be had without end.</summary>
    private const int MaxRequests = 20_000;

    /// <summary>Features that would open above this level are meant to stay closed.</summary>
    private const int MaxLevel = 60;

    private readonly PlayHabits habits;
    private readonly TestTime time;
    private readonly HashSet<string> milestones = [];
    private ModeDoor[] openDoors = [];
    private float minutesLeft;
    private int gifts, requests;

    public SimulatedPlayer(PlayHabits habits, TestTime time, int seed)
    {
        this.habits = habits;
        this.time = time;
        // Before the login, because the server takes the seed of its own random numbers from these and draws some for each new player.
        Rand.Seed(seed);
        LogIn("Ann", isNew: true);
        MainScript.Instance!.OpenGuide = false;
        BattleWindows.Init();
        if (habits.HasCard) Buy(RechargeConfigTable.Instance.Get(OfferIds.MonthCard)!.ProductId);
    }

    public ResourceLedger Ledger { get; } = new();

    private static PackageData Bag => ServerPlayer.DevelopmentData.PackageData;

    private static PackageItemData Hero => Bag.GetItemByConfigId(ServerPlayer.UserAttributes.HeroId)!;

    /// <summary>Plays one day, counted from 1.</summary>
    public Day PlayDay(int number)
    {
        gifts = 0;
        requests = 0;
        fights = 0;
        losses = 0;
        openDoors = Array.FindAll(ModeDoor.All, door => door.RefusalFor(ServerPlayer) == "");
        var before = milestones.ToArray();
        var gold = Ledger.Of(ResourceLedger.Gold);
        var gems = Ledger.Of(ResourceLedger.Gems);
        foreach (var hour in habits.Hours)
        {
            time.Now = habits.Begin.AddDays(number - 1).AddHours(hour);
            Run(1.2f);
            minutesLeft = habits.Minutes - ChoreMinutes;
            isBeaten = false;
            Collect();
            Grow();
            PlayModes(onlyNew: true);
            while (minutesLeft > 0 && TakeNextStage()) Grow();
            PlayModes(onlyNew: false);
            while (minutesLeft > 0 && (TakeNextStage() || Farm())) Grow();
            Collect();
            Grow();
        }
        milestones.UnionWith(Milestones.Of(ServerPlayer));
        return new Day(
            number, ServerPlayer.PveRecords.Stages.Keys.Count(IsMap), ServerPlayer.UserAttributes.Level, Hero.EquipExt, HeroPower.Of(ServerPlayer), fights, losses, gifts,
            Ledger.Of(ResourceLedger.Gold).Earned - gold.Earned, Ledger.Of(ResourceLedger.Gems).Earned - gems.Earned, [.. milestones.Except(before)]);
    }

    /// <summary>Modes that were open to him all day and that he has never played.</summary>
    public IEnumerable<string> Unplayed() => openDoors.Where(door => door.Mode is { } mode && !played.Contains(mode)).Select(door => door.Window);

    public IEnumerable<string> NeverHad() =>
        from row in ItemConfigTable.Instance.GetAll()
        where (EItemMain)row.MainType is not (0 or EItemMain.EQUIP or EItemMain.RUNE) && row.Id < ResourceLedger.HeroFragments
        where Ledger.Of(row.Id) == default && Bag.GetItemByConfigId(row.Id) is null
        select ResourceLedger.NameOf(row.Id);

    /// <summary>Features that are still closed to him.</summary>
    public static IEnumerable<int> LockedFeatures() =>
        FunctionOpenConfigTable.Instance.GetAll()
            .Where(row => row is { UnlockValue: 0, RequiredLevel: <= MaxLevel } && !FeatureUnlock.IsOpen(row.Id, ServerPlayer)).Select(row => row.Id);

    private static bool IsMap(int stage) => StageIds.IsIn(stage, StageIds.OfMap) || StageIds.IsIn(stage, StageIds.OfDifficultMap);

    /// <summary>Requests a reward, and counts it if the server grants it.</summary>
    private bool Claim(RequestMessage request)
    {
        var isGiven = Do(request);
        if (isGiven) gifts++;
        return isGiven;
    }

    private bool Do(RequestMessage request) =>
        Do(Protocol.Operations.First(operation => operation.Value?.Request == request.GetType()).Key, request);

    /// <summary>Sends a request and waits for the answer. Returns whether it was granted.</summary>
    private bool Do(EOpCode code, RequestMessage request)
    {
        var before = ResourceLedger.Count(ServerPlayer);
        var answer = (string?)null;
        var isReturn = request is BreakItemRequest || request is DecomposeEquipItemRequest { ItemIdents: [var piece] } && Bag.GetItem(piece)!.EquipExt.Level > 1;
        ClientNetworkManager.Instance.SendRequest(code, request, (error, _) => answer = error);
        RunUntil(() => answer is not null, $"{request}");
        Assert.True(answer != Refusal.Storage, $"{request}: {answer}");
        Assert.True(requests++ < MaxRequests, $"{request} has no end.");
        Ledger.Record(before, ResourceLedger.Count(ServerPlayer), request switch
        {
            RewardActivityRequest operation => $"{operation.Ident}",
            BuyItemRequest operation => $"shop {operation.ShopIdent}",
            _ => request.GetType().Name.Replace("Request", ""),
        }, isReturn);
        return answer == "";
    }

    private void Buy(string product)
    {
        string? order = null;
        ClientNetworkManager.Instance.SendRequest(EOpCode.RequestCheckOrderCmd, new CheckOrderRequest(product, SDKManager.Instance.GetUid(), Protocol.Channel),
            (_, reply) => order = reply.Get<string>());
        RunUntil(() => order is not null, product);
        LocalServer.Running!.Orders.MarkPaid(order!);
        Do(new OrderRequest(product, SDKManager.Instance.GetUid(), Protocol.Channel, order!, ""));
    }
}
