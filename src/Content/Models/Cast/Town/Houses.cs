/*
 * Builds the models of the hall, inn, smithy, mill, tannery, workshop and market out of simple
 * solids with fixed measurements. Each public method starts a new Sculpt at the given detail, adds
 * shapes to it and returns it, so the methods share no state. Within a method the order counts,
 * because Use sets the paint for the plain shapes after it. Left, Up and Ahead are positive X, Y
 * and Z: Left(-1) lies to the right, and raw vectors can stand beside them. Touching parts overlap
 * slightly, so moving one often means moving its neighbours.
 */
using static Content.Masonry;

namespace Content;

/// <summary>The buildings of the town. Each has its own outline, and one large feature that shows what it is for.</summary>
public static partial class TownRecipes
{
    /// <summary>The town hall: a keep between towers, the tallest roof in town.</summary>
    public static Sculpt Hall(float detail)
    {
        const string roof = "#7C68F0";
        var s = new Sculpt(detail, ink: Ink);
        // A round tower, x to the left and z ahead. Its radii are shares of r, so one profile
        // serves thick and thin towers: the foot spreads to 1.12 r and the rim juts out to 1.22 r.
        // The roof takes 1.32 r to cover that rim, and starts at h + 0.02, below the wall's top at
        // h + 0.06, so that no gap shows. For r = 0.52 the rim reaches 0.63 from the middle and
        // the roof 0.69.
        void Tower(float x, float z, float r, float h, float cap)
        {
            s.Use(Cream).Lathe([(radius: r * 0.2f, height: 0), (r * 1.12f, 0), (r * 1.04f, h * 0.2f), (r, h * 0.9f), (r * 1.22f, h * 0.97f),
                (r * 1.22f, h + 0.06f), (0.1f, h + 0.06f)], Left(x).Ahead(z), sides: 16);
            s.RoundRoof(Left(x).Up(h + 0.02f).Ahead(z), radius: r * 1.32f, height: cap, roof);
        }
        // The two towers at the back. The negative x puts the lower one on the right.
        Tower(-0.95f, -0.75f, 0.34f, 2.15f, cap: 0.95f);
        Tower(0.95f, -0.75f, 0.34f, 2.35f, cap: 0.95f);
        s.Use(Cream).Box(Back(0.25f), width: 1.5f, height: 2.05f, depth: 1.2f);
        // Battlements at -0.6, -0.2, 0.2 and 0.6 along the front edge of the keep, which lies at
        // -0.25 + 1.2 / 2 = 0.35. They start at 2.0, a little below the keep's top at 2.05, so
        // they are rooted in it.
        for (var i = 0; i < 4; i++) s.Use(Slab).Box(Left(-0.6f + i * 0.4f).Up(2.0f).Ahead(0.32f), width: 0.24f, height: 0.24f, depth: 0.18f);
        Tower(0, -0.35f, 0.52f, 2.75f, cap: 1.35f);
        s.Window(Up(2.35f).Ahead(0.20f), size: 0.26f, yaw: 0, isRound: true, Gold);
        s.Use(Cream).Box(Ahead(0.1f), width: 2.5f, height: 1.0f, depth: 1.5f);
        // The same for the lower block in front, from -1.1 to 1.1. The next line carries the row
        // on along the left side only, backwards from 0.36 to -0.52.
        for (var i = 0; i < 6; i++) s.Use(Slab).Box(Left(-1.1f + i * 0.44f).Up(0.95f).Ahead(0.82f), width: 0.26f, height: 0.24f, depth: 0.2f);
        for (var i = 0; i < 3; i++) s.Use(Slab).Box(Left(1.22f).Up(0.95f).Ahead(0.36f - i * 0.44f), width: 0.2f, height: 0.24f, depth: 0.26f);
        Tower(-1.25f, 0.75f, 0.36f, 1.45f, cap: 0.85f);
        Tower(1.25f, 0.75f, 0.36f, 1.45f, cap: 0.85f);
        // The golden frame of the gate reaches 0.86 + 0.10 = 0.96 ahead, and the glowing doorway
        // 0.93 + 0.06 = 0.99. Those 0.03 keep the light in front of the gold; the doorway is also
        // narrower and lower, which leaves the gold as a border.
        s.Use(Gold).Add(Solid.Prism([new(-0.46f, 0), new(0.46f, 0), new(0.46f, 0.62f), new(0.3f, 0.92f), new(0, 1.02f), new(-0.3f, 0.92f), new(-0.46f, 0.62f)],
            0.10f, 0.04f), Ahead(0.86f), size: Vector3.One);
        s.Use(Paint.Light("#FFC95A", glow: 0.6f), outline: 0)
            .Add(Solid.Prism([new(-0.33f, 0), new(0.33f, 0), new(0.33f, 0.55f), new(0.2f, 0.76f), new(0, 0.84f), new(-0.2f, 0.76f),
            new(-0.33f, 0.55f)], 0.06f, 0.02f), Up(0.02f).Ahead(0.93f), size: Vector3.One);
        s.Window(Right(0.82f).Up(0.62f).Ahead(0.86f), size: 0.24f, yaw: 0, isRound: true, Gold)
            .Window(Left(0.82f).Up(0.62f).Ahead(0.86f), size: 0.24f, yaw: 0, isRound: true, Gold);
        // Two steps: the low one reaches 1.55 ahead and the higher one 1.35, which leaves a tread
        // of 0.2.
        s.Use(Slab).Box(Ahead(1.25f), width: 1.2f, height: 0.12f, depth: 0.6f).Box(Ahead(1.1f), width: 1.0f, height: 0.22f, depth: 0.5f);
        // The roof of the middle tower starts at 2.77 and is 1.35 high, so it ends near 4.12. The
        // pole starts inside that tip, and has to move when the tower's height or cap changes.
        return s.Flag(Up(4.05f).Back(0.35f), height: 0.75f, "#FF5D5D", size: 0.6f);
    }

