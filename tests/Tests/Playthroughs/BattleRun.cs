using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The whole game with a player who has won the first stage, and the steps that lead him from the map into a battle and home again.</summary>
internal sealed class BattleRun : GameRun
{
    /// <summary>The stage that the player has won, and the one that he plays: unlike the first, it has a price.</summary>
    public const int WonStage = StageIds.FirstStage, Stage = StageIds.SecondStage;

    public const int Feathers = 2;

    public BattleRun()
    {
        LogIn("Ann", isNew: true);
        BattleWindows.Init();
        MainScript.Instance!.OpenGuide = false;
        ChangeBoth(player =>
        {
            player.PveRecords.MarkWon(WonStage);
            ResourceRules.ConsumeItem(player, ItemIds.PhoenixFeather, player.DevelopmentData.PackageData.GetItemCount(ItemIds.PhoenixFeather));
            ResourceRules.AddItem(player, ItemIds.PhoenixFeather, Feathers);
        });
    }

    public static MemoryTransport Net => (MemoryTransport)Transport.Current;

    public static PlayerData Player => PlayerManager.Instance.PlayerData;

    public static PlayerUnit Hero => LocalPlayerManager.Instance.LocalPlayer!;

    public static int FeathersLeft => Player.DevelopmentData.PackageData.GetItemCount(ItemIds.PhoenixFeather);

    /// <summary>Gold and gems that the open result window shows.</summary>
    public static int ShownGold => CountShown(ItemIds.Gold);

    public static int ShownGems => CountShown(ItemIds.Gem);

    /// <summary>Starts a battle as a player does: from the map, through the window of the stage.</summary>
    public void Enter()
    {
        OpenStage();
        Click("ButtonChallenge");
        AwaitBattle();
    }

    public void AwaitBattle()
    {
        RunUntil(() => GameLevel.Instance is { State: ELevelState.Gameing } && Window<MagicSelectWnd>.Exist, "the battle");
        Run(0.5f);
        if (Window<FightNewMagicWnd>.Exist) Click("ButtonClose");
        Assert.False(GameLevel.Instance!.IsPaused);
    }

    public void OpenStage(int stage = Stage)
    {
        RunUntil(() => IsHome && Window<MainWnd>.Exist, "the hub");
        Window<StageWnd>.OpenAsync();
        RunUntil(() => Window<StageWnd>.Exist, "the map");
        Run(0.5f);
        Press(Window<StageWnd>.Instance!.Grid.StageItems.First(item => item.LevelStageConfig?.Id == stage));
        RunUntil(() => Window<StageInfoWnd>.Exist, "the stage");
    }

    /// <summary>Opens a mode from the window of all modes, and waits until its own window is ready.</summary>
    public void OpenMode(ModeDoor door, Func<bool> isOpen)
    {
        RunUntil(() => IsHome && Window<MainWnd>.Exist, "the hub");
        Run(0.5f);
        Press(Window<MenuWnd>.Instance!.MenuItems[MenuWnd.Modes]);
        RunUntil(() => Window<ChallengeWnd>.Exist, "the modes");
        Run(0.5f);
        Window<ChallengeWnd>.Instance!.Enter(door);
        RunUntil(isOpen, "the window of the mode", 40);
        Run(0.5f);
    }

    /// <summary>Raises the hero's level. Each new level brings a choice of cards.</summary>
    public void EarnCards(int choices)
    {
        for (var i = 0; i < choices; i++) Hero.SetLevel(Hero.Level + 1);
        RunUntil(() => Window<MagicSelectWnd>.Instance!.IsShow, "the cards");
    }

    /// <summary>Kills the hero and waits until the battle reacts, two seconds later.</summary>
    public void KillHero()
    {
        CombatRules.KillUnit(Hero.ServerIdent);
        Run(2.2f);
    }

    /// <summary>Waits for the result and returns to the hub.</summary>
    public void Finish(ELevelResult result)
    {
        AwaitResult(result == ELevelResult.Win);
        Click("ButtonContinue");
        ExpectHome();
    }

    private static int CountShown(int money) => Window<PveWinResultWnd>.Instance!.RewardItem!.Transform.Parent!.Children
        .Select(cell => cell.Get<RewardItem>()!.Reward).Where(reward => reward?.MainType == 1 && reward.SubType == money).Sum(reward => reward!.Number);

    /// <summary>Asserts that the player is back in the hub, that nothing blocks his input, and that client and server agree.</summary>
    public void ExpectHome()
    {
        RunUntil(() => IsHome && Window<MainWnd>.Exist, "the hub", 40);
        Run(0.5f);
        Assert.NotEqual(true, Window<RequestWnd>.Instance?.Animation.Object.Active);
        AssertAgreement();
    }
}
