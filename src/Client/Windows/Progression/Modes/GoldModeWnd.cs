namespace Client;

/// <summary>Thieves of gold, in five strengths.</summary>
public sealed class GoldModeWnd() : ModeStagesWnd(BattleMode.Gold, "gold", "leather");
