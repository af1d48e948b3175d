namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Lightning: a small boy in a brass armour that is much too large, with electric coils on its back and a hammer like an anvil.</summary>
    public static Sculpt Bolt(float detail)
    {
        Paint brass = Paint.Fade(top: "#F6BE52", bottom: "#B8702E", shine: 0.9f), copper = Paint.Metal("#C8643C"), dark = "#3B2F5E", cloth = "#5A4BB8",
            steel = Paint.Fade(top: "#9C94C4", bottom: "#5F588E", shine: 0.9f), leather = "#7A4A36", glow = Paint.Light("#FFF07A", glow: 0.9f);
        Vector3 gripL = Left(0.74f).Up(0.40f).Ahead(0.08f), gripR = gripL with { X = -gripL.X }, forward = Ahead(1);
        var s = new Sculpt(detail)
            .HeroPivots()
            .Pivot(Bone.Head, Up(0.92f))
            .Pivot(Bone.Hair, Up(1.55f).Back(0.05f))
            .Pivot(Bone.Tool, gripR)
            .Pivot(Bone.ArmL, Left(0.46f).Up(0.84f))
            .Pivot(Bone.HandL, Left(0.64f).Up(0.60f))
            .Pivot(Bone.ArmR, Right(0.46f).Up(0.84f))
            .Pivot(Bone.HandR, Right(0.64f).Up(0.60f))
            .Pivot(Bone.LegL, Left(0.18f).Up(0.40f))
            .Pivot(Bone.LegR, Right(0.18f).Up(0.40f))
            .Pivot(Bone.FootL, Left(0.19f).Up(0.2f))
            .Pivot(Bone.FootR, Right(0.19f).Up(0.2f));

        // The armour: a boiler with a window and a wide collar.
        s.On(Bone.Body)
            .Use(brass).Lathe([(radius: 0.20f, height: 0.27f), (0.36f, 0.34f), (0.47f, 0.58f), (0.44f, 0.82f), (0.34f, 0.93f), (0.28f, 0.90f)], sides: 18,
                size: new(1, 1, 0.86f));
        s.Use(copper).Lathe([(radius: 0.28f, height: 0.86f), (0.40f, 0.86f), (0.42f, 0.93f), (0.33f, 0.95f)], size: new(1, 1, 0.9f))
            .Lathe([(radius: 0.36f, height: 0.38f), (0.425f, 0.39f), (0.445f, 0.46f), (0.38f, 0.47f)], steps: 1, size: new(1, 1, 0.87f));
        s.Use(copper).Lathe([(radius: 0.11f, height: 0), (0.18f, 0.005f), (0.17f, 0.05f), (0.12f, 0.055f)], Up(0.65f).Ahead(0.37f), Turned(forward: 90),
            sides: 14, steps: 1)
            .Use(dark).Ball(Up(0.65f).Ahead(0.385f), width: 0.27f, height: 0.27f, depth: 0.06f);
        s.Use(glow, outline: 0).Plate(Parts.Bolt, halfThickness: 0.03f, Up(0.65f).Ahead(0.41f));

        s.ForEachSide(side =>
        {
            var (arm, hand, leg, foot) = side > 0 ? (Bone.ArmL, Bone.HandL, Bone.LegL, Bone.FootL) : (Bone.ArmR, Bone.HandR, Bone.LegR, Bone.FootR);
            s.On(arm, p => (MathF.Abs(p.X) - 0.58f) / 0.08f).Use(dark).Tube([
                (Left(side * 0.44f).Up(0.84f), radius: 0.11f),
                (Left(side * 0.64f).Up(0.62f), 0.11f),
                (Left(side * 0.72f).Up(0.48f).Ahead(0.06f), 0.11f),
            ], steps: 3);
            s.On(arm).Use(brass).Ball(Left(side * 0.53f).Up(0.89f), width: 0.50f, height: 0.40f, depth: 0.50f, Turned(leanRight: side * -24), steps: 6)
                .Use(copper).Ball(Left(side * 0.535f).Up(0.81f), width: 0.51f, height: 0.10f, depth: 0.51f, Turned(leanRight: side * -24), box: 0.2f);
            s.On(hand).Use(brass).Ball(Left(side * 0.74f).Up(0.39f).Ahead(0.08f), width: 0.34f, height: 0.31f, depth: 0.34f, box: 0.3f)
                .Use(copper).Lathe([(radius: 0.09f, height: 0), (0.18f, -0.01f), (0.21f, 0.11f), (0.12f, 0.12f)], Left(side * 0.715f).Up(0.47f).Ahead(0.05f),
                    Turned(leanRight: side * 16), sides: 12, steps: 1);
            s.On(leg).Use(dark).Tube([(Left(side * 0.17f).Up(0.42f), radius: 0.13f), (Left(side * 0.19f).Up(0.20f), 0.12f)], steps: 2);
            s.On(foot).Use(brass).Ball(Left(side * 0.20f).Up(0.10f).Ahead(0.05f), width: 0.34f, height: 0.22f, depth: 0.44f, Turned(left: side * 8), box: 0.3f)
                .Use(copper).Lathe([(radius: 0.10f, height: 0.15f), (0.18f, 0.15f), (0.19f, 0.23f), (0.10f, 0.24f)], Left(side * 0.19f), sides: 12, steps: 1);

            // An electric coil on each side of the back.
            Vector3 root = Left(side * 0.27f).Up(0.86f).Back(0.36f), tip = Left(side * 0.40f).Up(1.42f).Back(0.50f);
            s.On(Bone.Body).Use(dark).Tube([(root, radius: 0.06f), (tip, 0.035f)]).Use(copper);
            for (var i = 0; i < 3; i++)
                s.Lathe([(radius: 0.03f, height: -0.03f), (0.115f - i * 0.018f, -0.025f), (0.115f - i * 0.018f, 0.025f), (0.03f, 0.03f)],
                    Vector3.Lerp(root, tip, 0.26f + i * 0.24f), Turned(back: 14, leanRight: side * -13), sides: 10, steps: 1);
            s.Use(glow).Ball(tip.Left(side * 0.02f).Up(0.07f).Back(0.02f), radius: 0.125f);
        });
        s.On(Bone.Body).Use(brass).Ball(Up(0.66f).Back(0.42f), width: 0.54f, height: 0.48f, depth: 0.34f, box: 0.15f)
            .Use(copper).Ball(Up(0.66f).Back(0.44f), width: 0.57f, height: 0.09f, depth: 0.35f, box: 0.2f);

        // The boy: freckles, a tuft, a leather cap, goggles pushed up, a lightning rod.
        var boy = new Sculpt(detail).Face("#FAD2B0", iris: "#E79A1E", brow: "#C9742E", tilt: -12).Use("#E8955F", outline: 0);
        boy.BothSides(() => boy.Spot(Body.Head, Body.HeadSize, Toward(left: 33, down: 21), width: 0.028f, height: 0.028f, thickness: 0.02f)
            .Spot(Body.Head, Body.HeadSize, Toward(left: 38, down: 17), width: 0.028f, height: 0.028f, thickness: 0.02f));
        boy.Use(leather).Ball(Body.HairCentre, Body.HairSize * 1.02f, steps: 7);
        boy.BothSides(() => boy.Ball(Left(0.43f).Up(1.02f).Back(0.02f), width: 0.16f, height: 0.32f, depth: 0.26f, steps: 4));
        boy.Use(Paint.Grow(root: "#A84A24", tip: "#F08A3C")).Strand(from: Toward(right: 30, up: 46), to: Toward(left: 26, up: 17), width: 0.26f, flick: 0.05f)
            .Strand(from: Toward(right: 34, up: 44), to: Toward(right: 8, up: 16), width: 0.22f, flick: 0.05f)
            .Strand(from: Toward(right: 44, up: 40), to: Toward(right: 40, up: 12), width: 0.20f, flick: 0.05f)
            .Strand(from: Toward(left: 26, up: 44), to: Toward(left: 52, up: 10), width: 0.20f, flick: 0.05f);
        boy.BothSides(() => boy.Use(copper).Lathe([(radius: 0.07f, height: 0), (0.135f, 0), (0.125f, 0.07f), (0.08f, 0.07f)],
            Left(0.15f).Up(1.50f).Ahead(0.17f), Turned(forward: 38, left: 14), sides: 12, steps: 1)
            .Use(glow).Ball(Left(0.155f).Up(1.535f).Ahead(0.195f), width: 0.19f, height: 0.07f, depth: 0.19f, Turned(forward: 38, left: 14)));
        boy.Use("#4E2F2C").Lathe([(radius: 0.40f, height: 0), (0.472f, -0.01f), (0.468f, 0.05f), (0.39f, 0.055f)], Up(1.40f).Back(0.075f), Turned(back: 20),
            steps: 1, size: new(0.94f, 1, 0.88f));
        boy.Use(Paint.Grow(root: "#A84A24", tip: "#F08A3C")).Strand(from: Toward(left: 165, down: 12), to: Toward(left: 158, down: 44), width: 0.26f,
            flick: 0.20f)
            .Strand(from: Toward(right: 160, down: 12), to: Toward(right: 168, down: 46), width: 0.26f, flick: 0.24f)
            .Strand(from: Toward(left: 180, down: 16), to: Toward(left: 186, down: 42), width: 0.24f, flick: 0.14f);
        s.AddCopy(boy, new(0, 0.335f, 0.02f), Matrix4x4.Identity, Bone.Head, 0.80f).ClosedEyes("#FAD2B0", 0.80f, new(0, 0.335f, 0.02f));
        s.On(Bone.Hair).Use(copper).Tube([(Up(1.58f).Back(0.06f), radius: 0.045f), (Up(1.86f).Back(0.12f), 0.022f)])
            .Use(glow).Ball(Up(1.91f).Back(0.13f), radius: 0.075f);

        s.On(Bone.Tool).Use(leather).Tube([(gripR - forward * 0.24f, radius: 0.045f), (gripR + forward * 0.80f, 0.045f)])
            .Use(brass).Ball(gripR - forward * 0.27f, radius: 0.075f);
        var head = gripR + forward * 0.88f;
        s.Use(steel).Ball(head, width: 0.72f, height: 0.40f, depth: 0.42f, box: 0.6f, steps: 6)
            .Use(brass).ForEachSide(side => s.Ball(head.Left(side * 0.30f), width: 0.14f, height: 0.45f, depth: 0.47f, box: 0.6f));
        return s.Use(glow, outline: 0).Plate(Parts.Bolt, halfThickness: 0.03f, position: head.Up(0.195f), Turned(back: 90), size: 1.3f);
    }
}
