namespace Engine;

/// <summary>Pixels, premultiplied RGBA from the top left. The window keeps a copy on the graphics card and follows changes.</summary>
public sealed class Picture(int width, int height)
{
    private bool? isOpaque;

    public int Width => width;

    public int Height => height;

    /// <summary>None after its release.</summary>
    public uint[] Pixels { get; private set; } = new uint[width * height];

    /// <summary>Repeats beyond its edges, for floors and ribbons.</summary>
    public bool Repeats { get; init; }

    /// <summary>Smaller copies, for pictures that are shown far away and never change.</summary>
    public bool HasMipmaps { get; init; }

    /// <summary>The rows changed since they were last uploaded; from &gt;= to when there are none.</summary>
    public (int From, int To) Changed { get; private set; } = (0, height);

    /// <summary>None of its pixels lets anything through.</summary>
    public bool IsOpaque => isOpaque ??= !Pixels.AsSpan().ContainsAnyInRange(0u, 0xFEFFFFFFu);

    /// <summary>Its number on the graphics card, kept by the window; 0 before the first drawing.</summary>
    public uint CardId { get; set; }

    /// <summary>Nobody holds it any more; the window takes it from the card.</summary>
    public bool IsReleased { get; private set; }

    public void Touch(int fromRow, int toRow)
    {
        Changed = Changed.From >= Changed.To ? (fromRow, toRow) : (Math.Min(Changed.From, fromRow), Math.Max(Changed.To, toRow));
        isOpaque = null;
    }

    public void Uploaded() => Changed = (0, 0);

    /// <summary>A window that waits unseen may still point to it: its pixels go all the same.</summary>
    public void Release() => (IsReleased, Pixels) = (true, []);
}
