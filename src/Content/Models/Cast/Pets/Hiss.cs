using static Content.SnakeBody;

namespace Content;

/// <summary>Hiss, a pet of poison: a green cobra with a forked tongue. Its hood is spread, with two painted eyes on the back.</summary>
public static class HissRecipe
{
    private const string Violet = "#8E4FD0", Pale = "#F4FBC9";

    private static readonly Paint Skin = Paint.Fade(top: "#B6F04E", bottom: "#5FA030");

    public static Sculpt Build(float detail)
    {
        var s = SnakeBody.Build(detail, Skin, belly: Pale);

        s.On(Bone.Head);
        Hood(s);
        s.BothSides(() => HoodPattern(s));
        Face(s);
        Tongue(s);
        SpotsOnHead(s);

        // The end of the tail is violet, too.
        return s.On(Bone.Tail).Use(Violet).Ball(Left(0.33f).Up(0.33f).Back(0.47f), width: 0.14f, height: 0.18f, depth: 0.14f);
    }

    /// <summary>The hood reaches from the top of the head down to the neck. Its sides are a little ahead of its middle.</summary>
    private static void Hood(Sculpt s) => s.Use(Skin).Cloth((across, down) =>
    {
        var halfWidth = 0.10f + 0.40f * MathF.Sin(down * 2.75f + 0.18f); // widest in the middle
        return new(across * halfWidth, 0.86f - 0.62f * down, -0.02f - 0.05f * down + 0.10f * across * across);
    }, halfThickness: 0.05f, columns: 8, rows: 7);

    /// <summary>An eye on the back of the hood, of three ovals that lie on one another, and a violet stripe on its front.</summary>
    private static void HoodPattern(Sculpt s)
    {
        var eye = Left(0.22f).Up(0.62f);
        s.Use(Violet, outline: 0).Ball(eye.Back(0.055f), width: 0.23f, height: 0.26f, depth: 0.06f, Turned(right: 22));
        s.Use(Pale, outline: 0).Ball(eye.Back(0.075f), width: 0.14f, height: 0.16f, depth: 0.06f, Turned(right: 22));
        s.Use(Violet, outline: 0).Ball(eye.Back(0.092f), width: 0.07f, height: 0.084f, depth: 0.05f, Turned(right: 22));
        s.Use(Violet, outline: 0).Ball(Left(0.30f).Up(0.60f).Ahead(0.055f), width: 0.09f, height: 0.26f, depth: 0.06f, Turned(right: 26, leanRight: 14));
    }

    /// <summary>A wide, straight mouth instead of a small one.</summary>
    private static void Face(Sculpt s)
    {
        s.Use(Skin).Ball(Head, taper: 0.06f, steps: 6)
            .Smile(Head, eyes: Toward(left: 32, up: 12), eyeSize: 0.062f, mouthDown: 0, cheeksDown: 10);
        s.Use("#3F6F2A", outline: 0).Spot(Head, Toward(down: 12), width: 0.18f, height: 0.024f, thickness: 0.04f);
    }

    private static void Tongue(Sculpt s)
    {
        s.Use("#FF5D7A", outline: 0.6f).Tube([(Head.Down(0.06f).Ahead(0.21f), radius: 0.02f), (Head.Down(0.08f).Ahead(0.32f), 0.018f)], sides: 5);
        s.BothSides(() => s.Tube([(Head.Down(0.08f).Ahead(0.31f), radius: 0.018f), (Head.Left(0.045f).Down(0.05f).Ahead(0.38f), 0.006f)], sides: 5));
    }

    /// <summary>Two spots lie on the back of the head, one on top.</summary>
    private static void SpotsOnHead(Sculpt s) => s.Use(Violet, outline: 0)
        .BothSides(() => s.Spot(Head, Toward(left: 150, up: 50), width: 0.09f, height: 0.09f, thickness: 0.024f))
        .Spot(Head, Toward(up: 62), width: 0.10f, height: 0.12f, thickness: 0.024f);
}
