/*
 * Builds the models of three small monsters from balls, tubes, lathed profiles and plates, and
 * holds the paints and the angry face that monsters share. A recipe creates a Sculpt, sets the
 * bone pivots, adds shapes through chained calls and returns that same Sculpt. The Sculpt carries
 * state: the bone chosen with On and the paint chosen with Use stay in force for the shapes after
 * them, so moving a line can change both. AngryEyes places its spots by angle on an ellipsoid, so
 * it needs the same centre and size as the ball beneath it. Left is +X, up +Y, ahead +Z.
 */
namespace Content;

/// <summary>The monsters. All have warm colours (the floor is cool) and glowing yellow eyes, so that players recognise them as one side.</summary>
public static partial class MonsterRecipes
{
    /// <summary>
    /// Shared paints, so a change shows on several monsters: AngryEyes puts EyeGlow and Dark into
    /// its faces, and Horn colours horns, claws and spikes.
    /// </summary>
    public static readonly Paint EyeGlow = Paint.Light("#FFE45C"), Horn = Paint.Fade(top: "#FFF3DC", bottom: "#D8B48C"), Dark = "#3A1530";

    /// <summary>Adds angry eyes: dark sockets, glowing eyes, and heavy brows that cover a part of them.</summary>
    /// <param name="head">Centre of the head.</param>
    /// <param name="size">Radii of the head.</param>
    /// <param name="yaw">Degrees between each eye and the middle of the face.</param>
    /// <param name="pitch">Degrees above the middle of the head.</param>
    /// <param name="radius">Radius of an eye.</param>
    /// <param name="brow">Paint of the brows.</param>
    /// <param name="browTilt">Degrees by which the brows slope towards the nose.</param>
    public static Sculpt AngryEyes(this Sculpt s, Vector3 head, Vector3 size, float yaw, float pitch, float radius, Paint brow, float browTilt = 24) =>
        s.BothSides(() => s.Use(Dark, outline: 0).Spot(head, size, Toward(left: yaw, up: pitch), width: radius * 2.5f, height: radius * 2.3f,
            thickness: radius * 0.8f, steps: 4)
            .Use(EyeGlow, outline: 0).Spot(head, size, Toward(left: yaw, up: pitch - 1), width: 2 * radius, height: radius * 1.7f, thickness: radius * 0.7f,
                lift: radius * 0.25f, steps: 4)
            .Use(Dark, outline: 0).Spot(head, size, Toward(left: yaw - 4, up: pitch - 2), width: radius * 0.56f, height: radius, thickness: radius * 0.4f,
                lift: radius * 0.55f)
            .Use(brow, outline: 0).Spot(head, size, Toward(left: yaw, up: pitch + float.RadiansToDegrees(MathF.Atan(radius * 0.9f / size.Y))),
                width: radius * 3, height: radius, thickness: radius * 1.8f, roll: browTilt, lift: radius * 0.2f));

    /// <summary>Adds glowing eyes under angry brows.</summary>
    /// <param name="eyes">Direction of the left eye, seen from the middle of the head. The right eye mirrors it.</param>
    /// <param name="browTilt">Degrees by which the brows slope towards the nose.</param>
    public static Sculpt AngryEyes(this Sculpt s, Vector3 head, Vector3 headSize, Bearing eyes, float radius, Paint brow, float browTilt = 24) =>
        s.AngryEyes(head, headSize, eyes.Yaw, eyes.Pitch, radius, brow, browTilt);