    /// <summary>The inn, where heroes meet: a wide timbered house with a shield on its gable.</summary>
    public static Sculpt Inn(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        s.Use(Stone).Box(Up(0), width: 2.5f, height: 0.35f, depth: 1.9f);
        // The walls start inside the stone base, which is 0.35 high, and end at 0.28 + 1.05 =
        // 1.33. The roof below starts at that height and repeats this width, depth and gable
        // height, so change them together.
        s.Use(Plaster).House(Up(0.28f), width: 2.3f, height: 1.05f, depth: 1.7f, gable: 0.95f);
        s.Use(Timber);
        // The front wall is at 1.7 / 2 = 0.85, so posts centred at 0.86 stand out of it by 0.05.
        // They end at 1.34, behind the beam that runs from 1.26 to 1.37.
        foreach (var x in new[] { -1.08f, -0.42f, 0.42f, 1.08f }) s.Box(Left(x).Up(0.3f).Ahead(0.86f), width: 0.10f, height: 1.04f, depth: 0.08f);
        s.Box(Up(1.26f).Ahead(0.87f), width: 2.34f, height: 0.11f, depth: 0.09f);
        s.Door(Up(0.06f).Ahead(0.92f), width: 0.56f, height: 0.98f)
            .Window(Right(0.75f).Up(0.84f).Ahead(0.88f), size: 0.32f)
            .Window(Left(0.75f).Up(0.84f).Ahead(0.88f), size: 0.32f);
        // The left wall is at 2.3 / 2 = 1.15. The yaw of 90 turns these windows to face that side.
        s.Window(Left(1.16f).Up(0.84f).Ahead(0.38f), size: 0.30f, yaw: 90).Window(Left(1.16f).Up(0.84f).Back(0.38f), size: 0.30f, yaw: 90);
        s.GableRoof(Up(1.33f), width: 2.3f, height: 0.95f, depth: 1.7f, "#3E8CF0").Chimney(Left(0.65f).Up(1.6f).Back(0.45f), width: 0.30f, height: 0.95f);
        // The outline is drawn around its own origin, so multiplying by 0.74 shrinks it evenly:
        // the corner (0.27, 0.22) becomes (0.20, 0.16). The smaller red copy reaches 1.05 ahead
        // and the gold 1.02, so the gold remains visible as an edge.
        Vector2[] shield = [new(-0.27f, 0.22f), new(0, 0.30f), new(0.27f, 0.22f), new(0.25f, -0.08f), new(0, -0.34f), new(-0.25f, -0.08f)];
        s.Use(Gold).Add(Solid.Prism(shield, 0.07f, 0.03f), Up(1.72f).Ahead(0.95f), size: Vector3.One)
            .Use(Paint.Fade(top: "#FF6B5A", bottom: "#C92F45"), outline: 0).Add(Solid.Prism([.. shield.Select(p => p * 0.74f)], 0.05f, 0.02f),
                Up(1.72f).Ahead(1.0f), size: Vector3.One);
        return s.Barrel(Right(1.45f).Ahead(1.0f), size: 0.24f).Barrel(Right(1.05f).Ahead(1.25f), size: 0.2f).Shrub(Left(1.45f).Ahead(0.95f), size: 0.26f);
    }

