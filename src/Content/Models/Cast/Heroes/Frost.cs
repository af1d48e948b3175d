namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Ice: a mage in a bell-shaped coat with fur, two thick tails of hair, a staff with a floating crystal.</summary>
    public static Sculpt Frost(float detail)
    {
        Paint blue = Paint.Fade("#2F62C4", "#6DB4F7"), fur = Paint.Fade("#FFFFFF", "#D5E6F7"), silver = Paint.Metal("#DDEBFA"),
            ice = Paint.Light("#9FF0FF", 0.75f);
        var s = new Sculpt(detail).HeroPivots().Legs("#3A4C8C", "#E8F1FB", fur).Arms("#4B8BE0", "#F3F8FF", fur);

        s.On(Bone.Body)
            .Use(blue).Lathe([new(0.12f, 0.80f), new(0.22f, 0.66f), new(0.20f, 0.52f), new(0.30f, 0.34f), new(0.36f, 0.20f), new(0.30f, 0.21f)]);
        s.Use(fur).Lathe([new(0.31f, 0.17f), new(0.39f, 0.15f), new(0.405f, 0.21f), new(0.375f, 0.255f), new(0.31f, 0.26f)]);
        s.Use(silver).Lathe([new(0.19f, 0.50f), new(0.225f, 0.51f), new(0.225f, 0.55f), new(0.19f, 0.56f)], steps: 1);
        s.Use("#2C4FA8").Lathe([new(0.12f, 0.84f), new(0.27f, 0.76f), new(0.35f, 0.63f), new(0.30f, 0.65f)]);
        s.Use(fur).Lathe([new(0.14f, 0.76f), new(0.25f, 0.76f), new(0.27f, 0.82f), new(0.20f, 0.87f)]);
        s.Use(ice).Ball(new(0, 0.74f, 0.27f), new(0.05f, 0.06f, 0.03f));

        s.Cape(Paint.Fade("#4F93E8", "#C9EDFF"), 0.60f, 0.42f, cut: 0.06f);

        s.Face("#FCE0CF", "#3FA4F0", "#8FB8DC", tilt: -6).ClosedEyes("#FCE0CF");
        s.Hair(Paint.Fade("#9BD0F8", "#5FA6E8")).Use(Paint.Grow("#F4FCFF", "#9AD4FB"));
        s.Strand(10, 66, 16, 14, 0.13f, 0.06f).Strand(-10, 66, -22, 12, 0.13f, 0.06f).Strand(30, 62, 48, 4, 0.12f, 0.06f)
            .Strand(-30, 62, -54, 2, 0.12f, 0.06f);
        s.Strand(55, 55, 76, -42, 0.10f, 0.08f).Strand(-55, 55, -76, -42, 0.10f, 0.08f);
        // Strands combed from the parting to the two hair ties.
        s.Line(0.6f).Use(Paint.Grow("#D6F0FF", "#62B6F6"))
            .ForEachSide(side => s.Strand(side * 50, 84, side * 96, 22, 0.15f, 0.04f).Strand(side * 150, 84, side * 112, 0, 0.17f, 0.04f)
                .Strand(side * 168, 60, side * 130, -22, 0.17f, 0.04f).Strand(side * 170, 26, side * 154, -40, 0.15f, 0.04f)).Line(1);
        s.On(Bone.Hair)
            .ForEachSide(side => s.Use(Paint.Grow("#D6F0FF", "#3F9AEE"))
                .Tube([new(side * 0.36f, 1.34f, -0.14f), new(side * 0.60f, 1.26f, -0.20f), new(side * 0.72f, 0.92f, -0.24f),
                    new(side * 0.66f, 0.58f, -0.20f), new(side * 0.74f, 0.40f, -0.16f)], [0.09f, 0.15f, 0.155f, 0.11f, 0.01f])
                .Use("#2C4FA8").Ball(new(side * 0.45f, 1.33f, -0.17f), new(0.07f, 0.13f, 0.13f), new(0, 0, side * -20)));
        s.On(Bone.Head).Use(ice);
        foreach (var (x, h) in new[] { (0f, 0.24f), (0.15f, 0.17f), (-0.15f, 0.17f) })
            s.Plate([new(-0.055f, 0), new(-0.07f, h * 0.5f), new(0, h), new(0.07f, h * 0.5f), new(0.055f, 0)], 0.045f,
                new(x, 1.50f - MathF.Abs(x) * 0.25f, 0.16f), new(-12, 0, x * -100), new(0, 0.02f), new(0, h * 0.6f), isSharp: true);

        Vector3 grip = Body.GripR;
        s.On(Bone.Tool).Use(Paint.Fade("#E9F3FF", "#7D93C8"))
            .Tube([grip - Vector3.UnitY * 0.42f, grip + Vector3.UnitY * 0.62f], [0.034f, 0.034f]);
        s.Use(silver)
            .Tube([grip + new Vector3(0, 0.60f, 0), grip + new Vector3(0.19f, 0.72f, 0), grip + new Vector3(0.19f, 0.98f, 0),
                grip + new Vector3(0.08f, 1.10f, 0)], [0.04f, 0.05f, 0.04f, 0.008f]);
        s.Tube([grip + new Vector3(0, 0.60f, 0), grip + new Vector3(-0.19f, 0.72f, 0), grip + new Vector3(-0.19f, 0.98f, 0),
            grip + new Vector3(-0.08f, 1.10f, 0)], [0.04f, 0.05f, 0.04f, 0.008f]);
        s.Use(ice).Add(Solid.Lathe([new(0, -0.17f), new(0.105f, 0), new(0, 0.20f)], 6, 1), grip + new Vector3(0, 0.87f, 0), Vector3.One,
            flatShade: true);
        return s;
    }
}
