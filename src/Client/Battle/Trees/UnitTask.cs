namespace Client;

/// <summary>A unit as a variable of a behaviour tree.</summary>
public sealed class SharedEntity : SharedVariable<BattleEntity?>
{
    public static implicit operator SharedEntity(BattleEntity unit) => new() { Value = unit };
}

/// <summary>Something that a unit does when its tree decides so.</summary>
public abstract class UnitAction : TreeAction
{
    public SharedEntity OwnerEntity = null!;

    /// <summary>The unit for which the tree decides.</summary>
    protected BattleEntity Owner => OwnerEntity.Value!;
}

/// <summary>A question about the unit for which the tree decides.</summary>
public abstract class UnitCheck : TreeConditional
{
    public SharedEntity OwnerEntity = null!;

    protected BattleEntity Owner => OwnerEntity.Value!;
}

/// <summary>A while in the time of the level. One that began before the level did is over at once.</summary>
/// <param name="Start">Milliseconds.</param>
/// <param name="Length">Milliseconds.</param>
public readonly record struct LevelTimer(int Start, int Length)
{
    public bool IsOver => RandomUtil.IsIntervalElapsed(NetworkFacade.NowMs, Start, Length);

    public static LevelTimer Of(float seconds) => new(NetworkFacade.NowMs, Num.Round(seconds * 1000));
}
