/*
 * Leads the player into battles with a boss, decides them by force and follows him back. The giant
 * is reached through its door in the window of modes, the other stages directly through
 * BattleEntry. AwaitBoss has to run before a test touches Boss, and IsReported tells when a result
 * window can be left. Account data on the server is read through Kept, the player's own copy
 * through BattleRun.Player.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>Battles that are all about a boss, from their doors to the result and back.</summary>
public sealed class BossWaysTests : IDisposable
{
    private readonly BattleRun game = new();

    /// <summary>
    /// Strengthens the player on both sides, after the field initializer has logged him in and
    /// before a test enters a battle.
    /// </summary>
    public BossWaysTests() => BattleRun.GiveBoth(static player =>
    {
        player.UserAttributes.Level = 20;
        foreach (var hero in player.DevelopmentData.PackageData.GetHeroes()) hero.EquipExt.Level = 40;
        player.PveRecords.MarkWon(StageIds.Map);
    });

    private static GamePveLevel Level => GamePveLevel.Instance!;

    private static BattleEntity Boss => EntityManager.Instance.FindBoss()!;

    private static Server.Account Kept => GameRun.Account;

    private static int Tokens => BattleRun.Player.DevelopmentData.PackageData.GetItemCount(ItemIds.BossToken);

    public void Dispose() => game.Dispose();

    /// <summary>Its prize is only for those who bring it down; the damage counts in any case, and so does the attempt.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_giant_is_brought_down_or_not_and_the_way_leads_back_to_the_others(bool isWon)
    {
        var window = Open();
        game.Press(window.GoldModeItems[0].ButtonChallenge);
        game.AwaitBattle();
        // The player's hero and two companions.
        Assert.Equal(3, EntityManager.Instance.Entities.Count(unit => unit.IsPlayerUnit));
        AwaitBoss();
        game.RunUntil(() =>
        {
            // Else his companions may keep the giant busy where he does not reach it.
            BattleRun.Hero.SetPosition(NavMeshUtil.SamplePosition(Boss.Transform.Position + new Vector3(2, 0, 0)));
            return Level.TotalDamage > 0;
        }, "the first hit", 30);
        if (isWon)
        {
            // The last blow came from his companions.
            CombatRules.KillUnit(BattleRun.Hero.ServerIdent);
            // Follows the hero's death without a step of the game in between, so the fall cannot
            // decide the battle first. The victory must count although the hero is dead.
            CombatRules.KillUnit(Boss.ServerIdent);
        }
        else
        {
            game.Fall();
            // Uses up the one revival, so that the next fall is final.
            game.Click("ButtonItem");
            game.Run(1);
            game.Fall();
        }
        game.RunUntil(IsReported<FightPveWorldBossResultWnd>, "the result", 30);
        Assert.Equal(isWon ? ELevelResult.Win : ELevelResult.Lose, LevelContext.Result);
        // Exactly one of the two halves of the window may be visible, the one that fits the
        // result.
        Assert.Equal((isWon, !isWon), (Window<FightPveWorldBossResultWnd>.Instance!.RootWin.Object.Active, Window<FightPveWorldBossResultWnd>.Instance.RootLose.Object.Active));
        Assert.Equal(isWon, Tokens > 0);
        // The kill is credited to the account although the hero himself did not strike the last
        // blow; a defeat leaves 0.
        Assert.Equal(isWon ? 1 : 0, Kept.Ever[TaskConditionType.TCT_Total_KillerBoss]);
        // Getting up through ButtonItem costs no feather here: both outcomes leave the 2 that the
        // player began with.
        Assert.Equal(BattleRun.Feathers, BattleRun.FeathersLeft);
        // The ranking receives the full damage, whether or not the giant fell.
        Assert.Equal(Level.TotalDamage, Server.Rankings.ScoreRecord(Kept, RankType.WorldBossTotalDamage).Score);
        game.Click("ButtonContinue");
        // The list must come back with its count renewed: 3 attempts less the one just used.
        game.RunUntil(() => BattleRun.IsHome && Window<WorldBossModeWnd>.Instance?.TextCount.Text.StartsWith("2/3") == true, "the giants", 40);
        GameRun.AssertAgreement();
    }

    [Fact]
    public void Without_attempts_the_giants_say_so_and_their_ranking_leads_back()
    {
        // Has to precede Open, so that the list is filled with 0 attempts.
        Kept[ActivityType.WorldBossMode].Value = 0;
        var window = Open();
        game.Press(window.GoldModeItems[0].ButtonSweep);
        game.Run(0.5f);
        // The refusal of ButtonSweep is looked for among the visible texts of the whole UI, the
        // one of ButtonChallenge in ErrorWnd.
        Assert.Contains(WindowManager.UIRoot.GetAll<UIText>(), text => text.Object.ActiveInTree && text.Text == LanguageManager.Instance.GetValue("boss.none"));
        game.Press(window.GoldModeItems[0].ButtonChallenge);
        game.RunUntil(() => Window<ErrorWnd>.Exist, "the refusal");
        Assert.Equal(LanguageManager.Instance.GetValue("boss.none"), Window<ErrorWnd>.Instance!.TextContent.Text);
        Window<ErrorWnd>.Close(true);
        game.Click("ButtonRank");
        game.RunUntil(() => Window<RankWorldBossWnd>.Exist, "the ranking");
        game.Run(0.5f);
        Window<RankWorldBossWnd>.Close(true);
        // The list may exist all the time behind the ranking, so being visible is what counts, not
        // existing.
        game.RunUntil(() => Window<WorldBossModeWnd>.Instance?.Root.Object.ActiveInTree == true, "the giants");
    }

    /// <summary>Only the player's own hero counts, and only what no shield has taken.</summary>
    [Theory]
    [InlineData(StageIds.BossRush, false)]
    [InlineData(StageIds.SoloBoss, true)]
    public void Damage_is_counted_and_shakes_something_loose(int stage, bool hurts)
    {
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        BattleEntry.Start(stage);
        game.AwaitBattle();
        AwaitBoss();
        // All three are read before the first blow, because the checks below compare against them.
        var (boss, before, health) = (Boss, Level.TotalDamage, Boss.GetAttribute(EPA.CurrentHealth));
        // 40 blows of 10 make the 400 expected below.
        for (var i = 0; i < 40; i++) CombatRules.ApplyDamage(boss.ServerIdent, BattleRun.Hero.ServerIdent, 10, ECombatResult.DAMAGE);
        Assert.Equal(before + 400, Level.TotalDamage);
        // In BossRush the damage is counted but the health stays as it was; in SoloBoss it falls
        // by the same 400.
        Assert.Equal(hurts ? health - 400 : health, boss.GetAttribute(EPA.CurrentHealth));
        Assert.NotEmpty(DropItemPoolManager.Instance.Items);

        boss.SetCurrentShield(50);
        // The shield of 50 swallows this blow completely. The following one is dealt by the boss
        // to himself, so neither may raise the total.
        CombatRules.ApplyDamage(boss.ServerIdent, BattleRun.Hero.ServerIdent, 50, ECombatResult.DAMAGE);
        CombatRules.ApplyDamage(boss.ServerIdent, boss.ServerIdent, 50, ECombatResult.DAMAGE);
        Assert.Equal(before + 400, Level.TotalDamage);
        if (hurts)
        {
            // Leaves 1 health, so that the next blow of 1 is deadly.
            boss.SetCurrentHealth(1);
            CombatRules.ApplyDamage(boss.ServerIdent, BattleRun.Hero.ServerIdent, 1, ECombatResult.DAMAGE);
        }
        else
        {
            // His health never tells him when he has had enough.
            game.RunUntil(() =>
            {
                // Keeps the hero alive while the buff is awaited; his death would end the battle
                // too early.
                BattleRun.Hero.SetCurrentHealth(BattleRun.Hero.GetAttribute(EPA.Health));
                return BattleLogic.GetBuffLevel(boss, BuffIds.Strong) > 0;
            }, "his fury");
            game.Fall();
            // Declining the revival ends BossRush, which counts as won although the hero fell and
            // the boss still stands.
            game.Click("ButtonCancle");
        }
        game.RunUntil(() => IsReported<FightHalloweenResultWnd>() || IsReported<FightSpringFestivalResultWnd>(), "the result", 30);
        Assert.Equal(ELevelResult.Win, LevelContext.Result);
        // The hoard of the one that can be brought down.
        Assert.Equal(hurts, BattleRun.Hero.KillRecord!.Stats.GetValueOrDefault(ItemIds.SpringFestivalToken) >= 40);
        game.Click("ButtonContinue");
        game.RunUntil(() => BattleRun.IsHome && !LoadingHelper.IsLoading, "the hub", 40);
        game.Run(1);
        GameRun.AssertAgreement();
    }

    /// <summary>All units are taken away then, the bosses with them.</summary>
    [Theory]
    [InlineData(StageIds.FirstGiant)]
    [InlineData(StageIds.BossRush)]
    [InlineData(StageIds.SoloBoss)]
    public void Whoever_leaves_a_boss_has_not_won(int stage)
    {
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        BattleEntry.Start(stage);
        game.AwaitBattle();
        AwaitBoss();
        // Taken before leaving, so that the state of this very level can be checked from the hub.
        var left = Level;
        game.Click("ButtonPause");
        game.Click("ButtonExit");
        game.Click("ButtonConfirm");
        game.RunUntil(() => BattleRun.IsHome && !LoadingHelper.IsLoading, "the hub", 40);
        // The level has been cleared and the result is still None, so removing the boss was not
        // taken for a victory.
        Assert.Equal((ELevelState.Clear, ELevelResult.None), (left.State, LevelContext.Result));
    }

    private static bool IsReported<T>() where T : ReportWnd, new() => Window<T>.Instance?.Buttons.Object.Active == true;

    private void AwaitBoss()
    {
        BattleScreens.ChooseCards = null;
        // A battle can be running before its boss appears, and Boss would be null until then.
        game.RunUntil(() => Level.AliveBosses > 0, "the boss");
        game.Run(0.5f);
    }

    private WorldBossModeWnd Open()
    {
        // The slash and the 3 show that the count has arrived, whatever number of attempts is
        // left.
        game.OpenDoor(ModeDoor.Boss, static () => Window<WorldBossModeWnd>.Instance?.TextCount.Text.Contains("/3") == true);
        return Window<WorldBossModeWnd>.Instance!;
    }
}
