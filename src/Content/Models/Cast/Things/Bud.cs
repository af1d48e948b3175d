namespace Content;

/// <summary>
/// The bud that leaps over the brook in the spring event: a round yellow face with two green leaves on top. Its middle is at the origin. It has two pairs of
/// eyes and two mouths, each on a bone of its own: <see cref="BrookMoves"/> hides those that it does not need.
/// </summary>
public static class BudRecipe
{
    private const string Dark = "#3A1530";

    private static readonly Oval Bud = new(default, width: 0.88f, height: 0.84f, depth: 0.86f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body);
        FaceWithoutEyes(s);

        s.On(BrookMoves.OpenEyes, pivot: Up(0.03f).Ahead(0.4f));
        OpenEye(s, yaw: 25);
        OpenEye(s, yaw: -25);
        s.On(BrookMoves.LaughingEyes, pivot: Up(0.03f).Ahead(0.4f));
        LaughingEyes(s);

        s.On(Bone.Body);
        Smile(s);
        s.On(BrookMoves.OpenMouth, pivot: Down(0.14f).Ahead(0.4f));
        OpenMouth(s);

        s.On(Bone.Hair, pivot: Up(0.38f));
        Stalk(s);
        s.BothSides(() => Leaf(s));
        return s;
    }

    /// <summary>The round bud with a spot of light and red cheeks.</summary>
    private static void FaceWithoutEyes(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#FFE36B", bottom: "#FF8F2E", glow: 0.32f)).Ball(Bud, steps: 9); // with a glow above 0.3, the leaves cast no shadow on it
        s.Use(Paint.Light("#FFF6C4", glow: 0.5f), outline: 0)
            .Spot(Bud, Toward(left: 38, up: 52), width: 0.22f, height: 0.12f, thickness: 0.04f, roll: 20);
        s.Use("#FF6F6B", outline: 0).BothSides(() => s.Spot(Bud, Toward(left: 47, down: 9), width: 0.144f, height: 0.09f, thickness: 0.03f));
    }

    /// <summary>A dark oval with a spot of light, which falls on both eyes from the same side.</summary>
    private static void OpenEye(Sculpt s, float yaw) => s
        .Use(Dark, outline: 0).Spot(Bud, Toward(left: yaw, up: 5), width: 0.132f, height: 0.196f, thickness: 0.04f, steps: 5)
        .Use(Paint.Light("#FFFFFF"), outline: 0)
        .Spot(Bud, Toward(left: yaw - 4, up: 13), width: 0.056f, height: 0.068f, thickness: 0.024f, lift: 0.02f);

    /// <summary>While the bud laughs, its eyes are closed and bent upwards.</summary>
    private static void LaughingEyes(Sculpt s) => s.Use(Dark, outline: 0).BothSides(() => s.Tube([
        (Skin(yaw: 33, pitch: 3), radius: 0.026f),
        (Skin(yaw: 25, pitch: 13), 0.03f),
        (Skin(yaw: 17, pitch: 3), 0.026f),
    ]));

    private static void Smile(Sculpt s) => s.Use(Dark, outline: 0).Tube([
        (Skin(yaw: 9, pitch: -12), radius: 0.016f),
        (Skin(yaw: 0, pitch: -17), 0.02f),
        (Skin(yaw: -9, pitch: -12), 0.016f),
    ]);

    private static void OpenMouth(Sculpt s) => s.Use("#8E2440", outline: 0)
        .Spot(Bud, Toward(down: 16), width: 0.15f, height: 0.18f, thickness: 0.05f, steps: 5);

    private static void Stalk(Sculpt s) => s.Use(Paint.Fade(top: "#5CB85A", bottom: "#2F8A57"))
        .Tube([(Up(0.38f), radius: 0.035f), (Left(0.01f).Up(0.52f), 0.03f)], steps: 2);

    /// <summary>A leaf that grows outwards from the stalk. It rises at first, then falls, and its edges are a little raised.</summary>
    private static void Leaf(Sculpt s) => s.Use(Paint.Grow(root: "#4DB25C", tip: "#C4F07A")).Cloth((across, outwards) =>
    {
        var halfWidth = 0.105f * MathF.Sin(MathF.PI * (0.08f + 0.90f * outwards));
        var height = 0.50f + 0.26f * outwards - 0.20f * outwards * outwards;
        var raisedEdge = 0.25f * across * across * halfWidth;
        return new(0.36f * outwards, height + raisedEdge, across * halfWidth);
    }, halfThickness: 0.022f, columns: 4, rows: 8);

    /// <summary>A point just above the surface of the bud. Angles are in degrees: yaw to the left, pitch up.</summary>
    private static Vector3 Skin(float yaw, float pitch) => Compass.Direction(yaw, pitch) * (Bud.Radii + new Vector3(0.006f));
}
