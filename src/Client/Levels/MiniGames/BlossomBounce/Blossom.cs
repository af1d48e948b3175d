namespace Client;

/// <summary>A blossom on which the bud has to land at a certain beat. It springs open when it is hit.</summary>
public sealed class Blossom : Component
{
    /// <summary>Child objects: first the blossoms in three colours, then the boat in place of a drifting one, then the star above.</summary>
    private const int Colours = 3, Boat = 3, Star = 4;

    /// <summary>Beats that a new blossom takes to grow.</summary>
    private const float Growth = 0.8f;

    /// <summary>Units that boats drift to either side, all at the same time, and beats until they are back.</summary>
    private const float Drift = 1, DriftLength = 8;

    private static readonly int Dozes = NameHash.Of("Idle"), Opens = NameHash.Of("Open");

    private Animator? figure;
    private float home, drift, born;

    public int Beat { get; private set; }

    public bool HasStar { get; private set; }

    public float X => Transform.LocalPosition.X;

    /// <param name="beat">Beat on which the bud has to land here.</param>
    /// <param name="x">Position across the brook, 0 in the middle.</param>
    /// <param name="colour">Number of the colour, which all blossoms of a bar share.</param>
    /// <param name="drifts">Whether the blossom is a boat that drifts from side to side, in time with the song.</param>
    /// <param name="hasStar">Whether there is a star above the blossom.</param>
    /// <param name="now">Current beat of the song.</param>
    public void Settle(int beat, float x, int colour, bool drifts, bool hasStar, float now)
    {
        Beat = beat;
        HasStar = hasStar;
        born = now;
        (home, drift) = drifts ? (Math.Clamp(x, Drift - BlossomWay.Width, BlossomWay.Width - Drift), Drift) : (x, 0);
        var look = drifts ? Boat : colour % Colours;
        for (var i = 0; i <= Boat; i++) Transform.Child(i).Object.Active = i == look;
        Transform.Child(Star).Object.Active = hasStar;
        Object.Active = true;
        figure = Transform.Child(look).Get<Animator>();
        figure?.Play(Dozes);
        Float(now);
    }

    /// <summary>Updates position, size and star for the current beat.</summary>
    public void Float(float now)
    {
        var x = home + drift * MathF.Sin(now / DriftLength * MathF.Tau);
        Transform.LocalPosition = new Vector3(x, 0, Beat * BlossomWay.Stride);
        Transform.LocalScale = new Vector3(Ease.OutBack.At(Num.Clamp01((now - born) / Growth)));
        if (HasStar) Transform.Child(Star).LocalRotation = Transform.ToRotation(new Vector3(0, 180 + 35 * MathF.Sin(now * MathF.PI / 2), 0));
    }

    public void Open()
    {
        figure?.Play(Opens);
        Transform.Child(Star).Object.Active = HasStar = false;
    }
}
