namespace Client;

/// <summary>The shop of the team battles or of the peak arena. The caller chooses one with <see cref="ModeShopWnd.BindShop"/>.</summary>
public sealed class TeamModeShopWnd : ModeShopWnd;
