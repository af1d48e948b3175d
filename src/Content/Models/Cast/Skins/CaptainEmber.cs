namespace Content;

/// <summary>Skins: other clothes for the heroes, who keep their bones, face and way of fighting but get a new outline.</summary>
public static partial class SkinRecipes
{
    /// <summary>Ember at sea: a two-cornered hat with a burning plume, a long coat with golden shoulders.</summary>
    public static Sculpt CaptainEmber(float detail)
    {
        Paint coat = Paint.Fade("#3F3A6B", "#26224A"), lining = Paint.Fade("#E8402F", "#A82232"), gold = Paint.Metal("#FFC64B"),
            white = Paint.Fade("#FFFDF4", "#E4CFC4"), leather = "#5B2F34",
            flame = Paint.Grow("#E0341E", "#FFD94A");
        var s = new Sculpt(detail).HeroPivots().Legs(white, leather, leather).Arms(coat, leather, gold).CopyParts(HeroRecipes.Ember(detail), Bone.Tool);

        // A long coat, open at the front, over a shirt with a ruffle.
        s.On(Bone.Body).Use(white).Ball(new(0, 0.61f, 0.02f), new(0.23f, 0.23f, 0.19f), box: 0.25f);
        s.Use(coat).Cloth((u, v) =>
        {
            var (sin, cos) = MathF.SinCos(MathF.PI + u * (2.45f - 0.15f * v));
            var radius = 0.235f + 0.17f * v * v;
            return new(sin * radius, 0.82f - 0.56f * v, cos * radius * 0.92f);
        }, 0.035f, 16, 6);
        s.Use(lining)
            .ForEachSide(side => s.Tube([new(side * 0.10f, 0.82f, 0.17f), new(side * 0.16f, 0.64f, 0.21f), new(side * 0.14f, 0.50f, 0.24f)],
                [0.05f, 0.065f, 0.02f], 0.5f, steps: 2));
        s.Use(white).Ball(new(0, 0.73f, 0.20f), new(0.085f, 0.075f, 0.05f)).Ball(new(0, 0.65f, 0.22f), new(0.065f, 0.06f, 0.04f));
        s.Use(leather).Ball(new(0, 0.47f, 0.02f), new(0.25f, 0.045f, 0.225f), box: 0.4f)
            .Use(gold).Ball(new(0, 0.47f, 0.245f), new(0.07f, 0.06f, 0.03f), box: 0.5f);
        s.ForEachSide(side =>
        {
            s.On(side > 0 ? Bone.ArmL : Bone.ArmR)
                .Use(gold).Ball(new(side * 0.28f, 0.77f, 0), new(0.16f, 0.05f, 0.15f), new(0, 0, side * -24), box: 0.2f);
            for (var i = 0; i < 5; i++)
            {
                var (sin, cos) = MathF.SinCos((i - 2) * 0.62f);
                var position = new Vector3(side * (0.29f + cos * 0.13f), 0.73f - cos * 0.05f, sin * 0.14f);
                s.Tube([position, position + new Vector3(side * 0.03f, -0.11f, 0)], [0.035f, 0.03f], sides: 6);
            }
        });

        s.Face(skin: "#F9CDA6", iris: "#E8662A", brow: "#8E2320", tilt: 6).ClosedEyes("#F9CDA6").Hair("#D93322").Use(Paint.Grow("#E0402A", "#FF8A35"));
        s.Strand(-24, 56, 24, 15, 0.13f).Strand(10, 58, -28, 13, 0.14f).Strand(-40, 50, -56, 0, 0.12f).Strand(45, 50, 58, 2, 0.12f)
            .Strand(70, 45, 84, -28, 0.10f).Strand(-70, 45, -84, -28, 0.10f);
        s.Use(flame).HairFlame(180, -6, 0.66f, 0.20f, new(0.1f, -0.55f, -0.9f), 0.15f).HairFlame(150, 0, 0.52f, 0.17f, new(0.3f, -0.5f, -0.8f), -0.15f)
            .HairFlame(-150, 0, 0.52f, 0.17f, new(-0.3f, -0.5f, -0.8f), 0.15f);

        // The hat is a crescent that lies across the head.
        var hat = new Sculpt(detail).Use(coat);
        Vector2[] moon = [new(-0.72f, -0.10f), new(-0.60f, 0.16f), new(-0.34f, 0.36f), new(0, 0.45f), new(0.34f, 0.36f), new(0.60f, 0.16f),
            new(0.72f, -0.10f), new(0.44f, -0.05f), new(0, -0.02f), new(-0.44f, -0.05f)];
        hat.Plate(moon, 0.26f, default, default, new(-0.3f, 0.12f), new(0.3f, 0.12f))
            .Use(gold).Tube([.. moon[..7].Select(p => new Vector3(p.X, p.Y, 0.03f))], [0.03f, 0.045f, 0.045f, 0.045f, 0.045f, 0.045f, 0.03f],
                sides: 6, steps: 2);
        hat.Use(Paint.Light("#FFB52E", 0.8f))
            .Plate([new(-0.09f, 0), new(-0.10f, 0.10f), new(-0.04f, 0.15f), new(0, 0.27f), new(0.06f, 0.15f), new(0.10f, 0.09f), new(0.08f, 0),
                new(0, -0.04f)], 0.05f, new(0, 0.08f, 0.24f), new(-8, 0, 0));
        s.AddCopy(hat, new(0, 1.45f, -0.05f), Compass.RotationMatrix(new(-16, 0, 4)), Bone.Head);
        return s.On(Bone.Hair)
            .Use(flame).Tube([new(-0.36f, 1.62f, -0.08f), new(-0.46f, 1.96f, -0.16f), new(-0.28f, 2.16f, -0.34f), new(-0.40f, 2.20f, -0.64f)],
                [0.07f, 0.15f, 0.13f, 0.006f], 0.7f)
            .Tube([new(-0.34f, 1.62f, -0.10f), new(-0.28f, 1.88f, -0.20f), new(-0.12f, 1.98f, -0.38f)], [0.06f, 0.10f, 0.006f], 0.7f);
    }
}
