/*
 * Supplies the countdown window with a workshop order's times and the request that finishes it;
 * Bind has to choose the order first.
 */
namespace Client;

/// <summary>Shows how long an order of the workshop still takes.</summary>
public sealed class ShopMakeSpeedUpWnd() : SpeedUpWnd("craft.busy")
{
    private int job;

    /// <summary>
    /// Looked up by id each time; null once the order has left the table.
    /// </summary>
    protected override (long Start, long Duration)? Work =>
        PlayerManager.Instance.GetShopMakeTable().Get(job) is { } record ? (record.StartTime, record.Duration) : null;

    public void Bind(ShopMakeData record)
    {
        job = record.Id;
        UpdateInfo();
    }

    protected override void OnClickButtonConfirm() =>
        Finish(EOpCode.RequestMakeSpeedUpItemCmd, new MakeSpeedUpItemRequest(job), player => TownRules.SpeedUpJob(player, job));
}
