namespace Content;

public static partial class FriendRecipes
{
    /// <summary>The herbalist of the town: a young witch, her hat full of mushrooms, a skirt of leaves, a staff with a bubbling flask.</summary>
    public static Sculpt Viper(float detail)
    {
        Paint leaf = Paint.Fade(top: "#B7E64A", bottom: "#4E9430"), hat = Paint.Fade(top: "#7F56D8", bottom: "#43268A"),
            violet = Paint.Fade(top: "#7A4BC4", bottom: "#45287F"),
            lime = Paint.Light("#C6F53C", glow: 0.7f), cream = "#FFF3DC", gold = Paint.Metal("#FFC64B"), wood = Paint.Fade(top: "#A8744E", bottom: "#6B3F34");
        var s = new Sculpt(detail).HeroPivots().Legs(trousers: "#3D2A66", boots: "#6B3F34", cuffs: leaf).Arms(sleeve: violet, glove: "#F0E3FF", cuff: leaf);

        s.On(Bone.Body).Use(violet).Lathe([(radius: 0.12f, height: 0.80f), (0.22f, 0.67f), (0.20f, 0.52f), (0.29f, 0.36f), (0.33f, 0.24f), (0.28f, 0.25f)]);
        s.Use(leaf);
        foreach (var spoke in Compass.Spokes(count: 8, firstYaw: 22.5f))
            s.Cloth((u, v) => spoke.At(radius: 0.215f + 0.17f * v + 0.02f * (1 - u * u), height: 0.52f - 0.27f * v) + Compass.Direction(spoke.Yaw + 90)
                * (u * 0.135f * MathF.Sin(MathF.PI * (0.28f + 0.70f * v))), halfThickness: 0.02f, columns: 4, rows: 5);
        s.Use(gold).Lathe([(radius: 0.19f, height: 0.49f), (0.235f, 0.50f), (0.235f, 0.55f), (0.19f, 0.56f)], steps: 1);
        s.Use(leaf).Lathe([(radius: 0.14f, height: 0.83f), (0.26f, 0.77f), (0.33f, 0.66f), (0.26f, 0.69f)]);
        s.Use(lime).Ball(Up(0.72f).Ahead(0.28f), width: 0.10f, height: 0.10f, depth: 0.06f, steps: 4);
        s.Cape(Paint.Fade(top: "#5E3AA8", bottom: "#B7E64A"), length: 0.52f, spread: 0.36f, cut: 0.08f);

        s.Face("#F8D3B4", iris: "#7FBF2A", brow: "#6A3CA0", tilt: 2).ClosedEyes("#F8D3B4");
        s.Hair(Paint.Fade(top: "#B57BF0", bottom: "#7A45C4")).Use(Paint.Grow(root: "#8E55DC", tip: "#D9B0FF"));
        s.Strand(from: Toward(left: 6, up: 62), to: Toward(left: 24, up: 14), width: 0.28f, flick: 0.08f)
            .Strand(from: Toward(right: 6, up: 62), to: Toward(right: 28, up: 14), width: 0.28f, flick: 0.08f)
            .Strand(from: Toward(left: 34, up: 56), to: Toward(left: 54, up: 2), width: 0.24f, flick: 0.08f)
            .Strand(from: Toward(right: 34, up: 56), to: Toward(right: 54, up: 2), width: 0.24f, flick: 0.08f);
        // Two loose waves that end in a curl.
        s.On(Bone.Hair).BothSides(() => s.Use(Paint.Grow(root: "#8E55DC", tip: "#E2C2FF")).Tube([
            (Left(0.34f).Up(1.22f).Ahead(0.06f), radius: 0.10f),
            (Left(0.47f).Up(1.00f).Ahead(0.10f), 0.125f),
            (Left(0.42f).Up(0.76f).Ahead(0.16f), 0.105f),
            (Left(0.50f).Up(0.58f).Ahead(0.16f), 0.075f),
            (Left(0.62f).Up(0.62f).Ahead(0.14f), 0.01f),
        ]));

        // The hat: a wide brim, a crooked tip, a band, three mushrooms.
        s.On(Bone.Head);
        Vector3 position = Up(1.42f).Back(0.10f), tilt = Turned(back: 26, leanRight: 4);
        s.Use(hat).Lathe([(radius: 0.20f, height: 0.02f), (0.50f, -0.05f), (0.70f, -0.03f), (0.71f, 0.02f), (0.52f, 0.05f), (0.28f, 0.12f)], position,
            rotation: tilt, sides: 22);
        s.Add(Solid.Tube([new(0, 0, 0), new(0, 0.22f, 0), new(0.03f, 0.44f, -0.02f), new(0.16f, 0.62f, -0.06f), new(0.34f, 0.66f, -0.10f)],
            [0.41f, 0.33f, 0.20f, 0.115f, 0.012f], 1, default, 14, 4), position, size: Vector3.One, rotation: tilt);
        s.Use(gold).Add(Solid.Lathe([new(0.36f, 0.03f), new(0.425f, 0.04f), new(0.40f, 0.13f), new(0.34f, 0.13f)], 18, 1), position, size: Vector3.One,
            rotation: tilt);
        s.Use(lime).Add(Solid.Ball(0.3f, 4), position + Vector3.Transform(new(0, 0.09f, 0.40f), Compass.RotationMatrix(tilt)), size: new(0.07f, 0.06f, 0.035f),
            rotation: tilt);
        foreach (var (yaw, radius) in new[] { (62f, 0.15f), (84f, 0.10f), (-70f, 0.12f) })
        {
            var side = Compass.Direction(yaw).X;
            var foot = position + Vector3.Transform(new Spoke(0, yaw).At(radius: 0.53f, height: 0.04f), Compass.RotationMatrix(tilt));
            s.Use(cream).Tube([(foot, radius: radius * 0.35f), (foot.Left(side * 0.03f).Up(radius * 0.9f), radius * 0.30f)]);
            s.Use(Paint.Fade(top: "#FF6F8E", bottom: "#C9305E")).Lathe([(radius: 0, height: radius * 0.75f), (radius * 0.6f, radius * 0.6f), (radius, 0),
                (radius * 0.5f, -radius * 0.05f)], foot.Left(side * 0.03f).Up(radius * 0.8f), Turned(leanRight: side * -12), sides: 12);
        }

        Vector3 grip = Body.GripR;
        s.On(Bone.Tool).Use(wood).Tube([
            (grip - Vector3.UnitY * 0.42f, radius: 0.034f),
            (grip.Left(0.02f).Up(0.1f), 0.04f),
            (grip + Vector3.UnitY * 0.66f, 0.04f),
        ], steps: 2);
        s.Tube([
            (grip.Up(0.62f), radius: 0.045f),
            (grip.Left(0.20f).Up(0.72f), 0.05f),
            (grip.Left(0.24f).Up(0.98f), 0.045f),
            (grip.Left(0.06f).Up(1.16f), 0.035f),
            (grip.Right(0.10f).Up(1.10f), 0.01f),
        ]);
        s.Use(lime).Ball(grip.Left(0.02f).Up(0.86f), width: 0.29f, height: 0.29f, depth: 0.29f, steps: 6)
            .Use(gold).Ball(grip.Left(0.02f).Up(1.03f), width: 0.10f, height: 0.10f, depth: 0.10f, box: 0.3f, steps: 4);
        return s.Use(Paint.Light("#FFFFFF"), outline: 0).Spot(grip.Left(0.02f).Up(0.86f), new(0.145f), Toward(right: 30, up: 35), width: 0.06f, height: 0.09f,
            thickness: 0.024f);
    }
}
