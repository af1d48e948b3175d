namespace Content;

/// <summary>Parts that heroes have only in battle, not in windows.</summary>
public static class BattleGear
{
    /// <summary>Adds the ring at a hero's feet, in the colour of the element, with an arrow that shows where the hero looks.</summary>
    public static void FeetRing(this Sculpt s, string colour)
    {
        Vector2[] arrow = [new(-0.085f, 0.575f), new(0, 0.67f), new(0.085f, 0.575f), new(0, 0.60f)]; // its tip is 0.67 units ahead of the hero
        s.On(Bone.Ground).Use(Paint.Light(colour), outline: 0)
            .Lathe([(radius: 0.495f, height: 0.012f), (0.52f, 0.018f), (0.545f, 0.012f)], sides: 40, steps: 1)
            .Plate(arrow, halfThickness: 0.01f, position: Up(0.012f), Turned(forward: 90));
    }

    /// <summary>Adds ice crystals that grow on a staff. The game shows them only while the hero prepares the main skill.</summary>
    public static void StaffFrost(this Sculpt s)
    {
        var grip = Body.GripR;
        s.On(Bone.Slot, pivot: grip);
        Paint ice = Paint.Fade(top: "#E8FDFF", bottom: "#7CC8FF", shine: 0.8f, glow: 0.35f), tip = Paint.Light("#FFFFFF", glow: 0.8f);

        // Seven large crystals surround the top of the staff. Every other one grows higher up, is steeper and a little shorter.
        foreach (var spoke in Compass.Spokes(count: 7))
        {
            var (height, steepness, length) = spoke.Index % 2 == 0 ? (0.66f, 0.55f, 0.40f) : (0.66f + 0.16f, 1.03f, 0.32f);
            s.Shard(ice, tip, root: grip + spoke.At(radius: 0.05f, height), direction: spoke.Direction.Up(steepness), length, width: 0.062f,
                outline: spoke.Index == 0 ? 0 : 1); // the crystal in front has no ink line
        }

        // Five small crystals wind up the stick, from below the hand to the top.
        foreach (var spoke in Compass.Spokes(count: 5, firstYaw: 20))
            s.Shard(ice, tip, root: grip + spoke.At(radius: 0.02f, height: -0.30f + spoke.Index * 0.17f), direction: (spoke.Direction * 1.4f).Up(1),
                length: 0.17f, width: 0.04f, sides: 4);
    }
}
