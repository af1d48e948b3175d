namespace Client;

public sealed class CheckHasPveMode : TreeConditional
{
    protected override TreeResult Update() => SuccessIf(LevelTraits.Now.IsPve);
}

public sealed class CheckHasTeamMode : TreeConditional
{
    protected override TreeResult Update() => SuccessIf(LevelTraits.Now.IsTeam);
}

/// <summary>Shows the player a warning, for example that a boss is coming.</summary>
public sealed class OnWarning : TreeAction
{
    /// <summary>A value of <see cref="EFightWarning"/>.</summary>
    public SharedVariable<int> WarningType = 0;

    protected override TreeResult Update()
    {
        BattleUI.ShowWarning?.Invoke((EFightWarning)WarningType.Value);
        return TreeResult.Success;
    }
}

/// <summary>Stops the appearance of further enemies until no boss is left.</summary>
public sealed class OnPauseSpawn : TreeAction
{
    protected override TreeResult Update()
    {
        if (GameLevel.Instance is not GamePveLevel level) return TreeResult.Failure;
        level.PauseSpawnTweens();
        return TreeResult.Success;
    }
}
