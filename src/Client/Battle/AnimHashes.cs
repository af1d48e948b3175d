namespace Client;

/// <summary>Hashes of the animation states and parameters that the battle code uses, and id lists that do not fit the name of the class.</summary>
public static class AnimHashes
{
    public static readonly int MoveSpeedParam = NameHash.Of("MoveSpeed"), AttackSpeedParam = NameHash.Of("AttackSpeed"),
        MoveXParam = NameHash.Of("MoveX"), MoveYParam = NameHash.Of("MoveY");

    /// <summary>No animation: clears a layer above the base. Also the state of actions that have no definition.</summary>
    public static readonly int EmptyState = NameHash.Of("Empty");

    public static readonly int LocomotionState = NameHash.Of("Locomotion"), JumpState = NameHash.Of("Jump"), FallState = NameHash.Of("Fall"),
        SlideState = NameHash.Of("Slide"), RushState = NameHash.Of("Rush"), DizzyState = NameHash.Of("Dizzy"), DeathState = NameHash.Of("Death");

    /// <summary>The pose of figures in windows.</summary>
    public static readonly int PortraitState = NameHash.Of("Portrait");

    /// <summary>A light flinch, for hits that do not interrupt the unit's action.</summary>
    public static readonly int LightHitState = NameHash.Of("LightHit");

    public static readonly int GroundHurtState = NameHash.Of("GroundHurt"), HurtState = NameHash.Of("Hurt"),
        KnockBackState = NameHash.Of("KnockBack"), KnockUpState = NameHash.Of("KnockUp");

    /// <summary>Name of the variable in which the tasks of a behaviour tree find their unit.</summary>
    public const string OwnerEntity = TreeAsset.Owner;

    /// <summary>All heroes, the newest first.</summary>
    public static int[] HeroItemIds => HeroAttributeCalc.HeroItemIds;

    /// <summary>All pets. Their ids are 10 apart.</summary>
    public static readonly int[] PetIds = [.. Enumerable.Range(0, 16).Select(i => Data.PetIds.Kindle + 10 * i)];

    /// <summary>Not used by the game, like all lists below.</summary>
    public static int[] TreeLifeTalentIds => NodeIds.TreeOfLife;

    public static int[] TimeArtifactIds => NodeIds.TimeArtifacts;

    public static int[] TampleElementIds => NodeIds.Halls;

    public static int[] ProducingBuildIds => TownRules.UpgradableBuildings;

    /// <summary>Buildings that produce nothing and only open a window: idle rewards, adventure, market, achievements, vault.</summary>
    public static readonly int[] FunctionBuildIds =
        [BuildingIds.CampFire, BuildingIds.Adventure, BuildingIds.Market, BuildingIds.HallOfFame, BuildingIds.Vault];
}
