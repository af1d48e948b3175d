namespace Data;

/// <summary>The surroundings of a level: scene, music and weather.</summary>
[ProtoContract]
public sealed class LevelSetupConfig
{
    [ProtoMember(1)] public int Id { get; init; }
    /// <summary><see cref="ELevelType"/>.</summary>
    [ProtoMember(2)] public int LevelType { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public string Desc { get; init; } = "";
    /// <summary>Weather in front of the camera: 1 snow, 2 petals, 3 leaves, 4 spores, 5 fireflies, -1 none.</summary>
    [ProtoMember(5)] public int CameraSettingId { get; init; }
    [ProtoMember(6)] public string SceneAddress { get; init; } = "";
    [ProtoMember(7)] public List<string> MusicList { get; init; } = [];
}

public sealed class LevelSetupConfigTable() : ConfigTable<LevelSetupConfig, LevelSetupConfigTable>(row => row.Id);
