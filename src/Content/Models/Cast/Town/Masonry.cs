namespace Content;

/// <summary>Parts of houses, and what stands around them: boxes, roofs, windows, doors, barrels. All are a little rounded and bent, like toys.</summary>
public static class Masonry
{
    public static readonly Paint
        Plaster = Paint.Fade(top: "#FFF4DC", bottom: "#EBC79E"),
        Timber = Paint.Fade(top: "#A86E48", bottom: "#7A4A38"),
        FreshWood = Paint.Fade(top: "#D9A066", bottom: "#9C6440"),
        Stone = Paint.Fade(top: "#D9CBD8", bottom: "#9C8BA8"),
        Slab = Paint.Fade(top: "#F0DFC4", bottom: "#C4A88E"),
        Cream = Paint.Fade(top: "#FFFBF2", bottom: "#DCCDE6"),
        Glass = Paint.Light("#FFD765", glow: 0.55f),
        Gold = Paint.Metal("#FFC64B"),
        Steel = Paint.Metal("#B9C2E6"),
        Dark = "#3B2348";

    /// <summary>Thickness of the ink lines around buildings.</summary>
    public const float Ink = 1.7f;

    /// <summary>The middle of the site, on the ground.</summary>
    public static readonly Vector3 Ground = Vector3.Zero;

    /// <summary>Adds a box with soft corners.</summary>
    /// <param name="position">The middle of its lower side.</param>
    /// <param name="yaw">Degrees by which it turns to the left.</param>
    /// <param name="taper">Below 0, its top is narrower than its foot.</param>
    /// <param name="box">1 has the sharpest corners.</param>
    public static Sculpt Box(this Sculpt s, Vector3 position, float width, float height, float depth, float yaw = 0, float taper = 0, float box = 0.9f) =>
        s.Ball(position.Up(height / 2), width, height, depth, Turned(left: yaw), box, taper, steps: 6);

    /// <summary>Adds a flat piece that stands upright and faces ahead, such as a gate, a gable or a dark doorway.</summary>
    /// <param name="outline">Half of its width at these heights, from the ground to the top. Both sides are alike.</param>
    /// <param name="bevel">Radius by which its edges are rounded.</param>
    /// <param name="position">The origin of the outline.</param>
    public static Sculpt Panel(this Sculpt s, (float halfWidth, float height)[] outline, float halfDepth, float bevel, Vector3 position,
        Vector3 rotation = default)
    {
        // X counts to the left, so that it is negative on the right side. There, the outline goes back from the top to the ground.
        var right = outline.Skip(1).Reverse().Where(point => point.halfWidth > 0).Select(point => new Vector2(-point.halfWidth, point.height));
        return s.Panel([new(-outline[0].halfWidth, outline[0].height), .. outline.Select(point => new Vector2(point.halfWidth, point.height)), .. right],
            halfDepth, bevel, position, rotation);
    }

    /// <summary>Adds a flat piece with any outline, such as a shield.</summary>
    public static Sculpt Panel(this Sculpt s, Vector2[] outline, float halfDepth, float bevel, Vector3 position, Vector3 rotation = default) =>
        s.Add(Solid.Prism(outline, halfDepth, bevel), position, size: Vector3.One, rotation);

    /// <summary>Adds a crystal with six flat sides, which has these radii at these heights.</summary>
    public static Sculpt Gem(this Sculpt s, (float radius, float height)[] profile, Vector3 position, Vector3 rotation = default) =>
        s.Add(Solid.Lathe(Array.ConvertAll(profile, p => new Vector2(p.radius, p.height)), sides: 6, steps: 1), position, Vector3.One, rotation,
            flatShade: true);

    /// <summary>Adds the walls of a house. In front and behind, they end in a gable, which adds this much to their height.</summary>
    public static Sculpt House(this Sculpt s, Vector3 position, float width, float height, float depth, float gable) =>
        s.Panel([(width / 2 - 0.04f, 0), (width / 2, height), (0, height + gable)], halfDepth: depth / 2, bevel: 0.05f, position);

