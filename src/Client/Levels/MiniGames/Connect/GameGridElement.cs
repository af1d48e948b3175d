namespace Client;

/// <summary>A firework on the board, and how it moves: it grows out of nothing, falls, lands softly, and trembles while it is part of a line.</summary>
public sealed class GameGridElement
{
    /// <summary>Size of a firework as a share of its cell, and the share by which it grows while it is part of a line.</summary>
    private const float Size = 0.93f, HeatSize = 0.2f;

    /// <summary>Units a second squared.</summary>
    private const float Gravity = 34;

    /// <summary>Seconds in which a new firework grows, and in which a firework is dimmed.</summary>
    private const float GrowTime = 0.28f, DimTime = 0.12f;

    /// <summary>After a push: how fast the squash swings, in radians a second, and how fast it fades; and the strongest push by a landing.</summary>
    private const float SquashSpeed = 26, SquashDamping = 9, MaxLandingPush = 0.3f;

    /// <summary>In a line: how quickly a firework swells; and the degrees by which it trembles, and the speed of that in radians a second.</summary>
    private const float HeatSpeed = 22, TrembleAngle = 7, TrembleSpeed = 19;

    private static readonly Vector4 Dim = new(0.14f, 0.14f, 0.42f, 1);

    private readonly GameGrid grid;
    private readonly ModelRenderer renderer;
    private readonly RenderValues light = new();
    private readonly Transform transform;

    /// <summary>Units above its cell from which the firework still has to fall.</summary>
    private float height;

    private float age, speed, push, pushAge, shownHeat, dimmed;

    public GameGridElement(GameGrid grid, SceneObject model)
    {
        this.grid = grid;
        renderer = model.Get<ModelRenderer>()!;
        transform = model.Transform;
        transform.LocalEulerAngles = new Vector3(0, 180, 0);
        model.Active = false;
    }

    /// <summary>Position of the firework's cell, relative to the board's middle.</summary>
    public Vector2 Home { get; set; }

    /// <summary>Index among the kinds of the board.</summary>
    public int Kind { get; private set; }

    public string Name => grid.Kinds.Child(Kind).Object.Name;

    public Vector4 Colour => grid.Colours[Kind];

    public bool IsSpawned { get; private set; }

    /// <summary>Whether the firework is falling.</summary>
    public bool IsMoving => height > 0;

    /// <summary>How much the firework swells and trembles. More than 0 while it is part of a line.</summary>
    public float Heat { get; set; }

    public bool IsHeld => Heat > 0;

    /// <summary>Whether the firework is dark, because it cannot join the line that is being drawn.</summary>
    public bool IsDimmed { private get; set; }

    public Vector3 Position => grid.Transform.TransformPoint(new Vector3(Home, 0));

    /// <param name="kind">Index of the new kind.</param>
    /// <param name="delay">Seconds until the firework appears.</param>
    public void Spawn(int kind, float delay)
    {
        Kind = kind;
        IsSpawned = true;
        Heat = 0;
        age = -delay;
        speed = 0;
        height = 0;
        shownHeat = 0;
        push = 0;
        renderer.Model = grid.Kinds.Child(kind).Get<ModelRenderer>()!.Model;
        renderer.Object.Active = true;
        OnUpdate(delta: 0);
    }

    public void Despawn()
    {
        IsSpawned = false;
        Heat = 0;
        renderer.Object.Active = false;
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
        pushAge = 0;
    }

    public void OnUpdate(float delta)
    {
        if (!IsSpawned) return;
        if (IsMoving) Drop(delta);
        if (dimmed != (IsDimmed ? 1 : 0)) Fade(delta);
        age += delta;
        pushAge += delta;
        shownHeat += (Heat - shownHeat) * MathF.Min(1, delta * HeatSpeed);

        var size = grid.CellSize * Size * Ease.OutBack.At(Num.Clamp01(age / GrowTime)) * (1 + HeatSize * shownHeat);
        var squash = push * MathF.Exp(-SquashDamping * pushAge) * MathF.Cos(SquashSpeed * pushAge);
        transform.LocalPosition = new Vector3(Home.X, Home.Y + height - squash * size * 0.4f, -shownHeat);
        transform.LocalScale = new Vector3(size * (1 + squash), size * (1 - squash), size);
        transform.LocalEulerAngles = new Vector3(0, 180, shownHeat * TrembleAngle * MathF.Sin(age * TrembleSpeed));
    }

    private void Fade(float delta)
    {
        dimmed = Num.Clamp01(dimmed + (IsDimmed ? delta : -delta) / DimTime);
        light[RenderValues.Tint] = Dim with { W = dimmed };
        renderer.Apply(light);
    }

    private void Drop(float delta)
    {
        speed += Gravity * delta;
        height -= speed * delta;
        if (height > 0) return;
        Kick(MathF.Min(MaxLandingPush, speed * 0.03f));
        height = 0;
        speed = 0;
        AudioPoolManager.Instance.PlaySound("snd/firework-land");
    }
}
