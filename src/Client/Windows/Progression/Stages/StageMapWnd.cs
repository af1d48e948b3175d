namespace Client;

/// <summary>The adventure, one chapter at a time: its stages on a map, the stars won there, and the way to the next battle.</summary>
public abstract class StageMapWnd(int mode) : WindowComponent
{
    /// <summary>The two maps, by the numbers with which the player's choice is stored.</summary>
    public const int Normal = 0, Difficult = 1;

    private const int StarsPerStage = 3;

    /// <summary>Greatest height of a stage at which the gift above it does not cover the chapter's name.</summary>
    private const float MaxGiftHeight = 500;

    /// <summary>Distance that the gift keeps from a boss.</summary>
    private const float MinBossDistance = 200;

    /// <summary>Position of the gift for the first win, relative to its stage: usually above, otherwise beside it or beside the hero's head.</summary>
    private static readonly Vector2 Above = new(0, 340), Beside = new(-320, 80), BesideHead = new(-300, 160);

    public UIScroll ScrollRect = null!;
    public UIStageItem Grid = null!;
    public UIText TextChapter = null!, TextName = null!, TextStars = null!, TextStage = null!;
    public UISlider SliderStars = null!;
    public UIButton ButtonArrowLeft = null!, ButtonArrowRight = null!, ButtonBattle = null!;
    public UIToggle ButtonNormal = null!, ButtonDifficulty = null!;
    public UIElement Modes = null!, Nofify_ChapterChest = null!, Notify_StageModeNormal = null!, Notify_StageModeDifficulty = null!;
    public UIElement ToolTip = null!;
    public RewardItem RewardItem = null!;
    public PriceItem PriceItem = null!;

    private List<ChapterConfig> chapters = [];
    private int current;
    private StageItem? focus;

    public override bool HasHalfScreen => true;

    public override void Init()
    {
        base.Init();
        // The table of chapters counts the maps from 1.
        chapters = [.. ChapterConfigTable.Instance.GetAll().Where(chapter => chapter.Kind == mode + 1)];
        // Starts with the chapter of the last stage that is unlocked.
        var stages = LevelStageConfigTable.Instance.GetAll().FindAll(stage => chapters.Exists(chapter => chapter.Id == stage.ChapterId));
        var start = stages.FindLast(StageStars.IsUnlocked) ?? stages.FirstOrDefault();
        current = Math.Max(0, chapters.FindIndex(chapter => chapter.Id == start?.ChapterId));
        Modes.SetActive(mode == Difficult || FeatureUnlock.IsOpen(FeatureIds.DifficultMap, Player));
        // The window of the chests and the gate of the town use the map that was opened last.
        PromptFlags.SetStageMapMode(mode);
        ShowMode();
        ShowChapter();
    }

    /// <summary>Shows red badges for chests that can be opened, on this map and on the other one.</summary>
    public override void OnRefresh()
    {
        Nofify_ChapterChest.SetActive(HasChest(mode));
        Notify_StageModeNormal.SetActive(mode != Normal && HasChest(Normal));
        Notify_StageModeDifficulty.SetActive(mode != Difficult && HasChest(Difficult));
    }

    private static bool HasChest(int map) => TaskRules.StarsToOpen(Player).Any(row => row.Kind == map);

    private void ShowMode()
    {
        ButtonNormal.IsOn = mode == Normal;
        ButtonDifficulty.IsOn = mode == Difficult;
    }

    private void ShowChapter()
    {
        if (chapters.Count == 0) return;
        var chapter = chapters[current];
        var stages = LevelStageConfigTable.Instance.GetAll().FindAll(stage => stage.ChapterId == chapter.Id);
        ButtonArrowLeft.SetActive(current > 0);
        ButtonArrowRight.SetActive(current < chapters.Count - 1);
        TextChapter.Text = LanguageManager.Instance.LanguageFormat("map.chapter", chapter.Index);
        TextName.Key = chapter.Name;
        Grid.Bind(chapter, stages);
        ShowStars(stages);
        Focus(Grid.StageItems[Math.Max(0, stages.FindLastIndex(StageStars.IsUnlocked))]);
        if (focus is not null) UIHelper.ScrollToItem(ScrollRect, (UIElement)focus.Transform, horizontal: false, vertical: true);
        ShowFirstWin();
    }

