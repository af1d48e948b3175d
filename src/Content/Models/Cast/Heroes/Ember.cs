namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Fire: a knight with burning hair, a short red cape and a broad sword. Read this recipe first.</summary>
    public static Sculpt Ember(float detail)
    {
        Paint steel = Paint.Metal("#F3E7DC"), gold = Paint.Metal("#FFC64B"), leather = "#7A3B32";
        Paint fringe = Paint.Grow("#E0402A", "#FF8A35"), combed = Paint.Grow("#D02C20", "#F4602C"), flame = Paint.Grow("#E0341E", "#FFD94A");

        // 1. What all heroes share: pivots, legs, arms.
        var s = new Sculpt(detail).HeroPivots().Legs(trousers: "#5B2B3C", boots: leather, cuffs: gold)
            .Arms(sleeve: "#8E2C38", glove: leather, cuff: gold);

        // 2. Body, belt and buckle.
        s.On(Bone.Body).Use(Paint.Fade("#C93A35", "#7E2234")).Ball(position: new(0, 0.60f, 0), size: new(0.25f, 0.25f, 0.20f), box: 0.25f, taper: -0.08f);
        s.Use(leather).Ball(new(0, 0.47f, 0), new(0.255f, 0.045f, 0.21f), box: 0.4f);
        s.Use(gold).Ball(new(0, 0.47f, 0.20f), new(0.06f, 0.055f, 0.03f), box: 0.5f);

        // 3. Shoulder plates hang on the arms, so that they swing along.
        s.ForEachSide(side => s.On(side > 0 ? Bone.ArmL : Bone.ArmR)
            .Use(gold).Ball(new(side * 0.27f, 0.73f, 0), new(0.155f, 0.10f, 0.155f), rotation: new(0, 0, side * -28), box: 0.1f)
            .Use("#D9382F").Ball(new(side * 0.29f, 0.77f, 0), new(0.11f, 0.075f, 0.11f), rotation: new(0, 0, side * -28), steps: 5));

        // 4. The cape: soft from its upper to its lower bone.
        s.Cape(Paint.Fade("#E8402F", "#B3202F"), length: 0.56f, spread: 0.40f, cut: 0.07f);

        // 5. Face, then hair: a mass, a fringe, sides combed up, and a crest of flame that trails behind.
        s.Face(skin: "#F9CDA6", iris: "#E8662A", brow: "#8E2320", tilt: 6).ClosedEyes("#F9CDA6");
        s.Hair("#D93322").Use(fringe);
        s.Strand(yaw: -20, pitch: 62, toYaw: 22, toPitch: 15, width: 0.13f).Strand(10, 66, -26, 13, 0.14f);
        s.Strand(-40, 55, -56, 0, 0.12f).Strand(45, 55, 58, 2, 0.12f).Strand(70, 45, 84, -22, 0.10f).Strand(-70, 45, -84, -22, 0.10f);
        s.Use(combed).ForEachSide(side => s.Strand(side * 84, 0, side * 130, 58, 0.14f, 0.08f).Strand(side * 112, -18, side * 150, 44, 0.14f, 0.08f)
            .Strand(side * 142, -32, side * 168, 26, 0.13f, 0.08f).Strand(side * 60, 30, side * 120, 74, 0.13f, 0.08f));
        s.Use(flame).HairFlame(yaw: 20, pitch: 80, length: 0.62f, width: 0.18f, rise: new(0.05f, 0.95f, -0.35f), sway: 0.17f)
            .HairFlame(80, 58, 0.50f, 0.15f, new(0.25f, 0.9f, -0.4f), 0.16f).HairFlame(-84, 56, 0.44f, 0.14f, new(-0.3f, 0.9f, -0.4f), -0.16f)
            .HairFlame(176, 54, 0.70f, 0.20f, new(-0.1f, 0.7f, -0.8f), -0.14f).HairFlame(-166, 30, 0.60f, 0.19f, new(0.2f, 0.4f, -0.9f), 0.15f)
            .HairFlame(170, 8, 0.52f, 0.17f, new(-0.2f, 0.2f, -1), -0.14f).HairFlame(180, -16, 0.40f, 0.14f, new(0.1f, 0, -1), 0.12f);

        // 6. The sword lies in the right hand and points ahead.
        Vector3 grip = Body.GripR, forward = Vector3.UnitZ;
        s.On(Bone.Tool).Use(leather).Tube([grip - forward * 0.16f, grip + forward * 0.12f], [0.035f, 0.035f]);
        s.Use(gold).Ball(grip - forward * 0.19f, new(0.055f), steps: 4).Ball(grip + forward * 0.15f, new(0.19f, 0.05f, 0.05f), box: 0.4f, steps: 4);
        Vector2[] blade = [new(-0.10f, 0), new(-0.125f, 0.5f), new(-0.15f, 0.86f), new(0, 1.12f), new(0.15f, 0.86f), new(0.125f, 0.5f),
            new(0.10f, 0)];
        Vector2[] heat = [new(-0.035f, 0), new(-0.045f, 0.5f), new(0, 0.75f), new(0.045f, 0.5f), new(0.035f, 0)];
        s.Use(steel).Plate(blade, halfThickness: 0.045f, grip + forward * 0.17f, rotation: new(90, 0, 0), ridgeStart: new(0, 0.05f), ridgeEnd: new(0, 0.9f), isSharp: true);
        return s.Line(0).Use(Paint.Light("#FF9A3A", 0.8f)).Plate(heat, 0.05f, grip + forward * 0.2f, new(90, 0, 0), new(0, 0.05f), new(0, 0.6f)).Line(1);
    }
}
