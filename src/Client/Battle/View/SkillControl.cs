namespace Client;

/// <summary>The arrow that shows where a dash will go.</summary>
public sealed class SkillControl : Component
{
    public Transform Root = null!;

    /// <summary>Despite its name, the rotation of the arrow in the world.</summary>
    public Quaternion AngRadians
    {
        set => Root.Rotation = value;
    }
}
