/*
 * Runs automatic fights with the game's own definitions and checks that they use the listed enum
 * values and kinds of rules and tree tasks. Delegates on BattleLogic and BehaviorTree collect what
 * is used in one static set, so they have to be in place before the first fight. Whatever the set
 * lacks afterwards makes the test fail and is named in the message.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>Fights with the definitions of the game.</summary>
public sealed class ArenaTests
{
    private static readonly HashSet<object> Used = [];

    [Fact]
    public void Every_feature_of_the_battle_is_at_work_in_some_fight()
    {
        // Enum values are recorded themselves, other pieces only by type. Boxed enums are equal
        // only if both type and value match, so several enums can share the set.
        BattleLogic.Used = piece => Used.Add(piece switch
        {
            Enum value => value,
            _ => piece.GetType(),
        });
        // The += keeps the first handler, so a bullet is recorded by its type and also by two of
        // its settings.
        BattleLogic.Used += piece =>
        {
            if (piece is not BulletConfig bullet) return;
            Used.Add(bullet.HitFrame);
            Used.Add(bullet.AttackDefType);
        };
        BehaviorTree.Used = task => Used.Add(task.GetType());
        foreach (var hero in Content.Heroes.All) Fight(7000, [hero], [2000, 2010, 2020, 2030, 2040, 3000, 3010, 2000, 2000]);
        Fight(7000, [1000, 1010], [4000]);
        Fight(9000, [1130, 1010], [4010]);

        var missing = new List<object>();
        missing.AddRange(All<EHitDefnitionFrame>().Concat(All<EAttackDefType>()).Concat(All<EEvent>()).Concat(All<ELogicEventType>())
            .Concat(All<ELogicBuffEventType>()).Except(Used));
        missing.AddRange(KindsOf<BulletActionParams>().Concat(KindsOf<BulletLogicCondition>()).Concat(KindsOf<BulletTriggerCondition>())
            .Concat(KindsOf<BuffCondition>()).Concat(KindsOf<BuffActionParams>()).Concat(KindsOf<TreeTask>()).Except(Used));
        Assert.True(missing.Count == 0, string.Join("\n", missing));
    }

    private static IEnumerable<object> All<T>() where T : struct, Enum => Enum.GetValues<T>().Cast<object>();

    /// <summary>
    /// Distinct prevents double entries if both assemblies are the same one.
    /// </summary>
    private static IEnumerable<object> KindsOf<T>() =>
        typeof(T).Assembly.GetTypes().Concat(typeof(ArenaLevel).Assembly.GetTypes()).Distinct().Where(type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract);

    private static void Fight(int stage, int[] friends, int[] enemies)
    {
        using var arena = new ArenaFixture();
        var player = Server.StartingPlayer.Make(1, "", false, new Rand(1)).Player;
        var level = ArenaLevel.Open(stage, 1, friends.Select(id => new Contender(id)), enemies.Select(id => new Contender(id)));
        var report = level.Run(60);
        Console.WriteLine($"{level.GetElapsedTime()}\n{report}");
    }
}
