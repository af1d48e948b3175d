namespace Data;

/// <summary>A step of a guide, which teaches the player a part of the game.</summary>
[ProtoContract]
public sealed class GuideConfig
{
    /// <summary>Values of <see cref="HandMode"/>: a hand points at the control that has to be pressed, or pressing anywhere continues.</summary>
    public const int WithHand = 0, WithoutHand = 1;

    /// <summary>Values of <see cref="TriggerMode"/>: a click, or the release of a press.</summary>
    public const int Click = 1, Release = 2;

    /// <summary>Guides above 99 are hints during a battle.</summary>
    [ProtoMember(1)] public int GuideId { get; init; }
    [ProtoMember(2)] public int Step { get; init; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(3)] public string Name { get; init; } = "";
    [ProtoMember(4)] public string TextKey { get; init; } = "";
    [ProtoMember(5)] public int PrerequisiteGuide { get; init; }
    /// <summary>Player level.</summary>
    [ProtoMember(6)] public int RequiredLevel { get; init; }
    [ProtoMember(7)] public int RequiredStage { get; init; }
    /// <summary>The guide starts when the player has all of these. It does not take them.</summary>
    [ProtoMember(8)] public List<GoodsEntry> RequiredItems { get; init; } = [];
    /// <summary>Level that the main building must have.</summary>
    [ProtoMember(9)] public int RequiredTownLevel { get; init; }
    [ProtoMember(10)] public string WindowName { get; init; } = "";
    [ProtoMember(11)] public string ControlPath { get; init; } = "";
    /// <summary>1: the guide counts as completed after this step, even if more steps follow.</summary>
    [ProtoMember(12)] public int CompleteHere { get; init; }
    /// <summary>Not used by the game.</summary>
    [ProtoMember(13)] public int GuideValue5 { get; init; }
    /// <summary>"left", or "right" for a mirrored hand and text.</summary>
    [ProtoMember(14)] public string Side { get; init; } = "";
    /// <summary>Where the text stands: "above", "level" with or "below" the control, or at the "foot" of the screen.</summary>
    [ProtoMember(15)] public string TextPlace { get; init; } = "";
    /// <summary>Milliseconds before the step is shown.</summary>
    [ProtoMember(16)] public int DelayMs { get; init; }
    [ProtoMember(17)] public int HandMode { get; init; }
    /// <summary>What continues the guide.</summary>
    [ProtoMember(18)] public int TriggerMode { get; init; }
    [ProtoMember(19)] public string VoiceName { get; init; } = "";
}

public sealed class GuideConfigTable() : PairConfigTable<GuideConfig, GuideConfigTable>(row => (row.GuideId, row.Step));
