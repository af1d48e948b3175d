using static Content.ThingPaints;

namespace Content;

/// <summary>
/// Fireworks for New Year's Eve: four paper lanterns and a rocket. Each has a colour, an outline and a bright sign of its own. Their middle is at the origin,
/// and all are one unit large, like the fields of the board.
/// </summary>
public static class FireworkRecipes
{
    private static readonly Paint Candlelight = Paint.Light("#FFF8DC");

    /// <summary>A red lantern with a flame.</summary>
    public static Sculpt RoundLantern(float detail)
    {
        Vector2[] flame = [new(0.03f, 0.23f), new(0.05f, 0.15f), new(0.1f, 0.07f), new(0.135f, -0.02f), new(0.12f, -0.1f), new(0.07f, -0.155f),
            new(0, -0.175f), new(-0.07f, -0.155f), new(-0.12f, -0.1f), new(-0.135f, -0.02f), new(-0.1f, 0.06f), new(-0.06f, 0.02f), new(-0.03f, 0.12f)];
        return new Sculpt(detail)
            .Use(Gold).Ball(Up(0.36f), width: 0.38f, height: 0.16f, depth: 0.32f, box: 0.6f)
            .Ball(Down(0.36f), width: 0.38f, height: 0.16f, depth: 0.32f, box: 0.6f)
            .Use(Paint.Fade(top: "#FF8458", bottom: "#DC1F48", glow: 0.4f)).Ball(default, width: 0.88f, height: 0.72f, depth: 0.6f, box: 0.1f, steps: 8)
            .Use(Candlelight, outline: 0).Plate(flame, halfThickness: 0.05f, position: Down(0.03f).Ahead(0.3f));
    }

    /// <summary>A green lantern with a clover leaf.</summary>
    public static Sculpt SquareLantern(float detail)
    {
        var s = new Sculpt(detail)
            .Use(Gold).Ball(Up(0.39f), width: 0.4f, height: 0.14f, depth: 0.32f, box: 0.7f)
            .Ball(Down(0.39f), width: 0.4f, height: 0.14f, depth: 0.32f, box: 0.7f)
            .Use(Paint.Fade(top: "#A6EE5C", bottom: "#1F9A4C", glow: 0.4f)).Ball(default, width: 0.74f, height: 0.72f, depth: 0.52f, box: 0.75f, steps: 8);

        s.Use(Candlelight, outline: 0);
        foreach (var angle in new[] { 45, 135, 225, 315 })
            s.Ball(Compass.ClockDirection(angle) * 0.115f + Ahead(0.26f), width: 0.2f, height: 0.2f, depth: 0.10f);
        return s;
    }

    /// <summary>A violet lantern that stands on one corner, with a crescent moon.</summary>
    public static Sculpt TiltedLantern(float detail)
    {
        float[] moonRadii = [0.01f, 0.048f, 0.072f, 0.08f, 0.072f, 0.048f, 0.01f];
        return new Sculpt(detail)
            .Use(Gold).Ball(Up(0.43f), width: 0.18f, height: 0.14f, depth: 0.16f)
            .Ball(Down(0.43f), width: 0.18f, height: 0.14f, depth: 0.16f)
            .Use(Paint.Fade(top: "#DDA0FF", bottom: "#7A2BE0", glow: 0.4f))
            .Ball(default, width: 0.64f, height: 0.64f, depth: 0.52f, Turned(leanRight: 45), box: 0.75f, steps: 8)
            .Use(Candlelight, outline: 0).Tube([.. moonRadii.Select((radius, i) => (OnMoon(i), radius))], thickness: 0.5f, up: Ahead(1), steps: 2);

        // The moon is an arc, from its upper end (0) over the right side to its lower end (6).
        static Vector3 OnMoon(int point)
        {
            var direction = Compass.ClockDirection(-20 - point * 140f / 6);
            return direction * 0.165f + Left(0.05f).Ahead(0.27f);
        }
    }

    /// <summary>A yellow lantern with a small star on a large one.</summary>
    public static Sculpt StarLantern(float detail) => new Sculpt(detail)
        .Use(Paint.Fade(top: "#FFE45E", bottom: "#FF981A", glow: 0.4f))
        .Plate(Parts.Star(points: 5, radius: 0.5f, innerRadius: 0.3f), halfThickness: 0.2f, position: Down(0.025f))
        .Use(Candlelight, outline: 0)
        .Plate(Parts.Star(points: 5, radius: 0.21f, innerRadius: 0.11f), halfThickness: 0.05f, position: Down(0.02f).Ahead(0.18f));

    /// <summary>A blue rocket with a golden tip, two white fins, and a star with six points.</summary>
    public static Sculpt Rocket(float detail)
    {
        Vector2[] fin = [new(0.12f, 0.02f), new(0.34f, -0.2f), new(0.36f, -0.42f), new(0.12f, -0.3f)];
        var s = new Sculpt(detail);
        s.Use(Paint.Fade(top: "#FFFFFF", bottom: "#A9C4FF")).BothSides(() => s.Plate(fin, halfThickness: 0.07f, position: default));
        return s.Use(Paint.Fade(top: "#6CC8FF", bottom: "#1F62E8", glow: 0.4f))
            .Lathe([(radius: 0.15f, height: -0.4f), (0.27f, -0.16f), (0.26f, 0.08f), (0.17f, 0.26f), (0.01f, 0.3f)])
            .Use(Gold).Lathe([(radius: 0.19f, height: 0.2f), (0.13f, 0.36f), (0.01f, 0.5f)], sides: 14)
            .Use(Candlelight, outline: 0)
            .Plate(Parts.Star(points: 6, radius: 0.17f, innerRadius: 0.075f), halfThickness: 0.05f, position: Down(0.08f).Ahead(0.26f));
    }
}
