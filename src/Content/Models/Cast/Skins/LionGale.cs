namespace Content;

public static partial class SkinRecipes
{
    /// <summary>Gale at the spring festival: the head of a dancing lion with rolling eyes, its body for a cape, lanterns on the bow.</summary>
    public static Sculpt LionGale(float detail)
    {
        Paint jade = Paint.Fade(top: "#5FE3B4", bottom: "#1F9A84"), white = Paint.Fade(top: "#FFFFFF", bottom: "#E2F3E9"),
            red = Paint.Fade(top: "#F0453A", bottom: "#B0243A"),
            gold = Paint.Metal("#FFC64B"), brown = "#7A3B32";
        var s = new Sculpt(detail)
            .HeroPivots()
            .Legs(trousers: red, boots: red, cuffs: white)
            .Arms(sleeve: jade, glove: "#F6C9A0", cuff: white)
            .CopyParts(HeroRecipes.Gale(detail), Bone.HandL);

        s.On(Bone.Body).Use(red).Lathe([(radius: 0.12f, height: 0.80f), (0.23f, 0.68f), (0.22f, 0.50f), (0.30f, 0.34f), (0.25f, 0.33f)]);
        s.Use(white).Lathe([(radius: 0.25f, height: 0.29f), (0.325f, 0.28f), (0.33f, 0.35f), (0.25f, 0.37f)]);
        s.Use(gold).Lathe([(radius: 0.20f, height: 0.46f), (0.25f, 0.47f), (0.245f, 0.53f), (0.20f, 0.54f)], steps: 1);

        // The lion's body: scales in rows, then a tail with a tassel.
        s.On(Bone.Cape, p => (0.75f - p.Y) / 0.5f);
        foreach (var (row, paint) in new[] { (3, white), (2, red), (1, jade), (0, Paint.Fade(top: "#FFD05A", bottom: "#E8922E")) })
            s.Use(paint).Cloth((u, v) =>
            {
                var drop = 0.10f + 0.16f * row + v * 0.20f;
                return new(u * (0.25f + 0.26f * drop), 0.82f - drop - 0.045f * MathF.Abs(MathF.Cos(u * MathF.PI * 2)) * v,
                    -0.16f - 0.38f * drop - 0.06f * (1 - u * u) + 0.02f * row);
            }, 0.028f, 12, 3);
        s.On(Bone.Tail, p => (-p.Z - 0.45f) / 0.2f).Use(jade).Tube([
            (Up(0.42f).Back(0.30f), radius: 0.05f),
            (Left(0.04f).Up(0.46f).Back(0.56f), 0.055f),
            (Up(0.66f).Back(0.70f), 0.05f),
        ], steps: 2)
            .Use(white).Ball(Up(0.74f).Back(0.71f), width: 0.24f, height: 0.26f, depth: 0.24f);

        s.Face("#F6C9A0", iris: "#2FAF98", brow: "#6B3A2C", tilt: -2).ClosedEyes("#F6C9A0");
        s.Use(Paint.Grow(root: "#8A4A36", tip: "#B86E48")).Strand(from: Toward(right: 20, up: 44), to: Toward(left: 22, up: 14), width: 0.24f)
            .Strand(from: Toward(left: 15, up: 44), to: Toward(right: 20, up: 12), width: 0.24f, flick: 0.12f)
            .Strand(from: Toward(left: 35, up: 42), to: Toward(left: 56, down: 8), width: 0.22f)
            .Strand(from: Toward(right: 35, up: 42), to: Toward(right: 56, down: 8), width: 0.22f);

        // The lion's head: a broad brow, a fringe of wool, large round eyes, a horn, a mirror.
        s.Use(jade).Ball(Up(1.24f).Back(0.10f), width: 1.12f, height: 0.96f, depth: 0.92f, steps: 7);
        s.Use(red).Tube([
            (Right(0.43f).Up(0.90f).Ahead(0.10f), radius: 0.06f),
            (Right(0.53f).Up(1.14f).Ahead(0.13f), 0.065f),
            (Right(0.40f).Up(1.42f).Ahead(0.22f), 0.075f),
            (Up(1.51f).Ahead(0.30f), 0.08f),
            (Left(0.40f).Up(1.42f).Ahead(0.22f), 0.075f),
            (Left(0.53f).Up(1.14f).Ahead(0.13f), 0.065f),
            (Left(0.43f).Up(0.90f).Ahead(0.10f), 0.06f),
        ], steps: 2);
        s.Use(white);
        for (var i = -3; i <= 3; i++)
        {
            var rim = Compass.ClockDirection(i * 33);
            s.Ball(Left(rim.X * 0.60f).Up(1.14f + rim.Y * 0.46f).Ahead(0.14f - 0.10f * rim.X * rim.X), width: 0.25f, height: 0.23f, depth: 0.24f, steps: 3);
        }
        s.ForEachSide(side =>
        {
            Vector3 eye = Left(side * 0.26f).Up(1.70f).Ahead(0.12f), size = Size(width: 0.31f, height: 0.31f, depth: 0.26f);
            s.Use(gold).Ball(eye.Down(0.01f).Back(0.03f), size * 1.18f, steps: 3)
                .Use("#FFFFFF").Ball(eye, size, steps: 4)
                .Use("#2A1636", outline: 0).Spot(eye, size, Toward(left: side * -6, up: 8), width: 0.15f, height: 0.17f, thickness: 0.06f, steps: 3)
                .Use(Paint.Light("#FFFFFF"), outline: 0).Spot(eye, size, Toward(left: side * -6 - 10, up: 18), width: 0.052f, height: 0.06f, thickness: 0.04f,
                    lift: 0.02f, steps: 2);
            s.Use(red).Tube([
                (Left(side * 0.14f).Up(1.86f).Ahead(0.10f), radius: 0.035f),
                (Left(side * 0.30f).Up(1.92f).Ahead(0.09f), 0.05f),
                (Left(side * 0.48f).Up(1.82f).Ahead(0.04f), 0.008f),
            ], steps: 2);
            s.Use(jade).Plate([new(-0.11f, 0), new(-0.12f, 0.14f), new(0, 0.30f), new(0.12f, 0.14f), new(0.11f, 0)], halfThickness: 0.05f,
                Left(side * 0.50f).Up(1.46f).Back(0.14f), Turned(back: 10, left: side * 10, leanRight: side * -62));
        });
        s.Use(gold).Ball(Up(1.61f).Ahead(0.33f), width: 0.20f, height: 0.20f, depth: 0.08f, Turned(back: 30))
            .Use(Paint.Light("#DFFFF2", glow: 0.6f)).Ball(Up(1.625f).Ahead(0.355f), width: 0.13f, height: 0.13f, depth: 0.06f, Turned(back: 30), steps: 3);
        s.On(Bone.Hair).Use(gold).Tube([
            (Up(1.68f).Back(0.02f), radius: 0.10f),
            (Up(1.90f).Back(0.06f), 0.075f),
            (Up(2.06f).Back(0.18f), 0.010f),
        ], steps: 2)
            .Use(red).Ball(Up(1.72f).Back(0.02f), width: 0.26f, height: 0.10f, depth: 0.26f);
        // The mane: tufts down the back of the head.
        foreach (var (paint, yaw, pitch) in new[]
        {
            (red, 180f, 54f),
            (white, 150f, 34f),
            (white, -150f, 34f),
            (red, 180f, 14f),
            (gold, 122f, 14f),
            (gold, -122f, 14f),
            (white, 152f, -8f),
            (white, -152f, -8f),
        })
            s.Use(Paint.Grow(root: paint == white ? "#BFE6D6" : paint == red ? "#9A1F34" : "#D98A2A",
                tip: paint == white ? "#FFFFFF" : paint == red ? "#FF6A4A" : "#FFE07A")).Strand(from: Toward(left: yaw, up: pitch + 24),
                to: Toward(left: yaw, up: pitch - 24), width: 0.34f, flick: 0.16f, lift: 1.12f);

        // A lantern hangs from each end of the bow.
        Vector3 grip = Body.GripL;
        return s.On(Bone.HandL).ForEachSide(side => s.Use(red).Ball(grip.Left(0.03f).Down(0.14f).Ahead(side * 0.74f), width: 0.20f, height: 0.20f, depth: 0.20f)
            .Use(gold).Ball(grip.Left(0.03f).Down(0.03f).Ahead(side * 0.74f), width: 0.10f, height: 0.06f, depth: 0.10f)
            .Tube([
                (grip.Left(0.03f).Down(0.22f).Ahead(side * 0.74f), radius: 0.04f),
                (grip.Left(0.03f).Down(0.36f).Ahead(side * 0.74f), 0.02f),
            ], sides: 6));
    }
}
