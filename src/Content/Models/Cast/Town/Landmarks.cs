/*
 * Builds the temple, the tree of life, the tower of trials, the arena, the storm gate, the empty
 * site and the scaffold. Each method fills a Sculpt of its own and returns it, without shared
 * state. Much is set out around a centre: Compass gives a direction from a yaw, with 0 in front,
 * or from a clock angle, with 0 up and 90 to the left, and the code scales it to a circle or an
 * ellipse. Several loops read arrays by index, so their counts and the arrays' lengths must agree.
 */
using static Content.Masonry;

namespace Content;

public static partial class TownRecipes
{
    /// <summary>The temple of five elements: columns under a dome, five gems above it.</summary>
    public static Sculpt Temple(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        // Two round steps. The upper one starts at 0.1, inside the lower one, and its top at 0.33
        // hides the lower ends of the hall and the columns, which start at 0.3.
        s.Use(Slab).Lathe([(radius: 0.1f, height: 0), (1.55f, 0), (1.55f, 0.16f), (0.1f, 0.17f)], sides: 24, steps: 1)
            .Lathe([(radius: 0.1f, height: 0.1f), (1.32f, 0.15f), (1.32f, 0.33f), (0.1f, 0.34f)], sides: 24, steps: 1);
        s.Use(Paint.Fade(top: "#6E63C8", bottom: "#3F3590")).Lathe([(radius: 0.1f, height: 0.3f), (0.72f, 0.3f), (0.72f, 1.5f), (0.1f, 1.5f)], sides: 16,
            steps: 1);
        // Eight columns, 45 degrees apart. Starting at 22.5 leaves the front, yaw 0, free for the
        // door.
        foreach (var spoke in Compass.Spokes(count: 8, firstYaw: 22.5f))
            s.Use(Cream).Lathe([(radius: 0.05f, height: 0.3f), (0.17f, 0.32f), (0.115f, 0.46f), (0.10f, 0.95f), (0.11f, 1.40f), (0.18f, 1.52f),
                (0.05f, 1.54f)], spoke.At(radius: 1.08f, height: 0), sides: 10);
        // The stone ring starts at 1.48, below the columns' tops at 1.54, so it rests on them
        // without a gap. The golden ring and the dome overlap upwards in the same way.
        s.Use(Slab).Lathe([(radius: 0.5f, height: 1.48f), (1.32f, 1.50f), (1.34f, 1.72f), (0.5f, 1.74f)], sides: 24, steps: 1)
            .Use(Gold).Lathe([(radius: 0.9f, height: 1.70f), (1.24f, 1.72f), (1.22f, 1.82f), (0.9f, 1.84f)], sides: 24, steps: 1);
        s.Use(Paint.Fade(top: "#9FEFE0", bottom: "#2E9FA8")).Lathe([(radius: 0.01f, height: 2.62f), (0.34f, 2.56f), (0.78f, 2.30f), (1.06f, 1.95f),
            (1.10f, 1.78f), (0.8f, 1.78f)], sides: 20);
        s.Use(Gold).Lathe([(radius: 0.01f, height: 2.86f), (0.10f, 2.74f), (0.20f, 2.62f), (0.30f, 2.54f), (0.1f, 2.52f)], sides: 12);
        string[] colours = [Palette.Fire, Palette.Ice, Palette.Lightning, Palette.Poison, Palette.Wind];
        for (var i = 0; i < 5; i++)
        {
            // The gems stand at -72, -36, 0, 36 and 72 degrees on an arch that is wider than high.
            // The middle one is at 2.45 + 0.95 = 3.40, clear of the golden tip at 2.86, and the
            // first is far right at about 2.74.
            var position = Compass.ClockDirection((i - 2) * 36) * new Vector3(1.25f, 0.95f, 0) + new Vector3(0, 2.45f, 0.15f);
            // The lean follows the arch: 38 degrees to the right for the first gem, none for the
            // third, 38 to the left for the last, so they fan outwards. Flat shading keeps the
            // facets visible.
            s.Use(Paint.Light(colours[i], glow: 0.45f)).Add(Solid.Lathe([new(0, -0.24f), new(0.16f, 0.02f), new(0, 0.28f)], 6, 1), position, size: Vector3.One,
                Turned(left: 15, leanRight: (2 - i) * 19), flatShade: true);
        }
        s.Door(Up(0.32f).Ahead(0.74f), width: 0.46f, height: 0.95f, yaw: 0, Paint.Light("#FFD765", glow: 0.5f));
        return s.Use(Slab).Box(Ahead(1.62f), width: 0.9f, height: 0.12f, depth: 0.4f);
    }

