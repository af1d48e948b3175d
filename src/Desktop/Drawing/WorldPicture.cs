using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// The 3D picture. It is drawn larger than the window and then scaled down, which makes edges and ink lines smooth.
/// Dusk, fog and bloom are added at the same time.
/// </summary>
internal sealed class WorldPicture : IDisposable
{
    /// <summary>Number of times by which the picture for bloom is smaller than the window.</summary>
    private const int BloomReduction = 6;

    /// <summary>The largest scale, at which each pixel of the window is the mean of 16.</summary>
    public const float MaxScale = 4;

    private readonly ShaderProgram
        bloom = new(["whole.vs"], ["bloom.fs"]), sky = new(["whole.vs"], ["sky.fs"]), line = new(["whole.vs"], ["line.fs"]);
    private readonly List<PostProcess> postProcesses = [];
    private readonly int areaSlot, texelSlot, thresholdSlot, lineWidthSlot;
    private readonly uint emptyArray = Rlgl.LoadVertexArray();
    private RenderTexture2D large, bright, blurred;

    public WorldPicture()
    {
        areaSlot = sky.Slot("area");
        texelSlot = bloom.Slot("texel");
        thresholdSlot = bloom.Slot("threshold");
        lineWidthSlot = line.Slot("lineWidth");
    }

    /// <summary>Height of the large picture, in pixels.</summary>
    public int Height => large.Texture.Height;

    /// <summary>Draws into the large picture from now on.</summary>
    public void Begin(int width, int height, float scale)
    {
        // 4 pixels for each pixel of the window, times the scale.
        var side = 2 * MathF.Sqrt(scale);
        Fit(ref large, (int)(width * side), (int)(height * side));
        Enter(large);
    }

    /// <summary>Fills the large picture with a part of the picture that is in use, as a sky.</summary>
    public void Fill(Vector4 part)
    {
        sky.Use();
        ShaderProgram.Set(areaSlot, part);
        DrawWhole();
    }

    /// <summary>Draws the large picture into the window, over what is already there.</summary>
    public void End(FrameView view, PictureArea area)
    {
        var width = area.Width;
        var height = area.Height;
        if (view.Bloom) DrawBloom(width / BloomReduction, height / BloomReduction);
        Rlgl.DisableFramebuffer();
        area.Enter();
        PostProcessFor(view).Use(view, height / (float)width);
        Rlgl.ActiveTextureSlot(PostProcess.BloomTexture);
        Rlgl.EnableTexture(bright.Texture.Id);
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        if (view.Background.W >= 1) Rlgl.DisableColorBlend(); // opaque: what is below need not be mixed in
        Draw(large.Texture.Id);
        Rlgl.EnableColorBlend();
    }

    /// <summary>Instead of <see cref="End"/>: draws only a line around what the large picture shows.</summary>
    /// <param name="share">Width of the line, as a share of the area's height.</param>
    public void EndAsLine(PictureArea area, float share)
    {
        Rlgl.DisableFramebuffer();
        area.Enter();
        line.Use();
        ShaderProgram.Set(lineWidthSlot, new Vector2(share * area.Height / area.Width, share));
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Draw(large.Texture.Id);
    }

    /// <summary>Instead of <see cref="End"/>: returns the large picture, scaled down, with its transparent background.</summary>
    public unsafe Picture Take(int width, int height)
    {
        Rlgl.DisableFramebuffer();
        var image = Raylib.LoadImageFromTexture(large.Texture);
        var picture = new Picture(width, height);
        var times = image.Width / width;
        Parallel.For(0, height, y =>
        {
            var from = (byte*)image.Data + (height - 1 - y) * times * image.Width * 4; // the card counts rows from below
            for (var x = 0; x < width; x++) picture.Pixels[y * width + x] = Mean(from + x * times * 4, times, image.Width * 4);
        });
        Raylib.UnloadImage(image);
        return picture;
    }

    public void Dispose()
    {
        foreach (var pass in postProcesses) pass.Dispose();
        bloom.Dispose();
        sky.Dispose();
        line.Dispose();
        Rlgl.UnloadVertexArray(emptyArray);
        foreach (var target in new[] { large, bright, blurred }) Raylib.UnloadRenderTexture(target);
    }

    private PostProcess PostProcessFor(FrameView view)
    {
        var effects = PostProcess.EffectsFor(view);
        foreach (var postProcess in postProcesses)
        {
            if (postProcess.EnabledEffects == effects) return postProcess;
        }
        postProcesses.Add(new PostProcess(effects));
        return postProcesses[^1];
    }

    private static unsafe uint Mean(byte* pixels, int size, int row)
    {
        uint mean = 0;
        for (var part = 0; part < 4; part++)
        {
            var sum = 0;
            for (var y = 0; y < size; y++)
            {
                for (var x = 0; x < size; x++) sum += pixels[y * row + x * 4 + part];
            }
            mean |= (uint)((sum + size * size / 2) / (size * size)) << part * 8;
        }
        return mean;
    }

    private static void Enter(RenderTexture2D target)
    {
        Rlgl.EnableFramebuffer(target.Id);
        Rlgl.Viewport(0, 0, target.Texture.Width, target.Texture.Height);
    }

    private static void Fit(ref RenderTexture2D target, int width, int height)
    {
        if (target.Texture.Width == width && target.Texture.Height == height) return;
        if (target.Id != 0) Raylib.UnloadRenderTexture(target);
        target = Raylib.LoadRenderTexture(width, height);
        Raylib.SetTextureFilter(target.Texture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(target.Texture, TextureWrap.Clamp);
    }

    private void DrawBloom(int width, int height)
    {
        Fit(ref bright, width, height);
        Fit(ref blurred, width, height);
        Rlgl.DisableColorBlend();
        bloom.Use();
        var texel = new Vector2(1f / width, 1f / height);
        Pass(large, bright, texel, threshold: 0.85f);
        // Without a threshold, which is what -1 means, a pass blurs in one direction.
        Pass(bright, blurred, texel with { Y = 0 }, threshold: -1);
        Pass(blurred, bright, texel with { X = 0 }, threshold: -1);
        Rlgl.EnableColorBlend();

        void Pass(RenderTexture2D from, RenderTexture2D to, Vector2 direction, float threshold)
        {
            Enter(to);
            ShaderProgram.Set(texelSlot, direction);
            ShaderProgram.Set(thresholdSlot, threshold);
            Draw(from.Texture.Id);
        }
    }

    private void Draw(uint texture)
    {
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(texture);
        DrawWhole();
    }

    /// <summary>Covers the whole picture with one triangle, whose three vertices are calculated in whole.vs.</summary>
    private void DrawWhole()
    {
        Rlgl.EnableVertexArray(emptyArray);
        Rlgl.DrawVertexArray(0, 3);
    }
}
