namespace Content;

/// <summary>A movement: poses the bones for time t, which is in seconds if the movement repeats, and runs from 0 to 1 if it happens once.</summary>
public delegate Pose Act(Pose pose, float t);

/// <summary>A way of moving and fighting: all movements of a figure, by name.</summary>
public class Way
{
    private readonly Dictionary<string, Act> acts = [];

    public bool Knows(string movement) => acts.ContainsKey(movement);

    /// <summary>The movement with this name, or "Idle" if the figure has none.</summary>
    public Act this[string state]
    {
        get => acts.GetValueOrDefault(state) ?? acts["Idle"];
        set => acts[state] = value;
    }
}
