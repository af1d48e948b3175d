using System.Xml.Linq;

namespace Engine;

/// <summary>What speeds a state up besides the animator's own speed.</summary>
public enum SpeedRatio
{
    None,
    Move,
    Attack,
}

/// <summary>How the states of all models are played: which go round and round, and which follow a ratio.</summary>
public static class AnimationStates
{
    private static readonly Dictionary<int, (bool Loop, SpeedRatio Ratio)> States = [];

    /// <summary>Reads rows such as <c>&lt;State name="Run" loop="true" ratio="move"/&gt;</c>.</summary>
    public static void Read(string xml)
    {
        States.Clear();
        foreach (var state in XDocument.Parse(xml).Root!.Elements("State"))
        {
            var ratio = Enum.Parse<SpeedRatio>((string?)state.Attribute("ratio") ?? "none", ignoreCase: true);
            States[NameHash.Of((string?)state.Attribute("name"))] = ((bool?)state.Attribute("loop") ?? false, ratio);
        }
    }

    internal static (bool Loop, SpeedRatio Ratio) Find(int state) => States.GetValueOrDefault(state);
}
