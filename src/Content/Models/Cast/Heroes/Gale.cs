namespace Content;

/// <summary>Gale, the archer of wind: a bird's hood with a beak and two long tufts, a cape of feathers, and a wide bow with wings.</summary>
public static class GaleRecipe
{
    private const string Skin = "#F6C9A0", Brown = "#7A4A3A";

    private static readonly Paint White = Paint.Fade(top: "#FFFDF4", bottom: "#CFE9E2"), Mint = Paint.Fade(top: "#7CF0CF", bottom: "#25A08F"),
        Feather = Paint.Fade(top: "#FFFDF4", bottom: "#2FB39C"), Plumage = Paint.Grow(root: "#2FA693", tip: "#F2FFF8"), Gold = Paint.Metal("#FFD06A");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: "#2F8C86", boots: Brown, cuffs: White)
            .Arms(sleeve: White, glove: Brown, cuff: Mint);

        Tunic(s.On(Bone.Body));
        FeatherCape(s);

        s.Face(Skin, iris: "#2FAF98", brow: "#6B3A2C", tilt: -2, hasEars: false);
        Hair(s);
        BirdHood(s);
        HoodPlumage(s);
        s.BothSides(() => EarTuft(s));

        Bow(s.On(Bone.HandL));
        return s;
    }

    /// <summary>A white tunic, a short mint cape around the shoulders, and a belt with a golden buckle.</summary>
    private static void Tunic(Sculpt s) => s
        .Use(White).Lathe([(radius: 0.12f, height: 0.80f), (0.23f, 0.68f), (0.215f, 0.50f), (0.28f, 0.36f), (0.24f, 0.36f)])
        .Use(Mint).Lathe([(radius: 0.14f, height: 0.83f), (0.27f, 0.76f), (0.32f, 0.65f), (0.26f, 0.68f)])
        .Use(Brown).Lathe([(radius: 0.20f, height: 0.45f), (0.245f, 0.46f), (0.24f, 0.51f), (0.20f, 0.52f)], steps: 1)
        .Use(Gold).Ball(Up(0.48f).Ahead(0.235f), width: 0.10f, height: 0.10f, depth: 0.05f, steps: 4);

    /// <summary>Five long feathers that hang from the shoulders. The middle one is the longest and lies on top.</summary>
    private static void FeatherCape(Sculpt s)
    {
        s.On(Bone.Cape, Bend.Down(from: 0.75f, length: 0.5f)).Use(Feather);
        HangingFeather(place: -2, length: 0.46f);
        HangingFeather(place: 2, length: 0.46f);
        HangingFeather(place: -1, length: 0.56f);
        HangingFeather(place: 1, length: 0.56f);
        HangingFeather(place: 0, length: 0.62f);

        // The place of a feather counts from the middle to the left.
        void HangingFeather(int place, float length) => s.Cloth((across, down) =>
        {
            var middle = place * (0.06f + 0.12f * down);
            var outline = MathF.Sin(MathF.PI * (0.25f + 0.72f * down)); // 1 where the feather is widest, 0 at its tip
            var overlap = 0.03f * (2 - Math.Abs(place)); // inner feathers lie on the outer ones
            var bulge = 0.03f * (1 - across * across);
            return new(middle + across * 0.12f * outline, 0.80f - length * down, -0.16f - 0.30f * down - overlap - bulge);
        }, halfThickness: 0.02f, columns: 4, rows: 6);
    }

    /// <summary>Brown hair: two locks that cross over the forehead, and two at each side of the face.</summary>
    private static void Hair(Sculpt s) => s.Use(Paint.Grow(root: "#8A4A36", tip: "#B86E48"))
        .Strand(from: Toward(right: 20, up: 52), to: Toward(left: 22, up: 12), width: 0.24f)
        .Strand(from: Toward(left: 15, up: 52), to: Toward(right: 20, up: 10), width: 0.24f, flick: 0.12f)
        .Strand(from: Toward(left: 35, up: 48), to: Toward(left: 56, down: 8), width: 0.22f)
        .Strand(from: Toward(right: 35, up: 48), to: Toward(right: 56, down: 8), width: 0.22f)
        .Strand(from: Toward(left: 60, up: 30), to: Toward(left: 74, down: 44), width: 0.16f)
        .Strand(from: Toward(right: 60, up: 30), to: Toward(right: 74, down: 44), width: 0.16f);

    /// <summary>A ball of cloth around the back of the head, a white edge that frames the face, and an orange beak over the forehead.</summary>
    private static void BirdHood(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#5FDDBB", bottom: "#23988B")).Ball(Body.Head.Up(0.075f).Back(0.085f), width: 1.00f, height: 0.91f, depth: 0.90f, steps: 7);
        s.Use(White).Tube([
            (Body.Head.Right(0.40f).Down(0.24f).Ahead(0.10f), radius: 0.045f), // right cheek
            (Body.Head.Right(0.47f).Up(0.04f).Ahead(0.15f), 0.055f),
            (Body.Head.Right(0.34f).Up(0.32f).Ahead(0.19f), 0.06f),
            (Body.Head.Up(0.44f).Ahead(0.21f), 0.065f), // above the forehead
            (Body.Head.Left(0.34f).Up(0.32f).Ahead(0.19f), 0.06f),
            (Body.Head.Left(0.47f).Up(0.04f).Ahead(0.15f), 0.055f),
            (Body.Head.Left(0.40f).Down(0.24f).Ahead(0.10f), 0.045f), // left cheek
        ], steps: 3);
        s.Use(Paint.Fade(top: "#FF9F6A", bottom: "#E8663C"))
            .Ball(Body.Head.Up(0.38f).Ahead(0.33f), width: 0.20f, height: 0.28f, depth: 0.14f, Turned(forward: 150), taper: -0.55f);
    }

    /// <summary>Three rows of feathers on the back of the hood, which overlap like tiles.</summary>
    private static void HoodPlumage(Sculpt s)
    {
        s.Use(Plumage);
        Row(up: -6, 108, 144, 180, 216, 252);
        Row(up: 22, 117, 159, 201, 243);
        Row(up: 48, 126, 180, 234);

        // Each row goes from the left (90) around the back (180) to the right (270). Angles are in degrees.
        void Row(float up, params float[] directions)
        {
            foreach (var left in directions)
                s.Strand(from: Toward(left, up: up + 26), to: Toward(left, up: up - 20), width: 0.31f, lift: 1.09f);
        }
    }

    /// <summary>A long feather that stands out from the hood like an ear.</summary>
    private static void EarTuft(Sculpt s) => s.Use(Plumage)
        .HairSpike(root: Toward(left: 66, up: 46), length: 0.62f, width: 0.30f, fall: Left(0.55f).Up(0.35f).Back(0.55f));

    /// <summary>A golden bow in the left hand. It lies flat, so that its whole arc shows from above.</summary>
    private static void Bow(Sculpt s)
    {
        var grip = Body.GripL;
        s.Use(Brown).Ball(grip, width: 0.11f, height: 0.11f, depth: 0.26f);
        Half(ahead: 1);
        Half(ahead: -1);
        s.Use(Paint.Light("#D9FFF0"), outline: 0).Tube([
            (grip.Right(0.03f).Back(0.72f), radius: 0.012f),
            (grip.Right(0.10f), 0.012f), // the string is drawn a little
            (grip.Right(0.03f).Ahead(0.72f), 0.012f),
        ], steps: 1);

        // One end of the bow, with a small wing on it. It points ahead with 1, back with -1.
        void Half(float ahead)
        {
            s.Use(Gold).Tube([
                (grip.Ahead(ahead * 0.08f), radius: 0.05f),
                (grip.Left(0.10f).Ahead(ahead * 0.32f), 0.065f),
                (grip.Right(0.04f).Ahead(ahead * 0.62f), 0.05f),
                (grip.Left(0.02f).Ahead(ahead * 0.82f), 0.01f),
            ]);
            Vector2[] wing = [new(0, -0.02f), new(0.14f, 0.06f), new(0.26f, 0.26f), new(0.12f, 0.26f), new(0.14f, 0.42f), new(0.02f, 0.30f),
                new(-0.04f, 0.12f)];
            s.Use(Feather).Plate(wing, halfThickness: 0.022f, position: grip.Left(0.05f).Up(0.01f).Ahead(ahead * 0.26f), Turned(forward: ahead * 90));
        }
    }
}
