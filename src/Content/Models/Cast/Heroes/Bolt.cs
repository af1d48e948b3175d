namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Lightning: a small boy in a brass armour that is much too large, with electric coils on its back and a hammer like an anvil.</summary>
    public static Sculpt Bolt(float detail)
    {
        Paint brass = Paint.Fade("#F6BE52", "#B8702E", shine: 0.9f), copper = Paint.Metal("#C8643C"), dark = "#3B2F5E", cloth = "#5A4BB8",
            steel = Paint.Fade("#9C94C4", "#5F588E", shine: 0.9f), leather = "#7A4A36", glow = Paint.Light("#FFF07A", 0.9f);
        Vector3 gripL = new(0.74f, 0.40f, 0.08f), gripR = gripL with { X = -gripL.X }, forward = Vector3.UnitZ;
        var s = new Sculpt(detail).HeroPivots().Pivot(Bone.Head, 0, 0.92f, 0).Pivot(Bone.Hair, 0, 1.55f, -0.05f)
            .Pivot(Bone.Tool, gripR.X, gripR.Y, gripR.Z).Pivot(Bone.ArmL, 0.46f, 0.84f, 0).Pivot(Bone.HandL, 0.64f, 0.60f, 0)
            .Pivot(Bone.ArmR, -0.46f, 0.84f, 0).Pivot(Bone.HandR, -0.64f, 0.60f, 0).Pivot(Bone.LegL, 0.18f, 0.40f, 0)
            .Pivot(Bone.LegR, -0.18f, 0.40f, 0).Pivot(Bone.FootL, 0.19f, 0.2f, 0).Pivot(Bone.FootR, -0.19f, 0.2f, 0);

        // The armour: a boiler with a window and a wide collar.
        s.On(Bone.Body)
            .Use(brass).Lathe([new(0.20f, 0.27f), new(0.36f, 0.34f), new(0.47f, 0.58f), new(0.44f, 0.82f), new(0.34f, 0.93f), new(0.28f, 0.90f)],
                size: new(1, 1, 0.86f), sides: 18);
        s.Use(copper).Lathe([new(0.28f, 0.86f), new(0.40f, 0.86f), new(0.42f, 0.93f), new(0.33f, 0.95f)], size: new(1, 1, 0.9f))
            .Lathe([new(0.36f, 0.38f), new(0.425f, 0.39f), new(0.445f, 0.46f), new(0.38f, 0.47f)], size: new(1, 1, 0.87f), steps: 1);
        s.Use(copper).Lathe([new(0.11f, 0), new(0.18f, 0.005f), new(0.17f, 0.05f), new(0.12f, 0.055f)], new(0, 0.65f, 0.37f), new(90, 0, 0),
            sides: 14, steps: 1).Use(dark).Ball(new(0, 0.65f, 0.385f), new(0.135f, 0.135f, 0.03f));
        s.Line(0).Use(glow).Plate(Parts.Bolt, 0.03f, new(0, 0.65f, 0.41f)).Line(1);

        s.ForEachSide(side =>
        {
            var (arm, hand, leg, foot) = side > 0 ? (Bone.ArmL, Bone.HandL, Bone.LegL, Bone.FootL) : (Bone.ArmR, Bone.HandR, Bone.LegR, Bone.FootR);
            s.On(arm, p => (MathF.Abs(p.X) - 0.58f) / 0.08f)
                .Use(dark).Tube([new(side * 0.44f, 0.84f, 0), new(side * 0.64f, 0.62f, 0), new(side * 0.72f, 0.48f, 0.06f)], [0.11f, 0.11f, 0.11f],
                    steps: 3);
            s.On(arm).Use(brass).Ball(new(side * 0.53f, 0.89f, 0), new(0.25f, 0.20f, 0.25f), new(0, 0, side * -24), steps: 6)
                .Use(copper).Ball(new(side * 0.535f, 0.81f, 0), new(0.255f, 0.05f, 0.255f), new(0, 0, side * -24), box: 0.2f);
            s.On(hand).Use(brass).Ball(new(side * 0.74f, 0.39f, 0.08f), new(0.17f, 0.155f, 0.17f), box: 0.3f)
                .Use(copper).Lathe([new(0.09f, 0), new(0.18f, -0.01f), new(0.21f, 0.11f), new(0.12f, 0.12f)], new(side * 0.715f, 0.47f, 0.05f),
                    new(0, 0, side * 16), sides: 12, steps: 1);
            s.On(leg).Use(dark).Tube([new(side * 0.17f, 0.42f, 0), new(side * 0.19f, 0.20f, 0)], [0.13f, 0.12f], steps: 2);
            s.On(foot).Use(brass).Ball(new(side * 0.20f, 0.10f, 0.05f), new(0.17f, 0.11f, 0.22f), new(0, side * 8, 0), box: 0.3f)
                .Use(copper).Lathe([new(0.10f, 0.15f), new(0.18f, 0.15f), new(0.19f, 0.23f), new(0.10f, 0.24f)], new(side * 0.19f, 0, 0), sides: 12,
                    steps: 1);

            // An electric coil on each side of the back.
            Vector3 root = new(side * 0.27f, 0.86f, -0.36f), tip = new(side * 0.40f, 1.42f, -0.50f);
            s.On(Bone.Body).Use(dark).Tube([root, tip], [0.06f, 0.035f]).Use(copper);
            for (var i = 0; i < 3; i++)
                s.Lathe([new(0.03f, -0.03f), new(0.115f - i * 0.018f, -0.025f), new(0.115f - i * 0.018f, 0.025f), new(0.03f, 0.03f)],
                    Vector3.Lerp(root, tip, 0.26f + i * 0.24f), new(-14, 0, side * -13), sides: 10, steps: 1);
            s.Use(glow).Ball(tip + new Vector3(side * 0.02f, 0.07f, -0.02f), new(0.125f));
        });
        s.On(Bone.Body).Use(brass).Ball(new(0, 0.66f, -0.42f), new(0.27f, 0.24f, 0.17f), box: 0.15f)
            .Use(copper).Ball(new(0, 0.66f, -0.44f), new(0.285f, 0.045f, 0.175f), box: 0.2f);

        // The boy: freckles, a tuft, a leather cap, goggles pushed up, a lightning rod.
        var boy = new Sculpt(detail).Face("#FAD2B0", "#E79A1E", "#C9742E", tilt: -12).Line(0).Use("#E8955F");
        boy.ForEachSide(side => boy.Spot(Body.Head, Body.HeadSize, side * 33, -21, new(0.014f, 0.014f, 0.01f))
            .Spot(Body.Head, Body.HeadSize, side * 38, -17, new(0.014f, 0.014f, 0.01f)));
        boy.Line(1).Use(leather).Ball(Body.HairCentre, Body.HairSize * 1.02f, steps: 7);
        boy.ForEachSide(side => boy.Ball(new(side * 0.43f, 1.02f, -0.02f), new(0.08f, 0.16f, 0.13f), steps: 4));
        boy.Use(Paint.Grow("#A84A24", "#F08A3C")).Strand(-30, 46, 26, 17, 0.13f, 0.05f).Strand(-34, 44, -8, 16, 0.11f, 0.05f)
            .Strand(-44, 40, -40, 12, 0.10f, 0.05f).Strand(26, 44, 52, 10, 0.10f, 0.05f);
        boy.ForEachSide(side => boy.Use(copper).Lathe([new(0.07f, 0), new(0.135f, 0), new(0.125f, 0.07f), new(0.08f, 0.07f)],
            new(side * 0.15f, 1.50f, 0.17f), new(38, side * 14, 0), sides: 12, steps: 1)
            .Use(glow).Ball(new(side * 0.155f, 1.535f, 0.195f), new(0.095f, 0.035f, 0.095f), new(38, side * 14, 0)));
        boy.Use("#4E2F2C").Lathe([new(0.40f, 0), new(0.472f, -0.01f), new(0.468f, 0.05f), new(0.39f, 0.055f)], new(0, 1.40f, -0.075f),
            new(-20, 0, 0), size: new(0.94f, 1, 0.88f), steps: 1);
        boy.Use(Paint.Grow("#A84A24", "#F08A3C")).Strand(165, -12, 158, -44, 0.13f, 0.20f).Strand(-160, -12, -168, -46, 0.13f, 0.24f)
            .Strand(180, -16, 186, -42, 0.12f, 0.14f);
        s.AddCopy(boy, new(0, 0.335f, 0.02f), Matrix4x4.Identity, Bone.Head, 0.80f).ClosedEyes("#FAD2B0", 0.80f, new(0, 0.335f, 0.02f));
        s.On(Bone.Hair).Use(copper).Tube([new(0, 1.58f, -0.06f), new(0, 1.86f, -0.12f)], [0.045f, 0.022f])
            .Use(glow).Ball(new(0, 1.91f, -0.13f), new(0.075f));

        s.On(Bone.Tool).Use(leather).Tube([gripR - forward * 0.24f, gripR + forward * 0.80f], [0.045f, 0.045f])
            .Use(brass).Ball(gripR - forward * 0.27f, new(0.075f));
        var head = gripR + forward * 0.88f;
        s.Use(steel).Ball(head, new(0.36f, 0.20f, 0.21f), box: 0.6f, steps: 6)
            .Use(brass).ForEachSide(side => s.Ball(head + new Vector3(side * 0.30f, 0, 0), new(0.07f, 0.225f, 0.235f), box: 0.6f));
        return s.Line(0).Use(glow).Plate(Parts.Bolt, 0.03f, head + new Vector3(0, 0.195f, 0), new(-90, 0, 0), size: 1.3f).Line(1);
    }
}