    /// <summary>A mushroom that hops. Its cap sits back so that the face shows from above.</summary>
    public static Sculpt Sporeling(float detail)
    {
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.10f))
            .Pivot(Bone.Head, Up(0.45f))
            .Pivot(Bone.LegL, Left(0.14f).Up(0.15f))
            .Pivot(Bone.LegR, Right(0.14f).Up(0.15f));
        // The body's centre and size are kept in variables because the ball, the eyes and the
        // mouth must agree on them. The cap's position and tilt are shared in the same way by both
        // lathes and the spots.
        Vector3 body = Up(0.36f).Ahead(0.06f), size = Size(width: 0.66f, height: 0.62f, depth: 0.60f), cap = Up(0.60f).Back(0.08f), tilt = Turned(back: 27);
        s.On(Bone.Body).Use(Paint.Fade(top: "#FFE9D0", bottom: "#E5B293")).Ball(body, size, steps: 6)
            .AngryEyes(body, size, eyes: Toward(left: 26, up: 10), radius: 0.085f, brow: "#B32652");
        s.Use(Dark, outline: 0).Spot(body, size, Toward(down: 18), width: 0.20f, height: 0.08f, thickness: 0.04f);
        // Only the left foot is described. BothSides mirrors it, which is why LegR needs a pivot
        // above but no shapes of its own.
        s.BothSides(() => s.On(Bone.LegL).Use("#A8425C").Ball(Left(0.17f).Up(0.075f).Ahead(0.04f), width: 0.24f, height: 0.16f, depth: 0.34f, steps: 4));
        // The profile runs from the crown (radius 0, height 0.40) out to the rim (0.46, 0) and
        // back in underneath. The pale band reaches 0.475, so it stands 0.015 outside the rim
        // instead of sharing its surface.
        s.On(Bone.Head)
            .Use(Paint.Fade(top: "#FF4F6E", bottom: "#B3204F")).Lathe([(radius: 0, height: 0.40f), (0.22f, 0.36f), (0.41f, 0.18f), (0.46f, 0.0f),
                (0.38f, -0.05f), (0.15f, 0.0f)], cap, rotation: tilt, sides: 18)
            .Use("#FFD9CC", outline: 0).Lathe([(radius: 0.44f, height: 0.045f), (0.475f, 0.0f), (0.40f, -0.075f), (0.2f, -0.03f)], cap, rotation: tilt,
                sides: 18, steps: 1);
        s.Use("#FFE9D0", outline: 0);
        // Yaw, pitch and radius of each spot. Pitch 66 lies near the crown and 14 near the rim,
        // where the spots are smaller.
        foreach (var (yaw, pitch, radius) in new[]
        {
            (10f, 66f, 0.10f),
            (75f, 38f, 0.085f),
            (-65f, 42f, 0.095f),
            (150f, 45f, 0.10f),
            (-140f, 35f, 0.08f),
            (5f, 28f, 0.08f),
            (-32f, 14f, 0.05f),
            (105f, 14f, 0.05f),
        })
        {
            // Each spot is modelled around the origin on an upright ellipsoid that approximates
            // the cap: radii 0.452 and 0.392 against the profile's 0.46 and 0.40. The angles above
            // can thus ignore the tilt.
            var spot = new Sculpt(detail)
                .Use("#FFE9D0", outline: 0).Spot(default, new(0.452f, 0.392f, 0.452f), Toward(left: yaw, up: pitch), width: 2 * radius, height: 2 * radius,
                    thickness: 0.044f);
            // Moves the spot to the cap with the same position and tilt as the lathes. With other
            // values the spots would float off the cap or sink into it.
            s.AddCopy(spot, cap, Compass.RotationMatrix(tilt), Bone.Head);
        }
        return s;
    }

    /// <summary>An imp: nearly all head, two horns, a wide grin, claws.</summary>
    public static Sculpt Imp(float detail)
    {
        Paint skin = Paint.Fade(top: "#FF9B3D", bottom: "#D9502A");
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.18f))
            .Pivot(Bone.Head, Up(0.2f))
            .Pivot(Bone.ArmL, Left(0.30f).Up(0.36f))
            .Pivot(Bone.ArmR, Right(0.30f).Up(0.36f))
            .Pivot(Bone.LegL, Left(0.13f).Up(0.18f))
            .Pivot(Bone.LegR, Right(0.13f).Up(0.18f))
            .Pivot(Bone.Tail, Up(0.2f).Back(0.25f));
        Vector3 head = Up(0.47f), size = Size(width: 0.76f, height: 0.70f, depth: 0.68f);
        // One ball serves as head and torso, and it hangs on Bone.Body. The face, teeth, horns and
        // ears stay on that bone too, because no other On comes before the arms.
        s.On(Bone.Body).Use(skin).Ball(head, size, box: 0.1f, taper: 0.08f, steps: 6)
            .AngryEyes(head, size, eyes: Toward(left: 25, up: 14), radius: 0.085f, brow: "#B03A22");
        s.Use(Dark, outline: 0).Spot(head, size, Toward(down: 14), width: 0.40f, height: 0.15f, thickness: 0.06f, steps: 4)
            .Use("#FFF6E0", outline: 0).BothSides(() => s.Tube([
                (Left(0.10f).Up(0.42f).Ahead(0.345f), radius: 0.035f),
                (Left(0.10f).Up(0.33f).Ahead(0.36f), 0.006f),
            ], sides: 6));
        // The side is positive for the left and negative for the right. It flips positions and
        // also the lean, so that both ears point outwards: leanRight -75 on the left, 75 on the
        // right.
        s.ForEachSide(side => s.Use(Horn).Tube([
            (Left(side * 0.24f).Up(0.70f), radius: 0.10f),
            (Left(side * 0.42f).Up(0.84f).Ahead(0.02f), 0.075f),
            (Left(side * 0.42f).Up(1.04f).Ahead(0.10f), 0.008f),
        ]).Use(skin).Plate([new(-0.06f, 0), new(-0.02f, 0.20f), new(0.07f, 0.02f)], halfThickness: 0.03f, Left(side * 0.36f).Up(0.48f).Back(0.02f),
            Turned(leanRight: side * -75)));
        s.BothSides(() =>
        {
            // The arm tube starts exactly at the ArmL pivot (0.30, 0.36), so the shoulder stays in
            // place when the arm swings.
            s.On(Bone.ArmL).Use(skin).Tube([(Left(0.30f).Up(0.36f), radius: 0.065f), (Left(0.42f).Up(0.24f).Ahead(0.10f), 0.085f)], steps: 2)
                .Use(Horn).Ball(Left(0.44f).Up(0.20f).Ahead(0.17f), width: 0.12f, height: 0.06f, depth: 0.12f, steps: 3);
            s.On(Bone.LegL).Use("#8E2F2A").Ball(Left(0.14f).Up(0.08f).Ahead(0.04f), width: 0.20f, height: 0.17f, depth: 0.28f, steps: 4);
        });
        return s.On(Bone.Tail).Use(skin).Tube([
            (Up(0.24f).Back(0.28f), radius: 0.06f),
            (Up(0.20f).Back(0.48f), 0.045f),
            (Up(0.36f).Back(0.62f), 0.03f),
        ], steps: 2)
            .Use("#8E2F2A").Ball(Up(0.42f).Back(0.64f), width: 0.18f, height: 0.18f, depth: 0.08f, Turned(forward: 20, leanRight: 45), box: 0.6f, steps: 3);
    }

    /// <summary>A flying bat, mostly wings and ears.</summary>
    public static Sculpt Flit(float detail)
    {
        Paint fur = Paint.Fade(top: "#B45AE0", bottom: "#6A2C9C"), skin = Paint.Fade(top: "#F07AC0", bottom: "#B0408E");
        var s = new Sculpt(detail).Pivot(Bone.Body, Up(0.9f)).Pivot(Bone.WingL, Left(0.20f).Up(0.95f)).Pivot(Bone.WingR, Right(0.20f).Up(0.95f));
        Vector3 head = Up(0.90f), size = Size(width: 0.54f, height: 0.50f, depth: 0.50f);
        s.On(Bone.Body).Use(fur).Ball(head, size, steps: 6).AngryEyes(head, size, eyes: Toward(left: 25, up: 8), radius: 0.07f, brow: "#4E1F78");
        // Ears and fangs come before the first On for a wing, and so stay on Bone.Body with the
        // head.
        s.ForEachSide(side => s.Use(fur).Plate([new(-0.10f, 0), new(-0.08f, 0.18f), new(0.04f, 0.36f), new(0.10f, 0.14f), new(0.08f, 0)],
            halfThickness: 0.045f, Left(side * 0.15f).Up(1.06f), Turned(back: 14, leanRight: side * -20))
            .Use("#FFF6E0", outline: 0).Tube([
                (Left(side * 0.06f).Up(0.80f).Ahead(0.215f), radius: 0.025f),
                (Left(side * 0.06f).Up(0.71f).Ahead(0.225f), 0.004f),
            ], sides: 5));
        // Along the wing, v runs from root to tip (x from 0.16 to 0.82), and u runs across it from
        // the rear edge (-1) to the front (1). As 9.4 is about three half turns, the squared sine
        // has three humps, which pull the rear edge forward by up to 0.07 and make three scallops.
        // The factor u * u fades them to nothing at the middle, so no crease shows. The fur tube
        // roughly follows the front edge, so change both together.
        s.BothSides(() => s.On(Bone.WingL)
            .Use(skin).Cloth((u, v) => new(0.16f + 0.66f * v, 0.95f + 0.22f * MathF.Sin(v * 2.6f),
                u * (0.13f + 0.17f * MathF.Sin(v * 2.4f)) - 0.05f - 0.10f * v * v + (u < 0 ? 0.07f * u * u * MathF.Pow(MathF.Sin(v * 9.4f), 2) : 0)),
                halfThickness: 0.03f, columns: 4, rows: 9)
            .Use(fur).Tube([
                (Left(0.18f).Up(0.96f).Ahead(0.10f), radius: 0.04f),
                (Left(0.50f).Up(1.18f).Ahead(0.24f), 0.035f),
                (Left(0.84f).Up(1.08f).Ahead(0.02f), 0.012f),
            ], steps: 2));
        return s;
    }
}
