namespace Client;

/// <summary>Endless waves, in five strengths.</summary>
public sealed class EndlessModeWnd() : ModeStagesWnd(BattleMode.Endless, "endless", "ice");
