/*
 * Builds two pets that float and have no legs, so both set their own pivots. In each, a single
 * large ball on the body bone serves as head and trunk and carries the face, and the remaining
 * parts are placed around it. Fins, tail and tentacles go on other bones to move separately. Bone
 * and paint stay selected on the Sculpt until changed, so the order of calls decides where a shape
 * belongs.
 */
namespace Content;

public static partial class PetRecipes
{
    /// <summary>Ice: a narwhal calf that swims through the air.</summary>
    public static Sculpt Nari(float detail)
    {
        Paint blue = Paint.Fade(top: "#6FC0FF", bottom: "#3568D0"), white = "#FFFFFF", horn = Paint.Grow(root: "#9AD8FF", tip: "#FFFFFF");
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0.50f))
            .Pivot(Bone.Tail, Up(0.50f).Back(0.30f))
            .Pivot(Bone.ArmL, Left(0.26f).Up(0.40f).Ahead(0.06f))
            .Pivot(Bone.ArmR, Right(0.26f).Up(0.40f).Ahead(0.06f));
        Vector3 body = Up(0.50f).Ahead(0.02f), bodySize = Size(width: 0.64f, height: 0.56f, depth: 0.72f);
        // The white ball is lower and narrower than the blue one, so it comes through at the
        // underside and leaves back and flanks blue.
        s.On(Bone.Body).Use(blue).Ball(body, bodySize, steps: 6)
            .Use(white).Ball(body.Down(0.07f).Ahead(0.04f), width: 0.57f, height: 0.45f, depth: 0.65f)
            .Smile(body, bodySize, eyes: Toward(left: 33, up: 6), eyeSize: 0.060f, mouthDown: 6, cheeksDown: 4);
        s.Use(horn).Tube([
            (body.Up(0.22f).Ahead(0.18f), radius: 0.075f),
            (body.Up(0.46f).Ahead(0.26f), 0.055f),
            (body.Up(0.74f).Ahead(0.30f), 0.006f),
        ], steps: 2);
        // The rings climb the horn and must follow its lean and taper: from 0.31 up with radius
        // 0.062 to 0.55 up with radius 0.036.
        for (var i = 0; i < 3; i++)
            s.Use("#59B8FF").Ring(body.Up(0.31f + i * 0.12f).Ahead(0.215f + i * 0.035f), radius: 0.062f - i * 0.013f, tubeRadius: 0.014f, Up(1).Ahead(0.3f),
                sides: 8);
        s.Use("#BDE8FF", outline: 0);
        // Yaws beyond 90 degrees on either side, with a steep pitch, keep the spots on the upper
        // back, away from the face.
        foreach (var (yaw, pitch, radius) in new[] { (150, 50, 0.05f), (-160, 40, 0.04f), (110, 45, 0.035f), (-110, 52, 0.045f), (180, 66, 0.035f) })
            s.Spot(body, bodySize, Toward(left: yaw, up: pitch), width: 2 * radius, height: 2 * radius, thickness: 0.02f);
        s.BothSides(() => s.On(Bone.ArmL).Use(blue).Tube([
            (Left(0.26f).Up(0.40f).Ahead(0.08f), radius: 0.06f),
            (Left(0.40f).Up(0.32f).Ahead(0.02f), 0.085f),
            (Left(0.50f).Up(0.30f).Back(0.10f), 0.012f),
        ], thickness: 0.4f, up: Up(1)));
        // Starts inside the body, whose back end is at 0.34, so no gap opens when the tail swings.
        s.On(Bone.Tail).Use(blue).Tube([
            (Up(0.50f).Back(0.26f), radius: 0.20f),
            (Up(0.54f).Back(0.48f), 0.11f),
            (Up(0.66f).Back(0.62f), 0.055f),
        ]);
        // The tail bone is still selected, so both flukes move with it.
        return s.BothSides(() => s.Tube([
            (Up(0.65f).Back(0.60f), radius: 0.05f),
            (Left(0.16f).Up(0.74f).Back(0.68f), 0.095f),
            (Left(0.32f).Up(0.74f).Back(0.84f), 0.010f),
        ], thickness: 0.4f, up: Up(1)));
    }

    /// <summary>Lightning: a glowing jellyfish.</summary>
    public static Sculpt Glimmer(float detail)
    {
        Paint dome = Paint.Fade(top: "#FFF29A", bottom: "#F9A825", shine: 0.8f), violet = Paint.Fade(top: "#8A7BF5", bottom: "#4A3DAA");
        var s = new Sculpt(detail).Pivot(Bone.Body, Up(0.60f)).Pivot(Bone.Tail, Up(0.46f));
        Vector3 body = Up(0.62f), bodySize = Size(width: 0.68f, height: 0.58f, depth: 0.66f);
        s.On(Bone.Body).Use(dome).Ball(body, bodySize, taper: -0.05f, steps: 6)
            .Smile(body, bodySize, eyes: Toward(left: 25, up: 4), eyeSize: 0.064f, mouthDown: 12, cheeksDown: 8);
        s.Use(violet).Ring(body.Down(0.15f), radius: 0.315f, tubeRadius: 0.06f, direction: default, sides: 18);
        s.Use(Paint.Light("#FFF8C8", glow: 0.9f), outline: 0);
        // The height of -0.15 matches the violet ring, whose outer edge is at 0.375, so the lights
        // sit half sunk in it.
        foreach (var spoke in Compass.Spokes(count: 8)) s.Ball(body + spoke.At(radius: 0.37f, height: -0.15f), radius: 0.032f);
        s.Use(violet).Plate([new(0.06f, 0.20f), new(-0.11f, 0), new(-0.01f, 0), new(-0.05f, -0.18f), new(0.12f, 0.05f), new(0.03f, 0.05f)],
            halfThickness: 0.03f, position: body.Up(0.27f).Back(0.06f), Turned(back: 72));
        foreach (var spoke in Compass.Spokes(count: 6, firstYaw: 30))
        {
            // Heights here count from the ground, not from the centre of the body as for the
            // lights above.
            Vector3 At(float r, float y) => spoke.At(radius: r, height: y);
            // The radius swings between about 0.17 and 0.27 on the way down, which makes the
            // tentacles wavy. They start at 0.46, the height of the tail pivot.
            s.On(Bone.Tail).Use(spoke.Index % 2 == 0 ? Paint.Grow(root: "#F9A825", tip: "#FFF6B0") : Paint.Grow(root: "#5A4AC0", tip: "#B9A8FF")).Tube([
                (At(0.17f, 0.46f), radius: 0.05f),
                (At(0.26f, 0.34f), 0.05f),
                (At(0.16f, 0.22f), 0.045f),
                (At(0.27f, 0.08f), 0.008f),
            ], sides: 6, steps: 2);
        }
        return s;
    }
}
