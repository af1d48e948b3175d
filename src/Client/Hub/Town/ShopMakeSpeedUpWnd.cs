namespace Client;

/// <summary>Shows how long an order of the workshop still takes.</summary>
public sealed class ShopMakeSpeedUpWnd() : SpeedUpWnd("craft.busy")
{
    private ShopMakeData? job;

    protected override (long, long)? Work => job is null ? null : (job.StartTime, job.Duration);

    public void Bind(ShopMakeData record)
    {
        job = record;
        UpdateInfo();
    }

    protected override void OnClickButtonConfirm()
    {
        if (job is { Id: var id })
            Finish(EOpCode.RequestMakeSpeedUpItemCmd, new MakeSpeedUpItemRequest(id), player => TownRules.SpeedUpJob(player, id));
    }
}
