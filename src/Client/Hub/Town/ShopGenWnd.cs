namespace Client;

/// <summary>The recipes of the workshop, the best ones first.</summary>
public sealed class ShopGenWnd : WindowComponent
{
    public UIElement Root = null!;

    /// <summary>Filters of the list: the first for everything, the others for one kind of equipment each.</summary>
    public UIToggle[] ToggleType = null!;

    public UIItemGen UIItemGen = null!;

    private EItemEquipSub shownType = EItemEquipSub.None;

    public override void Init()
    {
        base.Init();
        InitList();
        Window<ResourcesWnd>.Instance?.InitType(ResourcesWnd.Materials);
    }

    public override void UnInit()
    {
        Window<ResourcesWnd>.Instance?.InitType(ResourcesWnd.Money);
        base.UnInit();
    }

    /// <summary>Fills the list. Cells keep their order, and each keeps the state that its recipe had when the window was opened.</summary>
    private void InitList()
    {
        foreach (var (type, tab) in ToggleType.Index()) tab.IsOn = type == (int)shownType;
        foreach (var recipe in ShopGenConfigTable.Instance.GetAll().OrderByDescending(recipe => recipe.Id))
        {
            if (ItemConfigTable.Instance.Get(recipe.ResultItemId) is not { } product || !Player.IsRecipeVisible(recipe)) continue;
            var cell = UIItemGen.CellOf($"{recipe.Id}");
            if (cell.ShopGenConfig is null) cell.Bind(recipe, product);
            cell.AlramCount = Player.TownData.MakeTable.CountByRecipe(recipe.Id);
            cell.SetActive(shownType == EItemEquipSub.None || product.SubType == (int)shownType);
        }
    }

    private void OnClickButtonType(int type)
    {
        shownType = (EItemEquipSub)type;
        InitList();
    }

    private void OnClickButtonItemGen(UIItemGen cell)
    {
        var recipe = cell.ShopGenConfig!;
        var count = cell.Num;
        if (UIItemGen.FindObstacle(recipe) is not "" and var obstacle) Tip(obstacle);
        else if (Player.GetFreeMakeSlots() < 1) Tip("craft.full");
        else Spend(cell.Price, EOpCode.RequestMakeItemCmd, new MakeItemRequest(recipe.Id, count), player => TownRules.Order(player, recipe.Id, count), () =>
        {
            AudioPoolManager.Instance.PlaySound("snd/order");
            Tip("craft.ordered", UIHelper.GetRewardName((int)ERewardMainType.Item, recipe.ResultItemId), count);
            if (IsDestroyed) return;
            InitList();
            if (Player.GetFreeMakeSlots() < 1) OnClickButtonClose();
        });
    }
}
