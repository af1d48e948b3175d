namespace Client;

// Each package has a window class of its own, because HubOffers refers to the windows by name.

public sealed class CharacterLegendPackageIWnd() : PackWnd(HubOffers.Legends);

public sealed class CharacterLegendPackageIIWnd() : PackWnd(HubOffers.Legends);

public sealed class CharacterLegendPackageIIIWnd() : PackWnd(HubOffers.Legends);

public sealed class CharacterLegendPackageIVWnd() : PackWnd(HubOffers.Legends);

public sealed class CharacterLegendPackageVWnd() : PackWnd(HubOffers.Legends);

public sealed class CharacterLegendPackageVIWnd() : PackWnd(HubOffers.Legends);

public sealed class CharacterLegendPackageVIIWnd() : PackWnd(HubOffers.Legends);
