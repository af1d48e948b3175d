using static Content.MonsterParts;

namespace Content;

/// <summary>Facet, the thief of gems: a hermit crab with a large cut gem for a shell.</summary>
public static class FacetRecipe
{
    private static readonly Paint Skin = Paint.Fade(top: "#FF7A4F", bottom: "#C2344A");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body, pivot: Up(0.14f));
        Torso(s);
        s.BothSides(() => StalkedEye(s));
        Gem(s.On(MonsterMoves.CrabShell, pivot: Up(0.24f).Back(0.10f))); // so that it sways a little later than the body

        s.BothSides(() =>
        {
            Legs(s.On(Bone.LegL, pivot: Left(0.20f).Up(0.18f)));
            Claw(s.On(Bone.ArmL, pivot: Left(0.22f).Up(0.20f).Ahead(0.20f)));
        });
        return s;
    }

    /// <summary>A flat body with a small mouth.</summary>
    private static void Torso(Sculpt s)
    {
        Oval torso = new(Up(0.22f).Ahead(0.16f), width: 0.58f, height: 0.34f, depth: 0.46f);
        s.Use(Skin).Ball(torso);
        s.Use(Dark, outline: 0).Spot(torso, Toward(down: 4), width: 0.15f, height: 0.056f, thickness: 0.04f);
    }

    /// <summary>An eye at the end of a stalk: a glowing ball with a pupil, and a red lid on top.</summary>
    private static void StalkedEye(Sculpt s)
    {
        Oval eye = new(Left(0.13f).Up(0.47f).Ahead(0.32f), width: 0.184f, height: 0.19f, depth: 0.17f);
        s.Use(Skin).Tube([(Left(0.10f).Up(0.30f).Ahead(0.24f), radius: 0.045f), (eye, 0.045f)]);
        s.Use(EyeGlow).Ball(eye, steps: 4);
        s.Use(Dark, outline: 0).Spot(eye, Toward(right: 6, up: 26), width: 0.072f, height: 0.12f, thickness: 0.04f);
        s.Use("#B0344A").Spot(eye, Toward(right: 20, up: 84), width: 0.20f, height: 0.16f, thickness: 0.06f);
    }

    /// <summary>A brilliant with eight sides: a point below, a wide girdle and a flat top. It leans back.</summary>
    private static void Gem(Sculpt s) => s.Use(Paint.Metal("#9FF6FF"))
        .Add(Solid.Lathe([new(0, -0.30f), new(0.44f, 0.10f), new(0.42f, 0.16f), new(0.26f, 0.34f), new(0, 0.34f)], sides: 8, steps: 1), Up(0.50f).Back(0.20f),
            size: Vector3.One, Turned(back: 16, left: 22), flatShade: true);

    /// <summary>Three thin legs, from front to back.</summary>
    private static void Legs(Sculpt s)
    {
        s.Use(Skin);
        Leg(ahead: 0.10f, reach: 0.50f);
        Leg(ahead: -0.06f, reach: 0.52f);
        Leg(ahead: -0.22f, reach: 0.46f);

        void Leg(float ahead, float reach) => s.Tube([
            (Left(0.20f).Up(0.20f).Ahead(ahead * 0.7f), radius: 0.05f),
            (Left(reach - 0.10f).Up(0.26f).Ahead(ahead), 0.045f), // knee
            (Left(reach).Up(0.02f).Ahead(ahead * 1.3f), 0.012f),
        ], steps: 2);
    }

    /// <summary>An arm with a thick palm and two pale fingers, the outer one larger.</summary>
    private static void Claw(Sculpt s) => s
        .Use(Skin).Tube([(Left(0.22f).Up(0.20f).Ahead(0.22f), radius: 0.05f), (Left(0.42f).Up(0.22f).Ahead(0.36f), 0.06f)])
        .Ball(Left(0.42f).Up(0.24f).Ahead(0.46f), width: 0.27f, height: 0.21f, depth: 0.29f)
        .Use(Paint.Grow(root: "#E0503E", tip: "#FFE0C0")).Tube([
            (Left(0.48f).Up(0.24f).Ahead(0.54f), radius: 0.075f),
            (Left(0.50f).Up(0.25f).Ahead(0.68f), 0.06f),
            (Left(0.40f).Up(0.25f).Ahead(0.78f), 0.008f),
        ])
        .Tube([
            (Left(0.34f).Up(0.24f).Ahead(0.54f), radius: 0.055f),
            (Left(0.31f).Up(0.24f).Ahead(0.64f), 0.04f),
            (Left(0.35f).Up(0.24f).Ahead(0.71f), 0.008f),
        ]);
}
