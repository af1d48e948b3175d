using static Data.TaskConditionType;

namespace Client;

/// <summary>A task or achievement, from whichever table.</summary>
/// <param name="Id">Id within its list.</param>
/// <param name="Text">Key of the description, which has a placeholder for the target.</param>
/// <param name="Condition">What is counted.</param>
/// <param name="Target">The number to reach; for some conditions a stage or a quality.</param>
/// <param name="Param">A second value that some conditions need: seconds, or a row of the shop.</param>
/// <param name="Points">Points that the task adds to the bar.</param>
/// <param name="Rewards">Rewards besides the points.</param>
public sealed record TaskRow(int Id, string Text, TaskConditionType Condition, int Target, int Param, int Points, List<GoodsEntry> Rewards)
{
    public TaskRow(TaskConfig row) : this(row.Id, row.Name, (TaskConditionType)row.TaskType, row.Goal, Param: 0, row.Points, []) { }

    public TaskRow(SevenTaskConfig row)
        : this(row.TaskIndex, row.Name, (TaskConditionType)row.TaskType, row.Target, row.TaskParam, row.Points, row.Rewards) { }

    public TaskRow(AchievementConfig row) : this(row.Id, row.Name, (TaskConditionType)row.TaskType, row.Target, row.TaskParam, row.Points, []) { }

    public TaskRow(EventTaskConfig row) : this(row.Id, row.Text, (TaskConditionType)row.Condition, (int)row.Target, Param: 0, Points: 0, row.Rewards) { }

    public string Description
    {
        get
        {
            var texts = LanguageManager.Instance;
            return Condition switch
            {
                TCT_Total_LevelClear => texts.LanguageFormat(Text, texts.GetValue(LevelStageConfigTable.Instance.Get(Target)?.Name)),
                TCT_Total_Shop when ShopConfigTable.Instance.Get(Param) is { } goods => texts.LanguageFormat(Text, Target, texts.GetValue(goods.Name)),
                TCT_Total_GetEquipItemByQuality or TCT_Total_GetHeroByQuality or TCT_Total_GetPetItemByQuality =>
                    texts.LanguageFormat(Text, UIHelper.GetQualityName((EItemQuality)Target)),
                _ => texts.LanguageFormat(Text, UIHelper.FormatNumber(Target)),
            };
        }
    }

    /// <summary>The progress that finishes the task. It is 1 for stages and qualities, which are either reached or not.</summary>
    private int Goal => Condition switch
    {
        TCT_Total_LevelClear or TCT_Total_GetEquipItemByQuality or TCT_Total_GetHeroByQuality or TCT_Total_GetPetItemByQuality => 1,
        TCT_Total_LevelTime => Param,
        _ => Target,
    };

    /// <summary>Share of the goal that is reached, from 0 to 1.</summary>
    public float ShareOf(int progress) => Goal < 1 ? 1 : Math.Min(1, (float)progress / Goal);

    /// <summary>Writes the progress and the goal. Progress beyond the goal is shown too, except for stages and qualities.</summary>
    public string Write(int progress) => Condition == TCT_Total_LevelTime
        ? $"{TimeHelper.ConvertSecondsToShortDHMS(progress)}/{TimeHelper.ConvertSecondsToShortDHMS(Goal)}"
        : $"{UIHelper.FormatNumber(Goal == Target ? progress : Math.Min(progress, Goal))}/{UIHelper.FormatNumber(Goal)}";
}
