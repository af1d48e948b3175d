using System.Text;

namespace Engine;

/// <summary>Settings and queries for the interface as a whole: language, sounds, and the elements at a point of the screen.</summary>
public static class UI
{
    /// <summary>Returns the text for a language key.</summary>
    public static Func<string, string> Localise { get; set; } = key => key;

    /// <summary>Returns the font for letters that the fonts of the styles do not have. Some letters are written differently in each language.</summary>
    public static Func<string> FontOfLanguage { get; set; } = () => "chinese";

    /// <summary>Plays a sound of the interface by its name, such as "tap".</summary>
    public static Action<string>? PlaySound { get; set; }

    /// <summary>The camera that sees the interface. It converts points of the screen into positions in the interface's world.</summary>
    public static SceneCamera Camera { get; } = MakeCamera();

    /// <summary>Number that changes each time a language is chosen.</summary>
    internal static int LanguageVersion { get; private set; }

    /// <summary>Applies a new language: all texts with a key are translated again, and some letters may come from another font.</summary>
    public static void ChangeLanguage()
    {
        LanguageVersion++;
        foreach (var canvas in UICanvas.InOrder) canvas.Element.InvalidateTexts();
    }

    /// <summary>Returns all elements at a point of the screen, the uppermost first.</summary>
    public static List<UIElement> HitAll(Vector2 point)
    {
        var hits = new List<UIElement>();
        Canvases.FindHits(point, hits);
        return hits;
    }

    /// <summary>Returns the element that a press at this point would meet, or null.</summary>
    public static UIElement? Hit(Vector2 point) => Pointers.TargetAt(point);

    /// <summary>Calls the callbacks for a pointer event on one object only. The guide uses this to pass presses on to the control that it explains.</summary>
    public static void Send(SceneObject to, PointerKind kind, PointerEvent press) => Pointers.Send(to, kind, press);

    /// <summary>Finds the world position where a point of the screen meets the plane of an element. False where they do not meet.</summary>
    /// <param name="element">Element whose plane is meant.</param>
    /// <param name="point">Pixels from the lower left corner of the window. Without a camera, a position in the interface's world.</param>
    /// <param name="camera">Camera that sees the element.</param>
    /// <param name="world">The position that was found.</param>
    public static bool ScreenToWorld(UIElement element, Vector2 point, SceneCamera? camera, out Vector3 world)
    {
        world = new Vector3(point, element.Position.Z);
        if (camera is null) return true;
        var (origin, direction) = camera.ScreenRay(point);
        var normal = element.Forward;
        var approach = Vector3.Dot(direction, normal);
        if (MathF.Abs(approach) < Num.Epsilon) return false;
        var distance = Vector3.Dot(element.Position - origin, normal) / approach;
        world = origin + direction * distance;
        return distance >= 0;
    }

    /// <summary>Finds the same point as <see cref="ScreenToWorld"/>, but in canvas units from the element's pivot.</summary>
    public static bool ScreenToLocal(UIElement element, Vector2 point, SceneCamera? camera, out Vector2 local)
    {
        var meets = ScreenToWorld(element, point, camera, out var world);
        var position = element.InverseTransformPoint(world);
        local = new Vector2(position.X, position.Y);
        return meets;
    }

    public static bool Contains(UIElement element, Vector2 point, SceneCamera? camera) =>
        ScreenToLocal(element, point, camera, out var local) && element.Rect.Contains(local);

    private static SceneCamera MakeCamera()
    {
        var holder = new SceneObject("UICamera", new Transform(), inScene: false);
        var camera = (SceneCamera)holder.Add(new SceneCamera { ViewHeight = UICanvas.ViewHeight, Far = 200 });
        camera.Transform.Position = new Vector3(0, 0, -100);
        return camera;
    }

    /// <summary>Replaces "\n" and other escape sequences by the characters that they stand for.</summary>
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
    /// Returns a symbol by its name, with or without a tone ("house:gold"), or the picture at an address. If that is missing, an empty sprite is
    /// returned, so that it is not searched for in every frame.
    /// </summary>
    internal static Sprite FindSprite(string name) =>
        name.Contains('/') ? ContentStore.LoadNow<Sprite>(name).Result ?? Sprite.Empty : Sprite.Icon(name);
}
