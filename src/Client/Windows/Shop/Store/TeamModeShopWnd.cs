namespace Client;

/// <summary>The shop of the team battles and of the peak arena: whoever opens it says which.</summary>
public sealed class TeamModeShopWnd : ModeShopWnd;
