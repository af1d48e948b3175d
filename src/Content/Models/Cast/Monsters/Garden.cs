/*
 * Builds the monsters of the first chapter as solid shapes on a skeleton, one public method for
 * each. A method creates a Sculpt, places the pivots round which its bones turn, then adds balls,
 * tubes, lathed rings and spots bone by bone. The Sculpt remembers the bone last chosen with On
 * and the paint last chosen with Use, so the order of calls matters: a shape without its own On or
 * Use takes those of the calls before it. Left is +X, up is +Y and ahead is +Z. Paired parts are
 * written for the left side, and BothSides repeats them on the right.
 */
namespace Content;

/// <summary>Monsters of the first chapter, the sunken garden: a different outline for each way of fighting, and two thieves.</summary>
public static partial class MonsterRecipes
{
    /// <summary>Adds two short boots, which all monsters on two legs share.</summary>
    private static Sculpt Boots(this Sculpt s, Paint paint, float legOffset = 0.12f, float size = 1) =>
        s.BothSides(() => s.On(Bone.LegL)
            .Use(paint).Ball(Left(legOffset).Up(0.075f * size).Ahead(0.035f), new(0.095f * size, 0.08f * size, 0.135f * size), Turned(left: 10), box: 0.15f,
                steps: 4))
            .Pivot(Bone.LegL, Left(legOffset).Up(0.18f * size))
            .Pivot(Bone.LegR, Right(legOffset).Up(0.18f * size));

