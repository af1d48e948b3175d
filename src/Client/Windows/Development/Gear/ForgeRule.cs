namespace Client;

/// <summary>What becomes of a thing at the forge.</summary>
/// <param name="Material">The item that is used up.</param>
/// <param name="Needed">How many of it.</param>
/// <param name="Result">The item that comes of it.</param>
public readonly record struct ForgeRule(int Material, int Needed, int Result)
{
    public GoodsEntry Price => new() { MainType = (int)ERewardMainType.Item, SubType = Material, Number = Needed };
}
