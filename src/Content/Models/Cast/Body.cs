namespace Content;

/// <summary>Parts that heroes, skins and friends share: a large head, short arms and legs, hands like mittens. The figures are 1.6 units high.</summary>
public static class Body
{
    /// <summary>Centre and radii of the head.</summary>
    public static readonly Vector3 Head = new(0, 1.12f, 0), HeadSize = new(0.43f, 0.39f, 0.40f);

    /// <summary>Centre and radii of the mass of hair behind the strands.</summary>
    public static readonly Vector3 HairCentre = Head + new Vector3(0, 0.07f, -0.075f), HairSize = new(0.455f, 0.41f, 0.42f);

    /// <summary>Where the hands hold their weapons.</summary>
    public static readonly Vector3 GripR = new(-0.46f, 0.42f, 0.06f), GripL = new(0.46f, 0.42f, 0.06f);

    /// <summary>Sets the pivots of all bones that heroes share.</summary>
    public static Sculpt HeroPivots(this Sculpt s) => s.Pivot(Bone.Body, 0, 0.42f, 0).Pivot(Bone.Head, 0, 0.80f, 0).Pivot(Bone.Hair, 0, 1.3f, -0.15f)
        .Pivot(Bone.ArmL, 0.21f, 0.73f, 0).Pivot(Bone.HandL, 0.35f, 0.57f, 0).Pivot(Bone.ArmR, -0.21f, 0.73f, 0).Pivot(Bone.HandR, -0.35f, 0.57f, 0)
        .Pivot(Bone.Tool, GripR.X, GripR.Y, GripR.Z).Pivot(Bone.LegL, 0.11f, 0.40f, 0).Pivot(Bone.FootL, 0.12f, 0.24f, 0)
        .Pivot(Bone.LegR, -0.11f, 0.40f, 0).Pivot(Bone.FootR, -0.12f, 0.24f, 0).Pivot(Bone.Cape, 0, 0.78f, -0.16f)
        .Pivot(Bone.CapeEnd, 0, 0.50f, -0.26f);

    public static Sculpt Legs(this Sculpt s, Paint trousers, Paint boots, Paint cuffs) => s.ForEachSide(side =>
    {
        var (leg, foot) = side > 0 ? (Bone.LegL, Bone.FootL) : (Bone.LegR, Bone.FootR);
        s.On(leg, p => (0.30f - p.Y) / 0.10f)
            .Use(trousers).Tube([new(side * 0.11f, 0.44f, 0), new(side * 0.125f, 0.26f, 0.01f), new(side * 0.13f, 0.12f, 0)],
                [0.115f, 0.105f, 0.09f], steps: 3);
        s.On(foot).Use(boots).Ball(new(side * 0.135f, 0.085f, 0.045f), new(0.115f, 0.095f, 0.165f), new(0, side * 8, 0), box: 0.25f);
        s.Use(cuffs).Lathe([new(0.06f, 0.13f), new(0.135f, 0.15f), new(0.14f, 0.20f), new(0.06f, 0.22f)], new(side * 0.13f, 0, 0), sides: 12,
            steps: 1);
    });

    public static Sculpt Arms(this Sculpt s, Paint sleeve, Paint glove, Paint cuff) => s.ForEachSide(side =>
    {
        var (arm, hand) = side > 0 ? (Bone.ArmL, Bone.HandL) : (Bone.ArmR, Bone.HandR);
        s.On(arm, p => (MathF.Abs(p.X) - 0.31f) / 0.08f)
            .Use(sleeve).Tube([new(side * 0.19f, 0.72f, 0), new(side * 0.35f, 0.57f, 0), new(side * 0.43f, 0.46f, 0.04f)],
                [0.085f, 0.085f, 0.075f], steps: 3);
        s.On(hand).Use(glove).Ball(new(side * 0.46f, 0.42f, 0.06f), new(0.10f, 0.105f, 0.10f), new(0, 0, side * 40), box: 0.1f, steps: 5);
        s.Use(cuff).Ball(new(side * 0.415f, 0.48f, 0.04f), new(0.105f, 0.045f, 0.105f), new(0, 0, side * 38), box: 0.3f);
    });

