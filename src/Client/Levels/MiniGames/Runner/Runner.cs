namespace Client;

/// <summary>The player's hero. He runs to -z by himself and is steered aside.</summary>
public sealed class Runner : Component
{
    private const float LeanAngle = 13, TurnAngle = 24, LeanHaste = 18, RunSpeed = 1.6f;

    private const float FallTime = 0.6f, FallHeight = 1.3f, FallWay = 2.4f, FallTurn = 170;

    private static readonly int RunState = NameHash.Of("Run");

    private Animator? animator;
    private float aside, lean;

    /// <summary>Units a second ahead, and aside with the stick pulled to its end.</summary>
    public float VerticalSpeed = 25, HorizontalSpeed = 10;

    /// <summary>How fast he begins and ends to go aside, in units a second for each second.</summary>
    public float AirFriction = 50;

    public int Health = 1;

    /// <summary>How far from the middle of the way the hedges let him.</summary>
    public float Lane = 3.3f;

    /// <summary>How near his middle others come before they touch him.</summary>
    public float Radius = 0.22f;

    /// <summary>His shape, what he raises from the ground, and what he sees when he has fallen.</summary>
    public SceneObject Figure = null!, Dust = null!, Stars = null!;

    public Vector3 Place => Transform.Position;

    /// <summary>Takes the shape of the player's hero, or of the skin that he wears.</summary>
    public void Dress(PlayerData player)
    {
        var hero = player.UserAttributes.HeroId;
        if (UnitConfigTable.Instance.Get(player.DevelopmentData.PackageData.GetLook(hero)) is not { } unit) return;
        animator = AssetLoader.Instance.InstantiateSync(unit.PreviewModelAsset, Figure.Transform)?.Get<Animator>();
        animator?.Play(AnimHashes.LocomotionState);
        animator?.SetFloat(AnimHashes.MoveSpeedParam, RunSpeed);
    }

    public void Run()
    {
        Tweens.Kill(this);
        Object.Smooth = true;
        (Dust.Active, Stars.Active) = (true, false);
        (Figure.Transform.LocalPosition, Figure.Transform.LocalRotation) = (default, Quaternion.Identity);
        animator?.CrossFade(RunState, 0.1f);
    }

    public void OnFixedUpdate(float step)
    {
        var wanted = BattleInputState.ToWorldDirection(BattleInputState.Instance.MoveVector, Transform).X * HorizontalSpeed;
        aside = Toward(aside, wanted, AirFriction * step);
        var place = Place + new Vector3(aside, 0, -VerticalSpeed) * step;
        if (MathF.Abs(place.X) > Lane) (place.X, aside) = (Math.Clamp(place.X, -Lane, Lane), 0);
        Transform.Position = place;
    }

    /// <summary>He leans into his way, and is upright again soon after a hedge has stopped him.</summary>
    public void OnUpdate(float delta)
    {
        lean = float.Lerp(lean, aside / HorizontalSpeed, 1 - MathF.Exp(-LeanHaste * delta));
        Figure.Transform.LocalEulerAngles = new Vector3(0, -lean * TurnAngle, lean * LeanAngle);
    }

    /// <summary>Thrown back, he turns round and sees stars.</summary>
    public void Fall()
    {
        aside = 0;
        Dust.Active = false;
        animator?.Play(AnimHashes.KnockUpState);
        var figure = Figure.Transform;
        Tweens.Move(Transform, Place + new Vector3(0, 0, FallWay), FallTime).Ease(Ease.OutQuad).On(TweenClock.Manual).Id(this);
        Tweens.Turn(figure, new Vector3(0, FallTurn, 0), FallTime).On(TweenClock.Manual).Id(this);
        Tweens.Sequence().On(TweenClock.Manual).Id(this)
            .Append(Tweens.MoveLocalY(figure, FallHeight, FallTime * 0.4f).Ease(Ease.OutQuad))
            .Append(Tweens.MoveLocalY(figure, 0, FallTime * 0.6f).Ease(Ease.OutBounce))
            .OnDone(SeeStars);
    }

    private static float Toward(float from, float to, float step) => from + Math.Clamp(to - from, -step, step);

    private void SeeStars()
    {
        Stars.Active = true;
        animator?.CrossFade(AnimHashes.DizzyState, 0.15f);
    }
}
