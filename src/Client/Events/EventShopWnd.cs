namespace Client;

/// <summary>Sells for the token of an event.</summary>
public abstract class EventShopWnd(GameEvent one) : ModeShopWnd
{
    public EventHead EventHead = null!;

    public override bool HasHalfScreen => false;

    protected GameEvent Event => one;

    public override void Init()
    {
        EventHead.Bind(one);
        base.Init();
        BindShop(one.ShopType, one.Token);
    }

    protected override IEnumerable<ShopConfig> Arrange(IEnumerable<ShopConfig> rows) => rows;
}
