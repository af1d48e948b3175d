using System.IO.Compression;
using Content;
using Data;

namespace Benchmarks;

/// <summary>Compares the loading of tables with the work that it cannot do without: decompressing and parsing their files.</summary>
public static class DataBenchmarks
{
    public static Benchmark[] All => [new("Loading-tables/inflating-and-parsing", "x", 1.3, TableRatio)];

    /// <summary>Loads the largest tables, some with one number as their key and one with two. Small tables load too fast to be measured.</summary>
    private static double TableRatio()
    {
        var book = ServerBenchmarks.UseGameTables();
        var parseTexts = Parse<LanguageConfig>(book);
        var parseGear = Parse<EquipAttribConfig>(book);
        var parseItems = Parse<ItemConfig>(book);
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

    /// <summary>Returns an action that does the work which cannot be avoided: that of the libraries, on the same rows.</summary>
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
