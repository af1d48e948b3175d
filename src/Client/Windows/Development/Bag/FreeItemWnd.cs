/*
 * Offers the items listed in the table row of the given item as cells and lets the player take
 * one. Bind must come first, as it sets the item that all other methods read. Every change of the
 * choice passes through Choose, which keeps marker, large picture and button in step. The
 * confirmed choice is sent as a position among the cells, and the window closes once the reward is
 * shown.
 */
namespace Client;

/// <summary>Lets the player choose what an item becomes, for items that can be exchanged for one of several others.</summary>
public sealed class FreeItemWnd : WindowComponent
{
    public UIText TextName = null!, TextOwneCount = null!, TextDesc = null!;
    public UIElement ImageSelect = null!;
    public RewardItem RewardItem = null!, RewardSelect = null!;
    public UIButton ButtonFree = null!;

    private PackageItemData item = null!;
    private RewardItem? chosen;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public void Bind(PackageItemData item)
    {
        this.item = item;
        var texts = LanguageManager.Instance;
        TextName.Text = texts.GetValue(item.Config?.Name);
        TextDesc.Text = texts.GetValue(item.Config?.Desc);
        TextOwneCount.Text = texts.LanguageFormat("tip.owned", UIHelper.FormatShortNumber(PlayerManager.Instance.GetPackage().GetItemCount(item.ConfigId)));
        // Without a table row no options are filled in. All options of a row share the same count.
        if (FreeItemConfigTable.Instance.Get(item.ConfigId) is { } row)
            RewardItem.Fill(row.ItemIds.Select(id => ResourceRules.ConvertOwned(Player, new Reward((int)ERewardMainType.Item, id, row.Count))));
        // Runs last because it shows the item set above; it also disables the button until a cell
        // is tapped.
        Choose(null);
    }

    /// <summary>Chooses an item. A second tap on it cancels the choice.</summary>
    private void OnClickButtonItem(RewardItem cell) => Choose(cell == chosen ? null : cell);

    private void Choose(RewardItem? cell)
    {
        chosen = cell;
        // Until something is chosen, the item itself is shown.
        RewardSelect.ShowKind(cell?.Reward ?? new Reward((int)ERewardMainType.Item, item.ConfigId, 1));
        ButtonFree.Interactable = cell is not null;
        ImageSelect.SetActive(cell is not null);
        // One marker serves all cells and is moved onto the chosen one.
        if (cell is not null) ImageSelect.Position = cell.Transform.Position;
    }

    private void OnClickButtonFree()
    {
        if (chosen is null) return;
        // Counted from 0, so the third cell gives 2. Server and rule receive this position instead
        // of an item id, so the cells have to stay in the order of the table row.
        var index = RewardItem.ShownCells().ToList().IndexOf(chosen);
        ChangePlayer<Reward>(
            EOpCode.RequestFreeItemCmd, new FreeItemRequest(item.Id, index),
            (player, _) => DevelopmentRules.Choose(player, item.Id, index, out var _),
            reward =>
            {
                ShowRewards([reward]);
                // Needs no check for a window closed meanwhile, since closing twice does nothing.
                OnClickButtonClose();
            });
    }
}
