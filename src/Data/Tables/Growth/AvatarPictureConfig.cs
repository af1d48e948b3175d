namespace Data;

/// <summary>A portrait or a frame that players can choose for their profile.</summary>
[ProtoContract(IgnoreUnknownSubTypes = true)]
public abstract class AvatarPictureConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    [ProtoMember(2)] public string Icon { get; init; } = "";
    /// <summary>Item that the player must own; 0: none.</summary>
    [ProtoMember(3)] public int UnlockItemId { get; init; }
}

[ProtoContract]
public sealed class AvatarConfig : AvatarPictureConfig;

public sealed class AvatarConfigTable() : ConfigTable<AvatarConfig, AvatarConfigTable>(row => row.Id);

[ProtoContract]
public sealed class AvatarFrameConfig : AvatarPictureConfig;

public sealed class AvatarFrameConfigTable() : ConfigTable<AvatarFrameConfig, AvatarFrameConfigTable>(row => row.Id);
