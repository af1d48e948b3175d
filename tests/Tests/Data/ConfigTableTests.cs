/*
 * Tests how a config table reads its file, finds rows by a pair of numbers, walks through a group
 * and copes with missing or damaged files. A table fetches its bytes through the static
 * TableFiles.Read and reports to the static Log.Sink. The tests replace both, and Dispose puts
 * them back. A StepTable reads its file on first access and not when it is created, so a reader
 * can be exchanged between two calls on the same table.
 */
using Data;
using Engine;
using ProtoBuf;
using Xunit;

namespace Tests;

public sealed class ConfigTableTests : IDisposable
{
    private readonly List<string> errors = [];
    private readonly Func<string, byte[]?> read = TableFiles.Read;
    /// <summary>
    /// Field initializers run before the constructor body, so this still holds the sink from before
    /// the test.
    /// </summary>
    private readonly Action<LogLevel, string> log = Log.Sink;

    public ConfigTableTests() => Log.Sink = (_, text) => errors.Add(text);

    public void Dispose()
    {
        TableFiles.Read = read;
        Log.Sink = log;
    }

    [Fact]
    public void Rows_are_found_by_key_and_by_group()
    {
        var steps = Steps((1, 1), (1, 2), (3, -1), (3, 1), (3, 7));

        Assert.Equal(7, steps.Get(3, 7)!.Number);
        Assert.Equal(-1, steps.Get(3, -1)!.Number);
        Assert.Null(steps.Get(3, 2));
        Assert.Equal([1, 2], Numbers(steps, 1));
        // A negative number counts towards the group before: the row (3, -1) is found by its key,
        // but group 2 yields it and group 3 does not.
        Assert.Equal([-1], Numbers(steps, 2));
        Assert.Equal([1, 7], Numbers(steps, 3));
        Assert.Empty(Numbers(steps, 4));
        Assert.Empty(errors);

        var shown = 0;
        // The walk ends as soon as the callback returns false, here after the first row.
        steps.ForEachInGroup(3, _ => ++shown < 1);
        Assert.Equal(1, shown);
    }

    [Fact]
    public void In_a_table_out_of_order_a_group_reaches_to_the_first_row_of_a_greater_group()
    {
        var steps = Steps((2, 1), (1, 1), (2, 2), (1, 2), (3, 1));
        Assert.Empty(Numbers(steps, 1));
        // The rows from the first with a group of at least 2, at index 0, to the first with a
        // group of at least 3, at index 4, are returned, those of group 1 among them. For group 1
        // both ends are at index 0, so nothing is left.
        Assert.Equal([1, 1, 2, 2], Numbers(steps, 2));
    }

    [Fact]
    public void The_later_of_two_rows_with_one_key_counts_and_is_reported()
    {
        var steps = Steps((1, 1), (1, 2), (1, 1));
        // The earlier row loses its key but stays in the list, so the later one is still at index
        // 2.
        Assert.Same(steps.GetAll()[2], steps.Get(1, 1));
        Assert.Contains("Step", Assert.Single(errors));
        Assert.Contains("2", errors[0]);
    }

    [Fact]
    public void A_missing_or_damaged_file_leaves_the_table_to_be_read_again()
    {
        var good = File((1, 1), (1, 2));
        var steps = new StepTable();
        foreach (var bytes in new[] { null, Array.Empty<byte>() })
        {
            TableFiles.Read = _ => bytes;
            Assert.Null(steps.Get(1, 1));
            Assert.Empty(steps.GetAll());
            Assert.Empty(Numbers(steps, 1));
        }
        // Two absent files with three accesses each: every access tried to read again and logged
        // one error.
        Assert.Equal(6, errors.Count);

        // Unlike an absent file, a damaged one throws. In the last entry 0x0A opens field 1 and 99
        // promises that many bytes, but none follow.
        byte[][] damaged =
        [
            [7], // only a key
            good[..^1], // without its key
            [.. good[..^5], good[^1]], // without its last bytes
            [.. good[..3], (byte)(good[3] ^ 1), .. good[4..]], // with another bit
            TableFiles.Pack([0x0A, 99], key: 1), // an intact file with a row that is cut off
        ];
        foreach (var bytes in damaged)
        {
            TableFiles.Read = _ => bytes;
            Assert.ThrowsAny<Exception>(() => steps.GetAll());
            // Had the table counted as loaded, the good file below would not be read.
            Assert.False(steps.Loaded);
        }

        TableFiles.Read = name => name == "Step" ? good : null;
        Assert.Equal(2, steps.Get(1, 2)!.Number);
        Assert.Equal([1, 2], Numbers(steps, 1));
    }

    [Fact]
    public void Small_records_in_rows_have_a_readable_text_form()
    {
        // Tables are recognised by a base class whose second type argument is the table itself;
        // the first is the row type. Of each serialized column the type is taken, or the element
        // type if it is a list, and kept if it is a record of its own.
        Type[] records =
        [
            .. (from table in typeof(GoodsEntry).Assembly.GetTypes()
                where table.BaseType?.GenericTypeArguments is [_, var self] && self == table
                from column in table.BaseType!.GenericTypeArguments[0].GetProperties()
                where column.IsDefined(typeof(ProtoMemberAttribute), true)
                select column.PropertyType.GenericTypeArguments.FirstOrDefault(column.PropertyType) into type
                where type.IsDefined(typeof(ProtoContractAttribute), false)
                select type).Distinct(),
        ];
        Assert.Contains(typeof(GoodsEntry), records);
        Assert.All(records, type =>
        {
            var record = Activator.CreateInstance(type);
            var numbers = type.GetProperties();
            // The properties get 1, 2, 3 and so on, so the text must list them in the order in
            // which reflection returns them.
            for (var i = 0; i < numbers.Length; i++) numbers[i].SetValue(record, i + 1);
            Assert.Equal(string.Join(", ", Enumerable.Range(1, numbers.Length)), $"{record}");
        });
    }

    private static StepTable Steps(params (int Group, int Number)[] keys)
    {
        TableFiles.Read = _ => File(keys);
        return new StepTable();
    }

    /// <summary>Packs the rows as a later version of the game would, with a column that this one does not know.</summary>
    private static byte[] File(params (int Group, int Number)[] keys) =>
        TableFiles.Pack(SerializeHelper.Serialize(new ConfigTableFile<LaterStep>
        {
            Rows = [.. keys.Select(key => new LaterStep { Group = key.Group, Number = key.Number, News = "new" })],
        }), 0x5A);

    private static int[] Numbers(StepTable steps, int group)
    {
        var numbers = new List<int>();
        foreach (var step in steps.GetGroup(group)) numbers.Add(step.Number);
        return [.. numbers];
    }

    [ProtoContract]
    public sealed class Step
    {
        [ProtoMember(1)] public int Group { get; init; }
        [ProtoMember(2)] public int Number { get; init; }
    }

    /// <summary>
    /// Fields 1 and 2 have to match those of Step. Field 3 is unknown there, and protobuf skips it.
    /// </summary>
    [ProtoContract]
    public sealed class LaterStep
    {
        [ProtoMember(1)] public int Group { get; init; }
        [ProtoMember(2)] public int Number { get; init; }
        [ProtoMember(3)] public string News { get; init; } = "";
    }

    public sealed class StepTable() : PairConfigTable<Step, StepTable>(step => (step.Group, step.Number));
}
