/*
 * Turns the effect and sound actions of the bullet's rules into pooled items and sounds. RunAction
 * calls in here; PlayEffect picks the anchor, spawns the item and lets the stop mode decide who
 * gives it back. Items kept in the list stay until OnRecycle calls EndEffects, so they survive a
 * rule that turns the bullet into another one.
 */
namespace Client;

/// <summary>Effects and sounds of the bullet. It has no model: the player sees an effect that follows it.</summary>
public abstract partial class Bullet
{
    /// <summary>Effects that end together with the bullet.</summary>
    private readonly List<FxItem> effects = [];

    /// <summary>Starts the effects of a beam. Other bullets have none.</summary>
    protected virtual void PlayLaserEffect(BulletPlayLaserEffectParams effect) { }

    private void PlayEffect(BulletPlayEffectParams effect, BattleEntity? eventUnit)
    {
        if (effect.EffectName.Length == 0) return;
        // Hit and CheckWall set their points before they raise their events, so rules for those
        // events see the current point. Before the first hit both are zero.
        var item = effect.BindMode switch
        {
            ELogicEffectBindMode.SELF => SpawnEffect(effect, GetParent(), Transform),
            ELogicEffectBindMode.HIT_POINT => FxPoolManager.Instance.Spawn(effect.EffectName, HitPoint, Quaternion.Identity),
            ELogicEffectBindMode.HIT_COLLIDER_POINT => FxPoolManager.Instance.Spawn(effect.EffectName, WallHitPoint, Quaternion.Identity),
            ELogicEffectBindMode.TARGET when eventUnit is not null => SpawnEffect(effect, eventUnit, eventUnit.Transform),
            _ => null,
        };
        // Null, for example, for TARGET in a Destroy or HitCollider rule, as these events carry no
        // unit.
        if (item is null) return;
        var seconds = effect.StopTime * 0.001f;
        switch (effect.StopMode)
        {
            case EEffectStopMode.DELAY:
                item.SetReturnDelay(seconds);
                item.DespawnDontClearFollow(); // it follows the bullet until the delay is over
                break;
            case EEffectStopMode.ACTION:
                effects.Add(item);
                break;
            // On the bullet itself, despawning waits for EndEffects; the delay is only set in
            // advance.
            case EEffectStopMode.TIME when effect.BindMode == ELogicEffectBindMode.SELF:
                item.SetReturnDelay(seconds);
                effects.Add(item);
                break;
            // Elsewhere the item is not listed, so the bullet's end does not touch it: StopTime
            // 500 passes 0.5 seconds.
            case EEffectStopMode.TIME:
                FxPoolManager.Instance.Despawn(item, seconds);
                break;
        }
    }

    private static FxItem? SpawnEffect(BulletPlayEffectParams effect, BattleEntity? owner, Transform attachment)
    {
        var effects = FxPoolManager.Instance;
        // Once fixes the pose now, with the offset turned by the attachment: (0, 0, 2) at half a
        // turn lies at -2 on Z.
        return effect.FollowType == EEffectFollowType.Once
            ? effects.Spawn(effect.EffectName, owner, attachment.Position + attachment.TransformDirection(effect.Offset), attachment.Rotation, effect.IsShot)
            : effects.Spawn(effect.EffectName, owner, attachment, effect.FollowType, effect.Offset, isShot: effect.IsShot);
    }

    private void PlaySound(BulletPlaySoundParams sound)
    {
        // Here BindMode is ignored.
        if (sound.FollowType == EAudioFollowType.Pos)
        {
            AudioPoolManager.Instance.PlaySound3DAtFollow(sound.SoundName, ServerIdent);
            return;
        }
        AudioPoolManager.Instance.PlaySound3DAtVector3(sound.SoundName, sound.BindMode switch
        {
            ELogicSoundBindMode.HIT_POINT => HitPoint,
            ELogicSoundBindMode.HIT_COLLIDER_POINT => WallHitPoint,
            _ => Transform.Position,
        });
    }

    private void EndEffects()
    {
        foreach (var effect in effects) FxPoolManager.Instance.Despawn(effect);
        // The bullet is pooled, so leftover items would be despawned again after its next use.
        effects.Clear();
    }
}
