using static Content.MonsterParts;

namespace Content;

/// <summary>Drake, the crowned dragon: a head as big as its belly, great curved horns, and wide wings. It is about 3 units high.</summary>
public static class DrakeRecipe
{
    private static readonly Paint Skin = Paint.Fade(top: "#E23D5A", bottom: "#8A1E4C"), PaleSkin = Paint.Fade(top: "#FFD9A0", bottom: "#F09A68"),
        Ivory = Paint.Fade(top: "#FFF3DC", bottom: "#C98F6A"), Orange = Paint.Fade(top: "#FFB84A", bottom: "#D9482F"),
        Web = Paint.Fade(top: "#FF9A4A", bottom: "#C92F55");

    /// <summary>Face, horns and crown move with the head.</summary>
    private static readonly Oval Head = new(Up(2.02f).Ahead(0.50f), width: 1.24f, height: 1.00f, depth: 1.04f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body, pivot: Up(0.7f));
        Belly(s);

        s.On(Bone.Head, pivot: Up(1.65f).Ahead(0.35f));
        NeckAndHead(s);
        Snout(s);
        s.BothSides(() => Eye(s));
        s.BothSides(() =>
        {
            Horn(s);
            CheekSpikeAndFang(s);
        });
        Crown(s);

        s.ForEachSide(side =>
        {
            Arm(s, side);
            Leg(s, side);
            Wing(s, side);
        });
        Tail(s);
        BackPlates(s);
        return s;
    }

    /// <summary>A round body with a pale belly, across which four creases run.</summary>
    private static void Belly(Sculpt s)
    {
        Oval belly = new(Up(0.92f).Ahead(0.16f), width: 1.24f, height: 1.32f, depth: 1.16f);
        s.Use(Skin).Ball(Up(1.0f).Back(0.05f), width: 1.60f, height: 1.56f, depth: 1.40f, taper: -0.10f, steps: 8)
            .Use(PaleSkin).Ball(belly, taper: -0.1f, steps: 7)
            .Use("#E8875A", outline: 0);
        for (var i = 0; i < 4; i++) // the two creases in the middle are wider
            s.Spot(belly, Toward(up: 32 - i * 20), width: 0.68f + 0.12f * MathF.Sin(i), height: 0.044f, thickness: 0.04f);
    }

    private static void NeckAndHead(Sculpt s) => s.Use(Skin)
        .Tube([(Up(1.45f).Ahead(0.15f), radius: 0.46f), (Up(1.85f).Ahead(0.42f), 0.42f)], steps: 2)
        .Ball(Head, box: 0.1f, steps: 8);

    /// <summary>A broad snout with two nostrils, above a pale lower jaw.</summary>
    private static void Snout(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#F2566A", bottom: "#B32C50"))
            .Ball(Head.Down(0.10f).Ahead(0.42f), width: 0.84f, height: 0.52f, depth: 0.72f, Turned(forward: 10), box: 0.2f, steps: 6)
            .Use(PaleSkin).Ball(Head.Down(0.30f).Ahead(0.32f), width: 0.80f, height: 0.26f, depth: 0.80f, Turned(forward: 14), box: 0.2f);
        s.Use(Dark, outline: 0).BothSides(() => s.Ball(Head.Left(0.14f).Up(0.02f).Ahead(0.74f), width: 0.10f, height: 0.08f, depth: 0.08f));
    }

    /// <summary>A yellow eye with a narrow pupil, in a dark socket under a heavy brow.</summary>
    private static void Eye(Sculpt s) => s
        .Use(Dark, outline: 0).Spot(Head, Toward(left: 34, up: 14), width: 0.32f, height: 0.28f, thickness: 0.12f, steps: 5)
        .Use(Paint.Light("#FFF07A"), outline: 0)
        .Spot(Head, Toward(left: 34, up: 13), width: 0.25f, height: 0.21f, thickness: 0.10f, lift: 0.03f, steps: 5)
        .Use(Dark, outline: 0).Spot(Head, Toward(left: 31, up: 12), width: 0.07f, height: 0.17f, thickness: 0.06f, lift: 0.075f)
        .Use("#7A1840").Spot(Head, Toward(left: 34, up: 31), width: 0.46f, height: 0.14f, thickness: 0.24f, roll: 24, lift: 0.02f, steps: 4);

    /// <summary>A great horn that grows outwards from the side of the head, then curves up.</summary>
    private static void Horn(Sculpt s) => s.Use(Ivory).Tube([
        (Head.Left(0.36f).Up(0.30f).Back(0.12f), radius: 0.19f),
        (Head.Left(0.80f).Up(0.48f).Back(0.28f), 0.18f),
        (Head.Left(1.05f).Up(0.86f).Back(0.20f), 0.12f),
        (Head.Left(0.88f).Up(1.20f).Ahead(0.08f), 0.01f), // the tip bends inwards and ahead
    ], sides: 10, steps: 5);

    /// <summary>A short spike that points outwards from the cheek, and a white fang that hangs from the snout.</summary>
    private static void CheekSpikeAndFang(Sculpt s) => s
        .Use(Ivory).Tube([
            (Head.Left(0.50f).Down(0.12f).Ahead(0.02f), radius: 0.11f),
            (Head.Left(0.82f).Down(0.10f).Back(0.08f), 0.01f),
        ], steps: 2)
        .Use("#FFFFFF", outline: 0).Tube([
            (Head.Left(0.27f).Down(0.20f).Ahead(0.66f), radius: 0.055f),
            (Head.Left(0.28f).Down(0.36f).Ahead(0.70f), 0.006f),
        ], steps: 2);

    /// <summary>A golden ring with six points, and a shining blue pearl on each.</summary>
    private static void Crown(Sculpt s)
    {
        var crown = Head.Up(0.46f).Back(0.02f);
        var gold = Paint.Metal("#FFD04F");
        s.Use(gold).Lathe([(radius: 0.20f, height: 0), (0.26f, 0), (0.29f, 0.15f), (0.25f, 0.15f), (0.20f, 0.03f)], crown, Turned(back: 8), sides: 20,
            steps: 1);
        foreach (var spoke in Compass.Spokes(count: 6))
            s.Use(gold).Tube([
                (crown + spoke.At(radius: 0.26f, height: 0.12f), radius: 0.075f),
                (crown + spoke.At(radius: 0.32f, height: 0.32f), 0.012f),
            ]).Use(Paint.Light("#7CF0FF", glow: 0.7f)).Ball(crown + spoke.At(radius: 0.33f, height: 0.33f), radius: 0.045f);
    }

    /// <summary>A thick arm that reaches ahead, and a paw with three claws.</summary>
    private static void Arm(Sculpt s, float side)
    {
        var (arm, hand) = side > 0 ? (Bone.ArmL, Bone.HandL) : (Bone.ArmR, Bone.HandR);
        s.Pivot(arm, Left(side * 0.62f).Up(1.25f).Ahead(0.30f)).Pivot(hand, Left(side * 0.9f).Up(0.9f).Ahead(0.45f));
        s.On(arm, Bend.Down(from: 1.05f, length: 0.25f)).Use(Skin).Tube([
            (Left(side * 0.55f).Up(1.25f).Ahead(0.25f), radius: 0.22f), // shoulder
            (Left(side * 0.92f).Up(0.95f).Ahead(0.40f), 0.19f),
            (Left(side * 0.90f).Up(0.70f).Ahead(0.68f), 0.19f),
        ]);

        s.On(hand).Ball(Left(side * 0.90f).Up(0.66f).Ahead(0.74f), width: 0.40f, height: 0.34f, depth: 0.40f).Use(Ivory);
        for (var i = -1; i < 2; i++)
            s.Tube([
                (Left(side * 0.90f + i * 0.12f).Up(0.64f).Ahead(0.88f), radius: 0.06f),
                (Left(side * 0.90f + i * 0.15f).Up(0.54f).Ahead(1.08f), 0.008f),
            ], steps: 2);
    }

    /// <summary>A round thigh, and a flat foot with three claws.</summary>
    private static void Leg(Sculpt s, float side)
    {
        s.On(side > 0 ? Bone.LegL : Bone.LegR, pivot: Left(side * 0.50f).Up(0.65f).Back(0.05f))
            .Use(Skin).Ball(Left(side * 0.58f).Up(0.52f).Ahead(0.02f), width: 0.64f, height: 0.80f, depth: 0.76f)
            .Ball(Left(side * 0.62f).Up(0.14f).Ahead(0.22f), width: 0.54f, height: 0.30f, depth: 0.72f, box: 0.1f)
            .Use(Ivory);
        for (var i = -1; i < 2; i++)
            s.Tube([
                (Left(side * 0.62f + i * 0.16f).Up(0.12f).Ahead(0.50f), radius: 0.07f),
                (Left(side * 0.62f + i * 0.18f).Up(0.05f).Ahead(0.70f), 0.01f),
            ], steps: 2);
    }

    /// <summary>A wing like that of a bat: an arm, three long fingers that spread from its wrist, and a web between them.</summary>
    private static void Wing(Sculpt s, float side)
    {
        Vector3 shoulder = Left(side * 0.40f).Up(1.55f).Back(0.40f), wrist = Left(side * 1.55f).Up(2.20f).Back(0.50f);
        Vector3[] corners =
        [
            Left(side * 3.05f).Up(2.00f).Ahead(0.10f), // the tips of the three fingers, from the front to the back
            Left(side * 2.95f).Up(1.45f).Back(0.85f),
            Left(side * 1.95f).Up(1.00f).Back(1.35f),
            Left(side * 0.60f).Up(0.95f).Back(0.95f), // where the web ends at the body
        ];
        s.On(side > 0 ? Bone.WingL : Bone.WingR, pivot: shoulder)
            .Use(Skin).Tube([(shoulder, radius: 0.16f), (Left(side * 0.95f).Up(2.05f).Back(0.48f), 0.13f), (wrist, 0.10f)]);
        for (var i = 0; i < 3; i++)
        {
            s.Use(Skin).Tube([(wrist, radius: 0.085f), (((wrist + corners[i]) / 2).Up(0.14f), 0.06f), (corners[i], 0.012f)]);
            WebBetween(corners[i], corners[i + 1]);
        }
        // The web behind the arm. Its lower end is narrow, but not a point.
        s.Use(Web).Cloth((across, down) => Vector3.Lerp(Vector3.Lerp(shoulder, wrist, (across + 1) / 2), corners[3], down * 0.98f), halfThickness: 0.02f,
            columns: 5, rows: 4);
        s.Use(Ivory).Tube([(wrist, radius: 0.085f), (wrist.Left(side * 0.06f).Up(0.26f).Ahead(0.20f), 0.008f)], steps: 2);

        // The web spans from the wrist to both corners. Its outer edge is cut out in an arc, and it bulges up in the middle.
        void WebBetween(Vector3 from, Vector3 to) => s.Use(Web).Cloth((across, outwards) =>
        {
            var arc = 1 - across * across; // 1 halfway between the corners, 0 at both of them
            var reach = outwards * (1 - 0.20f * arc);
            var bulge = 0.14f * MathF.Sin(reach * MathF.PI);
            return Vector3.Lerp(wrist, Vector3.Lerp(from, to, (across + 1) / 2), reach) + Up(bulge - 0.08f * arc * outwards);
        }, halfThickness: 0.02f, columns: 5, rows: 5);
    }

    /// <summary>The tail curls to the left and ends in an orange blade.</summary>
    private static void Tail(Sculpt s)
    {
        s.Pivot(Bone.Tail, Up(0.65f).Back(0.55f)).Pivot(Bone.TailEnd, Left(0.25f).Up(0.35f).Back(1.4f));
        s.On(Bone.Tail, Bend.Back(from: 1.0f, length: 0.7f))
            .Use(Skin).Tube([
                (Up(0.70f).Back(0.45f), radius: 0.46f),
                (Left(0.10f).Up(0.42f).Back(1.05f), 0.34f),
                (Left(0.45f).Up(0.28f).Back(1.55f), 0.24f),
                (Left(1.0f).Up(0.30f).Back(1.80f), 0.16f),
                (Left(1.45f).Up(0.48f).Back(1.65f), 0.08f),
            ], sides: 10)
            .Use(Orange).Add(Solid.Plate([new(-0.20f, -0.05f), new(-0.26f, 0.20f), new(0, 0.52f), new(0.26f, 0.20f), new(0.20f, -0.05f)], halfThickness: 0.08f),
                Left(1.42f).Up(0.46f).Back(1.66f), size: Vector3.One, Turned(forward: 70, left: 60));
    }

    /// <summary>Seven pointed plates in a row, from behind the crown down the back to the tail. Players see them from above.</summary>
    private static void BackPlates(Sculpt s)
    {
        (Bone Bone, Vector3 Root)[] plates =
        [
            (Bone.Head, Up(2.45f).Ahead(0.05f)),
            (Bone.Head, Up(2.05f).Back(0.18f)),
            (Bone.Body, Up(1.70f).Back(0.52f)),
            (Bone.Body, Up(1.35f).Back(0.74f)),
            (Bone.Body, Up(0.98f).Back(0.86f)),
            (Bone.Tail, Left(0.10f).Up(0.72f).Back(1.10f)),
            (Bone.Tail, Left(0.38f).Up(0.50f).Back(1.50f)),
        ];
        s.Use(Orange);
        foreach (var (i, (bone, root)) in plates.Index())
            s.On(bone).Tube([
                (root, radius: 0.16f - i * 0.008f), // each plate is a little thinner than the one before
                (root.Up(0.16f).Back(0.12f), 0.12f),
                (root.Up(0.34f).Back(0.34f), 0.01f),
            ], thickness: 1.4f, up: Up(1), steps: 3);
    }
}
