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
        .Use(Gold).Ball(new(0, 0.36f, 0), new(0.19f, 0.08f, 0.16f), box: 0.6f).Ball(new(0, -0.36f, 0), new(0.19f, 0.08f, 0.16f), box: 0.6f)
        .Use(Paint.Fade("#FF8458", "#DC1F48", glow: 0.4f)).Ball(default, new(0.44f, 0.36f, 0.3f), box: 0.1f, steps: 8)
        .Line(0).Use(Candlelight).Plate(Flame, 0.05f, new(0, -0.03f, 0.3f)).Line(1);

    public static Sculpt SquareLantern(float detail)
    {
        var s = new Sculpt(detail)
            .Use(Gold).Ball(new(0, 0.39f, 0), new(0.2f, 0.07f, 0.16f), box: 0.7f).Ball(new(0, -0.39f, 0), new(0.2f, 0.07f, 0.16f), box: 0.7f)
            .Use(Paint.Fade("#A6EE5C", "#1F9A4C", glow: 0.4f)).Ball(default, new(0.37f, 0.36f, 0.26f), box: 0.75f, steps: 8).Line(0).Use(Candlelight);
        for (var leaf = 45; leaf < 360; leaf += 90) s.Ball(Compass.ClockDirection(leaf) * 0.115f + new Vector3(0, 0, 0.26f), new(0.1f, 0.1f, 0.05f));
        return s.Line(1);
    }

    public static Sculpt TiltedLantern(float detail) => new Sculpt(detail)
        .Use(Gold).Ball(new(0, 0.43f, 0), new(0.09f, 0.07f, 0.08f)).Ball(new(0, -0.43f, 0), new(0.09f, 0.07f, 0.08f))
        .Use(Paint.Fade("#DDA0FF", "#7A2BE0", glow: 0.4f)).Ball(default, new(0.32f, 0.32f, 0.26f), new(0, 0, 45), box: 0.75f, steps: 8)
        .Line(0).Use(Candlelight).Tube([.. Enumerable.Range(0, 7).Select(i => Compass.ClockDirection(-20 - i * 140f / 6) * 0.165f + new Vector3(0.05f, 0, 0.27f))],
            [0.01f, 0.048f, 0.072f, 0.08f, 0.072f, 0.048f, 0.01f], 0.5f, Vector3.UnitZ, steps: 2).Line(1);

    public static Sculpt StarLantern(float detail) => new Sculpt(detail)
        .Use(Paint.Fade("#FFE45E", "#FF981A", glow: 0.4f)).Plate(Parts.Star(5, 0.5f, 0.3f), 0.2f, new(0, -0.025f, 0))
        .Line(0).Use(Candlelight).Plate(Parts.Star(5, 0.21f, 0.11f), 0.05f, new(0, -0.02f, 0.18f)).Line(1);

    public static Sculpt Rocket(float detail)
    {
        var s = new Sculpt(detail).Use(Paint.Fade("#FFFFFF", "#A9C4FF"));
        s.ForEachSide(side => s.Plate(Array.ConvertAll(Fin, p => p with { X = p.X * side }), 0.07f, default));
        return s.Use(Paint.Fade("#6CC8FF", "#1F62E8", glow: 0.4f))
            .Lathe([new(0.15f, -0.4f), new(0.27f, -0.16f), new(0.26f, 0.08f), new(0.17f, 0.26f), new(0.01f, 0.3f)], sides: 16)
            .Use(Gold).Lathe([new(0.19f, 0.2f), new(0.13f, 0.36f), new(0.01f, 0.5f)], sides: 14)
            .Line(0).Use(Candlelight).Plate(Parts.Star(6, 0.17f, 0.075f), 0.05f, new(0, -0.08f, 0.26f)).Line(1);
    }
}
