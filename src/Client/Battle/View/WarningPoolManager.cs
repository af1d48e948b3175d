namespace Client;

/// <summary>Marks on the ground where a blow will fall. They grow as long as the unit winds up for it.</summary>
public sealed class WarningPoolManager : Singleton<WarningPoolManager>
{
    public void SpawnLine(
        int ident, float distance, float width, Vector3 positionOffset, Vector3 rotationOffset, float duration, EWarningFollowType follow) { }

    public void SpawnSphere(int ident, float radius, Vector3 offset, float duration, EEffectFollowType follow) { }

    /// <summary>Angles in degrees from the right over the front.</summary>
    public void SpawnPie(int ident, float radius, float startAngle, float endAngle, Vector3 offset, float duration, EEffectFollowType follow) { }

    /// <summary>Ends all marks of a unit.</summary>
    public void ClearByIdent(int ident) { }
}
