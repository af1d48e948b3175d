using static Content.MonsterParts;

namespace Content;

/// <summary>Whizz, the charger of the clockwork ruin: a spinning top with an angry face and a saw for a brim.</summary>
public static class WhizzRecipe
{
    private static readonly Oval Head = new(Up(0.60f).Ahead(0.02f), width: 0.58f, height: 0.50f, depth: 0.56f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).Pivot(Bone.Body, Up(0.02f)); // the whole toy wobbles on its tip
        s.On(MonsterMoves.Saw, pivot: Up(0.30f)); // MonsterMoves.Spin turns this bone, while the face looks ahead
        Top(s);
        SawTeeth(s);

        s.On(Bone.Head, pivot: Up(0.44f));
        Face(s);
        Bands(s);
        Handle(s);
        return s;
    }

    /// <summary>A red top that stands on an iron tip, with a brass ring where it is widest.</summary>
    private static void Top(Sculpt s) => s
        .Use(Iron).Lathe([(radius: 0, height: 0), (0.05f, 0.03f), (0.09f, 0.12f)], sides: 8)
        .Use(Lacquer).Lathe([(radius: 0.06f, height: 0.10f), (0.20f, 0.18f), (0.36f, 0.30f), (0.40f, 0.37f), (0.26f, 0.43f)], sides: 18)
        .Use(Brass).Lathe([(radius: 0.34f, height: 0.29f), (0.435f, 0.32f), (0.435f, 0.36f), (0.34f, 0.385f)], sides: 18);

    /// <summary>Nine flat blades of steel around the brass ring.</summary>
    private static void SawTeeth(Sculpt s)
    {
        s.Use(Paint.Metal("#FFE9D0"));
        Vector2[] outline = [new(-0.11f, -0.03f), new(-0.06f, 0.10f), new(0.14f, 0.17f), new(0.08f, 0.04f), new(0.12f, -0.03f)];
        foreach (var tooth in Compass.Spokes(count: 9))
            s.Plate(outline, halfThickness: 0.03f, tooth.At(radius: 0.42f, height: 0.34f), Turned(forward: 90, left: tooth.Yaw), isSharp: true);
    }

    /// <summary>A pale face with angry eyes, and a mouth with two teeth.</summary>
    private static void Face(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#FFF6E4", bottom: "#F2BFA0", shine: 0.6f)).Ball(Head, box: 0.1f, steps: 6)
            .AngryEyes(Head, eyes: Toward(left: 25, up: 12), radius: 0.085f, brow: Lacquer);
        s.Use(Dark, outline: 0).Spot(Head, Toward(down: 16), width: 0.24f, height: 0.08f, thickness: 0.06f);
        s.Use("#FFF6E0", outline: 0)
            .BothSides(() => s.Spot(Head, Toward(left: 9, down: 13), width: 0.044f, height: 0.056f, thickness: 0.024f, lift: 0.02f));
    }

    /// <summary>A brass collar below the face, and a red band above it.</summary>
    private static void Bands(Sculpt s) => s
        .Use(Brass).Lathe([(radius: 0.26f, height: -0.03f), (0.31f, -0.02f), (0.30f, 0.03f), (0.25f, 0.03f)], Head.Down(0.18f).Back(0.01f))
        .Use(Lacquer, outline: 0).Ring(Head.Up(0.145f), radius: 0.262f, tubeRadius: 0.028f, sides: 14);

    /// <summary>The red knob with which one spins the top.</summary>
    private static void Handle(Sculpt s) => s.Use(Lacquer)
        .Tube([(Head.Up(0.22f).Back(0.04f), radius: 0.065f), (Head.Up(0.42f).Back(0.07f), 0.045f)])
        .Ball(Head.Up(0.47f).Back(0.08f), width: 0.22f, height: 0.20f, depth: 0.22f);
}
