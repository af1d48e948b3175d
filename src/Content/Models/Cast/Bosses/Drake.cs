namespace Content;

/// <summary>The bosses: about 3 units high, with wide wings or arms, and with details on the back, which the player sees from above.</summary>
public static partial class BossRecipes
{
    /// <summary>A crowned dragon: a head as big as its belly, wide wings, a row of plates down the back.</summary>
    public static Sculpt Drake(float detail)
    {
        Paint skin = Paint.Fade("#E23D5A", "#8A1E4C"), belly = Paint.Fade("#FFD9A0", "#F09A68"), horn = Paint.Fade("#FFF3DC", "#C98F6A"),
            plate = Paint.Fade("#FFB84A", "#D9482F"), web = Paint.Fade("#FF9A4A", "#C92F55"), gold = Paint.Metal("#FFD04F"), dark = "#3A1530",
            eye = Paint.Light("#FFF07A");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.7f, 0).Pivot(Bone.Head, 0, 1.65f, 0.35f).Pivot(Bone.Extra, 0, 0, 0)
            .Pivot(Bone.ArmL, 0.62f, 1.25f, 0.30f).Pivot(Bone.HandL, 0.9f, 0.9f, 0.45f).Pivot(Bone.ArmR, -0.62f, 1.25f, 0.30f)
            .Pivot(Bone.HandR, -0.9f, 0.9f, 0.45f).Pivot(Bone.LegL, 0.50f, 0.65f, -0.05f).Pivot(Bone.LegR, -0.50f, 0.65f, -0.05f)
            .Pivot(Bone.WingL, 0.40f, 1.55f, -0.40f).Pivot(Bone.WingR, -0.40f, 1.55f, -0.40f).Pivot(Bone.Tail, 0, 0.65f, -0.55f)
            .Pivot(Bone.TailEnd, 0.25f, 0.35f, -1.4f);

        s.On(Bone.Body).Use(skin).Ball(new(0, 1.0f, -0.05f), new(0.80f, 0.78f, 0.70f), taper: -0.10f, steps: 8)
            .Use(belly).Ball(new(0, 0.92f, 0.16f), new(0.62f, 0.66f, 0.58f), taper: -0.1f, steps: 7);
        s.Line(0).Use("#E8875A");
        for (var i = 0; i < 4; i++)
            s.Spot(new(0, 0.92f, 0.16f), new(0.62f, 0.66f, 0.58f), 0, 32 - i * 20, new(0.34f + 0.06f * MathF.Sin(i), 0.022f, 0.02f));
        s.Line(1);

        Vector3 head = new(0, 2.02f, 0.50f), headSize = new(0.62f, 0.50f, 0.52f);
        s.On(Bone.Head).Use(skin).Tube([new(0, 1.45f, 0.15f), new(0, 1.85f, 0.42f)], [0.46f, 0.42f], steps: 2).Ball(head, headSize, box: 0.1f, steps: 8);
        s.Use(Paint.Fade("#F2566A", "#B32C50"))
            .Ball(head + new Vector3(0, -0.10f, 0.42f), new(0.42f, 0.26f, 0.36f), new(10, 0, 0), box: 0.2f, steps: 6);
        s.Use(belly).Ball(head + new Vector3(0, -0.30f, 0.32f), new(0.40f, 0.13f, 0.40f), new(14, 0, 0), box: 0.2f);
        s.Line(0).Use(dark).ForEachSide(side => s.Ball(head + new Vector3(side * 0.14f, 0.02f, 0.74f), new(0.05f, 0.04f, 0.04f)));
        s.ForEachSide(side => s.Use(dark).Spot(head, headSize, side * 34, 14, new(0.16f, 0.14f, 0.06f), steps: 5)
            .Use(eye).Spot(head, headSize, side * 34, 13, new(0.125f, 0.105f, 0.05f), lift: 0.03f, steps: 5)
            .Use(dark).Spot(head, headSize, side * 31, 12, new(0.035f, 0.085f, 0.03f), lift: 0.075f)
            .Line(1).Use("#7A1840").Spot(head, headSize, side * 34, 31, new(0.23f, 0.07f, 0.12f), roll: side * 24, lift: 0.02f, steps: 4).Line(0));
        s.Line(1).ForEachSide(side => s.Use(horn)
            .Tube([head + new Vector3(side * 0.36f, 0.30f, -0.12f), head + new Vector3(side * 0.80f, 0.48f, -0.28f),
                head + new Vector3(side * 1.05f, 0.86f, -0.20f), head + new Vector3(side * 0.88f, 1.20f, 0.08f)], [0.19f, 0.18f, 0.12f, 0.01f],
                sides: 10, steps: 5)
            .Tube([head + new Vector3(side * 0.50f, -0.12f, 0.02f), head + new Vector3(side * 0.82f, -0.10f, -0.08f)], [0.11f, 0.01f], steps: 2)
            .Line(0).Use("#FFFFFF").Tube([head + new Vector3(side * 0.27f, -0.20f, 0.66f), head + new Vector3(side * 0.28f, -0.36f, 0.70f)],
                [0.055f, 0.006f], steps: 2).Line(1));

