using Client;
using Core;
using Data;
using Engine;

namespace Tests;

/// <summary>
/// Steers the hero like a new player: he walks away from enemies that come too near, dodges the attacks of elites and bosses late, collects drops, takes any
/// card, and sometimes calls another hero.
/// </summary>
/// <param name="isIdle">Whether he only takes cards and does nothing else.</param>
internal sealed class Beginner(bool isIdle = false)
{
    /// <summary>Seconds between two decisions, and between two heroes that he calls.</summary>
    private const float DecisionInterval = 0.5f, CallInterval = 8;

    /// <summary>Distances in units at which he walks away: from any enemy, and from an elite or boss that attacks.</summary>
    private const float MinDistance = 1.5f, MinDistanceToAttack = 3;

    private float nextDecision, nextCall;

    public void Play(float time)
    {
        if (time < nextDecision || LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true, IsDead: false } hero) return;
        nextDecision = time + DecisionInterval;
        if (hero.BattleCards is { PendingPicks: > 0 } cards)
        {
            var offers = cards.PickCardOffers(3);
            cards.ApplyCard(RandomUtil.PickAny(offers).Id, fromPick: true);
            cards.ConsumePick();
        }
        if (isIdle) return;
        if (time > nextCall && hero.HeroSwitch is { ActiveHeroes: { Count: > 0 } others } heroes
            && heroes.TrySwitchHero(RandomUtil.PickAny(others).ConfigId))
            nextCall = time + CallInterval;
        Walk(hero);
    }

    private static bool IsFoe(BattleEntity hero, BattleEntity unit) =>
        unit is { IsDead: false } and ({ IsMonster: true } or { IsPlayerUnit: true }) && EntityManager.Instance.MatchesCamp(hero, unit, EUnitCamp.ENEMY);

    public static void Walk(BattleEntity hero)
    {
        var position = hero.Transform.Position;
        // The farther he is from the middle of the arena, the more he wants to return to it.
        var direction = position * -0.01f;
        var isThreatened = false;
        var foes = EntityManager.Instance.Entities.Where(unit => IsFoe(hero, unit)).ToArray();
        if (foes.Length > 0 && !foes.Any(foe => foe.InView))
            direction = Num.Direction(foes.MinBy(foe => Vector3.Distance(foe.Transform.Position, position))!.Transform.Position - position);
        foreach (var foe in foes)
        {
            var offset = position - foe.Transform.Position;
            var distance = EntityManager.Instance.GetEdgeDistance(hero, foe);
            var isAttacking = foe is { IsBoss: true } or { IsElite: true } && foe.ActionControl?.ActionStatus == EActionStatus.Attack;
            if (distance > (isAttacking ? MinDistanceToAttack : MinDistance)) continue;
            direction += Num.Direction(offset) / MathF.Max(0.3f, distance) * (isAttacking ? 3 : 1);
            isThreatened |= isAttacking;
        }
        if (DropItemPoolManager.Instance.Items.MinBy(drop => Vector3.Distance(drop.Transform.Position, position)) is { } nearest)
            direction += Num.Direction(nearest.Transform.Position - position) * 0.5f;
        var camera = SceneCamera.Main!.Transform;
        var stick = new Vector2(Vector3.Dot(direction, camera.Right), Vector3.Dot(direction, Num.Direction(camera.Forward with { Y = 0 })));
        BattleInputState.Instance.SetMove(stick.Length() > 0.15f ? Vector2.Normalize(stick) : default);
        if (isThreatened && RandomUtil.Range(0, 4) == 0) BattleInputState.Instance.RaiseDashReleased();
    }
}
