namespace Client;

/// <summary>Finds the points of a model where effects are attached and shots start, by the names of its nodes.</summary>
public sealed class DummyPoint : Component
{
    /// <summary>Node names in the order of <see cref="EDummySlotType"/>; empty for hands and legs, which have no node of their own.</summary>
    private static readonly string[] Names =
        ["DummySlot_Origin", "DummySlot_Head", "DummySlot_Spine", "", "", "", "", "DummySlot_Fire", "DummySlot_Case"];

    private readonly Transform?[] points = new Transform?[Names.Length];
    private ModelRenderer? model;
    private Transform? weapon;

    /// <summary>Node of the frost around Frost's staff, which the game shows and hides; null for models without it.</summary>
    public Transform? EquipSlot_R_Weapon => weapon ??= model?.FindNode(nameof(EquipSlot_R_Weapon));

    /// <summary>Bones that swing when the figure moves, such as those of hair and capes.</summary>
    public IReadOnlyList<SwingBone> SwingBones => model?.SwingBones ?? [];

    public Transform? Find(EDummySlotType slot) => points[(int)slot] ??= Names[(int)slot] is { Length: > 0 } name ? model?.FindNode(name) : null;

    protected override void WhenCreated() => model = Get<ModelRenderer>();
}
