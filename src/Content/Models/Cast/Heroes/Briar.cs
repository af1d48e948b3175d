namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Poison: a druid with antlers of thorny vines in blossom, hair and cape of leaves, a staff that ends in a snapping plant.</summary>
    public static Sculpt Briar(float detail)
    {
        const string skin = "#EFBE94";
        Paint moss = Paint.Fade(top: "#B4E04A", bottom: "#5A9636"), leaf = Paint.Grow(root: "#2F7A3E", tip: "#C6EC52"),
            bark = Paint.Fade(top: "#A06A48", bottom: "#6B4030"),
            cream = "#FFF3D6", petal = Paint.Fade(top: "#E9C8FF", bottom: "#A862E6"), violet = "#7A3EC0", heart = Paint.Light("#FFE45C", glow: 0.6f);
        var s = new Sculpt(detail).HeroPivots().Legs(trousers: "#6B4A38", boots: "#5A3A30", cuffs: moss).Arms(sleeve: cream, glove: skin, cuff: moss);

        s.On(Bone.Body).Use(bark).Lathe([(radius: 0.12f, height: 0.80f), (0.23f, 0.68f), (0.21f, 0.52f), (0.30f, 0.34f), (0.24f, 0.35f)]);
        s.Use(moss).Lathe([(radius: 0.19f, height: 0.47f), (0.24f, 0.48f), (0.235f, 0.53f), (0.19f, 0.54f)], steps: 1);
        // A collar of petals.
        s.Use(petal);
        Vector2[] leaflet = [new(-0.05f, 0.08f), new(-0.10f, -0.04f), new(0, -0.15f), new(0.10f, -0.04f), new(0.05f, 0.08f)];
        foreach (var spoke in Compass.Spokes(count: 8)) s.Plate(leaflet, halfThickness: 0.03f, position: spoke.At(radius: 0.25f, height: 0.76f),
            Turned(back: 52, left: spoke.Yaw));

        // The cape: five large leaves.
        s.On(Bone.Cape, p => (0.75f - p.Y) / 0.5f).Use(Paint.Fade(top: "#C8EE55", bottom: "#3F8A3C"));
        foreach (var (x, length) in new[] { (-1.5f, 0.50f), (1.5f, 0.50f), (-0.5f, 0.62f), (0.5f, 0.62f), (0f, 0.44f) })
            s.Cloth((u, v) => new(x * (0.08f + 0.16f * v) + u * 0.17f * MathF.Sin(MathF.PI * MathF.Pow(0.08f + 0.92f * v, 0.7f)), 0.80f - length * v,
                -0.16f - 0.34f * v - (x == 0 ? 0.07f : 0.02f) - 0.05f * (1 - MathF.Abs(u))), halfThickness: 0.02f, columns: 4, rows: 5);

        s.Face(skin, iris: "#7FB82A", brow: "#3F5A2A", tilt: -6).ClosedEyes(skin);
        s.Hair(Paint.Fade(top: "#5FB046", bottom: "#2A6236"), steps: 5).Use(leaf);
        s.Strand(from: Toward(right: 6, up: 62), to: Toward(left: 28, up: 12), width: 0.30f, flick: 0.12f)
            .Strand(from: Toward(left: 6, up: 62), to: Toward(right: 30, up: 12), width: 0.30f, flick: 0.12f)
            .Strand(from: Toward(left: 40, up: 56), to: Toward(left: 62, down: 6), width: 0.28f, flick: 0.14f)
            .Strand(from: Toward(right: 40, up: 56), to: Toward(right: 62, down: 6), width: 0.28f, flick: 0.14f);
        foreach (var (pitch, count, firstYaw) in new[] { (-4f, 5, 104f), (24f, 4, 112f), (50f, 3, 124f), (72f, 2, 150f) })
            for (var yaw = firstYaw; yaw < 361 - firstYaw; yaw += (360 - 2 * firstYaw) / (count - 1))
                s.Strand(from: Toward(left: yaw, up: pitch + 28), to: Toward(left: yaw, up: pitch - 24), width: 0.34f, flick: 0.22f, lift: 1.04f);

        // Deer's ears; antlers of vine with thorns and blossoms.
        Vector2[] flower = [.. Enumerable.Range(0, 15).Select(i => Compass.ClockDirection(i * 24) * (i % 3 == 0 ? 0.08f : 0.16f))
            .Select(p => new Vector2(p.X, p.Y))];
        s.ForEachSide(side =>
        {
            s.Use(skin).Plate([new(0, -0.07f), new(0.16f, -0.11f), new(0.34f, 0), new(0.16f, 0.10f), new(0, 0.06f)], halfThickness: 0.045f,
                Left(side * 0.42f).Up(1.14f).Back(0.02f), Turned(left: side > 0 ? -15 : 195, leanRight: side * 8));
            Vector3 At(float x, float y, float z) => new(side * x, y, z);
            s.Use(Paint.Grow(root: "#6B4030", tip: "#9CD03E")).Tube([
                (At(0.18f, 1.42f, -0.02f), radius: 0.095f),
                (At(0.44f, 1.66f, -0.06f), 0.085f),
                (At(0.68f, 1.88f, -0.16f), 0.07f),
                (At(0.62f, 2.24f, -0.20f), 0.01f),
            ], steps: 3);
            s.Tube([
                (At(0.44f, 1.66f, -0.06f), radius: 0.07f),
                (At(0.66f, 1.68f, 0.04f), 0.055f),
                (At(0.82f, 1.86f, 0.08f), 0.01f),
            ], sides: 7, steps: 3)
                .Tube([
                    (At(0.68f, 1.88f, -0.16f), radius: 0.06f),
                    (At(0.88f, 1.96f, -0.18f), 0.05f),
                    (At(1.00f, 2.16f, -0.20f), 0.01f),
                ], sides: 7, steps: 3)
                .Tube([
                    (At(0.48f, 1.72f, -0.06f), radius: 0.06f),
                    (At(0.36f, 1.92f, -0.04f), 0.045f),
                    (At(0.42f, 2.10f, -0.06f), 0.01f),
                ], sides: 7, steps: 3);
            s.Use(cream);
            foreach (var (from, to) in new[]
            {
                (At(0.32f, 1.55f, 0), At(0.36f, 1.48f, 0.12f)),
                (At(0.56f, 1.76f, -0.08f), At(0.62f, 1.66f, -0.16f)),
                (At(0.70f, 2.02f, -0.18f), At(0.60f, 2.04f, -0.08f)),
                (At(0.30f, 1.56f, -0.04f), At(0.22f, 1.68f, -0.06f)),
            })
                s.Tube([(from, radius: 0.045f), (to, 0.008f)], sides: 5);
            foreach (var (position, size) in new[] { (At(0.26f, 1.50f, 0.10f), 0.9f), (At(0.70f, 1.90f, -0.06f), 1.1f) })
                s.Use("#D9AEFA").Plate(flower, halfThickness: 0.06f, position, Turned(back: 30, left: side * 10), ridgeEnd: new(0, 0.001f), isSharp: true,
                    size: size)
                    .Use(heart, outline: 0).Ball(position.Up(0.03f).Ahead(0.04f), radius: 0.05f * size, steps: 3);
        });

        // The staff: two jaws with teeth, violet inside.
        Vector3 grip = Body.GripR, up = Up(1);
        s.On(Bone.Tool).Use(bark).Tube([
            (grip - up * 0.40f, radius: 0.03f),
            (grip.Left(0.03f), 0.04f),
            (grip.Right(0.03f).Up(0.30f), 0.04f),
            (grip.Left(0.02f).Up(0.60f), 0.06f),
        ], steps: 3);
        foreach (var jawAngle in new[] { -48f, 48f })
        {
            var jaw = new Sculpt(detail)
                .Use(moss).Lathe([(radius: 0.02f, height: 0), (0.13f, 0.03f), (0.20f, 0.12f), (0.20f, 0.17f), (0.10f, 0.16f), (0, 0.15f)], sides: 12, steps: 1)
                .Use(violet).Ball(Up(0.155f), width: 0.33f, height: 0.08f, depth: 0.33f, steps: 4)
                .Use(cream);
            // Teeth only on the side where the jaws open.
            foreach (var tooth in Compass.Spokes(count: 10).Where(t => t.Direction.Z * jawAngle > 10))
                jaw.Tube([
                    (tooth.At(radius: 0.19f, height: 0.15f), radius: 0.03f),
                    (tooth.At(radius: 0.17f, height: 0.25f), 0.006f),
                ], sides: 5);
            s.AddCopy(jaw, grip + new Vector3(0, 0.66f, 0), Compass.RotationMatrix(new(jawAngle, 0, 0)), Bone.Tool);
        }
        return s;
    }
}
