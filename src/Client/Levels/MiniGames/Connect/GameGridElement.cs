namespace Client;

/// <summary>A firework on the board, and how it moves: it grows out of nothing, falls, lands softly, and trembles while it is part of a line.</summary>
public sealed class GameGridElement
{
    /// <summary>Size as a share of its cell, and what is added while it is part of a line.</summary>
    private const float Size = 0.93f, HeldSize = 0.2f;

    private const float Gravity = 34, Growth = 0.28f, Damping = 9, Pace = 26, Answer = 22, Trembling = 7, TremblingPace = 19, HardestLanding = 0.3f;

    private const float DimTime = 0.12f;

    private static readonly Vector4 Dim = new(0.14f, 0.14f, 0.42f, 1);

    private readonly GameGrid grid;
    private readonly ModelRenderer look;
    private readonly RenderValues light = new();
    private readonly Transform transform;
    private float age, speed, height, push, sincePush, held, dimmed;

    public GameGridElement(GameGrid grid, SceneObject thing)
    {
        this.grid = grid;
        look = thing.Get<ModelRenderer>()!;
        transform = thing.Transform;
        transform.LocalEulerAngles = new Vector3(0, 180, 0);
        thing.Active = false;
    }

    /// <summary>Position of its cell, relative to the board's middle.</summary>
    public Vector2 Home { get; set; }

    /// <summary>Index among the kinds of the board.</summary>
    public int Kind { get; private set; }

    public string Name => grid.Kinds.Child(Kind).Object.Name;

    public Vector4 Colour => grid.Colours[Kind];

    public bool IsSpawned { get; private set; }

    public bool IsMoving => height > 0;

    /// <summary>How much it swells and trembles. More than 0 while it is part of a line.</summary>
    public float Heat { get; set; }

    public bool IsHeld => Heat > 0;

    /// <summary>Whether it is darkened, since it cannot join the line that is being drawn.</summary>
    public bool IsDimmed { private get; set; }

    public Vector3 Position => grid.Transform.TransformPoint(new Vector3(Home, 0));

    /// <param name="kind">Index of its new kind.</param>
    /// <param name="delay">Seconds before it shows.</param>
    public void Spawn(int kind, float delay)
    {
        Kind = kind;
        IsSpawned = true;
        Heat = 0;
        age = -delay;
        speed = 0;
        height = 0;
        held = 0;
        push = 0;
        look.Model = grid.Kinds.Child(kind).Get<ModelRenderer>()!.Model;
        look.Object.Active = true;
        OnUpdate(0);
    }

    public void Despawn()
    {
        IsSpawned = false;
        Heat = 0;
        look.Object.Active = false;
    }

    /// <summary>Starts to fall to another cell, and returns the seconds that this takes.</summary>
    public float Fall(Vector2 to)
    {
        height += Home.Y - to.Y;
        Home = to;
        return MathF.Sqrt(2 * height / Gravity);
    }

    /// <summary>Squashes the firework, or stretches it if negative. It swings back by itself.</summary>
    public void Kick(float strength)
    {
        push = strength;
        sincePush = 0;
    }

    public void OnUpdate(float delta)
    {
        if (!IsSpawned) return;
        if (IsMoving) Drop(delta);
        if (dimmed != (IsDimmed ? 1 : 0)) Fade(delta);
        age += delta;
        sincePush += delta;
        held += (Heat - held) * MathF.Min(1, delta * Answer);

        var size = grid.CellSize * Size * Ease.OutBack.At(Num.Clamp01(age / Growth)) * (1 + HeldSize * held);
        var squash = push * MathF.Exp(-Damping * sincePush) * MathF.Cos(Pace * sincePush);
        transform.LocalPosition = new Vector3(Home.X, Home.Y + height - squash * size * 0.4f, -held);
        transform.LocalScale = new Vector3(size * (1 + squash), size * (1 - squash), size);
        transform.LocalEulerAngles = new Vector3(0, 180, held * Trembling * MathF.Sin(age * TremblingPace));
    }

    private void Fade(float delta)
    {
        dimmed = Num.Clamp01(dimmed + (IsDimmed ? delta : -delta) / DimTime);
        light[RenderValues.Tint] = Dim with { W = dimmed };
        look.Apply(light);
    }

    private void Drop(float delta)
    {
        speed += Gravity * delta;
        height -= speed * delta;
        if (height > 0) return;
        Kick(MathF.Min(HardestLanding, speed * 0.03f));
        height = 0;
        speed = 0;
        AudioPoolManager.Instance.PlaySound("snd/firework-land");
    }
}
