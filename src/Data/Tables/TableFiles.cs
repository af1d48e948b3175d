using System.Runtime.InteropServices;
using Engine;

namespace Data;

/// <summary>Table files: packed with zlib, then scrambled with their last byte.</summary>
public static class TableFiles
{
    /// <summary>The bytes of a table by its name, or null. Unless told otherwise, from the game's content.</summary>
    public static Func<string, byte[]?> Read { get; set; } = FromContent;

    /// <summary>All tables of the game.</summary>
    public static IEnumerable<string> Names =>
        typeof(TableFiles).Assembly.GetTypes().Where(type => !type.IsAbstract).Select(RowOf).OfType<Type>().Select(row => row.Name);

    public static string AddressOf(string name) => $"table/{name}";

    public static byte[] Pack(ReadOnlySpan<byte> message, byte key)
    {
        var packed = Zlib.Compress(message);
        Scramble(packed, key);
        return [.. packed, key];
    }

    public static byte[] Unpack(byte[] file)
    {
        var plain = file.ToArray();
        Scramble(plain.AsSpan(..^1), plain[^1]);
        return Zlib.DeCompress(plain);
    }

    /// <summary>The first table of the game whose file is missing or broken; null when all are whole.</summary>
    public static string? FindDamaged() => Names.FirstOrDefault(table => !IsWhole(table));

    /// <summary>The type of its rows, if the type is a table or based on one.</summary>
    private static Type? RowOf(Type? type) => type switch
    {
        null => null,
        { IsGenericType: true } when type.GetGenericTypeDefinition() == typeof(ConfigTable<,>) => type.GetGenericArguments()[0],
        _ => RowOf(type.BaseType),
    };

    private static bool IsWhole(string table)
    {
        try
        {
            return Read(table) is { Length: > 0 } file && Unpack(file) is not null;
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException)
        {
            return false;
        }
    }

    private static byte[]? FromContent(string name)
    {
        var asset = ContentStore.LoadNow<byte[]>(AddressOf(name));
        var bytes = asset.Result;
        asset.Release();
        return bytes;
    }

    private static void Scramble(Span<byte> bytes, byte key)
    {
        var keys = new Vector<byte>(key);
        var blocks = MemoryMarshal.Cast<byte, Vector<byte>>(bytes);
        foreach (ref var block in blocks) block ^= keys;
        foreach (ref var rest in bytes[(blocks.Length * Vector<byte>.Count)..]) rest ^= key;
    }
}
