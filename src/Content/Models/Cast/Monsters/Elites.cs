/*
 * Builds three large, armed monsters, shape by shape, on the same Sculpt that carries the current
 * bone and paint from call to call. Each recipe sets its pivots first, then models the torso, head
 * and limbs, and last the weapon on Bone.Tool, laid out ahead from a grip point in the right fist.
 * Shapes are given in model space, not relative to their bone, so a pivot, the limb around it and
 * the grip must be moved together. Symmetric shapes go through BothSides, which mirrors a left
 * half, or ForEachSide, which passes a sign.
 */
namespace Content;

/// <summary>One elite for each chapter, with something heavy in its right hand: a maul, an anchor, a clapper.</summary>
public static partial class MonsterRecipes
{
    /// <summary>Sunken garden: a horned brute in gilded plates with a stone maul, broad-shouldered and twice as large as an imp.</summary>
    public static Sculpt Brute(float detail)
    {
        Paint skin = Paint.Fade(top: "#C2457E", bottom: "#7A2458"), plate = Paint.Metal("#4A3A66", shine: 0.8f), gold = Paint.Metal("#FFC64B"),
            stone = Paint.Fade(top: "#A896B4", bottom: "#6A5878");
        // The Tool pivot lies within 0.01 of the grip point used below, so the maul turns in the
        // fist and not around some distant point.
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.45f))
            .Pivot(Bone.Head, Up(1.05f).Ahead(0.2f))
            .Pivot(Bone.ArmL, Left(0.50f).Up(1.05f))
            .Pivot(Bone.HandL, Left(0.70f).Up(0.72f))
            .Pivot(Bone.ArmR, Right(0.50f).Up(1.05f))
            .Pivot(Bone.HandR, Right(0.70f).Up(0.72f))
            .Pivot(Bone.Tool, Right(0.76f).Up(0.42f).Ahead(0.10f))
            .Pivot(Bone.LegL, Left(0.22f).Up(0.45f))
            .Pivot(Bone.LegR, Right(0.22f).Up(0.45f));
        s.On(Bone.Body).Use(skin).Ball(Up(0.82f), width: 1.04f, height: 0.92f, depth: 0.80f, box: 0.15f, taper: 0.12f, steps: 7)
            .Use(Paint.Fade(top: "#F2A0A8", bottom: "#C46A84")).Ball(Up(0.70f).Ahead(0.12f), width: 0.76f, height: 0.68f, depth: 0.64f);
        // The gem's centre is at 0.39 ahead, just beyond the belt's front at 0.38 (half its
        // depth), so about half of the gem stands out.
        s.Use(gold).Ball(Up(0.46f), width: 0.92f, height: 0.14f, depth: 0.76f, box: 0.4f)
            .Use(Paint.Light("#FF4F6E", glow: 0.6f)).Ball(Up(0.46f).Ahead(0.39f), width: 0.18f, height: 0.16f, depth: 0.08f, steps: 5);
        // The last profile point turns inwards, from radius 0.48 to 0.42, and gives the back plate
        // a rim with visible thickness.
        s.Use(plate).Lathe([(radius: 0, height: 0.20f), (0.30f, 0.12f), (0.48f, -0.08f), (0.42f, -0.12f)], Up(1.12f).Back(0.14f), Turned(back: 18));
        Vector3 head = Up(1.20f).Ahead(0.26f), size = Size(width: 0.66f, height: 0.58f, depth: 0.58f);
        s.On(Bone.Head).Use(skin).Ball(head, size, box: 0.15f, steps: 6).AngryEyes(head, size, eyes: Toward(left: 24, up: 8), radius: 0.075f, brow: "#5A1A44");
        s.Use(Paint.Fade(top: "#D85A8C", bottom: "#9A2F64")).Ball(head.Down(0.12f).Ahead(0.10f), width: 0.54f, height: 0.28f, depth: 0.48f, box: 0.2f);
        // The tusks and horns are placed relative to the head, so they follow if it is moved. The
        // gold band starts on the horn's own axis: at 0.43 to the left the horn has risen to about
        // 0.215 and is about 0.112 thick in radius, so a band of 0.125 just covers it. Bending or
        // thickening the horn means adjusting the band.
        s.BothSides(() => s.Use(Horn).Tube([
            (head.Left(0.17f).Down(0.12f).Ahead(0.30f), radius: 0.05f),
            (head.Left(0.21f).Ahead(0.38f), 0.045f),
            (head.Left(0.19f).Up(0.10f).Ahead(0.38f), 0.008f),
        ]).Tube([
            (head.Left(0.22f).Up(0.16f), radius: 0.115f),
            (head.Left(0.52f).Up(0.24f), 0.11f),
            (head.Left(0.66f).Up(0.46f).Ahead(0.10f), 0.075f),
            (head.Left(0.56f).Up(0.66f).Ahead(0.22f), 0.008f),
        ]).Use(gold).Tube([(head.Left(0.43f).Up(0.215f), radius: 0.125f), (head.Left(0.53f).Up(0.26f).Ahead(0.01f), 0.12f)]));
        s.BothSides(() =>
        {
            // Left bones only: BothSides mirrors the shapes onto the right arm and leg.
            var (arm, hand) = (Bone.ArmL, Bone.HandL);
            // The function grades the arm by height around the elbow pivot at 0.72: it gives 0 at
            // 0.85, 0.5 at 0.75 and 1 at 0.65. This lets one unbroken tube bend there. Above and
            // below it runs past that range, for instance to -1 at the shoulder.
            s.On(arm, p => (0.85f - p.Y) / 0.2f).Use(skin).Tube([
                (Left(0.46f).Up(1.05f), radius: 0.18f),
                (Left(0.70f).Up(0.75f), 0.16f),
                (Left(0.76f).Up(0.50f).Ahead(0.08f), 0.17f),
            ]);
            // On without a function ends the grading, so that the shoulder plate stays rigid.
            s.On(arm).Use(plate).Ball(Left(0.56f).Up(1.12f), width: 0.56f, height: 0.38f, depth: 0.54f, Turned(leanLeft: 32), box: 0.1f)
                .Use(gold).Tube([(Left(0.62f).Up(1.22f), radius: 0.09f), (Left(0.76f).Up(1.46f), 0.008f)], steps: 2);
            s.On(hand).Use(gold).Ball(Left(0.745f).Up(0.58f).Ahead(0.05f), width: 0.38f, height: 0.14f, depth: 0.38f, box: 0.3f)
                .Use(skin).Ball(Left(0.77f).Up(0.42f).Ahead(0.10f), width: 0.34f, height: 0.32f, depth: 0.34f, box: 0.2f);
            s.On(Bone.LegL).Use(skin).Tube([(Left(0.22f).Up(0.50f), radius: 0.19f), (Left(0.24f).Up(0.15f), 0.16f)], steps: 2)
                .Use(plate).Ball(Left(0.25f).Up(0.11f).Ahead(0.06f), width: 0.38f, height: 0.24f, depth: 0.50f, box: 0.25f);
        });
        // The mirror image of the left fist's centre, so the handle passes through the middle of
        // the right fist.
        Vector3 grip = Right(0.77f).Up(0.42f).Ahead(0.10f);
        s.On(Bone.Tool).Use("#6B3B2E").Tube([(grip - Vector3.UnitZ * 0.35f, radius: 0.06f), (grip + Vector3.UnitZ * 0.95f, 0.06f)]);
        // The stone is 0.48 deep around 1.05 and so begins at 0.81, while the handle ends at 0.95,
        // hidden inside. The gold band is 0.05 taller and deeper than the stone, and shows 0.025
        // on each face.
        s.Use(stone).Ball(grip.Ahead(1.05f), width: 0.68f, height: 0.48f, depth: 0.48f, box: 0.55f, steps: 6)
            .Use(gold).Ball(grip.Ahead(1.05f), width: 0.24f, height: 0.53f, depth: 0.53f, box: 0.5f);
        // The spikes start at 0.30, inside the stone's half width of 0.34, so no gap shows at
        // their roots.
        return s.ForEachSide(side => s.Use(Horn).Tube([
            (grip.Left(side * 0.30f).Ahead(1.05f), radius: 0.11f),
            (grip.Left(side * 0.50f).Ahead(1.05f), 0.008f),
        ], steps: 2));
    }

    /// <summary>Ice cave: a walrus in an admiral's coat, who fights with an anchor.</summary>
    public static Sculpt Blubbard(float detail)
    {
        Paint skin = Paint.Fade(top: "#D88AA0", bottom: "#8A4270"), pale = Paint.Fade(top: "#FFE6DC", bottom: "#E8A8AE"),
            coat = Paint.Fade(top: "#D8305A", bottom: "#6E1648"),
            gold = Paint.Metal("#FFC64B"), ivory = Paint.Grow(root: "#E8C49A", tip: "#FFFBEE"), iron = Paint.Metal("#6A4A78", shine: 0.8f),
            felt = Paint.Fade(top: "#5A2A6E", bottom: "#331440");
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.34f))
            .Pivot(Bone.Head, Up(1.18f).Ahead(0.10f))
            .Pivot(Bone.ArmL, Left(0.50f).Up(1.02f))
            .Pivot(Bone.HandL, Left(0.76f).Up(0.72f).Ahead(0.04f))
            .Pivot(Bone.ArmR, Right(0.50f).Up(1.02f))
            .Pivot(Bone.HandR, Right(0.76f).Up(0.72f).Ahead(0.04f))
            .Pivot(Bone.Tool, Right(0.84f).Up(0.46f).Ahead(0.14f))
            .Pivot(Bone.LegL, Left(0.26f).Up(0.30f))
            .Pivot(Bone.LegR, Right(0.26f).Up(0.30f))
            .Pivot(Bone.Cape, Up(0.50f).Back(0.42f));

        // A pear-shaped body, an open coat that is too tight to close, and the coat's tails.
        s.On(Bone.Body).Use(skin).Ball(Up(0.72f).Ahead(0.04f), width: 1.16f, height: 1.12f, depth: 1.00f, taper: -0.14f, steps: 7)
            .Use(pale).Ball(Up(0.66f).Ahead(0.17f), width: 0.92f, height: 0.92f, depth: 0.84f, taper: -0.1f, steps: 6);
        // A point on the coat: u goes around the body from one front edge (-1) over the middle of
        // the back (0) to the other (1), and v goes from collar (height 1.16) to hem (0.40). The
        // trim calls it with extraRadius to lie just outside the cloth.
        Vector3 Coat(float u, float v, float extraRadius = 0)
        {
            // The coat reaches 2.45 radians, about 140 degrees, to each side of the back at the
            // collar but only 2.2, about 126, at the hem. The front gap therefore widens downwards
            // and shows the belly.
            var (sin, cos) = MathF.SinCos(u * (2.45f - 0.25f * v));
            // The radius swells with the belly: about 0.48 at the collar, 0.66 near v = 0.73 and
            // 0.63 at the hem.
            var radius = 0.40f + extraRadius + 0.26f * MathF.Sin(0.3f + v * 1.75f);
            return new(sin * radius * 1.02f, 1.16f - 0.76f * v, -cos * radius * 0.90f + 0.04f);
        }
        s.Use(coat).Cloth((u, v) => Coat(u, v), halfThickness: 0.03f, columns: 18, rows: 6);
        // Passing the side as u follows the two front edges. Six points need six radii, and the
        // division must be by 5f: it spreads v from 0 to 1, where whole numbers would give 0 for
        // the first five points.
        s.Use(gold).ForEachSide(side => s.Tube([.. Enumerable.Range(0, 6).Select(i => Coat(side, i / 5f, extraRadius: 0.02f))],
            [0.035f, 0.035f, 0.035f, 0.035f, 0.035f, 0.035f], sides: 6, steps: 2));
        // The two tails meet at the middle on top (0.20 - 0.20 = 0) and part downwards: at v = 1
        // the inner edges are 0.30 - 0.13 = 0.17 from the middle. They start at height 0.56,
        // inside the coat, and come out near its hem at 0.40, so the joint stays hidden when
        // Bone.Cape swings.
        s.ForEachSide(side => s.On(Bone.Cape)
            .Use(coat).Cloth((u, v) => new(side * (0.20f + 0.10f * v) + u * (0.20f - 0.07f * v), 0.56f - 0.40f * v, -0.46f - 0.26f * v), halfThickness: 0.03f,
                columns: 4, rows: 4));

        // Head: eyes above two cushions of whiskers, tusks down to the belly.
        Vector3 head = Up(1.36f).Ahead(0.20f), headSize = Size(width: 0.84f, height: 0.74f, depth: 0.72f);
        s.On(Bone.Head).Use(skin).Ball(head, headSize, steps: 7).AngryEyes(head, headSize, eyes: Toward(left: 25, up: 12), radius: 0.092f, brow: "#6E2C58");
        s.BothSides(() =>
        {
            Vector3 cheek = head.Left(0.17f).Down(0.14f).Ahead(0.30f), cheekSize = Size(width: 0.43f, height: 0.34f, depth: 0.36f);
            s.Use(pale).Ball(cheek, cheekSize, Turned(leanLeft: 10), steps: 5).Use("#8A4270", outline: 0);
            foreach (var (yaw, pitch) in new[] { (10, 10), (38, 2), (18, -18), (48, -24) })
                s.Spot(cheek, cheekSize, Toward(left: yaw, up: pitch), width: 0.036f, height: 0.036f, thickness: 0.024f);
            // The tusk tip ends 0.60 ahead at height 0.60, while the pale belly reaches 0.59
            // ahead. A larger belly or a shorter reach would bury the tips.
            s.Use(ivory).Tube([
                (cheek.Left(0.01f).Down(0.08f).Ahead(0.04f), radius: 0.075f),
                (cheek.Left(0.05f).Down(0.34f).Ahead(0.12f), 0.065f),
                (cheek.Left(0.01f).Down(0.62f).Ahead(0.10f), 0.01f),
            ]);
            s.Use(skin).Tube([
                (cheek.Left(0.12f).Down(0.02f).Ahead(0.06f), radius: 0.05f),
                (cheek.Left(0.34f).Down(0.06f).Ahead(0.08f), 0.045f),
                (cheek.Left(0.46f).Up(0.06f).Ahead(0.04f), 0.008f),
            ], steps: 3);
        });
        s.Use("#4A1A40").Ball(head.Down(0.03f).Ahead(0.46f), width: 0.19f, height: 0.14f, depth: 0.12f);
        // The hat lies across the head, so that its whole arc shows from above.
        Vector2[] brim = [new(-0.72f, -0.10f), new(-0.60f, 0.10f), new(-0.34f, 0.30f), new(0, 0.40f), new(0.34f, 0.30f), new(0.60f, 0.10f),
            new(0.72f, -0.10f), new(0.40f, 0.0f), new(0, 0.03f), new(-0.40f, 0.0f)];
        s.Use(felt).Ball(head.Up(0.30f).Back(0.06f), width: 0.68f, height: 0.40f, depth: 0.60f);
        // The front plate leans back and the rear one forward, so they close at the top. At the
        // peak of 0.40 their middles are some 0.07 apart, less than one plate's thickness of 0.17.
        foreach (var (z, pitch) in new[] { (0.12f, -20f), (-0.20f, 16f) })
            s.Use(felt).Plate(brim, halfThickness: 0.085f, position: head.Up(0.28f).Ahead(z), Turned(forward: pitch), ridgeStart: new(-0.3f, 0.14f),
                ridgeEnd: new(0.3f, 0.14f));
        // Takes just the first seven brim points, the upper edge; the last three are the lower
        // one. The factors 0.95 and -0.36 imitate the front plate's lean of 20 degrees (cosine
        // 0.94, sine 0.34), so they must change along with that angle.
        s.Use(gold).Tube([.. Enumerable.Range(0, 7).Select(i => brim[i])
            .Select(b => head + new Vector3(b.X * 1.01f, 0.29f + b.Y * 0.95f, 0.13f - b.Y * 0.36f))],
            [0.035f, 0.04f, 0.04f, 0.045f, 0.04f, 0.04f, 0.035f], sides: 6, steps: 2);
        s.Disc(head.Up(0.44f).Ahead(0.19f), radius: 0.105f, halfThickness: 0.035f, Up(0.35f).Ahead(1), sides: 10)
            .Use("#FFF3DC").Tube([
                (head.Left(0.30f).Up(0.46f).Ahead(0.02f), radius: 0.05f),
                (head.Left(0.50f).Up(0.78f).Back(0.10f), 0.13f),
                (head.Left(0.80f).Up(0.86f).Back(0.30f), 0.01f),
            ], thickness: 0.4f);

        s.ForEachSide(side =>
        {
            // ForEachSide only hands over a sign, so the bones for the right side are chosen here.
            var (arm, hand) = side > 0 ? (Bone.ArmL, Bone.HandL) : (Bone.ArmR, Bone.HandR);
            s.On(arm, p => (0.86f - p.Y) / 0.2f).Use(coat).Tube([
                (Left(side * 0.46f).Up(1.02f), radius: 0.19f),
                (Left(side * 0.74f).Up(0.76f).Ahead(0.02f), 0.18f),
                (Left(side * 0.82f).Up(0.56f).Ahead(0.10f), 0.18f),
            ]);
            s.On(arm).Use(gold).Ball(Left(side * 0.56f).Up(1.12f), width: 0.42f, height: 0.15f, depth: 0.40f, Turned(leanRight: side * -30));
            // Five strands of fringe, 0.075 apart at the top and 0.085 at the bottom, so that they
            // fan out slightly.
            for (var i = -2; i < 3; i++)
                s.Tube([
                    (Left(side * 0.70f).Up(1.05f).Ahead(i * 0.075f), radius: 0.035f),
                    (Left(side * 0.76f).Up(0.93f).Ahead(i * 0.085f), 0.03f),
                ], sides: 5);
            s.On(hand)
                .Use(gold).Ball(Left(side * 0.815f).Up(0.61f).Ahead(0.08f), width: 0.41f, height: 0.12f, depth: 0.41f, Turned(leanRight: side * 14), box: 0.3f,
                    steps: 4)
                .Use(skin).Ball(Left(side * 0.84f).Up(0.46f).Ahead(0.14f), width: 0.32f, height: 0.32f, depth: 0.38f, box: 0.1f);
            s.On(side > 0 ? Bone.LegL : Bone.LegR)
                .Use(skin).Ball(Left(side * 0.30f).Up(0.10f).Ahead(0.16f), width: 0.42f, height: 0.22f, depth: 0.68f, Turned(left: side * 18), taper: 0);
            // Three toes at 0.27, 0.38 and 0.49 from the middle. The offset i * 0.11 needs no side
            // factor, because i runs evenly around zero.
            for (var i = -1; i < 2; i++)
                s.Ball(Left(side * 0.38f + i * 0.11f).Up(0.07f).Ahead(0.44f), width: 0.15f, height: 0.12f, depth: 0.20f, steps: 3);
        });

        // The anchor lies flat and points ahead.
        Vector3 grip = Right(0.84f).Up(0.46f).Ahead(0.14f);
        // Lets the anchor be drawn as a flat plan at the height of the grip: x to the left, z
        // ahead.
        Vector3 At(float x, float z) => grip + new Vector3(x, 0, z);
        // The ring's centre is at -0.54 with radius 0.13, so its front reaches -0.41 and meets the
        // end of the shank at -0.40.
        s.On(Bone.Tool).Use(iron).Tube([(At(0, -0.40f), radius: 0.06f), (At(0, 1.10f), 0.075f)])
            .Ring(At(0, -0.54f), radius: 0.13f, tubeRadius: 0.042f, Up(1), sides: 12);
        s.Tube([
            (At(-0.62f, 0.62f), radius: 0.05f),
            (At(-0.46f, 0.94f), 0.085f),
            (At(0, 1.14f), 0.11f),
            (At(0.46f, 0.94f), 0.085f),
            (At(0.62f, 0.62f), 0.05f),
        ]);
        s.Use(gold).Tube([(At(-0.28f, -0.22f), radius: 0.055f), (At(0.28f, -0.22f), 0.055f)]);
        // The blades sit at the tips of the curved arms (0.62 to each side). Turning them back by
        // 90 degrees lays the upright outline flat, in the plane of the anchor.
        return s.ForEachSide(side => s.Use(gold).Add(Solid.Plate([new(0, 0.34f), new(0.16f, 0), new(0, -0.07f), new(-0.16f, 0)], 0.06f, isSharp: true),
            At(side * 0.62f, 0.60f), size: Vector3.One, Turned(back: 90, left: side * -22), flatShade: true));
    }

    /// <summary>Clockwork ruin: a bronze bell that walks, with its own clapper for a mace and a gong for a shield.</summary>
    public static Sculpt Bellow(float detail)
    {
        Paint bronze = Paint.Fade(top: "#FFC056", bottom: "#B8503E", shine: 0.9f), iron = Paint.Metal("#5E3E66", shine: 0.8f), brass = Paint.Metal("#FFD46A"),
            lacquer = Paint.Fade(top: "#EE3F5A", bottom: "#93204C", shine: 0.5f);
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.36f))
            .Pivot(Bone.Head, Up(1.50f))
            .Pivot(Bone.Hair, Up(1.86f))
            .Pivot(Bone.ArmL, Left(0.56f).Up(1.16f))
            .Pivot(Bone.HandL, Left(0.86f).Up(0.80f).Ahead(0.04f))
            .Pivot(Bone.ArmR, Right(0.56f).Up(1.16f))
            .Pivot(Bone.HandR, Right(0.86f).Up(0.80f).Ahead(0.04f))
            .Pivot(Bone.Tool, Right(0.94f).Up(0.54f).Ahead(0.14f))
            .Pivot(Bone.LegL, Left(0.24f).Up(0.40f))
            .Pivot(Bone.LegR, Right(0.24f).Up(0.40f));
        // The profile goes down the outside, around the lip at 0.24 and up again inside to 0.60,
        // so the bell looks hollow from below and the tops of the legs, at 0.50, vanish in it.
        s.On(Bone.Body)
            .Use(bronze).Lathe([(radius: 0, height: 1.60f), (0.26f, 1.57f), (0.42f, 1.42f), (0.48f, 1.10f), (0.53f, 0.78f), (0.64f, 0.50f), (0.82f, 0.30f),
                (0.80f, 0.24f), (0.66f, 0.30f), (0.40f, 0.60f)], sides: 24);
        // The ring radii follow the bell's profile at their heights, for instance 0.595 where the
        // wall is about 0.60 wide, so each ring is half sunk into the wall. Reshaping the bell
        // means refitting them and the studs.
        s.Use(lacquer).Ring(Up(0.60f), radius: 0.595f, tubeRadius: 0.045f, direction: default, sides: 24, heightScale: 1.7f)
            .Use(brass).Ring(Up(0.29f), radius: 0.81f, tubeRadius: 0.055f, direction: default, sides: 24)
            .Ring(Up(1.38f), radius: 0.435f, tubeRadius: 0.045f, direction: default, sides: 20);
        // Ten studs stand 36 degrees apart. Starting at 18, half a step, leaves the middle of the
        // front free.
        foreach (var spoke in Compass.Spokes(count: 10, firstYaw: 18)) s.Use(brass).Ball(spoke.At(radius: 0.70f, height: 0.43f), radius: 0.05f);
        // A visor with glowing eyes behind it.
        Vector3 head = Up(1.06f), headSize = Size(width: 0.99f, height: 1.04f, depth: 0.99f);
        // The bell is lathed, but Spot needs an ellipsoid. This one has a half width of 0.495
        // around height 1.06, close to the wall's 0.48 to 0.53 there. The eyes use a centre 0.075
        // further ahead, as the visor already stands out from the wall.
        s.Use(iron).Spot(head, headSize, Toward(up: 4), width: 0.84f, height: 0.38f, thickness: 0.30f, lift: -0.055f, steps: 6)
            .AngryEyes(head + new Vector3(0, 0.01f, 0.075f), headSize, eyes: Toward(left: 21, up: 4), radius: 0.125f, brow: brass);
        s.Use(bronze).Tube([
            (Up(1.30f).Ahead(0.48f), radius: 0.05f),
            (Up(1.08f).Ahead(0.60f), 0.05f),
            (Up(0.90f).Ahead(0.60f), 0.03f),
        ], steps: 2);
        s.Use(Dark, outline: 0);
        // Five slits at -16, -8, 0, 8 and 16 degrees, below the visor.
        for (var i = -2; i < 3; i++) s.Spot(head, headSize, Toward(left: i * 8, down: 24), width: 0.036f, height: 0.14f, thickness: 0.06f, lift: 0.012f);

        // On top a loop to hang the bell from, and a rope with a tassel.
        s.On(Bone.Head).Use(brass).Tube([
            (Right(0.18f).Up(1.54f), radius: 0.075f),
            (Right(0.19f).Up(1.76f), 0.07f),
            (Up(1.90f), 0.075f),
            (Left(0.19f).Up(1.76f), 0.07f),
            (Left(0.18f).Up(1.54f), 0.075f),
        ]);
        // The tassel has its own bone, Hair, so it can swing apart from the loop. BothSides runs
        // with that bone and paint still in force.
        s.On(Bone.Hair).Use(Paint.Fade(top: "#FF6A7A", bottom: "#B0244E")).Ring(Up(1.84f), radius: 0.10f, tubeRadius: 0.06f, Left(1), sides: 10)
            .BothSides(() => s.Tube([
                (Left(0.05f).Up(1.88f).Back(0.04f), radius: 0.06f),
                (Left(0.26f).Up(2.04f).Back(0.16f), 0.085f),
                (Left(0.36f).Up(1.84f).Back(0.34f), 0.10f),
                (Left(0.30f).Up(1.52f).Back(0.46f), 0.02f),
            ], thickness: 0.6f));

        s.ForEachSide(side =>
        {
            var (arm, hand, leg) = side > 0 ? (Bone.ArmL, Bone.HandL, Bone.LegL) : (Bone.ArmR, Bone.HandR, Bone.LegR);
            s.On(arm).Use(lacquer).Ball(Left(side * 0.64f).Up(1.18f), width: 0.50f, height: 0.44f, depth: 0.50f, steps: 6)
                .Use(brass).Ring(Left(side * 0.70f).Up(1.10f), radius: 0.20f, tubeRadius: 0.045f, Left(side * 0.7f).Down(1), sides: 14);
            // The same grading by height as on the other elites, fitted to the elbow at 0.80: it
            // gives 0 at 0.94 and 1 at 0.74. The shoulder ball comes before it, with a plain On,
            // and stays rigid.
            s.On(arm, p => (0.94f - p.Y) / 0.2f).Use(iron).Tube([
                (Left(side * 0.66f).Up(1.12f), radius: 0.12f),
                (Left(side * 0.86f).Up(0.82f).Ahead(0.02f), 0.115f),
                (Left(side * 0.92f).Up(0.64f).Ahead(0.10f), 0.12f),
            ]);
            s.On(hand)
                .Use(brass).Ball(Left(side * 0.92f).Up(0.66f).Ahead(0.10f), width: 0.38f, height: 0.18f, depth: 0.38f, Turned(leanRight: side * 14), box: 0.3f,
                    steps: 4)
                .Use(lacquer).Ball(Left(side * 0.94f).Up(0.52f).Ahead(0.14f), width: 0.35f, height: 0.33f, depth: 0.36f, box: 0.25f);
            s.On(leg).Use(iron).Tube([(Left(side * 0.24f).Up(0.50f), radius: 0.12f), (Left(side * 0.27f).Up(0.18f).Ahead(0.02f), 0.12f)])
                .Use(lacquer).Ball(Left(side * 0.29f).Up(0.11f).Ahead(0.10f), width: 0.40f, height: 0.24f, depth: 0.56f, Turned(left: side * 8), box: 0.3f);
        });

        // The gong in the left hand, the clapper in the right.
        Vector3 gong = Left(1.16f).Up(0.62f).Ahead(0.24f), direction = Vector3.Normalize(new(0.75f, 0.45f, 0.5f));
        s.On(Bone.HandL).Use(bronze).Disc(gong, radius: 0.50f, halfThickness: 0.05f, direction, sides: 22)
            .Use(lacquer).Ring(gong, radius: 0.48f, tubeRadius: 0.05f, direction, sides: 22)
            .Use(brass).Disc(gong + direction * 0.05f, radius: 0.27f, halfThickness: 0.035f, direction, sides: 16)
            .Use(lacquer).Disc(gong + direction * 0.09f, radius: 0.12f, halfThickness: 0.05f, direction, sides: 12);
        Vector3 grip = Right(0.94f).Up(0.54f).Ahead(0.14f);
        s.On(Bone.Tool).Use(iron).Tube([(grip - Vector3.UnitZ * 0.34f, radius: 0.055f), (grip + Vector3.UnitZ * 0.80f, 0.07f)])
            .Use(brass).Ring(grip - Vector3.UnitZ * 0.44f, radius: 0.10f, tubeRadius: 0.035f, Up(1), sides: 10);
        // The clapper's head begins at 1.06 - 0.33 = 0.73, so the shaft's end at 0.80 is buried in
        // it. The brass knob starts at 1.30, inside the head's front at 1.39, for the same reason.
        s.Use(bronze).Ball(grip + Vector3.UnitZ * 1.06f, width: 0.60f, height: 0.60f, depth: 0.66f, steps: 6)
            .Use(lacquer).Ring(grip + Vector3.UnitZ * 1.06f, radius: 0.30f, tubeRadius: 0.05f, Ahead(1), sides: 16)
            .Use(brass).Ball(grip + Vector3.UnitZ * 1.40f, radius: 0.10f);
        return s;
    }
}
