namespace Client;

// Each package has a window class of its own, because guides and tables refer to windows by name.

public sealed class MysticPackIWnd() : MysticPackWnd(ActivityType.MysticPackI, nameof(MysticPackIIWnd));

public sealed class MysticPackIIWnd() : MysticPackWnd(ActivityType.MysticPackII, nameof(MysticPackIWnd));
