namespace Data;

/// <summary>When a steered hero begins his normal attack by himself.</summary>
public enum EAttackHabit
{
    /// <summary>Stands still for it.</summary>
    Standing,

    /// <summary>Shoots on the run.</summary>
    Running,

    /// <summary>Throws blow after blow from one place.</summary>
    Planted,

    /// <summary>The same on the run.</summary>
    Whirling,

    /// <summary>Only what is within arm's reach.</summary>
    Close,
}
