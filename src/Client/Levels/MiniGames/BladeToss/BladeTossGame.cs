namespace Client;

/// <summary>Rules of the game: the player throws knives into a turning wheel until it bursts. Hitting a knife that already sticks in it ends the run.</summary>
public sealed class BladeTossGame : MiniGame
{
    private const int KnifePoints = 1, ApplePoints = 2;

    /// <summary>Distance from the hand to the middle of the wheel, and length by which knives stand out of its rim, in units.</summary>
    private const float WheelDistance = 4.45f, HandleLength = 0.8f;

    /// <summary>Seconds for which a tap is remembered while no knife is ready.</summary>
    private const float TapBuffer = 0.15f;

    /// <summary>Seconds for which everything freezes when the last knife hits the wheel, and when two knives clash.</summary>
    private const float FreezeTime = 0.07f;

    /// <summary>Greatest speed of the music, which gets faster with every stage.</summary>
    private const float MaxMusicSpeed = 1.2f;

    /// <summary>Seconds: from the burst of a wheel to the next stage, for which a cup or banner is shown, and from a clash to the end of the run.</summary>
    private const float BurstTime = 0.8f, BannerTime = 1, FallTime = 0.9f;

    private readonly List<Knife> flyingKnives = [];
    private readonly Debris debris = new();
    private readonly Audience audience = new();
    private readonly ModelTemplates templates = new(Scenes.Named("Stock")!.Transform);
    private readonly Transform stand = Scenes.Named("Stand")!.Transform, hand = Scenes.Named("Hand")!.Transform;
    private readonly Transform cameraTarget = Scenes.Named("KnifeTarget")!.Transform;
    private readonly KnifeCounter counter;
    private readonly Lamps lamps;
    private Spring cameraSpring = new(stiffness: 1400, damping: 30);
    private Knife? nextKnife;
    private SceneObject? banner;
    private int thrownKnives;

    /// <summary>Seconds for which the last tap is still remembered, and for which everything is still frozen.</summary>
    private float tapTime, freezeTime;
    private bool isOver;

    public BladeTossGame()
    {
        counter = new KnifeCounter(templates, Scenes.Named("Rack")!.Transform);
        lamps = new Lamps(stand);
    }

    public Circle Circle { get; private set; } = null!;

    public int Stage { get; private set; } = 1;

    /// <summary>Raised with the new stage.</summary>
    public event Action<int>? StageChanged;

    private static bool IsTapped => Device.ScenePointer is { Began: true } || Device.IsPressed(Key.Space);

    private int KnivesLeft => Circle.TotalKnife - thrownKnives;

    protected override void OnEnter()
    {
        Tweens.Rotate(Scenes.Named("Bunting")!.Transform, new Vector3(0, 180, -1.5f), seconds: 2.6f).Ease(Ease.InOutQuad).Loops(-1, turnBack: true);
        SetUp();
        // Skips the animations in which wheel, lamps and knives appear.
        Circle.Update(Circle.AppearTime);
        lamps.Update(delta: 0, knifeDistance: 180, speed: 1);
        counter.Update(delta: 1);
    }

    public override void OnUpdate(float delta)
    {
        tapTime = IsTapped ? TapBuffer : tapTime - delta;
        freezeTime -= delta;
        lamps.Update(delta, Circle.DistanceToKnife(rotation: 0), speed: KnivesLeft == 1 ? 5 : 1);
        audience.Update(delta);
        if (freezeTime > 0) return;
        if (nextKnife is null && !isOver && KnivesLeft > 0) nextKnife = new Knife(templates.Take("Knife", hand));
        nextKnife?.Rise(isOver ? -delta : delta);
        if (tapTime > 0 && nextKnife is { IsReady: true } && !isOver) Throw(nextKnife);
        Circle.Update(delta);
        for (var i = flyingKnives.Count - 1; i >= 0; i--)
        {
            if (!Fly(flyingKnives[i], delta)) flyingKnives.RemoveAt(i);
        }
        debris.Update(delta);
        counter.Update(delta);
        cameraSpring.Update(delta);
        cameraTarget.LocalPosition = new Vector3(0, cameraSpring.Value, 0);
    }

    /// <summary>Gives the player back the knives that did not stick in the wheel.</summary>
    public override void OnRevive()
    {
        isOver = Circle.IsHalted = false;
        // A tap from before would throw the first knife by itself, towards the one that was hit.
        tapTime = 0;
        thrownKnives = Circle.Struck;
        counter.SetThrown(thrownKnives);
        audience.SetSad(false);
    }

    public override void OnLeave()
    {
        Tweens.Kill(this);
        SoundMixer.Main[SoundMixer.Speed] = 1;
    }

    private static void Show(string effect, Vector3 position, float seconds, float roll = 0)
    {
        var item = FxPoolManager.Instance.Spawn(effect, position, Transform.ToRotation(new Vector3(0, 0, roll)));
        FxPoolManager.Instance.Despawn(item, seconds);
    }

    private static void Play(string sound) => AudioPoolManager.Instance.PlaySound(sound);

    private void SetUp()
    {
        Circle = new Circle(CircleTemplate.Of(Stage), templates, stand);
        counter.SetUpCounter(Circle.TotalKnife);
        thrownKnives = 0;
    }

