namespace Content;

/// <summary>Parts that heroes have only in battle, not in windows.</summary>
public static class BattleGear
{
    /// <summary>Adds the ring at a hero's feet, in the colour of the element, with an arrow that shows where the hero looks.</summary>
    public static void FeetRing(this Sculpt s, string colour)
    {
        s.On(Bone.Ground).Line(0).Use(Paint.Light(colour));
        s.Lathe([new(0.495f, 0.012f), new(0.52f, 0.018f), new(0.545f, 0.012f)], sides: 40, steps: 1);
        s.Plate([new(-0.085f, 0.575f), new(0, 0.67f), new(0.085f, 0.575f), new(0, 0.60f)], 0.01f, new(0, 0.012f, 0), new(90, 0, 0));
    }

    /// <summary>Adds frost around a staff. The game shows it only while the hero prepares the main skill.</summary>
    public static void StaffFrost(this Sculpt s)
    {
        var grip = Body.GripR;
        s.Pivot(Bone.Slot, grip.X, grip.Y, grip.Z).On(Bone.Slot);
        Paint ice = Paint.Fade("#E8FDFF", "#7CC8FF", shine: 0.8f, glow: 0.35f), tip = Paint.Light("#FFFFFF", 0.8f);
        foreach (var spoke in Compass.Spokes(7))
        {
            var extraHeight = spoke.Index % 2 * 0.16f;
            s.Shard(ice, tip, grip + spoke.At(0.05f, 0.66f + extraHeight), spoke.Direction + new Vector3(0, 0.55f + extraHeight * 3, 0), 0.40f - extraHeight * 0.5f, 0.062f);
        }
        foreach (var spoke in Compass.Spokes(5, 20))
            s.Shard(ice, tip, grip + spoke.At(0.02f, -0.30f + spoke.Index * 0.17f), spoke.Direction * 1.4f + Vector3.UnitY, 0.17f,
                0.04f, 4);
    }
}
