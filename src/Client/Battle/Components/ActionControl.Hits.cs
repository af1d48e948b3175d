namespace Client;

/// <summary>What others do to the unit's actions: blows, pushes, and the speed at which its time runs.</summary>
public sealed partial class ActionControl
{
    private float hitStunTime;

    /// <summary>Struck by a bullet: it stops, is thrown back and loses its action, as far as that can be interrupted.</summary>
    public void ApplyHitReaction(BattleEntity attacker, BulletConfig bullet, Vector3 hitPoint)
    {
        if (Owner is not { } owner) return;
        var interrupts = bullet.BreakLevel >= ActionLevel;
        if (!interrupts && !bullet.ForceHitReaction) return;

        var (pushTime, push, stunTime) = ReactionTo(bullet);
        if (stunTime > 0) SetHitStun(stunTime * 0.001f, scaled: true);
        var towardHit = Transform.Looking((hitPoint - owner.Transform.Position) with { Y = 0 });
        if (pushTime > 0 && owner.Buffs?.HasEffect(EBuffEffectType.IgnoreKnockBack) != true)
        {
            var strength = 1 + attacker.GetAttribute(EPA.KnockBackCoefficient) * 0.001f;
            AddDisplacement(Vector3.Transform(push, towardHit) * strength, pushTime * 0.001f, scaled: true);
        }
        if (!interrupts)
        {
            if (owner is { IsMonster: true, IsBoss: false }) Play(AnimHashes.LightHitState, 0);
            return;
        }
        if (bullet.FaceAttacker) owner.SetRotation(towardHit);
        // Heroes do not flinch at every scratch.
        if (bullet.HitResult == EHitResult.Hurt && !owner.IsMonster) return;
        HitResult = bullet.HitResult;
        owner.RaiseHit();
    }

    /// <summary>Lets the unit's time stand still for a moment of real time.</summary>
    /// <param name="seconds">0 ends it.</param>
    /// <param name="scaled">Shorter for those who resist.</param>
    public void SetHitStun(float seconds, bool scaled) => hitStunTime = scaled && group is not null ? seconds * (1 - group.StunResistance) : seconds;

    /// <summary>Pushes the unit for a while. Nothing lifts it: it is the model that is seen to rise.</summary>
    /// <param name="velocity">Units per second.</param>
    /// <param name="seconds">Of the unit's own time, so that it leads equally far however fast the battle goes.</param>
    /// <param name="scaled">Weaker for those who resist.</param>
    public void AddDisplacement(Vector3 velocity, float seconds, bool scaled)
    {
        if (scaled && group is not null) velocity *= Vector3.One - group.KnockBackResistance;
        if (velocity.Y <= 0) motions.Add(new TimedMotion(velocity, seconds));
    }

    /// <summary>Ends every push at once.</summary>
    public void StopMotions() => motions.Clear();

    /// <summary>The velocity that pushes give the unit in its next step. The older push wins over the newer ones.</summary>
    public Vector3 TakePush(float step)
    {
        var push = Vector3.Zero;
        for (var i = motions.Count - 1; i >= 0; i--)
        {
            var (velocity, timeLeft) = motions[i];
            // The last step may be more than is left of it.
            push = velocity * MathF.Min(1, timeLeft / step);
            if (timeLeft > step) motions[i] = new TimedMotion(velocity, timeLeft - step);
            else motions.RemoveAt(i);
        }
        return push;
    }

    private (int PushTime, Vector3 Push, int StunTime) ReactionTo(BulletConfig bullet)
    {
        var other = HeightStatus switch
        {
            EHeightStatus.Ground => bullet.GroundReaction,
            EHeightStatus.LowAir => bullet.LowAirReaction,
            EHeightStatus.HighAir => bullet.HighAirReaction,
            _ => null,
        };
        return other is { Enabled: true }
            ? (other.KnockBackTime, other.KnockBackOffset, other.StunTime)
            : (bullet.KnockBackTime, bullet.KnockBackOffset, bullet.StunTime);
    }

    /// <summary>While the player's hero casts his main skill, or takes aim for a dash, everybody else is slow.</summary>
    private void UpdateSpeedMode()
    {
        if (Owner is not { } owner) return;
        if (IsHeroTakingHisTime(owner))
        {
            owner.SetSimulateSlowMotion();
        }
        else if (owner.IsLiving && owner.Buffs?.HasEffect(EBuffEffectType.Freeze) == true)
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

    private static bool IsHeroTakingHisTime(BattleEntity other)
    {
        if (LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true } hero) return false;
        if (hero != other && hero.ActionControl is { ActionStatus: EActionStatus.Skill }) return true;
        return BattleInputState.Instance.IsAiming && hero.Sprint is { CanSprint: true };
    }
}
