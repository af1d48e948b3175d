namespace Content;

/// <summary>Huffle, the archer of the ice cave: a thick parka, a dark face in a rim of fur, and a long blowpipe like a horn.</summary>
public static class HuffleRecipe
{
    private static readonly Paint Fabric = Paint.Fade(top: "#FFA544", bottom: "#C9482F"), Fur = Paint.Fade(top: "#FFF3DE", bottom: "#EDB89C");

    private static readonly Oval Head = new(Up(0.66f).Ahead(0.04f), width: 0.60f, height: 0.54f, depth: 0.54f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).Boots("#5A2440", size: 1.1f);
        Parka(s.On(Bone.Body, pivot: Up(0.14f)));

        s.On(Bone.Head, pivot: Up(0.40f));
        Hood(s);
        Face(s);
        FurRim(s);
        Bobble(s.On(Bone.Hair, pivot: Up(0.94f).Back(0.16f)));

        s.On(Bone.Head); // so that blowpipe and hands move with the mouth
        Blowpipe(s);
        Arms(s);
        return s;
    }

    /// <summary>A thick coat with a hem of fur.</summary>
    private static void Parka(Sculpt s) => s
        .Use(Fabric).Ball(Up(0.31f).Back(0.02f), width: 0.56f, height: 0.48f, depth: 0.50f, box: 0.1f, taper: -0.12f)
        .Use(Fur).Lathe([(radius: 0.24f, height: 0.11f), (0.31f, 0.13f), (0.30f, 0.21f), (0.24f, 0.21f)], Back(0.02f), sides: 14);

    private static void Hood(Sculpt s) => s.Use(Fabric).Ball(Head.Up(0.03f).Back(0.12f), width: 0.72f, height: 0.66f, depth: 0.60f, steps: 6);

    private static void Face(Sculpt s)
    {
        s.Use("#7A2A55").Ball(Head).AngryEyes(Head, eyes: Toward(left: 26, up: 10), radius: 0.085f, brow: "#3A1530");
    }

    /// <summary>Fur around the face, thickest above it. The rim leans back, so that the eyes show from above.</summary>
    private static void FurRim(Sculpt s)
    {
        // Radii of the fur every 45 degrees, from the chin around the face and back to the chin.
        float[] radii = [0.075f, 0.085f, 0.095f, 0.10f, 0.105f, 0.10f, 0.095f, 0.085f, 0.075f];
        s.Use(Fur).Tube([.. radii.Select((radius, i) => (PointAt(Compass.ClockDirection(i * 45 - 180)), radius))], steps: 2);

        static Vector3 PointAt(Vector3 direction) => Head + new Vector3(direction.X * 0.30f, direction.Y * 0.27f + 0.01f, 0.15f - direction.Y * 0.07f);
    }

    /// <summary>A ball of fur at the top of the hood.</summary>
    private static void Bobble(Sculpt s) => s.Use(Fur).Ball(Up(1.00f).Back(0.20f), radius: 0.115f);

    /// <summary>A wooden tube from the mouth far ahead, with a golden ring, a golden funnel at its end and a pink glow in the funnel.</summary>
    private static void Blowpipe(Sculpt s) => s
        .Use(Paint.Fade(top: "#B5623F", bottom: "#6E2F3A")).Tube([
            (Up(0.53f).Ahead(0.27f), radius: 0.042f),
            (Up(0.52f).Ahead(0.70f), 0.052f),
            (Up(0.56f).Ahead(1.08f), 0.10f),
        ], steps: 2)
        .Use(Paint.Metal("#FFC64B"))
        .Tube([(Up(0.52f).Ahead(0.50f), radius: 0.065f), (Up(0.52f).Ahead(0.56f), 0.065f)])
        .Tube([(Up(0.555f).Ahead(1.05f), radius: 0.12f), (Up(0.57f).Ahead(1.14f), 0.16f)])
        .Use(Paint.Light("#FF3D7F"), outline: 0).Ball(Up(0.58f).Ahead(1.25f), width: 0.19f, height: 0.19f, depth: 0.12f);

    /// <summary>Both hands hold the blowpipe, the left one further ahead.</summary>
    private static void Arms(Sculpt s)
    {
        Vector3 wrists = Up(0.48f).Ahead(0.42f), mittens = Up(0.50f).Ahead(0.44f); // the points between them
        Arm(Left(0.22f).Up(0.40f).Ahead(0.04f), Left(0.27f).Up(0.42f).Ahead(0.24f), wrists.Left(0.10f).Ahead(0.09f), mittens.Left(0.06f).Ahead(0.10f));
        Arm(Right(0.22f).Up(0.40f).Ahead(0.04f), Right(0.27f).Up(0.42f).Ahead(0.24f), wrists.Right(0.10f).Back(0.09f), mittens.Right(0.06f).Back(0.10f));

        void Arm(Vector3 shoulder, Vector3 elbow, Vector3 wrist, Vector3 mitten) => s
            .Use(Fabric).Tube([(shoulder, radius: 0.085f), (elbow, 0.08f), (wrist, 0.08f)])
            .Use(Fur).Ball(mitten, width: 0.17f, height: 0.16f, depth: 0.16f);
    }
}
