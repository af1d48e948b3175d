using static Content.ThingPaints;

namespace Content;

/// <summary>
/// Wooden chests, which differ only in their colours: planks with metal bands, a round lid with a lock, and gold inside. <see cref="ThingMoves"/> opens the lid
/// and makes the gold swell.
/// </summary>
public static class ChestRecipes
{
    /// <summary>Height at which the lid begins.</summary>
    private const float LidHeight = 0.42f;

    private const float Outline = 0.65f;

    public static Sculpt Oak(float detail) =>
        Chest(detail, wood: Paint.Fade(top: "#C98A54", bottom: "#8E5638"), metal: Paint.Metal("#B9C6E6"), inside: "#5A2C3A");

    public static Sculpt Royal(float detail) => Chest(detail, wood: Paint.Fade(top: "#5FA6FF", bottom: "#2A55C8"), metal: Gold, inside: "#1C2A6E");

    public static Sculpt Dragon(float detail) => Chest(detail, wood: Paint.Fade(top: "#B45AE0", bottom: "#6A2CA8"), metal: Gold, inside: "#3A1460");

    public static Sculpt Leafy(float detail) =>
        Chest(detail, wood: Paint.Fade(top: "#8FD65A", bottom: "#3E8F4A"), metal: Paint.Metal("#F3E7DC"), inside: "#1F4A34");

    public static Sculpt Rune(float detail) => Chest(detail, wood: Paint.Fade(top: "#5FE0D0", bottom: "#1F7F96"), metal: Gold, inside: "#123C52");

    public static Sculpt Battle(float detail) => Chest(detail, wood: Paint.Fade(top: "#F0654A", bottom: "#A82A3E"), metal: Gold, inside: "#4A1428");

    /// <param name="inside">Also the colour of the keyhole.</param>
    private static Sculpt Chest(float detail, Paint wood, Paint metal, Paint inside)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body);
        Planks(s.Use(wood, Outline));
        s.Use(inside, Outline).Board(Up(0.21f), width: 0.82f, height: 0.32f, depth: 0.50f);
        Bands(s.Use(metal, Outline));

        s.On(ThingMoves.Lid, pivot: Up(0.40f).Back(0.27f));
        Lid(s, wood);
        LidBands(s.Use(metal, Outline));
        Lock(s, metal, keyhole: inside);

        return s.Pivot(ThingMoves.Treasure, Up(0.30f)).TreasureHeap(halfWidth: 0.33f, halfDepth: 0.18f, floor: 0.40f);
    }

    private static Sculpt Board(this Sculpt s, Vector3 position, float width, float height, float depth) =>
        s.Ball(position, width, height, depth, box: 1, steps: 4);

    /// <summary>Three planks in front, and one board on each of the other sides.</summary>
    private static void Planks(Sculpt s)
    {
        for (var i = 0; i < 3; i++) s.Board(Up(0.10f + i * 0.118f).Ahead(0.27f), width: 0.88f, height: 0.128f, depth: 0.064f);
        s.Board(Up(0.21f).Back(0.27f), width: 0.88f, height: 0.372f, depth: 0.064f);
        s.BothSides(() => s.Board(Left(0.435f).Up(0.21f), width: 0.064f, height: 0.372f, depth: 0.55f));
    }

    /// <summary>Metal around the foot, the upper rim and the four corners, and a plate for the lock.</summary>
    private static void Bands(Sculpt s)
    {
        s.Board(Up(0.032f), width: 0.972f, height: 0.084f, depth: 0.64f);
        s.Board(Up(0.384f).Ahead(0.282f), width: 0.96f, height: 0.07f, depth: 0.084f);
        s.BothSides(() => s
            .Board(Left(0.454f).Up(0.384f), width: 0.076f, height: 0.07f, depth: 0.614f)
            .Board(Left(0.422f).Up(0.205f).Ahead(0.27f), width: 0.108f, height: 0.384f, depth: 0.108f)
            .Board(Left(0.422f).Up(0.205f).Back(0.27f), width: 0.108f, height: 0.384f, depth: 0.108f));
        s.Ball(Up(0.32f).Ahead(0.32f), width: 0.186f, height: 0.166f, depth: 0.064f, box: 0.5f, steps: 5);
    }

    /// <summary>A point on the lid, which is half a barrel. Share goes from 0 in front over 0.5 at the top to 1 behind.</summary>
    private static Vector3 Arch(float left, float share, float radius) =>
        new(left, LidHeight + MathF.Sin(share * MathF.PI) * radius * 0.92f, MathF.Cos(share * MathF.PI) * radius);

    /// <summary>The lid is of wood outside and closed at both ends, with golden light inside.</summary>
    private static void Lid(Sculpt s, Paint wood)
    {
        s.Use(wood, Outline).Cloth((across, share) => Arch(across * 0.44f, share, radius: 0.282f), halfThickness: 0.032f, columns: 6, rows: 12);
        Vector2[] endOutline = [.. Enumerable.Range(0, 13).Select(i => Arch(0, i / 12f, radius: 0.28f)).Select(p => new Vector2(p.Z, p.Y - LidHeight))];
        End(Left(0.43f).Up(LidHeight));
        End(Right(0.43f).Up(LidHeight));
        s.Use(Paint.Light("#FFC04A", glow: 0.55f), Outline).Cloth((across, share) => Arch(across * 0.41f, share, radius: 0.246f), halfThickness: 0.013f,
            columns: 6, rows: 12);

        void End(Vector3 position) =>
            s.Plate(endOutline, halfThickness: 0.032f, position, Turned(left: 90), ridgeStart: new(-0.13f, 0.06f), ridgeEnd: new(0.13f, 0.06f));
    }

    /// <summary>Three bands over the lid, the widest in the middle, and a rim around its lower edge.</summary>
    private static void LidBands(Sculpt s)
    {
        Band(left: -0.42f, radius: 0.054f);
        Band(left: 0, radius: 0.064f);
        Band(left: 0.42f, radius: 0.054f);
        s.Board(Up(LidHeight).Ahead(0.288f), width: 0.948f, height: 0.064f, depth: 0.07f);
        s.Board(Up(LidHeight).Back(0.288f), width: 0.948f, height: 0.064f, depth: 0.07f);
        s.BothSides(() => s.Board(Left(0.448f).Up(LidHeight), width: 0.064f, height: 0.064f, depth: 0.60f));

        void Band(float left, float radius) => s.Tube(path: [.. Enumerable.Range(0, 9).Select(i => Arch(left, i / 8f, radius: 0.304f))],
            radii: [.. Enumerable.Repeat(radius, 9)], thickness: 0.5f, up: Left(1), steps: 1);
    }

    private static void Lock(Sculpt s, Paint metal, Paint keyhole) => s
        .Use(metal, Outline).Ball(Up(LidHeight - 0.04f).Ahead(0.333f), width: 0.20f, height: 0.22f, depth: 0.076f, box: 0.5f, steps: 5)
        .Use(keyhole, outline: 0.6f).Ball(Up(LidHeight - 0.02f).Ahead(0.368f), width: 0.058f, height: 0.058f, depth: 0.026f, steps: 4)
        .Ball(Up(LidHeight - 0.065f).Ahead(0.368f), width: 0.026f, height: 0.076f, depth: 0.026f, box: 0.6f, steps: 4);
}
