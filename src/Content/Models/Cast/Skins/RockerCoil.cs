namespace Content;

/// <summary>Coil on stage: one tall crest of blond and pink hair, headphones, a black jacket and a loudspeaker on the back.</summary>
public static class RockerCoilRecipe
{
    private const string Skin = "#DDA077";

    private static readonly Paint Black = Paint.Fade(top: "#4A4470", bottom: "#28234C"), Steel = Paint.Metal("#B9B4DC"), Gold = Paint.Metal("#FFD84A"),
        Lightning = Paint.Light("#FFF27A", glow: 0.85f), Blond = Paint.Grow(root: "#C97A2A", tip: "#FFE9A0"),
        Pink = Paint.Grow(root: "#E8408A", tip: "#FFB0D8");

    private static readonly Vector3 Loudspeaker = Up(0.66f).Back(0.38f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: "#4A3DAA", boots: Black, cuffs: Steel)
            .Arms(sleeve: Skin, glove: Black, cuff: Steel)
            .CopyParts(CoilRecipe.Build(detail), Bone.Tool); // the rod

        s.On(Bone.Body);
        OpenJacket(s);
        BeltAndSign(s);
        s.BothSides(() => SpikedShoulder(s.On(Bone.ArmL)));

        s.On(Inventor.Generator, pivot: Up(0.60f).Back(0.28f)); // here it is a loudspeaker
        LoudspeakerBox(s);
        Cone(s, Loudspeaker.Down(0.11f), size: 1);
        Cone(s, Loudspeaker.Up(0.16f), size: 0.62f);

