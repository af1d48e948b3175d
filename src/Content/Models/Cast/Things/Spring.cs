namespace Content;

/// <summary>The spring event: the bud that leaps over the brook, and the lilies that float on it.</summary>
public static partial class ThingRecipes
{
    private static readonly Paint PadGreen = Paint.Fade("#8EDB72", "#3F9E66");

    /// <summary>A round bud with a face, its middle at the origin. BrookMoves chooses between its two pairs of eyes and shows the open mouth.</summary>
    public static Sculpt Bud(float detail)
    {
        Vector3 size = new(0.44f, 0.42f, 0.43f);
        var s = new Sculpt(detail).Pivot(Bone.Hair, 0, 0.38f, 0).Pivot(Bone.ArmL, 0, 0.03f, 0.4f).Pivot(Bone.ArmR, 0, 0.03f, 0.4f)
            .Pivot(Bone.Tail, 0, -0.14f, 0.4f);
        s.On(Bone.Body).Use(Paint.Fade("#FFE36B", "#FF8F2E", glow: 0.32f)).Ball(default, size, steps: 9)
            .Line(0).Use(Paint.Light("#FFF6C4", 0.5f)).Spot(default, size, 38, 52, new(0.11f, 0.06f, 0.02f), roll: 20)
            .Use("#FF6F6B").ForEachSide(side => s.Spot(default, size, side * 47, -9, new(0.072f, 0.045f, 0.015f)));
        s.On(Bone.ArmL).ForEachSide(side => s.Use("#3A1530").Spot(default, size, side * 25, 5, new(0.066f, 0.098f, 0.02f), steps: 5)
            .Use(Paint.Light("#FFFFFF")).Spot(default, size, side * 25 - 4, 13, new(0.028f, 0.034f, 0.012f), lift: 0.02f));
        s.On(Bone.ArmR).Use("#3A1530").ForEachSide(side => s.Tube([Skin(side * 33, 3), Skin(side * 25, 13), Skin(side * 17, 3)], [0.026f, 0.03f, 0.026f]));
        s.On(Bone.Body).Tube([Skin(9, -12), Skin(0, -17), Skin(-9, -12)], [0.016f, 0.02f, 0.016f]);
        s.On(Bone.Tail).Use("#8E2440").Spot(default, size, 0, -16, new(0.075f, 0.09f, 0.025f), steps: 5).Line(1);
        s.On(Bone.Hair).Use(Paint.Fade("#5CB85A", "#2F8A57")).Tube([new(0, 0.38f, 0), new(0.01f, 0.52f, 0)], [0.035f, 0.03f], steps: 2);
        s.ForEachSide(side => s.Use(Paint.Grow("#4DB25C", "#C4F07A")).Cloth((u, v) =>
        {
            var halfWidth = 0.105f * MathF.Sin(MathF.PI * (0.08f + 0.90f * v));
            return new Vector3(side * 0.36f * v, 0.50f + 0.26f * v - 0.20f * v * v, u * halfWidth) + Vector3.UnitY * (0.25f * u * u * halfWidth);
        }, 0.022f, 4, 8));
        return s;

        Vector3 Skin(float yaw, float pitch) => Compass.Direction(yaw, pitch) * (size + new Vector3(0.006f));
    }

    public static Sculpt PinkLily(float detail) => Lily(detail, "#FFC4DA", "#F2588F", "#FFE3EE", "#FF86B0");

    public static Sculpt WhiteLily(float detail) => Lily(detail, "#FFFFFF", "#FFB4CC", "#FFFFFF", "#FFD3DF");

    public static Sculpt VioletLily(float detail) => Lily(detail, "#DCC0FF", "#8A5BE6", "#F2E6FF", "#B68CFA");

