namespace Content;

/// <summary>
/// Parts that heroes, skins and friends share: a large head, short arms and legs, hands like mittens. The figures are 1.6 units high.
/// All of them have the same bones, so that a hero's movements also fit skins and friends.
/// </summary>
public static class Body
{
    public static readonly Oval Head = new(Up(1.12f), width: 0.86f, height: 0.78f, depth: 0.80f);

    /// <summary>The mass of hair behind the strands.</summary>
    public static readonly Oval HairMass = new(Head.Up(0.07f).Back(0.075f), width: 0.91f, height: 0.82f, depth: 0.84f);

    /// <summary>Where the hands hold their weapons.</summary>
    public static readonly Vector3 GripR = Right(0.46f).Up(0.42f).Ahead(0.06f), GripL = Left(0.46f).Up(0.42f).Ahead(0.06f);

    /// <summary>The bone that carries the closed eyes. It is free, because no figure with them has wings.</summary>
    public const Bone ClosedEyes = Bone.WingR;

    /// <summary>Scale of the closed eyes while they are hidden inside the head.</summary>
    public const float HiddenEyeScale = 0.4f;

    /// <summary>The dark violet of all eyes.</summary>
    private const string EyeColour = "#2A1636";

    /// <summary>Sets the pivots of all bones that heroes share.</summary>
    public static Sculpt HeroPivots(this Sculpt s) => s
        .Pivot(Bone.Body, Up(0.42f))
        .Pivot(Bone.Head, Up(0.80f))
        .Pivot(Bone.Hair, Up(1.3f).Back(0.15f))
        .Pivot(Bone.Tool, GripR)
        .Pivot(Bone.Cape, Up(0.78f).Back(0.16f))
        .Pivot(Bone.CapeEnd, Up(0.50f).Back(0.26f))
        .BothSides(() => s
            .Pivot(Bone.ArmL, Left(0.21f).Up(0.73f))
            .Pivot(Bone.HandL, Left(0.35f).Up(0.57f))
            .Pivot(Bone.LegL, Left(0.11f).Up(0.40f))
            .Pivot(Bone.FootL, Left(0.12f).Up(0.24f)));

    /// <summary>Adds legs with a soft knee, boots, and a cuff at the top of each boot.</summary>
    public static Sculpt Legs(this Sculpt s, Paint trousers, Paint boots, Paint cuffs) => s.BothSides(() =>
    {
        s.On(Bone.LegL, Bend.Down(from: 0.30f, length: 0.10f)).Use(trousers).Tube([
            (Left(0.11f).Up(0.44f), radius: 0.115f),
            (Left(0.125f).Up(0.26f).Ahead(0.01f), 0.105f),
            (Left(0.13f).Up(0.12f), 0.09f),
        ], steps: 3);
        s.On(Bone.FootL)
            .Use(boots).Ball(Left(0.135f).Up(0.085f).Ahead(0.045f), width: 0.23f, height: 0.19f, depth: 0.33f, Turned(left: 8), box: 0.25f)
            .Use(cuffs).Lathe([(radius: 0.06f, height: 0.13f), (0.135f, 0.15f), (0.14f, 0.20f), (0.06f, 0.22f)], Left(0.13f), sides: 12, steps: 1);
    });

    /// <summary>Adds arms with a soft elbow, gloves (or bare hands), and a cuff at each wrist.</summary>
    public static Sculpt Arms(this Sculpt s, Paint sleeve, Paint glove, Paint cuff) => s.BothSides(() =>
    {
        s.On(Bone.ArmL, Bend.Outwards(from: 0.31f, length: 0.08f)).Use(sleeve).Tube([
            (Left(0.19f).Up(0.72f), radius: 0.085f),
            (Left(0.35f).Up(0.57f), 0.085f),
            (Left(0.43f).Up(0.46f).Ahead(0.04f), 0.075f),
        ], steps: 3);
        s.On(Bone.HandL)
            .Use(glove).Ball(Left(0.46f).Up(0.42f).Ahead(0.06f), width: 0.20f, height: 0.21f, depth: 0.20f, Turned(leanRight: 40), box: 0.1f, steps: 5)
            .Use(cuff).Ball(Left(0.415f).Up(0.48f).Ahead(0.04f), width: 0.21f, height: 0.09f, depth: 0.21f, Turned(leanRight: 38), box: 0.3f);
    });