    /// <summary>Archer: a scout with a hood that is too long, wide ears, and a bow of bone that is held flat.</summary>
    public static Sculpt Twang(float detail)
    {
        Paint skin = Paint.Fade(top: "#FFCF9A", bottom: "#F79A66"), cloth = Paint.Fade(top: "#C43A78", bottom: "#6E1F58"), trim = "#FFC64B";
        // Boots places the pivots of LegL and LegR itself, so they are missing from this chain. It
        // also leaves its own bone and paint behind, which is why the next shape starts with On
        // and Use.
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.16f))
            .Pivot(Bone.Head, Up(0.40f))
            .Pivot(Bone.Hair, Up(0.84f).Back(0.22f))
            .Pivot(Bone.ArmL, Left(0.20f).Up(0.34f).Ahead(0.05f))
            .Pivot(Bone.HandL, Up(0.34f).Ahead(0.40f))
            .Pivot(Bone.ArmR, Right(0.20f).Up(0.34f).Ahead(0.05f))
            .Boots("#5A2440");
        // The profile runs from the neck down to the hem and then inwards, which gives the robe a
        // lower edge. The trim reaches a radius of 0.285 where the robe has at most 0.27, so it
        // stands out from the cloth instead of sinking into it.
        s.On(Bone.Body).Use(cloth).Lathe([(radius: 0.10f, height: 0.46f), (0.20f, 0.36f), (0.27f, 0.14f), (0.20f, 0.14f)])
            .Use(trim).Lathe([(radius: 0.20f, height: 0.12f), (0.285f, 0.13f), (0.275f, 0.18f), (0.20f, 0.18f)], steps: 1);
        // The face, ears, hood and trim are placed from these two values and move along when they
        // change. The long tip of the hood, the pivots and the arms have their own fixed positions
        // and must be moved by hand.
        Vector3 head = Up(0.62f).Ahead(0.04f), size = Size(width: 0.60f, height: 0.52f, depth: 0.54f);
        s.On(Bone.Head).Use(skin).Ball(head, size, steps: 6).AngryEyes(head, size, eyes: Toward(left: 25, up: 4), radius: 0.08f, brow: "#8E2F3A");
        s.Use("#FFA878").Ball(head.Down(0.05f).Ahead(0.28f), width: 0.11f, height: 0.10f, depth: 0.17f);
        s.BothSides(() => s.Use(Paint.Grow(root: "#F08A58", tip: "#FFC89A")).Tube([
            (head.Left(0.26f).Up(0.02f), radius: 0.07f),
            (head.Left(0.46f).Up(0.08f).Back(0.02f), 0.115f),
            (head.Left(0.70f).Up(0.02f).Back(0.10f), 0.008f),
        ], thickness: 0.45f));
        // The hood is a larger ball that is pushed back, not a hollow shell. Its front ends at
        // 0.20 ahead (0.04 - 0.115 + 0.275) and that of the head at 0.31, so the face comes out of
        // it. A deeper hood, or one further ahead, would swallow the eyes.
        s.Use(cloth).Ball(head.Up(0.075f).Back(0.115f), width: 0.67f, height: 0.57f, depth: 0.55f, steps: 6);
        // The edge of the hood is one tube from the right cheek over the brow to the left cheek,
        // so there is no seam at the top. Its points are therefore written out for both sides:
        // change them in pairs.
        s.Use(trim).Tube([
            (head.Right(0.31f).Down(0.12f), radius: 0.035f),
            (head.Right(0.29f).Up(0.16f).Ahead(0.05f), 0.042f),
            (head.Up(0.295f).Ahead(0.09f), 0.045f),
            (head.Left(0.29f).Up(0.16f).Ahead(0.05f), 0.042f),
            (head.Left(0.31f).Down(0.12f), 0.035f),
        ], steps: 3);
        // The thick root lies inside the hood, which hides the joint when this bone sways apart
        // from the head.
        s.On(Bone.Hair).Use(Paint.Grow(root: "#A82F6C", tip: "#E85A94")).Tube([
            (Up(0.80f).Back(0.12f), radius: 0.23f),
            (Up(1.00f).Back(0.30f), 0.16f),
            (Left(0.05f).Up(0.98f).Back(0.56f), 0.10f),
            (Left(0.12f).Up(0.78f).Back(0.74f), 0.05f),
        ])
            .Use(trim).Ball(Left(0.13f).Up(0.73f).Back(0.77f), radius: 0.075f);

        // Bow and left hand ahead. The middle of the string follows the right arm, which holds the arrow.
        s.On(Bone.HandL).Use(Horn).BothSides(() => s.Tube([
            (Up(0.34f).Ahead(0.47f), radius: 0.05f),
            (Left(0.20f).Up(0.34f).Ahead(0.51f), 0.05f),
            (Left(0.40f).Up(0.34f).Ahead(0.40f), 0.042f),
            (Left(0.60f).Up(0.36f).Ahead(0.30f), 0.010f),
        ]));
        // Still on HandL: this ball is the fist, and it covers the place where the two halves of
        // the bow meet.
        s.Use(cloth).Ball(Up(0.34f).Ahead(0.46f), width: 0.15f, height: 0.12f, depth: 0.13f);
        // The arm ends inside the fist. Arm and fist are on different bones, and this overlap is
        // what hides the gap between them.
        s.On(Bone.ArmL).Use(skin).Tube([
            (Left(0.19f).Up(0.36f).Ahead(0.06f), radius: 0.06f),
            (Left(0.20f).Up(0.32f).Ahead(0.26f), 0.055f),
            (Left(0.06f).Up(0.34f).Ahead(0.43f), 0.065f),
        ], steps: 3);
        // The function spreads the string over two bones by its distance from the middle: it gives
        // 1 at X = 0, 0.5 at X = 0.26 and 0 at X = 0.52, just inside the ends at 0.56. So the
        // middle is drawn back while the ends stay with the bow. Change 0.52 together with the
        // width of the bow.
        s.On(Bone.HandL, p => 1 - MathF.Abs(p.X) / 0.52f).Use("#FFF3DC", outline: 0).Tube([
            (Right(0.56f).Up(0.36f).Ahead(0.31f), radius: 0.013f),
            (Up(0.35f).Ahead(0.28f), 0.013f),
            (Left(0.56f).Up(0.36f).Ahead(0.31f), 0.013f),
        ], sides: 5, steps: 1);
        // The right hand ends next to the middle of the string and the rear end of the arrow, so
        // that it seems to hold both. Move the three together.
        s.On(Bone.ArmR).Use(skin).Tube([
            (Right(0.19f).Up(0.36f).Ahead(0.04f), radius: 0.06f),
            (Right(0.25f).Up(0.33f).Ahead(0.18f), 0.055f),
            (Right(0.06f).Up(0.35f).Ahead(0.26f), 0.065f),
        ], steps: 3);
        // The arrow has no On of its own, so it stays on ArmR and moves with the hand that draws
        // it. The arrowhead is lathed with its point up, and the turn of 90 degrees lays it
        // forward: it starts at 0.70, just inside the shaft that ends at 0.72, and its point
        // reaches 0.90.
        return s.Use("#7A3B32").Tube([(Up(0.37f).Ahead(0.22f), radius: 0.02f), (Up(0.37f).Ahead(0.72f), 0.02f)], sides: 5)
            .Use(Paint.Light("#FF3D7F", glow: 0.9f)).Add(Solid.Lathe([new(0, 0), new(0.07f, 0.02f), new(0, 0.20f)], 5, 1), Up(0.37f).Ahead(0.70f),
                size: Vector3.One, Turned(forward: 90), flatShade: true);
    }

    /// <summary>Charger: a boar with broad shoulders, large tusks and a burning mane from brow to tail.</summary>
    public static Sculpt Tusker(float detail)
    {
        Paint skin = Paint.Fade(top: "#E0604A", bottom: "#8A2844"), snout = Paint.Fade(top: "#FFB08A", bottom: "#E06A5A"), hoof = "#3F1830";
        // A boar on four legs uses the bones of a figure on two: ArmL and ArmR carry the front
        // legs, LegL and LegR the hind legs.
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.26f).Back(0.20f))
            .Pivot(Bone.Head, Up(0.46f).Ahead(0.22f))
            .Pivot(Bone.Tail, Up(0.46f).Back(0.52f))
            .Pivot(Bone.ArmL, Left(0.20f).Up(0.30f).Ahead(0.18f))
            .Pivot(Bone.ArmR, Right(0.20f).Up(0.30f).Ahead(0.18f))
            .Pivot(Bone.LegL, Left(0.18f).Up(0.28f).Back(0.34f))
            .Pivot(Bone.LegR, Right(0.18f).Up(0.28f).Back(0.34f));
        s.On(Bone.Body).Use(skin).Ball(Up(0.47f).Ahead(0.02f), width: 0.74f, height: 0.66f, depth: 0.72f, steps: 6)
            .Ball(Up(0.42f).Back(0.28f), width: 0.58f, height: 0.52f, depth: 0.64f);
        Vector3 head = Up(0.47f).Ahead(0.36f), size = Size(width: 0.58f, height: 0.50f, depth: 0.56f);
        s.On(Bone.Head).Use(skin).Ball(head, size, box: 0.1f, steps: 6).AngryEyes(head, size, eyes: Toward(left: 30, up: 26), radius: 0.075f, brow: "#5A1A30");
        // The nostrils that follow depend on the length of this snout. Its front is 0.42 ahead of
        // the middle of the head (0.26 + 0.16), and they are centred at 0.415, so only a thin part
        // of them shows. If the snout grows, move them too, or they vanish inside it.
        s.Use(snout).Ball(head.Down(0.07f).Ahead(0.26f), width: 0.34f, height: 0.26f, depth: 0.32f, Turned(back: 8), box: 0.25f);
        s.Use(Dark, outline: 0).BothSides(() => s.Ball(head.Left(0.065f).Down(0.03f).Ahead(0.415f), width: 0.064f, height: 0.084f, depth: 0.04f));
        // ForEachSide hands over 1 for the left and -1 for the right, and the code mirrors by
        // hand: sideways offsets and sideways turns are multiplied by side, those up, down, ahead
        // and back are not. The left ear gets leanRight -46 and so leans outwards to the left, the
        // right ear gets 46.
        s.ForEachSide(side => s.Use(Horn).Tube([
            (head.Left(side * 0.15f).Down(0.14f).Ahead(0.20f), radius: 0.07f),
            (head.Left(side * 0.38f).Down(0.12f).Ahead(0.30f), 0.065f),
            (head.Left(side * 0.44f).Up(0.12f).Ahead(0.42f), 0.008f),
        ]).Use(skin).Plate([new(-0.09f, 0), new(-0.08f, 0.13f), new(0.02f, 0.26f), new(0.10f, 0.11f), new(0.08f, 0)], halfThickness: 0.045f,
            position: head.Left(side * 0.20f).Up(0.15f).Back(0.06f), Turned(back: 20, left: side * 20, leanRight: side * -46)));

        // The mane: tongues of fire in a row, the largest on the shoulders.
        s.Use(Paint.Grow(root: "#F0482E", tip: "#FFD24A"));
        // For each tongue, y is roughly the height of the back and z the place along it. The root
        // starts 0.08 below y, so that it is sunk in the body, and the tip ends 0.8 of the length
        // higher and 0.9 of it further back. The third tongue (y 0.76, z 0.04, length 0.36) goes
        // from height 0.68 at z 0.04 to height 1.05 at z -0.28. The first two are on the head and
        // nod with it.
        foreach (var (bone, y, z, length, radius) in new[]
        {
            (Bone.Head, 0.66f, 0.40f, 0.20f, 0.085f),
            (Bone.Head, 0.68f, 0.22f, 0.30f, 0.12f),
            (Bone.Body, 0.76f, 0.04f, 0.36f, 0.14f),
            (Bone.Body, 0.72f, -0.16f, 0.32f, 0.13f),
            (Bone.Body, 0.64f, -0.36f, 0.24f, 0.10f),
        })
            s.On(bone).Tube([
                (Up(y - 0.08f).Ahead(z), radius: radius),
                (Up(y + length * 0.45f).Ahead(z - length * 0.25f), radius * 0.9f),
                (Up(y + length * 0.8f).Ahead(z - length * 0.9f), 0.008f),
            ], thickness: 1.5f, up: Ahead(1), steps: 3);
        s.BothSides(() =>
        {
            // A front leg. It starts inside the body, so no gap opens when it swings, and the hoof
            // is centred at 0.06 with a height of 0.13, so its sole rests on the ground at about
            // 0.
            s.On(Bone.ArmL).Use(skin).Tube([(Left(0.21f).Up(0.32f).Ahead(0.16f), radius: 0.12f), (Left(0.22f).Up(0.12f).Ahead(0.18f), 0.085f)], steps: 2)
                .Use(hoof).Ball(Left(0.22f).Up(0.06f).Ahead(0.20f), width: 0.18f, height: 0.13f, depth: 0.21f, box: 0.3f);
            s.On(Bone.LegL).Use(skin).Tube([(Left(0.19f).Up(0.32f).Back(0.36f), radius: 0.13f), (Left(0.20f).Up(0.12f).Back(0.36f), 0.08f)], steps: 2)
                .Use(hoof).Ball(Left(0.20f).Up(0.06f).Back(0.34f), width: 0.17f, height: 0.13f, depth: 0.20f, box: 0.3f);
        });
        // The root of the tail is inside the rump, which ends at 0.60 back. The points change
        // sides on the way up, which gives the curl.
        return s.On(Bone.Tail).Use(skin).Tube([
            (Up(0.48f).Back(0.54f), radius: 0.045f),
            (Left(0.07f).Up(0.54f).Back(0.66f), 0.035f),
            (Right(0.02f).Up(0.62f).Back(0.68f), 0.03f),
            (Left(0.02f).Up(0.70f).Back(0.72f), 0.02f),
        ], steps: 3);
    }

    /// <summary>Summoner: a candle in its holder: a wide brass dish for a collar, wax for a head, and three small flames that circle it.</summary>
    public static Sculpt Waxwell(float detail)
    {
        Paint wax = Paint.Fade(top: "#FFF6DF", bottom: "#F0B98C"), robe = Paint.Fade(top: "#B2306A", bottom: "#571A4C"), brass = Paint.Metal("#FFBE45");
        // There are no pivots for legs and no boots, because the robe hides what would be below
        // it.
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.10f))
            .Pivot(Bone.Head, Up(0.52f))
            .Pivot(Bone.Hair, Up(1.12f).Back(0.02f))
            .Pivot(Bone.ArmL, Left(0.18f).Up(0.42f).Ahead(0.04f))
            .Pivot(Bone.ArmR, Right(0.18f).Up(0.42f).Ahead(0.04f));
        s.On(Bone.Body).Use(robe).Lathe([(radius: 0.12f, height: 0.54f), (0.20f, 0.42f), (0.24f, 0.24f), (0.36f, 0.08f), (0.28f, 0.04f), (0.05f, 0.10f)]);
        s.Use(brass).Lathe([(radius: 0.33f, height: 0.045f), (0.375f, 0.06f), (0.345f, 0.12f), (0.30f, 0.11f)], steps: 1);
        // The profile runs outwards along the underside to the rim at 0.46 and back along the
        // inside to the middle. That makes a dish with a real thickness, 0.04 at the centre, which
        // can be seen from above and from below.
        s.On(Bone.Head)
            .Use(brass).Lathe([(radius: 0.05f, height: 0.50f), (0.30f, 0.49f), (0.44f, 0.56f), (0.46f, 0.61f), (0.41f, 0.60f), (0.28f, 0.54f), (0.05f, 0.54f)],
                sides: 20);
        // The handle, still in brass and on the head. The tube starts and ends at the edge of the
        // dish, one end just above the other, so it closes to a ring and its ends do not show.
        s.Tube([
            (Right(0.40f).Up(0.55f).Back(0.10f), radius: 0.035f),
            (Right(0.58f).Up(0.60f).Back(0.12f), 0.04f),
            (Right(0.64f).Up(0.48f).Back(0.12f), 0.04f),
            (Right(0.52f).Up(0.40f).Back(0.12f), 0.04f),
            (Right(0.40f).Up(0.50f).Back(0.10f), 0.035f),
        ], steps: 3);
        // The wax reaches down to 0.50 and the floor of the dish is at 0.54, so the candle stands
        // in its holder without a gap.
        Vector3 head = Up(0.80f).Ahead(0.02f), size = Size(width: 0.50f, height: 0.60f, depth: 0.48f);
        s.Use(wax).Ball(head, size, box: 0.45f, taper: 0.06f, steps: 6).AngryEyes(head, size, eyes: Toward(left: 27, up: 2), radius: 0.075f, brow: "#D0603A");
        s.Use(Dark, outline: 0).Spot(head, size, Toward(down: 28), width: 0.14f, height: 0.09f, thickness: 0.06f, steps: 4);
        // Wax that ran over the rim and down.
        s.Use("#FFFBEE").Lathe([(radius: 0, height: 0.03f), (0.16f, 0.02f), (0.24f, 0.06f), (0.28f, 0.0f), (0.24f, -0.06f), (0.1f, -0.05f)],
            Up(1.06f).Ahead(0.01f), sides: 14);
        // Mind the order x, z, y: y is the height at which a drop ends. Each run of wax starts at
        // 1.05, under the edge of the pool, and swells to a drop at its end. The middle point is
        // halfway down and a little further out: for y = 0.80 it is at 0.925. The last one runs
        // down the front and stops at 0.98, so that it stays clear of the eyes.
        foreach (var (x, z, y) in new[]
        {
            (-0.25f, 0.06f, 0.80f),
            (0.27f, 0.02f, 0.70f),
            (0.17f, -0.22f, 0.78f),
            (-0.15f, -0.23f, 0.66f),
            (0.02f, 0.265f, 0.98f),
        })
            s.Tube([
                (Left(x * 0.96f).Up(1.05f).Ahead(z * 0.96f), radius: 0.055f),
                (Left(x * 1.04f).Up((y + 1.05f) / 2).Ahead(z * 1.04f), 0.05f),
                (Left(x).Up(y).Ahead(z), 0.065f),
            ], steps: 2);
        // The pale core is a second, smaller flame that is pushed ahead. At height 1.26 it reaches
        // 0.175 ahead (0.095 + 0.08), while the outer flame has a radius of 0.145, so the core
        // shows through at the front. If the outer flame gets thicker, the core has to move ahead
        // as well.
        s.On(Bone.Hair).Use(Paint.Fade(top: "#FFB02E", bottom: "#FF6A2A", glow: 0.9f), outline: 0.7f).Tube([
            (Up(1.08f), radius: 0.09f),
            (Left(0.03f).Up(1.26f), 0.145f),
            (Right(0.04f).Up(1.46f).Back(0.03f), 0.09f),
            (Left(0.03f).Up(1.66f).Back(0.07f), 0.006f),
        ], steps: 3)
            .Use(Paint.Light("#FFF6B8"), outline: 0).Tube([
                (Left(0.01f).Up(1.12f).Ahead(0.07f), radius: 0.05f),
                (Left(0.01f).Up(1.26f).Ahead(0.095f), 0.08f),
                (Right(0.02f).Up(1.42f).Ahead(0.045f), 0.006f),
            ], steps: 3);
        s.BothSides(() => s.On(Bone.ArmL).Use(robe).Tube([
            (Left(0.17f).Up(0.44f).Ahead(0.02f), radius: 0.075f),
            (Left(0.34f).Up(0.34f).Ahead(0.12f), 0.10f),
            (Left(0.44f).Up(0.30f).Ahead(0.24f), 0.135f),
        ], steps: 3).Use(wax).Ball(Left(0.47f).Up(0.30f).Ahead(0.31f), width: 0.15f, height: 0.14f, depth: 0.17f));
        // The three flames share one bone, so a single turn of it moves the whole ring. They stand
        // in a circle round the upright axis through the origin. Its radius of 0.72 keeps them
        // outside the dish (0.46) and beyond the hands.
        foreach (var spoke in Compass.Spokes(count: 3, firstYaw: 28.6f))
        {
            Vector3 position = spoke.At(radius: 0.72f, height: 0.42f);
            s.On(Bone.Extra).Use(Paint.Fade(top: "#FFD24A", bottom: "#FF5E3A", glow: 0.95f), outline: 0.7f).Tube([
                (position, radius: 0.06f),
                (position.Up(0.09f), 0.075f),
                (position.Left(0.02f).Up(0.26f), 0.006f),
            ], steps: 2);
        }
        return s;
    }

    /// <summary>Summoned by Waxwell: the stub of a candle on two feet.</summary>
    public static Sculpt Wick(float detail)
    {
        Paint wax = Paint.Fade(top: "#FFF3D6", bottom: "#F2A98A");
        // With size 0.8 the boots shrink and their pivots sink as well, from 0.18 to 0.144, so the
        // legs still turn at the right height.
        var s = new Sculpt(detail).Pivot(Bone.Body, Up(0.08f)).Pivot(Bone.Hair, Up(0.48f)).Boots("#B2306A", legOffset: 0.09f, size: 0.8f);
        // This one ball is both head and body. It is on Body, and no head bone is used, so the
        // face moves with the whole monster.
        Vector3 head = Up(0.28f), size = Size(width: 0.40f, height: 0.40f, depth: 0.38f);
        s.On(Bone.Body).Use(wax).Ball(head, size, box: 0.35f, taper: -0.1f, steps: 5)
            .AngryEyes(head, size, eyes: Toward(left: 27, up: 16), radius: 0.064f, brow: "#D0603A");
        // The cap of molten wax and two runs of it, one at the right front and one at the left
        // rear. They stay on Body, while the flame that follows has its own bone.
        s.Use("#FFFBEE").Lathe([(radius: 0, height: 0.02f), (0.12f, 0.015f), (0.185f, 0.04f), (0.20f, -0.02f), (0.1f, -0.04f)], Up(0.455f), sides: 12, steps: 1)
            .Tube([
                (Right(0.17f).Up(0.44f).Ahead(0.06f), radius: 0.045f),
                (Right(0.20f).Up(0.26f).Ahead(0.07f), 0.055f),
            ])
            .Tube([(Left(0.12f).Up(0.44f).Back(0.13f), radius: 0.045f), (Left(0.14f).Up(0.22f).Back(0.16f), 0.055f)]);
        return s.On(Bone.Hair).Use(Paint.Fade(top: "#FFD24A", bottom: "#FF5E3A", glow: 0.95f), outline: 0.7f).Tube([
            (Up(0.47f), radius: 0.06f),
            (Left(0.02f).Up(0.58f), 0.095f),
            (Right(0.02f).Up(0.70f).Back(0.02f), 0.06f),
            (Left(0.02f).Up(0.84f).Back(0.05f), 0.006f),
        ], steps: 2)
            .Use(Paint.Light("#FFF6B8"), outline: 0).Tube([
                (Up(0.50f).Ahead(0.045f), radius: 0.03f),
                (Left(0.01f).Up(0.58f).Ahead(0.06f), 0.05f),
                (Up(0.68f).Ahead(0.03f), 0.006f),
            ], steps: 2);
    }

    /// <summary>Bomber: a small mole that looks up in fear at the large bomb it carries.</summary>
    public static Sculpt Fizzle(float detail)
    {
        Paint fur = Paint.Fade(top: "#FF8A6A", bottom: "#B5404E"), iron = Paint.Metal("#5A3566", shine: 0.9f), band = "#FFC64B";
        // The pivot of the bomb is at 0.52, just above its lowest point at 0.49 (0.86 - 0.37).
        // When the bone grows or tilts, the bomb therefore stays put near the hands and moves
        // mostly at the top.
        var s = new Sculpt(detail).Pivot(Bone.Body, Up(0.14f)).Pivot(Bone.Tool, Up(0.52f).Back(0.10f)).Boots("#7A2440", legOffset: 0.12f, size: 1.1f);
        Vector3 head = Up(0.31f).Ahead(0.08f), size = Size(width: 0.54f, height: 0.46f, depth: 0.50f);
        s.On(Bone.Body).Use(fur).Ball(head, size, taper: -0.08f, steps: 6);
        // Three layers lie on each other: socket, glowing eye, pupil. Each is smaller than the one
        // below and the lift grows, so that the upper layers are not buried in the lower ones. The
        // pupil is 8 degrees higher and 5 degrees nearer to the middle than the eye, which turns
        // the look up to the bomb.
        s.BothSides(() => s.Use(Dark, outline: 0).Spot(head, size, Toward(left: 25, up: 12), width: 0.176f, height: 0.192f, thickness: 0.06f, steps: 4)
            .Use(EyeGlow, outline: 0).Spot(head, size, Toward(left: 25, up: 12), width: 0.144f, height: 0.16f, thickness: 0.05f, lift: 0.018f, steps: 4)
            .Use(Dark, outline: 0).Spot(head, size, Toward(left: 20, up: 20), width: 0.048f, height: 0.06f, thickness: 0.024f, lift: 0.042f));
        s.Use("#FFD0B8").Ball(head.Down(0.07f).Ahead(0.23f), width: 0.17f, height: 0.12f, depth: 0.16f)
            .Use("#E8366A").Ball(head.Down(0.045f).Ahead(0.31f), width: 0.09f, height: 0.076f, depth: 0.07f, steps: 4);
        s.Use("#FFF6E0", outline: 0).Ball(head.Down(0.145f).Ahead(0.215f), width: 0.08f, height: 0.07f, depth: 0.04f, box: 0.5f);
        // The arms are on Body, the bomb on Tool. Each hand is centred about 0.43 from the middle
        // of the bomb, which is its radius of 0.37 plus roughly half a hand, so the two just
        // touch. A bomb of another size needs other hands.
        s.BothSides(() => s.Use(fur).Tube([
            (Left(0.22f).Up(0.30f).Ahead(0.02f), radius: 0.07f),
            (Left(0.38f).Up(0.40f).Ahead(0.02f), 0.06f),
            (Left(0.34f).Up(0.60f).Ahead(0.02f), 0.07f),
        ], steps: 3).Use("#FFD0B8").Ball(Left(0.335f).Up(0.64f).Ahead(0.03f), width: 0.14f, height: 0.16f, depth: 0.16f));
        // This size is a radius for each axis, whereas Size takes full widths. The band, skull,
        // cap and fuse are placed from the bomb and follow it. The eyes of the skull use side * 9
        // - 4, which gives 5 degrees left and 13 degrees right: 9 to each side of the skull, whose
        // own middle is 4 degrees right.
        Vector3 bomb = Up(0.86f).Back(0.12f), bombSize = new(0.37f);
        s.On(Bone.Tool).Use(iron).Ball(bomb, bombSize, steps: 7);
        // The edges of the band, at radius 0.36, are just under the surface of the bomb and its
        // middle, at 0.385, is 0.015 above it. So it looks like a raised hoop with no gap at its
        // edges.
        s.Use(band).Lathe([(radius: 0.36f, height: -0.05f), (0.385f, -0.03f), (0.385f, 0.03f), (0.36f, 0.05f)], bomb, Turned(forward: 18, leanRight: 16),
            sides: 18, steps: 1);
        // A pale skull on the bomb, which shows from above.
        s.Use("#FFF3DC", outline: 0).Spot(bomb, bombSize, Toward(right: 4, up: 40), width: 0.27f, height: 0.23f, thickness: 0.06f, steps: 4)
            .Spot(bomb, bombSize, Toward(right: 4, up: 21), width: 0.16f, height: 0.14f, thickness: 0.06f, steps: 4)
            .Use(Dark, outline: 0).ForEachSide(side =>
                s.Spot(bomb, bombSize, Toward(left: side * 9 - 4, up: 38), width: 0.076f, height: 0.09f, thickness: 0.04f, lift: 0.025f));
        // The cap is 0.36 up and 0.10 back, about 0.374 from the middle and so right on the
        // surface. Its turn of 16 degrees matches that direction, so it sits square on the bomb.
        // Change offset and turn together.
        s.Use(iron).Lathe([(radius: 0.02f, height: 0.08f), (0.11f, 0.07f), (0.12f, -0.03f)], bomb.Up(0.36f).Back(0.10f), Turned(back: 16), sides: 10, steps: 1);
        // The fuse starts inside the cap. The spark is a ball at its end, with a paler, smaller
        // one moved up and ahead so that it breaks through the surface.
        return s.Use(Paint.Fade(top: "#FFE2B0", bottom: "#C98A5A")).Tube([
            (bomb.Up(0.40f).Back(0.11f), radius: 0.03f),
            (bomb.Left(0.02f).Up(0.54f).Back(0.17f), 0.03f),
            (bomb.Left(0.14f).Up(0.60f).Back(0.26f), 0.03f),
            (bomb.Left(0.24f).Up(0.54f).Back(0.30f), 0.03f),
        ], steps: 2)
            .Use(Paint.Light("#FF6A2A")).Ball(bomb.Left(0.26f).Up(0.54f).Back(0.30f), radius: 0.085f, steps: 3)
            .Use(Paint.Light("#FFF6B8"), outline: 0).Ball(bomb.Left(0.26f).Up(0.56f).Back(0.27f), radius: 0.055f);
    }

    /// <summary>Thief of gold: a masked raccoon under a sack that is too full.</summary>
    public static Sculpt Pilfer(float detail)
    {
        Paint fur = Paint.Fade(top: "#C98292", bottom: "#74415E"), cream = "#FFEBD6", mask = "#3F1D3C", gold = Paint.Metal("#FFD04F"),
            sack = Paint.Fade(top: "#FFCB5C", bottom: "#D9742E");
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.14f))
            .Pivot(Bone.Head, Up(0.42f).Ahead(0.04f))
            .Pivot(Bone.Tail, Up(0.20f).Back(0.18f))
            .Pivot(Bone.Cape, Up(0.40f).Back(0.16f))
            .Pivot(Bone.ArmL, Left(0.17f).Up(0.36f).Ahead(0.04f))
            .Pivot(Bone.ArmR, Right(0.17f).Up(0.36f).Ahead(0.04f))
            .Boots(mask, legOffset: 0.10f);
        s.On(Bone.Body).Use(fur).Ball(Up(0.28f), width: 0.42f, height: 0.40f, depth: 0.36f)
            .Use(cream).Ball(Up(0.26f).Ahead(0.05f), width: 0.30f, height: 0.32f, depth: 0.30f);
        Vector3 head = Up(0.58f).Ahead(0.08f), size = Size(width: 0.60f, height: 0.46f, depth: 0.50f);
        s.On(Bone.Head).Use(fur).Ball(head, size, steps: 6);
        s.BothSides(() => s.Use(cream).Ball(head.Left(0.19f).Down(0.05f).Ahead(0.05f), width: 0.30f, height: 0.17f, depth: 0.26f, Turned(leanRight: 24)));
        // The mask is the lowest of the layers round the eye. The glowing eye and the pupil follow
        // with lifts of 0.048 and 0.076, which keeps them above this thick spot.
        s.Use(mask, outline: 0).BothSides(() =>
            s.Spot(head, size, Toward(left: 27, up: 5), width: 0.27f, height: 0.17f, thickness: 0.10f, roll: -14, lift: 0.008f, steps: 5));
        s.BothSides(() => s.Use(EyeGlow, outline: 0).Spot(head, size, Toward(left: 26, up: 5), width: 0.14f, height: 0.12f, thickness: 0.06f, lift: 0.048f,
            steps: 4)
            .Use(mask, outline: 0).Spot(head, size, Toward(left: 22, up: 5), width: 0.044f, height: 0.08f, thickness: 0.028f, lift: 0.076f)
            .Use(cream, outline: 0).Spot(head, size, Toward(left: 26, up: 27), width: 0.22f, height: 0.064f, thickness: 0.08f, roll: 14, lift: 0.006f,
                steps: 4));
        s.Use(cream).Ball(head.Down(0.08f).Ahead(0.22f), width: 0.19f, height: 0.14f, depth: 0.20f)
            .Use(mask, outline: 0).Ball(head.Down(0.045f).Ahead(0.315f), width: 0.09f, height: 0.07f, depth: 0.06f);
        // The dark inside of the ear has the same turn as the ear, but its middle is 0.04 further
        // ahead and so it stands out 0.02 in front. With different turns one would cut through the
        // other.
        s.BothSides(() => s.Use(fur).Ball(head.Left(0.23f).Up(0.20f).Back(0.02f), width: 0.21f, height: 0.24f, depth: 0.10f, Turned(back: 14, leanLeft: 24))
            .Use(mask, outline: 0).Ball(head.Left(0.23f).Up(0.20f).Ahead(0.02f), width: 0.124f, height: 0.15f, depth: 0.06f, Turned(back: 14, leanLeft: 24),
                steps: 3));

        // The sack is on the bone Cape, so that it sways a little later than the body. Coins stick out at the top.
        s.On(Bone.Cape).Use(sack).Ball(Up(0.52f).Back(0.46f), width: 0.74f, height: 0.70f, depth: 0.64f, taper: -0.12f, steps: 6)
            .Lathe([(radius: 0.15f, height: -0.04f), (0.13f, 0.06f), (0.22f, 0.17f), (0.17f, 0.17f), (0.08f, 0.08f)], Up(0.86f).Back(0.44f), Turned(back: 8),
                sides: 12);
        // The cord has the same turn and axis as the neck of the sack and lies where the neck is
        // narrowest.
        s.Use("#B0344A").Lathe([(radius: 0.13f, height: -0.03f), (0.165f, 0), (0.13f, 0.035f)], Up(0.90f).Back(0.44f), Turned(back: 8), sides: 10, steps: 1);
        s.Use(gold);
        // A coin is lathed lying flat, so a pitch of 0 leaves it flat and 90 would set it on its
        // edge. The heights from 1.03 to 1.08 are at the rim of the sack or just above it, so the
        // coins look out of the opening. Here z goes to Ahead, so negative values are behind.
        foreach (var (x, y, z, pitch, roll) in new[]
        {
            (0f, 1.03f, -0.45f, 70f, 12f),
            (-0.10f, 1.05f, -0.40f, 40f, 30f),
            (0.11f, 1.05f, -0.42f, 50f, -35f),
            (0.02f, 1.08f, -0.52f, 20f, 5f),
        })
            s.Add(Solid.Lathe([new(0, 0.022f), new(0.075f, 0.022f), new(0.09f, 0.005f), new(0.09f, -0.005f), new(0.075f, -0.022f), new(0, -0.022f)], 10, 1),
                Left(x).Up(y).Ahead(z), size: Vector3.One, Turned(forward: pitch, leanRight: roll));
        // A round badge on the back of the sack. It too is lathed flat, and the turn of 84 degrees
        // makes it face backwards, along the bulge of the cloth.
        s.Use("#FFF3C0", outline: 0).Add(Solid.Lathe([new(0, 0.014f), new(0.15f, 0.014f), new(0.15f, -0.02f)], 14, 1), Up(0.60f).Back(0.775f),
            size: Vector3.One, Turned(back: 84));
        // The arms bend up and back over the shoulders, with the paws behind the body, as if they
        // held the sack.
        s.BothSides(() => s.On(Bone.ArmL).Use(fur).Tube([
            (Left(0.17f).Up(0.36f).Ahead(0.05f), radius: 0.06f),
            (Left(0.27f).Up(0.34f).Ahead(0.10f), 0.055f),
            (Left(0.25f).Up(0.48f).Back(0.10f), 0.05f),
        ], steps: 3).Use(mask).Ball(Left(0.25f).Up(0.50f).Back(0.12f), radius: 0.065f, steps: 3));
        s.On(Bone.Tail);
        for (var i = 0; i < 5; i++)
        {
            // The tail is cut into five pieces because its paint alternates: fur for 0, 2 and 4,
            // mask for 1 and 3. Each piece covers a fifth of the way, the third from 0.4 to 0.6.
            // Neighbours take their shared end from the same At and Radius, so they meet without a
            // step. Another number of pieces needs another value than 0.2 as well. The radius
            // grows from 0.11 to 0.16 near the middle and shrinks to 0.11 again.
            float a = i / 5f, b = a + 0.2f;
            Vector3 At(float t) => new(0.30f * t + 0.24f * MathF.Sin(t * 2.2f), 0.18f + 0.16f * t * t, -0.16f - 0.30f * t);
            float Radius(float t) => 0.06f + 0.10f * MathF.Sin(0.5f + t * 2.1f);
            s.Use(i % 2 == 0 ? fur : mask).Tube([(At(a), radius: Radius(a)), (At(b), Radius(b))], sides: 7);
        }
        return s;
    }

    /// <summary>Thief of gems: a hermit crab that lives in a cut stone.</summary>
    public static Sculpt Facet(float detail)
    {
        Paint shell = Paint.Fade(top: "#FF7A4F", bottom: "#C2344A"), pale = "#FFE0C0";
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.14f))
            .Pivot(Bone.Cape, Up(0.24f).Back(0.10f))
            .Pivot(Bone.ArmL, Left(0.22f).Up(0.20f).Ahead(0.20f))
            .Pivot(Bone.ArmR, Right(0.22f).Up(0.20f).Ahead(0.20f))
            .Pivot(Bone.LegL, Left(0.20f).Up(0.18f))
            .Pivot(Bone.LegR, Right(0.20f).Up(0.18f));
        Vector3 head = Up(0.22f).Ahead(0.16f), size = Size(width: 0.58f, height: 0.34f, depth: 0.46f);
        s.On(Bone.Body).Use(shell).Ball(head, size, steps: 5);
        s.Use(Dark, outline: 0).Spot(head, size, Toward(down: 4), width: 0.15f, height: 0.056f, thickness: 0.04f);
        s.BothSides(() =>
        {
            // The stalk ends in the middle of the eye, whose ball hides its end. The pupil and the
            // lid are placed on this same oval, so they follow when the eye moves or grows.
            Vector3 eye = Left(0.13f).Up(0.47f).Ahead(0.32f), eyeSize = Size(width: 0.184f, height: 0.19f, depth: 0.17f);
            s.Use(shell).Tube([(Left(0.10f).Up(0.30f).Ahead(0.24f), radius: 0.045f), (eye, 0.045f)]).Use(EyeGlow).Ball(eye, eyeSize, steps: 4);
            s.Use(Dark, outline: 0).Spot(eye, eyeSize, Toward(right: 6, up: 26), width: 0.072f, height: 0.12f, thickness: 0.04f);
            s.Use("#B0344A").Spot(eye, eyeSize, Toward(right: 20, up: 84), width: 0.20f, height: 0.16f, thickness: 0.06f, steps: 3);
        });
        // The stone: a wide girdle, a flat table, facets that catch the light.
        Paint gem = Paint.Fade(top: "#9FF6FF", bottom: "#2C9BEA", shine: 1);
        // A single step and flat shading keep the eight sides as hard facets. The lower point is
        // sunk in the body, close to the pivot of Cape, so the stone sways about its foot and not
        // about its middle.
        s.On(Bone.Cape)
            .Use(gem).Add(Solid.Lathe([new(0, -0.30f), new(0.44f, 0.10f), new(0.42f, 0.16f), new(0.26f, 0.34f), new(0, 0.34f)], 8, 1), Up(0.50f).Back(0.20f),
                size: Vector3.One, Turned(back: 16, left: 22), flatShade: true);
        s.BothSides(() =>
        {
            s.On(Bone.LegL).Use(shell);
            // The three legs of a side share one bone and move as one. They fan out: the factors
            // 0.7 and 1.3 put the feet further apart than the hips. For z = 0.10 the leg starts at
            // 0.07, has its knee at 0.10 and its foot at 0.13. The knee is the highest point, at
            // 0.26, and the foot ends just above the ground.
            foreach (var (z, reach) in new[] { (0.10f, 0.50f), (-0.06f, 0.52f), (-0.22f, 0.46f) })
                s.Tube([
                    (Left(0.20f).Up(0.20f).Ahead(z * 0.7f), radius: 0.05f),
                    (Left(reach - 0.10f).Up(0.26f).Ahead(z), 0.045f),
                    (Left(reach).Up(0.02f).Ahead(z * 1.3f), 0.012f),
                ], steps: 2);
            // Claws: a palm and two fingers.
            s.On(Bone.ArmL).Use(shell).Tube([(Left(0.22f).Up(0.20f).Ahead(0.22f), radius: 0.05f), (Left(0.42f).Up(0.22f).Ahead(0.36f), 0.06f)], steps: 2)
                .Ball(Left(0.42f).Up(0.24f).Ahead(0.46f), width: 0.27f, height: 0.21f, depth: 0.29f);
            // The fingers stay on ArmL with the palm and start inside it. The tips bend towards
            // each other, the outer one to 0.40 left and the inner one to 0.35, and the outer one
            // is longer, so the claw looks almost closed.
            s.Use(Paint.Grow(root: "#E0503E", tip: "#FFE0C0")).Tube([
                (Left(0.48f).Up(0.24f).Ahead(0.54f), radius: 0.075f),
                (Left(0.50f).Up(0.25f).Ahead(0.68f), 0.06f),
                (Left(0.40f).Up(0.25f).Ahead(0.78f), 0.008f),
            ], steps: 3)
                .Tube([
                    (Left(0.34f).Up(0.24f).Ahead(0.54f), radius: 0.055f),
                    (Left(0.31f).Up(0.24f).Ahead(0.64f), 0.04f),
                    (Left(0.35f).Up(0.24f).Ahead(0.71f), 0.008f),
                ], steps: 3);
        });
        return s;
    }
}
