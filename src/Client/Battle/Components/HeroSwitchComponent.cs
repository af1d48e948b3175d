namespace Client;

/// <summary>
/// Lets a player's unit call the heroes that the player owns: the unit turns into the called hero, casts his main skill and turns back.
/// Three heroes can be called, the others wait in a queue. A hero who was called goes to the end of the queue.
/// </summary>
public sealed class HeroSwitchComponent : EntityComponent, IUpdatable
{
    private const int MaxActive = 3;

    /// <summary>Shortest cooldown in milliseconds, however much cards and equipment reduce it. The second one is for team modes.</summary>
    private const int MinCooldown = 5000, MinTeamCooldown = 10000;

    /// <summary>Seconds for which a called hero is surrounded by an effect.</summary>
    private const float EffectTime = 3;

    /// <summary>The queue. Its first hero is the next that can be called.</summary>
    private readonly List<PackageItemData> waiting = [];

    /// <summary>Beginning of each hero's cooldown, in milliseconds since the level started.</summary>
    private readonly Dictionary<int, int> cooldownStarts = [];

    /// <summary>Heroes whom the player has called but who could not come yet, in the order in which they will.</summary>
    private readonly List<int> wantedHeroes = new(MaxActive);

    public HeroSwitchComponent()
    {
        Subscribe(EntityEvent.ActionOnChangeAttributes, RecomputeCooldown);
        Subscribe(EntityEvent.ActionOnChangeBuff, RecomputeCooldown);
    }

    /// <summary>Heroes that can be called.</summary>
    public List<PackageItemData> ActiveHeroes { get; } = [];

    /// <summary>The hero that the unit is at the moment.</summary>
    public int CurrentHeroId { get; private set; }

    /// <summary>Length of each cooldown in milliseconds.</summary>
    public int Cooldown { get; private set; }

    /// <summary>
    /// Whether no hero can be called now, which the buttons of the heroes show: the unit is dead, stunned or thrown about, or its main skill has not struck yet.
    /// </summary>
    public bool IsBlocked => Owner is not { IsDead: false, ActionControl: { IsHelpless: false } actions }
        || actions is { ActionStatus: EActionStatus.Skill, CanDash: false };

    private int MainHeroId => (Owner as PlayerUnit)?.PlayerData?.UserAttributes.HeroId ?? 0;

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        RecomputeCooldown();
        CurrentHeroId = MainHeroId;
        if (!LevelTraits.Now.IsSteered)
        {
            // The computer controls the heroes in this mode, and calls no others. The start lies in the future: the first cooldown lasts twice as long.
            cooldownStarts[CurrentHeroId] = NetworkFacade.NowMs + Cooldown;
            return;
        }

