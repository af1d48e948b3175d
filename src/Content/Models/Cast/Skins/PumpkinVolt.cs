namespace Content;

public static partial class SkinRecipes
{
    /// <summary>Volt on pumpkin night: he looks out of the mouth of a pumpkin, which has a second face at the back.</summary>
    public static Sculpt PumpkinVolt(float detail)
    {
        Paint black = Paint.Fade("#4A3A78", "#2A1F4C"), orange = Paint.Fade("#FF9F2E", "#D9541E"), green = Paint.Fade("#9BD04A", "#4F8F34"),
            glow = Paint.Light("#FFF07A", 0.95f), gold = Paint.Metal("#FFD84A");
        var s = new Sculpt(detail).HeroPivots().Legs(black, "#FF9F2E", green).Arms(black, "#2A1F4C", green)
            .CopyParts(HeroRecipes.Volt(detail), Bone.Tool, Bone.HandL);

        // A suit with bones painted on, a collar of leaves, a cape like a bat's wings.
        s.On(Bone.Body).Use(black).Ball(new(0, 0.60f, 0), new(0.245f, 0.25f, 0.195f), box: 0.25f, taper: -0.08f).Line(0).Use("#FFF3DC");
        for (var i = 0; i < 3; i++)
            s.ForEachSide(side => s.Tube([new(side * 0.02f, 0.68f - i * 0.085f, 0.215f), new(side * (0.15f - i * 0.02f), 0.665f - i * 0.085f, 0.185f)],
                [0.022f, 0.018f], sides: 6));
        s.Line(1).Use(green);
        foreach (var spoke in Compass.Spokes(9))
            s.Tube([spoke.At(0.135f, 0.83f), spoke.At(0.26f, 0.79f), spoke.At(0.355f, 0.66f)], [0.07f, 0.09f, 0.006f], 0.45f, Vector3.UnitY,
                sides: 6, steps: 2);
        s.On(Bone.Cape, p => (0.80f - p.Y) / 0.5f).Use(Paint.Fade("#7A55C8", "#3A2470")).Cloth((u, v) =>
        {
            var wing = 0.16f * MathF.Abs(MathF.Cos(u * MathF.PI * 1.5f)) * v * v * (1 - u * u * 0.4f) + 0.10f * u * u * v;
            return new(u * (0.24f + 0.42f * v), 0.80f - 0.50f * v + wing, -0.15f - 0.26f * v - 0.08f * (1 - u * u));
        }, 0.022f, 14, 7);

        // The pumpkin: eleven ribs; its teeth hang above his brow.
        s.Face("#E9AF84", "#F5B93A", "#2A2359", tilt: 8).ClosedEyes("#E9AF84").On(Bone.Head)
            .Use(Paint.Grow("#4A3DAA", "#8577F2")).Strand(24, 46, -24, 17, 0.12f, 0.10f).Strand(40, 44, 10, 15, 0.11f, 0.10f)
            .Strand(44, 40, 48, 0, 0.10f, 0.08f).Strand(-20, 44, -54, 2, 0.11f, 0.08f);
        Vector3 middle = new(0, 1.20f, -0.12f), size = new(0.62f, 0.49f, 0.50f);
        float Rib(float u) => MathF.Abs(MathF.Cos(u * MathF.PI * 11));
        s.Use(Paint.Grow("#C9481E", "#FFA838")).Shell((u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            var (height, radius) = MathF.SinCos((v - 0.5f) * MathF.PI * 0.99f);
            var bulge = 0.90f + 0.10f * Rib(u);
            return middle + new Vector3(sin * radius * bulge, height * (1 - 0.16f * MathF.Pow(1 - radius, 4)), cos * radius * bulge) * size;
        }, (u, v) => Rib(u), 44, 14);
        s.Use(Paint.Fade("#FFB84A", "#E0662A"))
            .Tube([new(0, 0.775f, 0.24f), new(-0.32f, 0.82f, 0.16f), new(-0.52f, 1.00f, 0.08f), new(-0.52f, 1.22f, 0.12f), new(-0.33f, 1.43f, 0.22f),
                new(0, 1.50f, 0.28f), new(0.33f, 1.43f, 0.22f), new(0.52f, 1.22f, 0.12f), new(0.52f, 1.00f, 0.08f), new(0.32f, 0.82f, 0.16f),
                new(0, 0.775f, 0.24f)], [0.055f, 0.055f, 0.05f, 0.05f, 0.06f, 0.065f, 0.06f, 0.05f, 0.05f, 0.055f, 0.055f], steps: 2);
        foreach (var x in new[] { -0.27f, 0f, 0.27f })
            s.Tube([new(x, 1.47f - x * x * 0.9f, 0.33f - x * x), new(x * 0.94f, 1.31f - x * x * 0.9f, 0.42f - x * x)], [0.08f, 0.012f], sides: 4);

        // Carved eyes in front; eyes and a grin behind.
        s.Use(glow).ForEachSide(side => s.Plate([new(-0.10f, -0.05f), new(0.10f, -0.05f), new(side * 0.05f, 0.10f)], 0.04f,
            new(side * 0.22f, 1.595f, 0.155f), new(-48, side * 18, 0))
            .Plate([new(-0.12f, -0.07f), new(0.12f, -0.07f), new(side * 0.06f, 0.13f)], 0.05f, new(side * 0.20f, 1.48f, -0.54f),
                new(-22, 180 - side * 20, 0)));
        s.Line(0).Plate([new(-0.30f, 0.08f), new(-0.17f, 0.01f), new(-0.12f, 0.06f), new(-0.05f, -0.01f), new(0.05f, -0.01f), new(0.12f, 0.06f),
            new(0.17f, 0.01f), new(0.30f, 0.08f), new(0.19f, -0.10f), new(0.08f, -0.14f), new(0.03f, -0.08f), new(-0.03f, -0.08f),
            new(-0.08f, -0.14f), new(-0.19f, -0.10f)], 0.07f, new(0, 1.21f, -0.605f), new(0, 180, 0), new(-0.12f, -0.04f), new(0.12f, -0.04f));
        return s.Line(1).On(Bone.Hair)
            .Use(green).Tube([new(0, 1.60f, -0.12f), new(0.01f, 1.80f, -0.14f), new(0.12f, 1.92f, -0.18f), new(0.25f, 1.88f, -0.20f)],
                [0.12f, 0.075f, 0.06f, 0.05f], sides: 7, steps: 2)
            .Tube([new(0.03f, 1.66f, -0.06f), new(-0.20f, 1.78f, 0.0f), new(-0.34f, 1.68f, -0.04f), new(-0.42f, 1.78f, -0.10f)],
                [0.025f, 0.025f, 0.022f, 0.006f], sides: 5, steps: 3);
    }
}
