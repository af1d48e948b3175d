namespace Client;

// Each package has a window class of its own, because HubOffers refers to the windows by name.

public sealed class EquipPackageIWnd() : PackWnd(HubOffers.Equipment);

public sealed class EquipPackageIIWnd() : PackWnd(HubOffers.Equipment);

public sealed class EquipPackageIIIWnd() : PackWnd(HubOffers.Equipment);

public sealed class EquipPackageIVWnd() : PackWnd(HubOffers.Equipment);

public sealed class EquipPackageVWnd() : PackWnd(HubOffers.Equipment);
