using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>A player with a few things of his own who goes from the map into battles and home again.</summary>
internal sealed class BattleRun : GameRun
{
    /// <summary>The second one of the map: it costs something, and the first one is won.</summary>
    public const int Won = StageIds.FirstStage, Stage = StageIds.SecondStage;

    public const int Feathers = 2;

    public BattleRun()
    {
        LogIn("Ann", isNew: true);
        BattleWindows.Init();
        MainScript.Instance!.OpenGuide = false;
        GiveBoth(player =>
        {
            player.PveRecords.MarkWon(Won);
            ResourceRules.ConsumeItem(player, ItemIds.PhoenixFeather, player.DevelopmentData.PackageData.GetItemCount(ItemIds.PhoenixFeather));
            ResourceRules.AddItem(player, ItemIds.PhoenixFeather, Feathers);
        });
    }

    public static MemoryTransport Net => (MemoryTransport)Transport.Current;

    public static PlayerData Player => PlayerManager.Instance.PlayerData;

    public static PlayerUnit Hero => LocalPlayerManager.Instance.LocalPlayer!;

    public static int FeathersLeft => Player.DevelopmentData.PackageData.GetItemCount(ItemIds.PhoenixFeather);

    /// <summary>What the open result says that the player has won.</summary>
    public static int ShownGold => CountShown(ItemIds.Gold);

    public static int ShownGems => CountShown(ItemIds.Gem);

    /// <summary>As a player goes: the map, the next stage, the challenge.</summary>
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

    /// <summary>By way of the modes.</summary>
    public void OpenDoor(ModeDoor door, Func<bool> isOpen)
    {
        RunUntil(() => IsHome && Window<MainWnd>.Exist, "the hub");
        Run(0.5f);
        Press(Window<MenuWnd>.Instance!.MenuItems[MenuWnd.Modes]);
        RunUntil(() => Window<ChallengeWnd>.Exist, "the modes");
        Run(0.5f);
        Window<ChallengeWnd>.Instance!.Enter(door);
        RunUntil(isOpen, "what lies behind the door", 40);
        Run(0.5f);
    }

    /// <summary>Each new level brings a choice.</summary>
    public void EarnCards(int choices)
    {
        for (var i = 0; i < choices; i++) Hero.SetLevel(Hero.Level + 1);
        RunUntil(() => Window<MagicSelectWnd>.Instance!.IsShow, "the cards");
    }

    /// <summary>The hero falls, and the game knows it two seconds later.</summary>
    public void Fall()
    {
        CombatRules.KillUnit(Hero.ServerIdent);
        Run(2.2f);
    }

    /// <summary>Reads the result and goes on.</summary>
    public void Finish(ELevelResult result)
    {
        AwaitResult(result == ELevelResult.Win);
        Click("ButtonContinue");
        ExpectHome();
    }

    private static int CountShown(int money) => Window<PveWinResultWnd>.Instance!.RewardItem!.Transform.Parent!.Children
        .Select(cell => cell.Get<RewardItem>()!.Reward).Where(reward => reward?.MainType == 1 && reward.SubType == money).Sum(reward => reward!.Number);

    /// <summary>In the hub, free to go on, with what the server holds.</summary>
    public void ExpectHome()
    {
        RunUntil(() => IsHome && Window<MainWnd>.Exist, "the hub", 40);
        Run(0.5f);
        Assert.NotEqual(true, Window<RequestWnd>.Instance?.Animation.Object.Active);
        AssertAgreement();
    }
}
