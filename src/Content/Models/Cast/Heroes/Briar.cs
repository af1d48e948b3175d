namespace Content;

/// <summary>Briar, the druid: hair and cape of leaves, a deer's ears, antlers of vine in blossom, and a staff that ends in a snapping plant.</summary>
public static class BriarRecipe
{
    private const string Skin = "#EFBE94", Cream = "#FFF3D6";

    private static readonly Paint Moss = Paint.Fade(top: "#B4E04A", bottom: "#5A9636"), Bark = Paint.Fade(top: "#A06A48", bottom: "#6B4030"),
        LeafyHair = Paint.Grow(root: "#2F7A3E", tip: "#C6EC52");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: "#6B4A38", boots: "#5A3A30", cuffs: Moss)
            .Arms(sleeve: Cream, glove: Skin, cuff: Moss);

        s.On(Bone.Body);
        Tunic(s);
        PetalCollar(s);
        LeafCape(s);

        s.Face(Skin, iris: "#7FB82A", brow: "#3F5A2A", tilt: -6, hasEars: false);
        Fringe(s);
        LeavesBehind(s);

        s.BothSides(() => Ear(s));
        Antler(s, outwards: Left, blossoms: Turned(back: 30, left: 10));
        Antler(s, outwards: Right, blossoms: Turned(back: 30, right: 10));

        s.On(Bone.Tool);
        Staff(s);
        Jaw(s, detail, lean: -48);
        Jaw(s, detail, lean: 48);
        return s;
    }

    /// <summary>A tunic of bark with a belt of moss.</summary>
    private static void Tunic(Sculpt s) => s
        .Use(Bark).Lathe([(radius: 0.12f, height: 0.80f), (0.23f, 0.68f), (0.21f, 0.52f), (0.30f, 0.34f), (0.24f, 0.35f)])
        .Use(Moss).Lathe([(radius: 0.19f, height: 0.47f), (0.24f, 0.48f), (0.235f, 0.53f), (0.19f, 0.54f)], steps: 1);

    /// <summary>Eight violet petals around the neck, with their tips on the shoulders.</summary>
    private static void PetalCollar(Sculpt s)
    {
        Vector2[] petal = [new(-0.05f, 0.08f), new(-0.10f, -0.04f), new(0, -0.15f), new(0.10f, -0.04f), new(0.05f, 0.08f)];
        s.Use(Paint.Fade(top: "#E9C8FF", bottom: "#A862E6"));
        foreach (var spoke in Compass.Spokes(count: 8))
            s.Plate(petal, halfThickness: 0.03f, position: spoke.At(radius: 0.25f, height: 0.76f), Turned(back: 52, left: spoke.Yaw));
    }

    /// <summary>Five large leaves that hang from the shoulders. The last one lies over the others.</summary>
    private static void LeafCape(Sculpt s)
    {
        s.On(Bone.Cape, Bend.Down(from: 0.75f, length: 0.5f)).Use(Paint.Fade(top: "#C8EE55", bottom: "#3F8A3C"));
        Leaf(column: -1.5f, length: 0.50f, lift: 0.02f);
        Leaf(column: 1.5f, length: 0.50f, lift: 0.02f);
        Leaf(column: -0.5f, length: 0.62f, lift: 0.02f);
        Leaf(column: 0.5f, length: 0.62f, lift: 0.02f);
        Leaf(column: 0, length: 0.44f, lift: 0.07f);

        // The leaves spread as they hang down: "down" goes from 0 at the shoulders to 1 at the tip, "across" from -1 to 1.
        void Leaf(float column, float length, float lift) => s.Cloth((across, down) =>
        {
            var middle = column * (0.08f + 0.16f * down);
            var outline = MathF.Sin(MathF.PI * MathF.Pow(0.08f + 0.92f * down, 0.7f)); // 1 where the leaf is widest, 0 at its tip
            var crease = 0.05f * (1 - MathF.Abs(across));
            return new(middle + across * 0.17f * outline, 0.80f - length * down, -0.16f - 0.34f * down - lift - crease);
        }, halfThickness: 0.02f, columns: 4, rows: 5);
    }

    /// <summary>Four leaves that part above the forehead.</summary>
    private static void Fringe(Sculpt s) => s
        .Hair(Paint.Fade(top: "#5FB046", bottom: "#2A6236"), steps: 5)
        .Use(LeafyHair)
        .Strand(from: Toward(right: 6, up: 62), to: Toward(left: 28, up: 12), width: 0.30f, flick: 0.12f)
        .Strand(from: Toward(left: 6, up: 62), to: Toward(right: 30, up: 12), width: 0.30f, flick: 0.12f)
        .Strand(from: Toward(left: 40, up: 56), to: Toward(left: 62, down: 6), width: 0.28f, flick: 0.14f)
        .Strand(from: Toward(right: 40, up: 56), to: Toward(right: 62, down: 6), width: 0.28f, flick: 0.14f);

    /// <summary>Four rows of leaves cover the back of the head like tiles.</summary>
    private static void LeavesBehind(Sculpt s)
    {
        s.Use(LeafyHair);
        Row(height: -4, count: 5, firstYaw: 104);
        Row(height: 24, count: 4, firstYaw: 112);
        Row(height: 50, count: 3, firstYaw: 124);
        Row(height: 72, count: 2, firstYaw: 150);

        // A row goes from the first yaw on the left to the same angle on the right. All angles are in degrees.
        void Row(float height, int count, float firstYaw)
        {
            var gap = (360 - 2 * firstYaw) / (count - 1);
            for (var i = 0; i < count; i++)
            {
                var yaw = firstYaw + i * gap;
                s.Strand(from: Toward(left: yaw, up: height + 28), to: Toward(left: yaw, up: height - 24), width: 0.34f, flick: 0.22f, lift: 1.04f);
            }
        }
    }

    /// <summary>A long, pointed ear, like that of a deer.</summary>
    private static void Ear(Sculpt s) => s.Use(Skin)
        .Plate([new(0, -0.07f), new(0.16f, -0.11f), new(0.34f, 0), new(0.16f, 0.10f), new(0, 0.06f)], halfThickness: 0.045f,
            Left(0.42f).Up(1.14f).Back(0.02f), Turned(right: 15, leanRight: 8));

    /// <summary>A vine with three branches, four thorns and two blossoms.</summary>
    /// <param name="outwards">Left or Right.</param>
    /// <param name="blossoms">Rotation of the blossoms.</param>
    private static void Antler(Sculpt s, Func<float, Vector3> outwards, Vector3 blossoms)
    {
        Vector3 fork = outwards(0.44f).Up(1.66f).Back(0.06f), upperFork = outwards(0.68f).Up(1.88f).Back(0.16f);
        s.Use(Paint.Grow(root: "#6B4030", tip: "#9CD03E")).Tube([
            (outwards(0.18f).Up(1.42f).Back(0.02f), radius: 0.095f),
            (fork, 0.085f),
            (upperFork, 0.07f),
            (outwards(0.62f).Up(2.24f).Back(0.20f), 0.01f), // tip
        ], steps: 3);
        Branch((fork, radius: 0.07f), (outwards(0.66f).Up(1.68f).Ahead(0.04f), 0.055f), tip: outwards(0.82f).Up(1.86f).Ahead(0.08f));
        Branch((upperFork, radius: 0.06f), (outwards(0.88f).Up(1.96f).Back(0.18f), 0.05f), tip: outwards(1.00f).Up(2.16f).Back(0.20f));
        Branch((outwards(0.48f).Up(1.72f).Back(0.06f), radius: 0.06f), (outwards(0.36f).Up(1.92f).Back(0.04f), 0.045f),
            tip: outwards(0.42f).Up(2.10f).Back(0.06f));

        s.Use(Cream);
        Thorn(outwards(0.32f).Up(1.55f), tip: outwards(0.36f).Up(1.48f).Ahead(0.12f));
        Thorn(outwards(0.56f).Up(1.76f).Back(0.08f), tip: outwards(0.62f).Up(1.66f).Back(0.16f));
        Thorn(outwards(0.70f).Up(2.02f).Back(0.18f), tip: outwards(0.60f).Up(2.04f).Back(0.08f));
        Thorn(outwards(0.30f).Up(1.56f).Back(0.04f), tip: outwards(0.22f).Up(1.68f).Back(0.06f));

        Blossom(s, outwards(0.26f).Up(1.50f).Ahead(0.10f), blossoms, size: 0.9f);
        Blossom(s, outwards(0.70f).Up(1.90f).Back(0.06f), blossoms, size: 1.1f);

        void Branch((Vector3 at, float radius) root, (Vector3 at, float radius) bend, Vector3 tip) => s.Tube([root, bend, (tip, 0.01f)], sides: 7, steps: 3);
        void Thorn(Vector3 root, Vector3 tip) => s.Tube([(root, radius: 0.045f), (tip, 0.008f)], sides: 5);
    }

    /// <summary>A violet flower with five petals and a yellow heart that glows.</summary>
    private static void Blossom(Sculpt s, Vector3 position, Vector3 rotation, float size)
    {
        // The outline goes around in steps of 24 degrees. Every third point is a notch between two petals.
        Vector2[] flower = [.. Enumerable.Range(0, 15).Select(i => Compass.ClockDirection(i * 24) * (i % 3 == 0 ? 0.08f : 0.16f))
            .Select(p => new Vector2(p.X, p.Y))];
        s.Use("#D9AEFA").Plate(flower, halfThickness: 0.06f, position, rotation, ridgeEnd: new(0, 0.001f), isSharp: true, size: size)
            .Use(Paint.Light("#FFE45C", glow: 0.6f), outline: 0).Ball(position.Up(0.03f).Ahead(0.04f), radius: 0.05f * size, steps: 3);
    }

    /// <summary>A crooked branch that is thicker at the top.</summary>
    private static void Staff(Sculpt s) => s.Use(Bark).Tube([
        (Body.GripR.Down(0.40f), radius: 0.03f),
        (Body.GripR.Left(0.03f), 0.04f),
        (Body.GripR.Right(0.03f).Up(0.30f), 0.04f),
        (Body.GripR.Left(0.02f).Up(0.60f), 0.06f),
    ], steps: 3);

    /// <summary>Half of the snapping plant at the top of the staff: a green bowl, violet inside, with teeth.</summary>
    /// <param name="lean">Degrees by which the jaw leans forward; below 0, it leans back.</param>
    private static void Jaw(Sculpt s, float detail, float lean)
    {
        var jaw = new Sculpt(detail)
            .Use(Moss).Lathe([(radius: 0.02f, height: 0), (0.13f, 0.03f), (0.20f, 0.12f), (0.20f, 0.17f), (0.10f, 0.16f), (0, 0.15f)], sides: 12, steps: 1)
            .Use("#7A3EC0").Ball(Up(0.155f), width: 0.33f, height: 0.08f, depth: 0.33f, steps: 4)
            .Use(Cream);
        // The two jaws touch at one side of their rims. Teeth stand only on the other side.
        foreach (var tooth in Compass.Spokes(count: 10).Where(tooth => tooth.Direction.Z * MathF.Sign(lean) > 0.2f))
            jaw.Tube([(tooth.At(radius: 0.19f, height: 0.15f), radius: 0.03f), (tooth.At(radius: 0.17f, height: 0.25f), 0.006f)], sides: 5);
        s.AddCopy(jaw, Body.GripR.Up(0.66f), Compass.RotationMatrix(Turned(forward: lean)), Bone.Tool);
    }
}
