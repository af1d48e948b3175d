/*
 * Builds trees, plants, rocks and crystals, each as a new Sculpt on which shapes are stacked.
 * Kinds that differ only in colour share a private builder: Oak, Blossom and Autumn call Crown,
 * for example, so a change there alters all three. Palm, Bush and Flowers do their own work.
 * Sculpt's methods change the object they are called on, which is why loops can ignore the result,
 * and a paint set by Use holds until the next Use, so the order of calls matters. Models stand
 * around the origin, with the ground at height 0, X to the left and Z ahead.
 */
namespace Content;

/// <summary>Trees, plants, rocks and crystals for arenas and maps.</summary>
public static class NatureRecipes
{
    /// <summary>
    /// Wood also colours the palm's coconuts. Stone has other colours than Masonry.Stone, and only
    /// Rock uses it and Moss: IceRock brings its own two paints.
    /// </summary>
    private static readonly Paint Wood = Paint.Fade(top: "#A86E48", bottom: "#7A4A38"), Stone = Paint.Fade(top: "#B79F90", bottom: "#7C6A7C"),
        Moss = Paint.Fade(top: "#83BC78", bottom: "#56966F");

    /// <summary>
    /// The colours are, in order, the top and the bottom of the fade on the leaves, then the
    /// lighter patches on the right of the front.
    /// </summary>
    public static Sculpt Oak(float detail) => Crown(detail, "#A8E060", "#3E9A5C", "#D2F288");

    public static Sculpt Blossom(float detail) => Crown(detail, "#FFB6AE", "#C26282", "#FFDBD0");

    public static Sculpt Autumn(float detail) => Crown(detail, "#FFC65A", "#D9703A", "#FFE69A");

    /// <summary>A tree: a heap of leafy balls, with a few smaller and lighter ones on the sunny side.</summary>
    private static Sculpt Crown(float detail, string light, string dark, string sunny) => new Sculpt(detail)
        .Use(Wood).Tube([(Up(0), radius: 0.19f), (Left(0.03f).Up(0.5f), 0.13f), (Up(1.0f), 0.12f)], steps: 2)
        .Use(Paint.Fade(top: light, bottom: dark)).Ball(Up(1.38f), width: 1.32f, height: 1.12f, depth: 1.2f, steps: 7)
        .Ball(Left(0.05f).Up(1.78f), width: 0.80f, height: 0.68f, depth: 0.72f)
        .Ball(Right(0.46f).Up(1.10f).Ahead(0.12f), width: 0.80f, height: 0.68f, depth: 0.76f)
        .Ball(Left(0.46f).Up(1.14f).Ahead(0.10f), width: 0.84f, height: 0.72f, depth: 0.76f)
        .Ball(Left(0.02f).Up(1.04f).Ahead(0.38f), width: 0.84f, height: 0.64f, depth: 0.64f)
        .Use(sunny, outline: 0).Ball(Right(0.24f).Up(1.76f).Ahead(0.26f), width: 0.52f, height: 0.32f, depth: 0.4f)
        .Ball(Right(0.5f).Up(1.30f).Ahead(0.36f), width: 0.34f, height: 0.20f, depth: 0.24f);

    public static Sculpt Pine(float detail) => Conifer(detail, "#5FC07A", "#26785C");

    public static Sculpt SnowPine(float detail) => Conifer(detail, "#F4FBFF", "#5C9FC0");

    /// <summary>
    /// A trunk with three tiers of branches. Both colours go into one paint, which is set before
    /// the loop and serves all tiers.
    /// </summary>
    private static Sculpt Conifer(float detail, string light, string dark)
    {
        var s = new Sculpt(detail).Use(Wood).Tube([(Up(0), radius: 0.13f), (Up(0.5f), 0.11f)]).Use(Paint.Fade(top: light, bottom: dark));
        for (var i = 0; i < 3; i++)
        {
            // The tiers get narrower (0.66, 0.51, 0.36) but keep their height of 0.86. As they
            // start only 0.46 apart, each covers the tip of the one below: the first ends at 0.32
            // + 0.86 = 1.18, and the second starts around 0.78. The turn by 20 degrees keeps their
            // 14 corners from lining up.
            var radius = 0.66f - i * 0.15f;
            s.Lathe([(radius: 0.02f, height: 0.86f), (radius * 0.48f, 0.42f), (radius, 0.02f), (radius * 0.86f, -0.06f), (0.1f, 0.02f)], Up(0.32f + i * 0.46f),
                Turned(left: i * 20), sides: 14);
        }
        return s;
    }

