namespace Client;

/// <summary>Base class of the units that fight: heroes, monsters and pets.</summary>
public abstract partial class CombatUnit : BattleEntity
{
    /// <summary>The camera shakes when a single hit does the player's hero at least this much damage, as a share of his full health.</summary>
    private const float HeavyHitShare = 0.08f;

    /// <summary>Adds the components of all fighters. Subclasses add the actor state last: it follows what the actions did in the same step.</summary>
    protected CombatUnit()
    {
        Motor = AddComponent<CharacterMotorComponent>();
        Rotate = AddComponent<RotateComponent>();
        SideMark = AddComponent<SideMarkComponent>();
        Buffs = AddComponent<BuffComponent>();
        Animator = AddComponent<AnimatorComponent>();
        ActionControl = AddComponent<ActionControl>();
        Navigation = AddComponent<NavigationComponent>();
        BehaviorTree = AddComponent<BehaviorTreeComponent>();
        DummyPoints = AddComponent<DummyPointComponent>();
        NameBox = AddComponent<NameBoxComponent>();
        Model = AddComponent<ModelComponent>();
        Shadow = AddComponent<ShadowComponent>();
        MaterialTint = AddComponent<MaterialTintComponent>();
        PhysicsBody = AddComponent<PhysicsBodyComponent>();
        SkillSlots = AddComponent<SkillSlotComponent>();
    }

    public override void Bind(SceneUnit unit)
    {
        base.Bind(unit);
        ActorState?.Machine.ChangeState(EActorState.ActorStateBorn);
        EntityManager.Instance.Add(this);
        BaseLevel.Instance?.OnUnitSpawned(this);
        RefreshAttributes();
        SetCurrentHealth(GetAttribute(EPA.Health));
        SetCurrentElementShield(GetAttribute(EPA.ElementShield));
        Revive();
    }

    public override void OnRecycle()
    {
        SceneUnitPoolManager.Instance.ClearBulletByParanIdent(ServerIdent);
        WarningPoolManager.Instance.ClearByIdent(ServerIdent);
        EntityManager.Instance.Remove(this);
        BaseLevel.Instance?.OnUnitRecycled(this);
        base.OnRecycle();
        ForgetAttributes();
    }

    public override void Die()
    {
        if (IsDead) return;
        base.Die();
        WarningPoolManager.Instance.ClearByIdent(ServerIdent);
        if (IsMonster) Buffs?.EndAllBuffs();
        // In slow motion the next step comes late. The death action begins now, so that its sound is not heard long after the blow.
        if (Clock.TimeScale < 1) ActionControl?.BeginNow();
    }

    public override void OnStruck(BattleEntity attacker, int value, ECombatResult result)
    {
        base.OnStruck(attacker, value, result);
        if (!InView) return;
        var players = LocalPlayerManager.Instance;
        if (players.IsLocalPlayerUnit(this))
        {
            ShowResult(result, value, isAlwaysShown: true);
            if (value >= HeavyHitShare * GetAttribute(EPA.Health)) CameraManager.Instance.Shake(strength: 0.6f, seconds: 0.2f);
        }
        else if (players.IsLocalPlayerUnit(attacker) || players.IsLocalPlayerUnit(attacker.GetParent())) ShowResult(result, value, isAlwaysShown: IsBoss);
    }

    /// <summary>Shows a number or a word at the chest of the unit.</summary>
    /// <param name="result">Kind of hit or healing.</param>
    /// <param name="value">Points of damage or healing.</param>
    /// <param name="isAlwaysShown">Whether to show the text even when many others have just appeared.</param>
    public void ShowResult(ECombatResult result, int value, bool isAlwaysShown) =>
        DamagePopupPoolManager.Instance.OnDamagePopup(Chest, result, value, !isAlwaysShown);

    public override ETeam GetTeam() => SceneUnit?.Team ?? ETeam.None;

    public override void SetLevel(int level)
    {
        Level = level;
        base.SetLevel(level);
    }

    public override void SetCamp(EUnitCamp camp)
    {
        if (camp == Camp) return;
        Camp = camp;
        base.SetCamp(camp);
    }
}
