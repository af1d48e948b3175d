using static Content.PawsBody;

namespace Content;

/// <summary>Whiff, a pet of poison: a violet skunk with a bright green stripe, from its forehead to the end of its huge tail.</summary>
public static class WhiffRecipe
{
    private const string Pale = "#F4FBC9";

    private static readonly Paint Fur = Paint.Fade(top: "#8A5AD0", bottom: "#46247E"), Lime = Paint.Fade(top: "#D8FF7A", bottom: "#8DCB2E");

    public static Sculpt Build(float detail)
    {
        var s = PawsBody.Build(detail, Fur, belly: Pale, legs: "#3A1F66");

        s.On(Bone.Head);
        Face(s);
        Ears(s);
        StripeOnHead(s);

        s.On(Bone.Tail);
        StripedTail(s);
        return s;
    }

    /// <summary>Pale cheeks that reach up to the eyes, a pale snout, and a pink nose.</summary>
    private static void Face(Sculpt s)
    {
        s.Use(Fur).Ball(Head, steps: 6);
        s.Use(Pale)
            .BothSides(() => s.Ball(Head.Left(0.13f).Down(0.035f).Ahead(0.09f), width: 0.29f, height: 0.28f, depth: 0.27f, Turned(leanRight: 12)))
            .Ball(Head.Down(0.08f).Ahead(0.19f), width: 0.17f, height: 0.13f, depth: 0.18f);
        s.Use("#E8468C", outline: 0).Ball(Head.Down(0.05f).Ahead(0.275f), width: 0.084f, height: 0.068f, depth: 0.056f);

        // A little deeper than the head, so that the cheeks do not cover the eyes.
        Oval face = new(Head, width: 0.56f, height: 0.48f, depth: 0.504f);
        s.Smile(face, eyes: Toward(left: 28, up: 2), mouthDown: 0);
    }

    private static void Ears(Sculpt s) => s.Use(Fur)
        .BothSides(() => s.Ball(Head.Left(0.20f).Up(0.19f).Back(0.02f), width: 0.17f, height: 0.19f, depth: 0.10f, Turned(leanLeft: 20)));

    /// <summary>The stripe runs from the forehead over the top of the head.</summary>
    private static void StripeOnHead(Sculpt s) => s.Use(Lime).Tube([
        (Head.Up(0.13f).Ahead(0.20f), radius: 0.02f),
        (Head.Up(0.24f).Ahead(0.04f), 0.085f),
        (Head.Up(0.18f).Back(0.17f), 0.07f),
    ], thickness: 0.4f, up: Up(1));

    /// <summary>The tail rises behind the body, and its end bends ahead.</summary>
    private static void StripedTail(Sculpt s)
    {
        Vector3[] path =
        [
            Up(0.30f).Back(0.26f),
            Left(0.04f).Up(0.42f).Back(0.52f),
            Left(0.10f).Up(0.70f).Back(0.60f),
            Left(0.16f).Up(0.92f).Back(0.46f),
            Left(0.24f).Up(0.94f).Back(0.22f),
        ];
        s.Use(Fur).Tube(path, radii: [0.07f, 0.18f, 0.25f, 0.22f, 0.03f], sides: 9);

        // The stripe is a flat tube inside the tail, which comes out of it behind and above.
        s.Use(Lime).Tube([
            (path[0].Up(0.02f), radius: 0.06f),
            (path[1].Down(0.03f).Back(0.05f), 0.15f),
            (path[2].Back(0.08f), 0.20f),
            (path[3].Up(0.06f).Back(0.04f), 0.18f),
            (path[4].Up(0.02f).Ahead(0.01f), 0.03f),
        ], thickness: 0.42f, up: Left(1), sides: 10);
    }
}
