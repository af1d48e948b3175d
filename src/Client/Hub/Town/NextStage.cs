namespace Client;

/// <summary>Shows, on the gate that leads to the map, the name of the stage that the player has reached there.</summary>
public sealed class NextStage : Component
{
    /// <summary>Runs again whenever the town is shown, because the player may have changed to the other map.</summary>
    protected override void WhenEnabled()
    {
        var map = PromptFlags.GetStageMapMode() == StageMapWnd.Normal ? StageIds.OfMap : StageIds.OfDifficultMap;
        Get<UIText>()!.Key = LevelStageConfigTable.Instance.GetAll().FindLast(stage => StageIds.IsIn(stage.Id, map) && StageStars.IsUnlocked(stage))?.Name;
    }
}
