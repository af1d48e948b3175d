namespace Data;

/// <summary>Bullets that show an effect around a hero. All other bullets get their ids from the units that fire them.</summary>
public static class BulletIds
{
    public const int LevelUp = 816001, Revive = 820001;
}
