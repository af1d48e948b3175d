namespace Client;

/// <summary>Names in its text the stage that the player has reached on the map behind the gate.</summary>
public sealed class NextStage : Component
{
    /// <summary>The town wakes again when the map closes, and he may have chosen the other one there.</summary>
    protected override void WhenEnabled()
    {
        var map = PromptFlags.GetStageMapMode() == 0 ? StageIds.OfMap : StageIds.OfDifficultMap;
        Get<UIText>()!.Key = LevelStageConfigTable.Instance.GetAll().FindLast(stage => StageIds.IsIn(stage.Id, map) && StageStars.IsUnlocked(stage))?.Name;
    }
}
