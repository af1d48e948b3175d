using System.Runtime.InteropServices;

namespace Engine;

/// <summary>One vertex of a triangle.</summary>
/// <param name="Position">Position in the world or, for the interface, in pixels of the window.</param>
/// <param name="Uv">Position in the picture, 0 to 1. For a <see cref="Mark"/>, the position on its shape, -1 to 1.</param>
/// <param name="Colour">Premultiplied RGBA, red in the lowest byte.</param>
/// <param name="LocalPosition">Position inside the interface element, for shaders that wipe, fade or shine. For a <see cref="Mark"/>, x is its form.</param>
[StructLayout(LayoutKind.Sequential)]
public record struct Vertex(Vector3 Position, Vector2 Uv, uint Colour, Vector2 LocalPosition = default);