    /// <summary>The tree of life: a door in its trunk, golden fruit in its crown.</summary>
    public static Sculpt TreeOfLife(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        Paint bark = Paint.Fade(top: "#B87A50", bottom: "#7A4A3C"), leaf = Paint.Fade(top: "#A8E85C", bottom: "#38985E"),
            light = Paint.Fade(top: "#D2F77A", bottom: "#8CD858");
        s.Use(bark).Lathe([(radius: 0.1f, height: 0), (0.95f, 0), (0.62f, 0.28f), (0.46f, 0.8f), (0.44f, 1.5f), (0.6f, 2.0f), (0.1f, 2.0f)], sides: 14);
        // Six roots, 60 degrees apart. The first yaws on either side of the front are 28.6 and
        // -31.4, which leaves room for the door. They start inside the trunk and still use its
        // bark.
        foreach (var spoke in Compass.Spokes(count: 6, firstYaw: 28.6f))
            s.Tube([
                (spoke.At(radius: 0.35f, height: 0.35f), radius: 0.22f),
                (spoke.At(radius: 0.85f, height: 0.10f), 0.15f),
                (spoke.At(radius: 1.25f, height: 0.0f), 0.05f),
            ], steps: 3);
        s.Use(leaf);
        // Each entry is a place and a radius. The balls are flattened to 0.84 of their width in
        // height and 0.9 in depth, and overlap to form one crown.
        foreach (var (x, y, z, r) in new[]
        {
            (0f, 2.75f, -0.1f, 1.05f),
            (-1.0f, 2.35f, 0f, 0.72f),
            (1.02f, 2.4f, -0.05f, 0.74f),
            (-0.5f, 2.15f, 0.62f, 0.58f),
            (0.55f, 2.15f, 0.62f, 0.60f),
            (-0.62f, 3.2f, 0.05f, 0.66f),
            (0.64f, 3.25f, 0f, 0.64f),
            (0f, 3.62f, 0f, 0.60f),
            (0f, 2.6f, 0.75f, 0.62f),
        })
            s.Ball(Left(x).Up(y).Ahead(z), width: 2 * r, height: r * 1.68f, depth: r * 1.8f, steps: 7);
        s.Use(light, outline: 0);
        // Patches of light on the leaves, without an outline so that they blend in. A patch has
        // its middle inside a leaf ball and only its cap shows: the first stands out by about
        // 0.13. When a leaf ball moves, its patch has to follow, or it sinks in or floats.
        foreach (var (x, y, z, r) in new[]
        {
            (-0.95f, 2.75f, 0.36f, 0.36f),
            (-0.6f, 3.56f, 0.36f, 0.34f),
            (0.0f, 3.95f, 0.26f, 0.30f),
            (0.55f, 3.6f, 0.34f, 0.26f),
            (0.95f, 2.78f, 0.42f, 0.30f),
            (-0.05f, 2.98f, 0.92f, 0.32f),
        })
            s.Ball(Left(x).Up(y).Ahead(z), width: 2 * r, height: r * 1.2f, depth: r * 1.4f, steps: 5);
        s.Use(Paint.Light("#FFD24A", glow: 0.35f));
        foreach (var (x, y, z) in new[]
        {
            (-1.25f, 2.05f, 0.52f),
            (-0.42f, 2.45f, 1.22f),
            (0.42f, 1.95f, 1.12f),
            (1.25f, 2.1f, 0.55f),
            (0.75f, 2.95f, 0.70f),
            (-0.72f, 3.05f, 0.72f),
            (0.12f, 3.35f, 0.70f),
            (-0.95f, 1.86f, 0.3f),
        })
            s.Ball(Left(x).Up(y).Ahead(z), width: 0.28f, height: 0.31f, depth: 0.28f);
        return s.Door(Up(0.02f).Ahead(0.62f), width: 0.44f, height: 0.86f, yaw: 0, Paint.Fade(top: "#7C68F0", bottom: "#4A3AA8"))
            .Window(Up(1.38f).Ahead(0.50f), size: 0.20f, yaw: 0, isRound: true, Gold)
            .Shrub(Left(1.2f).Ahead(0.75f), size: 0.22f)
            .Shrub(Right(1.25f).Ahead(0.65f), size: 0.2f);
    }

