namespace Content;

/// <summary>
/// A ball with a width, height and depth, on which other parts lie: a head with its eyes, a cap with its spots. Where a position is expected, its centre is used,
/// and Head.Up(0.2f) counts from there.
/// </summary>
public readonly record struct Oval(Vector3 Centre, Vector3 Radii)
{
    public Oval(Vector3 centre, float width, float height, float depth) : this(centre, new Vector3(width, height, depth) / 2)
    {
    }

    public Oval(Vector3 centre, float radius) : this(centre, new Vector3(radius))
    {
    }

    public static implicit operator Vector3(Oval oval) => oval.Centre;

    public Vector3 Left(float distance) => Centre.Left(distance);
    public Vector3 Right(float distance) => Centre.Right(distance);
    public Vector3 Up(float distance) => Centre.Up(distance);
    public Vector3 Down(float distance) => Centre.Down(distance);
    public Vector3 Ahead(float distance) => Centre.Ahead(distance);
    public Vector3 Back(float distance) => Centre.Back(distance);

    /// <summary>The same oval with another size. Its centre stays.</summary>
    public Oval Scaled(float factor) => this with { Radii = Radii * factor };
}
