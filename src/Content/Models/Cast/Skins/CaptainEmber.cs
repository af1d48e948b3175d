namespace Content;

/// <summary>Skins: other clothes for the heroes, who keep their bones, face and way of fighting but get a new outline.</summary>
public static partial class SkinRecipes
{
    /// <summary>Ember at sea: a two-cornered hat with a burning plume, a long coat with golden shoulders.</summary>
    public static Sculpt CaptainEmber(float detail)
    {
        Paint coat = Paint.Fade(top: "#3F3A6B", bottom: "#26224A"), lining = Paint.Fade(top: "#E8402F", bottom: "#A82232"), gold = Paint.Metal("#FFC64B"),
            white = Paint.Fade(top: "#FFFDF4", bottom: "#E4CFC4"), leather = "#5B2F34",
            flame = Paint.Grow(root: "#E0341E", tip: "#FFD94A");
        var s = new Sculpt(detail)
            .HeroPivots()
            .Legs(trousers: white, boots: leather, cuffs: leather)
            .Arms(sleeve: coat, glove: leather, cuff: gold)
            .CopyParts(HeroRecipes.Ember(detail), Bone.Tool);

        // A long coat, open at the front, over a shirt with a ruffle.
        s.On(Bone.Body).Use(white).Ball(Up(0.61f).Ahead(0.02f), width: 0.46f, height: 0.46f, depth: 0.38f, box: 0.25f);
        s.Use(coat).Cloth((u, v) =>
        {
            var (sin, cos) = MathF.SinCos(MathF.PI + u * (2.45f - 0.15f * v));
            var radius = 0.235f + 0.17f * v * v;
            return new(sin * radius, 0.82f - 0.56f * v, cos * radius * 0.92f);
        }, 0.035f, 16, 6);
        s.Use(lining).BothSides(() => s.Tube([
            (Left(0.10f).Up(0.82f).Ahead(0.17f), radius: 0.05f),
            (Left(0.16f).Up(0.64f).Ahead(0.21f), 0.065f),
            (Left(0.14f).Up(0.50f).Ahead(0.24f), 0.02f),
        ], thickness: 0.5f, steps: 2));
        s.Use(white).Ball(Up(0.73f).Ahead(0.20f), width: 0.17f, height: 0.15f, depth: 0.10f)
            .Ball(Up(0.65f).Ahead(0.22f), width: 0.13f, height: 0.12f, depth: 0.08f);
        s.Use(leather).Ball(Up(0.47f).Ahead(0.02f), width: 0.50f, height: 0.09f, depth: 0.45f, box: 0.4f)
            .Use(gold).Ball(Up(0.47f).Ahead(0.245f), width: 0.14f, height: 0.12f, depth: 0.06f, box: 0.5f);
        s.BothSides(() =>
        {
            s.On(Bone.ArmL).Use(gold).Ball(Left(0.28f).Up(0.77f), width: 0.32f, height: 0.10f, depth: 0.30f, Turned(leanLeft: 24), box: 0.2f);
            for (var i = 0; i < 5; i++)
            {
                var (sin, cos) = MathF.SinCos((i - 2) * 0.62f);
                var position = new Vector3(0.29f + cos * 0.13f, 0.73f - cos * 0.05f, sin * 0.14f);
                s.Tube([(position, radius: 0.035f), (position.Left(0.03f).Down(0.11f), 0.03f)], sides: 6);
            }
        });

        s.Face("#F9CDA6", iris: "#E8662A", brow: "#8E2320", tilt: 6).ClosedEyes("#F9CDA6").Hair("#D93322").Use(Paint.Grow(root: "#E0402A", tip: "#FF8A35"));
        s.Strand(from: Toward(right: 24, up: 56), to: Toward(left: 24, up: 15), width: 0.26f)
            .Strand(from: Toward(left: 10, up: 58), to: Toward(right: 28, up: 13), width: 0.28f)
            .Strand(from: Toward(right: 40, up: 50), to: Toward(right: 56), width: 0.24f)
            .Strand(from: Toward(left: 45, up: 50), to: Toward(left: 58, up: 2), width: 0.24f)
            .Strand(from: Toward(left: 70, up: 45), to: Toward(left: 84, down: 28), width: 0.20f)
            .Strand(from: Toward(right: 70, up: 45), to: Toward(right: 84, down: 28), width: 0.20f);
        s.Use(flame).HairFlame(Toward(left: 180, down: 6), length: 0.66f, width: 0.40f, rise: Left(0.1f).Down(0.55f).Back(0.9f), sway: 0.15f)
            .HairFlame(Toward(left: 150), length: 0.52f, width: 0.34f, rise: Left(0.3f).Down(0.5f).Back(0.8f), sway: -0.15f)
            .HairFlame(Toward(right: 150), length: 0.52f, width: 0.34f, rise: Right(0.3f).Down(0.5f).Back(0.8f), sway: 0.15f);

        // The hat is a crescent that lies across the head.
        var hat = new Sculpt(detail).Use(coat);
        Vector2[] moon = [new(-0.72f, -0.10f), new(-0.60f, 0.16f), new(-0.34f, 0.36f), new(0, 0.45f), new(0.34f, 0.36f), new(0.60f, 0.16f),
            new(0.72f, -0.10f), new(0.44f, -0.05f), new(0, -0.02f), new(-0.44f, -0.05f)];
        hat.Plate(moon, halfThickness: 0.26f, position: default, rotation: default, ridgeStart: new(-0.3f, 0.12f), ridgeEnd: new(0.3f, 0.12f))
            .Use(gold).Tube([.. moon[..7].Select(p => new Vector3(p.X, p.Y, 0.03f))], [0.03f, 0.045f, 0.045f, 0.045f, 0.045f, 0.045f, 0.03f], sides: 6,
                steps: 2);
        hat.Use(Paint.Light("#FFB52E", glow: 0.8f)).Plate([new(-0.09f, 0), new(-0.10f, 0.10f), new(-0.04f, 0.15f), new(0, 0.27f), new(0.06f, 0.15f),
            new(0.10f, 0.09f), new(0.08f, 0), new(0, -0.04f)], halfThickness: 0.05f, Up(0.08f).Ahead(0.24f), Turned(back: 8));
        s.AddCopy(hat, new(0, 1.45f, -0.05f), Compass.RotationMatrix(new(-16, 0, 4)), Bone.Head);
        return s.On(Bone.Hair).Use(flame).Tube([
            (Right(0.36f).Up(1.62f).Back(0.08f), radius: 0.07f),
            (Right(0.46f).Up(1.96f).Back(0.16f), 0.15f),
            (Right(0.28f).Up(2.16f).Back(0.34f), 0.13f),
            (Right(0.40f).Up(2.20f).Back(0.64f), 0.006f),
        ], thickness: 0.7f)
            .Tube([
                (Right(0.34f).Up(1.62f).Back(0.10f), radius: 0.06f),
                (Right(0.28f).Up(1.88f).Back(0.20f), 0.10f),
                (Right(0.12f).Up(1.98f).Back(0.38f), 0.006f),
            ], thickness: 0.7f);
    }
}
