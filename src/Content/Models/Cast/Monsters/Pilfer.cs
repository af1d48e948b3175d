using static Content.MonsterParts;

namespace Content;

/// <summary>Pilfer, the thief of gold: a masked raccoon with a striped tail, who carries a sack that is too full.</summary>
public static class PilferRecipe
{
    private const Bone Loot = Bone.Cape;

    private static readonly Paint Fur = Paint.Fade(top: "#C98292", bottom: "#74415E"), DarkFur = "#3F1D3C", Cream = "#FFEBD6";

    /// <summary>The face moves with the head.</summary>
    private static readonly Oval Head = new(Up(0.58f).Ahead(0.08f), width: 0.60f, height: 0.46f, depth: 0.50f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).Boots(DarkFur, legOffset: 0.10f);
        Belly(s.On(Bone.Body, pivot: Up(0.14f)));

        s.On(Bone.Head, pivot: Up(0.42f).Ahead(0.04f));
        s.Use(Fur).Ball(Head, steps: 6);
        s.BothSides(() => Cheek(s));
        s.BothSides(() => Mask(s));
        s.BothSides(() => Eye(s));
        Nose(s);
        s.BothSides(() => Ear(s));

        s.On(Loot, pivot: Up(0.40f).Back(0.16f)); // so that the sack sways a little later than the body
        Sack(s);
        Coins(s);
        SackEmblem(s);

