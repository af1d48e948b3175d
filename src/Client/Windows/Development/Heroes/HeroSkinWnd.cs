namespace Client;

/// <summary>Shows a hero in another outfit, which bonuses it gives and where to find it, and puts it on.</summary>
public sealed class HeroSkinWnd : WindowComponent
{
    /// <summary>Index of the outfit in the table. No hero has more than one.</summary>
    private const int SkinIndex = 1;

    private const float ModelScale = 1.7f;

    /// <summary>Attributes that an outfit can improve.</summary>
    private static readonly EPA[] ListedAttributes =
    [
        EPA.Health, EPA.Damage, EPA.Defense, EPA.CriticalProbability, EPA.CriticalResistanceProbability, EPA.CriticalDamage, EPA.Tenacity,
        EPA.AttackSpeed, EPA.Dodge,
    ];

    public PreviewCtrl PreviewCtrl = null!;
    public EffectPlayer Sparks = null!;
    public UIText TextName = null!, TextDesc = null!;
    public UIButton ButtonActivate = null!, ButtonActivated = null!;
    public AttribCard AttribCard = null!;

    private PlayerSkinConfig? row;
    private PackageItemData? owned;

    public override void Init()
    {
        Window<BackgroundWnd>.Instance?.SetHeroSkinWnd();
        base.Init();
    }

    public override void OnShow()
    {
        Window<BackgroundWnd>.Instance?.SetHeroSkinWnd();
        PreviewCtrl.Show();
    }

    public override void OnHide() => PreviewCtrl.Hide();

    /// <param name="itemIdent">Id of the hero's item.</param>
    public void Bind(int itemIdent)
    {
        row = PlayerSkinConfigTable.Instance.Get(itemIdent, SkinIndex);
        if (row is null || ItemConfigTable.Instance.Get(row.SkinItemId) is not { } item) return;
        owned = Player.DevelopmentData.PackageData.GetItemByConfigId(row.SkinItemId);
        if (owned is not null) MarkAsSeen(owned);
        var texts = LanguageManager.Instance;
        TextName.Text = texts.GetValue(item.Name);
        TextDesc.Text = texts.GetValue(row.Desc);
        TextName.Tone = QualityColors.GetTone((EItemQuality)item.Quality);
        ShowBonuses(AttribCard, row);
        PreviewCtrl.ModelScale = ModelScale;
        PreviewCtrl.SpawnPreviewEntity(row.SkinItemId, player: null);
        PreviewCtrl.OnUpdatePos();
        ShowButtons();
    }

    /// <summary>Lists the bonuses of an outfit, which the table has per mille.</summary>
    internal static void ShowBonuses(AttribCard template, PlayerSkinConfig? outfit) =>
        template.Fill(ListedAttributes.Where(attribute => outfit?[attribute] > 0), (card, attribute) =>
            (card.Attribute, card.Value) = (attribute, LanguageManager.Instance.LanguageFormat("hero.bonus", outfit![attribute] * 0.001f)));

    private void ShowButtons()
    {
        ButtonActivate.SetActive(owned is { EquipExt.IsEquipped: false });
        ButtonActivated.SetActive(owned is { EquipExt.IsEquipped: true });
        TextDesc.SetActive(owned is null);
    }

    /// <param name="activate">True from the button that puts the skin on, false from the one that takes it off.</param>
    private void OnClickButtonActivate(bool activate)
    {
        if (owned is null) return;
        var id = owned.Id;
        ChangePlayer(EOpCode.RequestActivateSkinCmd, new ActivateSkinRequest(id, activate), player => DevelopmentRules.WearSkin(player, id, activate), () =>
        {
            AudioPoolManager.Instance.PlaySound(activate ? "snd/equip" : "snd/unequip");
            if (IsDestroyed) return;
            ShowButtons();
            if (!activate) return;
            PreviewCtrl.Cheer();
            Sparks.Play("fx/window/refine");
        });
    }
}
