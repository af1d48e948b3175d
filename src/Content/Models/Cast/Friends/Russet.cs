namespace Content;

/// <summary>Russet the fox, a pathfinder: goggles on the forehead, a long scarf, a waistcoat, a map case on the back and a lantern.</summary>
public static class RussetRecipe
{
    private const string Cream = "#FFF1DC", DarkBrown = "#5E2A34";

    private static readonly Paint Fur = Paint.Fade(top: "#FFA050", bottom: "#E0602E"), Leather = Paint.Fade(top: "#A8683E", bottom: "#6E3A2C"),
        Brass = Paint.Metal("#FFC64B");

    private static readonly Oval Head = new(Up(1.13f).Ahead(0.02f), width: 0.84f, height: 0.72f, depth: 0.74f);

    private static readonly Vector3 Lamp = Body.GripR.Down(0.06f).Ahead(0.62f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: Fur, boots: DarkBrown, cuffs: DarkBrown)
            .Arms(sleeve: Fur, glove: DarkBrown, cuff: DarkBrown);

        s.On(Bone.Body);
        Belly(s);
        Waistcoat(s);
        MapCase(s);

        s.On(Bone.Head);
        Snout(s);
        Oval face = new(Head, width: 0.84f, height: 0.72f, depth: 0.764f); // a little deeper than the head, so that the eyes stand out
        s.CatEyes(face, iris: "#3FAF6A", yaw: 26, pupilWidth: 0.08f);
        Brows(s);
        Ear(s, outwards: Left, rotation: Turned(back: 12, leanLeft: 20));
        Ear(s, outwards: Right, rotation: Turned(back: 12, leanRight: 20));
        Goggles(s);

        Scarf(s);
        Tail(s);

