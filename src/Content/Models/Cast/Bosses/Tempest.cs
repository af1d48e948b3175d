using static Content.MonsterParts;

namespace Content;

/// <summary>Tempest, the storm owl: brows like bolts of lightning, a collar of thunderclouds, and very wide wings. It is 3 units high.</summary>
public static class TempestRecipe
{
    private static readonly Paint Feathers = Paint.Fade(top: "#7E5AE0", bottom: "#3A2488"), Cream = Paint.Fade(top: "#FFF6E4", bottom: "#E2BFE6"),
        Gold = Paint.Metal("#FFC64B"), Lightning = Paint.Light("#FFE65A", glow: 0.85f);

    /// <summary>The long feathers of the wings and the tail take turns in these paints.</summary>
    private static readonly Paint GoldTipped = Paint.Grow(root: "#4A2EA0", tip: "#FFD65A"), VioletTipped = Paint.Grow(root: "#4A2EA0", tip: "#A78AF8");

    private static readonly Vector3 Head = Up(2.22f).Ahead(0.16f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body, pivot: Up(0.95f));
        Belly(s);
        CloudCollar(s);

        s.On(Bone.Head, pivot: Up(1.80f).Ahead(0.12f))
            .Use(Feathers).Ball(Head, width: 1.56f, height: 1.12f, depth: 1.16f, box: 0.08f, steps: 8);
        s.ForEachSide(side => EyeAndBrow(s, side));
        s.Use(Gold).Ball(Head.Down(0.15f).Ahead(0.66f), width: 0.25f, height: 0.40f, depth: 0.28f, Turned(forward: 160), taper: -0.5f); // the beak
        Crest(s);

