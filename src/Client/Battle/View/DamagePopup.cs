namespace Client;

/// <summary>A number or a word that springs up where a unit was hit.</summary>
public sealed class DamagePopup : PoolItemBase
{
    private const float PopTime = 0.1f, FadeInTime = 0.05f, FadeOutFrom = 0.3f, FadeOutTime = 0.3f;

    /// <summary>Seconds for which points of mini-games are shown, and the speed at which they rise, in units a second.</summary>
    private const float ScoreTime = 1.5f, ScoreRise = 0.7f;

    private float timeLeft, rise;
    private Vector3 position;

    public UIElement Root = null!;
    public UIGroup CanvasGroup = null!;
    public UIText TextDamage = null!;

    public override void OnDespawned()
    {
        Tweens.Kill(this);
        CanvasGroup.Alpha = 0;
        rise = 0;
    }

    public void SetPos(Vector3 pos) => position = pos;

    public void SetText(string text) => TextDamage.Text = text;

    /// <summary>Sets for how many seconds the popup is shown.</summary>
    public void SetDelay(float seconds) => timeLeft = seconds;

    public void SetDefault() => Animate(startSize: 40, peakSize: 80);

    public void SetCritical() => Animate(startSize: 45, peakSize: 90);

    /// <summary>Shows points of a mini-game: larger and for longer, since little else is on the screen.</summary>
    public void SetScore()
    {
        timeLeft = ScoreTime;
        rise = ScoreRise;
        Animate(startSize: 110, peakSize: 170, ScoreTime - FadeOutFrom);
    }

    /// <summary>Keeps the popup over its position in the arena while the camera moves.</summary>
    public override bool OnUpdate(float delta)
    {
        if ((timeLeft -= delta) <= 0) return false;
        position.Y += rise * delta;
        UIPlacement.PutOver(Transform, position, WindowManager.RootDamagePopup);
        return true;
    }

    /// <param name="startSize">Font size at the beginning and in the end.</param>
    /// <param name="peakSize">Font size in between.</param>
    /// <param name="fadeOutTime">Seconds in which the popup fades away.</param>
    private void Animate(float startSize, float peakSize, float fadeOutTime = FadeOutTime)
    {
        var startScale = startSize / TextDamage.FontSize;
        var peakScale = peakSize / TextDamage.FontSize;
        Tweens.Kill(this);
        Root.LocalScale = new Vector3(startScale);
        CanvasGroup.Alpha = 0;
        Tweens.Sequence().On(TweenClock.Unscaled).Id(this)
            .Append(Tweens.Scale(Root, peakScale, PopTime).Ease(Ease.InOutQuad))
            .Append(Tweens.Scale(Root, startScale, PopTime).Ease(Ease.InOutQuad))
            .Insert(0, Tweens.Fade(CanvasGroup, 1, FadeInTime).Ease(Ease.InOutQuad))
            .Insert(FadeOutFrom, Tweens.Fade(CanvasGroup, 0, fadeOutTime).Ease(Ease.InOutQuad));
    }
}