    /// <summary>The tower of trials: four storeys, each a little smaller and out of line, and a light at the top.</summary>
    public static Sculpt Tower(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        Paint stone = Paint.Fade(top: "#C8BDEB", bottom: "#8A7CBE");
        s.Use(stone).Lathe([(radius: 0.1f, height: 0), (1.12f, 0), (1.05f, 0.35f), (0.1f, 0.4f)], sides: 16);
        // The height and the sideways offset of the next storey. The loop raises y by each
        // storey's height, so afterwards y is 0.3 + 0.92 + 0.86 + 0.80 + 0.74 = 3.62, the top of
        // the walls, from which the roof and the light are placed.
        float y = 0.3f, x = 0;
        for (var i = 0; i < 4; i++)
        {
            float r = 0.84f - i * 0.12f, h = 0.92f - i * 0.06f;
            s.Use(stone).Lathe([(radius: 0.1f, height: 0), (r, 0), (r * 0.92f, h * 0.5f), (r * 0.95f, h * 0.88f), (0.1f, h)], Left(x).Up(y), sides: 16);
            // A sloping ledge that juts out to 1.28 r. Its upper edge, at 0.6 r, ends inside the
            // next storey: 0.50 against a radius of 0.72 above the first.
            s.Use(i % 2 == 0 ? Paint.Fade(top: "#7C68F0", bottom: "#5844C0")
                : Paint.Fade(top: "#FF7F9E", bottom: "#D9487A")).Lathe([(radius: r * 0.6f, height: h + 0.08f), (r * 1.05f, h - 0.02f), (r * 1.28f, h - 0.15f),
                (r * 1.2f, h - 0.2f), (r * 0.6f, h - 0.1f)], Left(x).Up(y), sides: 16);
            // The wall is about 0.93 r thick at this height, so 0.94 r puts the window on its
            // surface. Each window is 0.1 further to the right within its storey than the one
            // below.
            s.Window(Left(x + 0.16f - i * 0.1f).Up(y + h * 0.42f).Ahead(r * 0.94f), size: 0.20f - i * 0.012f, yaw: 8, isRound: true, Gold);
            y += h;
            // The offset switches between 0 and 0.05, so the second and fourth storeys stand to
            // the left, and the roof is back at 0.
            x += 0.05f * (i % 2 == 0 ? 1 : -1);
        }
        // Without its ball the roof ends near 4.60, and the crystal's lower point is at 3.62 +
        // 1.32 - 0.25 = 4.69, so the light floats just above the tip.
        s.RoundRoof(Left(x).Up(y - 0.02f), radius: 0.72f, height: 1.0f, "#7C68F0", ball: false);
        s.Use(Paint.Light("#8CF0FF", glow: 0.55f)).Add(Solid.Lathe([new(0, -0.25f), new(0.19f, 0), new(0, 0.36f)], 6, 1), Left(x).Up(y + 1.32f),
            size: Vector3.One, flatShade: true);
        s.Door(Up(0.04f).Ahead(1.02f), width: 0.50f, height: 0.90f);
        // The pole stands on the ledge of the first storey, at about 1.2, and 0.77 from the axis,
        // just outside the second storey's wall.
        return s.Flag(Right(0.62f).Up(1.2f).Ahead(0.45f), height: 0.75f, "#FFC23E", size: 0.4f);
    }