    /// <summary>Adds a head with its face. A larger <paramref name="tilt"/> of the brows (in degrees) looks angrier, a smaller one friendlier.</summary>
    public static Sculpt Face(this Sculpt s, Paint skin, string iris, string brow, float tilt = 0)
    {
        s.On(Bone.Head).Use(skin).Line(1).Ball(Head, HeadSize, box: 0.05f, taper: 0.04f, steps: 8);
        s.ForEachSide(side => s.Ball(Head + new Vector3(side * 0.44f, -0.07f, -0.02f), new(0.055f, 0.085f, 0.065f)));
        s.Line(0).ForEachSide(side =>
        {
            s.Use("#2A1636").Spot(Head, HeadSize, side * 22, -11, new(0.082f, 0.122f, 0.03f), roll: side * -4, steps: 5);
            s.Use(Paint.Fade("#2A1636", iris)).Spot(Head, HeadSize, side * 22, -14, new(0.064f, 0.088f, 0.02f), lift: 0.015f, steps: 4);
            s.Use(Paint.Light("#FFFFFF")).Spot(Head, HeadSize, side * 22 - 3, -5, new(0.030f, 0.037f, 0.012f), lift: 0.029f);
            s.Spot(Head, HeadSize, side * 22 + 3.5f, -19, new(0.015f, 0.017f, 0.01f), lift: 0.029f);
            s.Use(brow).Spot(Head, HeadSize, side * 23, 11, new(0.085f, 0.021f, 0.024f), roll: side * (8 + tilt), lift: 0.006f);
            s.Use("#F79389").Spot(Head, HeadSize, side * 41, -24, new(0.066f, 0.036f, 0.012f), lift: -0.004f);
        });
        return s.Use("#A03A48").Spot(Head, HeadSize, 0, -29, new(0.046f, 0.030f, 0.02f), lift: -0.004f).Line(1);
    }

    /// <summary>Scale of the closed eyes while they are hidden inside the head.</summary>
    public const float HiddenEyeScale = 0.4f;

    /// <summary>
    /// Adds closed eyes, which PoseExtensions.CloseEyes shows when the figure is hit or dizzy. They are on the bone WingR, which is free without wings.
    /// Call this after the face was added. If the head is a copy with another size and position, pass both.
    /// </summary>
    public static Sculpt ClosedEyes(this Sculpt s, string skin, float size = 1, Vector3 position = default)
    {
        Vector3 Skin(float yaw, float pitch) => Head + Compass.Direction(yaw, pitch) * (HeadSize + new Vector3(0.058f));
        var eyes = new Sculpt(1).Line(0);
        eyes.ForEachSide(side => eyes.Use(Paint.Light(skin, 0.32f)).Spot(Head, HeadSize, side * 22, -11, new(0.114f, 0.156f, 0.058f))
            .Use(Paint.Light("#2A1636", 0.32f)).Tube([Skin(side * 33, 1), Skin(side * 13, -10), Skin(side * 33, -21)], [0.017f, 0.023f, 0.017f],
                sides: 5, steps: 1));
        var neck = s.Pivots[(int)Bone.Head];
        return s.Pivot(Bone.WingR, neck.X, neck.Y, neck.Z).AddCopy(eyes, neck + (position - neck) * HiddenEyeScale, Matrix4x4.Identity, Bone.WingR, size * HiddenEyeScale);
    }

    /// <summary>Adds an open, laughing mouth, which covers the small mouth of the face.</summary>
    public static Sculpt LaughingMouth(this Sculpt s, float size = 1) => s.On(Bone.Head).Line(0)
        .Use("#7A2438")
        .Plate([new(-0.070f, 0.022f), new(-0.060f, -0.018f), new(-0.030f, -0.046f), new(0, -0.054f), new(0.030f, -0.046f), new(0.060f, -0.018f),
            new(0.070f, 0.022f), new(0, 0.012f)], 0.03f, Head + new Vector3(0, -0.185f, 0.352f), new(26, 0, 0), size: size)
        .Use("#F2747A").Ball(Head + new Vector3(0, -0.185f - 0.030f * size, 0.368f), new Vector3(0.032f, 0.016f, 0.014f) * size, new(26, 0, 0),
            steps: 3).Line(1);

    /// <summary>Adds the mass of hair behind the strands. 4 or 5 steps are enough where strands or a hat cover it.</summary>
    public static Sculpt Hair(this Sculpt s, Paint paint, int steps = 7) => s.On(Bone.Head).Use(paint).Ball(HairCentre, HairSize, steps: steps);

    /// <summary>The point from which hair grows in this direction: on the skin or on the mass of hair, whichever is further out.</summary>
    private static Vector3 Scalp(Vector3 direction, float lift)
    {
        Vector3 skin = direction * HeadSize * 1.06f, hair = HairCentre - Head + direction * HairSize;
        return Head + (skin.LengthSquared() > hair.LengthSquared() ? skin : hair) * lift;
    }

    /// <summary>Adds a flat strand of hair that lies on the head, from one direction to another. Angles are in degrees.</summary>
    /// <param name="yaw">Direction of its root: 0 is ahead, 90 to the left.</param>
    /// <param name="pitch">Height of its root above the horizon.</param>
    /// <param name="toYaw">Direction of its tip.</param>
    /// <param name="toPitch">Height of its tip.</param>
    /// <param name="width">Half its width.</param>
    /// <param name="flick">How far the tip stands off the head, as a share of the radius.</param>
    /// <param name="lift">Factor for the distance from the centre of the head.</param>
    public static Sculpt Strand(this Sculpt s, float yaw, float pitch, float toYaw, float toPitch, float width, float flick = 0.1f, float lift = 1)
    {
        var path = new Vector3[4];
        for (var i = 0; i < 4; i++)
        {
            var t = i / 3f;
            path[i] = Scalp(Compass.Direction(float.Lerp(yaw, toYaw, t), float.Lerp(pitch, toPitch, t)), lift + flick * t * t);
        }
        return s.Tube(path, [width * 0.75f, width, width * 0.85f, 0.006f], 0.5f, Compass.Direction((yaw + toYaw) / 2, (pitch + toPitch) / 2), sides: 8,
            steps: 3);
    }

