namespace Content;

public static partial class FriendRecipes
{
    private static Sculpt Whiskers(this Sculpt s, Vector3 head, string colour) => s.Line(0.5f).Use(colour).ForEachSide(side =>
    {
        foreach (var (y, rise) in new[] { (-0.13f, 0.03f), (-0.18f, -0.03f) })
            s.Tube([head + new Vector3(side * 0.27f, y, 0.27f), head + new Vector3(side * 0.56f, y + rise, 0.20f)], [0.012f, 0.004f],
                sides: 5);
    }).Line(1);

    /// <summary>The cat: a travelling merchant who carries her shop on her back.</summary>
    public static Sculpt Nutmeg(float detail)
    {
        Paint fur = Paint.Fade("#FFFBF0", "#E8D2C8"), ginger = Paint.Fade("#FFB45E", "#E8843A"), dark = "#4A3350",
            plum = Paint.Fade("#9A5AC8", "#5A2E8A"), leather = Paint.Fade("#B5743E", "#7A4430"), brass = Paint.Metal("#FFC64B"), red = "#E8504A";
        var s = new Sculpt(detail).HeroPivots().Legs(fur, fur, fur).Arms(plum, fur, brass).Pivot(Bone.Tail, 0, 0.46f, -0.16f)
            .Pivot(Bone.TailEnd, 0.25f, 0.40f, -0.50f);
        s.On(Bone.Body).Use(plum).Lathe([new(0.12f, 0.82f), new(0.23f, 0.70f), new(0.24f, 0.52f), new(0.34f, 0.30f), new(0.28f, 0.30f)])
            .Use(brass).Lathe([new(0.27f, 0.27f), new(0.36f, 0.28f), new(0.345f, 0.34f), new(0.28f, 0.34f)], steps: 1);
        s.Use(red).Lathe([new(0.20f, 0.48f), new(0.265f, 0.49f), new(0.26f, 0.56f), new(0.20f, 0.57f)], steps: 1)
            .Ring(new(0, 0.81f, 0.01f), 0.17f, 0.05f, new(0, 1, 0.15f), 14)
            .Use(brass).Ball(new(0, 0.755f, 0.20f), new(0.075f, 0.075f, 0.07f))
            .Line(0).Use(dark).Ball(new(0, 0.735f, 0.265f), new(0.045f, 0.012f, 0.012f)).Line(1);

        Vector3 head = new(0, 1.13f, 0.02f), headSize = new(0.435f, 0.36f, 0.37f);
        s.On(Bone.Head).Use(fur).Ball(head, headSize, taper: -0.05f, steps: 7);
        // Ginger and dark patches on the white fur.
        s.Line(0).Use(ginger).Spot(head, headSize, 52, 42, new(0.23f, 0.21f, 0.035f), roll: 20, lift: -0.014f, steps: 6)
            .Use(dark).Spot(head, headSize, -58, 36, new(0.20f, 0.22f, 0.035f), roll: -24, lift: -0.014f, steps: 6)
            .Use(ginger).Spot(head, headSize, 178, 30, new(0.22f, 0.20f, 0.035f), lift: -0.014f, steps: 6).Line(1);
        s.Use("#FFFFFF").ForEachSide(side => s.Ball(head + new Vector3(side * 0.075f, -0.145f, 0.315f), new(0.105f, 0.08f, 0.075f), steps: 5));
        s.Line(0).Use("#FF8A9A").Ball(head + new Vector3(0, -0.10f, 0.385f), new(0.042f, 0.03f, 0.03f))
            .Line(1).CatEyes(head, headSize, "#F2A92A", 27, 0.028f).Whiskers(head, "#6A4A62");
        s.ForEachSide(side => s.Use(side > 0 ? ginger : Paint.Fade("#4A3350", "#6A4A6E"))
            .Plate([new(-0.16f, -0.04f), new(-0.13f, 0.14f), new(0.02f, 0.34f), new(0.15f, 0.15f), new(0.16f, -0.04f)], 0.08f,
                head + new Vector3(side * 0.27f, 0.26f, -0.02f), new(-12, 0, side * -24))
            .Line(0).Use("#FFB8B0").Plate([new(-0.08f, 0.02f), new(-0.06f, 0.13f), new(0.02f, 0.23f), new(0.08f, 0.12f), new(0.08f, 0.02f)], 0.04f,
                head + new Vector3(side * 0.27f, 0.26f, 0.045f), new(-12, 0, side * -24)).Line(1));

        // The shop: pack, bedroll, pan, potion, a pennant with a star. It is on the bone Cape, so that it sways with every step.
        Vector3 pack = new(0, 0.74f, -0.44f);
        s.On(Bone.Cape).Use(leather).Ball(pack, new(0.36f, 0.36f, 0.24f), box: 0.35f, steps: 6)
            .Use(Paint.Fade("#D9A05A", "#9A5E36")).Ball(pack + new Vector3(0, 0.20f, -0.02f), new(0.375f, 0.20f, 0.26f), box: 0.35f, steps: 6);
        s.Use(brass).Ball(pack + new Vector3(0, 0.04f, -0.26f), new(0.07f, 0.065f, 0.03f), box: 0.4f)
            .Use(Paint.Fade("#6AD0C0", "#2A8A8E"))
            .Tube([pack + new Vector3(-0.44f, 0.46f, 0), pack + new Vector3(0.44f, 0.46f, 0)], [0.135f, 0.135f], sides: 10, steps: 2)
            .Use("#FFF3DC").Tube([pack + new Vector3(-0.46f, 0.46f, 0), pack + new Vector3(-0.40f, 0.46f, 0)], [0.11f, 0.145f])
            .Tube([pack + new Vector3(0.40f, 0.46f, 0), pack + new Vector3(0.46f, 0.46f, 0)], [0.145f, 0.11f]);
        s.Use(red).ForEachSide(side => s.Ring(pack + new Vector3(side * 0.20f, 0.46f, 0), 0.135f, 0.024f, Vector3.UnitX, 12));
        s.Use(Paint.Metal("#6A5A80", 0.9f)).Disc(pack + new Vector3(-0.40f, 0.02f, -0.06f), 0.20f, 0.035f, new(-1, 0.1f, -0.25f), 14)
            .Tube([pack + new Vector3(-0.41f, 0.18f, -0.06f), pack + new Vector3(-0.43f, 0.40f, -0.05f)], [0.03f, 0.03f], sides: 6);
        s.Use(Paint.Fade("#FFB0D8", "#F0508C", shine: 1)).Ball(pack + new Vector3(0.43f, -0.06f, -0.02f), new(0.12f), steps: 5)
            .Use("#FFF3DC").Tube([pack + new Vector3(0.43f, 0.04f, -0.02f), pack + new Vector3(0.43f, 0.13f, -0.02f)], [0.05f, 0.05f], sides: 7);
        s.Use("#7A4430").Tube([pack + new Vector3(0.26f, 0.30f, -0.16f), pack + new Vector3(0.32f, 1.16f, -0.22f)], [0.024f, 0.02f], sides: 6).Use(brass).Ball(pack + new Vector3(0.32f, 1.18f, -0.22f), new(0.05f))
            .Use(red).Cloth((u, v) => pack + new Vector3(0.31f + 0.44f * v, 1.00f + u * 0.15f * (1 - 0.75f * v), -0.22f - 0.06f * MathF.Sin(v * 5)),
                0.02f, 3, 6);
        s.Use("#FFE9A0").Line(0).Plate(Parts.Star(5, 0.065f, 0.03f), 0.04f, pack + new Vector3(0.42f, 1.00f, -0.245f)).Line(1);

        return s.On(Bone.Tail, p => (-p.Z - 0.35f) / 0.2f)
            .Use(fur).Tube([new(0.04f, 0.40f, -0.18f), new(0.30f, 0.30f, -0.42f), new(0.56f, 0.42f, -0.50f), new(0.62f, 0.70f, -0.44f)],
                [0.07f, 0.075f, 0.075f, 0.075f])
            .Use(ginger).Tube([new(0.62f, 0.68f, -0.44f), new(0.60f, 0.84f, -0.40f), new(0.50f, 0.92f, -0.36f)], [0.077f, 0.075f, 0.05f], steps: 3);
    }
}
