using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The mini-games and battles of the events, from their page to the result and back.</summary>
public sealed class EventGameTests : IDisposable
{
    private readonly BattleRun game = new();

    private static MiniGameLevel Level => (MiniGameLevel)GameLevel.Instance!;

    private static MiniGameResultWnd? Result => WindowManager.OpenWindows.OfType<MiniGameResultWnd>().SingleOrDefault();

    public void Dispose()
    {
        Opened.Names = [];
        game.Dispose();
    }

    [Theory]
    [InlineData(StageIds.CakeTower)]
    [InlineData(StageIds.BladeToss)]
    [InlineData(StageIds.Runner)]
    [InlineData(StageIds.BlossomBounce)]
    [InlineData(StageIds.FireworkLines)]
    public void A_mini_game_is_played_and_counted_and_leads_back_to_its_page(int stage)
    {
        var miniGame = Enter(stage);
        var first = Play();
        game.Click("ButtonRestart");
        var second = Play();

        game.Click("ButtonBack");
        AwaitPage(miniGame);
        Assert.Equal(Math.Max(first, second), miniGame.BestScore);
        Assert.Equal(first + second, miniGame.Record.Tasks.Find(task => task.Id == miniGame.NextTask!.Id)!.Progress);
        Assert.Equal(first + second > 0, BattleRun.Player.DevelopmentData.PackageData.GetItemCount(miniGame.Event.Token) > 0);
        game.Click("ButtonStart");
        game.RunUntil(() => GameLevel.Instance is MiniGameLevel { State: ELevelState.Gameing }, "another round");
        // In Blossom Bounce the music starts with the first jump.
        game.Run(1);
        Assert.Equal(stage == StageIds.BlossomBounce ? 0 : 1, SoundMixer.Main.Voices.Count(voice => voice is { Loops: true, Clip.Channel: SoundChannel.Music }));
    }

    [Fact]
    public void A_round_that_ends_after_its_event_still_counts_and_is_the_last_one()
    {
        using var time = new TestTime(new DateTime(2027, 1, 3, 23, 59, 0));
        var miniGame = Enter(StageIds.FireworkLines);
        Opened.Names = [];
        game.RunUntil(() => GameLevel.Instance is MiniGameLevel { State: ELevelState.Gameing }, "the game");
        time.Now = new DateTime(2027, 1, 4, 0, 1, 0);
        Level.AddScore(600);
        Level.Win();
        game.RunUntil(() => Result is { Buttons.Object.Active: true }, "the result");
        Assert.Equal(600, miniGame.BestScore);
        // The event is over, so there is no further round.
        game.Click("ButtonRestart");
        game.Run(1);
        game.Click("ButtonBack");
        AwaitPage(miniGame);
        Assert.Equal(600, EventRules.GetBestScore(miniGame.Event.RecordOf!(GameRun.Account.Events)!, miniGame.Stage));
        // The task that was finished in this round can still be claimed.
        var gems = BattleRun.Player.UserAttributes.Gem;
        game.Click("ButtonReward");
        game.Run(1);
        Assert.True(BattleRun.Player.UserAttributes.Gem > gems);
        GameRun.AssertAgreement();
    }

    /// <summary>A player who is still tapping when the game ends must see his score before the next round begins.</summary>
    [Fact]
    public void A_tap_that_was_meant_for_the_game_does_not_close_its_result()
    {
        Enter(StageIds.FireworkLines);
        game.RunUntil(static () => GameLevel.Instance is MiniGameLevel { State: ELevelState.Gameing }, "the game");
        Level.Win();
        game.RunUntil(static () => Result is { Root.Object.Active: true }, "the score");
        game.Press(Result!.Buttons);
        game.Run(1);
        Assert.True(Result is { Buttons.Object.Active: true });
    }

    /// <summary>The player is loaded again then, but not his record in the event.</summary>
    [Fact]
    public void A_new_best_score_is_shown_even_if_the_answer_was_lost()
    {
        var miniGame = Enter(StageIds.FireworkLines);
        game.RunUntil(static () => GameLevel.Instance is MiniGameLevel { State: ELevelState.Gameing }, "the game");
        Level.AddScore(600);
        BattleRun.Net.Delay = 0.3f;
        Level.Win();
        game.RunUntil(() => EventRules.GetBestScore(miniGame.Event.RecordOf!(GameRun.Account.Events)!, miniGame.Stage) > 0, "the server");
        BattleRun.Net.Drop();
        game.RunUntil(static () => Result is { Buttons.Object.Active: true }, "the result", 30);
        Assert.Equal(600, miniGame.BestScore);
        GameRun.AssertAgreement();
    }

