using Raylib_cs;

namespace Desktop;

/// <summary>Describes the vertices of a buffer to the graphics card. They consist of floats, and of colours with 4 bytes.</summary>
internal static class VertexLayout
{
    /// <summary>GL_FLOAT and GL_UNSIGNED_BYTE.</summary>
    private const int FloatType = 0x1406, ByteType = 0x1401;

    /// <param name="size">Bytes from one vertex to the next.</param>
    /// <param name="numbers">Number of floats in each attribute, in order; 0 for a colour.</param>
    public static void Set(int size, params ReadOnlySpan<int> numbers)
    {
        var offset = 0;
        for (var slot = 0; slot < numbers.Length; slot++)
        {
            var colour = numbers[slot] == 0;
            Rlgl.SetVertexAttribute((uint)slot, colour ? 4 : numbers[slot], colour ? ByteType : FloatType, colour, size, offset);
            Rlgl.EnableVertexAttribute((uint)slot);
            offset += colour ? 4 : numbers[slot] * 4;
        }
    }
}
