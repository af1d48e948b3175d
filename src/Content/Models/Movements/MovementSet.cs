namespace Content;

/// <summary>A movement: poses the bones for time t, which is in seconds if the movement repeats, and runs from 0 to 1 if it happens once.</summary>
public delegate Pose Movement(Pose pose, float t);

/// <summary>A way of moving and fighting: all movements of a figure, by name.</summary>
public class MovementSet
{
    private readonly Dictionary<string, Movement> acts = [];

    public bool Has(string movement) => acts.ContainsKey(movement);

    /// <summary>The movement with this name, or "Idle" if the figure has none.</summary>
    public Movement this[string state]
    {
        get => acts.GetValueOrDefault(state) ?? acts["Idle"];
        set => acts[state] = value;
    }
}
