namespace Client;

/// <summary>A hero, whether a player or the computer controls him. His attributes include everything that his owner has developed.</summary>
public sealed class PlayerUnit : CombatUnit
{
    private const int TeamHealthFactor = 10;

    /// <summary>The hero whose staff is surrounded by frost while he casts his main skill.</summary>
    private const int StaffBearer = HeroIds.Frost;

    /// <summary>Effect that shows the quality of the hero's equipment.</summary>
    private FxItem? aura;

    public PlayerUnit()
    {
        Sprint = AddComponent<SprintComponent>();
        Pickup = AddComponent<PickupComponent>();
        HeroSwitch = AddComponent<HeroSwitchComponent>();
        KillRecord = AddComponent<TeamKillRecordComponent>();
        BattleCards = AddComponent<BattleCardComponent>();
        PetFollower = AddComponent<PetFollowerComponent>();
        ActorState = AddComponent<HeroActorStateComponent>();
    }

    /// <summary>The player who owns the hero, or null.</summary>
    public PlayerData? PlayerData { get; private set; }

    public override void Bind(SceneUnit unit)
    {
        if (unit.PlayerData is { } player) SetPlayerData(player);
        ModelConfig = GetUnitConfig(unit.EntityIdent);
        BaseAttributes = HeroLevelAttribTable.Instance.GetFirst(unit.EntityIdent);
        base.Bind(unit);
        GiveCards();
        ShowAura();
    }

    public override void OnRecycle()
    {
        if (aura is not null) FxPoolManager.Instance.Despawn(aura);
        // The pooled object may be used for another player's hero next.
        if (LocalPlayerManager.Instance.LocalPlayer == this) LocalPlayerManager.Instance.ClearLocalPlayer();
        base.OnRecycle();
        PlayerData = null;
        aura = null;
    }

    public override void Recycle() => ZObjectPool<PlayerUnit>.Shared.Recycle(this);

    public void SetPlayerData(PlayerData player) => PlayerData = player;

    public override string GetDisplayName() => PlayerData?.UserAttributes.Name ?? "";

    public override int GetOwnerPlayerId() => PlayerData?.UserId ?? 0;

    /// <summary>Returns the row of a hero, or that of the skin that he wears.</summary>
    public override UnitConfig? GetUnitConfig(int id)
    {
        var skin = PlayerData?.DevelopmentData.PackageData.GetWornSkin(id);
        return skin is null ? base.GetUnitConfig(id) : UnitConfigTable.Instance.Get(skin.SkinItemId);
    }

    public override int GetAttribute(EPA attribute)
    {
        var value = base.GetAttribute(attribute);
        return attribute == EPA.AttackSpeed ? HeroAttributeCalc.SaturateAttackSpeed(value, BaseAttributes?.AttackSpeed ?? 0) : value;
    }

    public override void RefreshAttributes()
    {
        AttributeMath.CopyToUnitBlock(Attributes, SumAttributes());
        if (LevelTraits.Now.IsTeam)
        {
            Attributes.Health *= TeamHealthFactor;
            Attributes.ElementShield *= TeamHealthFactor;
        }
        base.RefreshAttributes();
    }

    /// <summary>Combat power of the hero right now, with his buffs.</summary>
    public int ComputeHeroCombatPower()
    {
        var attributes = new AttributeSet();
        for (var attribute = AttributeBlock.First; attribute <= AttributeBlock.Last; attribute++) attributes[attribute] = GetAttribute(attribute);
        return AttributeMath.ComputeCombatPower(attributes);
    }

    public override void Tick(float delta)
    {
        base.Tick(delta);
        if (HeroSwitch!.CurrentHeroId == StaffBearer && Model!.FindDummyPoint()?.EquipSlot_R_Weapon is { } staffFrost)
            staffFrost.Object.Active = ActionControl!.ActionStatus == EActionStatus.Skill;
        if (!Animator!.IsLayered) return;
        var direction = Motor!.LocalMoveDirection;
        Animator.SetFloat(AnimHashes.MoveXParam, direction.X);
        Animator.SetFloat(AnimHashes.MoveYParam, direction.Z);
    }

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        ShowBullet(BulletIds.LevelUp);
    }

    public override void Revive()
    {
        base.Revive();
        ShowBullet(BulletIds.Revive);
        if (LevelTraits.Now.IsHelpedAtStart) GiveBuff(BuffIds.ReviveRing);
        GiveBuff(BuffIds.Untouchable);
        GiveBuff(BuffIds.ReviveSpeed);
    }

    private AttributeSet SumAttributes()
    {
        // A hero without a player has only his base attributes.
        if (PlayerData is not { } player) return HeroAttributeCalc.ComputeBaseHeroAttributes(SceneUnit!.EntityIdent, level: 1, star: 0, Level);
        var heroId = player.UserAttributes.HeroId;
        var sum = player.DevelopmentData.PackageData.GetItemByConfigId(heroId) is { } hero
            ? HeroAttributeCalc.ComputeBaseHeroAttributes(heroId, hero.EquipExt.Level, hero.EquipExt.Star, Level)
            : new AttributeSet();
        HeroAttributeCalc.AddDevelopment(sum, player, heroId);
        if (LevelTraits.Now.HasElementBonus) AddTeamBonus(sum);
        return sum;
    }

    /// <summary>Adds the bonuses that all heroes of a side get in the peak arena: one for each element, by the number of heroes of that element.</summary>
    private void AddTeamBonus(AttributeSet sum)
    {
        var team = GetTeam() switch
        {
            ETeam.Blue => LevelContext.ArenaAllies,
            ETeam.Red => LevelContext.ArenaOpponents,
            _ => null,
        };
        for (var element = (int)EElementType.FIRE; element <= (int)EElementType.WIND && team is not null; element++)
        {
            var count = team.Count(player => UnitConfigTable.Instance.Get(player.UserAttributes.HeroId)?.Element == element);
            if (KindBonusConfigTable.Instance.Get(element, count) is { } bonus) AttributeMath.ApplyBonus(sum, bonus);
        }
    }

    /// <summary>Gives the hero the cards with which he begins the fight.</summary>
    private void GiveCards()
    {
        if (PlayerData is not { } player || UnitConfig is not { } unit) return;
        var hero = player.DevelopmentData.PackageData.GetItemByConfigId(unit.Id)?.EquipExt;
        foreach (var (card, needsElement) in HeroAttributeCalc.GetPassiveCards(player, unit.Id, hero?.Level ?? 0, hero?.Star ?? 0))
            BattleCards!.ApplyCard(card, fromPick: needsElement);
        foreach (var card in LevelTraits.Now.ChosenCards()) BattleCards!.ApplyCard(card, fromPick: true);
    }

    private void ShowAura()
    {
        if (PlayerData?.DevelopmentData.PackageData.GetWornQuality() is { } quality and >= EItemQuality.BLUE)
            aura = FxPoolManager.Instance.Spawn($"fx/aura/{(int)quality}", Root, EEffectFollowType.PosAndRot);
    }

    private void GiveBuff(int buffId) => CombatRules.AddBuff(ServerIdent, buffId, level: 1, ServerIdent, skipDead: true);

    /// <summary>Shows the effects of a new level or a revival. They come from a bullet that hits nobody.</summary>
    private void ShowBullet(int bulletIdent)
    {
        if (LevelTraits.Now.IsPve)
            BattleLogic.SummonBullet(bulletIdent, this, Transform.Position, Transform.Rotation, Vector3.Zero);
    }
}
