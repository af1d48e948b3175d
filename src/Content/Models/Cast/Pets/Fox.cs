namespace Content;

/// <summary>The fox, a pet of fire: a kit with a cream muzzle and dark legs, whose bushy tail ends in a flame.</summary>
public static class FoxRecipe
{
    private const string Cream = "#FFF1DC", DarkBrown = "#6B2C30";

    private static readonly Paint Fur = Paint.Fade(top: "#FF9A48", bottom: "#E8622C");

    private static readonly Oval Head = new(Up(0.50f).Ahead(0.20f), width: 0.54f, height: 0.46f, depth: 0.46f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).PetPivots(hipHeight: 0.24f, hipWidth: 0.14f);
        s.On(Bone.Body).Use(Fur).Ball(Up(0.28f).Back(0.06f), width: 0.38f, height: 0.34f, depth: 0.52f);
        s.FourLegs(DarkBrown, offset: 0.10f);

        s.On(Bone.Head).Use(Fur).Ball(Head, taper: -0.05f, steps: 6);
        Muzzle(s);
        Ear(s, Head.Left(0.16f).Up(0.13f), Turned(back: 12, leanLeft: 18));
        Ear(s, Head.Right(0.16f).Up(0.13f), Turned(back: 12, leanRight: 18));
        s.Eyes(Head, Toward(left: 27, up: 4));

        BurningTail(s);
        return s;
    }

    /// <summary>Cream cheeks that stand out to the sides, a snout between them, and a dark nose.</summary>
    private static void Muzzle(Sculpt s)
    {
        s.Use(Cream)
            .BothSides(() => s.Ball(Head.Left(0.13f).Down(0.09f).Ahead(0.09f), width: 0.30f, height: 0.20f, depth: 0.26f, Turned(leanRight: 18)))
            .Ball(Head.Down(0.08f).Ahead(0.20f), width: 0.16f, height: 0.12f, depth: 0.18f, steps: 5);
        s.Use(DarkBrown, outline: 0).Ball(Head.Down(0.03f).Ahead(0.285f), width: 0.11f, height: 0.084f, depth: 0.07f, steps: 4);
    }

    /// <summary>A pointed ear with a dark tip.</summary>
    private static void Ear(Sculpt s, Vector3 root, Vector3 rotation)
    {
        Vector2[] outline = [new(-0.10f, 0), new(-0.07f, 0.16f), new(0.02f, 0.30f), new(0.09f, 0.14f), new(0.09f, 0)];
        s.Use(Paint.Fade(top: DarkBrown, bottom: "#F07A35")).Plate(outline, halfThickness: 0.05f, position: root, rotation: rotation);
    }

    /// <summary>The tail rises behind the head.</summary>
    private static void BurningTail(Sculpt s)
    {
        s.On(Bone.Tail, Bend.Back(from: 0.35f, length: 0.3f));
        s.Use(Fur).Tube([
            (Up(0.32f).Back(0.28f), radius: 0.07f),
            (Up(0.42f).Back(0.48f), 0.16f),
            (Up(0.60f).Back(0.62f), 0.15f),
        ]);
        s.Use(Paint.Light("#FFD24A", glow: 0.8f)).Tube([
            (Up(0.58f).Back(0.60f), radius: 0.145f),
            (Left(0.02f).Up(0.76f).Back(0.66f), 0.12f),
            (Right(0.02f).Up(0.96f).Back(0.62f), 0.01f),
        ]);
    }
}
