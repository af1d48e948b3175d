namespace Client;

/// <summary>A knife: it waits in the hand, flies up, and sticks in the wheel or falls.</summary>
public sealed class Knife(SceneObject model)
{
    /// <summary>Speed of the flight in units a second.</summary>
    private const float Speed = 30;

    /// <summary>Seconds in which a knife comes up into the hand, and units by which it rises.</summary>
    private const float ReadyTime = 0.13f, RiseDistance = 1.65f;

    /// <summary>Greatest tilt in degrees, and speed in radians a second: of a knife that quivers after a blow, and of one that waits in the hand.</summary>
    private const float Quiver = 6, QuiverSpeed = 75, Sway = 2, SwaySpeed = 4;

    private const float QuiverTime = 0.4f;

    private readonly SceneObject? streak = model.Transform.Find("Streak")?.Object;
    private float age;

    public SceneObject Model => model;

    /// <summary>Angle at which the knife sticks in the wheel, in degrees.</summary>
    public float Angle { get; private set; }

    /// <summary>Whether the knife has come up into the hand and can be thrown.</summary>
    public bool IsReady => age >= ReadyTime;

    /// <param name="delta">Seconds since the last frame. Below 0 the knife sinks again.</param>
    public void Rise(float delta)
    {
        age = delta < 0 ? Math.Clamp(age + delta, 0, ReadyTime) : age + delta;
        var remaining = 1 - MathF.Min(1, age / ReadyTime);
        model.Transform.LocalPosition = new Vector3(0, -RiseDistance * remaining * remaining, 0);
        model.Transform.LocalScale = new Vector3(1, 1 + 0.25f * remaining, 1);
        model.Transform.LocalEulerAngles = new Vector3(0, 0, Sway * MathF.Sin(age * SwaySpeed));
    }

    public void ThrowKnife()
    {
        streak.SetActive(true);
        model.Transform.LocalEulerAngles = default;
        model.Transform.LocalScale = new Vector3(0.85f, 1.2f, 1);
    }

    /// <summary>Moves the knife up, and returns its height above the hand.</summary>
    public float Fly(float delta)
    {
        model.Transform.LocalPosition += new Vector3(0, Speed * delta, 0);
        return model.Transform.LocalPosition.Y;
    }

    /// <summary>Ends the flight: removes the streak behind the knife.</summary>
    public void Stop()
    {
        streak.SetActive(false);
        model.Transform.LocalScale = Vector3.One;
    }

    public void Stick(Transform wheel, float angle)
    {
        Angle = angle;
        Stop();
        model.Transform.SetParent(wheel, keepWorldPose: false);
        model.Transform.LocalPosition = Circle.Rim(angle, Circle.Radius);
        Shake();
        Tremble(delta: 0);
    }

    public void Shake() => age = 0;

    /// <summary>Lets the knife quiver for a moment after a blow.</summary>
    public void Tremble(float delta)
    {
        if (age > QuiverTime) return;
        age += delta;
        var remaining = MathF.Max(0, 1 - age / QuiverTime);
        model.Transform.LocalEulerAngles = new Vector3(0, 0, Angle + Quiver * remaining * remaining * MathF.Sin(age * QuiverSpeed));
    }
}
