namespace Client;

/// <summary>
/// Places the blossoms ahead, one for each beat. Throughout a bar, the distance to the side from one blossom to the next is the same, so that the player
/// gets into the rhythm.
/// </summary>
public sealed class BlossomWay : Component
{
    /// <summary>Units from one beat to the next, and the greatest distance of blossoms from the middle of the brook.</summary>
    public const float Stride = 4.4f, MaxX = 2.35f;

    /// <summary>Number of blossoms ahead of the bud, and of all. The others are the one that it has left, and two behind that, still in view.</summary>
    private const int Ahead = 8, Count = Ahead + 3;

    /// <summary>Beats of a bar.</summary>
    private const int Bar = 4;

    /// <summary>Beats to the next blossom where the song begins anew: the bud covers them in one great leap.</summary>
    private const int SongPause = 8;

    private const float DriftChance = 0.2f;

    /// <summary>Distance to the side from one blossom to the next: at the beginning, and once the song has been played through.</summary>
    private static readonly (float Min, float Max) Gentle = (0.3f, 1), Wild = (0.8f, 2.1f);

    /// <summary>Template from which all blossoms are copied.</summary>
    public SceneObject Blossom = null!;

    public DiscMark Aim = null!;

    private readonly Blossom[] blossoms = new Blossom[Count];
    private Song song = null!;

    /// <summary>Number of blossoms that the bud has passed, and that were placed; and the beat of the next one to place.</summary>
    private int passed, placed, beat;
    private float x, stepX;

    /// <summary>The blossom on which the bud has landed last.</summary>
    public Blossom Last => blossoms[passed % Count];

    public Blossom Next => blossoms[(passed + 1) % Count];

    public void Begin(Song song)
    {
        this.song = song;
        for (var i = 0; i < Count; i++) blossoms[i] = Templates.Copy(Blossom, Transform).Get<Blossom>()!;
        // As if the first blossoms had appeared ten beats ago, so that they are fully grown when the game opens.
        for (var i = 0; i <= Ahead; i++) PlaceNext(songBeat: -10);
    }

    /// <summary>Called when the bud has reached the next blossom: places another one ahead.</summary>
    public void Pass()
    {
        passed++;
        PlaceNext(song.Beat);
    }

    /// <summary>Moves all blossoms, and the ring that closes around the next blossom until its beat.</summary>
    public void Float()
    {
        foreach (var blossom in blossoms)
        {
            if (blossom.Object.Active) blossom.Float(song.Beat);
        }
        var beatsLeft = Num.Clamp01(Next.Beat - song.Beat);
        Aim.Transform.Position = Next.Transform.Position + new Vector3(0, 0.03f, 0);
        Aim.Radius = BlossomBounce.Reach + 1.1f * beatsLeft;
        Aim.Colour.W = 0.85f * (1 - beatsLeft);
    }

    private void PlaceNext(float songBeat)
    {
        if (beat % Bar == 0) ChooseDirection();
        // The first bar leads straight ahead.
        if (beat >= Bar)
        {
            x += stepX;
            if (MathF.Abs(x) > MaxX)
            {
                // The way turns back at the edge, as a ball bounces off a wall.
                x = MathF.CopySign(2 * MaxX, x) - x;
                stepX = -stepX;
            }
        }
        var isSongStart = beat % song.Length == 0;
        var hasStar = beat % song.Length == song.Length / 2;
        var drifts = beat > 3 * Bar && !isSongStart && !hasStar && RandomUtil.Range(0f, 1f) < DriftChance;
        blossoms[placed++ % Count].Settle(beat, x, colour: beat / Bar, drifts, hasStar, songBeat);
        beat += isSongStart && beat > 0 ? SongPause : 1;
    }

    /// <summary>Chooses the side to which the blossoms of the next bar lead, and how far apart they are.</summary>
    private void ChooseDirection()
    {
        var share = MathF.Min(1, (float)beat / song.Length);
        stepX = RandomUtil.Range(float.Lerp(Gentle.Min, Wild.Min, share), float.Lerp(Gentle.Max, Wild.Max, share));
        if (RandomUtil.Range(0, 2) == 0) stepX = -stepX;
    }
}
