namespace Data;

/// <summary>What ends a visual effect.</summary>
public enum EEffectStopMode
{
    /// <summary>Its duration. For effects on a bullet this time begins when the bullet ends.</summary>
    TIME = 1,

    /// <summary>The end of the action, buff or bullet that began it.</summary>
    ACTION = 2,

    /// <summary>Its duration, counted from its start. Only effects of bullets have this.</summary>
    DELAY = 3,
}
