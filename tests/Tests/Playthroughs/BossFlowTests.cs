/*
 * Fights bosses in two ways: a world boss through the window of modes, and the stages BossRush and
 * SoloBoss through BattleEntry. The tests share one pattern: enter, wait for the boss with
 * AwaitBoss, force the outcome with CombatRules, wait until the result window shows its buttons,
 * then return and compare client with server. Level and Boss look up the current battle at each
 * use, so they are valid only while it runs.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>Battles against bosses, from the window that starts them to the result and back.</summary>
public sealed class BossFlowTests : IDisposable
{
    private readonly BattleRun game = new();

    /// <summary>
    /// Field initializers run before this body, so the player is already logged in when both copies
    /// of him are changed. The changes must come before a test opens a window or starts a battle.
    /// </summary>
    public BossFlowTests() => BattleRun.ChangeBoth(static player =>
    {
        player.UserAttributes.Level = 20;
        foreach (var hero in player.DevelopmentData.PackageData.GetHeroes()) hero.EquipExt.Level = 40;
        player.PveRecords.MarkWon(StageIds.Map);
    });

    private static GamePveLevel Level => GamePveLevel.Instance!;

    private static BattleEntity Boss => EntityManager.Instance.FindBoss()!;

    private static Server.Account ServerAccount => GameRun.Account;

    private static int Tokens => BattleRun.Player.DevelopmentData.PackageData.GetItemCount(ItemIds.BossToken);

    public void Dispose() => game.Dispose();

    /// <summary>Only a victory gives the reward. The damage is counted and the attempt is used up in any case.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_battle_against_a_world_boss_leads_back_to_the_list_of_world_bosses(bool isWon)
    {
        var window = Open();
        game.Press(window.GoldModeItems[0].ButtonChallenge);
        game.AwaitBattle();
        var heroes = EntityManager.Instance.Entities.Where(static unit => unit.IsPlayerUnit).Select(static unit => unit.Transform.Position).ToList();
        Assert.Equal(3, heroes.Count);
        // Each hero must find exactly one hero within a distance of 1, namely himself at distance
        // 0. Two heroes standing in the same place would find each other and fail.
        Assert.All(heroes, hero => Assert.Single(heroes, other => Vector3.Distance(hero, other) < 1));
        AwaitBoss();
        // The condition is evaluated again and again, so the hero is moved back beside the boss
        // until some damage is counted.
        game.RunUntil(() =>
        {
            // Keeps the hero beside the boss, which might follow one of the two heroes who help him.
            BattleRun.Hero.SetPosition(NavMeshUtil.SamplePosition(Boss.Transform.Position + new Vector3(2, 0, 0)));
            return Level.TotalDamage > 0;
        }, "the first hit", 30);
        if (isWon)
        {
            // The hero has fallen, and the other two kill the boss.
            CombatRules.KillUnit(BattleRun.Hero.ServerIdent);
            // The game does not run between the two kills, so the boss dies before the battle can
            // react to the hero's fall.
            CombatRules.KillUnit(Boss.ServerIdent);
        }
        else
        {
            game.KillHero();
            // The first fall is answered with a revival; only the second one loses the battle.
            game.Click("ButtonItem");
            game.Run(1);
            game.KillHero();
        }
        // Catches the number while it is still rising: neither empty nor 0, but not yet the final
        // total. It must be awaited before the buttons, because by then the count may be over.
        game.RunUntil(
            static () => Window<FightPveWorldBossResultWnd>.Instance?.TextTotalDamage.Text is not (null or "" or "0") and var shown
                && shown != UIHelper.FormatShortNumber(Level.TotalDamage), "the damage that is still being counted", 30);
        game.RunUntil(IsReported<FightPveWorldBossResultWnd>, "the result", 30);
        Assert.Equal(isWon ? ELevelResult.Win : ELevelResult.Lose, LevelContext.Result);
        Assert.Equal((isWon, !isWon), (Window<FightPveWorldBossResultWnd>.Instance!.RootWin.Object.Active, Window<FightPveWorldBossResultWnd>.Instance.RootLose.Object.Active));
        // The player starts without tokens here, so any token must come from the victory.
        Assert.Equal(isWon, Tokens > 0);
        Assert.Equal(isWon ? 1 : 0, ServerAccount.AllTime[TaskConditionType.TCT_Total_KillerBoss]);
        // The count stays at 2 even in the lost battle, where the hero got up through ButtonItem.
        Assert.Equal(BattleRun.Feathers, BattleRun.FeathersLeft);
        Assert.Equal(Level.TotalDamage, Server.Rankings.ScoreRecord(ServerAccount, RankType.WorldBossTotalDamage).Score);
        game.Click("ButtonContinue");
        // One of three attempts is used, after a defeat as well as after a victory.
        game.RunUntil(() => BattleRun.IsHome && Window<WorldBossModeWnd>.Instance?.TextCount.Text.StartsWith("2/3") == true, "the world bosses", 40);
        GameRun.AssertAgreement();
    }

    [Fact]
    public void Without_attempts_the_list_of_world_bosses_says_so_and_its_ranking_leads_back()
    {
        // Set on the server's account before the window opens, so the list is shown with no
        // attempts left.
        ServerAccount[ActivityType.WorldBossMode].Value = 0;
        var window = Open();
        game.Press(window.GoldModeItems[0].ButtonSweep);
        game.Run(0.5f);
        // ButtonSweep answers with a text somewhere in the UI, so the whole tree is searched and
        // hidden texts are ignored. ButtonChallenge below gives the same message in a window of
        // its own.
        Assert.Contains(WindowManager.UIRoot.GetAll<UIText>(), text => text.Object.ActiveInTree && text.Text == LanguageManager.Instance.GetValue("boss.none"));
        game.Press(window.GoldModeItems[0].ButtonChallenge);
        game.RunUntil(() => Window<ErrorWnd>.Exist, "the refusal");
        Assert.Equal(LanguageManager.Instance.GetValue("boss.none"), Window<ErrorWnd>.Instance!.TextContent.Text);
        Window<ErrorWnd>.Close();
        game.Click("ButtonRank");
        game.RunUntil(() => Window<RankWorldBossWnd>.Exist, "the ranking");
        game.Run(0.5f);
        Window<RankWorldBossWnd>.Close();
        game.RunUntil(() => Window<WorldBossModeWnd>.Instance?.Root.Object.ActiveInTree == true, "the world bosses");
    }

    /// <summary>Only damage by the player's own hero and his helpers counts, and none that a shield absorbs.</summary>
    [Theory]
    [InlineData(StageIds.BossRush, false)]
    [InlineData(StageIds.SoloBoss, true)]
    public void Damage_to_a_boss_is_counted_and_makes_it_drop_items(int stage, bool hurts)
    {
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        BattleEntry.Start(stage);
        game.AwaitBattle();
        AwaitBoss();
        var boss = Boss;
        var before = Level.TotalDamage;
        var health = Boss.GetAttribute(EPA.CurrentHealth);
        // A unit spawned for the hero, to show that its damage is credited to the player like his
        // own.
        var friend = CombatRules.SpawnUnit(UnitIds.Wick, BattleRun.Hero.ServerIdent, default, 0, ETeam.Blue, 0)!.ServerIdent;
        foreach (var attacker in new[] { BattleRun.Hero.ServerIdent, friend })
        {
            // Two attackers, 20 hits each, 10 damage per hit: 2 * 20 * 10 = 400.
            for (var i = 0; i < 20; i++) CombatRules.ApplyDamage(boss.ServerIdent, attacker, 10, ECombatResult.DAMAGE);
        }
        Assert.Equal(before + 400, Level.TotalDamage);
        // The boss of BossRush keeps its health although the same 400 is counted; the one of
        // SoloBoss loses it.
        Assert.Equal(hurts ? health - 400 : health, boss.GetAttribute(EPA.CurrentHealth));
        Assert.NotEmpty(DropItemPoolManager.Instance.Items);

        // The shield of 50 takes the hero's whole hit of 50. The next hit comes from the boss
        // itself, so it does not count either, and the total stays at before + 400.
        boss.SetCurrentShield(50);
        CombatRules.ApplyDamage(boss.ServerIdent, BattleRun.Hero.ServerIdent, 50, ECombatResult.DAMAGE);
        CombatRules.ApplyDamage(boss.ServerIdent, boss.ServerIdent, 50, ECombatResult.DAMAGE);
        Assert.Equal(before + 400, Level.TotalDamage);
        if (hurts)
        {
            // With 1 health left, a single hit of 1 kills the boss and ends the battle.
            boss.SetCurrentHealth(1);
            CombatRules.ApplyDamage(boss.ServerIdent, BattleRun.Hero.ServerIdent, 1, ECombatResult.DAMAGE);
        }
        else
        {
            // Other bosses become stronger at half of their health. This one never loses health, but must still become stronger.
            game.RunUntil(() =>
            {
                // Refilled at each check so that the hero survives until the boss has its buff.
                BattleRun.Hero.SetCurrentHealth(BattleRun.Hero.GetAttribute(EPA.Health));
                return BattleLogic.GetBuffLevel(boss, BuffIds.Strong) > 0;
            }, "the stronger boss");
            // The battle ends with the hero's death and a declined revival, and still the result
            // expected below is a win.
            game.KillHero();
            game.Click("ButtonCancle");
        }
        // The two stages report in different windows, so either one will do.
        game.RunUntil(() => IsReported<FightHalloweenResultWnd>() || IsReported<FightSpringFestivalResultWnd>(), "the result", 30);
        Assert.Equal(ELevelResult.Win, LevelContext.Result);
        // Only the boss that can be killed drops a hoard of tokens.
        Assert.Equal(hurts, BattleRun.Hero.KillRecord!.Stats.GetValueOrDefault(ItemIds.SpringFestivalToken) >= 40);
        game.Click("ButtonContinue");
        game.RunUntil(() => BattleRun.IsHome && !LoadingHelper.IsLoading, "the hub", 40);
        game.Run(1);
        GameRun.AssertAgreement();
    }

    /// <summary>Leaving removes all units. The boss must not count as killed then.</summary>
    [Theory]
    [InlineData(StageIds.FirstWorldBoss)]
    [InlineData(StageIds.BossRush)]
    [InlineData(StageIds.SoloBoss)]
    public void A_player_who_leaves_a_battle_against_a_boss_has_not_won(int stage)
    {
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        BattleEntry.Start(stage);
        game.AwaitBattle();
        AwaitBoss();
        // Kept in a local because the level is examined after the battle has been left, when
        // Instance may no longer return it.
        var level = Level;
        game.Click("ButtonPause");
        game.Click("ButtonExit");
        game.Click("ButtonConfirm");
        game.RunUntil(() => BattleRun.IsHome && !LoadingHelper.IsLoading, "the hub", 40);
        Assert.Equal((ELevelState.Clear, ELevelResult.None), (level.State, LevelContext.Result));
    }

    /// <summary>
    /// A window that does not exist gives null, which compares as false, so this can be polled
    /// before the window opens.
    /// </summary>
    private static bool IsReported<T>() where T : BattleResultWnd, new() => Window<T>.Instance?.Buttons.Object.Active == true;

    private void AwaitBoss()
    {
        BattleUI.ChooseCards = null;
        // Must come before the first use of Boss, which assumes that there is one.
        game.RunUntil(() => Level.AliveBosses > 0, "the boss");
        game.Run(0.5f);
    }

    private WorldBossModeWnd Open()
    {
        // Waits for the text of the count and not just for the window, which may exist before its
        // numbers are filled in.
        game.OpenMode(ModeDoor.Boss, static () => Window<WorldBossModeWnd>.Instance?.TextCount.Text.Contains("/3") == true);
        return Window<WorldBossModeWnd>.Instance!;
    }
}
