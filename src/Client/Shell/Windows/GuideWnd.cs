namespace Client;

/// <summary>Shows a step of a guide over its window: darkness with a hole around the control to press, a hand, and a character who explains it.</summary>
public sealed class GuideWnd : WindowComponent
{
    /// <summary>
    /// Seconds in which the hole closes, its radius at first, its radius when nothing is dark, and the distance of the text from the control.
    /// </summary>
    private const float CloseTime = 0.5f, WideOpen = 2000, Open = 3000, TextDistance = 500;

    /// <summary>Seconds for which keys do not close a hint: a player who is steering would press them before he has read it.</summary>
    private const float ReadTime = 1;

    /// <summary>
    /// Room above and below the middle of the text, with the character who stands on it; how far he reaches across the middle of the screen; and the distance
    /// of the skip button.
    /// </summary>
    private const float RoomAbove = 960, RoomBelow = 300, SpeakerEdge = 170, SkipDistance = 212;

    /// <summary>Controls that are nearer to the lower edge of the screen are pointed at from above.</summary>
    private const float HandEdge = 400;

    private static readonly Key[] ContinueKeys = [Key.W, Key.A, Key.S, Key.D, Key.Up, Key.Left, Key.Down, Key.Right, Key.Space, Key.Enter];

    public UIImage ImageCharacter = null!, ImageCharacterRule = null!, GuideMask = null!;
    public UIElement GuideHand = null!, GuideText = null!, TextSide = null!, TextContinue = null!, ButtonSkip = null!;
    public UIText TextSpeaker = null!;
    public TextAnim TextGuide = null!;

    private UIElement? control;
    private AudioItem? voice;
    private bool isReady;
    private float readFrom;

    public override EWindowOrder OrderLayer => EWindowOrder.Error;

    private static GuideConfig? Step => GuideManager.Instance.CurrentGuide;

    public override void Init()
    {
        var isOther = GameConstants.AltCharacterArt > 0;
        ImageCharacter.SetActive(!isOther);
        ImageCharacterRule.SetActive(isOther);
        TextSpeaker.Key = $"item.{(isOther ? HeroIds.Thistle : HeroIds.Frost)}";
        base.Init();
        GuideMask.Material = UIMaterials.GuideMaskShader?.Copy();
        BattlePause.Hold(this);
    }

    public override void UnInit()
    {
        voice?.Stop();
        BattlePause.Release(this);
        base.UnInit();
    }

    /// <summary>
    /// Completes the text if it is still being written, otherwise goes on to the next step. Returns false where a certain control has to be pressed.
    /// </summary>
    public bool GoOn()
    {
        if (!isReady || Step is not { HandMode: 1 }) return false;
        if (TextGuide.IsTyping) TextGuide.Stop();
        else GuideManager.Instance.Advance();
        return true;
    }

    /// <summary>Starts the current step on its window.</summary>
    public void Bind(Transform window)
    {
        if (Step is not { } step) return;
        StopAllRoutines();
        Start(ShowStep(step, window));
    }

    /// <summary>Hides the guide until the window of the next step opens. Until then the player can do as he likes.</summary>
    public void AwaitWindow()
    {
        StopAllRoutines();
        Conceal();
        this.HideCanvasGroup();
    }

    /// <summary>Lets the keys that steer the hero close a hint, once there was time to read it.</summary>
    protected override void WhenFrame(float delta)
    {
        var goesOn = isReady && !TextGuide.IsTyping && Step is { HandMode: 1 };
        TextContinue.SetActive(goesOn);
        if (!goesOn) readFrom = Clock.Unscaled;
        else if (Clock.Unscaled >= readFrom + ReadTime && Array.Exists(ContinueKeys, Device.IsPressed)) GuideManager.Instance.Advance();
    }

    protected override void WhenClicked(PointerEvent press)
    {
        if (Step?.TriggerMode == 1) OnPress(press, PointerKind.Click);
    }

    protected override void WhenReleased(PointerEvent press)
    {
        if (Step?.TriggerMode == 2) OnPress(press, PointerKind.Release);
    }

    /// <summary>Shows the step, and hides it for as long as another page, a dialog or a loading window covers its own window.</summary>
    private IEnumerator<WaitFor?> ShowStep(GuideConfig step, Transform window)
    {
        while (true)
        {
            Conceal();
            if (!IsInSight(window)) this.HideCanvasGroup();
            while (!IsInSight(window)) yield return null;
            this.ShowCanvasGroup();
            if (step.DelayMs > 0) yield return WaitFor.RealSeconds(step.DelayMs / 1000f);
            Reveal(step, window);
            while (IsInSight(window)) yield return null;
        }
    }

    private void Conceal()
    {
        Tweens.Kill(this);
        voice?.Stop();
        GuideHand.HideCanvasGroup();
        GuideText.HideCanvasGroup();
        SetHole(Open);
        control = null;
        isReady = false;
    }

    /// <summary>
    /// Whether the player can see the window. Pages and dialogs cover the middle of the screen; the town's own bars and doors lie at its edges.
    /// </summary>
    private static bool IsInSight(Transform window)
    {
        if (Device.SceneIsCovered || window is not { IsDestroyed: false, Object.ActiveInTree: true } || window.Get<UIGroup>() is { BlocksHits: false }) return false;
        // Hints in battles belong to the whole screen and to no window.
        return window.Get<WindowComponent>() is not { } own
            || !UI.HitAll(Device.ScreenSize / 2).Exists(hit => hit.Object.GetInParents<WindowComponent>() is { } other and not GuideWnd && LiesOver(other, own));
    }

