namespace Client;

/// <summary>
/// Rules of the game. A crane swings layers of a birthday cake, and the player drops them onto the tower. A layer is worth most in the middle of the
/// layer below it. A layer that misses the tower is lost, and the third loss ends the game.
/// </summary>
public sealed class CakeTower : MiniGame
{
    private const int FirstLives = 3, PerfectPoints = 5, Points = 1;

    /// <summary>Greatest distance from the middle, in units, at which a landing counts as perfect, and at which a layer stays on the tower at all.</summary>
    private const float PerfectOffset = 0.1f * CakeLayer.Width, MaxOffset = 0.5f * CakeLayer.Width;

    /// <summary>Speed of a falling layer in units a second: at first, and added in each second.</summary>
    private const float FallSpeed = 10, FallAcceleration = 50;

    /// <summary>Seconds until the next layer appears: after a landing, and after a loss.</summary>
    private const float LandingPause = 0.12f, LossPause = 0.6f;

    /// <summary>Height of the tower in units above which the camera rises with it.</summary>
    private const float Headroom = 3;

    /// <summary>Greatest number of layers that a miss can tear off the tower.</summary>
    private const int MaxTornLayers = 3;

    /// <summary>Every tenth layer looks special.</summary>
    private const int SpecialInterval = 10;

    private TowerStage stage = null!;
    private Crane crane = null!;
    private CakeStack tower = null!;
    private TowerFeedback feedback = null!;
    private TowerBackground background = null!;
    private FinalCameraPan? finalPan;
    private CakeLayer? falling;
    private float fallTime, pause;
    private int layersMade;

    /// <summary>Raised with the number of lives that are left.</summary>
    public event Action<int>? LivesChanged;

    public int Lives { get; private set; } = FirstLives;

    /// <summary>Number of layers in the tower.</summary>
    public int Layers => tower.Count;

    /// <summary>Units between the hanging layer and the middle of the tower's top, sideways; null while nothing can be dropped.</summary>
    public float? Aim => crane.Held is { IsReady: true } layer ? layer.Position.X - tower.Top.X : null;

    private static bool IsTapped => Device.ScenePointer is { Began: true } || Device.IsPressed(Key.Space);

    protected override void OnEnter()
    {
        stage = Scenes.First<TowerStage>()!;
        crane = new Crane(stage.Crane, stage.Claw);
        tower = new CakeStack();
        feedback = new TowerFeedback(stage.Guests);
        background = new TowerBackground(stage);
        crane.Take(CreateLayer());
        Show(delta: 0);
        CameraManager.Instance.SetStackTumbleCameraTarget(stage.Lookout);
        CameraManager.Instance.SnapCameras();
    }

    public override void OnUpdate(float delta)
    {
        tower.Advance(delta);
        if (finalPan is null) Play(delta);
        else Finish(finalPan, delta);
        Show(delta);
    }

    private CakeLayer CreateLayer()
    {
        layersMade++;
        // The last flavour is the special one.
        var usualCount = stage.Flavours.ChildCount - 1;
        return new CakeLayer(stage.Flavours.Child(layersMade % SpecialInterval == 0 ? usualCount : layersMade % usualCount).Object);
    }

    private void Play(float delta)
    {
        if (crane.Held is { IsReady: true } && IsTapped) Drop();
        if (falling is not null) Fall(falling, delta);
        else if (crane.Held is null && (pause -= delta) <= 0) crane.Take(CreateLayer());
    }

    private void Drop()
    {
        falling = crane.Release();
        fallTime = 0;
        TowerFeedback.Drop();
    }

    private void Fall(CakeLayer layer, float delta)
    {
        fallTime += delta;
        layer.Fall(FallSpeed + FallAcceleration * fallTime, delta);
        if (layer.Position.Y > tower.Top.Y) return;
        falling = null;
        // In a slow frame the layer has fallen into the tower. Left there, it would be stuck.
        layer.Stand(layer.Position with { Y = tower.Top.Y }, lean: 0);
        var offset = tower.Count == 0 ? 0 : layer.Position.X - tower.Top.X;
        if (MathF.Abs(offset) < MaxOffset) Land(layer, offset);
        else Miss(layer, offset);
    }

    private void Land(CakeLayer layer, float offset)
    {
        var seam = tower.Top;
        var isFirst = tower.Count == 0;
        var isPerfect = MathF.Abs(offset) < PerfectOffset;
        tower.Add(layer, isPerfect ? 0 : offset);
        pause = LandingPause;
        if (isPerfect && !isFirst) feedback.LandPerfectly(seam);
        else feedback.Land(seam);
        if (!isFirst) Score(isPerfect ? PerfectPoints : Points);
    }

    private void Miss(CakeLayer layer, float offset)
    {
        var side = MathF.Sign(offset);
        layer.Tumble(new Vector3(side * 3, -8, -3), spin: -side * 200);
        if (MathF.Abs(offset) < CakeLayer.Width) Tear(side);
        pause = LossPause;
        feedback.Miss();
        SetLives(Lives - 1);
    }

    /// <summary>A layer that hits the edge of the tower tears off the layers that hang over on that side. The lowest one never hangs over.</summary>
    private void Tear(int side)
    {
        var torn = 0;
        for (; torn < MaxTornLayers && tower.Last.HangsOver(side); torn++) tower.TakeLast().Tumble(new Vector3(side * 2, 0, -2), spin: -side * 90);
        if (torn > 0) Score(-torn * Points);
    }

    private void Score(int points)
    {
        Level.AddScore(points);
        TowerFeedback.ShowPoints(points, points == PerfectPoints, tower.Last.Position);
    }

    private void SetLives(int lives)
    {
        Lives = lives;
        LivesChanged?.Invoke(lives);
        if (lives > 0) return;
        finalPan = new FinalCameraPan(tower.Count);
        TowerFeedback.End();
    }

    private void Finish(FinalCameraPan pan, float delta)
    {
        pan.Advance(delta);
        if (pan.IsOver || pan.HasBegun && IsTapped) Level.Lose();
    }

    private void Show(float delta)
    {
        crane.Advance(delta, tower.SteadyTop);
        var share = finalPan?.Height ?? 1;
        background.Advance(delta, new Vector3(tower.SteadyTop.X, MathF.Max(0, tower.SteadyTop.Y - Headroom), 0) * share);
    }
}
