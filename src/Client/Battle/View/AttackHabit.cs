namespace Client;

/// <summary>Says when the hero whom the player steers starts his normal attack automatically.</summary>
/// <param name="WhileMoving">Whether the hero also attacks while he moves.</param>
/// <param name="WhenHalted">Whether the hero also attacks while he is frozen or stopped by a hit.</param>
/// <param name="Chains">Whether the next blow is requested while one is still running.</param>
/// <param name="Turns">Whether the hero turns to his target first.</param>
/// <param name="Reach">
/// Greatest distance to the target in units, from edge to edge. If it is set, a walking hero attacks only targets ahead of him, because his blows carry
/// him forwards.
/// </param>
public sealed record AttackHabit(bool WhileMoving, bool WhenHalted, bool Chains, bool Turns, float Reach = float.MaxValue)
{
    /// <summary>Cosine of the angle within which a target is ahead.</summary>
    public const float Ahead = 0.85f;

    private static readonly AttackHabit
        Standing = new(WhileMoving: false, WhenHalted: true, Chains: false, Turns: true),
        Running = new(WhileMoving: true, WhenHalted: true, Chains: true, Turns: true),
        Planted = new(WhileMoving: false, WhenHalted: false, Chains: true, Turns: false),
        Whirling = new(WhileMoving: true, WhenHalted: true, Chains: true, Turns: false),
        Close = new(WhileMoving: true, WhenHalted: false, Chains: true, Turns: false, Reach: 5);

    /// <summary>Returns the habit of the main hero, even while the unit has turned into a hero whom the player has called.</summary>
    public static AttackHabit Of(BattleEntity hero) => (EAttackHabit)(hero.UnitConfig?.AttackHabit ?? 0) switch
    {
        EAttackHabit.Running => Running,
        EAttackHabit.Planted => Planted,
        EAttackHabit.Whirling => Whirling,
        EAttackHabit.Close => Close,
        _ => Standing,
    };

    public bool Reaches(BattleEntity hero, BattleEntity target) => EntityManager.Instance.GetEdgeDistance(hero, target) < Reach;

    public void Attack(BattleEntity hero)
    {
        if (hero.GetTarget() is not { IsDead: false } target || hero.SkillSlots is not { } skills) return;
        // Reads the input and not the speed: a blow holds the hero in place, but the next one must not start when the player wants to walk.
        var direction = Num.Direction(hero.Motor?.InputDirection ?? default);
        if (!WhileMoving && direction != default) return;
        if (!WhenHalted && hero.SimulateState is SimulateState.Frozen or SimulateState.HitStop) return;
        if (!skills.CanCastSlot(SkillConfig.NormalAttack) && !(Chains && hero.ActionControl?.ActionStatus == EActionStatus.Attack)) return;
        if (Reach < float.MaxValue && (!Reaches(hero, target)
            || (direction != default && Vector3.Dot(direction, Num.Direction(target.Transform.Position - hero.Transform.Position)) < Ahead))) return;
        if (Turns) hero.FaceTarget();
        skills.TryCastNormalAttack();
    }
}