    /// <summary>The smithy, which makes iron: a stone forge with a large fire, and an anvil before it.</summary>
    public static Sculpt Smithy(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        s.Use(Stone).House(Right(0.35f).Back(0.1f), width: 1.8f, height: 1.1f, depth: 1.5f, gable: 0.75f);
        s.Door(Right(0.72f).Up(0.02f).Ahead(0.70f), width: 0.46f, height: 0.85f).Window(Right(0.1f).Up(0.75f).Ahead(0.68f), size: 0.28f);
        // The roof repeats the offset, width, depth and gable height of the house above, and has
        // to follow them.
        s.GableRoof(Right(0.35f).Up(1.12f).Back(0.1f), width: 1.8f, height: 0.75f, depth: 1.5f, "#F2793A");
        // Forge and chimney are one profile, from a radius of 0.72 at the ground to 0.30 at the
        // top. The ring, the mouth, the fire and the dark opening below are all placed from the
        // same Left(0.95), so they must move with it.
        s.Use(Stone).Lathe([(radius: 0.1f, height: 0), (0.72f, 0), (0.72f, 0.7f), (0.46f, 1.25f), (0.33f, 1.7f), (0.30f, 2.5f), (0.1f, 2.5f)], Left(0.95f),
            sides: 14);
        // A ring around the chimney's top. The flat dark ball is 0.48 wide, more than the 0.44
        // across the ring's inner edge, so it fills the hole and looks like an opening.
        s.Use(Slab).Lathe([(radius: 0.22f, height: 2.42f), (0.40f, 2.44f), (0.40f, 2.60f), (0.22f, 2.62f)], Left(0.95f), sides: 14, steps: 1)
            .Use(Dark, outline: 0).Ball(Left(0.95f).Up(2.6f), width: 0.48f, height: 0.06f, depth: 0.48f, steps: 4);
        // The forge's wall is 0.72 from its middle, so this surround, which reaches 0.66 + 0.12 =
        // 0.78, is half sunk into the stone. The fire in it reaches 0.81 and the bright ball 0.84,
        // each in front of the one before.
        s.Use(Slab).Add(Solid.Prism([new(-0.38f, 0), new(0.38f, 0), new(0.36f, 0.45f), new(0, 0.70f), new(-0.36f, 0.45f)], 0.12f, 0.04f),
            Left(0.95f).Up(0.06f).Ahead(0.66f), size: Vector3.One);
        s.Use(Paint.Light("#FF7A2A", glow: 0.9f), outline: 0)
            .Add(Solid.Prism([new(-0.26f, 0), new(0.26f, 0), new(0.24f, 0.36f), new(0, 0.53f), new(-0.24f, 0.36f)], 0.08f, 0.03f),
            Left(0.95f).Up(0.09f).Ahead(0.73f), size: Vector3.One)
            .Use(Paint.Light("#FFE07A"), outline: 0).Ball(Left(0.95f).Up(0.22f).Ahead(0.80f), width: 0.34f, height: 0.28f, depth: 0.08f, steps: 4);
        // Three puffs of smoke that drift to the left as they rise from the chimney.
        s.Use(Paint.Fade(top: "#FFFFFF", bottom: "#D9CFEA")).Ball(Left(1.02f).Up(2.92f), width: 0.44f, height: 0.40f, depth: 0.4f)
            .Ball(Left(1.22f).Up(3.18f), width: 0.60f, height: 0.52f, depth: 0.52f)
            .Ball(Left(1.52f).Up(3.42f), width: 0.44f, height: 0.38f, depth: 0.4f);
        // Anvil on a block, ingots.
        s.Use(Timber).Lathe([(radius: 0.05f, height: 0), (0.26f, 0), (0.24f, 0.30f), (0.05f, 0.30f)], Ahead(1.25f), sides: 12, steps: 1);
        Paint iron = Paint.Metal("#8E93BE");
        // The foot stands on the block, which is 0.30 high, and the top overlaps the foot by 0.02.
        // The horn starts inside the top, whose end is at 0.25, and narrows to a point at 0.46.
        s.Use(iron).Box(Up(0.30f).Ahead(1.25f), width: 0.26f, height: 0.14f, depth: 0.2f)
            .Box(Up(0.42f).Ahead(1.25f), width: 0.50f, height: 0.14f, depth: 0.26f)
            .Tube([(Left(0.2f).Up(0.49f).Ahead(1.25f), radius: 0.08f), (Left(0.46f).Up(0.51f).Ahead(1.25f), 0.01f)]);
        // Two ingots on the ground and a third on them: x is midway between the two, and y equals
        // the height of one ingot, 0.15.
        foreach (var (x, y) in new[] { (-1.35f, 0f), (-1.05f, 0f), (-1.2f, 0.15f) })
            s.Use(Paint.Metal("#B9C2E6")).Box(Left(x).Up(y).Ahead(1.05f), width: 0.27f, height: 0.15f, depth: 0.5f, yaw: 8, taper: -0.12f);
        return s;
    }

