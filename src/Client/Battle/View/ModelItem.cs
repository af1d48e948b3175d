namespace Client;

/// <summary>A model that units wear one after the other. Its unit hears of it as soon as it can be seen.</summary>
public sealed class ModelItem : LoadedItem
{
    private BattleEntity? owner;
    private int spawnFrame;

    /// <summary>None while it is still being loaded.</summary>
    public SceneObject? Model { get; private set; }

    public ModelRenderer? Figure { get; private set; }

    public Animator? Animator { get; private set; }

    public DummyPoint? DummyPoint { get; private set; }

    public IReadOnlyList<Renderer> Renderers { get; private set; } = [];

    /// <summary>One that is ready says so in the next frame, when its unit has it in place.</summary>
    public override void OnSpawned()
    {
        base.OnSpawned();
        spawnFrame = Clock.Frame;
        Enabled = true;
    }

    public override void OnDespawned()
    {
        base.OnDespawned();
        if (Animator is not null) Animator.Enabled = false;
        Figure?.Twist = 0;
        owner = null;
    }

    public void SetOwner(BattleEntity unit) => owner = unit;

    public void OnChangeRender() => owner?.OnModelChanged();

    protected override void OnLoaded(SceneObject content)
    {
        (Model, Figure) = (content, content.Get<ModelRenderer>());
        (Animator, DummyPoint, Renderers) = (content.Get<Animator>(), content.Add<DummyPoint>(), content.GetAll<Renderer>());
        OnChangeRender();
    }

    protected override void WhenFrame(float delta)
    {
        if (Clock.Frame == spawnFrame) return;
        Enabled = false;
        if (Model is not null) OnChangeRender();
    }
}
