namespace Client;

/// <summary>The places of a model where things hang and shots leave, known by the names of its nodes.</summary>
public sealed class DummyPoint : Component
{
    /// <summary>In the order of <see cref="EDummySlotType"/>; hands and legs have no place of their own.</summary>
    private static readonly string[] Names =
        ["DummySlot_Origin", "DummySlot_Head", "DummySlot_Spine", "", "", "", "", "DummySlot_Fire", "DummySlot_Case"];

    private readonly Transform?[] places = new Transform?[Names.Length];
    private ModelRenderer? model;
    private Transform? weapon;

    /// <summary>What the figure holds in its right hand.</summary>
    public Transform? EquipSlot_R_Weapon => weapon ??= model?.FindNode(nameof(EquipSlot_R_Weapon));

    /// <summary>Hair, cloth and tails.</summary>
    public IReadOnlyList<SwingBone> SwingBones => model?.SwingBones ?? [];

    public Transform? Find(EDummySlotType slot) => places[(int)slot] ??= Names[(int)slot] is { Length: > 0 } name ? model?.FindNode(name) : null;

    protected override void WhenCreated() => model = Get<ModelRenderer>();
}
