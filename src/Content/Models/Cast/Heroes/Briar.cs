namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Poison: a druid with antlers of thorny vines in blossom, hair and cape of leaves, a staff that ends in a snapping plant.</summary>
    public static Sculpt Briar(float detail)
    {
        const string skin = "#EFBE94";
        Paint moss = Paint.Fade("#B4E04A", "#5A9636"), leaf = Paint.Grow("#2F7A3E", "#C6EC52"), bark = Paint.Fade("#A06A48", "#6B4030"),
            cream = "#FFF3D6", petal = Paint.Fade("#E9C8FF", "#A862E6"), violet = "#7A3EC0", heart = Paint.Light("#FFE45C", 0.6f);
        var s = new Sculpt(detail).HeroPivots().Legs("#6B4A38", "#5A3A30", moss).Arms(cream, skin, moss);

        s.On(Bone.Body).Use(bark).Lathe([new(0.12f, 0.80f), new(0.23f, 0.68f), new(0.21f, 0.52f), new(0.30f, 0.34f), new(0.24f, 0.35f)]);
        s.Use(moss).Lathe([new(0.19f, 0.47f), new(0.24f, 0.48f), new(0.235f, 0.53f), new(0.19f, 0.54f)], steps: 1);
        // A collar of petals.
        s.Use(petal);
        Vector2[] leaflet = [new(-0.05f, 0.08f), new(-0.10f, -0.04f), new(0, -0.15f), new(0.10f, -0.04f), new(0.05f, 0.08f)];
        foreach (var spoke in Compass.Spokes(8)) s.Plate(leaflet, 0.03f, spoke.At(0.25f, 0.76f), new(-52, spoke.Yaw, 0));

        // The cape: five large leaves.
        s.On(Bone.Cape, p => (0.75f - p.Y) / 0.5f).Use(Paint.Fade("#C8EE55", "#3F8A3C"));
        foreach (var (x, length) in new[] { (-1.5f, 0.50f), (1.5f, 0.50f), (-0.5f, 0.62f), (0.5f, 0.62f), (0f, 0.44f) })
            s.Cloth((u, v) => new(x * (0.08f + 0.16f * v) + u * 0.17f * MathF.Sin(MathF.PI * MathF.Pow(0.08f + 0.92f * v, 0.7f)), 0.80f - length * v,
                -0.16f - 0.34f * v - (x == 0 ? 0.07f : 0.02f) - 0.05f * (1 - MathF.Abs(u))), 0.02f, 4, 5);

        s.Face(skin, "#7FB82A", "#3F5A2A", tilt: -6).ClosedEyes(skin);
        s.Hair(Paint.Fade("#5FB046", "#2A6236"), steps: 5).Use(leaf);
        s.Strand(-6, 62, 28, 12, 0.15f, 0.12f).Strand(6, 62, -30, 12, 0.15f, 0.12f).Strand(40, 56, 62, -6, 0.14f, 0.14f)
            .Strand(-40, 56, -62, -6, 0.14f, 0.14f);
        foreach (var (pitch, count, firstYaw) in new[] { (-4f, 5, 104f), (24f, 4, 112f), (50f, 3, 124f), (72f, 2, 150f) })
            for (var yaw = firstYaw; yaw < 361 - firstYaw; yaw += (360 - 2 * firstYaw) / (count - 1))
                s.Strand(yaw, pitch + 28, yaw, pitch - 24, 0.17f, 0.22f, 1.04f);

        // Deer's ears; antlers of vine with thorns and blossoms.
        Vector2[] flower = [.. Enumerable.Range(0, 15).Select(i => Compass.ClockDirection(i * 24) * (i % 3 == 0 ? 0.08f : 0.16f))
            .Select(p => new Vector2(p.X, p.Y))];
        s.ForEachSide(side =>
        {
            s.Use(skin).Plate([new(0, -0.07f), new(0.16f, -0.11f), new(0.34f, 0), new(0.16f, 0.10f), new(0, 0.06f)], 0.045f,
                new(side * 0.42f, 1.14f, -0.02f), new(0, side > 0 ? -15 : 195, side * 8));
            Vector3 At(float x, float y, float z) => new(side * x, y, z);
            s.Use(Paint.Grow("#6B4030", "#9CD03E"))
                .Tube([At(0.18f, 1.42f, -0.02f), At(0.44f, 1.66f, -0.06f), At(0.68f, 1.88f, -0.16f), At(0.62f, 2.24f, -0.20f)],
                    [0.095f, 0.085f, 0.07f, 0.01f], steps: 3);
            s.Tube([At(0.44f, 1.66f, -0.06f), At(0.66f, 1.68f, 0.04f), At(0.82f, 1.86f, 0.08f)], [0.07f, 0.055f, 0.01f], sides: 7, steps: 3)
                .Tube([At(0.68f, 1.88f, -0.16f), At(0.88f, 1.96f, -0.18f), At(1.00f, 2.16f, -0.20f)], [0.06f, 0.05f, 0.01f], sides: 7, steps: 3)
                .Tube([At(0.48f, 1.72f, -0.06f), At(0.36f, 1.92f, -0.04f), At(0.42f, 2.10f, -0.06f)], [0.06f, 0.045f, 0.01f], sides: 7, steps: 3);
            s.Use(cream);
            foreach (var (from, to) in new[]
            {
                (At(0.32f, 1.55f, 0), At(0.36f, 1.48f, 0.12f)),
                (At(0.56f, 1.76f, -0.08f), At(0.62f, 1.66f, -0.16f)),
                (At(0.70f, 2.02f, -0.18f), At(0.60f, 2.04f, -0.08f)),
                (At(0.30f, 1.56f, -0.04f), At(0.22f, 1.68f, -0.06f)),
            })
                s.Tube([from, to], [0.045f, 0.008f], sides: 5);
            foreach (var (position, size) in new[] { (At(0.26f, 1.50f, 0.10f), 0.9f), (At(0.70f, 1.90f, -0.06f), 1.1f) })
                s.Use("#D9AEFA").Plate(flower, 0.06f, position, new(-30, side * 10, 0), ridgeEnd: new(0, 0.001f), isSharp: true, size: size)
                    .Line(0).Use(heart).Ball(position + new Vector3(0, 0.03f, 0.04f), new(0.05f * size), steps: 3).Line(1);
        });

        // The staff: two jaws with teeth, violet inside.
        Vector3 grip = Body.GripR, up = Vector3.UnitY;
        s.On(Bone.Tool)
            .Use(bark).Tube([grip - up * 0.40f, grip + new Vector3(0.03f, 0, 0), grip + new Vector3(-0.03f, 0.30f, 0),
                grip + new Vector3(0.02f, 0.60f, 0)], [0.03f, 0.04f, 0.04f, 0.06f], steps: 3);
        foreach (var jawAngle in new[] { -48f, 48f })
        {
            var jaw = new Sculpt(detail)
                .Use(moss).Lathe([new(0.02f, 0), new(0.13f, 0.03f), new(0.20f, 0.12f), new(0.20f, 0.17f), new(0.10f, 0.16f), new(0, 0.15f)],
                    sides: 12, steps: 1).Use(violet).Ball(new(0, 0.155f, 0), new(0.165f, 0.04f, 0.165f), steps: 4).Use(cream);
            // Teeth only on the side where the jaws open.
            foreach (var tooth in Compass.Spokes(10).Where(t => t.Direction.Z * jawAngle > 10))
                jaw.Tube([tooth.At(0.19f, 0.15f), tooth.At(0.17f, 0.25f)], [0.03f, 0.006f], sides: 5);
            s.AddCopy(jaw, grip + new Vector3(0, 0.66f, 0), Compass.RotationMatrix(new(jawAngle, 0, 0)), Bone.Tool);
        }
        return s;
    }
}
