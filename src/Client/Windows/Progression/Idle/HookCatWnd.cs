/*
 * Sets up the companion window with the cat's activity, feature and request codes.
 */
namespace Client;

public sealed class HookCatWnd()
    : CompanionWnd(ActivityType.AnimalCat, FeatureIds.Cat, EOpCode.RequestCatFeedCmd, EOpCode.RequestCatBreakCmd);
