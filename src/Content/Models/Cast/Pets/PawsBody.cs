namespace Content;

/// <summary>The body that pets on four legs share: a plump trunk with a pale belly. Each pet adds its own head and tail.</summary>
public static class PawsBody
{
    public static readonly Oval Head = new(Up(0.52f).Ahead(0.18f), width: 0.56f, height: 0.48f, depth: 0.48f);

    public static readonly Oval Trunk = new(Up(0.29f).Back(0.06f), width: 0.39f, height: 0.35f, depth: 0.52f);

    public static Sculpt Build(float detail, Paint fur, Paint belly, Paint legs)
    {
        var s = new Sculpt(detail).PetPivots(hipHeight: 0.24f, hipWidth: 0.14f);
        s.On(Bone.Body).Use(fur).Ball(Trunk);
        s.Use(belly).Ball(Up(0.25f).Ahead(0.02f), width: 0.31f, height: 0.29f, depth: 0.40f, steps: 4);
        return s.FourLegs(legs, offset: 0.11f);
    }
}
