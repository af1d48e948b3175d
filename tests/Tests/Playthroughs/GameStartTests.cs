/*
 * Plays the way into the game: login, opening story, first battle, hub, and the hand that guides a
 * new player from window to window. Every test drives a GameRun, which brings its own server. One
 * test runs two sessions on the same temporary folder to see what was kept; the others pass no
 * folder and keep nothing. FollowHand does the common part of the tests with the hand, and each of
 * them then checks where the last step has led.
 */
using Client;
using Core;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class GameStartTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("fivefold").FullName;

    /// <summary>
    /// Runs after the test method, when its using statements have already stopped the server that
    /// stores players in this folder.
    /// </summary>
    public void Dispose() => Directory.Delete(folder, true);

    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    [Fact]
    public void A_new_player_comes_to_the_hub_and_finds_everything_as_he_left_it()
    {
        string before;
        // The block ends the first session, server included, before the second one opens the same
        // folder. What the second session finds must therefore come from storage.
        using (var game = new GameRun(folder))
        {
            game.LogIn("Ann", isNew: true);
            Assert.Equal((1, 5000), (Player.UserId, Player.UserAttributes.Gold));
            GameSettings.SetMusicVolume(0.5f);
            GuideManager.Instance.CompleteGuide(GuideIds.Workshop);
            // The snapshot is taken only after this wait, because completing a guide needs an
            // answer from the server. Taken earlier, it could lack the guide and differ from the
            // state after the second login.
            game.RunUntil(() => GuideManager.Instance.IsGuideDone(GuideIds.Workshop), "the server's word on the guide");
            before = GameRun.StateOf(Player);
        }
        using (var game = new GameRun(folder))
        {
            game.LogIn("Ann", isNew: false);
            Assert.Equal(before, GameRun.StateOf(Player));
            Assert.Equal(0.5f, GameSettings.MusicVolume);
        }
    }

    [Fact]
    public void After_a_refused_name_the_player_can_type_at_once()
    {
        using var game = new GameRun();
        game.OpenProfiles();
        Device.ReportText("<");
        game.Run(0.1f);
        game.Click("ButtonPlay");
        game.RunUntil(static () => ChannelSdk.Dialog is ProfileChooser { Error: Refusal.NameBad }, "the refusal");
        // The test presses nothing after the refusal, so the field must have the cursor without
        // help.
        Assert.True(UIInput.IsTyping);
    }

    [Fact]
    public void The_title_does_not_flash_up_between_the_login_and_the_next_page()
    {
        using var game = new GameRun();
        game.RunUntil(static () => Window<NoticeWnd>.Exist, "the notice");
        ChannelSdk.LogIn();
        game.RunUntil(static () => ChannelSdk.Dialog is ProfileChooser { IsWaiting: false }, "the profiles");
        ((ProfileChooser)ChannelSdk.Dialog!).Create("Ann", isAdvanced: true);
        // RunUntil checks its condition before each frame, so it stops at the first one without
        // the dialog. The assertion then sees the very moment in which the title could appear.
        game.RunUntil(static () => ChannelOverlay.Instance.Object.GetAll<ChannelProfileChooser>().Count == 0, "the end of the dialog");
        Assert.True(Window<LoadingSingleWnd>.Exist);
    }

    /// <summary>The offers come with the server's first answer, which arrives after the hub has opened.</summary>
    [Fact]
    public void The_banner_shows_all_offers_though_the_server_is_far_away()
    {
        using var game = new GameRun();
        game.LogIn("Ann", isNew: true);
        GameRun.ChangeBoth(static player =>
        {
            player.UserAttributes.Level = 30;
            player.PveRecords.MarkWon(StageIds.Map);
        });
        // The same GameRun goes on, so its server still has the changed player and the second
        // login needs no folder.
        LoadingHelper.LoadLevel(ELevelID.LOGIN);
        game.RunUntil(static () => BaseLevel.Instance is LoginLevel, "the title page");
        ((MemoryTransport)Transport.Current).Delay = 0.1f;
        game.LogIn("Ann", isNew: false);
        game.RunUntil(static () => Window<MainWnd>.Exist, "the hub");
        game.Run(1);
        var hub = Window<MainWnd>.Instance!;
        var shown = new HashSet<string?>();
        // Six presses must show six different keys. With only five offers the sixth press would
        // repeat one, and the set would stay at 5.
        for (var i = 0; i < 6; i++)
        {
            hub.ButtonArrowRight.Press();
            shown.Add(hub.BannderText.Key);
        }
        Assert.Equal(6, shown.Count);
    }

    [Fact]
    public void The_first_battle_and_the_hand_lead_a_new_player_into_the_second_stage()
    {
        using var game = new GameRun();
        game.Begin("Ann");
        foreach (var _ in Window<OpenSceneWnd>.Instance!.Texts)
        {
            // The first press completes the text, the second one turns the page.
            game.Click("ButtonContinue");
            game.Click("ButtonContinue");
        }
        game.RunUntil(() => Window<GuideWnd>.Exist, "the first hint");
        // The battle must still be paused after five seconds: the hint waits for the player and
        // does not run out.
        game.Run(5);
        Assert.True(GameLevel.Instance!.IsPaused);
        game.PressEscape();
        game.RunUntil(() => !GameLevel.Instance.IsPaused, "the battle");
        Assert.True(PromptFlags.IsLocalGuideDone(HintIds.Walk));
        GameLevel.Instance.Win();
        game.AwaitResult(isWon: true);
        game.Click("ButtonContinue");

        FollowHand(game, "StageWnd", "StageInfoWnd");
        game.Run(5);
        // This last press starts a battle and opens no named window, so it cannot be part of
        // FollowHand.
        game.Press(Window<GuideWnd>.Instance!.GuideHand);
        game.RunUntil(() => LevelContext.StageId == StageIds.SecondStage && GameLevel.Instance is { State: ELevelState.Gameing }, "the second stage");
        Assert.True(GuideManager.Instance.IsGuideDone(GuideIds.NextStage));
    }

    [Fact]
    public void The_hand_leads_into_the_bag_and_to_a_stronger_weapon()
    {
        using var game = new GameRun();
        game.LogIn("Ann", isNew: true);
        game.RunUntil(() => Window<MainWnd>.Exist, "the hub");
        GuideManager.Instance.CompleteGuide(GuideIds.NextStage);
        game.RunUntil(() => GuideManager.Instance.IsGuideDone(GuideIds.NextStage), "the server's word on the guide");
        MenuWnd.Enter(MenuWnd.Town);
        FollowHand(game, "PackageWnd", "EquipUpgradeWnd");
        game.Run(5);
        game.Press(Window<GuideWnd>.Instance!.GuideHand);
        // The wait below reads the level from this same object, so the client has to change the
        // item in place and not put a new one into the bag.
        var weapon = Player.DevelopmentData.PackageData.GetEquippedInSlot(EItemEquipSub.MainWeapon)!;
        game.RunUntil(() => weapon.EquipExt.Level == 2, "a stronger weapon");
        Assert.Equal(weapon, Window<PackageWnd>.Instance!.ItemMainWeapon.Item);
        GameRun.AssertAgreement();
    }

    [Fact]
    public void The_guide_leads_a_player_with_unused_keys_into_the_shop()
    {
        using var game = new GameRun();
        game.LogIn("Ann", isNew: true);
        game.RunUntil(() => Window<MainWnd>.Exist, "the hub");
        GuideManager.Instance.CompleteGuide(GuideIds.NextStage);
        game.RunUntil(() => GuideManager.Instance.IsGuideDone(GuideIds.NextStage), "the server's word on the guide");
        GameRun.ChangeBoth(player =>
        {
            // Four won stages and the finished earlier guides make the one about the chests the
            // next in turn. Both sides get the change, so the server agrees with it.
            player.PveRecords.MarkWon(StageIds.Map.Take(4));
            foreach (var guide in new[] { GuideIds.NextStage, GuideIds.Equipment, GuideIds.TownHall })
                player.GuideProgress.Flags = RandomUtil.SetBit(player.GuideProgress.Flags, guide);
        });
        MenuWnd.Enter(MenuWnd.Town);
        FollowHand(game, nameof(ShopWnd));
        game.RunUntil(() => GuideManager.Instance.CurrentGuide is { GuideId: GuideIds.Shop }, "what the shop is for");
        Assert.True(GuideManager.Instance.IsGuideDone(GuideIds.Chests));
    }

    /// <summary>
    /// Follows the hand through the windows in the given order. Each name must be the window that
    /// the next press on the hand opens, otherwise the wait for it fails. After the last one the
    /// hand may already point further, and the caller goes on from there.
    /// </summary>
    private static void FollowHand(GameRun game, params string[] windows)
    {
        foreach (var window in windows)
        {
            game.RunUntil(() => Window<GuideWnd>.Exist, $"the guide to {window}", 30);
            game.Run(5);
            game.Press(Window<GuideWnd>.Instance!.GuideMask);
            game.Press(Window<GuideWnd>.Instance!.GuideHand);
            game.RunUntil(() => NamedWindow.IsOpen(window), window);
        }
    }
}
