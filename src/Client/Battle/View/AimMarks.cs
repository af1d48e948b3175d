namespace Client;

/// <summary>The rings under the player's hero and under the enemy at whom he aims, and the arrow of his next dash.</summary>
public sealed class AimMarks
{
    /// <summary>Radius of the ring as a share of the radius of the enemy: of a boss, and of others.</summary>
    private const float BossRingSize = 2, RingSize = 0.75f;

    private SelectionControl? ownRing, targetRing;
    private SkillControl? arrow;

    public void Load()
    {
        if (Host.Headless) return;
        ownRing = CreateMark<SelectionControl>("pool/own-ring");
        targetRing = CreateMark<SelectionControl>("pool/target-ring");
        arrow = CreateMark<SkillControl>("pool/aim-arrow");
    }

    public void Clear()
    {
        ownRing.OrNull()?.Object.Destroy();
        targetRing.OrNull()?.Object.Destroy();
        arrow.OrNull()?.Object.Destroy();
        ownRing = null;
        targetRing = null;
        arrow = null;
    }

    public void Place(BattleEntity hero)
    {
        ownRing?.Transform.SetPose(hero.Root.Position, Transform.ToRotation(new Vector3(0, CameraManager.Instance.Yaw, 0)));
        if (targetRing is not null)
        {
            var target = LevelTraits.Now.MarksTarget ? hero.GetTarget() : null;
            if (target is { IsDead: false })
            {
                targetRing.Transform.Position = target.Root.Position;
                targetRing.Radius = (target.UnitConfig?.Radius ?? 0) * (target.IsBoss ? BossRingSize : RingSize);
            }
            else targetRing.MoveOffscreen();
        }
        if (arrow is not null) PlaceArrow(arrow, hero);
    }

    private static void PlaceArrow(SkillControl arrow, BattleEntity hero)
    {
        var input = BattleInputState.Instance;
        if (!input.IsAiming || hero.IsDead)
        {
            arrow.MoveOffscreen();
            return;
        }
        arrow.Transform.Position = hero.Root.Position;
        arrow.AngRadians = input.DashDirection == default
            ? hero.Transform.Rotation
            : Transform.LookRotation(BattleInputState.ToWorldDirection(input.DashDirection, hero.Transform));
    }

    /// <summary>Creates a mark that survives a change of scene: it is destroyed together with the hero.</summary>
    private static T? CreateMark<T>(string address) where T : class
    {
        var mark = AssetLoader.Instance.InstantiateSync(address, parent: null);
        mark?.Persist();
        return mark?.Get<T>();
    }
}
