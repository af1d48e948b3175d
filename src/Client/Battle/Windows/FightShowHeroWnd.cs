namespace Client;

/// <summary>Shows a hero who has just been called, beside the button for him. He disappears after a moment, so that he does not hide the battle.</summary>
public sealed class FightShowHeroWnd : WindowComponent
{
    private const float SlideTime = 0.18f, DisplayTime = 2.6f;

    public UIElement Root = null!;
    public UIImage ImageIcon = null!;

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    public void Bind(int hero)
    {
        ImageIcon.Load(GetFigure("show", hero));
        if (Window<FightControlWnd>.Instance?.CalledFrom is { } portrait) Root.Position = Root.Position with { Y = portrait.Position.Y };
        var shownPosition = Root.At;
        var hiddenPosition = Root.At with { X = -Root.Size.X };
        Root.At = hiddenPosition;
        SlideTo(shownPosition, Ease.OutBack);
        Tweens.Call(SlideTime + DisplayTime, () => SlideTo(hiddenPosition, Ease.InQuad).OnDone(() => Window<FightShowHeroWnd>.Close())).Id(this);
    }

    private Tween SlideTo(Vector2 position, Ease ease) => Tweens.Move(Root, position, SlideTime).Ease(ease).Id(this);
}
