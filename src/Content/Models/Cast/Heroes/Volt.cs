namespace Content;

/// <summary>Volt, the quick fighter of lightning: dark spiky hair, a streaming yellow scarf, and two blades like bolts of lightning.</summary>
public static class VoltRecipe
{
    private const string Skin = "#E9AF84", Navy = "#34306E";

    private static readonly Paint Yellow = Paint.Fade(top: "#FFE04A", bottom: "#F9A825"), White = Paint.Fade(top: "#F7F2FF", bottom: "#B9AEE0"),
        Lightning = Paint.Light("#FFF27A", glow: 0.85f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: Navy, boots: "#F2ECFF", cuffs: Yellow)
            .Arms(sleeve: White, glove: Navy, cuff: Yellow);

        Jacket(s.On(Bone.Body));
        Scarf(s);

        s.Face(Skin, iris: "#F5B93A", brow: "#2A2359", tilt: 8);
        Fringe(s);
        HairSpikes(s);

        Blade(s.On(Bone.HandL), Body.GripL, side: 1);
        Blade(s.On(Bone.Tool), Body.GripR, side: -1);
        return s;
    }

    /// <summary>A white jacket with a navy belt, and a small bolt of lightning on the chest.</summary>
    private static void Jacket(Sculpt s) => s
        .Use(White).Ball(Up(0.60f), width: 0.49f, height: 0.50f, depth: 0.39f, box: 0.25f, taper: -0.08f)
        .Use(Navy).Ball(Up(0.46f), width: 0.51f, height: 0.10f, depth: 0.42f, box: 0.4f)
        .Use(Lightning).Plate(Parts.Bolt, halfThickness: 0.02f, Up(0.60f).Ahead(0.20f), Turned(back: 6));

    /// <summary>A roll around the neck, and two long ends that stream back.</summary>
    private static void Scarf(Sculpt s)
    {
        s.Use(Yellow).Lathe([(radius: 0.15f, height: 0.72f), (0.28f, 0.73f), (0.29f, 0.80f), (0.20f, 0.86f)]);

        // The left end is a little longer than the right one.
        s.On(Bone.Cape, Bend.Back(from: 0.30f, length: 0.35f)).Use(Paint.Fade(top: "#FFE65C", bottom: "#F7A21F"));
        s.ForEachSide(side => s.Cloth((across, along) =>
        {
            float middle = side * (0.12f + 0.34f * along), halfWidth = 0.10f + 0.08f * along;
            var wave = 0.05f * MathF.Sin(along * 6);
            var length = 0.80f + side * 0.10f;
            return new(middle + across * halfWidth, 0.80f - 0.42f * along + wave, -0.18f - length * along);
        }, halfThickness: 0.026f, columns: 4, rows: 10));
    }

    /// <summary>Six locks that fall to both sides of the forehead.</summary>
    private static void Fringe(Sculpt s) => s.Hair(Paint.Fade(top: "#4C3FAE", bottom: "#2E2870"))
        .Use(Paint.Grow(root: "#4A3DAA", tip: "#8577F2"))
        .Strand(from: Toward(left: 30, up: 62), to: Toward(right: 28, up: 16), width: 0.28f, flick: 0.16f)
        .Strand(from: Toward(left: 50, up: 58), to: Toward(left: 12, up: 12), width: 0.24f)
        .Strand(from: Toward(left: 56, up: 52), to: Toward(left: 52, up: 2), width: 0.22f, flick: 0.12f)
        .Strand(from: Toward(right: 20, up: 62), to: Toward(right: 64, up: 2), width: 0.26f, flick: 0.14f)
        .Strand(from: Toward(left: 70, up: 45), to: Toward(left: 86, down: 26), width: 0.18f)
        .Strand(from: Toward(right: 70, up: 45), to: Toward(right: 86, down: 26), width: 0.18f);

    /// <summary>Spikes in rows, swept back. Three of them are yellow, and a yellow streak runs through the fringe.</summary>
    private static void HairSpikes(Sculpt s)
    {
        Paint dark = Paint.Grow(root: "#43379E", tip: "#8A7BF5"), bright = Paint.Grow(root: "#F2A52A", tip: "#FFF27A");

        // Spikes in the neck, from the right around the back to the left.
        LowSpike(dark, yaw: -108);
        LowSpike(bright, yaw: -145);
        LowSpike(dark, yaw: 180);
        LowSpike(bright, yaw: 145);
        LowSpike(dark, yaw: 108);

        // Spikes above the ears, the same way around.
        HighSpike(dark, yaw: -85);
        HighSpike(dark, yaw: -128);
        HighSpike(bright, yaw: 180);
        HighSpike(dark, yaw: 128);
        HighSpike(dark, yaw: 85);

        // Spikes on the top of the head.
        s.Use(dark).HairSpike(Toward(right: 60, up: 56), length: 0.46f, width: 0.34f, fall: Right(0.6f).Up(0.25f).Back(0.75f))
            .HairSpike(Toward(left: 60, up: 56), length: 0.46f, width: 0.34f, fall: Left(0.6f).Up(0.25f).Back(0.75f))
            .HairSpike(Toward(left: 180, up: 62), length: 0.48f, width: 0.38f, fall: Up(0.3f).Back(0.9f))
            .Use(Lightning).Strand(from: Toward(right: 6, up: 66), to: Toward(right: 44, up: 12), width: 0.12f, flick: 0.22f)
            .Use(dark).HairSpike(Toward(up: 76), length: 0.46f, width: 0.34f, fall: Left(0.1f).Up(0.4f).Back(0.8f));

        // These spikes fall back, and to the side on which they grow.
        void LowSpike(Paint paint, float yaw) => s.Use(paint).HairSpike(Toward(left: yaw, down: 4), length: 0.40f, width: 0.34f,
            fall: Left(Compass.Direction(yaw).X * 0.75f).Down(0.2f).Back(0.8f));
        void HighSpike(Paint paint, float yaw) => s.Use(paint).HairSpike(Toward(left: yaw, up: 28), length: 0.46f, width: 0.36f,
            fall: Left(Compass.Direction(yaw).X * 0.8f).Up(0.1f).Back(0.8f));
    }

    /// <summary>A blade in the shape of a bolt of lightning, which lies flat and points ahead. With a side of -1, it is mirrored.</summary>
    private static void Blade(Sculpt s, Vector3 grip, float side)
    {
        s.Use(Navy).Tube([(grip.Back(0.14f), radius: 0.036f), (grip.Ahead(0.12f), 0.036f)])
            .Use(Paint.Metal("#FFD84A")).Ball(grip.Ahead(0.13f), width: 0.20f, height: 0.09f, depth: 0.09f, box: 0.4f);

        // The outline goes from the hand to the tip (y is 1.05) and back.
        Vector2[] outline = [new(-0.06f, 0), new(-0.19f, 0.38f), new(-0.03f, 0.33f), new(-0.14f, 0.70f), new(0.03f, 0.62f), new(0.08f, 1.05f),
            new(0.22f, 0.48f), new(0.07f, 0.52f), new(0.20f, 0.17f), new(0.07f, 0.21f), new(0.06f, 0)];
        s.Use(Lightning).Add(Solid.Plate(outline, halfThickness: 0.045f, ridgeStart: new(0, 0.05f), ridgeEnd: new(0.03f, 0.8f), isSharp: true),
            grip.Ahead(0.14f), size: new(side, 1, 1), Turned(forward: 90), flatShade: true);
    }
}
