namespace Client;

/// <summary>
/// Plays the unit's actions as their definitions say. Each of the five animation layers has its own time. The action on the highest layer
/// that is not empty decides what the unit may do.
/// </summary>
public sealed partial class ActionControl : EntityComponent, IUpdatable
{
    /// <summary>Length of a step in seconds that is too short for anything but the events at the very beginning of an action.</summary>
    private const float MinStep = 1e-12f;

    private readonly ActionStateInfo[] layerStates = new ActionStateInfo[ActionLayers.Count];
    private readonly List<TimedMotion> motions = new(8);
    private ActionClipConfig? group;

    /// <summary>A bit for each <see cref="EStatusName"/> that the current action allows.</summary>
    private int permissions;

    public ActionControl() => Reset();

    /// <summary>What each layer plays, for the animator.</summary>
    public ReadOnlySpan<ActionStateInfo> LayerStates => layerStates;

    /// <summary>Whether a layer has a new state that the animator has not shown yet.</summary>
    public bool[] LayerChanged { get; } = new bool[ActionLayers.Count];

    /// <summary>The action that decides what the unit may do. Null before the first one.</summary>
    public ActionDefinition? CurrentAction { get; private set; }

    public EActionStatus ActionStatus { get; private set; }

    /// <summary>Whether the unit is stunned, or reacts to a hit that has interrupted it.</summary>
    public bool IsHelpless => ActionStatus is >= EActionStatus.Buff_Dizzy and <= EActionStatus.Hit_Air;

    public EHeightStatus HeightStatus { get; private set; }

    /// <summary>Whether the unit's legs stand or walk, also during an attack.</summary>
    public EMoveStatus MoveStatus { get; private set; }

    /// <summary>Level that a hit needs to interrupt the action.</summary>
    public int ActionLevel { get; private set; }

    /// <summary>Size of the box in which bullets hit the unit. Its centre is the position of the unit.</summary>
    public Vector3 BodySize { get; private set; }

    /// <summary>Effect of the last hit that interrupted the unit.</summary>
    public EHitResult HitResult { get; private set; }

    public bool CanMove => Allows(EStatusName.CanMove);

    public bool CanRotate => Allows(EStatusName.CanRotate);

    /// <summary>Whether other units can hit this one, and find it as a target.</summary>
    public bool CanHurt => Allows(EStatusName.CanHurt);

    public bool CanAttack => Allows(EStatusName.CanAttack);

    public bool CanDash => Allows(EStatusName.CanDash);

    /// <summary>Whether the curve of the action moves the unit.</summary>
    public bool PositionCurve => Allows(EStatusName.PositionCurve);

    /// <summary>Whether the unit stops in front of an enemy instead of pushing into it.</summary>
    public bool CheckCollider => Allows(EStatusName.CheckCollider);

    public bool Allows(EStatusName status) => (permissions & (1 << (int)status)) != 0;

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        if ((owner.ModelConfig ?? owner.UnitConfig) is { } unit) SetActionGroup(unit);
    }

    public override void Detach()
    {
        Reset();
        base.Detach();
    }

    /// <summary>Changes to the actions in the row of a unit, which may be another hero.</summary>
    public bool SetActionGroup(UnitConfig unit) =>
        SetActionGroup(unit.ActionSetId, LevelTraits.Now.IsTeam ? unit.TeamActionGroup : unit.ActionGroup);

    /// <summary>Changes to another group of actions. The running action goes on until a new one begins.</summary>
    public bool SetActionGroup(int actionSetId, int groupId)
    {
        if (BattleDataLoader.Instance.GetActionSet(actionSetId) is not { } set)
        {
            LogHelper.LogError($"There is no action set {actionSetId}.");
            return false;
        }
        if (set.GetClip(groupId) is not { } clip)
        {
            LogHelper.LogError($"The action set {actionSetId} has no group {groupId}.");
            return false;
        }
        group = clip;
        BodySize = clip.BodySize;
        return true;
    }

    /// <summary>Plays an animation state on a layer. A state without an action clears the layer.</summary>
    /// <param name="state">Hash of the state's name.</param>
    /// <param name="layer">One of the <see cref="ActionLayers"/>.</param>
    /// <param name="force">Whether to start again when the layer already plays this state.</param>
    public void Play(int state, int layer, bool force = false)
    {
        var action = group?.Find(state);
        var id = action?.StateId ?? AnimHashes.EmptyState;
        if (!force && id == layerStates[layer].FullPathHash) return;

        layerStates[layer] = new ActionStateInfo
        {
            FullPathHash = id,
            ShortNameHash = action is null ? AnimHashes.EmptyState : state,
            Length = action?.Length ?? 1,
            Loop = action is { Loop: true },
        };
        lastTimes[layer] = 0;
        LayerChanged[layer] = true;
        // Models that show only one layer at a time go back to the animation of the legs.
        if (action is null) LayerChanged[ActionLayers.Legs] = true;
        SelectAction(layer);
        if (layer != ActionLayers.Legs || action is null || action.MoveStatus == MoveStatus) return;
        MoveStatus = action.MoveStatus;
        Owner?.RaiseActionStateChanged();
    }

    /// <summary>Fires the events at the beginning of a new action now, not with the next step.</summary>
    public void BeginNow() => Tick(MinStep);

    public void Tick(float step)
    {
        AdvanceLayers(step);
        for (var layer = ActionLayers.Count - 1; layer >= 0; layer--) FireEvents(layer);
        for (var layer = ActionLayers.Count - 1; layer >= 0; layer--) RunTransitions(layer);
        UpdateSpeedMode();
    }

    /// <summary>Chooses the action that decides what the unit may do: that on the highest layer that is not empty.</summary>
    /// <param name="changed">Layer that has just got a new state.</param>
    private void SelectAction(int changed)
    {
        for (var layer = ActionLayers.Count - 1; layer >= 0; layer--)
        {
            var state = layerStates[layer].ShortNameHash;
            if (state == AnimHashes.EmptyState) continue;
            if (layer == currentLayer && layer != changed) return;
            if (group?.Find(state) is not { } action) continue;
            Begin(action, layer);
            return;
        }
    }

    private void Begin(ActionDefinition action, int layer)
    {
        EndEffects();
        CurrentAction = action;
        currentLayer = layer;
        permissions = action.Permissions;
        ActionLevel = action.ActionLevel == 0 ? group!.DefaultActionLevel : action.ActionLevel;
        ActionStatus = action.ActionStatus;
        HeightStatus = action.HeightStatus;
        if (action.PositionCurve) curve = BattleDataLoader.Instance.GetAnimCurve(action.PositionCurveName);
        if (action.StopMotionsOnEnter) StopMotions();
    }

    private void SetPermission(EStatusName status, bool on)
    {
        if (on) permissions |= 1 << (int)status;
        else permissions &= ~(1 << (int)status);
    }

    private void Reset()
    {
        Array.Clear(layerStates);
        Array.Clear(lastTimes);
        Array.Clear(LayerChanged);
        motions.Clear();
        EndEffects();
        group = null;
        CurrentAction = null;
        curve = null;
        currentLayer = 0;
        permissions = 0;
        ActionLevel = 0;
        hitStunTime = 0;
        ActionStatus = EActionStatus.Idle;
        HeightStatus = EHeightStatus.Ground;
        MoveStatus = EMoveStatus.Idle;
        HitResult = EHitResult.Hurt;
        BodySize = default;
    }
}