    /// <summary>Adds a flat strand of hair that lies on the head, such as from Toward(left: 20, up: 50) to Toward(left: 30).</summary>
    /// <param name="from">Direction of its root, seen from the middle of the head.</param>
    /// <param name="to">Direction of its tip.</param>
    /// <param name="width">Its greatest width.</param>
    /// <param name="flick">How far the tip stands off the head, as a share of the radius.</param>
    /// <param name="lift">Factor for the distance from the centre of the head.</param>
    public static Sculpt Strand(this Sculpt s, Bearing from, Bearing to, float width, float flick = 0.1f, float lift = 1) =>
        s.Strand(from.Yaw, from.Pitch, to.Yaw, to.Pitch, width / 2, flick, lift);

    /// <summary>Adds a spike of hair that grows out of the head at yaw and pitch (in degrees), then bends towards <paramref name="fall"/>.</summary>
    public static Sculpt HairSpike(this Sculpt s, float yaw, float pitch, float length, float width, Vector3 fall, float thickness = 0.65f)
    {
        var direction = Compass.Direction(yaw, pitch);
        var root = Scalp(direction, 0.86f);
        return s.Tube([root, root + direction * (length * 0.38f) + fall * (length * 0.12f), root + direction * (length * 0.60f) + fall * (length * 0.45f),
            root + direction * (length * 0.64f) + fall * length], [width * 1.1f, width, width * 0.66f, 0.006f], thickness, direction, sides: 8, steps: 4);
    }

    /// <summary>Adds a spike of hair that grows out of the head and bends in the direction <paramref name="fall"/>.</summary>
    /// <param name="root">Direction of its root, seen from the middle of the head.</param>
    public static Sculpt HairSpike(this Sculpt s, Bearing root, float length, float width, Vector3 fall, float thickness = 0.65f) =>
        s.HairSpike(root.Yaw, root.Pitch, length, width / 2, fall, thickness);

    /// <summary>Adds a flame of hair that grows out of the head at yaw and pitch (in degrees) and bends to one side and back.</summary>
    public static Sculpt HairFlame(this Sculpt s, float yaw, float pitch, float length, float width, Vector3 rise, float sway)
    {
        var root = Scalp(Compass.Direction(yaw, pitch), 0.86f);
        var direction = Vector3.Normalize(Compass.Direction(yaw, pitch) * 0.5f + rise);
        var swayDirection = Vector3.Normalize(Vector3.Cross(direction, new Vector3(0, 0.3f, 1)));
        var path = Enumerable.Range(0, 5).Select(i => root + direction * (length * i / 4f) + swayDirection * (sway * length * MathF.Sin(i * 1.35f))).ToArray();
        return s.Tube(path, [width * 0.9f, width * 1.1f, width * 0.85f, width * 0.42f, 0.006f], 0.8f, sides: 8, steps: 3);
    }

    /// <summary>Adds a flame of hair that grows out of the head in the direction <paramref name="rise"/>.</summary>
    /// <param name="root">Direction of its root, seen from the middle of the head.</param>
    /// <param name="sway">How far it bends to one side and back, as a share of its length. Below 0, it bends to the other side first.</param>
    public static Sculpt HairFlame(this Sculpt s, Bearing root, float length, float width, Vector3 rise, float sway) =>
        s.HairFlame(root.Yaw, root.Pitch, length, width / 2, rise, sway);

    /// <summary>Adds a cape that bends between the bones Cape and CapeEnd.</summary>
    /// <param name="spread">Half its width at the lower edge.</param>
    /// <param name="cut">Depth of the notches in the lower edge.</param>
    public static Sculpt Cape(this Sculpt s, Paint paint, float length, float spread, float cut = 0)
    {
        Vector3 Shape(float u, float v)
        {
            var width = float.Lerp(0.24f, spread, MathF.Pow(v, 0.8f));
            var hem = cut * MathF.Abs(MathF.Sin(u * MathF.PI * 1.5f)) * v * v;
            return new(u * width, 0.80f - length * v + hem, -0.13f - 0.20f * v - 0.10f * (1 - u * u) - 0.03f * MathF.Cos(u * MathF.PI * 3) * v);
        }
        return s.On(Bone.Cape, p => (0.80f - p.Y) / length * 1.1f - 0.1f).Use(paint).Cloth(Shape, 0.022f, 12, 8);
    }
}
