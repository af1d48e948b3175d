using System.Net.Sockets;

namespace Core;

/// <summary>A pooled ring buffer for bytes. One byte always stays free, to tell a full buffer from an empty one.</summary>
public sealed class ZRingBuffer : IObjPooled
{
    private static readonly ZObjectPool<ZRingBuffer> Pool = new(static () => new ZRingBuffer());

    private byte[] buffer = [];
    private uint read, write;

    private ZRingBuffer() { }

    public uint Cap => (uint)buffer.Length;

    /// <summary>Number of bytes that can be read.</summary>
    public uint Len => write >= read ? write - read : write + Cap - read;

    /// <summary>Number of bytes that can be written.</summary>
    public uint Remain => Cap == 0 ? 0 : Cap - 1 - Len;

    public bool IsEmpty => Len == 0;

    public bool IsFull => Remain == 0;

    public static ZRingBuffer Rent(int capacity)
    {
        if (capacity <= 0) throw new InvalidOperationException("A buffer needs room for one byte at least.");
        var ring = Pool.Rent();
        ring.Reset(ZArrayPool<byte>.Shared.Rent(capacity));
        return ring;
    }

    /// <summary>Returns the buffer in the variable and its array to their pools, and sets the variable to null.</summary>
    public static void Return(ref ZRingBuffer? ring)
    {
        ZArrayPool<byte>.Shared.Recycle(ring?.buffer);
        Pool.Return(ref ring);
    }

    /// <summary>Returns the buffer to its pool, but not its array.</summary>
    public void Recycle() => Pool.Recycle(this);

    void IObjPooled.OnRent() { }

    void IObjPooled.OnRecycle() => Reset(null);

    /// <summary>Replaces the array and starts empty.</summary>
    public void Reset(byte[]? array)
    {
        buffer = array ?? [];
        read = 0;
        write = 0;
    }

    public uint Skip(uint count)
    {
        count = Math.Min(count, Len);
        read = After(read, count);
        return count;
    }

    /// <summary>Copies the next bytes without removing them, and returns their number.</summary>
    public uint Peek(byte[]? destination, uint count)
    {
        if (destination is null) return 0;
        count = Math.Min(count, Len);
        var first = Math.Min(count, Cap - read);
        if (count > destination.Length) throw new ArgumentException("The array is too short.", nameof(destination));
        Array.Copy(buffer, read, destination, 0, first);
        Array.Copy(buffer, 0, destination, first, count - first);
        return count;
    }

    public uint Read(byte[]? destination, uint count) => Skip(Peek(destination, count));

    /// <summary>Appends as many bytes as there is room for, and returns their number.</summary>
    public uint Write(byte[]? source, uint count)
    {
        if (source is null) return 0;
        count = Math.Min(count, Remain);
        var first = Math.Min(count, Cap - write);
        if (count > source.Length) throw new ArgumentException("The array is too short.", nameof(source));
        Array.Copy(source, 0, buffer, write, first);
        Array.Copy(source, first, buffer, 0, count - first);
        write = After(write, count);
        return count;
    }

    /// <summary>Receives as many bytes as there is room for, and returns their number.</summary>
    public int Fill(Socket? socket)
    {
        var total = 0;
        while (socket is not null && Remain > 0)
        {
            var part = Math.Min(Remain, Cap - write);
            var count = socket.Receive(buffer.AsSpan((int)write, (int)part));
            write = After(write, (uint)count);
            total += count;
            // A second call can only bring more when the first one has filled the array up to its end.
            if (count < part || write != 0) break;
        }
        return total;
    }

    /// <summary>Sends the bytes that can be read, and returns how many were sent.</summary>
    public int Flush(Socket? socket)
    {
        var total = 0;
        while (socket is not null && !IsEmpty)
        {
            var part = Math.Min(Len, Cap - read);
            var count = socket.Send(buffer.AsSpan((int)read, (int)part));
            read = After(read, (uint)count);
            total += count;
            if (count < part || read != 0) break;
        }
        return total;
    }

    private uint After(uint position, uint count) => position + count >= Cap ? position + count - Cap : position + count;
}
