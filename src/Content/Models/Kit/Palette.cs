namespace Content;

/// <summary>Colours that mean something: the five elements, and the two that warn of pain and are used for nothing else.</summary>
public static class Palette
{
    public const string Fire = "#FF6A2A", Ice = "#59C8FF", Lightning = "#FFCB2E", Poison = "#8DCB2E", Wind = "#45D6A8", Danger = "#FF1F4B",
        Spite = "#FF3D7F";
}
