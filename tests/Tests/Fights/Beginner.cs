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
    private const float Look = 0.5f, Pause = 8;

    private const float TooNear = 1.5f, NearGiant = 3;

    private float nextLook, nextCall;

    public void Play(float time)
    {
        if (time < nextLook || LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true, IsDead: false } hero) return;
        nextLook = time + Look;
        if (hero.BattleCards is { PendingPicks: > 0 } cards)
        {
            var offers = cards.PickCardOffers(3);
            cards.ApplyCard(RandomUtil.PickAny(offers).Id, fromPick: true);
            cards.ConsumePick();
        }
        if (isIdle) return;
        if (time > nextCall && hero.HeroSwitch is { ActiveHeroes: { Count: > 0 } others } heroes
            && heroes.TrySwitchHero(RandomUtil.PickAny(others).ConfigId))
            nextCall = time + Pause;
        Walk(hero);
    }

    private static bool IsFoe(BattleEntity hero, BattleEntity unit) =>
        unit is { IsDead: false } and ({ IsMonster: true } or { IsPlayerUnit: true }) && EntityManager.Instance.MatchesCamp(hero, unit, EUnitCamp.ENEMY);

    public static void Walk(BattleEntity hero)
    {
        var here = hero.Transform.Position;
        var direction = here * -0.01f;
        var isThreatened = false;
        var foes = EntityManager.Instance.Entities.Where(unit => IsFoe(hero, unit)).ToArray();
        if (foes.Length > 0 && !foes.Any(foe => foe.InView))
            direction = Num.Direction(foes.MinBy(foe => Vector3.Distance(foe.Transform.Position, here))!.Transform.Position - here);
        foreach (var foe in foes)
        {
            var offset = here - foe.Transform.Position;
            var distance = EntityManager.Instance.GetEdgeDistance(hero, foe);
            var strikes = foe is { IsBoss: true } or { IsElite: true } && foe.ActionControl?.ActionStatus == EActionStatus.Attack;
            if (distance > (strikes ? NearGiant : TooNear)) continue;
            direction += Num.Direction(offset) / MathF.Max(0.3f, distance) * (strikes ? 3 : 1);
            isThreatened |= strikes;
        }
        if (DropItemPoolManager.Instance.Items.MinBy(drop => Vector3.Distance(drop.Transform.Position, here)) is { } nearest)
            direction += Num.Direction(nearest.Transform.Position - here) * 0.5f;
        var eye = SceneCamera.Main!.Transform;
        var stick = new Vector2(Vector3.Dot(direction, eye.Right), Vector3.Dot(direction, Num.Direction(eye.Forward with { Y = 0 })));
        BattleInputState.Instance.SetMove(stick.Length() > 0.15f ? Vector2.Normalize(stick) : default);
        if (isThreatened && RandomUtil.Range(0, 4) == 0) BattleInputState.Instance.RaiseDashReleased();
    }
}
