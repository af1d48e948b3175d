namespace Client;

/// <summary>Shows level and experience of the hero, the pause button, and four items. Each can be used once, and again after the hero was revived.</summary>
public sealed class FightMainWnd : WindowComponent
{
    private const float ExpTime = 0.3f;

    private static readonly (int Item, FreeUse FreeUse)[] Items =
    [
        (ItemIds.HealingHeart, new FreeUse(() => PromptFlags.HasFreeHealth, PromptFlags.MarkFreeHealthUsed)),
        (ItemIds.Magnet, new FreeUse(() => PromptFlags.HasFreeMagnetic, PromptFlags.MarkFreeMagneticUsed)),
        (ItemIds.Bomb, new FreeUse(() => PromptFlags.HasFreeBomb, PromptFlags.MarkFreeBombUsed)),
        (ItemIds.FlaskOfFury, new FreeUse(() => PromptFlags.HasFreeRage, PromptFlags.MarkFreeRageUsed)),
    ];

    public UIText TextLevel = null!;
    public UIElement[] ButtonItems = null!, ImageItemAds = null!, ImageItemFrees = null!;
    public UIElement Exp = null!;
    public UISlider SliderExp = null!;

    private int shownLevel = 1;

    /// <summary>Whether a video for an item is just starting. The game then loses the focus, but must not open the pause window.</summary>
    public bool IsAding { get; private set; }

    private static PlayerUnit? Hero => LocalPlayerManager.Instance.LocalPlayer is { IsAlive: true } hero ? hero : null;

    public override void Init()
    {
        base.Init();
        ShowPrices();
        if (Hero is { UnitConfig: { } unit } hero)
            Bind(hero.Level, hero.GetAttribute(EPA.CurrentExp), HeroLevelAttribTable.Instance.Get(unit.Id, hero.Level)?.ExpToNextLevel ?? 0);
    }

    public override void OnRefresh() => TextLevel.Text = LanguageManager.Instance.LanguageFormat("fight.level", shownLevel);

    /// <summary>Shows level and experience. The bar moves smoothly to its new value.</summary>
    /// <param name="level">Level of the hero.</param>
    /// <param name="exp">Experience that he has on this level.</param>
    /// <param name="needed">Experience that the next level takes.</param>
    public void Bind(int level, int exp, int needed)
    {
        shownLevel = level;
        OnRefresh();
        Tweens.Kill(this);
        Tweens.Value(SliderExp.Value, (float)exp / Math.Max(1, needed), ExpTime, value => SliderExp.Value = value).Id(this);
    }

    public void ShowExp() => Exp.SetActive(true);

    public void HideExp() => Exp.SetActive(false);

    /// <summary>Makes all items usable again, because the hero was revived.</summary>
    public void ResetItem()
    {
        foreach (var button in ButtonItems) button.ShowCanvasGroup();
        ShowPrices();
    }

    private void ShowPrices()
    {
        for (var i = 0; i < Items.Length; i++)
        {
            ImageItemAds[i].SetActive(!Items[i].FreeUse.IsLeft());
            ImageItemFrees[i].SetActive(Items[i].FreeUse.IsLeft());
        }
    }

    private void UseItem(int index)
    {
        if (Hero is not { } hero) return;
        // Hidden but still in the row, so that the other buttons do not move under the player's finger.
        ButtonItems[index].HideCanvasGroup();
        if (ItemConfigTable.Instance.Get(Items[index].Item) is { PickupBuff: [var buff, var level, ..] })
            CombatRules.AddBuff(hero.ServerIdent, buff, level, hero.ServerIdent, skipDead: true);
    }

    private void OnClickItem(int index)
    {
        // When the battle is decided an item is of no use any more: the player would watch its video for nothing.
        if (Hero is not { IsDead: false } || GameLevel.Instance is { IsGameOver: true }) return;
        IsAding = true;
        Items[index].FreeUse.Use(() => UseItem(index));
        IsAding = false;
        if (AdManager.Instance.IsRewardPending) Start(HoldBattle());
    }

    /// <summary>Pauses the battle until the item works. That is a moment after the video, in which a hero with little health could die.</summary>
    private IEnumerator<WaitFor?> HoldBattle()
    {
        BattlePause.Hold(this);
        yield return WaitFor.Until(static () => !AdManager.Instance.IsRewardPending);
        BattlePause.Release(this);
    }

    private void OnClickButtonPause() => Window<FightPauseWnd>.OpenAsync();
}
