namespace Client;

/// <summary>The shop of an event, in which the player pays with the event's token.</summary>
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
