namespace Client;

/// <summary>Tells new players how the story began, with pictures and a text that is written letter by letter.</summary>
public sealed class OpenSceneWnd : WindowComponent
{
    /// <summary>Text of each page, and the recording that is played with it in Chinese.</summary>
    public string[] Texts = [], AudioResPaths = [];

    public UIImage[] Backgrounds = [];
    public UIToggle[] Dots = [];
    public TextAnim TextDesc = null!;
    public UIElement TextContinue = null!;

    private int page;
    private bool isOver;
    private AudioItem? voice;

    public override void Init()
    {
        AudioPoolManager.Instance.Clear();
        AudioPoolManager.Instance.PlayMusic("music/story");
        base.Init();
        ShowPage();
    }

    public override void UnInit()
    {
        voice?.Stop();
        base.UnInit();
    }

    protected override void WhenFrame(float delta)
    {
        if (Device.IsPressed(Key.Space) || Device.IsPressed(Key.Enter)) OnClickButtonContinue();
        TextContinue.SetActive(!TextDesc.IsTyping);
    }

    private void ShowPage()
    {
        Tweens.Kill(this);
        Backgrounds[page].SetActive(true);
        Tweens.Fade(Backgrounds[page], to: 1, seconds: 1).From(0).Ease(Ease.InOutQuad).Id(this);
        for (var i = 0; i < Dots.Length; i++) Dots[i].IsOn = i == page;
        TextDesc.OnStart(LanguageManager.Instance.GetValue(Texts[page]));
        voice?.Stop();
        voice = null;
        if (LanguageManager.Instance.HasVoices && page < AudioResPaths.Length) voice = AudioPoolManager.Instance.PlaySound(AudioResPaths[page]);
    }

    private void OnClickButtonContinue()
    {
        if (TextDesc.IsTyping) TextDesc.Stop();
        else if (++page < Texts.Length) ShowPage();
        else End();
    }

    private void OnClickButtonSkip() => End();

    private void End()
    {
        if (isOver) return;
        isOver = true;
        // The first battle needs a window for its result, or the player could not get out of it.
        if (PlayerManager.Instance.GetPveRecords().Stages.ContainsKey(StageIds.FirstStage) || BattleUI.ShowResult is null)
        {
            LoadingHelper.LoadLevel(ELevelID.MAIN);
            return;
        }
        ClientNetworkManager.ModeSwitchedAction = () =>
            ClientNetworkManager.CreateLevelRoom(ClientNetworkManager.StartRoomLevel, maxPlayers: 1, StageIds.FirstStage);
        ClientNetworkManager.SetOffline(true);
    }
}
