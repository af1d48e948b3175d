using static Content.MonsterRecipes;

namespace Content;

public static partial class BossRecipes
{
    /// <summary>The spider queen: an abdomen like a velvet gown, a collar of lace, and eight legs in stockings.</summary>
    public static Sculpt Silka(float detail)
    {
        Paint velvet = Paint.Fade("#D83A86", "#641450"), night = Paint.Fade("#6A2C74", "#341242"), skin = Paint.Fade("#FFC0C8", "#E07AA0"),
            gold = Paint.Metal("#FFC64B"), lace = Paint.Fade("#FFFFFF", "#F4C4DC"), stocking = Paint.Grow("#E0468C", "#5A1A58");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.90f, 0).Pivot(Bone.Head, 0, 1.30f, 0.42f).Pivot(Bone.Tail, 0, 1.05f, -0.35f);

        s.On(Bone.Body).Use(night).Ball(new(0, 0.98f, 0.12f), new(0.50f, 0.36f, 0.56f), steps: 6)
            .Use(velvet).Tube([new(0, 1.02f, 0.26f), new(0, 1.44f, 0.40f)], [0.38f, 0.24f], steps: 2);
        s.Use(gold).Ring(new(0, 1.12f, 0.33f), 0.33f, 0.05f, new(0, 1, 0.35f), 18);

        // The abdomen, which shows most from above: stripes of gold and a heart on top.
        Vector3 abdomen = new(0, 1.28f, -1.06f), abdomenSize = new(0.90f, 0.80f, 0.98f);
        s.On(Bone.Tail).Use(velvet).Ball(abdomen, abdomenSize, steps: 9);
        s.Use(gold);
        foreach (var (z, span) in new[] { (-0.62f, 0.86f), (-0.86f, 0.68f) })
        {
            var r = MathF.Sqrt(1 - z * z) + 0.02f;
            s.Tube([.. Enumerable.Range(0, 9).Select(i => (i - 4) * 0.42f * span)
                .Select(a => abdomen + new Vector3(MathF.Sin(a) * r, MathF.Cos(a) * r, z) * abdomenSize)],
                [0.012f, 0.04f, 0.05f, 0.055f, 0.06f, 0.055f, 0.05f, 0.04f, 0.012f], steps: 2);
        }
        s.Use(Paint.Light("#FFC4DC", 0.5f)).Plate(Parts.Heart(0.40f), 0.10f, abdomen + new Vector3(0, 0.745f, -0.12f), new(-92, 0, 0));
        s.Use(night).Ball(abdomen + new Vector3(0, -0.10f, -0.98f), new(0.14f, 0.12f, 0.14f), steps: 4);

        // The collar: a fan of lace behind the head, gold ribs with pearls.
        Vector3 neck = new(0, 1.42f, 0.16f);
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
            s.Use(gold).Tube([At(0.26f, -0.03f), At(0.80f, -0.15f), At(1.28f, -0.43f)], [0.03f, 0.028f, 0.02f], sides: 5, steps: 2)
                .Use("#FFFFFF").Ball(At(1.32f, -0.44f), new(0.062f), steps: 3);
        }

        // The head, with hair piled up like a tower and a crown around it.
        Vector3 head = new(0, 1.80f, 0.50f), headSize = new(0.64f, 0.54f, 0.52f);
        s.Use(skin).Ball(head, headSize, taper: 0.06f, steps: 8).AngryEyes(head, headSize, 25, -4, 0.165f, night, 18);
        s.Line(0).ForEachSide(side => s.Use(Dark).Spot(head, headSize, side * 13, 31, new(0.072f, 0.076f, 0.03f))
            .Use(EyeGlow).Spot(head, headSize, side * 13, 31, new(0.054f, 0.057f, 0.03f), lift: 0.012f)
            .Use(Dark).Spot(head, headSize, side * 36, 32, new(0.056f, 0.060f, 0.03f))
            .Use(EyeGlow).Spot(head, headSize, side * 36, 32, new(0.040f, 0.043f, 0.03f), lift: 0.012f)
            .Use("#F05A8A").Spot(head, headSize, side * 43, -24, new(0.085f, 0.045f, 0.012f))
            .Use(Dark).Tube([head + new Vector3(side * 0.48f, 0.06f, 0.36f), head + new Vector3(side * 0.66f, 0.16f, 0.36f)], [0.03f, 0.006f],
                sides: 5)
            .Tube([head + new Vector3(side * 0.50f, -0.02f, 0.35f), head + new Vector3(side * 0.68f, 0.03f, 0.34f)], [0.026f, 0.006f], sides: 5));
        s.Use("#C9245E").Spot(head, headSize, 0, -31, new(0.12f, 0.05f, 0.04f), steps: 4)
            .Use("#FFFFFF")
            .ForEachSide(side => s.Tube([head + new Vector3(side * 0.08f, -0.30f, 0.435f), head + new Vector3(side * 0.085f, -0.45f, 0.41f)],
                [0.035f, 0.005f], sides: 5)).Line(1);
        s.Use(night).Ball(head + new Vector3(0, 0.10f, -0.17f), new(0.68f, 0.54f, 0.49f), steps: 7)
            .Ball(head + new Vector3(0, 0.58f, -0.22f), new(0.40f, 0.28f, 0.36f), steps: 6)
            .Ball(head + new Vector3(0, 0.88f, -0.28f), new(0.26f, 0.21f, 0.24f));
        s.ForEachSide(side => s.Tube([head + new Vector3(side * 0.03f, 0.54f, 0.10f), head + new Vector3(side * 0.42f, 0.42f, 0.16f),
            head + new Vector3(side * 0.67f, 0.02f, 0.08f), head + new Vector3(side * 0.64f, -0.34f, 0.16f)], [0.07f, 0.12f, 0.11f, 0.01f], 0.7f));
        s.Use(gold).Lathe([new(0.34f, -0.05f), new(0.40f, -0.04f), new(0.43f, 0.08f), new(0.37f, 0.08f)], head + new Vector3(0, 0.53f, -0.20f),
            new(-6, 0, 0), sides: 20, steps: 1);
        var crown = head + new Vector3(0, 0.53f, -0.20f);
        foreach (var spoke in Compass.Spokes(7))
            s.Use(gold).Tube([crown + spoke.At(0.40f, 0.04f), crown + spoke.At(0.48f, 0.28f)], [0.07f, 0.012f])
                .Use(Paint.Light("#FF7AB8", 0.7f)).Ball(crown + spoke.At(0.49f, 0.29f), new(0.05f));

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
                s.Pivot(bone, hip.X, hip.Y, hip.Z);
                if (hasKneeJoint) s.Pivot(side > 0 ? Bone.HandL : Bone.HandR, knee.X, knee.Y, knee.Z);
                var thighLength = (knee - hip).Length();
                s.On(bone, hasKneeJoint ? p => ((p - hip).Length() - thighLength + 0.06f) / 0.12f : null)
                    .Use(stocking).Tube([hip, (hip + knee) / 2 + new Vector3(0, 0.10f, 0), knee], [0.15f, 0.145f, 0.115f], steps: 3)
                    .Tube([knee, shin, foot], [0.11f, 0.095f, 0.012f], steps: 4);
                s.On(bone).Use(gold).Ball(knee, new(0.135f, 0.12f, 0.135f));
            }
        });
        return s;
    }
}
