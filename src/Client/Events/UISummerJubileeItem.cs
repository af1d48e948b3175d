namespace Client;

/// <summary>The chest for a task of an event, with the player's progress and what is counted.</summary>
public sealed class UISummerJubileeItem : ChestLadderItem
{
    private EventTaskData? task;

    [NotCopied] public EventTaskConfig Row { get; private set; } = null!;

    /// <summary>Without a record the task has not been started.</summary>
    public override AchievementState State => task?.State ?? AchievementState.Init;

    public override List<GoodsEntry> Rewards => Row.Rewards;

    public override string Description => LanguageManager.Instance.LanguageFormat(Row.Text, UIHelper.FormatCount(Row.Target));

    public void Bind(EventTaskConfig row, EventActivityData record)
    {
        Row = row;
        task = record.Tasks.Find(task => task.Id == row.Id);
        var target = UIHelper.FormatCount(row.Target);
        TextName.Text = task is null ? target : $"{UIHelper.FormatCount(Math.Min(task.Progress, row.Target))}/{target}";
        TextDesc.Key = $"{row.Text}.count";
        ShowState();
    }
}
