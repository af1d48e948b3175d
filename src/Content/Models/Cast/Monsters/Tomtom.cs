namespace Content;

/// <summary>Tomtom, the summoner of the ice cave: a shaggy pink drummer under antlers that are wider than itself.</summary>
public static class TomtomRecipe
{
    private static readonly Paint Fur = Paint.Grow(root: "#C2488E", tip: "#FF9ACB"), Skin = Paint.Fade(top: "#FFD9B0", bottom: "#E89A8A");

    /// <summary>Face, fringe and antlers move with the head.</summary>
    private static readonly Oval Head = new(Up(0.84f).Ahead(0.06f), width: 0.56f, height: 0.48f, depth: 0.50f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).Boots(Skin, legOffset: 0.14f, size: 1.2f); // bare feet
        ShaggyBody(s.On(Bone.Body, pivot: Up(0.12f)));

        s.On(Bone.Head, pivot: Up(0.62f));
        Face(s);
        s.BothSides(() => Fang(s));
        Fringe(s);

        // Antlers and arms are described for the left side.
        s.BothSides(() =>
        {
            Antler(s.On(Bone.Head));
            Arm(s.On(Bone.ArmL, pivot: Left(0.26f).Up(0.56f).Ahead(0.04f)));
            Drumstick(s);
        });
        Drum(s.On(Bone.Body));
        return s;
    }

    /// <summary>A body like a pear, with long locks of fur on its back and sides.</summary>
    private static void ShaggyBody(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#F06AAE", bottom: "#9A2E74")).Ball(Up(0.42f).Back(0.03f), width: 0.62f, height: 0.68f, depth: 0.54f, taper: -0.14f);

        // The lower row, from the left (90) over the back (180) to the right (270).
        s.Use(Fur);
        Lock(yaw: 95, height: 0.40f);
        Lock(yaw: 135, height: 0.44f);
        Lock(yaw: 180, height: 0.40f);
        Lock(yaw: 225, height: 0.44f);
        Lock(yaw: 265, height: 0.40f);

        // The upper row, which covers the gaps.
        Lock(yaw: 115, height: 0.66f);
        Lock(yaw: 160, height: 0.68f);
        Lock(yaw: 205, height: 0.68f);
        Lock(yaw: 250, height: 0.66f);

        void Lock(float yaw, float height)
        {
            s.Tube([
                (Compass.PointAt(yaw, radius: 0.19f, height + 0.05f), radius: 0.10f),
                (Compass.PointAt(yaw, radius: 0.335f, height - 0.08f), 0.13f),
                (Compass.PointAt(yaw, radius: 0.40f, height - 0.30f), 0.008f),
            ], thickness: 0.5f, up: Compass.Direction(yaw), steps: 2);
        }
    }

    /// <summary>A pale face in front of a ball of fur.</summary>
    private static void Face(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#F47AB8", bottom: "#A83A80")).Ball(Head.Up(0.04f).Back(0.06f), width: 0.65f, height: 0.58f, depth: 0.56f, steps: 6);
        s.Use(Skin).Ball(Head).AngryEyes(Head, eyes: Toward(left: 25, up: 4), radius: 0.08f, brow: "#6E1F48");
    }

    /// <summary>A white tooth that points up from the lower jaw.</summary>
    private static void Fang(Sculpt s) => s.Use("#FFFFFF", outline: 0)
        .Tube([(Head.Left(0.075f).Down(0.15f).Ahead(0.205f), radius: 0.028f), (Head.Left(0.08f).Down(0.07f).Ahead(0.25f), 0.005f)]);

    /// <summary>Two locks over the forehead, the right one longer.</summary>
    private static void Fringe(Sculpt s) => s.Use(Fur)
        .Tube([
            (Head.Up(0.26f).Back(0.02f), radius: 0.10f),
            (Head.Right(0.05f).Up(0.26f).Ahead(0.20f), 0.10f),
            (Head.Right(0.10f).Up(0.12f).Ahead(0.30f), 0.008f),
        ], thickness: 0.6f, steps: 2)
        .Tube([
            (Head.Up(0.26f).Back(0.02f), radius: 0.09f),
            (Head.Left(0.12f).Up(0.25f).Ahead(0.16f), 0.08f),
            (Head.Left(0.17f).Up(0.15f).Ahead(0.24f), 0.008f),
        ], thickness: 0.6f, steps: 2);

    /// <summary>A beam that grows outwards and bends up, with two prongs.</summary>
    private static void Antler(Sculpt s) => s.Use(Paint.Grow(root: "#C98A5A", tip: "#FFF0CC"))
        .Tube([
            (Head.Left(0.14f).Up(0.22f).Back(0.06f), radius: 0.06f),
            (Head.Left(0.38f).Up(0.30f).Back(0.10f), 0.062f),
            (Head.Left(0.64f).Up(0.40f).Back(0.06f), 0.055f),
            (Head.Left(0.76f).Up(0.64f), 0.008f),
        ])
        .Tube([ // inner prong
            (Head.Left(0.36f).Up(0.29f).Back(0.10f), radius: 0.05f),
            (Head.Left(0.40f).Up(0.46f).Back(0.10f), 0.045f),
            (Head.Left(0.36f).Up(0.62f).Back(0.06f), 0.008f),
        ], steps: 2)
        .Tube([ // outer prong
            (Head.Left(0.58f).Up(0.37f).Back(0.06f), radius: 0.048f),
            (Head.Left(0.78f).Up(0.34f).Ahead(0.02f), 0.042f),
            (Head.Left(0.92f).Up(0.42f).Ahead(0.08f), 0.008f),
        ], steps: 2);

    private static void Arm(Sculpt s) => s
        .Use(Paint.Fade(top: "#F06AAE", bottom: "#A83A80")).Tube([
            (Left(0.25f).Up(0.58f).Ahead(0.02f), radius: 0.10f),
            (Left(0.42f).Up(0.50f).Ahead(0.12f), 0.095f),
            (Left(0.38f).Up(0.54f).Ahead(0.30f), 0.085f),
        ])
        .Use(Skin).Ball(Left(0.36f).Up(0.55f).Ahead(0.36f), radius: 0.08f);

    /// <summary>A stick with a yellow knob, which the hand holds over the drum.</summary>
    private static void Drumstick(Sculpt s) => s
        .Use("#7A3B32").Tube([(Left(0.38f).Up(0.55f).Ahead(0.30f), radius: 0.022f), (Left(0.25f).Up(0.62f).Ahead(0.56f), 0.022f)])
        .Use("#FFC64B").Ball(Left(0.24f).Up(0.63f).Ahead(0.59f), radius: 0.07f);

    /// <summary>A red drum in front of the belly, with a golden rim. It leans forward, so that its pale top shows.</summary>
    private static void Drum(Sculpt s)
    {
        Vector3 drum = Up(0.36f).Ahead(0.36f), tilt = Turned(forward: 24);
        s.Use(Paint.Fade(top: "#E2384E", bottom: "#8E1F44"))
            .Lathe([(radius: 0.16f, height: -0.15f), (0.235f, -0.14f), (0.25f, 0), (0.235f, 0.12f), (0.16f, 0.12f)], drum, tilt, sides: 14);
        s.Use(Paint.Metal("#FFC64B"))
            .Lathe([(radius: 0.22f, height: 0.08f), (0.265f, 0.09f), (0.265f, 0.14f), (0.20f, 0.145f)], drum, tilt, sides: 14);
        s.Use("#FFF3DC", outline: 0).Lathe([(radius: 0, height: 0.15f), (0.215f, 0.148f), (0.215f, 0.10f)], drum, tilt, sides: 14);
    }
}