        s.On(Bone.Tool);
        Stick(s);
        Lantern(s);
        return s;
    }

    private static void Belly(Sculpt s) => s
        .Use(Fur).Ball(Up(0.58f), width: 0.49f, height: 0.50f, depth: 0.40f, taper: -0.1f)
        .Use(Cream).Ball(Up(0.60f).Ahead(0.07f), width: 0.33f, height: 0.38f, depth: 0.30f);

    /// <summary>The waistcoat is open in front. Its two halves go around the body to the back.</summary>
    private static void Waistcoat(Sculpt s) => s.Use(Leather).BothSides(() => s.Cloth((around, down) =>
    {
        var (sin, cos) = MathF.SinCos(1.70f + around * 1.15f); // in radians: from the front over the left side to the back
        float halfWidth = 0.225f + 0.05f * down, halfDepth = 0.20f + 0.04f * down;
        return new(sin * halfWidth, 0.80f - 0.40f * down, cos * halfDepth * 1.05f);
    }, halfThickness: 0.02f, columns: 7, rows: 4));

    /// <summary>A strap across the chest holds a roll of maps on the back, with a leather cap at each end.</summary>
    private static void MapCase(Sculpt s) => s
        .Use("#4A2A34").Tube([
            (Left(0.20f).Up(0.80f).Ahead(0.06f), radius: 0.026f),
            (Left(0.02f).Up(0.62f).Ahead(0.235f), 0.026f),
            (Right(0.20f).Up(0.44f).Ahead(0.16f), 0.026f),
        ], thickness: 0.6f)
        .Use(Paint.Fade(top: "#FFE9B8", bottom: "#D9A86A"))
        .Tube([(Right(0.24f).Up(0.84f).Back(0.26f), radius: 0.085f), (Left(0.20f).Up(0.56f).Back(0.30f), 0.085f)], steps: 2)
        .Use(Leather)
        .Tube([(Right(0.26f).Up(0.85f).Back(0.26f), radius: 0.10f), (Right(0.20f).Up(0.815f).Back(0.265f), 0.10f)])
        .Tube([(Left(0.16f).Up(0.585f).Back(0.295f), radius: 0.10f), (Left(0.22f).Up(0.55f).Back(0.30f), 0.10f)]);

    /// <summary>An orange head with cream cheeks, which end in a tuft at each side, a cream muzzle and a dark nose.</summary>
    private static void Snout(Sculpt s)
    {
        s.Use(Fur).Ball(Head, taper: -0.06f, steps: 7);
        s.Use(Cream).BothSides(() => s
            .Ball(Head.Left(0.20f).Down(0.14f).Ahead(0.13f), width: 0.47f, height: 0.31f, depth: 0.43f, Turned(leanRight: 20), steps: 6)
            .Tube([
                (Head.Left(0.30f).Down(0.14f).Ahead(0.06f), radius: 0.11f),
                (Head.Left(0.46f).Down(0.18f).Ahead(0.02f), 0.08f),
                (Head.Left(0.60f).Down(0.12f).Back(0.04f), 0.008f),
            ], thickness: 0.6f));
        s.Ball(Head.Down(0.13f).Ahead(0.32f), width: 0.25f, height: 0.19f, depth: 0.30f);
        s.Use("#3F1C2C", outline: 0).Ball(Head.Down(0.065f).Ahead(0.455f), width: 0.136f, height: 0.10f, depth: 0.09f);
    }

    private static void Brows(Sculpt s) => s.Use("#7A2F2A", outline: 0)
        .BothSides(() => s.Spot(Head, Toward(left: 25, up: 18), width: 0.15f, height: 0.044f, thickness: 0.048f, roll: 10, lift: 0.006f));

    /// <summary>A tall ear with a dark tip, cream inside.</summary>
    /// <param name="outwards">Left or Right.</param>
    private static void Ear(Sculpt s, Func<float, Vector3> outwards, Vector3 rotation)
    {
        Vector2[] ear = [new(-0.17f, -0.03f), new(-0.13f, 0.22f), new(0.03f, 0.50f), new(0.15f, 0.22f), new(0.16f, -0.03f)];
        Vector2[] inside = [new(-0.08f, 0.03f), new(-0.05f, 0.20f), new(0.02f, 0.34f), new(0.08f, 0.18f), new(0.08f, 0.03f)];
        var root = Head + outwards(0.25f);
        s.Use(Paint.Fade(top: DarkBrown, bottom: "#F58A40")).Plate(ear, halfThickness: 0.085f, root.Up(0.24f).Back(0.04f), rotation);
        s.Use(Cream, outline: 0).Plate(inside, halfThickness: 0.04f, root.Up(0.25f).Ahead(0.025f), rotation);
    }

    /// <summary>The goggles are pushed up on the forehead: a leather strap, and glasses in brass rings.</summary>
    private static void Goggles(Sculpt s)
    {
        s.Use(Leather).Lathe([(radius: 0.385f, height: -0.03f), (0.415f, -0.03f), (0.415f, 0.03f), (0.385f, 0.03f)], Head.Up(0.15f).Back(0.03f),
            Turned(back: 20), sides: 20, steps: 1, size: new(1, 1, 0.92f));
        s.BothSides(() =>
        {
            var glass = Head.Left(0.13f).Up(0.285f).Ahead(0.285f);
            s.Use(Brass).Ring(glass, radius: 0.095f, tubeRadius: 0.034f, direction: Left(0.2f).Up(0.75f).Ahead(1), sides: 14);
            s.Use(Paint.Light("#BFF4FF", glow: 0.4f)).Ball(glass, width: 0.17f, height: 0.17f, depth: 0.08f, Turned(back: 37, left: 10));
        });
    }

    /// <summary>A teal scarf. Its two ends, one longer than the other, wave behind the back.</summary>
    private static void Scarf(Sculpt s)
    {
        s.On(Bone.Body).Use(Paint.Fade(top: "#3FC8B4", bottom: "#1F7F86"))
            .Lathe([(radius: 0.15f, height: 0.72f), (0.275f, 0.74f), (0.285f, 0.81f), (0.19f, 0.86f)], sides: 16);
        s.On(Bone.Cape, Bend.Back(from: 0.30f, length: 0.35f));
        End(side: 1, length: 0.72f);
        End(side: -1, length: 0.52f);

        // The ends spread and become wider: "across" goes from -1 to 1, "along" from 0 at the neck to 1 at the tip.
        void End(float side, float length) => s.Cloth((across, along) =>
        {
            float middle = side * (0.08f + 0.26f * along), halfWidth = 0.085f + 0.05f * along;
            var wave = 0.05f * MathF.Sin(along * 6);
            return new(middle + across * halfWidth, 0.80f - 0.30f * along + wave, -0.18f - length * along);
        }, halfThickness: 0.024f, columns: 4, rows: 8);
    }

    /// <summary>A bushy tail with a cream tip, which curves to the right. It bends between two bones.</summary>
    private static void Tail(Sculpt s)
    {
        s.Pivot(Bone.Tail, Up(0.46f).Back(0.18f)).Pivot(Bone.TailEnd, Up(0.60f).Back(0.60f));
        s.On(Bone.Tail, Bend.Back(from: 0.45f, length: 0.25f)).Use(Fur).Tube([
            (Up(0.46f).Back(0.16f), radius: 0.08f),
            (Right(0.10f).Up(0.40f).Back(0.42f), 0.17f),
            (Right(0.28f).Up(0.52f).Back(0.66f), 0.225f),
            (Right(0.34f).Up(0.76f).Back(0.76f), 0.19f),
        ], sides: 9);
        s.Use(Cream).Tube([
            (Right(0.335f).Up(0.74f).Back(0.755f), radius: 0.195f),
            (Right(0.33f).Up(0.92f).Back(0.78f), 0.14f),
            (Right(0.25f).Up(1.08f).Back(0.74f), 0.01f), // tip
        ], sides: 9, steps: 3);
    }

    /// <summary>The stick from which the lantern hangs. It points ahead.</summary>
    private static void Stick(Sculpt s) => s.Use(Leather).Tube([
        (Body.GripR.Back(0.20f), radius: 0.032f),
        (Body.GripR.Up(0.03f).Ahead(0.36f), 0.03f),
        (Body.GripR.Up(0.12f).Ahead(0.62f), 0.025f),
    ], steps: 2);

    /// <summary>A yellow light between a brass roof and a brass floor, with a ring on top.</summary>
    private static void Lantern(Sculpt s) => s
        .Use(Brass).Lathe([(radius: 0, height: 0.14f), (0.07f, 0.12f), (0.135f, 0.06f), (0.05f, 0.06f)], Lamp, sides: 10, steps: 1)
        .Lathe([(radius: 0.05f, height: -0.14f), (0.12f, -0.14f), (0.13f, -0.09f), (0.05f, -0.09f)], Lamp, sides: 10, steps: 1)
        .Use(Paint.Light("#FFD24A", glow: 0.95f)).Ball(Lamp.Down(0.015f), width: 0.21f, height: 0.20f, depth: 0.21f)
        .Use(Brass).Ring(Lamp.Up(0.16f), radius: 0.04f, tubeRadius: 0.014f, direction: Left(1), sides: 8);
}
