namespace Client;

/// <summary>What all rankings share: the time that is left, and faces that lead to their players.</summary>
public abstract class RankingWnd : WindowComponent
{
    public UIText TextTime = null!;

    /// <summary>Until the places are rewarded.</summary>
    protected virtual TimeSpan TimeLeft => TimeHelper.GetNextWeekday(TimeHelper.ServerDateTime, DayOfWeek.Sunday) - TimeHelper.ServerDateTime;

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

    protected void OnCLickButtonRankItem(RankFace item)
    {
        if (item.UserId == 0) return;
        Ask(EOpCode.RequestPlayerDataCmd, new PlayerDataRequest(item.UserId), static reply =>
        {
            if (reply.Get<PlayerData>() is { } player) Window<PlayerInfoWnd>.OpenAsync(window => window.Bind(player));
        });
    }

    private void ShowTime() => TextTime.Text = LanguageManager.Instance.LanguageFormat("rank.time", TimeHelper.ConvertSecondsToDHMS((int)TimeLeft.TotalSeconds));
}
