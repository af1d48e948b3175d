using System.Text;

namespace Engine;

/// <summary>What the game asks of the interface as a whole.</summary>
public static class UI
{
    /// <summary>The text of a language key.</summary>
    public static Func<string, string> Localise { get; set; } = key => key;

    /// <summary>The font for the letters that those of the styles do not have. Some are written differently in each language.</summary>
    public static Func<string> FontOfLanguage { get; set; } = () => "chinese";

    /// <summary>Plays the sound of a control, by the name in its style.</summary>
    public static Action<string>? PlaySound { get; set; }

    /// <summary>Sees the interface: screen points become places in its world through it.</summary>
    public static SceneCamera Camera { get; } = MakeCamera();

    /// <summary>Another number for every language that was chosen.</summary>
    internal static int Language { get; private set; }

    /// <summary>Another language is spoken now: all texts with a key change, and letters may.</summary>
    public static void ChangeLanguage()
    {
        Language++;
        foreach (var canvas in UICanvas.InOrder) canvas.Element.ForgetTexts();
    }

    /// <summary>All elements at a point of the screen, the uppermost first.</summary>
    public static List<UIElement> HitAll(Vector2 point)
    {
        var hits = new List<UIElement>();
        Canvases.FindHits(point, hits);
        return hits;
    }

    /// <summary>What a press there would meet.</summary>
    public static UIElement? Hit(Vector2 point) => Pointers.TargetAt(point);

    /// <summary>Runs what an object does for an event of a pointer, and only that object: forwarded drags, presses of the guide.</summary>
    public static void Send(SceneObject to, PointerKind kind, PointerEvent press) => Pointers.Send(to, kind, press);

    /// <summary>The place in the world where a point of the screen meets the plane of an element. False where they do not meet.</summary>
    /// <param name="element">Its plane.</param>
    /// <param name="point">Pixels from the lower left; without a camera a place in the world of the interface.</param>
    /// <param name="camera">What sees the element.</param>
    /// <param name="world">The place.</param>
    public static bool ScreenToWorld(UIElement element, Vector2 point, SceneCamera? camera, out Vector3 world)
    {
        world = new Vector3(point, element.Position.Z);
        if (camera is null) return true;
        var (from, way) = camera.ScreenRay(point);
        var facing = element.Forward;
        var speed = Vector3.Dot(way, facing);
        if (MathF.Abs(speed) < Num.Epsilon) return false;
        var far = Vector3.Dot(element.Position - from, facing) / speed;
        world = from + way * far;
        return far >= 0;
    }

    /// <summary>The same in the element's own space: canvas units round its pivot.</summary>
    public static bool ScreenToLocal(UIElement element, Vector2 point, SceneCamera? camera, out Vector2 local)
    {
        var meets = ScreenToWorld(element, point, camera, out var world);
        var place = element.InverseTransformPoint(world);
        local = new Vector2(place.X, place.Y);
        return meets;
    }

    public static bool Contains(UIElement element, Vector2 point, SceneCamera? camera) =>
        ScreenToLocal(element, point, camera, out var local) && element.Rect.Contains(local);

    private static SceneCamera MakeCamera()
    {
        var camera = (SceneCamera)new SceneObject("UICamera", new Transform(), false).Add(new SceneCamera { ViewHeight = UICanvas.ViewHeight, Far = 200 });
        camera.Transform.Position = new Vector3(0, 0, -100);
        return camera;
    }

    /// <summary>Turns "\n" and other signs with a backslash into the characters that they stand for.</summary>
    public static string Unescape(string text)
    {
        if (!text.Contains('\\')) return text;
        var plain = new StringBuilder(text.Length);
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] != '\\' || i + 1 == text.Length)
            {
                plain.Append(text[i]);
                continue;
            }
            plain.Append(text[++i] switch { 'n' => '\n', 't' => '\t', 'r' => '\r', var other => other });
        }
        return plain.ToString();
    }

    /// <summary>
    /// A symbol by its name, with or without a tone ("house:gold"), or the picture of an address. For one that is missing comes an empty one,
    /// so that it is not looked for in every frame.
    /// </summary>
    internal static Sprite FindSprite(string name) =>
        name.Contains('/') ? ContentStore.LoadNow<Sprite>(name).Result ?? Sprite.Empty : Sprite.Icon(name);
}
