namespace Core;

/// <summary>Actions that somebody leaves for a later moment. They run once.</summary>
public static class OneShot
{
    /// <summary>Runs it and tells whether there was one. It is taken out first, so it may leave another one in its place.</summary>
    public static bool Run(ref Action? action)
    {
        var due = action;
        action = null;
        due?.Invoke();
        return due is not null;
    }
}
