namespace Client;

// What windows promise and what they give.
public static partial class UIHelper
{
    /// <summary>Fills a row or grid with cells, which take the place of the last ones. Its template stays hidden.</summary>
    public static void ShowRewards(UIFlow grid, RewardItem template, IEnumerable<Reward> rewards)
    {
        foreach (var old in grid.Object.GetAll<RewardItem>().Where(cell => cell != template && cell.Transform.Parent == grid.Transform)) old.Object.Destroy();
        foreach (var reward in rewards)
        {
            var cell = UIExtensions.InstantiateLocal(template, grid).Get<RewardItem>()!;
            cell.Reward = reward;
            cell.SetActive(true);
        }
    }

    /// <summary>Gives the player what the server has given him, and shows it.</summary>
    public static void TakeRewards(IReadOnlyList<Reward> rewards)
    {
        if (rewards.Count == 0) return;
        Window<RewardWnd>.OpenAsync(window => window.BindReward(rewards));
        ResourceRules.ApplyRewards(PlayerManager.Instance.PlayerData, rewards);
    }
}