    private static bool LiesOver(WindowComponent one, WindowComponent other) =>
        (one.OrderLayer, one.Transform.SiblingIndex).CompareTo((other.OrderLayer, other.Transform.SiblingIndex)) > 0;

    private void Reveal(GuideConfig step, Transform window)
    {
        if (step.ControlPath == "")
        {
            SetHole(0);
            ShowText(step);
            isReady = true;
            return;
        }
        control = window.Find(step.ControlPath) as UIElement;
        if (control is not { Object.ActiveInTree: true })
        {
            GuideManager.Instance.Skip();
            return;
        }
        if (control.Object.GetInParents<UIScroll>() is { } list) UIHelper.ScrollIntoView(list, control, default);
        CloseIn(step, control);
    }

    /// <summary>Closes the hole until only the control can be seen.</summary>
    private void CloseIn(GuideConfig step, UIElement target)
    {
        Tweens.Value(0, 1, CloseTime, share =>
        {
            // Measured each time, because the window may still be growing.
            var spot = UIHelper.GetLocalRect(target, GuideMask.Element);
            GuideMask.Material?.Values[RenderValues.Centre] = new Vector4(spot.Centre, 0, 0);
            SetHole(float.Lerp(WideOpen, spot.Size.Length() / 2, share));
        }).Ease(Ease.InOutQuad).Id(this).OnDone(() =>
        {
            ShowHand(step);
            ShowText(step);
            isReady = true;
        });
    }

    private void ShowHand(GuideConfig step)
    {
        if (step.HandMode != 0) return;
        var sheet = (UIElement)Transform;
        var spot = UIHelper.GetLocalRect(control!, sheet).Centre;
        var isLow = spot.Y < HandEdge - sheet.Size.Y / 2;
        var scale = Side(step) * new Vector3(1, isLow ? -1 : 1, 1);
        GuideHand.At = spot;
        GuideHand.LocalScale = scale;
        GuideHand.ShowCanvasGroup();
        Tweens.Fade(GuideHand.Get<UIGroup>()!, 1, CloseTime).From(0).Ease(Ease.InOutQuad).Id(this);
        Tweens.Scale(GuideHand, scale * 0.85f, CloseTime).Ease(Ease.InOutQuad).Loops(-1, turnBack: true).Id(this);
    }

    private void ShowText(GuideConfig step)
    {
        if (step.TextKey == "") return;
        // Mirrors the speech bubble. The text in it is mirrored twice, and so can be read.
        GuideText.LocalScale = TextSide.LocalScale = Side(step);
        GuideText.At = new Vector2(0, PlaceOfText(step));
        ButtonSkip.At = new Vector2(0, control is not null && control.Position.Y < GuideText.Position.Y ? SkipDistance : -SkipDistance);
        voice?.Stop();
        voice = LanguageManager.Instance.HasVoices ? AudioPoolManager.Instance.PlaySound(step.VoiceName) : null;
        GuideText.ShowCanvasGroup();
        TextGuide.OnStart(LanguageManager.Instance.GetValue(step.TextKey));
    }

    /// <summary>Returns the height of the text: above, level with or below the control; without a control at the top, in the middle or at the bottom.</summary>
    private float PlaceOfText(GuideConfig step)
    {
        var side = step.TextPlace switch { "above" => 1, "below" or "foot" => -1, _ => 0 };
        var sheet = (UIElement)Transform;
        var edge = sheet.Size.Y / 2;
        var y = side * edge;
        if (control is not null && step.TextPlace != "foot")
        {
            var spot = UIHelper.GetLocalRect(control, sheet);
            var isUnderSpeaker = step.Side == "right" ? spot.Right > -SpeakerEdge : spot.Left < SpeakerEdge;
            y = side < 0 && isUnderSpeaker ? spot.Bottom - RoomAbove : spot.Centre.Y + side * TextDistance;
        }
        return Math.Clamp(y, RoomBelow - edge, edge - RoomAbove);
    }

    private void OnPress(PointerEvent press, PointerKind kind)
    {
        if (GoOn() || !isReady || Step is not { } step) return;
        if (TextGuide.IsTyping) TextGuide.Stop();
        else if (step.HandMode == 0 && control is not null) PassOn(press, kind);
        else if (step.HandMode == 0) GuideManager.Instance.Advance();
    }

    /// <summary>Passes a press on to the control, which does what it always does, and goes on with the guide.</summary>
    private void PassOn(PointerEvent press, PointerKind kind)
    {
        if (!UI.HitAll(press.Position).Contains(control!)) return;
        UI.Send(control!.Object.GetInParents<UIControl>()?.Object ?? control.Object, kind, press);
        GuideManager.Instance.Advance();
    }

    private void SetHole(float radius) => GuideMask.Material?.Values[RenderValues.Radius] = new Vector4(radius);

    private static Vector3 Side(GuideConfig step) => new(step.Side == "right" ? -1 : 1, 1, 1);

    private void OnClickButtonSkip() => GuideManager.Instance.Skip();
}