        s.Face(Skin, iris: "#F5B93A", brow: "#A8683A", tilt: 0).LaughingMouth(size: 0.8f);
        Stubble(s);
        Crest(s);
        HeadphoneBand(s);
        Headphone(s, outwards: Left, sign: Turned(left: 90));
        Headphone(s, outwards: Right, sign: Turned(right: 90));
        return s;
    }

    /// <summary>A black jacket without sleeves, with a raised collar, open over a white shirt.</summary>
    private static void OpenJacket(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#F7F2FF", bottom: "#B9AEE0")).Ball(Up(0.60f).Ahead(0.01f), width: 0.46f, height: 0.50f, depth: 0.38f, box: 0.25f);

        // The jacket goes around the body from one edge to the other ("around", from -1 to 1), and from its collar (down: 0) to the belt (1).
        s.Use(Black).Cloth((around, down) =>
        {
            var (sin, cos) = MathF.SinCos(MathF.PI + around * 2.55f);
            var waist = 0.10f * MathF.Sin(down * 2.4f); // the jacket is narrowest above the belt
            var radius = 0.30f - waist + 0.06f * down;
            return new(sin * radius, 0.92f - 0.46f * down, cos * radius * 0.9f);
        }, halfThickness: 0.035f, columns: 16, rows: 6);
    }

    /// <summary>A golden belt, and a bolt of lightning on the shirt.</summary>
    private static void BeltAndSign(Sculpt s) => s
        .Use(Gold).Ball(Up(0.45f).Ahead(0.01f), width: 0.50f, height: 0.09f, depth: 0.43f, box: 0.4f)
        .Use(Lightning).Plate(Parts.Bolt, halfThickness: 0.03f, Up(0.62f).Ahead(0.195f), Turned(back: 6));

    /// <summary>Three steel spikes on a black shoulder.</summary>
    private static void SpikedShoulder(Sculpt s)
    {
        s.Use(Black).Ball(Left(0.26f).Up(0.74f), width: 0.24f, height: 0.18f, depth: 0.28f, Turned(leanLeft: 28), steps: 4);
        s.Use(Steel)
            .Tube([(Left(0.28f).Up(0.80f), radius: 0.05f), (Left(0.36f).Up(0.94f), 0.006f)], sides: 6)
            .Tube([(Left(0.26f).Up(0.79f).Ahead(0.08f), radius: 0.045f), (Left(0.32f).Up(0.92f).Ahead(0.13f), 0.006f)], sides: 6)
            .Tube([(Left(0.26f).Up(0.79f).Back(0.08f), radius: 0.045f), (Left(0.32f).Up(0.92f).Back(0.13f), 0.006f)], sides: 6);
    }

    private static void LoudspeakerBox(Sculpt s) => s.Use(Paint.Fade(top: "#8577F2", bottom: "#4A3DAA"))
        .Ball(Loudspeaker, width: 0.60f, height: 0.68f, depth: 0.30f, box: 0.7f, steps: 6);

    /// <summary>A round cone in a steel ring, on the back of the loudspeaker. Its middle glows.</summary>
    private static void Cone(Sculpt s, Vector3 position, float size) => s
        .Use(Steel).Lathe([(radius: 0.13f, height: -0.02f), (0.19f, 0), (0.18f, 0.045f), (0.13f, 0.035f)], position.Back(0.145f), Turned(back: 90), steps: 1,
            size: new(size))
        .Use(Black).Ball(position.Back(0.15f), width: 0.29f * size, height: 0.29f * size, depth: 0.04f, steps: 4)
        .Use(Lightning).Ball(position.Back(0.165f), width: 0.13f * size, height: 0.13f * size, depth: 0.06f, steps: 3);

    /// <summary>The sides of the head are shaved.</summary>
    private static void Stubble(Sculpt s) => s.Use(Paint.Fade(top: "#B07A3A", bottom: "#7A4A30"))
        .Ball(Body.Head.Up(0.055f).Back(0.06f), width: 0.896f, height: 0.81f, depth: 0.82f, steps: 7);

    /// <summary>A crest of seven spikes from the forehead over the top of the head to the neck, and a strand that falls over the forehead.</summary>
    private static void Crest(Sculpt s)
    {
        Spike(0, Blond, Toward(up: 46), length: 0.44f);
        Spike(1, Pink, Toward(up: 68), length: 0.56f);
        Spike(2, Blond, Toward(left: 180, up: 86), length: 0.62f);
        Spike(3, Pink, Toward(left: 180, up: 62), length: 0.62f);
        Spike(4, Blond, Toward(left: 180, up: 38), length: 0.56f);
        Spike(5, Pink, Toward(left: 180, up: 12), length: 0.48f);
        Spike(6, Blond, Toward(left: 180, down: 14), length: 0.38f);
        s.Use(Blond).Strand(from: Toward(left: 16, up: 54), to: Toward(right: 18, up: 18), width: 0.22f, flick: 0.20f);

        // The spikes bend to the right and to the left by turns, and further back and down towards the neck.
        void Spike(int index, Paint paint, Bearing root, float length)
        {
            var aside = index % 2 == 0 ? Right(0.375f) : Left(0.375f);
            s.Use(paint).HairSpike(root, length, width: 0.38f, fall: aside.Up(0.36f - 0.09f * index).Back(0.35f + 0.05f * index), thickness: 0.8f);
        }
    }

    private static void HeadphoneBand(Sculpt s) => s.Use(Black).Tube([
        (Body.Head.Right(0.47f).Up(0.04f), radius: 0.035f),
        (Body.Head.Right(0.42f).Up(0.36f).Ahead(0.02f), 0.045f),
        (Body.Head.Up(0.52f).Ahead(0.04f), 0.045f),
        (Body.Head.Left(0.42f).Up(0.36f).Ahead(0.02f), 0.045f),
        (Body.Head.Left(0.47f).Up(0.04f), 0.035f),
    ], steps: 3);

    /// <summary>A golden shell with a black pad, and a bolt of lightning that faces outwards.</summary>
    private static void Headphone(Sculpt s, Func<float, Vector3> outwards, Vector3 sign) => s
        .Use(Gold).Ball(outwards(0.48f).Up(1.08f), width: 0.18f, height: 0.34f, depth: 0.34f, box: 0.1f)
        .Use(Black).Ball(outwards(0.545f).Up(1.08f), width: 0.10f, height: 0.26f, depth: 0.26f)
        .Use(Lightning).Plate(Parts.Bolt, halfThickness: 0.03f, outwards(0.585f).Up(1.08f), sign, size: 0.8f);
}
