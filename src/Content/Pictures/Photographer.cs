using System.Runtime.InteropServices;
using Desktop;
using Engine;
using SkiaSharp;

namespace Content;

/// <summary>Takes pictures of 3D models. The hidden window in which they are rendered opens with the first picture.</summary>
/// <param name="read">Returns the model file of an address.</param>
internal sealed class Photographer(Func<string, byte[]> read) : IDisposable
{
    /// <summary>Metres from the middle to each edge of the coarse picture that shows how large a figure is.</summary>
    private const float CoarseReach = 6;

    private const float CoarsePixelsPerMetre = 20;

    /// <summary>Metres from the camera to the figure: enough for the largest one. Without perspective, the distance does not change its size.</summary>
    private const float CameraDistance = 60;

    private readonly Dictionary<string, Model> models = [];
    private Studio? studio;

    public FigurePicture Take(Figure figure, PhotoSettings settings)
    {
        Scenes.Load(null); // removes the figure of the last picture
        var copy = Templates.Copy(ModelReader.MakeTemplate(figure.Name, ModelOf(figure)), parent: null);
        copy.Transform.EulerAngles = new Vector3(0, -settings.Yaw, 0);
        if (copy.Get<Animator>() is { } animator)
        {
            animator.Play(NameHash.Of(settings.State), 0, settings.Progress);
            animator.Speed = 0;
        }
        var camera = SceneObject.CreateWith<SceneCamera>("Camera");
        camera.Transform.EulerAngles = new Vector3(settings.Pitch, 180, 0);
        if (settings.Frame is not { } frame) return Shoot(camera, FindBounds(camera), settings);
        var corner = new Vector2(frame.Size / 2);
        return Shoot(camera, (frame.Middle - corner, frame.Middle + corner), settings);
    }

    /// <summary>Takes a picture of everything in the current scene, with a transparent background.</summary>
    public SKImage Take(int width, int height, bool hasInk = true)
    {
        studio ??= new Studio();
        studio.HasInk = hasInk;
        var picture = studio.Take(width, height);
        return SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul),
            MemoryMarshal.AsBytes(picture.Pixels.AsSpan()));
    }

    public void Dispose()
    {
        Scenes.Load(null);
        studio?.Dispose();
    }

    private Model ModelOf(Figure figure)
    {
        if (models.TryGetValue(figure.Address, out var model)) return model;
        return models[figure.Address] = ModelReader.Read(read(Models.ShowAddress(figure) ?? figure.Address));
    }

    /// <param name="camera">A camera without perspective that is already turned towards the figure. Its position is set here.</param>
    /// <param name="area">Lower left and upper right corner of what the camera shall see, in metres from the origin.</param>
    /// <param name="settings">Gives the resolution, and whether there are outlines.</param>
    private FigurePicture Shoot(SceneCamera camera, (Vector2 Min, Vector2 Max) area, PhotoSettings settings)
    {
        var size = (area.Max - area.Min) * settings.PixelsPerMetre;
        var middle = (area.Min + area.Max) / 2;
        int width = (int)MathF.Ceiling(size.X), height = (int)MathF.Ceiling(size.Y);
        camera.ViewHeight = height / settings.PixelsPerMetre;
        camera.Transform.Position = camera.Transform.Right * middle.X + camera.Transform.Up * middle.Y - camera.Transform.Forward * CameraDistance;
        var feet = new Vector2(width, height) / 2 + new Vector2(-middle.X, middle.Y) * settings.PixelsPerMetre;
        return new FigurePicture(Take(width, height, settings.HasInk), settings.PixelsPerMetre, feet);
    }

    /// <summary>Returns the lower left and upper right corner of the figure in metres, found in a coarse picture.</summary>
    private (Vector2 Min, Vector2 Max) FindBounds(SceneCamera camera)
    {
        var coarse = Shoot(camera, (new Vector2(-CoarseReach), new Vector2(CoarseReach)), new PhotoSettings(PixelsPerMetre: CoarsePixelsPerMetre));
        using var pixels = coarse.Image.PeekPixels();
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        for (var y = 0; y < pixels.Height; y++)
        {
            for (var x = 0; x < pixels.Width; x++)
            {
                if (pixels.GetPixelColor(x, y).Alpha == 0) continue;
                var point = new Vector2(x - coarse.Feet.X, coarse.Feet.Y - y) / CoarsePixelsPerMetre;
                min = Vector2.Min(min, point - Vector2.UnitY / CoarsePixelsPerMetre);
                max = Vector2.Max(max, point + Vector2.UnitX / CoarsePixelsPerMetre);
            }
        }
        return (min, max);
    }
}
