namespace Client;

/// <summary>Shows a new recipe, which the player gets for making enough pieces of a simpler one.</summary>
public sealed class ShopGetBlueprintWnd : WindowComponent
{
    public UIText TextName = null!;
    public RewardItem UIItemGen = null!;

    public void Bind(ShopGenConfig recipe)
    {
        TextName.Key = recipe.Name;
        UIItemGen.ShowItem(recipe.ResultItemId);
        AudioPoolManager.Instance.PlaySound("snd/unlock");
    }
}
