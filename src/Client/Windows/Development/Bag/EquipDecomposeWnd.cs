/*
 * Lists the equipment that may be dissolved and collects the player's picks in one list, which
 * taps on single cells and the toggles of whole sections both edit. Each edit ends in ShowChoice,
 * which redraws marks, reward preview and button from that list, so the cells hold no choice of
 * their own. After a decomposition ShowPieces reads the bag again and ends in ShowChoice too.
 */
namespace Client;

/// <summary>Turns equipment that is neither worn nor locked back into materials.</summary>
public sealed class EquipDecomposeWnd : WindowComponent
{
    public BagList BagList = null!;
    public RewardItem RewardDecompose = null!;
    public UIElement DecomposeInfo = null!;
    public UIButton ButtonDecompose = null!;

    private readonly List<PackageItemData> chosen = [];

    public override void Init()
    {
        // OnRefresh is not overridden here, so a general refresh leaves the list as it is; only
        // ShowPieces rebuilds it.
        base.Init();
        ShowPieces();
    }

    private void ShowPieces()
    {
        var bag = PlayerManager.Instance.GetPackage();
        var pieces = bag.GetEquipment().FindAll(piece => piece.EquipExt is { IsEquipped: false, Locked: false });
        // Picks that are no longer offered, because they were dissolved, put on or locked, must go
        // before the preview and the next request use them.
        chosen.RemoveAll(piece => !pieces.Contains(piece));
        BagList.ShowByQuality(pieces, lowestFirst: true);
        // Nobody should dissolve by mistake what is better than the piece that he wears. The bag marks it in the same way.
        var better = DevelopmentRules.FindBetterEquipment(bag);
        foreach (var cell in BagList.Cells) cell.CanUpgrade = better.Contains(cell.Item!);
        ShowChoice();
    }

    private void ShowChoice()
    {
        foreach (var cell in BagList.Cells) cell.Selected = chosen.Contains(cell.Item!);
        RewardDecompose.Fill(DevelopmentRules.GetDecomposeRewards(chosen));
        DecomposeInfo.SetActive(chosen.Count == 0);
        ButtonDecompose.SetActive(chosen.Count > 0);
    }

    private void OnClickPackageItem(PackageMainItem cell)
    {
        // Remove returns false if the piece was not chosen, and only then is it added, so a second
        // tap takes it back.
        if (!chosen.Remove(cell.Item!)) chosen.Add(cell.Item!);
        ShowChoice();
    }

    private void OnClickToggle(BagSection section)
    {
        var pieces = section.Cells.Select(cell => cell.Item!).ToList();
        // Except keeps a piece from entering twice: with A chosen in a section of A, B and C, only
        // B and C are added. ToList finishes that query before the list it reads grows.
        if (section.ToggleAll.IsOn) chosen.AddRange(pieces.Except(chosen).ToList());
        else chosen.RemoveAll(pieces.Contains);
        ShowChoice();
    }

    private void OnClickButtonDecompose()
    {
        // Ids and rewards are fixed before the request, because ShowPieces changes the choice
        // afterwards.
        var ids = chosen.ConvertAll(piece => piece.Id);
        var rewards = DevelopmentRules.GetDecomposeRewards(chosen);
        ChangePlayer(EOpCode.RequestDecomposeEquipItemCmd, new DecomposeEquipItemRequest(ids), player => DevelopmentRules.Decompose(player, ids), () =>
        {
            ShowRewards(rewards);
            // The rewards appear even if the window has closed meanwhile, but its cells may only
            // be touched while it exists.
            if (!IsDestroyed) ShowPieces();
        });
    }
}
