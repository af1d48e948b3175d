namespace Content;

public static partial class SkinRecipes
{
    /// <summary>Gale at the spring festival: the head of a dancing lion with rolling eyes, its body for a cape, lanterns on the bow.</summary>
    public static Sculpt LionGale(float detail)
    {
        Paint jade = Paint.Fade("#5FE3B4", "#1F9A84"), white = Paint.Fade("#FFFFFF", "#E2F3E9"), red = Paint.Fade("#F0453A", "#B0243A"),
            gold = Paint.Metal("#FFC64B"), brown = "#7A3B32";
        var s = new Sculpt(detail).HeroPivots().Legs(red, red, white).Arms(jade, "#F6C9A0", white).CopyParts(HeroRecipes.Gale(detail), Bone.HandL);

        s.On(Bone.Body).Use(red).Lathe([new(0.12f, 0.80f), new(0.23f, 0.68f), new(0.22f, 0.50f), new(0.30f, 0.34f), new(0.25f, 0.33f)]);
        s.Use(white).Lathe([new(0.25f, 0.29f), new(0.325f, 0.28f), new(0.33f, 0.35f), new(0.25f, 0.37f)]);
        s.Use(gold).Lathe([new(0.20f, 0.46f), new(0.25f, 0.47f), new(0.245f, 0.53f), new(0.20f, 0.54f)], steps: 1);

        // The lion's body: scales in rows, then a tail with a tassel.
        s.On(Bone.Cape, p => (0.75f - p.Y) / 0.5f);
        foreach (var (row, paint) in new[] { (3, white), (2, red), (1, jade), (0, Paint.Fade("#FFD05A", "#E8922E")) })
            s.Use(paint).Cloth((u, v) =>
            {
                var drop = 0.10f + 0.16f * row + v * 0.20f;
                return new(u * (0.25f + 0.26f * drop), 0.82f - drop - 0.045f * MathF.Abs(MathF.Cos(u * MathF.PI * 2)) * v,
                    -0.16f - 0.38f * drop - 0.06f * (1 - u * u) + 0.02f * row);
            }, 0.028f, 12, 3);
        s.On(Bone.Tail, p => (-p.Z - 0.45f) / 0.2f)
            .Use(jade).Tube([new(0, 0.42f, -0.30f), new(0.04f, 0.46f, -0.56f), new(0, 0.66f, -0.70f)], [0.05f, 0.055f, 0.05f], steps: 2)
            .Use(white).Ball(new(0, 0.74f, -0.71f), new(0.12f, 0.13f, 0.12f));

        s.Face("#F6C9A0", "#2FAF98", "#6B3A2C", tilt: -2).ClosedEyes("#F6C9A0");
        s.Use(Paint.Grow("#8A4A36", "#B86E48")).Strand(-20, 44, 22, 14, 0.12f).Strand(15, 44, -20, 12, 0.12f, 0.12f).Strand(35, 42, 56, -8, 0.11f)
            .Strand(-35, 42, -56, -8, 0.11f);

        // The lion's head: a broad brow, a fringe of wool, large round eyes, a horn, a mirror.
        s.Use(jade).Ball(new(0, 1.24f, -0.10f), new(0.56f, 0.48f, 0.46f), steps: 7);
        s.Use(red).Tube([new(-0.43f, 0.90f, 0.10f), new(-0.53f, 1.14f, 0.13f), new(-0.40f, 1.42f, 0.22f), new(0, 1.51f, 0.30f),
            new(0.40f, 1.42f, 0.22f), new(0.53f, 1.14f, 0.13f), new(0.43f, 0.90f, 0.10f)], [0.06f, 0.065f, 0.075f, 0.08f, 0.075f, 0.065f, 0.06f],
            steps: 2);
        s.Use(white);
        for (var i = -3; i <= 3; i++)
        {
            var rim = Compass.ClockDirection(i * 33);
            s.Ball(new(rim.X * 0.60f, 1.14f + rim.Y * 0.46f, 0.14f - 0.10f * rim.X * rim.X), new(0.125f, 0.115f, 0.12f), steps: 3);
        }
        s.ForEachSide(side =>
        {
            Vector3 eye = new(side * 0.26f, 1.70f, 0.12f), size = new(0.155f, 0.155f, 0.13f);
            s.Use(gold).Ball(eye - new Vector3(0, 0.01f, 0.03f), size * 1.18f, steps: 3).Use("#FFFFFF").Ball(eye, size, steps: 4)
                .Line(0).Use("#2A1636").Spot(eye, size, side * -6, 8, new(0.075f, 0.085f, 0.03f), steps: 3)
                .Use(Paint.Light("#FFFFFF")).Spot(eye, size, side * -6 - 10, 18, new(0.026f, 0.03f, 0.02f), lift: 0.02f, steps: 2).Line(1);
            s.Use(red).Tube([new(side * 0.14f, 1.86f, 0.10f), new(side * 0.30f, 1.92f, 0.09f), new(side * 0.48f, 1.82f, 0.04f)],
                [0.035f, 0.05f, 0.008f], steps: 2);
            s.Use(jade).Plate([new(-0.11f, 0), new(-0.12f, 0.14f), new(0, 0.30f), new(0.12f, 0.14f), new(0.11f, 0)], 0.05f,
                new(side * 0.50f, 1.46f, -0.14f), new(-10, side * 10, side * -62));
        });
        s.Use(gold).Ball(new(0, 1.61f, 0.33f), new(0.10f, 0.10f, 0.04f), new(-30, 0, 0))
            .Use(Paint.Light("#DFFFF2", 0.6f)).Ball(new(0, 1.625f, 0.355f), new(0.065f, 0.065f, 0.03f), new(-30, 0, 0), steps: 3);
        s.On(Bone.Hair).Use(gold).Tube([new(0, 1.68f, -0.02f), new(0, 1.90f, -0.06f), new(0, 2.06f, -0.18f)], [0.10f, 0.075f, 0.010f], steps: 2)
            .Use(red).Ball(new(0, 1.72f, -0.02f), new(0.13f, 0.05f, 0.13f));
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
            s.Use(Paint.Grow(paint == white ? "#BFE6D6" : paint == red ? "#9A1F34" : "#D98A2A",
                paint == white ? "#FFFFFF" : paint == red ? "#FF6A4A" : "#FFE07A")).Strand(yaw, pitch + 24, yaw, pitch - 24, 0.17f, 0.16f, 1.12f);

        // A lantern hangs from each end of the bow.
        Vector3 grip = Body.GripL;
        return s.On(Bone.HandL).ForEachSide(side => s.Use(red).Ball(grip + new Vector3(0.03f, -0.14f, side * 0.74f), new(0.10f, 0.10f, 0.10f))
            .Use(gold).Ball(grip + new Vector3(0.03f, -0.03f, side * 0.74f), new(0.05f, 0.03f, 0.05f))
            .Tube([grip + new Vector3(0.03f, -0.22f, side * 0.74f), grip + new Vector3(0.03f, -0.36f, side * 0.74f)], [0.04f, 0.02f], sides: 6));
    }
}
