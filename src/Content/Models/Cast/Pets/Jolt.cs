using static Content.BirdBody;

namespace Content;

/// <summary>Jolt, a pet of lightning: a yellow cockatoo with a hooked violet beak, a crest that stands on end, and a bolt of lightning for a tail.</summary>
public static class JoltRecipe
{
    private const string Cream = "#FFF8D8", Violet = "#5A4AA8";

    private static readonly Paint Yellow = Paint.Fade(top: "#FFE45A", bottom: "#F7A92A"), VioletFeather = Paint.Grow(root: "#43379E", tip: "#8A7BF5"),
        YellowFeather = Paint.Grow(root: "#F7A92A", tip: "#FFF27A");

    public static Sculpt Build(float detail)
    {
        var s = BirdBody.Build(detail, coat: Yellow, belly: Cream, feet: Violet, wing: VioletFeather);

        Face(s);
        Crest(s);

        s.On(Bone.Tail);
        Tail(s);
        return s;
    }

    private static void Face(Sculpt s)
    {
        s.Use(Cream).BothSides(() => s.Ball(Head.Left(0.10f).Down(0.02f).Ahead(0.08f), width: 0.25f, height: 0.24f, depth: 0.29f)); // cheeks
        s.Smile(Head, eyes: Toward(left: 27, up: 3), mouthDown: 0);
        s.Use(Violet).Tube([ // the beak points down
            (Head.Ahead(0.21f), radius: 0.07f),
            (Head.Down(0.01f).Ahead(0.32f), 0.06f),
            (Head.Down(0.11f).Ahead(0.34f), 0.01f),
        ]);
    }

    /// <summary>Five pairs of feathers, from the forehead to the back of the head, violet and yellow in turn. Those behind are shorter.</summary>
    private static void Crest(Sculpt s)
    {
        for (var i = 0; i < 5; i++)
        {
            var angle = i * 0.42f - 0.35f; // in radians: 0 is straight up
            Vector3 direction = Up(MathF.Cos(angle)).Back(MathF.Sin(angle)), root = Head + direction * 0.17f;
            var length = 0.42f - 0.03f * i;
            s.Use(i % 2 == 0 ? VioletFeather : YellowFeather);
            Feather(left: 1);
            Feather(left: -1);

            // The feathers of a pair grow from the same root and bend away from each other.
            void Feather(float left) => s.Tube([
                (root, radius: 0.055f),
                (root + direction * 0.20f + Left(left * 0.06f), 0.055f),
                (root + direction * length + Left(left * 0.17f).Up(0.05f).Back(0.03f), 0.006f),
            ], thickness: 0.6f, up: Left(1), sides: 6, steps: 2);
        }
    }

    private static void Tail(Sculpt s)
    {
        Vector2[] bolt = [new(-0.05f, 0), new(-0.16f, 0.24f), new(-0.03f, 0.21f), new(-0.11f, 0.52f), new(0.16f, 0.16f), new(0.05f, 0.17f), new(0.09f, 0)];
        s.Use(Paint.Light("#FFF07A", glow: 0.85f)).Plate(bolt, halfThickness: 0.035f, position: Up(0.24f).Back(0.20f), rotation: Turned(back: 62));
    }
}
