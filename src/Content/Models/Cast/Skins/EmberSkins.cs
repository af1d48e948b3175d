/*
 * Builds two costumed versions of one hero out of simple shapes, each from a fresh Sculpt. Both
 * methods lay down joints, legs and arms first, then the clothes on the body, then the face and
 * hair through EmberFace, and last the headgear. The Sculpt remembers the bone set by On and the
 * paint set by Use, so each shape depends on the calls before it, and moving a line can change its
 * colour or the bone it follows. Positive x is the hero's left and positive z is ahead.
 */
namespace Content;

/// <summary>Other clothes for known heroes: same bones, same face, same way of fighting; a new outline.</summary>
public static partial class SkinRecipes
{
    /// <summary>
    /// Ends with the head bone selected, so the hair and flames chained after it follow the head
    /// without another On.
    /// </summary>
    private static Sculpt EmberFace(this Sculpt s) => s.Face(skin: "#F9CDA6", iris: "#E8662A", brow: "#8E2320", tilt: 6).Shut("#F9CDA6")
        .On(Bone.Head);

    private static readonly Paint Fringe = Paint.Grow("#E0402A", "#FF8A35"), Flame = Paint.Grow("#E0341E", "#FFD94A");

    /// <summary>Ember at sea: a two-cornered hat with a burning plume, a long coat with golden shoulders.</summary>
    public static Sculpt EmberCaptain(float detail)
    {
        Paint coat = Paint.Fade("#3F3A6B", "#26224A"), lining = Paint.Fade("#E8402F", "#A82232"), gold = Paint.Metal("#FFC64B"),
            white = Paint.Fade("#FFFDF4", "#E4CFC4"), leather = "#5B2F34";
        // A whole Ember is built at the same detail just to take over what hangs on her tool bone.
        var s = new Sculpt(detail).Joints().Legs(white, leather, leather).Arms(coat, leather, gold).Take(HeroRecipes.Ember(detail), Bone.Tool);

        // A long coat, open at the front, over a shirt with a ruffle.
        s.On(Bone.Body).Use(white).Ball(new(0, 0.61f, 0.02f), new(0.23f, 0.23f, 0.19f), box: 0.25f);
        s.Use(coat).Cloth((u, v) =>
        {
            // With u = 0 the angle is pi, the middle of the back; u = -1 and 1 are the two front
            // edges. The half sweep shrinks from 2.45 to 2.30 radians, so the front gap grows from
            // about 79 degrees at the collar to 96 at the hem.
            var (sin, cos) = MathF.SinCos(MathF.PI + u * (2.45f - 0.15f * v));
            // Squaring v keeps the coat narrow at the waist and flares it near the hem: 0.235 at
            // the top, about 0.28 halfway, 0.405 at the bottom.
            var wide = 0.235f + 0.17f * v * v;
            return new(sin * wide, 0.82f - 0.56f * v, cos * wide * 0.92f);
        }, 0.035f, 16, 6);
        s.Use(lining)
            .Both(side => s.Tube([new(side * 0.10f, 0.82f, 0.17f), new(side * 0.16f, 0.64f, 0.21f), new(side * 0.14f, 0.50f, 0.24f)],
                [0.05f, 0.065f, 0.02f], 0.5f, steps: 2));
        s.Use(white).Ball(new(0, 0.73f, 0.20f), new(0.085f, 0.075f, 0.05f), fine: 4).Ball(new(0, 0.65f, 0.22f), new(0.065f, 0.06f, 0.04f), fine: 4);
        s.Use(leather).Ball(new(0, 0.47f, 0.02f), new(0.25f, 0.045f, 0.225f), box: 0.4f)
            .Use(gold).Ball(new(0, 0.47f, 0.245f), new(0.07f, 0.06f, 0.03f), box: 0.5f, fine: 4);
        s.Both(side =>
        {
            // Each shoulder goes on its own arm bone, so that it moves with that arm. The tilt is
            // multiplied by side too, or both plates would lean the same way.
            s.On(side > 0 ? Bone.ArmL : Bone.ArmR)
                .Use(gold).Ball(new(side * 0.28f, 0.77f, 0), new(0.16f, 0.05f, 0.15f), new(0, 0, side * -24), box: 0.2f);
            for (var i = 0; i < 5; i++)
            {
                // The angles run from -1.24 to 1.24 radians. The middle tassel (i = 2) lies
                // furthest out, at x = 0.42, and the outer two at about 0.33, 0.13 ahead and
                // behind.
                var (sin, cos) = MathF.SinCos((i - 2) * 0.62f);
                var at = new Vector3(side * (0.29f + cos * 0.13f), 0.73f - cos * 0.05f, sin * 0.14f);
                s.Tube([at, at + new Vector3(side * 0.03f, -0.11f, 0)], [0.035f, 0.03f], sides: 6, steps: 1);
            }
        });

        s.EmberFace().Hair("#D93322").Use(Fringe);
        s.Strand(-24, 56, 24, 15, 0.13f).Strand(10, 58, -28, 13, 0.14f).Strand(-40, 50, -56, 0, 0.12f).Strand(45, 50, 58, 2, 0.12f)
            .Strand(70, 45, 84, -28, 0.10f).Strand(-70, 45, -84, -28, 0.10f);
        s.Use(Flame).Tongue(180, -6, 0.66f, 0.20f, new(0.1f, -0.55f, -0.9f), 0.15f).Tongue(150, 0, 0.52f, 0.17f, new(0.3f, -0.5f, -0.8f), -0.15f)
            .Tongue(-150, 0, 0.52f, 0.17f, new(-0.3f, -0.5f, -0.8f), 0.15f);

        // The hat is a crescent, set straight across.
        var hat = new Sculpt(detail).Use(coat);
        Vector2[] moon = [new(-0.72f, -0.10f), new(-0.60f, 0.16f), new(-0.34f, 0.36f), new(0, 0.45f), new(0.34f, 0.36f), new(0.60f, 0.16f),
            new(0.72f, -0.10f), new(0.44f, -0.05f), new(0, -0.02f), new(-0.44f, -0.05f)];
        // The golden edge reuses the first seven points of the crescent, its upper rim. The slice
        // and the seven radii must change together if a point is added there.
        hat.Puff(moon, 0.26f, default, default, new(-0.3f, 0.12f), new(0.3f, 0.12f))
            .Use(gold).Tube([.. moon[..7].Select(p => new Vector3(p.X, p.Y, 0.03f))], [0.03f, 0.045f, 0.045f, 0.045f, 0.045f, 0.045f, 0.03f],
                sides: 6, steps: 2);
        hat.Use(Paint.Light("#FFB52E", 0.8f))
            .Puff([new(-0.09f, 0), new(-0.10f, 0.10f), new(-0.04f, 0.15f), new(0, 0.27f), new(0.06f, 0.15f), new(0.10f, 0.09f), new(0.08f, 0),
                new(0, -0.04f)], 0.05f, new(0, 0.08f, 0.24f), new(-8, 0, 0));
        // The hat is modelled around the origin and only here tilted and moved onto the head. The
        // plume below uses the hero's own coordinates, so it must be moved by hand if the hat
        // moves.
        s.Stamp(hat, new(0, 1.45f, -0.05f), Compass.Turn(new(-16, 0, 4)), Bone.Head);
        return s.On(Bone.Hair)
            .Use(Flame).Tube([new(-0.36f, 1.62f, -0.08f), new(-0.46f, 1.96f, -0.16f), new(-0.28f, 2.16f, -0.34f), new(-0.40f, 2.20f, -0.64f)],
                [0.07f, 0.15f, 0.13f, 0.006f], 0.7f)
            .Tube([new(-0.34f, 1.62f, -0.10f), new(-0.28f, 1.88f, -0.20f), new(-0.12f, 1.98f, -0.38f)], [0.06f, 0.10f, 0.006f], 0.7f);
    }

