namespace Client;

/// <summary>The player's hero. He runs in the direction of -z by himself, and the player steers him to the sides.</summary>
public sealed class Runner : Component
{
    /// <summary>At full speed to the side: degrees by which the hero leans, and turns; and how quickly he does so.</summary>
    private const float LeanAngle = 13, TurnAngle = 24, LeanSpeed = 18;

    private const float AnimationSpeed = 1.6f;

    /// <summary>After a crash: seconds in the air, height and distance in units, and degrees by which the hero turns.</summary>
    private const float FallTime = 0.6f, FallHeight = 1.3f, FallDistance = 2.4f, FallTurn = 170;

    private static readonly int RunState = NameHash.Of("Run");

    private Animator? animator;
    private float speedX, lean;

    /// <summary>Speed in units a second: forwards, and to the sides with the stick pulled all the way.</summary>
    public float VerticalSpeed = 25, HorizontalSpeed = 10;

    /// <summary>Acceleration to the sides, in units a second for each second.</summary>
    public float AirFriction = 50;

    public int Health = 1;

    /// <summary>Greatest distance from the middle of the avenue: beyond it are the hedges.</summary>
    public float Lane = 3.3f;

    /// <summary>Radius of the hero in units. Obstacles that come nearer touch him.</summary>
    public float Radius = 0.22f;

    /// <summary>The hero's model, the dust that he raises, and the stars that he sees after a fall.</summary>
    public SceneObject Figure = null!, Dust = null!, Stars = null!;

    public Vector3 Position => Transform.Position;

    /// <summary>Loads the model of the player's hero, or of the skin that he wears.</summary>
    public void LoadModel(PlayerData player)
    {
        var hero = player.UserAttributes.HeroId;
        if (UnitConfigTable.Instance.Get(player.DevelopmentData.PackageData.GetLook(hero)) is not { } unit) return;
        animator = AssetLoader.Instance.InstantiateSync(unit.PreviewModelAsset, Figure.Transform)?.Get<Animator>();
        animator?.Play(AnimHashes.LocomotionState);
        animator?.SetFloat(AnimHashes.MoveSpeedParam, AnimationSpeed);
    }

    public void Run()
    {
        Tweens.Kill(this);
        Object.Smooth = true;
        Dust.Active = true;
        Stars.Active = false;
        Figure.Transform.LocalPosition = default;
        Figure.Transform.LocalRotation = Quaternion.Identity;
        animator?.CrossFade(RunState, seconds: 0.1f);
    }

    public void OnFixedUpdate(float step)
    {
        var targetSpeed = BattleInputState.ToWorldDirection(BattleInputState.Instance.MoveVector, Transform).X * HorizontalSpeed;
        speedX = MoveTowards(speedX, targetSpeed, AirFriction * step);
        var position = Position + new Vector3(speedX, 0, -VerticalSpeed) * step;
        if (MathF.Abs(position.X) > Lane)
        {
            position.X = Math.Clamp(position.X, -Lane, Lane);
            speedX = 0;
        }
        Transform.Position = position;
    }

    /// <summary>Leans the hero to the side to which he runs. When a hedge has stopped him he soon stands upright again.</summary>
    public void OnUpdate(float delta)
    {
        lean = float.Lerp(lean, speedX / HorizontalSpeed, 1 - MathF.Exp(-LeanSpeed * delta));
        Figure.Transform.LocalEulerAngles = new Vector3(0, -lean * TurnAngle, lean * LeanAngle);
    }

    /// <summary>Throws the hero back. He turns round in the air, and sees stars when he has landed.</summary>
    public void Fall()
    {
        speedX = 0;
        Dust.Active = false;
        animator?.Play(AnimHashes.KnockUpState);
        var figure = Figure.Transform;
        Tweens.Move(Transform, Position + new Vector3(0, 0, FallDistance), FallTime).Ease(Ease.OutQuad).On(TweenClock.Manual).Id(this);
        Tweens.Rotate(figure, new Vector3(0, FallTurn, 0), FallTime).On(TweenClock.Manual).Id(this);
        Tweens.Sequence().On(TweenClock.Manual).Id(this)
            .Append(Tweens.MoveLocalY(figure, FallHeight, FallTime * 0.4f).Ease(Ease.OutQuad))
            .Append(Tweens.MoveLocalY(figure, 0, FallTime * 0.6f).Ease(Ease.OutBounce))
            .OnDone(SeeStars);
    }

    private static float MoveTowards(float from, float to, float step) => from + Math.Clamp(to - from, -step, step);

    private void SeeStars()
    {
        Stars.Active = true;
        animator?.CrossFade(AnimHashes.DizzyState, seconds: 0.15f);
    }
}
