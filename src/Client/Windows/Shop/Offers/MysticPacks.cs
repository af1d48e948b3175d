namespace Client;

// Each package has a window class of its own, so that it can be opened by its type or name.

public sealed class MysticPackIWnd() : MysticPackWnd(ActivityType.MysticPackI, nameof(MysticPackIIWnd));

public sealed class MysticPackIIWnd() : MysticPackWnd(ActivityType.MysticPackII, nameof(MysticPackIWnd));
