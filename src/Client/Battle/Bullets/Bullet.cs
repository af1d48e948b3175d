namespace Client;

/// <summary>Whatever an attack sends out: a shot, a blow, a beam, a cloud.</summary>
public abstract class Bullet : BattleEntity
{
    /// <summary>A bullet of that shape from its pool.</summary>
    public static Bullet? Rent(EUnitType type) => null;

    /// <summary>Something called to the bullet by its caster's rules.</summary>
    public void RaiseCustomEvent(int eventId, BattleEntity host) { }

    public void Init(BulletConfig? definition, Vector3 position, Quaternion rotation, Vector3 target) { }
}
