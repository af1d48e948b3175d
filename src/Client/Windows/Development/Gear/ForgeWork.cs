namespace Client;

/// <summary>The upper half of the forge: material flows through pipes into what is made of it.</summary>
public sealed class ForgeWork : UIView
{
    /// <summary>Seconds for which each piece of material flies.</summary>
    private const float FlightTime = 0.45f;

    /// <summary>Share of the time in which all material flies and the result shrinks. In the rest the result grows again.</summary>
    private const float FlightShare = 0.8f;

    /// <summary>Scale of the result when it starts to grow again.</summary>
    private const float ShrunkScale = 0.8f;

    public UIElement Root = null!, MergeInfo = null!, Rail = null!, Pipes = null!, Chance = null!;
    public RewardItem MergeRewardItem = null!;
    public ForgeSlot ForgeSlot = null!;
    public PriceItem PriceItem = null!;
    public UISlider SliderSuccess = null!;
    public UIText TextInfo = null!, TextSuccessRate = null!, TextLuckValue = null!;
    public EffectPlayer Fx = null!;

    /// <summary>Number of slots that are shown, however much material the work needs.</summary>
    public int SlotCount = 3;

    /// <summary>Address of the effect that follows a success.</summary>
    public string Effect = "";

    /// <summary>Language key of the text that is shown while nothing is chosen.</summary>
    public string Info
    {
        set => TextInfo.Key = value;
    }

    private int needed;

    /// <param name="rule">The work to show; null while nothing is chosen.</param>
    /// <param name="owned">Number of pieces of material that the player has.</param>
    public void Show(ForgeRule? rule, int owned)
    {
        Root.SetActive(rule is not null);
        MergeInfo.SetActive(rule is null);
        if (rule is not { } work) return;
        needed = work.Needed;
        MergeRewardItem.Transform.LocalScale = Vector3.One;
        MergeRewardItem.ShowItem(work.Result);
        ForgeSlot.Fill(Enumerable.Range(0, SlotCount), (slot, index) => slot.Bind(work.Material, index < owned));
        PriceItem.Bind(work.Price);
        Pipes.Tone = ResourceRules.CheckAfford(PlayerManager.Instance.PlayerData, [work.Price]) == Refusal.None ? "gold" : "steel";
        // The rail connects the middles of the first and the last slot, which lie half a slot inside the row.
        var row = (UIElement)ForgeSlot.Transform.Parent!;
        var distance = row.Size.X * (SlotCount - 1) / SlotCount;
        Rail.SizeDelta = new Vector2(distance + Rail.Size.Y, Rail.Size.Y);
    }

    /// <param name="text">Chance as text, without the luck that <see cref="ShowLuck"/> shows.</param>
    /// <param name="chance">Chance including luck, per mille, which the bar shows.</param>
    public void ShowChance(string text, int chance)
    {
        Chance.SetActive(true);
        TextSuccessRate.Text = text;
        SliderSuccess.Value = chance * 0.001f;
    }

    public void ShowLuck(string text)
    {
        TextLuckValue.SetActive(true);
        TextLuckValue.Text = text;
    }

    /// <summary>Moves the material into the result piece by piece. At the end an effect shows a success, or the pipes turn grey.</summary>
    public void Play(float seconds, bool isSuccess)
    {
        var slots = ForgeSlot.ShownCells().Where(slot => slot.IsFull).Take(needed).ToList();
        var result = MergeRewardItem.Element;
        var flying = seconds * FlightShare;
        var pause = slots.Count > 1 ? MathF.Max(0, (flying - FlightTime) / (slots.Count - 1)) : 0;
        foreach (var (index, slot) in slots.Index()) slot.FlyTo(result, index * pause, FlightTime);
        Tweens.Scale(result, ShrunkScale, flying).Ease(Ease.InQuad).On(TweenClock.Unscaled).Id(this).OnDone(() =>
        {
            if (isSuccess) Fx.Play(Effect);
            else Pipes.Tone = "steel";
            Tweens.Scale(result, 1, seconds - flying).Ease(Ease.OutBack).On(TweenClock.Unscaled).Id(this);
        });
    }

    protected override void WhenDestroyed() => Tweens.Kill(this);
}
