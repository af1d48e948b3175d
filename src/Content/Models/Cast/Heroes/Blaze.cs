namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Fire: a gunslinger in a long coat, goggles up, a plait that burns like a fuse, two flared flintlocks.</summary>
    public static Sculpt Blaze(float detail)
    {
        Paint coat = Paint.Fade("#FFA23A", "#D9591E"), leather = "#5A2B30", cream = "#FFF0D6", brass = Paint.Metal("#FFC64B"),
            iron = Paint.Metal("#8C7A86"), hot = Paint.Light("#FF7A1E", 0.9f), flame = Paint.Light("#FFD84A", 1);
        var s = new Sculpt(detail).HeroPivots().Pivot(Bone.Hair, 0, 1.36f, -0.34f).Legs("#4A2C3C", leather, brass).Arms(coat, leather, cream);

        // The coat is open over a pale shirt; its tails are split and singed.
        s.On(Bone.Body).Use(cream).Ball(new(0, 0.60f, 0.03f), new(0.20f, 0.23f, 0.18f), box: 0.2f, steps: 4);
        s.Use(coat).Ball(new(0, 0.60f, -0.04f), new(0.255f, 0.25f, 0.19f), box: 0.25f)
            .ForEachSide(side => s.Tube([new(side * 0.15f, 0.80f, 0.05f), new(side * 0.19f, 0.62f, 0.13f), new(side * 0.21f, 0.44f, 0.14f),
                new(side * 0.26f, 0.30f, 0.12f)], [0.07f, 0.09f, 0.09f, 0.06f], 0.6f, steps: 2));
        s.Use(leather).Ball(new(0, 0.46f, -0.01f), new(0.30f, 0.045f, 0.245f), box: 0.4f, steps: 4)
            .Use(brass).Ball(new(0, 0.46f, 0.235f), new(0.065f, 0.06f, 0.03f), box: 0.5f);
        s.Use("#E23E2A").Lathe([new(0.14f, 0.73f), new(0.28f, 0.73f), new(0.30f, 0.81f), new(0.19f, 0.88f)]);
        s.On(Bone.Cape, p => (0.55f - p.Y) / 0.35f).Use(Paint.Fade("#F58A2E", "#8E2B22"))
            .ForEachSide(side => s.Cloth((u, v) => new(side * (0.13f + 0.22f * v) + u * (0.13f + 0.10f * v),
                0.54f - (0.42f + 0.08f * MathF.Cos(u * 5 * side + 1)) * v, -0.17f - 0.34f * v - 0.05f * (1 - u * u)), 0.028f, 8, 5));

        s.Face("#F2B98C", "#F07A1E", "#3A1C2A", tilt: 9).ClosedEyes("#F2B98C").LaughingMouth();
        s.Hair(Paint.Fade("#5A2A3A", "#341828"), steps: 5).Use(Paint.Grow("#3A1C2C", "#7A3A44"));
        s.Strand(34, 60, -30, 12, 0.14f, 0.12f).Strand(46, 56, 8, 12, 0.12f).Strand(50, 50, 52, -2, 0.12f).Strand(-10, 62, -58, 0, 0.13f, 0.12f)
            .Strand(66, 42, 84, -38, 0.10f, 0.14f).Strand(-66, 42, -84, -38, 0.10f, 0.14f);
        s.ForEachSide(side => s.Strand(side * 64, 58, side * 108, -34, 0.17f, 0.14f).Strand(side * 120, 48, side * 136, -38, 0.17f, 0.14f)
            .Strand(side * 164, 40, side * 163, -36, 0.15f, 0.12f).Strand(side * 30, 66, side * 158, 66, 0.15f, 0));

        // Goggles, pushed up on the forehead, where they face the camera above.
        s.Use(leather).Lathe([new(0.42f, -0.045f), new(0.49f, -0.035f), new(0.49f, 0.035f), new(0.42f, 0.045f)],
            Body.HairCentre + new Vector3(0, 0.10f, 0.01f), new(-24, 0, 0), sides: 20, steps: 1, size: new(1, 1, 0.95f));
        s.ForEachSide(side =>
        {
            var position = new Vector3(side * 0.155f, 1.42f, 0.34f);
            s.Use(brass).Ball(position, new(0.125f, 0.125f, 0.07f), new(-38, side * 14, 0))
                .Line(0).Use(Paint.Fade("#FFB02E", "#D9411E"))
                .Ball(position + new Vector3(side * 0.01f, 0.03f, 0.035f), new(0.09f, 0.09f, 0.05f), new(-38, side * 14, 0), steps: 3)
                .Use(Paint.Light("#FFF6D0")).Ball(position + new Vector3(side * 0.01f - 0.03f, 0.085f, 0.065f), new(0.03f, 0.018f, 0.02f), new(-38, 0, 30),
                    steps: 2).Line(1);
        });

        // The plait stands out behind and burns at its end.
        s.On(Bone.Hair).Use(Paint.Fade("#6B303C", "#3A1C2C"));
        Vector3[] plait = [new(0.06f, 1.44f, -0.38f), new(0.17f, 1.54f, -0.50f), new(0.24f, 1.68f, -0.57f), new(0.36f, 1.81f, -0.60f)];
        for (var i = 0; i < 4; i++)
            s.Ball(plait[i], new Vector3(0.15f, 0.115f, 0.13f) * (1 - i * 0.10f), new(-45 + i * 15, 0, i % 2 * 40 - 20), steps: i < 2 ? 4 : 3);
        s.Use(hot).Tube([plait[3], plait[3] + new Vector3(0.10f, 0.16f, 0), plait[3] + new Vector3(0.05f, 0.38f, -0.04f),
            plait[3] + new Vector3(0.24f, 0.64f, -0.08f)], [0.15f, 0.20f, 0.12f, 0.01f]);
        s.Line(0).Use(flame)
            .Tube([plait[3] + new Vector3(0.03f, 0.06f, 0.12f), plait[3] + new Vector3(0.10f, 0.18f, 0.17f),
                plait[3] + new Vector3(0.07f, 0.38f, 0.07f)], [0.10f, 0.13f, 0.01f], 0.6f, Vector3.UnitZ, steps: 5).Line(1);

        s.ForEachSide(side =>
        {
            var grip = side > 0 ? Body.GripL : Body.GripR;
            Vector3 At(float y, float z) => grip + new Vector3(0, y, z);
            s.On(side > 0 ? Bone.HandL : Bone.Tool)
                .Use("#8A4A32").Tube([At(-0.10f, -0.10f), At(0.05f, 0), At(0.08f, 0.34f)], [0.055f, 0.06f, 0.055f], steps: 2);
            s.Use(iron).Tube([At(0.14f, -0.04f), At(0.14f, 0.36f), At(0.14f, 0.54f)], [0.07f, 0.065f, 0.12f], steps: 2)
                .Use(brass).Ball(At(0.13f, 0.20f), new(0.085f, 0.095f, 0.03f), steps: 3)
                .Ball(At(0.23f, 0), new(0.03f, 0.07f, 0.05f), new(-30, 0, 0), steps: 3);
            s.Lathe([new(0.08f, -0.04f), new(0.15f, 0), new(0.15f, 0.05f), new(0.09f, 0.05f)], At(0.14f, 0.56f), new(90, 0, 0), sides: 12, steps: 1)
                .Use(flame).Ball(At(0.14f, 0.62f), new(0.095f, 0.095f, 0.04f), steps: 3);
        });
        return s;
    }
}
