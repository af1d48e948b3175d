namespace Client;

/// <summary>The box over a unit's head: its health and shields, its element and, in some modes, its name and what it carries.</summary>
public sealed class UnitNameBox : PoolItemBase
{
    /// <summary>Seconds before the pale strip of lost health shrinks, and in which it shrinks.</summary>
    private const float TrailDelay = 0.45f, TrailTime = 0.15f;

    /// <summary>Share of health below which the bar of the player's hero pulses; share by which the bar grows; and speed in radians a second.</summary>
    private const float DangerShare = 0.3f, PulseSize = 0.35f, PulseSpeed = 7;

    /// <summary>Seconds of walking after which the hint that explains it disappears.</summary>
    private const float HintTime = 1;

    private static readonly string[] Medals = ["icon/medal/1", "icon/medal/2", "icon/medal/3"];

    private readonly object trailTweens = new(), showTweens = new();

    /// <summary>Created once, as every hit on the unit needs it.</summary>
    private readonly Action hide;
    private BattleEntity? owner;
    private int showTime;
    private float walkTime;
    private bool isInDanger;

    /// <summary>Root hides the box while it is not needed. Visible hides it while the unit is dead or off the screen.</summary>
    public UIGroup Root = null!, Visible = null!;
    public UIText TextName = null!;

    /// <summary>Health as a number. Only the boxes of heroes have it.</summary>
    public UIText? TextHealth;

    public UISlider BarHealth = null!, BarHealthFlash = null!, BarShield = null!;

    /// <summary>The bar of the element shield.</summary>
    public UISlider BarPower = null!;

    public UIImage ImageElement = null!, ImageTeam = null!, ImageRank = null!;
    public UIText TextBounty = null!, TextCrystal = null!;

    /// <summary>Explains in the first stage how to walk. Only the boxes of heroes have it.</summary>
    public UIElement? TooltipA;

    public UnitNameBox() => hide = () => SetActive(false);

    /// <summary>Whether this is the large box of a hero, which has a pool of its own.</summary>
    public bool IsOfPlayer { get; private set; }

    public void Init(BattleEntity owner)
    {
        this.owner = owner;
        IsOfPlayer = owner.IsPlayerUnit;
        if (LevelTraits.Now.HasSides && owner.GetTeam() is ETeam.Blue or ETeam.Red) ShowSign(ImageTeam, $"icon/team/{(int)owner.GetTeam()}");
        TooltipA.SetActive(LevelContext.StageId == StageIds.FirstStage);
    }

    public override void OnSpawned() => Visible.Alpha = 0;

    public override void OnDespawned()
    {
        owner = null;
        isInDanger = false;
        walkTime = 0;
        Tweens.Kill(trailTweens);
        Tweens.Kill(showTweens);
        TextName.Text = "";
        TextHealth?.Text = "";
        BarHealth.Value = 1;
        BarHealthFlash.Value = 1;
        BarShield.Value = 0;
        BarPower.Value = 0;
        Root.Alpha = 0;
        Visible.Alpha = 0;
        foreach (var badge in (ReadOnlySpan<Component>)[ImageTeam, ImageRank, TextBounty, TextCrystal]) badge.SetActive(false);
    }

    public void SetActive(bool active) => Root.Alpha = active ? 1 : 0;

    /// <summary>Shows health and shield. Lost health stays visible as a pale strip for a moment.</summary>
    public void SetHealth(int current, int max, int shield)
    {
        TextHealth?.Text = current.ToString();
        var share = Share(current, max);
        BarHealth.Value = share;
        BarShield.Value = Share(shield, max);
        Tweens.Kill(trailTweens);
        Tweens.Value(BarHealthFlash, share, TrailTime).Delay(TrailDelay).Id(trailTweens);
        if (!LocalPlayerManager.Instance.IsLocalPlayerUnit(owner)) return;
        // The player's own bar is drawn over those of others.
        Transform.SetAsLastSibling();
        isInDanger = share < DangerShare;
        BarHealth.Tone = isInDanger ? "red" : "green";
    }

    /// <summary>Shows how much is left of the element shield, from 0 to 1.</summary>
    public void SetEnergy(float share) => BarPower.Value = share;

    /// <summary>Friends have a light mint bar instead of a green one, which colour-blind players would take for the enemies' red.</summary>
    public void SetCamp(EUnitCamp camp) => BarHealth.Tone = camp == EUnitCamp.FRIEND ? "wind" : "red";

    /// <summary>Shows the name exactly as it is: players choose it themselves, so tags in it must have no effect.</summary>
    public void SetName(string name) => TextName.Literal(name);

    /// <param name="index">0 to 2 for one of the three medals; any other number hides the medal.</param>
    public void SetRank(int index)
    {
        if (index is >= 0 and < 3) ShowSign(ImageRank, Medals[index]);
        else ImageRank.SetActive(false);
    }

    public void SetBounty(int value) => ShowBadge(TextBounty, value);

    public void SetCrystal(int value) => ShowBadge(TextCrystal, value);

    public void SetElementType(int element)
    {
        var isKnown = element is >= (int)EElementType.FIRE and <= (int)EElementType.WIND;
        ImageElement.SetActive(isKnown);
        if (isKnown) ImageElement.Picture = $"icon/element/{element}";
    }

    /// <summary>Sets the seconds for which the box is shown after each hit. Below 1 it is always shown.</summary>
    public void SetShowTime(int seconds)
    {
        showTime = seconds;
        SetActive(seconds < 1);
    }

    /// <summary>Shows the box and restarts the countdown after which it is hidden.</summary>
    public void UpdateShowTime()
    {
        SetActive(true);
        if (showTime < 1) return;
        Tweens.Kill(showTweens);
        Tweens.Call(showTime, hide).On(TweenClock.Unscaled).Id(showTweens);
    }

    public override bool OnUpdate(float delta)
    {
        if (owner is not { IsAlive: true } unit || Root.Alpha == 0) return true;
        var isVisible = unit is { InView: true, IsDead: false };
        if (isVisible) UIPlacement.PutOver(Transform, unit.Root.Position + new Vector3(0, unit.UnitConfig?.NameBoxHeight ?? 0, 0), WindowManager.RootHUD);
        Visible.Alpha = isVisible ? 1 : 0;
        if (unit.ActorState is { IsMoving: true } && (walkTime += delta) > HintTime) TooltipA.SetActive(false);
        Root.Transform.LocalScale = new Vector3(isInDanger ? 1 + PulseSize * MathF.Abs(MathF.Sin(PulseSpeed * Clock.Unscaled)) : 1);
        return true;
    }

    private static float Share(int part, int whole) => whole > 0 ? (float)part / whole : 0;

    private static void ShowSign(UIImage sign, string picture)
    {
        sign.SetActive(true);
        sign.Picture = picture;
    }

    private static void ShowBadge(UIText badge, int value)
    {
        badge.SetActive(true);
        badge.Text = $"{value}";
    }
}
