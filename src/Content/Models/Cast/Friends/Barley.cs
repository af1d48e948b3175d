namespace Content;

/// <summary>Friends of the players: villagers and companions. They have the heroes' bones, so that the heroes' movements fit them.</summary>
public static partial class FriendRecipes
{
    /// <summary>Villager: a gardener with a straw hat and a basket of fruit.</summary>
    public static Sculpt Barley(float detail)
    {
        Paint denim = Paint.Fade("#5E7FD0", "#3A4F96"), linen = Paint.Fade("#FFF4DC", "#E8CFA8"), leather = "#8A4F36",
            straw = Paint.Fade("#FFE08A", "#E0A046"), red = "#E8504A", hair = Paint.Grow("#A5562E", "#D98A4A");
        var s = new Sculpt(detail).HeroPivots().Legs(denim, leather, linen).Arms(linen, "#F9CDA6", linen);
        s.On(Bone.Body).Use(linen).Ball(new(0, 0.60f, 0), new(0.245f, 0.25f, 0.195f), box: 0.2f, taper: -0.08f)
            .Use(denim).Ball(new(0, 0.50f, 0), new(0.262f, 0.15f, 0.215f), box: 0.35f)
            .Ball(new(0, 0.62f, 0.13f), new(0.15f, 0.13f, 0.09f), box: 0.6f);
        s.ForEachSide(side => s.Tube([new(side * 0.12f, 0.70f, 0.19f), new(side * 0.14f, 0.82f, 0.04f), new(side * 0.12f, 0.66f, -0.19f)],
            [0.035f, 0.035f, 0.035f], 0.6f).Use(Paint.Metal("#FFC64B")).Ball(new(side * 0.12f, 0.70f, 0.215f), new(0.035f)).Use(denim));
        s.Use(red).Ring(new(0, 0.80f, 0.01f), 0.155f, 0.055f, new(0, 1, 0.2f), 14)
            .Plate([new(-0.10f, 0), new(0, -0.17f), new(0.10f, 0)], 0.04f, new(0, 0.80f, -0.19f), new(20, 0, 0));

        s.Face("#FAD0A8", "#6FA04A", "#8A4A2C", tilt: -12).ClosedEyes("#FAD0A8");
        s.Line(0).Use("#E8966A").ForEachSide(side =>
        {
            foreach (var (yaw, pitch) in new[] { (33, -17), (39, -15), (36, -20) })
                s.Spot(Body.Head, Body.HeadSize, side * yaw, pitch, new(0.012f, 0.012f, 0.008f));
        }).Line(1);
        s.Hair(Paint.Fade("#B5623A", "#8A4428")).Use(hair).Strand(-16, 56, 26, 14, 0.13f).Strand(14, 56, -22, 12, 0.13f).Strand(36, 52, 56, 0, 0.12f)
            .Strand(-36, 52, -56, 0, 0.12f).Strand(64, 40, 80, -34, 0.10f).Strand(-64, 40, -80, -34, 0.10f);
        // Two short plaits, tied with red.
        s.On(Bone.Hair)
            .ForEachSide(side => s.Use(hair).Tube([new(side * 0.38f, 0.94f, -0.12f), new(side * 0.50f, 0.80f, -0.10f), new(side * 0.52f, 0.62f, -0.04f)],
                [0.09f, 0.105f, 0.07f]).Use(red).Ball(new(side * 0.525f, 0.61f, -0.035f), new(0.075f, 0.04f, 0.075f))
                .Use(hair).Tube([new(side * 0.525f, 0.60f, -0.03f), new(side * 0.56f, 0.47f, 0)], [0.06f, 0.015f], steps: 2));
        // The hat sits far back, so that it frames the face from above.
        Vector3 crown = Body.Head + new Vector3(0, 0.27f, -0.16f), tilt = new(-34, 0, 5);
        s.On(Bone.Head)
            .Use(straw).Lathe([new(0, 0.31f), new(0.20f, 0.29f), new(0.31f, 0.18f), new(0.34f, 0.02f), new(0.56f, -0.02f), new(0.72f, 0.05f),
                new(0.73f, 0.015f), new(0.56f, -0.07f), new(0.30f, -0.05f)], crown, tilt, sides: 22);
        s.Use(red).Lathe([new(0.32f, 0.01f), new(0.36f, 0.02f), new(0.345f, 0.10f), new(0.31f, 0.10f)], crown, tilt, sides: 20, steps: 1);
        foreach (var (x, z, petal) in new[] { (0.30f, 0.26f, "#FFFFFF"), (0.16f, 0.34f, "#FFC64B") })
        {
            var position = crown + Vector3.Transform(new Vector3(x, 0.09f, z), Compass.RotationMatrix(tilt));
            for (var i = 0; i < 5; i++)
                s.Use(petal).Ball(position + Compass.ClockDirection(i * 72) * 0.055f, new(0.042f, 0.042f, 0.025f));
            s.Use("#E8504A").Ball(position + new Vector3(0, 0.01f, 0.03f), new(0.032f));
        }

        // The basket hangs from the left hand.
        Vector3 hand = Body.GripL, basket = hand + new Vector3(0.04f, -0.24f, 0.06f);
        s.On(Bone.HandL).Use(Paint.Fade("#D99A5A", "#9A5A36"))
            .Lathe([new(0.05f, -0.08f), new(0.15f, -0.08f), new(0.21f, 0.07f), new(0.17f, 0.07f), new(0.05f, 0.03f)], basket, sides: 14, steps: 1)
            .Ring(basket + new Vector3(0, 0.07f, 0), 0.195f, 0.032f, default, 14)
            .Tube([basket + new Vector3(0, 0.06f, -0.19f), basket + new Vector3(0, 0.25f, -0.10f), basket + new Vector3(0, 0.25f, 0.10f),
                basket + new Vector3(0, 0.06f, 0.19f)], [0.025f, 0.025f, 0.025f, 0.025f], sides: 6, steps: 2);
        foreach (var (x, z, fruit) in new[]
        {
            (0.07f, 0.08f, "#F0503E"),
            (-0.08f, 0.05f, "#FFB03A"),
            (0.02f, -0.09f, "#E8504A"),
            (0.11f, -0.04f, "#9ACB3E"),
        })
            s.Use(Paint.Metal(fruit, 0.5f)).Ball(basket + new Vector3(x, 0.11f, z), new(0.085f));
        return s;
    }
}
