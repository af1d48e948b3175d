/*
 * Sculpts a cobra and a small dragon on one shared body of coils, neck and tail. Hiss and Wisp
 * first call SnakeBody, which sets the pivots and the common parts, then add their own to the
 * Sculpt it returns. That Sculpt remembers the bone from On and the paint from Use until the next
 * such call, so the order of the statements decides what each part hangs on and how it is
 * coloured.
 */
namespace Content;

public static partial class PetRecipes
{
    /// <summary>Centre and radii of the head.</summary>
    private static readonly Vector3 SnakeHead = Up(0.66f).Ahead(0.12f), SnakeHeadSize = Size(width: 0.50f, height: 0.41f, depth: 0.46f);

    /// <summary>The coiled body, raised neck and tail of a snake. Each pet adds its own head.</summary>
    private static Sculpt SnakeBody(float detail, Paint skin, Paint belly)
    {
        // The head turns about a point in the upper neck, 0.20 below its own centre, so that it
        // nods from the neck. Wisp hangs its wings on the two wing pivots.
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.10f))
            .Pivot(Bone.Head, Up(0.46f).Ahead(0.02f))
            .Pivot(Bone.Tail, Left(0.26f).Up(0.10f).Back(0.06f))
            .Pivot(Bone.WingL, Left(0.12f).Up(0.42f).Back(0.08f))
            .Pivot(Bone.WingR, Right(0.12f).Up(0.42f).Back(0.08f));
        // The lower coil reaches up to 0.09 + 0.105 = 0.195 and the upper one starts near 0.11, so
        // they overlap without a gap. The neck begins inside the upper coil. The pale tube is
        // thinner than the neck but lies further ahead: halfway up, its front is at 0.115 and that
        // of the skin at 0.055, so it shows only in front.
        s.On(Bone.Body).Use(skin).Ring(Up(0.09f), radius: 0.22f, tubeRadius: 0.105f, direction: default, sides: 16)
            .Ring(Up(0.21f).Back(0.01f), radius: 0.14f, tubeRadius: 0.10f, Left(0.12f).Up(1), sides: 14)
            .Tube([
                (Up(0.22f).Back(0.10f), radius: 0.12f),
                (Up(0.36f).Back(0.06f), 0.115f),
                (Up(0.52f).Ahead(0.04f), 0.11f),
            ])
            .Use(belly).Tube([(Up(0.24f), radius: 0.07f), (Up(0.37f).Ahead(0.035f), 0.08f), (Up(0.50f).Ahead(0.10f), 0.075f)], steps: 2);
        // The tail starts inside the lower coil, which hides the joint. Bone.Tail and the skin
        // stay selected on return, so a caller must call On before it adds a head.
        return s.On(Bone.Tail).Use(skin).Tube([
            (Left(0.20f).Up(0.09f).Back(0.08f), radius: 0.095f),
            (Left(0.36f).Up(0.09f).Back(0.20f), 0.075f),
            (Left(0.40f).Up(0.16f).Back(0.38f), 0.055f),
            (Left(0.34f).Up(0.30f).Back(0.46f), 0.02f),
        ]);
    }

    /// <summary>Poison: a cobra with its hood spread.</summary>
    public static Sculpt Hiss(float detail)
    {
        Paint skin = Paint.Fade(top: "#B6F04E", bottom: "#5FA030"), violet = "#8E4FD0";
        var s = SnakeBody(detail, skin, "#F4FBC9");
        // The hood is a sheet whose half-width follows a sine: 0.17 at v = 0, 0.50 at v = 0.5 and
        // 0.18 at v = 1, while the height falls from 0.86 to 0.24. The term with u squared bends
        // both edges the same way. The painted eyes are placed by hand to fit this shape, each
        // disc reaching further back than the one before (0.085, 0.105, 0.117), so they have to
        // move if the formula changes.
        s.On(Bone.Head)
            .Use(skin).Cloth((u, v) => new(u * (0.10f + 0.40f * MathF.Sin(v * 2.75f + 0.18f)), 0.86f - 0.62f * v, -0.02f - 0.05f * v + 0.10f * u * u),
                halfThickness: 0.05f, columns: 8, rows: 7);
        // Two painted eyes on the back of the hood.
        s.BothSides(() => s.Use(violet, outline: 0).Ball(Left(0.22f).Up(0.62f).Back(0.055f), width: 0.23f, height: 0.26f, depth: 0.06f, Turned(right: 22))
            .Use("#F4FBC9", outline: 0).Ball(Left(0.22f).Up(0.62f).Back(0.075f), width: 0.14f, height: 0.16f, depth: 0.06f, Turned(right: 22))
            .Use(violet, outline: 0).Ball(Left(0.22f).Up(0.62f).Back(0.092f), width: 0.07f, height: 0.084f, depth: 0.05f, Turned(right: 22))
            .Use(violet, outline: 0).Ball(Left(0.30f).Up(0.60f).Ahead(0.055f), width: 0.09f, height: 0.26f, depth: 0.06f, Turned(right: 26, leanRight: 14)));
        s.Use(skin).Ball(SnakeHead, SnakeHeadSize, taper: 0.06f, steps: 6)
            .Smile(SnakeHead, SnakeHeadSize, eyes: Toward(left: 32, up: 12), eyeSize: 0.062f, mouthDown: 0, cheeksDown: 10);
        // Smile draws no mouth with mouthDown at 0, so a thin dark spot stands in for it. The
        // tongue starts just inside the head, and its two tips start at 0.31, before the tongue
        // ends at 0.32, so that the fork stays joined.
        s.Use("#3F6F2A", outline: 0).Spot(SnakeHead, SnakeHeadSize, Toward(down: 12), width: 0.18f, height: 0.024f, thickness: 0.04f)
            .Use("#FF5D7A", outline: 0.6f).Tube([(SnakeHead.Down(0.06f).Ahead(0.21f), radius: 0.02f), (SnakeHead.Down(0.08f).Ahead(0.32f), 0.018f)], sides: 5)
            .BothSides(() => s.Tube([
                (SnakeHead.Down(0.08f).Ahead(0.31f), radius: 0.018f),
                (SnakeHead.Left(0.045f).Down(0.05f).Ahead(0.38f), 0.006f),
            ], sides: 5));
        s.Use(violet, outline: 0).BothSides(() => s.Spot(SnakeHead, SnakeHeadSize, Toward(left: 150, up: 50), width: 0.09f, height: 0.09f, thickness: 0.024f))
            .Spot(SnakeHead, SnakeHeadSize, Toward(up: 62), width: 0.10f, height: 0.12f, thickness: 0.024f);
        // The ball is centred close to the last point of the tail, so it encloses the thin tip.
        return s.On(Bone.Tail).Use(violet).Ball(Left(0.33f).Up(0.33f).Back(0.47f), width: 0.14f, height: 0.18f, depth: 0.14f);
    }

    /// <summary>Wind: a tiny cloud dragon.</summary>
    public static Sculpt Wisp(float detail)
    {
        Paint skin = Paint.Fade(top: "#7CF0CF", bottom: "#2BA88F"), white = Paint.Fade(top: "#FFFFFF", bottom: "#CDEEE4"),
            gold = Paint.Grow(root: "#E89A4A", tip: "#FFE9A0"),
            mane = Paint.Grow(root: "#CFF5E8", tip: "#FFFFFF");
        var s = SnakeBody(detail, skin, "#FFFBEA");
        s.On(Bone.Body).Use(white);
        // Puffs of cloud around the lower coil. A negative x is to the right and a negative z is
        // behind. None lies behind on the left, where the tail comes out. Each is 2 radii wide but
        // only 1.5 high, so it looks flattened.
        foreach (var (x, z, radius) in new[]
        {
            (0.27f, 0.16f, 0.13f),
            (-0.27f, 0.14f, 0.14f),
            (0.05f, 0.30f, 0.13f),
            (-0.16f, -0.26f, 0.13f),
            (-0.36f, -0.05f, 0.10f),
        })
            s.Ball(Left(x).Up(0.07f).Ahead(z), width: 2 * radius, height: radius * 1.5f, depth: 2 * radius, steps: 4);
        s.On(Bone.Head).Use(skin).Ball(SnakeHead, SnakeHeadSize, steps: 6)
            .Use(white).Ball(SnakeHead.Down(0.06f).Ahead(0.20f), width: 0.27f, height: 0.17f, depth: 0.23f, steps: 5)
            .Smile(SnakeHead, SnakeHeadSize, eyes: Toward(left: 33, up: 14), eyeSize: 0.060f, mouthDown: 0, cheeksDown: 4);
        s.Use("#1F7F74", outline: 0).BothSides(() => s.Ball(SnakeHead.Left(0.045f).Down(0.025f).Ahead(0.305f), width: 0.032f, height: 0.036f, depth: 0.024f));
        s.BothSides(() =>
        {
            // Offsets count from the centre of the head, so horns, mane and whiskers follow when
            // SnakeHead moves.
            Vector3 At(float x, float y, float z) => SnakeHead + new Vector3(x, y, z);
            // The horn's second tube is a branch. It starts near the horn's middle point and is
            // thinner there (0.032 against 0.04), so its root is hidden.
            s.Use(gold).Tube([
                (At(0.10f, 0.15f, -0.02f), radius: 0.04f),
                (At(0.17f, 0.32f, -0.06f), 0.04f),
                (At(0.30f, 0.44f, -0.12f), 0.008f),
            ], sides: 6, steps: 2)
                .Tube([(At(0.16f, 0.29f, -0.05f), radius: 0.032f), (At(0.10f, 0.42f, -0.10f), 0.008f)], sides: 6);
            s.Use(mane).Tube([
                (At(0.20f, 0.02f, -0.04f), radius: 0.07f),
                (At(0.36f, 0.02f, -0.12f), 0.08f),
                (At(0.46f, 0.14f, -0.24f), 0.008f),
            ], thickness: 0.7f)
                .Tube([
                    (At(0.18f, -0.08f, -0.04f), radius: 0.06f),
                    (At(0.30f, -0.12f, -0.12f), 0.065f),
                    (At(0.40f, -0.06f, -0.22f), 0.008f),
                ], thickness: 0.7f);
            // The whiskers start at z = 0.28, just under the surface of the muzzle, which is at
            // about 0.285 there. Move them along with the muzzle.
            s.Use(gold, outline: 0.6f).Tube([
                (At(0.09f, -0.05f, 0.28f), radius: 0.018f),
                (At(0.24f, -0.02f, 0.32f), 0.016f),
                (At(0.36f, 0.08f, 0.26f), 0.005f),
            ], sides: 5, steps: 3);
        });
        // Tufts down the middle of the head's back, smaller towards the neck. Each rises 0.13 and
        // sweeps back 0.26: the first goes from 0.17 to 0.30 up and from 0.08 to 0.34 back.
        foreach (var (y, z, radius) in new[] { (0.20f, -0.08f, 0.10f), (0.10f, -0.20f, 0.09f), (-0.06f, -0.22f, 0.08f) })
            s.Use(mane).Tube([
                (SnakeHead.Up(y - 0.03f).Ahead(z), radius: radius),
                (SnakeHead.Up(y + 0.09f).Ahead(z - 0.10f), radius * 0.9f),
                (SnakeHead.Up(y + 0.10f).Ahead(z - 0.26f), 0.008f),
            ], sides: 7, steps: 2);
        s.On(Bone.Tail).Use(mane);
        // The three plumes share a root inside the tip of the tail and fan out by x. The factor
        // 1.6 spreads their ends further: they lie at 0.14, 0.33 and 0.51 to the left, against
        // 0.24, 0.36 and 0.47 halfway.
        foreach (var x in new[] { -0.10f, 0.02f, 0.13f })
            s.Tube([
                (Left(0.34f).Up(0.28f).Back(0.45f), radius: 0.05f),
                (Left(0.34f + x).Up(0.40f).Back(0.50f), 0.06f),
                (Left(0.30f + x * 1.6f).Up(0.54f).Back(0.56f), 0.008f),
            ], steps: 2);
        // The wing starts close to the pivot of WingL, so its root hardly shifts when the bone
        // turns.
        return s.BothSides(() => s.On(Bone.WingL).Use(Paint.Grow(root: "#2FA693", tip: "#F2FFF8")).Tube([
            (Left(0.10f).Up(0.42f).Back(0.10f), radius: 0.05f),
            (Left(0.26f).Up(0.54f).Back(0.20f), 0.10f),
            (Left(0.44f).Up(0.50f).Back(0.34f), 0.01f),
        ], thickness: 0.35f, up: Up(1)));
    }
}
