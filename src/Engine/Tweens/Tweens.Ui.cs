/*
 * Pairs each animated interface property with a reader and a writer that To receives along with
 * the element, the end value and the duration. Single numbers are spread over the whole vector and
 * taken back from X, while positions and sizes use X and Y. PlayBelow and RestartBelow instead
 * reach the LayoutTween components under a node, which build their own tweens through forms such
 * as Place.
 */
namespace Engine;

// Short forms for the interface, and the tweens that stand in layouts.
public static partial class Tweens
{
    public static Tween Fade(UIGroup one, float alpha, float seconds) =>
        To(one, 0, new Vector3(alpha), seconds, static (one, _) => new Vector4(((UIGroup)one).Alpha), static (one, _, value) => ((UIGroup)one).Alpha = value.X);

    /// <summary>
    /// Takes the current colour at each write and replaces only its alpha, so a change of the other
    /// channels during the fade is kept.
    /// </summary>
    public static Tween Fade(UIImage one, float alpha, float seconds) =>
        To(one, 0, new Vector3(alpha), seconds, static (one, _) => new Vector4(((UIImage)one).Colour.W),
            static (one, _, value) => ((UIImage)one).Colour = ((UIImage)one).Colour with { W = value.X });

    public static Tween Fade(UIText one, float alpha, float seconds) =>
        To(one, 0, new Vector3(alpha), seconds, static (one, _) => new Vector4(((UIText)one).Colour.W),
            static (one, _, value) => ((UIText)one).Colour = ((UIText)one).Colour with { W = value.X });

    /// <summary>Moves an element from where its layout places it, in canvas units.</summary>
    public static Tween Place(UIElement one, Vector2 to, float seconds) =>
        To(one, 0, new Vector3(to, 0), seconds, static (one, _) => new Vector4(((UIElement)one).At, 0, 0), static (one, _, value) => ((UIElement)one).At = value.AsVector2());

    /// <summary>
    /// Changes SizeDelta, not the scale: halfway through a linear tween from (100, 40) to (200, 80)
    /// it is (150, 60).
    /// </summary>
    public static Tween Size(UIElement one, Vector2 to, float seconds) =>
        To(one, 0, new Vector3(to, 0), seconds, static (one, _) => new Vector4(((UIElement)one).SizeDelta, 0, 0),
            static (one, _, value) => ((UIElement)one).SizeDelta = value.AsVector2());

    public static Tween FontSize(UIText one, float to, float seconds) =>
        To(one, 0, new Vector3(to), seconds, static (one, _) => new Vector4(((UIText)one).FontSize), static (one, _, value) => ((UIText)one).FontSize = value.X);

    public static Tween Fill(UIImage one, float to, float seconds) =>
        To(one, 0, new Vector3(to), seconds, static (one, _) => new Vector4(((UIImage)one).FillAmount), static (one, _, value) => ((UIImage)one).FillAmount = value.X);

    public static Tween Value(UISlider one, float to, float seconds) =>
        To(one, 0, new Vector3(to), seconds, static (one, _) => new Vector4(((UISlider)one).Value), static (one, _, value) => ((UISlider)one).Value = value.X);

    /// <summary>Plays the layout's tweens from here down that have not played since they were shown.</summary>
    public static void PlayBelow(SceneObject root)
    {
        // Play skips a tween that is marked as played, so a repeated call does not interrupt those
        // under way.
        foreach (var tween in root.GetAll<LayoutTween>()) tween.Play();
    }

    /// <summary>Plays them all again, from how things look now.</summary>
    public static void RestartBelow(SceneObject root)
    {
        // Restart kills a running tween where it is. Without a From value the new one begins
        // there, so a fade to 1 stopped at 0.4 goes on from 0.4, and one that had already reached
        // 1 shows no change.
        foreach (var tween in root.GetAll<LayoutTween>()) tween.Restart();
    }
}
