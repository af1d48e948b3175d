namespace Content;

/// <summary>Blubbard, the elite of the ice cave: a walrus in an admiral's hat and coat, with tusks down to his belly. He fights with an anchor.</summary>
public static class BlubbardRecipe
{
    private static readonly Paint Skin = Paint.Fade(top: "#D88AA0", bottom: "#8A4270"), PaleSkin = Paint.Fade(top: "#FFE6DC", bottom: "#E8A8AE"),
        RedCloth = Paint.Fade(top: "#D8305A", bottom: "#6E1648"), Gold = Paint.Metal("#FFC64B");

    /// <summary>Face and hat move with the head.</summary>
    private static readonly Oval Head = new(Up(1.36f).Ahead(0.20f), width: 0.84f, height: 0.74f, depth: 0.72f);

    /// <summary>Middle of the left one of the two cushions from which whiskers and tusks grow.</summary>
    private static readonly Vector3 Cheek = Head.Left(0.17f).Down(0.14f).Ahead(0.30f);

    /// <summary>Where the right hand holds the anchor.</summary>
    private static readonly Vector3 Grip = Right(0.84f).Up(0.46f).Ahead(0.14f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body, pivot: Up(0.34f));
        Belly(s);
        Coat(s);
        CoatTails(s.On(Bone.Cape, pivot: Up(0.50f).Back(0.42f)));

        s.On(Bone.Head, pivot: Up(1.18f).Ahead(0.10f));
        Face(s);
        s.BothSides(() =>
        {
            WhiskerCushion(s);
            Tusk(s);
            Moustache(s);
        });
        Nose(s);
        Hat(s);
        Feather(s);

        s.BothSides(() => s
            .Pivot(Bone.ArmL, Left(0.50f).Up(1.02f))
            .Pivot(Bone.HandL, Left(0.76f).Up(0.72f).Ahead(0.04f))
            .Pivot(Bone.LegL, Left(0.26f).Up(0.30f)));
        s.ForEachSide(side =>
        {
            var (arm, hand, leg) = side > 0 ? (Bone.ArmL, Bone.HandL, Bone.LegL) : (Bone.ArmR, Bone.HandR, Bone.LegR);
            Sleeve(s.On(arm, Bend.Down(from: 0.86f, length: 0.2f)), side);
            Epaulette(s.On(arm), side);
            Hand(s.On(hand), side);
            Foot(s.On(leg), side);
        });

