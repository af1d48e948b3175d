namespace Content;

public static partial class PetRecipes
{
    /// <summary>Ice: a narwhal calf that swims through the air.</summary>
    public static Sculpt Nari(float detail)
    {
        Paint blue = Paint.Fade("#6FC0FF", "#3568D0"), white = "#FFFFFF", horn = Paint.Grow("#9AD8FF", "#FFFFFF");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.50f, 0).Pivot(Bone.Tail, 0, 0.50f, -0.30f).Pivot(Bone.ArmL, 0.26f, 0.40f, 0.06f)
            .Pivot(Bone.ArmR, -0.26f, 0.40f, 0.06f);
        Vector3 body = new(0, 0.50f, 0.02f), bodySize = new(0.32f, 0.28f, 0.36f);
        s.On(Bone.Body).Use(blue).Ball(body, bodySize, steps: 6)
            .Use(white).Ball(body + new Vector3(0, -0.07f, 0.04f), new(0.285f, 0.225f, 0.325f)).Smile(body, bodySize, 33, 6, 0.060f, -6, -4);
        s.Use(horn).Tube([body + new Vector3(0, 0.22f, 0.18f), body + new Vector3(0, 0.46f, 0.26f), body + new Vector3(0, 0.74f, 0.30f)],
            [0.075f, 0.055f, 0.006f], steps: 2);
        for (var i = 0; i < 3; i++)
            s.Use("#59B8FF").Ring(body + new Vector3(0, 0.31f + i * 0.12f, 0.215f + i * 0.035f), 0.062f - i * 0.013f, 0.014f, new(0, 1, 0.3f), 8);
        s.Line(0).Use("#BDE8FF");
        foreach (var (yaw, pitch, radius) in new[] { (150, 50, 0.05f), (-160, 40, 0.04f), (110, 45, 0.035f), (-110, 52, 0.045f), (180, 66, 0.035f) })
            s.Spot(body, bodySize, yaw, pitch, new(radius, radius, 0.01f));
        s.Line(1).ForEachSide(side => s.On(side > 0 ? Bone.ArmL : Bone.ArmR)
            .Use(blue).Tube([new(side * 0.26f, 0.40f, 0.08f), new(side * 0.40f, 0.32f, 0.02f), new(side * 0.50f, 0.30f, -0.10f)],
                [0.06f, 0.085f, 0.012f], 0.4f, Vector3.UnitY));
        s.On(Bone.Tail).Use(blue).Tube([new(0, 0.50f, -0.26f), new(0, 0.54f, -0.48f), new(0, 0.66f, -0.62f)], [0.20f, 0.11f, 0.055f]);
        return s.ForEachSide(side => s.Tube([new(0, 0.65f, -0.60f), new(side * 0.16f, 0.74f, -0.68f), new(side * 0.32f, 0.74f, -0.84f)],
            [0.05f, 0.095f, 0.010f], 0.4f, Vector3.UnitY));
    }

    /// <summary>Lightning: a glowing jellyfish.</summary>
    public static Sculpt Glimmer(float detail)
    {
        Paint dome = Paint.Fade("#FFF29A", "#F9A825", shine: 0.8f), violet = Paint.Fade("#8A7BF5", "#4A3DAA");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.60f, 0).Pivot(Bone.Tail, 0, 0.46f, 0);
        Vector3 body = new(0, 0.62f, 0), bodySize = new(0.34f, 0.29f, 0.33f);
        s.On(Bone.Body).Use(dome).Ball(body, bodySize, taper: -0.05f, steps: 6).Smile(body, bodySize, 25, 4, 0.064f, -12, -8);
        s.Use(violet).Ring(body + new Vector3(0, -0.15f, 0), 0.315f, 0.06f, default, 18);
        s.Use(Paint.Light("#FFF8C8", 0.9f)).Line(0);
        foreach (var spoke in Compass.Spokes(8)) s.Ball(body + spoke.At(0.37f, -0.15f), new(0.032f));
        s.Line(1).Use(violet).Plate([new(0.06f, 0.20f), new(-0.11f, 0), new(-0.01f, 0), new(-0.05f, -0.18f), new(0.12f, 0.05f), new(0.03f, 0.05f)],
            0.03f, body + new Vector3(0, 0.27f, -0.06f), new(-72, 0, 0));
        foreach (var spoke in Compass.Spokes(6, 30))
        {
            Vector3 At(float r, float y) => spoke.At(r, y);
            s.On(Bone.Tail).Use(spoke.Index % 2 == 0 ? Paint.Grow("#F9A825", "#FFF6B0") : Paint.Grow("#5A4AC0", "#B9A8FF"))
                .Tube([At(0.17f, 0.46f), At(0.26f, 0.34f), At(0.16f, 0.22f), At(0.27f, 0.08f)], [0.05f, 0.05f, 0.045f, 0.008f], sides: 6, steps: 2);
        }
        return s;
    }
}
