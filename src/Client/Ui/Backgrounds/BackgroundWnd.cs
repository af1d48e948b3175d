namespace Client;

/// <summary>Eight grounds for windows that show a figure; the window says which one is its own.</summary>
public sealed class BackgroundWnd : BackdropWnd
{
    public UIElement RootPackageWnd = null!, RootRewardHeroWnd = null!, RootHeroWnd = null!, RootPlayerInfoWnd = null!,
        RootTalentTimeArtifactWnd = null!, RootHeroSelectWnd = null!, RootHeroSkinWnd = null!, RootPetWnd = null!;

    public void SetPackageWnd() => Show(RootPackageWnd);

    public void SetRewardHeroWnd() => Show(RootRewardHeroWnd);

    public void SetHeroWnd() => Show(RootHeroWnd);

    public void SetPlayerInfoWnd() => Show(RootPlayerInfoWnd);

    public void SetTalentTimeArtifactWnd() => Show(RootTalentTimeArtifactWnd);

    public void SetHeroSelectWnd() => Show(RootHeroSelectWnd);

    public void SetHeroSkinWnd() => Show(RootHeroSkinWnd);

    public void SetPetWnd() => Show(RootPetWnd);
}
