/*
 * Gives the Christmas event its windows, mostly by handing the event to base classes that do the
 * work. The entrance opens a page by class name, which EventPage.WindowOf joins from the event's
 * Id, the page's Name and "Wnd", so a renamed page class is no longer found. The two result
 * windows build the request that reports a finished battle.
 */
using static Client.EventPage;

namespace Client;

public sealed class ChristmasWnd() : EventHubWnd(GameEvents.Christmas, Bounty, Crystals, Sign, Draw, PackShop, Skin);

public sealed class ChristmasBackgroundWnd() : EventBackdropWnd(GameEvents.Christmas);

public sealed class ChristmasSignWnd() : EventSignWnd(GameEvents.Christmas);

/// <summary>
/// Bounty copies Challenge and keeps its Name, hence this class name.
/// </summary>
public sealed class ChristmasChallengeWnd() : EventTeamWnd(EventGame.Bounty);

public sealed class ChristmasEndlessWnd() : EventTeamWnd(EventGame.CrystalRush);

public sealed class ChristmasLuckySpinWnd() : LampDrawWnd(GameEvents.Christmas);

public sealed class ChristmasShopWnd() : EventPackShopWnd(GameEvents.Christmas);

public sealed class ChristmasSkinWnd() : EventSkinWnd(GameEvents.Christmas);

public sealed class ChristmasChestWnd() : EventChestWnd(GameEvents.Christmas);

public sealed class ChristmasRankWnd() : EventRankWnd(
    GameEvents.Christmas,
    static (row, score) => row.Fraction(score), // total score in the bounty hunt
    static (row, score) => row.Fraction(score)); // best result in Crystal Rush

/// <summary>
/// The code passed here must match the request type that MakeReport builds.
/// </summary>
public sealed class FightChristmasChallengeResultWnd() : TeamSidesResultWnd(EOpCode.RequestFinishChristmasChallengeLevelCmd)
{
    protected override RequestMessage MakeReport() =>
        new FinishChristmasChallengeLevelRequest(LevelContext.StageId, IsWon, Drops, Score, Protocol.ClientStamp);
}

public sealed class FightChristmasEndlessResultWnd() : TeamSidesResultWnd(EOpCode.RequestFinishChristmasEndlessLevelCmd)
{
    protected override RequestMessage MakeReport() =>
        new FinishChristmasEndlessLevelRequest(LevelContext.StageId, IsWon, Drops, Score, Protocol.ClientStamp);
}
