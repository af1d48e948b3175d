/*
 * Checks which mipmap GroundPainter picks for a floor seen by cameras of different height, pitch
 * and projection. The helper BestMipmap builds the view and passes on the mipmap of the last
 * frame, if there is one.
 */
using Desktop;
using Engine;
using Xunit;

namespace Tests;

public sealed class GroundPainterTests
{
    /// <summary>A floor with 200 texels for each unit.</summary>
    private static readonly Vertex[] Floor = [new(default, default, 0), new(new(0, 0, 10), new(0, 1), 0), new(new(10, 0, 0), new(1, 0), 0)];

    /// <summary>
    /// 2000 texels on 10 units. From a height of 10, the 1000 pixels show 11.5 units, or 2.3 texels
    /// for each pixel, which gives mipmap 1. The smallest mipmap is 10, however high the camera is.
    /// </summary>
    private static readonly Picture Stones = new(2000, 2000);

    [Theory]
    [InlineData(2, 0)]
    [InlineData(10, 1)]
    [InlineData(20, 2)]
    [InlineData(80, 4)]
    [InlineData(1e6f, 10)]
    public void Ground_seen_from_above_uses_the_mipmap_whose_texels_fit_the_pixels(float height, int mipmap) => Assert.Equal(mipmap, BestMipmap(height, pitch: 90));

    [Theory]
    [InlineData(5, 0)]
    [InlineData(10, 1)]
    [InlineData(20, 2)]
    public void Without_perspective_the_distance_of_the_ground_does_not_matter(float units, int mipmap)
    {
        var flat = Matrix4x4.CreateOrthographicLeftHanded(units / 2, units, 0.1f, 100);
        Assert.Equal([mipmap, mipmap], [BestMipmap(1, 90, projection: flat), BestMipmap(50, 90, projection: flat)]);
    }

    [Fact]
    public void When_the_horizon_is_in_view_each_pixel_chooses_its_own_mipmap()
    {
        // The view opens 30 degrees to either side of its middle, so at a pitch of 20 its upper
        // edge is above the horizon.
        Assert.Null(BestMipmap(10, pitch: 20));
        Assert.Null(BestMipmap(10, pitch: 0));
    }

    [Fact]
    public void A_trembling_camera_does_not_make_the_ground_flicker()
    {
        // At 12 there are 2.8 texels for each pixel, between two mipmaps, so the last one is kept.
        // At 4 there are 0.9, too far from mipmap 2 to keep it.
        Assert.Equal(2, BestMipmap(12, 90, last: 2));
        Assert.Equal(1, BestMipmap(12, 90, last: 1));
        Assert.Equal(0, BestMipmap(4, 90, last: 2));
    }

    /// <summary>Returns the mipmap that fits a view 1000 pixels high with an opening of 60 degrees, or null if each pixel has to choose.</summary>
    private static int? BestMipmap(float height, float pitch, int? last = null, Matrix4x4? projection = null)
    {
        var (sin, cos) = MathF.SinCos(pitch * MathF.PI / 180);
        var eye = new Vector3(0, height, 0);
        var view = new FrameView
        {
            Eye = eye,
            View = Matrix4x4.CreateLookAtLeftHanded(eye, eye + new Vector3(0, -sin, cos), new Vector3(0, cos, sin)),
            Projection = projection ?? Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(MathF.PI / 3, 0.5f, 0.1f, 100),
        };
        return GroundPainter.BestMipmap(view, 1000, Floor, Stones, last);
    }
}
