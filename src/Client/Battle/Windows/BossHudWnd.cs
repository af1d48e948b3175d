namespace Client;

/// <summary>Shows the gold and the kills of this battle and, as long as there is a boss, his health, shield and element.</summary>
public sealed class BossHudWnd : WindowComponent
{
    private const float UpdateInterval = 0.1f;

    public UIElement RootBossHealth = null!, ItemRewardGold = null!;
    public SliderMultiLayerCtrl SliderMultiLayerCtrl = null!;

    /// <summary>The bar of the boss's element shield.</summary>
    public UISlider BarPower = null!;
    public UIImage ImageBoss = null!, ImageElement = null!;
    public UIText TextName = null!, TextGold = null!, TextKiller = null!;

    private BattleEntity? boss;
    private float lastUpdate;

    public override void Init()
    {
        base.Init();
        ItemRewardGold.SetActive(LevelTraits.Now.ShowsGold);
        TextKiller.SetActive(LevelTraits.Now.ShowsKills);
        RootBossHealth.SetActive(false);
    }

    protected override void WhenFrame(float delta)
    {
        if (Clock.Unscaled < lastUpdate + UpdateInterval || GameLevel.Instance is null) return;
        lastUpdate = Clock.Unscaled;
        TextGold.Text = UIHelper.FormatShortNumber((long)(LocalPlayerManager.Instance.LocalPlayer?.KillRecord?.Stats.GetValueOrDefault(ItemIds.Gold) ?? 0));
        var kills = GamePveLevel.Instance?.KillCount ?? 0;
        TextKiller.Text = GamePveLevel.Instance is GamePveQuotaLevel level ? $"{kills}/{level.Quota}" : UIHelper.FormatShortNumber(kills);
        // In some modes bosses cannot be defeated, so their health is not shown.
        if (!LevelTraits.Now.ShowsBoss) return;
        if (boss is not { IsAlive: true, IsDead: false, IsBoss: true }) ShowBoss(EntityManager.Instance.FindBoss());
        if (boss is not null) ShowHealth(boss);
    }

    /// <summary>Shows another boss; null for none. The boss's bar replaces the hero's experience.</summary>
    private void ShowBoss(BattleEntity? newBoss)
    {
        if (newBoss == boss) return;
        boss = newBoss;
        RootBossHealth.SetActive(boss is not null);
        if (boss is null) Window<FightMainWnd>.Instance?.ShowExp();
        else Window<FightMainWnd>.Instance?.HideExp();
        if (boss?.UnitConfig is not { } unit) return;
        TextName.Key = unit.Name;
        ImageBoss.Load($"icon/unit/{unit.Id}");
        ImageElement.Load(unit.Element > 0 ? $"icon/element/{unit.Element}" : "");
    }

    private void ShowHealth(BattleEntity unit)
    {
        SliderMultiLayerCtrl.ShowHPLayer(unit.GetAttribute(EPA.CurrentHealth), unit.GetAttribute(EPA.Health));
        BarPower.Value = (float)unit.GetAttribute(EPA.CurrentElementShield) / Math.Max(1, unit.GetAttribute(EPA.ElementShield));
    }
}
