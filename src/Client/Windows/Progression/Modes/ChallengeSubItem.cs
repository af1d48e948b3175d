namespace Client;

/// <summary>The view of a floor of the tower: its number, foes, chest and conditions.</summary>
public sealed class ChallengeSubItem : UIView
{
    /// <summary>Number of foes for which there is room. The strongest are shown.</summary>
    private const int MaxFoes = 3;

    /// <summary>Colours of the floors: every tenth floor is mythic, of the others every fifth is legendary, and so on.</summary>
    private static readonly (int Every, string Tone)[] Tones = [(10, "mythic"), (5, "legendary"), (4, "epic"), (3, "wind"), (2, "rare"), (1, "blue")];

    public UIElement ButtonChest = null!, ImageLocked = null!, ImageInfo = null!, ImageCleared = null!;
    public UIText TextName = null!;
    public StageFoeItem StageFoeItem = null!;
    public UIEndlessChallengesItem AttribItemType1 = null!, AttribItemType2 = null!;

    private List<int> chest = [];

    public static string ToneOf(int floor) => Tones.First(tone => floor % tone.Every == 0).Tone;

    /// <param name="stage">Stage of the floor.</param>
    /// <param name="isLocked">Whether the player has not reached the floor yet.</param>
    /// <param name="isCleared">Whether the floor was cleared, or skipped with a sweep, since the tower was last reset.</param>
    /// <param name="isHighest">Whether this is the highest floor that the player has ever cleared. It shows its conditions even when it is cleared.</param>
    public void Bind(LevelStageConfig stage, bool isLocked, bool isCleared, bool isHighest)
    {
        var floor = TowerRules.FloorOf(stage.Id);
        chest = TowerRules.DropsOf(ActivityDataManager.Instance.ChallengeMagic, stage);
        this.Tone = isCleared ? "steel" : ToneOf(floor);
        TextName.Text = LanguageManager.Instance.LanguageFormat("tower.floor", floor);
        StageFoeItem.Fill(StageFoeItem.FoesOf(stage.Id).Take(MaxFoes), static (cell, foe) => cell.Bind(foe));
        ButtonChest.SetActive(!isCleared);
        ImageLocked.SetActive(isLocked);
        ImageCleared.SetActive(!isLocked && isCleared && !isHighest);
        ImageInfo.SetActive(!isLocked && (!isCleared || isHighest));
    }

    public void ShowConditions(IEnumerable<LevelChallengeConfig> first, IEnumerable<LevelChallengeConfig> second)
    {
        AttribItemType1.Fill(first, static (cell, condition) => cell.Bind(condition));
        AttribItemType2.Fill(second, static (cell, condition) => cell.Bind(condition));
    }

    /// <summary>Shows the rewards that a victory would give now.</summary>
    private void OnClickButtonChest()
    {
        var drops = new Dictionary<int, int>();
        DropRoller.AddFixedDrops(drops, chest);
        var rewards = DropRoller.SortRewards(DropRoller.BuildRewardList(drops));
        Window<ItemToolTipWnd>.OpenAsync(tip => tip.BindReward(rewards, ButtonChest.Object, ItemToolTipWnd.Above));
    }
}