    /// <summary>The arena: a ring of arches, banners all round, sand within.</summary>
    public static Sculpt Arena(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        s.Use(Paint.Fade(top: "#F6DCA4", bottom: "#E0B878"), outline: 0).Lathe([(radius: 0, height: 0.22f), (1.5f, 0.22f), (1.5f, 0)], sides: 26, steps: 1);
        // Sixteen pieces of wall, 22.5 degrees apart. Starting at 11.25 puts a joint rather than a
        // piece at the front, where the golden gate stands.
        foreach (var (i, yaw) in Compass.Spokes(count: 16, firstYaw: 11.25f))
        {
            var direction = Compass.Direction(yaw);
            // The ring is an ellipse, wider than deep. The limit of 0.55 is just under the cosine
            // of 56.25 degrees, 0.556, so the three pieces on each side of the front are low; a
            // slightly larger limit would raise the outer two.
            float x = direction.X * 1.62f, z = direction.Z * 1.5f, height = direction.Z > 0.55f ? 0.92f : 1.25f; // lower in front, so that the sand shows
            // At a width of 0.70 the pieces overlap, since the ring has only about 0.61 for each.
            // The coping is wider and deeper than the wall, and sunk 0.03 into it.
            s.Use(Plaster).Box(Left(x).Ahead(z), width: 0.70f, height, depth: 0.42f, yaw, box: 1)
                .Use(Paint.Fade(top: "#F08A5A", bottom: "#C25540")).Box(Left(x).Up(height - 0.03f).Ahead(z), width: 0.76f, height: 0.15f, depth: 0.52f, yaw,
                    box: 1);
            // A dark arch on the outer face. That face is half the wall's depth, 0.21, outside the
            // ring, at 1.83 and 1.71, so 1.84 and 1.72 put the arch right on it.
            s.Use(Dark, outline: 0).Add(Solid.Prism([new(-0.17f, 0), new(0.17f, 0), new(0.17f, 0.34f), new(0, 0.52f), new(-0.17f, 0.34f)], 0.03f, 0.02f),
                Left(direction.X * 1.84f).Up(0.16f).Ahead(direction.Z * 1.72f), size: Vector3.One, Turned(left: yaw));
            // Only high pieces get a flag. With i counted from 0 these are 4, 7 and 10; 1 and 13
            // also pass the second test, but are low.
            if (height > 1 && i % 3 == 1) s.Flag(Left(x).Up(height + 0.05f).Ahead(z), height: 0.8f, i % 2 == 0 ? "#3E8CF0" : "#FF5D5D", size: 0.44f);
        }
        s.Use(Gold).Add(Solid.Prism([new(-0.46f, 0), new(0.46f, 0), new(0.46f, 0.72f), new(0, 1.12f), new(-0.46f, 0.72f)], 0.2f, 0.05f), Ahead(1.72f),
            size: Vector3.One);
        // The doorway reaches 1.97 ahead and the golden gate 1.92, so the dark shape lies on the
        // gold.
        s.Use(Dark, outline: 0).Add(Solid.Prism([new(-0.30f, 0), new(0.30f, 0), new(0.30f, 0.58f), new(0, 0.84f), new(-0.30f, 0.58f)], 0.06f, 0.02f),
            Up(0.01f).Ahead(1.91f), size: Vector3.One);
        Paint steel = Paint.Metal("#DDE5FF");
        // One sword from low on the right to high on the left. BothSides adds its mirror image,
        // and the two cross in the middle at a height of about 1.49. The golden guard lies at a
        // right angle to the blade, so it has to turn with it.
        s.BothSides(() => s.Use(steel).Tube([
            (Right(0.42f).Up(1.05f).Ahead(1.86f), radius: 0.07f),
            (Left(0.36f).Up(1.86f).Ahead(1.86f), 0.05f),
        ], thickness: 0.5f, up: Ahead(1)).Use(Gold).Tube([(Right(0.44f).Up(1.30f).Ahead(1.90f), radius: 0.05f), (Right(0.18f).Up(1.04f).Ahead(1.90f), 0.05f)]));
        return s;
    }

