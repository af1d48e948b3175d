using Client;
using Content;
using Core;
using Data;
using Engine;
using Server;

namespace Tests;

/// <summary>One battle against the tower or a boss in its real place, played by a beginner who stays down when he falls.</summary>
internal sealed class ModeRun
{
    private const float LongestBattle = 300;
    private const int LevelsPerStar = 12;

    private ModeRun(int stage)
    {
        var (level, steering) = ((GamePveLevel)StageRun.Open(stage), new Beginner());
        while (level.State != ELevelState.End && Seconds < LongestBattle)
        {
            Host.Step(BattleFixture.Step);
            Seconds = level.GetElapsedTime();
            steering.Play(Seconds);
            if (LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true } hero) continue;
            LeastHealth = MathF.Min(LeastHealth, MathF.Max(0, hero.GetAttribute(EPA.CurrentHealth) / (float)hero.GetAttribute(EPA.Health)));
            Level = hero.Level;
        }
        (IsWon, Damage) = (LevelContext.Result == ELevelResult.Win, level.TotalDamage);
    }

    public bool IsWon { get; }

    public float LeastHealth { get; } = 1;

    public float Seconds { get; }

    public int Level { get; }

    /// <summary>Of the hero himself.</summary>
    public long Damage { get; }

    public int Power { get; private init; }

    public float[] Figures => [IsWon ? 100 : 0, 100 * LeastHealth, Seconds, Level, Damage / 1000f, Power];

    /// <param name="stage">Of the tower, or with a boss.</param>
    /// <param name="seed">Of all chance.</param>
    /// <param name="growth">Level of the heroes and of what they wear.</param>
    public static ModeRun Play(int stage, int seed, int growth)
    {
        var player = StageRun.Prepare(seed, () => MakePlayer(growth));
        ActivityDataManager.Instance.ChallengeMagic = new ChallengeMagicData { Pool1Seed = seed, Pool2Seed = 2 * seed, MagicIds = ChooseCards() };
        return new ModeRun(stage) { Power = HeroPower.Of(player) };
    }

    /// <summary>Somebody who has got far enough for such a battle.</summary>
    private static PlayerData MakePlayer(int growth)
    {
        var player = StartingPlayer.Make(1, "", isAdvanced: true, new Rand(1)).Player;
        var bag = player.DevelopmentData.PackageData;
        foreach (var grown in bag.GetHeroes().Concat(bag.GetEquippedEquipment())) (grown.EquipExt.Level, grown.EquipExt.Star) = (growth, growth / LevelsPerStar);
        return player;
    }

    /// <summary>Those that help on every floor of the tower, taken without much thought.</summary>
    private static List<int> ChooseCards()
    {
        var cards = Cards.All.Where(card => card.Kind == 1).ToArray();
        return [.. Enumerable.Range(0, TowerRules.Picks).Select(_ => cards[RandomUtil.Range(0, cards.Length)].Id)];
    }
}
