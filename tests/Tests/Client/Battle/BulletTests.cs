using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class BulletTests : IDisposable
{
    private const int Shot = 100001, Other = 100002;

    private readonly BattleFixture battle = new();
    private readonly BattleEntity caster;

    public BulletTests()
    {
        battle.Define(BattleFixture.Monster, EUnitType.MONSTER);
        caster = battle.Spawn(BattleFixture.Monster, camp: EUnitCamp.FRIEND);
    }

    public void Dispose() => battle.Dispose();

    public static TheoryData<HitShapeParams, EHitDefnitionFrame, float, float, bool> Shapes => new()
    {
        // Bodies are a unit wide; the bullet looks toward +z.
        { new SphereShapeParams { Radius = 1 }, EHitDefnitionFrame.Sphere, 1.4f, 0, true },
        { new SphereShapeParams { Radius = 1 }, EHitDefnitionFrame.Sphere, 1.6f, 0, false },
        { new CubeShapeParams { Width = 1, Length = 4 }, EHitDefnitionFrame.Cube, 0, 2.4f, true },
        { new CubeShapeParams { Width = 1, Length = 4 }, EHitDefnitionFrame.Cube, 1.1f, 0, false },
        { new CubeShapeParams { Width = 1 }, EHitDefnitionFrame.Cube, 0, 0, false },
        { new LaserShapeParams { Width = 1, Length = 8 }, EHitDefnitionFrame.Laser, 0, 8.4f, true },
        { new LaserShapeParams { Width = 1, Length = 8 }, EHitDefnitionFrame.Laser, 0, -0.6f, false },
        { new FanShapeParams { Radius = 4, StartAngle = 0, EndAngle = 90 }, EHitDefnitionFrame.Fan, 3, 3, true },
        { new FanShapeParams { Radius = 4, StartAngle = 0, EndAngle = 90 }, EHitDefnitionFrame.Fan, -3, 3, false },
        { new FanShapeParams { Radius = 4, StartAngle = 0, EndAngle = 90 }, EHitDefnitionFrame.Fan, -0.9f, 3, true },
        { new CylinderShapeParams { Radius = 2 }, EHitDefnitionFrame.Cylinder, 2.9f, 2.9f, true },
        { new CylinderShapeParams { Radius = 2 }, EHitDefnitionFrame.Cylinder, 3.1f, 0, false },
        { new RingShapeParams { InnerRadius = 3, OuterRadius = 5, RingHeight = 1 }, EHitDefnitionFrame.Ring, 1.9f, 0, false },
        { new RingShapeParams { InnerRadius = 3, OuterRadius = 5, RingHeight = 1 }, EHitDefnitionFrame.Ring, 2.1f, 0, true },
        { new RingShapeParams { InnerRadius = 3, OuterRadius = 5, RingHeight = 1 }, EHitDefnitionFrame.Ring, 0, -6.1f, false },
    };

    [Theory, MemberData(nameof(Shapes))]
    public void A_shape_hits_the_bodies_that_it_reaches(HitShapeParams shape, EHitDefnitionFrame kind, float x, float z, bool isHit)
    {
        var target = battle.Spawn(BattleFixture.Monster, new Vector3(x, 0, z));
        Fire(new BulletConfig { HitFrame = kind, HitShape = shape, HitTimes = 1, LifeTime = 40 });
        battle.Run(0.08f);
        Assert.Equal(isHit, HitsOn(target) > 0);
    }

    private int HitsOn(BattleEntity target) => (1000 - target.GetAttribute(EPA.CurrentHealth)) / 100;

    private Bullet Fire(BulletConfig shot, Vector3 from = default, Vector3 at = default)
    {
        if (shot.Ident == 0) shot.Ident = Shot;
        BattleDataLoader.Instance.AddBulletConfig(shot);
        return (Bullet)SceneUnitPoolManager.Instance.SpawnBulletEnt(shot.Ident, caster.ServerIdent, shot, from, Quaternion.Identity, at)!.Entity!;
    }
}
