/*
 * Draws small scenes in the real window and compares single pixels with the expected colours. Each
 * test hands a function to TestWindow.Render, which runs it on the window's thread, draws one
 * frame and returns a reader for pixels counted from the bottom left. The scenes take their camera
 * from LookAhead, whose background is green, so a green pixel means that nothing covers it. Sheet
 * and Board are the simplest renderers that can bring a shader or a mesh onto the picture. The
 * window is shared by the tests of the class, while the scene is reset for each frame.
 */
using Engine;
using Raylib_cs;
using Xunit;
using Material = Engine.Material;
using Mesh = Engine.Mesh;
using Shader = Engine.Shader;

namespace Tests;

public sealed class DrawingTests(TestWindow window) : IClassFixture<TestWindow>
{
    private const string Green = "#00FF00", Orange = "#FF8000";

    /// <summary>Colours that a shader gives to an orange sheet near its lower left and upper right corners, for values of its property.</summary>
    private static readonly (Shader Shader, string Property, float Value, string Low, string High)[] ShaderCases =
    [
        (Shader.Flat, "colour", 1f, Orange, Orange),
        (Shader.UiGrey, "", 0f, "#E07100", "#E07100"),
        (Shader.UiFade, "fade", -0.1f, Orange, Orange),
        (Shader.UiFade, "fade", 0f, Orange, Orange),
        (Shader.UiFade, "fade", 0.5f, Green, Orange),
        (Shader.UiFade, "fade", 1f, Green, Green),
        (Shader.UiHole, "radius", 3000f, Green, Green),
        (Shader.UiHole, "radius", 500f, Green, Orange),
        (Shader.UiHole, "radius", 0f, Orange, Orange),
        (Shader.UiWipe, "wipeA", 0f, Orange, Orange),
        (Shader.UiWipe, "wipeA", 0.5f, Green, Orange),
        (Shader.UiWipe, "wipeB", 0.5f, Orange, Green),
        (Shader.UiWipe, "wipeA", 1f, Green, Green),
        (Shader.UiShine, "shine", 1f, Orange, Orange),
        (Shader.UiShine, "shine", 0f, Orange, Orange),
    ];

    /// <summary>
    /// The first row of a picture is its top. The flag is 4 units high and so reaches from pixel
    /// 384 to 896: 850 lies in the red row, 420 in the blue one and 100 below the flag.
    /// Half-transparent blue over green leaves about half of each, #007F80.
    /// </summary>
    [Fact]
    public void Pictures_in_the_world_stand_upright_and_are_blended_with_premultiplied_alpha()
    {
        var flag = new Picture(2, 2);
        flag.Pixels[0] = flag.Pixels[1] = Colours.Pack(Colours.Hex("#FF0000"));
        flag.Pixels[2] = flag.Pixels[3] = Colours.Pack(Colours.Hex("#0000FF80"));

        var pixelAt = window.Render(() =>
        {
            LookAhead();
            var picture = SceneObject.CreateWith<PictureRenderer>("Flag");
            picture.Material = new Material(Shader.Flat);
            picture.Picture = flag;
            picture.Size = new Vector2(4, 4);
        });

        AssertNear("#FF0000", pixelAt(360, 850));
        AssertNear("#007F80", pixelAt(360, 420));
        AssertNear(Green, pixelAt(360, 100));
    }

    [Fact]
    public void Shaders_draw_the_right_colours_for_the_values_of_their_property()
    {
        // The two pixels lie at 1/8 and 7/8 of the sheet's width and height, so a shader that
        // hides only a part of it can give them different colours.
        foreach (var (shader, property, value, low, high) in ShaderCases)
        {
            var pixelAt = window.Render(() =>
            {
                LookAhead();
                var sheet = SceneObject.CreateWith<Sheet>("Sheet");
                sheet.Material = new Material(shader);
                // The radius of the hole is a length inside the element, not a fraction. With 1000
                // the pixels lie at (125, 125) and (875, 875), about 177 and 1237 from the lower
                // left corner, so a radius of 500 takes only the first.
                sheet.ElementSize = shader == Shader.UiHole ? 1000 : 1;
                // An empty name stands for a shader without a property. The value goes into all
                // four components, so 1 is also opaque white for "colour".
                if (property != "") sheet.Material.Values.Set(NameHash.Of(property), new Vector4(value));
            });
            AssertNear(low, pixelAt(120, 400), $"{shader} {value}");
            AssertNear(high, pixelAt(600, 880), $"{shader} {value}");
        }
    }

