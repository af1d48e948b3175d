using System.IO.Compression;
using Content;
using Data;

namespace Benchmarks;

/// <summary>Tables cost hardly more than inflating and parsing their files.</summary>
public static class DataPromises
{
    public static Promise[] All => [new("Loading-tables/inflating-and-parsing", "x", 1.3, TableRatio)];

    /// <summary>The largest tables, with one and with two numbers for a key. The small ones are over before the clock moves.</summary>
    private static double TableRatio()
    {
        var book = ServerPromises.UseGameTables();
        var (parseTexts, parseGear, parseItems) = (Parse<LanguageConfig>(book), Parse<EquipAttribConfig>(book), Parse<ItemConfig>(book));
        return Measure.Ratio(
            ours: () =>
            {
                new LanguageConfigTable().GetAll();
                new EquipAttribConfigTable().GetAll();
                new ItemConfigTable().GetAll();
            },
            theirs: () =>
            {
                parseTexts();
                parseGear();
                parseItems();
            });
    }

    /// <summary>What cannot be saved: the packages' own work on the same rows.</summary>
    private static Action Parse<TRow>(TableBook book)
    {
        var packed = Zlib.Compress(SerializeHelper.Serialize(new ConfigTableFile<TRow> { Rows = [.. book.Rows<TRow>().Values] }));
        return () =>
        {
            using var message = new MemoryStream();
            using (var zlib = new ZLibStream(new MemoryStream(packed), CompressionMode.Decompress)) zlib.CopyTo(message);
            SerializeHelper.Deserialize<ConfigTableFile<TRow>>(message.GetBuffer().AsSpan(0, (int)message.Length));
        };
    }
}
