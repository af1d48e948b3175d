namespace Client;

/// <summary>A slot for material at the forge.</summary>
public sealed class ForgeSlot : UIView
{
    public RewardItem RewardItem = null!;

    /// <summary>Whether the player has the material for this slot.</summary>
    public bool IsFull { get; private set; }

    private UIElement Cell => RewardItem.Element;

    /// <param name="material">Id of the item that the slot needs.</param>
    /// <param name="isFull">Whether the player has the item.</param>
    public void Bind(int material, bool isFull)
    {
        Stop();
        IsFull = isFull;
        Cell.At = Vector2.Zero;
        Cell.LocalScale = Vector3.One;
        RewardItem.ShowItem(material);
        RewardItem.Object.GetOrAdd<UIGroup>().Alpha = isFull ? 1 : 0.5f;
    }

    /// <summary>Moves the material into the result.</summary>
    public void FlyTo(UIElement target, float delay, float seconds)
    {
        var offset = UIHelper.GetLocalRect(target, (UIElement)Transform).Centre - UIHelper.GetLocalRect(Cell, (UIElement)Transform).Centre;
        Tweens.Move(Cell, offset, seconds).Delay(delay).Ease(Ease.InQuad).On(TweenClock.Unscaled).Id(this);
        Tweens.Scale(Cell, 0, seconds).Delay(delay).Ease(Ease.InQuad).On(TweenClock.Unscaled).Id(this);
    }

    protected override void WhenDestroyed() => Stop();

    private void Stop() => Tweens.Kill(this);
}
