namespace Engine;

/// <summary>Pixels as premultiplied RGBA, from the top left. The window keeps a copy on the graphics card and updates it after changes.</summary>
public sealed class Picture(int width, int height)
{
    private bool? isOpaque;

    public int Width => width;

    public int Height => height;

    /// <summary>Empty after <see cref="Release"/>.</summary>
    public uint[] Pixels { get; private set; } = new uint[width * height];

    /// <summary>Whether the picture repeats beyond its edges, for floors and ribbons.</summary>
    public bool Repeats { get; init; }

    /// <summary>Whether the graphics card keeps smaller copies, for pictures that are seen from far away and never change.</summary>
    public bool HasMipmaps { get; init; }

    /// <summary>Rows that have changed since the last upload to the graphics card; none where From &gt;= To.</summary>
    public (int From, int To) Changed { get; private set; } = (0, height);

    /// <summary>Whether nothing can be seen through any of its pixels: the highest byte of each, its alpha, is 255.</summary>
    public bool IsOpaque => isOpaque ??= !Pixels.AsSpan().ContainsAnyInRange(0u, 0xFEFFFFFFu);

    /// <summary>Id of the picture on the graphics card, set by the window; 0 before the picture is first drawn.</summary>
    public uint GpuId { get; set; }

    /// <summary>Whether the picture is no longer used. The window then deletes it from the graphics card.</summary>
    public bool IsReleased { get; private set; }

    /// <summary>Marks rows as changed, so that they are uploaded again.</summary>
    public void MarkChanged(int fromRow, int toRow)
    {
        Changed = Changed.From >= Changed.To ? (fromRow, toRow) : (Math.Min(Changed.From, fromRow), Math.Max(Changed.To, toRow));
        isOpaque = null;
    }

    public void MarkUploaded() => Changed = (0, 0);

    /// <summary>Frees the pixels, even if a closed page of the interface, which is kept for later, still refers to the picture.</summary>
    public void Release()
    {
        IsReleased = true;
        Pixels = [];
    }
}
