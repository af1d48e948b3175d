/*
 * Builds three models for artifacts, an hourglass, an astrolabe and a music box, out of simple
 * solids added to a Sculpt in one chain of calls. Each method stands alone and shares no state
 * with the others: it first gives its bones their pivots, then adds shapes and returns the sculpt.
 * The order of calls matters, because a bone chosen with On and a paint chosen with Use hold for
 * the shapes that follow until the next such call. A shape added after the wrong On would turn
 * with the wrong part.
 */
namespace Content;

public static partial class ThingRecipes
{
    /// <summary>Artifact of the past: an hourglass in a frame with four twisted golden posts.</summary>
    public static Sculpt Hourglass(float detail)
    {
        Paint glass = Paint.Fade(top: "#E4FBFF", bottom: "#A8DDF0", shine: 1), sand = Paint.Fade(top: "#FFE27A", bottom: "#F0982E"),
            violet = Paint.Fade(top: "#9A78F0", bottom: "#4A3AA8", shine: 0.6f);
        var s = new Sculpt(detail).Pivot(Bone.Body, Up(0.62f)).On(Bone.Body);
        // Both halves come from the same numbers: direction flips the profiles about the neck at
        // height 0.62. The end plate, 0.42 to 0.52 from the neck, thus lies at 1.04 to 1.14 above
        // and at 0.10 to 0.20 below.
        foreach (var direction in new[] { 1f, -1f })
        {
            Vector3 At(float y) => new(0, 0.62f + direction * y, 0);
            // The profile's heights are flipped by the size, not by At, so a changed height must
            // stay a distance from the neck. The two bulb profiles below share the point (0.265,
            // 0.22), which keeps glass and sand joined.
            s.Use(violet).Lathe([(radius: 0.05f, height: 0.42f), (0.37f, 0.42f), (0.40f, 0.47f), (0.37f, 0.52f), (0.05f, 0.52f)], At(0), sides: 18, steps: 1,
                size: new(1, direction, 1))
                .Use(Gold).Ring(At(0.47f), radius: 0.39f, tubeRadius: 0.035f, direction: default, sides: 18)
                .Ball(At(0.56f), width: 0.24f, height: 0.14f, depth: 0.24f);
            // Glass above sand in the upper half, sand below glass in the lower one.
            s.Use(direction > 0 ? glass : sand).Lathe([(radius: 0.235f, height: 0.42f), (0.275f, 0.32f), (0.265f, 0.22f)], At(0), sides: 16,
                size: new(1, direction, 1))
                .Use(direction > 0 ? sand : glass).Lathe([(radius: 0.265f, height: 0.22f), (0.19f, 0.10f), (0.045f, 0)], At(0), sides: 16,
                    size: new(1, direction, 1));
        }
        // Covers the place where the two halves meet: they narrow to a radius of 0.045 there, and
        // the ring's tube spans 0.025 to 0.085.
        s.Use(Gold).Ring(Up(0.62f), radius: 0.055f, tubeRadius: 0.03f, direction: default, sides: 10);
        // Four twisted posts.
        foreach (var post in Compass.Spokes(count: 4, firstYaw: 45))
            s.Tube([.. Enumerable.Range(0, 7)
                .Select(k => Compass.Direction(post.Yaw + k * 15) * (0.32f - 0.03f * MathF.Sin(k * MathF.PI / 6)) + Vector3.UnitY * (0.20f + k * 0.14f))],
                [0.04f, 0.032f, 0.032f, 0.032f, 0.032f, 0.032f, 0.04f], sides: 6, steps: 2);
        return s;
    }

