namespace Client;

/// <summary>Lays the blossoms ahead, one for each beat, in figures of a bar that the hand learns to follow.</summary>
public sealed class BlossomWay : Component
{
    /// <summary>From one beat to the next, and how far blossoms lie from the middle.</summary>
    public const float Stride = 4.4f, Width = 2.35f;

    /// <summary>Seen ahead, and all together: two are still just behind.</summary>
    private const int Ahead = 8, Count = Ahead + 3;

    private const int Bar = 4;

    /// <summary>While the song takes a breath there are no blossoms: one great leap.</summary>
    private const int Breath = 8;

    private const float DriftChance = 0.2f;

    /// <summary>How far the next blossom lies aside, at the beginning and when the song has been heard once.</summary>
    private static readonly (float Least, float Most) Gentle = (0.3f, 1), Wild = (0.8f, 2.1f);

    /// <summary>All others are copies of it.</summary>
    public SceneObject Blossom = null!;

    public DiscMark Aim = null!;

    private readonly Blossom[] blossoms = new Blossom[Count];
    private Song song = null!;
    private int passed, laid, beat;
    private float x, aside;

    /// <summary>The blossom that was left last, and the one that comes.</summary>
    public Blossom Last => blossoms[passed % Count];

    public Blossom Next => blossoms[(passed + 1) % Count];

    public void Begin(Song song)
    {
        this.song = song;
        for (var i = 0; i < Count; i++) blossoms[i] = Templates.Copy(Blossom, Transform).Get<Blossom>()!;
        for (var i = 0; i <= Ahead; i++) Lay(-10);
    }

    /// <summary>The next blossom has been reached.</summary>
    public void Pass()
    {
        passed++;
        Lay(song.Beat);
    }

    /// <summary>Everything that floats moves on; a ring closes round the next blossom until the beat.</summary>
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

    private void Lay(float now)
    {
        if (beat % Bar == 0) Turn();
        if (beat >= Bar)
        {
            x += aside;
            if (MathF.Abs(x) > Width) (x, aside) = (MathF.CopySign(2 * Width, x) - x, -aside);
        }
        var isEdge = beat % song.Length == 0;
        var hasStar = beat % song.Length == song.Length / 2;
        var drifts = beat > 3 * Bar && !isEdge && !hasStar && RandomUtil.Range(0f, 1f) < DriftChance;
        blossoms[laid++ % Count].Settle(beat, x, beat / Bar, drifts, hasStar, now);
        beat += isEdge && beat > 0 ? Breath : 1;
    }

    /// <summary>Each bar leads to one side, and back from the bank.</summary>
    private void Turn()
    {
        var share = MathF.Min(1, (float)beat / song.Length);
        aside = RandomUtil.Range(float.Lerp(Gentle.Least, Wild.Least, share), float.Lerp(Gentle.Most, Wild.Most, share));
        if (RandomUtil.Range(0, 2) == 0) aside = -aside;
    }
}