    /// <summary>The storm gate: a ring of stone round a whirl of light.</summary>
    public static Sculpt Gate(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        Paint stone = Paint.Fade(top: "#A49AD8", bottom: "#6A5CA8");
        s.Use(stone).Lathe([(radius: 0.1f, height: 0), (1.45f, 0), (1.4f, 0.18f), (0.1f, 0.2f)], sides: 22, steps: 1)
            .Lathe([(radius: 0.1f, height: 0.1f), (1.1f, 0.16f), (1.08f, 0.36f), (0.1f, 0.38f)], sides: 22, steps: 1);
        Vector3 c = Up(1.72f);
        // The disc has a radius of 1.08, and the stones of the ring reach in to 1.22 - 0.20 =
        // 1.02, so they cover its rim.
        s.Use(Paint.Light("#6A35D8", glow: 0.85f), outline: 0).Ball(c, width: 2.16f, height: 2.16f, depth: 0.12f, steps: 9);
        for (var arm = 0; arm < 5; arm++)
        {
            string[] hue = ["#E9B8FF", "#8CF0FF", "#FFFFFF", "#C77BFF", "#8CF0FF"];
            // Seven points on a spiral: each is 24 degrees further and 0.145 further out, from
            // 0.12 to 0.99, which stays on the disc. The 0.07 lifts them off its face at 0.06.
            // ToArray works the points out while arm still has this turn's value.
            var path = Enumerable.Range(0, 7).Select(i => c + Compass.ClockDirection(90 - arm * 72 - i * 24) * (0.12f + i * 0.145f) + Vector3.UnitZ * 0.07f)
                .ToArray();
            // One radius for each of the seven points, swelling in the middle and ending in a tip;
            // another number of points needs another list.
            s.Use(Paint.Light(hue[arm], glow: 0.95f), outline: 0).Tube(path, [0.07f, 0.10f, 0.115f, 0.11f, 0.09f, 0.06f, 0.01f], thickness: 0.3f, up: Ahead(1),
                sides: 6, steps: 3);
        }
        s.Use(Paint.Light("#FFFFFF"), outline: 0).Ball(c.Ahead(0.08f), width: 0.40f, height: 0.40f, depth: 0.10f);
        for (var i = 0; i < 14; i++)
        {
            // The same rotation places the stone and turns it, so its long side follows the ring.
            // A stone is 0.60 wide and has about 0.55 of the circle, so neighbours overlap. The
            // golden ones, 0 and 7, are at the top and the bottom.
            var rotation = new Vector3(0, 0, i * -360f / 14);
            s.Use(i % 7 == 0 ? Gold : stone).Ball(c + Vector3.Transform(new(0, 1.22f, 0), Compass.RotationMatrix(rotation)), width: 0.60f, height: 0.40f,
                depth: 0.52f, rotation, box: 0.75f);
        }
        // Crystals around the foot: place and height. Only the upper points depend on h, and the
        // lower tip is 0.1 below the ground. The lean grows with x, so each tilts away from the
        // gate: x = -1.2 gives 12 degrees to the right.
        foreach (var (x, z, h) in new[] { (-1.2f, 0.55f, 0.75f), (-0.92f, 0.85f, 0.45f), (1.22f, 0.5f, 0.85f), (0.95f, 0.85f, 0.5f),
            (1.45f, 0.2f, 0.45f) })
            s.Use(Paint.Light("#B98CFF", glow: 0.35f)).Add(Solid.Lathe([new(0, -0.1f), new(0.17f, 0.08f), new(0.15f, h * 0.7f), new(0, h)], 6, 1),
                Left(x).Ahead(z), size: Vector3.One, Turned(left: 20, leanLeft: x * 10), flatShade: true);
        return s;
    }

