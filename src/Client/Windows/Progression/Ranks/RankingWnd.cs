namespace Client;

/// <summary>The base of all ranking windows. A tap on a player opens his profile.</summary>
public abstract class RankingWnd : WindowComponent
{
    public override void Init()
    {
        base.Init();
        Window<ResourcesWnd>.Hide();
    }

    public override void UnInit()
    {
        Window<ResourcesWnd>.Show();
        base.UnInit();
    }

    protected void OnCLickButtonRankItem(RankedPlayerItem item)
    {
        if (item.UserId == 0) return;
        QueryServer(EOpCode.RequestPlayerDataCmd, new PlayerDataRequest(item.UserId), static reply =>
        {
            if (reply.Get<PlayerData>() is { } player) Window<PlayerInfoWnd>.OpenAsync(window => window.Bind(player));
        });
    }
}
