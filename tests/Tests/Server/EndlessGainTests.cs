using Data;
using Server;
using Xunit;

namespace Tests;

public sealed class EndlessGainTests : IDisposable
{
    /// <summary>Rounds after which the limits of a day are used up, and the rounds after these.</summary>
    private const int FirstRounds = 20, LastRounds = 3;

    private const int Plenty = 100_000_000;

    private readonly OperationTable operations = AllOperations.CreateTable();

    public void Dispose() => Opened.Names = [];

    /// <summary>
    /// Does everything that a player can do, again and again within the same minute. When the limits of the day are used up, whatever still gives him something
    /// must also cost something. Only battles may be free, because they take their time.
    /// </summary>
    [Fact]
    public void Nothing_can_be_had_for_nothing_without_end()
    {
        Opened.Names = [.. GameEvents.All.Select(gameEvent => gameEvent.Name)];
        using var game = new ServerFixture();
        game.Join(isAdvanced: true);
        var account = game.Server.Accounts.Get(1)!;
        var session = new Session(game.Server, connection: null!) { PlayerId = account.Id };
        MakeRich(account);
        var requests = MakeRequests(account.Player).Where(IsGranted).ToList();
        Assert.InRange(requests.Select(entry => entry.Code).Distinct().Count(), 80, 200);

        for (var round = 0; round < FirstRounds; round++) requests.ForEach(entry => IsGranted(entry));
        var gains = new int[requests.Count];
        for (var round = 0; round < LastRounds; round++)
        {
            var before = Possessions(account.Player);
            foreach (var (index, entry) in requests.Index())
            {
                if (!IsGranted(entry)) continue;
                var after = Possessions(account.Player);
                if (IsPureGain(before, after)) gains[index]++;
                before = after;
            }
        }
        Assert.Empty(requests.Where((_, index) => gains[index] == LastRounds).Select(entry => $"{entry.Request}"));

        bool IsGranted((EOpCode Code, RequestMessage Request) entry) =>
            !operations.Find(entry.Code)!.Run(session, SerializeHelper.Serialize(entry.Request)).IsRefused;
    }

    /// <summary>Gives the player all that is sold for money, and so much of everything else that he can always pay. He has also finished his tasks.</summary>
    private static void MakeRich(Account account)
    {
        var player = account.Player;
        player.UserAttributes.Level = PlayerLevelConfigTable.Instance.GetAll()[^1].Level / 2;
        player.UserAttributes.Gold = player.UserAttributes.Gem = player.UserAttributes.Energy = Plenty;
        player.PveRecords.MarkWon([.. StageIds.Map, .. StageIds.DifficultMap]);
        foreach (var row in ItemConfigTable.Instance.GetAll().Where(row => !DevelopmentRules.IsStoryOnly(row.Id)))
            ResourceRules.AddItem(player, row.Id, row.StackLimit == 1 ? 1 : Plenty);
        foreach (var offer in RechargeConfigTable.Instance.GetAll().Where(offer => offer.Price > 0)) Purchases.RecordPurchase(account, offer);
        foreach (var condition in Enum.GetValues<TaskConditionType>()) account.Count(condition, Plenty);
    }

    /// <summary>Returns how much the player has of everything, by its item id. What he has ordered in the workshop counts, because it is paid for.</summary>
    private static Dictionary<int, long> Possessions(PlayerData player)
    {
        var user = player.UserAttributes;
        var counts = new Dictionary<int, long>();
        Add(ItemIds.Gold, user.Gold);
        Add(ItemIds.Gem, user.Gem);
        Add(ItemIds.Energy, user.Energy);
        Add(ItemIds.Experience, (long)Plenty * user.Level + user.Exp);
        foreach (var item in player.DevelopmentData.PackageData.Items.Values)
        {
            Add(item.ConfigId, item.Count);
            foreach (var rune in item.EquipExt.Runes) Add(rune, 1);
        }
        foreach (var order in player.TownData.MakeTable.Items.Values) Add(order.ItemId, order.Count);
        return counts;

        void Add(int item, long count) => counts[item] = counts.GetValueOrDefault(item) + count;
    }

    private static bool IsPureGain(Dictionary<int, long> before, Dictionary<int, long> after) =>
        before.All(thing => after.GetValueOrDefault(thing.Key) >= thing.Value)
        && after.Any(thing => thing.Value > before.GetValueOrDefault(thing.Key));

    /// <summary>Makes all requests that change the player and do not report a battle, with every id that they may name.</summary>
    private IEnumerable<(EOpCode Code, RequestMessage Request)> MakeRequests(PlayerData player)
    {
        int[] numbers = [.. Enumerable.Range(0, 12)];
        int[] ids =
        [
            .. new[]
            {
                Enumerable.Range(0, 40), player.DevelopmentData.PackageData.Items.Keys, ItemConfigTable.Instance.GetAll().Select(row => row.Id),
                ShopConfigTable.Instance.GetAll().Select(row => row.Id), ShopGenConfigTable.Instance.GetAll().Select(row => row.Id),
                LevelStageConfigTable.Instance.GetAll().Select(row => row.Id), TalentTreeLifeConfigTable.Instance.GetAll().Select(row => row.Id),
                TampleConfigTable.Instance.GetAll().Select(row => row.Id), TownRules.UpgradableBuildings,
            }.SelectMany(static group => group).Distinct(),
        ];
        string[] offers = [.. RechargeConfigTable.Instance.GetAll().Select(offer => offer.ProductId)];
        foreach (var (code, message) in Protocol.Operations)
        {
            if (operations.Find(code) is not { IsChange: true }) continue;
            var fields = message.Request!.GetConstructors()[0].GetParameters();
            if (fields.Any(field => field.Name is "ClientStamp" or "HealthDic")) continue;
            IEnumerable<object[]> choices = [[]];
            foreach (var field in fields)
            {
                // The first field says what the request is about, the others how or how often.
                var values = field.Position == 0 && field.Name != nameof(DrawRequest.Type) ? ids : numbers;
                object[] contents = field.ParameterType switch
                {
                    var type when type == typeof(int) => [.. values.Cast<object>()],
                    var type when type == typeof(List<int>) => [.. values.Select(value => new List<int> { value })],
                    var type when type == typeof(bool) => [false, true],
                    var type when type == typeof(string) => field.Name == nameof(OrderRequest.StoreId) ? offers : [""],
                    var type => [.. Enum.GetValues(type).Cast<object>()],
                };
                choices = choices.SelectMany(choice => contents.Select(content => (object[])[.. choice, content]));
            }
            foreach (var choice in choices) yield return (code, Protocol.Request(code, choice));
        }
    }
}
