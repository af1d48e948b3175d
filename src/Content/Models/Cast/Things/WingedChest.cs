using static Content.ThingPaints;

namespace Content;

/// <summary>The finest chest: violet lacquer and gold, with white wings, a crown on the lid and a gem for a lock. It opens like all chests.</summary>
public static class WingedChestRecipe
{
    private static readonly Paint Lacquer = Paint.Fade(top: "#A46AF0", bottom: "#4E2A9E", shine: 0.7f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body);
        Case(s);
        Feet(s);
        Stars(s);
        s.Use("#3A1530", outline: 0).Ball(Up(0.555f), width: 0.90f, height: 0.024f, depth: 0.60f, box: 0.8f, steps: 4); // darkness under the treasure
        s.Pivot(ThingMoves.Treasure, Up(0.48f)).TreasureHeap(halfWidth: 0.38f, halfDepth: 0.21f, floor: 0.55f);

        s.On(ThingMoves.Lid, pivot: Up(0.52f).Back(0.32f));
        Lid(s);
        LidBands(s);
        Crown(s);
        Lock(s);

        return s.BothSides(() => Wing(s.On(Bone.WingL, pivot: Left(0.46f).Up(0.40f).Back(0.05f))));
    }

    /// <summary>The case is wider at the top. It lies between two golden rims.</summary>
    private static void Case(Sculpt s) => s
        .Use(Lacquer).Ball(Up(0.31f), width: 1.00f, height: 0.42f, depth: 0.66f, box: 0.7f, taper: 0.10f, steps: 6)
        .Use(Gold).Ball(Up(0.51f), width: 1.13f, height: 0.084f, depth: 0.78f, box: 0.75f)
        .Ball(Up(0.12f), width: 0.96f, height: 0.10f, depth: 0.64f, box: 0.75f);

    /// <summary>Four golden feet. From each, a curved post rises along the corner of the case.</summary>
    private static void Feet(Sculpt s)
    {
        s.Use(Gold);
        Foot(left: 0.40f, ahead: 0.26f);
        Foot(left: -0.40f, ahead: 0.26f);
        Foot(left: 0.40f, ahead: -0.24f);
        Foot(left: -0.40f, ahead: -0.24f);

        void Foot(float left, float ahead) => s
            .Tube([(Left(left).Up(0.14f).Ahead(ahead), radius: 0.075f), (Left(left * 1.12f).Up(0.06f).Ahead(ahead * 1.15f), 0.085f)], steps: 2)
            .Tube([
                (Left(left * 1.14f).Up(0.14f).Ahead(ahead * 1.18f), radius: 0.05f),
                (Left(left * 1.24f).Up(0.30f).Ahead(ahead * 1.28f), 0.045f),
                (Left(left * 1.27f).Up(0.50f).Ahead(ahead * 1.34f), 0.05f),
            ], steps: 2);
    }

    /// <summary>Two stars on the front.</summary>
    private static void Stars(Sculpt s)
    {
        var outline = Parts.Star(points: 4, radius: 0.13f, innerRadius: 0.045f);
        s.Use(PaleGold, outline: 0)
            .Plate(outline, halfThickness: 0.03f, position: Left(0.27f).Up(0.30f).Ahead(0.34f), rotation: Turned(back: 6, left: 8))
            .Plate(outline, halfThickness: 0.03f, position: Right(0.27f).Up(0.30f).Ahead(0.34f), rotation: Turned(back: 6, right: 8));
    }

    /// <summary>A point on the lid: left goes from -1 to 1, share from 0 behind over 0.5 at the top to 1 in front.</summary>
    /// <param name="size">1 for the lid itself, more for what lies on it, less for what is inside.</param>
    private static Vector3 Arch(float left, float share, float size = 1)
    {
        var (sin, cos) = MathF.SinCos(share * MathF.PI - MathF.PI / 2);
        var height = 0.30f * MathF.Pow(MathF.Max(cos, 0), 0.8f) * size; // above the lower edge. At both ends, the cosine can be just below 0
        return new(left * 0.53f * (0.92f + 0.08f * size), 0.55f + height, 0.37f * sin * size);
    }

    /// <summary>A curved sheet that is closed at both ends.</summary>
    private static void Lid(Sculpt s)
    {
        Vector2[] endOutline = [.. Enumerable.Range(0, 9).Select(i => Arch(0, i / 8f, size: 0.96f)).Select(p => new Vector2(p.Z, p.Y))];
        s.Use(Lacquer).Cloth((left, share) => Arch(left, share), halfThickness: 0.04f, columns: 5, rows: 9);
        End(Left(0.49f));
        End(Right(0.49f));

        void End(Vector3 position) =>
            s.Plate(endOutline, halfThickness: 0.035f, position, Turned(right: 90), ridgeStart: new(-0.18f, 0.62f), ridgeEnd: new(0.18f, 0.62f));
    }

    /// <summary>A wide golden band in the middle, and a thin one at each end.</summary>
    private static void LidBands(Sculpt s)
    {
        s.Use(Gold);
        Band(left: -0.98f, radius: 0.05f);
        Band(left: 0, radius: 0.085f);
        Band(left: 0.98f, radius: 0.05f);

        void Band(float left, float radius) => s.Tube(path: [.. Enumerable.Range(0, 9).Select(i => Arch(left, i / 8f, size: 1.07f))],
            radii: [.. Enumerable.Repeat(radius, 9)], thickness: 0.55f, up: Left(1), sides: 7, steps: 1);
    }

    /// <summary>The crown on the lid is a golden ring with five points, each with a pink light.</summary>
    private static void Crown(Sculpt s)
    {
        var crown = Up(0.90f);
        s.Use(Gold).Lathe([(radius: 0.10f, height: 0), (0.145f, 0), (0.165f, 0.09f), (0.13f, 0.09f)], crown, sides: 14, steps: 1);
        foreach (var point in Compass.Spokes(count: 5))
        {
            s.Use(Gold)
                .Tube([(crown + point.At(radius: 0.15f, height: 0.07f), radius: 0.045f), (crown + point.At(radius: 0.19f, height: 0.21f), 0.01f)], sides: 6);
            s.Use(Paint.Light("#FF9AC8", glow: 0.6f)).Ball(crown + point.At(radius: 0.19f, height: 0.22f), radius: 0.03f);
        }
    }

    /// <summary>A blue gem in a golden frame.</summary>
    private static void Lock(Sculpt s)
    {
        var position = Up(0.54f).Ahead(0.40f);
        s.Use(Gold).Ball(position, width: 0.28f, height: 0.30f, depth: 0.11f);
        s.Shard(body: Paint.Metal("#3FD0F0"), tip: Paint.Metal("#D9FBFF"), position, direction: Up(0.25f).Ahead(1), length: 0.12f, width: 0.095f, sides: 8);
    }

    /// <summary>Three feathers, from the lowest and shortest to the highest and longest.</summary>
    private static void Wing(Sculpt s)
    {
        s.Use(Paint.Grow(root: "#E8D0F4", tip: "#FFFFFF"));
        Feather(length: 0.34f, rise: 0.06f, back: -0.02f);
        Feather(length: 0.44f, rise: 0.22f, back: 0.02f);
        Feather(length: 0.46f, rise: 0.42f, back: 0.06f);

        void Feather(float length, float rise, float back) => s.Tube([
            (Left(0.48f).Up(0.38f + rise * 0.3f).Back(back), radius: 0.05f),
            (Left(0.50f + length * 0.6f).Up(0.40f + rise * 0.8f).Back(back + 0.04f), 0.085f),
            (Left(0.50f + length).Up(0.42f + rise * 1.3f).Back(back + 0.12f), 0.012f),
        ], thickness: 0.45f, up: Ahead(1), steps: 3);
    }
}
