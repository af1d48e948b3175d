namespace Client;

// Each battle and each small game has a page of its own, by which the event's doors and tabs open it.

public sealed class AnniversaryMiniGameStackTumbleWnd() : EventGameWnd(EventGame.CakeTower);

public sealed class AnniversaryMiniGameBladeTossWnd() : EventGameWnd(EventGame.BladeToss);

public sealed class ValentinesDayMiniGameWnd() : EventGameWnd(EventGame.Runner);

public sealed class SpringDayMiniGameWnd() : EventGameWnd(EventGame.BlossomBounce);

public sealed class NewYearMiniGameWnd() : EventGameWnd(EventGame.FireworkLines);

public sealed class ChristmasChallengeWnd() : EventTeamWnd(EventGame.Bounty);

public sealed class ChristmasEndlessWnd() : EventTeamWnd(EventGame.CrystalRush);

public sealed class HalloweenChallengeWnd() : EventGameWnd(EventGame.BossRush);

public sealed class HalloweenEndlessWnd() : EventGameWnd(EventGame.Haunted);

/// <summary>Two teams: the server chooses who plays.</summary>
public abstract class EventTeamWnd(EventGame game) : EventGameWnd(game)
{
    protected override void Begin() => Ask(EOpCode.RequestRankSeasonPlayerData, new RankSeasonPlayerDataRequest(RankType.Fraction), reply =>
    {
        LevelContext.TeamPlayers = reply.Get<List<PlayerData>>();
        base.Begin();
    });
}

/// <summary>Waves without an end: whoever has got far before begins there.</summary>
public sealed class SummerJubileeChallengeWnd() : EventGameWnd(EventGame.Guard)
{
    protected override void Begin()
    {
        LevelContext.StartWave = Record.EndlessWave;
        base.Begin();
    }
}
