using Engine;
using Raylib_cs;
using Xunit;
using Material = Engine.Material;
using Shader = Engine.Shader;

namespace Tests;

public sealed class DrawingTests(TestWindow window) : IClassFixture<TestWindow>
{
    [Fact]
    public void PicturesInTheWorldShowTheirTopUpAndMixPremultiplied()
    {
        var flag = new Picture(2, 2);
        flag.Pixels[0] = flag.Pixels[1] = Colours.Pack(Colours.Of("#FF0000"));
        flag.Pixels[2] = flag.Pixels[3] = Colours.Pack(Colours.Of("#0000FF80"));

        var seen = window.Look(() =>
        {
            var camera = SceneObject.With<SceneCamera>("Camera");
            camera.Transform.Position = new Vector3(0, 0, -10);
            camera.ViewHeight = 10;
            camera.Background = Colours.Of("#00FF00");
            var picture = SceneObject.With<PictureRenderer>("Flag");
            picture.Material = new Material(Shader.Flat);
            picture.Picture = flag;
            picture.Size = new Vector2(4, 4);
        });

        Assert.Equal(new Color(255, 0, 0), seen(360, 850));
        Near(new Color(0, 127, 128), seen(360, 420));
        Assert.Equal(new Color(0, 255, 0), seen(360, 100));
    }

    private static void Near(Color wanted, Color seen) =>
        Assert.True(Math.Abs(wanted.R - seen.R) + Math.Abs(wanted.G - seen.G) + Math.Abs(wanted.B - seen.B) < 6, $"{seen} is not {wanted}");
}
