namespace Client;

/// <summary>Endless waves, in five strengths.</summary>
public sealed class EndlessModeWnd() : ModeStagesWnd(ActivityType.Challenge, 1, 9000, "endless", "ice");
