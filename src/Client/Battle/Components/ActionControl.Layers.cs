namespace Client;

/// <summary>The course of the actions: their time, what happens in it, and what follows them.</summary>
public sealed partial class ActionControl
{
    /// <summary>A hair after the end, so that what belongs to the very end still happens.</summary>
    private const float End = 1.00001f;

    /// <summary>The time of each layer before this step.</summary>
    private readonly float[] lastTimes = new float[LayerCount];

    private int currentLayer;
    private AnimCurve? curve;

    /// <summary>How fast the current action moves the unit along its curve.</summary>
    public Vector3 GetCurveVelocity(float step)
    {
        var time = layerStates[currentLayer].CurLenght;
        if (Owner is not { } owner || curve is null || time <= 0 || step <= 0) return default;
        return Vector3.Transform(curve.EvaluateDelta(time, lastTimes[currentLayer]) / step, owner.Transform.Rotation);
    }

    /// <summary>Legs keep pace with the unit's speed, attacks with its attack speed.</summary>
    private void AdvanceLayers(float step)
    {
        if (Owner is not { } owner) return;
        for (var layer = 0; layer < LayerCount; layer++)
        {
            lastTimes[layer] = layerStates[layer].CurLenght;
            layerStates[layer].CurLenght += step * layer switch
            {
                0 => owner.MoveSpeedRatio * owner.AnimSpeed,
                1 => owner.AttackSpeedRatio * owner.AnimSpeed,
                _ => 1,
            };
        }
    }

    /// <summary>Lets happen what lies between the last step and this one.</summary>
    private void FireEvents(int layer)
    {
        var state = layerStates[layer];
        if (group?.Find(state.ShortNameHash) is not { } action) return;
        var (from, to) = (lastTimes[layer] / state.Length, state.NormalizedTime);
        var (fromRound, toRound) = (Num.ToInt(from), Num.ToInt(to));
        if (fromRound == toRound)
        {
            if (state.Loop || fromRound == 0) Fire(action, from - fromRound, to - toRound);
        }
        else if (state.Loop)
        {
            Fire(action, from - fromRound, End);
            Fire(action, 0, to - toRound);
        }
        else if (fromRound == 0)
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

    /// <summary>Tries every way out, so that the last open one decides.</summary>
    private void RunTransitions(int layer)
    {
        var state = layerStates[layer];
        if (group?.Find(state.ShortNameHash) is not { } action) return;
        foreach (var way in action.Transitions)
        {
            if (IsDue(way, state.NormalizedTime) && IsOpen(way, state.NormalizedTime)) Play(NameHash.Of(way.TargetState), way.Layer);
        }
    }

    private static bool IsDue(ActionTransition way, float time) => way.ConnectType switch
    {
        EConnectType.ECT_NOW => true,
        EConnectType.ECT_TIME => time >= way.ConnectTime,
        _ => false,
    };

    /// <summary>Whether all tests of the way out hold, or any where one is enough. The first test that decides the answer ends the search.</summary>
    private bool IsOpen(ActionTransition way, float time)
    {
        var (all, state) = (way.MatchAll, Owner?.ActorState);
        if (way.CheckMove && (state?.IsMoving == way.Moving) != all) return !all;
        if (way.CheckTime && (time >= way.MinTime) != all) return !all;
        if (way.CheckGrounded && state is { IsGrounded: true } != all) return !all;
        if (way.CheckControllerState && (Owner?.Motor is { } motor && (int)motor.ControllerState != way.Value) != all) return !all;
        // Bodies report no contact.
        if (way.CheckBody && (Owner?.PhysicsBody is not null && !way.BodyValue) != all) return !all;
        if (way is { CheckInput: true, InputKey: EInputKey.Skill, InputType: EInputType.Press or EInputType.Release }
            && (state?.IsSkillInputHeld == (way.InputType == EInputType.Press)) != all) return !all;
        return all;
    }
}
