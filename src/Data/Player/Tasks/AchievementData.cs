/*
 * Keeps achievement progress, points and claimed chests as plain protobuf data, with no logic to
 * keep them consistent.
 */
namespace Data;

/// <summary>The player's achievements.</summary>
[ProtoContract]
public sealed class AchievementData
{
    [ProtoMember(1)] public int UserId { get; set; }
    [ProtoMember(2)] public List<AchievementTaskState> Achievements { get; set; } = [];
    /// <summary>Achievement points. They open chests.</summary>
    [ProtoMember(3)] public int Points { get; set; }
    /// <summary>
    /// A list of numbers, not bit flags as in &lt;see cref="TaskListData"/&gt;.
    /// </summary>
    [ProtoMember(4)] public List<int> ClaimedChests { get; set; } = [];
}

/// <summary>
/// State is stored separately, so raising Progress does not change it.
/// </summary>
[ProtoContract]
public sealed class AchievementTaskState
{
    [ProtoMember(1)] public int Id { get; set; }
    [ProtoMember(2)] public AchievementState State { get; set; }
    [ProtoMember(3)] public int Progress { get; set; }
}
