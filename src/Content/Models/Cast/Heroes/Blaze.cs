namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Fire: a gunslinger in a long coat, goggles up, a plait that burns like a fuse, two flared flintlocks.</summary>
    public static Sculpt Blaze(float detail)
    {
        Paint coat = Paint.Fade(top: "#FFA23A", bottom: "#D9591E"), leather = "#5A2B30", cream = "#FFF0D6", brass = Paint.Metal("#FFC64B"),
            iron = Paint.Metal("#8C7A86"), hot = Paint.Light("#FF7A1E", glow: 0.9f), flame = Paint.Light("#FFD84A", glow: 1);
        var s = new Sculpt(detail)
            .HeroPivots()
            .Pivot(Bone.Hair, Up(1.36f).Back(0.34f))
            .Legs(trousers: "#4A2C3C", boots: leather, cuffs: brass)
            .Arms(sleeve: coat, glove: leather, cuff: cream);

        // The coat is open over a pale shirt; its tails are split and singed.
        s.On(Bone.Body).Use(cream).Ball(Up(0.60f).Ahead(0.03f), width: 0.40f, height: 0.46f, depth: 0.36f, box: 0.2f, steps: 4);
        s.Use(coat).Ball(Up(0.60f).Back(0.04f), width: 0.51f, height: 0.50f, depth: 0.38f, box: 0.25f)
            .BothSides(() => s.Tube([
                (Left(0.15f).Up(0.80f).Ahead(0.05f), radius: 0.07f),
                (Left(0.19f).Up(0.62f).Ahead(0.13f), 0.09f),
                (Left(0.21f).Up(0.44f).Ahead(0.14f), 0.09f),
                (Left(0.26f).Up(0.30f).Ahead(0.12f), 0.06f),
            ], thickness: 0.6f, steps: 2));
        s.Use(leather).Ball(Up(0.46f).Back(0.01f), width: 0.60f, height: 0.09f, depth: 0.49f, box: 0.4f, steps: 4)
            .Use(brass).Ball(Up(0.46f).Ahead(0.235f), width: 0.13f, height: 0.12f, depth: 0.06f, box: 0.5f);
        s.Use("#E23E2A").Lathe([(radius: 0.14f, height: 0.73f), (0.28f, 0.73f), (0.30f, 0.81f), (0.19f, 0.88f)]);
        s.On(Bone.Cape, p => (0.55f - p.Y) / 0.35f)
            .Use(Paint.Fade(top: "#F58A2E", bottom: "#8E2B22")).ForEachSide(side =>
                s.Cloth((u, v) => new(side * (0.13f + 0.22f * v) + u * (0.13f + 0.10f * v), 0.54f - (0.42f + 0.08f * MathF.Cos(u * 5 * side + 1)) * v,
                -0.17f - 0.34f * v - 0.05f * (1 - u * u)), halfThickness: 0.028f, columns: 8, rows: 5));

        s.Face("#F2B98C", iris: "#F07A1E", brow: "#3A1C2A", tilt: 9).ClosedEyes("#F2B98C").LaughingMouth();
        s.Hair(Paint.Fade(top: "#5A2A3A", bottom: "#341828"), steps: 5).Use(Paint.Grow(root: "#3A1C2C", tip: "#7A3A44"));
        s.Strand(from: Toward(left: 34, up: 60), to: Toward(right: 30, up: 12), width: 0.28f, flick: 0.12f)
            .Strand(from: Toward(left: 46, up: 56), to: Toward(left: 8, up: 12), width: 0.24f)
            .Strand(from: Toward(left: 50, up: 50), to: Toward(left: 52, down: 2), width: 0.24f)
            .Strand(from: Toward(right: 10, up: 62), to: Toward(right: 58), width: 0.26f, flick: 0.12f)
            .Strand(from: Toward(left: 66, up: 42), to: Toward(left: 84, down: 38), width: 0.20f, flick: 0.14f)
            .Strand(from: Toward(right: 66, up: 42), to: Toward(right: 84, down: 38), width: 0.20f, flick: 0.14f);
        s.BothSides(() => s.Strand(from: Toward(left: 64, up: 58), to: Toward(left: 108, down: 34), width: 0.34f, flick: 0.14f)
            .Strand(from: Toward(left: 120, up: 48), to: Toward(left: 136, down: 38), width: 0.34f, flick: 0.14f)
            .Strand(from: Toward(left: 164, up: 40), to: Toward(left: 163, down: 36), width: 0.30f, flick: 0.12f)
            .Strand(from: Toward(left: 30, up: 66), to: Toward(left: 158, up: 66), width: 0.30f, flick: 0));

        // Goggles, pushed up on the forehead, where they face the camera above.
        s.Use(leather).Lathe([(radius: 0.42f, height: -0.045f), (0.49f, -0.035f), (0.49f, 0.035f), (0.42f, 0.045f)], Body.HairCentre.Up(0.10f).Ahead(0.01f),
            Turned(back: 24), sides: 20, steps: 1, size: new(1, 1, 0.95f));
        s.ForEachSide(side =>
        {
            var position = new Vector3(side * 0.155f, 1.42f, 0.34f);
            s.Use(brass).Ball(position, width: 0.25f, height: 0.25f, depth: 0.14f, Turned(back: 38, left: side * 14))
                .Use(Paint.Fade(top: "#FFB02E", bottom: "#D9411E"), outline: 0).Ball(position.Left(side * 0.01f).Up(0.03f).Ahead(0.035f), width: 0.18f,
                    height: 0.18f, depth: 0.10f, Turned(back: 38, left: side * 14), steps: 3)
                .Use(Paint.Light("#FFF6D0"), outline: 0).Ball(position.Left(side * 0.01f - 0.03f).Up(0.085f).Ahead(0.065f), width: 0.06f, height: 0.036f,
                    depth: 0.04f, Turned(back: 38, leanRight: 30), steps: 2);
        });

        // The plait stands out behind and burns at its end.
        s.On(Bone.Hair).Use(Paint.Fade(top: "#6B303C", bottom: "#3A1C2C"));
        Vector3[] plait = [new(0.06f, 1.44f, -0.38f), new(0.17f, 1.54f, -0.50f), new(0.24f, 1.68f, -0.57f), new(0.36f, 1.81f, -0.60f)];
        for (var i = 0; i < 4; i++)
            s.Ball(plait[i], new Vector3(0.15f, 0.115f, 0.13f) * (1 - i * 0.10f), Turned(forward: -45 + i * 15, leanRight: i % 2 * 40 - 20),
                steps: i < 2 ? 4 : 3);
        s.Use(hot).Tube([
            (plait[3], radius: 0.15f),
            (plait[3].Left(0.10f).Up(0.16f), 0.20f),
            (plait[3].Left(0.05f).Up(0.38f).Back(0.04f), 0.12f),
            (plait[3].Left(0.24f).Up(0.64f).Back(0.08f), 0.01f),
        ]);
        s.Use(flame, outline: 0).Tube([
            (plait[3].Left(0.03f).Up(0.06f).Ahead(0.12f), radius: 0.10f),
            (plait[3].Left(0.10f).Up(0.18f).Ahead(0.17f), 0.13f),
            (plait[3].Left(0.07f).Up(0.38f).Ahead(0.07f), 0.01f),
        ], thickness: 0.6f, up: Ahead(1), steps: 5);

        s.ForEachSide(side =>
        {
            var grip = side > 0 ? Body.GripL : Body.GripR;
            Vector3 At(float y, float z) => grip + new Vector3(0, y, z);
            s.On(side > 0 ? Bone.HandL : Bone.Tool).Use("#8A4A32").Tube([
                (At(-0.10f, -0.10f), radius: 0.055f),
                (At(0.05f, 0), 0.06f),
                (At(0.08f, 0.34f), 0.055f),
            ], steps: 2);
            s.Use(iron).Tube([(At(0.14f, -0.04f), radius: 0.07f), (At(0.14f, 0.36f), 0.065f), (At(0.14f, 0.54f), 0.12f)], steps: 2)
                .Use(brass).Ball(At(0.13f, 0.20f), width: 0.17f, height: 0.19f, depth: 0.06f, steps: 3)
                .Ball(At(0.23f, 0), width: 0.06f, height: 0.14f, depth: 0.10f, Turned(back: 30), steps: 3);
            s.Lathe([(radius: 0.08f, height: -0.04f), (0.15f, 0), (0.15f, 0.05f), (0.09f, 0.05f)], At(0.14f, 0.56f), Turned(forward: 90), sides: 12, steps: 1)
                .Use(flame).Ball(At(0.14f, 0.62f), width: 0.19f, height: 0.19f, depth: 0.08f, steps: 3);
        });
        return s;
    }
}
