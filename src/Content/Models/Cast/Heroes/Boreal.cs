namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Ice: a hunter under a polar bear's pelt, a snow cannon on the shoulder. The cannon hangs on WingL.</summary>
    public static Sculpt Boreal(float detail)
    {
        Paint fur = Paint.Fade(top: "#FFFFFF", bottom: "#C3DCF2"), coat = Paint.Fade(top: "#3F7FB8", bottom: "#234A84"), dark = "#2A2B52", leather = "#8A5638",
            steel = Paint.Metal("#8FB4D6"), gold = Paint.Metal("#F2B45A"), beard = Paint.Grow(root: "#8A4A2E", tip: "#C77A46"),
            ice = Paint.Light("#9FF0FF", glow: 0.7f);
        var s = new Sculpt(detail)
            .HeroPivots()
            .Legs(trousers: "#2F3F74", boots: leather, cuffs: fur)
            .Arms(sleeve: coat, glove: leather, cuff: fur)
            .Pivot(Bone.WingL, Right(0.40f).Up(0.86f));

        s.On(Bone.Body).Use(coat).Lathe([(radius: 0.13f, height: 0.82f), (0.27f, 0.70f), (0.28f, 0.50f), (0.33f, 0.34f), (0.26f, 0.33f)]);
        s.Use(fur).Lathe([(radius: 0.28f, height: 0.29f), (0.355f, 0.28f), (0.365f, 0.35f), (0.28f, 0.37f)]);
        s.Use(leather).Lathe([(radius: 0.25f, height: 0.46f), (0.305f, 0.47f), (0.30f, 0.53f), (0.25f, 0.54f)], steps: 1);
        s.Use(gold).Ball(Up(0.50f).Ahead(0.295f), width: 0.13f, height: 0.11f, depth: 0.06f, box: 0.5f);

        // The pelt: hood with ears and a snout, a cape with two paws and a stub of a tail.
        s.Cape(fur, length: 0.56f, spread: 0.44f, cut: 0.05f)
            .On(Bone.Cape).BothSides(() => s.Use(fur).Ball(Left(0.40f).Up(0.26f).Back(0.36f), width: 0.24f, height: 0.20f, depth: 0.26f)
                .Use(dark).Ball(Left(0.47f).Up(0.20f).Back(0.30f), width: 0.06f, height: 0.10f, depth: 0.06f, steps: 2)
                .Ball(Left(0.40f).Up(0.18f).Back(0.28f), width: 0.06f, height: 0.10f, depth: 0.06f, steps: 2));
        s.Use(fur).Ball(Up(0.44f).Back(0.46f), width: 0.20f, height: 0.20f, depth: 0.20f);

        s.Face("#D99A6C", iris: "#3FA4F0", brow: "#6B3A2C", tilt: -8).ClosedEyes("#D99A6C");
        s.Use(beard).BothSides(() => s.Strand(from: Toward(left: 80, down: 8), to: Toward(left: 62, down: 52), width: 0.20f, flick: 0.10f)
            .Strand(from: Toward(left: 62, down: 30), to: Toward(left: 34, down: 62), width: 0.22f, flick: 0.12f)
            .Strand(from: Toward(left: 30, down: 44), to: Toward(left: 8, down: 70), width: 0.22f, flick: 0.14f));
        Vector3 hood = Body.Head.Up(0.09f).Back(0.10f), hoodSize = Size(width: 1.06f, height: 0.94f, depth: 0.92f);
        s.Use(fur).Ball(hood, hoodSize, steps: 7);
        s.Tube([
            (Right(0.38f).Up(0.86f).Ahead(0.10f), radius: 0.05f),
            (Right(0.49f).Up(1.00f).Ahead(0.12f), 0.085f),
            (Right(0.49f).Up(1.18f).Ahead(0.15f), 0.06f),
            (Right(0.42f).Up(1.34f).Ahead(0.19f), 0.09f),
            (Right(0.24f).Up(1.47f).Ahead(0.24f), 0.065f),
            (Up(1.51f).Ahead(0.27f), 0.09f),
            (Left(0.24f).Up(1.47f).Ahead(0.24f), 0.065f),
            (Left(0.42f).Up(1.34f).Ahead(0.19f), 0.09f),
            (Left(0.49f).Up(1.18f).Ahead(0.15f), 0.06f),
            (Left(0.49f).Up(1.00f).Ahead(0.12f), 0.085f),
            (Left(0.38f).Up(0.86f).Ahead(0.10f), 0.05f),
        ], steps: 2);
        s.Use(fur).Ball(Up(1.56f).Ahead(0.27f), width: 0.40f, height: 0.25f, depth: 0.40f, Turned(back: 8), box: 0.1f)
            .Use(dark).Ball(Up(1.625f).Ahead(0.435f), width: 0.15f, height: 0.09f, depth: 0.09f);
        s.BothSides(() => s.Use(fur).Ball(Left(0.40f).Up(1.62f).Back(0.10f), width: 0.33f, height: 0.35f, depth: 0.18f,
            Turned(back: 8, left: 16, leanLeft: 28), steps: 4)
            .Use("#E3B6B0", outline: 0).Ball(Left(0.405f).Up(1.615f).Back(0.045f), width: 0.19f, height: 0.21f, depth: 0.11f,
                Turned(back: 8, left: 16, leanLeft: 28))
            .Use(dark, outline: 0).Spot(hood, hoodSize, Toward(left: 47, up: 52), width: 0.09f, height: 0.11f, thickness: 0.06f)
            .Use("#FFF3DC").Tube([(Left(0.13f).Up(1.45f).Ahead(0.38f), radius: 0.04f), (Left(0.12f).Up(1.35f).Ahead(0.405f), 0.006f)], sides: 6));
        s.Use(Paint.Grow(root: "#F4FAFF", tip: "#9CC3E6")).Strand(from: Toward(left: 180, up: 6), to: Toward(left: 180, down: 46), width: 0.38f, flick: 0.20f,
            lift: 1.06f)
            .BothSides(() => s.Strand(from: Toward(left: 146, up: 8), to: Toward(left: 148, down: 44), width: 0.36f, flick: 0.20f, lift: 1.06f)
                .Strand(from: Toward(left: 114, up: 8), to: Toward(left: 114, down: 42), width: 0.32f, flick: 0.16f, lift: 1.05f));

        // The cannon.
        Vector3 cannon = Right(0.68f).Up(0.98f);
        s.On(Bone.WingL)
            .Use(steel).Lathe([(radius: 0, height: -0.52f), (0.13f, -0.48f), (0.17f, -0.34f), (0.165f, 0.30f), (0.20f, 0.46f), (0.25f, 0.60f), (0.21f, 0.62f),
                (0.16f, 0.50f), (0, 0.48f)], cannon, Turned(forward: 90));
        s.Use(gold);
        foreach (var (z, r) in new[] { (-0.36f, 0.185f), (0.26f, 0.185f), (0.57f, 0.25f) })
            s.Lathe([(radius: r - 0.05f, height: z - 0.03f), (r + 0.01f, z - 0.035f), (r + 0.01f, z + 0.035f), (r - 0.05f, z + 0.03f)], cannon,
                Turned(forward: 90), steps: 1);
        s.Use(fur).Ball(cannon.Ahead(0.56f), width: 0.38f, height: 0.38f, depth: 0.30f, steps: 4);
        s.Use(leather).Lathe([(radius: 0, height: 0), (0.12f, 0), (0.18f, 0.13f), (0.14f, 0.14f), (0, 0.08f)], cannon.Up(0.13f).Back(0.08f), sides: 12,
            steps: 1);
        s.Use(fur).Ball(cannon.Left(0.05f).Up(0.29f).Back(0.03f), radius: 0.095f, steps: 3)
            .Ball(cannon.Right(0.07f).Up(0.28f).Back(0.05f), radius: 0.09f, steps: 3)
            .Ball(cannon.Left(0.01f).Up(0.28f).Back(0.15f), radius: 0.09f, steps: 3)
            .Ball(cannon.Right(0.01f).Up(0.38f).Back(0.07f), radius: 0.085f, steps: 3);
        return s;
    }
}
