using Engine;

namespace Desktop;

/// <summary>
/// Which of a picture's smaller copies has texels about as large as the pixels. Asking that for each pixel, and mixing two copies there, takes
/// a quarter of a battle's time without a graphics card; on a ground seen from above the answer is the same everywhere.
/// </summary>
public static class SmallCopies
{
    /// <summary>Beyond this difference between near and far each pixel has to choose for itself.</summary>
    private const float MostRange = 1.5f;

    /// <summary>A copy is kept a little longer than it fits best, or a trembling camera would make the ground flicker.</summary>
    private const float Patience = 0.7f;

    /// <summary>Returns 0 for the picture itself, 1 for its half; none where each pixel has to choose.</summary>
    /// <param name="view">The camera.</param>
    /// <param name="height">Of what it sees, in pixels.</param>
    /// <param name="corners">Three on the ground.</param>
    /// <param name="picture">Lies there.</param>
    /// <param name="last">What was used before.</param>
    public static int? For(FrameView view, int height, ReadOnlySpan<Corner> corners, Picture picture, int? last)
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
        return last is not null && MathF.Abs(best - last.Value) < Patience ? last : (int)MathF.Round(best);

        // For each unit of the ground, along the way from the camera, where it is foreshortened; not a number where no ground is seen.
        float PixelsAt(int edge)
        {
            var (camera, tall) = (view.View, view.Projection.M22);
            var way = new Vector3(camera.M13, camera.M23, camera.M33) + new Vector3(camera.M12, camera.M22, camera.M32) * (edge / tall);
            var down = Vector3.Dot(across, way);
            var away = Vector3.Dot(across, a.At - view.Eye) / down;
            return away > 0 ? height / 2f * tall / away * MathF.Abs(down) / way.Length() : float.NaN;
        }
    }
}
