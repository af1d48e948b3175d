namespace Client;

/// <summary>
/// A page of the forge: the player chooses a thing of his bag, sees what it takes and what comes of it, and starts the work.
/// </summary>
public abstract class ForgeWnd : WindowComponent
{
    public BagList BagList = null!;
    public ForgeWork ForgeWork = null!;
    public UIElement Answers = null!;

    protected static PackageData Bag => Player.DevelopmentData.PackageData;

    protected PackageItemData? Chosen { get; private set; }

    /// <summary>How long the work is seen.</summary>
    protected virtual float Seconds => 0.7f;

    public override void Init()
    {
        base.Init();
        ShowThings();
    }

    public override void AskAgain() => ShowThings();

    protected abstract void FillList();

    /// <summary>None for things of which nothing better can be made.</summary>
    protected abstract ForgeRule? RuleOf(ItemConfig? row);

    /// <summary>How many of the places are full: by what the chosen stack holds, unless material is taken from elsewhere.</summary>
    protected virtual int CountFor(PackageItemData thing, ForgeRule rule) => thing.Count;

    /// <summary>It has enough for the work, and carries a badge.</summary>
    protected virtual bool IsReady(ForgeRule rule) => Bag.GetItemCount(rule.Material) >= rule.Needed;

    protected virtual void ShowChance(PackageItemData thing) { }

    /// <summary>Asks the server, if there is enough material, and shows the work and its outcome.</summary>
    /// <param name="code">Of the request.</param>
    /// <param name="request">With the chosen thing.</param>
    /// <param name="follow">Changes the player as the server did. None when the answer says nothing.</param>
    protected void Work(EOpCode code, RequestMessage request, Func<ResponseMessage, ForgeOutcome?> follow)
    {
        if (RuleOf(Chosen?.Config) is not { } rule || !UIHelper.CanPay([rule.Price])) return;
        Ask(code, request, reply =>
        {
            if (follow(reply) is not { } outcome) return;
            // What the player has now would tell how it went.
            Window<ResourcesWnd>.Hide();
            UIHelper.StopTouches(Seconds);
            AudioPoolManager.Instance.PlaySound(outcome.Sound);
            if (!IsDestroyed) ForgeWork.Play(Seconds, outcome.Comfort == "");
            Tweens.Call(Seconds, () => Finish(outcome)).On(TweenClock.Unscaled);
        });
    }

    private void Finish(ForgeOutcome outcome)
    {
        Window<ResourcesWnd>.Show();
        if (outcome.Comfort != "") Tip(outcome.Comfort);
        UIHelper.ShowRewards(outcome.Won);
        WindowManager.RefreshAll();
        if (!IsDestroyed) ShowThings();
    }

    private void ShowThings()
    {
        FillList();
        // A stack may be used up.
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
            cell.CanRaise = rule is { } work && IsReady(work);
        }
        var chosen = RuleOf(Chosen?.Config);
        ForgeWork.Show(chosen, chosen is { } its ? CountFor(Chosen!, its) : 0);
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
