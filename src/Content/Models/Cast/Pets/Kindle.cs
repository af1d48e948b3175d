using static Content.BirdBody;

namespace Content;

/// <summary>Kindle, a pet of fire: a phoenix chick with a crest of flames, and three long ribbons of tail that end in golden eyes.</summary>
public static class KindleRecipe
{
    private const string Cream = "#FFE3B0", Orange = "#FFB03A", Red = "#E0341E";

    public static Sculpt Build(float detail)
    {
        var s = BirdBody.Build(detail, coat: Paint.Fade(top: "#FF7A44", bottom: "#D8342E"), belly: "#FFD27A", feet: Orange, wing: PetParts.Flame);

        Face(s);
        Crest(s);

        s.On(Bone.Tail);
        TailRibbon(s, left: -1);
        TailRibbon(s, left: 1);
        TailRibbon(s, left: 0);
        return s;
    }

    private static void Face(Sculpt s)
    {
        s.Use(Cream).BothSides(() => s.Ball(Head.Left(0.095f).Down(0.02f).Ahead(0.08f), width: 0.26f, height: 0.26f, depth: 0.295f)); // cheeks
        s.Smile(Head, eyes: Toward(left: 25, up: 2), mouthDown: 0);
        s.Use(Orange).Ball(Head.Down(0.055f).Ahead(0.25f), width: 0.10f, height: 0.076f, depth: 0.14f); // beak
    }

    /// <summary>A long flame in the middle, with a shorter one on each side.</summary>
    private static void Crest(Sculpt s)
    {
        s.Use(PetParts.Flame);
        Feather(left: 0, length: 0.46f);
        Feather(left: 0.09f, length: 0.36f);
        Feather(left: -0.09f, length: 0.34f);

        // Below 0, "left" is on the right. Further up, the feathers are further apart.
        void Feather(float left, float length) => s.Tube([
            (Head.Left(left).Up(0.17f).Ahead(0.03f), radius: 0.05f),
            (Head.Left(left * 2.0f + 0.03f).Up(0.17f + length * 0.5f).Back(0.04f), 0.075f),
            (Head.Left(left * 3.2f - 0.02f).Up(0.15f + length).Back(0.20f), 0.008f),
        ], steps: 3);
    }

    /// <summary>A wavy ribbon with an eye at its end, like the feather of a peacock.</summary>
    /// <param name="left">1 for the left ribbon, 0 for the one in the middle, -1 for the right one.</param>
    private static void TailRibbon(Sculpt s, float left)
    {
        s.Use(PetParts.Flame).Tube([
            (Left(left * 0.05f).Up(0.24f).Back(0.18f), radius: 0.05f),
            (Left(left * 0.15f).Up(0.34f).Back(0.44f), 0.06f),
            (Left(left * 0.26f).Up(0.24f).Back(0.72f), 0.05f),
            (Left(left * 0.32f).Up(0.34f).Back(0.98f), 0.03f),
        ], thickness: 0.5f, up: Up(1), steps: 3);
        s.Use(Paint.Light("#FFD94A", glow: 0.8f)).Ball(Left(left * 0.33f).Up(0.35f).Back(1.02f), width: 0.19f, height: 0.10f, depth: 0.23f);
        s.Use(Red).Ball(Left(left * 0.33f).Up(0.385f).Back(1.01f), width: 0.10f, height: 0.06f, depth: 0.12f, steps: 3);
    }
}
