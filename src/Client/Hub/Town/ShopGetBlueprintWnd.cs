namespace Client;

/// <summary>Shows a new recipe, which the player gets for making enough pieces of a simpler one.</summary>
public sealed class ShopGetBlueprintWnd : WindowComponent
{
    public UIText TextName = null!;
    public RewardItem UIItemGen = null!;

    public void Bind(ShopGenConfig recipe)
    {
        TextName.Key = recipe.Name;
        UIItemGen.Reward = new Reward((int)ERewardMainType.Item, recipe.ResultItemId, 1);
        UIItemGen.Count = 0;
        AudioPoolManager.Instance.PlaySound("snd/unlock");
    }
}
