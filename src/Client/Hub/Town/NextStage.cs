namespace Client;

/// <summary>Names in its text the stage of the map that the player has reached.</summary>
public sealed class NextStage : Component
{
    protected override void WhenStarted() => Get<UIText>()!.Key = LevelStageConfigTable.Instance.GetAll()
        .FindLast(static stage => StageIds.IsIn(stage.Id, StageIds.OfMap) && StageStars.IsUnlocked(stage))?.Name;
}
