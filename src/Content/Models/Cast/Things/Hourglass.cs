using static Content.ThingPaints;

namespace Content;

/// <summary>The hourglass, artifact of the past: violet lids with golden rims, and four twisted golden posts around a glass that is half full.</summary>
public static class HourglassRecipe
{
    private static readonly Paint Glass = Paint.Fade(top: "#E4FBFF", bottom: "#A8DDF0", shine: 1), Sand = Paint.Fade(top: "#FFE27A", bottom: "#F0982E");

    private static readonly Vector3 Waist = Up(0.62f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).On(Bone.Body, pivot: Waist);
        Lid(s, up: 1);
        Bulb(s, up: 1, outer: Glass, inner: Sand); // the rest of the sand is at the bottom of the upper bulb
        Lid(s, up: -1);
        Bulb(s, up: -1, outer: Sand, inner: Glass);
        s.Use(Gold).Ring(Waist, radius: 0.055f, tubeRadius: 0.03f, sides: 10);
        Posts(s);
        return s;
    }

    /// <summary>A round lid with a golden rim and a knob.</summary>
    /// <param name="up">1 for the upper half; -1 for the lower one, which is upside down.</param>
    private static void Lid(Sculpt s, float up) => s
        .Use(Paint.Fade(top: "#9A78F0", bottom: "#4A3AA8", shine: 0.6f))
        .Lathe([(radius: 0.05f, height: 0.42f), (0.37f, 0.42f), (0.40f, 0.47f), (0.37f, 0.52f), (0.05f, 0.52f)], Waist, sides: 18, steps: 1,
            size: new(1, up, 1))
        .Use(Gold).Ring(Waist.Up(up * 0.47f), radius: 0.39f, tubeRadius: 0.035f, sides: 18)
        .Ball(Waist.Up(up * 0.56f), width: 0.24f, height: 0.14f, depth: 0.24f);

    /// <summary>Half of the glass. Its outer part, next to the lid, is wide; its inner part becomes narrow towards the waist.</summary>
    private static void Bulb(Sculpt s, float up, Paint outer, Paint inner) => s
        .Use(outer).Lathe([(radius: 0.235f, height: 0.42f), (0.275f, 0.32f), (0.265f, 0.22f)], Waist, size: new(1, up, 1))
        .Use(inner).Lathe([(radius: 0.265f, height: 0.22f), (0.19f, 0.10f), (0.045f, 0)], Waist, size: new(1, up, 1));

    /// <summary>Each post winds around the glass by 90 degrees on its way up, and is a little closer to it in the middle.</summary>
    private static void Posts(Sculpt s)
    {
        s.Use(Gold);
        float[] radii = [0.04f, 0.032f, 0.032f, 0.032f, 0.032f, 0.032f, 0.04f];
        foreach (var post in Compass.Spokes(count: 4, firstYaw: 45))
            s.Tube([.. radii.Select((radius, i) => (PointAt(post.Yaw, i), radius))], sides: 6, steps: 2);

        // The points are numbered from the lower end (0) to the upper one (6).
        static Vector3 PointAt(float firstYaw, int point)
        {
            var fromMiddle = 0.32f - 0.03f * MathF.Sin(point * MathF.PI / 6);
            return Compass.PointAt(firstYaw + point * 15, fromMiddle, height: 0.20f + point * 0.14f);
        }
    }
}
