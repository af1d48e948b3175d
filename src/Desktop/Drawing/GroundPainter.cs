using System.Runtime.CompilerServices;
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// Draws the ground. It covers the whole view, so without a graphics card it takes most of a frame's time and has to be cheap: its shader only reads
/// the texture, all pixels use the same mipmap level unless the view is too flat, and opaque ground is drawn without blending.
/// </summary>
internal sealed class GroundPainter(FrameVertices vertices)
{
    /// <summary>GL_TEXTURE_BASE_LEVEL: the property for the first mipmap level that is used. Finer ones are ignored.</summary>
    private const int TextureBaseLevel = 0x813C;

    /// <summary>Largest difference between the best mipmap levels of the far and the near edge. Beyond it each pixel has to choose and mix its own.</summary>
    private const float MaxRange = 1.5f;

    /// <summary>Levels by which a better mipmap must differ from the one in use. With less, the ground would flicker when the camera shakes.</summary>
    private const float Hysteresis = 0.7f;

    private readonly ConditionalWeakTable<Picture, Floor> floors = [];

    /// <summary>Draws the ground. Its shader and its texture must already be in use.</summary>
    /// <param name="height">Height of the 3D picture, in pixels.</param>
    /// <param name="first">Index of the view's first vertex in the buffer.</param>
    public void Draw(FrameView view, int height, in FrameItem item, int first)
    {
        // Without a picture the default texture is in use. Everything else without a picture shares it, so its settings must not change.
        if (item.Picture is not { IsReleased: false } picture) return;
        var floor = floors.GetOrCreateValue(picture);
        var mipmap = BestMipmap(view, height, view.Vertices.Slice(item.First, item.Count), picture, floor.Mipmap);
        if (mipmap != floor.Mipmap)
        {
            floor.Mipmap = mipmap;
            OpenGl.SetTexture(TextureBaseLevel, mipmap ?? 0);
            OpenGl.SetTexture(TextureCache.MinFilter, mipmap is null ? TextureCache.Trilinear : TextureCache.Linear);
        }
        if (picture.IsOpaque) Rlgl.DisableColorBlend();
        vertices.Draw(first + item.First, item.Count);
        Rlgl.EnableColorBlend();
    }

    /// <summary>
    /// Returns the mipmap level whose texels are about as large as the pixels: 0 for the picture itself, 1 for half its size. Seen from above the level is
    /// the same everywhere. Null if it differs so much that each pixel has to choose its own.
    /// </summary>
    /// <param name="height">Height of the 3D picture, in pixels.</param>
    /// <param name="vertices">Vertices of the ground. The first three show how large the picture lies there.</param>
    /// <param name="lastLevel">The level that was used before.</param>
    internal static int? BestMipmap(FrameView view, int height, ReadOnlySpan<Vertex> vertices, Picture picture, int? lastLevel)
    {
        var a = vertices[0];
        var b = vertices[1];
        var c = vertices[2];
        var normal = Vector3.Cross(b.Position - a.Position, c.Position - a.Position);
        Vector2 toB = b.Uv - a.Uv, toC = c.Uv - a.Uv;
        // Texels for each unit of the ground.
        var texels = MathF.Sqrt(MathF.Abs(toB.X * toC.Y - toB.Y * toC.X) * picture.Width * picture.Height / normal.Length());
        normal = Vector3.Normalize(normal);

        // The best levels at the upper edge of the view and at the lower one.
        var topLevel = MathF.Log2(texels / PixelsAt(1));
        var bottomLevel = MathF.Log2(texels / PixelsAt(-1));
        if (!(MathF.Abs(topLevel - bottomLevel) < MaxRange)) return null;
        // Level at which the shorter side of the picture has only 2 texels.
        var maxLevel = MathF.Log2(Math.Min(picture.Width, picture.Height)) - 1;
        var best = Math.Max(0, Math.Min((topLevel + bottomLevel) / 2, maxLevel));
        return lastLevel is not null && MathF.Abs(best - lastLevel.Value) < Hysteresis ? lastLevel : (int)MathF.Round(best);

        // Pixels for each unit of the ground along the line of sight, where it is foreshortened. Not a number where no ground is seen.
        // The edge is 1 for the upper one and -1 for the lower one.
        float PixelsAt(int edge)
        {
            var camera = view.View;
            var scale = view.Projection.M22;
            Vector3 forward = new(camera.M13, camera.M23, camera.M33), up = new(camera.M12, camera.M22, camera.M32);
            // Without perspective all of the ground has the same scale.
            if (view.Projection.M44 == 1) return height / 2f * scale * MathF.Abs(Vector3.Dot(normal, forward));
            var lineOfSight = forward + up * (edge / scale);
            var slope = Vector3.Dot(normal, lineOfSight);
            var distance = Vector3.Dot(normal, a.Position - view.Eye) / slope;
            return distance > 0 ? height / 2f * scale / distance * MathF.Abs(slope) / lineOfSight.Length() : float.NaN;
        }
    }

    /// <summary>What is remembered for each picture that lies on the ground.</summary>
    private sealed class Floor
    {
        /// <summary>The mipmap level that all pixels use; null if each pixel chooses its own.</summary>
        public int? Mipmap;
    }
}
