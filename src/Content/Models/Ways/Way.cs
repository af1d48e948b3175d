namespace Content;

/// <summary>One movement. t is in seconds for what goes on and on, and runs from 0 to 1 for what happens once.</summary>
public delegate Pose Act(Pose pose, float t);

/// <summary>A way of moving and fighting: all that somebody does, by the name of its state.</summary>
public class Way
{
    private readonly Dictionary<string, Act> acts = [];

    public bool Knows(string movement) => acts.ContainsKey(movement);

    /// <summary>Who does not know a state rests instead.</summary>
    public Act this[string state]
    {
        get => acts.GetValueOrDefault(state) ?? acts["Idle"];
        set => acts[state] = value;
    }
}
