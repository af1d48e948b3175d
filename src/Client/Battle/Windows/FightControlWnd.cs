namespace Client;

/// <summary>The controls of a battle: two sticks, the dash, the other heroes of the player, and a higher speed once that is unlocked.</summary>
public sealed class FightControlWnd : WindowComponent
{
    private const float UpdateInterval = 0.1f;

    public UIFlow GridCharacter = null!;
    public CharacterItem CharacterItem = null!;
    public UIElement Cooldown = null!, Dash = null!, InputMove = null!, InputDash = null!;
    public SpeedToggle SpeedToggle = null!;

    // Despite their names, these show the cooldown of the dash.
    public UIImage SliderMainSkill = null!;
    public UIText TextMainSkillCD = null!;

    private readonly List<CharacterItem> items = [];
    private float lastUpdate;
    private bool isLeftHanded;

    /// <summary>Button from which the last hero was called. His picture appears beside it.</summary>
    public Transform? CalledFrom { get; private set; }

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    private static PlayerUnit? Hero => LocalPlayerManager.Instance.LocalPlayer is { IsAlive: true } hero ? hero : null;

    public override void Init()
    {
        base.Init();
        InitHero();
        SpeedToggle.SetActive(FeatureUnlock.IsOpen(FeatureIds.SpeedUp, Player));
    }

    /// <summary>Assigns the heroes to the buttons again: after a call the other heroes move up, and the next hero of the queue gets the last button.</summary>
    public void InitHero()
    {
        if (Hero?.HeroSwitch is not { } heroes) return;
        CalledFrom = items.Find(item => item.HeroId == heroes.CurrentHeroId)?.Transform;
        while (items.Count < heroes.ActiveHeroes.Count)
            items.Add(UIExtensions.InstantiateLocal(CharacterItem, GridCharacter).Get<CharacterItem>()!);
        for (var i = 0; i < items.Count; i++)
        {
            if (i < heroes.ActiveHeroes.Count) items[i].Bind(heroes.ActiveHeroes[i].ConfigId);
            else items[i].SetActive(false);
        }
    }

    public override void OnRefresh() => PlaceSticks(GameSettings.LeftHandMode);

    /// <summary>Places the sticks. For left-handed players they change sides.</summary>
    private void PlaceSticks(bool isLeft)
    {
        isLeftHanded = isLeft;
        var (moves, dashes) = isLeft ? (Anchor.BottomRight, Anchor.BottomLeft) : (Anchor.BottomLeft, Anchor.BottomRight);
        foreach (var (area, corner) in new[] { (InputMove, moves), (InputDash, dashes) })
        {
            MoveTo(area, corner);
            MoveTo(area.Get<InputJoystick>()!.Joystick, corner);
        }
        MoveTo(Dash, dashes);
    }

    /// <summary>Moves a control to the other lower corner, at the same distance from the edge.</summary>
    private static void MoveTo(UIElement element, Anchor corner)
    {
        element.Anchor = corner;
        element.At = element.At with { X = MathF.Abs(element.At.X) * (corner == Anchor.BottomLeft ? 1 : -1) };
    }

    // When another window covers the sticks, they must not stay pressed behind it.
    public override void OnShow() => BattleInputState.Instance.Reset();

    public override void OnHide() => BattleInputState.Instance.Reset();

    protected override void WhenFrame(float delta)
    {
        if (Clock.Unscaled < lastUpdate + UpdateInterval) return;
        lastUpdate = Clock.Unscaled;
        // The setting can be changed while the battle is paused.
        if (isLeftHanded != GameSettings.LeftHandMode) PlaceSticks(GameSettings.LeftHandMode);
        if (Hero is not { HeroSwitch: { } heroes, Sprint: { } sprint }) return;
        foreach (var item in items)
        {
            // Nothing notifies this window when a called hero leaves again.
            item.ImageSelected.SetActive(item.HeroId == heroes.CurrentHeroId);
            item.ShowWait(heroes.GetCooldownLeft(item.HeroId), heroes.Cooldown, heroes.IsBlocked);
        }
        CooldownText.Show(Cooldown, SliderMainSkill, TextMainSkillCD, sprint.GetCooldownLeft(), GameConstants.SprintInterval);
    }

    private void OnClickButtonHero(CharacterItem item) => Hero?.HeroSwitch?.SwitchSoon(item.SeenHeroId);
}
