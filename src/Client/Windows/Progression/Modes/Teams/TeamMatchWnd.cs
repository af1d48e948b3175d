namespace Client;

/// <summary>Shows the search for opponents, which takes some seconds. Then both sides are shown, and the battle begins.</summary>
/// <param name="min">Shortest duration of the search, in seconds.</param>
/// <param name="max">Longest duration of the search, in seconds.</param>
/// <param name="spread">Seconds by which the expected time that the player sees may be wrong.</param>
public abstract class TeamMatchWnd(float min, float max, float spread) : WindowComponent
{
    /// <summary>Seconds for which both sides are shown before the battle.</summary>
    private const float VersusTime = 2;

    public UIText TextTime = null!, TextMaybeTime = null!, TextNameBlue = null!, TextNameRed = null!;
    public UIImage ImageBlue = null!, ImageRed = null!;
    public UIElement Waiting = null!, Red = null!, ButtonExit = null!;
    public HeroFaceItem FaceBlue = null!, FaceRed = null!;

    private int waitedSeconds;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public override bool HasFullScreen => true;

    /// <summary>Key of the question that is asked before the player leaves; empty when he loses nothing by it.</summary>
    protected virtual string Warning => "";

    public override void Init()
    {
        base.Init();
        var wait = RandomUtil.Range(min, max);
        ShowWait();
        TextMaybeTime.Text = LanguageManager.Instance.LanguageFormat("team.wait.maybe", (int)MathF.Ceiling(wait + RandomUtil.Range(-spread, spread)));
        ShowOwn([Player.UserAttributes.HeroId]);
        Tweens.Call(1, () =>
        {
            waitedSeconds++;
            ShowWait();
            AudioPoolManager.Instance.PlaySound("snd/clock-tick");
        }).Loops(-1).On(TweenClock.Unscaled).Id(this);
        Tweens.Call(wait, Enter).On(TweenClock.Unscaled).Id(this);
    }

    /// <summary>Ends the search and shows the other side.</summary>
    /// <param name="name">Name of the other side.</param>
    /// <param name="heroes">The heroes of the other side, in the outfits that they wear.</param>
    public void ShowRivals(string name, IEnumerable<int> heroes)
    {
        Tweens.Kill(this);
        // Closes the question whether to leave, for which it is too late.
        Window<MessageWnd>.Close(triggerAction: false);
        Waiting.SetActive(false);
        ButtonExit.SetActive(false);
        ShowSide(TextNameRed, ImageRed, FaceRed, name, heroes);
        Red.SetActive(true);
    }

    /// <summary>Requests the opponents from the server.</summary>
    protected abstract void Enter();

    /// <summary>Closes the search because the server has refused it, and shows the reason.</summary>
    protected void Refuse(string reason)
    {
        if (IsDestroyed) return;
        OnClickButtonClose();
        UIHelper.ShowError(reason);
    }

    /// <summary>Shows the opponents, and starts the battle shortly after.</summary>
    protected void Begin(int stage, string name, IEnumerable<int> heroes)
    {
        if (IsDestroyed) return;
        ShowRivals(name, heroes);
        AudioPoolManager.Instance.PlaySound("snd/start");
        Tweens.Call(VersusTime, () => BattleEntry.Start(stage)).Id(this);
    }

    /// <summary>Shows the player's heroes in the outfits that they wear.</summary>
    protected void ShowOwn(IEnumerable<int> heroes) =>
        ShowSide(TextNameBlue, ImageBlue, FaceBlue, Player.UserAttributes.Name, heroes.Select(Player.DevelopmentData.PackageData.GetLook));

    private static void ShowSide(UIText text, UIImage figure, HeroFaceItem face, string name, IEnumerable<int> heroes)
    {
        text.Literal(name);
        figure.Load(heroes.FirstOrDefault() is > 0 and var first ? $"icon/cheer/{first}" : "");
        face.Fill(heroes, static (cell, hero) => cell.Hero = hero);
    }

    private void ShowWait() => TextTime.Text = LanguageManager.Instance.LanguageFormat("team.wait", waitedSeconds);

    private void OnClickButtonExit()
    {
        if (Warning == "") OnClickButtonClose();
        else Confirm(Warning, () =>
        {
            if (ButtonExit.Object.Active) OnClickButtonClose();
        });
    }
}
