using System.Runtime.InteropServices;

namespace Engine;

/// <summary>One corner of a run of triangles.</summary>
/// <param name="At">World or canvas place, as the camera expects.</param>
/// <param name="Uv">Place in the picture; for marks on the shape, -1 to 1.</param>
/// <param name="Colour">Premultiplied RGBA, red in the lowest byte.</param>
/// <param name="Place">Place inside the element, for shaders that wipe, fade or shine; for marks their free number.</param>
[StructLayout(LayoutKind.Sequential)]
public record struct Corner(Vector3 At, Vector2 Uv, uint Colour, Vector2 Place = default);
