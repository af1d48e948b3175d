namespace Client;

/// <summary>Does nothing for a while.</summary>
public sealed class Wait : TreeAction
{
    /// <summary>Duration in seconds.</summary>
    public SharedVariable<float> WaitTime = 1;

    /// <summary>Whether to wait for a random time instead, between <see cref="RandomWaitMin"/> and <see cref="RandomWaitMax"/>.</summary>
    public SharedVariable<bool> RandomWait = false;

    public SharedVariable<float> RandomWaitMin = 1, RandomWaitMax = 2;

    private TreeTimer timer;

    protected override void Start() =>
        timer = TreeTimer.Of(RandomWait.Value ? RandomUtil.Range(RandomWaitMin.Value, RandomWaitMax.Value) : WaitTime.Value);

    protected override TreeResult Update() => timer.IsOver ? TreeResult.Success : TreeResult.Running;
}

public sealed class SetInt : TreeAction
{
    public SharedVariable<int> TargetValue = 0, Value = 0;

    protected override TreeResult Update()
    {
        TargetValue.Value = Value.Value;
        return TreeResult.Success;
    }
}

public sealed class CompareInt : TreeConditional
{
    public SharedVariable<int> TargetValue = 0, Value = 0;

    public ECompareType CompareType = ECompareType.ECT_EQUAL;

    protected override TreeResult Update() => SuccessIf(RandomUtil.Compare(TargetValue.Value, Value.Value, CompareType));
}

public sealed class RandomProbability : TreeConditional
{
    /// <summary>Chance from 0 to 1.</summary>
    public SharedVariable<float> SuccessProbability = 0.5f;

    protected override TreeResult Update() => SuccessIf(SuccessProbability.Value > RandomUtil.Range(0f, 1f));
}

/// <summary>Stores the current time in a variable, for <see cref="CheckTimestampByTickTime"/>.</summary>
public sealed class OnSkillCooldown : TreeAction
{
    public SharedVariable<int> SkillCooldown = 0;

    protected override TreeResult Update()
    {
        SkillCooldown.Value = NetworkFacade.NowMs;
        return TreeResult.Success;
    }
}

/// <summary>Whether enough time has passed since the stored time. Also succeeds when no time has been stored yet.</summary>
public sealed class CheckTimestampByTickTime : TreeConditional
{
    /// <summary>The time that <see cref="OnSkillCooldown"/> has stored, not an id.</summary>
    public SharedVariable<int> SkillID = 0;

    /// <summary>Milliseconds that must have passed.</summary>
    public SharedVariable<int> SkillCD = 0;

    protected override TreeResult Update() => SuccessIf(RandomUtil.IsIntervalElapsed(NetworkFacade.NowMs, SkillID.Value, SkillCD.Value));
}
