namespace Client;

/// <summary>The shop of an event, in which the player pays with the event's token.</summary>
public abstract class EventShopWnd(GameEvent gameEvent) : ModeShopWnd
{
    public EventHead EventHead = null!;

    public override bool HasHalfScreen => false;

    protected GameEvent Event => gameEvent;

    public override void Init()
    {
        EventHead.Bind(gameEvent);
        base.Init();
        BindShop(gameEvent.ShopType, gameEvent.Token);
    }

    protected override IEnumerable<ShopConfig> Arrange(IEnumerable<ShopConfig> rows) => rows;
}
