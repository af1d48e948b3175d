using static Content.MonsterParts;

namespace Content;

/// <summary>Sporeling, a toadstool that hops: an angry face below a red cap with white spots.</summary>
public static class SporelingRecipe
{
    /// <summary>The cap sits far back and leans back, so that the face shows from above.</summary>
    private static readonly Vector3 Cap = Up(0.60f).Back(0.08f), CapTilt = Turned(back: 27);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        Face(s.On(Bone.Body, pivot: Up(0.10f)));
        s.BothSides(() => Foot(s.On(Bone.LegL, pivot: Left(0.14f).Up(0.15f))));
        RedCap(s.On(Bone.Head, pivot: Up(0.45f)));
        CapSpots(s, detail);
        return s;
    }

    /// <summary>The stalk is the whole body, with eyes and a small mouth.</summary>
    private static void Face(Sculpt s)
    {
        Oval stalk = new(Up(0.36f).Ahead(0.06f), width: 0.66f, height: 0.62f, depth: 0.60f);
        s.Use(Paint.Fade(top: "#FFE9D0", bottom: "#E5B293")).Ball(stalk, steps: 6)
            .AngryEyes(stalk, eyes: Toward(left: 26, up: 10), radius: 0.085f, brow: "#B32652");
        s.Use(Dark, outline: 0).Spot(stalk, Toward(down: 18), width: 0.20f, height: 0.08f, thickness: 0.04f);
    }

    private static void Foot(Sculpt s) => s.Use("#A8425C").Ball(Left(0.17f).Up(0.075f).Ahead(0.04f), width: 0.24f, height: 0.16f, depth: 0.34f, steps: 4);

    /// <summary>A red dome with a pale underside.</summary>
    private static void RedCap(Sculpt s) => s
        .Use(Paint.Fade(top: "#FF4F6E", bottom: "#B3204F"))
        .Lathe([(radius: 0, height: 0.40f), (0.22f, 0.36f), (0.41f, 0.18f), (0.46f, 0.0f), (0.38f, -0.05f), (0.15f, 0.0f)], Cap, CapTilt, sides: 18)
        .Use("#FFD9CC", outline: 0)
        .Lathe([(radius: 0.44f, height: 0.045f), (0.475f, 0.0f), (0.40f, -0.075f), (0.2f, -0.03f)], Cap, CapTilt, sides: 18);

    /// <summary>Eight pale spots, which are placed on an upright cap and then lean back with it.</summary>
    private static void CapSpots(Sculpt s, float detail)
    {
        Spot(Toward(left: 10, up: 66), radius: 0.10f);
        Spot(Toward(left: 75, up: 38), radius: 0.085f);
        Spot(Toward(right: 65, up: 42), radius: 0.095f);
        Spot(Toward(left: 150, up: 45), radius: 0.10f);
        Spot(Toward(right: 140, up: 35), radius: 0.08f);
        Spot(Toward(left: 5, up: 28), radius: 0.08f);
        Spot(Toward(right: 32, up: 14), radius: 0.05f);
        Spot(Toward(left: 105, up: 14), radius: 0.05f);

        void Spot(Bearing toward, float radius)
        {
            Oval dome = new(default, width: 0.904f, height: 0.784f, depth: 0.904f);
            var spot = new Sculpt(detail)
                .Use("#FFE9D0", outline: 0).Spot(dome, toward, width: 2 * radius, height: 2 * radius, thickness: 0.044f);
            s.AddCopy(spot, Cap, Compass.RotationMatrix(CapTilt), Bone.Head);
        }
    }
}
