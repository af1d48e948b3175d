namespace Client;

/// <summary>Asks who is playing, and new players for their names.</summary>
public sealed class ChannelProfileChooser : UIView
{
    /// <summary>Seconds after which the waiting sign is shown. It would only flicker when the answer comes quickly.</summary>
    public const float WaitingDelay = 0.5f;

    public UIElement RootProfiles = null!, RootNew = null!, Grid = null!, Waiting = null!;
    public UIInput InputName = null!;
    public UIToggle ToggleAdvanced = null!;
    public UIButton ButtonBack = null!;
    public UIText TextCount = null!, TextError = null!;

    private bool isFilled;
    private float waited;

    private static ProfileChooser? Dialog => ChannelSdk.Dialog as ProfileChooser;

    /// <summary>The dialog stays invisible until the profiles have arrived, or until the waiting sign is shown.</summary>
    protected override void WhenCreated() => Object.Add(new UIGroup { Alpha = 0 });

    /// <summary>Late in the frame, when the input field has already handled what was typed, Enter included.</summary>
    protected override void WhenLate(float delta)
    {
        if (Dialog is not { } dialog) return;
        waited = dialog.IsWaiting ? waited + Clock.UnscaledDelta : 0;
        Waiting.SetActive(waited > WaitingDelay);
        if (isFilled || waited > WaitingDelay) Get<UIGroup>()!.Alpha = 1;
        TextError.SetActive(dialog.Error != "");
        TextError.Key = dialog.Error;
        if (dialog.IsWaiting) return;
        if (!isFilled) Fill(dialog.Profiles);
        if (!RootNew.Object.Active) return;
        if (Device.IsPressed(Key.Enter)) OnClickButtonPlay();
        // The player can type at any time, whatever he has clicked before.
        InputName.Focus();
    }

    private void Fill(IReadOnlyList<ChannelProfile> profiles)
    {
        isFilled = true;
        foreach (var profile in profiles)
        {
            var row = UIExtensions.InstantiateLocal(Grid.Child(0).Object, Grid.Object);
            row.Object.Active = true;
            if (profile == profiles[0]) row.Style = "main";
            row.Get<UIText>()!.Literal(profile.Name);
        }
        Show(isNew: profiles.Count == 0);
        ButtonBack.SetActive(profiles.Count > 0);
    }

    private void Show(bool isNew)
    {
        RootProfiles.SetActive(!isNew);
        RootNew.SetActive(isNew);
        ShowCount();
    }

    private void ShowCount() => TextCount.Text = $"{InputName.Text.Length}/{InputName.Limit}";

    /// <summary>Logs in with the profile of a row. The first child is the template of the rows and does not count.</summary>
    private void OnClickProfile(SceneObject row) => Dialog?.Choose(Dialog.Profiles[row.Transform.SiblingIndex - 1]);

    private void OnClickButtonNew() => Show(isNew: true);

    private void OnClickButtonBack() => Show(isNew: false);

    private void OnClickButtonPlay()
    {
        if (InputName.Text.Trim() != "") Dialog?.Create(InputName.Text, ToggleAdvanced.IsOn);
    }

    private void OnClickButtonClose() => Dialog?.Dismiss();
}
