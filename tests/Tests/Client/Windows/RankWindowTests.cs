/*
 * Walks through the ranking windows as a player would and checks what they show of scores, leagues
 * and other players. Scores go in through Rankings and league changes through Account, on the
 * server's side, and the windows show them when they are opened or when WindowManager.ReloadData
 * is called. Each step is followed by a short run of the game, since windows fade and fill over
 * time. The private helpers count visible rewards and lines, and tell a window that exists from
 * one that can be seen.
 */
using Client;
using Data;
using Server;
using Xunit;
using static Data.RankType;

namespace Tests;

/// <summary>The windows of the season, its rankings and the players in them, with the game's own server.</summary>
public sealed class RankWindowTests : HubTestBase
{
    [Fact]
    public void The_season_window_leads_to_a_ranking_and_to_a_player_in_it_and_back()
    {
        Game.Click<MainWnd>("ButtonRank");
        Game.Run(0.3f);
        var season = Window<RankSeasonWnd>.Instance!;
        Assert.Equal((true, "No League Yet", "Group 1 · levels 1 to 60"), (season.Root.Object.Active, season.LeagueItem.TextRank.Text, season.TextGroup.Text));
        Assert.False(Window<LevelSeasonWnd>.Exist);
        // The bar of resources may still exist here, but faded out, which is why IsSeen is asked
        // and not Exist.
        Assert.False(IsSeen<ResourcesWnd>());

        Game.Click<RankSeasonWnd>("ButtonRankTower");
        Game.Run(0.3f);
        var tower = Window<RankTowerWnd>.Instance!;
        Assert.False(IsSeen<RankSeasonWnd>());
        // The season page and the ranking must name the same leader.
        Assert.Equal(season.RankItemTowerI.Name, tower.RankIItem.TextName.Text);
        // A player without a score has dashes instead of a rank and a time, and is promised no
        // rewards.
        Assert.Equal(("–", "–", 0), (tower.OwnerRankItem.TextRank.Text, tower.OwnerRankItem.TextEndlessTime.Text, Rewards(tower.OwnerRankItem)));
        // The first child is the template of the rows.
        var rows = tower.RankItem.Transform.Parent!.Children.Skip(1).Select(row => row.Get<RankItem>()!).ToList();
        Assert.Equal(10, rows.Count);
        Assert.Equal((true, 2), (rows[0].Icon_MedalGold.Object.Active, Rewards(rows[0])));
        // The fourth place has no medal, so its rank is written as a number.
        Assert.Equal((false, "4"), (rows[3].Icon_MedalGold.Object.Active, rows[3].TextRank.Text));
        // The last row is still out of view, and not filled yet.
        Assert.Equal("", rows[^1].TextName.Text);
        // Zero is the end of the list, which brings the last row into view and has it filled.
        tower.ScrollRect.NormalizedPosition = default;
        Game.Run(0.1f);
        Assert.Equal(rows[^1].Name, rows[^1].TextName.Text);

        GameScreen.Tap(tower.OwnerRankItem.Object);
        Game.Run(0.3f);
        // A tap on the player's own row opens no profile.
        Assert.False(Window<PlayerInfoWnd>.Exist);
        GameScreen.Tap(rows[1].Object);
        Game.Run(0.3f);
        Assert.Equal(rows[1].Name, Window<PlayerInfoWnd>.Instance!.TextName.Text);
        Game.Click<PlayerInfoWnd>("ButtonClose");
        Game.Click<RankTowerWnd>("ButtonClose");
        // The windows come back in reverse order. The resources stay hidden until the season page
        // is closed as well.
        Assert.Equal((true, false), (IsSeen<RankSeasonWnd>(), IsSeen<ResourcesWnd>()));
        Game.Click<RankSeasonWnd>("ButtonClose");
        Assert.True(IsSeen<ResourcesWnd>());
    }

    [Fact]
    public void A_ranking_shows_the_players_own_score_and_a_new_league_is_announced_once()
    {
        Rankings.SubmitScore(Account, KillerCount, 1_000_000);
        Account.League.RankLevel = RankLevelType.LevelIII;
        Account.League.LastRankLevel = RankLevelType.LevelII;
        // Without this mark the change between the two leagues would not be announced. Opening the
        // window uses it up, so the second opening below shows no LevelSeasonWnd.
        Account.League.ChangePoint = true;
        Game.Open<RankSeasonWnd>();
        Game.Run(0.3f);
        Assert.Equal(("Gold League", "Silver League"), (Window<LevelSeasonWnd>.Instance!.Now.TextRank.Text, Window<LevelSeasonWnd>.Instance!.Before.TextRank.Text));
        Window<LevelSeasonWnd>.Close();
        Window<RankSeasonWnd>.Close();
        Game.Open<RankSeasonWnd>();
        Game.Run(0.3f);
        Assert.False(Window<LevelSeasonWnd>.Exist);

        Game.Click<RankSeasonWnd>("ButtonRankKillerCount");
        Game.Run(0.3f);
        var ranking = Window<RankKillerCountWnd>.Instance!;
        var ownRow = ranking.OwnerRankItem;
        Assert.Equal(("1", "1M", 2), (ownRow.TextRank.Text, ownRow.TextKillerCount.Text, Rewards(ownRow)));
        // Child 0 is the template, so this is the first place, which the player has just taken.
        GameScreen.Tap(ranking.RankItem.Transform.Parent!.Child(1).Object);
        Game.Run(0.3f);
        Assert.Equal("Ann", Window<PlayerInfoWnd>.Instance!.TextName.Text);
    }

