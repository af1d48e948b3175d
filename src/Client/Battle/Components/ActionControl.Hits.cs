namespace Client;

/// <summary>The unit's reaction to hits, the pushes that move it, and the speed at which its time runs.</summary>
public sealed partial class ActionControl
{
    private float hitStunTime;

    /// <summary>Lets a hit that interrupts the action stop the unit and push it back. Weaker hits do so only if their bullet forces a reaction.</summary>
    public void ApplyHitReaction(BattleEntity attacker, BulletConfig bullet, Vector3 hitPoint)
    {
        if (Owner is not { } owner) return;
        var interrupts = bullet.BreakLevel >= ActionLevel;
        if (!interrupts && !bullet.ForceHitReaction) return;

        var (pushTime, push, stunTime) = ReactionTo(bullet);
        if (stunTime > 0) SetHitStun(stunTime * 0.001f, scaled: true);
        var towardHit = Transform.LookRotation((hitPoint - owner.Transform.Position) with { Y = 0 });
        if (pushTime > 0 && owner.Buffs?.HasEffect(EBuffEffectType.IgnoreKnockBack) != true)
        {
            var strength = 1 + attacker.GetAttribute(EPA.KnockBackCoefficient) * 0.001f;
            AddDisplacement(Vector3.Transform(push, towardHit) * strength, pushTime * 0.001f, scaled: true);
        }
        if (!interrupts)
        {
            if (owner is { IsMonster: true, IsBoss: false }) Play(AnimHashes.LightHitState, ActionLayers.Legs);
            return;
        }
        if (bullet.FaceAttacker) owner.SetRotation(towardHit);
        // Ordinary hits interrupt monsters, but not heroes.
        if (bullet.HitResult == EHitResult.Hurt && !owner.IsMonster) return;
        HitResult = bullet.HitResult;
        owner.RaiseHit();
    }

    /// <summary>Almost stops the unit's time for a moment.</summary>
    /// <param name="seconds">Seconds of real time; 0 ends the stop.</param>
    /// <param name="scaled">Whether the unit's resistance shortens the stop.</param>
    public void SetHitStun(float seconds, bool scaled) => hitStunTime = scaled && group is not null ? seconds * (1 - group.StunResistance) : seconds;

    /// <summary>Pushes the unit for a while. Upward pushes are ignored: when a unit flies up, only its model rises.</summary>
    /// <param name="velocity">Units per second.</param>
    /// <param name="seconds">Seconds in the unit's own time, so that the distance is the same at every game speed.</param>
    /// <param name="scaled">Whether the unit's resistance weakens the push.</param>
    public void AddDisplacement(Vector3 velocity, float seconds, bool scaled)
    {
        if (scaled && group is not null) velocity *= Vector3.One - group.KnockBackResistance;
        if (velocity.Y <= 0) motions.Add(new TimedMotion(velocity, seconds));
    }

    /// <summary>Ends all pushes at once.</summary>
    public void StopMotions() => motions.Clear();

    /// <summary>Returns the velocity of the oldest push for the next step. Later ones have no effect yet, but their time runs already.</summary>
    public Vector3 TakePush(float step)
    {
        var push = Vector3.Zero;
        // The oldest push comes last and replaces the others.
        for (var i = motions.Count - 1; i >= 0; i--)
        {
            var (velocity, timeLeft) = motions[i];
            // The push may end before the step does.
            push = velocity * MathF.Min(1, timeLeft / step);
            if (timeLeft > step) motions[i] = new TimedMotion(velocity, timeLeft - step);
            else motions.RemoveAt(i);
        }
        return push;
    }

    private (int PushTime, Vector3 Push, int StunTime) ReactionTo(BulletConfig bullet)
    {
        var reaction = HeightStatus switch
        {
            EHeightStatus.Ground => bullet.GroundReaction,
            EHeightStatus.LowAir => bullet.LowAirReaction,
            EHeightStatus.HighAir => bullet.HighAirReaction,
            _ => null,
        };
        return reaction is { Enabled: true }
            ? (reaction.KnockBackTime, reaction.KnockBackOffset, reaction.StunTime)
            : (bullet.KnockBackTime, bullet.KnockBackOffset, bullet.StunTime);
    }

    /// <summary>Sets how fast the unit's time runs. Aiming a dash slows down all units, and the main skill of the player's hero all other units.</summary>
    private void UpdateSpeedMode()
    {
        if (Owner is not { } owner) return;
        var isFrozen = owner.IsLiving && BattleLogic.HasEffect(owner, EBuffEffectType.Freeze);
        if (IsSlowedByPlayer(owner))
        {
            owner.SetSimulateSlowMotion(isFrozen);
        }
        else if (isFrozen)
        {
            owner.SetSimulateFrozen();
        }
        else if (owner.IsLiving && hitStunTime > Num.Epsilon)
        {
            owner.SetSimulateHitStop();
            hitStunTime -= Clock.FixedUnscaled;
        }
        else
        {
            owner.SetSimulateNormal();
        }
    }

    private static bool IsSlowedByPlayer(BattleEntity unit)
    {
        if (LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true } hero) return false;
        if (hero != unit && hero.ActionControl is { ActionStatus: EActionStatus.Skill }) return true;
        return LocalPlayerManager.Instance.IsAimingDash;
    }
}
