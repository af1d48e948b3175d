/*
 * Sets up the windows of the Halloween event, mostly by passing the event or game to shared base
 * classes. Both of its battles end in one result window, which tells them apart by the stage in
 * LevelContext and chooses the report, text and score accordingly.
 */
using static Client.EventPage;

namespace Client;

public sealed class HalloweenWnd() : EventHubWnd(GameEvents.Halloween, Bosses, Endless, Sign, Draw, PackShop, Skin);

public sealed class HalloweenBackgroundWnd() : EventBackdropWnd(GameEvents.Halloween);

public sealed class HalloweenSignWnd() : EventSignWnd(GameEvents.Halloween);

public sealed class HalloweenChallengeWnd() : EventGameWnd(EventGame.BossRush);

public sealed class HalloweenEndlessWnd() : EventGameWnd(EventGame.Haunted);

public sealed class HalloweenLuckySpinWnd() : LampDrawWnd(GameEvents.Halloween);

public sealed class HalloweenShopWnd() : EventPackShopWnd(GameEvents.Halloween);

public sealed class HalloweenSkinWnd() : EventSkinWnd(GameEvents.Halloween);

public sealed class HalloweenChestWnd() : EventChestWnd(GameEvents.Halloween);

public sealed class HalloweenRankWnd() : EventRankWnd(
    GameEvents.Halloween,
    static (row, score) => row.TotalDamage(score), // damage to all bosses
    static (row, score) => row.KillerCount(score)); // most kills in an endless battle

/// <summary>The result of both battles of the event: damage against the bosses, defeated foes in the haunted grounds. Only the latter has a best.</summary>
public sealed class FightHalloweenResultWnd() : EventResultWnd(EOpCode.RequestFinishPveBossLevelCmd)
{
    /// <summary>
    /// Evaluated anew at each use, so LevelContext.StageId must still name the stage just fought
    /// while the result is built. Any stage other than BossRush is treated as the haunted one.
    /// </summary>
    private static bool IsBossRush => LevelContext.StageId == StageIds.BossRush;

    /// <summary>
    /// Kills go out as 0 for a boss rush, even if the level counted some; total damage is sent for
    /// both battles.
    /// </summary>
    protected override RequestMessage Report(GamePveLevel level, OrderedDictionary<int, int> drops) => new FinishPveBossLevelRequest(
        LevelContext.StageId, level.Wave, drops, IsBossRush ? 0 : level.KillCount, level.TotalDamage, LevelContext.ItemReviveCount,
        Protocol.ClientStamp);

    protected override string FormatResult(GamePveLevel level) =>
        IsBossRush ? FormatDamage(level) : LanguageManager.Instance.LanguageFormat("game.foes", level.KillCount);

    /// <summary>
    /// 250 kills in the haunted grounds score 250, while a boss rush scores 0 whatever its damage.
    /// </summary>
    protected override long Score(GamePveLevel level) => IsBossRush ? 0 : level.KillCount;
}
