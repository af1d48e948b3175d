namespace Content;

/// <summary>
/// What floats on the brook in the spring event, and the star that players collect there. Each blossom has an outer ring of petals, an inner one and a yellow
/// heart. <see cref="BrookMoves"/> opens them when the bud lands on the blossom.
/// </summary>
public static class LilyRecipes
{
    public static Sculpt Pink(float detail) =>
        WaterLily(detail, outer: Paint.Fade(top: "#FFC4DA", bottom: "#F2588F"), inner: Paint.Fade(top: "#FFE3EE", bottom: "#FF86B0"));

    public static Sculpt White(float detail) =>
        WaterLily(detail, outer: Paint.Fade(top: "#FFFFFF", bottom: "#FFB4CC"), inner: Paint.Fade(top: "#FFFFFF", bottom: "#FFD3DF"));

    public static Sculpt Violet(float detail) =>
        WaterLily(detail, outer: Paint.Fade(top: "#DCC0FF", bottom: "#8A5BE6"), inner: Paint.Fade(top: "#F2E6FF", bottom: "#B68CFA"));

    /// <summary>A blossom on a round green leaf with eight pale veins.</summary>
    private static Sculpt WaterLily(float detail, Paint outer, Paint inner)
    {
        var s = new Sculpt(detail);
        s.Use(Paint.Fade(top: "#8EDB72", bottom: "#3F9E66"))
            .Lathe([(radius: 0.02f, height: 0.05f), (0.8f, 0.03f), (1.16f, 0.06f), (1.24f, 0.11f), (1.2f, 0.0f), (0.02f, -0.03f)], sides: 26);
        s.Use("#B4EB8C", outline: 0);
        foreach (var vein in Compass.Spokes(count: 8, firstYaw: 22))
            s.Tube([
                (vein.At(radius: 0.5f, height: 0.05f), radius: 0.02f),
                (vein.At(radius: 1.12f, height: 0.07f), 0.012f),
            ], thickness: 0.4f, up: Up(1), sides: 5);
        return s.Blossom(size: 1, outer, inner);
    }

    /// <summary>An orange blossom on a leaf like a boat, pointed at both ends, which drifts from side to side.</summary>
    public static Sculpt LeafBoat(float detail)
    {
        var s = new Sculpt(detail);
        s.Use(Paint.Fade(top: "#C4EE6A", bottom: "#5BAE4E")).Cloth(PointAt, halfThickness: 0.04f, columns: 6, rows: 14);
        return s.Blossom(size: 0.92f, outer: Paint.Fade(top: "#FFE58A", bottom: "#FF8A34"), inner: Paint.Fade(top: "#FFF3C4", bottom: "#FFB54E"));

        // "Across" goes from edge to edge, from -1 to 1, and "along" from the right end (0) to the left one (1).
        static Vector3 PointAt(float across, float along)
        {
            var left = 2 * along - 1; // from -1 to 1
            var halfWidth = 0.92f * MathF.Pow(1 - left * left, 0.7f) + 0.01f;
            float raisedEdge = 0.13f * across * across, raisedEnd = 0.22f * MathF.Pow(MathF.Abs(left), 3);
            return new(1.62f * left, 0.03f + raisedEdge + raisedEnd, across * halfWidth);
        }
    }

    /// <summary>Nine outer petals, seven shorter and steeper inner ones, and a yellow heart with eight dots.</summary>
    private static Sculpt Blossom(this Sculpt s, float size, Paint outer, Paint inner)
    {
        s.On(BrookMoves.OuterPetals, pivot: Up(0.08f)).Use(outer, outline: 0.6f)
            .PetalRing(count: 9, firstYaw: 0, length: 1.0f * size, maxHalfWidth: 0.34f * size, rise: 0.3f);
        s.On(BrookMoves.InnerPetals, pivot: Up(0.1f)).Use(inner, outline: 0.6f)
            .PetalRing(count: 7, firstYaw: 14, length: 0.72f * size, maxHalfWidth: 0.29f * size, rise: 0.4f);

        s.On(BrookMoves.LilyHeart, pivot: Up(0.1f)).Use(Paint.Fade(top: "#FFE56A", bottom: "#FFA62E", glow: 0.2f), outline: 0.6f)
            .Ball(Up(0.22f), width: 0.76f * size, height: 0.34f * size, depth: 0.76f * size, steps: 6);
        s.Use(Paint.Light("#FFF8C8", glow: 0.5f), outline: 0);
        foreach (var spoke in Compass.Spokes(count: 8)) s.Ball(spoke.At(radius: 0.27f * size, height: 0.35f), radius: 0.045f, steps: 2);
        return s;
    }

    /// <summary>Adds a ring of petals, their edges and tips raised like a bowl.</summary>
    private static void PetalRing(this Sculpt s, int count, float firstYaw, float length, float maxHalfWidth, float rise)
    {
        foreach (var petal in Compass.Spokes(count, firstYaw))
        {
            var side = Compass.Direction(petal.Yaw + 90);
            s.Cloth((across, outwards) =>
            {
                var halfWidth = maxHalfWidth * MathF.Sin(MathF.PI * (0.14f + 0.78f * outwards));
                float raisedTip = rise * outwards * outwards, raisedEdge = 0.35f * across * across * halfWidth;
                return petal.Direction * (0.1f + length * outwards) + side * (across * halfWidth) + Up(0.09f + raisedTip + raisedEdge);
            }, halfThickness: 0.03f, columns: 4, rows: 6);
        }
    }

    /// <summary>A yellow star, which turns above a blossom until it is collected. A small bright star is on both of its sides.</summary>
    public static Sculpt Star(float detail)
    {
        var light = Parts.Star(points: 5, radius: 0.32f, innerRadius: 0.17f);
        return new Sculpt(detail)
            .Use(Paint.Fade(top: "#FFF08A", bottom: "#FFB21E", shine: 0.6f, glow: 0.35f))
            .Plate(Parts.Star(points: 5, radius: 0.62f, innerRadius: 0.33f), halfThickness: 0.2f, position: default)
            .Use(Paint.Light("#FFFBE0", glow: 0.9f), outline: 0).Plate(light, halfThickness: 0.1f, position: Ahead(0.14f))
            .Plate(light, halfThickness: 0.1f, position: Back(0.14f));
    }
}
