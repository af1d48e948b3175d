namespace Client;

/// <summary>Eight grounds for windows that show a figure; the window says which one is its own.</summary>
public sealed class BackgroundWnd : BackdropWnd
{
    private const float FadeTime = 0.3f;

    public UIElement RootPackageWnd = null!, RootRewardHeroWnd = null!, RootHeroWnd = null!, RootPlayerInfoWnd = null!,
        RootTalentTimeArtifactWnd = null!, RootHeroSelectWnd = null!, RootHeroSkinWnd = null!, RootPetWnd = null!;

    public UIImage ImageLight = null!, ImageLastLight = null!;

    private int element;

    public void SetPackageWnd() => Show(RootPackageWnd);

    public void SetRewardHeroWnd() => Show(RootRewardHeroWnd);

    public void SetHeroWnd() => Show(RootHeroWnd);

    public void SetPlayerInfoWnd() => Show(RootPlayerInfoWnd);

    public void SetTalentTimeArtifactWnd() => Show(RootTalentTimeArtifactWnd);

    public void SetHeroSelectWnd() => Show(RootHeroSelectWnd);

    /// <summary>The light of a hero's element, which takes the place of another one little by little.</summary>
    public void SetHeroSelectWnd(int hero)
    {
        SetHeroSelectWnd();
        if (hero == element) return;
        ImageLastLight.Load(AddressOf(element));
        ImageLight.Load(AddressOf(hero));
        element = hero;
        Tweens.Kill(this);
        Tweens.Fade(ImageLight, 1, FadeTime).From(0).Id(this);
    }

    public void SetHeroSkinWnd() => Show(RootHeroSkinWnd);

    public void SetPetWnd() => Show(RootPetWnd);

    private static string AddressOf(int element) => element > 0 ? $"bg/stage/element/{element}" : "";
}
