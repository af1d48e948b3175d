namespace Client;

/// <summary>Shows the time that is left to hit bosses, and the damage that the hero has dealt to them so far.</summary>
public class FightPveBossWnd : FightClockWnd
{
    /// <summary>How fast the shown number follows the real damage: it stays about 1 / Speed seconds behind.</summary>
    private const float Speed = 8;

    private const float LeapScale = 1.25f, LeapTime = 0.2f;

    public UIText TextTotalDamage = null!;

    private double counted;

    protected override bool CountsDown => true;

    protected override void WhenFrame(float delta)
    {
        base.WhenFrame(delta);
        if (GamePveLevel.Instance is not { TotalDamage: > 0 and var total }) return;
        counted = total - counted < 1 ? total : counted + (total - counted) * (1 - MathF.Exp(-Speed * Clock.UnscaledDelta));
        var text = UIHelper.FormatShortNumber((long)counted);
        if (text == TextTotalDamage.Text) return;
        TextTotalDamage.Text = text;
        if (Tweens.IsPlaying(this)) return;
        Tweens.Value(LeapScale, 1, LeapTime, scale => TextTotalDamage.Transform.LocalScale = new Vector3(scale)).On(TweenClock.Unscaled).Id(this);
    }
}
