namespace Client;

/// <summary>An item that lies on the ground until a hero collects it: it leaps away from him and then flies to his chest.</summary>
public sealed class DropItem : PoolItemBase
{
    /// <summary>Speeds in units a second, LeapSlowing in units a second squared. Below RestSpeed, a drop counts as lying still.</summary>
    private const float LeapSpeed = 20, LeapSlowing = 40, FlightSpeed = 30, RestSpeed = 0.1f;

    /// <summary>Smallest height above the ground at which a drop starts, in units.</summary>
    private const float AboveGround = 0.05f;

    /// <summary>Least seconds between two sparkles, seconds that a sparkle lasts, and its height above the ground in units.</summary>
    private const float SparklePause = 0.07f, SparkleTime = 0.5f, SparkleHeight = 0.8f;

    /// <summary>Common materials, which never glow because they lie everywhere.</summary>
    private const int Iron = ItemIds.Iron, Fabric = ItemIds.Fabric, Leather = ItemIds.Leather;

    private static float lastSparkle;

    private InstantiateTask<Sprite>? icon;
    private FxItem? glow;
    private BattleEntity? owner;
    private int ownerIdent;
    private Vector3 leap;
    private Phase phase;

    private enum Phase
    {
        Lying,

        /// <summary>Away from the collector, for a moment.</summary>
        Leaping,

        /// <summary>To the collector.</summary>
        Flying,
        Collected,
    }

    /// <summary>The visible part of the item, turned to the camera.</summary>
    public Transform Figure = null!;

    /// <summary>Shows the item's icon; null for gold, gems and experience, which have a model instead.</summary>
    public PictureRenderer? SpriteRenderer;

    public SimplePhysicSimulate SimplePhysicSimulate = null!;

    /// <summary>Null for an item that is not in the tables.</summary>
    [NotCopied]
    public ItemConfig? ItemConfig { get; private set; }

    public float Number { get; private set; }

    [NotCopied]
    public bool ShouldDespawn { get; set; }

    /// <summary>Whether the hero who claimed the drop is dead or gone, so that it does not reach anybody.</summary>
    public bool IsLost => phase is Phase.Leaping or Phase.Flying && !HasLivingOwner;

    private bool HasLivingOwner => owner is { IsAlive: true, IsDead: false } && owner.ServerIdent == ownerIdent;

    public override void OnSpawned()
    {
        if (SceneCamera.Main is not { Transform: var camera }) return;
        // Models stand upright, as units do. Pictures lie parallel to the screen.
        Figure.Rotation = SpriteRenderer is null ? Transform.LookRotation(camera.Forward with { Y = 0 }) : camera.Rotation;
    }

    public override void OnDespawned()
    {
        icon?.Cancel();
        if (glow is not null) FxPoolManager.Instance.Despawn(glow);
        icon = null;
        glow = null;
        owner = null;
        ownerIdent = 0;
        ItemConfig = null;
        Number = 0;
        phase = Phase.Lying;
        leap = default;
        ShouldDespawn = false;
        // The drop may have been collected while it was still bouncing.
        SimplePhysicSimulate.Velocity = default;
    }

    public void SetItem(int itemIdent, float number)
    {
        ItemConfig = ItemConfigTable.Instance.Get(itemIdent);
        Number = number;
        if (SpriteRenderer is not { } picture || ItemConfig is not { Icon.Length: > 0 } item || Host.Headless) return;
        picture.Enabled = false;
        icon = AssetLoader.Instance.LoadAssetAsync<Sprite>(item.Icon, sprite => (picture.Sprite, picture.Enabled) = (sprite, true));
    }

    public void DropAt(Vector3 position)
    {
        // An enemy may die inside a wall into which it was thrown. A drop that starts there would fall for ever, and the battle would wait for it.
        var ground = NavMeshUtil.SamplePosition(position);
        SetPositionAndRotation(ground with { Y = MathF.Max(position.Y, ground.Y + AboveGround) }, Quaternion.Identity);
        if (ItemConfig is not { } item) return;
        if (item.DropScatter > 0) SimplePhysicSimulate.Velocity = Throw(item);
        if (GlowOf(item) is { } address) glow = FxPoolManager.Instance.Spawn(address, Transform, EEffectFollowType.Pos);
    }

    public void SetRandomScale(float min, float max) => Figure.LocalScale = new Vector3(RandomUtil.Range(min, max));

