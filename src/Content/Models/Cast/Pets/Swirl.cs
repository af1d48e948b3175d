using static Content.HopperBody;

namespace Content;

/// <summary>Swirl, a pet of wind: a green squirrel that holds an acorn. Its huge tail is rolled up at its end.</summary>
public static class SwirlRecipe
{
    private const string Cream = "#FFFBEA";

    private static readonly Paint Fur = Paint.Fade(top: "#6AE4C0", bottom: "#259A86");

    public static Sculpt Build(float detail)
    {
        var s = HopperBody.Build(detail, Fur, belly: Cream, feet: "#1F7F74");

        Face(s);
        Ears(s);

        s.On(Bone.Tail);
        RolledTail(s);

        s.On(Bone.Body);
        Acorn(s);
        return s;
    }

    private static void Face(Sculpt s)
    {
        // Cheeks and a snout.
        s.Use(Cream)
            .BothSides(() => s.Ball(Head.Left(0.10f).Down(0.07f).Ahead(0.09f), width: 0.26f, height: 0.22f, depth: 0.29f, steps: 4))
            .Ball(Head.Down(0.07f).Ahead(0.18f), width: 0.14f, height: 0.11f, depth: 0.14f);
        s.Use("#1F5F5A", outline: 0).Ball(Head.Down(0.045f).Ahead(0.25f), width: 0.072f, height: 0.056f, depth: 0.044f); // nose
        s.Smile(Head, eyes: Toward(left: 29, up: 4), eyeSize: 0.062f, mouthDown: 0);
    }

    private static void Ears(Sculpt s) => s.Use(Fur).BothSides(() => s.Tube([
        (Head.Left(0.15f).Up(0.15f).Back(0.02f), radius: 0.075f),
        (Head.Left(0.21f).Up(0.27f).Back(0.04f), 0.065f),
        (Head.Left(0.25f).Up(0.42f).Back(0.08f), 0.008f),
    ], thickness: 0.7f));

    /// <summary>The tail rises behind the head and rolls up sideways, so that its spiral shows from the front.</summary>
    private static void RolledTail(Sculpt s)
    {
        // The spiral begins below its middle, and becomes narrower on its way around.
        float[] spiralRadii = [0.135f, 0.145f, 0.145f, 0.14f, 0.125f, 0.11f, 0.095f, 0.08f, 0.03f];
        var spiral = spiralRadii.Select((radius, i) =>
        {
            Vector3 middle = Left(0.06f).Up(0.72f).Back(0.44f + i * 0.004f), direction = Compass.ClockDirection(i * 54.4f - 126);
            var fromMiddle = 0.33f - i * 0.033f;
            return (direction * fromMiddle + middle, radius);
        });
        s.Use(Paint.Grow(root: "#2FA693", tip: "#F2FFF8")).Tube([
            (Up(0.14f).Back(0.16f), radius: 0.06f),
            (Right(0.14f).Up(0.24f).Back(0.36f), 0.10f),
            .. spiral,
        ], steps: 2);
    }

    /// <summary>The acorn lies before the chest, between the paws: a nut with its tip below, and a round cap with a stem.</summary>
    private static void Acorn(Sculpt s)
    {
        var rim = Up(0.31f).Ahead(0.25f);
        s.Use("#F5A552").Tube([(rim.Up(0.02f), radius: 0.07f), (rim.Down(0.05f), 0.066f), (rim.Down(0.12f), 0.008f)]);
        s.Use("#8A4A36").Ball(rim.Up(0.03f), width: 0.18f, height: 0.12f, depth: 0.18f)
            .Tube([(rim.Up(0.07f), radius: 0.02f), (rim.Left(0.02f).Up(0.14f), 0.02f)]);
    }
}
