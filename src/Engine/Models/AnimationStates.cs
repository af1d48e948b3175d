using System.Text;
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
    private const string Address = "model/states";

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

    /// <summary>Reads those of the game's content, once.</summary>
    internal static void Load()
    {
        if (States.Count > 0 || ContentStore.Find(Address) is null) return;
        if (ContentStore.LoadNow<byte[]>(Address).Result is { } xml) Read(Encoding.UTF8.GetString(xml));
    }

    internal static (bool Loop, SpeedRatio Ratio) Find(int state) => States.GetValueOrDefault(state);
}
