namespace Content;

/// <summary>Volt on pumpkin night: the face looks out of the mouth of a pumpkin, which has a second face at the back. The cape is like a bat's wings.</summary>
public static class PumpkinVoltRecipe
{
    private const string Skin = "#E9AF84", Orange = "#FF9F2E", Night = "#2A1F4C";

    private static readonly Paint Black = Paint.Fade(top: "#4A3A78", bottom: Night), Green = Paint.Fade(top: "#9BD04A", bottom: "#4F8F34"),
        Candlelight = Paint.Light("#FFF07A", glow: 0.95f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: Black, boots: Orange, cuffs: Green)
            .Arms(sleeve: Black, glove: Night, cuff: Green)
            .CopyParts(VoltRecipe.Build(detail), Bone.Tool, Bone.HandL); // the blades

        s.On(Bone.Body);
        BoneSuit(s);
        LeafCollar(s);
        BatCape(s);

        s.Face(Skin, iris: "#F5B93A", brow: "#2A2359", tilt: 8);
        Fringe(s);
        Pumpkin(s);
        MouthWithTeeth(s);
        s.Use(Candlelight).ForEachSide(side => CarvedEyes(s, side));
        GrinAtTheBack(s);
        Stalk(s.On(Bone.Hair));
        return s;
    }

    /// <summary>A black suit with three pairs of ribs painted on the chest.</summary>
    private static void BoneSuit(Sculpt s)
    {
        s.Use(Black).Ball(Up(0.60f), width: 0.49f, height: 0.50f, depth: 0.39f, box: 0.25f, taper: -0.08f).Use("#FFF3DC", outline: 0);
        for (var i = 0; i < 3; i++)
            s.BothSides(() => s.Tube([
                (Left(0.02f).Up(0.68f - i * 0.085f).Ahead(0.215f), radius: 0.022f),
                (Left(0.15f - i * 0.02f).Up(0.665f - i * 0.085f).Ahead(0.185f), 0.018f),
            ], sides: 6));
    }

    private static void LeafCollar(Sculpt s)
    {
        s.Use(Green);
        foreach (var leaf in Compass.Spokes(count: 9))
            s.Tube([
                (leaf.At(radius: 0.135f, height: 0.83f), radius: 0.07f),
                (leaf.At(radius: 0.26f, height: 0.79f), 0.09f),
                (leaf.At(radius: 0.355f, height: 0.66f), 0.006f),
            ], thickness: 0.45f, up: Up(1), sides: 6, steps: 2);
    }

    /// <summary>A short violet cape whose lower edge is cut out in arcs.</summary>
    private static void BatCape(Sculpt s) => s.On(Bone.Cape, Bend.Down(from: 0.80f, length: 0.5f))
        .Use(Paint.Fade(top: "#7A55C8", bottom: "#3A2470")).Cloth((across, down) =>
        {
            var smallerAtSides = 1 - across * across * 0.4f;
            var arcs = 0.16f * MathF.Abs(MathF.Cos(across * MathF.PI * 1.5f)) * down * down * smallerAtSides;
            var raisedHem = arcs + 0.10f * across * across * down; // the sides are shorter
            var halfWidth = 0.24f + 0.42f * down;
            var bulge = 0.08f * (1 - across * across);
            return new(across * halfWidth, 0.80f - 0.50f * down + raisedHem, -0.15f - 0.26f * down - bulge);
        }, halfThickness: 0.022f, columns: 14, rows: 7);

    private static void Fringe(Sculpt s) => s.Use(Paint.Grow(root: "#4A3DAA", tip: "#8577F2"))
        .Strand(from: Toward(left: 24, up: 46), to: Toward(right: 24, up: 17), width: 0.24f)
        .Strand(from: Toward(left: 40, up: 44), to: Toward(left: 10, up: 15), width: 0.22f)
        .Strand(from: Toward(left: 44, up: 40), to: Toward(left: 48), width: 0.20f, flick: 0.08f)
        .Strand(from: Toward(right: 20, up: 44), to: Toward(right: 54, up: 2), width: 0.22f, flick: 0.08f);

    /// <summary>A flat ball with eleven ribs around the head. The furrows between them are darker.</summary>
    private static void Pumpkin(Sculpt s)
    {
        Oval pumpkin = new(Body.Head.Up(0.08f).Back(0.12f), width: 1.24f, height: 0.98f, depth: 1.00f);
        s.Use(Paint.Grow(root: "#C9481E", tip: "#FFA838")).Shell((around, up) =>
        {
            var (sin, cos) = MathF.SinCos(around * MathF.Tau);
            var (height, radius) = MathF.SinCos((up - 0.5f) * MathF.PI * 0.99f); // a ball
            var ribs = 0.90f + 0.10f * Rib(around);
            var dent = 0.16f * MathF.Pow(1 - radius, 4); // at the top and the bottom
            return pumpkin + new Vector3(sin * radius * ribs, height * (1 - dent), cos * radius * ribs) * pumpkin.Radii;
        }, rootToTip: (around, _) => Rib(around), sides: 44, steps: 14);

        // 1 in the middle of a rib, 0 in the furrows beside it.
        static float Rib(float around) => MathF.Abs(MathF.Cos(around * MathF.PI * 11));
    }

    /// <summary>The pale edge of the mouth goes once around the face. Three teeth hang from it above the brow.</summary>
    private static void MouthWithTeeth(Sculpt s)
    {
        var mouth = Up(1.14f).Ahead(0.12f); // its middle
        s.Use(Paint.Fade(top: "#FFB84A", bottom: "#E0662A")).Tube([
            (mouth.Down(0.365f).Ahead(0.12f), radius: 0.055f), // below the chin
            (mouth.Right(0.32f).Down(0.32f).Ahead(0.04f), 0.055f),
            (mouth.Right(0.52f).Down(0.14f).Back(0.04f), 0.05f),
            (mouth.Right(0.52f).Up(0.08f), 0.05f),
            (mouth.Right(0.33f).Up(0.29f).Ahead(0.10f), 0.06f),
            (mouth.Up(0.36f).Ahead(0.16f), 0.065f), // above the forehead
            (mouth.Left(0.33f).Up(0.29f).Ahead(0.10f), 0.06f),
            (mouth.Left(0.52f).Up(0.08f), 0.05f),
            (mouth.Left(0.52f).Down(0.14f).Back(0.04f), 0.05f),
            (mouth.Left(0.32f).Down(0.32f).Ahead(0.04f), 0.055f),
            (mouth.Down(0.365f).Ahead(0.12f), 0.055f),
        ], steps: 2);
        Tooth(left: -0.27f);
        Tooth(left: 0);
        Tooth(left: 0.27f);

        // The further a tooth is from the middle, the lower and further back it hangs.
        void Tooth(float left) => s.Tube([
            (Left(left).Up(1.47f - left * left * 0.9f).Ahead(0.33f - left * left), radius: 0.08f),
            (Left(left * 0.94f).Up(1.31f - left * left * 0.9f).Ahead(0.42f - left * left), 0.012f),
        ], sides: 4);
    }

    /// <summary>A glowing triangle above the mouth, and a larger one at the back of the pumpkin. The side is 1 on the left and -1 on the right.</summary>
    private static void CarvedEyes(Sculpt s, float side) => s
        .Plate([new(-0.10f, -0.05f), new(0.10f, -0.05f), new(side * 0.05f, 0.10f)], halfThickness: 0.04f,
            position: Left(side * 0.22f).Up(1.595f).Ahead(0.155f), Turned(back: 48, left: side * 18))
        .Plate([new(-0.12f, -0.07f), new(0.12f, -0.07f), new(side * 0.06f, 0.13f)], halfThickness: 0.05f,
            position: Left(side * 0.20f).Up(1.48f).Back(0.54f), Turned(back: 22, left: 180 - side * 20));

    /// <summary>A wide jagged mouth below the eyes at the back.</summary>
    private static void GrinAtTheBack(Sculpt s)
    {
        // The outline goes along the upper edge from one corner to the other, then back along the lower edge.
        Vector2[] grin = [new(-0.30f, 0.08f), new(-0.17f, 0.01f), new(-0.12f, 0.06f), new(-0.05f, -0.01f), new(0.05f, -0.01f), new(0.12f, 0.06f),
            new(0.17f, 0.01f), new(0.30f, 0.08f), new(0.19f, -0.10f), new(0.08f, -0.14f), new(0.03f, -0.08f), new(-0.03f, -0.08f), new(-0.08f, -0.14f),
            new(-0.19f, -0.10f)];
        s.Use(Candlelight, outline: 0).Plate(grin, halfThickness: 0.07f, position: Up(1.21f).Back(0.605f), Turned(left: 180), ridgeStart: new(-0.12f, -0.04f),
            ridgeEnd: new(0.12f, -0.04f));
    }

    /// <summary>A thick green stalk that bends to the left, and a thin tendril that winds to the right.</summary>
    private static void Stalk(Sculpt s) => s.Use(Green)
        .Tube([
            (Up(1.60f).Back(0.12f), radius: 0.12f),
            (Left(0.01f).Up(1.80f).Back(0.14f), 0.075f),
            (Left(0.12f).Up(1.92f).Back(0.18f), 0.06f),
            (Left(0.25f).Up(1.88f).Back(0.20f), 0.05f),
        ], sides: 7, steps: 2)
        .Tube([
            (Left(0.03f).Up(1.66f).Back(0.06f), radius: 0.025f),
            (Right(0.20f).Up(1.78f), 0.025f),
            (Right(0.34f).Up(1.68f).Back(0.04f), 0.022f),
            (Right(0.42f).Up(1.78f).Back(0.10f), 0.006f),
        ], sides: 5, steps: 3);
}
