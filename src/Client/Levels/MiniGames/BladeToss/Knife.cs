namespace Client;

/// <summary>A knife: it waits in the hand, flies up, and sticks in the wheel or falls.</summary>
public sealed class Knife(SceneObject look)
{
    private const float Speed = 30, ReadyTime = 0.13f, Depth = 1.65f, QuiverTime = 0.4f, Quiver = 6, QuiverSpeed = 75, Sway = 2, SwaySpeed = 4;

    private readonly SceneObject? streak = look.Transform.Find("Streak")?.Object;
    private float age;

    public SceneObject Look => look;

    /// <summary>Angle at which the knife sticks in the wheel, in degrees.</summary>
    public float Angle { get; private set; }

    /// <summary>Whether the knife has come up into the hand and can be thrown.</summary>
    public bool IsReady => age >= ReadyTime;

    /// <param name="delta">Seconds since the last frame. Below 0 the knife sinks again.</param>
    public void Rise(float delta)
    {
        age = delta < 0 ? Math.Clamp(age + delta, 0, ReadyTime) : age + delta;
        var left = 1 - MathF.Min(1, age / ReadyTime);
        look.Transform.LocalPosition = new Vector3(0, -Depth * left * left, 0);
        look.Transform.LocalScale = new Vector3(1, 1 + 0.25f * left, 1);
        look.Transform.LocalEulerAngles = new Vector3(0, 0, Sway * MathF.Sin(age * SwaySpeed));
    }

    public void ThrowKnife()
    {
        streak.SetActive(true);
        look.Transform.LocalEulerAngles = default;
        look.Transform.LocalScale = new Vector3(0.85f, 1.2f, 1);
    }

    /// <summary>Moves the knife up, and returns its height above the hand.</summary>
    public float Fly(float delta)
    {
        look.Transform.LocalPosition += new Vector3(0, Speed * delta, 0);
        return look.Transform.LocalPosition.Y;
    }

    /// <summary>Ends the flight: removes the streak behind the knife.</summary>
    public void Stop()
    {
        streak.SetActive(false);
        look.Transform.LocalScale = Vector3.One;
    }

    public void Stick(Transform wheel, float angle)
    {
        Angle = angle;
        Stop();
        look.Transform.SetParent(wheel, false);
        look.Transform.LocalPosition = Circle.Rim(angle, Circle.Radius);
        Shake();
        Tremble(0);
    }

    public void Shake() => age = 0;

    /// <summary>Lets the knife quiver for a moment after a blow.</summary>
    public void Tremble(float delta)
    {
        if (age > QuiverTime) return;
        age += delta;
        var left = MathF.Max(0, 1 - age / QuiverTime);
        look.Transform.LocalEulerAngles = new Vector3(0, 0, Angle + Quiver * left * left * MathF.Sin(age * QuiverSpeed));
    }
}
