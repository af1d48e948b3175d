namespace Client;

/// <summary>The rings under the player's hero and under the foe at whom he aims, and the arrow of his next dash.</summary>
public sealed class AimMarks
{
    private const float BossWidth = 2, DefaultWidth = 0.75f;

    private SelectionControl? ownRing, ring;
    private SkillControl? arrow;

    public void Load()
    {
        if (Host.Headless) return;
        ownRing = Make<SelectionControl>("pool/own-ring");
        ring = Make<SelectionControl>("pool/target-ring");
        arrow = Make<SkillControl>("pool/aim-arrow");
    }

    public void Clear()
    {
        ownRing.OrNull()?.Object.Destroy();
        ring.OrNull()?.Object.Destroy();
        arrow.OrNull()?.Object.Destroy();
        ownRing = null;
        ring = null;
        arrow = null;
    }

    public void Place(BattleEntity hero)
    {
        ownRing?.Transform.SetPose(hero.Root.Position, Transform.ToRotation(new Vector3(0, CameraManager.Instance.Yaw, 0)));
        if (ring is not null)
        {
            var target = LevelTraits.Now.MarksTarget ? hero.GetTarget() : null;
            if (target is { IsDead: false })
            {
                ring.Transform.Position = target.Root.Position;
                ring.Radius = (target.UnitConfig?.Radius ?? 0) * (target.IsBoss ? BossWidth : DefaultWidth);
            }
            else ring.MoveOffscreen();
        }
        if (arrow is not null) PlaceArrow(arrow, hero);
    }

    private static void PlaceArrow(SkillControl arrow, BattleEntity hero)
    {
        var input = BattleInputState.Instance;
        if (!input.IsAiming)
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
    private static T? Make<T>(string address) where T : class
    {
        var mark = AssetLoader.Instance.InstantiateSync(address, null);
        mark?.Persist();
        return mark?.Get<T>();
    }
}
