namespace Content;

/// <summary>The frog, a pet of poison: wide and green with violet spots and feet. Its eyes are on top, so that they show from above.</summary>
public static class FrogRecipe
{
    private const string Violet = "#8E4FD0";

    private static readonly Paint Green = Paint.Fade(top: "#B6F04E", bottom: "#5FB030");

    /// <summary>Head and body are one ball.</summary>
    private static readonly Oval Trunk = new(Up(0.28f), width: 0.62f, height: 0.46f, depth: 0.58f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).PetPivots(hipHeight: 0.20f, hipWidth: 0.12f);

        s.On(Bone.Body).Use(Green).Ball(Trunk, steps: 6);
        s.Use("#F4FBC9").Ball(Up(0.22f).Ahead(0.06f), width: 0.53f, height: 0.34f, depth: 0.52f); // belly
        SpotsOnBack(s);

        s.On(Bone.Head).BothSides(() => Eye(s));
        Mouth(s);

        return s.BothSides(() => Feet(s));
    }

    private static void SpotsOnBack(Sculpt s)
    {
        s.Use(Violet, outline: 0);
        Spot(Toward(left: 180, up: 40), radius: 0.075f);
        Spot(Toward(left: 120, up: 35), radius: 0.055f);
        Spot(Toward(right: 125, up: 30), radius: 0.065f);
        Spot(Toward(left: 150, up: 8), radius: 0.05f);
        Spot(Toward(right: 160, up: 5), radius: 0.055f);
        Spot(Toward(left: 60, up: 62), radius: 0.04f);

        void Spot(Bearing toward, float radius) => s.Spot(Trunk, toward, width: 2 * radius, height: 2 * radius, thickness: 0.03f);
    }

    /// <summary>A green ball that stands out of the head, with a white eye on its front.</summary>
    private static void Eye(Sculpt s)
    {
        Oval eye = new(Left(0.17f).Up(0.50f).Ahead(0.09f), width: 0.23f, height: 0.22f, depth: 0.22f);
        s.Use(Green).Ball(eye, steps: 5);
        s.Use("#FFFFFF", outline: 0).Spot(eye, Toward(left: 8, down: 4), width: 0.156f, height: 0.156f, thickness: 0.06f);
        s.Use(PetParts.Night, outline: 0).Spot(eye, Toward(left: 4, down: 3), width: 0.094f, height: 0.116f, thickness: 0.04f, lift: 0.022f);
    }

    /// <summary>A wide, straight mouth between two cheeks.</summary>
    private static void Mouth(Sculpt s)
    {
        s.Use("#3F6F2A", outline: 0).Spot(Trunk, Toward(up: 2), width: 0.26f, height: 0.028f, thickness: 0.04f);
        s.Use(PetParts.Blush, outline: 0)
            .BothSides(() => s.Spot(Trunk, Toward(left: 40, up: 4), width: 0.08f, height: 0.05f, thickness: 0.024f));
    }

    /// <summary>A thick thigh with a large foot at the side of the body, and a small foot in front.</summary>
    private static void Feet(Sculpt s)
    {
        s.On(Bone.LegL).Use(Green).Ball(Left(0.27f).Up(0.16f).Back(0.12f), width: 0.22f, height: 0.26f, depth: 0.32f);
        s.Use(Violet).Ball(Left(0.33f).Up(0.035f), width: 0.18f, height: 0.07f, depth: 0.24f);
        s.On(Bone.ArmL).Use(Violet).Ball(Left(0.15f).Up(0.04f).Ahead(0.24f), width: 0.14f, height: 0.08f, depth: 0.16f);
    }
}
