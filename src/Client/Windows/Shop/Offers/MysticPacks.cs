namespace Client;

// Each page has a name of its own, by which guides and tables find it.

public sealed class MysticPackIWnd() : MysticPackWnd(ActivityType.MysticPackI, nameof(MysticPackIIWnd));

public sealed class MysticPackIIWnd() : MysticPackWnd(ActivityType.MysticPackII, nameof(MysticPackIWnd));
