/*
 * Sets up the companion window with the fox's activity, feature and request codes.
 */
namespace Client;

public sealed class HookFoxWnd()
    : CompanionWnd(ActivityType.AnimalFox, FeatureIds.Fox, EOpCode.RequestFoxFeedCmd, EOpCode.RequestFoxBreakCmd);