    private void Throw(Knife knife)
    {
        nextKnife = null;
        tapTime = 0;
        flyingKnives.Add(knife);
        knife.ThrowKnife();
        counter.SetThrown(++thrownKnives);
        Play("snd/toss");
    }

    /// <summary>Moves a thrown knife. Returns false when its flight is over.</summary>
    private bool Fly(Knife knife, float delta)
    {
        var distance = WheelDistance - Circle.Radius - knife.Fly(delta);
        if (distance < HandleLength && Circle.FindObstacle() is { } obstacle)
        {
            Clash(knife, obstacle);
            return false;
        }
        if (distance > 0) return true;
        if (Circle.TakeApple() is { } apple) Cut(apple);
        Strike(knife);
        return false;
    }

    private void Strike(Knife knife)
    {
        Circle.OnBladeToss(knife);
        Level.AddScore(KnifePoints);
        cameraSpring.Push(speed: 1.6f);
        lamps.Flash();
        Show(Circle.Look.Hit, knife.Model.Transform.Position, seconds: 1);
        Play("snd/thud");
        Play(Notes[Math.Min(thrownKnives, Notes.Length) - 1]);
        if (!Circle.IsFull) return;
        freezeTime = FreezeTime;
        Later(FreezeTime, Burst);
    }

    private void Cut(Apple apple)
    {
        Level.AddScore(ApplePoints);
        var position = apple.Model.Transform.Position;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var half = templates.Take("AppleHalf", stand);
            half.Transform.SetPose(position, Transform.ToRotation(new Vector3(0, side * 70, 0)));
            debris.Add(half, new Vector3(side * 3.2f, 5, 0), new Vector3(0.3f, 0, 1), spin: side * -420);
        }
        apple.Model.Destroy();
        Show("fx/crumbs/apple", position, seconds: 1);
        Play("snd/bite");
    }

    private void Burst()
    {
        Show(Circle.Look.Burst, stand.Position, seconds: 1.5f);
        Circle.Burst(debris);
        cameraSpring.Push(speed: 5);
        Play("snd/shatter");
        audience.Cheer(CircleTemplate.IsBoss(Stage) ? 5 : 2);
        Later(BurstTime, NextLevel);
    }

    /// <summary>Starts the next stage. A boss is announced first, and a beaten boss is celebrated with a cup.</summary>
    private void NextLevel()
    {
        var isBossBeaten = CircleTemplate.IsBoss(Stage);
        Stage++;
        StageChanged?.Invoke(Stage);
        SoundMixer.Main[SoundMixer.Speed] = MathF.Min(MaxMusicSpeed, 1 + Stage * 0.01f);
        if (isBossBeaten) Celebrate();
        else if (CircleTemplate.IsBoss(Stage)) AnnounceBoss();
        else SetUp();
    }

    private void Celebrate()
    {
        ShowBanner("Cup", EndCelebration);
        Play("snd/prize");
        Show("fx/confetti", new Vector3(-2.6f, -4, -2), seconds: 2.2f, roll: -14);
        Show("fx/confetti", new Vector3(2.6f, -4, -2), seconds: 2.2f, roll: 14);
    }

    private void EndCelebration()
    {
        Tweens.Scale(banner!.Transform, 0, 0.15f).OnDone(banner.Destroy).On(TweenClock.Manual);
        SetUp();
    }

    private void AnnounceBoss()
    {
        ShowBanner("Banner", MeetBoss);
        lamps.Warn(BannerTime);
        Play("snd/roll-up");
    }

    /// <summary>Shows a model in the place of the wheel. The action runs after a moment, and has to remove the model.</summary>
    private void ShowBanner(string name, Action then)
    {
        banner = templates.Take(name, stand);
        Tweens.Scale(banner.Transform, 1, 0.3f).From(0).Ease(Ease.OutBack).On(TweenClock.Manual);
        Later(BannerTime, then);
    }

    private void MeetBoss()
    {
        debris.Add(banner!.Transform.Find("Left")!.Object, new Vector3(-11, 7, 0), Vector3.UnitZ, spin: 500);
        debris.Add(banner.Transform.Find("Right")!.Object, new Vector3(11, 7, 0), Vector3.UnitZ, spin: -500);
        banner.Destroy();
        SetUp();
        cameraSpring.Push(speed: 3);
        Play("snd/thud");
    }

    private void Clash(Knife knife, Knife obstacle)
    {
        knife.Stop();
        obstacle.Shake();
        debris.Add(knife.Model, new Vector3(Rand.Shared.Range(-3f, 3f), -3, 0), Vector3.UnitZ, spin: 1000);
        Show("fx/clash", obstacle.Model.Transform.Position - new Vector3(0, HandleLength / 2, 0), seconds: 1);
        Play("snd/clash");
        if (isOver) return;
        isOver = Circle.IsHalted = true;
        freezeTime = FreezeTime;
        cameraSpring.Push(speed: 4);
        lamps.Warn(FallTime);
        audience.SetSad(true);
        Later(FallTime, Fail);
    }

    private void Later(float seconds, Action action) => Tweens.Call(seconds, action).On(TweenClock.Manual).Id(this);
}
