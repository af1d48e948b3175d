namespace Content;

/// <summary>Viper, the herbalist of the town: a young witch. Mushrooms grow on her crooked hat, and a glowing flask hangs in her staff.</summary>
public static class ViperRecipe
{
    private const string Skin = "#F8D3B4";

    private static readonly Paint LeafGreen = Paint.Fade(top: "#B7E64A", bottom: "#4E9430"), Violet = Paint.Fade(top: "#7A4BC4", bottom: "#45287F"),
        Lime = Paint.Light("#C6F53C", glow: 0.7f), Gold = Paint.Metal("#FFC64B");

    /// <summary>Where the hat sits, and how it leans.</summary>
    private static readonly Vector3 Hat = Up(1.42f).Back(0.10f), HatTilt = Turned(back: 26, leanRight: 4);

    /// <summary>The glowing flask at the top of the staff.</summary>
    private static readonly Oval Flask = new(Body.GripR.Left(0.02f).Up(0.86f), radius: 0.145f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: "#3D2A66", boots: "#6B3F34", cuffs: LeafGreen)
            .Arms(sleeve: Violet, glove: "#F0E3FF", cuff: LeafGreen);

        s.On(Bone.Body);
        Dress(s);
        LeafSkirt(s);
        BeltAndCollar(s);
        s.Cape(Paint.Fade(top: "#5E3AA8", bottom: "#B7E64A"), length: 0.52f, spread: 0.36f, cut: 0.08f);

        s.Face(Skin, iris: "#7FBF2A", brow: "#6A3CA0", tilt: 2);
        Fringe(s);
        s.On(Bone.Hair).BothSides(() => Wave(s));

        s.On(Bone.Head);
        CrookedHat(s);
        HatBand(s);
        Mushroom(s, yaw: 62, radius: 0.15f);
        Mushroom(s, yaw: 84, radius: 0.10f);
        Mushroom(s, yaw: -70, radius: 0.12f);

