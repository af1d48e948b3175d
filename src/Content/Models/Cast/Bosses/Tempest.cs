using static Content.MonsterRecipes;

namespace Content;

public static partial class BossRecipes
{
    /// <summary>The storm owl: brows like lightning, a thundercloud for a collar, and very wide wings.</summary>
    public static Sculpt Tempest(float detail)
    {
        Paint feathers = Paint.Fade("#7E5AE0", "#3A2488"), cream = Paint.Fade("#FFF6E4", "#E2BFE6"), cloud = Paint.Fade("#F4ECFF", "#8E78CC"),
            gold = Paint.Metal("#FFC64B"), bolt = Paint.Light("#FFE65A", 0.85f);
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.95f, 0).Pivot(Bone.Head, 0, 1.80f, 0.12f).Pivot(Bone.WingL, 0.58f, 1.55f, -0.10f)
            .Pivot(Bone.WingR, -0.58f, 1.55f, -0.10f).Pivot(Bone.LegL, 0.30f, 0.72f, 0.08f).Pivot(Bone.LegR, -0.30f, 0.72f, 0.08f)
            .Pivot(Bone.Tail, 0, 0.95f, -0.50f);

        s.On(Bone.Body).Use(feathers).Ball(new(0, 1.22f, -0.02f), new(0.76f, 0.82f, 0.66f), taper: 0.08f, steps: 7);
        Vector3 belly = new(0, 1.14f, 0.17f), bellySize = new(0.60f, 0.66f, 0.55f);
        s.Use(cream).Ball(belly, bellySize, steps: 6).Line(0).Use("#B58AE0");
        foreach (var (yaw, pitch) in new[] { (-34, 14), (34, 14), (-42, -8), (42, -8), (-18, -26), (18, -26), (0, -44), (-36, -34), (36, -34) })
            s.Spot(belly, bellySize, yaw, pitch, new(0.075f, 0.045f, 0.03f), steps: 3);
        s.Line(1).Use(bolt)
            .Plate([new(0.06f, 0.30f), new(-0.17f, -0.03f), new(-0.02f, -0.02f), new(-0.08f, -0.30f), new(0.17f, 0.05f), new(0.02f, 0.04f),
                new(0.16f, 0.30f)], 0.05f, belly + new Vector3(0, 0.10f, 0.54f), new(-10, 0, 0));

        // The collar: a ring of clouds.
        foreach (var spoke in Compass.Spokes(11))
        {
            var radius = 0.27f + 0.06f * MathF.Sin(spoke.Index * 2.4f);
            var position = new Vector3(0, 1.70f + 0.05f * MathF.Sin(spoke.Index * 1.7f) - 0.06f * spoke.Direction.Z, 0.02f)
                + spoke.Direction * new Vector3(0.66f, 0, 0.56f);
            s.Use(cloud).Ball(position, new(radius, radius * 0.82f, radius), steps: 4);
        }

        // The head: a pale disc around each eye, and brows like bolts of lightning.
        Vector3 head = new(0, 2.22f, 0.16f), headSize = new(0.78f, 0.56f, 0.58f);
        s.On(Bone.Head).Use(feathers).Ball(head, headSize, box: 0.08f, steps: 8);
        s.ForEachSide(side =>
        {
            Vector3 eye = head + new Vector3(side * 0.30f, -0.02f, 0.48f), rotation = new(-12, side * 22, 0);
            s.Use(cream).Ball(eye, new(0.36f, 0.37f, 0.14f), rotation, steps: 6).Line(0);
            s.Use(Dark).Ball(eye + new Vector3(side * 0.015f, 0.02f, 0.10f), new(0.235f, 0.24f, 0.07f), rotation, steps: 6)
                .Use(EyeGlow).Ball(eye + new Vector3(side * 0.02f, 0.025f, 0.135f), new(0.200f, 0.205f, 0.06f), rotation, steps: 6);
            s.Use(Dark).Ball(eye + new Vector3(side * 0.005f, 0.03f, 0.18f), new(0.075f, 0.105f, 0.035f), rotation)
                .Use(Paint.Light("#FFFFFF")).Ball(eye + new Vector3(side * 0.005f - 0.05f, 0.10f, 0.195f), new(0.035f, 0.04f, 0.02f))
                .Line(1);
            s.Use(Paint.Fade("#5A3CB8", "#3A2488"))
                .Ball(eye + new Vector3(side * 0.02f, 0.20f, 0.10f), new(0.28f, 0.115f, 0.15f), new(-12, side * 22, side * 24));
            Vector2[] boltOutline = [new(0, -0.10f), new(0.34f, 0.10f), new(0.30f, 0.20f), new(0.78f, 0.42f), new(0.70f, 0.50f), new(1.10f, 0.92f),
                new(0.50f, 0.62f), new(0.56f, 0.52f), new(0.10f, 0.28f), new(0.16f, 0.20f), new(-0.04f, 0.06f)];
            s.Use(bolt).Add(Solid.Plate(boltOutline, 0.085f, new(0.05f, 0), new(0.9f, 0.75f)), head + new Vector3(side * 0.07f, 0.13f, 0.66f),
                new(side, 1, 1), new(-18, side * 24, 0));
        });
        s.Use(gold).Ball(head + new Vector3(0, -0.15f, 0.66f), new(0.125f, 0.20f, 0.14f), new(160, 0, 0), taper: -0.5f);

