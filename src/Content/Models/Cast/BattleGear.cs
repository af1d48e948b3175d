namespace Content;

/// <summary>Parts that heroes have only in battle, not in windows.</summary>
public static class BattleGear
{
    /// <summary>Adds the ring at a hero's feet, in the colour of the element, with an arrow that shows where the hero looks.</summary>
    public static void FeetRing(this Sculpt s, string colour)
    {
        s.On(Bone.Ground).Use(Paint.Light(colour), outline: 0);
        s.Lathe([(radius: 0.495f, height: 0.012f), (0.52f, 0.018f), (0.545f, 0.012f)], sides: 40, steps: 1);
        s.Plate([new(-0.085f, 0.575f), new(0, 0.67f), new(0.085f, 0.575f), new(0, 0.60f)], halfThickness: 0.01f, Up(0.012f), Turned(forward: 90));
    }

    /// <summary>Adds frost around a staff. The game shows it only while the hero prepares the main skill.</summary>
    public static void StaffFrost(this Sculpt s)
    {
        var grip = Body.GripR;
        s.Pivot(Bone.Slot, grip).On(Bone.Slot);
        Paint ice = Paint.Fade(top: "#E8FDFF", bottom: "#7CC8FF", shine: 0.8f, glow: 0.35f), tip = Paint.Light("#FFFFFF", glow: 0.8f);
        foreach (var spoke in Compass.Spokes(count: 7))
        {
            var extraHeight = spoke.Index % 2 * 0.16f;
            var direction = spoke.Direction + new Vector3(0, 0.55f + extraHeight * 3, 0);
            s.Shard(ice, tip, root: grip + spoke.At(radius: 0.05f, height: 0.66f + extraHeight), direction, length: 0.40f - extraHeight * 0.5f, width: 0.062f,
                outline: spoke.Index == 0 ? 0 : 1); // the crystal in front has no ink line
        }
        foreach (var spoke in Compass.Spokes(count: 5, firstYaw: 20))
            s.Shard(ice, tip, root: grip + spoke.At(radius: 0.02f, height: -0.30f + spoke.Index * 0.17f), direction: spoke.Direction * 1.4f + Vector3.UnitY,
                length: 0.17f, width: 0.04f, sides: 4);
    }
}
