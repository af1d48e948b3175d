namespace Engine;

public enum UITweenKind
{
    Fade,
    Move,
    Scale,
    Turn,
    Size,
}

/// <summary>Animation with which an element appears.</summary>
public enum Entrance
{
    None,

    /// <summary>Grows a little, for dialogs.</summary>
    Pop,

    /// <summary>Grows from nothing, for cells that appear one after the other.</summary>
    Grow,

    /// <summary>Comes up from below, for sheets.</summary>
    Rise,

    /// <summary>Fades in, for the background behind dialogs and sheets.</summary>
    Fade,
}

/// <summary>An animation that a layout gives to the element around it. It runs in real time.</summary>
[TemplateName("Tween")]
public sealed class UITween : Component
{
    /// <summary>Units by which a sheet comes up, see <see cref="Entrance.Rise"/>.</summary>
    private const float RiseHeight = 640;

    private Tween running;

    /// <summary>Position that the element had before its first move.</summary>
    private Vector2? usualPosition;

    /// <summary>Value with which an endless animation started the first time.</summary>
    private Vector4? start;

    public UITweenKind Kind;

    /// <summary>Start value; null for the element's present state. For moves, start and end are offsets from the element's usual position.</summary>
    public Vector3? From;

    /// <summary>End value; null for full opacity, a scale of 1, the usual position or no rotation. The kind Size needs a value.</summary>
    public Vector3? To;

    /// <summary>Duration and delay, in seconds.</summary>
    public float Time = 0.25f, Delay;

    /// <summary>Additional delay for each sibling before this element, in seconds: cells pop up one after the other.</summary>
    public float Stagger;

    public Ease Ease;

    /// <summary>Number of times that the animation plays; below 0 for ever.</summary>
    public int Loops = 1;

    /// <summary>Whether every second time plays backwards.</summary>
    public bool BackAndForth;

    /// <summary>Name of the sound at the start.</summary>
    public string Sound = "";

    /// <summary>Whether the animation plays each time the element appears. Otherwise code has to start it.</summary>
    public bool Auto;

    internal static UITween For(Entrance entrance) => entrance switch
    {
        Entrance.Pop => new UITween { Auto = true, Kind = UITweenKind.Scale, From = new Vector3(0.8f), Time = 0.24f, Ease = Ease.OutBack, Sound = "open" },
        Entrance.Grow => new UITween { Auto = true, Kind = UITweenKind.Scale, From = Vector3.Zero, Time = 0.24f, Ease = Ease.OutBack, Stagger = 0.06f },
        Entrance.Rise => new UITween
        {
            Auto = true, Kind = UITweenKind.Move, From = new Vector3(0, -RiseHeight, 0), Time = 0.28f, Ease = Ease.OutQuart, Sound = "open",
        },
        Entrance.Fade => new UITween { Auto = true, Kind = UITweenKind.Fade, From = Vector3.Zero, Time = 0.16f },
        _ => new UITween(),
    };

    /// <summary>Plays all animations on an object and on the active objects below it.</summary>
    public static void PlayAll(SceneObject root)
    {
        foreach (var tween in root.GetAll<UITween>())
        {
            if (tween.IsRunning) tween.Play();
        }
    }

    /// <summary>Moves all animations on an object and below it to their end, for players who do not want to wait. Endless ones go on.</summary>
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
        running = Make().Delay(Delay + Stagger * Transform.SiblingIndex).Ease(Ease).Loops(Loops, BackAndForth)
            .On(TweenClock.Unscaled).Target(this).Id(Object.InstanceId);
        if (From is { } from) running.From(Kind == UITweenKind.Move ? from + UsualPosition : from);
        // An endless animation may have been stopped halfway. It restarts from its first start value, or its path would get shorter each time.
        else if (Loops < 0) running.From(start ??= running.CurrentValue);
    }

    public void Stop() => running.Kill();

    protected internal override void WhenEnabled()
    {
        if (Auto) Play();
    }

    protected internal override void WhenDisabled() => Stop();

    private Vector3 UsualPosition => new(usualPosition ??= ((UIElement)Transform).At, 0);

    private Tween Make()
    {
        var to = To ?? (Kind is UITweenKind.Fade or UITweenKind.Scale ? Vector3.One : Vector3.Zero);
        return Kind switch
        {
            UITweenKind.Fade => Tweens.Fade(Object.GetOrAdd<UIGroup>(), to.X, Time),
            UITweenKind.Move => Tweens.Move((UIElement)Transform, new Vector2(to.X + UsualPosition.X, to.Y + UsualPosition.Y), Time),
            UITweenKind.Scale => Tweens.Scale(Transform, to, Time),
            UITweenKind.Turn => Tweens.Rotate(Transform, to, Time, fullTurns: true),
            _ => Tweens.Size((UIElement)Transform, new Vector2(to.X, to.Y), Time),
        };
    }
}