    /// <summary>A site without a building: a fence, a heap of stones, a board.</summary>
    public static Sculpt Site(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        s.Use(Timber);
        // A point on the fence, an ellipse of 1.5 to the sides and 1.25 ahead and back.
        Vector3 Post(float yaw, float height) => Compass.Direction(yaw) * new Vector3(1.5f, 0, 1.25f) + Vector3.UnitY * height;
        // The fence is open in front.
        for (var yaw = 45; yaw <= 315; yaw += 30)
        {
            s.Tube([(Post(yaw, height: 0), radius: 0.07f), (Post(yaw, height: 0.52f), 0.06f)]);
            // Ten posts, from 45 to 315, but nine rails: one after the last post would end at 345,
            // where no post stands.
            if (yaw < 315) s.Tube([(Post(yaw, height: 0.36f), radius: 0.04f), (Post(yaw: yaw + 30, height: 0.36f), 0.04f)]);
        }
        s.Use(Stone).Ball(Right(0.45f).Up(0.16f).Back(0.1f), width: 0.72f, height: 0.52f, depth: 0.6f, Turned(left: 20), box: 0.3f)
            .Ball(Left(0.05f).Up(0.13f).Ahead(0.2f), width: 0.52f, height: 0.4f, depth: 0.44f, box: 0.3f)
            .Ball(Right(0.2f).Up(0.42f).Back(0.05f), width: 0.48f, height: 0.34f, depth: 0.4f, box: 0.3f);
        s.Use(Timber).Tube([(Left(0.65f).Ahead(0.15f), radius: 0.07f), (Left(0.65f).Up(1.15f).Ahead(0.15f), 0.06f)])
            .Use(Paint.Fade(top: "#E8B87A", bottom: "#B07A4C")).Box(Left(0.65f).Up(0.72f).Ahead(0.24f), width: 0.86f, height: 0.52f, depth: 0.10f, yaw: -4,
                box: 1);
        return s.Use(Paint.Fade(top: "#D9A066", bottom: "#9C6440")).Tube([
            (Right(0.9f).Up(0.08f).Ahead(0.55f), radius: 0.08f),
            (Right(0.1f).Up(0.08f).Ahead(0.75f), 0.08f),
        ])
            .Tube([(Right(0.85f).Up(0.08f).Ahead(0.75f), radius: 0.08f), (Right(0.05f).Up(0.08f).Ahead(0.92f), 0.08f)])
            .Shrub(Left(1.05f).Back(0.45f), size: 0.24f);
    }

    /// <summary>The scaffold before a building under construction.</summary>
    public static Sculpt Scaffold(float detail)
    {
        var s = new Sculpt(detail, ink: Ink).Use(Paint.Fade(top: "#F2C07A", bottom: "#B87A48"));
        foreach (var x in new[] { -1.35f, -0.45f, 0.45f, 1.35f })
            s.Tube([(Left(x).Ahead(1.15f), radius: 0.055f), (Left(x).Up(2.25f).Ahead(1.15f), 0.05f)]);
        // The floors are 3.0 wide and the outer poles 2.7 apart, so they stick out by 0.15 at each
        // end. The poles run through them.
        foreach (var y in new[] { 0.75f, 1.55f }) s.Box(Up(y).Ahead(1.12f), width: 3.0f, height: 0.09f, depth: 0.36f, box: 1);
        // The first brace climbs from near the ground to the lower floor, the second from there to
        // the upper floor.
        s.Tube([(Right(1.35f).Up(0.1f).Ahead(1.2f), radius: 0.04f), (Right(0.45f).Up(0.8f).Ahead(1.2f), 0.04f)])
            .Tube([(Left(0.45f).Up(1.6f).Ahead(1.2f), radius: 0.04f), (Left(1.35f).Up(0.85f).Ahead(1.2f), 0.04f)]);
        s.Use(Timber).Tube([(Left(0.72f).Ahead(1.5f), radius: 0.04f), (Left(0.72f).Up(1.62f).Ahead(1.3f), 0.04f)])
            .Tube([(Left(1.02f).Ahead(1.5f), radius: 0.04f), (Left(1.02f).Up(1.62f).Ahead(1.3f), 0.04f)]);
        // The rungs must keep to the slope of the rails, which go back 0.2 over a height of 1.62.
        // That is 0.031 for each step of 0.25, and 0.025 at the first rung, hence 1.475 instead of
        // 1.5. When the rails change, recompute both numbers.
        for (var i = 0; i < 6; i++)
            s.Tube([
                (Left(0.72f).Up(0.2f + i * 0.25f).Ahead(1.475f - i * 0.031f), radius: 0.03f),
                (Left(1.02f).Up(0.2f + i * 0.25f).Ahead(1.475f - i * 0.031f), 0.03f),
            ]);
        return s;
    }
}
