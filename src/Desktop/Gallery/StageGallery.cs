using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the first stage at its most important moments, in two arenas, one of them with snow.</summary>
public static class StageGallery
{
    /// <summary>Time scale until the moment for the picture has come.</summary>
    private const float FastForward = 6;

    /// <summary>Distance from the middle at which the hero turns back.</summary>
    private const float MaxDistance = 7;

    private static readonly int[] Team = [HeroIds.Ember, HeroIds.Frost, HeroIds.Volt, HeroIds.Gale];

    /// <summary>Cards that the hero already has, one of each element.</summary>
    private static readonly int[] Cards = [CardIds.FallingEmber, CardIds.FrozenSteps, CardIds.SteadyCurrent, CardIds.BitterTaste, CardIds.LightFeet];

    private static readonly (string Name, Func<GamePveLevel, bool> IsReached)[] Moments =
    [
        ("start", HasBegun),
        ("crowd", HasCrowd),
        ("elite", _ => Count(unit => unit.IsElite) > 0),
        ("boss", HasBoss),
        ("victory", level => level.State == ELevelState.End),
    ];

    public static IEnumerable<Screenshot> Pages =>
    [
        .. Moments.Select(moment => new Screenshot($"stage-{moment.Name}", () => Play("arena_a", moment.IsReached))),
        .. Moments.Select(moment => new Screenshot($"stage-snow-{moment.Name}", () => Play("arena_b", moment.IsReached))),
        new("stage-fog", ShowFog),
        new("film-crowd", () => Play("arena_a", HasCrowd)) { Pictures = 10 },
        new("film-blows", ShowBlows) { Pictures = 10 },
        new("film-boss", ShowFall) { Pictures = 30 },
    ];

    private static bool HasBegun(GamePveLevel level) => level.ElapsedSeconds >= 1;

    private static bool HasCrowd(GamePveLevel level) => level.ElapsedSeconds >= 20 && Count(_ => true) >= 16;

    private static bool HasBoss(GamePveLevel level) => Count(unit => unit.IsBoss) > 0;

    /// <summary>Starts a new battle and plays it until the moment for the picture. Each picture needs a new one: all units disappear after it.</summary>
    private static IEnumerator<WaitFor?> Play(string arena, Func<GamePveLevel, bool> isReached)
    {
        yield return ContentStore.LoadScene($"scene/{arena}");
        Begin();
        yield return null;
        var level = GamePveSurvivalLevel.Instance!;
        level.StartGame();
        // Fast until the moment has come, then 20 frames at normal speed.
        for (var frames = 0; frames < 20; frames++)
        {
            if (isReached(level)) level.SetSpeedUp(false);
            else
            {
                Clock.TimeScale = FastForward;
                frames = 0;
            }
            Help();
            yield return null;
        }
    }

    /// <summary>Shows the effects of blows: the hero gains a level, and of three enemies one falls, one is thrown up and one is hit hard.</summary>
    private static IEnumerator<WaitFor?> ShowBlows()
    {
        var battle = Play("arena_a", HasBegun);
        while (battle.MoveNext()) yield return battle.Current;
        var hero = LocalPlayerManager.Instance.LocalPlayer!;
        BattleEntity falling = SpawnFoe(-2), thrown = SpawnFoe(0), struck = SpawnFoe(2);
        yield return WaitFor.Seconds(0.5f);
        hero.SetLevel(hero.Level + 1);
        thrown.Model!.PlayRiseTween();
        CombatRules.ApplyDamage(falling.ServerIdent, hero.ServerIdent, amount: 100_000, ECombatResult.DAMAGE);
        CombatRules.ApplyDamage(struck.ServerIdent, hero.ServerIdent, amount: 50, ECombatResult.CRITICAL);
        yield return null;

        BattleEntity SpawnFoe(float x) => CombatRules.SpawnUnit(
            UnitIds.Sporeling, parentIdent: 0, hero.Transform.Position + new Vector3(x, 0, -3), yaw: 0, ETeam.Red, index: 1)!.Entity!;
    }

    private static IEnumerator<WaitFor?> ShowFog()
    {
        var battle = Play("arena_a", HasCrowd);
        while (battle.MoveNext()) yield return battle.Current;
        CameraManager.Instance.SetVignette(true);
        yield return WaitFor.Seconds(2);
    }

    /// <summary>Kills the boss as soon as it appears, and shows how the camera moves to it and back.</summary>
    private static IEnumerator<WaitFor?> ShowFall()
    {
        var battle = Play("arena_a", HasBoss);
        while (battle.MoveNext()) yield return battle.Current;
        var boss = EntityManager.Instance.Entities.First(unit => unit.IsBoss);
        CombatRules.ApplyDamage(boss.ServerIdent, LocalPlayerManager.Instance.LocalPlayer!.ServerIdent, amount: 10_000_000, ECombatResult.CRITICAL);
        yield return null;
    }

    private static void Begin()
    {
        WindowGallery.Prepare();
        CameraManager.Instance.Init();
        GameSettings.SetDamagePopups(true);
        Rand.Seed(3);
        var player = new PlayerData { UserId = 1, UserAttributes = new UserAttributes { HeroId = Team[0], Name = "Ember" } };
        foreach (var hero in Team) ResourceRules.AddItem(player, hero, 1);
        PlayerManager.Instance.SetPlayerData(player);
        LevelContext.Open(StageIds.FirstStage, LevelGenConfigTable.Instance.Get(StageIds.FirstStage)!.RoomLevelIds[0]);
        LevelKinds.Create(ELevelType.PveSurvival);
    }

    private static int Count(Predicate<BattleEntity> isCounted) =>
        EntityManager.Instance.Entities.Count(unit => unit is { InView: true, IsMonster: true } && isCounted(unit));

    /// <summary>Keeps the hero alive and near the middle, gives him his cards, calls the other heroes, and removes the fog.</summary>
    private static void Help()
    {
        if (LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true } hero) return;
        hero.SetCurrentHealth(Math.Max(hero.GetAttribute(EPA.CurrentHealth), hero.GetAttribute(EPA.Health) / 2));
        hero.Buffs!.EndBuff(BuffIds.Fog);
        StayNear(hero);
        foreach (var card in Cards)
        {
            if (hero.BattleCards!.GetCardLevel(card) == 0) hero.BattleCards.ApplyCard(card, fromPick: true);
        }
        if (hero.HeroSwitch!.ActiveHeroes is [var next, ..]) hero.HeroSwitch.TrySwitchHero(next.ConfigId);
    }

    /// <summary>Makes a hero who is too far from the middle walk back.</summary>
    internal static void StayNear(PlayerUnit hero)
    {
        var toMiddle = -hero.Transform.Position;
        hero.Motor!.InputDirection = toMiddle.Length() > MaxDistance ? Vector3.Normalize(toMiddle) : default;
    }
}
