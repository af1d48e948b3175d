namespace Client;

/// <summary>Something that is pushed and swings back to where it was.</summary>
/// <param name="stiffness">How fast it comes back.</param>
/// <param name="damping">How soon it rests.</param>
public struct Spring(float stiffness, float damping)
{
    /// <summary>Longer steps would make it swing higher and higher.</summary>
    private const float Step = 0.005f;

    private float speed;

    /// <summary>How far it is from its rest.</summary>
    public float Value { get; private set; }

    public void Push(float speed) => this.speed += speed;

    public void Update(float delta)
    {
        for (var left = delta; left > 0; left -= Step)
        {
            var step = MathF.Min(left, Step);
            speed -= (stiffness * Value + damping * speed) * step;
            Value += speed * step;
        }
    }
}
