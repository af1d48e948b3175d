namespace Content;

/// <summary>Things for the summer event.</summary>
public static partial class ThingRecipes
{
    public static Sculpt Parasol(float detail)
    {
        Vector3 top = new(0.2f, 2.05f, 0);
        var s = new Sculpt(detail).Use(Paint.Fade("#FFFBF2", "#DCCDE6")).Tube([new(0, 0, 0), top], [0.05f, 0.045f]);
        for (var i = 0; i < 10; i++)
            s.Use(i % 2 == 0 ? "#FF6B5A" : "#FFF8EA")
                .Cloth((u, v) => top + Compass.Direction((i + (u + 1) / 2) * 36) * (1.15f * v)
                    - Vector3.UnitY * (0.55f * v * v + (v > 0.9f ? 0.05f * (1 - u * u) : 0)), 0.03f, 4, 6);
        return s.Use(Gold).Ball(top + new Vector3(0, 0.05f, 0), new(0.08f));
    }

    public static Sculpt Sandcastle(float detail)
    {
        var s = new Sculpt(detail)
            .Use(Paint.Fade("#FFE2A0", "#E0A868")).Lathe([new(0.1f, 0.2f), new(0.7f, 0.18f), new(1.1f, 0.0f), new(0.1f, 0)], sides: 18)
            .Box(0, 0.1f, 0, 0.85f, 0.55f, 0.7f);
        foreach (var (x, z, height) in new[] { (-0.48f, 0.35f, 0.72f), (0.48f, 0.35f, 0.72f), (0f, -0.1f, 1.1f) })
            s.Lathe([new(0.05f, 0), new(0.26f, 0), new(0.20f, height), new(0.27f, height + 0.04f), new(0.25f, height + 0.16f), new(0, height + 0.12f)],
                new(x, 0.1f, z), sides: 12, steps: 1);
        s.Line(0).Use("#8A5A48").Add(Solid.Prism([new(-0.12f, 0), new(0.12f, 0), new(0.12f, 0.2f), new(0, 0.32f), new(-0.12f, 0.2f)], 0.04f, 0.02f),
            new(0, 0.14f, 0.36f), Vector3.One).Line(1);
        return s.Flag(0, 1.3f, -0.1f, 0.55f, "#FF5D5D", 0.36f);
    }

    public static Sculpt BeachBall(float detail)
    {
        var s = new Sculpt(detail);
        for (var i = 0; i < 6; i++)
            s.Use(i % 2 == 1 ? "#FFF8EA" : i == 0 ? "#FF5D5D" : i == 2 ? "#3E9CF0" : "#FFC23E")
                .Cloth((u, v) => new Vector3(0, 0.42f, 0) + Compass.Direction((i + (u + 1) / 2) * 60, (v - 0.5f) * 178) * 0.42f, 0.012f, 5, 10);
        return s;
    }
}
