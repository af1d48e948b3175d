namespace Client;

/// <summary>Shows that the player has reached a new level, and its rewards.</summary>
public sealed class LevelUpWnd : WindowComponent
{
    public UIText TextLevel = null!;
    public RewardItem RewardItem = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    /// <summary>Shows a level and its rewards. The player has them already: they are given when the level rises.</summary>
    public void Bind(int level)
    {
        TextLevel.Text = $"{level}";
        RewardItem.Fill(PlayerLevelConfigTable.Instance.Get(level)?.Rewards ?? []);
        // After a battle the fanfare of its result is still playing. A second one at the same time would be noise.
        AudioPoolManager.Instance.PlaySound(GameLevel.Instance is null ? "snd/level-up" : "snd/upgrade");
    }
}
