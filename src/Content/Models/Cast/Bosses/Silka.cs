using static Content.MonsterParts;

namespace Content;

/// <summary>
/// Silka, the spider queen: an abdomen like a velvet gown, a collar of lace, piled-up hair with a crown, and eight legs in stockings.
/// She is 2.9 units high.
/// </summary>
public static class SilkaRecipe
{
    private static readonly Paint Velvet = Paint.Fade(top: "#D83A86", bottom: "#641450"), Plum = Paint.Fade(top: "#6A2C74", bottom: "#341242"),
        Gold = Paint.Metal("#FFC64B");

    private static readonly Oval Head = new(Up(1.80f).Ahead(0.50f), width: 1.28f, height: 1.08f, depth: 1.04f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        Chest(s.On(Bone.Body, pivot: Up(0.90f)));
        Abdomen(s.On(SpiderMoves.Abdomen, pivot: Up(1.05f).Back(0.35f)));

        s.On(Bone.Head, pivot: Up(1.30f).Ahead(0.42f));
        LaceCollar(s);
        Face(s);
        s.BothSides(() =>
        {
            ForeheadEyes(s);
            CheekAndLashes(s);
        });
        MouthAndFangs(s);
        Hair(s);
        Crown(s);

        // The legs are described for the left side, from the front to the back. Only the front ones have a joint in the knee: she fights with them.
        return s.BothSides(() =>
        {
            Leg(s, Bone.ArmL, hip: Left(0.32f).Up(0.96f).Ahead(0.40f), yaw: 50, length: 1.16f, shin: Bone.HandL);
            Leg(s, Bone.WingL, hip: Left(0.32f).Up(0.96f).Ahead(0.18f), yaw: 78, length: 1.16f);
            Leg(s, Bone.LegL, hip: Left(0.32f).Up(0.96f).Back(0.02f), yaw: 106, length: 1.18f);
            Leg(s, Bone.FootL, hip: Left(0.32f).Up(0.96f).Back(0.20f), yaw: 136, length: 1.24f);
        });
    }

    /// <summary>The middle of the body, and a neck with a golden ring.</summary>
    private static void Chest(Sculpt s) => s
        .Use(Plum).Ball(Up(0.98f).Ahead(0.12f), width: 1.00f, height: 0.72f, depth: 1.12f, steps: 6)
        .Use(Velvet).Tube([(Up(1.02f).Ahead(0.26f), radius: 0.38f), (Up(1.44f).Ahead(0.40f), 0.24f)], steps: 2)
        .Use(Gold).Ring(Up(1.12f).Ahead(0.33f), radius: 0.33f, tubeRadius: 0.05f, direction: Up(1).Ahead(0.35f), sides: 18);

    /// <summary>A large velvet ball behind the body, with two golden stripes and a heart. From above, it is the part that shows most.</summary>
    private static void Abdomen(Sculpt s)
    {
        Oval abdomen = new(Up(1.28f).Back(1.06f), width: 1.80f, height: 1.60f, depth: 1.96f);
        s.Use(Velvet).Ball(abdomen, steps: 9).Use(Gold);
        Stripe(back: 0.62f, span: 0.86f);
        Stripe(back: 0.86f, span: 0.68f);
        s.Use(Paint.Light("#FFC4DC", glow: 0.5f)).Plate(Parts.Heart(0.40f), halfThickness: 0.10f, position: abdomen.Up(0.745f).Back(0.12f), Turned(back: 92));
        s.Use(Plum).Ball(abdomen.Down(0.10f).Back(0.98f), width: 0.28f, height: 0.24f, depth: 0.28f, steps: 4); // where the thread comes out

        // An arc from side to side over the top. Its distance behind the middle is a share of the abdomen's radius.
        void Stripe(float back, float span)
        {
            var radius = MathF.Sqrt(1 - back * back) + 0.02f; // of the abdomen there, and a bit more
            s.Tube([.. Enumerable.Range(-4, count: 9).Select(PointAt)], [0.012f, 0.04f, 0.05f, 0.055f, 0.06f, 0.055f, 0.05f, 0.04f, 0.012f], steps: 2);

            Vector3 PointAt(int i)
            {
                var (left, up) = MathF.SinCos(i * 0.42f * span); // 0 is the top
                return abdomen + new Vector3(left * radius, up * radius, -back) * abdomen.Radii;
            }
        }
    }

