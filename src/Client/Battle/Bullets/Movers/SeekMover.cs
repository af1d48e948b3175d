namespace Client;

/// <summary>Chases an enemy along the ground in curves that are by turns wide and narrow. When the enemy is dead, the bullet returns to its caster.</summary>
public sealed class SeekMover : BulletMover
{
    /// <summary>Seconds in which the bullet's turn rate falls to 0, and in which it rises again.</summary>
    private const float HalfPeriod = 0.5f;

    private EntityLink target;

    public override void Recycle() => ZObjectPool<SeekMover>.Shared.Recycle(this);

    public override void OnRecycle()
    {
        target = default;
        base.OnRecycle();
    }

    public override void Init(Bullet bullet)
    {
        base.Init(bullet);
        if (bullet.GetParent() is { } caster)
            target = EntityManager.Instance.FindTarget(caster, EAITraget.EATT_ENEMY, EntityManager.AnyRange, onlyInView: caster.InView);
    }

    public override void Tick(float step)
    {
        if (target.Entity is not { IsDead: false }) target = Caster;
        var phase = Bullet.Elapsed / HalfPeriod % 2;
        var turnRate = Definition.TurnRate * (1 - Ease.OutQuart.At(phase < 1 ? phase : 2 - phase));
        Steer((target.Entity!.Transform.Position - Transform.Position) with { Y = 0 }, turnRate * step, step);
    }
}
