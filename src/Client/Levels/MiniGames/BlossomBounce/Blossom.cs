namespace Client;

/// <summary>A blossom on which the bud has to land at a certain beat. It springs open when it is hit.</summary>
public sealed class Blossom : Component
{
    /// <summary>Child objects: the blossoms in three colours come first, then the boat that replaces a drifting blossom, then the star above.</summary>
    private const int Colours = 3, Boat = 3, Star = 4;

    /// <summary>Beats that a new blossom takes to grow.</summary>
    private const float GrowthBeats = 0.8f;

    /// <summary>Units that boats drift to either side, all in step, and beats until they are back.</summary>
    private const float Drift = 1, DriftLength = 8;

    private static readonly int ClosedState = NameHash.Of("Idle"), OpenState = NameHash.Of("Open");

    private Animator? animator;
    private float middleX, drift, firstBeat;

    public int Beat { get; private set; }

    public bool HasStar { get; private set; }

    public float X => Transform.LocalPosition.X;

    /// <param name="beat">Beat on which the bud has to land here.</param>
    /// <param name="x">Position across the brook, 0 in the middle.</param>
    /// <param name="colour">Number of the colour, which all blossoms of a bar share.</param>
    /// <param name="drifts">Whether the blossom is a boat that drifts from side to side, in time with the song.</param>
    /// <param name="hasStar">Whether there is a star above the blossom.</param>
    /// <param name="songBeat">Current beat of the song.</param>
    public void Settle(int beat, float x, int colour, bool drifts, bool hasStar, float songBeat)
    {
        Beat = beat;
        HasStar = hasStar;
        firstBeat = songBeat;
        (middleX, drift) = drifts ? (Math.Clamp(x, Drift - BlossomWay.MaxX, BlossomWay.MaxX - Drift), Drift) : (x, 0);
        var childIndex = drifts ? Boat : colour % Colours;
        for (var i = 0; i <= Boat; i++) Transform.Child(i).Object.Active = i == childIndex;
        Transform.Child(Star).Object.Active = hasStar;
        Object.Active = true;
        animator = Transform.Child(childIndex).Get<Animator>();
        animator?.Play(ClosedState);
        Float(songBeat);
    }

    /// <summary>Updates position, size and star for the current beat.</summary>
    public void Float(float songBeat)
    {
        var x = middleX + drift * MathF.Sin(songBeat / DriftLength * MathF.Tau);
        Transform.LocalPosition = new Vector3(x, 0, Beat * BlossomWay.Stride);
        Transform.LocalScale = new Vector3(Ease.OutBack.At(Num.Clamp01((songBeat - firstBeat) / GrowthBeats)));
        if (HasStar) Transform.Child(Star).LocalRotation = Transform.ToRotation(new Vector3(0, 180 + 35 * MathF.Sin(songBeat * MathF.PI / 2), 0));
    }

    public void Open()
    {
        animator?.Play(OpenState);
        Transform.Child(Star).Object.Active = HasStar = false;
    }
}
