using static Content.MonsterRecipes;

namespace Content;

public static partial class BossRecipes
{
    /// <summary>The spider queen: an abdomen like a velvet gown, a collar of lace, and eight legs in stockings.</summary>
    public static Sculpt Silka(float detail)
    {
        Paint velvet = Paint.Fade(top: "#D83A86", bottom: "#641450"), night = Paint.Fade(top: "#6A2C74", bottom: "#341242"),
            skin = Paint.Fade(top: "#FFC0C8", bottom: "#E07AA0"),
            gold = Paint.Metal("#FFC64B"), lace = Paint.Fade(top: "#FFFFFF", bottom: "#F4C4DC"), stocking = Paint.Grow(root: "#E0468C", tip: "#5A1A58");
        var s = new Sculpt(detail).Pivot(Bone.Body, Up(0.90f)).Pivot(Bone.Head, Up(1.30f).Ahead(0.42f)).Pivot(Bone.Tail, Up(1.05f).Back(0.35f));

        s.On(Bone.Body).Use(night).Ball(Up(0.98f).Ahead(0.12f), width: 1.00f, height: 0.72f, depth: 1.12f, steps: 6)
            .Use(velvet).Tube([(Up(1.02f).Ahead(0.26f), radius: 0.38f), (Up(1.44f).Ahead(0.40f), 0.24f)], steps: 2);
        s.Use(gold).Ring(Up(1.12f).Ahead(0.33f), radius: 0.33f, tubeRadius: 0.05f, Up(1).Ahead(0.35f), sides: 18);

        // The abdomen, which shows most from above: stripes of gold and a heart on top.
        Vector3 abdomen = Up(1.28f).Back(1.06f), abdomenSize = Size(width: 1.80f, height: 1.60f, depth: 1.96f);
        s.On(Bone.Tail).Use(velvet).Ball(abdomen, abdomenSize, steps: 9);
        s.Use(gold);
        foreach (var (z, span) in new[] { (-0.62f, 0.86f), (-0.86f, 0.68f) })
        {
            var r = MathF.Sqrt(1 - z * z) + 0.02f;
            s.Tube([.. Enumerable.Range(0, 9).Select(i => (i - 4) * 0.42f * span)
                .Select(a => abdomen + new Vector3(MathF.Sin(a) * r, MathF.Cos(a) * r, z) * abdomenSize)],
                [0.012f, 0.04f, 0.05f, 0.055f, 0.06f, 0.055f, 0.05f, 0.04f, 0.012f], steps: 2);
        }
        s.Use(Paint.Light("#FFC4DC", glow: 0.5f)).Plate(Parts.Heart(0.40f), halfThickness: 0.10f, position: abdomen.Up(0.745f).Back(0.12f), Turned(back: 92));
        s.Use(night).Ball(abdomen.Down(0.10f).Back(0.98f), width: 0.28f, height: 0.24f, depth: 0.28f, steps: 4);

        // The collar: a fan of lace behind the head, gold ribs with pearls.
        Vector3 neck = Up(1.42f).Ahead(0.16f);
        s.On(Bone.Head).Use(lace).Cloth((u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * 1.75f);
            var reach = 0.24f + v * (1.00f + 0.07f * MathF.Abs(MathF.Cos(u * MathF.PI * 3.5f)));
            return neck + new Vector3(sin * reach, cos * reach * 0.92f + 0.02f, -0.05f - 0.36f * v * v);
        }, 0.022f, 21, 5);
        for (var i = -3; i < 4; i++)
        {
            var rib = Compass.ClockDirection(i * 28.6f);
            Vector3 At(float radius, float z) => neck + new Vector3(rib.X * radius, rib.Y * radius * 0.92f + 0.02f, z + 0.045f);
            s.Use(gold).Tube([(At(0.26f, -0.03f), radius: 0.03f), (At(0.80f, -0.15f), 0.028f), (At(1.28f, -0.43f), 0.02f)], sides: 5, steps: 2)
                .Use("#FFFFFF").Ball(At(1.32f, -0.44f), radius: 0.062f, steps: 3);
        }

