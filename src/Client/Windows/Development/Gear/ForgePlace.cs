namespace Client;

/// <summary>A place for material at the forge.</summary>
public sealed class ForgePlace : UIView
{
    public RewardItem RewardItem = null!;

    /// <summary>The player has what belongs here.</summary>
    public bool IsFull { get; private set; }

    private UIElement Cell => RewardItem.Element;

    /// <param name="material">The item that belongs here.</param>
    /// <param name="isFull">The player has it.</param>
    public void Bind(int material, bool isFull)
    {
        Stop();
        IsFull = isFull;
        (Cell.At, Cell.LocalScale) = (Vector2.Zero, Vector3.One);
        (RewardItem.Reward, RewardItem.Count) = (new Reward((int)ERewardMainType.Item, material, 1), 0);
        RewardItem.Object.GetOrAdd<UIGroup>().Alpha = isFull ? 1 : 0.5f;
    }

    /// <summary>Lets what lies here flow into the result.</summary>
    public void FlyTo(UIElement target, float delay, float seconds)
    {
        var way = UIHelper.GetLocalRect(target, (UIElement)Transform).Centre - UIHelper.GetLocalRect(Cell, (UIElement)Transform).Centre;
        Tweens.Move(Cell, way, seconds).Delay(delay).Ease(Ease.InQuad).On(TweenClock.Unscaled).Id(this);
        Tweens.Scale(Cell, 0, seconds).Delay(delay).Ease(Ease.InQuad).On(TweenClock.Unscaled).Id(this);
    }

    protected override void WhenDestroyed() => Stop();

    private void Stop() => Tweens.Kill(this);
}