    /// <summary>
    /// Adds the roof of a house, with four rows of shingles on each side. Pass the width and depth of the house and the height of its gable: the roof projects
    /// over the walls.
    /// </summary>
    /// <param name="position">The top of the walls, in the middle of the house.</param>
    public static Sculpt GableRoof(this Sculpt s, Vector3 position, float width, float height, float depth, string colour)
    {
        const int rows = 4;
        const float overhang = 0.24f;
        var tint = Paint.Rgb(colour);
        float halfWidth = width / 2 + overhang, halfDepth = depth / 2 + overhang, steepness = height / (width / 2);

        Slope(side: 1);
        Slope(side: -1);

        var lightTint = Vector3.Min(tint * 1.25f + new Vector3(0.05f), Vector3.One);
        return s.Use(new(lightTint, tint)).Tube([ // the ridge
            (PointAt(side: 1, along: -1.05f, down: 0, lift: 0.05f), radius: 0.075f),
            (PointAt(side: 1, along: 0, down: 0, lift: 0.04f), 0.07f),
            (PointAt(side: 1, along: 1.05f, down: 0, lift: 0.05f), 0.075f),
        ]);

        // Side 1 is the left slope, -1 the right one. The lowest row comes first, and each row covers the upper edge of the one below.
        void Slope(float side)
        {
            for (var row = rows - 1; row >= 0; row--)
            {
                // Each row overlaps the next one by a fifth, and the lowest one projects a little over the edge.
                float top = row / (float)rows, bottom = row == rows - 1 ? 1.04f : (row + 1.22f) / rows;
                var shade = 0.92f + 0.16f * (1 - top) + Contrast(row); // lighter towards the ridge
                s.Use(new(Vector3.Min(tint * shade * 1.12f, Vector3.One), tint * shade * 0.80f)).Cloth((along, downRow) =>
                {
                    // The lower edge has five arcs, which are shifted by half an arc in every other row.
                    var shift = row * MathF.PI / 2;
                    var arcs = 0.035f * MathF.Abs(MathF.Sin((along + 1) * MathF.PI * 2.5f + shift)) * downRow;
                    var lift = 0.035f * downRow + 0.012f * (rows - row); // higher rows lie on lower ones
                    return PointAt(side, along, down: float.Lerp(top, bottom, downRow) - arcs, lift);
                }, halfThickness: 0.045f, columns: 20, rows: 3);
            }
        }

        // "along" runs from the back (-1) to the front (1), "down" from the ridge (0) to the lower edge (1). "lift" is a height above the roof.
        Vector3 PointAt(float side, float along, float down, float lift)
        {
            var ridge = position.Y + height * (1 + 0.05f * along * along) + 0.07f; // it sags in the middle
            var drop = steepness * halfWidth * down;
            var bentUp = 0.20f * down * down * down; // mostly at the lower edge
            var shortening = 1 - 0.04f * down; // the lower edge is a little shorter than the ridge
            return new(position.X + side * halfWidth * down, ridge - drop + bentUp + lift, position.Z + along * halfDepth * shortening);
        }
    }

    /// <summary>Adds a pointed round roof with three rows of shingles and, on its tip, a golden ball.</summary>
    /// <param name="position">The middle of its lower edge.</param>
    public static Sculpt RoundRoof(this Sculpt s, Vector3 position, float radius, float height, string colour, bool ball = true)
    {
        const int rows = 3;
        var tint = Paint.Rgb(colour);
        for (var row = 0; row < rows; row++)
        {
            float bottom = row / (float)rows, top = MathF.Min((row + 1.25f) / rows, 1); // a quarter of each row lies under the next one
            var shade = 0.88f + 0.22f * bottom + Contrast(row); // lighter towards the tip
            s.Use(new(Vector3.Min(tint * shade * 1.1f, Vector3.One), tint * shade * 0.82f)).Lathe([
                (radius: RadiusAt(bottom) * 0.55f, height: height * bottom - 0.02f),
                (RadiusAt(bottom) + 0.03f, height * bottom - 0.02f),
                (RadiusAt(bottom) + 0.035f, height * bottom + 0.05f),
                (RadiusAt((bottom + top) / 2) + 0.01f, height * (bottom + top) / 2),
                (RadiusAt(top), height * top),
            ], position, sides: 18);
        }
        return ball ? s.Use(Gold).Ball(position.Up(height).Up(0.04f), radius: 0.07f) : s;

        // "Up" goes from the lower edge (0) to the tip (1). In between, the roof is narrower than a cone.
        float RadiusAt(float up)
        {
            var narrowing = 0.28f * MathF.Sin(up * MathF.PI);
            return radius * (1 - up) * (1 - narrowing) + 0.01f;
        }
    }

    /// <summary>Makes one row of shingles a little lighter and the next one a little darker.</summary>
    private static float Contrast(int row) => row % 2 == 0 ? 0.03f : -0.03f;

    /// <summary>Adds a window with a frame, a cross of thin bars, and warm light.</summary>
    /// <param name="yaw">The direction that it faces, in degrees: 0 is ahead, 90 to the left.</param>
    public static Sculpt Window(this Sculpt s, Vector3 position, float size, float yaw = 0, bool isRound = false, Paint? frame = null)
    {
        Vector3 outwards = Compass.Direction(yaw), rotation = Turned(left: yaw), bars = position + outwards * 0.055f;
        var box = isRound ? 0 : 0.6f;
        return s
            .Use(frame ?? Timber).Ball(position, width: size * 1.24f, height: size * 1.48f, depth: 0.09f, rotation, box, steps: 4)
            .Use(Glass, outline: 0).Ball(position + outwards * 0.03f, width: size * 0.92f, height: size * 1.16f, depth: 0.07f, rotation, box, steps: 4)
            .Use(frame ?? Timber, outline: 0).Ball(bars, width: size * 0.1f, height: size * 1.12f, depth: 0.04f, rotation, box: 0.7f, steps: 2)
            .Ball(bars, width: size * 0.88f, height: size * 0.1f, depth: 0.04f, rotation, box: 0.7f, steps: 2);
    }

