/*
 * Builds tweens for interface elements by handing To an end value and a pair of static lambdas
 * that read and write one property. The lambdas capture nothing and get the element as their
 * target, so they must cast it back to the type that the method accepted. The start value is read
 * in the first frame after the delay, unless From has set one.
 */
namespace Engine;

// Short forms for the user interface.
public static partial class Tweens
{
    public static Tween Fade(UIGroup group, float to, float seconds) =>
        To(group, new Vector3(to), seconds,
            static (target, _) => new Vector4(((UIGroup)target).Alpha),
            static (target, _, value) => ((UIGroup)target).Alpha = value.X);

    /// <summary>
    /// Writes only W, the alpha, so the image keeps its red, green and blue.
    /// </summary>
    public static Tween Fade(UIImage image, float to, float seconds) =>
        To(image, new Vector3(to), seconds,
            static (target, _) => new Vector4(((UIImage)target).Colour.W),
            static (target, _, value) => ((UIImage)target).Colour.W = value.X);

    public static Tween Fade(UIText text, float to, float seconds) =>
        To(text, new Vector3(to), seconds,
            static (target, _) => new Vector4(((UIText)target).Alpha),
            static (target, _, value) => ((UIText)target).Alpha = value.X);

    /// <summary>
    /// Nothing here clamps the value: with OutBack, a fill from 0 to 1 passes through about 1.1
    /// before it settles.
    /// </summary>
    public static Tween Fill(UIImage image, float to, float seconds) =>
        To(image, new Vector3(to), seconds,
            static (target, _) => new Vector4(((UIImage)target).FillAmount),
            static (target, _, value) => ((UIImage)target).FillAmount = value.X);

    public static Tween FontSize(UIText text, float to, float seconds) =>
        To(text, new Vector3(to), seconds,
            static (target, _) => new Vector4(((UIText)target).FontSize),
            static (target, _, value) => ((UIText)target).FontSize = value.X);

    public static Tween Value(UISlider slider, float to, float seconds) =>
        To(slider, new Vector3(to), seconds,
            static (target, _) => new Vector4(((UISlider)target).Value),
            static (target, _, value) => ((UISlider)target).Value = value.X);

    /// <summary>
    /// Only the first two numbers count. A target of (200, 50) is stored as (200, 50, 0, 200), and
    /// AsVector2 drops the rest when the size is written.
    /// </summary>
    public static Tween Size(UIElement element, Vector2 to, float seconds) =>
        To(element, new Vector3(to, 0), seconds,
            static (target, _) => new Vector4(((UIElement)target).SizeDelta, 0, 0),
            static (target, _, value) => ((UIElement)target).SizeDelta = value.AsVector2());

    /// <summary>Moves the element to this offset from its anchor.</summary>
    public static Tween Move(UIElement element, Vector2 to, float seconds) =>
        To(element, new Vector3(to, 0), seconds,
            static (target, _) => new Vector4(((UIElement)target).At, 0, 0),
            static (target, _, value) => ((UIElement)target).At = value.AsVector2());
}
