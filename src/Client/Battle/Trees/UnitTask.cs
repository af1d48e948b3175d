namespace Client;

/// <summary>A unit as a variable of a behaviour tree.</summary>
public sealed class SharedEntity : SharedVariable<BattleEntity?>
{
    public static implicit operator SharedEntity(BattleEntity unit) => new() { Value = unit };
}

/// <summary>Base class of the tasks of a behaviour tree in which a unit does something.</summary>
public abstract class UnitAction : TreeAction
{
    public SharedEntity OwnerEntity = null!;

    /// <summary>The unit that the tree controls.</summary>
    protected BattleEntity Owner => OwnerEntity.Value!;
}

/// <summary>Base class of the conditions of a behaviour tree that test something about its unit.</summary>
public abstract class UnitCheck : TreeConditional
{
    public SharedEntity OwnerEntity = null!;

    protected BattleEntity Owner => OwnerEntity.Value!;
}

/// <summary>A timer that runs in the time of the level. A timer that was started before the level began is over at once.</summary>
/// <param name="Start">Time of the start, in milliseconds since the level started.</param>
/// <param name="Length">Duration in milliseconds.</param>
public readonly record struct TreeTimer(int Start, int Length)
{
    public bool IsOver => RandomUtil.IsIntervalElapsed(NetworkFacade.NowMs, Start, Length);

    public static TreeTimer Of(float seconds) => new(NetworkFacade.NowMs, Num.Round(seconds * 1000));
}
