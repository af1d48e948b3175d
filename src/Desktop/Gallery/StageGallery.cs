using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>The first stage as it is played, at three moments: its beginning, an elite and the boss.</summary>
public static class StageGallery
{
    private const int Stage = 7000;

    /// <summary>Nobody looks while the battle goes on to the next moment.</summary>
    private const float Haste = 6;

    private static readonly int[] Team = [1000, 1010, 1020];

    public static IEnumerable<Shot> Pages =>
    [
        new("stage-early", () => Play(level => level.ElapsedSeconds >= 12)),
        new("stage-elite", () => Play(_ => Sees(unit => unit.IsElite))),
        new("stage-boss", () => Play(_ => Sees(unit => unit.IsBoss))),
    ];

    /// <summary>Always a new battle, until there is something to see: every picture begins with empty pools, which takes all units away.</summary>
    private static IEnumerator<WaitFor?> Play(Func<GamePveLevel, bool> isReached)
    {
        yield return ContentStore.LoadScene("scene/arena_a");
        Begin();
        yield return null;
        var level = GamePveSurvivalLevel.Instance!;
        level.StartGame();
        while (!isReached(level))
        {
            Clock.TimeScale = Haste;
            Help();
            yield return null;
        }
        level.SetSpeedUp(false);
        for (var frames = 0; frames < 30; frames++)
        {
            Help();
            yield return null;
        }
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
        LevelContext.Open(Stage, LevelGenConfigTable.Instance.Get(Stage)!.RoomLevelIds[0]);
        LevelKinds.Create(ELevelType.PveSurvival);
    }

    private static bool Sees(Predicate<BattleEntity> isMeant) => EntityManager.Instance.Entities.Any(unit => unit.InView && isMeant(unit));

    /// <summary>He lives to see the next picture, and calls his friends.</summary>
    private static void Help()
    {
        if (LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true } hero) return;
        hero.SetCurrentHealth(Math.Max(hero.GetAttribute(EPA.CurrentHealth), hero.GetAttribute(EPA.Health) / 2));
        if (hero.HeroSwitch!.ActiveHeroes is [var next, ..]) hero.HeroSwitch.TrySwitchHero(next.ConfigId);
    }
}
