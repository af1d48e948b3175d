using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>All vertices of a frame on the graphics card. Three buffers are used in turn, so that none is written while the card still reads it.</summary>
internal sealed unsafe class FrameVertices : IDisposable
{
    private const int BufferCount = 3;

    private readonly (uint Array, uint Buffer, int Capacity)[] buffers = new (uint, uint, int)[BufferCount];
    private int current, vertexCount;

    /// <summary>Changes to the next buffer, and makes room for all views of the frame.</summary>
    public void Begin(Frame frame)
    {
        var needed = 0;
        for (var i = 0; i < frame.ViewCount; i++) needed += frame[i].VertexCount;
        current = (current + 1) % BufferCount;
        vertexCount = 0;
        if (needed > buffers[current].Capacity) Grow(ref buffers[current], needed + needed / 2);
    }

    /// <summary>Copies vertices to the graphics card. Returns the index of the first one.</summary>
    public int Add(ReadOnlySpan<Vertex> vertices)
    {
        var first = vertexCount;
        vertexCount += vertices.Length;
        fixed (Vertex* from = vertices) Rlgl.UpdateVertexBuffer(buffers[current].Buffer, from, vertices.Length * sizeof(Vertex), first * sizeof(Vertex));
        return first;
    }

    public void Draw(int first, int count)
    {
        Rlgl.EnableVertexArray(buffers[current].Array);
        Rlgl.DrawVertexArray(first, count);
    }

    public void Dispose()
    {
        foreach (var buffer in buffers) Free(buffer);
    }

    private static void Grow(ref (uint Array, uint Buffer, int Capacity) buffer, int capacity)
    {
        Free(buffer);
        buffer.Array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(buffer.Array);
        buffer.Buffer = Rlgl.LoadVertexBuffer(buffer: null, capacity * sizeof(Vertex), dynamic: true);
        buffer.Capacity = capacity;
        // Position, position in the picture, colour, and position inside the element.
        VertexLayout.Set(sizeof(Vertex), 3, 2, VertexLayout.Colour, 2);
        Rlgl.DisableVertexArray();
    }

    private static void Free((uint Array, uint Buffer, int Capacity) buffer)
    {
        if (buffer.Capacity == 0) return;
        Rlgl.UnloadVertexArray(buffer.Array);
        Rlgl.UnloadVertexBuffer(buffer.Buffer);
    }
}
