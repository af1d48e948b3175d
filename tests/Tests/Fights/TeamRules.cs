/*
 * Drives battles of six heroes on two sides from the callbacks of the level. OnStart seats the
 * heroes, and OnUpdate turns the running time into whole seconds, in which EverySecond ends the
 * battle, drops a crystal or sends monsters, depending on the mode. The callbacks for units keep
 * the number of monsters, the falls and the queue of fallen heroes, which OnUpdate empties. The
 * peak arena differs: nobody is queued for revival, and the battle ends once a side has no living
 * hero.
 */
using Client;
using Core;
using Data;
using Engine;

namespace Tests;

/// <summary>What the battles of heroes against heroes have in common, without their windows: seats, monsters, crystals, the way back after a fall.</summary>
internal sealed class TeamRules : GameLevel
{
    private const int Seats = 6, MostMonsters = 100, CrystalPause = 5, FallenTime = 5;

    private static readonly Vector3 CrystalPlace = new(-4.5f, 0, -14.5f);

    /// <summary>
    /// Each entry gets the current time plus the same pause, so the list stays sorted and the first
    /// entry is always the next one due.
    /// </summary>
    private readonly List<(BattleEntity Hero, float Second)> fallen = [];

    /// <summary>
    /// Monsters owed to the battle. The fraction is carried from second to second and may be
    /// negative.
    /// </summary>
    private float credit;
    private int monsters, coming;

    /// <summary>Heroes that fell.</summary>
    public int Falls { get; private set; }

    public int FallsOfBlue { get; private set; }

    protected override void OnStart()
    {
        CameraManager.Instance.SetCameraType(Type == ELevelType.TeamPeakArena ? ECameraType.WorldBoss : ECameraType.NormalBoss);
        CameraManager.Instance.SetYaw(Type == ELevelType.TeamPeakArena ? 0 : 90);
        var (players, opponents) = (LevelContext.TeamPlayers ?? LevelContext.ArenaAllies!, LevelContext.ArenaOpponents);
        for (var seat = 0; seat < Seats; seat++)
        {
            // A single list is read seat by seat. With opponents, the two lists alternate to match
            // SideOf: seat 4 is players[2] on the blue side, seat 5 is opponents[2] on the red
            // side.
            var player = opponents is null ? players[seat] : (seat % 2 == 0 ? players : opponents)[seat / 2];
            Spawn(player.UserAttributes.HeroId, seat, SideOf(seat), seat, player);
        }
    }

    public override void OnUnitSpawned(BattleEntity unit)
    {
        base.OnUnitSpawned(unit);
        if (unit.IsMonster) monsters++;
    }

    public override void OnUnitRecycled(BattleEntity unit)
    {
        base.OnUnitRecycled(unit);
        if (unit.IsMonster) monsters--;
    }

    public override void OnUnitDead(BattleEntity unit)
    {
        base.OnUnitDead(unit);
        if (!unit.IsPlayerUnit) return;
        Falls++;
        if (unit.GetTeam() == ETeam.Blue) FallsOfBlue++;
        if (Type == ELevelType.TeamPeakArena) CheckLiving();
        else if (unit == LocalPlayerManager.Instance.LocalPlayer) fallen.Add((unit, GetElapsedTime() + FallenTime));
    }

    public override void OnUnitRevived(BattleEntity unit)
    {
        base.OnUnitRevived(unit);
        // In the peak arena, or without a seat, the unit stays where it is. In other modes PlaceOf
        // draws again, so a hero can return at another place than before.
        if (Type == ELevelType.TeamPeakArena || unit.SceneUnit is not { Index: var seat }) return;
        var place = PlaceOf(seat);
        unit.SetPosition(NavMeshUtil.SamplePosition(place.Transform.Position));
    }

    protected override void OnUpdate(float delta)
    {
        base.OnUpdate(delta);
        // Makes up for each whole second that a long step skipped: with ElapsedSeconds at 3 and
        // 6.1 seconds gone, it runs for 3, 4 and 5. The state is checked each time, so nothing
        // more happens once the battle has left Gameing.
        for (; ElapsedSeconds < (int)GetElapsedTime() && State == ELevelState.Gameing; ElapsedSeconds++) EverySecond();
        if (fallen is [var (hero, second), ..] && second < GetElapsedTime())
        {
            // Removed before the revival, so each fall leads to one revival only. At most one hero
            // returns per update.
            fallen.RemoveAt(0);
            CombatRules.ReviveUnit(hero.ServerIdent);
        }
    }

