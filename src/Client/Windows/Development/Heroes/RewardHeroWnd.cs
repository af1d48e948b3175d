namespace Client;

/// <summary>Introduces a hero who has just joined the player: he rises out of the light, then his name appears.</summary>
public sealed class RewardHeroWnd : WindowComponent
{
    private const float RiseTime = 2.5f, SkillTime = 1, ModelScale = 2;

    /// <summary>Rotation of the hero in degrees, at the start and when he faces the player. He turns round two and a half times in between.</summary>
    private const float StartAngle = 1080, FrontAngle = 180;

    /// <summary>Windows that are hidden while this one is open.</summary>
    private static readonly string[] HiddenWindows = [nameof(HeroSelectWnd), nameof(ValentinesDayLuckySpinWnd)];

    public UIElement RootInfo = null!;
    public EffectPlayer Sparks = null!, Burst = null!;
    public PreviewCtrl PreviewCtrl = null!;
    public UIButton ButtonSkip = null!;
    public UIText TextName = null!, TextTitle = null!, TextQuality = null!;
    public UIImage ImageElement = null!;

    private ItemConfig hero = null!;
    private bool hasOwnBackground;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public override bool HasFullScreen => true;

    public override void Init()
    {
        base.Init();
        hasOwnBackground = !Window<BackgroundWnd>.Exist;
        if (hasOwnBackground) BackdropWnd.OpenBackdrop<BackgroundWnd>(static background => background.SetRewardHeroWnd());
        else Window<BackgroundWnd>.Instance!.SetRewardHeroWnd();
        foreach (var window in HiddenWindows) NamedWindow.Hide(window);
        Window<ResourcesWnd>.Hide();
    }

    public override void UnInit()
    {
        if (hasOwnBackground) Window<BackgroundWnd>.Close();
        foreach (var window in HiddenWindows) NamedWindow.Show(window);
        Window<ResourcesWnd>.Show();
        base.UnInit();
    }

    /// <param name="itemIdent">Id of the hero's item.</param>
    public void Bind(int itemIdent)
    {
        if (ItemConfigTable.Instance.Get(itemIdent) is not { } row) return;
        hero = row;
        var texts = LanguageManager.Instance;
        var quality = (EItemQuality)row.Quality;
        RootInfo.Tone = QualityColors.GetTone(quality);
        TextName.Text = texts.GetValue(row.Name);
        TextTitle.Text = texts.GetValue($"{row.Name}.t");
        TextQuality.Text = UIHelper.GetQualityName(quality);
        if (UnitConfigTable.Instance.Get(itemIdent) is { } unit) ImageElement.Load($"icon/element/{unit.Element}");
        PreviewCtrl.ModelScale = ModelScale;
        PreviewCtrl.SpawnPreviewEntity(itemIdent, player: null);
        PreviewCtrl.OnUpdatePos();
        if (PreviewCtrl.SceneUnit is { } figure) Rise(figure.Transform);
    }

    private void Rise(Transform figure)
    {
        AudioPoolManager.Instance.PlaySound("snd/new-hero");
        Sparks.Play("fx/chest/3");
        Tweens.Scale(figure, ModelScale, RiseTime).From(0).Ease(Ease.OutQuart).Id(this);
        Tweens.Rotate(figure, new Vector3(0, FrontAngle, 0), RiseTime, fullTurns: true).From(new Vector3(0, StartAngle, 0)).Ease(Ease.OutQuart).Id(this);
        Tweens.Call(RiseTime, ShowInfo).On(TweenClock.Unscaled).Id(this);
    }

    /// <summary>Shows the hero's name while he performs his skill. From now on the player can close the window.</summary>
    private void ShowInfo()
    {
        ButtonSkip.SetActive(false);
        RootInfo.SetActive(true);
        PreviewCtrl.SpawnQuality((EItemQuality)hero.Quality);
        PreviewCtrl.Perform("Skill1", SkillTime);
        Burst.Play("fx/window/upgrade");
    }

    private void OnClickButtonHeroInfo() => Window<HeroInfoWnd>.OpenAsync(window => window.Bind(hero));
}
