using System.Runtime.CompilerServices;
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// Draws the ground. It covers the whole view, so without a graphics card it takes most of a picture's time, and each pixel costs no more than
/// it must: its shader only looks up the picture, all pixels take the same smaller copy of it, and nothing is mixed where it hides what is below.
/// </summary>
internal sealed class GroundPainter(CornerBuffer corners)
{
    private const int LargestCopy = 0x813C;

    /// <summary>Beyond this difference between near and far each pixel has to choose its copy for itself, and to mix two.</summary>
    private const float MostRange = 1.5f;

    /// <summary>How far the best copy may be from the one in use before they change places: a trembling camera would make the ground flicker.</summary>
    private const float Hysteresis = 0.7f;

    private readonly ConditionalWeakTable<Picture, Floor> floors = [];

    /// <summary>Its shader and its picture are in use already.</summary>
    /// <param name="view">The camera that sees it.</param>
    /// <param name="height">Of what the camera sees, in pixels.</param>
    /// <param name="item">The ground.</param>
    /// <param name="first">The number of the view's first corner.</param>
    public void Draw(FrameView view, int height, in FrameItem item, int first)
    {
        // In use is then what everything without a picture shares: it has to stay as it is.
        if (item.Picture is not { IsReleased: false } picture) return;
        var floor = floors.GetOrCreateValue(picture);
        var copy = FittingCopy(view, height, view.Corners.Slice(item.First, item.Count), picture, floor.Copy);
        if (copy != floor.Copy)
        {
            floor.Copy = copy;
            OpenGl.SetTexture(LargestCopy, copy ?? 0);
            OpenGl.SetTexture(PictureCards.MinFilter, copy is null ? PictureCards.Trilinear : PictureCards.Linear);
        }
        if (picture.IsOpaque) Rlgl.DisableColorBlend();
        corners.Draw(first + item.First, item.Count);
        Rlgl.EnableColorBlend();
    }

    /// <summary>
    /// Which of the picture's smaller copies has texels about as large as the pixels: 0 for the picture itself, 1 for its half. Seen from above
    /// it is the same everywhere; none where each pixel has to choose.
    /// </summary>
    /// <param name="view">The camera.</param>
    /// <param name="height">Of what it sees, in pixels.</param>
    /// <param name="corners">The first three say how large the picture lies there.</param>
    /// <param name="picture">Lies there.</param>
    /// <param name="last">What was used before.</param>
    internal static int? FittingCopy(FrameView view, int height, ReadOnlySpan<Corner> corners, Picture picture, int? last)
    {
        var (a, b, c) = (corners[0], corners[1], corners[2]);
        var across = Vector3.Cross(b.At - a.At, c.At - a.At);
        Vector2 toB = b.Uv - a.Uv, toC = c.Uv - a.Uv;
        var texels = MathF.Sqrt(MathF.Abs(toB.X * toC.Y - toB.Y * toC.X) * picture.Width * picture.Height / across.Length());
        across = Vector3.Normalize(across);

        // How often the picture must be halved at the upper edge of the view, and at the lower.
        var (far, near) = (MathF.Log2(texels / PixelsAt(1)), MathF.Log2(texels / PixelsAt(-1)));
        if (!(MathF.Abs(far - near) < MostRange)) return null;
        var best = Math.Max(0, Math.Min((far + near) / 2, MathF.Log2(Math.Min(picture.Width, picture.Height)) - 1));
        return last is not null && MathF.Abs(best - last.Value) < Hysteresis ? last : (int)MathF.Round(best);

        // For each unit of the ground, along the way from the camera, where it is foreshortened; not a number where no ground is seen.
        float PixelsAt(int edge)
        {
            var (camera, tall) = (view.View, view.Projection.M22);
            var way = new Vector3(camera.M13, camera.M23, camera.M33);
            // Without perspective all of it is equally near.
            if (view.Projection.M44 == 1) return height / 2f * tall * MathF.Abs(Vector3.Dot(across, way));
            way += new Vector3(camera.M12, camera.M22, camera.M32) * (edge / tall);
            var down = Vector3.Dot(across, way);
            var away = Vector3.Dot(across, a.At - view.Eye) / down;
            return away > 0 ? height / 2f * tall / away * MathF.Abs(down) / way.Length() : float.NaN;
        }
    }

    /// <summary>A picture that lies on the ground.</summary>
    private sealed class Floor
    {
        /// <summary>The smaller copy that all pixels are taken from; without one each pixel chooses.</summary>
        public int? Copy;
    }
}