    /// <summary>
    /// Adds a head with its face. A larger <paramref name="tilt"/> of the brows (in degrees) looks angrier, a smaller one friendlier. Closed eyes are hidden
    /// inside the head, for when the figure is hit, dizzy or dead.
    /// </summary>
    /// <param name="hasEars">Whether the head has small, round ears.</param>
    public static Sculpt Face(this Sculpt s, string skin, string iris, string brow, float tilt = 0, bool hasEars = true) =>
        s.OpenFace(skin, iris, brow, tilt, hasEars).HiddenClosedEyes(skin);

    /// <summary>The same without closed eyes, for a head that is copied to another position: <see cref="HiddenClosedEyes"/> follows after the copy.</summary>
    public static Sculpt OpenFace(this Sculpt s, string skin, string iris, string brow, float tilt = 0, bool hasEars = true)
    {
        s.On(Bone.Head).Use(skin).Ball(Head, box: 0.05f, taper: 0.04f, steps: 8);
        if (hasEars) s.BothSides(() => s.Ball(Head.Left(0.44f).Down(0.07f).Back(0.02f), width: 0.11f, height: 0.17f, depth: 0.13f));
        s.ForEachSide(side =>
        {
            Eye(s, side, iris);
            s.Use(brow, outline: 0).Spot(Head, Toward(left: side * 23, up: 11), width: 0.17f, height: 0.042f, thickness: 0.048f,
                roll: side * (8 + tilt), lift: 0.006f);
            s.Use("#F79389", outline: 0).Spot(Head, Toward(left: side * 41, down: 24), width: 0.132f, height: 0.072f, thickness: 0.024f,
                lift: -0.004f); // cheek
        });
        return s.Use("#A03A48", outline: 0).Spot(Head, Toward(down: 29), width: 0.092f, height: 0.06f, thickness: 0.04f, lift: -0.004f); // mouth
    }

    /// <summary>A dark eye with an iris. A large and a small reflection lie on the same side of both eyes, because the light falls from there.</summary>
    /// <param name="side">1 for the left eye, -1 for the right one.</param>
    private static void Eye(Sculpt s, float side, string iris)
    {
        var yaw = side * 22;
        s.Use(EyeColour, outline: 0)
            .Spot(Head, Toward(left: yaw, down: 11), width: 0.164f, height: 0.244f, thickness: 0.06f, roll: side * -4, steps: 5);
        s.Use(Paint.Fade(top: EyeColour, bottom: iris), outline: 0)
            .Spot(Head, Toward(left: yaw, down: 14), width: 0.128f, height: 0.176f, thickness: 0.04f, lift: 0.015f, steps: 4);
        s.Use(Paint.Light("#FFFFFF"), outline: 0)
            .Spot(Head, Toward(left: yaw - 3, down: 5), width: 0.06f, height: 0.074f, thickness: 0.024f, lift: 0.029f)
            .Spot(Head, Toward(left: yaw + 3.5f, down: 19), width: 0.03f, height: 0.034f, thickness: 0.02f, lift: 0.029f);
    }

    /// <summary>Adds large eyes with narrow pupils, for the fox and the cat.</summary>
    /// <param name="yaw">Degrees from the middle of the face to each eye.</param>
    public static Sculpt CatEyes(this Sculpt s, Oval head, string iris, float yaw, float pupilWidth) => s.ForEachSide(side =>
    {
        s.Use(EyeColour, outline: 0).Spot(head, Toward(left: side * yaw, down: 4), width: 0.184f, height: 0.248f, thickness: 0.06f, steps: 5);
        s.Use(Paint.Fade(top: iris, bottom: "#FFF3C0"), outline: 0)
            .Spot(head, Toward(left: side * yaw, down: 5), width: 0.148f, height: 0.2f, thickness: 0.04f, lift: 0.016f, steps: 4);
        s.Use(EyeColour, outline: 0)
            .Spot(head, Toward(left: side * yaw, down: 4), width: pupilWidth, height: 0.148f, thickness: 0.028f, lift: 0.030f);
        s.Use(Paint.Light("#FFFFFF"), outline: 0)
            .Spot(head, Toward(left: side * yaw - 4, up: 3), width: 0.054f, height: 0.066f, thickness: 0.02f, lift: 0.038f); // reflection
    });

