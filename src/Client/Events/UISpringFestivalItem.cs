namespace Client;

/// <summary>A card of the Spring Festival. When it is turned, its back dissolves and shows the prize. It closes again when the cards are dealt anew.</summary>
public sealed class UISpringFestivalItem : UIView
{
    private const float TurnTime = 0.5f;

    /// <summary>Values of <see cref="RenderValues.Fade"/> with which the back of the card is fully visible, and no longer visible.</summary>
    private const float Opaque = -0.1f, Dissolved = 1;

    public UIText TextName = null!;
    public RewardItem RewardItem = null!;
    public PriceItem PropItem = null!;
    public UIElement ImageReward = null!;
    public UIImage ImageFade = null!;

    public UIEvent PointerClick = new();

    private bool isTurned;

    /// <summary>Whether the card lies face up. Setting it plays the animation.</summary>
    public bool Fade
    {
        get => isTurned;
        set
        {
            if (value == isTurned) return;
            isTurned = value;
            Turn();
        }
    }

    public void ShowReward(Reward reward)
    {
        TextName.Text = UIHelper.GetRewardName(reward.MainType, reward.SubType);
        RewardItem.Reward = reward;
    }

    protected override void WhenCreated()
    {
        ImageFade.Material = UIMaterials.FadeMaterial?.Copy();
        ImageFade.Material?.Values[RenderValues.Fade] = new Vector4(Opaque);
    }

    protected override void WhenDestroyed() => Tweens.Kill(this);

    private void Turn()
    {
        Tweens.Kill(this);
        PropItem.SetActive(false);
        ImageFade.SetActive(true);
        ImageReward.SetActive(isTurned);
        if (ImageFade.Material is not { } material)
        {
            WhenTurned();
            return;
        }
        // Starts at 0 instead of Opaque: between the two nothing changes yet.
        material.Values[RenderValues.Fade] = new Vector4(isTurned ? 0 : Dissolved);
        Tweens.Value(material, RenderValues.Fade, isTurned ? Dissolved : Opaque, TurnTime)
            .Ease(Ease.InOutQuad).On(TweenClock.Unscaled).Id(this).OnDone(WhenTurned);
    }

    private void WhenTurned()
    {
        ImageFade.SetActive(!isTurned);
        PropItem.SetActive(!isTurned);
    }

    private void OnClickButtonTurn() => PointerClick.Raise(Object);
}
