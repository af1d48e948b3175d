namespace Engine;

public enum TweenWay
{
    Fade,
    Move,
    Scale,
    Turn,
    Size,
}

/// <summary>How something appears.</summary>
public enum Entrance
{
    None,

    /// <summary>Dialogs.</summary>
    Pop,

    /// <summary>Cells, one after the other.</summary>
    Grow,

    /// <summary>Sheets, from below.</summary>
    Rise,

    /// <summary>What lies behind them.</summary>
    Fade,
}

/// <summary>A movement that stands in a layout, on the element round it. It runs in real time.</summary>
[Authored("Tween")]
public sealed class UITween : Component
{
    private Tween running;
    private Vector2? home;
    private Vector4? start;

    public TweenWay Kind;

    /// <summary>Where it begins; without it, where the element is. Moves count from the element's own place.</summary>
    public Vector3? From;

    /// <summary>Where it ends; without it, as the element usually is.</summary>
    public Vector3? To;

    public float Time = 0.25f, Delay;

    /// <summary>So much later for each child before it: cells pop up one after the other.</summary>
    public float Stagger;

    public Ease Ease;

    /// <summary>Below zero for ever.</summary>
    public int Loops = 1;

    /// <summary>Every other time it runs backwards.</summary>
    public bool BackAndForth;

    /// <summary>To be heard when it begins.</summary>
    public string Sound = "";

    /// <summary>Plays whenever the element appears; others wait until code asks.</summary>
    public bool Auto;

    internal static UITween For(Entrance entrance) => entrance switch
    {
        Entrance.Pop => new UITween { Auto = true, Kind = TweenWay.Scale, From = new Vector3(0.8f), Time = 0.24f, Ease = Ease.OutBack, Sound = "open" },
        Entrance.Grow => new UITween { Auto = true, Kind = TweenWay.Scale, From = Vector3.Zero, Time = 0.24f, Ease = Ease.OutBack, Stagger = 0.06f },
        Entrance.Rise => new UITween { Auto = true, Kind = TweenWay.Move, From = new Vector3(0, -640, 0), Time = 0.28f, Ease = Ease.OutQuart, Sound = "open" },
        Entrance.Fade => new UITween { Auto = true, Kind = TweenWay.Fade, From = Vector3.Zero, Time = 0.16f },
        _ => new UITween(),
    };

    /// <summary>Plays all movements of an object and of what is awake below it, each from where it is now.</summary>
    public static void PlayAll(SceneObject root)
    {
        foreach (var tween in root.GetAll<UITween>())
        {
            if (tween.IsRunning) tween.Play();
        }
    }

    /// <summary>Brings all that moves in an object to its end, for who does not want to wait. What moves for ever goes on.</summary>
    public static void FinishAll(SceneObject root)
    {
        foreach (var tween in root.GetAll<UITween>())
        {
            if (tween.Loops > 0) tween.running.Kill(complete: true);
        }
    }

    public void Play()
    {
        Stop();
        if (Sound != "") UI.PlaySound?.Invoke(Sound);
        running = Make().Delay(Delay + Stagger * Transform.SiblingIndex).Ease(Ease).Loops(Loops, BackAndForth).On(TweenClock.Unscaled).Target(this).Id(Object.InstanceId);
        if (From is { } from) running.From(Kind == TweenWay.Move ? from + Home : from);
        // An endless movement may have been stopped half way. It begins again at its first start value, or its way would get shorter each time.
        else if (Loops < 0) running.From(start ??= running.Found);
    }

    public void Stop() => running.Kill();

    protected internal override void WhenEnabled()
    {
        if (Auto) Play();
    }

    protected internal override void WhenDisabled() => Stop();

    private Vector3 Home => new(home ??= ((UIElement)Transform).At, 0);

    private Tween Make()
    {
        var to = To ?? (Kind is TweenWay.Fade or TweenWay.Scale ? Vector3.One : Vector3.Zero);
        return Kind switch
        {
            TweenWay.Fade => Tweens.Fade(Object.GetOrAdd<UIGroup>(), to.X, Time),
            TweenWay.Move => Tweens.Move((UIElement)Transform, new Vector2(to.X + Home.X, to.Y + Home.Y), Time),
            TweenWay.Scale => Tweens.Scale(Transform, to, Time),
            TweenWay.Turn => Tweens.Turn(Transform, to, Time, fullTurns: true),
            _ => Tweens.Size((UIElement)Transform, new Vector2(to.X, to.Y), Time),
        };
    }
}
