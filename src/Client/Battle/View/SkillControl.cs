namespace Client;

/// <summary>The arrow that shows where a dash will go.</summary>
public sealed class SkillControl : Component
{
    public Transform Root = null!;

    /// <summary>Where it points, whatever it stands on.</summary>
    public Quaternion AngRadians
    {
        set => Root.Rotation = value;
    }
}
