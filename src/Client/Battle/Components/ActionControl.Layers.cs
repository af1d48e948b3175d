namespace Client;

/// <summary>Advances the actions on each layer, fires their events, and changes to the actions that follow.</summary>
public sealed partial class ActionControl
{
    /// <summary>Normalised time just after the end of an action, so that events at its very end are fired, too.</summary>
    private const float End = 1.00001f;

    /// <summary>Time of each layer before the current step, in seconds.</summary>
    private readonly float[] lastTimes = new float[ActionLayers.Count];

    private int currentLayer;
    private AnimCurve? curve;

    /// <summary>Returns the velocity at which the curve of the current action moves the unit.</summary>
    public Vector3 GetCurveVelocity(float step)
    {
        var time = layerStates[currentLayer].CurLenght;
        if (Owner is not { } owner || curve is null || time <= 0 || step <= 0) return default;
        return Vector3.Transform(curve.EvaluateDelta(time, lastTimes[currentLayer]) / step, owner.Transform.Rotation);
    }

    /// <summary>Advances the time of each layer: legs go with the unit's movement speed, actions with its attack speed.</summary>
    private void AdvanceLayers(float step)
    {
        if (Owner is not { } owner) return;
        for (var layer = 0; layer < ActionLayers.Count; layer++)
        {
            lastTimes[layer] = layerStates[layer].CurLenght;
            layerStates[layer].CurLenght += step * layer switch
            {
                ActionLayers.Legs => owner.MoveSpeedRatio * owner.AnimSpeed,
                ActionLayers.Action => owner.AttackSpeedRatio * owner.AnimSpeed,
                _ => 1,
            };
        }
    }

    /// <summary>Fires the events that lie between the last step and this one.</summary>
    private void FireEvents(int layer)
    {
        var state = layerStates[layer];
        if (group?.Find(state.ShortNameHash) is not { } action) return;
        var from = lastTimes[layer] / state.Length;
        var to = state.NormalizedTime;
        var fromLoop = Num.ToInt(from);
        var toLoop = Num.ToInt(to);
        // An action that does not loop fires its events only once, although its time goes on.
        if (fromLoop == toLoop)
        {
            if (state.Loop || fromLoop == 0) Fire(action, from - fromLoop, to - toLoop);
        }
        else if (state.Loop)
        {
            Fire(action, from - fromLoop, End);
            Fire(action, 0, to - toLoop);
        }
        else if (fromLoop == 0)
        {
            Fire(action, from, End);
        }
    }

    private void Fire(ActionDefinition action, float from, float to)
    {
        foreach (var shot in action.BulletEmissions)
        {
            if (from <= shot.Time && shot.Time < to) EmitBullet(shot.BulletIdent, shot.PositionOffset, shot.RotationOffset);
        }
        foreach (var entry in action.Events)
        {
            if (from <= entry.Time && entry.Time < to) RunEvent(entry);
        }
    }

    /// <summary>Follows every transition that is possible now, so that the last one decides which action comes next.</summary>
    private void RunTransitions(int layer)
    {
        var state = layerStates[layer];
        if (group?.Find(state.ShortNameHash) is not { } action) return;
        foreach (var transition in action.Transitions)
        {
            if (IsDue(transition, state.NormalizedTime) && IsOpen(transition, state.NormalizedTime))
                Play(NameHash.Of(transition.TargetState), transition.Layer);
        }
    }

    private static bool IsDue(ActionTransition transition, float time) => transition.ConnectType switch
    {
        EConnectType.ECT_NOW => true,
        EConnectType.ECT_TIME => time >= transition.ConnectTime,
        _ => false,
    };

    /// <summary>Whether the conditions of a transition hold: all of them if <see cref="ActionTransition.MatchAll"/> is set, or else at least one.</summary>
    private bool IsOpen(ActionTransition transition, float time)
    {
        // A single condition with this result decides the answer: one that fails if all must hold, or else one that holds.
        var decisive = !transition.MatchAll;
        var state = Owner?.ActorState;
        if (transition.CheckMove && (state?.IsMoving == transition.Moving) == decisive) return decisive;
        if (transition.CheckTime && (time >= transition.MinTime) == decisive) return decisive;
        if (transition.CheckGrounded && state is { IsGrounded: true } == decisive) return decisive;
        // This condition holds while the controller is in another state than the given one.
        if (transition.CheckControllerState && (Owner?.Motor is { } motor && (int)motor.ControllerState != transition.Value) == decisive) return decisive;
        // Physics bodies never report a contact, so this only holds for transitions that require no contact.
        if (transition.CheckBody && (Owner?.PhysicsBody is not null && !transition.BodyValue) == decisive) return decisive;
        if (transition is { CheckInput: true, InputKey: EInputKey.Skill, InputType: EInputType.Press or EInputType.Release }
            && (state?.IsSkillInputHeld == (transition.InputType == EInputType.Press)) == decisive) return decisive;
        return !decisive;
    }
}
