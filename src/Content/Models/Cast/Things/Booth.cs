namespace Content;

/// <summary>The booth at the fair in which the wheel hangs that players throw blades at.</summary>
public static partial class ThingRecipes
{
    private const int Lamps = 16;

    private static readonly Paint Plum = Paint.Fade(top: "#4A3A9E", bottom: "#2E2670"), Dusk = Paint.Fade(top: "#5A49B4", bottom: "#383084");

    /// <summary>A round board behind the wheel, a striped rim with a lamp on each stripe, and two posts.</summary>
    public static Sculpt Board(float detail)
    {
        const float innerRadius = 2.4f, outerRadius = 2.66f, halfAngle = 180f / Lamps;
        var s = new Sculpt(detail, ink: 0.8f).Use(Paint.Fade(top: "#C98A54", bottom: "#6A3E3A"));
        s.BothSides(() => s.Tube([(Left(2.4f).Down(0.6f).Back(0.3f), radius: 0.13f), (Left(2.46f).Down(5.8f).Back(0.3f), 0.15f)], sides: 10));
        for (var i = 0; i < Lamps; i++)
        {
            s.Use(i % 2 == 0 ? Plum : Dusk, outline: 0).Layer(0.02f, innerRadius, -0.1f, 0, i * 2 * halfAngle, halfAngle);
            s.Use(i % 2 == 0 ? Dusk : "#7A68D8", outline: 0).Plate(Parts.Star(5, 0.12f, 0.055f), halfThickness: 0.01f,
                position: WheelPoint(i * 2 * halfAngle, 2.1f, 0), Turned(leanLeft: i * 2 * halfAngle));
        }
        for (var i = 0; i < Lamps; i++)
        {
            s.Use(i % 2 == 0 ? Scarlet : Ivory).Layer(innerRadius, outerRadius, -0.12f, 0.1f, i * 2 * halfAngle, halfAngle);
            s.Use(Paint.Light("#FFC23A", glow: 0.8f)).Ball(WheelPoint(i * 2 * halfAngle, (innerRadius + outerRadius) / 2, 0.12f), radius: 0.075f);
        }
        return s;
    }

    /// <summary>The prize for bursting a large wheel: a golden cup with a star.</summary>
    public static Sculpt Cup(float detail)
    {
        var s = new Sculpt(detail)
            .Use(Scarlet).Lathe([(radius: 0, height: -0.7f), (0.56f, -0.7f), (0.6f, -0.74f), (0.66f, -1.02f), (0.62f, -1.06f), (0, -1.06f)], sides: 24,
                steps: 1);
        s.Use(Gold).BothSides(() => s.Tube([
            (Left(0.7f).Up(0.68f), radius: 0.07f),
            (Left(1.16f).Up(0.72f), 0.09f),
            (Left(1.08f).Up(0.2f), 0.09f),
            (Left(0.5f).Down(0.06f), 0.06f),
        ]));
        return s.Lathe([(radius: 0, height: 0.5f), (0.72f, 0.84f), (0.86f, 0.9f), (0.8f, 0.78f), (0.72f, 0.3f), (0.46f, -0.12f), (0.14f, -0.32f),
            (0.14f, -0.48f), (0.46f, -0.7f), (0, -0.72f)], sides: 28)
            .Use(Scarlet).Plate(Parts.Star(5, 0.36f, 0.17f), halfThickness: 0.1f, Up(0.36f).Ahead(0.7f), Turned(forward: 8));
    }

    /// <summary>The counter in front, wide enough for every screen: a wooden top, and a cloth with a valance.</summary>
    public static Sculpt Counter(float detail)
    {
        const float halfWidth = 6, scallopRadius = 0.2f;
        Vector2[] outline = [.. Enumerable.Range(0, 9).Select(i => Compass.ClockDirection(90 + i * 22.5f) * scallopRadius).Select(p => new Vector2(p.X, p.Y))];
        var s = new Sculpt(detail)
            .Use(Paint.Fade(top: "#4E3CA8", bottom: "#241E5C")).Ball(Down(1.1f), width: 2 * halfWidth, height: 2, depth: 0.6f, box: 1, steps: 6);
        for (var x = -halfWidth + scallopRadius; x < halfWidth; x += 2 * scallopRadius)
        {
            var isRed = (int)MathF.Round((x + halfWidth) / scallopRadius) % 4 == 1;
            s.Use(isRed ? Scarlet : Ivory).Plate(outline, halfThickness: 0.05f, Left(x).Down(0.1f).Ahead(0.34f));
        }
        return s.Use(Paint.Fade(top: "#F4BE7A", bottom: "#B8733F")).Ball(Ahead(0.05f), width: 2 * halfWidth, height: 0.22f, depth: 1.0f, box: 1, steps: 6);
    }

    /// <summary>A cord from left to right with little flags.</summary>
    public static Sculpt Bunting(float detail)
    {
        const float halfWidth = 4.2f, sag = 0.75f, step = 0.56f;
        static Vector3 At(float x) => new(x, sag * (x * x / (halfWidth * halfWidth) - 1), 0);
        string[] colours = ["#FF5D5D", "#FFC23E", "#4FC3F0", "#8DDC4A", "#B46AF0"];
        var s = new Sculpt(detail).Use("#FFF3DA", outline: 0.6f);
        s.Tube([At(-halfWidth), At(-halfWidth / 2), At(0), At(halfWidth / 2), At(halfWidth)], [.. Enumerable.Repeat(0.025f, 5)], sides: 6, steps: 6);
        for (var (x, i) = (-halfWidth + step / 2, 0); x < halfWidth; x += step, i++)
        {
            var angle = MathF.Atan(2 * sag * x / (halfWidth * halfWidth)) * (180 / MathF.PI);
            s.Use(colours[i % colours.Length]).Plate([new(-0.21f, 0), new(0.21f, 0), new(0, -0.46f)], halfThickness: 0.04f, position: At(x),
                Turned(leanRight: angle));
        }
        return s;
    }
}
