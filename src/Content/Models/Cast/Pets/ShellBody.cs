namespace Content;

/// <summary>
/// The body of small pets that carry something round on their back: a flat belly on four short legs. Each pet adds its own head, and what it carries, which
/// the bone Shell moves.
/// </summary>
public static class ShellBody
{
    /// <summary>What the pet carries on its back.</summary>
    public const Bone Shell = Bone.Cape;

    public static readonly Oval Head = new(Up(0.36f).Ahead(0.36f), width: 0.45f, height: 0.40f, depth: 0.40f);

    public static Sculpt Build(float detail, Paint legs, Paint belly)
    {
        var s = new Sculpt(detail).PetPivots(hipHeight: 0.16f, hipWidth: 0.20f)
            .Pivot(Bone.Head, Up(0.22f).Ahead(0.20f))
            .Pivot(Bone.Tail, Up(0.16f).Back(0.30f))
            .Pivot(Shell, Up(0.20f));
        s.On(Bone.Body).Use(belly).Ball(Up(0.18f), width: 0.60f, height: 0.22f, depth: 0.64f, box: 0.1f);
        return s.BothSides(() =>
        {
            s.On(Bone.ArmL).Use(legs).Ball(Left(0.25f).Up(0.09f).Ahead(0.20f), width: 0.19f, height: 0.20f, depth: 0.22f);
            s.On(Bone.LegL).Use(legs).Ball(Left(0.25f).Up(0.09f).Back(0.20f), width: 0.19f, height: 0.20f, depth: 0.22f);
        });
    }
}
