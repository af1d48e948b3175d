using Raylib_cs;

namespace Desktop;

/// <summary>Describes the vertices of a buffer to the graphics card. They consist of floats, and of colours with 4 bytes.</summary>
internal static class VertexLayout
{
    /// <summary>Stands for a colour among the numbers of floats.</summary>
    public const int Colour = 0;

    /// <summary>GL_FLOAT and GL_UNSIGNED_BYTE.</summary>
    private const int FloatType = 0x1406, ByteType = 0x1401;

    /// <param name="size">Bytes from one vertex to the next.</param>
    /// <param name="floatCounts">Number of floats in each attribute, in order, or <see cref="Colour"/>.</param>
    public static void Set(int size, params ReadOnlySpan<int> floatCounts)
    {
        var offset = 0;
        for (var slot = 0; slot < floatCounts.Length; slot++)
        {
            var isColour = floatCounts[slot] == Colour;
            Rlgl.SetVertexAttribute((uint)slot, isColour ? 4 : floatCounts[slot], isColour ? ByteType : FloatType, normalized: isColour, size, offset);
            Rlgl.EnableVertexAttribute((uint)slot);
            offset += isColour ? 4 : floatCounts[slot] * sizeof(float);
        }
    }
}
