namespace Client;

/// <summary>
/// Places the blossoms ahead, one for each beat. For a whole bar each lies equally far to the side of the last, so that the player gets into the rhythm.
/// </summary>
public sealed class BlossomWay : Component
{
    /// <summary>Units from one beat to the next, and the greatest distance of blossoms from the middle.</summary>
    public const float Stride = 4.4f, Width = 2.35f;

    /// <summary>Number of blossoms ahead, and of all: there are also the last one and two behind it, which are still in view.</summary>
    private const int Ahead = 8, Count = Ahead + 3;

    private const int Bar = 4;

    /// <summary>Beats until the next blossom where the song begins anew: the bud crosses them in one great leap.</summary>
    private const int Breath = 8;

    private const float DriftChance = 0.2f;

    /// <summary>Distance to the side from one blossom to the next: at the beginning, and once the song has been played through.</summary>
    private static readonly (float Min, float Max) Gentle = (0.3f, 1), Wild = (0.8f, 2.1f);

    /// <summary>Template from which all blossoms are copied.</summary>
    public SceneObject Blossom = null!;

    public DiscMark Aim = null!;

    private readonly Blossom[] blossoms = new Blossom[Count];
    private Song song = null!;
    private int passed, laid, beat;
    private float x, stepX;

    /// <summary>The blossom on which the bud has landed last.</summary>
    public Blossom Last => blossoms[passed % Count];

    public Blossom Next => blossoms[(passed + 1) % Count];

    public void Begin(Song song)
    {
        this.song = song;
        for (var i = 0; i < Count; i++) blossoms[i] = Templates.Copy(Blossom, Transform).Get<Blossom>()!;
        for (var i = 0; i <= Ahead; i++) PlaceNext(-10);
    }

    /// <summary>Called when the bud has reached the next blossom: places another one ahead.</summary>
    public void Pass()
    {
        passed++;
        PlaceNext(song.Beat);
    }

    /// <summary>Moves all blossoms, and a ring that closes around the next one until its beat.</summary>
    public void Float()
    {
        foreach (var blossom in blossoms)
        {
            if (blossom.Object.Active) blossom.Float(song.Beat);
        }
        var left = Num.Clamp01(Next.Beat - song.Beat);
        Aim.Transform.Position = Next.Transform.Position + new Vector3(0, 0.03f, 0);
        Aim.Radius = 1.35f + 1.1f * left;
        Aim.Colour.W = 0.85f * (1 - left);
    }

    private void PlaceNext(float now)
    {
        if (beat % Bar == 0) Turn();
        if (beat >= Bar)
        {
            x += stepX;
            if (MathF.Abs(x) > Width)
            {
                x = MathF.CopySign(2 * Width, x) - x;
                stepX = -stepX;
            }
        }
        var isEdge = beat % song.Length == 0;
        var hasStar = beat % song.Length == song.Length / 2;
        var drifts = beat > 3 * Bar && !isEdge && !hasStar && RandomUtil.Range(0f, 1f) < DriftChance;
        blossoms[laid++ % Count].Settle(beat, x, beat / Bar, drifts, hasStar, now);
        beat += isEdge && beat > 0 ? Breath : 1;
    }

    /// <summary>Chooses the side to which the next bar leads, and how steeply. Blossoms turn back at the bank.</summary>
    private void Turn()
    {
        var share = MathF.Min(1, (float)beat / song.Length);
        stepX = RandomUtil.Range(float.Lerp(Gentle.Min, Wild.Min, share), float.Lerp(Gentle.Max, Wild.Max, share));
        if (RandomUtil.Range(0, 2) == 0) stepX = -stepX;
    }
}