        Anchor(s.On(Bone.Tool, pivot: Grip));
        return s;
    }

    /// <summary>A body like a pear, pale in front.</summary>
    private static void Belly(Sculpt s) => s
        .Use(Skin).Ball(Up(0.72f).Ahead(0.04f), width: 1.16f, height: 1.12f, depth: 1.00f, taper: -0.14f, steps: 7)
        .Use(PaleSkin).Ball(Up(0.66f).Ahead(0.17f), width: 0.92f, height: 0.92f, depth: 0.84f, taper: -0.1f, steps: 6);

    /// <summary>A coat that is too tight to close, with golden borders.</summary>
    private static void Coat(Sculpt s)
    {
        s.Use(RedCloth).Cloth((around, down) => PointAt(around, down), halfThickness: 0.03f, columns: 18, rows: 6);
        s.Use(Gold);
        Border(around: 1);
        Border(around: -1);

        void Border(float around) => s.Tube([.. Enumerable.Range(0, 6).Select(i => (PointAt(around, i / 5f, extraRadius: 0.02f), 0.035f))], steps: 2);

        // A point of the coat: "around" goes from the right border (-1) over his back to the left one (1), "down" from the neck (0) to the hem (1).
        static Vector3 PointAt(float around, float down, float extraRadius = 0)
        {
            var (sin, cos) = MathF.SinCos(around * (2.45f - 0.25f * down)); // further down, the coat is open wider
            var radius = 0.40f + extraRadius + 0.26f * MathF.Sin(0.3f + down * 1.75f); // largest around the belly
            return new(sin * radius * 1.02f, 1.16f - 0.76f * down, -cos * radius * 0.90f + 0.04f);
        }
    }

    /// <summary>Two tails hang from the back of the coat. They become narrower, and stand off the legs.</summary>
    private static void CoatTails(Sculpt s)
    {
        s.Use(RedCloth);
        Tail(side: 1);
        Tail(side: -1);

        void Tail(int side) => s.Cloth((across, down) =>
        {
            float middle = side * (0.20f + 0.10f * down), halfWidth = 0.20f - 0.07f * down;
            return new(middle + across * halfWidth, 0.56f - 0.40f * down, -0.46f - 0.26f * down);
        }, halfThickness: 0.03f, columns: 4, rows: 4);
    }

    private static void Face(Sculpt s)
    {
        s.Use(Skin).Ball(Head, steps: 7).AngryEyes(Head, eyes: Toward(left: 25, up: 12), radius: 0.092f, brow: "#6E2C58");
    }

    /// <summary>A pale cushion with four dots, from which the whiskers grow.</summary>
    private static void WhiskerCushion(Sculpt s)
    {
        Oval cushion = new(Cheek, width: 0.43f, height: 0.34f, depth: 0.36f);
        s.Use(PaleSkin).Ball(cushion, rotation: Turned(leanLeft: 10));
        s.Use("#8A4270", outline: 0);
        Dot(Toward(left: 10, up: 10));
        Dot(Toward(left: 38, up: 2));
        Dot(Toward(left: 18, down: 18));
        Dot(Toward(left: 48, down: 24));

        void Dot(Bearing toward) => s.Spot(cushion, toward, width: 0.036f, height: 0.036f, thickness: 0.024f);
    }

    private static void Tusk(Sculpt s) => s.Use(Paint.Grow(root: "#E8C49A", tip: "#FFFBEE")).Tube([
        (Cheek.Left(0.01f).Down(0.08f).Ahead(0.04f), radius: 0.075f),
        (Cheek.Left(0.05f).Down(0.34f).Ahead(0.12f), 0.065f),
        (Cheek.Left(0.01f).Down(0.62f).Ahead(0.10f), 0.01f),
    ]);

    /// <summary>One half of the moustache. Its tip points up.</summary>
    private static void Moustache(Sculpt s) => s.Use(Skin).Tube([
        (Cheek.Left(0.12f).Down(0.02f).Ahead(0.06f), radius: 0.05f),
        (Cheek.Left(0.34f).Down(0.06f).Ahead(0.08f), 0.045f),
        (Cheek.Left(0.46f).Up(0.06f).Ahead(0.04f), 0.008f),
    ]);

    private static void Nose(Sculpt s) => s.Use("#4A1A40").Ball(Head.Down(0.03f).Ahead(0.46f), width: 0.19f, height: 0.14f, depth: 0.12f);

    /// <summary>An admiral's hat with a golden edge and a golden badge. It lies across the head, so that its whole arc shows from above.</summary>
    private static void Hat(Sculpt s)
    {
        // The outline of the hat goes from its right tip over the top to its left tip, and back below.
        Vector2[] brim =
        [
            new(-0.72f, -0.10f), new(-0.60f, 0.10f), new(-0.34f, 0.30f), new(0, 0.40f), new(0.34f, 0.30f), new(0.60f, 0.10f), new(0.72f, -0.10f),
            new(0.40f, 0.0f), new(0, 0.03f), new(-0.40f, 0.0f),
        ];
        s.Use(Paint.Fade(top: "#5A2A6E", bottom: "#331440")).Ball(Head.Up(0.30f).Back(0.06f), width: 0.68f, height: 0.40f, depth: 0.60f);
        Brim(Head.Up(0.28f).Ahead(0.12f), Turned(back: 20));
        Brim(Head.Up(0.28f).Back(0.20f), Turned(forward: 16));

        // The golden edge follows the upper outline of the front brim. It is thickest in the middle.
        float[] edgeRadii = [0.035f, 0.04f, 0.04f, 0.045f, 0.04f, 0.04f, 0.035f];
        s.Use(Gold).Tube([.. edgeRadii.Zip(brim, (radius, point) => (EdgeAt(point), radius))], steps: 2);
        s.Disc(Head.Up(0.44f).Ahead(0.19f), radius: 0.105f, halfThickness: 0.035f, direction: Up(0.35f).Ahead(1), sides: 10); // badge

        // The brim leans back, so that higher points are further behind.
        static Vector3 EdgeAt(Vector2 point) => Head + new Vector3(point.X * 1.01f, 0.29f + point.Y * 0.95f, 0.13f - point.Y * 0.36f);
        void Brim(Vector3 position, Vector3 rotation) =>
            s.Plate(brim, halfThickness: 0.085f, position, rotation, ridgeStart: new(-0.3f, 0.14f), ridgeEnd: new(0.3f, 0.14f));
    }

    /// <summary>A white feather on the left of the hat.</summary>
    private static void Feather(Sculpt s) => s.Use("#FFF3DC").Tube([
        (Head.Left(0.30f).Up(0.46f).Ahead(0.02f), radius: 0.05f),
        (Head.Left(0.50f).Up(0.78f).Back(0.10f), 0.13f),
        (Head.Left(0.80f).Up(0.86f).Back(0.30f), 0.01f),
    ], thickness: 0.4f);

    private static void Sleeve(Sculpt s, float side) => s.Use(RedCloth).Tube([
        (Left(side * 0.46f).Up(1.02f), radius: 0.19f), // shoulder
        (Left(side * 0.74f).Up(0.76f).Ahead(0.02f), 0.18f),
        (Left(side * 0.82f).Up(0.56f).Ahead(0.10f), 0.18f),
    ]);

    /// <summary>Gold on the shoulder, with five fringes.</summary>
    private static void Epaulette(Sculpt s, float side)
    {
        s.Use(Gold).Ball(Left(side * 0.56f).Up(1.12f), width: 0.42f, height: 0.15f, depth: 0.40f, Turned(leanLeft: side * 30));
        for (var i = -2; i < 3; i++)
            s.Tube([(Left(side * 0.70f).Up(1.05f).Ahead(i * 0.075f), radius: 0.035f), (Left(side * 0.76f).Up(0.93f).Ahead(i * 0.085f), 0.03f)]);
    }

    /// <summary>A hand below a golden cuff.</summary>
    private static void Hand(Sculpt s, float side) => s
        .Use(Gold)
        .Ball(Left(side * 0.815f).Up(0.61f).Ahead(0.08f), width: 0.41f, height: 0.12f, depth: 0.41f, Turned(leanRight: side * 14), box: 0.3f, steps: 4)
        .Use(Skin).Ball(Left(side * 0.84f).Up(0.46f).Ahead(0.14f), width: 0.32f, height: 0.32f, depth: 0.38f, box: 0.1f);

    /// <summary>A large flat foot with three toes, which points outwards.</summary>
    private static void Foot(Sculpt s, float side)
    {
        s.Use(Skin).Ball(Left(side * 0.30f).Up(0.10f).Ahead(0.16f), width: 0.42f, height: 0.22f, depth: 0.68f, Turned(left: side * 18));
        for (var i = -1; i < 2; i++) s.Ball(Left(side * 0.38f + i * 0.11f).Up(0.07f).Ahead(0.44f), width: 0.15f, height: 0.12f, depth: 0.20f);
    }

    /// <summary>The anchor lies flat and points ahead: a ring behind the hand, a shaft with a golden bar, and two arms that bend back.</summary>
    private static void Anchor(Sculpt s)
    {
        s.Use(Paint.Metal("#6A4A78", shine: 0.8f))
            .Tube([(Grip.Back(0.40f), radius: 0.06f), (Grip.Ahead(1.10f), 0.075f)])
            .Ring(Grip.Back(0.54f), radius: 0.13f, tubeRadius: 0.042f, Up(1), sides: 12)
            .Tube([
                (Grip.Right(0.62f).Ahead(0.62f), radius: 0.05f), // end of the right arm
                (Grip.Right(0.46f).Ahead(0.94f), 0.085f),
                (Grip.Ahead(1.14f), 0.11f),
                (Grip.Left(0.46f).Ahead(0.94f), 0.085f),
                (Grip.Left(0.62f).Ahead(0.62f), 0.05f), // end of the left arm
            ]);
        s.Use(Gold).Tube([(Grip.Right(0.28f).Back(0.22f), radius: 0.055f), (Grip.Left(0.28f).Back(0.22f), 0.055f)]);
        Spike(Grip.Left(0.62f).Ahead(0.60f), Turned(back: 90, right: 22));
        Spike(Grip.Right(0.62f).Ahead(0.60f), Turned(back: 90, left: 22));

        // A golden arrowhead at the end of an arm.
        void Spike(Vector3 position, Vector3 rotation) => s.Plate([new(0, 0.34f), new(0.16f, 0), new(0, -0.07f), new(-0.16f, 0)], halfThickness: 0.06f,
            position, rotation, isSharp: true);
    }
}
