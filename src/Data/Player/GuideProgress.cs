namespace Data;

/// <summary>The guides that the player has completed.</summary>
[ProtoContract]
public sealed class GuideProgress
{
    /// <summary>One bit for each guide, by its id.</summary>
    [ProtoMember(1)] public int Flags { get; set; }
}
