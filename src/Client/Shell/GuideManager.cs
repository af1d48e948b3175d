namespace Client;

/// <summary>Guides the player through new features, one step at a time. A guide starts by itself when the window of its first step opens.</summary>
public sealed class GuideManager : Singleton<GuideManager>
{
    /// <summary>Seconds of fighting after a hint in which nothing else interrupts the player, so that he can try out what it said.</summary>
    public const float TryTime = 3;

    private float triesUntil;

    /// <summary>The step that is shown, or that waits for its window to open.</summary>
    public GuideConfig? CurrentGuide { get; set; }

    /// <summary>Whether the player is trying out what the last hint said.</summary>
    public bool IsTryingHint => BaseLevel.Instance?.GetElapsedTime() < triesUntil;

    private static PlayerData Player => PlayerManager.Instance.PlayerData;

    /// <summary>Called for every window that opens.</summary>
    public void OnWindowOpened(Transform window)
    {
        if (CurrentGuide is null) TryStartGuide(window);
        else if (CurrentGuide.WindowName == window.Object.Name) ShowGuide(window);
    }

    /// <summary>Starts the first guide that fits this window and this player. Returns false if there is none.</summary>
    public bool TryStartGuide(Transform window)
    {
        if (MainScript.Instance?.OpenGuide == false || CurrentGuide is not null || BaseLevel.Instance is null or LoginLevel) return false;
        CurrentGuide = GuideConfigTable.Instance.GetAll().FirstOrDefault(row => row.WindowName == window.Object.Name && CanStart(row));
        if (CurrentGuide is null) return false;
        ShowGuide(window);
        return true;
    }

    /// <summary>Shows a hint in the middle of a battle, unless the player has seen it before. It can point at anything on the screen.</summary>
    public void ShowHint(int hint)
    {
        if (MainScript.Instance?.OpenGuide == false || IsGuideDone(hint)) return;
        CurrentGuide = GuideConfigTable.Instance.GetFirst(hint);
        ShowGuide(WindowManager.UIRoot.Transform);
    }

    public void ShowGuide(Transform window)
    {
        // A hint hides the choice of cards, which comes back when it is closed.
        if (CurrentGuide?.GuideId > PromptFlags.LastServerGuide) Window<MagicSelectWnd>.Hide();
        if (CurrentGuide is null) Window<GuideWnd>.Close();
        else if (Window<GuideWnd>.Instance is { } open) open.Bind(window);
        else Window<GuideWnd>.OpenAsync(guide => guide.Bind(window));
    }

    /// <summary>Called when the player has done what the step asked for: goes on to the next step.</summary>
    public void Advance()
    {
        if (CurrentGuide is not { } step)
        {
            Window<GuideWnd>.Close();
            return;
        }
        var next = GuideConfigTable.Instance.Get(step.GuideId, step.Step + 1);
        if (next is null || step.CompleteHere > 0) CompleteGuide(step.GuideId);
        CurrentGuide = next;
        if (next is null) return;
        if (WindowManager.FindWindow(next.WindowName) is { } window) ShowGuide(window);
        else Window<GuideWnd>.Instance?.AwaitWindow();
    }

    /// <summary>Skips the whole guide, which then counts as done.</summary>
    public void Skip()
    {
        if (CurrentGuide is { } step) CompleteGuide(step.GuideId);
        else Window<GuideWnd>.Close();
    }

    /// <summary>Ends a guide for good.</summary>
    public void CompleteGuide(int guide)
    {
        Window<GuideWnd>.Close();
        CurrentGuide = null;
        if (guide > PromptFlags.LastServerGuide)
        {
            triesUntil = BaseLevel.Instance?.GetElapsedTime() + TryTime ?? 0;
            LocalPlayerManager.Instance.LocalPlayer?.GetComponent<BattleCardComponent>()?.ProcessPendingPicks();
            PromptFlags.MarkLocalGuideDone(guide);
        }
        else if (!IsGuideDone(guide))
        {
            ChangePlayer(EOpCode.RequestCompletedGuideCmd, new CompletedGuideRequest(guide), player =>
            {
                player.GuideProgress.Flags = RandomUtil.SetBit(player.GuideProgress.Flags, guide);
                return Refusal.None;
            });
        }
    }

    /// <summary>Whether the player has completed a guide, or does not need it. The hints of battles are known only to this device.</summary>
    public bool IsGuideDone(int guide) => guide > PromptFlags.LastServerGuide
        ? PromptFlags.IsLocalGuideDone(guide)
        : RandomUtil.HasBit(Player.GuideProgress.Flags, guide) || HasLearnedAlone(guide);

    /// <summary>Called when another level opens. A guide that was not completed starts again another time.</summary>
    public void Reset()
    {
        CurrentGuide = null;
        triesUntil = 0;
    }

    /// <summary>Whether the player has already done by himself what the guide would show him.</summary>
    private bool HasLearnedAlone(int guide) => guide switch
    {
        GuideIds.TownHall => Player.TownData.BuildTable.Find(BuildingIds.TownHall) is not null,
        GuideIds.Workshop => Player.TownData.MakeTable.MadeCounts.Count > 0,
        // This guide leads to the chests in the shop. A player who has been there has seen them.
        GuideIds.Chests => IsGuideDone(GuideIds.Shop),
        _ => false,
    };

    /// <summary>Whether the row is the first step of a guide that this player can do now, and does not know yet.</summary>
    private bool CanStart(GuideConfig row) =>
        row.Step == 1
        && GuideConfigTable.Instance.GetAll().TrueForAll(step => step.GuideId != row.GuideId || NamedWindow.Exists(step.WindowName))
        && !IsGuideDone(row.GuideId)
        && (row.PrerequisiteGuide == 0 || IsGuideDone(row.PrerequisiteGuide))
        && (row.RequiredStage == 0 || Player.PveRecords.Stages.ContainsKey(row.RequiredStage))
        && Player.UserAttributes.Level >= row.RequiredLevel
        && Player.TownData.GetMainBuildingLevel() >= row.RequiredTownLevel
        && row.RequiredItems.TrueForAll(item => ResourceRules.CheckAfford(Player, item.MainType, item.SubType, item.Number) == Refusal.None);
}
