using Engine;
using SkiaSharp;
using static Content.PictureStyle;
using static Engine.Colours;

namespace Content;

/// <summary>The map of the town, about twice as wide as the window: roads between the buildings, a river, and woods all around.</summary>
internal static class TownMap
{
    public const float Width = 3200, Height = 2560;

    /// <summary>The middle of the square, from which the roads lead to the buildings.</summary>
    private static readonly Vector2 Square = new(1600, 1500);

    /// <summary>Height of circles on the ground, divided by their width: the map is seen at an angle.</summary>
    private const float Flatness = 0.56f;

    /// <summary>Canvas units per metre of the buildings. Their own pictures have the same number of pixels per metre.</summary>
    private const float BuildingScale = 110;

    /// <summary>
    /// The buildings that players can open, in the order of their ids (1000, 2000 and so on). Here only the ground under them is painted: ShopBuildWnd.xml lays
    /// the buildings over the map. A building that stands here at (x, y) is there at (x - 150, 2560 - y), counted from the lower edge.
    /// </summary>
    private static readonly PlacedFigure[] Plots =
    [
        new("hall", X: 1600, Y: 1010, BuildingScale),
        new("smithy", 1090, 1570, BuildingScale),
        new("mill", 560, 1590, BuildingScale),
        new("tannery", 2760, 1590, BuildingScale),
        new("camp", 1090, 1030, BuildingScale),
        new("gate", 2110, 1030, BuildingScale),
        new("market", 2110, 1570, BuildingScale),
        new("arena", 540, 1040, BuildingScale),
        new("vault", 2760, 1040, BuildingScale),
    ];

    /// <summary>Buildings that are part of the painted map.</summary>
    private static readonly PlacedFigure[] PaintedBuildings = [new("lifetree", X: 190, Y: 1330, BuildingScale), new("inn", 3060, 1330, BuildingScale)];

    private static readonly PlacedFigure[] AllBuildings = [.. Plots, .. PaintedBuildings];

    /// <summary>The lamps around the square.</summary>
    private static readonly PlacedFigure[] Lamps =
        [new("lamp", X: 1340, Y: 1440, Scale: 120), new("lamp", 1860, 1440, 120), new("lamp", 1350, 1640, 120), new("lamp", 1850, 1640, 120)];

    /// <summary>The river flows from the upper edge to the lower one.</summary>
    private const string RiverPath = "M2450 -60 C2490 300 2400 520 2440 800 C2490 1100 2390 1300 2440 1600 C2500 1900 2400 2200 2460 2640";

    /// <summary>Most roads start at the square, and lead past the doors of the buildings.</summary>
    private const string RoadPaths = """
        M1600 960 L1600 2300 M1600 1430 C1440 1400 1240 1280 1110 1070 M1600 1430 C1760 1400 1960 1280 2090 1070
        M1600 1560 C1440 1600 1280 1640 1110 1620 C920 1660 740 1670 580 1640 M1600 1560 C1760 1600 1920 1640 2090 1620
        C2240 1660 2600 1660 2760 1640 M1110 1070 C920 1150 720 1150 560 1080 M2780 1640 C2930 1480 2930 1240 2780 1080
        """;

    public static void Paint(SKCanvas c)
    {
        var soil = GroundColours.Meadow;
        using var river = Easel.Read(RiverPath);
        using var roads = Easel.Read(RoadPaths);

        Landscape.Ground(c, Width, Height, soil, seed: 7, tufts: 420);
        Landscape.River(c, river, width: 150, soil);
        Landscape.Road(c, roads, width: 92, soil);
        Landscape.Bridge(c, x: 2440, y: 1656, width: 170, height: 250, angle: 90); // where the road to the tannery meets the river
        Landscape.Plaza(c, Square.X, Square.Y, radius: 320, Flatness);
        Fountain(c);
        foreach (var building in AllBuildings) TroddenGround(c, building, soil);
        Landscape.Things(c, [.. Lamps, .. Woods(roads, river), .. PaintedBuildings]);
        Scenery.DarkenTop(c, to: 620, Hex("#1C3C8C").WithAlpha(0.92f), Hex("#2A5AB0").WithAlpha(0.59f));
        Scenery.DarkenFoot(c, from: 2050, to: 2400, Ink.WithAlpha(0.55f));
    }

