namespace Content;

public static partial class SkinRecipes
{
    /// <summary>Zephyr on pumpkin night: a witch with a bent hat and a ragged skirt; the fans stay.</summary>
    public static Sculpt WitchZephyr(float detail)
    {
        const string skin = "#E0A277";
        Paint night = Paint.Fade("#6A4FB8", "#3A2A78"), dark = Paint.Fade("#4A3A8E", "#2A1F5C"), orange = Paint.Fade("#FFA53A", "#E0662A"),
            silver = Paint.Metal("#DDEBFA");
        var s = new Sculpt(detail).HeroPivots().Legs("#C6F2E6", "#3A2A78", orange).Arms(night, skin, orange)
            .CopyParts(HeroRecipes.Zephyr(detail), Bone.Tool, Bone.HandL);

        s.On(Bone.Body).Use(night).Lathe([new(0.12f, 0.80f), new(0.22f, 0.66f), new(0.19f, 0.52f), new(0.24f, 0.44f)]);
        // A ragged skirt.
        s.Use(dark).Cloth((u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.PI);
            var radius = 0.18f + 0.26f * MathF.Pow(v, 0.8f);
            return new(sin * radius, 0.52f - 0.36f * v + 0.07f * MathF.Abs(MathF.Sin(u * 15.7f)) * v * v, cos * radius);
        }, 0.02f, 20, 5);
        s.Use(orange).Lathe([new(0.19f, 0.49f), new(0.225f, 0.50f), new(0.225f, 0.55f), new(0.18f, 0.56f)], steps: 1)
            .Lathe([new(0.14f, 0.72f), new(0.27f, 0.73f), new(0.25f, 0.80f), new(0.18f, 0.85f)]);
        s.Use(silver).Ball(new(0, 0.74f, 0.27f), new(0.055f, 0.055f, 0.03f), steps: 4);
        s.Cape(dark, 0.58f, 0.44f, cut: 0.12f);

        s.Face(skin, "#2FC7A0", "#1B4A5C", tilt: -8).ClosedEyes(skin).Hair(Paint.Fade("#1F5A6C", "#123848")).Use(Paint.Grow("#17475A", "#3A97A0"));
        s.Strand(16, 56, -30, 14, 0.14f, 0.08f).Strand(24, 54, 20, 12, 0.12f, 0.08f).Strand(36, 50, 54, 0, 0.12f, 0.08f)
            .Strand(-30, 50, -58, 0, 0.12f, 0.08f);
        s.Use(Paint.Grow("#17475A", "#4FB8A8"))
            .ForEachSide(side => s.Tube([new(side * 0.40f, 1.18f, 0.10f), new(side * 0.50f, 0.94f, 0.16f), new(side * 0.46f, 0.64f, 0.22f),
                new(side * 0.56f, 0.42f, 0.26f)], [0.08f, 0.12f, 0.10f, 0.006f], steps: 3).Strand(side * 110, 20, side * 112, -50, 0.17f, 0.16f)
                .Strand(side * 142, 20, side * 145, -56, 0.17f, 0.20f)).Strand(180, 20, 180, -58, 0.18f, 0.24f);

        // The hat: its brim rises in front, so that the eyes stay free.
        var hat = new Sculpt(detail)
            .Use(dark).Lathe([new(0.25f, -0.02f), new(0.50f, -0.04f), new(0.74f, 0.02f), new(0.70f, 0.06f), new(0.42f, 0.06f), new(0.20f, 0.06f)],
                sides: 18);
        hat.Use(night)
            .Tube([new(0, -0.04f, 0), new(0, 0.30f, -0.02f), new(0.03f, 0.62f, -0.10f), new(0.22f, 0.86f, -0.24f), new(0.46f, 0.80f, -0.34f)],
                [0.42f, 0.31f, 0.19f, 0.11f, 0.01f], sides: 12, steps: 3);
        hat.Use(orange).Lathe([new(0.36f, 0.05f), new(0.43f, 0.055f), new(0.395f, 0.16f), new(0.33f, 0.17f)], sides: 16, steps: 1)
            .Use(silver).Ball(new(0, 0.11f, 0.41f), new(0.10f, 0.085f, 0.035f), box: 0.6f);
        hat.Use(Paint.Light("#7CF0CF", 0.7f)).Ball(new(0.48f, 0.74f, -0.35f), new(0.06f, 0.085f, 0.06f), steps: 3);
        return s.AddCopy(hat, new(0, 1.47f, -0.12f), Compass.RotationMatrix(new(-20, 0, -5)), Bone.Hair, 0.92f);
    }
}
