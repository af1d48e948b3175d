namespace Client;

/// <summary>A pet that hops around in the town's square, and rests from time to time.</summary>
public sealed class Stroller : UIView
{
    /// <summary>Speed in units a second, and height of a hop in units.</summary>
    private const float Speed = 110, HopHeight = 26;

    /// <summary>Seconds that a hop takes, and limits for the seconds of a rest.</summary>
    private const float HopTime = 0.42f, MinRest = 0.8f, MaxRest = 4;

    public UIImage ImageBody = null!;

    /// <summary>Picture of the pet.</summary>
    public string Pet
    {
        set => ImageBody.Picture = value;
    }

    /// <summary>Half the width and height of the area that the pet does not leave.</summary>
    public Vector2 Range { get; set; } = new(210, 30);

    private Vector2? home;
    private Vector2 goal;
    private float rest, hop;

    private UIElement Element => (UIElement)Transform;

    private UIElement Body => ImageBody.Element;

    protected override void WhenFrame(float delta)
    {
        var time = Clock.UnscaledDelta;
        home ??= goal = Element.At;
        var offset = goal - Element.At;
        if (offset.Length() < 2)
        {
            Rest(time);
            return;
        }
        Element.At += Vector2.Normalize(offset) * MathF.Min(offset.Length(), Speed * time);
        hop = (hop + time / HopTime) % 1;
        Body.At = new Vector2(0, HopHeight * MathF.Sin(hop * MathF.PI));
        Body.LocalScale = new Vector3(offset.X < 0 ? -1 : 1, 1, 1);
    }

    private void Rest(float time)
    {
        Body.At = Vector2.Zero;
        rest -= time;
        if (rest > 0) return;
        rest = RandomUtil.Range(MinRest, MaxRest);
        var angle = RandomUtil.Range(0, MathF.Tau);
        var distance = Range * RandomUtil.Range(0.3f, 1f);
        goal = home!.Value + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * distance;
    }
}