    /// <summary>A round basin in the middle of the square.</summary>
    private static void Fountain(SKCanvas c)
    {
        const float radius = 128;
        c.Save();
        c.Translate(Square.X, Square.Y);
        c.Scale(1, Flatness);
        c.Disc(0, 22, radius, Brush.Flat(Hex("#8E7FB8"))); // the side of the wall
        c.Disc(0, 0, radius, Brush.Flat(Hex("#E6DCF2"))); // its top
        c.Disc(0, 4, radius - 26, Brush.Flat(Hex("#2F8FD8"))); // water in the shadow of the wall
        c.Disc(0, 12, radius - 32, Brush.Radial(0, 0, radius - 32, Hex("#B8F0FF"), Hex("#52C4F0"))); // water in the sun
        c.Restore();
    }

    /// <summary>The ground under a building, on which no grass grows, and the shadow of the building.</summary>
    private static void TroddenGround(SKCanvas c, PlacedFigure building, GroundColours soil)
    {
        var (figure, x, y, scale) = building;
        var width = Figures.Box(figure, scale).Width;
        c.Oval(x, y + 6, width * 0.56f, width * 0.33f, Brush.Flat(soil.Deep.WithAlpha(0.47f)));
        c.Oval(x, y, width * 0.55f, width * 0.32f, Brush.Flat(soil.RoadEdge));
        c.Oval(x, y + 5, width * 0.53f, width * 0.30f, Brush.Flat(soil.Road));
        Figures.Shadow(c, x + 26, y + 8, width * 0.92f, strength: 0.42f);
    }

    /// <summary>Returns trees, rocks and flowers. They are tried at random positions, and stand where nothing else is.</summary>
    private static List<PlacedFigure> Woods(SKPath roads, SKPath river)
    {
        const int attempts = 1500, maxTrees = 150, flowerAttempts = 90;
        string[] trees = ["oak", "oak", "pine", "blossom", "autumn", "pine"];
        var random = new Random(12);
        var woods = new List<PlacedFigure>();
        for (var i = 0; i < attempts && woods.Count < maxTrees; i++)
        {
            var feet = new Vector2(random.NextSingle() * Width, 420 + random.NextSingle() * 2060);
            if (!IsFree(feet, margin: 0) || woods.Concat(Lamps).Any(other => IsAround(other.Feet, feet, sides: 84, above: 56, below: 56))) continue;
            woods.Add(new(trees[random.Next(trees.Length)], feet.X, feet.Y, Scale: 92 + random.NextSingle() * 34));
        }
        for (var i = 0; i < flowerAttempts; i++)
        {
            var feet = new Vector2(random.NextSingle() * Width, 500 + random.NextSingle() * 1900);
            // Rocks and flowers are low, so they may stand closer to roads and buildings.
            if (IsFree(feet, margin: -60)) woods.Add(new(i % 5 == 0 ? "rock" : "flowers", feet.X, feet.Y, Scale: 100));
        }
        return woods;

        bool IsFree(Vector2 feet, float margin) =>
            !IsOnSquare(feet) && !AllBuildings.Any(building => IsAtBuilding(building, feet, margin))
            && !IsNear(roads, feet, 96 + margin) && !IsNear(river, feet, 130);
    }

    /// <summary>Whether a tree would stand on the square or cover it. Below the square, trees need more distance, because their crowns reach up.</summary>
    private static bool IsOnSquare(Vector2 feet) => IsAround(Square, feet, sides: 360, above: 200, below: 340);

    /// <summary>Whether a tree would cover a building, or be hidden behind it. Above its feet, a building needs more room for its walls and roof.</summary>
    private static bool IsAtBuilding(PlacedFigure building, Vector2 feet, float margin) =>
        IsAround(building.Feet, feet, sides: 250 + margin, above: 330, below: 250 + margin);

    /// <summary>Whether a point lies in the box that reaches this far to both sides of a middle, above it and below it.</summary>
    private static bool IsAround(Vector2 middle, Vector2 point, float sides, float above, float below) =>
        MathF.Abs(middle.X - point.X) <= sides && middle.Y - point.Y <= above && point.Y - middle.Y <= below;

    /// <summary>Whether a point lies near a path. Distances up and down count more, because the map is seen at an angle.</summary>
    private static bool IsNear(SKPath path, Vector2 point, float distance)
    {
        const float interval = 40; // between the points of the path that are compared
        using var measure = new SKPathMeasure(path);
        do
            for (float position = 0; position < measure.Length; position += interval)
                if (measure.GetPosition(position, out var onPath) && IsClose(onPath)) return true;
        while (measure.NextContour());
        return false;

        bool IsClose(SKPoint onPath) => MathF.Abs(onPath.X - point.X) < distance && MathF.Abs(onPath.Y - point.Y) < distance * 0.8f;
    }
}
