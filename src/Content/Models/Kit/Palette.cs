namespace Content;

/// <summary>Colours with a meaning for the player: the five elements, and the shots of enemies.</summary>
public static class Palette
{
    public const string Fire = "#FF6A2A", Ice = "#59C8FF", Lightning = "#FFCB2E", Poison = "#8DCB2E", Wind = "#45D6A8", EnemyShot = "#FF3D7F";
}
