using System.Text;
using System.Xml.Linq;

namespace Engine;

/// <summary>The ratio that changes the speed of a state, besides the animator's own speed.</summary>
public enum SpeedRatio
{
    None,
    Move,
    Attack,
}

/// <summary>How the animation states of all models are played: whether they loop, and which speed ratio they follow.</summary>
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

    /// <summary>Reads the states from the game's content, unless that has been done already.</summary>
    internal static void Load()
    {
        if (States.Count > 0 || ContentStore.Find(Address) is null) return;
        if (ContentStore.LoadNow<byte[]>(Address).Result is { } xml) Read(Encoding.UTF8.GetString(xml));
    }

    internal static (bool Loop, SpeedRatio Ratio) Find(int state) => States.GetValueOrDefault(state);
}
