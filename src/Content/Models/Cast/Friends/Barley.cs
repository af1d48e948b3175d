namespace Content;

/// <summary>Friends of the players: villagers and companions. They have the heroes' bones, so that the heroes' movements fit them.</summary>
public static partial class FriendRecipes
{
    /// <summary>Villager: a gardener with a straw hat and a basket of fruit.</summary>
    public static Sculpt Barley(float detail)
    {
        Paint denim = Paint.Fade(top: "#5E7FD0", bottom: "#3A4F96"), linen = Paint.Fade(top: "#FFF4DC", bottom: "#E8CFA8"), leather = "#8A4F36",
            straw = Paint.Fade(top: "#FFE08A", bottom: "#E0A046"), red = "#E8504A", hair = Paint.Grow(root: "#A5562E", tip: "#D98A4A");
        var s = new Sculpt(detail).HeroPivots().Legs(trousers: denim, boots: leather, cuffs: linen).Arms(sleeve: linen, glove: "#F9CDA6", cuff: linen);
        s.On(Bone.Body).Use(linen).Ball(Up(0.60f), width: 0.49f, height: 0.50f, depth: 0.39f, box: 0.2f, taper: -0.08f)
            .Use(denim).Ball(Up(0.50f), width: 0.524f, height: 0.30f, depth: 0.43f, box: 0.35f)
            .Ball(Up(0.62f).Ahead(0.13f), width: 0.30f, height: 0.26f, depth: 0.18f, box: 0.6f);
        s.BothSides(() => s.Tube([
            (Left(0.12f).Up(0.70f).Ahead(0.19f), radius: 0.035f),
            (Left(0.14f).Up(0.82f).Ahead(0.04f), 0.035f),
            (Left(0.12f).Up(0.66f).Back(0.19f), 0.035f),
        ], thickness: 0.6f).Use(Paint.Metal("#FFC64B")).Ball(Left(0.12f).Up(0.70f).Ahead(0.215f), radius: 0.035f).Use(denim));
        s.Use(red).Ring(Up(0.80f).Ahead(0.01f), radius: 0.155f, tubeRadius: 0.055f, Up(1).Ahead(0.2f), sides: 14)
            .Plate([new(-0.10f, 0), new(0, -0.17f), new(0.10f, 0)], halfThickness: 0.04f, Up(0.80f).Back(0.19f), Turned(forward: 20));

        s.Face("#FAD0A8", iris: "#6FA04A", brow: "#8A4A2C", tilt: -12).ClosedEyes("#FAD0A8");
        s.Use("#E8966A", outline: 0).BothSides(() =>
        {
            foreach (var (yaw, pitch) in new[] { (33, -17), (39, -15), (36, -20) })
                s.Spot(Body.Head, Body.HeadSize, Toward(left: yaw, up: pitch), width: 0.024f, height: 0.024f, thickness: 0.016f);
        });
        s.Hair(Paint.Fade(top: "#B5623A", bottom: "#8A4428"))
            .Use(hair).Strand(from: Toward(right: 16, up: 56), to: Toward(left: 26, up: 14), width: 0.26f)
            .Strand(from: Toward(left: 14, up: 56), to: Toward(right: 22, up: 12), width: 0.26f)
            .Strand(from: Toward(left: 36, up: 52), to: Toward(left: 56), width: 0.24f)
            .Strand(from: Toward(right: 36, up: 52), to: Toward(right: 56), width: 0.24f)
            .Strand(from: Toward(left: 64, up: 40), to: Toward(left: 80, down: 34), width: 0.20f)
            .Strand(from: Toward(right: 64, up: 40), to: Toward(right: 80, down: 34), width: 0.20f);
        // Two short plaits, tied with red.
        s.On(Bone.Hair).BothSides(() => s.Use(hair).Tube([
            (Left(0.38f).Up(0.94f).Back(0.12f), radius: 0.09f),
            (Left(0.50f).Up(0.80f).Back(0.10f), 0.105f),
            (Left(0.52f).Up(0.62f).Back(0.04f), 0.07f),
        ]).Use(red).Ball(Left(0.525f).Up(0.61f).Back(0.035f), width: 0.15f, height: 0.08f, depth: 0.15f).Use(hair).Tube([
            (Left(0.525f).Up(0.60f).Back(0.03f), radius: 0.06f),
            (Left(0.56f).Up(0.47f), 0.015f),
        ], steps: 2));
        // The hat sits far back, so that it frames the face from above.
        Vector3 crown = Body.Head.Up(0.27f).Back(0.16f), tilt = Turned(back: 34, leanRight: 5);
        s.On(Bone.Head)
            .Use(straw).Lathe([(radius: 0, height: 0.31f), (0.20f, 0.29f), (0.31f, 0.18f), (0.34f, 0.02f), (0.56f, -0.02f), (0.72f, 0.05f), (0.73f, 0.015f),
                (0.56f, -0.07f), (0.30f, -0.05f)], crown, rotation: tilt, sides: 22);
        s.Use(red).Lathe([(radius: 0.32f, height: 0.01f), (0.36f, 0.02f), (0.345f, 0.10f), (0.31f, 0.10f)], crown, rotation: tilt, sides: 20, steps: 1);
        foreach (var (x, z, petal) in new[] { (0.30f, 0.26f, "#FFFFFF"), (0.16f, 0.34f, "#FFC64B") })
        {
            var position = crown + Vector3.Transform(new Vector3(x, 0.09f, z), Compass.RotationMatrix(tilt));
            for (var i = 0; i < 5; i++)
                s.Use(petal).Ball(position + Compass.ClockDirection(i * 72) * 0.055f, width: 0.084f, height: 0.084f, depth: 0.05f);
            s.Use("#E8504A").Ball(position.Up(0.01f).Ahead(0.03f), radius: 0.032f);
        }

        // The basket hangs from the left hand.
        Vector3 hand = Body.GripL, basket = hand.Left(0.04f).Down(0.24f).Ahead(0.06f);
        s.On(Bone.HandL)
            .Use(Paint.Fade(top: "#D99A5A", bottom: "#9A5A36")).Lathe([(radius: 0.05f, height: -0.08f), (0.15f, -0.08f), (0.21f, 0.07f), (0.17f, 0.07f),
                (0.05f, 0.03f)], basket, sides: 14, steps: 1)
            .Ring(basket.Up(0.07f), radius: 0.195f, tubeRadius: 0.032f, direction: default, sides: 14)
            .Tube([
                (basket.Up(0.06f).Back(0.19f), radius: 0.025f),
                (basket.Up(0.25f).Back(0.10f), 0.025f),
                (basket.Up(0.25f).Ahead(0.10f), 0.025f),
                (basket.Up(0.06f).Ahead(0.19f), 0.025f),
            ], sides: 6, steps: 2);
        foreach (var (x, z, fruit) in new[]
        {
            (0.07f, 0.08f, "#F0503E"),
            (-0.08f, 0.05f, "#FFB03A"),
            (0.02f, -0.09f, "#E8504A"),
            (0.11f, -0.04f, "#9ACB3E"),
        })
            s.Use(Paint.Metal(fruit, shine: 0.5f)).Ball(basket.Left(x).Up(0.11f).Ahead(z), radius: 0.085f);
        return s;
    }
}
