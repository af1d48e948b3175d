namespace Client;

/// <summary>A layer of the cake. Its position is the middle of its underside. Its model is soft: it is squashed by blows and stretched when it falls.</summary>
public sealed class CakeLayer
{
    public const float Width = 3, Height = 1.5f;

    /// <summary>Distance from the middle, in units, beyond which a layer is loose: it rocks on the edge, and can be torn off.</summary>
    private const float LooseFrom = 0.35f * Width;

    /// <summary>Seconds in which a layer appears, and for which it stays visible after it has fallen off.</summary>
    private const float GrowTime = 0.15f, TumbleTime = 3;

    /// <summary>Speed at which a layer quivers after a blow, in radians a second, and how fast that fades.</summary>
    private const float QuiverSpeed = 22, QuiverDamping = 7;

    /// <summary>Speed at which a loose layer rocks on the edge of the layer below, how fast that fades, and the degrees that it would tilt if the rocking did not fade.</summary>
    private const float RockSpeed = 9, RockDamping = 3.5f, MaxTilt = 11;

    /// <summary>Share by which a falling layer is stretched, for each unit a second of its speed.</summary>
    private const float Stretch = 0.005f;

    private readonly Transform transform = new SceneObject("Layer").Transform;
    private readonly Transform model;
    private float size, blow, blowAge, landingAge;

    /// <param name="flavour">Model to copy.</param>
    public CakeLayer(SceneObject flavour)
    {
        model = Templates.Copy(flavour, transform).Transform;
        Advance(delta: 0);
    }

    /// <summary>Distance from the middle of the layer below, in units; negative to the left.</summary>
    public float Offset { get; private set; }

    /// <summary>Whether the layer has appeared completely and can be dropped.</summary>
    public bool IsReady => size >= 1;

    public Vector3 Position => transform.Position;

    /// <summary>Height at this moment, squashed or stretched.</summary>
    public float CurrentHeight => Height * model.LocalScale.Y;

    private bool IsLoose => MathF.Abs(Offset) > LooseFrom;

    public bool HangsOver(int side) => IsLoose && MathF.Sign(Offset) == side;

    /// <summary>Makes the layer a part of the tower, with a collider that falling layers can hit.</summary>
    public void Land(float offset)
    {
        Offset = offset;
        landingAge = 0;
        transform.Object.Add(new Collider { Size = new Vector3(Width * 0.9f, Height, Width * 0.9f), Centre = new Vector3(0, Height / 2, 0) });
    }

    /// <param name="strength">Share of its height by which the layer would be squashed if the quivering did not fade.</param>
    /// <param name="delay">Seconds until the blow arrives.</param>
    public void Strike(float strength, float delay)
    {
        blow = strength;
        blowAge = -delay;
    }

    public void Advance(float delta)
    {
        size = Math.Min(1, size + delta / GrowTime);
        blowAge += delta;
        landingAge += delta;
        var squash = blowAge <= 0 ? 0 : blow * MathF.Exp(-QuiverDamping * blowAge) * MathF.Sin(QuiverSpeed * blowAge);
        model.LocalScale = new Vector3(size * (1 + squash * 0.6f), 1 - squash, size * (1 + squash * 0.6f));
    }

    public void Fall(float speed, float delta)
    {
        var stretch = speed * Stretch;
        model.LocalScale = new Vector3(1 - stretch / 2, 1 + stretch, 1 - stretch / 2);
        transform.SetPose(transform.Position - new Vector3(0, speed * delta, 0), Quaternion.Identity);
    }

    /// <summary>Places the layer. A loose one rocks until it has settled.</summary>
    /// <param name="position">Middle of the underside.</param>
    /// <param name="lean">Degrees by which the layer leans to the left.</param>
    public void Stand(Vector3 position, float lean)
    {
        var side = MathF.Sign(Offset);
        var tilt = IsLoose ? side * MaxTilt * MathF.Exp(-RockDamping * landingAge) * MathF.Abs(MathF.Sin(RockSpeed * landingAge)) : 0;
        // Rocks around the edge of the layer below, which stays where it is.
        var edge = new Vector3(side * Width / 2 - Offset, 0, 0);
        transform.SetPose(position + Vector3.Transform(edge, Roll(lean)) - Vector3.Transform(edge, Roll(lean - tilt)), Roll(lean - tilt));
    }

    /// <summary>Lets the layer fall off the tower. It disappears after a while.</summary>
    /// <param name="velocity">Speed in units a second.</param>
    /// <param name="spin">Degrees a second to the left.</param>
    public void Tumble(Vector3 velocity, float spin)
    {
        model.LocalScale = Vector3.One;
        // A layer that has missed the tower has never landed, so it has no collider yet.
        if (!transform.Object.Has<Collider>()) Land(offset: 0);
        transform.Object.Add(new Body { Velocity = velocity, AngularVelocity = new Vector3(-spin / 3, 0, spin) });
        transform.Object.Add(new FallenLayer());
        transform.Object.Smooth = true;
        Tweens.Scale(model, 0, GrowTime).Delay(TumbleTime).OnDone(transform.Object.Destroy).On(TweenClock.Manual);
    }

    private static Quaternion Roll(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, degrees * (MathF.PI / 180));
}
