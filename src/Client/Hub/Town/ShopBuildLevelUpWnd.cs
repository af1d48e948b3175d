namespace Client;

/// <summary>Shows that a building has reached a new level, and what it does better now or which recipe the workshop gets for it.</summary>
public sealed class ShopBuildLevelUpWnd : WindowComponent
{
    public UIImage ImageBuild = null!;
    public UIText TextLevel = null!, TextName = null!, TextRecipe = null!;
    public RewardItem UIItemGen = null!;
    public UIItemUpgradeResources UIItemUpgradeResourcesPrevious = null!, UIItemUpgradeResourcesNext = null!;

    /// <param name="row">Row of the building at its new level.</param>
    public void Bind(ShopBuildConfig row)
    {
        var texts = LanguageManager.Instance;
        ImageBuild.Load($"icon/build/{row.Id}");
        TextLevel.Text = texts.LanguageFormat("build.level", row.Level);
        TextName.Text = texts.GetValue(row.Name);
        var recipe = row.Id == BuildingIds.TownHall ? ShopGenConfigTable.Instance.GetAll().Find(candidate => candidate.NeedMainLevel == row.Level) : null;
        UIItemGen.SetActive(recipe is not null);
        TextRecipe.SetActive(recipe is not null);
        if (recipe is not null)
        {
            UIItemGen.ShowItem(recipe.ResultItemId);
            // For better equipment the player also has to make some simpler pieces first.
            TextRecipe.Text = texts.LanguageFormat(Player.IsRecipeLocked(recipe) ? "build.recipe.near" : "build.recipe", texts.GetValue(recipe.Name));
        }
        var previous = recipe is null ? ShopBuildConfigTable.Instance.Get(row.Id, row.Level - 1) : null;
        UIItemUpgradeResourcesPrevious.SetActive(previous is not null);
        UIItemUpgradeResourcesNext.SetActive(previous is not null);
        if (previous is not null) BuildingGains.Show(UIItemUpgradeResourcesPrevious, UIItemUpgradeResourcesNext, previous, row);
        AudioPoolManager.Instance.PlaySound("snd/upgrade");
    }
}
