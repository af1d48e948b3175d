namespace Client;

/// <summary>Lets the player drag the window of recipes up, to see more of them, or down, to close it. On a list this works only at its ends.</summary>
public sealed class ShopGenWndDrag : Component
{
    /// <summary>Limits of the height, and the height to which a lower window returns. Below the minimum the window closes.</summary>
    private const float MaxHeight = 2000, MinHeight = 750, DefaultHeight = 1500;

    /// <summary>Seconds in which the window returns to that height.</summary>
    private const float RiseTime = 0.1f;

    /// <summary>The element whose height changes.</summary>
    private UIElement Sheet => Window<ShopGenWnd>.Instance!.Root;

    private float Height
    {
        get => Sheet.SizeDelta.Y;
        set => Sheet.SizeDelta = Sheet.SizeDelta with { Y = Math.Clamp(value, 0, MaxHeight) };
    }

    protected override void WhenDragged(PointerEvent press)
    {
        if (Get<UIScroll>() is not { NormalizedPosition.Y: > 0 and < 1 }) Height += press.Delta.Y * ((UIElement)Sheet.Parent!).Size.Y / Device.ScreenSize.Y;
    }

    protected override void WhenDragEnded(PointerEvent press)
    {
        Tweens.Kill(this);
        if (Height < MinHeight) Window<ShopGenWnd>.Close();
        else if (Height < DefaultHeight)
            Tweens.Value(Height, DefaultHeight, RiseTime, height => Height = height).Ease(Ease.InOutQuad).On(TweenClock.Unscaled).Id(this);
    }

    protected override void WhenDestroyed() => Tweens.Kill(this);
}
