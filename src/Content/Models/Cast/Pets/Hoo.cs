using static Content.BirdBody;

namespace Content;

/// <summary>Hoo, a pet of wind: a mint green owlet with huge eyes, long tufts for ears, and a leaf on its head.</summary>
public static class HooRecipe
{
    private const string White = "#FFFDF4", Orange = "#FF9F6A";

    private static readonly Paint Mint = Paint.Fade(top: "#7CF0CF", bottom: "#2BA88F"), Feather = Paint.Grow(root: "#2FA693", tip: "#F2FFF8");

    public static Sculpt Build(float detail)
    {
        var s = BirdBody.Build(detail, coat: Mint, belly: White, feet: Orange, wing: Feather);

        s.Use(Mint).Ball(Head, width: 0.64f, height: 0.48f, depth: 0.50f, steps: 6); // wider than other birds' heads, for the large eyes
        Eye(s, side: 1);
        EarTuft(s, side: 1);
        Eye(s, side: -1);
        EarTuft(s, side: -1);
        s.Use(Orange).Ball(Head.Down(0.06f).Ahead(0.275f), width: 0.08f, height: 0.12f, depth: 0.09f); // beak
        Leaf(s);

        s.On(Bone.Tail);
        Tail(s);
        return s;
    }

    /// <summary>A white disc with a large pupil. The spot of light is on the same side of both eyes.</summary>
    /// <param name="side">1 for the left eye, -1 for the right one.</param>
    private static void Eye(Sculpt s, float side)
    {
        Vector3 eye = Head.Left(side * 0.125f).Ahead(0.20f), rotation = Turned(back: 10, left: side * 20);
        s.Use(White).Ball(eye, width: 0.31f, height: 0.31f, depth: 0.13f, rotation);
        s.Use(PetParts.Night, outline: 0).Ball(eye.Left(side * 0.008f).Up(0.008f).Ahead(0.048f), width: 0.18f, height: 0.192f, depth: 0.06f, rotation);
        s.Use(Paint.Light("#FFFFFF"), outline: 0)
            .Ball(eye.Left(side * 0.008f - 0.025f).Up(0.045f).Ahead(0.074f), width: 0.06f, height: 0.066f, depth: 0.024f, rotation);
    }

    private static void EarTuft(Sculpt s, float side) => s.Use(Feather).Tube([
        (Head.Left(side * 0.17f).Up(0.14f).Ahead(0.02f), radius: 0.08f),
        (Head.Left(side * 0.32f).Up(0.30f), 0.09f),
        (Head.Left(side * 0.44f).Up(0.50f).Back(0.10f), 0.008f),
    ], thickness: 0.7f);

    /// <summary>A short stalk, and a leaf that bends to the left.</summary>
    private static void Leaf(Sculpt s) => s.Use(Paint.Grow(root: "#5FB84A", tip: "#C8F07A"))
        .Tube([(Head.Up(0.22f), radius: 0.02f), (Head.Left(0.03f).Up(0.34f).Back(0.02f), 0.018f)], sides: 5)
        .Tube([
            (Head.Left(0.02f).Up(0.33f).Back(0.02f), radius: 0.02f),
            (Head.Left(0.13f).Up(0.42f).Back(0.05f), 0.09f),
            (Head.Left(0.28f).Up(0.40f).Back(0.10f), 0.008f),
        ], thickness: 0.3f, up: Up(1));

    /// <summary>Two short, flat feathers.</summary>
    private static void Tail(Sculpt s) => s.Use(Feather).BothSides(() => s.Tube([
        (Left(0.03f).Up(0.22f).Back(0.18f), radius: 0.06f),
        (Left(0.08f).Up(0.20f).Back(0.32f), 0.08f),
        (Left(0.13f).Up(0.22f).Back(0.44f), 0.012f),
    ], thickness: 0.4f, up: Up(1)));
}
