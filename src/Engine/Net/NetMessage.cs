using System.Text;

namespace Engine;

/// <summary>A message between client and server: a code, and values by key. A value is a byte, an int, an array of bytes or a text.</summary>
public sealed class NetMessage(byte code)
{
    /// <summary>Maximum length of a whole message.</summary>
    public const int MaxBytes = 4 << 20;

    /// <summary>Key of the value that proves a login on later connections.</summary>
    public const byte Ticket = 255;

    private enum Kind : byte
    {
        Byte = 1,
        Int,
        Bytes,
        Text,
    }

    public byte Code { get; } = code;

    /// <summary>Part of the format, but always 0: whether a request has failed says <see cref="Text"/>.</summary>
    public short ReturnCode { get; init; }

    /// <summary>Why a request failed; empty after a success.</summary>
    public string Text { get; init; } = "";

    public Dictionary<byte, object> Values { get; init; } = [];

    /// <summary>Returns the text under this key, or an empty one.</summary>
    public string GetText(byte key) => Values.GetValueOrDefault(key) as string ?? "";

    /// <summary>Reads a message from its bytes. Returns null when they are damaged.</summary>
    public static NetMessage? Read(byte[] bytes)
    {
        if (bytes.Length > MaxBytes) return null;
        using var stream = new MemoryStream(bytes);
        using var reader = new BinaryReader(stream);
        try
        {
            var message = new NetMessage(reader.ReadByte()) { ReturnCode = reader.ReadInt16(), Text = ReadText(reader) };
            for (var left = reader.ReadByte(); left > 0; left--) message.Values[reader.ReadByte()] = ReadValue(reader);
            return stream.Position == stream.Length ? message : null;
        }
        catch (Exception exception) when (exception is EndOfStreamException or InvalidDataException)
        {
            return null;
        }
    }

    public byte[] Write()
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(Code);
        writer.Write(ReturnCode);
        WriteBlock(writer, Encoding.UTF8.GetBytes(Text));
        writer.Write(checked((byte)Values.Count));
        foreach (var (key, value) in Values)
        {
            writer.Write(key);
            WriteValue(writer, value);
        }
        return stream.ToArray();
    }

    private static void WriteValue(BinaryWriter writer, object value)
    {
        switch (value)
        {
            case byte small:
                writer.Write((byte)Kind.Byte);
                writer.Write(small);
                break;
            case int number:
                writer.Write((byte)Kind.Int);
                writer.Write(number);
                break;
            case byte[] bytes:
                writer.Write((byte)Kind.Bytes);
                WriteBlock(writer, bytes);
                break;
            case string text:
                writer.Write((byte)Kind.Text);
                WriteBlock(writer, Encoding.UTF8.GetBytes(text));
                break;
            default:
                throw new ArgumentException($"A message cannot carry a {value.GetType().Name}.");
        }
    }

    private static object ReadValue(BinaryReader reader) => (Kind)reader.ReadByte() switch
    {
        Kind.Byte => reader.ReadByte(),
        Kind.Int => reader.ReadInt32(),
        Kind.Bytes => ReadBlock(reader),
        Kind.Text => ReadText(reader),
        _ => throw new InvalidDataException(),
    };

    private static void WriteBlock(BinaryWriter writer, byte[] bytes)
    {
        writer.Write(bytes.Length);
        writer.Write(bytes);
    }

    private static string ReadText(BinaryReader reader) => Encoding.UTF8.GetString(ReadBlock(reader));

    private static byte[] ReadBlock(BinaryReader reader)
    {
        // The length cannot be trusted: memory is only allocated for bytes that really follow.
        var length = reader.ReadInt32();
        if (length < 0 || length > reader.BaseStream.Length - reader.BaseStream.Position) throw new InvalidDataException();
        return reader.ReadBytes(length);
    }
}
