namespace Engine;

/// <summary>What the machine tells and can do.</summary>
public static class Device
{
    internal static void Update() { }

    internal static void DeliverAnswers() { }

    internal static void Reset() { }
}
