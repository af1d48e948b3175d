namespace Client;

/// <summary>An apple on the wheel's rim, worth extra points.</summary>
public sealed class Apple
{
    private const float Lean = 9;

    private float age;

    public Apple(SceneObject look, float angle, float radius)
    {
        Look = look;
        Angle = angle;
        age = angle;
        look.Transform.LocalPosition = Circle.Rim(angle, radius);
        Sway(0);
    }

    public SceneObject Look { get; }

    /// <summary>Position on the wheel, in degrees.</summary>
    public float Angle { get; }

    /// <summary>Lets the apple swing. Its stalk points away from the wheel.</summary>
    public void Sway(float delta)
    {
        age += delta;
        Look.Transform.LocalEulerAngles = new Vector3(0, 180, 180 - Angle + Lean * MathF.Sin(age * 5));
    }
}
