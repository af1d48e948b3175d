namespace Data;

/// <summary>What ends an effect.</summary>
public enum EEffectStopMode
{
    TIME = 1,
    ACTION = 2,
    DELAY = 3,
}
