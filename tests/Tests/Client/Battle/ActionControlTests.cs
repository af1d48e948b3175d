using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class ActionControlTests : IDisposable
{
    private static readonly int Locomotion = AnimHashes.LocomotionState, Empty = AnimHashes.EmptyState, Attack = NameHash.Of("Attack1");

    private readonly BattleFixture battle = new();

    public void Dispose() => battle.Dispose();

    [Theory]
    [InlineData(false, new[] { 1, 2, 3, 3 })]
    [InlineData(true, new[] { 1, 2, 3, 4 })]
    public void What_belongs_to_a_moment_happens_whenever_the_action_passes_it(bool loops, int[] shots)
    {
        BattleDataLoader.Instance.AddBulletConfig(new BulletConfig { Ident = 1, LifeTime = 100_000 });
        BulletEmission At(float time) => new() { BulletIdent = 1, Time = time };
        battle.Define(BattleFixture.Monster, EUnitType.MONSTER, new ActionDefinition
        {
            StateName = "Attack1", Loop = loops, BulletEmissions = loops ? [At(0), At(0.55f)] : [At(0.2f), At(0.6f), At(1)],
        });
        var unit = battle.Spawn(BattleFixture.Monster);
        unit.ActionControl!.Play(Attack, 1);
        foreach (var count in shots)
        {
            unit.ActionControl.Tick(0.4f);
            Assert.Equal(count, SceneUnitPoolManager.Instance.Units.Count - 1);
        }
    }
}