    [Fact]
    public void The_score_on_the_open_page_of_the_brawl_starts_again_when_the_week_of_the_rankings_ends()
    {
        Rankings.SubmitScore(Account, Fraction, 3200);
        var score = Game.Open<TeamModeWnd>().TextFraction;
        Game.Run(0.3f);
        Assert.Equal("3,200", score.Text);

        // The page is open while the week ends. It must drop the old score when data is reloaded,
        // without being opened again.
        Rankings.SettleWeek(Account);
        WindowManager.ReloadData();
        Game.Run(0.3f);
        Assert.Equal("0", score.Text);
    }

    [Fact]
    public void An_open_ranking_shows_the_rewards_of_the_league_that_the_player_has_reached_meanwhile()
    {
        Game.Open<RankSeasonWnd>();
        Game.Run(0.3f);
        Game.Click<RankSeasonWnd>("ButtonRankPower");
        Game.Run(0.3f);
        // Looks the cells up anew at each call, because a reload may replace them.
        int Gems() => Window<RankPowerWnd>.Instance!.RankItem.ShownCells().First().RewardItem.ShownCells().First().Reward!.Number;
        var before = Gems();
        Account.League.RankLevel++;
        WindowManager.ReloadData();
        Game.Run(0.3f);
        // One league higher doubles the gems of the first place.
        Assert.Equal(2 * before, Gems());
    }

    [Fact]
    public void A_profile_shows_the_player_it_was_given_and_changes_nothing()
    {
        // A snapshot of the own player, compared at the end to prove that showing somebody else
        // has left him alone.
        var before = GameRun.StateOf(GameScreen.Player);
        var other = new PlayerData { UserId = 77 };
        ResourceRules.AddItem(other, HeroIds.Ember, 1);
        // The name contains markup and has to appear as plain text, not change the size of the
        // label.
        other.UserAttributes.Name = "<size=9>Bo";
        other.UserAttributes.HeroId = HeroIds.Ember;
        // No avatar is expected under this id, and the profile must open all the same.
        other.UserAttributes.AvatarId = 999_999;
        other.PveRecords.MarkWon(StageIds.SecondStage);
        var window = Game.Open<PlayerInfoWnd>(opened => opened.Bind(other));
        Assert.Equal(("<size=9>Bo", "No.77"), (window.TextName.Text, window.TextUserID.Text.Replace(" ", "")));
        Assert.All([window.ItemHat, window.ItemShoes], cell => Assert.Null(cell.Item));

        Assert.Equal(7, Lines(window));
        Tab(window, "ToggleFire");
        Assert.Equal((false, true), (window.RootInfo.Object.Active, window.RootTalent.Object.Active));
        // More than one child means that a column holds cells besides its template.
        Assert.All(window.UITampleElementsItem, column => Assert.True(column.Transform.Parent!.ChildCount > 1));
        Tab(window, "TogglePlayer");
        // Going back to the first page shows seven lines again, so they were not added a second
        // time.
        Assert.Equal((true, 7), (window.RootInfo.Object.Active, Lines(window)));
        Assert.Equal(before, GameRun.StateOf(GameScreen.Player));

        // A player whose hero is not in his bag is shown without one.
        Game.Open<PlayerInfoWnd>(opened => opened.Bind(new PlayerData { UserId = 78 }));
        Assert.False(Window<PlayerInfoWnd>.Instance!.PreviewCtrl.IsExist);
    }

    /// <summary>
    /// Counts only active cells, since unused ones can remain in the row, and skips the template.
    /// </summary>
    private static int Rewards(RankItem row) => row.RewardItem.Transform.Parent!.Children.Skip(1).Count(cell => cell.Object.Active);

    private static int Lines(PlayerInfoWnd window) => window.ProfileLine.Transform.Parent!.Children.Skip(1).Count(line => line.Object.Active);

    /// <summary>
    /// A window without a UIGroup counts as seen. Only an alpha of exactly 0 hides it, so let a
    /// fade end before asking.
    /// </summary>
    private static bool IsSeen<T>() where T : WindowComponent, new() => Window<T>.Instance is { } window && window.Get<Engine.UIGroup>() is not { Alpha: 0 };

    /// <summary>
    /// Finds the toggle by the name of its object. A wrong name gives null and ends the test with
    /// an exception.
    /// </summary>
    private void Tab(PlayerInfoWnd window, string name)
    {
        GameScreen.Tap(window.Object.GetAll<Engine.UIToggle>().Find(toggle => toggle.Object.Name == name)!.Object);
        Game.Run(0.1f);
    }
}
