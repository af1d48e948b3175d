namespace Client;

/// <summary>What one of a unit's animation layers plays. The unit counts the time itself; the animator only shows it.</summary>
public record struct ActionStateInfo
{
    /// <summary>The action; two heroes have a state of the same name, but not the same action.</summary>
    public int FullPathHash { get; init; }

    /// <summary>The name of the animation state.</summary>
    public int ShortNameHash { get; init; }

    /// <summary>Seconds.</summary>
    public float Length { get; init; }

    public bool Loop { get; init; }

    /// <summary>Seconds since it began, faster or slower with the unit.</summary>
    public float CurLenght { get; set; }

    /// <summary>In lengths: 1 is the end; a loop counts on.</summary>
    public readonly float NormalizedTime => CurLenght / Length;
}
