namespace Client;

/// <summary>Shows the time that is left to hit bosses, and the damage that the hero has dealt to them so far.</summary>
public class FightPveBossWnd : FightClockWnd
{
    /// <summary>How fast the shown number follows the real damage: it stays about 1 / CountSpeed seconds behind.</summary>
    private const float CountSpeed = 8;

    private const float LeapScale = 1.25f, LeapTime = 0.2f;

    public UIText TextTotalDamage = null!;

    private double shownDamage;

    protected override bool CountsDown => true;

    protected override void WhenFrame(float delta)
    {
        base.WhenFrame(delta);
        if (GamePveLevel.Instance is not { TotalDamage: > 0 and var total }) return;
        shownDamage = total - shownDamage < 1 ? total : shownDamage + (total - shownDamage) * (1 - MathF.Exp(-CountSpeed * Clock.UnscaledDelta));
        var text = UIHelper.FormatShortNumber((long)shownDamage);
        if (text == TextTotalDamage.Text) return;
        TextTotalDamage.Text = text;
        if (Tweens.IsPlaying(this)) return;
        Tweens.Value(LeapScale, 1, LeapTime, scale => TextTotalDamage.Transform.LocalScale = new Vector3(scale)).On(TweenClock.Unscaled).Id(this);
    }
}
