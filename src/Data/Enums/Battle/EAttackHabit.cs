namespace Data;

/// <summary>When a hero whom the player steers starts his normal attack on his own.</summary>
public enum EAttackHabit
{
    /// <summary>Only while the hero stands, turned towards the target.</summary>
    Standing,

    /// <summary>Also while the hero moves, turned towards the target.</summary>
    Running,

    /// <summary>Only while the hero stands, one blow after the other, without turning.</summary>
    Planted,

    /// <summary>Also while the hero moves, one blow after the other, without turning.</summary>
    Whirling,

    /// <summary>Also while the hero moves, but only at targets that are near.</summary>
    Close,
}
