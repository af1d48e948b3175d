/*
 * Shows the windows of the game modes, and list rows that are set up by hand to show their states.
 * Window pages go through ServedGallery, often by way of OpenModes, which makes sure that the
 * modes window is there before a mode is entered. Row pages go through WindowGallery and Show,
 * which builds an empty list that Add then fills. Some pages replace the tower's data in
 * ActivityDataManager before their rows or window are made.
 */
using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the game modes besides the map, and of the rows in their lists, in each of their states.</summary>
internal static class ModeGallery
{
    private const int Floor = StageIds.FirstFloor, Gold = StageIds.FirstGold;

    /// <summary>
    /// For mode-tower-top, the tween ignores its value and just sets the position again for half a
    /// second, so a layout change in that time does not undo the scrolling. For team-match, the
    /// tweens tied to the window are killed as it opens.
    /// </summary>
    public static IEnumerable<Screenshot> Pages =>
    [
        .. WindowGallery.Of("rows-tower", () => Show(() =>
        {
            // Set before the rows are made. The first two of the six floors count as cleared.
            ActivityDataManager.Instance.ChallengeMagic = new ChallengeMagicData
            {
                Layer = 2, Pool1Seed = 1, Pool2Seed = 2, ClearedStages = [Floor, Floor + 1],
            };
            var floors = LevelStageConfigTable.Instance.GetAll().Where(stage => stage.Id >= Floor).Take(6);
            foreach (var floor in floors) Add<ChallengeItem>().InitStage(floor);
        })),
        .. ServedGallery.Of("modes", () => OpenModes()),
        .. ServedGallery.Of("mode-gold", () => OpenModes(modes => modes.OnClickButtonGoldMode())),
        .. ServedGallery.Of("mode-endless", () => OpenModes(modes => modes.OnClickButtonEndlessMode())),
        .. ServedGallery.Of("mode-boss", () => OpenModes(modes => modes.OnClickButtonWorldBossMode())),
        .. ServedGallery.Of("mode-tower", () => Window<ChallengeModeWnd>.OpenAsync()),
        .. ServedGallery.Of("mode-tower-top", () => Window<ChallengeModeWnd>.OpenAsync(tower =>
            Tweens.Value(0, 1, 0.5f, _ => tower.ScrollRect.NormalizedPosition = Vector2.One))),
        .. ServedGallery.Of("mode-team", () => OpenModes(modes => modes.Enter(ModeDoor.Team))),
        .. ServedGallery.Of("mode-arena", () => OpenModes(modes => modes.Enter(ModeDoor.Arena))),
        .. ServedGallery.Of("team-match", () => Window<TeamModeMatchWnd>.OpenAsync(match => Tweens.Kill(match))),
        .. ServedGallery.Of("team-found", () => Window<TeamModeMatchWnd>.OpenAsync(match =>
            match.ShowRivals("Tomrik", [HeroIds.Zephyr, HeroIds.Thistle, HeroIds.Rime, HeroIds.Coil, HeroIds.Basil]))),
        .. ServedGallery.Of("tower-cards", () => Window<ChallengeMagicDetailWnd>.OpenAsync()),
        .. ServedGallery.Of("tower-cards-own", () =>
        {
            // FrozenSteps is in the list twice, so the page also covers a card that the player has
            // more than once.
            ActivityDataManager.Instance.ChallengeMagic = new ChallengeMagicData
            {
                MagicCount = 2,
                MagicIds = [CardIds.FallingEmber, CardIds.FrozenSteps, CardIds.FrozenSteps, CardIds.SteadyCurrent, CardIds.BitterTaste, CardIds.LightFeet],
            };
            Window<ChallengeMagicDetailWnd>.OpenAsync();
        }),
        .. ServedGallery.Of("tower-choice", () => Window<ChallengeMagicWnd>.OpenAsync(window => window.Bind(static _ => { }))),
        .. WindowGallery.Of("rows-modes", () => Show(() =>
        {
            // One row for each state, first unlocked and then locked. Both get the text for the
            // lock.
            foreach (var isLocked in new[] { false, true })
            {
                var mode = Add<ModeItem>();
                mode.Locked = isLocked;
                mode.TextLockLv.Text = FeatureUnlock.LockedText(FeatureIds.Modes);
                UIExtensions.FindChildComponent<UIText>(mode, "TextName")!.Text = LanguageManager.Instance.GetValue("map.battle");
            }
            // One row for each extreme of the power limit. The stage id goes into the object's
            // name, and both are set before InitDrop fills the row.
            foreach (var power in new[] { int.MaxValue, 0 })
            {
                var stage = Add<UIGoldModeItem>();
                stage.Object.Name = $"{Gold}";
                stage.LockPower = power;
                stage.InitDrop();
            }
            foreach (var (day, text) in new[] { (1, "idle.battle"), (2, "idle.gift"), (-1, "idle.card") })
            {
                var row = Add<UIIdleBattleItem>();
                row.Day = day;
                row.Desc = text;
            }
        })),
    ];

    /// <summary>
    /// An open window gets the action at once. Otherwise the menu opens the page and runs the
    /// action in its callback, where the window's instance must exist. The menu itself must already
    /// be open.
    /// </summary>
    private static void OpenModes(Action<ChallengeWnd>? whenOpen = null)
    {
        if (Window<ChallengeWnd>.Instance is { } open) whenOpen?.Invoke(open);
        else Window<MenuWnd>.Instance!.OpenPage(MenuWnd.Modes, () => whenOpen?.Invoke(Window<ChallengeWnd>.Instance!));
    }

    /// <summary>
    /// The name of the component type is also the name of the content to load, so renaming a row
    /// class breaks this lookup. The new row goes into the list that Show has made.
    /// </summary>
    private static T Add<T>() where T : Component => ContentStore.Instantiate(typeof(T).Name, List)!.Get<T>()!;

    /// <summary>
    /// Searched for at each use, because each page builds its own list. The path contains a
    /// Viewport that the markup in Show does not mention, and it fails if the list is not there
    /// yet.
    /// </summary>
    private static Transform List => WindowManager.RootUI1.Transform.Find($"{Screenshots.Exhibit}/Viewport/List")!;

    /// <summary>Opens a list over the whole page, and fills it with this action.</summary>
    private static void Show(Action fill)
    {
        var (list, _) = TemplateReader.Read("rows", $"""<Scroll name="{Screenshots.Exhibit}" anchor="fill" size="-64,-64"><Column name="List" gap="24"/></Scroll>""");
        var scroll = Templates.Copy(list!, WindowManager.RootUI1).Get<UIScroll>()!;
        // Runs only after the list has been copied under the root, since Add looks for it there.
        fill();
        // Some rows fill themselves only when the list reports a new position.
        Tweens.Call(0.2f, () => scroll.ValueChanged?.Invoke(default));
    }
}
