/*
 * Shows a window of a seekable stream as a stream of its own, with positions counted from the
 * window's start. It stores no position: the wrapped stream's position is the only one, so moving
 * that stream elsewhere moves this one, too. After closing, members that need the wrapped stream
 * log an error and return 0 or false instead of throwing.
 */
namespace Core;

/// <summary>A read-only part of another stream. Closing it closes the other stream, too.</summary>
public sealed class ZSubStream : Stream
{
    private readonly long start, length;
    /// <summary>
    /// Null once this stream is closed.
    /// </summary>
    private Stream? whole;

    public ZSubStream(Stream stream, long length, long offset)
    {
        ArgumentNullException.ThrowIfNull(stream);
        if (!stream.CanRead) throw new ArgumentException("The stream cannot be read.", nameof(stream));
        ArgumentOutOfRangeException.ThrowIfNegative(offset);
        ArgumentOutOfRangeException.ThrowIfNegative(length);
        if (!stream.CanSeek) throw new ArgumentException("The stream has no places to go to.", nameof(stream));
        whole = stream;
        this.length = length;
        start = offset;
        stream.Seek(offset, SeekOrigin.Begin);
    }

    public override bool CanRead => IsOpen;

    public override bool CanSeek => IsOpen;

    public override bool CanWrite => false;

    public override long Length => IsOpen ? length : 0;

    public override long Position
    {
        get => IsOpen ? whole!.Position - start : 0;
        set => Seek(value, SeekOrigin.Begin);
    }

    /// <summary>
    /// Logs on each check of a closed stream, so even reading CanRead then leaves an error in the
    /// log.
    /// </summary>
    private bool IsOpen
    {
        get
        {
            if (whole is null) ZDebug.LogError("The stream is closed.");
            return whole is not null;
        }
    }

    /// <summary>Moves to a position within the part. For positions outside of it nothing moves, and 0 is returned.</summary>
    /// <returns>The position in the whole stream.</returns>
    public override long Seek(long offset, SeekOrigin origin)
    {
        if (!IsOpen) return 0;
        if (!Enum.IsDefined(origin))
        {
            ZDebug.LogError("There is no such place to go from.");
            return 0;
        }
        // The target counts from the part's start. With start 1000 and length 100, -10 from the
        // end gives 90, and the whole stream goes to 1090.
        var target = offset + (origin == SeekOrigin.Begin ? 0 : origin == SeekOrigin.Current ? Position : length);
        return target >= 0 && target <= length ? whole!.Seek(start + target, SeekOrigin.Begin) : 0;
    }

    /// <summary>
    /// Stops at the part's end: with length 100 and position 90, a request for 50 bytes asks for
    /// 10.
    /// </summary>
    public override int Read(byte[] buffer, int offset, int count) =>
        IsOpen && length > Position ? whole!.Read(buffer, offset, (int)Math.Min(count, length - Position)) : 0;

    public override void Flush()
    {
        if (IsOpen) whole!.Flush();
    }

    public override void Write(byte[] buffer, int offset, int count) => ZDebug.LogError("A part of a stream cannot be written.");

    public override void SetLength(long value) => ZDebug.LogError("A part of a stream keeps its length.");

    protected override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (!disposing || whole is null) return;
        try
        {
            whole.Dispose();
        }
        catch (Exception e)
        {
            ZDebug.LogError(e, "The stream could not be closed.");
        }
        // Also reached when closing failed, so a second Dispose does not try again.
        whole = null;
    }
}