        s.On(Bone.Tool);
        Staff(s);
        GlowingFlask(s);
        return s;
    }

    private static void Dress(Sculpt s) => s.Use(Violet)
        .Lathe([(radius: 0.12f, height: 0.80f), (0.22f, 0.67f), (0.20f, 0.52f), (0.29f, 0.36f), (0.33f, 0.24f), (0.28f, 0.25f)]);

    /// <summary>Eight leaves hang from the belt, all around.</summary>
    private static void LeafSkirt(Sculpt s)
    {
        s.Use(LeafGreen);

        // "Down" goes from 0 at the belt to 1 at the tip of a leaf, "across" from -1 to 1.
        foreach (var leaf in Compass.Spokes(count: 8, firstYaw: 22.5f))
            s.Cloth((across, down) =>
            {
                var bulge = 0.02f * (1 - across * across);
                var middle = leaf.At(radius: 0.215f + 0.17f * down + bulge, height: 0.52f - 0.27f * down);
                var outline = MathF.Sin(MathF.PI * (0.28f + 0.70f * down)); // 1 where the leaf is widest, 0 at its tip
                return middle + Compass.Direction(leaf.Yaw + 90) * (across * 0.135f * outline);
            }, halfThickness: 0.02f, columns: 4, rows: 5);
    }

    /// <summary>A golden belt, and a green collar with a clasp that glows.</summary>
    private static void BeltAndCollar(Sculpt s) => s
        .Use(Gold).Lathe([(radius: 0.19f, height: 0.49f), (0.235f, 0.50f), (0.235f, 0.55f), (0.19f, 0.56f)], steps: 1)
        .Use(LeafGreen).Lathe([(radius: 0.14f, height: 0.83f), (0.26f, 0.77f), (0.33f, 0.66f), (0.26f, 0.69f)])
        .Use(Lime).Ball(Up(0.72f).Ahead(0.28f), width: 0.10f, height: 0.10f, depth: 0.06f, steps: 4);

    /// <summary>Violet hair that parts above the forehead.</summary>
    private static void Fringe(Sculpt s) => s
        .Hair(Paint.Fade(top: "#B57BF0", bottom: "#7A45C4"))
        .Use(Paint.Grow(root: "#8E55DC", tip: "#D9B0FF"))
        .Strand(from: Toward(left: 6, up: 62), to: Toward(left: 24, up: 14), width: 0.28f, flick: 0.08f)
        .Strand(from: Toward(right: 6, up: 62), to: Toward(right: 28, up: 14), width: 0.28f, flick: 0.08f)
        .Strand(from: Toward(left: 34, up: 56), to: Toward(left: 54, up: 2), width: 0.24f, flick: 0.08f)
        .Strand(from: Toward(right: 34, up: 56), to: Toward(right: 54, up: 2), width: 0.24f, flick: 0.08f);

    /// <summary>Loose hair from the temple to the hips. It ends in a curl.</summary>
    private static void Wave(Sculpt s) => s.Use(Paint.Grow(root: "#8E55DC", tip: "#E2C2FF")).Tube([
        (Body.Head.Left(0.34f).Up(0.10f).Ahead(0.06f), radius: 0.10f),
        (Body.Head.Left(0.47f).Down(0.12f).Ahead(0.10f), 0.125f),
        (Body.Head.Left(0.42f).Down(0.36f).Ahead(0.16f), 0.105f),
        (Body.Head.Left(0.50f).Down(0.54f).Ahead(0.16f), 0.075f),
        (Body.Head.Left(0.62f).Down(0.50f).Ahead(0.14f), 0.01f), // the curl turns up
    ]);

    /// <summary>A violet hat with a wide brim. Its point bends to the left.</summary>
    private static void CrookedHat(Sculpt s)
    {
        Vector3[] point = [default, Up(0.22f), Left(0.03f).Up(0.44f).Back(0.02f), Left(0.16f).Up(0.62f).Back(0.06f), Left(0.34f).Up(0.66f).Back(0.10f)];
        s.Use(Paint.Fade(top: "#7F56D8", bottom: "#43268A"))
            .Lathe([(radius: 0.20f, height: 0.02f), (0.50f, -0.05f), (0.70f, -0.03f), (0.71f, 0.02f), (0.52f, 0.05f), (0.28f, 0.12f)], Hat, HatTilt, sides: 22)
            .Add(Solid.Tube(point, radii: [0.41f, 0.33f, 0.20f, 0.115f, 0.012f], sides: 14), Hat, size: Vector3.One, HatTilt);
    }

    /// <summary>A golden band with a green jewel in front.</summary>
    private static void HatBand(Sculpt s) => s
        .Use(Gold).Add(Solid.Lathe([new(0.36f, 0.03f), new(0.425f, 0.04f), new(0.40f, 0.13f), new(0.34f, 0.13f)], sides: 18, steps: 1), Hat,
            size: Vector3.One, HatTilt)
        .Use(Lime).Add(Solid.Ball(box: 0.3f, steps: 4), Hat + Vector3.Transform(Up(0.09f).Ahead(0.40f), Compass.RotationMatrix(HatTilt)),
            size: new(0.07f, 0.06f, 0.035f), HatTilt);

    /// <summary>A mushroom with a red cap, which grows on the brim of the hat and leans outwards.</summary>
    /// <param name="yaw">Where on the brim, in degrees: 0 is in front, 90 on the left.</param>
    /// <param name="radius">Radius of its cap.</param>
    private static void Mushroom(Sculpt s, float yaw, float radius)
    {
        var outwards = Compass.Direction(yaw).X;
        var foot = Hat + Vector3.Transform(Compass.PointAt(yaw, radius: 0.53f, height: 0.04f), Compass.RotationMatrix(HatTilt));
        s.Use("#FFF3DC").Tube([(foot, radius: radius * 0.35f), (foot.Left(outwards * 0.03f).Up(radius * 0.9f), radius * 0.30f)]);
        s.Use(Paint.Fade(top: "#FF6F8E", bottom: "#C9305E")).Lathe([(radius: 0, height: radius * 0.75f), (radius * 0.6f, radius * 0.6f), (radius, 0),
            (radius * 0.5f, -radius * 0.05f)], foot.Left(outwards * 0.03f).Up(radius * 0.8f), Turned(leanLeft: outwards * 12), sides: 12);
    }

    /// <summary>A wooden staff. Its upper end curves around the flask like a hook.</summary>
    private static void Staff(Sculpt s) => s
        .Use(Paint.Fade(top: "#A8744E", bottom: "#6B3F34")).Tube([
            (Body.GripR.Down(0.42f), radius: 0.034f),
            (Body.GripR.Left(0.02f).Up(0.1f), 0.04f),
            (Body.GripR.Up(0.66f), 0.04f),
        ], steps: 2)
        .Tube([
            (Body.GripR.Up(0.62f), radius: 0.045f),
            (Body.GripR.Left(0.20f).Up(0.72f), 0.05f),
            (Body.GripR.Left(0.24f).Up(0.98f), 0.045f),
            (Body.GripR.Left(0.06f).Up(1.16f), 0.035f),
            (Body.GripR.Right(0.10f).Up(1.10f), 0.01f),
        ]);

    /// <summary>A round green flask with a golden stopper. Light is reflected on it.</summary>
    private static void GlowingFlask(Sculpt s) => s
        .Use(Lime).Ball(Flask, steps: 6)
        .Use(Gold).Ball(Body.GripR.Left(0.02f).Up(1.03f), width: 0.10f, height: 0.10f, depth: 0.10f, box: 0.3f, steps: 4)
        .Use(Paint.Light("#FFFFFF"), outline: 0).Spot(Flask, Toward(right: 30, up: 35), width: 0.06f, height: 0.09f, thickness: 0.024f);
}
