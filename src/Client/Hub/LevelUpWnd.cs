namespace Client;

/// <summary>The player has reached a level: its number and what it gives.</summary>
public sealed class LevelUpWnd : WindowComponent
{
    public UIText TextLevel = null!;
    public RewardItem RewardItem = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    /// <summary>The rewards are only shown: whoever raised the level has given them.</summary>
    public void Bind(int level)
    {
        TextLevel.Text = $"{level}";
        RewardItem.Fill(PlayerLevelConfigTable.Instance.Get(level)?.Rewards ?? []);
        // After a battle its own fanfare still plays: a second one over it would be noise.
        AudioPoolManager.Instance.PlaySound(GameLevel.Instance is null ? "snd/level-up" : "snd/upgrade");
    }
}
