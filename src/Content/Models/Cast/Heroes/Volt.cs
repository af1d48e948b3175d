namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Lightning: a quick fighter with dark spiky hair, a streaming yellow scarf and two blades like bolts of lightning.</summary>
    public static Sculpt Volt(float detail)
    {
        Paint yellow = Paint.Fade("#FFE04A", "#F9A825"), white = Paint.Fade("#F7F2FF", "#B9AEE0"), navy = "#34306E", gold = Paint.Metal("#FFD84A"),
            bolt = Paint.Light("#FFF27A", 0.85f);
        var s = new Sculpt(detail).HeroPivots().Legs(navy, "#F2ECFF", yellow).Arms(white, navy, yellow);

        s.On(Bone.Body).Use(white).Ball(new(0, 0.60f, 0), new(0.245f, 0.25f, 0.195f), box: 0.25f, taper: -0.08f);
        s.Use(navy).Ball(new(0, 0.46f, 0), new(0.255f, 0.05f, 0.21f), box: 0.4f);
        s.Use(bolt).Plate(Parts.Bolt, 0.02f, new(0, 0.60f, 0.20f), new(-6, 0, 0));
        s.Use(yellow).Lathe([new(0.15f, 0.72f), new(0.28f, 0.73f), new(0.29f, 0.80f), new(0.20f, 0.86f)]);
        s.On(Bone.Cape, p => (-p.Z - 0.30f) / 0.35f).Use(Paint.Fade("#FFE65C", "#F7A21F"));
        s.ForEachSide(side => s.Cloth((u, v) => new(side * (0.12f + 0.34f * v) + u * (0.10f + 0.08f * v), 0.80f - 0.42f * v + 0.05f * MathF.Sin(v * 6),
            -0.18f - (0.80f + side * 0.10f) * v), 0.026f, 4, 10));

        s.Face("#E9AF84", "#F5B93A", "#2A2359", tilt: 8).ClosedEyes("#E9AF84");
        s.Hair(Paint.Fade("#4C3FAE", "#2E2870")).Use(Paint.Grow("#4A3DAA", "#8577F2"));
        s.Strand(30, 62, -28, 16, 0.14f, 0.16f).Strand(50, 58, 12, 12, 0.12f, 0.10f).Strand(56, 52, 52, 2, 0.11f, 0.12f)
            .Strand(-20, 62, -64, 2, 0.13f, 0.14f).Strand(70, 45, 86, -26, 0.09f).Strand(-70, 45, -86, -26, 0.09f);
        // Spikes of hair, swept back in rows; some have bright tips.
        Paint dark = Paint.Grow("#43379E", "#8A7BF5"), bright = Paint.Grow("#F2A52A", "#FFF27A");
        foreach (var (yaw, i) in new[] { -108, -145, 180, 145, 108 }.Select((yaw, i) => (yaw, i)))
            s.Use(i % 2 == 1 ? bright : dark).HairSpike(yaw, -4, 0.40f, 0.17f, new(Compass.Direction(yaw).X * 0.75f, -0.2f, -0.8f));
        foreach (var (yaw, i) in new[] { -85, -128, 180, 128, 85 }.Select((yaw, i) => (yaw, i)))
            s.Use(i == 2 ? bright : dark).HairSpike(yaw, 28, 0.46f, 0.18f, new(Compass.Direction(yaw).X * 0.8f, 0.1f, -0.8f));
        s.Use(dark).HairSpike(-60, 56, 0.46f, 0.17f, new(-0.6f, 0.25f, -0.75f)).HairSpike(60, 56, 0.46f, 0.17f, new(0.6f, 0.25f, -0.75f))
            .HairSpike(180, 62, 0.48f, 0.19f, new(0, 0.3f, -0.9f));
        s.Use(bolt).Strand(-6, 66, -44, 12, 0.06f, 0.22f).Use(dark).HairSpike(0, 76, 0.46f, 0.17f, new(0.1f, 0.4f, -0.8f));

        Vector2[] blade = [new(-0.06f, 0), new(-0.19f, 0.38f), new(-0.03f, 0.33f), new(-0.14f, 0.70f), new(0.03f, 0.62f), new(0.08f, 1.05f),
            new(0.22f, 0.48f), new(0.07f, 0.52f), new(0.20f, 0.17f), new(0.07f, 0.21f), new(0.06f, 0)];
        s.ForEachSide(side =>
        {
            var grip = side > 0 ? Body.GripL : Body.GripR;
            s.On(side > 0 ? Bone.HandL : Bone.Tool)
                .Use(navy).Tube([grip - Vector3.UnitZ * 0.14f, grip + Vector3.UnitZ * 0.12f], [0.036f, 0.036f]);
            s.Use(gold).Ball(grip + new Vector3(0, 0, 0.13f), new(0.10f, 0.045f, 0.045f), box: 0.4f);
            s.Use(bolt).Add(Solid.Plate(blade, 0.045f, new(0, 0.05f), new(0.03f, 0.8f), isSharp: true), grip + new Vector3(0, 0, 0.14f), new(side, 1, 1),
                new(90, 0, 0), flatShade: true);
        });
        return s;
    }
}
