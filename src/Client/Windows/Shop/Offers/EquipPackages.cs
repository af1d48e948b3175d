namespace Client;

// Each page has a name of its own, by which guides and tables find it.

public sealed class EquipPackageIWnd() : PackWnd(HubOffers.Equipment);

public sealed class EquipPackageIIWnd() : PackWnd(HubOffers.Equipment);

public sealed class EquipPackageIIIWnd() : PackWnd(HubOffers.Equipment);

public sealed class EquipPackageIVWnd() : PackWnd(HubOffers.Equipment);

public sealed class EquipPackageVWnd() : PackWnd(HubOffers.Equipment);
