namespace Client;

/// <summary>What all rankings share: the week's last hours, and faces that lead to their players.</summary>
public abstract class RankingWnd : WindowComponent
{
    public UIText TextTime = null!;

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

    protected void StartCountdown()
    {
        ShowTime();
        Tweens.Kill(this);
        Tweens.Call(1, ShowTime).Loops(-1).On(TweenClock.Unscaled).Id(this);
    }

    private void ShowTime()
    {
        var now = TimeHelper.ServerDateTime;
        var left = TimeHelper.GetNextWeekday(now, DayOfWeek.Sunday) - now;
        TextTime.Text = LanguageManager.Instance.LanguageFormat("rank.time", TimeHelper.ConvertSecondsToDHMS((int)left.TotalSeconds));
    }

    protected void OnCLickButtonRankItem(RankFace item)
    {
        if (item.UserId == 0) return;
        Ask(EOpCode.RequestPlayerDataCmd, new PlayerDataRequest(item.UserId), static reply =>
        {
            if (reply.Get<PlayerData>() is { } player) Window<PlayerInfoWnd>.OpenAsync(window => window.Bind(player));
        });
    }
}
