using Desktop;
using Engine;
using Xunit;

namespace Tests;

public sealed class GroundPainterTests
{
    /// <summary>A floor with 200 texels for each unit.</summary>
    private static readonly Vertex[] Floor = [new(default, default, 0), new(new(0, 0, 10), new(0, 1), 0), new(new(10, 0, 0), new(1, 0), 0)];

    private static readonly Picture Stones = new(2000, 2000);

    [Theory]
    [InlineData(2, 0)]
    [InlineData(10, 1)]
    [InlineData(20, 2)]
    [InlineData(80, 4)]
    [InlineData(1e6f, 10)]
    public void Ground_seen_from_above_shows_the_copy_whose_texels_fit_the_pixels(float height, int copy) => Assert.Equal(copy, CopyFrom(height, pitch: 90));

    [Theory]
    [InlineData(5, 0)]
    [InlineData(10, 1)]
    [InlineData(20, 2)]
    public void Without_perspective_its_distance_does_not_count(float units, int copy)
    {
        var flat = Matrix4x4.CreateOrthographicLeftHanded(units / 2, units, 0.1f, 100);
        Assert.Equal([copy, copy], [CopyFrom(1, 90, projection: flat), CopyFrom(50, 90, projection: flat)]);
    }

    [Fact]
    public void Where_the_horizon_is_seen_each_pixel_chooses()
    {
        Assert.Null(CopyFrom(10, pitch: 20));
        Assert.Null(CopyFrom(10, pitch: 0));
    }

    [Fact]
    public void A_trembling_camera_does_not_make_the_ground_flicker()
    {
        Assert.Equal(2, CopyFrom(12, 90, last: 2));
        Assert.Equal(1, CopyFrom(12, 90, last: 1));
        Assert.Equal(0, CopyFrom(4, 90, last: 2));
    }

    /// <summary>Returns the mipmap that fits a view 1000 pixels high with an opening of 60 degrees, or null if each pixel has to choose.</summary>
    private static int? CopyFrom(float height, float pitch, int? last = null, Matrix4x4? projection = null)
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