    /// <summary>These battles have no winner: they end with their time, and the damage is the score.</summary>
    [Theory]
    [InlineData(StageIds.BossRush)]
    [InlineData(StageIds.SoloBoss)]
    public void Damage_to_bosses_counts_for_the_event(int stage)
    {
        var miniGame = Enter(stage);
        game.AwaitBattle();
        BattleUI.ChooseCards = null;
        game.RunUntil(() => GamePveLevel.Instance is { TotalDamage: > 0 }, "the first hit", 60);
        GameLevel.Instance!.Win();
        game.RunUntil(() => WindowManager.OpenWindows.OfType<EventResultWnd>().SingleOrDefault() is { Buttons.Object.Active: true }, "the result", 30);
        var damage = GamePveLevel.Instance!.TotalDamage;
        game.Click("ButtonContinue");
        AwaitPage(miniGame);
        Assert.Equal(damage, miniGame.Record.TotalDamage);
    }

    [Fact]
    public void A_battle_of_an_event_leads_back_to_its_page()
    {
        var miniGame = Enter(StageIds.HauntedEndless);
        game.AwaitBattle();
        game.RunUntil(() => GamePveLevel.Instance!.AliveMonsters > 0, "the enemies");
        foreach (var monster in EntityManager.Instance.Entities.Where(unit => unit.IsMonster).ToList()) CombatRules.KillUnit(monster.ServerIdent);
        game.KillHero();
        game.Click("ButtonCancle");
        game.RunUntil(() => Window<FightHalloweenResultWnd>.Instance is { Buttons.Object.Active: true }, "the result", 60);
        var kills = GamePveLevel.Instance!.KillCount;
        game.Click("ButtonContinue");
        AwaitPage(miniGame);
        Assert.True(kills > 0);
        Assert.Equal(kills, miniGame.Record.EndlessBest);
    }

    /// <summary>Opens the event's page and starts its game.</summary>
    private EventGame Enter(int stage)
    {
        var miniGame = EventGame.Of(stage)!;
        Opened.Names = [miniGame.Event.Name];
        ActivityDataManager.Instance.RefreshOpenFlags();
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        miniGame.Open();
        // In its first moment the page ignores presses: they may be a second tap on the event's entrance.
        game.Click("ButtonStart");
        game.Run(0.5f);
        Assert.True(NamedWindow.IsOpen(miniGame.Page.WindowOf(miniGame.Event)));
        game.Click("ButtonStart");
        return miniGame;
    }

    private void AwaitPage(EventGame miniGame)
    {
        game.RunUntil(() => BattleRun.IsHome && NamedWindow.IsOpen(miniGame.Page.WindowOf(miniGame.Event)), "the page", 40);
        game.Run(1);
        GameRun.AssertAgreement();
    }

    /// <summary>Plays one round as badly as possible, with one revival for a video. Returns the score.</summary>
    private int Play()
    {
        game.RunUntil(() => GameLevel.Instance is MiniGameLevel { State: ELevelState.Gameing, IsPaused: false } && Result is null, "the game");
        var revives = 0;
        var best = EventGame.Of(LevelContext.StageId)!.BestScore;
        game.RunUntil(() =>
        {
            if (Window<ReviveOfferWnd>.Exist)
            {
                revives++;
                // In its first moment the offer ignores presses, which were meant for the game.
                game.Click("ButtonCancle");
                game.Run(0.5f);
                game.Click("ButtonAd");
                game.RunUntil(() => ChannelSdk.Dialog is null, "the end of the video");
                // It also ignores them between the end of the video and the reward.
                game.Click("ButtonCancle");
                game.RunUntil(() => !Window<ReviveOfferWnd>.Exist, "the reward");
                Assert.Equal(ELevelState.Gameing, Level.State);
            }
            ClumsyPlayer.Play(game);
            return Result is { Buttons.Object.Active: true };
        }, "the result", 240);
        Device.ReportKey(Key.Space, false);
        Assert.Equal(LevelTraits.Now.Fallen is null ? 0 : 1, revives);
        Assert.Equal((UIHelper.FormatNumber(Level.Score), Level.Score > best), (Result!.TextTime.Text, Result.Confetti.Object.Active));
        return Level.Score;
    }
}
