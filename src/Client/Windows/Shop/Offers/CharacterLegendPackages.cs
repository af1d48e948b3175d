namespace Client;

// Each page has a name of its own, by which guides and tables find it.

public sealed class CharacterLegendPackageIWnd() : PackWnd(HubOffers.Legends);

public sealed class CharacterLegendPackageIIWnd() : PackWnd(HubOffers.Legends);

public sealed class CharacterLegendPackageIIIWnd() : PackWnd(HubOffers.Legends);

public sealed class CharacterLegendPackageIVWnd() : PackWnd(HubOffers.Legends);

public sealed class CharacterLegendPackageVWnd() : PackWnd(HubOffers.Legends);

public sealed class CharacterLegendPackageVIWnd() : PackWnd(HubOffers.Legends);

public sealed class CharacterLegendPackageVIIWnd() : PackWnd(HubOffers.Legends);