    /// <summary>
    /// Hides closed eyes inside the head. PoseExtensions.CloseEyes shows them when the figure is hit, dizzy or dead. If the head is a copy with another size
    /// and position, pass both.
    /// </summary>
    public static Sculpt HiddenClosedEyes(this Sculpt s, string skin, float size = 1, Vector3 position = default)
    {
        const float withoutShadows = 0.32f; // above 0.3, no shadows are baked in: inside the head, the eyes would become dark
        // A lid covers the open eye. The line on it has its bend on the inner side, so that both eyes look like > <.
        var eyes = new Sculpt(detail: 1, ink: 0);
        eyes.BothSides(() => eyes
            .Use(Paint.Light(skin, withoutShadows)).Spot(Head, Toward(left: 22, down: 11), width: 0.228f, height: 0.312f, thickness: 0.116f)
            .Use(Paint.Light(EyeColour, withoutShadows)).Tube([
                (OnLid(Toward(left: 33, up: 1)), radius: 0.017f),
                (OnLid(Toward(left: 13, down: 10)), 0.023f),
                (OnLid(Toward(left: 33, down: 21)), 0.017f),
            ], sides: 5, steps: 1));
        var neck = s.Pivots[(int)Bone.Head];
        // They shrink towards the neck, about which their bone turns. Scaled up again by that bone, they lie on the face.
        return s.Pivot(ClosedEyes, neck)
            .AddCopy(eyes, neck + (position - neck) * HiddenEyeScale, Matrix4x4.Identity, ClosedEyes, size * HiddenEyeScale);

        static Vector3 OnLid(Bearing toward) => Head + Direction(toward) * (Head.Radii + new Vector3(0.058f));
    }

    /// <summary>Adds an open, laughing mouth with a tongue, which covers the small mouth of the face.</summary>
    public static Sculpt LaughingMouth(this Sculpt s, float size = 1)
    {
        Vector2[] mouth = [new(-0.070f, 0.022f), new(-0.060f, -0.018f), new(-0.030f, -0.046f), new(0, -0.054f), new(0.030f, -0.046f), new(0.060f, -0.018f),
            new(0.070f, 0.022f), new(0, 0.012f)];
        s.On(Bone.Head).Use("#7A2438", outline: 0).Plate(mouth, halfThickness: 0.03f, Head.Down(0.185f).Ahead(0.352f), Turned(forward: 26), size: size);
        return s.Use("#F2747A", outline: 0).Ball(Head.Down(0.185f + 0.030f * size).Ahead(0.368f), width: 0.064f * size, height: 0.032f * size,
            depth: 0.028f * size, Turned(forward: 26), steps: 3);
    }

    /// <summary>Adds the mass of hair behind the strands. 4 or 5 steps are enough where strands or a hat cover it.</summary>
    public static Sculpt Hair(this Sculpt s, Paint paint, int steps = 7) => s.On(Bone.Head).Use(paint).Ball(HairMass, steps: steps);

    /// <summary>Adds a flat strand of hair that lies on the head, such as from Toward(left: 20, up: 50) to Toward(left: 30).</summary>
    /// <param name="from">Direction of its root, seen from the middle of the head.</param>
    /// <param name="to">Direction of its tip.</param>
    /// <param name="width">Its greatest width.</param>
    /// <param name="flick">How far the tip stands off the head, as a share of the radius.</param>
    /// <param name="lift">Factor for the distance from the centre of the head.</param>
    public static Sculpt Strand(this Sculpt s, Bearing from, Bearing to, float width, float flick = 0.1f, float lift = 1)
    {
        var path = new Vector3[4];
        for (var i = 0; i < 4; i++)
        {
            var t = i / 3f;
            path[i] = Scalp(Compass.Direction(float.Lerp(from.Yaw, to.Yaw, t), float.Lerp(from.Pitch, to.Pitch, t)), lift: lift + flick * t * t);
        }
        var radius = width / 2;
        return s.Tube(path, [radius * 0.75f, radius, radius * 0.85f, 0.006f], thickness: 0.5f,
            up: Compass.Direction((from.Yaw + to.Yaw) / 2, (from.Pitch + to.Pitch) / 2), sides: 8, steps: 3);
    }

