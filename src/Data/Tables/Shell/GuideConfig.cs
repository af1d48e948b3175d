namespace Data;

/// <summary>A step of a guide through the game.</summary>
[ProtoContract]
public sealed class GuideConfig
{
    /// <summary>Above 99: hints inside a battle.</summary>
    [ProtoMember(1)] public int GuideId { get; init; }
    [ProtoMember(2)] public int Step { get; init; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public string TextKey { get; init; } = "";
    [ProtoMember(5)] public int PrerequisiteGuide { get; init; }
    /// <summary>Player level.</summary>
    [ProtoMember(6)] public int RequiredLevel { get; init; }
    [ProtoMember(7)] public int RequiredStage { get; init; }
    /// <summary>The player must be able to pay them.</summary>
    [ProtoMember(8)] public List<GoodsEntry> RequiredItems { get; init; } = [];
    /// <summary>Level of the main building.</summary>
    [ProtoMember(9)] public int RequiredTownLevel { get; init; }
    [ProtoMember(10)] public string WindowName { get; init; } = "";
    [ProtoMember(11)] public string ControlPath { get; init; } = "";
    /// <summary>1: the guide is done once the player leaves this step.</summary>
    [ProtoMember(12)] public int CompleteHere { get; init; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(13)] public int GuideValue5 { get; init; }
    /// <summary>"left", or "right" for a mirrored hand and text.</summary>
    [ProtoMember(14)] public string Side { get; init; } = "";
    /// <summary>"above", "level" with or "below" the control, or at the "foot" of the screen.</summary>
    [ProtoMember(15)] public string TextPlace { get; init; } = "";
    /// <summary>Before the step shows.</summary>
    [ProtoMember(16)] public int DelayMs { get; init; }
    /// <summary>0: the hand points at the control, which must be pressed. 1: no hand, any press goes on.</summary>
    [ProtoMember(17)] public int HandMode { get; init; }
    /// <summary>1: a click goes on; 2: letting go does.</summary>
    [ProtoMember(18)] public int TriggerMode { get; init; }
    [ProtoMember(19)] public string VoiceName { get; init; } = "";
}

public sealed class GuideConfigTable() : PairConfigTable<GuideConfig, GuideConfigTable>(row => (row.GuideId, row.Step));
