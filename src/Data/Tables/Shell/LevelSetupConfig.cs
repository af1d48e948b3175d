namespace Data;

/// <summary>The surroundings of a level: scene, music and weather.</summary>
[ProtoContract]
public sealed class LevelSetupConfig
{
    /// <summary>Values of <see cref="CameraSettingId"/>: the weather in front of the camera. Spores and fireflies float in the air.</summary>
    public const int NoWeather = -1, Snowfall = 1, Petals = 2, Leaves = 3, Spores = 4, Fireflies = 5;

    [ProtoMember(1)] public int Id { get; init; }
    /// <summary><see cref="ELevelType"/>.</summary>
    [ProtoMember(2)] public int LevelType { get; init; }
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public string Desc { get; init; } = "";
    [ProtoMember(5)] public int CameraSettingId { get; init; }
    [ProtoMember(6)] public string SceneAddress { get; init; } = "";
    [ProtoMember(7)] public List<string> MusicList { get; init; } = [];
}

public sealed class LevelSetupConfigTable() : ConfigTable<LevelSetupConfig, LevelSetupConfigTable>(row => row.Id);