        waiting.AddRange((owner as PlayerUnit)?.PlayerData?.DevelopmentData.PackageData.GetHeroes() ?? []);
        for (var i = 0; i < waiting.Count; i++)
        {
            var other = RandomUtil.Range(i, waiting.Count);
            (waiting[i], waiting[other]) = (waiting[other], waiting[i]);
            cooldownStarts[waiting[i].ConfigId] = NetworkFacade.NowMs;
        }
        for (var i = 0; i < MaxActive; i++) ActivateNext();
    }

    public override void Detach()
    {
        CurrentHeroId = 0;
        Cooldown = 0;
        wantedHeroes.Clear();
        waiting.Clear();
        ActiveHeroes.Clear();
        cooldownStarts.Clear();
        base.Detach();
    }

    /// <summary>Whether a hero can be called at the given time, in milliseconds since the level started. Always false for a time in the future.</summary>
    public bool CanSwitchHero(int heroId, int time) => Owner is { IsDead: false } && NetworkFacade.NowMs >= time
        && cooldownStarts.TryGetValue(heroId, out var start) && RandomUtil.IsIntervalElapsed(time, start, Cooldown);

    /// <summary>Milliseconds from now until a hero can be called again.</summary>
    public int GetCooldownLeft(int heroId) =>
        cooldownStarts.TryGetValue(heroId, out var start) && !RandomUtil.IsIntervalElapsed(NetworkFacade.NowMs, start, Cooldown)
            ? start + Cooldown - NetworkFacade.NowMs
            : 0;

    /// <summary>
    /// Calls one of the active heroes for the player. If calls are blocked, he comes as soon as possible, after those who were called before. During his cooldown
    /// the call is ignored.
    /// </summary>
    public void SwitchSoon(int heroId)
    {
        if (!wantedHeroes.Contains(heroId) && ActiveHeroes.Exists(hero => hero.ConfigId == heroId) && CanSwitchHero(heroId, NetworkFacade.NowMs))
            wantedHeroes.Add(heroId);
        Tick(step: 0); // tries at once
    }

    public void Tick(float step)
    {
        if (BaseLevel.Instance is not { IsClockRunning: true }) return;
        if (Owner is not { IsDead: false }) wantedHeroes.Clear();
        else if (wantedHeroes is [var next, ..] && TrySwitchHero(next)) wantedHeroes.RemoveAt(0);
    }

    /// <summary>Calls a hero, who casts his main skill and leaves again. Returns false when he cannot come or cast it now.</summary>
    public bool TrySwitchHero(int heroId)
    {
        if (Owner is not { } owner || IsBlocked || !CanSwitchHero(heroId, NetworkFacade.NowMs)) return false;
        // A dash would carry him past his target. It is short, so the buttons do not show it: they would blink.
        if (owner.ActionControl is { ActionStatus: EActionStatus.Roll }) return false;
        if (owner.SkillSlots?.CanCastSlot(SkillConfig.MainSkill) != true) return false;
        MoveToQueueEnd(heroId);
        // Ends a running skill, which also turns the unit back into the main hero.
        owner.ActorState?.Machine.ChangeState(EActorState.ActorStateDefault);
        var isOtherHero = heroId != CurrentHeroId;
        // If there is no such hero, the call still counts as done. Tick would otherwise repeat it for ever.
        if (!TurnInto(owner, heroId)) return true;
        owner.RaiseHeroChanged();
        owner.SkillSlots?.TryCastGroupTwoSkill();
        if (isOtherHero) ShowEffect(owner);
        return true;
    }

    /// <summary>Turns the unit back into the main hero.</summary>
    public void RevertToMainHero()
    {
        if (Owner is { } owner) TurnInto(owner, MainHeroId);
    }

    /// <summary>Makes all running cooldowns longer by these milliseconds, or shorter when they are below 0.</summary>
    public void ShiftSwitchTimes(int change)
    {
        foreach (var hero in cooldownStarts.Keys)
        {
            // At the start of a battle heroes are ready, because a cooldown that began at time 0 counts as over. Another time would start it.
            if (GetCooldownLeft(hero) > 0) cooldownStarts[hero] += change;
        }
    }

    private static void ShowEffect(BattleEntity owner)
    {
        var effect = FxPoolManager.Instance.Spawn("fx/cast/steel", owner.Root, EEffectFollowType.Pos);
        effect.SetReturnDelay(EffectTime);
        effect.DespawnDontClearFollow();
    }

    private void RecomputeCooldown()
    {
        var factor = 1 - (Owner?.GetAttribute(EPA.CoolDownCoefficient) ?? 0) * 0.001f;
        var min = LevelTraits.Now.IsTeam ? MinTeamCooldown : MinCooldown;
        Cooldown = Math.Max(Num.Round(factor * GameConstants.HeroSwitchCooldown), min);
    }

    /// <summary>Moves a called hero to the end of the queue. The hero who has waited longest can be called instead.</summary>
    private void MoveToQueueEnd(int heroId)
    {
        if (waiting.Count == 0)
        {
            cooldownStarts[heroId] = NetworkFacade.NowMs;
            return;
        }
        if (ActiveHeroes.Find(hero => hero.ConfigId == heroId) is not { } called) return;
        ActiveHeroes.Remove(called);
        waiting.Add(called);
        ActivateNext();
    }

    private void ActivateNext()
    {
        if (waiting.Count == 0) return;
        var next = waiting[0];
        waiting.RemoveAt(0);
        ActiveHeroes.Add(next);
        cooldownStarts[next.ConfigId] = NetworkFacade.NowMs;
        BattlePreloader.Instance.Add(Owner?.GetUnitConfig(next.ConfigId));
    }

    /// <summary>Gives the unit the model and the actions of a hero. Returns false when there is no such hero.</summary>
    private bool TurnInto(BattleEntity owner, int heroId)
    {
        if (heroId == CurrentHeroId) return true;
        if (owner.GetUnitConfig(heroId) is not { } unit) return false;
        CurrentHeroId = heroId;
        owner.ModelConfig = unit;
        owner.Model?.SetModel(unit);
        owner.ActionControl?.SetActionGroup(unit);
        owner.NameBox?.SetElementType(unit.Element);
        // Updates the new model at once: it would show for one frame the pose in which it was last used.
        owner.OnModelChanged();
        return true;
    }
}
