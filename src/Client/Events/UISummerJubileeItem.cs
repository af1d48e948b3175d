namespace Client;

/// <summary>The chest of an event's task: how far the player is, and what is counted.</summary>
public sealed class UISummerJubileeItem : ChestLadderItem
{
    /// <summary>The part of an event whose tasks ask for large numbers.</summary>
    private const int Large = 2;

    private EventTaskData? task;

    [NotCopied] public EventTaskConfig Row { get; private set; } = null!;

    /// <summary>A task that nobody has begun is not done.</summary>
    public override AchievementState State => task?.State ?? AchievementState.Init;

    public override List<GoodsEntry> Rewards => Row.Rewards;

    public override string Description => LanguageManager.Instance.LanguageFormat(
        Row.Text, Row.Group == Large ? UIHelper.FormatCount(Row.Target) : UIHelper.FormatNumber(Row.Target));

    public void Bind(EventTaskConfig row, EventActivityData record)
    {
        (Row, task) = (row, record.Tasks.Find(task => task.Id == row.Id));
        var target = UIHelper.FormatCount(row.Target);
        TextName.Text = task is null ? target : $"{UIHelper.FormatCount(Math.Min(task.Progress, row.Target))}/{target}";
        TextDesc.Key = $"{row.Text}.count";
        ShowState();
    }
}
