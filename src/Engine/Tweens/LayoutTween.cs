/*
 * Lets a layout describe one animation as data and runs it on its own node. Play starts it only if
 * it has not yet played during this showing, Restart starts it in any case, and Make picks the
 * Tweens form that suits the kind and the node. Disabling kills the tween and clears the mark, so
 * the next showing can play again.
 */
namespace Engine;

public enum TweenChange
{
    Fade,
    Move,
    Scale,
    Turn,
    Size,
}

/// <summary>A tween written in a layout, for the node around it.</summary>
[Authored("Tween")]
public sealed class LayoutTween : Component
{
    /// <summary>What changes.</summary>
    public TweenChange Kind;

    /// <summary>None begins with what is there.</summary>
    public float[]? From;

    public float[] To = [1];
    public float Time = 0.25f;
    public float Delay;
    public Ease Ease;

    /// <summary>Below zero for ever. A turn goes on round, everything else goes there and back.</summary>
    public int Loops = 1;

    /// <summary>Plays whenever the node is shown.</summary>
    public bool Auto;

    private Tween tween;
    /// <summary>
    /// Stays true after the tween has ended, so Play does nothing more until WhenDisabled clears
    /// it.
    /// </summary>
    private bool hasPlayed;

    public void Play()
    {
        if (!hasPlayed) Restart();
    }

    public void Restart()
    {
        if (!IsRunning) return;
        tween.Kill();
        hasPlayed = true;
        // With turnBack an even number of rounds ends where it began: two loops of a fade from 0
        // to 1 finish at 0.
        tween = Make().Ease(Ease).Delay(Delay).Loops(Loops, turnBack: Kind != TweenChange.Turn).Id(Object.InstanceId);
        // From writes its value at once, so the node already shows it while the delay runs.
        if (From is not null) tween.From(Read(From));
    }

    protected internal override void WhenEnabled()
    {
        if (Auto) Play();
    }

    protected internal override void WhenDisabled()
    {
        tween.Kill();
        hasPlayed = false;
    }

    /// <summary>
    /// One number fills all axes, so a scale of [2] is uniform. Numbers after the third are
    /// ignored, and an empty array throws.
    /// </summary>
    private static Vector4 Read(float[] numbers) => numbers.Length switch
    {
        1 => new Vector4(numbers[0]),
        2 => new Vector4(numbers[0], numbers[1], 0, 0),
        _ => new Vector4(numbers[0], numbers[1], numbers[2], 0),
    };

    private Tween Make()
    {
        var to = Read(To).AsVector3();
        // The first matching arm wins, so the UIElement case must stand before the general Move.
        return Kind switch
        {
            TweenChange.Move when Transform is UIElement element => Tweens.Place(element, to.AsVector2(), Time),
            TweenChange.Move => Tweens.MoveLocal(Transform, to, Time),
            TweenChange.Scale => Tweens.Scale(Transform, to, Time),
            TweenChange.Turn => Tweens.Turn(Transform, To.Length == 1 ? new Vector3(0, 0, to.Z) : to, Time, fullTurns: true),
            TweenChange.Size when Transform is UIElement element => Tweens.Size(element, to.AsVector2(), Time),
            TweenChange.Fade when Get<UIGroup>() is { } group => Tweens.Fade(group, to.X, Time),
            TweenChange.Fade when Get<UIImage>() is { } image => Tweens.Fade(image, to.X, Time),
            TweenChange.Fade when Get<UIText>() is { } text => Tweens.Fade(text, to.X, Time),
            _ => throw new InvalidOperationException($"{this} has nothing to {Kind}"),
        };
    }
}