    /// <summary>A fan of white lace behind the head, with seven golden ribs that end in pearls.</summary>
    private static void LaceCollar(Sculpt s)
    {
        var neck = Up(1.42f).Ahead(0.16f);
        s.Use(Paint.Fade(top: "#FFFFFF", bottom: "#F4C4DC")).Cloth((across, outwards) =>
        {
            var scallops = 0.07f * MathF.Abs(MathF.Cos(across * MathF.PI * 3.5f)); // along the outer edge
            var radius = 0.24f + outwards * (1.00f + scallops);
            var (sin, cos) = MathF.SinCos(across * 1.75f); // up to 100 degrees to each side
            var bentBack = 0.05f + 0.36f * outwards * outwards;
            return neck + new Vector3(sin * radius, cos * radius * 0.92f + 0.02f, -bentBack);
        }, halfThickness: 0.022f, columns: 21, rows: 5);
        for (var i = -3; i < 4; i++)
        {
            var rib = Compass.ClockDirection(i * 28.6f);
            s.Use(Gold).Tube([(At(0.26f, -0.03f), radius: 0.03f), (At(0.80f, -0.15f), 0.028f), (At(1.28f, -0.43f), 0.02f)], sides: 5, steps: 2)
                .Use("#FFFFFF").Ball(At(1.32f, -0.44f), radius: 0.062f, steps: 3);

            // A point in front of the lace, which is a bit lower than wide.
            Vector3 At(float radius, float z) => neck + new Vector3(rib.X * radius, rib.Y * radius * 0.92f + 0.02f, z + 0.045f);
        }
    }

    private static void Face(Sculpt s) => s.Use(Paint.Fade(top: "#FFC0C8", bottom: "#E07AA0"))
        .Ball(Head, taper: 0.06f, steps: 8)
        .AngryEyes(Head, eyes: Toward(left: 25, down: 4), radius: 0.165f, brow: Plum, browTilt: 18);

    /// <summary>Two small eyes above the brow, the outer one smaller. With the large ones, she has six.</summary>
    private static void ForeheadEyes(Sculpt s) => s
        .Use(Dark, outline: 0).Spot(Head, Toward(left: 13, up: 31), width: 0.144f, height: 0.152f, thickness: 0.06f)
        .Use(EyeGlow, outline: 0).Spot(Head, Toward(left: 13, up: 31), width: 0.108f, height: 0.114f, thickness: 0.06f, lift: 0.012f)
        .Use(Dark, outline: 0).Spot(Head, Toward(left: 36, up: 32), width: 0.112f, height: 0.12f, thickness: 0.06f)
        .Use(EyeGlow, outline: 0).Spot(Head, Toward(left: 36, up: 32), width: 0.08f, height: 0.086f, thickness: 0.06f, lift: 0.012f);

    /// <summary>A red cheek, and two lashes at the outer corner of the large eye.</summary>
    private static void CheekAndLashes(Sculpt s) => s
        .Use("#F05A8A", outline: 0).Spot(Head, Toward(left: 43, down: 24), width: 0.17f, height: 0.09f, thickness: 0.024f)
        .Use(Dark, outline: 0)
        .Tube([(Head.Left(0.48f).Up(0.06f).Ahead(0.36f), radius: 0.03f), (Head.Left(0.66f).Up(0.16f).Ahead(0.36f), 0.006f)], sides: 5)
        .Tube([(Head.Left(0.50f).Down(0.02f).Ahead(0.35f), radius: 0.026f), (Head.Left(0.68f).Up(0.03f).Ahead(0.34f), 0.006f)], sides: 5);

    private static void MouthAndFangs(Sculpt s) => s
        .Use("#C9245E", outline: 0).Spot(Head, Toward(down: 31), width: 0.24f, height: 0.10f, thickness: 0.08f, steps: 4)
        .Use("#FFFFFF", outline: 0).BothSides(() => s.Tube([
            (Head.Left(0.08f).Down(0.30f).Ahead(0.435f), radius: 0.035f),
            (Head.Left(0.085f).Down(0.45f).Ahead(0.41f), 0.005f),
        ], sides: 5));

