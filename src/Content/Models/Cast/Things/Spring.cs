/*
 * Builds the models for the spring event as sculpts, from paints, simple solids and sheets given
 * by formulas. Each public recipe starts a new Sculpt and returns it after adding its shapes. The
 * bone and the paint chosen last stay in force for the shapes that follow, so the order of calls
 * matters. The three lilies differ in colours alone and go through Lily, which lays the pad and
 * hands over to Petals; LeafBoat puts the same blossom on a hull. Parts that move separately sit
 * on separate bones, whose names here say nothing about what they carry.
 */
namespace Content;

/// <summary>The spring event: the bud that leaps over the brook, and the lilies that float on it.</summary>
public static partial class ThingRecipes
{
    private static readonly Paint PadGreen = Paint.Fade(top: "#8EDB72", bottom: "#3F9E66");

    /// <summary>A round bud with a face, its middle at the origin. BrookMoves chooses between its two pairs of eyes and shows the open mouth.</summary>
    public static Sculpt Bud(float detail)
    {
        // Body, face and Skin all measure from this one size, so the features stay on the surface
        // when it changes.
        Vector3 size = Size(width: 0.88f, height: 0.84f, depth: 0.86f);
        // The pivots of eyes and mouth lie just inside the front of the face, so that these turn
        // or scale in place and not around the middle of the bud.
        var s = new Sculpt(detail)
            .Pivot(Bone.Hair, Up(0.38f))
            .Pivot(Bone.ArmL, Up(0.03f).Ahead(0.4f))
            .Pivot(Bone.ArmR, Up(0.03f).Ahead(0.4f))
            .Pivot(Bone.Tail, Down(0.14f).Ahead(0.4f));
        s.On(Bone.Body).Use(Paint.Fade(top: "#FFE36B", bottom: "#FF8F2E", glow: 0.32f)).Ball(default, size, steps: 9)
            .Use(Paint.Light("#FFF6C4", glow: 0.5f), outline: 0).Spot(default, size, Toward(left: 38, up: 52), width: 0.22f, height: 0.12f, thickness: 0.04f,
                roll: 20)
            .Use("#FF6F6B", outline: 0).BothSides(() => s.Spot(default, size, Toward(left: 47, down: 9), width: 0.144f, height: 0.09f, thickness: 0.03f));
        // The open eyes. The glint is moved by -4 on both sides, to 21 and -29 degrees, so it is
        // not mirrored: both eyes seem lit from the same direction.
        s.On(Bone.ArmL).ForEachSide(side => s.Use("#3A1530", outline: 0).Spot(default, size, Toward(left: side * 25, up: 5), width: 0.132f, height: 0.196f,
            thickness: 0.04f, steps: 5)
            .Use(Paint.Light("#FFFFFF"), outline: 0).Spot(default, size, Toward(left: side * 25 - 4, up: 13), width: 0.056f, height: 0.068f, thickness: 0.024f,
                lift: 0.02f));
        // The closed eyes, as arcs: the middle point is at pitch 13, the ends at 3.
        s.On(Bone.ArmR).Use("#3A1530", outline: 0).BothSides(() => s.Tube([
            (Skin(yaw: 33, pitch: 3), radius: 0.026f),
            (Skin(yaw: 25, pitch: 13), 0.03f),
            (Skin(yaw: 17, pitch: 3), 0.026f),
        ]));
        // A smile, since its corners are higher (-12) than its middle (-17). It stays on the body,
        // and the open mouth lies over it.
        s.On(Bone.Body).Tube([
            (Skin(yaw: 9, pitch: -12), radius: 0.016f),
            (Skin(yaw: 0, pitch: -17), 0.02f),
            (Skin(yaw: -9, pitch: -12), 0.016f),
        ]);
        s.On(Bone.Tail).Use("#8E2440", outline: 0).Spot(default, size, Toward(down: 16), width: 0.15f, height: 0.18f, thickness: 0.05f, steps: 5);
        s.On(Bone.Hair).Use(Paint.Fade(top: "#5CB85A", bottom: "#2F8A57")).Tube([(Up(0.38f), radius: 0.035f), (Left(0.01f).Up(0.52f), 0.03f)], steps: 2);
        // Still on the bone of the stem, so the two leaves swing with it.
        s.BothSides(() => s.Use(Paint.Grow(root: "#4DB25C", tip: "#C4F07A")).Cloth((u, v) =>
        {
            // The sine never reaches 0 here: the leaf is about 0.026 at the root, 0.105 near the
            // middle and 0.007 at the tip.
            var halfWidth = 0.105f * MathF.Sin(MathF.PI * (0.08f + 0.90f * v));
            return new Vector3(0.36f * v, 0.50f + 0.26f * v - 0.20f * v * v, u * halfWidth) + Vector3.UnitY * (0.25f * u * u * halfWidth);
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
        var s = new Sculpt(detail).Use(Paint.Fade(top: "#C4EE6A", bottom: "#5BAE4E"));
        s.Cloth((u, v) =>
        {
            // Here t runs from -1 to 1 along the boat. The added 0.01 keeps some width at the
            // ends, where the power is 0.
            float t = 2 * v - 1, halfWidth = 0.92f * MathF.Pow(1 - MathF.Abs(t) * MathF.Abs(t), 0.7f) + 0.01f;
            // The hull rises from 0.03 in the middle to 0.25 at both ends, and its edges by 0.13
            // more.
            return new Vector3(1.62f * t, 0.03f + 0.13f * u * u + 0.22f * MathF.Pow(MathF.Abs(t), 3), u * halfWidth);
        }, 0.04f, 6, 14);
        return Petals(s, size: 0.92f, "#FFE58A", "#FF8A34", "#FFF3C4", "#FFB54E");
    }

    /// <summary>A star to be collected, which turns above a blossom.</summary>
    public static Sculpt SpringStar(float detail) => new Sculpt(detail)
        .Use(Paint.Fade(top: "#FFF08A", bottom: "#FFB21E", shine: 0.6f, glow: 0.35f)).Plate(Parts.Star(5, 0.62f, 0.33f), halfThickness: 0.2f, position: default)
        .Use(Paint.Light("#FFFBE0", glow: 0.9f), outline: 0).Plate(Parts.Star(5, 0.32f, 0.17f), halfThickness: 0.1f, Ahead(0.14f))
        .Plate(Parts.Star(5, 0.32f, 0.17f), halfThickness: 0.1f, Back(0.14f));

    /// <summary>A water lily on its leaf. Two rings of petals and the heart are on bones of their own, so that they can open one after the other.</summary>
    private static Sculpt Lily(float detail, string tip, string root, string innerTip, string innerRoot)
    {
        var s = new Sculpt(detail)
            .Use(PadGreen).Lathe([(radius: 0.02f, height: 0.05f), (0.8f, 0.03f), (1.16f, 0.06f), (1.24f, 0.11f), (1.2f, 0.0f), (0.02f, -0.03f)], sides: 26);
        s.Use("#B4EB8C", outline: 0);
        // The veins follow the upper side of the pad, just above it, or they would sink into it.
        foreach (var spoke in Compass.Spokes(count: 8, firstYaw: 22))
            s.Tube([
                (spoke.At(radius: 0.5f, height: 0.05f), radius: 0.02f),
                (spoke.At(radius: 1.12f, height: 0.07f), 0.012f),
            ], thickness: 0.4f, up: Up(1), sides: 5);
        return Petals(s, size: 1, tip, root, innerTip, innerRoot);
    }

    /// <summary>
    /// Leaves the sculpt on the bone of the heart, so whatever is added afterwards moves with that.
    /// Size scales lengths and widths, but not heights.
    /// </summary>
    private static Sculpt Petals(Sculpt s, float size, string tip, string root, string innerTip, string innerRoot)
    {
        s.Pivot(Bone.ArmL, Up(0.08f)).Pivot(Bone.ArmR, Up(0.1f)).Pivot(Bone.Head, Up(0.1f));
        PetalRing(s.On(Bone.ArmL).Use(Paint.Fade(top: tip, bottom: root), outline: 0.6f), count: 9, firstYaw: 0, length: 1.0f * size,
            maxHalfWidth: 0.34f * size, rise: 0.3f);
        // Shorter but steeper than the outer ring: its tips reach 0.49, those outside 0.39.
        PetalRing(s.On(Bone.ArmR).Use(Paint.Fade(top: innerTip, bottom: innerRoot), outline: 0.6f), count: 7, firstYaw: 14, length: 0.72f * size,
            maxHalfWidth: 0.29f * size, rise: 0.4f);
        s.On(Bone.Head)
            .Use(Paint.Fade(top: "#FFE56A", bottom: "#FFA62E", glow: 0.2f), outline: 0.6f).Ball(Up(0.22f), new Vector3(0.38f, 0.17f, 0.38f) * size, steps: 6)
            .Use(Paint.Light("#FFF8C8", glow: 0.5f), outline: 0);
        foreach (var spoke in Compass.Spokes(count: 8)) s.Ball(spoke.At(radius: 0.27f * size, height: 0.35f), radius: 0.045f, steps: 2);
        return s;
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
                // Petals start 0.1 from the middle, so one of length 1 ends at 1.1.
                return spoke.Direction * (0.1f + length * v) + side * (u * halfWidth) + Vector3.UnitY * (0.09f + rise * v * v + 0.35f * u * u * halfWidth);
            }, 0.03f, 4, 6);
        }
    }
}
