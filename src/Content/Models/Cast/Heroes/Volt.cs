namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Lightning: a quick fighter with dark spiky hair, a streaming yellow scarf and two blades like bolts of lightning.</summary>
    public static Sculpt Volt(float detail)
    {
        Paint yellow = Paint.Fade(top: "#FFE04A", bottom: "#F9A825"), white = Paint.Fade(top: "#F7F2FF", bottom: "#B9AEE0"), navy = "#34306E",
            gold = Paint.Metal("#FFD84A"),
            bolt = Paint.Light("#FFF27A", glow: 0.85f);
        var s = new Sculpt(detail).HeroPivots().Legs(trousers: navy, boots: "#F2ECFF", cuffs: yellow).Arms(sleeve: white, glove: navy, cuff: yellow);

        s.On(Bone.Body).Use(white).Ball(Up(0.60f), width: 0.49f, height: 0.50f, depth: 0.39f, box: 0.25f, taper: -0.08f);
        s.Use(navy).Ball(Up(0.46f), width: 0.51f, height: 0.10f, depth: 0.42f, box: 0.4f);
        s.Use(bolt).Plate(Parts.Bolt, halfThickness: 0.02f, Up(0.60f).Ahead(0.20f), Turned(back: 6));
        s.Use(yellow).Lathe([(radius: 0.15f, height: 0.72f), (0.28f, 0.73f), (0.29f, 0.80f), (0.20f, 0.86f)]);
        s.On(Bone.Cape, p => (-p.Z - 0.30f) / 0.35f).Use(Paint.Fade(top: "#FFE65C", bottom: "#F7A21F"));
        s.ForEachSide(side => s.Cloth((u, v) =>
            new(side * (0.12f + 0.34f * v) + u * (0.10f + 0.08f * v), 0.80f - 0.42f * v + 0.05f * MathF.Sin(v * 6), -0.18f - (0.80f + side * 0.10f) * v),
            halfThickness: 0.026f, columns: 4, rows: 10));

        s.Face("#E9AF84", iris: "#F5B93A", brow: "#2A2359", tilt: 8).ClosedEyes("#E9AF84");
        s.Hair(Paint.Fade(top: "#4C3FAE", bottom: "#2E2870")).Use(Paint.Grow(root: "#4A3DAA", tip: "#8577F2"));
        s.Strand(from: Toward(left: 30, up: 62), to: Toward(right: 28, up: 16), width: 0.28f, flick: 0.16f)
            .Strand(from: Toward(left: 50, up: 58), to: Toward(left: 12, up: 12), width: 0.24f, flick: 0.10f)
            .Strand(from: Toward(left: 56, up: 52), to: Toward(left: 52, up: 2), width: 0.22f, flick: 0.12f)
            .Strand(from: Toward(right: 20, up: 62), to: Toward(right: 64, up: 2), width: 0.26f, flick: 0.14f)
            .Strand(from: Toward(left: 70, up: 45), to: Toward(left: 86, down: 26), width: 0.18f)
            .Strand(from: Toward(right: 70, up: 45), to: Toward(right: 86, down: 26), width: 0.18f);
        // Spikes of hair, swept back in rows; some have bright tips.
        Paint dark = Paint.Grow(root: "#43379E", tip: "#8A7BF5"), bright = Paint.Grow(root: "#F2A52A", tip: "#FFF27A");
        foreach (var (yaw, i) in new[] { -108, -145, 180, 145, 108 }.Select((yaw, i) => (yaw, i)))
            s.Use(i % 2 == 1 ? bright : dark).HairSpike(Toward(left: yaw, down: 4), length: 0.40f, width: 0.34f,
                fall: Left(Compass.Direction(yaw).X * 0.75f).Down(0.2f).Back(0.8f));
        foreach (var (yaw, i) in new[] { -85, -128, 180, 128, 85 }.Select((yaw, i) => (yaw, i)))
            s.Use(i == 2 ? bright : dark).HairSpike(Toward(left: yaw, up: 28), length: 0.46f, width: 0.36f,
                fall: Left(Compass.Direction(yaw).X * 0.8f).Up(0.1f).Back(0.8f));
        s.Use(dark).HairSpike(Toward(right: 60, up: 56), length: 0.46f, width: 0.34f, fall: Right(0.6f).Up(0.25f).Back(0.75f))
            .HairSpike(Toward(left: 60, up: 56), length: 0.46f, width: 0.34f, fall: Left(0.6f).Up(0.25f).Back(0.75f))
            .HairSpike(Toward(left: 180, up: 62), length: 0.48f, width: 0.38f, fall: Up(0.3f).Back(0.9f));
        s.Use(bolt).Strand(from: Toward(right: 6, up: 66), to: Toward(right: 44, up: 12), width: 0.12f, flick: 0.22f)
            .Use(dark).HairSpike(Toward(up: 76), length: 0.46f, width: 0.34f, fall: Left(0.1f).Up(0.4f).Back(0.8f));

        Vector2[] blade = [new(-0.06f, 0), new(-0.19f, 0.38f), new(-0.03f, 0.33f), new(-0.14f, 0.70f), new(0.03f, 0.62f), new(0.08f, 1.05f),
            new(0.22f, 0.48f), new(0.07f, 0.52f), new(0.20f, 0.17f), new(0.07f, 0.21f), new(0.06f, 0)];
        s.ForEachSide(side =>
        {
            var grip = side > 0 ? Body.GripL : Body.GripR;
            s.On(side > 0 ? Bone.HandL : Bone.Tool).Use(navy).Tube([(grip - Vector3.UnitZ * 0.14f, radius: 0.036f), (grip + Vector3.UnitZ * 0.12f, 0.036f)]);
            s.Use(gold).Ball(grip.Ahead(0.13f), width: 0.20f, height: 0.09f, depth: 0.09f, box: 0.4f);
            s.Use(bolt).Add(Solid.Plate(blade, 0.045f, new(0, 0.05f), new(0.03f, 0.8f), isSharp: true), grip.Ahead(0.14f), size: new(side, 1, 1),
                Turned(forward: 90), flatShade: true);
        });
        return s;
    }
}
