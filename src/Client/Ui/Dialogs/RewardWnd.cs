namespace Client;

/// <summary>Shows the rewards that the player has just got, the best first. When he closes it, money flies to its counters.</summary>
public sealed class RewardWnd : WindowComponent
{
    public UIFlow Grid = null!;
    public RewardItem RewardItem = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public void BindReward(Reward reward) => BindReward([reward]);

    public void BindReward(IEnumerable<Reward>? rewards)
    {
        if (rewards is null) return;
        var sorted = DropRoller.SortRewards([.. Gather(rewards.SelectMany(Unpack))]);
        RewardItem.Fill(sorted);
        if (sorted.FirstOrDefault(IsHero) is { } hero) Introduce(hero.SubType);
        else Celebrate();
    }

    private static bool IsHero(Reward reward) =>
        reward.MainType == (int)ERewardMainType.Item && ItemConfigTable.Instance.Get(reward.SubType)?.MainType == (int)EItemMain.HERO;

    /// <summary>Shows a new hero in a window of his own first. The other rewards follow when it closes.</summary>
    private void Introduce(int hero)
    {
        Window<RewardHeroWnd>.OpenAsync(window => window.Bind(hero));
        Window<RewardHeroWnd>.OnClose = () =>
        {
            Window<RewardWnd>.Show();
            Celebrate();
        };
        Window<RewardWnd>.Hide();
    }

    private void Celebrate()
    {
        if (IsDestroyed) return;
        AudioPoolManager.Instance.PlaySound("snd/claim");
        this.RestartTweens();
    }

    /// <summary>Replaces reward packs by their contents. The server has rolled the same ones, because both use the player's random seed.</summary>
    private static IEnumerable<Reward> Unpack(Reward reward) => (ERewardMainType)reward.MainType switch
    {
        ERewardMainType.Reward =>
            ResourceRules.RollRewardPack(PlayerManager.Instance.GetUserAttributes().RollSeed, reward.SubType, reward.Number) ?? [],
        ERewardMainType.Money or ERewardMainType.Exp or ERewardMainType.Item => [reward],
        _ => [],
    };

    /// <summary>Adds up rewards of the same kind, for example the gems of several chests.</summary>
    private static IEnumerable<Reward> Gather(IEnumerable<Reward> rewards) => rewards.GroupBy(reward => (reward.MainType, reward.SubType),
        static (kind, same) => new Reward(kind.MainType, kind.SubType, (int)Math.Min(same.Sum(reward => (long)reward.Number), int.MaxValue)));

    protected override void OnClickButtonClose()
    {
        if (Window<ResourcesWnd>.Instance is { } counters)
        {
            foreach (var cell in RewardItem.ShownCells()) Fly(cell, counters);
        }
        Window<RewardWnd>.Close();
    }

    private static void Fly(RewardItem cell, ResourcesWnd counters)
    {
        if (cell.Reward is not { } reward) return;
        var coins = CoinsPoolManager.Instance;
        var from = cell.Transform.Position;
        switch ((ERewardMainType)reward.MainType, (EMoneySubType)reward.SubType)
        {
            case (ERewardMainType.Exp, _):
                coins.SpawnExp(from, counters.TextLevel.Transform.Position, reward.Number);
                break;
            case (ERewardMainType.Money, EMoneySubType.Gold):
                coins.SpawnGold(from, counters.TextGold.Transform.Position, reward.Number);
                break;
            case (ERewardMainType.Money, EMoneySubType.Gem):
                coins.SpawnGem(from, counters.TextGem.Transform.Position, reward.Number);
                break;
            case (ERewardMainType.Money, EMoneySubType.Energe):
                coins.SpawnEnerge(from, counters.TextEnerge.Transform.Position, reward.Number);
                break;
        }
    }
}
