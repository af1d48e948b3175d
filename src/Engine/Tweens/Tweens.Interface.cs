namespace Engine;

// Short forms for the user interface.
public static partial class Tweens
{
    public static Tween Fade(UIGroup one, float to, float seconds) =>
        To(one, 0, new Vector3(to), seconds, static (one, _) => new Vector4(((UIGroup)one).Alpha), static (one, _, value) => ((UIGroup)one).Alpha = value.X);

    public static Tween Fade(UIImage one, float to, float seconds) =>
        To(one, 0, new Vector3(to), seconds, static (one, _) => new Vector4(((UIImage)one).Colour.W), static (one, _, value) => ((UIImage)one).Colour.W = value.X);

    public static Tween Fade(UIText one, float to, float seconds) =>
        To(one, 0, new Vector3(to), seconds, static (one, _) => new Vector4(((UIText)one).Alpha), static (one, _, value) => ((UIText)one).Alpha = value.X);

    public static Tween Fill(UIImage one, float to, float seconds) =>
        To(one, 0, new Vector3(to), seconds, static (one, _) => new Vector4(((UIImage)one).FillAmount), static (one, _, value) => ((UIImage)one).FillAmount = value.X);

    public static Tween FontSize(UIText one, float to, float seconds) =>
        To(one, 0, new Vector3(to), seconds, static (one, _) => new Vector4(((UIText)one).FontSize), static (one, _, value) => ((UIText)one).FontSize = value.X);

    public static Tween Value(UISlider one, float to, float seconds) =>
        To(one, 0, new Vector3(to), seconds, static (one, _) => new Vector4(((UISlider)one).Value), static (one, _, value) => ((UISlider)one).Value = value.X);

    public static Tween Size(UIElement one, Vector2 to, float seconds) =>
        To(one, 0, new Vector3(to, 0), seconds, static (one, _) => new Vector4(((UIElement)one).SizeDelta, 0, 0),
            static (one, _, value) => ((UIElement)one).SizeDelta = value.AsVector2());

    /// <summary>Moves the element to this offset from its anchor.</summary>
    public static Tween Move(UIElement one, Vector2 to, float seconds) =>
        To(one, 0, new Vector3(to, 0), seconds, static (one, _) => new Vector4(((UIElement)one).At, 0, 0), static (one, _, value) => ((UIElement)one).At = value.AsVector2());
}
