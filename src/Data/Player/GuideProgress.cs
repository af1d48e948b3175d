namespace Data;

/// <summary>The guides that the player has completed.</summary>
[ProtoContract]
public sealed class GuideProgress
{
    /// <summary>One bit for each guide, by its id. Hints in battles are not among them: the device remembers those.</summary>
    [ProtoMember(1)] public int Flags { get; set; }
}
