/*
 * Fills one list of cells with avatars and one with frames, and keeps a selected number for each
 * kind apart from what the player wears. Opening a tab copies the worn numbers into the selection,
 * a tap on a cell changes one of them, and ShowChoice then redraws the preview, the marks and the
 * controls below. Only the switch button sends the selection to the server and writes it to the
 * player's data.
 */
namespace Client;

/// <summary>Shows the player's name and number, and lets him choose the avatar and the frame that others see.</summary>
public sealed class UserInfoWnd : WindowComponent
{
    public UIText TextName = null!, TextUserID = null!;
    public UIImage ImageAvatar = null!, ImageAvatarFrame = null!;
    public UIToggle ToggleAvatar = null!, ToggleAvatarFrame = null!;
    public UIElement ImageNofifyAvatar = null!, ImageNofifyAvatarFrame = null!;
    public UIScroll ScrollRectAvatar = null!, ScrollRectAvatarFrame = null!;
    public UIFlagItem UIFlagItemAvatar = null!, UIFlagItemAvatarFrame = null!;
    public UIElement TextUnLock = null!, TextSelected = null!;
    public UIButton ButtonSwitch = null!;

    private readonly List<UIFlagItem> avatars = [], frames = [];

    /// <summary>Numbers of the avatar and the frame that are selected. They are used only when the player confirms them.</summary>
    private int avatar, frame;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    private static PackageData Bag => Player.DevelopmentData.PackageData;

    private bool IsAvatarTab => ToggleAvatar.IsOn;

    public override void Init()
    {
        UIFlagItemAvatar.Fill(AvatarConfigTable.Instance.GetAll(), (cell, row) => Show(avatars, cell, row));
        UIFlagItemAvatarFrame.Fill(AvatarFrameConfigTable.Instance.GetAll(), (cell, row) => Show(frames, cell, row));
        ShowName();
        // Besides opening the first tab, this gives both selected numbers their first values;
        // until then they are 0.
        OnClickButtonAvatar();
        base.Init();
    }

    /// <summary>The player may return from the window in which he has changed his name.</summary>
    public override void OnShow() => ShowName();

    /// <summary>Updates the selection, and the badges on new pictures and on their tabs.</summary>
    public override void OnRefresh()
    {
        // The selected numbers are not read from the player again here, so a refresh keeps a
        // selection that is not confirmed yet.
        ShowChoice();
        foreach (var (cells, tab) in new[] { (avatars, ImageNofifyAvatar), (frames, ImageNofifyAvatarFrame) })
        {
            foreach (var cell in cells) cell.Nofify = NewItemOf(cell) is not null;
            tab.SetActive(cells.Exists(cell => NewItemOf(cell) is not null));
        }
    }

    private static void Show(List<UIFlagItem> cells, UIFlagItem cell, AvatarPictureConfig picture)
    {
        cell.Config = picture;
        cells.Add(cell);
    }

    /// <summary>
    /// An UnlockItemId of 0 means that the picture needs no item. A missing row counts as not
    /// owned, which keeps the switch button hidden.
    /// </summary>
    private static bool IsOwned(AvatarPictureConfig? picture) =>
        picture is not null && (picture.UnlockItemId == 0 || Bag.GetItemByConfigId(picture.UnlockItemId) is not null);

    /// <summary>
    /// Returns the item itself, because OnClickItem passes it on to be marked as seen. Pictures
    /// without an unlock item never count as new.
    /// </summary>
    private static PackageItemData? NewItemOf(UIFlagItem cell) =>
        cell.Config is { UnlockItemId: > 0 } picture && Bag.GetItemByConfigId(picture.UnlockItemId) is { EquipExt.IsNew: true } item ? item : null;

    private void ShowName()
    {
        TextName.Literal(Player.UserAttributes.Name);
        TextUserID.Text = LanguageManager.Instance.LanguageFormat("user.id", Player.UserId);
    }

    private void OnClickButtonAvatar() => Select(isAvatar: true);

    private void OnClickButtonAvatarFrame() => Select(isAvatar: false);

    /// <summary>Opens a tab. A selection on the other tab that was not confirmed is dropped.</summary>
    private void Select(bool isAvatar)
    {
        // Both numbers are reset because the switch button sends both. With avatar 1 and frame 5
        // worn, a tap on avatar 3 followed by a change of tab restores 1, so confirming frame 6
        // sends 1 and 6.
        avatar = Player.UserAttributes.AvatarId;
        frame = Player.UserAttributes.AvatarFrameId;
        ToggleAvatar.IsOn = isAvatar;
        ToggleAvatarFrame.IsOn = !isAvatar;
        ScrollRectAvatar.SetActive(isAvatar);
        ScrollRectAvatarFrame.SetActive(!isAvatar);
        (isAvatar ? ScrollRectAvatar : ScrollRectAvatarFrame).NormalizedPosition = new Vector2(0, 1);
        ShowChoice();
    }

    private void ShowChoice()
    {
        AvatarPictureConfig? avatarRow = AvatarConfigTable.Instance.Get(avatar), frameRow = AvatarFrameConfigTable.Instance.Get(frame);
        ImageAvatar.Load(avatarRow?.Icon ?? "");
        ImageAvatarFrame.Load(frameRow?.Icon ?? "");
        foreach (var cell in avatars.Concat(frames))
        {
            cell.Focus = cell.Config == avatarRow || cell.Config == frameRow;
            cell.Locked = !IsOwned(cell.Config);
        }

        // Exactly one of the three elements below is visible: the lock text if the picture is not
        // owned, the button if it is owned but not worn, the other text if it is worn.
        var isOwned = IsOwned(IsAvatarTab ? avatarRow : frameRow);
        var isWorn = IsAvatarTab ? avatar == Player.UserAttributes.AvatarId : frame == Player.UserAttributes.AvatarFrameId;
        TextUnLock.SetActive(!isOwned);
        ButtonSwitch.SetActive(isOwned && !isWorn);
        TextSelected.SetActive(isOwned && isWorn);
    }

    private void OnClickItem(UIFlagItem cell)
    {
        // A locked picture can be selected too, which shows it in the preview without offering the
        // switch button.
        if (NewItemOf(cell) is { } item) MarkAsSeen(item);
        if (IsAvatarTab) avatar = cell.Config!.Id;
        else frame = cell.Config!.Id;
        ShowChoice();
    }

    private void OnClickButtonSwitch()
    {
        // Local copies make the request and the change to the player use the same numbers, even if
        // a tap alters the fields in between.
        var avatarId = avatar;
        var frameId = frame;
        ChangePlayer(EOpCode.RequestUpdateUserAttribCmd, new UpdateUserAttribRequest(avatarId, frameId), player =>
        {
            player.UserAttributes.AvatarId = avatarId;
            player.UserAttributes.AvatarFrameId = frameId;
            return Refusal.None;
        });
    }

    private void OnClickButtonChangeName() => OpenInPlace<ChangeNameWnd>();

    private void OnClickButtonUserID()
    {
        // Copies the bare number, without the words that surround it in TextUserID.
        Device.Copy($"{Player.UserId}");
        Tip("user.copied");
    }
}