        // A crest that lies on the head and lifts at its tips.
        foreach (var (x, length, width) in new[]
        {
            (0.34f, 0.75f, 0.15f),
            (-0.34f, 0.75f, 0.15f),
            (0.17f, 0.95f, 0.16f),
            (-0.17f, 0.95f, 0.16f),
            (0f, 1.12f, 0.17f),
        })
            s.Use(Paint.Grow("#6A48D0", "#E2D4FF"))
                .Tube([head + new Vector3(x * 0.7f, 0.50f, 0.22f), head + new Vector3(x, 0.60f, -0.12f),
                    head + new Vector3(x * 1.25f, 0.52f, -0.10f - length * 0.5f), head + new Vector3(x * 1.5f, 0.46f, -length)],
                    [0.08f, width, width * 0.85f, 0.01f], 0.4f, Vector3.UnitY, sides: 6, steps: 3);

        // Wings: an arm, long feathers beneath, short ones on top.
        s.ForEachSide(side =>
        {
            s.On(side > 0 ? Bone.WingL : Bone.WingR);
            Vector3 shoulder = new(side * 0.52f, 1.55f, -0.10f), elbow = new(side * 1.05f, 1.84f, -0.02f), wrist = new(side * 1.62f, 1.92f, 0.16f);
            for (var i = 0; i < 9; i++)
            {
                float t = i / 8f, yaw = float.Lerp(66, 176, MathF.Pow(t, 0.9f)), length = float.Lerp(1.32f, 0.95f, t) + 0.16f * MathF.Sin(t * 3.1f);
                Vector3 root = t < 0.5f ? Vector3.Lerp(wrist, elbow, t * 2) : Vector3.Lerp(elbow, shoulder, t * 2 - 1), direction = Compass.Direction(side * yaw);
                s.Use(i % 2 == 0 ? Paint.Grow("#4A2EA0", "#A78AF8") : Paint.Grow("#4A2EA0", "#FFD65A"))
                    .Tube([root - direction * 0.05f, root + direction * (length * 0.55f) + new Vector3(0, 0.05f - 0.012f * i, 0),
                        root + direction * length + new Vector3(0, -0.10f, 0)], [0.14f, 0.19f, 0.03f], 0.22f, Vector3.UnitY, sides: 6, steps: 2);
                if (i < 8)
                    s.Use(Paint.Grow("#6A48D0", "#B9A0FF"))
                        .Tube([root + new Vector3(0, 0.05f, 0), root + direction * (length * 0.30f) + new Vector3(0, 0.11f, 0),
                            root + direction * (length * 0.52f) + new Vector3(0, 0.05f, 0)], [0.14f, 0.17f, 0.03f], 0.24f, Vector3.UnitY, sides: 6,
                            steps: 2);
            }
            s.Use(feathers).Tube([shoulder, elbow, wrist, wrist + new Vector3(side * 0.26f, -0.04f, 0.10f)], [0.22f, 0.17f, 0.13f, 0.05f]);
            s.Use(bolt).Shard(bolt, bolt, wrist + new Vector3(side * 0.02f, 0.06f, 0.04f), new(side * 0.3f, 0.6f, 1), 0.34f, 0.07f);

            s.On(side > 0 ? Bone.LegL : Bone.LegR).Use(feathers).Ball(new(side * 0.32f, 0.58f, 0.08f), new(0.25f, 0.30f, 0.26f))
                .Use(gold).Tube([new(side * 0.33f, 0.36f, 0.10f), new(side * 0.34f, 0.12f, 0.12f)], [0.09f, 0.09f]);
            foreach (var yaw in new[] { -32f, 0f, 32f, 180f })
            {
                var direction = Compass.Direction(yaw) * (yaw > 90 ? 0.7f : 1);
                Vector3 foot = new(side * 0.34f, 0.09f, 0.12f);
                s.Use(gold).Tube([foot, foot + direction * 0.20f + new Vector3(0, 0.02f, 0)], [0.08f, 0.07f])
                    .Use(Dark).Tube([foot + direction * 0.22f, foot + direction * 0.40f - new Vector3(0, 0.06f, 0)], [0.065f, 0.008f], steps: 2);
            }
        });
        for (var i = -2; i < 3; i++)
            s.On(Bone.Tail).Use(i % 2 == 0 ? Paint.Grow("#4A2EA0", "#FFD65A") : Paint.Grow("#4A2EA0", "#A78AF8"))
                .Tube([new(i * 0.08f, 1.0f, -0.50f), new(i * 0.22f, 0.80f, -0.95f), new(i * 0.34f, 0.68f, -1.36f + 0.06f * i * i)],
                    [0.14f, 0.19f, 0.03f], 0.25f, Vector3.UnitY, steps: 3);
        return s;
    }
}
