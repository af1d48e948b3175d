namespace Content;

/// <summary>The body that hares and squirrels share: it sits upright on large hind legs, its arms before the chest. Each pet adds its own face.</summary>
public static class HopperBody
{
    public static readonly Oval Head = new(Up(0.60f).Ahead(0.07f), width: 0.54f, height: 0.46f, depth: 0.47f);

    public static Sculpt Build(float detail, Paint fur, Paint belly, Paint feet)
    {
        var s = new Sculpt(detail).PetPivots(hipHeight: 0.16f, hipWidth: 0.12f)
            .Pivot(Bone.Head, Up(0.42f).Ahead(0.03f))
            .Pivot(Bone.Hair, Up(0.78f)) // ears
            .Pivot(Bone.Tail, Up(0.16f).Back(0.18f));
        s.On(Bone.Body).Use(fur).Ball(Up(0.27f).Back(0.01f), width: 0.43f, height: 0.47f, depth: 0.40f, taper: -0.15f);
        s.Use(belly).Ball(Up(0.26f).Ahead(0.055f), width: 0.31f, height: 0.35f, depth: 0.31f, steps: 4);
        s.BothSides(() =>
        {
            // A thigh with a long foot, then an arm that points ahead.
            s.On(Bone.LegL).Use(fur).Ball(Left(0.17f).Up(0.14f).Back(0.02f), width: 0.18f, height: 0.24f, depth: 0.26f);
            s.Use(feet).Ball(Left(0.15f).Up(0.045f).Ahead(0.11f), width: 0.15f, height: 0.10f, depth: 0.32f, Turned(left: 10), steps: 4);
            s.On(Bone.ArmL, pivot: Left(0.16f).Up(0.36f).Ahead(0.08f))
                .Use(fur).Tube([(Left(0.16f).Up(0.37f).Ahead(0.07f), radius: 0.055f), (Left(0.17f).Up(0.29f).Ahead(0.17f), 0.06f)], steps: 2);
        });
        return s.On(Bone.Head).Use(fur).Ball(Head, steps: 6);
    }
}
