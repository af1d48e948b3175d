using Client;
using Data;
using Engine;

namespace Tests;

/// <summary>A window that shows the player's gold and counts how often it is refreshed.</summary>
internal class TestPage : WindowComponent
{
    public UIText TextMoney = null!;

    public int Refreshes { get; private set; }

    /// <summary>Pays this price for a new name.</summary>
    public void Buy(int price) => Spend([new GoodsEntry { MainType = 1, SubType = 1, Number = price }], EOpCode.RequestRenameCmd, new RenameRequest("Mirelle"),
        player => ResourceRules.ConsumeMoney(player, 1, price));

    public void OpenOtherInPlace() => OpenInPlace<OtherPage>(_ => { });

    public override void OnRefresh()
    {
        Refreshes++;
        TextMoney.Text = $"{PlayerManager.Instance.GetUserAttributes().Gold}";
    }
}

internal sealed class OtherPage : TestPage
{
    public override EWindowOrder OrderLayer => EWindowOrder.UI2;
}

internal sealed class CoveringPage : TestPage
{
    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public override bool HasFullScreen => true;
}

internal sealed class HalfCoveringPage : TestPage
{
    public override bool HasHalfScreen => true;
}

/// <summary>A window without a layout.</summary>
internal sealed class MissingPage : WindowComponent;
