namespace Client;

// What windows give.
public static partial class UIHelper
{
    /// <summary>Gives the player what the server has given him, and shows it.</summary>
    public static void TakeRewards(IReadOnlyList<Reward> rewards)
    {
        if (rewards.Count == 0) return;
        Window<RewardWnd>.OpenAsync(window => window.BindReward(rewards));
        ResourceRules.ApplyRewards(PlayerManager.Instance.PlayerData, rewards);
    }
}
