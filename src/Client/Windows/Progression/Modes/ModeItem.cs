namespace Client;

/// <summary>A mode in the list of all modes.</summary>
public sealed class ModeItem : TapCell
{
    public UIElement RootLock = null!, Rewards = null!;
    public UIText TextName = null!, TextDesc = null!, TextLockLv = null!, Nofify = null!;
    public UIImage ImageMode = null!;
    public RewardItem RewardItem = null!;

    /// <summary>Key of the mode's name. The key of the line below it is the same, with ".d" at its end.</summary>
    public string Caption
    {
        set
        {
            TextName.Key = value;
            TextDesc.Key = $"{value}.d";
        }
    }

    public string Picture
    {
        set => ImageMode.Picture = value;
    }

    public bool Locked
    {
        set
        {
            RootLock.SetActive(value);
            TextLockLv.SetActive(value);
        }
    }

    public void Bind(ModeDoor door, PlayerData player)
    {
        TextLockLv.Text = door.RefusalFor(player);
        Locked = TextLockLv.Text != "";
        Rewards.SetActive(door.Rewards.Length > 0);
        RewardItem.Fill(door.Rewards);
    }
}
