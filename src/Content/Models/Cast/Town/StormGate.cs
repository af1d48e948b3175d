using static Content.Masonry;

namespace Content;

/// <summary>The storm gate: a ring of violet stones around a whirl of light. It stands on two round steps, with crystals at their edge.</summary>
public static class StormGateRecipe
{
    private static readonly Paint Stone = Paint.Fade(top: "#A49AD8", bottom: "#6A5CA8");

    /// <summary>The middle of the ring.</summary>
    private static readonly Vector3 Centre = Up(1.72f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        s.Use(Stone) // the steps
            .Lathe([(radius: 0.1f, height: 0), (1.45f, 0), (1.4f, 0.18f), (0.1f, 0.2f)], sides: 22, steps: 1)
            .Lathe([(radius: 0.1f, height: 0.1f), (1.1f, 0.16f), (1.08f, 0.36f), (0.1f, 0.38f)], sides: 22, steps: 1);
        Whirl(s);
        Ring(s);
        Crystals(s);
        return s;
    }

    /// <summary>A violet disc, with five bright arms that wind outwards from a white core.</summary>
    private static void Whirl(Sculpt s)
    {
        s.Use(Paint.Light("#6A35D8", glow: 0.85f), outline: 0).Ball(Centre, width: 2.16f, height: 2.16f, depth: 0.12f, steps: 9);

        string[] colours = ["#E9B8FF", "#8CF0FF", "#FFFFFF", "#C77BFF", "#8CF0FF"];
        float[] radii = [0.07f, 0.10f, 0.115f, 0.11f, 0.09f, 0.06f, 0.01f]; // an arm is thickest in its middle, and ends in a tip
        for (var arm = 0; arm < 5; arm++)
        {
            var path = radii.Select((_, i) => OnArm(arm, i)).ToArray();
            s.Use(Paint.Light(colours[arm], glow: 0.95f), outline: 0).Tube(path, radii, thickness: 0.3f, up: Ahead(1), sides: 6, steps: 3);
        }
        s.Use(Paint.Light("#FFFFFF"), outline: 0).Ball(Centre.Ahead(0.08f), width: 0.40f, height: 0.40f, depth: 0.10f);

        // The arms begin in five directions. With each point, an arm turns by 24 degrees and is further from the centre.
        static Vector3 OnArm(int arm, int point)
        {
            var direction = Compass.ClockDirection(90 - arm * 72 - point * 24);
            var fromCentre = 0.12f + point * 0.145f;
            return Centre + direction * fromCentre + Ahead(0.07f);
        }
    }

    /// <summary>Fourteen stones. The highest and the lowest are golden.</summary>
    private static void Ring(Sculpt s)
    {
        const int stones = 14;
        for (var i = 0; i < stones; i++)
        {
            var rotation = Turned(leanLeft: i * 360f / stones);
            s.Use(i % 7 == 0 ? Gold : Stone).Ball(Centre + Vector3.Transform(Up(1.22f), Compass.RotationMatrix(rotation)),
                width: 0.60f, height: 0.40f, depth: 0.52f, rotation, box: 0.75f);
        }
    }

    /// <summary>Two crystals stand on the right side and three on the left. All of them lean outwards.</summary>
    private static void Crystals(Sculpt s)
    {
        s.Use(Paint.Light("#B98CFF", glow: 0.35f));
        Crystal(Right(1.2f).Ahead(0.55f), height: 0.75f);
        Crystal(Right(0.92f).Ahead(0.85f), height: 0.45f);
        Crystal(Left(1.22f).Ahead(0.5f), height: 0.85f);
        Crystal(Left(0.95f).Ahead(0.85f), height: 0.5f);
        Crystal(Left(1.45f).Ahead(0.2f), height: 0.45f);

        void Crystal(Vector3 position, float height) => s.Gem([(radius: 0, height: -0.1f), (0.17f, 0.08f), (0.15f, height * 0.7f), (0, height)], position,
            Turned(left: 20, leanLeft: position.X * 10));
    }
}
