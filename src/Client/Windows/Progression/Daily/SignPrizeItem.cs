namespace Client;

/// <summary>The last day of a calendar: its prize is worth a few words.</summary>
public sealed class SignPrizeItem : SignItem
{
    public UIText TextName = null!, TextDesc = null!;

    public override void Bind(SignConfig row, ActivityStateData state)
    {
        base.Bind(row, state);
        if (row.Rewards is not [var prize, ..]) return;
        TextName.Text = UIHelper.GetRewardName(prize.MainType, prize.SubType);
        TextDesc.Key = ResourceRules.ItemOf(prize.MainType, prize.SubType)?.Desc;
    }
}