    /// <summary>Artifact of the present: an astrolabe, whose net (Cape) and rule (Tail) turn at different speeds.</summary>
    public static Sculpt Astrolabe(float detail)
    {
        Paint enamel = Paint.Fade(top: "#4A7AE0", bottom: "#26348A", shine: 0.5f), copper = Paint.Metal("#FF9A62");
        Vector3 middle = Up(0.60f), z = Ahead(1);
        // All three bones share the centre of the dial as pivot, so net and rule turn about it
        // however far off-centre their shapes lie.
        var s = new Sculpt(detail).Pivot(Bone.Body, Up(0.60f)).Pivot(Bone.Cape, Up(0.60f)).Pivot(Bone.Tail, Up(0.60f));
        s.On(Bone.Body).Use(enamel).Disc(middle, radius: 0.47f, halfThickness: 0.05f, direction: z, sides: 26)
            .Use(Gold).Ring(middle, radius: 0.47f, tubeRadius: 0.065f, direction: z, sides: 28)
            .Tube([(Right(0.13f).Up(1.10f), radius: 0.05f), (Up(1.24f), 0.06f), (Left(0.13f).Up(1.10f), 0.05f)], steps: 3)
            .Ring(Up(1.34f), radius: 0.085f, tubeRadius: 0.026f, direction: z, sides: 12);
        s.Use(Pale, outline: 0);
        // The larger marks are those at 0, 90, 180 and 270 degrees. At 0.062 ahead, their centres
        // lie almost on the front of the frame, whose tube reaches 0.065.
        for (var i = 0; i < 12; i++)
            s.Ball(middle + Compass.ClockDirection(i * 30) * 0.47f + z * 0.062f, i % 3 == 0 ? new(0.030f) : new(0.018f), steps: 3);
        // Offsets from the middle: x counts to the left, so a negative one goes right. The flat
        // balls reach from 0.045 to 0.065 ahead, half sunk into the enamel, whose face is at 0.05.
        foreach (var (x, y, radius) in new[]
        {
            (0.20f, 0.24f, 0.028f),
            (-0.26f, 0.10f, 0.022f),
            (0.10f, -0.28f, 0.026f),
            (-0.14f, -0.20f, 0.018f),
            (0.30f, -0.06f, 0.018f),
            (-0.08f, 0.32f, 0.02f),
        })
            s.Use("#FFFFFF", outline: 0).Ball(middle.Left(x).Up(y).Ahead(0.055f), width: 2 * radius, height: 2 * radius, depth: 0.02f, steps: 3);
        // The large ring's centre is about 0.086 from the pivot, so it swings around as the net
        // turns. Its farthest edge, 0.086 + 0.25 + 0.028 = 0.364, stays inside the frame, which
        // begins at 0.405.
        s.On(Bone.Cape).Use(Gold).Ring(middle.Left(0.07f).Up(0.05f).Ahead(0.08f), radius: 0.25f, tubeRadius: 0.028f, direction: z, sides: 22)
            .Ring(middle.Ahead(0.08f), radius: 0.10f, tubeRadius: 0.028f, direction: z, sides: 14);
        for (var i = 0; i < 5; i++)
        {
            // The side direction is 90 degrees further than the ray (107 - 17), so all five
            // pointers bend the same way. They start on the small ring, at 0.10 from the middle.
            Vector3 ray = Compass.ClockDirection(i * 72 + 17), side = Compass.ClockDirection(i * 72 + 107), from = middle + z * 0.08f;
            s.Use(Gold).Tube([
                (from + ray * 0.10f, radius: 0.02f),
                (from + ray * 0.27f + side * 0.06f, 0.02f),
                (from + ray * 0.37f, 0.015f),
            ], sides: 5, steps: 2)
                .Use(Paint.Light("#FFF3B0", glow: 0.6f)).Plate(Parts.Star(4, 0.07f, 0.026f), halfThickness: 0.025f, position: from + ray * 0.38f);
        }
        // At 0.14 ahead and 0.03 half thick, the rule has its back at 0.11, just clear of the
        // net's rings, which reach 0.108. Moving either part closer would make them cut through
        // each other as they turn.
        s.On(Bone.Tail)
            .Use(copper).Plate([new(0, 0.44f), new(0.05f, 0.12f), new(0.065f, 0), new(0.05f, -0.12f), new(0, -0.44f), new(-0.05f, -0.12f), new(-0.065f, 0),
                new(-0.05f, 0.12f)], halfThickness: 0.03f, position: middle.Ahead(0.14f), rotation: default, ridgeStart: new(0, -0.3f), ridgeEnd: new(0, 0.3f));
        // Still on the Tail bone, so this button turns with the rule.
        return s.Use(Pale).Ball(middle.Ahead(0.17f), width: 0.14f, height: 0.14f, depth: 0.10f);
    }

