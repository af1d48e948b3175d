namespace Client;

/// <summary>The picture of an event with a stand for a figure, which windows over it show. Whoever opens it closes it.</summary>
public abstract class EventBackdropWnd(GameEvent one) : BackdropWnd
{
    public UIImage ImageBackdrop = null!;
    public UIElement Stand = null!;

    public override void Init()
    {
        base.Init();
        Stand.Tone = one.Tone;
        ImageBackdrop.Load($"{one.Picture}/stage");
    }
}
