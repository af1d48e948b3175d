using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class StrikeTests
{
    /// <summary>How much of their size marks fill.</summary>
    private static readonly Dictionary<Mark, float> Edges = new() { [Mark.Disc] = 1, [Mark.Shock] = 0.95f, [Mark.Splash] = 0.74f };

    /// <summary>Rings and sweeps also catch whoever stands so close beside them.</summary>
    private const float Beside = 0.5f;

    /// <summary>Only where it hurts on the spot: shots are seen themselves, and a cut is one.</summary>
    [Fact]
    public void Whatever_a_foe_hurts_the_hero_with_is_seen_as_far_as_it_does()
    {
        using var arena = new ArenaFixture();
        var (wrong, kinds) = (new List<string>(), new HashSet<Type>());
        for (var ident = UnitIds.Sporeling * 100; ident < (UnitIds.FallenGiant + 1) * 100; ident++)
        {
            if (BattleDataLoader.Instance.GetBulletConfig(ident) is not { DamageRatio: > 0, Speed: 0, HitShape: { } shape } bullet) continue;
            var (reach, half) = shape switch
            {
                SphereShapeParams ball => (ball.Radius, 180),
                RingShapeParams ring => (ring.OuterRadius + Beside, 180),
                FanShapeParams fan => (fan.Radius + Beside, fan.EndAngle),
                _ => (0, 0),
            };
            if (reach == 0) continue;
            kinds.Add(shape.GetType());
            var shown = bullet.LogicItems.SelectMany(item => item.Actions).OfType<BulletPlayEffectParams>().First(effect => !effect.EffectName.StartsWith("fx/hit"));
            var marks = ContentStore.Instantiate(shown.EffectName, null)!.GetAll<ParticleEmitter>().Where(mark => mark.Floor && Edges.ContainsKey(mark.Mark)).ToArray();
            var seen = marks.Max(mark => (mark.Size.Max() * Edges[mark.Mark] + mark.From.Z) * mark.Transform.Scale.X);
            if (MathF.Abs(seen / reach - 1) > 0.1f) wrong.Add($"{ident} reaches {reach}, {shown.EffectName} {seen:0.0}");
            if (half < 180 && MathF.Abs(marks[0].Form[0] * 180 / 1024 - half) > 5) wrong.Add($"{ident} strikes {half} degrees to each side, {shown.EffectName} does not");
        }
        Assert.Empty(wrong);
        Assert.Equal(3, kinds.Count);
    }

    [Fact]
    public void What_is_thrown_bursts_on_the_ground_and_not_below()
    {
        using var arena = new ArenaFixture();
        var level = ArenaLevel.Open(StageIds.FirstStage, 1, [new Contender(HeroIds.Ember)], [.. Enumerable.Repeat(new Contender(UnitIds.Waxwell), 6)]);
        Bullet? burst = null;
        for (var passed = 0f; passed < 20 && burst is null; passed += Clock.FixedStep)
        {
            level.Run(Clock.FixedStep);
            burst = Scenes.Top.SelectMany(one => one.GetAll<SceneUnit>()).Select(unit => unit.Entity).OfType<SphereBullet>()
                .FirstOrDefault(bullet => bullet.Definition is { Speed: 0, DamageRatio: > 0 });
        }
        Assert.Equal(0, burst!.Transform.Position.Y, 0.01f);
    }
}
