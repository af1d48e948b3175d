namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Fire: a cook with a puffy hat, two puffs of hair, a burning pan and a pepper mill.</summary>
    public static Sculpt Pepper(float detail)
    {
        Paint white = Paint.Fade(top: "#FFFDF6", bottom: "#F3D9C9"), red = Paint.Fade(top: "#F0452F", bottom: "#B3242E"), gold = Paint.Metal("#FFC64B"),
            iron = Paint.Metal("#5A4A5C", shine: 0.7f), wood = Paint.Fade(top: "#C9743C", bottom: "#8A4228"),
                flame = Paint.Fade(top: "#FFB52E", bottom: "#F23A18", glow: 0.9f),
            heart = Paint.Light("#FFF0A0");
        var s = new Sculpt(detail).HeroPivots().Legs(trousers: "#5B2B3C", boots: "#C43A30", cuffs: white).Arms(sleeve: white, glove: "#A9663F", cuff: red);

        // A jacket with two rows of buttons, a neckerchief, an apron tied behind with a large bow.
        s.On(Bone.Body).Use(white).Lathe([(radius: 0.12f, height: 0.80f), (0.235f, 0.69f), (0.225f, 0.50f), (0.27f, 0.37f), (0.22f, 0.36f)]);
        s.Use(red).Lathe([(radius: 0.21f, height: 0.48f), (0.25f, 0.49f), (0.34f, 0.27f), (0.29f, 0.26f)]);
        s.Use(gold).BothSides(() => s.Ball(Left(0.075f).Up(0.66f).Ahead(0.225f), radius: 0.03f, steps: 2)
            .Ball(Left(0.075f).Up(0.56f).Ahead(0.225f), radius: 0.03f, steps: 2));
        s.Use(red).Lathe([(radius: 0.14f, height: 0.72f), (0.26f, 0.73f), (0.28f, 0.79f), (0.18f, 0.85f)]);
        s.BothSides(() => s.Tube([
            (Left(0.02f).Up(0.73f).Ahead(0.26f), radius: 0.035f),
            (Left(0.08f).Up(0.66f).Ahead(0.29f), 0.055f),
            (Left(0.12f).Up(0.60f).Ahead(0.27f), 0.006f),
        ], thickness: 0.6f, steps: 2));
        s.On(Bone.Cape).Use(white).BothSides(() => s.Tube([
            (Up(0.50f).Back(0.25f), radius: 0.04f),
            (Left(0.16f).Up(0.60f).Back(0.33f), 0.09f),
            (Left(0.30f).Up(0.52f).Back(0.33f), 0.10f),
            (Left(0.15f).Up(0.44f).Back(0.31f), 0.08f),
            (Up(0.49f).Back(0.26f), 0.04f),
        ], thickness: 0.6f, up: Ahead(1), steps: 2).Tube([
            (Left(0.02f).Up(0.48f).Back(0.27f), radius: 0.04f),
            (Left(0.10f).Up(0.32f).Back(0.36f), 0.075f),
            (Left(0.17f).Up(0.16f).Back(0.40f), 0.06f),
        ], thickness: 0.4f, up: Ahead(1), steps: 2));
        s.Ball(Up(0.49f).Back(0.29f), width: 0.12f, height: 0.12f, depth: 0.10f);

        s.Face("#A9663F", iris: "#E8662C", brow: "#3A1A2A", tilt: -8).ClosedEyes("#A9663F");
        s.Hair(Paint.Fade(top: "#5E2438", bottom: "#3A1A2A")).Use(Paint.Grow(root: "#4A1C30", tip: "#D9482F"));
        s.Strand(from: Toward(left: 24, up: 60), to: Toward(right: 30, up: 16), width: 0.26f, flick: 0.12f)
            .Strand(from: Toward(left: 34, up: 58), to: Toward(left: 6, up: 15), width: 0.24f, flick: 0.1f)
            .Strand(from: Toward(left: 40, up: 56), to: Toward(left: 44, up: 8), width: 0.24f, flick: 0.12f)
            .Strand(from: Toward(right: 30, up: 58), to: Toward(right: 58, up: 4), width: 0.22f, flick: 0.1f);
        s.Use(Paint.Grow(root: "#4A1C30", tip: "#8E2C34")).BothSides(() => s.Strand(from: Toward(left: 176, up: 44), to: Toward(left: 122, up: 6),
            width: 0.34f, flick: 0.02f)
            .Strand(from: Toward(left: 176, up: 4), to: Toward(left: 130, down: 26), width: 0.32f, flick: 0.02f));
        s.On(Bone.Hair);
        foreach (var (x, y, z, size) in new[]
        {
            (0.50f, 1.10f, -0.14f, 0.20f),
            (0.60f, 0.96f, -0.20f, 0.17f),
            (0.46f, 0.90f, -0.22f, 0.17f),
            (0.62f, 1.16f, -0.24f, 0.15f),
        })
            s.Use(Paint.Fade(top: "#C43A2C", bottom: "#4A1C30")).BothSides(() => s.Ball(Left(x).Up(y).Ahead(z), radius: size, steps: size > 0.19f ? 4 : 3));

        // The hat: a band, eight pleats that swell, a red pepper tucked in.
        var tilt = Compass.RotationMatrix(new(-10, 0, -7));
        var hat = new Sculpt(detail).Use(red).Lathe([(radius: 0.30f, height: -0.06f), (0.355f, -0.04f), (0.35f, 0.13f), (0.28f, 0.15f)]);
        hat.Use(Paint.Fade(top: "#FFFFFF", bottom: "#F6CDB4")).Ball(Up(0.42f), width: 0.68f, height: 0.48f, depth: 0.68f, steps: 3);
        foreach (var spoke in Compass.Spokes(count: 8))
            hat.Tube([
                (spoke.At(radius: 0.27f, height: 0.12f), radius: 0.09f),
                (spoke.At(radius: 0.33f, height: 0.34f), 0.17f),
                (spoke.At(radius: 0.30f, height: 0.54f), 0.17f),
                (spoke.At(radius: 0.10f, height: 0.62f), 0.09f),
            ], sides: 7, steps: 2);
        s.AddCopy(hat, new(0.02f, 1.50f, -0.08f), tilt, Bone.Hair);
        s.Use(red).Tube([
            (Left(0.30f).Up(1.62f).Ahead(0.20f), radius: 0.065f),
            (Left(0.42f).Up(1.74f).Ahead(0.22f), 0.06f),
            (Left(0.46f).Up(1.92f).Ahead(0.16f), 0.006f),
        ], steps: 3)
            .Use("#6FA52E").Ball(Left(0.27f).Up(1.59f).Ahead(0.21f), radius: 0.05f);

        // The pan in the right hand, full of fire.
        Vector3 grip = Body.GripR, forward = Ahead(1), pan = grip + forward * 0.70f;
        s.On(Bone.Tool).Use(wood).Tube([(grip - forward * 0.16f, radius: 0.042f), (grip + forward * 0.16f, 0.036f)]);
        s.Use(iron).Tube([(grip + forward * 0.14f, radius: 0.030f), (grip + forward * 0.44f, 0.036f)]);
        s.Lathe([(radius: 0, height: -0.07f), (0.22f, -0.06f), (0.31f, 0.04f), (0.325f, 0.08f), (0.28f, 0.08f), (0.20f, -0.01f), (0, -0.01f)], pan);
        foreach (var (x, z, height) in new[]
        {
            (0f, 0.02f, 0.62f),
            (0.15f, 0.04f, 0.42f),
            (-0.14f, 0.08f, 0.46f),
            (0.05f, -0.15f, 0.40f),
            (-0.09f, -0.10f, 0.36f),
        })
            s.Use(flame).Tube([
                (pan.Left(x).Up(0.09f).Ahead(z), radius: 0.10f),
                (pan.Left(x * 1.2f + 0.03f).Up(height * 0.35f).Ahead(z), 0.115f),
                (pan.Left(x * 1.1f - 0.04f).Up(height * 0.68f).Ahead(z - 0.03f), 0.06f),
                (pan.Left(x * 0.9f + 0.03f).Up(height).Ahead(z - 0.05f), 0.005f),
            ], steps: 2);
        s.Use(heart, outline: 0).Tube([
            (pan.Up(0.10f).Ahead(0.14f), radius: 0.09f),
            (pan.Left(0.03f).Up(0.24f).Ahead(0.17f), 0.085f),
            (pan.Right(0.03f).Up(0.44f).Ahead(0.11f), 0.005f),
        ], steps: 2);

        // The pepper mill in the left hand.
        grip = Body.GripL;
        return s.On(Bone.HandL)
            .Use(wood).Lathe([(radius: 0, height: -0.17f), (0.085f, -0.16f), (0.055f, -0.02f), (0.08f, 0.12f), (0, 0.13f)], grip.Up(0.04f).Ahead(0.05f),
                Turned(forward: 60), sides: 10)
            .Use(gold).Ball(grip.Up(0.14f).Ahead(0.21f), radius: 0.075f);
    }
}