    /// <summary>The mill, which makes cloth: a windmill with striped sails, and rolls of cloth before it.</summary>
    public static Sculpt Mill(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        s.Use(Stone).Lathe([(radius: 0.1f, height: 0), (1.0f, 0), (0.97f, 0.42f), (0.1f, 0.45f)], sides: 18);
        // The plaster starts at 0.3, inside the stone base that ends at 0.45, so no seam opens
        // between them.
        s.Use(Plaster).Lathe([(radius: 0.1f, height: 0.3f), (0.92f, 0.36f), (0.74f, 1.4f), (0.64f, 2.25f), (0.1f, 2.3f)], sides: 18);
        s.Use(Timber).Lathe([(radius: 0.6f, height: 2.16f), (0.73f, 2.18f), (0.73f, 2.30f), (0.6f, 2.32f)], sides: 18, steps: 1);
        s.RoundRoof(Up(2.25f), radius: 0.92f, height: 1.0f, "#E858A6");
        s.Door(Up(0.02f).Ahead(0.92f), width: 0.48f, height: 0.88f).Window(Left(0.42f).Up(1.35f).Ahead(0.60f), size: 0.25f, yaw: 34, isRound: true);
        // The four sails.
        Vector3 hub = Up(2.02f).Ahead(0.98f);
        // The axle starts inside the tower and ends just ahead of the hub, where the golden ball
        // covers its end.
        s.Use(Timber).Tube([(Up(2.02f).Ahead(0.5f), radius: 0.08f), (hub.Ahead(0.08f), 0.08f)]);
        for (var i = 0; i < 4; i++)
        {
            // The sails stand at 28, 118, 208 and 298 degrees on the clock. The cloth's side is 90
            // degrees further on, hence 118 = 28 + 90.
            Vector3 direction = Compass.ClockDirection(i * 90 + 28), side = Compass.ClockDirection(i * 90 + 118);
            s.Use(Timber).Tube([(hub, radius: 0.045f), (hub + direction * 1.42f, 0.035f)]);
            // Four strips of cloth along the pole. With u from -1 to 1, a strip lies 0.04 to 0.44
            // beside the pole; with v from 0 to 1, strip k runs from 0.36 + 0.26 k to the start of
            // the next, and the last ends at 1.40, just short of the pole's 1.42. The cosine
            // bulges the middle forward by 0.05. The function reads the loop's own k, so it has to
            // run before k moves on.
            for (var k = 0; k < 4; k++)
                s.Use(k % 2 == 0 ? Paint.Fade(top: "#FFF6E4", bottom: "#F2DCC4") : Paint.Fade(top: "#FF7FB4", bottom: "#E0508E")).Cloth((u, v) =>
                    hub + new Vector3(0, 0, 0.03f + 0.05f * MathF.Cos(u * MathF.PI / 2)) + direction * (0.36f + 0.26f * (k + v)) + side * (0.24f + 0.20f * u),
                    halfThickness: 0.018f, columns: 4, rows: 2);
        }
        s.Use(Gold).Ball(hub.Ahead(0.08f), width: 0.22f, height: 0.22f, depth: 0.16f);
        // The lower rolls are 0.26 apart with a radius of 0.125, so they almost touch. The third
        // lies midway and 0.22 higher, about 0.256 from each, so it rests in the hollow between
        // them.
        foreach (var (x, y, c) in new[] { (1.0f, 0.13f, "#4FB6F0"), (1.26f, 0.13f, "#FFC23E"), (1.13f, 0.35f, "#E858A6") })
            s.Use(c).Tube([(Left(x).Up(y).Ahead(0.45f), radius: 0.125f), (Left(x).Up(y).Ahead(1.05f), 0.125f)], sides: 12)
                .Use("#FFF6E4", outline: 0).Ball(Left(x).Up(y).Ahead(1.13f), width: 0.12f, height: 0.12f, depth: 0.09f, steps: 3);
        return s;
    }

