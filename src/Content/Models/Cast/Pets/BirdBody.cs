namespace Content;

/// <summary>The body that birds share: a round belly, two wings of three feathers, flat feet, and a bare head. Each pet adds its own face and tail.</summary>
public static class BirdBody
{
    public static readonly Oval Head = new(Up(0.57f).Ahead(0.03f), width: 0.53f, height: 0.48f, depth: 0.49f);

    public static Sculpt Build(float detail, Paint coat, Paint belly, Paint feet, Paint wing)
    {
        var s = new Sculpt(detail).PetPivots(hipHeight: 0.20f, hipWidth: 0.10f).Pivot(Bone.Tail, Up(0.22f).Back(0.18f));
        s.On(Bone.Body).Use(coat).Ball(Up(0.27f), width: 0.47f, height: 0.46f, depth: 0.44f);
        s.Use(belly).Ball(Up(0.25f).Ahead(0.055f), width: 0.37f, height: 0.37f, depth: 0.36f);
        s.BothSides(() =>
        {
            Wing(s.On(Bone.WingL, pivot: Left(0.21f).Up(0.36f)).Use(wing));
            s.On(Bone.LegL).Use(feet).Ball(Left(0.10f).Up(0.03f).Ahead(0.08f), width: 0.15f, height: 0.07f, depth: 0.21f);
        });
        return s.On(Bone.Head).Use(coat).Ball(Head, steps: 6);
    }

    /// <summary>Three feathers. Each is a little shorter than the one before it, and points further back and down.</summary>
    private static void Wing(Sculpt s)
    {
        for (var i = 0; i < 3; i++)
        {
            var root = Left(0.20f).Up(0.36f).Ahead(0.02f - i * 0.03f);
            var middle = Left(0.33f - i * 0.02f).Up(0.30f - i * 0.02f).Back(0.02f + i * 0.07f);
            var tip = Left(0.44f - i * 0.05f).Up(0.20f - i * 0.04f).Back(0.06f + i * 0.10f);
            s.Tube([(root, radius: 0.07f), (middle, 0.085f), (tip, 0.012f)], thickness: 0.45f, up: Ahead(1), sides: 6, steps: 2);
        }
    }
}