    /// <summary>Dark hair that is piled up like a tower: three balls on top of each other. A long lock frames the face on each side.</summary>
    private static void Hair(Sculpt s) => s.Use(Plum)
        .Ball(Head.Up(0.10f).Back(0.17f), width: 1.36f, height: 1.08f, depth: 0.98f, steps: 7)
        .Ball(Head.Up(0.58f).Back(0.22f), width: 0.80f, height: 0.56f, depth: 0.72f, steps: 6)
        .Ball(Head.Up(0.88f).Back(0.28f), width: 0.52f, height: 0.42f, depth: 0.48f)
        .BothSides(() => s.Tube([
            (Head.Left(0.03f).Up(0.54f).Ahead(0.10f), radius: 0.07f), // the parting
            (Head.Left(0.42f).Up(0.42f).Ahead(0.16f), 0.12f),
            (Head.Left(0.67f).Up(0.02f).Ahead(0.08f), 0.11f),
            (Head.Left(0.64f).Down(0.34f).Ahead(0.16f), 0.01f),
        ], thickness: 0.7f));

    /// <summary>A golden ring around the tower of hair, with seven points that carry glowing pink pearls.</summary>
    private static void Crown(Sculpt s)
    {
        var crown = Head.Up(0.53f).Back(0.20f);
        s.Use(Gold).Lathe([(radius: 0.34f, height: -0.05f), (0.40f, -0.04f), (0.43f, 0.08f), (0.37f, 0.08f)], crown, Turned(back: 6), sides: 20, steps: 1);
        foreach (var spoke in Compass.Spokes(count: 7))
            s.Use(Gold).Tube([
                (crown + spoke.At(radius: 0.40f, height: 0.04f), radius: 0.07f),
                (crown + spoke.At(radius: 0.48f, height: 0.28f), 0.012f),
            ]).Use(Paint.Light("#FF7AB8", glow: 0.7f)).Ball(crown + spoke.At(radius: 0.49f, height: 0.29f), radius: 0.05f);
    }

    /// <summary>A leg that rises from the hip to a golden knee, then goes down to a pointed foot on the ground.</summary>
    /// <param name="yaw">Where the leg points, in degrees: 0 is ahead, 90 to the left.</param>
    /// <param name="length">Factor for its length.</param>
    /// <param name="shin">The bone below the knee, if the knee is a joint.</param>
    private static void Leg(Sculpt s, Bone bone, Vector3 hip, float yaw, float length, Bone? shin = null)
    {
        var direction = Compass.Direction(yaw);
        Vector3 knee = (hip + direction * (0.86f * length)).Up(0.46f), ankle = (hip + direction * (1.34f * length)).Down(0.12f),
            foot = (hip + direction * (1.62f * length)) with { Y = 0 };
        var thighLength = (knee - hip).Length();
        s.Pivot(bone, hip);
        if (shin != null) s.Pivot(shin.Value, knee);

        s.On(bone, shin == null ? null : BelowKnee).Use(Paint.Grow(root: "#E0468C", tip: "#5A1A58"))
            .Tube([(hip, radius: 0.15f), (((hip + knee) / 2).Up(0.10f), 0.145f), (knee, 0.115f)], steps: 3)
            .Tube([(knee, radius: 0.11f), (ankle, 0.095f), (foot, 0.012f)]);
        s.On(bone).Use(Gold).Ball(knee, width: 0.27f, height: 0.24f, depth: 0.27f);

        // The share by which a point follows the shin: it rises from 0 to 1 on a short piece around the knee. Points of the right leg are on the other side of
        // the hip, therefore Abs.
        float BelowKnee(Vector3 p)
        {
            const float softness = 0.12f;
            var beyondKnee = (p with { X = MathF.Abs(p.X) } - hip).Length() - thighLength;
            return (beyondKnee + softness / 2) / softness;
        }
    }
}