    /// <summary>The tannery, which makes leather: a great tent of hides on poles, and a hide stretched on a frame.</summary>
    public static Sculpt Tannery(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        // The negative radius carries each pole through the axis to the other side, so the five
        // cross at a height of about 2.2 and fan out above the hides.
        foreach (var spoke in Compass.Spokes(count: 5, firstYaw: 23))
            s.Use(Timber).Tube([
                (spoke.At(radius: 0.14f, height: 1.9f), radius: 0.05f),
                (spoke.At(radius: -0.30f, height: 2.85f), 0.035f),
            ]);
        s.Use(Paint.Fade(top: "#F0A860", bottom: "#A85E3A")).Lathe([(radius: 0.10f, height: 2.35f), (0.34f, 1.85f), (0.72f, 1.1f), (1.12f, 0.45f),
            (1.38f, 0.02f), (1.2f, 0)], sides: 12, steps: 3);
        // A light collar and, after it, a dark hem. Their radii are slightly larger than those of
        // the tent at the same height, 0.37 against 0.34 near 1.86, so they lie on top of it.
        s.Use(Paint.Fade(top: "#FFD9A0", bottom: "#E8A865")).Lathe([(radius: 0.10f, height: 2.37f), (0.37f, 1.86f), (0.50f, 1.62f), (0.42f, 1.60f)], sides: 12);
        s.Use(Paint.Fade(top: "#C86A3C", bottom: "#8A4630")).Lathe([(radius: 1.14f, height: 0.44f), (1.28f, 0.22f), (1.42f, 0.02f), (1.2f, 0)], sides: 12,
            steps: 1);
        s.Use(Dark, outline: 0).Add(Solid.Prism([new(-0.36f, 0), new(0.36f, 0), new(0, 1.05f)], 0.05f, 0.04f), Up(0.02f).Ahead(1.18f), size: Vector3.One,
            Turned(back: 27));
        // The left flap of the entrance; BothSides adds the right one. At the top (v = 0) x is
        // 0.04 for every u, so the flap starts as a point, and at the ground it spreads from 0.40
        // to 0.80. Its z grows with v to follow the slope of the tent.
        s.BothSides(() => s.Use(Paint.Fade(top: "#FFD9A0", bottom: "#E8A865")).Cloth((u, v) =>
            new(0.04f + v * 0.36f + 0.20f * (u + 1) * v, 1.10f - 1.05f * v, 0.82f + 0.52f * v + 0.10f * (u + 1) * 0.5f), halfThickness: 0.03f, columns: 3,
            rows: 6));
        s.Use(Gold).Ball(Up(1.22f).Ahead(0.80f), width: 0.24f, height: 0.24f, depth: 0.14f, Turned(back: 27));
        // A hide on its frame.
        Vector3 position = Left(1.55f).Ahead(0.75f);
        // The uprights lean back 0.12 over a height of 1.2, about 6 degrees. The hide below is
        // turned back 5 degrees to lie along them.
        s.Use(Timber).Tube([(position.Right(0.42f), radius: 0.05f), (position.Right(0.36f).Up(1.2f).Back(0.12f), 0.04f)])
            .Tube([(position.Left(0.42f), radius: 0.05f), (position.Left(0.36f).Up(1.2f).Back(0.12f), 0.04f)])
            .Tube([
                (position.Right(0.48f).Up(1.08f).Back(0.1f), radius: 0.045f),
                (position.Left(0.48f).Up(1.08f).Back(0.1f), 0.045f),
            ]);
        s.Use(Paint.Fade(top: "#D98E58",
            bottom: "#A05C3A")).Add(Solid.Prism([new(-0.30f, 0.34f), new(-0.10f, 0.28f), new(0.10f, 0.28f), new(0.30f, 0.34f), new(0.22f, 0),
            new(0.32f, -0.36f), new(0.08f, -0.28f), new(0, -0.42f), new(-0.08f, -0.28f), new(-0.32f, -0.36f), new(-0.22f, 0)], 0.03f, 0.02f),
            position.Up(0.66f).Back(0.02f), size: Vector3.One, Turned(back: 5));
        return s.Barrel(Right(1.35f).Ahead(0.85f), size: 0.26f).Barrel(Right(1.0f).Ahead(1.2f), size: 0.2f);
    }