    /// <summary>A palm with a bent stem, eight hanging leaves and two coconuts.</summary>
    public static Sculpt Palm(float detail)
    {
        // The stem bends to the left. Its last point also carries the leaves and coconuts, so they
        // follow when it moves. Each point has its radius at the same index in the array below.
        Vector3[] stem = [new(0, 0, 0), new(0.12f, 0.7f, 0), new(0.36f, 1.5f, 0), new(0.72f, 2.3f, 0.05f)];
        var s = new Sculpt(detail).Use(Paint.Fade(top: "#D9A066", bottom: "#A06A48")).Tube(stem, [0.20f, 0.14f, 0.12f, 0.12f], sides: 10);
        for (var i = 0; i < 8; i++)
        {
            // "side" is a quarter turn from "direction" (101 - 11 = 90), so that the leaf's width
            // lies across its length.
            Vector3 direction = Compass.Direction(i * 45 + 11), side = Compass.Direction(i * 45 + 101);
            s.Use(i % 2 == 0 ? Paint.Fade(top: "#A0E060", bottom: "#3E9A5C") : Paint.Fade(top: "#7CCB5A", bottom: "#2E8058")).Cloth((u, v) =>
            {
                // "u" runs across the leaf (-1 to 1), "v" from the stem (0) to the tip (1). The
                // sine starts at 0.12 of its half wave and ends at 0.98, so the leaf has some
                // width at the stem, is broadest near v = 0.44 and almost closes at the tip. The
                // second factor notches the edges by up to a quarter.
                var halfWidth = 0.24f * MathF.Sin(MathF.PI * (0.12f + 0.86f * v)) * (1 - 0.25f * MathF.Abs(MathF.Sin(v * 16)));
                // The leaf first rises, to about 0.14 above the stem near v = 0.2, then hangs to
                // 0.10 + 0.45 - 1.15 = -0.60 at the tip. The term with u lowers both edges, which
                // arches it.
                return stem[3] + direction * (1.35f * v) + side * (u * halfWidth) + Vector3.UnitY
                    * (0.10f + 0.45f * v - 1.15f * v * v - 0.10f * u * u);
            }, 0.025f, 4, 12);
        }
        return s.Use(Wood).Ball(stem[3].Right(0.1f).Down(0.08f).Ahead(0.14f), radius: 0.13f, steps: 5)
            .Ball(stem[3].Left(0.12f).Down(0.1f).Ahead(0.12f), radius: 0.13f, steps: 5);
    }

    public static Sculpt Bush(float detail)
    {
        // The spots below reuse this middle and size to find the surface of the large ball, so
        // both must stay the same for ball and spots.
        Vector3 middle = Up(0.30f), size = Size(width: 0.96f, height: 0.72f, depth: 0.84f);
        var s = new Sculpt(detail)
            .Use(Paint.Fade(top: "#A0D98C", bottom: "#3F8A70")).Ball(middle, size)
            .Ball(Right(0.34f).Up(0.22f).Ahead(0.10f), width: 0.56f, height: 0.50f, depth: 0.54f)
            .Ball(Left(0.34f).Up(0.24f).Ahead(0.08f), width: 0.60f, height: 0.54f, depth: 0.56f)
            .Use("#FFD1C4", outline: 0);
        foreach (var (yaw, pitch) in new[] { (10f, 50f), (60f, 35f), (-50f, 40f), (-10f, 18f), (150f, 50f), (35f, 12f) })
            s.Spot(middle, size, Toward(left: yaw, up: pitch), width: 0.12f, height: 0.12f, thickness: 0.06f);
        return s;
    }

