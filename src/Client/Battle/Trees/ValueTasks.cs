namespace Client;

/// <summary>Does nothing for a while.</summary>
public sealed class Wait : TreeAction
{
    /// <summary>Seconds.</summary>
    public SharedVariable<float> WaitTime = 1;

    /// <summary>Takes any time between the other two.</summary>
    public SharedVariable<bool> RandomWait = false;

    public SharedVariable<float> RandomWaitMin = 1, RandomWaitMax = 2;

    private LevelTimer timer;

    protected override void Start() =>
        timer = LevelTimer.Of(RandomWait.Value ? RandomUtil.Range(RandomWaitMin.Value, RandomWaitMax.Value) : WaitTime.Value);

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

    protected override TreeResult Update() => When(RandomUtil.Compare(TargetValue.Value, Value.Value, CompareType));
}

public sealed class RandomProbability : TreeConditional
{
    /// <summary>From 0 to 1.</summary>
    public SharedVariable<float> SuccessProbability = 0.5f;

    protected override TreeResult Update() => When(SuccessProbability.Value > RandomUtil.Range(0f, 1f));
}

/// <summary>Notes the time, for <see cref="CheckTimestampByTickTime"/>.</summary>
public sealed class OnSkillCooldown : TreeAction
{
    public SharedVariable<int> SkillCooldown = 0;

    protected override TreeResult Update()
    {
        SkillCooldown.Value = NetworkFacade.NowMs;
        return TreeResult.Success;
    }
}

/// <summary>Enough time has passed since the noted one, or none was noted yet.</summary>
public sealed class CheckTimestampByTickTime : TreeConditional
{
    /// <summary>The noted time.</summary>
    public SharedVariable<int> SkillID = 0;

    /// <summary>Milliseconds.</summary>
    public SharedVariable<int> SkillCD = 0;

    protected override TreeResult Update() => When(RandomUtil.IsIntervalElapsed(NetworkFacade.NowMs, SkillID.Value, SkillCD.Value));
}