    /// <summary>Adds a spike of hair that grows out of the head and bends in the direction <paramref name="fall"/>.</summary>
    /// <param name="root">Direction of its root, seen from the middle of the head.</param>
    public static Sculpt HairSpike(this Sculpt s, Bearing root, float length, float width, Vector3 fall, float thickness = 0.65f)
    {
        var direction = Direction(root);
        var start = Scalp(direction, lift: 0.86f);
        var radius = width / 2;
        return s.Tube([
            (start, radius: radius * 1.1f),
            (start + direction * (length * 0.38f) + fall * (length * 0.12f), radius),
            (start + direction * (length * 0.60f) + fall * (length * 0.45f), radius * 0.66f),
            (start + direction * (length * 0.64f) + fall * length, 0.006f),
        ], thickness: thickness, up: direction, sides: 8, steps: 4);
    }

    /// <summary>Adds a flame of hair that grows out of the head in the direction <paramref name="rise"/>.</summary>
    /// <param name="root">Direction of its root, seen from the middle of the head.</param>
    /// <param name="sway">How far it bends to one side and back, as a share of its length. Below 0, it bends to the other side first.</param>
    public static Sculpt HairFlame(this Sculpt s, Bearing root, float length, float width, Vector3 rise, float sway)
    {
        var start = Scalp(Direction(root), lift: 0.86f);
        var direction = Vector3.Normalize(Direction(root) * 0.5f + rise);
        var swayDirection = Vector3.Normalize(Vector3.Cross(direction, new Vector3(0, 0.3f, 1)));
        var path = Enumerable.Range(0, 5).Select(i =>
        {
            var aside = sway * length * MathF.Sin(i * 1.35f); // nearly a whole wave from root to tip
            return start + direction * (length * i / 4f) + swayDirection * aside;
        }).ToArray();
        var radius = width / 2;
        return s.Tube(path, [radius * 0.9f, radius * 1.1f, radius * 0.85f, radius * 0.42f, 0.006f], thickness: 0.8f, sides: 8, steps: 3);
    }

    /// <summary>The point from which hair grows in this direction: on the skin or on the mass of hair, whichever is further out.</summary>
    private static Vector3 Scalp(Vector3 direction, float lift)
    {
        Vector3 skin = direction * Head.Radii * 1.06f, hair = HairMass.Centre - Head + direction * HairMass.Radii;
        return Head + (skin.LengthSquared() > hair.LengthSquared() ? skin : hair) * lift;
    }

    private static Vector3 Direction(Bearing toward) => Compass.Direction(toward.Yaw, toward.Pitch);

    /// <summary>Adds a cape that bends between the bones Cape and CapeEnd.</summary>
    /// <param name="spread">Half its width at the lower edge.</param>
    /// <param name="cut">Depth of the notches in the lower edge.</param>
    public static Sculpt Cape(this Sculpt s, Paint paint, float length, float spread, float cut = 0)
    {
        const float neck = 0.80f; // height of the upper edge
        return s.On(Bone.Cape, bend: p => (neck - p.Y) / length * 1.1f - 0.1f) // below 0 at the neck, 1 at the lower edge
            .Use(paint).Cloth(Shape, halfThickness: 0.022f, columns: 12, rows: 8);

        // "Across" goes from -1 to 1, "down" from 0 at the neck to 1 at the lower edge. The cape becomes wider, and has folds further down.
        Vector3 Shape(float across, float down)
        {
            var halfWidth = float.Lerp(0.24f, spread, MathF.Pow(down, 0.8f));
            var notch = cut * MathF.Abs(MathF.Sin(across * MathF.PI * 1.5f)) * down * down;
            var fold = 0.03f * MathF.Cos(across * MathF.PI * 3) * down;
            var bulge = 0.10f * (1 - across * across);
            return new(across * halfWidth, neck - length * down + notch, -0.13f - 0.20f * down - bulge - fold);
        }
    }
}
