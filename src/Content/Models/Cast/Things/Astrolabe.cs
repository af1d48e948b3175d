using static Content.ThingPaints;

namespace Content;

/// <summary>The astrolabe, artifact of the present: a blue dial with stars. A golden net and a copper hand turn before it at different speeds.</summary>
public static class AstrolabeRecipe
{
    /// <summary>The middle of the dial, which faces ahead. All parts turn about it.</summary>
    private static readonly Vector3 Middle = Up(0.60f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body, pivot: Middle);
        Dial(s);
        HourMarks(s);
        Stars(s);

        s.On(ThingMoves.Net, pivot: Middle);
        Net(s);

        s.On(ThingMoves.Hand, pivot: Middle);
        Hand(s);
        return s;
    }

    /// <summary>A blue disc in a golden frame, with a small ring on top to hang it up.</summary>
    private static void Dial(Sculpt s) => s
        .Use(Paint.Fade(top: "#4A7AE0", bottom: "#26348A", shine: 0.5f)).Disc(Middle, radius: 0.47f, halfThickness: 0.05f, direction: Ahead(1), sides: 26)
        .Use(Gold).Ring(Middle, radius: 0.47f, tubeRadius: 0.065f, direction: Ahead(1), sides: 28)
        .Tube([(Right(0.13f).Up(1.10f), radius: 0.05f), (Up(1.24f), 0.06f), (Left(0.13f).Up(1.10f), 0.05f)], steps: 3)
        .Ring(Up(1.34f), radius: 0.085f, tubeRadius: 0.026f, direction: Ahead(1), sides: 12);

    /// <summary>Twelve dots on the frame. Every third is larger.</summary>
    private static void HourMarks(Sculpt s)
    {
        s.Use(PaleGold, outline: 0);
        for (var i = 0; i < 12; i++)
            s.Ball(Middle + Compass.ClockDirection(i * 30) * 0.47f + Ahead(0.062f), radius: i % 3 == 0 ? 0.030f : 0.018f, steps: 3);
    }

    private static void Stars(Sculpt s)
    {
        s.Use("#FFFFFF", outline: 0);
        Star(Middle.Left(0.20f).Up(0.24f), radius: 0.028f);
        Star(Middle.Right(0.26f).Up(0.10f), radius: 0.022f);
        Star(Middle.Left(0.10f).Down(0.28f), radius: 0.026f);
        Star(Middle.Right(0.14f).Down(0.20f), radius: 0.018f);
        Star(Middle.Left(0.30f).Down(0.06f), radius: 0.018f);
        Star(Middle.Right(0.08f).Up(0.32f), radius: 0.02f);

        void Star(Vector3 position, float radius) => s.Ball(position.Ahead(0.055f), width: 2 * radius, height: 2 * radius, depth: 0.02f, steps: 3);
    }

    /// <summary>A large ring that is not in the middle, a small one that is, and five bent pointers with a star at their end.</summary>
    private static void Net(Sculpt s)
    {
        var middle = Middle.Ahead(0.08f);
        s.Use(Gold).Ring(middle.Left(0.07f).Up(0.05f), radius: 0.25f, tubeRadius: 0.028f, direction: Ahead(1), sides: 22)
            .Ring(middle, radius: 0.10f, tubeRadius: 0.028f, direction: Ahead(1), sides: 14);
        for (var i = 0; i < 5; i++)
        {
            var angle = i * 72 + 17;
            Vector3 direction = Compass.ClockDirection(angle), side = Compass.ClockDirection(angle + 90);
            s.Use(Gold).Tube([
                (middle + direction * 0.10f, radius: 0.02f),
                (middle + direction * 0.27f + side * 0.06f, 0.02f),
                (middle + direction * 0.37f, 0.015f),
            ], sides: 5, steps: 2);
            s.Use(Paint.Light("#FFF3B0", glow: 0.6f))
                .Plate(Parts.Star(points: 4, radius: 0.07f, innerRadius: 0.026f), halfThickness: 0.025f, position: middle + direction * 0.38f);
        }
    }

    /// <summary>The hand is pointed at both ends, with a golden button in the middle.</summary>
    private static void Hand(Sculpt s)
    {
        Vector2[] outline = [new(0, 0.44f), new(0.05f, 0.12f), new(0.065f, 0), new(0.05f, -0.12f), new(0, -0.44f), new(-0.05f, -0.12f), new(-0.065f, 0),
            new(-0.05f, 0.12f)];
        s.Use(Paint.Metal("#FF9A62"))
            .Plate(outline, halfThickness: 0.03f, position: Middle.Ahead(0.14f), ridgeStart: new(0, -0.3f), ridgeEnd: new(0, 0.3f));
        s.Use(PaleGold).Ball(Middle.Ahead(0.17f), width: 0.14f, height: 0.14f, depth: 0.10f);
    }
}
