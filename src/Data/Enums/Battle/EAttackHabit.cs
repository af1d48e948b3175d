namespace Data;

/// <summary>When a hero whom the player steers starts his normal attack on his own.</summary>
public enum EAttackHabit
{
    /// <summary>Only while he stands, turned towards the target.</summary>
    Standing,

    /// <summary>Also while he moves, turned towards the target.</summary>
    Running,

    /// <summary>Only while he stands, one blow after the other, without turning.</summary>
    Planted,

    /// <summary>Also while he moves, one blow after the other, without turning.</summary>
    Whirling,

    /// <summary>Also while he moves, but only at targets that are near.</summary>
    Close,
}
