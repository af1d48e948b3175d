namespace Client;

/// <summary>Thieves of gold, in five strengths.</summary>
public sealed class GoldModeWnd() : ModeStagesWnd(ActivityType.GoldMode, 2, StageIds.OfGoldMode.First, "gold", "leather");