    /// <summary>A leaf like a boat, pointed at both ends, which drifts from side to side.</summary>
    public static Sculpt LeafBoat(float detail)
    {
        var s = new Sculpt(detail).Use(Paint.Fade("#C4EE6A", "#5BAE4E"));
        s.Cloth((u, v) =>
        {
            float t = 2 * v - 1, halfWidth = 0.92f * MathF.Pow(1 - MathF.Abs(t) * MathF.Abs(t), 0.7f) + 0.01f;
            return new Vector3(1.62f * t, 0.03f + 0.13f * u * u + 0.22f * MathF.Pow(MathF.Abs(t), 3), u * halfWidth);
        }, 0.04f, 6, 14);
        return Petals(s, 0.92f, "#FFE58A", "#FF8A34", "#FFF3C4", "#FFB54E");
    }

    /// <summary>A star to be collected, which turns above a blossom.</summary>
    public static Sculpt SpringStar(float detail) => new Sculpt(detail)
        .Use(Paint.Fade("#FFF08A", "#FFB21E", shine: 0.6f, glow: 0.35f)).Plate(Parts.Star(5, 0.62f, 0.33f), 0.2f, default)
        .Line(0).Use(Paint.Light("#FFFBE0", 0.9f)).Plate(Parts.Star(5, 0.32f, 0.17f), 0.1f, new(0, 0, 0.14f))
        .Plate(Parts.Star(5, 0.32f, 0.17f), 0.1f, new(0, 0, -0.14f)).Line(1);

    /// <summary>A water lily on its leaf. Two rings of petals and the heart are on bones of their own, so that they can open one after the other.</summary>
    private static Sculpt Lily(float detail, string tip, string root, string innerTip, string innerRoot)
    {
        var s = new Sculpt(detail).Use(PadGreen)
            .Lathe([new(0.02f, 0.05f), new(0.8f, 0.03f), new(1.16f, 0.06f), new(1.24f, 0.11f), new(1.2f, 0.0f), new(0.02f, -0.03f)], sides: 26);
        s.Line(0).Use("#B4EB8C");
        foreach (var spoke in Compass.Spokes(8, 22))
            s.Tube([spoke.At(0.5f, 0.05f), spoke.At(1.12f, 0.07f)], [0.02f, 0.012f], 0.4f, Vector3.UnitY, sides: 5);
        return Petals(s.Line(1), 1, tip, root, innerTip, innerRoot);
    }

    private static Sculpt Petals(Sculpt s, float size, string tip, string root, string innerTip, string innerRoot)
    {
        s.Pivot(Bone.ArmL, 0, 0.08f, 0).Pivot(Bone.ArmR, 0, 0.1f, 0).Pivot(Bone.Head, 0, 0.1f, 0);
        PetalRing(s.Line(0.6f).On(Bone.ArmL).Use(Paint.Fade(tip, root)), 9, 0, 1.0f * size, 0.34f * size, 0.3f);
        PetalRing(s.On(Bone.ArmR).Use(Paint.Fade(innerTip, innerRoot)), 7, 14, 0.72f * size, 0.29f * size, 0.4f);
        s.On(Bone.Head).Use(Paint.Fade("#FFE56A", "#FFA62E", glow: 0.2f)).Ball(new(0, 0.22f, 0), new Vector3(0.38f, 0.17f, 0.38f) * size, steps: 6)
            .Line(0).Use(Paint.Light("#FFF8C8", 0.5f));
        foreach (var spoke in Compass.Spokes(8)) s.Ball(spoke.At(0.27f * size, 0.35f), new(0.045f), steps: 2);
        return s.Line(1);
    }

    /// <summary>Adds a ring of petals, their edges and tips raised like a bowl.</summary>
    private static void PetalRing(Sculpt s, int count, float firstYaw, float length, float maxHalfWidth, float rise)
    {
        foreach (var spoke in Compass.Spokes(count, firstYaw))
        {
            var side = Compass.Direction(spoke.Yaw + 90);
            s.Cloth((u, v) =>
            {
                var halfWidth = maxHalfWidth * MathF.Sin(MathF.PI * (0.14f + 0.78f * v));
                return spoke.Direction * (0.1f + length * v) + side * (u * halfWidth) + Vector3.UnitY * (0.09f + rise * v * v + 0.35f * u * u * halfWidth);
            }, 0.03f, 4, 6);
        }
    }
}
