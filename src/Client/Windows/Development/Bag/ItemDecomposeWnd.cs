/*
 * Lists the materials that have something to return and lets the player pick one stack and an
 * amount of it. Choose switches between the hint and the panel with slider and preview, and
 * OnChangeCount recalculates the preview for the slider's count. After a decomposition ShowStacks
 * reads the bag again and clears the choice.
 */
namespace Client;

/// <summary>Turns materials and fragments into others. The player chooses how many of a stack.</summary>
public sealed class ItemDecomposeWnd : WindowComponent
{
    public BagList BagList = null!;
    public UIElement RootDecompose = null!, DecomposeInfo = null!;
    public RewardItem RewardDecompose = null!;
    public CountSlider CountSlider = null!;
    public UIButton ButtonDecompose = null!;

    private PackageItemData? chosen;

    /// <summary>
    /// Worked out anew at each reading from the chosen stack and the slider, so it may be read only
    /// while a stack is chosen.
    /// </summary>
    private List<Reward> Yield => chosen!.Config!.DecomposeReturns.ConvertAll(part => new Reward(part, CountSlider.Count));

    public override void Init()
    {
        base.Init();
        ShowStacks();
    }

    private void ShowStacks()
    {
        // The pattern also drops items without a config, on which Yield relies.
        BagList.Show(BagList.InSections(PlayerManager.Instance.GetPackage().Items.Values.Where(item =>
            item.Config is { MainType: (int)EItemMain.MATERIAL, DecomposeReturns.Count: > 0 })));
        Choose(null);
    }

    private void Choose(PackageItemData? stack)
    {
        chosen = stack;
        foreach (var cell in BagList.Cells) cell.Selected = cell.Item == stack;
        RootDecompose.SetActive(stack is not null);
        ButtonDecompose.SetActive(stack is not null);
        DecomposeInfo.SetActive(stack is null);
        // The slider and the preview below need a stack.
        if (stack is null) return;
        // The slider starts at the whole stack: for 30 pieces it stands at 30 of 30.
        CountSlider.Bind(count: stack.Count, max: stack.Count);
        OnChangeCount();
    }

    private void OnChangeCount()
    {
        var sum = new List<Reward>();
        // Collects the parts in one sum before they are shown, while Yield has one entry for each
        // part.
        foreach (var reward in Yield) ResourceRules.MergeInto(sum, reward.MainType, reward.SubType, reward.Number);
        RewardDecompose.Fill(sum);
    }

    private void OnClickPackageItem(PackageMainItem cell) => Choose(cell.Item == chosen ? null : cell.Item);

    private void OnClickButtonDecompose()
    {
        // Kind, count and rewards are read before sending: the slider may move until the answer
        // comes, and ShowStacks clears the choice. The request names the kind of item by ConfigId,
        // not the single stack by Id.
        var item = chosen!.ConfigId;
        var count = CountSlider.Count;
        var rewards = Yield;
        ChangePlayer(
            EOpCode.RequestDecomposeItemCmd, new DecomposeItemRequest(item, count), player => DevelopmentRules.DecomposeMaterial(player, item, count), () =>
            {
                ShowRewards(rewards);
                if (!IsDestroyed) ShowStacks();
            });
    }
}
