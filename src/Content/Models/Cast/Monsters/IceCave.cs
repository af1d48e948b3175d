/*
 * Builds three monster models out of simple solids. A method makes a new Sculpt at the given
 * detail, sets the pivots of its bones, adds the shapes and returns the Sculpt. On and Use choose
 * a bone and a paint that stay in force for the shapes after them, so the order of the statements
 * decides which bone moves a shape. Where both sides of a body match, the code describes the left
 * one and BothSides mirrors it.
 */
namespace Content;

/// <summary>Monsters of the second chapter, the ice cave: berry red, plum and cream, to stand out from the blue floor there.</summary>
public static partial class MonsterRecipes
{
    /// <summary>Archer: a thick parka, fur around two eyes, and a long blowpipe like a horn.</summary>
    public static Sculpt Huffle(float detail)
    {
        Paint coat = Paint.Fade(top: "#FFA544", bottom: "#C9482F"), fur = Paint.Fade(top: "#FFF3DE", bottom: "#EDB89C"),
            wood = Paint.Fade(top: "#B5623F", bottom: "#6E2F3A"),
            gold = Paint.Metal("#FFC64B");
        // The pivots are set here, so the later calls of On only name a bone. Boots selects the
        // leg bones and its own paint, which is why the coat has to choose both anew. Its size of
        // 1.1 lifts the leg pivot to 0.18 * 1.1 = 0.198.
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.14f))
            .Pivot(Bone.Head, Up(0.40f))
            .Pivot(Bone.Hair, Up(0.94f).Back(0.16f))
            .Boots("#5A2440", 0.12f, 1.1f);
        // The hem is widest at a radius of 0.31, while the coat is only 0.28 wide to each side, so
        // the fur stands out around it.
        s.On(Bone.Body).Use(coat).Ball(Up(0.31f).Back(0.02f), width: 0.56f, height: 0.48f, depth: 0.50f, box: 0.1f, taper: -0.12f)
            .Use(fur).Lathe([(radius: 0.24f, height: 0.11f), (0.31f, 0.13f), (0.30f, 0.21f), (0.24f, 0.21f)], Back(0.02f), sides: 14, steps: 1);
        Vector3 head = Up(0.66f).Ahead(0.04f), size = Size(width: 0.60f, height: 0.54f, depth: 0.54f);
        // The hood is larger than the face but sits 0.12 further back. Its front ends 0.30 - 0.12
        // = 0.18 ahead of the middle of the head and the face reaches 0.27, so the face looks out
        // of it.
        s.On(Bone.Head).Use(coat).Ball(head.Up(0.03f).Back(0.12f), width: 0.72f, height: 0.66f, depth: 0.60f, steps: 6);
        s.Use("#7A2A55").Ball(head, size, steps: 5).AngryEyes(head, size, eyes: Toward(left: 26, up: 10), radius: 0.085f, brow: "#3A1530");
        // The fur opens upwards, so that the eyes show from above.
        Vector3[] ring = [.. Enumerable.Range(0, 9).Select(i => Compass.ClockDirection(i * 45 - 180))
            .Select(rim => head + new Vector3(rim.X * 0.30f, rim.Y * 0.27f + 0.01f, 0.15f - rim.Y * 0.07f))];
        // One radius belongs to each of the nine points. The angles run from -180 to 180, so the
        // first and last point coincide at the chin and close the ring. The fifth, at 0 degrees,
        // is the top: it lies only 0.08 ahead, the chin 0.22.
        s.Use(fur).Tube(ring, [0.075f, 0.085f, 0.095f, 0.10f, 0.105f, 0.10f, 0.095f, 0.085f, 0.075f], sides: 7, steps: 2);
        s.On(Bone.Hair).Use(fur).Ball(Up(1.00f).Back(0.20f), radius: 0.115f);
        // The blowpipe is on the bone Head, and so are the mittens that hold it.
        s.On(Bone.Head).Use(wood).Tube([
            (Up(0.53f).Ahead(0.27f), radius: 0.042f),
            (Up(0.52f).Ahead(0.70f), 0.052f),
            (Up(0.56f).Ahead(1.08f), 0.10f),
        ], steps: 2);
        // The ring has to be thicker than the wood inside it, which has a radius of about 0.05
        // there. The funnel starts at 1.05, before the wood ends at 1.08, so that no gap opens
        // between them.
        s.Use(gold).Tube([(Up(0.52f).Ahead(0.50f), radius: 0.065f), (Up(0.52f).Ahead(0.56f), 0.065f)])
            .Tube([(Up(0.555f).Ahead(1.05f), radius: 0.12f), (Up(0.57f).Ahead(1.14f), 0.16f)])
            .Use(Paint.Light("#FF3D7F"), outline: 0).Ball(Up(0.58f).Ahead(1.25f), width: 0.19f, height: 0.19f, depth: 0.12f, steps: 3);
        // The hands lie at different depths, which a mirrored shape could not give, so side enters
        // the numbers as a sign. For 1 the wrist is 0.42 + 0.09 = 0.51 ahead, for -1 it is 0.33
        // ahead on the other side.
        return s.ForEachSide(side => s.Use(coat).Tube([
            (Left(side * 0.22f).Up(0.40f).Ahead(0.04f), radius: 0.085f),
            (Left(side * 0.27f).Up(0.42f).Ahead(0.24f), 0.08f),
            (Left(side * 0.10f).Up(0.48f).Ahead(0.42f + side * 0.09f), 0.08f),
        ], steps: 3).Use(fur).Ball(Left(side * 0.06f).Up(0.50f).Ahead(0.44f + side * 0.10f), width: 0.17f, height: 0.16f, depth: 0.16f));
    }

    /// <summary>Summoner: a shaggy drummer under antlers wider than itself.</summary>
    public static Sculpt Tomtom(float detail)
    {
        Paint fur = Paint.Grow(root: "#C2488E", tip: "#FF9ACB"), skin = Paint.Fade(top: "#FFD9B0", bottom: "#E89A8A"),
            antler = Paint.Grow(root: "#C98A5A", tip: "#FFF0CC"),
            gold = Paint.Metal("#FFC64B");
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.12f))
            .Pivot(Bone.Head, Up(0.62f))
            .Pivot(Bone.ArmL, Left(0.26f).Up(0.56f).Ahead(0.04f))
            .Pivot(Bone.ArmR, Right(0.26f).Up(0.56f).Ahead(0.04f))
            .Boots(skin, 0.14f, 1.2f);
        s.On(Bone.Body)
            .Use(Paint.Fade(top: "#F06AAE", bottom: "#9A2E74")).Ball(Up(0.42f).Back(0.03f), width: 0.62f, height: 0.68f, depth: 0.54f, taper: -0.14f);
        // Yaw and height of each tuft of fur. The lower row has five tufts, and the four of the
        // upper row hang over the gaps between them. The yaws stay within 95 and 265, which leaves
        // the side around yaw 0 bare.
        foreach (var (yaw, y) in new[]
        {
            (95, 0.40f),
            (135, 0.44f),
            (180, 0.40f),
            (225, 0.44f),
            (265, 0.40f),
            (115, 0.66f),
            (160, 0.68f),
            (205, 0.68f),
            (250, 0.66f),
        })
        {
            var spoke = new Spoke(0, yaw);
            // A tuft starts inside the body, swells and hangs down to a thin tip. For y = 0.40 it
            // falls from a height of 0.45 to 0.10. Tips of the upper row end at 0.36 or 0.38,
            // below the roots of the lower row, and so cover them.
            s.Use(fur).Tube([
                (spoke.At(radius: 0.19f, height: y + 0.05f), radius: 0.10f),
                (spoke.At(radius: 0.335f, height: y - 0.08f), 0.13f),
                (spoke.At(radius: 0.40f, height: y - 0.30f), 0.008f),
            ], thickness: 0.5f, up: spoke.Direction, sides: 6, steps: 2);
        }
        Vector3 head = Up(0.84f).Ahead(0.06f), size = Size(width: 0.56f, height: 0.48f, depth: 0.50f);
        s.On(Bone.Head)
            .Use(Paint.Fade(top: "#F47AB8", bottom: "#A83A80")).Ball(head.Up(0.04f).Back(0.06f), width: 0.65f, height: 0.58f, depth: 0.56f, steps: 6);
        s.Use(skin).Ball(head, size, steps: 5).AngryEyes(head, size, eyes: Toward(left: 25, up: 4), radius: 0.08f, brow: "#6E1F48");
        // Two teeth that point up: the thick end is the lower one.
        s.Use("#FFFFFF", outline: 0).BothSides(() => s.Tube([
            (head.Left(0.075f).Down(0.15f).Ahead(0.205f), radius: 0.028f),
            (head.Left(0.08f).Down(0.07f).Ahead(0.25f), 0.005f),
        ], sides: 5));
        // Two locks of hair from the same point on the crown, one to each side. They differ in
        // length and width, so they are written one by one instead of mirrored.
        s.Use(fur).Tube([
            (head.Up(0.26f).Back(0.02f), radius: 0.10f),
            (head.Right(0.05f).Up(0.26f).Ahead(0.20f), 0.10f),
            (head.Right(0.10f).Up(0.12f).Ahead(0.30f), 0.008f),
        ], thickness: 0.6f, steps: 2)
            .Tube([
                (head.Up(0.26f).Back(0.02f), radius: 0.09f),
                (head.Left(0.12f).Up(0.25f).Ahead(0.16f), 0.08f),
                (head.Left(0.17f).Up(0.15f).Ahead(0.24f), 0.008f),
            ], thickness: 0.6f, steps: 2);
        // The antlers go on the head, but the arm, hand and drumstick on the arm bone, so On is
        // called again between them. The outermost tip is 0.92 from the middle, which makes the
        // antlers about 1.84 wide against 0.62 for the body.
        s.BothSides(() =>
        {
            Vector3 At(float x, float y, float z) => head + new Vector3(x, y, z);
            // Both branches start close to a point of the main beam and are thinner there than the
            // beam, so their open ends stay hidden in it.
            s.On(Bone.Head).Use(antler).Tube([
                (At(0.14f, 0.22f, -0.06f), radius: 0.06f),
                (At(0.38f, 0.30f, -0.10f), 0.062f),
                (At(0.64f, 0.40f, -0.06f), 0.055f),
                (At(0.76f, 0.64f, 0.0f), 0.008f),
            ], steps: 3)
                .Tube([
                    (At(0.36f, 0.29f, -0.10f), radius: 0.05f),
                    (At(0.40f, 0.46f, -0.10f), 0.045f),
                    (At(0.36f, 0.62f, -0.06f), 0.008f),
                ], steps: 2)
                .Tube([
                    (At(0.58f, 0.37f, -0.06f), radius: 0.048f),
                    (At(0.78f, 0.34f, 0.02f), 0.042f),
                    (At(0.92f, 0.42f, 0.08f), 0.008f),
                ], steps: 2);
            s.On(Bone.ArmL).Use(Paint.Fade(top: "#F06AAE", bottom: "#A83A80")).Tube([
                (Left(0.25f).Up(0.58f).Ahead(0.02f), radius: 0.10f),
                (Left(0.42f).Up(0.50f).Ahead(0.12f), 0.095f),
                (Left(0.38f).Up(0.54f).Ahead(0.30f), 0.085f),
            ], steps: 3)
                .Use(skin).Ball(Left(0.36f).Up(0.55f).Ahead(0.36f), radius: 0.08f);
            // No bone is chosen here, so that the stick stays on the arm and swings with the hand.
            s.Use("#7A3B32").Tube([(Left(0.38f).Up(0.55f).Ahead(0.30f), radius: 0.022f), (Left(0.25f).Up(0.62f).Ahead(0.56f), 0.022f)], sides: 5)
                .Use("#FFC64B").Ball(Left(0.24f).Up(0.63f).Ahead(0.59f), radius: 0.07f, steps: 3);
        });
        // The drum leans forward, so that its skin shows.
        Vector3 drum = Up(0.36f).Ahead(0.36f), tilt = Turned(forward: 24);
        // Back to the body, as the arm bone was the last one chosen. The shell, rim and skin of
        // the drum share one position and tilt, so their heights count along the same leaning
        // axis. Change these for all three or the drum comes apart.
        s.On(Bone.Body)
            .Use(Paint.Fade(top: "#E2384E", bottom: "#8E1F44")).Lathe([(radius: 0.16f, height: -0.15f), (0.235f, -0.14f), (0.25f, 0), (0.235f, 0.12f),
                (0.16f, 0.12f)], drum, rotation: tilt, sides: 14, steps: 1);
        s.Use(gold).Lathe([(radius: 0.22f, height: 0.08f), (0.265f, 0.09f), (0.265f, 0.14f), (0.20f, 0.145f)], drum, rotation: tilt, sides: 14, steps: 1);
        // The skin starts at radius 0, which closes the top. It reaches out to 0.215, past the
        // inner edge of the rim at 0.20, and then turns down inside the rim, so no gap shows.
        return s.Use("#FFF3DC", outline: 0).Lathe([(radius: 0, height: 0.15f), (0.215f, 0.148f), (0.215f, 0.10f)], drum, rotation: tilt, sides: 14, steps: 1);
    }

    /// <summary>Bomber: a floating puffer fish with spikes on all sides.</summary>
    public static Sculpt Prickle(float detail)
    {
        Paint skin = Paint.Fade(top: "#A84AD0", bottom: "#FFB0A0"), spike = Paint.Grow(root: "#FF7A9C", tip: "#FFF6E6"),
            fin = Paint.Grow(root: "#D0449A", tip: "#FFC06A");
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.72f))
            .Pivot(Bone.ArmL, Left(0.34f).Up(0.70f).Ahead(0.02f))
            .Pivot(Bone.ArmR, Right(0.34f).Up(0.70f).Ahead(0.02f))
            .Pivot(Bone.Tail, Up(0.74f).Back(0.34f));
        Vector3 body = Up(0.72f), size = Size(width: 0.76f, height: 0.70f, depth: 0.74f);
        s.On(Bone.Body).Use(skin).Ball(body, size, steps: 7);
        // The layers of an eye lie on the same spot and are told apart by lift: the socket at 0,
        // the glow at 0.022, the pupil at 0.062. A layer with too little lift would vanish in the
        // one below. The pupil is 4 degrees nearer to the nose.
        s.BothSides(() => s.Use(Dark, outline: 0).Spot(body, size, Toward(left: 30, up: 18), width: 0.23f, height: 0.23f, thickness: 0.10f, steps: 4)
            .Use(EyeGlow, outline: 0).Spot(body, size, Toward(left: 30, up: 18), width: 0.188f, height: 0.188f, thickness: 0.09f, lift: 0.022f, steps: 4)
            .Use(Dark, outline: 0).Spot(body, size, Toward(left: 26, up: 18), width: 0.06f, height: 0.096f, thickness: 0.04f, lift: 0.062f)
            .Use("#6E2C9C", outline: 0).Spot(body, size, Toward(left: 31, up: 35), width: 0.25f, height: 0.084f, thickness: 0.12f, roll: 22, lift: 0.02f,
                steps: 4));
        // The mouth, a ring with a hole. Its axis points up until the turn by 84 degrees tips it
        // ahead, still slightly raised.
        s.Use("#FF6A8C").Add(Solid.Lathe([new(0.035f, -0.03f), new(0.095f, -0.01f), new(0.085f, 0.045f), new(0.03f, 0.03f)], 10, 1),
            body.Down(0.06f).Ahead(0.37f), size: Vector3.One, Turned(forward: 84));
        // Yaw and pitch of each spike. Closer to the front than a yaw of 72 there are only pitches
        // of 62 and -52, which keeps the eyes and the mouth clear.
        foreach (var (yaw, pitch) in new[]
        {
            (26, 62),
            (-26, 62),
            (72, 38),
            (-72, 38),
            (122, 34),
            (-122, 34),
            (180, 46),
            (180, 84),
            (84, 2),
            (-84, 2),
            (150, 0),
            (-150, 0),
            (0, -52),
            (80, -42),
            (-80, -42),
            (165, -40),
        })
        {
            var direction = Compass.Direction(yaw, pitch);
            // Multiplying by size axis by axis makes the roots follow the oval body instead of a
            // sphere. The tip gets the same 0.20 on each axis, so it extends straight along the
            // direction.
            s.Use(spike).Tube([
                (body + direction * size * 0.92f, radius: 0.075f),
                (body + direction * (size + new Vector3(0.20f)), 0.006f),
            ], sides: 6);
        }
        s.BothSides(() => s.On(Bone.ArmL).Use(fin).Tube([
            (Left(0.34f).Up(0.66f).Ahead(0.06f), radius: 0.04f),
            (Left(0.50f).Up(0.62f).Ahead(0.04f), 0.10f),
            (Left(0.62f).Up(0.70f), 0.04f),
        ], thickness: 0.35f, up: Ahead(1)));
        // On stands outside BothSides here, so both lobes of the fin belong to the one tail bone.
        // They share a root in the middle and fork to 0.20 on either side.
        return s.On(Bone.Tail).Use(fin).BothSides(() => s.Tube([
            (Up(0.74f).Back(0.32f), radius: 0.06f),
            (Left(0.06f).Up(0.78f).Back(0.52f), 0.10f),
            (Left(0.20f).Up(0.84f).Back(0.68f), 0.01f),
        ], thickness: 0.5f, up: Up(1)));
    }
}
