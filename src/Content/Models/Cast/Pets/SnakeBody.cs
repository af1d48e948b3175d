namespace Content;

/// <summary>The body that snakes share: two coils on the ground, a raised neck with a pale front, and a tail. Each pet adds its own head.</summary>
public static class SnakeBody
{
    public static readonly Oval Head = new(Up(0.66f).Ahead(0.12f), width: 0.50f, height: 0.41f, depth: 0.46f);

    public static Sculpt Build(float detail, Paint skin, Paint belly)
    {
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.10f))
            .Pivot(Bone.Head, Up(0.46f).Ahead(0.02f))
            .Pivot(Bone.Tail, Left(0.26f).Up(0.10f).Back(0.06f))
            .Pivot(Bone.WingL, Left(0.12f).Up(0.42f).Back(0.08f))
            .Pivot(Bone.WingR, Right(0.12f).Up(0.42f).Back(0.08f));
        s.On(Bone.Body);
        Coils(s.Use(skin));
        Neck(s, skin, belly);
        s.On(Bone.Tail);
        Tail(s.Use(skin));
        return s;
    }

    /// <summary>A wide ring, and a smaller one on it that leans a little.</summary>
    private static void Coils(Sculpt s) => s
        .Ring(Up(0.09f), radius: 0.22f, tubeRadius: 0.105f, sides: 16)
        .Ring(Up(0.21f).Back(0.01f), radius: 0.14f, tubeRadius: 0.10f, direction: Left(0.12f).Up(1), sides: 14);

    private static void Neck(Sculpt s, Paint skin, Paint belly) => s
        .Use(skin).Tube([(Up(0.22f).Back(0.10f), radius: 0.12f), (Up(0.36f).Back(0.06f), 0.115f), (Up(0.52f).Ahead(0.04f), 0.11f)])
        .Use(belly).Tube([(Up(0.24f), radius: 0.07f), (Up(0.37f).Ahead(0.035f), 0.08f), (Up(0.50f).Ahead(0.10f), 0.075f)], steps: 2);

    /// <summary>The tail comes out of the coils on the left, and its tip points up.</summary>
    private static void Tail(Sculpt s) => s.Tube([
        (Left(0.20f).Up(0.09f).Back(0.08f), radius: 0.095f),
        (Left(0.36f).Up(0.09f).Back(0.20f), 0.075f),
        (Left(0.40f).Up(0.16f).Back(0.38f), 0.055f),
        (Left(0.34f).Up(0.30f).Back(0.46f), 0.02f),
    ]);
}