    public static Sculpt Flowers(float detail)
    {
        var s = new Sculpt(detail).Use(Paint.Fade(top: "#A8E060", bottom: "#4F9A5E"));
        for (var i = 0; i < 9; i++)
        {
            // Steps of 137.5 degrees spread the leaves without rows: 0, 137.5, 275, then 52.5.
            // Later leaves start farther out and reach farther, up to 0.38 * 1.9 = 0.72.
            var direction = Compass.Direction(i * 137.5f);
            var radius = 0.1f + i * 0.035f;
            s.Tube([
                (direction * radius, radius: 0.05f),
                (direction * (radius * 1.3f) + new Vector3(0, 0.16f, 0), 0.05f),
                (direction * (radius * 1.9f) + new Vector3(0, 0.24f, 0), 0.005f),
            ], thickness: 0.5f, up: direction, sides: 5, steps: 1);
        }
        foreach (var (x, z, colour) in new[]
        {
            (-0.22f, 0.1f, "#FFFFFF"),
            (0.1f, 0.24f, "#FFD24A"),
            (0.28f, -0.02f, "#FF9EC4"),
            (-0.02f, -0.14f, "#FFFFFF"),
        })
        {
            // The ring of petals is laid around the origin first, then moved to its flower. The
            // paint is set again here because the heart of the previous flower changed it.
            foreach (var spoke in Compass.Spokes(count: 5))
                s.Use(colour).Ball(spoke.At(radius: 0.065f, height: 0.27f).Left(x).Ahead(z), width: 0.11f, height: 0.05f, depth: 0.11f);
            s.Use("#FFA82E").Ball(Left(x).Up(0.29f).Ahead(z), width: 0.08f, height: 0.06f, depth: 0.08f);
        }
        return s;
    }

    public static Sculpt Toadstool(float detail) => Caps(detail, "#FF6F8E", "#B92F62");

    public static Sculpt Bluecap(float detail) => Caps(detail, "#7FD0FF", "#3C6FD0");

    /// <summary>
    /// A group of three. "size" scales a toadstool's own measures but not its place, and "bend"
    /// shifts the top of its stem to the left, or to the right below 0.
    /// </summary>
    private static Sculpt Caps(float detail, string light, string dark)
    {
        var s = new Sculpt(detail);
        foreach (var (x, z, size, bend) in new[] { (0f, 0f, 1f, 0.05f), (0.62f, 0.3f, 0.55f, 0.12f), (-0.55f, 0.32f, 0.42f, -0.12f) })
        {
            // The cap sits at 0.92 of the size while the stem goes on to 1, so the end of the stem
            // is hidden inside the cap.
            Vector3 foot = Left(x).Ahead(z), cap = foot + new Vector3(bend, 0.92f, 0) * size;
            s.Use(Paint.Fade(top: "#FFF3DC", bottom: "#E0B89C")).Tube([
                (foot, radius: 0.24f * size),
                (foot + new Vector3(bend * 0.4f, 0.55f, 0) * size, 0.16f * size),
                (foot + new Vector3(bend, 1, 0) * size, 0.19f * size),
            ], steps: 2);
            // The cap leans the way its stem bends: 0.12 gives 7.2 degrees to the left, -0.12 as
            // much to the right.
            s.Use(Paint.Fade(top: light, bottom: dark)).Lathe([(radius: 0, height: 0.52f), (0.34f, 0.44f), (0.62f, 0.16f), (0.66f, -0.04f), (0.5f, -0.08f),
                (0.1f, 0.02f)], cap, Turned(back: 8, leanLeft: bend * 60), sides: 18, size: new(size));
            s.Use("#FFF3DC", outline: 0);
            // The spots follow the cap through 0.665 and 0.53, close to its widest radius (0.66)
            // and its height (0.52). Change them along with the profile above.
            foreach (var (yaw, pitch, radius) in new[]
            {
                (0f, 62f, 0.12f),
                (50f, 34f, 0.10f),
                (-48f, 36f, 0.11f),
                (5f, 20f, 0.09f),
                (100f, 28f, 0.08f),
                (-95f, 26f, 0.08f),
                (180f, 60f, 0.09f),
            })
                s.Spot(cap, new Vector3(0.665f, 0.53f, 0.665f) * size, yaw, pitch, new(radius * size, radius * size, 0.03f), lift: -0.004f);
        }
        return s;
    }

