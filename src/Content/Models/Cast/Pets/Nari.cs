namespace Content;

/// <summary>Nari, a pet of ice: a narwhal calf with a ringed horn, which swims through the air.</summary>
public static class NariRecipe
{
    private static readonly Paint Blue = Paint.Fade(top: "#6FC0FF", bottom: "#3568D0");

    /// <summary>Head and body are one ball.</summary>
    private static readonly Oval Trunk = new(Up(0.50f).Ahead(0.02f), width: 0.64f, height: 0.56f, depth: 0.72f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body, pivot: Up(0.50f));
        Face(s);
        Horn(s);
        SpotsOnBack(s);

        s.BothSides(() => Flipper(s.On(Bone.ArmL, pivot: Left(0.26f).Up(0.40f).Ahead(0.06f))));

        s.On(Bone.Tail, pivot: Up(0.50f).Back(0.30f));
        Tail(s);
        return s;
    }

    /// <summary>The trunk is blue above and white below. The small mouth is where the colours meet.</summary>
    private static void Face(Sculpt s) => s
        .Use(Blue).Ball(Trunk, steps: 6)
        .Use("#FFFFFF").Ball(Trunk.Down(0.07f).Ahead(0.04f), width: 0.57f, height: 0.45f, depth: 0.65f)
        .Smile(Trunk, eyes: Toward(left: 33, up: 6), eyeSize: 0.060f, mouthDown: 6, cheeksDown: 4);

    /// <summary>The horn stands on the forehead and leans ahead. Its three rings become smaller towards its tip.</summary>
    private static void Horn(Sculpt s)
    {
        s.Use(Paint.Grow(root: "#9AD8FF", tip: "#FFFFFF")).Tube([
            (Trunk.Up(0.22f).Ahead(0.18f), radius: 0.075f),
            (Trunk.Up(0.46f).Ahead(0.26f), 0.055f),
            (Trunk.Up(0.74f).Ahead(0.30f), 0.006f),
        ], steps: 2);
        s.Use("#59B8FF");
        for (var i = 0; i < 3; i++)
        {
            var middle = Trunk.Up(0.31f + i * 0.12f).Ahead(0.215f + i * 0.035f);
            s.Ring(middle, radius: 0.062f - i * 0.013f, tubeRadius: 0.014f, direction: Up(1).Ahead(0.3f), sides: 8);
        }
    }

    private static void SpotsOnBack(Sculpt s)
    {
        s.Use("#BDE8FF", outline: 0);
        Spot(Toward(left: 150, up: 50), radius: 0.05f);
        Spot(Toward(right: 160, up: 40), radius: 0.04f);
        Spot(Toward(left: 110, up: 45), radius: 0.035f);
        Spot(Toward(right: 110, up: 52), radius: 0.045f);
        Spot(Toward(left: 180, up: 66), radius: 0.035f);

        void Spot(Bearing toward, float radius) => s.Spot(Trunk, toward, width: 2 * radius, height: 2 * radius, thickness: 0.02f);
    }

    private static void Flipper(Sculpt s) => s.Use(Blue).Tube([
        (Left(0.26f).Up(0.40f).Ahead(0.08f), radius: 0.06f),
        (Left(0.40f).Up(0.32f).Ahead(0.02f), 0.085f),
        (Left(0.50f).Up(0.30f).Back(0.10f), 0.012f),
    ], thickness: 0.4f, up: Up(1));

    /// <summary>The tail rises behind the body and ends in two flat flukes.</summary>
    private static void Tail(Sculpt s) => s.Use(Blue)
        .Tube([(Up(0.50f).Back(0.26f), radius: 0.20f), (Up(0.54f).Back(0.48f), 0.11f), (Up(0.66f).Back(0.62f), 0.055f)])
        .BothSides(() => s.Tube([
            (Up(0.65f).Back(0.60f), radius: 0.05f),
            (Left(0.16f).Up(0.74f).Back(0.68f), 0.095f),
            (Left(0.32f).Up(0.74f).Back(0.84f), 0.010f),
        ], thickness: 0.4f, up: Up(1)));
}
