namespace Client;

/// <summary>Brings the player's pets into the fight and lets them attack, at most twice a second. Where they walk is up to their behaviour trees.</summary>
public sealed class PetFollowerComponent : EntityComponent, IUpdatable
{
    private const float Interval = 0.5f;

    /// <summary>Level at which pets appear. It has no effect as long as their rows do not let any attribute grow.</summary>
    private const int SpawnLevel = 2;

    private readonly List<BattleEntity> pets = [];
    private float lastAttackTime;

    public IReadOnlyList<BattleEntity> Pets => pets;

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        if (!LevelTraits.Now.HasPets) return;
        foreach (var pet in (owner as PlayerUnit)?.PlayerData?.DevelopmentData.PackageData.GetEquippedPets() ?? []) AddPet(owner, pet);
    }

    public override void Detach()
    {
        pets.Clear();
        lastAttackTime = 0;
        base.Detach();
    }

    public void Tick(float step)
    {
        if (Clock.Unscaled <= lastAttackTime + Interval) return;
        lastAttackTime = Clock.Unscaled;
        foreach (var pet in pets)
        {
            // An attack takes longer than its cooldown while a called hero strikes, since the pet is then in slow motion. It must not begin anew.
            if (pet is not { IsAlive: true, SkillSlots: { } skills, ActionControl.ActionStatus: not EActionStatus.Attack }) continue;
            if (skills.CanCastSlot(SkillConfig.PetSkill)) Attack(pet, skills, SkillConfig.PetSkill);
            else if (skills.CanCastSlot(SkillConfig.NormalAttack)) Attack(pet, skills, SkillConfig.NormalAttack);
        }
    }

    private static void Attack(BattleEntity pet, SkillSlotComponent skills, int group)
    {
        pet.SetTarget(EntityManager.Instance.FindTarget(pet, EAITraget.EATT_ENEMY, EntityManager.AnyRange, onlyInView: true));
        if (pet.GetTarget() is not null) skills.CastSlot(group);
    }

    private void AddPet(BattleEntity owner, PackageItemData item)
    {
        // Starts far away: the pet's behaviour tree then places it beside its owner.
        var unit = SceneUnitPoolManager.Instance.Spawn(item.ConfigId, parentIdent: 0, Parking.Position, yaw: 0, owner.GetTeam(), SpawnLevel);
        if (unit?.Entity is not { } pet) return;
        pet.SetLevel(item.EquipExt.Level);
        pet.RefreshAttributes();
        pet.SetParent(owner);
        pets.Add(pet);
    }
}
