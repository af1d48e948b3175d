namespace Client;

/// <summary>What was just won, the best first. Money flies to its counters when the player takes it.</summary>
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

    /// <summary>A new hero has the stage to himself; everything else waits.</summary>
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

    /// <summary>Packs are opened: the server has rolled the same things from the same seed.</summary>
    private static IEnumerable<Reward> Unpack(Reward reward) => (ERewardMainType)reward.MainType switch
    {
        ERewardMainType.Reward =>
            ResourceRules.RollRewardPack(PlayerManager.Instance.GetUserAttributes().RollSeed, reward.SubType, reward.Number) ?? [],
        ERewardMainType.Money or ERewardMainType.Exp or ERewardMainType.Item => [reward],
        _ => [],
    };

    /// <summary>Several chests are opened at once: their gems are one heap.</summary>
    private static IEnumerable<Reward> Gather(IEnumerable<Reward> rewards) => rewards.GroupBy(reward => (reward.MainType, reward.SubType),
        static (kind, heap) => new Reward(kind.MainType, kind.SubType, (int)Math.Min(heap.Sum(reward => (long)reward.Number), int.MaxValue)));

    protected override void OnClickButtonClose()
    {
        if (Window<ResourcesWnd>.Instance is { } counters)
        {
            foreach (var cell in Grid.Transform.Children.Select(child => child.Get<RewardItem>()!)) Fly(cell, counters);
        }
        Window<RewardWnd>.Close(true);
    }

    private static void Fly(RewardItem cell, ResourcesWnd counters)
    {
        if (cell.Reward is not { } reward) return;
        var (coins, from) = (CoinsPoolManager.Instance, cell.Transform.Position);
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
