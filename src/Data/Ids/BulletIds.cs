namespace Data;

/// <summary>What appears round a hero without having been shot. All other bullets have the numbers of those who send them.</summary>
public static class BulletIds
{
    public const int LevelUp = 816001, Revive = 820001;
}