    /// <summary>Artifact of the future: a music box with a swan (Cape) and a crank (Tool) that turn.</summary>
    public static Sculpt MusicBox(float detail)
    {
        Paint lacquer = Paint.Fade(top: "#FF8AA8", bottom: "#B03A78", shine: 0.6f), velvet = Paint.Fade(top: "#8A4AC0", bottom: "#4A2480"),
            white = Paint.Fade(top: "#FFFFFF", bottom: "#F0D8EC"), silver = Paint.Metal("#E8E4F8");
        // The Head pivot is the hinge of the lid, near the lid's lower edge. The Cape pivot is the
        // centre of the swan's silver plate, which therefore spins in place.
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0))
            .Pivot(Bone.Head, Up(0.40f).Back(0.30f))
            .Pivot(Bone.Cape, Up(0.44f).Ahead(0.02f))
            .Pivot(Bone.Tool, Left(0.46f).Up(0.22f));
        // The 22.5 degrees are half of one of the eight sides. Body and both golden bands need the
        // same turn, or their corners would not line up.
        s.On(Bone.Body)
            .Use(lacquer).Lathe([(radius: 0.10f, height: 0.06f), (0.40f, 0.06f), (0.43f, 0.12f), (0.43f, 0.34f), (0.40f, 0.38f), (0.10f, 0.38f)],
                rotation: Turned(left: 22.5f), sides: 8, steps: 1)
            .Use(Gold).Lathe([(radius: 0.36f, height: 0.02f), (0.47f, 0.03f), (0.47f, 0.09f), (0.36f, 0.10f)], rotation: Turned(left: 22.5f), sides: 8,
                steps: 1)
            .Lathe([(radius: 0.36f, height: 0.35f), (0.46f, 0.35f), (0.46f, 0.40f), (0.36f, 0.41f)], rotation: Turned(left: 22.5f), sides: 8, steps: 1)
            .Use(velvet).Disc(Up(0.40f), radius: 0.36f, halfThickness: 0.02f, Up(1), sides: 16);
        foreach (var spoke in Compass.Spokes(count: 8))
            s.Use(Pale, outline: 0).Ball(spoke.At(radius: 0.405f, height: 0.22f), width: 0.07f, height: 0.12f, depth: 0.07f, steps: 3)
                .Use(Gold).Ball(spoke.At(radius: 0.44f, height: 0.03f), width: 0.11f, height: 0.08f, depth: 0.11f);
        // The lid stands open: a shell with a mirror.
        s.On(Bone.Head).Use(lacquer).Disc(Up(0.82f).Back(0.44f), radius: 0.44f, halfThickness: 0.05f, Up(0.22f).Ahead(1), sides: 8)
            .Use(Gold).Ring(Up(0.82f).Back(0.44f), radius: 0.42f, tubeRadius: 0.04f, Up(0.22f).Ahead(1), sides: 16)
            .Use(Paint.Fade(top: "#EAFBFF", bottom: "#9AC8F0", shine: 1)).Disc(Up(0.83f).Back(0.40f), radius: 0.33f, halfThickness: 0.025f, Up(0.22f).Ahead(1),
                sides: 16);
        // The swan.
        s.On(Bone.Cape).Use(silver).Disc(Up(0.44f).Ahead(0.02f), radius: 0.21f, halfThickness: 0.025f, Up(1), sides: 14)
            .Use(white).Ball(Up(0.56f), width: 0.26f, height: 0.20f, depth: 0.36f)
            .Tube([
                (Up(0.58f).Ahead(0.12f), radius: 0.055f),
                (Up(0.72f).Ahead(0.19f), 0.042f),
                (Up(0.86f).Ahead(0.11f), 0.042f),
                (Up(0.90f).Ahead(0.18f), 0.06f),
            ], steps: 3)
            .Use("#FF9A4A").Ball(Up(0.89f).Ahead(0.255f), width: 0.05f, height: 0.04f, depth: 0.09f)
            .Use(Night, outline: 0).BothSides(() => s.Ball(Left(0.048f).Up(0.915f).Ahead(0.20f), radius: 0.013f));
        // The side only changes the sign of the offset to the left, so both wings keep the same
        // heights and the same sweep to the back.
        s.ForEachSide(side => s.Use(white).Tube([
            (Left(side * 0.08f).Up(0.60f).Ahead(0.08f), radius: 0.05f),
            (Left(side * 0.17f).Up(0.70f).Back(0.06f), 0.085f),
            (Left(side * 0.13f).Up(0.80f).Back(0.22f), 0.01f),
        ], thickness: 0.5f, up: Left(1)));
        // Lies just above the head, whose top is at 0.96, and turns with the swan because the Cape
        // bone is still chosen.
        s.Use(Gold).Ring(Up(0.985f).Ahead(0.16f), radius: 0.04f, tubeRadius: 0.014f, Up(1).Ahead(0.2f), sides: 8);
        // The first stretch runs along the height of the Tool pivot, 0.22, and so stays in place
        // as the axle, while the arm and its knob circle around it.
        return s.On(Bone.Tool).Use(Gold).Tube([
            (Left(0.42f).Up(0.22f), radius: 0.028f),
            (Left(0.56f).Up(0.22f), 0.028f),
            (Left(0.56f).Up(0.36f), 0.026f),
        ], sides: 6, steps: 1)
            .Use(velvet).Ball(Left(0.60f).Up(0.37f), width: 0.12f, height: 0.09f, depth: 0.09f);
    }
}
