namespace Client;

/// <summary>Base of the loading windows: shows a picture, the name of the stage and the progress.</summary>
public abstract class LoadingWnd : WindowComponent
{
    /// <summary>Addresses of the pictures, of which one is shown at random.</summary>
    public string[] BackgroundResPath = [];

    public UIImage Background = null!;
    public UIText TextProgress = null!, TextPlace = null!;
    public UISlider SliderProgress = null!;

    private ContentHandle<Sprite>? picture;

    public override EWindowOrder OrderLayer => EWindowOrder.Loading;

    public override void Init()
    {
        if (BackgroundResPath.Length > 0)
        {
            picture = AssetLoader.Instance.LoadAssetSync<Sprite>(RandomUtil.PickAny(BackgroundResPath));
            Background.Sprite = picture.Result;
        }
        TextPlace.Key = LevelContext.StageConfig?.Name;
        Device.SceneIsCovered = true;
        base.Init();
    }

    public override void UnInit()
    {
        base.UnInit();
        Device.SceneIsCovered = false;
        AssetLoader.Release(picture);
    }

    /// <param name="progress">From 0 to 1.</param>
    public void BindProgress(float progress)
    {
        TextProgress.Text = LanguageManager.Instance.LanguageFormat("load.percent", progress);
        SliderProgress.Value = progress;
    }
}

/// <summary>The usual loading window, which also shows a tip.</summary>
public sealed class LoadingSingleWnd : LoadingWnd
{
    /// <summary>Number of tips in the texts: "load.tip.1" and so on.</summary>
    private const int TipCount = 7;

    public UIText TextTip = null!;

    public override void Init()
    {
        TextTip.Key = $"load.tip.{RandomUtil.Range(1, TipCount + 1)}";
        base.Init();
    }
}

/// <summary>
/// Loading window of levels with <see cref="LevelTraits.HasTeamLoadingWindow"/>: the brawl and the peak arena. Shows the heroes who have just met in the match window.
/// </summary>
public sealed class LoadingTeamWnd : LoadingWnd
{
    public UIImage ImageBlue = null!, ImageRed = null!;

    public override void Init()
    {
        // In the brawl, the first player in the list is the player himself.
        Show(ImageBlue, LevelContext.ArenaAllies?[0] ?? LevelContext.TeamPlayers?.FirstOrDefault());
        Show(ImageRed, LevelContext.ArenaOpponents?[0] ?? LevelContext.TeamPlayers?.ElementAtOrDefault(1));
        base.Init();
    }

    private static void Show(UIImage figure, PlayerData? player)
    {
        if (player is not null) figure.Load($"icon/cheer/{player.DevelopmentData.PackageData.GetLook(player.UserAttributes.HeroId)}");
    }
}