    /// <summary>Whether nobody has claimed the drop yet and, if <paramref name="checkVelocity"/> is set, it has come to rest.</summary>
    public bool CanPickup(bool checkVelocity) =>
        phase == Phase.Lying && !(checkVelocity && SimplePhysicSimulate.Velocity.Length() > RestSpeed);

    public void Pickup(BattleEntity collector)
    {
        owner = collector;
        ownerIdent = collector.ServerIdent;
        phase = Phase.Leaping;
        leap = Num.Direction((collector.Chest - Transform.Position) with { Y = 0 }) * -LeapSpeed;
    }

    /// <summary>The drop has reached its collector: plays its sound and sparkle.</summary>
    public void ClientAckGoodDropItem()
    {
        phase = Phase.Collected;
        if (owner is null) return;
        if (ItemConfig is { } item && LocalPlayerManager.Instance.IsLocalPlayerUnit(owner))
        {
            if (item.PickupSound.Length > 0) AudioPoolManager.Instance.PlaySound3DAtVector3(item.PickupSound, owner.Transform.Position);
            Sparkle(item.Id, owner);
        }
        owner.RaisePickup();
    }

    public override bool OnUpdate(float seconds)
    {
        if (ShouldDespawn) return false;
        if (phase == Phase.Lying)
        {
            if (ItemConfig is { DropScatter: > 0 } && SimplePhysicSimulate.Velocity != Vector3.Zero) SimplePhysicSimulate.OnUpdate(seconds);
            return true;
        }
        if (!HasLivingOwner) return true;
        if (phase == Phase.Leaping) Leap(seconds);
        else if (phase == Phase.Flying) Fly(owner!, seconds);
        return true;
    }

    protected override void WhenCreated() => Object.Smooth = true;

    /// <summary>Shows a sparkle on the collector, but at most one in each interval, however many drops are collected at once.</summary>
    private static void Sparkle(int item, BattleEntity collector)
    {
        // Below 0, the clock has begun anew since the last sparkle.
        if (Clock.Unscaled - lastSparkle is >= 0 and < SparklePause) return;
        lastSparkle = Clock.Unscaled;
        var kind = item is ItemIds.Gem or ItemIds.Experience ? item : ItemIds.Gold;
        var sparkle = FxPoolManager.Instance.Spawn($"fx/take/{kind}", collector.Root, EEffectFollowType.Pos, new Vector3(0, SparkleHeight, 0));
        sparkle.SetReturnDelay(SparkleTime);
        sparkle.DespawnDontClearFollow();
    }

    /// <summary>Returns a random speed, upwards and to any side.</summary>
    private static Vector3 Throw(ItemConfig item)
    {
        var direction = Vector3.Normalize(Vector3.Transform(Vector3.One, BattleLogic.RandomYaw()));
        return new Vector3(direction.X * Speed(), RandomUtil.Range(item.DropUpSpeedMin, item.DropUpSpeedMax), direction.Z * Speed());

        float Speed() => RandomUtil.Range(item.DropSpeedMin, item.DropSpeedMax);
    }

    /// <summary>Returns the address of the glow around good equipment and fragments, in the colour of their quality; null for other items.</summary>
    private static string? GlowOf(ItemConfig item)
    {
        if (item.Id is Iron or Fabric or Leather) return null;
        if (item.MainType != (int)EItemMain.EQUIP && (item.MainType != (int)EItemMain.MATERIAL || item.SubType <= 0)) return null;
        return (EItemQuality)item.Quality is >= EItemQuality.GREEN and <= EItemQuality.ORANGE ? $"fx/drop/{item.Quality}" : null;
    }

    private void Leap(float seconds)
    {
        Transform.Position += leap * seconds;
        leap = RandomUtil.MoveTowards(leap, LeapSlowing, seconds, Vector3.Zero);
        if (leap.Length() < RestSpeed) phase = Phase.Flying;
    }

    private void Fly(BattleEntity collector, float seconds)
    {
        var offset = collector.Chest - Transform.Position;
        var step = FlightSpeed * seconds;
        // Near enough to arrive in this step. The drop would otherwise fly past the hero and back again, as long as he stands still.
        if (offset.Length() < MathF.Max(step, collector.UnitConfig?.Radius ?? 0)) CombatRules.CollectDrop(collector, this);
        else Transform.Position += Num.Direction(offset) * step;
    }
}