        // The crown.
        var crown = head + new Vector3(0, 0.46f, -0.02f);
        s.Use(gold).Lathe([new(0.20f, 0), new(0.26f, 0), new(0.29f, 0.15f), new(0.25f, 0.15f), new(0.20f, 0.03f)], crown, new(-8, 0, 0), sides: 20,
            steps: 1);
        foreach (var spoke in Compass.Spokes(6))
            s.Use(gold).Tube([crown + spoke.At(0.26f, 0.12f), crown + spoke.At(0.32f, 0.32f)], [0.075f, 0.012f])
                .Use(Paint.Light("#7CF0FF", 0.7f)).Ball(crown + spoke.At(0.33f, 0.33f), new(0.045f));

        s.ForEachSide(side =>
        {
            var (arm, hand) = side > 0 ? (Bone.ArmL, Bone.HandL) : (Bone.ArmR, Bone.HandR);
            s.On(arm, p => (1.05f - p.Y) / 0.25f)
                .Use(skin).Tube([new(side * 0.55f, 1.25f, 0.25f), new(side * 0.92f, 0.95f, 0.40f), new(side * 0.90f, 0.70f, 0.68f)],
                    [0.22f, 0.19f, 0.19f]);
            s.On(hand).Use(skin).Ball(new(side * 0.90f, 0.66f, 0.74f), new(0.20f, 0.17f, 0.20f));
            for (var i = -1; i < 2; i++)
                s.Use(horn).Tube([new(side * 0.90f + i * 0.12f, 0.64f, 0.88f), new(side * 0.90f + i * 0.15f, 0.54f, 1.08f)], [0.06f, 0.008f],
                    steps: 2);
            s.On(side > 0 ? Bone.LegL : Bone.LegR).Use(skin).Ball(new(side * 0.58f, 0.52f, 0.02f), new(0.32f, 0.40f, 0.38f))
                .Ball(new(side * 0.62f, 0.14f, 0.22f), new(0.27f, 0.15f, 0.36f), box: 0.1f);
            for (var i = -1; i < 2; i++)
                s.Use(horn).Tube([new(side * 0.62f + i * 0.16f, 0.12f, 0.50f), new(side * 0.62f + i * 0.18f, 0.05f, 0.70f)], [0.07f, 0.01f],
                    steps: 2);

            // A wing: three fingers and a scalloped web between them.
            s.On(side > 0 ? Bone.WingL : Bone.WingR);
            Vector3 shoulder = new(side * 0.40f, 1.55f, -0.40f), wrist = new(side * 1.55f, 2.20f, -0.50f);
            Vector3[] tips = [new(side * 3.05f, 2.00f, 0.10f), new(side * 2.95f, 1.45f, -0.85f), new(side * 1.95f, 1.00f, -1.35f),
                new(side * 0.60f, 0.95f, -0.95f)];
            s.Use(skin).Tube([shoulder, new(side * 0.95f, 2.05f, -0.48f), wrist], [0.16f, 0.13f, 0.10f]);
            for (var i = 0; i < 3; i++)
            {
                s.Use(skin).Tube([wrist, (wrist + tips[i]) / 2 + new Vector3(0, 0.14f, 0), tips[i]], [0.085f, 0.06f, 0.012f]);
                Vector3 from = tips[i], to = tips[i + 1];
                s.Use(web).Cloth((u, v) =>
                {
                    var edge = Vector3.Lerp(from, to, (u + 1) / 2);
                    var reach = v * (1 - 0.20f * (1 - u * u));
                    return Vector3.Lerp(wrist, edge, reach) + new Vector3(0, 0.14f * MathF.Sin(reach * MathF.PI) - 0.08f * (1 - u * u) * v,
                        0);
                }, 0.02f, 5, 5);
            }
            s.Use(web).Cloth((u, v) => Vector3.Lerp(Vector3.Lerp(shoulder, wrist, (u + 1) / 2), tips[3], v * 0.98f), 0.02f, 5, 4);
            s.Use(horn).Tube([wrist, wrist + new Vector3(side * 0.06f, 0.26f, 0.20f)], [0.085f, 0.008f], steps: 2);
        });

        s.On(Bone.Tail, p => (-p.Z - 1.0f) / 0.7f)
            .Use(skin).Tube([new(0, 0.70f, -0.45f), new(0.10f, 0.42f, -1.05f), new(0.45f, 0.28f, -1.55f), new(1.0f, 0.30f, -1.80f),
                new(1.45f, 0.48f, -1.65f)], [0.46f, 0.34f, 0.24f, 0.16f, 0.08f], sides: 10);
        s.Use(plate).Add(Solid.Plate([new(-0.20f, -0.05f), new(-0.26f, 0.20f), new(0, 0.52f), new(0.26f, 0.20f), new(0.20f, -0.05f)], 0.08f),
            new(1.42f, 0.46f, -1.66f), Vector3.One, new(70, 60, 0));

        Vector3[] ridge = [new(0, 2.45f, 0.05f), new(0, 2.05f, -0.18f), new(0, 1.70f, -0.52f), new(0, 1.35f, -0.74f), new(0, 0.98f, -0.86f),
            new(0.10f, 0.72f, -1.10f), new(0.38f, 0.50f, -1.50f)];
        for (var i = 0; i < ridge.Length; i++)
            s.On(i < 2 ? Bone.Head : i < 5 ? Bone.Body : Bone.Tail)
                .Use(plate).Tube([ridge[i], ridge[i] + new Vector3(0, 0.16f, -0.12f), ridge[i] + new Vector3(0, 0.34f, -0.34f)],
                    [0.16f - i * 0.008f, 0.12f, 0.01f], 1.4f, Vector3.UnitY, steps: 3);
        return s;
    }
}
