namespace Client;

/// <summary>What a piece of work at the forge uses up, and what it makes.</summary>
/// <param name="Material">Id of the item that is used up.</param>
/// <param name="Needed">Number of those items.</param>
/// <param name="Result">Id of the item that is made.</param>
public readonly record struct ForgeRule(int Material, int Needed, int Result)
{
    public GoodsEntry Price => new() { MainType = (int)ERewardMainType.Item, SubType = Material, Number = Needed };
}
