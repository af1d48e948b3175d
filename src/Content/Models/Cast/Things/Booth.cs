using static Content.FairWheel;

namespace Content;

/// <summary>The booth at the fair: a board behind the wheel, a counter in front of it, and flags above.</summary>
public static class BoothRecipes
{
    /// <summary>Inner and outer radius of the striped rim.</summary>
    private const float RimStart = 2.4f, RimEnd = 2.66f;

    /// <summary>A round board behind the wheel: 16 dark fields with stars, a striped rim with a lamp on each stripe, and two posts.</summary>
    public static Sculpt Board(float detail)
    {
        const int fields = 16;
        var s = new Sculpt(detail, ink: 0.8f);
        Posts(s);
        for (var i = 0; i < fields; i++) Field(s, angle: i * 360f / fields, halfAngle: 180f / fields, isEven: i % 2 == 0);
        for (var i = 0; i < fields; i++) RimStripe(s, angle: i * 360f / fields, halfAngle: 180f / fields, isEven: i % 2 == 0);
        return s;
    }

    private static void Posts(Sculpt s) => s.Use(Paint.Fade(top: "#C98A54", bottom: "#6A3E3A"))
        .BothSides(() => s.Tube([(Left(2.4f).Down(0.6f).Back(0.3f), radius: 0.13f), (Left(2.46f).Down(5.8f).Back(0.3f), 0.15f)], sides: 10));

    /// <summary>A slice of the board, from its middle to the rim, with a star that is a little brighter.</summary>
    private static void Field(Sculpt s, float angle, float halfAngle, bool isEven)
    {
        Paint plum = Paint.Fade(top: "#4A3A9E", bottom: "#2E2670"), dusk = Paint.Fade(top: "#5A49B4", bottom: "#383084");
        s.Use(isEven ? plum : dusk, outline: 0).Layer(innerRadius: 0.02f, outerRadius: RimStart, backZ: -0.1f, frontZ: 0, angle, halfAngle);
        s.Use(isEven ? dusk : "#7A68D8", outline: 0).Plate(Parts.Star(points: 5, radius: 0.12f, innerRadius: 0.055f), halfThickness: 0.01f,
            position: WheelPoint(angle, radius: 2.1f, z: 0), rotation: Turned(leanLeft: angle));
    }

    private static void RimStripe(Sculpt s, float angle, float halfAngle, bool isEven)
    {
        s.Use(isEven ? Scarlet : Ivory).Layer(innerRadius: RimStart, outerRadius: RimEnd, backZ: -0.12f, frontZ: 0.1f, angle, halfAngle);
        s.Use(Paint.Light("#FFC23A", glow: 0.8f)).Ball(WheelPoint(angle, radius: (RimStart + RimEnd) / 2, z: 0.12f), radius: 0.075f); // lamp
    }

    /// <summary>The counter in front, wide enough for every screen: a wooden top, and a blue cloth with a red and white valance.</summary>
    public static Sculpt Counter(float detail)
    {
        const float halfWidth = 6, scallopRadius = 0.2f;
        var s = new Sculpt(detail);
        s.Use(Paint.Fade(top: "#4E3CA8", bottom: "#241E5C")).Ball(Down(1.1f), width: 2 * halfWidth, height: 2, depth: 0.6f, box: 1, steps: 6);

        // The valance is a row of half discs.
        Vector2[] halfDisc = [.. Enumerable.Range(0, 9).Select(i => Compass.ClockDirection(90 + i * 22.5f) * scallopRadius).Select(p => new Vector2(p.X, p.Y))];
        var isRed = true;
        for (var x = -halfWidth + scallopRadius; x < halfWidth; x += 2 * scallopRadius)
        {
            s.Use(isRed ? Scarlet : Ivory).Plate(halfDisc, halfThickness: 0.05f, position: Left(x).Down(0.1f).Ahead(0.34f));
            isRed = !isRed;
        }
        return s.Use(Paint.Fade(top: "#F4BE7A", bottom: "#B8733F")).Ball(Ahead(0.05f), width: 2 * halfWidth, height: 0.22f, depth: 1.0f, box: 1, steps: 6);
    }

    /// <summary>A cord that sags between its ends, with little flags in five colours.</summary>
    public static Sculpt Bunting(float detail)
    {
        const float halfWidth = 4.2f, sag = 0.75f, distance = 0.56f;
        string[] colours = ["#FF5D5D", "#FFC23E", "#4FC3F0", "#8DDC4A", "#B46AF0"];
        var s = new Sculpt(detail);
        s.Use("#FFF3DA", outline: 0.6f).Tube(path: [CordAt(-halfWidth), CordAt(-halfWidth / 2), CordAt(0), CordAt(halfWidth / 2), CordAt(halfWidth)],
            radii: [.. Enumerable.Repeat(0.025f, 5)], sides: 6, steps: 6);
        var flag = 0;
        for (var x = -halfWidth + distance / 2; x < halfWidth; x += distance)
        {
            var slope = MathF.Atan(2 * sag * x / (halfWidth * halfWidth)) * (180 / MathF.PI);
            s.Use(colours[flag++ % colours.Length])
                .Plate([new(-0.21f, 0), new(0.21f, 0), new(0, -0.46f)], halfThickness: 0.04f, position: CordAt(x), rotation: Turned(leanRight: slope));
        }
        return s;

        static Vector3 CordAt(float x) => new(x, sag * (x * x / (halfWidth * halfWidth) - 1), 0);
    }
}
