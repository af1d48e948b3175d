namespace Content;

/// <summary>Ember, the knight of fire: burning hair, a red cape, golden shoulder plates and a broad sword. A short recipe: read it first.</summary>
public static class EmberRecipe
{
    private const string Skin = "#F9CDA6", Leather = "#7A3B32";

    private static readonly Paint Gold = Paint.Metal("#FFC64B");

    public static Sculpt Build(float detail)
    {
        // All heroes have the same bones, legs, arms and face.
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: "#5B2B3C", boots: Leather, cuffs: Gold)
            .Arms(sleeve: "#8E2C38", glove: Leather, cuff: Gold);

        s.On(Bone.Body);
        Doublet(s);
        Belt(s);
        s.BothSides(() => ShoulderPlate(s.On(Bone.ArmL))); // on the arms, so that the plates swing along
        s.Cape(Paint.Fade(top: "#E8402F", bottom: "#B3202F"), length: 0.56f, spread: 0.40f, cut: 0.07f);

        s.Face(Skin, iris: "#E8662A", brow: "#8E2320", tilt: 6);
        Fringe(s);
        CombedHair(s);
        Flames(s);

        Sword(s.On(Bone.Tool));
        return s;
    }

    private static void Doublet(Sculpt s) => s.Use(Paint.Fade(top: "#C93A35", bottom: "#7E2234"))
        .Ball(Up(0.60f), width: 0.50f, height: 0.50f, depth: 0.40f, box: 0.25f, taper: -0.08f);

    /// <summary>A leather belt with a golden buckle.</summary>
    private static void Belt(Sculpt s) => s
        .Use(Leather).Ball(Up(0.47f), width: 0.51f, height: 0.09f, depth: 0.42f, box: 0.4f)
        .Use(Gold).Ball(Up(0.47f).Ahead(0.20f), width: 0.12f, height: 0.11f, depth: 0.06f, box: 0.5f);

    /// <summary>A golden plate with a red middle.</summary>
    private static void ShoulderPlate(Sculpt s) => s
        .Use(Gold).Ball(Left(0.27f).Up(0.73f), width: 0.31f, height: 0.20f, depth: 0.31f, Turned(leanLeft: 28), box: 0.1f)
        .Use("#D9382F").Ball(Left(0.29f).Up(0.77f), width: 0.22f, height: 0.15f, depth: 0.22f, Turned(leanLeft: 28), steps: 5);

    /// <summary>Red hair that parts above the forehead, and a lock at each temple.</summary>
    private static void Fringe(Sculpt s) => s
        .Hair("#D93322")
        .Use(Paint.Grow(root: "#E0402A", tip: "#FF8A35"))
        .Strand(from: Toward(right: 20, up: 62), to: Toward(left: 22, up: 15), width: 0.26f)
        .Strand(from: Toward(left: 10, up: 66), to: Toward(right: 26, up: 13), width: 0.28f)
        .Strand(from: Toward(right: 40, up: 55), to: Toward(right: 56), width: 0.24f)
        .Strand(from: Toward(left: 45, up: 55), to: Toward(left: 58, up: 2), width: 0.24f)
        .Strand(from: Toward(left: 70, up: 45), to: Toward(left: 84, down: 22), width: 0.20f)
        .Strand(from: Toward(right: 70, up: 45), to: Toward(right: 84, down: 22), width: 0.20f);

    /// <summary>On the sides and behind, the hair is combed up towards the flames.</summary>
    private static void CombedHair(Sculpt s) => s.Use(Paint.Grow(root: "#D02C20", tip: "#F4602C")).BothSides(() => s
        .Strand(from: Toward(left: 84), to: Toward(left: 130, up: 58), width: 0.28f, flick: 0.08f)
        .Strand(from: Toward(left: 112, down: 18), to: Toward(left: 150, up: 44), width: 0.28f, flick: 0.08f)
        .Strand(from: Toward(left: 142, down: 32), to: Toward(left: 168, up: 26), width: 0.26f, flick: 0.08f)
        .Strand(from: Toward(left: 60, up: 30), to: Toward(left: 120, up: 74), width: 0.26f, flick: 0.08f));

    /// <summary>Seven flames, from the top of the head down to the neck. They trail behind.</summary>
    private static void Flames(Sculpt s) => s.Use(Paint.Grow(root: "#E0341E", tip: "#FFD94A"))
        .HairFlame(Toward(left: 20, up: 80), length: 0.62f, width: 0.36f, rise: Left(0.05f).Up(0.95f).Back(0.35f), sway: 0.17f)
        .HairFlame(Toward(left: 80, up: 58), length: 0.50f, width: 0.30f, rise: Left(0.25f).Up(0.9f).Back(0.4f), sway: 0.16f)
        .HairFlame(Toward(right: 84, up: 56), length: 0.44f, width: 0.28f, rise: Right(0.3f).Up(0.9f).Back(0.4f), sway: -0.16f)
        .HairFlame(Toward(left: 176, up: 54), length: 0.70f, width: 0.40f, rise: Right(0.1f).Up(0.7f).Back(0.8f), sway: -0.14f)
        .HairFlame(Toward(right: 166, up: 30), length: 0.60f, width: 0.38f, rise: Left(0.2f).Up(0.4f).Back(0.9f), sway: 0.15f)
        .HairFlame(Toward(left: 170, up: 8), length: 0.52f, width: 0.34f, rise: Right(0.2f).Up(0.2f).Back(1), sway: -0.14f)
        .HairFlame(Toward(left: 180, down: 16), length: 0.40f, width: 0.28f, rise: Left(0.1f).Back(1), sway: 0.12f);

    /// <summary>The sword lies in the right hand and points ahead. A strip in the middle of its blade is red-hot.</summary>
    private static void Sword(Sculpt s)
    {
        s.Use(Leather).Tube([(Body.GripR.Back(0.16f), radius: 0.035f), (Body.GripR.Ahead(0.12f), 0.035f)]);
        s.Use(Gold)
            .Ball(Body.GripR.Back(0.19f), radius: 0.055f, steps: 4) // pommel
            .Ball(Body.GripR.Ahead(0.15f), width: 0.38f, height: 0.10f, depth: 0.10f, box: 0.4f, steps: 4); // guard

        // Both outlines go from the guard to the tip and back. The blade is thickest along its ridge.
        Vector2[] blade = [new(-0.10f, 0), new(-0.125f, 0.5f), new(-0.15f, 0.86f), new(0, 1.12f), new(0.15f, 0.86f), new(0.125f, 0.5f), new(0.10f, 0)];
        Vector2[] hotStrip = [new(-0.035f, 0), new(-0.045f, 0.5f), new(0, 0.75f), new(0.045f, 0.5f), new(0.035f, 0)];
        s.Use(Paint.Metal("#F3E7DC")).Plate(blade, halfThickness: 0.045f, Body.GripR.Ahead(0.17f), Turned(forward: 90), ridgeStart: new(0, 0.05f),
            ridgeEnd: new(0, 0.9f), isSharp: true);
        s.Use(Paint.Light("#FF9A3A", glow: 0.8f), outline: 0).Plate(hotStrip, halfThickness: 0.05f, Body.GripR.Ahead(0.2f), Turned(forward: 90),
            ridgeStart: new(0, 0.05f), ridgeEnd: new(0, 0.6f));
    }
}
