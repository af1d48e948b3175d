namespace Client;

/// <summary>An apple on the wheel's rim, worth extra points.</summary>
public sealed class Apple
{
    /// <summary>Greatest tilt of the swinging apple in degrees, and speed of the swing in radians a second.</summary>
    private const float SwayAngle = 9, SwaySpeed = 5;

    private float age;

    public Apple(SceneObject model, float angle, float radius)
    {
        Model = model;
        Angle = angle;
        // Starts each apple at a different moment of its swing.
        age = angle;
        model.Transform.LocalPosition = Circle.Rim(angle, radius);
        Sway(delta: 0);
    }

    public SceneObject Model { get; }

    /// <summary>Position on the wheel, in degrees.</summary>
    public float Angle { get; }

    /// <summary>Lets the apple swing. Its stalk points away from the wheel.</summary>
    public void Sway(float delta)
    {
        age += delta;
        Model.Transform.LocalEulerAngles = new Vector3(0, 180, 180 - Angle + SwayAngle * MathF.Sin(age * SwaySpeed));
    }
}
