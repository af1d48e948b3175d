namespace Content;

/// <summary>The bosses: about 3 units high, with wide wings or arms, and with details on the back, which the player sees from above.</summary>
public static partial class BossRecipes
{
    /// <summary>A crowned dragon: a head as big as its belly, wide wings, a row of plates down the back.</summary>
    public static Sculpt Drake(float detail)
    {
        Paint skin = Paint.Fade(top: "#E23D5A", bottom: "#8A1E4C"), belly = Paint.Fade(top: "#FFD9A0", bottom: "#F09A68"),
            horn = Paint.Fade(top: "#FFF3DC", bottom: "#C98F6A"),
            plate = Paint.Fade(top: "#FFB84A", bottom: "#D9482F"), web = Paint.Fade(top: "#FF9A4A", bottom: "#C92F55"), gold = Paint.Metal("#FFD04F"),
                dark = "#3A1530",
            eye = Paint.Light("#FFF07A");
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.7f))
            .Pivot(Bone.Head, Up(1.65f).Ahead(0.35f))
            .Pivot(Bone.Extra, Up(0))
            .Pivot(Bone.ArmL, Left(0.62f).Up(1.25f).Ahead(0.30f))
            .Pivot(Bone.HandL, Left(0.9f).Up(0.9f).Ahead(0.45f))
            .Pivot(Bone.ArmR, Right(0.62f).Up(1.25f).Ahead(0.30f))
            .Pivot(Bone.HandR, Right(0.9f).Up(0.9f).Ahead(0.45f))
            .Pivot(Bone.LegL, Left(0.50f).Up(0.65f).Back(0.05f))
            .Pivot(Bone.LegR, Right(0.50f).Up(0.65f).Back(0.05f))
            .Pivot(Bone.WingL, Left(0.40f).Up(1.55f).Back(0.40f))
            .Pivot(Bone.WingR, Right(0.40f).Up(1.55f).Back(0.40f))
            .Pivot(Bone.Tail, Up(0.65f).Back(0.55f))
            .Pivot(Bone.TailEnd, Left(0.25f).Up(0.35f).Back(1.4f));

        s.On(Bone.Body).Use(skin).Ball(Up(1.0f).Back(0.05f), width: 1.60f, height: 1.56f, depth: 1.40f, taper: -0.10f, steps: 8)
            .Use(belly).Ball(Up(0.92f).Ahead(0.16f), width: 1.24f, height: 1.32f, depth: 1.16f, taper: -0.1f, steps: 7);
        s.Use("#E8875A", outline: 0);
        for (var i = 0; i < 4; i++)
            s.Spot(new(0, 0.92f, 0.16f), new(0.62f, 0.66f, 0.58f), 0, 32 - i * 20, new(0.34f + 0.06f * MathF.Sin(i), 0.022f, 0.02f));

        Vector3 head = Up(2.02f).Ahead(0.50f), headSize = Size(width: 1.24f, height: 1.00f, depth: 1.04f);
        s.On(Bone.Head).Use(skin).Tube([(Up(1.45f).Ahead(0.15f), radius: 0.46f), (Up(1.85f).Ahead(0.42f), 0.42f)], steps: 2)
            .Ball(head, headSize, box: 0.1f, steps: 8);
        s.Use(Paint.Fade(top: "#F2566A", bottom: "#B32C50")).Ball(head.Down(0.10f).Ahead(0.42f), width: 0.84f, height: 0.52f, depth: 0.72f,
            Turned(forward: 10), box: 0.2f, steps: 6);
        s.Use(belly).Ball(head.Down(0.30f).Ahead(0.32f), width: 0.80f, height: 0.26f, depth: 0.80f, Turned(forward: 14), box: 0.2f);
        s.Use(dark, outline: 0).BothSides(() => s.Ball(head.Left(0.14f).Up(0.02f).Ahead(0.74f), width: 0.10f, height: 0.08f, depth: 0.08f));
        s.BothSides(() => s.Use(dark, outline: 0).Spot(head, headSize, Toward(left: 34, up: 14), width: 0.32f, height: 0.28f, thickness: 0.12f, steps: 5)
            .Use(eye, outline: 0).Spot(head, headSize, Toward(left: 34, up: 13), width: 0.25f, height: 0.21f, thickness: 0.10f, lift: 0.03f, steps: 5)
            .Use(dark, outline: 0).Spot(head, headSize, Toward(left: 31, up: 12), width: 0.07f, height: 0.17f, thickness: 0.06f, lift: 0.075f)
            .Use("#7A1840").Spot(head, headSize, Toward(left: 34, up: 31), width: 0.46f, height: 0.14f, thickness: 0.24f, roll: 24, lift: 0.02f, steps: 4));
        s.BothSides(() => s.Use(horn).Tube([
            (head.Left(0.36f).Up(0.30f).Back(0.12f), radius: 0.19f),
            (head.Left(0.80f).Up(0.48f).Back(0.28f), 0.18f),
            (head.Left(1.05f).Up(0.86f).Back(0.20f), 0.12f),
            (head.Left(0.88f).Up(1.20f).Ahead(0.08f), 0.01f),
        ], sides: 10, steps: 5).Tube([
            (head.Left(0.50f).Down(0.12f).Ahead(0.02f), radius: 0.11f),
            (head.Left(0.82f).Down(0.10f).Back(0.08f), 0.01f),
        ], steps: 2).Use("#FFFFFF", outline: 0).Tube([
            (head.Left(0.27f).Down(0.20f).Ahead(0.66f), radius: 0.055f),
            (head.Left(0.28f).Down(0.36f).Ahead(0.70f), 0.006f),
        ], steps: 2));

        // The crown.
        var crown = head + new Vector3(0, 0.46f, -0.02f);
        s.Use(gold).Lathe([(radius: 0.20f, height: 0), (0.26f, 0), (0.29f, 0.15f), (0.25f, 0.15f), (0.20f, 0.03f)], crown, Turned(back: 8), sides: 20,
            steps: 1);
        foreach (var spoke in Compass.Spokes(count: 6))
            s.Use(gold).Tube([
                (crown + spoke.At(radius: 0.26f, height: 0.12f), radius: 0.075f),
                (crown + spoke.At(radius: 0.32f, height: 0.32f), 0.012f),
            ])
                .Use(Paint.Light("#7CF0FF", glow: 0.7f)).Ball(crown + spoke.At(radius: 0.33f, height: 0.33f), radius: 0.045f);

        s.ForEachSide(side =>
        {
            var (arm, hand) = side > 0 ? (Bone.ArmL, Bone.HandL) : (Bone.ArmR, Bone.HandR);
            s.On(arm, p => (1.05f - p.Y) / 0.25f).Use(skin).Tube([
                (Left(side * 0.55f).Up(1.25f).Ahead(0.25f), radius: 0.22f),
                (Left(side * 0.92f).Up(0.95f).Ahead(0.40f), 0.19f),
                (Left(side * 0.90f).Up(0.70f).Ahead(0.68f), 0.19f),
            ]);
            s.On(hand).Use(skin).Ball(Left(side * 0.90f).Up(0.66f).Ahead(0.74f), width: 0.40f, height: 0.34f, depth: 0.40f);
            for (var i = -1; i < 2; i++)
                s.Use(horn).Tube([
                    (Left(side * 0.90f + i * 0.12f).Up(0.64f).Ahead(0.88f), radius: 0.06f),
                    (Left(side * 0.90f + i * 0.15f).Up(0.54f).Ahead(1.08f), 0.008f),
                ], steps: 2);
            s.On(side > 0 ? Bone.LegL : Bone.LegR).Use(skin).Ball(Left(side * 0.58f).Up(0.52f).Ahead(0.02f), width: 0.64f, height: 0.80f, depth: 0.76f)
                .Ball(Left(side * 0.62f).Up(0.14f).Ahead(0.22f), width: 0.54f, height: 0.30f, depth: 0.72f, box: 0.1f);
            for (var i = -1; i < 2; i++)
                s.Use(horn).Tube([
                    (Left(side * 0.62f + i * 0.16f).Up(0.12f).Ahead(0.50f), radius: 0.07f),
                    (Left(side * 0.62f + i * 0.18f).Up(0.05f).Ahead(0.70f), 0.01f),
                ], steps: 2);

            // A wing: three fingers and a scalloped web between them.
            s.On(side > 0 ? Bone.WingL : Bone.WingR);
            Vector3 shoulder = Left(side * 0.40f).Up(1.55f).Back(0.40f), wrist = Left(side * 1.55f).Up(2.20f).Back(0.50f);
            Vector3[] tips = [new(side * 3.05f, 2.00f, 0.10f), new(side * 2.95f, 1.45f, -0.85f), new(side * 1.95f, 1.00f, -1.35f),
                new(side * 0.60f, 0.95f, -0.95f)];
            s.Use(skin).Tube([(shoulder, radius: 0.16f), (Left(side * 0.95f).Up(2.05f).Back(0.48f), 0.13f), (wrist, 0.10f)]);
            for (var i = 0; i < 3; i++)
            {
                s.Use(skin).Tube([
                    (wrist, radius: 0.085f),
                    ((wrist + tips[i]) / 2 + new Vector3(0, 0.14f, 0), 0.06f),
                    (tips[i], 0.012f),
                ]);
                Vector3 from = tips[i], to = tips[i + 1];
                s.Use(web).Cloth((u, v) =>
                {
                    var edge = Vector3.Lerp(from, to, (u + 1) / 2);
                    var reach = v * (1 - 0.20f * (1 - u * u));
                    return Vector3.Lerp(wrist, edge, reach) + new Vector3(0, 0.14f * MathF.Sin(reach * MathF.PI) - 0.08f * (1 - u * u) * v,
                        0);
                }, 0.02f, 5, 5);
            }
            s.Use(web).Cloth((u, v) => Vector3.Lerp(Vector3.Lerp(shoulder, wrist, (u + 1) / 2), tips[3], v * 0.98f), halfThickness: 0.02f, columns: 5, rows: 4);
            s.Use(horn).Tube([(wrist, radius: 0.085f), (wrist.Left(side * 0.06f).Up(0.26f).Ahead(0.20f), 0.008f)], steps: 2);
        });

        s.On(Bone.Tail, p => (-p.Z - 1.0f) / 0.7f).Use(skin).Tube([
            (Up(0.70f).Back(0.45f), radius: 0.46f),
            (Left(0.10f).Up(0.42f).Back(1.05f), 0.34f),
            (Left(0.45f).Up(0.28f).Back(1.55f), 0.24f),
            (Left(1.0f).Up(0.30f).Back(1.80f), 0.16f),
            (Left(1.45f).Up(0.48f).Back(1.65f), 0.08f),
        ], sides: 10);
        s.Use(plate).Add(Solid.Plate([new(-0.20f, -0.05f), new(-0.26f, 0.20f), new(0, 0.52f), new(0.26f, 0.20f), new(0.20f, -0.05f)], 0.08f),
            Left(1.42f).Up(0.46f).Back(1.66f), size: Vector3.One, Turned(forward: 70, left: 60));

        Vector3[] ridge = [new(0, 2.45f, 0.05f), new(0, 2.05f, -0.18f), new(0, 1.70f, -0.52f), new(0, 1.35f, -0.74f), new(0, 0.98f, -0.86f),
            new(0.10f, 0.72f, -1.10f), new(0.38f, 0.50f, -1.50f)];
        for (var i = 0; i < ridge.Length; i++)
            s.On(i < 2 ? Bone.Head : i < 5 ? Bone.Body : Bone.Tail).Use(plate).Tube([
                (ridge[i], radius: 0.16f - i * 0.008f),
                (ridge[i].Up(0.16f).Back(0.12f), 0.12f),
                (ridge[i].Up(0.34f).Back(0.34f), 0.01f),
            ], thickness: 1.4f, up: Up(1), steps: 3);
        return s;
    }
}
