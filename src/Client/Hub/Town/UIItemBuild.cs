namespace Client;

/// <summary>A building on the map of the town.</summary>
public sealed class UIItemBuild : UIView
{
    public UIImage ImageBuild = null!, ImageIcon = null!;
    public UIElement Plate = null!, Info = null!, Upgrade = null!, Reward = null!;
    public UIElement ImageLock = null!, ImageUpgrade = null!, ImageAlram = null!, ImageDone = null!;
    public UIText TextName = null!, TextLevel = null!, TextTime = null!, TextUpgradeLevel = null!, TextCount = null!;
    public UISlider SliderUpgrade = null!;

    /// <summary>Marks where the left edge of the window has to be for the building to stand in the middle.</summary>
    public UIElement Target = null!;

    public UIEvent PointerClick = new();

    private ShopBuildConfig? config;
    private bool isLocked;

    public ShopBuildConfig? ShopBuildConfig
    {
        get => config;
        set
        {
            if (config == value || value is null) return;
            config = value;
            TextName.Key = value.Name;
            ImageBuild.Picture = $"bg/plot/{value.Id}";
            if (ImageBuild.Sprite is { } picture) ImageBuild.Element.SizeDelta = picture.Size;
            if (value.ProduceItemId > 0) ImageIcon.Picture = ItemConfigTable.Instance.Get(value.ProduceItemId)?.Icon;
        }
    }

    /// <summary>The player's building; null until it is built.</summary>
    public ShopBuildData? ItemBuild { get; set; }

    public bool Locked
    {
        get => isLocked;
        set
        {
            isLocked = value;
            ImageLock.SetActive(value);
            ImageBuild.Material = value ? UIMaterials.GreyMaterial : null;
            ImageBuild.Colour = value ? UIMaterials.LockedColour : Colours.White;
            // Smoke, sparks or stars, which only some buildings have.
            Transform.Find("Life")?.Object.Active = !value;
        }
    }

    public int Level
    {
        set
        {
            TextLevel.SetActive(value > 0);
            TextLevel.Text = $"{value}";
        }
    }

    public int UpgradeLevel
    {
        set => TextUpgradeLevel.Text = LanguageManager.Instance.LanguageFormat("town.next", value);
    }

    public int Count
    {
        set => TextCount.Text = $"x{value}";
    }

    /// <summary>Progress of the upgrade, from 0 to 1.</summary>
    public float CooldownPre
    {
        set => SliderUpgrade.Value = value;
    }

    /// <summary>Seconds until the upgrade is done; 0 or less when it can be finished.</summary>
    public float CooldownSec
    {
        set
        {
            ImageDone.SetActive(value <= 0);
            TextUpgradeLevel.SetActive(value > 0);
            TextTime.Text = value > 0 ? TimeHelper.ConvertToShortDHMS((int)MathF.Ceiling(value)) : LanguageManager.Instance.GetValue("town.finished");
        }
    }

    /// <summary>Shows one of the three signs over the building: <see cref="Info"/>, <see cref="Upgrade"/> or <see cref="Reward"/>.</summary>
    public void Show(UIElement sign)
    {
        foreach (var element in (ReadOnlySpan<UIElement>)[Info, Upgrade, Reward]) element.SetActive(element == sign);
    }

    protected override void WhenClicked(PointerEvent press)
    {
        Tweens.Scale(ImageBuild.Transform, 1, 0.24f).From(0.94f).Ease(Ease.OutBack).On(TweenClock.Unscaled);
        PointerClick.Raise(Object);
    }
}
