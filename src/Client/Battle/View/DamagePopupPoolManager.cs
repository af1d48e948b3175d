namespace Client;

/// <summary>Shows the results of hits as numbers or words: hits on the player's hero, and hits by him or by units that he has summoned.</summary>
public sealed class DamagePopupPoolManager : ScenePool<DamagePopupPoolManager, DamagePopup>, IScenePool
{
    /// <summary>Seconds for which a result is shown; least seconds between two results of a kind; and greatest distance in units from the chest.</summary>
    private const float LifeTime = 1, MinInterval = 0.05f, MaxOffset = 3;

    private readonly float[] lastTimes = new float[(int)ECombatResult.Max];
    private readonly Pool pool = new();

    /// <param name="ownerPos">Chest of the unit that was hit.</param>
    /// <param name="result">Kind of result, which decides text and colour.</param>
    /// <param name="num">Amount; its sign is ignored.</param>
    /// <param name="checkTime">Whether a result is left out when the last one of its kind was shown just before, as in streams of small hits.</param>
    public void OnDamagePopup(Vector3 ownerPos, ECombatResult result, int num, bool checkTime)
    {
        if (Host.Headless || WindowManager.RootDamagePopup is null || !GameSettings.DamagePopups) return;
        if (result is <= ECombatResult.NONE or >= ECombatResult.Max) return;
        if (checkTime)
        {
            ref var last = ref lastTimes[(int)result];
            if (Clock.Unscaled - last < MinInterval) return;
            last = Clock.Unscaled;
        }

        var style = HitTextStyle.Of(result);
        if (Spawn(ownerPos + Rand.Shared.InSphere() * MaxOffset, style.Write(Math.Abs((long)num))) is not { } popup) return;
        var text = (UIElement)popup.TextDamage.Transform;
        text.Style = style.Style;
        text.Tone = style.Tone;
        if (result == ECombatResult.CRITICAL) popup.SetCritical();
        else popup.SetDefault();
    }

    public DamagePopup? Spawn(Vector3 pos, string text)
    {
        if (pool.Spawn() is not { } popup) return null;
        popup.SetPos(pos);
        popup.SetText(text);
        popup.SetDelay(LifeTime);
        Live.Add(popup);
        return popup;
    }

    public void Despawn(DamagePopup instance)
    {
        if (Live.Remove(instance)) ReturnToPool(instance);
    }

    /// <summary>Uses real time, so that popups do not stay longer in slow motion.</summary>
    public void LateUpdate() => UpdateLive(Clock.UnscaledDelta);

    protected override void ClearIdle() => pool.Clear(destroyRoot: false);

    protected override void ReturnToPool(DamagePopup popup) => pool.Despawn(popup, keepActive: true, setParent: false, park: false);

    private sealed class Pool() : PoolBase<DamagePopup>("pool/damage-popup")
    {
        protected override Transform ItemParent => WindowManager.RootDamagePopup;
    }
}