        s.ForEachSide(side =>
        {
            Wing(s, side);
            Leg(s, side);
        });
        Tail(s.On(Bone.Tail, pivot: Up(0.95f).Back(0.50f)));
        return s;
    }

    /// <summary>A round body with a pale belly, dark speckles on it, and a bolt of lightning on the chest.</summary>
    private static void Belly(Sculpt s)
    {
        Oval belly = new(Up(1.14f).Ahead(0.17f), width: 1.20f, height: 1.32f, depth: 1.10f);
        s.Use(Feathers).Ball(Up(1.22f).Back(0.02f), width: 1.52f, height: 1.64f, depth: 1.32f, taper: 0.08f, steps: 7)
            .Use(Cream).Ball(belly, steps: 6);

        Bearing[] speckles =
        [
            Toward(right: 34, up: 14), Toward(left: 34, up: 14),
            Toward(right: 42, down: 8), Toward(left: 42, down: 8),
            Toward(right: 18, down: 26), Toward(left: 18, down: 26),
            Toward(down: 44),
            Toward(right: 36, down: 34), Toward(left: 36, down: 34),
        ];
        s.Use("#B58AE0", outline: 0);
        foreach (var speckle in speckles) s.Spot(belly, speckle, width: 0.15f, height: 0.09f, thickness: 0.06f);

        Vector2[] bolt = [new(0.06f, 0.30f), new(-0.17f, -0.03f), new(-0.02f, -0.02f), new(-0.08f, -0.30f), new(0.17f, 0.05f), new(0.02f, 0.04f),
            new(0.16f, 0.30f)];
        s.Use(Lightning).Plate(bolt, halfThickness: 0.05f, position: belly.Up(0.10f).Ahead(0.54f), Turned(back: 10));
    }

    /// <summary>A ring of eleven small clouds around the neck, of different sizes. They lie lower in front.</summary>
    private static void CloudCollar(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#F4ECFF", bottom: "#8E78CC"));
        foreach (var spoke in Compass.Spokes(count: 11))
        {
            var radius = 0.27f + 0.06f * MathF.Sin(spoke.Index * 2.4f);
            var height = 1.70f + 0.05f * MathF.Sin(spoke.Index * 1.7f) - 0.06f * spoke.Direction.Z;
            var position = Up(height).Ahead(0.02f) + spoke.Direction * new Vector3(0.66f, 0, 0.56f); // an oval, wider than it is deep
            s.Ball(position, width: 2 * radius, height: radius * 1.64f, depth: 2 * radius, steps: 4);
        }
    }

    /// <summary>A pale disc of feathers, a yellow eye on it, a heavy lid, and a brow like a bolt of lightning that rises outwards.</summary>
    private static void EyeAndBrow(Sculpt s, float side)
    {
        Vector3 eye = Head.Left(side * 0.30f).Down(0.02f).Ahead(0.48f), rotation = Turned(back: 12, left: side * 22);
        s.Use(Cream).Ball(eye, width: 0.72f, height: 0.74f, depth: 0.28f, rotation, steps: 6);
        s.Use(Dark, outline: 0).Ball(eye.Left(side * 0.015f).Up(0.02f).Ahead(0.10f), width: 0.47f, height: 0.48f, depth: 0.14f, rotation, steps: 6)
            .Use(EyeGlow, outline: 0).Ball(eye.Left(side * 0.02f).Up(0.025f).Ahead(0.135f), width: 0.4f, height: 0.41f, depth: 0.12f, rotation, steps: 6);

        // The pupil, and a highlight on its right in both eyes.
        s.Use(Dark, outline: 0).Ball(eye.Left(side * 0.005f).Up(0.03f).Ahead(0.18f), width: 0.15f, height: 0.21f, depth: 0.07f, rotation)
            .Use(Paint.Light("#FFFFFF"), outline: 0).Ball(eye.Left(side * 0.005f - 0.05f).Up(0.10f).Ahead(0.195f), width: 0.07f, height: 0.08f, depth: 0.04f);

        s.Use(Paint.Fade(top: "#5A3CB8", bottom: "#3A2488")).Ball(eye.Left(side * 0.02f).Up(0.20f).Ahead(0.10f), width: 0.56f, height: 0.23f, depth: 0.30f,
            Turned(back: 12, left: side * 22, leanRight: side * 24));

        // The outline starts at the beak, and its highest point is the tip of the bolt.
        Vector2[] bolt = [new(0, -0.10f), new(0.34f, 0.10f), new(0.30f, 0.20f), new(0.78f, 0.42f), new(0.70f, 0.50f), new(1.10f, 0.92f),
            new(0.50f, 0.62f), new(0.56f, 0.52f), new(0.10f, 0.28f), new(0.16f, 0.20f), new(-0.04f, 0.06f)];
        s.Use(Lightning).Add(Solid.Plate(bolt, halfThickness: 0.085f, ridgeStart: new(0.05f, 0), ridgeEnd: new(0.9f, 0.75f)),
            Head.Left(side * 0.07f).Up(0.13f).Ahead(0.66f), size: new(side, 1, 1), Turned(back: 18, left: side * 24));
    }

    /// <summary>Five long feathers that lie on the head and point back. The longest one is in the middle.</summary>
    private static void Crest(Sculpt s)
    {
        s.Use(Paint.Grow(root: "#6A48D0", tip: "#E2D4FF"));
        s.BothSides(() => Feather(left: 0.34f, length: 0.75f, radius: 0.15f));
        s.BothSides(() => Feather(left: 0.17f, length: 0.95f, radius: 0.16f));
        Feather(left: 0, length: 1.12f, radius: 0.17f);

        void Feather(float left, float length, float radius) => s.Tube([
            (Head.Left(left * 0.7f).Up(0.50f).Ahead(0.22f), radius: 0.08f),
            (Head.Left(left).Up(0.60f).Back(0.12f), radius),
            (Head.Left(left * 1.25f).Up(0.52f).Back(0.10f + length * 0.5f), radius * 0.85f),
            (Head.Left(left * 1.5f).Up(0.46f).Back(length), 0.01f),
        ], thickness: 0.4f, up: Up(1), sides: 6, steps: 3);
    }

    /// <summary>A wing: nine long feathers, eight short ones on top of them, the arm that carries them, and a glowing crystal at its wrist.</summary>
    private static void Wing(Sculpt s, float side)
    {
        s.On(side > 0 ? Bone.WingL : Bone.WingR, pivot: Left(side * 0.58f).Up(1.55f).Back(0.10f));
        Vector3 shoulder = Left(side * 0.52f).Up(1.55f).Back(0.10f), elbow = Left(side * 1.05f).Up(1.84f).Back(0.02f),
            wrist = Left(side * 1.62f).Up(1.92f).Ahead(0.16f);
        for (var i = 0; i < 9; i++)
        {
            // The first feather grows at the wrist and points outwards, the last one grows at the shoulder, points back, and is shorter.
            var t = i / 8f;
            var root = t < 0.5f ? Vector3.Lerp(wrist, elbow, t * 2) : Vector3.Lerp(elbow, shoulder, t * 2 - 1);
            var direction = Compass.Direction(side * float.Lerp(66, 176, MathF.Pow(t, 0.9f)));
            var length = float.Lerp(1.32f, 0.95f, t) + 0.16f * MathF.Sin(t * 3.1f); // the wing bulges in the middle
            s.Use(i % 2 == 0 ? VioletTipped : GoldTipped).Tube([
                (root - direction * 0.05f, radius: 0.14f),
                ((root + direction * (length * 0.55f)).Up(0.05f - 0.012f * i), 0.19f),
                ((root + direction * length).Down(0.10f), 0.03f),
            ], thickness: 0.22f, up: Up(1), sides: 6, steps: 2);
            if (i < 8) // a short feather on top
                s.Use(Paint.Grow(root: "#6A48D0", tip: "#B9A0FF")).Tube([
                    (root.Up(0.05f), radius: 0.14f),
                    ((root + direction * (length * 0.30f)).Up(0.11f), 0.17f),
                    ((root + direction * (length * 0.52f)).Up(0.05f), 0.03f),
                ], thickness: 0.24f, up: Up(1), sides: 6, steps: 2);
        }
        s.Use(Feathers).Tube([
            (shoulder, radius: 0.22f),
            (elbow, 0.17f),
            (wrist, 0.13f),
            (wrist.Left(side * 0.26f).Down(0.04f).Ahead(0.10f), 0.05f),
        ]);
        s.Shard(Lightning, Lightning, root: wrist.Left(side * 0.02f).Up(0.06f).Ahead(0.04f), direction: Left(side * 0.3f).Up(0.6f).Ahead(1), length: 0.34f,
            width: 0.07f);
    }

    /// <summary>A feathered thigh, a golden leg, and four toes with dark claws: three point ahead and one back.</summary>
    private static void Leg(Sculpt s, float side)
    {
        s.On(side > 0 ? Bone.LegL : Bone.LegR, pivot: Left(side * 0.30f).Up(0.72f).Ahead(0.08f))
            .Use(Feathers).Ball(Left(side * 0.32f).Up(0.58f).Ahead(0.08f), width: 0.50f, height: 0.60f, depth: 0.52f)
            .Use(Gold).Tube([(Left(side * 0.33f).Up(0.36f).Ahead(0.10f), radius: 0.09f), (Left(side * 0.34f).Up(0.12f).Ahead(0.12f), 0.09f)]);
        var foot = Left(side * 0.34f).Up(0.09f).Ahead(0.12f);
        Toe(Compass.Direction(yaw: -32));
        Toe(Compass.Direction(yaw: 0));
        Toe(Compass.Direction(yaw: 32));
        Toe(Compass.Direction(yaw: 180) * 0.7f); // shorter than the others

        void Toe(Vector3 direction) => s
            .Use(Gold).Tube([(foot, radius: 0.08f), ((foot + direction * 0.20f).Up(0.02f), 0.07f)])
            .Use(Dark).Tube([(foot + direction * 0.22f, radius: 0.065f), ((foot + direction * 0.40f).Down(0.06f), 0.008f)], steps: 2);
    }

    /// <summary>A fan of five feathers. The middle one is the longest.</summary>
    private static void Tail(Sculpt s)
    {
        for (var i = -2; i < 3; i++)
            s.Use(i % 2 == 0 ? GoldTipped : VioletTipped).Tube([
                (Left(i * 0.08f).Up(1.0f).Back(0.50f), radius: 0.14f),
                (Left(i * 0.22f).Up(0.80f).Back(0.95f), 0.19f),
                (Left(i * 0.34f).Up(0.68f).Back(1.36f - 0.06f * i * i), 0.03f),
            ], thickness: 0.25f, up: Up(1), steps: 3);
    }
}
