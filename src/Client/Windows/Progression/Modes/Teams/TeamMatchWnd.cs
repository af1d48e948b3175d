namespace Client;

/// <summary>Others are looked for. When they are there, both sides see each other, and the battle begins.</summary>
/// <param name="least">Seconds that it takes.</param>
/// <param name="most">Seconds that it takes at most.</param>
/// <param name="doubt">By how much the player is told another time.</param>
public abstract class TeamMatchWnd(float least, float most, float doubt) : WindowComponent
{
    private const float LookTime = 2;

    public UIText TextTime = null!, TextMaybeTime = null!, TextNameBlue = null!, TextNameRed = null!;
    public UIImage ImageBlue = null!, ImageRed = null!;
    public UIElement Waiting = null!, Red = null!, ButtonExit = null!;
    public HeroFaceItem FaceBlue = null!, FaceRed = null!;

    private int waited;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public override bool HasFullScreen => true;

    /// <summary>What is lost by leaving; empty for nothing.</summary>
    protected virtual string Warning => "";

    public override void Init()
    {
        base.Init();
        var wait = RandomUtil.Range(least, most);
        ShowWait();
        TextMaybeTime.Text = LanguageManager.Instance.LanguageFormat("team.wait.maybe", (int)MathF.Ceiling(wait + RandomUtil.Range(-doubt, doubt)));
        ShowOwn([Player.UserAttributes.HeroId]);
        Tweens.Call(1, () =>
        {
            waited++;
            ShowWait();
            AudioPoolManager.Instance.PlaySound("snd/clock-tick");
        }).Loops(-1).On(TweenClock.Unscaled).Id(this);
        Tweens.Call(wait, Enter).On(TweenClock.Unscaled).Id(this);
    }

    /// <summary>Nobody waits any more.</summary>
    /// <param name="name">Of the other side.</param>
    /// <param name="heroes">Who fights there, in what they wear.</param>
    public void ShowRivals(string name, IEnumerable<int> heroes)
    {
        Tweens.Kill(this);
        // Too late to leave.
        Window<MessageWnd>.Close(false);
        Waiting.SetActive(false);
        ButtonExit.SetActive(false);
        ShowSide(TextNameRed, ImageRed, FaceRed, name, heroes);
        Red.SetActive(true);
    }

    /// <summary>Asks the server for the others.</summary>
    protected abstract void Enter();

    /// <summary>The server has said no: back to the door, where the player reads why.</summary>
    protected void Refuse(string reason)
    {
        if (IsDestroyed) return;
        OnClickButtonClose();
        UIHelper.ShowError(reason);
    }

    /// <summary>They are there, and the battle begins.</summary>
    protected void Begin(int stage, string name, IEnumerable<int> heroes)
    {
        if (IsDestroyed) return;
        ShowRivals(name, heroes);
        AudioPoolManager.Instance.PlaySound("snd/start");
        Tweens.Call(LookTime, () => BattleEntry.Start(stage)).Id(this);
    }

    /// <summary>The player's heroes in what they wear.</summary>
    protected void ShowOwn(IEnumerable<int> heroes) =>
        ShowSide(TextNameBlue, ImageBlue, FaceBlue, Player.UserAttributes.Name, heroes.Select(Player.DevelopmentData.PackageData.GetLook));

    private static void ShowSide(UIText text, UIImage figure, HeroFaceItem face, string name, IEnumerable<int> heroes)
    {
        text.Literal(name);
        figure.Load(heroes.FirstOrDefault() is > 0 and var first ? $"icon/cheer/{first}" : "");
        face.Fill(heroes, static (cell, hero) => cell.Hero = hero);
    }

    private void ShowWait() => TextTime.Text = LanguageManager.Instance.LanguageFormat("team.wait", waited);

    private void OnClickButtonExit()
    {
        if (Warning == "") OnClickButtonClose();
        else Confirm(Warning, () =>
        {
            if (ButtonExit.Object.Active) OnClickButtonClose();
        });
    }
}