        // The head, with hair piled up like a tower and a crown around it.
        Vector3 head = Up(1.80f).Ahead(0.50f), headSize = Size(width: 1.28f, height: 1.08f, depth: 1.04f);
        s.Use(skin).Ball(head, headSize, taper: 0.06f, steps: 8)
            .AngryEyes(head, headSize, eyes: Toward(left: 25, down: 4), radius: 0.165f, brow: night, browTilt: 18);
        s.BothSides(() => s.Use(Dark, outline: 0).Spot(head, headSize, Toward(left: 13, up: 31), width: 0.144f, height: 0.152f, thickness: 0.06f)
            .Use(EyeGlow, outline: 0).Spot(head, headSize, Toward(left: 13, up: 31), width: 0.108f, height: 0.114f, thickness: 0.06f, lift: 0.012f)
            .Use(Dark, outline: 0).Spot(head, headSize, Toward(left: 36, up: 32), width: 0.112f, height: 0.12f, thickness: 0.06f)
            .Use(EyeGlow, outline: 0).Spot(head, headSize, Toward(left: 36, up: 32), width: 0.08f, height: 0.086f, thickness: 0.06f, lift: 0.012f)
            .Use("#F05A8A", outline: 0).Spot(head, headSize, Toward(left: 43, down: 24), width: 0.17f, height: 0.09f, thickness: 0.024f)
            .Use(Dark, outline: 0).Tube([
                (head.Left(0.48f).Up(0.06f).Ahead(0.36f), radius: 0.03f),
                (head.Left(0.66f).Up(0.16f).Ahead(0.36f), 0.006f),
            ], sides: 5)
            .Tube([
                (head.Left(0.50f).Down(0.02f).Ahead(0.35f), radius: 0.026f),
                (head.Left(0.68f).Up(0.03f).Ahead(0.34f), 0.006f),
            ], sides: 5));
        s.Use("#C9245E", outline: 0).Spot(head, headSize, Toward(down: 31), width: 0.24f, height: 0.10f, thickness: 0.08f, steps: 4)
            .Use("#FFFFFF", outline: 0).BothSides(() => s.Tube([
                (head.Left(0.08f).Down(0.30f).Ahead(0.435f), radius: 0.035f),
                (head.Left(0.085f).Down(0.45f).Ahead(0.41f), 0.005f),
            ], sides: 5));
        s.Use(night).Ball(head.Up(0.10f).Back(0.17f), width: 1.36f, height: 1.08f, depth: 0.98f, steps: 7)
            .Ball(head.Up(0.58f).Back(0.22f), width: 0.80f, height: 0.56f, depth: 0.72f, steps: 6)
            .Ball(head.Up(0.88f).Back(0.28f), width: 0.52f, height: 0.42f, depth: 0.48f);
        s.BothSides(() => s.Tube([
            (head.Left(0.03f).Up(0.54f).Ahead(0.10f), radius: 0.07f),
            (head.Left(0.42f).Up(0.42f).Ahead(0.16f), 0.12f),
            (head.Left(0.67f).Up(0.02f).Ahead(0.08f), 0.11f),
            (head.Left(0.64f).Down(0.34f).Ahead(0.16f), 0.01f),
        ], thickness: 0.7f));
        s.Use(gold).Lathe([(radius: 0.34f, height: -0.05f), (0.40f, -0.04f), (0.43f, 0.08f), (0.37f, 0.08f)], head.Up(0.53f).Back(0.20f), Turned(back: 6),
            sides: 20, steps: 1);
        var crown = head + new Vector3(0, 0.53f, -0.20f);
        foreach (var spoke in Compass.Spokes(count: 7))
            s.Use(gold).Tube([
                (crown + spoke.At(radius: 0.40f, height: 0.04f), radius: 0.07f),
                (crown + spoke.At(radius: 0.48f, height: 0.28f), 0.012f),
            ])
                .Use(Paint.Light("#FF7AB8", glow: 0.7f)).Ball(crown + spoke.At(radius: 0.49f, height: 0.29f), radius: 0.05f);

        // Legs: the front pair bends at the knee and fights, the others walk.
        s.ForEachSide(side =>
        {
            foreach (var (bone, hasKneeJoint, yaw, z, reach) in new[]
            {
                (side > 0 ? Bone.ArmL : Bone.ArmR, true, 50f, 0.40f, 1.16f),
                (side > 0 ? Bone.WingL : Bone.WingR, false, 78f, 0.18f, 1.16f),
                (side > 0 ? Bone.LegL : Bone.LegR, false, 106f, -0.02f, 1.18f),
                (side > 0 ? Bone.FootL : Bone.FootR, false, 136f, -0.20f, 1.24f),
            })
            {
                var direction = Compass.Direction(side * yaw);
                Vector3 hip = new(side * 0.32f, 0.96f, z), knee = hip + direction * (0.86f * reach) + new Vector3(0, 0.46f, 0),
                    shin = hip + direction * (1.34f * reach) + new Vector3(0, -0.12f, 0), foot = (hip + direction * (1.62f * reach)) with { Y = 0 };
                s.Pivot(bone, hip);
                if (hasKneeJoint) s.Pivot(side > 0 ? Bone.HandL : Bone.HandR, knee);
                var thighLength = (knee - hip).Length();
                s.On(bone, hasKneeJoint ? p => ((p - hip).Length() - thighLength + 0.06f) / 0.12f : null).Use(stocking).Tube([
                    (hip, radius: 0.15f),
                    ((hip + knee) / 2 + new Vector3(0, 0.10f, 0), 0.145f),
                    (knee, 0.115f),
                ], steps: 3)
                    .Tube([(knee, radius: 0.11f), (shin, 0.095f), (foot, 0.012f)], steps: 4);
                s.On(bone).Use(gold).Ball(knee, width: 0.27f, height: 0.24f, depth: 0.27f);
            }
        });
        return s;
    }
}
