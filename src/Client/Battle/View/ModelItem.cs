namespace Client;

/// <summary>A pooled model, used by one unit after another. It notifies its unit as soon as it has been loaded.</summary>
public sealed class ModelItem : AsyncPoolItem
{
    private BattleEntity? owner;
    private int spawnFrame;

    /// <summary>Null while the model is being loaded.</summary>
    public SceneObject? Model { get; private set; }

    public ModelRenderer? Figure { get; private set; }

    public Animator? Animator { get; private set; }

    public DummyPoint? DummyPoint { get; private set; }

    public IReadOnlyList<Renderer> Renderers { get; private set; } = [];

    public override void OnSpawned()
    {
        base.OnSpawned();
        spawnFrame = Clock.Frame;
        Enabled = true;
    }

    public override void OnDespawned()
    {
        base.OnDespawned();
        // The next unit's AnimatorComponent switches it on again.
        if (Animator is not null) Animator.Enabled = false;
        Figure?.Twist = 0;
        owner = null;
    }

    public void SetOwner(BattleEntity unit) => owner = unit;

    /// <summary>Notifies the unit that its model has been loaded.</summary>
    public void OnChangeRender() => owner?.OnModelChanged();

    protected override void OnLoaded(SceneObject content)
    {
        (Model, Figure) = (content, content.Get<ModelRenderer>());
        Animator = content.Get<Animator>();
        DummyPoint = content.Add<DummyPoint>();
        Renderers = content.GetAll<Renderer>();
        OnChangeRender();
    }

    /// <summary>Notifies the unit of a model that was already loaded when the unit got it.</summary>
    protected override void WhenFrame(float delta)
    {
        // In the frame in which the item leaves its pool, the unit may not know it yet.
        if (Clock.Frame == spawnFrame) return;
        Enabled = false;
        if (Model is not null) OnChangeRender();
    }
}
