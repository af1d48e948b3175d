namespace Client;

/// <summary>Shows that the player has reached a new level, and its rewards.</summary>
public sealed class LevelUpWnd : WindowComponent
{
    public UIText TextLevel = null!;
    public RewardItem RewardItem = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    /// <summary>Shows a level and its rewards. The player has them already: they are given when the level rises.</summary>
    /// <param name="level">The level that the player has reached.</param>
    /// <param name="gained">Number of levels that he has gained at once. The rewards of all of them are shown.</param>
    public void Bind(int level, int gained = 1)
    {
        TextLevel.Text = $"{level}";
        var rewards = new List<Reward>();
        foreach (var goods in Enumerable.Range(level - gained + 1, gained).SelectMany(reached => PlayerLevelConfigTable.Instance.Get(reached)?.Rewards ?? []))
            ResourceRules.MergeInto(rewards, goods.MainType, goods.SubType, goods.Number);
        RewardItem.Fill(rewards);
        // After a battle the fanfare of its result is still playing. A second one at the same time would be noise.
        AudioPoolManager.Instance.PlaySound(GameLevel.Instance is null ? "snd/level-up" : "snd/upgrade");
    }
}