    /// <summary>Ember in midwinter: a wreath with burning candles, a fir-green cape, a candy cane for a sword.</summary>
    public static Sculpt EmberYule(float detail)
    {
        Paint fir = Paint.Fade("#3E9A5A", "#1F6048"), white = Paint.Fade("#FFFFFF", "#F0DCD4"), red = Paint.Fade("#F0452F", "#B3242E"),
            gold = Paint.Metal("#FFC64B"), brown = "#6B3A34";
        var s = new Sculpt(detail).Joints().Legs("#8E2C38", brown, white).Arms(white, brown, white);

        s.On(Bone.Body).Use(white).Turned([new(0.12f, 0.80f), new(0.235f, 0.68f), new(0.22f, 0.52f), new(0.32f, 0.26f), new(0.26f, 0.25f)]);
        s.Use(red).Turned([new(0.19f, 0.46f), new(0.25f, 0.47f), new(0.245f, 0.55f), new(0.19f, 0.56f)], steps: 1)
            .Tube([new(0.08f, 0.50f, 0.22f), new(0.12f, 0.38f, 0.28f), new(0.13f, 0.28f, 0.31f)], [0.04f, 0.055f, 0.05f], 0.4f, Vector3.UnitZ,
                steps: 2);
        s.Use(fir).Turned([new(0.14f, 0.86f), new(0.27f, 0.78f), new(0.35f, 0.64f), new(0.29f, 0.65f)], new(0, 0, 0.05f), size: new(1, 1, 0.80f))
            .Use(white).Turned([new(0.31f, 0.60f), new(0.375f, 0.60f), new(0.36f, 0.68f), new(0.30f, 0.69f)], new(0, 0, 0.05f),
                size: new(1, 1, 0.80f));
        s.Use(gold).Ball(new(0, 0.76f, 0.28f), new(0.06f), fine: 4);
        s.Cape(fir, 0.62f, 0.46f, cut: 0.05f);

        s.EmberFace().Hair("#D93322").Use(Fringe);
        s.Strand(-20, 58, 22, 15, 0.13f).Strand(10, 60, -26, 13, 0.14f).Strand(-40, 52, -56, 0, 0.12f).Strand(45, 52, 58, 2, 0.12f)
            .Strand(70, 45, 84, -36, 0.11f, 0.14f).Strand(-70, 45, -84, -36, 0.11f, 0.14f);
        s.Use(Paint.Grow("#D02C20", "#FFB03A"))
            .Both(side => s.Strand(side * 105, 20, side * 112, -44, 0.16f, 0.16f).Strand(side * 138, 24, side * 142, -46, 0.16f, 0.18f))
            .Strand(180, 24, 180, -48, 0.18f, 0.20f);

        // The wreath: fir, berries, seven candles that never go out.
        Vector3 Ring(float turn, float wide, float high) => new(MathF.Sin(turn) * wide, 1.47f + high - 0.10f * MathF.Cos(turn) + 0.10f,
            -0.09f + MathF.Cos(turn) * wide * 0.94f);
        // Ring maps a turn of 0 to the forehead and pi to the back, where the wreath sits 0.20
        // higher.
        for (var i = 0; i < 14; i++)
        {
            // Twigs start about 0.45 radians apart but reach 0.62, so each overlaps the start of
            // the following one and leaves no gap.
            float turn = i * MathF.Tau / 14, next = turn + 0.62f;
            // Even twigs spread outwards, odd ones stay close and rise. An even number of twigs
            // keeps this alternation unbroken around the ring.
            s.Use(Paint.Grow("#1F6048", "#6CCB6A"))
                .Tube([Ring(turn, 0.37f, 0), Ring(turn + 0.3f, 0.41f, 0.03f), Ring(next, i % 2 == 0 ? 0.50f : 0.42f, i % 2 == 0 ? 0 : 0.09f)],
                    [0.09f, 0.095f, 0.008f], sides: 6, steps: 2);
            if (i % 2 == 0) s.Use(red).Ball(Ring(turn + 0.2f, 0.48f, 0.03f), new(0.045f), fine: 2);
        }
        for (var i = 0; i < 7; i++)
        {
            // The half step puts each candle where an odd twig starts, clear of the berries on the
            // even ones. None stands right at the front, and candle 3 is exactly at the back.
            var foot = Ring((i + 0.5f) * MathF.Tau / 7, 0.38f, 0.02f);
            // Candles i and 6 - i mirror each other and are both even or both odd, so the heights
            // of 0.20 and 0.26 match left and right.
            var high = 0.20f + i % 2 * 0.06f;
            s.Use(white).Tube([foot, foot + new Vector3(0, high, 0)], [0.048f, 0.044f], sides: 7, steps: 1)
                .Use(Paint.Fade("#FFF0A0", "#FF8A1E", glow: 0.9f))
                .Tube([foot + new Vector3(0, high + 0.05f, 0), foot + new Vector3(0, high + 0.13f, 0),
                    foot + new Vector3(0.02f, high + 0.27f, -0.02f)], [0.05f, 0.062f, 0.005f], sides: 7, steps: 2);
        }

        // The cane: red and white by turns, its hook lies flat.
        Vector3 grip = Body.GripR;
        Vector3[] cane = [.. Enumerable.Range(0, 8)
            .Select(i => new Vector3(0, 0, -0.18f + i * 0.135f)), new(0.06f, 0, 0.90f), new(0.17f, 0, 0.97f), new(0.29f, 0, 0.92f),
            new(0.34f, 0, 0.80f), new(0.34f, 0, 0.68f)];
        s.On(Bone.Tool);
        // Thirteen points give twelve pieces, each its own tube because the paint changes. Equal
        // radii let neighbours meet without a step.
        for (var i = 0; i < cane.Length - 1; i++)
            s.Use(i % 2 == 0 ? red : white).Tube([grip + cane[i], grip + cane[i + 1]], [0.068f, 0.068f], sides: 8, steps: 1);
        return s;
    }
}
