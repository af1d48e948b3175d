namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Poison: a sturdy knight who looks out of a frog's mouth, with a lily pad for a shield and a ladle of brew for a mace.</summary>
    public static Sculpt Basil(float detail)
    {
        Paint green = Paint.Fade("#A9E34B", "#4F9E38"), lip = Paint.Fade("#7CC244", "#3C7F34"), cream = Paint.Fade("#FFF8DC", "#E6D79C"),
            violet = Paint.Fade("#8E5BD6", "#5A3496"), iron = Paint.Metal("#A9B5AE"), copper = Paint.Metal("#E58B4E"), gold = Paint.Metal("#F5C251"),
            leather = "#6B4A3A", beard = Paint.Grow("#C4622E", "#F0A052"), brew = Paint.Light("#C6FF45", 0.85f);
        var s = new Sculpt(detail).HeroPivots().Legs(trousers: "#4B3A7A", boots: iron, cuffs: gold).Arms(sleeve: violet, glove: leather, cuff: iron);

        // Round as a barrel: a tabard, a breastplate, a belt, lily pads on the shoulders.
        s.On(Bone.Body).Use(violet).Lathe([new(0.14f, 0.82f), new(0.28f, 0.70f), new(0.31f, 0.52f), new(0.35f, 0.33f), new(0.28f, 0.33f)]);
        s.Use(cream).Ball(new(0, 0.62f, 0.11f), new(0.23f, 0.17f, 0.22f), box: 0.1f);
        s.Use(leather).Lathe([new(0.28f, 0.42f), new(0.345f, 0.43f), new(0.335f, 0.50f), new(0.27f, 0.51f)], steps: 1);
        s.Use(gold).Ball(new(0, 0.465f, 0.335f), new(0.075f, 0.06f, 0.03f), box: 0.5f);
        s.ForEachSide(side => s.On(side > 0 ? Bone.ArmL : Bone.ArmR)
            .Use(gold).Ball(new(side * 0.32f, 0.71f, 0), new(0.195f, 0.10f, 0.19f), new(0, 0, side * -30), steps: 4)
            .Use(green).Ball(new(side * 0.335f, 0.75f, 0), new(0.165f, 0.105f, 0.165f), new(0, 0, side * -30), steps: 4));
        s.Cape(violet, 0.50f, 0.42f, cut: 0.07f);

        // The helmet is a frog: its mouth frames the face, its eyes stand on top.
        Vector3 hood = Body.Head + new Vector3(0, 0.11f, -0.13f), hoodSize = new(0.55f, 0.47f, 0.46f);
        s.Face("#F3C398", "#6FA52E", "#A9502A", tilt: -10).ClosedEyes("#F3C398");
        s.Use(beard)
            .ForEachSide(side => s.Tube([new(side * 0.01f, 0.925f, 0.37f), new(side * 0.09f, 0.905f, 0.38f), new(side * 0.17f, 0.865f, 0.33f),
                new(side * 0.235f, 0.91f, 0.30f)], [0.035f, 0.045f, 0.035f, 0.006f], steps: 3));
        s.Use("#6B2547").Ball(new(0, 1.20f, 0.0f), new(0.515f, 0.335f, 0.37f));
        s.Use(green).Ball(hood, hoodSize, steps: 7);
        s.Use(lip).Tube([new(0, 0.765f, 0.30f), new(-0.30f, 0.80f, 0.20f), new(-0.51f, 0.98f, 0.10f), new(-0.52f, 1.22f, 0.13f),
            new(-0.34f, 1.42f, 0.24f), new(0, 1.49f, 0.30f), new(0.34f, 1.42f, 0.24f), new(0.52f, 1.22f, 0.13f), new(0.51f, 0.98f, 0.10f),
            new(0.30f, 0.80f, 0.20f), new(0, 0.765f, 0.30f)], [0.07f, 0.07f, 0.06f, 0.06f, 0.07f, 0.075f, 0.07f, 0.06f, 0.06f, 0.07f, 0.07f],
            steps: 2);
        s.ForEachSide(side =>
        {
            Vector3 eye = new(side * 0.31f, 1.68f, 0.0f), size = new(0.20f, 0.19f, 0.185f);
            s.Use(green).Ball(eye, size).Line(0);
            s.Use("#FFFFFF").Spot(eye, size, side * 12, 6, new(0.13f, 0.115f, 0.05f), steps: 4)
                .Use("#2A1636").Spot(eye, size, side * 14, 4, new(0.085f, 0.05f, 0.03f), lift: 0.036f).Line(1);
        });
        // Spots for the view from behind, and a sprig of basil for a plume.
        s.Line(0).Use(lip);
        foreach (var (yaw, pitch, radius) in new[]
        {
            (140f, 38f, 0.10f),
            (-148f, 52f, 0.075f),
            (-128f, 22f, 0.11f),
            (155f, 2f, 0.085f),
            (112f, 8f, 0.07f),
            (-160f, -8f, 0.07f),
        })
            s.Spot(hood, hoodSize, yaw, pitch, new(radius, radius * 0.9f, 0.02f), steps: 2);
        s.Line(1).On(Bone.Hair).Use(Paint.Grow("#1F7A4C", "#D4FF70"));
        foreach (var (x, y, z, size) in new[] { (0.05f, 1.66f, -0.14f, 1.0f), (-0.06f, 1.60f, -0.30f, 1.15f), (0.05f, 1.46f, -0.45f, 1.1f) })
            s.Tube([new(x, y - 0.05f, z), new(x * 2.2f, y + 0.08f * size, z - 0.12f * size), new(x * 2.6f, y + 0.06f * size, z - 0.30f * size),
                new(x, y - 0.08f, z - 0.46f * size)], [0.05f, 0.12f * size, 0.11f * size, 0.006f], 0.4f, Vector3.Normalize(new(0, 1, -0.4f)),
                steps: 2);

        // The shield: a lily pad with a flower for a boss.
        var shield = Body.GripL + new Vector3(0.08f, 0.04f, 0.13f);
        Vector2[] pad = [.. Enumerable.Range(0, 17).Select(i => Compass.ClockDirection(i * 19.8f + 21.6f) * 0.43f)
            .Select(p => new Vector2(p.X, p.Y)), new(0, 0.10f)];
        s.On(Bone.HandL).Use(gold).Add(Solid.Plate(pad, 0.05f), shield, new(1.07f, 1.07f, 1))
            .Use(Paint.Fade("#6DB33F", "#2F7A3A")).Plate(pad, 0.09f, shield + new Vector3(0, 0, 0.02f));
        s.Use(Paint.Fade("#FFFFFF", "#E9D4FF"));
        for (var i = 0; i < 6; i++)
            s.Ball(shield + Compass.ClockDirection(i * 60) * 0.10f + new Vector3(0, 0, 0.13f), new(0.05f, 0.09f, 0.035f), new(-20, 0, i * -60), steps: 2);
        s.Use(gold).Ball(shield + new Vector3(0, 0, 0.14f), new(0.06f, 0.06f, 0.05f), steps: 3);

        // The mace: a ladle full of glowing brew.
        Vector3 grip = Body.GripR, forward = Vector3.UnitZ, bowl = grip + forward * 0.86f;
        s.On(Bone.Tool).Use(leather).Tube([grip - forward * 0.18f, grip + forward * 0.14f], [0.042f, 0.042f]);
        s.Use(copper).Tube([grip + forward * 0.12f, grip + forward * 0.66f], [0.032f, 0.040f])
            .Use(gold).Ball(grip - forward * 0.20f, new(0.06f));
        s.Use(copper)
            .Lathe([new(0, -0.19f), new(0.15f, -0.15f), new(0.235f, 0), new(0.25f, 0.07f), new(0.20f, 0.07f), new(0.17f, 0.0f), new(0, -0.02f)],
                bowl);
        s.Use(gold);
        foreach (var spoke in Compass.Spokes(5)) s.Ball(bowl + spoke.At(0.235f, -0.024f), new(0.06f), steps: 2);
        return s.Use(brew).Ball(bowl + new Vector3(0, 0.045f, 0), new(0.205f, 0.05f, 0.205f))
            .Ball(bowl + new Vector3(0.06f, 0.10f, 0.03f), new(0.06f), steps: 3).Ball(bowl + new Vector3(-0.09f, 0.09f, -0.05f), new(0.045f));
    }
}
