namespace Client;

/// <summary>The workshop has made enough of one thing to know how a better one is made.</summary>
public sealed class ShopGetBlueprintWnd : WindowComponent
{
    public UIText TextName = null!;
    public RewardItem UIItemGen = null!;

    public void Bind(ShopGenConfig recipe)
    {
        TextName.Key = recipe.Name;
        (UIItemGen.Reward, UIItemGen.Count) = (new Reward((int)ERewardMainType.Item, recipe.ResultItemId, 1), 0);
        AudioPoolManager.Instance.PlaySound("snd/unlock");
    }
}