    /// <summary>The workshop: a house with large gears, tools and crates at the door.</summary>
    public static Sculpt Workshop(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        s.Use(Stone).Box(Up(0), width: 2.3f, height: 0.34f, depth: 1.9f);
        // The walls end at 0.28 + 1.15 = 1.43, where the roof below starts with the same width,
        // depth and gable height.
        s.Use(Plaster).House(Up(0.28f), width: 2.1f, height: 1.15f, depth: 1.7f, gable: 0.9f);
        s.Use(Timber).Box(Right(1.0f).Up(0.3f).Ahead(0.86f), width: 0.12f, height: 1.12f, depth: 0.08f)
            .Box(Left(1.0f).Up(0.3f).Ahead(0.86f), width: 0.12f, height: 1.12f, depth: 0.08f)
            .Box(Up(1.34f).Ahead(0.87f), width: 2.14f, height: 0.12f, depth: 0.09f);
        // The glow is narrower than the dark opening and ends at 0.62, so darkness remains above
        // it. It reaches 0.91 ahead and the dark box 0.89, or it would be hidden.
        s.Use(Dark, outline: 0).Box(Left(0.32f).Up(0.1f).Ahead(0.84f), width: 0.98f, height: 0.86f, depth: 0.1f)
            .Use(Paint.Light("#FFB347", glow: 0.4f), outline: 0).Box(Left(0.32f).Up(0.12f).Ahead(0.87f), width: 0.86f, height: 0.5f, depth: 0.08f);
        s.Use(Timber).Box(Left(0.32f).Up(0.93f).Ahead(0.90f), width: 1.14f, height: 0.12f, depth: 0.12f);
        s.Window(Right(0.6f).Up(0.82f).Ahead(0.88f), size: 0.30f).Window(Left(1.06f).Up(0.85f), size: 0.34f, yaw: 90);
        s.GableRoof(Up(1.43f), width: 2.1f, height: 0.9f, depth: 1.7f, "#25B8A6").Chimney(Right(0.6f).Up(1.7f).Back(0.4f), width: 0.28f, height: 0.95f);
        // The centres are 0.66 apart and the radii add up to 0.67, so the gears seem to mesh.
        // Moving or resizing one means adjusting the other.
        Gear(s, Up(1.78f).Ahead(1.06f), 0.42f, Gold);
        Gear(s, Left(0.58f).Up(1.46f).Ahead(1.10f), 0.25f, Paint.Metal("#B9C2E6"));
        // The third crate stands on the first: it starts at 0.46, just above that one's size of
        // 0.44.
        s.Crate(Right(1.3f).Ahead(1.1f), size: 0.44f)
            .Crate(Right(0.86f).Ahead(1.35f), size: 0.34f, yaw: -20)
            .Crate(Right(1.28f).Up(0.46f).Ahead(1.08f), size: 0.30f, yaw: 40);
        // A bench on two legs. Its top is at 0.42 + 0.08 = 0.50, where the hammer's head below
        // rests.
        s.Use(Timber).Box(Left(1.35f).Up(0.42f).Ahead(1.05f), width: 0.75f, height: 0.08f, depth: 0.4f, yaw: -12)
            .Tube([(Left(1.1f).Ahead(1.1f), radius: 0.05f), (Left(1.1f).Up(0.42f).Ahead(1.1f), 0.05f)])
            .Tube([(Left(1.62f).Ahead(1.0f), radius: 0.05f), (Left(1.62f).Up(0.42f).Ahead(1.0f), 0.05f)]);
        return s.Use(Paint.Metal("#B9C2E6")).Box(Left(1.25f).Up(0.50f).Ahead(1.05f), width: 0.22f, height: 0.13f, depth: 0.13f, yaw: 20)
            .Use(Timber).Tube([(Left(1.28f).Up(0.56f).Ahead(1.05f), radius: 0.03f), (Left(1.62f).Up(0.56f).Ahead(1.16f), 0.03f)]);
    }

