using System.Reflection;
using Client;
using Data;

namespace Content;

/// <summary>Checks the rows of all tables together. Each rule finds a mistake that would raise no error in the game.</summary>
internal sealed partial class TableChecks(TableBook book, Action<string, string> fault)
{
    /// <summary>Columns that hold the key of a text.</summary>
    private static readonly HashSet<string> TextColumns = ["Name", "Desc", "Tip", "Text", "TextKey", "ProductName", "MailTitle", "MailText"];

    /// <summary>Columns that hold the address of something the game loads.</summary>
    private static readonly HashSet<string> AddressColumns =
        ["Icon", "Portrait", "ModelAsset", "PreviewModelAsset", "SceneAddress", "MusicList", "TreePath", "PickupSound", "VoiceName"];

    /// <summary>Returns all addresses that the tables refer to, each with the first row that does.</summary>
    public IEnumerable<(string Address, string Location)> Addresses() =>
        (from table in book.AllRows
         from column in table.Row.GetProperties()
         where AddressColumns.Contains(column.Name)
         from row in table.Rows
         from address in column.GetValue(row.Value) as List<string> ?? [(string)column.GetValue(row.Value)!]
         where address.Length > 0
         select (address, $"{table.Row.Name} {TableBook.KeyText(row.Key)}, {column.Name}")).DistinctBy(named => named.address)
        .Concat(GameEvents.All.Select(gameEvent => (gameEvent.Picture, $"{gameEvent.Id}")))
        .Concat(EventGame.All.Select(game => BackdropOf(game.Event, game.Page)))
        .Concat(GameEvents.All.Select(static gameEvent => BackdropOf(gameEvent, EventPage.Skin)).Where(static skin => NamedWindow.Exists(skin.Location)));

    public void Run()
    {
        foreach (var table in book.Missing) fault(table, "has no rows in src/Content/Tables: the server would not start");
        CheckRewardsAndTexts();
        CheckItems();
        CheckBattle();
        CheckStages();
        CheckGrowth();
        CheckTrade();
        CheckEvents();
    }

    private static (string Address, string Location) BackdropOf(GameEvent gameEvent, EventPage page) => (page.BackdropOf(gameEvent), page.WindowOf(gameEvent));

    /// <summary>Reports all rows that break a rule.</summary>
    private void RequireEach<T>(string column, Func<T, bool> holds, string text)
    {
        foreach (var (key, row) in book.Rows<T>())
            if (!holds(row)) Fault(typeof(T), key, column, text);
    }

    private void Fault(Type table, long key, string column, string text) => fault($"{table.Name} {TableBook.KeyText(key)}", $"{column} {text}");

    /// <summary>Reports a table that breaks a rule as a whole.</summary>
    private void Require<T>(bool holds, string text)
    {
        if (!holds) fault(typeof(T).Name, text);
    }

    private IEnumerable<T> All<T>() => book.Rows<T>().Values;

    /// <summary>Groups the rows that belong together, such as the levels of a skill. They keep their order.</summary>
    private IEnumerable<IGrouping<int, T>> Groups<T>(Func<T, int> group) => All<T>().GroupBy(group);

    /// <summary>Checks that the texts, and the goods in prices and rewards, exist in all rows of all tables.</summary>
    private void CheckRewardsAndTexts()
    {
        foreach (var (table, rows) in book.AllRows)
        {
            if (table == typeof(LanguageConfig) || table == typeof(BotNameConfig)) continue;
            var texts = table.GetProperties().Where(column => column.PropertyType == typeof(string) && TextColumns.Contains(column.Name)).ToArray();
            var goods = table.GetProperties().Where(IsGoods).ToArray();
            foreach (var (key, row) in rows)
            {
                foreach (var column in texts)
                {
                    if (column.GetValue(row) is string { Length: > 0 } text && !book.Texts.Has(text))
                        Fault(table, key, column.Name, $"names the text '{text}', which does not exist");
                }
                foreach (var column in goods)
                {
                    foreach (var entry in GoodsOf(column.GetValue(row)))
                        if (FaultOf(entry) is { } wrong) Fault(table, key, column.Name, $"has ({entry}), which {wrong}");
                }
            }
        }
    }

    private static bool IsGoods(PropertyInfo column) => column.PropertyType == typeof(GoodsEntry) || column.PropertyType == typeof(List<GoodsEntry>);

    private static IEnumerable<GoodsEntry> GoodsOf(object? value) => value as List<GoodsEntry> ?? (value is GoodsEntry goods ? [goods] : []);

    private string? FaultOf(GoodsEntry goods) => (ERewardMainType)goods.MainType switch
    {
        _ when goods.Number <= 0 => "gives or costs nothing; leave out the price of free things",
        ERewardMainType.Money => Enum.IsDefined((EMoneySubType)goods.SubType) ? null : "is no kind of money",
        ERewardMainType.Exp => null,
        ERewardMainType.Item => book.Has<ItemConfig>(goods.SubType) ? null : "names no item",
        ERewardMainType.Reward => book.Has<RewardPackConfig>(goods.SubType) || book.Has<RandomDropConfig>(goods.SubType, 0) ? null : "names no pack",
        _ => "has no known kind",
    };

    private bool IsItem(int id) => book.Has<ItemConfig>(id);

    private bool IsBuff(int id) => book.Has<BuffConfig>(id, 1);

    private bool IsStageOrNone(int id) => id == 0 || book.Has<LevelStageConfig>(id);

    private static bool IsInOrder(IEnumerable<int> numbers, int first) => numbers.Select((number, i) => number == first + i).All(holds => holds);
}
