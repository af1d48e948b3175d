namespace Client;

// What windows give.
public static partial class UIHelper
{
    /// <summary>Gives the player what the server has given him, and shows it.</summary>
    public static void TakeRewards(IReadOnlyList<Reward> rewards)
    {
        ShowRewards(rewards);
        ResourceRules.ApplyRewards(PlayerManager.Instance.PlayerData, rewards);
    }

    public static void ShowRewards(IReadOnlyCollection<Reward> rewards)
    {
        if (rewards.Count > 0) Window<RewardWnd>.OpenAsync(window => window.BindReward(rewards));
    }
}
