using static Content.MonsterParts;

namespace Content;

/// <summary>Poppet, the summoner of the clockwork ruin: a jack-in-the-box, with a jester's head on a spring.</summary>
public static class PoppetRecipe
{
    private static readonly Oval Head = new(Up(0.94f).Ahead(0.02f), width: 0.54f, height: 0.50f, depth: 0.50f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body, pivot: Up(0.02f));
        Box(s);
        Star(s);
        Lid(s.On(MonsterMoves.BoxLid, pivot: Up(0.46f).Back(0.26f))); // MonsterBlows.PopUp closes it before the head jumps out
        Spring(s.On(Bone.Body, p => (p.Y - 0.42f) / 0.30f)); // its lower end follows the box, its upper end the head

        s.On(Bone.Head, pivot: Up(0.62f));
        Collar(s);
        Face(s);
        s.Pivot(MonsterMoves.CapHorns, Head.Up(0.10f));
        CapHalf(s, Paint.Grow(root: "#C92F55", tip: "#FF7A8C"), side: 1);
        CapHalf(s, Paint.Grow(root: "#F2902A", tip: "#FFDF7A"), side: -1);
        return s;
    }

    /// <summary>A red box, dark inside, with a brass foot and brass bars along its upper edges.</summary>
    private static void Box(Sculpt s)
    {
        s.Use(Lacquer).Ball(Up(0.25f), width: 0.60f, height: 0.44f, depth: 0.56f, box: 0.85f);
        s.Use(Brass).Ball(Up(0.05f), width: 0.65f, height: 0.10f, depth: 0.61f, box: 0.8f, steps: 4)
            .Ball(Up(0.45f).Back(0.27f), width: 0.65f, height: 0.076f, depth: 0.08f, box: 0.6f, steps: 4)
            .Ball(Up(0.45f).Ahead(0.27f), width: 0.65f, height: 0.076f, depth: 0.08f, box: 0.6f, steps: 4)
            .BothSides(() => s.Ball(Left(0.29f).Up(0.45f), width: 0.08f, height: 0.076f, depth: 0.60f, box: 0.6f, steps: 4));
        s.Use(Dark, outline: 0).Ball(Up(0.455f), width: 0.50f, height: 0.024f, depth: 0.46f, box: 0.8f, steps: 3);
    }

    /// <summary>A golden star on the front of the box.</summary>
    private static void Star(Sculpt s) => s.Use(Paint.Metal("#FFD86A"), outline: 0)
        .Plate(Parts.Star(points: 5, radius: 0.13f, innerRadius: 0.06f), halfThickness: 0.03f, Up(0.25f).Ahead(0.285f));

    /// <summary>The open lid stands behind the head and leans back. Its upper edge is of brass.</summary>
    private static void Lid(Sculpt s) => s
        .Use(Lacquer).Ball(Up(0.72f).Back(0.36f), width: 0.60f, height: 0.54f, depth: 0.07f, Turned(back: 14), box: 0.7f, steps: 4)
        .Use(Brass).Ball(Up(0.97f).Back(0.425f), width: 0.62f, height: 0.07f, depth: 0.10f, Turned(back: 14), box: 0.6f, steps: 4);

    /// <summary>A wire that winds up around the middle a little more than three times.</summary>
    private static void Spring(Sculpt s)
    {
        s.Use(Paint.Metal("#E8D0E0")).Tube([.. Enumerable.Range(0, 17).Select(i => (PointAt(i), 0.028f))], steps: 1);

        static Vector3 PointAt(int i)
        {
            const float radius = 0.13f;
            var (sin, cos) = MathF.SinCos(i * 1.25f);
            return new(sin * radius, 0.40f + i * 0.021f, cos * radius);
        }
    }

    /// <summary>Eight points of cloth around the neck, in turn orange and pink.</summary>
    private static void Collar(Sculpt s)
    {
        foreach (var point in Compass.Spokes(count: 8, firstYaw: 22.3f))
            s.Use(point.Index % 2 == 0 ? "#F2902A" : "#E0406A").Tube([
                (point.At(radius: 0.06f, height: 0.74f), radius: 0.06f),
                (point.At(radius: 0.24f, height: 0.75f), 0.10f),
                (point.At(radius: 0.38f, height: 0.66f), 0.008f),
            ], thickness: 0.35f, up: Up(1), steps: 2);
    }

    /// <summary>A white face with angry eyes, pink cheeks, a thin red mouth and a round pink nose.</summary>
    private static void Face(Sculpt s)
    {
        const string pink = "#E8366A", red = "#93204C";
        s.Use(Paint.Fade(top: "#FFF6E4", bottom: "#F2BFA4")).Ball(Head, steps: 6)
            .AngryEyes(Head, eyes: Toward(left: 25, up: 6), radius: 0.08f, brow: red);
        s.Use(pink, outline: 0).BothSides(() => s.Spot(Head, Toward(left: 42, down: 14), width: 0.11f, height: 0.10f, thickness: 0.04f));
        s.Use(red, outline: 0).Spot(Head, Toward(down: 28), width: 0.19f, height: 0.056f, thickness: 0.04f);
        s.Use(pink).Spot(Head, Toward(down: 8), width: 0.096f, height: 0.096f, thickness: 0.10f);
    }

    /// <summary>
    /// One half of the jester's cap: a ball around the head, and a horn of cloth that bends down to a brass bell. MonsterBlows.PopUp folds the horns, because
    /// they are wider than the box.
    /// </summary>
    /// <param name="side">1 for the left half, -1 for the right one.</param>
    private static void CapHalf(Sculpt s, Paint cloth, float side) => s
        .On(Bone.Head).Use(cloth).Ball(Head.Left(side * 0.10f).Up(0.10f).Back(0.05f), width: 0.43f, height: 0.44f, depth: 0.53f, Turned(leanLeft: side * 12))
        .On(MonsterMoves.CapHorns).Tube([
            (Head.Left(side * 0.12f).Up(0.22f).Back(0.05f), radius: 0.17f),
            (Head.Left(side * 0.32f).Up(0.38f).Back(0.06f), 0.13f), // highest point
            (Head.Left(side * 0.54f).Up(0.28f).Back(0.04f), 0.08f),
            (Head.Left(side * 0.60f).Up(0.08f), 0.04f),
        ])
        .Use(Brass).Ball(Head.Left(side * 0.61f).Up(0.03f).Ahead(0.01f), radius: 0.075f);
}