    [Fact]
    public void A_ribbon_shows_one_cell_of_its_sheet_counted_from_the_bottom()
    {
        var sheet = new Picture(16, 16);
        // The left half is blue. The right half is red in the upper eight rows and orange in the
        // lower eight.
        for (var i = 0; i < 256; i++) sheet.Pixels[i] = Colours.Pack(Colours.Hex(i % 16 < 8 ? "#0000FF" : i < 128 ? "#FF0000" : Orange));

        var pixelAt = window.Render(() =>
        {
            LookAhead();
            var ribbon = SceneObject.CreateWith<Sheet>("Ribbon");
            ribbon.Material = new Material(Shader.Ribbon) { Picture = sheet };
            ribbon.Material.Values.Set(RenderValues.TexScale, new Vector4(0.5f));
            // Half the size, moved by half to the right and not at all upwards, selects the lower
            // right cell. Red at the check below would mean that rows were counted from the top.
            ribbon.Material.Values.Set(RenderValues.TexOffset, new Vector4(0.5f, 0, 0, 0));
        });
        AssertNear(Orange, pixelAt(360, 640));

        // The texture of a released picture is freed with the next frame.
        Assert.NotEqual(0u, sheet.GpuId);
        // Release is called on the test's thread, which does not own the graphics card. The scene
        // without a ribbon gives the window's thread the frame in which it can free the texture.
        sheet.Release();
        window.Render(() => LookAhead());
        Assert.Equal(0u, sheet.GpuId);
    }

    [Fact]
    public void A_released_ground_texture_does_not_change_what_is_drawn_next()
    {
        var stones = new Picture(64, 64) { HasMipmaps = true };
        Array.Fill(stones.Pixels, uint.MaxValue);
        LookAt(stones, 10);
        stones.Release();
        // From farther away a smaller mipmap would be drawn.
        LookAt(stones, 100);
        // The stones are white, so anything left over from them would show here instead of the
        // orange of the flat sheet.
        AssertNear(Orange, LookAt(null, 10));

        // Reads the centre of the picture, which the sheet covers even at a view height of 100,
        // where it is only 64 pixels wide.
        Color LookAt(Picture? picture, float viewHeight) => window.Render(() =>
        {
            LookAhead().ViewHeight = viewHeight;
            SceneObject.CreateWith<Sheet>("Ground").Material = new Material(picture is null ? Shader.Flat : Shader.Ground) { Picture = picture };
        })(360, 640);
    }

    /// <summary>
    /// Angles start at the right and grow towards the front, so the pie is centred on 90 degrees.
    /// With 128 pixels to a unit, the three points lie 1.25 units in front, 1.25 units behind, and
    /// to the right at about 3 degrees, just outside the pie though within its radius.
    /// </summary>
    [Fact]
    public void A_pie_from_30_to_150_degrees_points_forward()
    {
        var pixelAt = window.Render(() =>
        {
            LookDown();
            var pie = SceneObject.CreateWith<DiscMark>("Pie");
            pie.Transform.LocalEulerAngles = new Vector3(90, 0, 0);
            pie.Radius = 2;
            pie.StartAngle = MathF.PI / 6;
            pie.EndAngle = MathF.PI * 5 / 6;
            pie.Colour = Colours.Hex(Orange);
        });

        AssertNear(Orange, pixelAt(360, 800));
        AssertNear(Green, pixelAt(360, 480));
        AssertNear(Green, pixelAt(560, 650));
    }

