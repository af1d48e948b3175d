using static Content.MonsterRecipes;

namespace Content;

public static partial class BossRecipes
{
    /// <summary>The storm owl: brows like lightning, a thundercloud for a collar, and very wide wings.</summary>
    public static Sculpt Tempest(float detail)
    {
        Paint feathers = Paint.Fade(top: "#7E5AE0", bottom: "#3A2488"), cream = Paint.Fade(top: "#FFF6E4", bottom: "#E2BFE6"),
            cloud = Paint.Fade(top: "#F4ECFF", bottom: "#8E78CC"),
            gold = Paint.Metal("#FFC64B"), bolt = Paint.Light("#FFE65A", glow: 0.85f);
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.95f))
            .Pivot(Bone.Head, Up(1.80f).Ahead(0.12f))
            .Pivot(Bone.WingL, Left(0.58f).Up(1.55f).Back(0.10f))
            .Pivot(Bone.WingR, Right(0.58f).Up(1.55f).Back(0.10f))
            .Pivot(Bone.LegL, Left(0.30f).Up(0.72f).Ahead(0.08f))
            .Pivot(Bone.LegR, Right(0.30f).Up(0.72f).Ahead(0.08f))
            .Pivot(Bone.Tail, Up(0.95f).Back(0.50f));

        s.On(Bone.Body).Use(feathers).Ball(Up(1.22f).Back(0.02f), width: 1.52f, height: 1.64f, depth: 1.32f, taper: 0.08f, steps: 7);
        Vector3 belly = Up(1.14f).Ahead(0.17f), bellySize = Size(width: 1.20f, height: 1.32f, depth: 1.10f);
        s.Use(cream).Ball(belly, bellySize, steps: 6).Use("#B58AE0", outline: 0);
        foreach (var (yaw, pitch) in new[] { (-34, 14), (34, 14), (-42, -8), (42, -8), (-18, -26), (18, -26), (0, -44), (-36, -34), (36, -34) })
            s.Spot(belly, bellySize, Toward(left: yaw, up: pitch), width: 0.15f, height: 0.09f, thickness: 0.06f, steps: 3);
        s.Use(bolt).Plate([new(0.06f, 0.30f), new(-0.17f, -0.03f), new(-0.02f, -0.02f), new(-0.08f, -0.30f), new(0.17f, 0.05f), new(0.02f, 0.04f),
            new(0.16f, 0.30f)], halfThickness: 0.05f, position: belly.Up(0.10f).Ahead(0.54f), Turned(back: 10));

        // The collar: a ring of clouds.
        foreach (var spoke in Compass.Spokes(count: 11))
        {
            var radius = 0.27f + 0.06f * MathF.Sin(spoke.Index * 2.4f);
            var position = new Vector3(0, 1.70f + 0.05f * MathF.Sin(spoke.Index * 1.7f) - 0.06f * spoke.Direction.Z, 0.02f)
                + spoke.Direction * new Vector3(0.66f, 0, 0.56f);
            s.Use(cloud).Ball(position, width: 2 * radius, height: radius * 1.64f, depth: 2 * radius, steps: 4);
        }

        // The head: a pale disc around each eye, and brows like bolts of lightning.
        Vector3 head = Up(2.22f).Ahead(0.16f), headSize = Size(width: 1.56f, height: 1.12f, depth: 1.16f);
        s.On(Bone.Head).Use(feathers).Ball(head, headSize, box: 0.08f, steps: 8);
        s.ForEachSide(side =>
        {
            Vector3 eye = head.Left(side * 0.30f).Down(0.02f).Ahead(0.48f), rotation = Turned(back: 12, left: side * 22);
            s.Use(cream).Ball(eye, width: 0.72f, height: 0.74f, depth: 0.28f, rotation, steps: 6);
            s.Use(Dark, outline: 0).Ball(eye.Left(side * 0.015f).Up(0.02f).Ahead(0.10f), width: 0.47f, height: 0.48f, depth: 0.14f, rotation, steps: 6)
                .Use(EyeGlow, outline: 0).Ball(eye.Left(side * 0.02f).Up(0.025f).Ahead(0.135f), width: 0.4f, height: 0.41f, depth: 0.12f, rotation, steps: 6);
            s.Use(Dark, outline: 0).Ball(eye.Left(side * 0.005f).Up(0.03f).Ahead(0.18f), width: 0.15f, height: 0.21f, depth: 0.07f, rotation)
                .Use(Paint.Light("#FFFFFF"), outline: 0).Ball(eye.Left(side * 0.005f - 0.05f).Up(0.10f).Ahead(0.195f), width: 0.07f, height: 0.08f,
                    depth: 0.04f);
            s.Use(Paint.Fade(top: "#5A3CB8", bottom: "#3A2488")).Ball(eye.Left(side * 0.02f).Up(0.20f).Ahead(0.10f), width: 0.56f, height: 0.23f, depth: 0.30f,
                Turned(back: 12, left: side * 22, leanRight: side * 24));
            Vector2[] boltOutline = [new(0, -0.10f), new(0.34f, 0.10f), new(0.30f, 0.20f), new(0.78f, 0.42f), new(0.70f, 0.50f), new(1.10f, 0.92f),
                new(0.50f, 0.62f), new(0.56f, 0.52f), new(0.10f, 0.28f), new(0.16f, 0.20f), new(-0.04f, 0.06f)];
            s.Use(bolt).Add(Solid.Plate(boltOutline, 0.085f, new(0.05f, 0), new(0.9f, 0.75f)), head.Left(side * 0.07f).Up(0.13f).Ahead(0.66f),
                size: new(side, 1, 1), Turned(back: 18, left: side * 24));
        });
        s.Use(gold).Ball(head.Down(0.15f).Ahead(0.66f), width: 0.25f, height: 0.40f, depth: 0.28f, Turned(forward: 160), taper: -0.5f);

        // A crest that lies on the head and lifts at its tips.
        foreach (var (x, length, width) in new[]
        {
            (0.34f, 0.75f, 0.15f),
            (-0.34f, 0.75f, 0.15f),
            (0.17f, 0.95f, 0.16f),
            (-0.17f, 0.95f, 0.16f),
            (0f, 1.12f, 0.17f),
        })
            s.Use(Paint.Grow(root: "#6A48D0", tip: "#E2D4FF")).Tube([
                (head.Left(x * 0.7f).Up(0.50f).Ahead(0.22f), radius: 0.08f),
                (head.Left(x).Up(0.60f).Back(0.12f), width),
                (head.Left(x * 1.25f).Up(0.52f).Ahead(-0.10f - length * 0.5f), width * 0.85f),
                (head.Left(x * 1.5f).Up(0.46f).Back(length), 0.01f),
            ], thickness: 0.4f, up: Up(1), sides: 6, steps: 3);

        // Wings: an arm, long feathers beneath, short ones on top.
        s.ForEachSide(side =>
        {
            s.On(side > 0 ? Bone.WingL : Bone.WingR);
            Vector3 shoulder = Left(side * 0.52f).Up(1.55f).Back(0.10f), elbow = Left(side * 1.05f).Up(1.84f).Back(0.02f),
                wrist = Left(side * 1.62f).Up(1.92f).Ahead(0.16f);
            for (var i = 0; i < 9; i++)
            {
                float t = i / 8f, yaw = float.Lerp(66, 176, MathF.Pow(t, 0.9f)), length = float.Lerp(1.32f, 0.95f, t) + 0.16f * MathF.Sin(t * 3.1f);
                Vector3 root = t < 0.5f ? Vector3.Lerp(wrist, elbow, t * 2) : Vector3.Lerp(elbow, shoulder, t * 2 - 1),
                    direction = Compass.Direction(side * yaw);
                s.Use(i % 2 == 0 ? Paint.Grow(root: "#4A2EA0", tip: "#A78AF8") : Paint.Grow(root: "#4A2EA0", tip: "#FFD65A")).Tube([
                    (root - direction * 0.05f, radius: 0.14f),
                    (root + direction * (length * 0.55f) + new Vector3(0, 0.05f - 0.012f * i, 0), 0.19f),
                    (root + direction * length + new Vector3(0, -0.10f, 0), 0.03f),
                ], thickness: 0.22f, up: Up(1), sides: 6, steps: 2);
                if (i < 8)
                    s.Use(Paint.Grow(root: "#6A48D0", tip: "#B9A0FF")).Tube([
                        (root.Up(0.05f), radius: 0.14f),
                        (root + direction * (length * 0.30f) + new Vector3(0, 0.11f, 0), 0.17f),
                        (root + direction * (length * 0.52f) + new Vector3(0, 0.05f, 0), 0.03f),
                    ], thickness: 0.24f, up: Up(1), sides: 6, steps: 2);
            }
            s.Use(feathers).Tube([
                (shoulder, radius: 0.22f),
                (elbow, 0.17f),
                (wrist, 0.13f),
                (wrist.Left(side * 0.26f).Down(0.04f).Ahead(0.10f), 0.05f),
            ]);
            s.Use(bolt).Shard(bolt, bolt, root: wrist.Left(side * 0.02f).Up(0.06f).Ahead(0.04f), Left(side * 0.3f).Up(0.6f).Ahead(1), length: 0.34f,
                width: 0.07f);

            s.On(side > 0 ? Bone.LegL : Bone.LegR).Use(feathers).Ball(Left(side * 0.32f).Up(0.58f).Ahead(0.08f), width: 0.50f, height: 0.60f, depth: 0.52f)
                .Use(gold).Tube([
                    (Left(side * 0.33f).Up(0.36f).Ahead(0.10f), radius: 0.09f),
                    (Left(side * 0.34f).Up(0.12f).Ahead(0.12f), 0.09f),
                ]);
            foreach (var yaw in new[] { -32f, 0f, 32f, 180f })
            {
                var direction = Compass.Direction(yaw) * (yaw > 90 ? 0.7f : 1);
                Vector3 foot = Left(side * 0.34f).Up(0.09f).Ahead(0.12f);
                s.Use(gold).Tube([(foot, radius: 0.08f), (foot + direction * 0.20f + new Vector3(0, 0.02f, 0), 0.07f)])
                    .Use(Dark).Tube([
                        (foot + direction * 0.22f, radius: 0.065f),
                        (foot + direction * 0.40f - new Vector3(0, 0.06f, 0), 0.008f),
                    ], steps: 2);
            }
        });
        for (var i = -2; i < 3; i++)
            s.On(Bone.Tail).Use(i % 2 == 0 ? Paint.Grow(root: "#4A2EA0", tip: "#FFD65A") : Paint.Grow(root: "#4A2EA0", tip: "#A78AF8")).Tube([
                (Left(i * 0.08f).Up(1.0f).Back(0.50f), radius: 0.14f),
                (Left(i * 0.22f).Up(0.80f).Back(0.95f), 0.19f),
                (Left(i * 0.34f).Up(0.68f).Ahead(-1.36f + 0.06f * i * i), 0.03f),
            ], thickness: 0.25f, up: Up(1), steps: 3);
        return s;
    }
}
