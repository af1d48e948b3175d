namespace Client;

/// <summary>The arrow that shows where a dash will go.</summary>
public sealed class SkillControl : Component
{
    public Transform Root = null!;

    /// <summary>Direction of the arrow, as a rotation in the world.</summary>
    public Quaternion AngRadians
    {
        set => Root.Rotation = value;
    }
}
