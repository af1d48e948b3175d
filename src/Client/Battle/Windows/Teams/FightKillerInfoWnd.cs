namespace Client;

/// <summary>Shows a badge for each hero whom the player's own hero defeats. The more victories in a row, the better the badge.</summary>
public sealed class FightKillerInfoWnd : WindowComponent
{
    private const int BadgeCount = 6;

    public UIElement Badge = null!;
    public UIImage ImageBadge = null!;
    public EffectPlayer Fx = null!;

    public void BindKiller(ContinuousKillerData news)
    {
        if (!news.IsOwn || news.IsOver) return;
        ImageBadge.Picture = $"icon/streak/{Math.Min(news.Count, BadgeCount)}";
        Badge.SetActive(true);
        Badge.RestartTweens();
        Fx.Play("fx/window/upgrade");
        AudioPoolManager.Instance.PlaySound("snd/clash");
    }
}
