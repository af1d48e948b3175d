namespace Client;

/// <summary>Base class of the pages of the forge: the player chooses an item of his bag, sees what it takes and what it becomes, and starts the work.</summary>
public abstract class ForgeWnd : WindowComponent
{
    public BagList BagList = null!;
    public ForgeWork ForgeWork = null!;

    /// <summary>The buttons that start the work.</summary>
    public UIElement Answers = null!;

    protected static PackageData Bag => Player.DevelopmentData.PackageData;

    protected PackageItemData? Chosen { get; private set; }

    /// <summary>Seconds that the animation of the work takes.</summary>
    protected virtual float WorkTime => 0.7f;

    public override void Init()
    {
        base.Init();
        ShowItems();
    }

    protected abstract void FillList();

    /// <summary>Returns what can be made of an item, or null if nothing can.</summary>
    protected abstract ForgeRule? RuleOf(ItemConfig? row);

    /// <summary>How much material the player has, to fill the slots: the size of the chosen stack, unless the work uses up another item.</summary>
    protected virtual int CountFor(PackageItemData item, ForgeRule rule) => item.Count;

    /// <summary>Whether there is enough material for the work. Such items have an arrow in the list.</summary>
    protected virtual bool IsReady(ForgeRule rule) => Bag.GetItemCount(rule.Material) >= rule.Needed;

    protected virtual void ShowChance(PackageItemData item) { }

    /// <summary>Whether there is enough material for the chosen item. If not, the player is shown where to find it.</summary>
    protected bool CanWork() => RuleOf(Chosen?.Config) is { } rule && CanPay([rule.Price]);

    /// <summary>Shows the work and then its result; only the result if the window is closed.</summary>
    /// <param name="sound">Name of the sound that is played during the work.</param>
    /// <param name="won">Rewards for the player.</param>
    /// <param name="failureText">Language key of the tip that is shown after a failure; empty after a success.</param>
    protected void ShowWork(string sound, IReadOnlyCollection<Reward> won, string failureText = "")
    {
        if (IsDestroyed)
        {
            ShowResult();
            return;
        }
        // The resource bar is hidden until the end: the new amounts would give away the result.
        Window<ResourcesWnd>.Hide();
        BlockTouches(WorkTime);
        AudioPoolManager.Instance.PlaySound(sound);
        ForgeWork.Play(WorkTime, isSuccess: failureText == "");
        Tweens.Call(WorkTime, () =>
        {
            Window<ResourcesWnd>.Show();
            ShowResult();
            WindowManager.RefreshAll();
            if (!IsDestroyed) ShowItems();
        }).On(TweenClock.Unscaled);

        void ShowResult()
        {
            if (failureText != "") Tip(failureText);
            ShowRewards(won);
        }
    }

    private void ShowItems()
    {
        FillList();
        // The chosen stack may have been used up.
        Chosen = Chosen is null ? null : Bag.GetItem(Chosen.Id);
        ShowChoice();
    }

    private void ShowChoice()
    {
        foreach (var cell in BagList.Cells)
        {
            var rule = RuleOf(cell.Item?.Config);
            cell.Locked = rule is null;
            cell.Selected = rule is not null && cell.Item == Chosen;
            cell.CanUpgrade = rule is { } work && IsReady(work);
        }
        var chosen = RuleOf(Chosen?.Config);
        ForgeWork.Show(chosen, chosen is { } chosenRule ? CountFor(Chosen!, chosenRule) : 0);
        if (chosen is not null) ShowChance(Chosen!);
        Answers.SetActive(chosen is not null);
    }

    private void OnClickPackageItem(PackageMainItem cell)
    {
        if (cell.Item is null || cell.Locked) return;
        Chosen = cell.Item == Chosen ? null : cell.Item;
        ShowChoice();
    }
}
