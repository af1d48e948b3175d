namespace Client;

/// <summary>What an animation layer of a unit plays. The time is counted by <see cref="ActionControl"/>; the animator only shows it.</summary>
public record struct ActionStateInfo
{
    /// <summary>Id of the action. It differs between heroes, even when their states have the same name.</summary>
    public int FullPathHash { get; init; }

    /// <summary>Hash of the animation state's name.</summary>
    public int ShortNameHash { get; init; }

    /// <summary>Length of the action in seconds.</summary>
    public float Length { get; init; }

    public bool Loop { get; init; }

    /// <summary>Seconds since the beginning, counted faster or slower with the speed of the unit.</summary>
    public float CurLenght { get; set; }

    /// <summary>Time divided by the length: 1 is the end. Loops count on.</summary>
    public readonly float NormalizedTime => CurLenght / Length;
}
