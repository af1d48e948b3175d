/*
 * Plays the idle battle on client and server together. The constructor opens the mode and picks
 * two heroes, so each test begins with a team on the first day, before any battle. From there a
 * test fights through Fight, which calls its action before every frame of the battle, or turns the
 * first day into one without a battle with SetDay. AssertAgreement compares the client's copy of
 * the data with the server's after the steps that change them.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The idle battle, from its tile among the modes through several days and back.</summary>
public sealed class IdleBattleTests : IDisposable
{
    private readonly BattleRun game = new();

    public IdleBattleTests()
    {
        Opened.Names = [Opened.IdleBattle];
        game.OpenMode(ModeDoor.Idle, () => Level is { State: ELevelState.Gameing } && Window<FightIdleBattleWnd>.Exist);
        game.RunUntil(() => IdleBattle.Days.Count == 1, "the first day");
        game.Run(0.5f);
        // Without a team the window opens with the choice of heroes.
        PickHeroes(2);
    }

    private static GamePveIdleBattlerLevel? Level => GamePveIdleBattlerLevel.Instance;

    private static IdleBattleData IdleBattle => ActivityDataManager.Instance.IdleBattle;

    private static IdleBattleData ServerIdleBattle => GameRun.Account.IdleBattle;

    /// <summary>
    /// Evaluated anew at each use, so it shows the units of that moment. Callers that kill units
    /// copy it to a list first, because the collection may change under the loop.
    /// </summary>
    private static IEnumerable<PlayerUnit> Fighters => EntityManager.Instance.Entities.OfType<PlayerUnit>();

    /// <summary>
    /// The names are static and would reach other tests. They are reset first, so this happens even
    /// if disposing of the game throws.
    /// </summary>
    public void Dispose()
    {
        Opened.Names = [];
        game.Dispose();
    }

    [Fact]
    public void Heroes_of_the_idle_battle_keep_their_wounds_on_the_next_day()
    {
        var weak = IdleBattle.HeroIds[0];
        var strong = IdleBattle.HeroIds[1];
        // PickHeroes presses the heroes in reverse, so a window that showed them in its own order
        // and not in that of the team would fail here.
        Assert.Equal([weak, strong], Cells(Window<FightIdleBattleWnd>.Instance!.CharacterItem).Select(cell => cell.HeroId));
        game.Click("ButtonBattle");
        game.RunUntil(() => Fighters.Count() == 2, "the team");
        Assert.Null(LocalPlayerManager.Instance.LocalPlayer);
        Fight(() =>
        {
            foreach (var unit in Fighters)
            {
                // Repeated before every frame, so damage cannot add up: the weak hero stays near a
                // quarter of his health and the strong one near all of it.
                if (!unit.IsDead) unit.SetCurrentHealth(unit.PlayerData!.UserAttributes.HeroId == weak ? unit.GetAttribute(EPA.Health) / 4 : unit.GetAttribute(EPA.Health));
            }
            foreach (var foe in EntityManager.Instance.Entities.Where(unit => unit is { IsMonster: true, IsDead: false }).ToList())
            {
                foe.SetCurrentHealth(0);
                CombatRules.KillUnit(foe.ServerIdent);
            }
        });
        Assert.Equal(ActivityState.Finished, IdleBattle.Days[0].State);
        // Health is kept in thousandths of the maximum, so a quarter is 250. The range leaves room
        // for what happens between the last setting and the end of the battle.
        Assert.InRange(IdleBattle.Health[weak], 240, 260);
        Assert.Equal((1000, 0), (IdleBattle.Health[strong], Fighters.Count()));
        AssertAgreement();

        // Every kind of day leads to a next one. From here on no hero is hurt, and the wound must neither grow nor heal.
        var wounds = IdleBattle.Health[weak];
        // Day 0 has been fought above, so on reaching day 1 the list must have two entries, and
        // after the loop it has eight.
        for (var day = 1; day < 8; day++)
        {
            // An open reward window would take the press that is meant for the button below it.
            Window<RewardWnd>.Close();
            game.Click("ButtonNextDay");
            game.RunUntil(() => IdleBattle.Days.Count == day + 1, "the next day");
            game.Run(1);
            // The kind of day is told from what the game offers: a choice of cards, a present, or
            // otherwise a battle.
            if (Window<FightIdleBattleMagicWnd>.Instance is { } cards) game.Press(cards.MagicItems[0]);
            else if (IdleBattleRules.CanTakePresent(IdleBattle)) game.Click("ButtonReward");
            else
            {
                game.Click("ButtonBattle");
                Fight(() =>
                {
                    var fighter = Fighters.Single(unit => unit.PlayerData!.UserAttributes.HeroId == weak);
                    // The stored wound is at most 260 thousandths, so 0.27 of the maximum is just
                    // above what the hero may bring along. A hero who had been healed would exceed
                    // it.
                    Assert.InRange(fighter.GetAttribute(EPA.CurrentHealth), 1, fighter.GetAttribute(EPA.Health) * 0.27f);
                    Level!.Win();
                });
                Assert.Equal(wounds, IdleBattle.Health[weak]);
            }
            game.RunUntil(() => IdleBattleRules.CanStartDay(IdleBattle), "the end of the day");
            game.Run(1);
            AssertAgreement();
        }
        Window<RewardWnd>.Close();
        Leave();
    }

    [Fact]
    public void After_a_lost_idle_battle_other_heroes_can_fight_it()
    {
        game.Click("ButtonBattle");
        game.RunUntil(() => Fighters.Count() == 2, "the team");
        Fight(() =>
        {
            foreach (var unit in Fighters.ToList()) CombatRules.KillUnit(unit.ServerIdent);
        });
        Assert.All(IdleBattle.HeroIds, hero => Assert.Equal(0, IdleBattle.Health[hero]));
        // Both fallen heroes must still be on show, each with a loaded model.
        Assert.Equal(2, EntityManager.Instance.Entities.OfType<PreviewEntity>().Count(unit => unit.Model!.GetModel() is not null));
        AssertAgreement();

        // Fallen heroes cannot start another battle.
        game.Click("ButtonBattle");
        game.Run(0.5f);
        Assert.False(Level!.IsFighting);
        game.Click("ButtonTeam");
        game.Run(0.5f);
        PickHeroes(1);
        // PickHeroes passes over heroes without health, so the new one has not fought yet and has
        // the full 1000.
        Assert.Equal(1000, IdleBattleRules.HealthOf(IdleBattle, Assert.Single(IdleBattle.HeroIds)));
        AssertAgreement();
        Leave();
    }

    /// <summary>Bodies stay for a second. If a burning hero falls meanwhile, the day must not be lost: his team could not fight again until midnight.</summary>
    [Fact]
    public void An_idle_battle_is_won_although_the_last_hero_falls_after_the_last_enemy()
    {
        // With this seed no candles come, whose wicks would be further enemies.
        Rand.Seed(1);
        game.Click("ButtonBattle");
        game.RunUntil(() => Fighters.Count() == 2, "the team");
        // Kept outside the action, so that all its calls spare the same enemy.
        BattleEntity? last = null;
        Fight(() =>
        {
            // Once the chosen enemy is dead the action does nothing more, and the battle has to
            // come to its end by itself.
            if (last is { IsDead: true }) return;
            var enemies = EntityManager.Instance.Entities.Where(static unit => unit.IsMonster).ToList();
            last ??= enemies.Find(static enemy => enemy is { IsElite: false, IsBoss: false });
            foreach (var unit in EntityManager.Instance.Entities) unit.GiveBuff(BuffIds.Untouchable);
            foreach (var enemy in enemies.Where(enemy => enemy != last)) CombatRules.DespawnUnit(enemy.ServerIdent);
            // With a quota of 30, for example, nothing more happens until 29 kills are counted.
            // Then the spared enemy is the last one needed.
            if (Level!.KillCount < Level.Quota - 1) return;
            CombatRules.KillUnit(last!.ServerIdent);
            // The heroes fall in the same call, but after the enemy. This order is what the test
            // is about: the quota is met before the team is gone.
            foreach (var fighter in Fighters.ToList()) CombatRules.KillUnit(fighter.ServerIdent);
        });
        Assert.Equal(ActivityState.Finished, IdleBattle.Days[0].State);
        AssertAgreement();
    }

    [Fact]
    public void A_day_of_the_idle_battle_that_gives_a_card_has_no_battle()
    {
        SetDay(hasPresent: false);
        game.RunUntil(static () => Window<FightIdleBattleMagicWnd>.Exist, "the cards");
        // A day with cards must offer no button in this part of the window, so no battle can be
        // started.
        Assert.DoesNotContain(Window<FightIdleBattleWnd>.Instance!.RootBattle.Object.GetAll<UIButton>(), static button => button.Object.Active);
        game.Run(0.5f);
        game.Press(Window<FightIdleBattleMagicWnd>.Instance!.MagicItems[0]);
        game.RunUntil(static () => Window<FightIdleBattleWnd>.Instance!.ButtonNextDay.Object.Active, "the end of the day");
    }

    /// <summary>The server has ended the day, but its answer is lost. It would refuse to end the day a second time, so the player could not go on.</summary>
    [Theory]
    [InlineData("battle")]
    [InlineData("present")]
    [InlineData("card")]
    public void A_day_also_ends_if_the_connection_breaks(string kind)
    {
        var net = (MemoryTransport)Transport.Current;
        if (kind != "battle") SetDay(hasPresent: kind == "present");
        game.Run(1);
        switch (kind)
        {
            case "battle":
                game.Click("ButtonBattle");
                game.RunUntil(() => Fighters.Count() == 2, "the team");
                // The delay is set just before the request that ends the day, so that only this
                // part of the test is slow.
                net.Delay = 0.3f;
                Level!.Win();
                break;
            case "present":
                net.Delay = 0.3f;
                game.Click("ButtonReward");
                break;
            case "card":
                net.Delay = 0.3f;
                game.Press(Window<FightIdleBattleMagicWnd>.Instance!.MagicItems[0]);
                break;
        }
        // Watches the server's own data, not the client's. When the day is finished there, the
        // answer still needs 0.3 seconds, so the break catches it on its way.
        game.RunUntil(static () => ServerIdleBattle.Days[0].State == ActivityState.Finished, "the server");
        net.Drop();
        game.RunUntil(static () => Window<ReconnectionWnd>.Exist, "the reconnection");
        game.RunUntil(static () => Window<FightIdleBattleWnd>.Instance!.ButtonNextDay.Object.Active && !Window<FightIdleBattleMagicWnd>.Exist, "the end of the day");
        game.Run(1);
        AssertAgreement();
    }

    /// <summary>Makes the first day one without a battle, which brings a present or a choice of cards.</summary>
    private static void SetDay(bool hasPresent)
    {
        // The comparison with zero binds first, then the one with hasPresent. A day fits if it has
        // no stage and has rewards exactly when a present is wanted.
        var target = IdleBattleTargetConfigTable.Instance.GetAll().Find(day => day.StageId == 0 && day.Rewards.Count > 0 == hasPresent)!;
        // Both copies are changed by hand, since no message passes between client and server here.
        // Open windows learn of it only through the refresh at the end.
        foreach (var idleBattle in new[] { IdleBattle, ServerIdleBattle })
        {
            idleBattle.Days[0].TargetGroup = target.GroupId;
            idleBattle.Days[0].TargetIndex = target.TargetIndex;
            if (hasPresent) idleBattle.Days[0].State = ActivityState.Received;
        }
        WindowManager.RefreshAll();
    }

    private static void AssertAgreement()
    {
        GameRun.AssertAgreement();
        // The idle battle belongs to the account and not to the player, so the comparison of
        // players does not cover it.
        Assert.Equal(SerializeHelper.Serialize(ServerIdleBattle), SerializeHelper.Serialize(IdleBattle));
    }

    /// <summary>
    /// The first child is left out because it is the template itself. Inactive cells do not count
    /// either.
    /// </summary>
    private static IEnumerable<TeamHeroItem> Cells(TeamHeroItem template) =>
        template.Transform.Parent!.Children.Skip(1).Where(cell => cell.Object.Active).Select(cell => cell.Get<TeamHeroItem>()!);

    /// <summary>Picks the first heroes who can still fight, in reverse order.</summary>
    private void PickHeroes(int count)
    {
        // If the first of the cells A, B and C has no health and two are wanted, B and C are taken
        // and pressed as C, then B.
        var heroes = Cells(Window<FightIdleBattleWnd>.Instance!.HeroItem)
            .Where(cell => IdleBattleRules.HealthOf(IdleBattle, cell.HeroId) > 0).Take(count).Reverse().ToList();
        foreach (var hero in heroes) game.Press(hero);
        game.Click("ButtonConfirm");
        game.RunUntil(() => IdleBattle.HeroIds.Count == count, "the team");
        game.Run(0.5f);
    }

    /// <summary>
    /// Calls the action before each frame while the battle lasts, for up to 90 seconds. The battle
    /// must have begun by the first check, otherwise the wait ends at once and the action never
    /// runs. The action may end the battle itself, which is noticed in the same check.
    /// </summary>
    private void Fight(Action act)
    {
        game.RunUntil(() =>
        {
            if (Level!.IsFighting) act();
            return !Level.IsFighting;
        }, "the end of the battle", 90);
        game.Run(1);
    }

    /// <summary>
    /// Goes back to the hub and checks there once more that leaving has not set client and server
    /// apart.
    /// </summary>
    private void Leave()
    {
        game.Click("ButtonPause");
        game.Click("ButtonExit");
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub", 40);
        game.Run(0.5f);
        AssertAgreement();
    }
}