    public static Sculpt Rock(float detail) => Boulders(detail, Stone, Moss);

    public static Sculpt IceRock(float detail) =>
        Boulders(detail, Paint.Fade(top: "#DDF3FF", bottom: "#7FB0E0"), Paint.Fade(top: "#FFFFFF", bottom: "#D9F0FF"));

    /// <summary>
    /// The four stones reach below the ground, the largest to about 0.30 - 0.44 = -0.14, so that no
    /// gap shows under them. The flat balls in the second paint stick out a little at the top; the
    /// largest has the same turn as its stone, so it lies along it.
    /// </summary>
    private static Sculpt Boulders(float detail, Paint stone, Paint top) => new Sculpt(detail)
        .Use(stone).Ball(Right(0.08f).Up(0.30f).Back(0.04f), width: 0.92f, height: 0.88f, depth: 0.80f, Turned(left: 20, leanRight: 10), box: 0.15f)
        .Ball(Left(0.42f).Up(0.19f).Ahead(0.14f), width: 0.60f, height: 0.54f, depth: 0.56f, Turned(left: 40, leanLeft: 12), box: 0.15f)
        .Ball(Right(0.38f).Up(0.13f).Ahead(0.32f), width: 0.42f, height: 0.36f, depth: 0.38f, box: 0.1f)
        .Ball(Left(0.12f).Up(0.09f).Ahead(0.42f), width: 0.28f, height: 0.24f, depth: 0.26f)
        .Use(top).Ball(Right(0.12f).Up(0.66f).Back(0.06f), width: 0.62f, height: 0.24f, depth: 0.54f, Turned(left: 20, leanRight: 10))
        .Ball(Left(0.03f).Up(0.56f).Ahead(0.20f), width: 0.24f, height: 0.24f, depth: 0.16f, steps: 5)
        .Ball(Left(0.42f).Up(0.43f).Ahead(0.12f), width: 0.34f, height: 0.14f, depth: 0.30f);

    public static Sculpt Crystal(float detail) => Shards(detail, "#B98CFF");

    public static Sculpt IceCrystal(float detail) => Shards(detail, "#7FE0FF");

    /// <summary>
    /// Five pointed shards, which lean away from the middle like a fan.
    /// </summary>
    private static Sculpt Shards(float detail, string colour)
    {
        var s = new Sculpt(detail).Use(Paint.Light(colour, glow: 0.3f));
        // "roll" leans to the right, so shards on the left (x above 0) have negative values. The
        // outline starts at -0.1 to keep the foot of a leaning shard in the ground. It narrows to
        // 88% at 72% of the height, then runs to a point; that shoulder must stay above 0.08, so
        // the height has to exceed about 0.11.
        foreach (var (x, z, height, radius, roll) in new[]
        {
            (0f, -0.1f, 1.25f, 0.24f, -4f),
            (0.34f, 0.05f, 0.85f, 0.19f, -20f),
            (-0.34f, 0.02f, 0.95f, 0.20f, 16f),
            (0.12f, 0.26f, 0.55f, 0.16f, -10f),
            (-0.18f, 0.28f, 0.45f, 0.14f, 14f),
        })
            s.Faceted(Solid.Lathe([new(0, -0.1f), new(radius, 0.08f), new(radius * 0.88f, height * 0.72f), new(0, height)], 6, 1), Left(x).Ahead(z),
                rotation: Turned(left: 20, leanRight: roll));
        return s;
    }
}
