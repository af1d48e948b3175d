namespace Client;

public sealed class CheckHasPveMode : TreeConditional
{
    protected override TreeResult Update() => When(LevelTraits.Now.IsPve);
}

public sealed class CheckHasTeamMode : TreeConditional
{
    protected override TreeResult Update() => When(LevelTraits.Now.IsTeam);
}

/// <summary>Warns the player of what is coming.</summary>
public sealed class OnWarning : TreeAction
{
    /// <summary>What the warning says.</summary>
    public SharedVariable<int> WarningType = 0;

    protected override TreeResult Update()
    {
        BattleScreens.Warn?.Invoke((EFightWarning)WarningType.Value);
        return TreeResult.Success;
    }
}

/// <summary>No more enemies come while this one fights.</summary>
public sealed class OnPauseSpawn : TreeAction
{
    protected override TreeResult Update()
    {
        if (GameLevel.Instance is not GamePveLevel level) return TreeResult.Failure;
        level.PauseSpawnTweens();
        return TreeResult.Success;
    }
}
