namespace Client;

/// <summary>The backdrop of eight windows, most of which show a model. Each window chooses its own variant.</summary>
public sealed class BackgroundWnd : BackdropWnd
{
    private const float FadeTime = 0.3f;

    public UIElement RootPackageWnd = null!, RootRewardHeroWnd = null!, RootHeroWnd = null!, RootPlayerInfoWnd = null!,
        RootTalentTimeArtifactWnd = null!, RootHeroSelectWnd = null!, RootHeroSkinWnd = null!, RootPetWnd = null!;

    public UIImage ImageLight = null!, ImageLastLight = null!;

    private int shownElement;

    public void SetPackageWnd() => Show(RootPackageWnd);

    public void SetRewardHeroWnd() => Show(RootRewardHeroWnd);

    public void SetHeroWnd() => Show(RootHeroWnd);

    public void SetPlayerInfoWnd() => Show(RootPlayerInfoWnd);

    public void SetTalentTimeArtifactWnd() => Show(RootTalentTimeArtifactWnd);

    public void SetHeroSelectWnd() => Show(RootHeroSelectWnd);

    /// <summary>Fades to the light of an element, a value of <see cref="EElementType"/>.</summary>
    public void SetHeroSelectWnd(int element)
    {
        SetHeroSelectWnd();
        if (element == shownElement) return;
        ImageLastLight.Load(AddressOf(shownElement));
        ImageLight.Load(AddressOf(element));
        shownElement = element;
        Tweens.Kill(this);
        Tweens.Fade(ImageLight, 1, FadeTime).From(0).Id(this);
    }

    public void SetHeroSkinWnd() => Show(RootHeroSkinWnd);

    public void SetPetWnd() => Show(RootPetWnd);

    private static string AddressOf(int element) => element > 0 ? $"bg/stage/element/{element}" : "";
}
