namespace Client;

/// <summary>The ring under the foe at whom the player's hero aims, and the arrow of his next dash.</summary>
public sealed class AimMarks
{
    private const float BossWidth = 1.5f, UsualWidth = 0.75f;

    private SelectionControl? ring;
    private SkillControl? arrow;

    public void Load()
    {
        if (Host.Headless) return;
        ring = Make<SelectionControl>("pool/target-ring");
        arrow = Make<SkillControl>("pool/aim-arrow");
    }

    public void Clear()
    {
        ring.OrNone()?.Object.Destroy();
        arrow.OrNone()?.Object.Destroy();
        (ring, arrow) = (null, null);
    }

    public void Place(BattleEntity hero)
    {
        if (ring is not null)
        {
            var target = LevelTraits.Now.MarksTarget ? hero.GetTarget() : null;
            if (target is { IsDead: false })
            {
                ring.Transform.Position = target.Root.Position;
                ring.Radius = (target.UnitConfig?.Radius ?? 0) * (target.IsBoss ? BossWidth : UsualWidth);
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
        arrow.AngRadians = input.AimVector == default
            ? hero.Transform.Rotation
            : Transform.Looking(BattleInputState.ToWorldDirection(input.AimVector, hero.Transform));
    }

    /// <summary>It outlives the scene, and goes with the hero.</summary>
    private static T? Make<T>(string address) where T : class
    {
        var mark = AssetLoader.Instance.InstantiateSync(address, null);
        mark?.Persist();
        return mark?.Get<T>();
    }
}
