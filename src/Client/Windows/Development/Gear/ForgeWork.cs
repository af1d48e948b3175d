namespace Client;

/// <summary>The upper half of the forge: what goes in flows through pipes into what comes out.</summary>
public sealed class ForgeWork : UIView
{
    private const float Flight = 0.45f;

    public UIElement Root = null!, MergeInfo = null!, Rail = null!, Pipes = null!, Chance = null!;
    public RewardItem MergeRewardItem = null!;
    public ForgePlace ForgePlace = null!;
    public PriceItem PriceItem = null!;
    public UISlider SliderSuccess = null!;
    public UIText TextSuccessRate = null!, TextLuckValue = null!;
    public EffectPlayer Fx = null!;

    /// <summary>However many are needed.</summary>
    public int Places = 3;

    /// <summary>Of the sparks at the end.</summary>
    public string Effect = "";

    private int needed;

    /// <param name="rule">None while nothing is chosen.</param>
    /// <param name="owned">How much of the material there is.</param>
    public void Show(ForgeRule? rule, int owned)
    {
        Root.SetActive(rule is not null);
        MergeInfo.SetActive(rule is null);
        if (rule is not { } work) return;
        needed = work.Needed;
        MergeRewardItem.Transform.LocalScale = Vector3.One;
        (MergeRewardItem.Reward, MergeRewardItem.Count) = (new Reward((int)ERewardMainType.Item, work.Result, 1), 0);
        ForgePlace.Fill(Enumerable.Range(0, Places), (place, index) => place.Bind(work.Material, index < owned));
        PriceItem.Bind(work.Price);
        Pipes.Tone = ResourceRules.CheckAfford(PlayerManager.Instance.PlayerData, [work.Price]) == "" ? "gold" : "steel";
        var row = (UIElement)ForgePlace.Transform.Parent!;
        Rail.SizeDelta = new Vector2(row.Size.X * (Places - 1) / Places + Rail.Size.Y, Rail.Size.Y);
    }

    /// <param name="text">With everything that adds to it.</param>
    /// <param name="share">Of the whole bar.</param>
    public void ShowChance(string text, float share)
    {
        Chance.SetActive(true);
        (TextSuccessRate.Text, SliderSuccess.Value) = (text, share);
    }

    public void ShowLuck(string text)
    {
        TextLuckValue.SetActive(true);
        TextLuckValue.Text = text;
    }

    /// <summary>The material goes in piece by piece; at the end the result bursts out, or everything goes dark.</summary>
    public void Play(float seconds, bool isSuccess)
    {
        var places = ForgePlace.Transform.Parent!.Children.Skip(1).Select(place => place.Get<ForgePlace>()!).Where(place => place.IsFull).Take(needed).ToList();
        var result = MergeRewardItem.Element;
        var pause = places.Count > 1 ? (seconds * 0.8f - Flight) / (places.Count - 1) : 0;
        foreach (var (index, place) in places.Index()) place.FlyTo(result, index * MathF.Max(0, pause), Flight);
        Tweens.Scale(result, 0.8f, seconds * 0.8f).Ease(Ease.InQuad).On(TweenClock.Unscaled).Id(this).OnDone(() =>
        {
            if (isSuccess) Fx.Play(Effect);
            else Pipes.Tone = "steel";
            Tweens.Scale(result, 1, seconds * 0.2f).Ease(Ease.OutBack).On(TweenClock.Unscaled).Id(this);
        });
    }

    protected override void WhenDestroyed() => Tweens.Kill(this);
}
