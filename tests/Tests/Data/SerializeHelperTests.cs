/*
 * Pins the protobuf bytes that SerializeHelper writes, since saved data and messages depend on
 * them. CheckAll runs before and after the serializers are compiled, and Check compares the hex
 * text and then writes the value again after reading it back. Other tests cover input that is
 * empty, packed or has unknown fields, and look through the Data assembly for properties without a
 * field number. The small records at the end exist to cover nesting, inheritance and defaults.
 */
using System.ComponentModel;
using System.Reflection;
using System.Runtime.CompilerServices;
using Data;
using ProtoBuf;
using Xunit;

namespace Tests;

public sealed class SerializeHelperTests
{
    [Fact]
    public void Every_kind_of_field_has_its_exact_bytes()
    {
        CheckAll();

        // Compiled serializers must write the same bytes.
        SerializeHelper.Compile<TestRequest>();
        SerializeHelper.Compile<Numbers>();
        SerializeHelper.Compile<EquipAffixConfig>();
        SerializeHelper.Compile<ChristmasTaskConfig>();
        SerializeHelper.Compile<ChristmasLuckySpinConfig>();
        CheckAll();
    }

    private static void CheckAll()
    {
        Check(new EmptyRequest(), "");
        Check(new TestRequest(0, "", [], [], false, RankType.None, 0), "");
        // -1 is extended to 64 bits and takes ten bytes. Ids are written unpacked, one tag each,
        // with 300 = 2 * 128 + 44 as AC 02. A zero inside a list is kept, but a zero map value is
        // left out. Map entries keep their insertion order, 9 before 2.
        Check(
            new TestRequest(-1, "é", [1, 300, 0], new() { [9] = 1, [2] = 0 }, true, RankType.Power, 1L << 40),
            "08 FFFFFFFFFFFFFFFFFF01  12 02 C3A9  18 01 18 AC02 18 00  22 04 0809 1001  22 02 0802  28 01  30 05  38 808080808020");
        Check(new Numbers { Single = 1, Double = -2, Nested = new() }, "0D 0000803F  11 00000000000000C0  1A 00");
        Check("hi", "0A 02 6869");
        Check(new List<Numbers> { new(), new() { Single = 1 } }, "0A 00  0A 05 0D0000803F");
        Check(new TampleConfig { Health = 3, Defense = 5, ElementShield = 4, WindResistance = 9 }, "58 03  68 05  70 04  9003 09");
        // Equal names do not mean equal numbers: Defense is field 13 in both configs, but
        // ElementShield is 14 in the temple row and 12 here, so it is written before Defense.
        Check(new EquipAffixConfig { Health = 3, Defense = 5, ElementShield = 4, WindResistance = 9 }, "50 03  60 04  68 05  8803 09");
        Check(new ChristmasTaskConfig { Id = 1, Text = "t", Target = 2 }, "08 01  1A 01 74  28 02");
        Check(new ChristmasLuckySpinConfig { Id = 1, Reward = new() { Number = 3 } }, "08 01  1A 02 1803");
        Check(new SpringDayTaskConfig { Id = 1, Text = "t", Target = 2 }, "08 01  12 01 74  20 02");
        Check<Beast>(new Wolf(), "12 00");
        // The fields of the derived type are nested in field 2 and come before the base's own
        // Name. That field is written even when the wolf is empty, or the reader could not tell
        // which type to create.
        Check<Beast>(new Wolf { Name = "w", Teeth = 2 }, "12 02 0802  0A 01 77");
    }

    [Fact]
    public void Missing_unknown_and_packed_fields_are_read()
    {
        // Ids arrive packed here, three values behind one tag, though they are written unpacked.
        // FA 01 is 250 = 31 * 8 + 2, an unknown field 31 with a length, which is skipped.
        var request = SerializeHelper.Deserialize<TestRequest>(Convert.FromHexString("1A03010203" + "FA0103616263"));
        Assert.Equal([1, 2, 3], request.Ids);
        Assert.Equal("", request.Text);
        Assert.Empty(request.Counts);

        Assert.Empty(SerializeHelper.Deserialize<TestRequest>([]).Ids);
        Assert.Equal("", SerializeHelper.Deserialize<string>([]));
        Assert.Empty(SerializeHelper.Deserialize<List<Numbers>>([]));
    }

    [Fact]
    public void A_message_without_a_record_gives_null_and_an_empty_record_gives_defaults()
    {
        // The record is looked up under key 1. A missing key gives null, whereas zero bytes under
        // it are a record whose fields have their defaults.
        Assert.Null(SerializeHelper.Deserialize<Numbers>(new Dictionary<byte, object>()));
        Assert.NotNull(SerializeHelper.Deserialize<Numbers>(new Dictionary<byte, object> { [1] = Array.Empty<byte>() }));
    }

    /// <summary>A value without a number is neither saved nor sent, and nothing else would show that it is missing.</summary>
    [Fact]
    public void Every_value_of_a_record_has_its_number()
    {
        // Only a property with a public setter made by the compiler counts as stored. Delegates
        // are callbacks and are passed over, and DeclaredOnly reports a property under the type
        // that declares it.
        var missing =
            from record in typeof(SerializeHelper).Assembly.GetTypes()
            where record.IsDefined(typeof(ProtoContractAttribute), false)
            from property in record.GetProperties(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            where !property.IsDefined(typeof(ProtoMemberAttribute)) && !property.PropertyType.IsSubclassOf(typeof(Delegate))
            where property.GetSetMethod()?.IsDefined(typeof(CompilerGeneratedAttribute)) == true // not computed from other values
            select $"{record.Name}.{property.Name}";
        Assert.True(!missing.Any(), $"These values have no [ProtoMember] with a number: {string.Join(", ", missing)}");
    }

    private static void Check<T>(T value, string bytes)
    {
        var written = SerializeHelper.Serialize(value);
        Assert.Equal(bytes.Replace(" ", ""), Convert.ToHexString(written));
        Assert.Equal(written, SerializeHelper.Serialize(SerializeHelper.Deserialize<T>(written)));
    }

    public sealed record EmptyRequest : RequestMessage;

    /// <summary>
    /// The parameters carry no attributes: their position gives the field number, 1 for Number to 7
    /// for Big. Moving one changes the bytes.
    /// </summary>
    public sealed record TestRequest(int Number, string Text, List<int> Ids, OrderedDictionary<int, int> Counts, bool Sure, RankType Rank, long Big)
        : RequestMessage;

    [ProtoContract]
    public sealed class Numbers
    {
        [ProtoMember(1)] public float Single { get; init; }
        [ProtoMember(2)] public double Double { get; init; }
        [ProtoMember(3)] public Numbers? Nested { get; init; }
    }

    [ProtoContract, ProtoInclude(2, typeof(Wolf))]
    public class Beast
    {
        [ProtoMember(1)] public string Name { get; init; } = "";
        /// <summary>
        /// A value equal to DefaultValue is not written, so the attribute and the initialiser must
        /// agree, or a Kind of 1 would be read back as something else.
        /// </summary>
        [ProtoMember(1000), DefaultValue(1)] public int Kind { get; init; } = 1;
    }

    [ProtoContract]
    public sealed class Wolf : Beast
    {
        /// <summary>
        /// This number may equal that of Beast.Name, because the wolf's fields sit in a message of
        /// their own.
        /// </summary>
        [ProtoMember(1)] public int Teeth { get; init; }
    }
}
