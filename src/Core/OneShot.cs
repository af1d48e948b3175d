namespace Core;

/// <summary>Runs an action that was stored for later, but only once.</summary>
public static class OneShot
{
    /// <summary>Runs the action and returns whether there was one. The variable is cleared first, so that the action can store the next.</summary>
    public static bool Run(ref Action? action)
    {
        var due = action;
        action = null;
        due?.Invoke();
        return due is not null;
    }
}
