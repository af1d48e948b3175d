using System.Runtime.InteropServices;
using Engine;

namespace Data;

/// <summary>Packs and unpacks table files: they are compressed with zlib, then each byte is XORed with the last byte of the file.</summary>
public static class TableFiles
{
    /// <summary>Intact files by the name of their table. They are kept because new content may be packed while the game or a server still runs.</summary>
    private static readonly Dictionary<string, byte[]> Files = [];

    /// <summary>Returns the file of a table by its name, or null. It is read from the game's content, unless a test sets another source.</summary>
    public static Func<string, byte[]?> Read { get; set; } = FromContent;

    /// <summary>Names of all tables of the game.</summary>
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

    /// <summary>Returns the first table whose file is missing or broken, or null.</summary>
    public static string? FindDamaged() => Names.FirstOrDefault(table => !IsIntact(table));

    /// <summary>Returns the type of the rows if the type is a table, or else null.</summary>
    private static Type? RowOf(Type? type) => type switch
    {
        null => null,
        { IsGenericType: true } when type.GetGenericTypeDefinition() == typeof(ConfigTable<,>) => type.GetGenericArguments()[0],
        _ => RowOf(type.BaseType),
    };

    private static bool IsIntact(string table)
    {
        try
        {
            if (Read(table) is not { Length: > 0 } file) return false;
            Unpack(file); // throws when the file is damaged
            return true;
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException)
        {
            return false;
        }
    }

    private static byte[]? FromContent(string name)
    {
        if (Files.TryGetValue(name, out var file)) return file;
        var asset = ContentStore.LoadNow<byte[]>(AddressOf(name));
        if (asset.Result is { } bytes) Files[name] = bytes;
        asset.Release();
        return Files.GetValueOrDefault(name);
    }

    private static void Scramble(Span<byte> bytes, byte key)
    {
        var keys = new Vector<byte>(key);
        var blocks = MemoryMarshal.Cast<byte, Vector<byte>>(bytes);
        foreach (ref var block in blocks) block ^= keys;
        foreach (ref var rest in bytes[(blocks.Length * Vector<byte>.Count)..]) rest ^= key;
    }
}
