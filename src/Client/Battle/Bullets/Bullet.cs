namespace Client;

/// <summary>Whatever an attack sends out: a shot, a blow, a beam, a cloud.</summary>
public abstract class Bullet : BattleEntity
{
    /// <summary>A bullet of that shape from its pool.</summary>
    public static Bullet? Rent(EUnitType type) => null;

    public void Init(BulletConfig? definition, Vector3 position, Quaternion rotation, Vector3 target) { }
}