    private static void Gear(Sculpt s, Vector3 position, float r, Paint paint)
    {
        // Outline and hub grow with r, but the thickness stays the same for all sizes. The hub is
        // centred on the front face, at 0.07, so half of its depth stands out.
        s.Use(paint).Add(Solid.Prism(Parts.Gear(8, r, r * 0.78f), 0.07f, 0.015f), position, size: Vector3.One)
            .Use(Timber, outline: 0).Ball(position.Ahead(0.07f), width: r * 0.72f, height: r * 0.72f, depth: 0.10f, steps: 4);
    }

    /// <summary>The market: two stalls under striped awnings, heaped with fruit.</summary>
    public static Sculpt Market(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        // The first stall is at the back on the right, with its awning 0.25 higher than that of
        // the other, at the front on the left.
        Stall(-0.75f, -0.45f, w: 1.5f, "#FF6B5A", extraHeight: 0.25f);
        Stall(0.8f, 0.45f, w: 1.6f, "#3E8CF0", extraHeight: 0);
        return s.Crate(Right(1.2f).Ahead(0.95f), size: 0.40f)
            .Barrel(Right(0.75f).Ahead(1.15f), size: 0.2f)
            .Crate(Left(1.85f).Ahead(1.05f), size: 0.34f, yaw: -15);

        // Adds one stall to the s of the enclosing method; x is its middle to the left, z its
        // middle ahead, and w the distance between its posts.
        void Stall(float x, float z, float w, string colour, float extraHeight)
        {
            float height = 1.45f + extraHeight;
            s.Use(Timber);
            // The front posts are 0.4 lower than the back ones, because the awning slopes forward.
            // Each ends about 0.1 below the cloth: at the front post v is 0.77, which puts the
            // cloth at height - 0.10 and the post's top at height - 0.2.
            foreach (var px in new[] { -0.5f, 0.5f })
                s.Tube([
                    (Left(x + px * w).Ahead(z + 0.42f), radius: 0.055f),
                    (Left(x + px * w).Up(height - 0.2f).Ahead(z + 0.42f), 0.05f),
                ])
                    .Tube([
                        (Left(x + px * w).Ahead(z - 0.45f), radius: 0.055f),
                        (Left(x + px * w).Up(height + 0.2f).Ahead(z - 0.45f), 0.05f),
                    ]);
            s.Use(Paint.Fade(top: "#D9A066", bottom: "#9C6440")).Box(Left(x).Ahead(z + 0.25f), width: w * 0.98f, height: 0.62f, depth: 0.6f)
                .Use(Slab).Box(Left(x).Up(0.58f).Ahead(z + 0.27f), width: w * 1.06f, height: 0.10f, depth: 0.74f);
            string[] fruit = ["#FF5D5D", "#FFC23E", "#8DD64A", "#B26BF0"];
            // Four heaps of three, one colour each: i / 3 picks the heap and i % 3 the place in
            // it, with the middle fruit 0.07 higher. For i = 4 that is the middle of the second,
            // yellow heap. The count has to stay three times the number of colours.
            for (var i = 0; i < 12; i++)
                s.Use(fruit[i / 3]).Ball(Left(x + (i / 3 - 1.5f) * w * 0.235f + (i % 3 - 1) * 0.08f).Up(0.74f + (i % 3 == 1 ? 0.07f : 0)).Ahead(z + 0.28f
                    + (i % 3) * 0.09f), radius: 0.085f, steps: 3);
            for (var i = 0; i < 7; i++)
            {
                // Seven strips share 1.2 w, so the awning overhangs the posts by 0.1 w at each
                // end. For w = 1.5 a strip is 0.257 wide.
                float left = x - w * 0.6f + i * w * 1.2f / 7, step = w * 1.2f / 7;
                // Maps u from -1..1 to the width of the strip, while v runs from back to front.
                // The squared term makes the slope steeper towards the front. Beyond v = 0.86 the
                // middle of the strip hangs 0.05 lower than its sides, which scallops the edge;
                // 6/7 is just below that limit, so with seven even rows only the last one drops.
                s.Use(i % 2 == 0 ? (Paint)colour : "#FFF8EA").Cloth((u, v) =>
                    new(left + (u + 1) / 2 * step, height + 0.32f - 0.55f * v * v - 0.12f * v - (v > 0.86f ? 0.05f * (1 - u * u) : 0), z - 0.62f + 1.35f * v),
                    halfThickness: 0.035f, columns: 4, rows: 7);
            }
        }
    }
}
