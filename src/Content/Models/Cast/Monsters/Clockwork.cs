/*
 * Builds four monster models as sculpts out of simple solids, bone by bone. Each public method
 * makes a new Sculpt at the given detail, sets the pivots its bones turn around, adds shapes and
 * returns the result. The sculpt carries state from call to call: On chooses the bone and Use the
 * paint for the shapes that follow, so moving a statement can change what it is attached to or how
 * it is coloured. Positions are absolute model coordinates, with left as positive X, ahead as
 * positive Z and the ground at height 0.
 */
namespace Content;

/// <summary>Monsters of the third chapter, the clockwork ruin: wild toys in copper, brass and red lacquer.</summary>
public static partial class MonsterRecipes
{
    private static readonly Paint Copper = Paint.Fade(top: "#FF9A62", bottom: "#A83A3E", shine: 0.7f), Brass = Paint.Metal("#FFC04A"),
        Lacquer = Paint.Fade(top: "#EE3F5A", bottom: "#93204C", shine: 0.5f), Iron = Paint.Metal("#5E3E66", shine: 0.8f);

    /// <summary>The key of a toy, on the cape bone: two loops on a shaft that points back.</summary>
    private static Sculpt Key(this Sculpt s, Vector3 position)
    {
        // The given position is both the pivot and the front end of the shaft, so the key turns
        // around its own shaft. The bone stays on Cape afterwards, so a caller that adds more
        // shapes must call On again.
        s.Pivot(Bone.Cape, position)
            .On(Bone.Cape).Use(Brass).Tube([(position, radius: 0.035f), (position - Vector3.UnitZ * 0.20f, 0.035f)], sides: 6);
        // Each loop has its centre 0.13 from the middle and a radius of 0.10, which leaves 0.03.
        // The tube is 0.042 thick, so the two loops meet in the middle, at the end of the shaft.
        return s.BothSides(() => s.Ring(position.Left(0.13f).Back(0.22f), radius: 0.10f, tubeRadius: 0.042f, Ahead(1), sides: 12));
    }

