namespace Data;

/// <summary>The lessons that the player has had.</summary>
[ProtoContract]
public sealed class GuideProgress
{
    /// <summary>Bit = guide id.</summary>
    [ProtoMember(1)] public int Flags { get; set; }
}
