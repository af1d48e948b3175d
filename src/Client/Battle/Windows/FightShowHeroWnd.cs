namespace Client;

/// <summary>The hero who has just stepped in.</summary>
public sealed class FightShowHeroWnd : WindowComponent
{
    private const float Stay = 3;

    public UIImage ImageIcon = null!;

    public override void Init()
    {
        base.Init();
        Bind();
        Tweens.Call(Stay, () => Window<FightShowHeroWnd>.Close(true)).Id(this);
    }

    public override void UnInit()
    {
        Tweens.Kill(this);
        base.UnInit();
    }

    /// <summary>Heroes and skins have both a face and a whole figure, in folders of their own.</summary>
    public void Bind()
    {
        if (LocalPlayerManager.Instance.LocalPlayer is not { IsAlive: true, HeroSwitch: { } heroes } unit) return;
        ImageIcon.Load(unit.PlayerData?.DevelopmentData.PackageData.GetWornSkin(heroes.CurrentHeroId) is { } skin
            ? $"icon/skinshow/{skin.SkinItemId}"
            : $"icon/show/{heroes.CurrentHeroId}");
    }
}