    /// <summary>Archer: a tripod with a spring crossbow across its brow.</summary>
    public static Sculpt Ticker(float detail)
    {
        // The bones are used freely here: HandL carries the bow, ArmR the bolt, and Tail is the
        // third leg. The Cape pivot is missing from this list because Key sets it at the end.
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.34f))
            .Pivot(Bone.HandL, Up(0.83f).Ahead(0.14f))
            .Pivot(Bone.ArmL, Up(0.83f))
            .Pivot(Bone.ArmR, Up(0.83f))
            .Pivot(Bone.LegL, Left(0.18f).Up(0.40f).Ahead(0.08f))
            .Pivot(Bone.LegR, Right(0.18f).Up(0.40f).Ahead(0.08f))
            .Pivot(Bone.Tail, Up(0.40f).Back(0.18f));
        Vector3 head = Up(0.50f), size = Size(width: 0.58f, height: 0.44f, depth: 0.52f);
        // The brass band is squeezed to 0.9 in depth because the head is 0.52 deep and 0.58 wide,
        // which is about the same ratio.
        s.On(Bone.Body).Use(Paint.Fade(top: "#A868B4", bottom: "#54306E", shine: 0.7f)).Ball(head, size, box: 0.25f, taper: 0.08f, steps: 6)
            .Use(Brass).Lathe([(radius: 0.27f, height: -0.035f), (0.315f, -0.03f), (0.315f, 0.03f), (0.27f, 0.035f)], head.Down(0.13f), sides: 16, steps: 1,
                size: new(1, 1, 0.9f));
        s.BothSides(() =>
        {
            // Lenses that face up a little.
            Vector3 eye = head.Left(0.125f).Up(0.015f).Ahead(0.245f);
            // A lathe stands upright, and 90 degrees forward would point it straight ahead. 66
            // leaves it 24 short of that, which matches the 24 degrees by which the lenses below
            // lean back. Change both together.
            s.Use(Brass).Lathe([(radius: 0.03f, height: -0.04f), (0.105f, -0.04f), (0.115f, 0.04f), (0.08f, 0.045f)], eye, Turned(forward: 66, left: 8),
                sides: 12, steps: 1);
            // The pupil lies further ahead than the glowing lens, so that it shows: its front
            // reaches 0.072 from the eye, the lens only 0.06.
            s.Use(EyeGlow, outline: 0).Ball(eye.Left(0.005f).Up(0.015f).Ahead(0.03f), width: 0.164f, height: 0.164f, depth: 0.06f, Turned(back: 24, left: 8))
                .Use(Dark, outline: 0).Ball(eye.Right(0.008f).Up(0.022f).Ahead(0.058f), width: 0.052f, height: 0.08f, depth: 0.028f, Turned(back: 24, left: 8));
            s.Use(Lacquer).Ball(eye.Left(0.01f).Up(0.085f).Ahead(0.035f), width: 0.23f, height: 0.072f, depth: 0.12f, Turned(back: 24, left: 8, leanRight: 24),
                steps: 3);
        });
        // Yaw 0 is straight ahead and positive yaw turns left, so the legs point ahead to the
        // left, ahead to the right, and straight back.
        foreach (var (bone, yaw) in new[] { (Bone.LegL, 48f), (Bone.LegR, -48f), (Bone.Tail, 180f) })
        {
            var direction = Compass.Direction(yaw);
            // Each leg goes out level at height 0.40, bends at 0.36 from the middle and drops to
            // the foot. The foot has its centre at 0.04 and is 0.08 high, so it just touches the
            // ground.
            s.On(bone).Use(Iron).Tube([
                (new Vector3(0, 0.40f, 0) + direction * 0.18f, radius: 0.055f),
                (new Vector3(0, 0.40f, 0) + direction * 0.36f, 0.055f),
                (new Vector3(0, 0.06f, 0) + direction * 0.46f, 0.05f),
            ], steps: 2)
                .Use(Brass).Ball(new Vector3(0, 0.39f, 0) + direction * 0.36f, radius: 0.075f, steps: 3)
                .Ball(new Vector3(0, 0.04f, 0) + direction * 0.47f, width: 0.16f, height: 0.08f, depth: 0.16f, steps: 3);
        }
        // The head ends at 0.50 + 0.22 = 0.72, and the underside of this stock is at about 0.725,
        // so the bow rests on top of the head.
        s.On(Bone.HandL).Use(Iron).Tube([(Up(0.80f).Back(0.20f), radius: 0.075f), (Up(0.80f).Ahead(0.20f), 0.065f)]);
        s.BothSides(() => s.Use(Brass).Tube([
            (Up(0.83f).Ahead(0.16f), radius: 0.06f),
            (Left(0.22f).Up(0.85f).Ahead(0.21f), 0.055f),
            (Left(0.44f).Up(0.85f).Ahead(0.12f), 0.045f),
            (Left(0.60f).Up(0.85f).Back(0.04f), 0.03f),
        ]).Use(Lacquer).Ball(Left(0.60f).Up(0.85f).Back(0.03f), radius: 0.065f, steps: 3));
        // The weight is 1 in the middle of the string and falls to 0 at 0.52 to either side, so
        // the ends stay with the bow while the middle can be drawn. The ends at 0.57 are hidden in
        // the red balls at 0.60.
        s.On(Bone.HandL, p => 1 - MathF.Abs(p.X) / 0.52f).Use("#FFF3DC", outline: 0).Tube([
            (Right(0.57f).Up(0.86f).Back(0.02f), radius: 0.014f),
            (Up(0.87f).Back(0.06f), 0.014f),
            (Left(0.57f).Up(0.86f).Back(0.02f), 0.014f),
        ], sides: 5, steps: 1);
        // The bolt has a bone of its own, so it can move apart from the bow. Its tip is modelled
        // upright and laid forward by 90 degrees; it starts at 0.24, slightly before the shaft
        // ends at 0.26, so no gap shows.
        s.On(Bone.ArmR).Use("#7A3B32").Tube([(Up(0.89f).Back(0.10f), radius: 0.026f), (Up(0.89f).Ahead(0.26f), 0.026f)], sides: 5)
            .Use(Paint.Light("#FF3D7F", glow: 0.9f)).Add(Solid.Lathe([new(0, 0), new(0.085f, 0.02f), new(0, 0.22f)], 5, 1), Up(0.89f).Ahead(0.24f),
                size: Vector3.One, Turned(forward: 90), flatShade: true);
        return s.Key(Up(0.52f).Back(0.24f));
    }

    /// <summary>Charger: a spinning top with a saw for a brim.</summary>
    public static Sculpt Whizz(float detail)
    {
        // The three pivots lie on the vertical middle line, so the top can spin on Cape without
        // wobbling, and the face on Head need not turn with it.
        var s = new Sculpt(detail).Pivot(Bone.Body, Up(0.02f)).Pivot(Bone.Head, Up(0.44f)).Pivot(Bone.Cape, Up(0.30f));
        s.On(Bone.Cape).Use(Iron).Lathe([(radius: 0, height: 0), (0.05f, 0.03f), (0.09f, 0.12f)], sides: 8, steps: 1)
            .Use(Lacquer).Lathe([(radius: 0.06f, height: 0.10f), (0.20f, 0.18f), (0.36f, 0.30f), (0.40f, 0.37f), (0.26f, 0.43f)], sides: 18, steps: 1);
        s.Use(Brass).Lathe([(radius: 0.34f, height: 0.29f), (0.435f, 0.32f), (0.435f, 0.36f), (0.34f, 0.385f)], sides: 18, steps: 1);
        // Nine teeth stand 40 degrees apart. Each plate is laid flat and then turned to its spoke,
        // so its height becomes the distance from the middle: from 0.42 - 0.03 = 0.39, inside the
        // brass rim at 0.435, to 0.59 at the tip. The tips are all shifted to the same side, which
        // gives the saw its direction.
        foreach (var spoke in Compass.Spokes(count: 9))
            s.Use(Paint.Metal("#FFE9D0")).Add(Solid.Plate([new(-0.11f, -0.03f), new(-0.06f, 0.10f), new(0.14f, 0.17f), new(0.08f, 0.04f), new(0.12f, -0.03f)],
                0.03f, isSharp: true), spoke.At(radius: 0.42f, height: 0.34f), size: Vector3.One, Turned(forward: 90, left: spoke.Yaw), flatShade: true);
        Vector3 head = Up(0.60f).Ahead(0.02f), size = Size(width: 0.58f, height: 0.50f, depth: 0.56f);
        s.On(Bone.Head).Use(Paint.Fade(top: "#FFF6E4", bottom: "#F2BFA0", shine: 0.6f)).Ball(head, size, box: 0.1f, steps: 6)
            .AngryEyes(head, size, eyes: Toward(left: 25, up: 12), radius: 0.085f, brow: Lacquer);
        // The two teeth are thinner than the mouth, 0.024 against 0.06, and need their lift to
        // show in front of it.
        s.Use(Dark, outline: 0).Spot(head, size, Toward(down: 16), width: 0.24f, height: 0.08f, thickness: 0.06f, steps: 4)
            .Use("#FFF6E0", outline: 0).BothSides(() =>
                s.Spot(head, size, Toward(left: 9, down: 13), width: 0.044f, height: 0.056f, thickness: 0.024f, lift: 0.02f));
        s.Use(Brass).Lathe([(radius: 0.26f, height: -0.03f), (0.31f, -0.02f), (0.30f, 0.03f), (0.25f, 0.03f)], head.Down(0.18f).Back(0.01f), sides: 16,
            steps: 1);
        s.Use(Lacquer, outline: 0).Ring(head.Up(0.145f), radius: 0.262f, tubeRadius: 0.028f, direction: default, sides: 14);
        return s.Use(Lacquer).Tube([(head.Up(0.22f).Back(0.04f), radius: 0.065f), (head.Up(0.42f).Back(0.07f), 0.045f)], steps: 2)
            .Use(Lacquer).Ball(head.Up(0.47f).Back(0.08f), width: 0.22f, height: 0.20f, depth: 0.22f);
    }

    /// <summary>Summoner: a jack-in-the-box; its lid (Cape) closes before it jumps out and summons others.</summary>
    public static Sculpt Poppet(float detail)
    {
        Paint face = Paint.Fade(top: "#FFF6E4", bottom: "#F2BFA4"), left = Paint.Grow(root: "#C92F55", tip: "#FF7A8C"),
            right = Paint.Grow(root: "#F2902A", tip: "#FFDF7A");
        // The Cape pivot is the hinge of the lid. It lies near the upper back edge of the box,
        // which is at height 0.47 and 0.28 behind the middle.
        var s = new Sculpt(detail).Pivot(Bone.Body, Up(0.02f)).Pivot(Bone.Head, Up(0.62f)).Pivot(Bone.Cape, Up(0.46f).Back(0.26f));
        s.On(Bone.Body).Use(Lacquer).Ball(Up(0.25f), width: 0.60f, height: 0.44f, depth: 0.56f, box: 0.85f);
        s.Use(Brass).Ball(Up(0.05f), width: 0.65f, height: 0.10f, depth: 0.61f, box: 0.8f, steps: 4);
        // BothSides mirrors only left and right, so the front and back strips of the rim need this
        // loop.
        foreach (var z in new[] { -0.27f, 0.27f })
            s.Ball(Up(0.45f).Ahead(z), width: 0.65f, height: 0.076f, depth: 0.08f, box: 0.6f, steps: 4);
        s.BothSides(() => s.Ball(Left(0.29f).Up(0.45f), width: 0.08f, height: 0.076f, depth: 0.60f, box: 0.6f, steps: 4));
        s.Use("#3A1530", outline: 0).Ball(Up(0.455f), width: 0.50f, height: 0.024f, depth: 0.46f, box: 0.8f, steps: 3);
        s.Use(Paint.Metal("#FFD86A"), outline: 0).Plate(Parts.Star(5, 0.13f, 0.06f), halfThickness: 0.03f, Up(0.25f).Ahead(0.285f));
        // The lid is modelled open, leaning back by 14 degrees. Its lower edge comes to about
        // height 0.46 and 0.30 behind the middle, next to the hinge. If you move the lid, move the
        // Cape pivot too.
        s.On(Bone.Cape).Use(Lacquer).Ball(Up(0.72f).Back(0.36f), width: 0.60f, height: 0.54f, depth: 0.07f, Turned(back: 14), box: 0.7f, steps: 4)
            .Use(Brass).Ball(Up(0.97f).Back(0.425f), width: 0.62f, height: 0.07f, depth: 0.10f, Turned(back: 14), box: 0.6f, steps: 4);
        // The lower end of the spring follows the box, the upper end the head.
        s.On(Bone.Body, p => (p.Y - 0.42f) / 0.30f)
            .Use(Paint.Metal("#E8D0E0"))
            .Tube([.. Enumerable.Range(0, 17)
                .Select(i => new Vector3(MathF.Sin(i * 1.25f) * 0.13f, 0.40f + i * 0.021f, MathF.Cos(i * 1.25f) * 0.13f))],
                [.. Enumerable.Repeat(0.028f, 17)], sides: 5, steps: 1);
        Vector3 head = Up(0.94f).Ahead(0.02f), size = Size(width: 0.54f, height: 0.50f, depth: 0.50f);
        // Ends the weighted binding of the spring, so that collar, face and cap follow the head
        // alone.
        s.On(Bone.Head);
        // The collar has eight points, 45 degrees apart, and starts at about half a step so that
        // none points straight ahead. The colours alternate by index, which needs an even count,
        // or two neighbours would look alike.
        foreach (var spoke in Compass.Spokes(count: 8, firstYaw: 22.3f))
            s.Use(spoke.Index % 2 == 0 ? "#F2902A" : "#E0406A").Tube([
                (spoke.At(radius: 0.06f, height: 0.74f), radius: 0.06f),
                (spoke.At(radius: 0.24f, height: 0.75f), 0.10f),
                (spoke.At(radius: 0.38f, height: 0.66f), 0.008f),
            ], thickness: 0.35f, up: Up(1), sides: 6, steps: 2);
        s.Use(face).Ball(head, size, steps: 6).AngryEyes(head, size, eyes: Toward(left: 25, up: 6), radius: 0.08f, brow: "#93204C");
        s.Use("#E8366A", outline: 0).BothSides(() => s.Spot(head, size, Toward(left: 42, down: 14), width: 0.11f, height: 0.10f, thickness: 0.04f))
            .Use("#93204C", outline: 0).Spot(head, size, Toward(down: 28), width: 0.19f, height: 0.056f, thickness: 0.04f)
            .Use("#E8366A").Spot(head, size, Toward(down: 8), width: 0.096f, height: 0.096f, thickness: 0.10f, steps: 4);
        // The halves of the cap differ in colour, so they can't be mirrored with BothSides.
        // Nothing is mirrored here, so each sideways distance and lean must be multiplied by side,
        // which is positive on the left.
        s.ForEachSide(side => s.Use(side > 0 ? left : right).Ball(head.Left(side * 0.10f).Up(0.10f).Back(0.05f), width: 0.43f, height: 0.44f, depth: 0.53f,
            Turned(leanRight: side * -12))
            .Tube([
                (head.Left(side * 0.12f).Up(0.22f).Back(0.05f), radius: 0.17f),
                (head.Left(side * 0.32f).Up(0.38f).Back(0.06f), 0.13f),
                (head.Left(side * 0.54f).Up(0.28f).Back(0.04f), 0.08f),
                (head.Left(side * 0.60f).Up(0.08f), 0.04f),
            ], steps: 3)
            .Use(Brass).Ball(head.Left(side * 0.61f).Up(0.03f).Ahead(0.01f), radius: 0.075f));
        return s;
    }

    /// <summary>Bomber: a kettle that is about to boil over; its lid (Head) rattles.</summary>
    public static Sculpt Steamer(float detail)
    {
        Paint glow = Paint.Light("#FF7A2A");
        var s = new Sculpt(detail).Pivot(Bone.Body, Up(0.12f)).Pivot(Bone.Tool, Up(0.36f)).Pivot(Bone.Head, Up(0.66f).Back(0.04f)).Boots(Iron, 0.16f, 1.1f);
        Vector3 pot = Up(0.40f), size = Size(width: 0.74f, height: 0.60f, depth: 0.70f);
        // On must follow the call to Boots, so that the pot is sure to belong to the body.
        s.On(Bone.Body).Use(Copper).Ball(pot, size, box: 0.1f, taper: -0.08f, steps: 7)
            .AngryEyes(pot, size, eyes: Toward(left: 24, up: 18), radius: 0.085f, brow: Iron);
        s.Use(Brass).Lathe([(radius: 0.33f, height: -0.03f), (0.375f, -0.02f), (0.37f, 0.03f), (0.32f, 0.03f)], Up(0.20f), steps: 1, size: new(1, 1, 0.95f))
            .Lathe([(radius: 0.16f, height: 0.62f), (0.25f, 0.63f), (0.235f, 0.69f), (0.15f, 0.69f)], Back(0.02f), steps: 1);
        // A grate for a mouth, fire behind it.
        s.Use(Dark, outline: 0).Spot(pot, size, Toward(down: 12), width: 0.31f, height: 0.156f, thickness: 0.06f, steps: 4)
            .Use(glow, outline: 0).Spot(pot, size, Toward(down: 12), width: 0.26f, height: 0.112f, thickness: 0.06f, lift: 0.012f, steps: 4)
            .Use(Dark, outline: 0);
        // Three bars, 10 degrees apart. Opening, fire and bars lie on the same spot, and only
        // their rising lift (0, 0.012, 0.034) keeps them in this order from back to front.
        for (var i = -1; i < 2; i++) s.Spot(pot, size, Toward(left: i * 10, down: 12), width: 0.028f, height: 0.124f, thickness: 0.04f, lift: 0.034f);
        // The spout is on the left only. Its brass mouth is wider than the pipe and reaches past
        // its end, so it covers the tip.
        s.Use(Copper).Tube([
            (Left(0.30f).Up(0.36f).Ahead(0.02f), radius: 0.13f),
            (Left(0.50f).Up(0.42f).Ahead(0.04f), 0.10f),
            (Left(0.54f).Up(0.60f).Ahead(0.06f), 0.075f),
            (Left(0.66f).Up(0.72f).Ahead(0.08f), 0.06f),
        ])
            .Use(Brass).Tube([(Left(0.64f).Up(0.70f).Ahead(0.08f), radius: 0.085f), (Left(0.69f).Up(0.75f).Ahead(0.085f), 0.09f)]);
        // The handle belongs to the body and stays still while the lid rattles. The knob of the
        // lid ends at 0.915 and the red grip begins at about 0.955, so there is little room to
        // raise the lid.
        s.Use(Iron).Tube([
            (Right(0.28f).Up(0.56f).Back(0.08f), radius: 0.035f),
            (Right(0.34f).Up(0.82f).Back(0.12f), 0.04f),
            (Right(0.16f).Up(1.02f).Back(0.14f), 0.04f),
            (Left(0.16f).Up(1.02f).Back(0.14f), 0.04f),
            (Left(0.34f).Up(0.82f).Back(0.12f), 0.04f),
            (Left(0.28f).Up(0.56f).Back(0.08f), 0.035f),
        ], steps: 3)
            .Use(Lacquer).Tube([(Right(0.15f).Up(1.025f).Back(0.14f), radius: 0.07f), (Left(0.15f).Up(1.025f).Back(0.14f), 0.07f)], steps: 2);
        // The bone changes to Head only now, after the handle, so that just the lid and its knob
        // move with it.
        return s.On(Bone.Head).Use(Copper).Lathe([(radius: 0, height: 0.12f), (0.14f, 0.09f), (0.215f, 0), (0.12f, -0.02f)], Up(0.69f).Back(0.02f), sides: 14)
            .Use(Lacquer).Ball(Up(0.85f).Back(0.02f), radius: 0.065f);
    }
}
