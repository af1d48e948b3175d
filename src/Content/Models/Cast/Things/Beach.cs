namespace Content;

/// <summary>Things for the summer event.</summary>
public static partial class ThingRecipes
{
    public static Sculpt Parasol(float detail)
    {
        Vector3 top = Left(0.2f).Up(2.05f);
        var s = new Sculpt(detail).Use(Paint.Fade(top: "#FFFBF2", bottom: "#DCCDE6")).Tube([(Up(0), radius: 0.05f), (top, 0.045f)]);
        for (var i = 0; i < 10; i++)
            s.Use(i % 2 == 0 ? "#FF6B5A" : "#FFF8EA").Cloth((u, v) =>
                top + Compass.Direction((i + (u + 1) / 2) * 36) * (1.15f * v) - Vector3.UnitY * (0.55f * v * v + (v > 0.9f ? 0.05f * (1 - u * u) : 0)),
                halfThickness: 0.03f, columns: 4, rows: 6);
        return s.Use(Gold).Ball(top.Up(0.05f), radius: 0.08f);
    }

    public static Sculpt Sandcastle(float detail)
    {
        var s = new Sculpt(detail)
            .Use(Paint.Fade(top: "#FFE2A0", bottom: "#E0A868")).Lathe([(radius: 0.1f, height: 0.2f), (0.7f, 0.18f), (1.1f, 0.0f), (0.1f, 0)], sides: 18)
            .Box(Up(0.1f), width: 0.85f, height: 0.55f, depth: 0.7f);
        foreach (var (x, z, height) in new[] { (-0.48f, 0.35f, 0.72f), (0.48f, 0.35f, 0.72f), (0f, -0.1f, 1.1f) })
            s.Lathe([(radius: 0.05f, height: 0), (0.26f, 0), (0.20f, height), (0.27f, height + 0.04f), (0.25f, height + 0.16f), (0, height + 0.12f)],
                Left(x).Up(0.1f).Ahead(z), sides: 12, steps: 1);
        s.Use("#8A5A48", outline: 0).Add(Solid.Prism([new(-0.12f, 0), new(0.12f, 0), new(0.12f, 0.2f), new(0, 0.32f), new(-0.12f, 0.2f)], 0.04f, 0.02f),
            Up(0.14f).Ahead(0.36f), size: Vector3.One);
        return s.Flag(Up(1.3f).Back(0.1f), height: 0.55f, "#FF5D5D", size: 0.36f);
    }

    public static Sculpt BeachBall(float detail)
    {
        var s = new Sculpt(detail);
        for (var i = 0; i < 6; i++)
            s.Use(i % 2 == 1 ? "#FFF8EA" : i == 0 ? "#FF5D5D" : i == 2 ? "#3E9CF0" : "#FFC23E").Cloth((u, v) =>
                new Vector3(0, 0.42f, 0) + Compass.Direction((i + (u + 1) / 2) * 60, (v - 0.5f) * 178) * 0.42f, halfThickness: 0.012f, columns: 5, rows: 10);
        return s;
    }
}
