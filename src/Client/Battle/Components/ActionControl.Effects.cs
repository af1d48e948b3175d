/*
 * Starts the effects and sounds that RunEvent asks for, and ends the effects. SpawnEffect finds
 * the attachment point and places the effect there, then PlayEffect lets the stop mode decide how
 * long it lives. Effects bound to the action wait in a list until EndEffects, which Begin calls
 * before it switches to another action and Reset calls when the component is cleared.
 */
namespace Client;

/// <summary>Plays the effects and sounds of the unit's actions.</summary>
public sealed partial class ActionControl
{
    /// <summary>Effects that end together with the current action.</summary>
    private readonly List<FxItem> actionEffects = [];

    private void PlayEffect(BattleEntity owner, PlayEffectEventParams effect)
    {
        if (effect.EffectName.Length == 0 || SpawnEffect(owner, effect) is not { } item) return;
        if (effect.StopMode == EEffectStopMode.ACTION) actionEffects.Add(item);
        else if (effect.StopMode == EEffectStopMode.TIME) FxPoolManager.Instance.Despawn(item, effect.EffectDuration * 0.001f);
    }

    private static FxItem? SpawnEffect(BattleEntity owner, PlayEffectEventParams effect)
    {
        var effects = FxPoolManager.Instance;
        var name = effect.EffectName;
        var attachment = effect.BindMode switch
        {
            EEffectBindMode.ROOT or EEffectBindMode.ROOT_SUB => owner.Root,
            EEffectBindMode.BONE or EEffectBindMode.BONE_SUB => owner.Model?.FindModelChild(effect.BoneName),
            EEffectBindMode.FIRE => owner.DummyPoints?.GetDummyPoint(EDummySlotType.Fire),
            EEffectBindMode.CASE => owner.DummyPoints?.GetDummyPoint(EDummySlotType.Case),
            EEffectBindMode.SPINE => owner.DummyPoints?.GetDummyPoint(EDummySlotType.Spine),
            _ => null,
        };
        // Without a model, dummy points or a known bind mode there is nowhere to put the effect,
        // so none starts.
        if (attachment is null) return null;
        // Only the SUB modes follow the attachment. FIRE, CASE and SPINE use its current position
        // and ignore the offset.
        return effect.BindMode switch
        {
            EEffectBindMode.ROOT or EEffectBindMode.BONE =>
                effects.Spawn(name, owner, attachment.Position + attachment.TransformDirection(effect.Offset), attachment.Rotation),
            EEffectBindMode.ROOT_SUB or EEffectBindMode.BONE_SUB => effects.Spawn(name, attachment, EEffectFollowType.PosAndRot, effect.Offset),
            _ => effects.Spawn(name, attachment.Position, attachment.Rotation),
        };
    }

    private void EndEffects()
    {
        foreach (var effect in actionEffects) FxPoolManager.Instance.Despawn(effect);
        // Emptied so that the next call does not despawn the same items again.
        actionEffects.Clear();
    }

    private static void PlaySound(BattleEntity owner, PlaySoundEventParams sound)
    {
        if (sound.FollowType == EAudioFollowType.Pos) AudioPoolManager.Instance.PlaySound3DAtFollow(sound.SoundName, owner.ServerIdent);
        else AudioPoolManager.Instance.PlaySound3DAtVector3(sound.SoundName, owner.Transform.Position);
    }
}
