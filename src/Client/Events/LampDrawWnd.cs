namespace Client;

/// <summary>A lucky draw in which a light runs round a ring of prizes and stops at the drawn one, once for every draw.</summary>
public abstract class LampDrawWnd(GameEvent gameEvent) : EventDrawWnd(gameEvent)
{
    /// <summary>Seconds for each step of the quick rounds, and by how much every later step takes longer than the one before.</summary>
    private const float StepTime = 0.012f, StepDelay = 0.0015f;

    /// <summary>Seconds for which a prize is celebrated.</summary>
    private const float PrizeTime = 0.5f;

    /// <summary>Number of quick rounds, and of slower ones after them.</summary>
    private const int Rounds = 2;

    /// <summary>Numbers of the notes for the first prize, and of the highest one.</summary>
    private const int FirstNote = 3, MaxNote = 12;

    /// <summary>Prizes up to this weight are rare, and drawing one is cheered.</summary>
    private const int MaxRareWeight = 20;

    public UIElement Image_Selected = null!, Shine = null!;
    public EffectPlayer Sparks = null!;
    public RewardItem[] RewardItemList = null!;
    public UIText TextDraw = null!;
    public UIToggle ToggleSkinLuckySpin = null!;

    private int current;
    private bool isRunning;

    protected override bool IsBusy => isRunning;

    protected override int Count => MaxCount;

    public override void Init()
    {
        base.Init();
        foreach (var (cell, prize) in RewardItemList.Zip(Event.Prizes())) cell.Reward = new Reward(prize.Reward!);
        ToggleSkinLuckySpin.IsOn = PromptFlags.IsLuckySpinSkipOn;
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        TextDraw.Text = LanguageManager.Instance.LanguageFormat("draw.times", Count);
        RootChest.SetActive(Chest is not null && !IsChestClaimed);
        ButtonRewardChest.SetActive(ButtonRewardChest.Interactable);
    }

    /// <summary>Shows the draws. A prize that is not in the ring gives nothing, and is left out so that the others can still be shown.</summary>
    protected override void Play(List<int> prizeIds, List<Reward> rewards)
    {
        if (PromptFlags.IsLuckySpinSkipOn) UIHelper.ShowRewards(rewards);
        else Start(Run(prizeIds.FindAll(id => Event.Prizes().Any(prize => prize.Id == id)), rewards));
    }

    private IEnumerator<WaitFor?> Run(List<int> prizeIds, List<Reward> rewards)
    {
        isRunning = true;
        for (var i = 0; i < prizeIds.Count; i++)
        {
            // The effect of the last prize would move around the ring with the light, and flicker.
            Sparks.End();
            var cells = RewardItemList.Length;
            // The quick rounds end at the first prize, the slower ones at the drawn one. The id of a prize is also its index in the ring.
            var quickSteps = Rounds * cells - current;
            var allSteps = quickSteps + Rounds * cells + prizeIds[i];
            var wait = 0f;
            for (var step = 1; step <= allSteps; step++)
            {
                wait += StepTime + StepDelay * Math.Max(0, step - quickSteps);
                // If the last frame was long enough for this step, too, the light moves on at once and without a sound.
                if (wait > 0) AudioPoolManager.Instance.PlaySound("snd/wheel");
                for (; wait > 0; wait -= Clock.UnscaledDelta) yield return null;
                LightUp((current + 1) % cells);
            }
            Celebrate(RewardItemList[current], i);
            yield return WaitFor.RealSeconds(PrizeTime);
        }
        isRunning = false;
        UIHelper.ShowRewards(rewards);
    }

    private void LightUp(int cell)
    {
        current = cell;
        Image_Selected.At = Shine.At = RewardItemList[cell].Element.At;
    }

    /// <summary>Celebrates a prize. Each one sounds higher than the last.</summary>
    private void Celebrate(RewardItem cell, int index)
    {
        var isRare = Event.Prizes()[current].Weight <= MaxRareWeight;
        AudioPoolManager.Instance.PlaySound(isRare ? "snd/cheer" : $"snd/note-{Math.Min(FirstNote + index, MaxNote)}");
        Sparks.Play("fx/window/draw-win");
        cell.Transform.LocalScale = new Vector3(1.3f);
        Tweens.Scale(cell.Transform, 1, PrizeTime).Ease(Ease.OutBack).On(TweenClock.Unscaled).Id(this);
    }

    /// <summary>Decides whether the animation of all draws is skipped. "Skin" stands for "skip".</summary>
    private void OnClickButtonSkinLuckySpin()
    {
        PromptFlags.SetLuckySpinSkip(!PromptFlags.IsLuckySpinSkipOn);
        ToggleSkinLuckySpin.IsOn = PromptFlags.IsLuckySpinSkipOn;
    }

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(window => window.BindRule("draw.rules.lamps"));
}
