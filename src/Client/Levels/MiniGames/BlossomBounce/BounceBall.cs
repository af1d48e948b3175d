namespace Client;

/// <summary>The bud that leaps from blossom to blossom. The player moves it sideways, the song moves it forwards.</summary>
public sealed class BounceBall : Component
{
    private const float Size = 1.25f, Radius = 0.42f * Size;

    /// <summary>Height of a blossom's heart, on which the bud lands, in units.</summary>
    private const float Ground = 0.36f;

    /// <summary>Height of a leap in units: for each beat that it lasts, and at most.</summary>
    private const float Height = 2.2f, MaxHeight = 9.5f;

    /// <summary>Units beyond the outermost blossoms to which the bud can be pulled.</summary>
    private const float Margin = 0.6f;

    /// <summary>How quickly the bud follows the finger: nearly at once, but smoothly.</summary>
    private const float FollowSpeed = 32;

    /// <summary>Speed in units a second with keys, and units that the bud moves for each unit of the finger.</summary>
    private const float KeySpeed = 9, FingerFactor = 1.2f;

    /// <summary>After a miss: speed in units a second at which the bud begins to fall, and how much faster it gets in each second.</summary>
    private const float FallSpeed = 9, Gravity = 26;

    /// <summary>How quickly the bud stops after a miss: in all it moves as far forwards as the song would take it in 1 / Drag seconds.</summary>
    private const float Drag = 10;

    /// <summary>Number of cartwheels in a great leap.</summary>
    private const int GreatLeapCartwheels = 3;

    private static readonly int LaughTrigger = NameHash.Of("Interact"), GaspState = NameHash.Of("Open"), IdleState = NameHash.Of("Idle");

    /// <summary>Colours of the trail: usually, and after eight hits in the heart in a row.</summary>
    private static readonly Vector4 Pale = Colours.Hex("#FFF3C490"), Golden = Colours.Hex("#FFD24AF0");

    public Transform Figure = null!, Shadow = null!;

    private Trail trail = null!;
    private Vector3 restAngles;
    private float targetX, x, lean, fallTime;
    private float? lastTouch;
    private int cartwheels;

    /// <summary>Number of the last frame in which the player could steer.</summary>
    private int lastFrame;

    public float X => x;

    public Vector3 Position => Transform.Position;

    /// <summary>Whether the player taps to start the run.</summary>
    public static bool IsTapped => Device.ScenePointer is { Began: true } || Device.IsPressed(Key.Space);

    /// <summary>Moves the bud sideways with the finger or the keys.</summary>
    public void Steer()
    {
        // No more than the song advances: after a long frame a held key would throw the bud off its path.
        var seconds = Song.Seconds;
        targetX += BattleInputState.HeldKeys.X * KeySpeed * seconds;
        // After a pause the finger is somewhere else, which is no movement that the bud should follow.
        if (Clock.Frame > lastFrame + 1) lastTouch = null;
        lastFrame = Clock.Frame;
        float? touch = Device.ScenePointer is { IsPressed: true } pointer ? pointer.Position.X : null;
        if (touch - lastTouch is { } movement && SceneCamera.Main is { } camera)
            targetX += movement / (camera.WorldToScreen(Position + Vector3.UnitX).X - camera.WorldToScreen(Position).X) * FingerFactor;
        lastTouch = touch;
        const float edge = BlossomWay.MaxX + Margin;
        targetX = Math.Clamp(targetX, -edge, edge);
        var previousX = x;
        x += (targetX - x) * (1 - MathF.Exp(-FollowSpeed * seconds));
        if (seconds > 0) lean += ((x - previousX) / seconds * 3.5f - lean) * (1 - MathF.Exp(-14 * seconds));
    }

    /// <summary>Puts the bud on a blossom, where it waits and breathes.</summary>
    public void Stand(Blossom blossom)
    {
        targetX = blossom.X;
        x = blossom.X;
        lean = 0;
        fallTime = 0;
        lastTouch = null;
        cartwheels = 0;
        Show(Ground, blossom.Transform.Position.Z, 1 + 0.05f * MathF.Sin(Clock.Game * 5), roll: 0);
    }

    /// <summary>Shows the bud in the air between two blossoms.</summary>
    /// <param name="beat">Current beat of the song.</param>
    /// <param name="from">Beat on which the bud took off.</param>
    /// <param name="to">Beat on which the bud lands.</param>
    public void Leap(float beat, int from, int to)
    {
        float share = Num.Clamp01((beat - from) / (to - from)), height = MathF.Min(Height * (to - from), MaxHeight);
        if (to - from > 1) cartwheels = GreatLeapCartwheels;
        // Stretched when it is fast, flat just after landing. The bud may land a little before its beat, hence the Max.
        var stretch = 1 + 0.2f * MathF.Abs(1 - 2 * share) - 0.55f * MathF.Exp(-MathF.Max(0, beat - from) * 14);
        Show(Ground + 4 * height * share * (1 - share), beat * BlossomWay.Stride, stretch, cartwheels * 360 * share * share * (3 - 2 * share));
    }

    /// <summary>Called when the bud has landed. It laughs after a hit in the heart, and turns a cartwheel after every fourth such hit in a row.</summary>
    public void Land(int hearts)
    {
        cartwheels = hearts > 0 && hearts % 4 == 0 ? 1 : 0;
        var glow = MathF.Min(1, hearts / 8f);
        trail.Width = float.Lerp(0.45f, 1, glow);
        trail.StartColour = Vector4.Lerp(Pale, Golden, glow);
        if (hearts > 0) Figure.Get<Animator>()?.SetTrigger(LaughTrigger);
    }

    /// <summary>Lets the bud fall after a miss. Returns false once it touches the water.</summary>
    /// <param name="seconds">Seconds since the last frame.</param>
    /// <param name="beats">Beats that the song would have gone on in this time.</param>
    public bool Fall(float seconds, float beats)
    {
        if (fallTime == 0) Figure.Get<Animator>()?.Play(GaspState);
        fallTime += seconds;
        var height = Ground - FallSpeed * fallTime - Gravity / 2 * fallTime * fallTime;
        var sunk = Num.Clamp01(-height / (2 * Radius));
        Show(MathF.Max(0, height), Position.Z + beats * BlossomWay.Stride * MathF.Exp(-Drag * fallTime), float.Lerp(1.2f, 0.4f, sunk), roll: 0);
        // Shrinks as it sinks, so that it disappears in the foam and does not lie flat on top of it.
        Figure.LocalScale *= 1 - sunk * sunk;
        Object.Active = sunk < 1;
        return height > 0;
    }

    /// <summary>Puts the bud back on the blossom from which it leapt last.</summary>
    public void Recover(Blossom blossom)
    {
        Stand(blossom);
        Object.Active = true;
        Figure.Get<Animator>()?.Play(IdleState);
    }

    protected override void WhenCreated()
    {
        trail = Get<Trail>()!;
        restAngles = Figure.LocalEulerAngles;
    }

    private void Show(float height, float z, float stretch, float roll)
    {
        Transform.Position = new Vector3(x, height, z);
        var width = 1 / MathF.Sqrt(stretch);
        Figure.LocalScale = new Vector3(width, stretch, width) * Size;
        Figure.LocalPosition = new Vector3(0, Radius * stretch, 0);
        Figure.LocalRotation = Transform.ToRotation(restAngles) * Transform.ToRotation(new Vector3(0, 0, lean + roll));
        Shadow.Position = new Vector3(x, 0.02f, z);
        Shadow.LocalScale = new Vector3(1 / (1 + 0.15f * MathF.Max(0, height)));
    }
}
