namespace Client;

/// <summary>The last day of a calendar, which also shows name and description of its prize.</summary>
public sealed class SignPrizeItem : SignItem
{
    public UIText TextName = null!, TextDesc = null!;

    public override void Bind(SignConfig row, ActivityStateData state)
    {
        base.Bind(row, state);
        if (RewardItem is not [{ Reward: { } prize }, ..]) return;
        TextName.Text = UIHelper.GetRewardName(prize.MainType, prize.SubType);
        TextDesc.Key = ResourceRules.ItemOf(prize.MainType, prize.SubType)?.Desc;
    }
}
