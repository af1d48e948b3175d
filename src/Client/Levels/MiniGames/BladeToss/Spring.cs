namespace Client;

/// <summary>A damped spring: a value that can be pushed and swings back to 0.</summary>
/// <param name="stiffness">How fast the value swings back.</param>
/// <param name="damping">How soon it comes to rest.</param>
public struct Spring(float stiffness, float damping)
{
    /// <summary>Longest step of the simulation, in seconds. With longer steps the spring would swing further and further.</summary>
    private const float Step = 0.005f;

    private float speed;

    /// <summary>Distance from the position of rest.</summary>
    public float Value { get; private set; }

    public void Push(float speed) => this.speed += speed;

    public void Update(float delta)
    {
        for (var remaining = delta; remaining > 0; remaining -= Step)
        {
            var step = MathF.Min(remaining, Step);
            speed -= (stiffness * Value + damping * speed) * step;
            Value += speed * step;
        }
    }
}
