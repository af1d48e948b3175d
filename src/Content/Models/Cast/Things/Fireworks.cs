namespace Content;

/// <summary>Fireworks for New Year's Eve. Each colour has its own outline and sign, and all are one unit large, like the fields of the board.</summary>
public static partial class ThingRecipes
{
    private static readonly Paint Candlelight = Paint.Light("#FFF8DC");

    private static readonly Vector2[]
        Flame = [new(0.03f, 0.23f), new(0.05f, 0.15f), new(0.1f, 0.07f), new(0.135f, -0.02f), new(0.12f, -0.1f), new(0.07f, -0.155f), new(0, -0.175f),
            new(-0.07f, -0.155f), new(-0.12f, -0.1f), new(-0.135f, -0.02f), new(-0.1f, 0.06f), new(-0.06f, 0.02f), new(-0.03f, 0.12f)],
        Fin = [new(0.12f, 0.02f), new(0.34f, -0.2f), new(0.36f, -0.42f), new(0.12f, -0.3f)];

    public static Sculpt RoundLantern(float detail) => new Sculpt(detail)
        .Use(Gold).Ball(Up(0.36f), width: 0.38f, height: 0.16f, depth: 0.32f, box: 0.6f)
        .Ball(Down(0.36f), width: 0.38f, height: 0.16f, depth: 0.32f, box: 0.6f)
        .Use(Paint.Fade(top: "#FF8458", bottom: "#DC1F48", glow: 0.4f)).Ball(default, width: 0.88f, height: 0.72f, depth: 0.6f, box: 0.1f, steps: 8)
        .Use(Candlelight, outline: 0).Plate(Flame, halfThickness: 0.05f, Down(0.03f).Ahead(0.3f));

    public static Sculpt SquareLantern(float detail)
    {
        var s = new Sculpt(detail)
            .Use(Gold).Ball(Up(0.39f), width: 0.4f, height: 0.14f, depth: 0.32f, box: 0.7f)
            .Ball(Down(0.39f), width: 0.4f, height: 0.14f, depth: 0.32f, box: 0.7f)
            .Use(Paint.Fade(top: "#A6EE5C", bottom: "#1F9A4C", glow: 0.4f)).Ball(default, width: 0.74f, height: 0.72f, depth: 0.52f, box: 0.75f, steps: 8)
            .Use(Candlelight, outline: 0);
        for (var leaf = 45; leaf < 360; leaf += 90) s.Ball(Compass.ClockDirection(leaf) * 0.115f + new Vector3(0, 0, 0.26f), width: 0.2f, height: 0.2f,
            depth: 0.10f);
        return s;
    }

    public static Sculpt TiltedLantern(float detail) => new Sculpt(detail)
        .Use(Gold).Ball(Up(0.43f), width: 0.18f, height: 0.14f, depth: 0.16f)
        .Ball(Down(0.43f), width: 0.18f, height: 0.14f, depth: 0.16f)
        .Use(Paint.Fade(top: "#DDA0FF", bottom: "#7A2BE0", glow: 0.4f)).Ball(default, width: 0.64f, height: 0.64f, depth: 0.52f, Turned(leanRight: 45),
            box: 0.75f, steps: 8)
        .Use(Candlelight, outline: 0).Tube([.. Enumerable.Range(0,
            7).Select(i => Compass.ClockDirection(-20 - i * 140f / 6) * 0.165f + new Vector3(0.05f, 0, 0.27f))],
            [0.01f, 0.048f, 0.072f, 0.08f, 0.072f, 0.048f, 0.01f], thickness: 0.5f, up: Ahead(1), steps: 2);

    public static Sculpt StarLantern(float detail) => new Sculpt(detail)
        .Use(Paint.Fade(top: "#FFE45E", bottom: "#FF981A", glow: 0.4f)).Plate(Parts.Star(5, 0.5f, 0.3f), halfThickness: 0.2f, Down(0.025f))
        .Use(Candlelight, outline: 0).Plate(Parts.Star(5, 0.21f, 0.11f), halfThickness: 0.05f, Down(0.02f).Ahead(0.18f));

    public static Sculpt Rocket(float detail)
    {
        var s = new Sculpt(detail).Use(Paint.Fade(top: "#FFFFFF", bottom: "#A9C4FF"));
        s.BothSides(() => s.Plate(Array.ConvertAll(Fin, p => p with { X = p.X }), halfThickness: 0.07f, position: default));
        return s.Use(Paint.Fade(top: "#6CC8FF", bottom: "#1F62E8", glow: 0.4f)).Lathe([(radius: 0.15f, height: -0.4f), (0.27f, -0.16f), (0.26f, 0.08f),
            (0.17f, 0.26f), (0.01f, 0.3f)], sides: 16)
            .Use(Gold).Lathe([(radius: 0.19f, height: 0.2f), (0.13f, 0.36f), (0.01f, 0.5f)], sides: 14)
            .Use(Candlelight, outline: 0).Plate(Parts.Star(6, 0.17f, 0.075f), halfThickness: 0.05f, Down(0.08f).Ahead(0.26f));
    }
}
