using static Content.ShellBody;

namespace Content;

/// <summary>Static, a pet of lightning: a hedgehog with yellow and violet spines that stand on end, and a bolt of lightning between its ears.</summary>
public static class StaticRecipe
{
    private static readonly Paint Fur = Paint.Fade(top: "#FFF0C0", bottom: "#F0B860"), YellowSpine = Paint.Grow(root: "#F7A92A", tip: "#FFF27A"),
        VioletSpine = Paint.Grow(root: "#43379E", tip: "#9A8BFF");

    public static Sculpt Build(float detail)
    {
        var s = ShellBody.Build(detail, legs: "#F0B860", belly: "#FFF8E0");

        s.On(Shell);
        SpinyBack(s);

        s.On(Bone.Head);
        Face(s);
        Ears(s);
        Lightning(s);
        return s;
    }

    /// <summary>A violet ball with three rows of spines: the higher the row, the fewer and longer they are.</summary>
    private static void SpinyBack(Sculpt s)
    {
        Oval back = new(Up(0.31f).Back(0.06f), width: 0.64f, height: 0.50f, depth: 0.66f);
        s.Use(Paint.Fade(top: "#6A5AD8", bottom: "#3A2E8A")).Ball(back, steps: 5);
        SpineRow(pitch: 8, count: 9, length: 0.24f, shift: 0);
        SpineRow(pitch: 36, count: 7, length: 0.30f, shift: 0.5f);
        SpineRow(pitch: 64, count: 4, length: 0.32f, shift: 0.2f);

        // Pitch is the height of the row on the back, in degrees. Shift moves its spines into the gaps of the row below. The row covers 240 degrees: it
        // goes all around, except over the face.
        void SpineRow(int pitch, int count, float length, float shift)
        {
            var gaps = count - 1 + shift;
            for (var i = 0; i < count; i++)
            {
                var yaw = 60 + (i + shift / 2) * 240 / gaps;
                Vector3 direction = Compass.Direction(yaw, pitch), root = back + direction * back.Radii * 0.9f, sag = Up(0.02f).Back(0.10f);
                s.Use(i % 2 == 0 ? YellowSpine : VioletSpine).Tube([
                    (root, radius: 0.075f),
                    (root + direction * (length * 0.55f) + sag * 0.3f, 0.06f),
                    (root + direction * length + sag, 0.006f),
                ], sides: 6, steps: 1);
            }
        }
    }

    /// <summary>A pointed snout with a dark nose. It covers the place of the mouth.</summary>
    private static void Face(Sculpt s)
    {
        var face = Head.Scaled(1.06f) with { Centre = Head.Down(0.01f).Back(0.03f) };
        s.Use(Fur).Ball(face, steps: 6).Smile(face, eyes: Toward(left: 30, up: 10), eyeSize: 0.058f, mouthDown: 0);
        s.Use(Fur).Tube([(Head.Down(0.05f).Ahead(0.12f), radius: 0.09f), (Head.Down(0.03f).Ahead(0.27f), 0.04f)], steps: 2);
        s.Use(PetParts.Night).Ball(Head.Down(0.015f).Ahead(0.30f), width: 0.09f, height: 0.08f, depth: 0.08f, steps: 4);
    }

    private static void Ears(Sculpt s) => s.Use(Fur)
        .BothSides(() => s.Ball(Head.Left(0.17f).Up(0.15f).Back(0.06f), width: 0.14f, height: 0.15f, depth: 0.08f));

    private static void Lightning(Sculpt s)
    {
        Vector2[] bolt = [new(0.05f, 0.16f), new(-0.08f, 0), new(-0.01f, 0), new(-0.03f, -0.12f), new(0.09f, 0.04f), new(0.02f, 0.04f)];
        s.Use(Paint.Light("#FFF07A", glow: 0.85f)).Plate(bolt, halfThickness: 0.025f, position: Head.Up(0.25f).Back(0.02f), rotation: Turned(back: 30));
    }
}
