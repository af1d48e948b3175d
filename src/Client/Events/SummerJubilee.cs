using static Client.EventPage;

namespace Client;

public sealed class SummerJubileeWnd() : EventTabsWnd(GameEvents.SummerJubilee, firstPage: Challenge, pages: [Sign, Challenge, Draw, PackShop]);

public sealed class SummerJubileeBackgroundWnd() : EventBackdropWnd(GameEvents.SummerJubilee);

public sealed class SummerJubileeSignWnd() : EventSignWnd(GameEvents.SummerJubilee);

/// <summary>The page of a battle with endless waves. It starts at the wave that the player has already reached.</summary>
public sealed class SummerJubileeChallengeWnd() : EventGameWnd(EventGame.Guard)
{
    protected override void Begin()
    {
        LevelContext.StartWave = Record.EndlessWave;
        base.Begin();
    }
}

public sealed class SummerJubileeLuckySpinWnd() : LampDrawWnd(GameEvents.SummerJubilee);

public sealed class SummerJubileeShopWnd() : EventPackShopWnd(GameEvents.SummerJubilee);

public sealed class SummerJubileeChestWnd() : EventChestWnd(GameEvents.SummerJubilee);

public sealed class SummerJubileeRankWnd() : EventRankWnd(
    GameEvents.SummerJubilee,
    static (row, score) => row.KillerCount(score), // kills in all battles
    static (row, score) => row.Fraction(score)); // highest wave

/// <summary>The result of the battle with endless waves: how many of them the crystal heart has survived.</summary>
public sealed class FightSummerJubileeResultWnd() : EventResultWnd(EOpCode.RequestFinishPveGuardLevelCmd, "guard.over")
{
    protected override RequestMessage Report(GamePveLevel level, OrderedDictionary<int, int> drops) => new FinishPveGuardLevelRequest(
        LevelContext.StageId, level.Wave, drops, level.KillCount, LevelContext.ItemReviveCount, Protocol.ClientStamp);

    protected override string FormatResult(GamePveLevel level) => LanguageManager.Instance.LanguageFormat("event.waves", level.Wave);

    protected override bool ShowsKills => true;

    protected override long Score(GamePveLevel level) => level.Wave;
}