    [Fact]
    public void A_figure_shows_its_paint_and_front_and_turns_pale_when_hit()
    {
        var vertices = new[] { (-1, -1), (-1, 1), (1, 1), (1, -1) }
            .Select(corner => new MeshVertex(new Vector3(corner.Item1, corner.Item2, 0), -Vector3.UnitZ, 0xFF0080FF, 0, 1)).ToArray();
        // Seen from the camera at yaw 0, both triangles run counter-clockwise. This makes that
        // side the front; turned by 180 degrees the board is not drawn, and the last check finds
        // the background.
        var mesh = new Mesh
        {
            Vertices = vertices,
            Indices = [0, 2, 1, 0, 3, 2],
            PlainIndices = 6,
            BoneCount = 1,
            Bounds = (-Vector3.One, Vector3.One),
        };

        Color Draw(Vector3 flash, float yaw) => window.Render(() =>
        {
            LookAhead();
            var figure = SceneObject.CreateWith<Board>("Figure");
            figure.Mesh = mesh;
            figure.Material = new Material(Shader.Unit);
            figure.Transform.LocalEulerAngles = new Vector3(0, yaw, 0);
            // The flash is applied to this one figure and not set in its material; Board passes it
            // on with the mesh.
            var values = new RenderValues();
            values.Set(RenderValues.Flash, new Vector4(flash, 1));
            figure.Apply(values);
        })(360, 640);

        var paint = Draw(Vector3.Zero, 0);
        Assert.True(paint is { R: > 240, B: < 40 }, $"{paint} is not orange");
        var hit = Draw(Vector3.One, 0);
        Assert.True(hit is { R: > 240, G: > 220, B: > 190 }, $"{hit} is not pale");
        AssertNear(Green, Draw(Vector3.Zero, 180));
    }

    /// <summary>
    /// The camera stands 10 units before the origin and looks along z. The pixel positions in the
    /// tests rely on a view 10 units high on a picture of 720 x 1280 pixels, which gives 128 pixels
    /// to a unit with the origin at (360, 640).
    /// </summary>
    private static SceneCamera LookAhead()
    {
        var camera = SceneObject.CreateWith<SceneCamera>("Camera");
        camera.Transform.Position = new Vector3(0, 0, -10);
        camera.ViewHeight = 10;
        camera.Background = Colours.Hex(Green);
        return camera;
    }

    /// <summary>
    /// Turned down by 90 degrees, the camera has the world's forward direction at the top of the
    /// picture.
    /// </summary>
    private static void LookDown()
    {
        var camera = LookAhead();
        camera.Transform.Position = new Vector3(0, 10, 0);
        camera.Transform.LocalEulerAngles = new Vector3(90, 0, 0);
    }

    private static void AssertNear(string expected, Color actual, string name = "It")
    {
        // The limit applies to all channels together: 11 steps in one channel pass, 7 in each of
        // three do not. The actual alpha is taken as 255, so the expected colour has to be opaque.
        var difference = Colours.Hex(expected) * 255 - new Vector4(actual.R, actual.G, actual.B, 255);
        Assert.True(difference.Length() < 12, $"{name}: {actual} is not {expected}");
    }

    /// <summary>An orange sheet of 5 x 5 units. Shaders that depend on the position inside an element get 0 to ElementSize.</summary>
    private sealed class Sheet : Renderer
    {
        public float ElementSize;

        /// <summary>
        /// The sheet lies at the origin wherever its Transform is. Its corners are about 3.5 units
        /// away, well inside this radius.
        /// </summary>
        protected override (Vector3 Centre, float Radius) BoundingSphere => (default, 5);

        protected override void Draw(FrameView view)
        {
            var vertices = view.AddTriangles(6, Material!, Material!.Picture);
            // White leaves the colours of a picture as they are; without a picture the sheet
            // itself has to be orange.
            var paint = Material.Picture is null ? Colours.Pack(Colours.Hex(Orange)) : uint.MaxValue;
            (float X, float Y)[] corners = [(0, 0), (0, 1), (1, 1), (0, 0), (1, 1), (1, 0)];
            for (var i = 0; i < 6; i++)
            {
                var position = new Vector2(corners[i].X, corners[i].Y);
                // Moves the corners from 0..1 to -2.5..2.5, so that the sheet is centred; the
                // unmoved corner serves as texture coordinate.
                vertices[i] = new Vertex(new Vector3((position - new Vector2(0.5f)) * 5, 0), position, paint, position * ElementSize);
            }
        }
    }

    private sealed class Board : Renderer
    {
        public Mesh Mesh = null!;

        protected override (Vector3 Centre, float Radius) BoundingSphere => (Transform.Position, 2);

        /// <summary>
        /// Adds the mesh once and writes its place in the world into the first matrix of the
        /// returned ones.
        /// </summary>
        protected override void Draw(FrameView view) => view.AddMesh(Mesh, Material!, Applied)[0] = Transform.Matrix;
    }
}
