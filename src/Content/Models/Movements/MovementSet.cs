namespace Content;

/// <summary>A movement: poses the bones for time t, which is in seconds if the movement repeats, and runs from 0 to 1 if it happens once.</summary>
public delegate Pose Movement(Pose pose, float t);

/// <summary>All movements of a figure, by name, such as "Idle", "Run" or "Attack1".</summary>
public class MovementSet
{
    private readonly Dictionary<string, Movement> movements = [];

    public bool Has(string name) => movements.ContainsKey(name);

    /// <summary>The movement with this name, or "Idle" if the figure lacks it.</summary>
    public Movement this[string name]
    {
        get => movements.GetValueOrDefault(name) ?? movements["Idle"];
        set => movements[name] = value;
    }
}
