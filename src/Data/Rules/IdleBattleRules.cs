using Core;
using Engine;

namespace Data;

/// <summary>Rules of the idle battle: a march whose days bring a battle, a present or a choice of cards. Heroes heal only at midnight, server time.</summary>
public static class IdleBattleRules
{
    public const int MaxHeroes = 3, FullHealth = 1000;

    /// <summary>The states of a day: there is a fight or a choice to do, or a present to take, or the day is over.</summary>
    private const ActivityState ToDo = ActivityState.Init, ToTake = ActivityState.Received, Over = ActivityState.Finished;

    /// <summary>What the current day brings; null before the first day.</summary>
    public static IdleBattleTargetConfig? TargetOf(IdleBattleData march) => march.Days is [.., var day] ? TargetOf(day) : null;

    public static IdleBattleTargetConfig? TargetOf(IdleBattleDayRecord day) => IdleBattleTargetConfigTable.Instance.Get(day.TargetGroup, day.TargetIndex);

    /// <summary>The health that a hero has left, in per mille of his full health.</summary>
    public static int HealthOf(IdleBattleData march, int hero) => march.Health.GetValueOrDefault(hero, FullHealth);

    public static bool CanStartDay(IdleBattleData march) => TargetOf(march) is null || march.Days[^1].State == Over;

    /// <summary>Starts the next day. Does nothing while the current one is not finished.</summary>
    public static string DoStartDay(IdleBattleData march, Rand random)
    {
        if (!CanStartDay(march)) return Refusal.None;
        // The first day and each day after one without a battle bring a battle.
        var mustFight = TargetOf(march) is null or { StageId: 0 };
        var targets = IdleBattleTargetConfigTable.Instance.GetAll().FindAll(target => !mustFight || target.StageId > 0);
        if (RandomUtil.Pick(random, targets, target => target.Weight) is not { } next) return Refusal.Closed;
        march.Days.Add(new IdleBattleDayRecord
        {
            Day = (march.Days.LastOrDefault()?.Day ?? 0) + 1,
            TargetGroup = next.GroupId,
            TargetIndex = next.TargetIndex,
            State = next.StageId > 0 || next.Kind == IdleBattleTargetConfig.CardChoice ? ToDo : ToTake,
        });
        return Refusal.None;
    }

    public static string CheckChooseHeroes(PlayerData player, IdleBattleData march, List<int> heroes)
    {
        if (heroes.Count > MaxHeroes || heroes.Distinct().Count() < heroes.Count) return Refusal.BadRequest;
        var bag = player.DevelopmentData.PackageData;
        var canGo = heroes.TrueForAll(hero => bag.GetItemByConfigId(hero)?.Config?.MainType == (int)EItemMain.HERO && HealthOf(march, hero) > 0);
        return canGo ? Refusal.None : Refusal.NotOwned;
    }

    /// <summary>Chooses the heroes that take part.</summary>
    public static string DoChooseHeroes(PlayerData player, IdleBattleData march, List<int> heroes)
    {
        if (CheckChooseHeroes(player, march, heroes) is not Refusal.None and var refusal) return refusal;
        march.HeroIds = [.. heroes];
        return Refusal.None;
    }

    public static bool CanFight(IdleBattleData march) => march.Days is [.., { State: ToDo }] && TargetOf(march) is { StageId: > 0 };

    /// <summary>Applies the end of a battle: the health that the heroes have left and, after a victory, the end of the day.</summary>
    public static string DoFight(PlayerData player, IdleBattleData march, bool isWon, IEnumerable<KeyValuePair<int, int>> health)
    {
        if (!CanFight(march)) return Refusal.Closed;
        foreach (var (hero, left) in health)
        {
            if (march.HeroIds.Contains(hero)) march.Health[hero] = Math.Clamp(left, 0, FullHealth);
        }
        if (isWon) EndDay(player, march);
        return Refusal.None;
    }

    public static bool CanTakePresent(IdleBattleData march) => march.Days is [.., { State: ToTake }] && TargetOf(march) is not null;

    public static string DoTakePresent(PlayerData player, IdleBattleData march)
    {
        if (!CanTakePresent(march)) return Refusal.Closed;
        EndDay(player, march);
        return Refusal.None;
    }

    public static bool CanPickCard(IdleBattleData march) =>
        march.Days is [.., { State: not Over }] && TargetOf(march) is { Kind: IdleBattleTargetConfig.CardChoice };

    public static string DoPickCard(IdleBattleData march, int card)
    {
        if (!CanPickCard(march)) return Refusal.Closed;
        if (MagicConfigTable.Instance.GetFirst(card) is null) return Refusal.BadRequest;
        march.MagicIds.Add(card);
        march.Days[^1].State = Over;
        return Refusal.None;
    }

    private static void EndDay(PlayerData player, IdleBattleData march)
    {
        ResourceRules.ApplyRewards(player, TargetOf(march)!.Rewards);
        march.Days[^1].State = Over;
    }
}