        s.BothSides(() => Arm(s.On(Bone.ArmL, pivot: Left(0.17f).Up(0.36f).Ahead(0.04f))));
        StripedTail(s.On(Bone.Tail, pivot: Up(0.20f).Back(0.18f)));
        return s;
    }

    private static void Belly(Sculpt s) => s
        .Use(Fur).Ball(Up(0.28f), width: 0.42f, height: 0.40f, depth: 0.36f)
        .Use(Cream).Ball(Up(0.26f).Ahead(0.05f), width: 0.30f, height: 0.32f, depth: 0.30f);

    private static void Cheek(Sculpt s) => s.Use(Cream)
        .Ball(Head.Left(0.19f).Down(0.05f).Ahead(0.05f), width: 0.30f, height: 0.17f, depth: 0.26f, Turned(leanRight: 24));

    /// <summary>The dark patch around an eye, as raccoons have it.</summary>
    private static void Mask(Sculpt s) => s.Use(DarkFur, outline: 0)
        .Spot(Head, Toward(left: 27, up: 5), width: 0.27f, height: 0.17f, thickness: 0.10f, roll: -14, lift: 0.008f, steps: 5);

    /// <summary>A glowing eye with its pupil, and a pale brow above the mask.</summary>
    private static void Eye(Sculpt s) => s
        .Use(EyeGlow, outline: 0).Spot(Head, Toward(left: 26, up: 5), width: 0.14f, height: 0.12f, thickness: 0.06f, lift: 0.048f)
        .Use(DarkFur, outline: 0).Spot(Head, Toward(left: 22, up: 5), width: 0.044f, height: 0.08f, thickness: 0.028f, lift: 0.076f)
        .Use(Cream, outline: 0).Spot(Head, Toward(left: 26, up: 27), width: 0.22f, height: 0.064f, thickness: 0.08f, roll: 14, lift: 0.006f);

    /// <summary>A pale muzzle with a dark tip.</summary>
    private static void Nose(Sculpt s) => s
        .Use(Cream).Ball(Head.Down(0.08f).Ahead(0.22f), width: 0.19f, height: 0.14f, depth: 0.20f)
        .Use(DarkFur, outline: 0).Ball(Head.Down(0.045f).Ahead(0.315f), width: 0.09f, height: 0.07f, depth: 0.06f);

    /// <summary>A round ear, dark inside.</summary>
    private static void Ear(Sculpt s)
    {
        var tilt = Turned(back: 14, leanLeft: 24);
        s.Use(Fur).Ball(Head.Left(0.23f).Up(0.20f).Back(0.02f), width: 0.21f, height: 0.24f, depth: 0.10f, tilt);
        s.Use(DarkFur, outline: 0).Ball(Head.Left(0.23f).Up(0.20f).Ahead(0.02f), width: 0.124f, height: 0.15f, depth: 0.06f, tilt);
    }

    /// <summary>A yellow sack on the back. A red string closes its neck, and above the string it opens again.</summary>
    private static void Sack(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#FFCB5C", bottom: "#D9742E"))
            .Ball(Up(0.52f).Back(0.46f), width: 0.74f, height: 0.70f, depth: 0.64f, taper: -0.12f, steps: 6)
            .Lathe([(radius: 0.15f, height: -0.04f), (0.13f, 0.06f), (0.22f, 0.17f), (0.17f, 0.17f), (0.08f, 0.08f)], Up(0.86f).Back(0.44f), Turned(back: 8),
                sides: 12);
        s.Use("#B0344A").Lathe([(radius: 0.13f, height: -0.03f), (0.165f, 0), (0.13f, 0.035f)], Up(0.90f).Back(0.44f), Turned(back: 8), sides: 10);
    }

    /// <summary>Four coins stick out of the sack.</summary>
    private static void Coins(Sculpt s)
    {
        s.Use(Paint.Metal("#FFD04F"));
        Coin(Up(1.03f).Back(0.45f), Turned(forward: 70, leanRight: 12));
        Coin(Right(0.10f).Up(1.05f).Back(0.40f), Turned(forward: 40, leanRight: 30));
        Coin(Left(0.11f).Up(1.05f).Back(0.42f), Turned(forward: 50, leanLeft: 35));
        Coin(Left(0.02f).Up(1.08f).Back(0.52f), Turned(forward: 20, leanRight: 5));

        void Coin(Vector3 position, Vector3 rotation)
        {
            Vector2[] profile = [new(0, 0.022f), new(0.075f, 0.022f), new(0.09f, 0.005f), new(0.09f, -0.005f), new(0.075f, -0.022f), new(0, -0.022f)];
            s.Add(Solid.Lathe(profile, sides: 10, steps: 1), position, size: Vector3.One, rotation);
        }
    }

    /// <summary>A pale disc on the back of the sack. It is as round as the sack, so that its edge lies on the cloth.</summary>
    private static void SackEmblem(Sculpt s) => s.Use("#FFF3C0", outline: 0)
        .Add(Solid.Lathe([new(0, 0.018f), new(0.08f, 0.008f), new(0.15f, -0.018f), new(0.15f, -0.06f)], sides: 14, steps: 1), Up(0.60f).Back(0.775f),
            size: Vector3.One, Turned(back: 76));

    /// <summary>An arm that reaches back to the sack.</summary>
    private static void Arm(Sculpt s) => s
        .Use(Fur).Tube([
            (Left(0.17f).Up(0.36f).Ahead(0.05f), radius: 0.06f),
            (Left(0.27f).Up(0.34f).Ahead(0.10f), 0.055f),
            (Left(0.25f).Up(0.48f).Back(0.10f), 0.05f),
        ])
        .Use(DarkFur).Ball(Left(0.25f).Up(0.50f).Back(0.12f), radius: 0.065f);

    /// <summary>Five rings, in turn light and dark. The tail bends to the left and up.</summary>
    private static void StripedTail(Sculpt s)
    {
        for (var i = 0; i < 5; i++)
        {
            float start = i / 5f, end = start + 0.2f;
            s.Use(i % 2 == 0 ? Fur : DarkFur).Tube([(PointAt(start), RadiusAt(start)), (PointAt(end), RadiusAt(end))]);
        }

        // Position and radius at this share of the length: 0 is the root of the tail, 1 its tip.
        static Vector3 PointAt(float share) =>
            Left(0.30f * share + 0.24f * MathF.Sin(share * 2.2f)).Up(0.18f + 0.16f * share * share).Back(0.16f + 0.30f * share);
        static float RadiusAt(float share) => 0.06f + 0.10f * MathF.Sin(0.5f + share * 2.1f);
    }
}
