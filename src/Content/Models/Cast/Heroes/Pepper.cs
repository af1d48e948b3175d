namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Fire: a cook with a puffy hat, two puffs of hair, a burning pan and a pepper mill.</summary>
    public static Sculpt Pepper(float detail)
    {
        Paint white = Paint.Fade("#FFFDF6", "#F3D9C9"), red = Paint.Fade("#F0452F", "#B3242E"), gold = Paint.Metal("#FFC64B"),
            iron = Paint.Metal("#5A4A5C", 0.7f), wood = Paint.Fade("#C9743C", "#8A4228"), flame = Paint.Fade("#FFB52E", "#F23A18", glow: 0.9f),
            heart = Paint.Light("#FFF0A0");
        var s = new Sculpt(detail).HeroPivots().Legs("#5B2B3C", "#C43A30", white).Arms(white, "#A9663F", red);

        // A jacket with two rows of buttons, a neckerchief, an apron tied behind with a large bow.
        s.On(Bone.Body).Use(white).Lathe([new(0.12f, 0.80f), new(0.235f, 0.69f), new(0.225f, 0.50f), new(0.27f, 0.37f), new(0.22f, 0.36f)]);
        s.Use(red).Lathe([new(0.21f, 0.48f), new(0.25f, 0.49f), new(0.34f, 0.27f), new(0.29f, 0.26f)]);
        s.Use(gold).ForEachSide(side => s.Ball(new(side * 0.075f, 0.66f, 0.225f), new(0.03f), steps: 2)
            .Ball(new(side * 0.075f, 0.56f, 0.225f), new(0.03f), steps: 2));
        s.Use(red).Lathe([new(0.14f, 0.72f), new(0.26f, 0.73f), new(0.28f, 0.79f), new(0.18f, 0.85f)]);
        s.ForEachSide(side => s.Tube([new(side * 0.02f, 0.73f, 0.26f), new(side * 0.08f, 0.66f, 0.29f), new(side * 0.12f, 0.60f, 0.27f)],
            [0.035f, 0.055f, 0.006f], 0.6f, steps: 2));
        s.On(Bone.Cape).Use(white)
            .ForEachSide(side => s.Tube([new(0, 0.50f, -0.25f), new(side * 0.16f, 0.60f, -0.33f), new(side * 0.30f, 0.52f, -0.33f),
                new(side * 0.15f, 0.44f, -0.31f), new(0, 0.49f, -0.26f)], [0.04f, 0.09f, 0.10f, 0.08f, 0.04f], 0.6f, Vector3.UnitZ, steps: 2)
                .Tube([new(side * 0.02f, 0.48f, -0.27f), new(side * 0.10f, 0.32f, -0.36f), new(side * 0.17f, 0.16f, -0.40f)], [0.04f, 0.075f, 0.06f],
                    0.4f, Vector3.UnitZ, steps: 2));
        s.Ball(new(0, 0.49f, -0.29f), new(0.06f, 0.06f, 0.05f));

        s.Face("#A9663F", "#E8662C", "#3A1A2A", tilt: -8).ClosedEyes("#A9663F");
        s.Hair(Paint.Fade("#5E2438", "#3A1A2A")).Use(Paint.Grow("#4A1C30", "#D9482F"));
        s.Strand(24, 60, -30, 16, 0.13f, 0.12f).Strand(34, 58, 6, 15, 0.12f, 0.1f).Strand(40, 56, 44, 8, 0.12f, 0.12f)
            .Strand(-30, 58, -58, 4, 0.11f, 0.1f);
        s.Use(Paint.Grow("#4A1C30", "#8E2C34"))
            .ForEachSide(side => s.Strand(side * 176, 44, side * 122, 6, 0.17f, 0.02f).Strand(side * 176, 4, side * 130, -26, 0.16f, 0.02f));
        s.On(Bone.Hair);
        foreach (var (x, y, z, size) in new[]
        {
            (0.50f, 1.10f, -0.14f, 0.20f),
            (0.60f, 0.96f, -0.20f, 0.17f),
            (0.46f, 0.90f, -0.22f, 0.17f),
            (0.62f, 1.16f, -0.24f, 0.15f),
        })
            s.Use(Paint.Fade("#C43A2C", "#4A1C30")).ForEachSide(side => s.Ball(new(side * x, y, z), new(size), steps: size > 0.19f ? 4 : 3));

        // The hat: a band, eight pleats that swell, a red pepper tucked in.
        var tilt = Compass.RotationMatrix(new(-10, 0, -7));
        var hat = new Sculpt(detail).Use(red).Lathe([new(0.30f, -0.06f), new(0.355f, -0.04f), new(0.35f, 0.13f), new(0.28f, 0.15f)]);
        hat.Use(Paint.Fade("#FFFFFF", "#F6CDB4")).Ball(new(0, 0.42f, 0), new(0.34f, 0.24f, 0.34f), steps: 3);
        foreach (var spoke in Compass.Spokes(8))
            hat.Tube([spoke.At(0.27f, 0.12f), spoke.At(0.33f, 0.34f), spoke.At(0.30f, 0.54f), spoke.At(0.10f, 0.62f)], [0.09f, 0.17f, 0.17f, 0.09f],
                sides: 7, steps: 2);
        s.AddCopy(hat, new(0.02f, 1.50f, -0.08f), tilt, Bone.Hair);
        s.Use(red).Tube([new(0.30f, 1.62f, 0.20f), new(0.42f, 1.74f, 0.22f), new(0.46f, 1.92f, 0.16f)], [0.065f, 0.06f, 0.006f], steps: 3)
            .Use("#6FA52E").Ball(new(0.27f, 1.59f, 0.21f), new(0.05f));

        // The pan in the right hand, full of fire.
        Vector3 grip = Body.GripR, forward = Vector3.UnitZ, pan = grip + forward * 0.70f;
        s.On(Bone.Tool).Use(wood).Tube([grip - forward * 0.16f, grip + forward * 0.16f], [0.042f, 0.036f]);
        s.Use(iron).Tube([grip + forward * 0.14f, grip + forward * 0.44f], [0.030f, 0.036f]);
        s.Lathe([new(0, -0.07f), new(0.22f, -0.06f), new(0.31f, 0.04f), new(0.325f, 0.08f), new(0.28f, 0.08f), new(0.20f, -0.01f), new(0, -0.01f)],
            pan);
        foreach (var (x, z, height) in new[]
        {
            (0f, 0.02f, 0.62f),
            (0.15f, 0.04f, 0.42f),
            (-0.14f, 0.08f, 0.46f),
            (0.05f, -0.15f, 0.40f),
            (-0.09f, -0.10f, 0.36f),
        })
            s.Use(flame)
                .Tube([pan + new Vector3(x, 0.09f, z), pan + new Vector3(x * 1.2f + 0.03f, height * 0.35f, z),
                    pan + new Vector3(x * 1.1f - 0.04f, height * 0.68f, z - 0.03f), pan + new Vector3(x * 0.9f + 0.03f, height, z - 0.05f)],
                    [0.10f, 0.115f, 0.06f, 0.005f], steps: 2);
        s.Line(0).Use(heart)
            .Tube([pan + new Vector3(0, 0.10f, 0.14f), pan + new Vector3(0.03f, 0.24f, 0.17f), pan + new Vector3(-0.03f, 0.44f, 0.11f)],
                [0.09f, 0.085f, 0.005f], steps: 2).Line(1);

        // The pepper mill in the left hand.
        grip = Body.GripL;
        return s.On(Bone.HandL)
            .Use(wood).Lathe([new(0, -0.17f), new(0.085f, -0.16f), new(0.055f, -0.02f), new(0.08f, 0.12f), new(0, 0.13f)],
                grip + new Vector3(0, 0.04f, 0.05f), new(60, 0, 0), sides: 10)
            .Use(gold).Ball(grip + new Vector3(0, 0.14f, 0.21f), new(0.075f));
    }
}
