using Client;
using Content;
using Core;
using Data;
using Engine;

namespace Tests;

/// <summary>One battle against monsters in any mode, on its real map. The hero is steered like a beginner's and is not revived.</summary>
internal sealed class ModeRun
{
    private const float MaxBattleTime = 300;

    private ModeRun(int stage)
    {
        var level = (GamePveLevel)StageRun.Open(stage);
        var steering = new Beginner();
        while (level.State != ELevelState.End && Seconds < MaxBattleTime)
        {
            Host.Step(BattleFixture.Step);
            Seconds = level.GetElapsedTime();
            steering.Play(Seconds);
            if (LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true } hero) continue;
            MinHealth = MathF.Min(MinHealth, MathF.Max(0, hero.GetAttribute(EPA.CurrentHealth) / (float)hero.GetAttribute(EPA.Health)));
            Level = hero.Level;
        }
        IsWon = LevelContext.Result == ELevelResult.Win;
        Damage = level.TotalDamage;
    }

    public bool IsWon { get; }

    public float MinHealth { get; } = 1;

    public float Seconds { get; }

    public int Level { get; }

    /// <summary>Damage that the player's hero has dealt, in modes where it is the score; 0 in all others.</summary>
    public long Damage { get; }

    public int Power { get; private init; }

    public float[] Figures => [IsWon ? 100 : 0, 100 * MinHealth, Seconds, Level, Damage / 1000f, Power];

    /// <param name="stage">Stage of any mode in which heroes fight monsters.</param>
    /// <param name="seed">Seed of all random numbers.</param>
    /// <param name="level">Level of the player's heroes.</param>
    public static ModeRun Play(int stage, int seed, int level)
    {
        var player = StageRun.Prepare(seed, () => TypicalPlayer.MakeWithLevel(level));
        ActivityDataManager.Instance.ChallengeMagic = new ChallengeMagicData { Pool1Seed = seed, Pool2Seed = 2 * seed, MagicIds = ChooseCards() };
        return new ModeRun(stage) { Power = HeroPower.Of(player) };
    }

    /// <summary>Searches for the combat power with which the battle is won as often as lost.</summary>
    public static float FindRequiredPower(int stage, int seed)
    {
        var weak = 1;
        var strong = TypicalPlayer.MaxLevels;
        var power = 0;
        while (strong - weak > 1)
        {
            var level = (weak + strong) / 2;
            var run = Play(stage, 100 * seed + level, level);
            power = run.Power;
            if (run.IsWon) strong = level;
            else weak = level;
        }
        return power;
    }

    /// <summary>Picks random cards of the kind that players take into the tower.</summary>
    private static List<int> ChooseCards()
    {
        var cards = Cards.All.Where(card => card.Kind == 1).ToArray();
        return [.. Enumerable.Range(0, TowerRules.CardsPerChoice).Select(_ => RandomUtil.PickAny(cards).Id)];
    }
}
