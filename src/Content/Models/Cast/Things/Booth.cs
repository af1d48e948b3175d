namespace Content;

/// <summary>The booth at the fair in which the wheel hangs that players throw blades at.</summary>
public static partial class ThingRecipes
{
    private const int Lamps = 16;

    private static readonly Paint Plum = Paint.Fade("#4A3A9E", "#2E2670"), Dusk = Paint.Fade("#5A49B4", "#383084");

    /// <summary>A round board behind the wheel, a striped rim with a lamp on each stripe, and two posts.</summary>
    public static Sculpt Board(float detail)
    {
        const float innerRadius = 2.4f, outerRadius = 2.66f, halfAngle = 180f / Lamps;
        var s = new Sculpt(detail).Line(0.8f).Use(Paint.Fade("#C98A54", "#6A3E3A"));
        s.ForEachSide(side => s.Tube([new(side * 2.4f, -0.6f, -0.3f), new(side * 2.46f, -5.8f, -0.3f)], [0.13f, 0.15f], sides: 10)).Line(0);
        for (var i = 0; i < Lamps; i++)
        {
            s.Use(i % 2 == 0 ? Plum : Dusk).Layer(0.02f, innerRadius, -0.1f, 0, i * 2 * halfAngle, halfAngle);
            s.Use(i % 2 == 0 ? Dusk : "#7A68D8").Plate(Parts.Star(5, 0.12f, 0.055f), 0.01f, WheelPoint(i * 2 * halfAngle, 2.1f, 0), new(0, 0, -i * 2 * halfAngle));
        }
        s.Line(0.8f);
        for (var i = 0; i < Lamps; i++)
        {
            s.Use(i % 2 == 0 ? Scarlet : Ivory).Layer(innerRadius, outerRadius, -0.12f, 0.1f, i * 2 * halfAngle, halfAngle);
            s.Use(Paint.Light("#FFC23A", 0.8f)).Ball(WheelPoint(i * 2 * halfAngle, (innerRadius + outerRadius) / 2, 0.12f), new(0.075f));
        }
        return s.Line(1);
    }

    /// <summary>The prize for bursting a large wheel: a golden cup with a star.</summary>
    public static Sculpt Cup(float detail)
    {
        var s = new Sculpt(detail).Use(Scarlet)
            .Lathe([new(0, -0.7f), new(0.56f, -0.7f), new(0.6f, -0.74f), new(0.66f, -1.02f), new(0.62f, -1.06f), new(0, -1.06f)], sides: 24, steps: 1);
        s.Use(Gold).ForEachSide(side => s.Tube([new(side * 0.7f, 0.68f, 0), new(side * 1.16f, 0.72f, 0), new(side * 1.08f, 0.2f, 0), new(side * 0.5f, -0.06f, 0)],
            [0.07f, 0.09f, 0.09f, 0.06f]));
        return s.Lathe([new(0, 0.5f), new(0.72f, 0.84f), new(0.86f, 0.9f), new(0.8f, 0.78f), new(0.72f, 0.3f), new(0.46f, -0.12f), new(0.14f, -0.32f),
                new(0.14f, -0.48f), new(0.46f, -0.7f), new(0, -0.72f)], sides: 28)
            .Use(Scarlet).Plate(Parts.Star(5, 0.36f, 0.17f), 0.1f, new(0, 0.36f, 0.7f), new(8, 0, 0));
    }

    /// <summary>The counter in front, wide enough for every screen: a wooden top, and a cloth with a valance.</summary>
    public static Sculpt Counter(float detail)
    {
        const float halfWidth = 6, scallopRadius = 0.2f;
        Vector2[] outline = [.. Enumerable.Range(0, 9).Select(i => Compass.ClockDirection(90 + i * 22.5f) * scallopRadius).Select(p => new Vector2(p.X, p.Y))];
        var s = new Sculpt(detail).Use(Paint.Fade("#4E3CA8", "#241E5C")).Ball(new(0, -1.1f, 0), new(halfWidth, 1, 0.3f), box: 1, steps: 6);
        for (var x = -halfWidth + scallopRadius; x < halfWidth; x += 2 * scallopRadius)
        {
            var isRed = (int)MathF.Round((x + halfWidth) / scallopRadius) % 4 == 1;
            s.Use(isRed ? Scarlet : Ivory).Plate(outline, 0.05f, new(x, -0.1f, 0.34f));
        }
        return s.Use(Paint.Fade("#F4BE7A", "#B8733F")).Ball(new(0, 0, 0.05f), new(halfWidth, 0.11f, 0.5f), box: 1, steps: 6);
    }

    /// <summary>A cord from left to right with little flags.</summary>
    public static Sculpt Bunting(float detail)
    {
        const float halfWidth = 4.2f, sag = 0.75f, step = 0.56f;
        static Vector3 At(float x) => new(x, sag * (x * x / (halfWidth * halfWidth) - 1), 0);
        string[] colours = ["#FF5D5D", "#FFC23E", "#4FC3F0", "#8DDC4A", "#B46AF0"];
        var s = new Sculpt(detail).Line(0.6f).Use("#FFF3DA");
        s.Tube([At(-halfWidth), At(-halfWidth / 2), At(0), At(halfWidth / 2), At(halfWidth)], [.. Enumerable.Repeat(0.025f, 5)], sides: 6, steps: 6).Line(1);
        for (var (x, i) = (-halfWidth + step / 2, 0); x < halfWidth; x += step, i++)
        {
            var angle = MathF.Atan(2 * sag * x / (halfWidth * halfWidth)) * (180 / MathF.PI);
            s.Use(colours[i % colours.Length]).Plate([new(-0.21f, 0), new(0.21f, 0), new(0, -0.46f)], 0.04f, At(x), new(0, 0, angle));
        }
        return s;
    }
}