    /// <summary>Adds a round-arched door with a stone frame and a golden knob.</summary>
    /// <param name="position">The middle of its threshold.</param>
    /// <param name="yaw">The direction that it faces, in degrees: 0 is ahead, 90 to the left.</param>
    public static Sculpt Door(this Sculpt s, Vector3 position, float width, float height, float yaw = 0, Paint? paint = null)
    {
        Vector3 outwards = Compass.Direction(yaw), rotation = Turned(left: yaw);
        // Half a circle on two straight sides: 2 units wide, 1.9 high.
        Vector2[] arch = [.. Enumerable.Range(0, 9)
            .Select(i => new Vector2(MathF.Cos(i * MathF.PI / 8), 1 + MathF.Sin(i * MathF.PI / 8) * 0.9f)), new(-1, 0), new(1, 0)];
        Vector2[] Scaled(float x, float y) => [.. arch.Select(point => point * new Vector2(x, y))];

        return s.Use(Stone).Panel(Scaled(width * 0.64f, height * 0.56f), halfDepth: 0.07f, bevel: 0.03f, position, rotation)
            .Use(paint ?? Paint.Fade(top: "#B86A3A", bottom: "#7E3F2E"), outline: 0)
            .Panel(Scaled(width * 0.47f, height * 0.48f), halfDepth: 0.05f, bevel: 0.02f, position + outwards * 0.05f, rotation)
            .Use(Gold, outline: 0)
            .Ball(position.Up(height * 0.42f) + outwards * 0.11f + Compass.Direction(yaw + 90) * width * 0.25f, radius: 0.035f);
    }

    /// <summary>Adds a square chimney with a slab on top.</summary>
    /// <param name="position">The middle of its foot, inside the roof.</param>
    public static Sculpt Chimney(this Sculpt s, Vector3 position, float width, float height) => s
        .Use(Stone).Box(position, width, height, width, taper: -0.06f)
        .Use(Slab).Box(position.Up(height).Down(0.05f), width * 1.25f, height: 0.12f, width * 1.25f)
        .Use(Dark, outline: 0).Box(position.Up(height).Up(0.04f), width * 0.75f, height: 0.05f, width * 0.75f);

    /// <summary>Adds a golden pole with a flag that blows to the left.</summary>
    /// <param name="height">Height of the pole.</param>
    /// <param name="size">Length of the flag.</param>
    public static Sculpt Flag(this Sculpt s, Vector3 position, float height, string colour, float size = 0.5f)
    {
        s.Use(Gold).Tube([(position, radius: 0.028f), (position.Up(height), 0.025f)]).Ball(position.Up(height).Up(0.03f), radius: 0.05f);

        var root = position.Left(0.02f).Up(height).Down(size * 0.3f);
        return s.Use(colour).Cloth((across, along) =>
        {
            var narrowing = along > 0.7f ? 1 : 1 - 0.1f * along; // the flag is a little narrower in its middle than at both ends
            float waveUp = 0.04f * MathF.Sin(along * 5), waveAhead = 0.05f * MathF.Sin(along * 6);
            return root.Left(along * size).Up(across * size * 0.27f * narrowing).Up(waveUp).Ahead(waveAhead);
        }, halfThickness: 0.02f, columns: 4, rows: 6);
    }

    /// <summary>Adds a barrel with two hoops.</summary>
    /// <param name="size">Its radius. Its height is almost twice as much.</param>
    public static Sculpt Barrel(this Sculpt s, Vector3 position, float size = 0.3f) => s
        .Use(Timber).Lathe([
            (radius: 0.2f * size, height: 0),
            (0.75f * size, 0),
            (0.95f * size, 0.9f * size),
            (0.75f * size, 1.8f * size),
            (0, 1.8f * size),
        ], position, sides: 12)
        .Use("#6E6A92", outline: 0)
        .Lathe([(radius: 0.82f * size, height: 0.4f * size), (0.93f * size, 0.42f * size), (0.95f * size, 0.56f * size), (0.82f * size, 0.58f * size)],
            position, sides: 12, steps: 1)
        .Lathe([(radius: 0.82f * size, height: 1.25f * size), (0.95f * size, 1.27f * size), (0.92f * size, 1.41f * size), (0.8f * size, 1.43f * size)],
            position, sides: 12, steps: 1);

    /// <summary>Adds a wooden crate with darker planks at its top and bottom.</summary>
    /// <param name="yaw">Degrees by which it turns to the left.</param>
    public static Sculpt Crate(this Sculpt s, Vector3 position, float size = 0.4f, float yaw = 15) => s
        .Use(FreshWood).Box(position, size, size, size, yaw, box: 1)
        .Use(Timber).Box(position.Up(size * 0.84f), size * 1.1f, size * 0.2f, size * 1.1f, yaw, box: 1)
        .Box(position, size * 1.1f, size * 0.2f, size * 1.1f, yaw, box: 1);

    public static Sculpt Shrub(this Sculpt s, Vector3 position, float size = 0.3f) =>
        s.AddCopy(PlantRecipes.Bush(detail: 1), position, Matrix4x4.Identity, size: size * 2);
}
