namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Poison: a sturdy knight who looks out of a frog's mouth, with a lily pad for a shield and a ladle of brew for a mace.</summary>
    public static Sculpt Basil(float detail)
    {
        Paint green = Paint.Fade(top: "#A9E34B", bottom: "#4F9E38"), lip = Paint.Fade(top: "#7CC244", bottom: "#3C7F34"),
            cream = Paint.Fade(top: "#FFF8DC", bottom: "#E6D79C"),
            violet = Paint.Fade(top: "#8E5BD6", bottom: "#5A3496"), iron = Paint.Metal("#A9B5AE"), copper = Paint.Metal("#E58B4E"),
                gold = Paint.Metal("#F5C251"),
            leather = "#6B4A3A", beard = Paint.Grow(root: "#C4622E", tip: "#F0A052"), brew = Paint.Light("#C6FF45", glow: 0.85f);
        var s = new Sculpt(detail).HeroPivots().Legs(trousers: "#4B3A7A", boots: iron, cuffs: gold).Arms(sleeve: violet, glove: leather, cuff: iron);

        // Round as a barrel: a tabard, a breastplate, a belt, lily pads on the shoulders.
        s.On(Bone.Body).Use(violet).Lathe([(radius: 0.14f, height: 0.82f), (0.28f, 0.70f), (0.31f, 0.52f), (0.35f, 0.33f), (0.28f, 0.33f)]);
        s.Use(cream).Ball(Up(0.62f).Ahead(0.11f), width: 0.46f, height: 0.34f, depth: 0.44f, box: 0.1f);
        s.Use(leather).Lathe([(radius: 0.28f, height: 0.42f), (0.345f, 0.43f), (0.335f, 0.50f), (0.27f, 0.51f)], steps: 1);
        s.Use(gold).Ball(Up(0.465f).Ahead(0.335f), width: 0.15f, height: 0.12f, depth: 0.06f, box: 0.5f);
        s.BothSides(() => s.On(Bone.ArmL).Use(gold).Ball(Left(0.32f).Up(0.71f), width: 0.39f, height: 0.20f, depth: 0.38f, Turned(leanLeft: 30), steps: 4)
            .Use(green).Ball(Left(0.335f).Up(0.75f), width: 0.33f, height: 0.21f, depth: 0.33f, Turned(leanLeft: 30), steps: 4));
        s.Cape(violet, length: 0.50f, spread: 0.42f, cut: 0.07f);

        // The helmet is a frog: its mouth frames the face, its eyes stand on top.
        Vector3 hood = Body.Head.Up(0.11f).Back(0.13f), hoodSize = Size(width: 1.10f, height: 0.94f, depth: 0.92f);
        s.Face("#F3C398", iris: "#6FA52E", brow: "#A9502A", tilt: -10).ClosedEyes("#F3C398");
        s.Use(beard).BothSides(() => s.Tube([
            (Left(0.01f).Up(0.925f).Ahead(0.37f), radius: 0.035f),
            (Left(0.09f).Up(0.905f).Ahead(0.38f), 0.045f),
            (Left(0.17f).Up(0.865f).Ahead(0.33f), 0.035f),
            (Left(0.235f).Up(0.91f).Ahead(0.30f), 0.006f),
        ], steps: 3));
        s.Use("#6B2547").Ball(Up(1.20f), width: 1.03f, height: 0.67f, depth: 0.74f);
        s.Use(green).Ball(hood, hoodSize, steps: 7);
        s.Use(lip).Tube([
            (Up(0.765f).Ahead(0.30f), radius: 0.07f),
            (Right(0.30f).Up(0.80f).Ahead(0.20f), 0.07f),
            (Right(0.51f).Up(0.98f).Ahead(0.10f), 0.06f),
            (Right(0.52f).Up(1.22f).Ahead(0.13f), 0.06f),
            (Right(0.34f).Up(1.42f).Ahead(0.24f), 0.07f),
            (Up(1.49f).Ahead(0.30f), 0.075f),
            (Left(0.34f).Up(1.42f).Ahead(0.24f), 0.07f),
            (Left(0.52f).Up(1.22f).Ahead(0.13f), 0.06f),
            (Left(0.51f).Up(0.98f).Ahead(0.10f), 0.06f),
            (Left(0.30f).Up(0.80f).Ahead(0.20f), 0.07f),
            (Up(0.765f).Ahead(0.30f), 0.07f),
        ], steps: 2);
        s.BothSides(() =>
        {
            Vector3 eye = Left(0.31f).Up(1.68f), size = Size(width: 0.40f, height: 0.38f, depth: 0.37f);
            s.Use(green).Ball(eye, size);
            s.Use("#FFFFFF", outline: 0).Spot(eye, size, Toward(left: 12, up: 6), width: 0.26f, height: 0.23f, thickness: 0.10f, steps: 4)
                .Use("#2A1636", outline: 0).Spot(eye, size, Toward(left: 14, up: 4), width: 0.17f, height: 0.10f, thickness: 0.06f, lift: 0.036f);
        });
        // Spots for the view from behind, and a sprig of basil for a plume.
        s.Use(lip, outline: 0);
        foreach (var (yaw, pitch, radius) in new[]
        {
            (140f, 38f, 0.10f),
            (-148f, 52f, 0.075f),
            (-128f, 22f, 0.11f),
            (155f, 2f, 0.085f),
            (112f, 8f, 0.07f),
            (-160f, -8f, 0.07f),
        })
            s.Spot(hood, hoodSize, Toward(left: yaw, up: pitch), width: 2 * radius, height: radius * 1.8f, thickness: 0.04f, steps: 2);
        s.On(Bone.Hair).Use(Paint.Grow(root: "#1F7A4C", tip: "#D4FF70"));
        foreach (var (x, y, z, size) in new[] { (0.05f, 1.66f, -0.14f, 1.0f), (-0.06f, 1.60f, -0.30f, 1.15f), (0.05f, 1.46f, -0.45f, 1.1f) })
            s.Tube([
                (Left(x).Up(y - 0.05f).Ahead(z), radius: 0.05f),
                (Left(x * 2.2f).Up(y + 0.08f * size).Ahead(z - 0.12f * size), 0.12f * size),
                (Left(x * 2.6f).Up(y + 0.06f * size).Ahead(z - 0.30f * size), 0.11f * size),
                (Left(x).Up(y - 0.08f).Ahead(z - 0.46f * size), 0.006f),
            ], thickness: 0.4f, up: Vector3.Normalize(new(0, 1, -0.4f)), steps: 2);

        // The shield: a lily pad with a flower for a boss.
        var shield = Body.GripL + new Vector3(0.08f, 0.04f, 0.13f);
        Vector2[] pad = [.. Enumerable.Range(0, 17).Select(i => Compass.ClockDirection(i * 19.8f + 21.6f) * 0.43f)
            .Select(p => new Vector2(p.X, p.Y)), new(0, 0.10f)];
        s.On(Bone.HandL).Use(gold).Add(Solid.Plate(pad, 0.05f), shield, size: new(1.07f, 1.07f, 1))
            .Use(Paint.Fade(top: "#6DB33F", bottom: "#2F7A3A")).Plate(pad, halfThickness: 0.09f, position: shield.Ahead(0.02f));
        s.Use(Paint.Fade(top: "#FFFFFF", bottom: "#E9D4FF"));
        for (var i = 0; i < 6; i++)
            s.Ball(shield + Compass.ClockDirection(i * 60) * 0.10f + new Vector3(0, 0, 0.13f), width: 0.10f, height: 0.18f, depth: 0.07f,
                Turned(back: 20, leanRight: i * -60), steps: 2);
        s.Use(gold).Ball(shield.Ahead(0.14f), width: 0.12f, height: 0.12f, depth: 0.10f, steps: 3);

        // The mace: a ladle full of glowing brew.
        Vector3 grip = Body.GripR, forward = Ahead(1), bowl = grip + forward * 0.86f;
        s.On(Bone.Tool).Use(leather).Tube([(grip - forward * 0.18f, radius: 0.042f), (grip + forward * 0.14f, 0.042f)]);
        s.Use(copper).Tube([(grip + forward * 0.12f, radius: 0.032f), (grip + forward * 0.66f, 0.040f)]).Use(gold).Ball(grip - forward * 0.20f, radius: 0.06f);
        s.Use(copper).Lathe([(radius: 0, height: -0.19f), (0.15f, -0.15f), (0.235f, 0), (0.25f, 0.07f), (0.20f, 0.07f), (0.17f, 0.0f), (0, -0.02f)], bowl);
        s.Use(gold);
        foreach (var spoke in Compass.Spokes(count: 5)) s.Ball(bowl + spoke.At(radius: 0.235f, height: -0.024f), radius: 0.06f, steps: 2);
        return s.Use(brew).Ball(bowl.Up(0.045f), width: 0.41f, height: 0.10f, depth: 0.41f)
            .Ball(bowl.Left(0.06f).Up(0.10f).Ahead(0.03f), radius: 0.06f, steps: 3)
            .Ball(bowl.Right(0.09f).Up(0.09f).Back(0.05f), radius: 0.045f);
    }
}
