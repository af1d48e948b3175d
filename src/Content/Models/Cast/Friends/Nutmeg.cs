namespace Content;

public static partial class FriendRecipes
{
    private static Sculpt Whiskers(this Sculpt s, Vector3 head, string colour) => s.Use(colour, outline: 0.5f).BothSides(() =>
    {
        foreach (var (y, rise) in new[] { (-0.13f, 0.03f), (-0.18f, -0.03f) })
            s.Tube([
                (head.Left(0.27f).Up(y).Ahead(0.27f), radius: 0.012f),
                (head.Left(0.56f).Up(y + rise).Ahead(0.20f), 0.004f),
            ], sides: 5);
    });

    /// <summary>The cat: a travelling merchant who carries her shop on her back.</summary>
    public static Sculpt Nutmeg(float detail)
    {
        Paint fur = Paint.Fade(top: "#FFFBF0", bottom: "#E8D2C8"), ginger = Paint.Fade(top: "#FFB45E", bottom: "#E8843A"), dark = "#4A3350",
            plum = Paint.Fade(top: "#9A5AC8", bottom: "#5A2E8A"), leather = Paint.Fade(top: "#B5743E", bottom: "#7A4430"), brass = Paint.Metal("#FFC64B"),
                red = "#E8504A";
        var s = new Sculpt(detail)
            .HeroPivots()
            .Legs(trousers: fur, boots: fur, cuffs: fur)
            .Arms(sleeve: plum, glove: fur, cuff: brass)
            .Pivot(Bone.Tail, Up(0.46f).Back(0.16f))
            .Pivot(Bone.TailEnd, Left(0.25f).Up(0.40f).Back(0.50f));
        s.On(Bone.Body).Use(plum).Lathe([(radius: 0.12f, height: 0.82f), (0.23f, 0.70f), (0.24f, 0.52f), (0.34f, 0.30f), (0.28f, 0.30f)])
            .Use(brass).Lathe([(radius: 0.27f, height: 0.27f), (0.36f, 0.28f), (0.345f, 0.34f), (0.28f, 0.34f)], steps: 1);
        s.Use(red).Lathe([(radius: 0.20f, height: 0.48f), (0.265f, 0.49f), (0.26f, 0.56f), (0.20f, 0.57f)], steps: 1)
            .Ring(Up(0.81f).Ahead(0.01f), radius: 0.17f, tubeRadius: 0.05f, Up(1).Ahead(0.15f), sides: 14)
            .Use(brass).Ball(Up(0.755f).Ahead(0.20f), width: 0.15f, height: 0.15f, depth: 0.14f)
            .Use(dark, outline: 0).Ball(Up(0.735f).Ahead(0.265f), width: 0.09f, height: 0.024f, depth: 0.024f);

        Vector3 head = Up(1.13f).Ahead(0.02f), headSize = Size(width: 0.87f, height: 0.72f, depth: 0.74f);
        s.On(Bone.Head).Use(fur).Ball(head, headSize, taper: -0.05f, steps: 7);
        // Ginger and dark patches on the white fur.
        s.Use(ginger, outline: 0).Spot(head, headSize, Toward(left: 52, up: 42), width: 0.46f, height: 0.42f, thickness: 0.07f, roll: 20, lift: -0.014f,
            steps: 6)
            .Use(dark, outline: 0).Spot(head, headSize, Toward(right: 58, up: 36), width: 0.40f, height: 0.44f, thickness: 0.07f, roll: -24, lift: -0.014f,
                steps: 6)
            .Use(ginger, outline: 0).Spot(head, headSize, Toward(left: 178, up: 30), width: 0.44f, height: 0.40f, thickness: 0.07f, lift: -0.014f, steps: 6);
        s.Use("#FFFFFF").BothSides(() => s.Ball(head.Left(0.075f).Down(0.145f).Ahead(0.315f), width: 0.21f, height: 0.16f, depth: 0.15f, steps: 5));
        s.Use("#FF8A9A", outline: 0).Ball(head.Down(0.10f).Ahead(0.385f), width: 0.084f, height: 0.06f, depth: 0.06f)
            .CatEyes(head, headSize, "#F2A92A", 27, 0.028f)
            .Whiskers(head, "#6A4A62");
        s.ForEachSide(side => s.Use(side > 0 ? ginger : Paint.Fade(top: "#4A3350", bottom: "#6A4A6E")).Plate([new(-0.16f, -0.04f), new(-0.13f, 0.14f),
            new(0.02f, 0.34f), new(0.15f, 0.15f), new(0.16f, -0.04f)], halfThickness: 0.08f, position: head.Left(side * 0.27f).Up(0.26f).Back(0.02f),
            Turned(back: 12, leanRight: side * -24))
            .Use("#FFB8B0", outline: 0).Plate([new(-0.08f, 0.02f), new(-0.06f, 0.13f), new(0.02f, 0.23f), new(0.08f, 0.12f), new(0.08f, 0.02f)],
                halfThickness: 0.04f, position: head.Left(side * 0.27f).Up(0.26f).Ahead(0.045f), Turned(back: 12, leanRight: side * -24)));

        // The shop: pack, bedroll, pan, potion, a pennant with a star. It is on the bone Cape, so that it sways with every step.
        Vector3 pack = Up(0.74f).Back(0.44f);
        s.On(Bone.Cape).Use(leather).Ball(pack, width: 0.72f, height: 0.72f, depth: 0.48f, box: 0.35f, steps: 6)
            .Use(Paint.Fade(top: "#D9A05A", bottom: "#9A5E36")).Ball(pack.Up(0.20f).Back(0.02f), width: 0.75f, height: 0.40f, depth: 0.52f, box: 0.35f,
                steps: 6);
        s.Use(brass).Ball(pack.Up(0.04f).Back(0.26f), width: 0.14f, height: 0.13f, depth: 0.06f, box: 0.4f)
            .Use(Paint.Fade(top: "#6AD0C0", bottom: "#2A8A8E")).Tube([
                (pack.Right(0.44f).Up(0.46f), radius: 0.135f),
                (pack.Left(0.44f).Up(0.46f), 0.135f),
            ], sides: 10, steps: 2)
            .Use("#FFF3DC").Tube([(pack.Right(0.46f).Up(0.46f), radius: 0.11f), (pack.Right(0.40f).Up(0.46f), 0.145f)])
            .Tube([(pack.Left(0.40f).Up(0.46f), radius: 0.145f), (pack.Left(0.46f).Up(0.46f), 0.11f)]);
        s.Use(red).ForEachSide(side => s.Ring(pack.Left(side * 0.20f).Up(0.46f), radius: 0.135f, tubeRadius: 0.024f, Left(1), sides: 12));
        s.Use(Paint.Metal("#6A5A80", shine: 0.9f)).Disc(pack.Right(0.40f).Up(0.02f).Back(0.06f), radius: 0.20f, halfThickness: 0.035f,
            Right(1).Up(0.1f).Back(0.25f), sides: 14)
            .Tube([
                (pack.Right(0.41f).Up(0.18f).Back(0.06f), radius: 0.03f),
                (pack.Right(0.43f).Up(0.40f).Back(0.05f), 0.03f),
            ], sides: 6);
        s.Use(Paint.Fade(top: "#FFB0D8", bottom: "#F0508C", shine: 1)).Ball(pack.Left(0.43f).Down(0.06f).Back(0.02f), radius: 0.12f, steps: 5)
            .Use("#FFF3DC").Tube([
                (pack.Left(0.43f).Up(0.04f).Back(0.02f), radius: 0.05f),
                (pack.Left(0.43f).Up(0.13f).Back(0.02f), 0.05f),
            ], sides: 7);
        s.Use("#7A4430").Tube([
            (pack.Left(0.26f).Up(0.30f).Back(0.16f), radius: 0.024f),
            (pack.Left(0.32f).Up(1.16f).Back(0.22f), 0.02f),
        ], sides: 6)
            .Use(brass).Ball(pack.Left(0.32f).Up(1.18f).Back(0.22f), radius: 0.05f)
            .Use(red).Cloth((u, v) => pack + new Vector3(0.31f + 0.44f * v, 1.00f + u * 0.15f * (1 - 0.75f * v), -0.22f - 0.06f * MathF.Sin(v * 5)),
                halfThickness: 0.02f, columns: 3, rows: 6);
        s.Use("#FFE9A0", outline: 0).Plate(Parts.Star(5, 0.065f, 0.03f), halfThickness: 0.04f, position: pack.Left(0.42f).Up(1.00f).Back(0.245f));

        return s.On(Bone.Tail, p => (-p.Z - 0.35f) / 0.2f).Use(fur).Tube([
            (Left(0.04f).Up(0.40f).Back(0.18f), radius: 0.07f),
            (Left(0.30f).Up(0.30f).Back(0.42f), 0.075f),
            (Left(0.56f).Up(0.42f).Back(0.50f), 0.075f),
            (Left(0.62f).Up(0.70f).Back(0.44f), 0.075f),
        ])
            .Use(ginger).Tube([
                (Left(0.62f).Up(0.68f).Back(0.44f), radius: 0.077f),
                (Left(0.60f).Up(0.84f).Back(0.40f), 0.075f),
                (Left(0.50f).Up(0.92f).Back(0.36f), 0.05f),
            ], steps: 3);
    }
}