    private void ShowStars(List<LevelStageConfig> stages)
    {
        var won = stages.Sum(stage => Enumerable.Range(1, StarsPerStage).Count(star => StageStars.IsWon(stage.Id, star)));
        var all = stages.Count * StarsPerStage;
        TextStars.Text = $"{won}/{all}";
        SliderStars.Value = (float)won / Math.Max(1, all);
    }

    private void Focus(StageItem stage)
    {
        foreach (var item in Grid.StageItems) item.IsFocused = item == stage;
        focus = stage.LevelStageConfig is null ? null : stage;
        // Drawn last, so that its neighbours do not hide what is shown above it.
        stage.Transform.SetAsLastSibling();
        if (focus?.LevelStageConfig is not { } next) return;
        ButtonBattle.Interactable = StageStars.IsUnlocked(next);
        TextStage.Text = ButtonBattle.Interactable ? LanguageManager.Instance.GetValue(next.Name) : StageStars.LockedText(next);
        PriceItem.Show(ButtonBattle.Interactable && next.Cost is { } cost ? [cost] : []);
    }

    /// <summary>Shows what the chapter's last unlocked stage gives when it is won for the first time.</summary>
    private void ShowFirstWin()
    {
        var next = mode == Normal ? focus?.LevelStageConfig : null;
        var isShown = next is { DropIds.Count: > 0 } && StageStars.IsUnlocked(next) && !StageStars.IsCleared(next.Id);
        ToolTip.SetActive(isShown);
        if (!isShown) return;
        var drops = new Dictionary<int, int>();
        DropRoller.AddFixedDrops(drops, next!.DropIds);
        RewardItem.Fill(DropRoller.SortRewards(DropRoller.BuildRewardList(drops)));
        ToolTip.SetParent(focus!.Transform, keepWorldPose: false);
        var position = focus.Element.At;
        var hidesBoss = Grid.StageItems.Any(stage =>
            stage != focus && stage.Boss.Object.Active && Vector2.Distance(stage.Element.At, position + Above) < MinBossDistance);
        ToolTip.At = position.Y > MaxGiftHeight ? Beside : hidesBoss ? BesideHead : Above;
    }

    private void Step(int step)
    {
        current = Math.Clamp(current + step, 0, chapters.Count - 1);
        ShowChapter();
        OnRefresh();
    }

    private void Choose(int wanted)
    {
        ShowMode();
        if (wanted == mode) return;
        if (wanted == Normal) Window<StageWnd>.OpenAsync(() => Window<StageDifficultyWnd>.Close());
        else Window<StageDifficultyWnd>.OpenAsync(() => Window<StageWnd>.Close());
    }

    private void OnClickButtonStage(StageItem item)
    {
        Focus(item);
        ShowStage();
    }

    private void OnClickButtonBattle() => ShowStage();

    /// <summary>Opens the selected stage. That also works if it is locked, so that the player can see what waits there.</summary>
    private void ShowStage()
    {
        if (focus?.LevelStageConfig is { } stage) Window<StageInfoWnd>.OpenAsync(window => window.BindStageIndex(stage.Id));
    }

    private void OnClickButtonNormal() => Choose(Normal);

    private void OnClickButtonDifficulty() => Choose(Difficult);

    private void OnClickButtonArrowLeft() => Step(-1);

    private void OnClickButtonArrowRight() => Step(1);

    private void OnClickButtonChapterChest() => Window<ChapterChestWnd>.OpenAsync();

    protected override void OnClickButtonClose() => Leave();

    protected abstract void Leave();
}
