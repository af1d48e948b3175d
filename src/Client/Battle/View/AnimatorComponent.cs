namespace Client;

/// <summary>
/// Plays the unit's actions on its model. Heroes who can strike while they run use several animation layers at once; all other units
/// play only the action of the topmost layer.
/// </summary>
public sealed class AnimatorComponent : EntityComponent, FrameTickable
{
    private const float FadeTime = 0.1f;

    private Animator? animator;
    private bool isPaused;

    public AnimatorComponent()
    {
        Subscribe(EntityEvent.ActionOnChangePause, new EventHandler1<bool>(OnPauseChanged));
        Subscribe(EntityEvent.ActionOnChangeAttributes, RefreshSpeedParameters);
        Subscribe(EntityEvent.ActionOnChangeBuff, RefreshSpeedParameters);
        Subscribe(EntityEvent.ActionOnChangeSimulateSpeed, OnSimulateSpeedChanged);
    }

    /// <summary>Whether legs and arms are animated separately, so that the hero can attack while he runs.</summary>
    public bool IsLayered => Owner?.HeroSwitch is { } heroes && UnitConfigTable.Instance.Get(heroes.CurrentHeroId) is { IsLayered: true };

    public override void Detach()
    {
        if (animator is not null) animator.Enabled = false;
        animator = null;
        isPaused = false;
        base.Detach();
    }

    public void SetFloat(int parameter, float value) => animator?.SetFloat(parameter, value);

    /// <param name="state">Hash of the state's name.</param>
    /// <param name="layer">One of the <see cref="ActionLayers"/>.</param>
    /// <param name="start">Where the animation starts, from 0 (its beginning) to 1 (its end).</param>
    public void Play(int state, int layer, float start = 0) => animator?.Play(state, layer, start);

    /// <summary>Fades over to another state.</summary>
    public void CrossFade(int state, float seconds, int layer) => animator?.CrossFade(state, seconds, IsLayered ? layer : 0);

    public void SetSpeed(float speed)
    {
        if (animator is not null) animator.Speed = speed;
    }

    /// <summary>Lets a new model continue the animations of the old one.</summary>
    public override void OnModelChanged()
    {
        animator = Owner?.Model?.GetAnimator();
        if (animator is null || Owner is not { } owner) return;
        animator.Enabled = true;
        if (owner.IsPreview) animator.Play(AnimHashes.PortraitState);
        OnSimulateSpeedChanged();
        if (owner.ActionControl is not { } actions) return;
        for (var layer = Animator.LayerCount - 1; layer >= 0; layer--)
        {
            if (IsLayered) Show(actions, layer, layer, seconds: 0);
            else if (actions.LayerStates[layer].ShortNameHash != AnimHashes.EmptyState)
            {
                Show(actions, layer, targetLayer: 0, seconds: 0);
                return;
            }
        }
    }

    public void Tick(float delta)
    {
        if (animator is null || Owner is not { } owner) return;
        animator.Enabled = owner.NearView;
        if (!owner.NearView || owner.ActionControl is not { } actions) return;
        var isLayered = IsLayered;
        // With several layers, the topmost one that has changed is updated; with a single one, it shows the topmost action.
        for (var layer = Animator.LayerCount - 1; layer >= 0; layer--)
        {
            if (isLayered ? !actions.LayerChanged[layer] : actions.LayerStates[layer].ShortNameHash == AnimHashes.EmptyState) continue;
            if (actions.LayerChanged[layer]) Show(actions, layer, isLayered ? layer : 0, FadeTime);
            // If other layers have changed as well, they follow in the next frames.
            return;
        }
    }

    private void Show(ActionControl actions, int sourceLayer, int targetLayer, float seconds)
    {
        var state = actions.LayerStates[sourceLayer];
        animator!.CrossFade(state.ShortNameHash, seconds, targetLayer, state.NormalizedTime);
        actions.LayerChanged[sourceLayer] = false;
    }

    private void OnPauseChanged(bool paused)
    {
        isPaused = paused;
        OnSimulateSpeedChanged();
    }

    private void OnSimulateSpeedChanged()
    {
        SetSpeed(isPaused ? 0 : Owner!.AnimSpeed);
        RefreshSpeedParameters();
    }

    private void RefreshSpeedParameters()
    {
        if (animator is null || Owner is not { } owner) return;
        animator.SetFloat(AnimHashes.MoveSpeedParam, owner.MoveSpeedRatio);
        // In slow motion an attack hardly goes on, while the legs still walk: the blow must not be seen before it strikes.
        animator.SetFloat(AnimHashes.AttackSpeedParam, owner.AttackSpeedRatio * owner.UpdateSpeed);
    }
}