    private void EverySecond()
    {
        if (GetRemainingSeconds() <= 1) Decide(IsLost() ? ELevelResult.Lose : ELevelResult.Win);
        else if (Type == ELevelType.TeamCrystal && ElapsedSeconds % CrystalPause == 0) CombatRules.SpawnDrop(ItemIds.Crystal, 1, CrystalPlace);
        else if (Type == ELevelType.TeamBrawl) SendMonsters();
    }

    /// <summary>
    /// The comparisons are strict, so a tie is a win for the blue side. A brawl that reaches its
    /// end is never lost here.
    /// </summary>
    private bool IsLost() => Type switch
    {
        ELevelType.TeamBounty => SumOf(ETeam.Blue, record => record.BountyGained) < SumOf(ETeam.Red, record => record.BountyGained),
        ELevelType.TeamCrystal => SumOf(ETeam.Blue, record => record.Crystals) < SumOf(ETeam.Red, record => record.Crystals),
        ELevelType.TeamPeakArena => CountLiving(ETeam.Blue) < CountLiving(ETeam.Red),
        _ => false,
    };

    private void SendMonsters()
    {
        var plan = LevelContext.GenConfig!;
        // With a rate of 1.5 the first second sends two monsters and leaves -0.5, the next reaches
        // 1 and sends one, and so on. At the limit of monsters the credit is kept for later
        // seconds.
        for (credit += GetSpawnRate(); credit > 0 && monsters < MostMonsters; credit--)
        {
            // Weighted choice: the draw is reduced by each weight until it drops below zero. With
            // weights 3 and 1, a draw of 2 takes the first monster and 3 the second.
            var draw = RandomUtil.Range(0, plan.MonsterList.Sum(one => one.Weight));
            SendMonster(plan.MonsterList.First(one => (draw -= one.Weight) < 0).UnitId);
        }
        foreach (var one in plan.EliteList.Concat(plan.BossList))
        {
            // Equality is enough because OnUpdate skips no second. The limit of monsters does not
            // apply to these.
            if (one.Time == ElapsedSeconds) SendMonster(one.UnitId);
        }
    }

    /// <summary>
    /// The spawn level goes where heroes pass their seat as index.
    /// </summary>
    private void SendMonster(int unit) => Spawn(unit, coming++, ETeam.None, GetSpawnLevel(), null);

    private void CheckLiving()
    {
        // Blue is checked first, so if both sides are without living heroes the battle is lost.
        if (CountLiving(ETeam.Blue) == 0) Decide(ELevelResult.Lose);
        else if (CountLiving(ETeam.Red) == 0) Decide(ELevelResult.Win);
    }

    public static int SumOf(ETeam side, Func<TeamKillRecordComponent, int> figure) =>
        Heroes().Where(hero => hero.GetTeam() == side).Sum(hero => figure(hero.KillRecord!));

    public static IEnumerable<PlayerUnit> Heroes() => EntityManager.Instance.Entities.OfType<PlayerUnit>();

    private static int CountLiving(ETeam side) => Heroes().Count(hero => hero.GetTeam() == side && !hero.IsDead);

    private static ETeam SideOf(int seat) => seat % 2 == 0 ? ETeam.Blue : ETeam.Red;

    private void Spawn(int unit, int seat, ETeam side, int index, PlayerData? player)
    {
        var place = PlaceOf(seat).Transform;
        CombatRules.SpawnUnit(unit, 0, NavMeshUtil.SamplePosition(place.Position), place.EulerAngles.Y, side, index, player);
    }

    private SceneObject PlaceOf(int seat)
    {
        var places = Scenes.Tagged(Type == ELevelType.TeamBrawl ? "BrawlSpawn" : SideOf(seat) == ETeam.Blue ? "BlueSpawn" : "RedSpawn");
        // The peak arena has fixed places, so seats 4 and 5 both get the third place of their own
        // side. Other modes draw one at random on every call.
        return Type == ELevelType.TeamPeakArena ? places[seat / 2] : places[RandomUtil.Range(0, places.Count)];
    }
}
