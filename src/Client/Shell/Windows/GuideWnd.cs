namespace Client;

/// <summary>Shows a step of a guide over its window: darkness with a hole around the control to press, a hand, and a character who explains it.</summary>
public sealed class GuideWnd : WindowComponent
{
    /// <summary>Seconds in which the hole closes around the control.</summary>
    private const float CloseTime = 0.5f;

    /// <summary>Radius from which the hole starts to close, and radius at which nothing is dark.</summary>
    private const float StartRadius = 2000, OpenRadius = 3000;

    /// <summary>Distance between the middle of the control and that of the text above or below it.</summary>
    private const float TextDistance = 500;

    /// <summary>Seconds for which keys do not close a hint: a player who is steering would press them before he has read the hint.</summary>
    private const float ReadTime = 1;

    /// <summary>Space that the text needs above its middle, where the character stands on it, and below.</summary>
    private const float RoomAbove = 960, RoomBelow = 300;

    /// <summary>How far the character reaches from his side of the screen across its middle.</summary>
    private const float SpeakerEdge = 170;

    /// <summary>Distance of the skip button above or below the middle of the text.</summary>
    private const float SkipDistance = 212;

    /// <summary>Controls that are nearer than this to the lower edge of the screen are pointed at from above.</summary>
    private const float HandEdge = 400;

    private static readonly Key[] ContinueKeys = [Key.W, Key.A, Key.S, Key.D, Key.Up, Key.Left, Key.Down, Key.Right, Key.Space, Key.Enter];

    public UIImage ImageCharacter = null!, ImageCharacterRule = null!, GuideMask = null!;
    public UIElement GuideHand = null!, GuideText = null!, TextSide = null!, TextContinue = null!, ButtonSkip = null!;
    public UIText TextSpeaker = null!;
    public TextAnim TextGuide = null!;

    private UIElement? control;
    private AudioItem? voice;
    private bool isReady;
    private float readStart;

    public override EWindowOrder OrderLayer => EWindowOrder.Error;

    private static GuideConfig? Step => GuideManager.Instance.CurrentGuide;

    public override void Init()
    {
        var isAlternative = GameConstants.AltCharacterArt > 0;
        ImageCharacter.SetActive(!isAlternative);
        ImageCharacterRule.SetActive(isAlternative);
        TextSpeaker.Key = $"item.{(isAlternative ? HeroIds.Thistle : HeroIds.Frost)}";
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
        if (!isReady || Step is not { HandMode: GuideConfig.WithoutHand }) return false;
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
        var goesOn = isReady && !TextGuide.IsTyping && Step is { HandMode: GuideConfig.WithoutHand };
        TextContinue.SetActive(goesOn);
        if (!goesOn) readStart = Clock.Unscaled;
        else if (Clock.Unscaled >= readStart + ReadTime && Array.Exists(ContinueKeys, Device.IsPressed)) GuideManager.Instance.Advance();
    }

    protected override void WhenClicked(PointerEvent press)
    {
        if (Step?.TriggerMode == GuideConfig.Click) OnPress(press, PointerKind.Click);
    }

    protected override void WhenReleased(PointerEvent press)
    {
        if (Step?.TriggerMode == GuideConfig.Release) OnPress(press, PointerKind.Release);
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
        SetHole(OpenRadius);
        control = null;
        isReady = false;
    }

    /// <summary>
    /// Whether the player can see the window. Tests only the middle of the screen, which pages and dialogs cover. The bars and
    /// buttons of the town lie at the edges.
    /// </summary>
    private static bool IsInSight(Transform window)
    {
        // A window that is hidden, but still open, lets touches through.
        var isShown = window is { IsDestroyed: false, Object.ActiveInTree: true } && window.Get<UIGroup>() is not { BlocksHits: false };
        if (Device.SceneIsCovered || !isShown) return false;
        // Hints in battles belong to the whole screen and to no window.
        if (window.Get<WindowComponent>() is not { } own) return true;
        return !UI.HitAll(Device.ScreenSize / 2).Exists(hit =>
            hit.Object.GetInParents<WindowComponent>() is { } other and not GuideWnd && LiesOver(other, own));
    }

    private static bool LiesOver(WindowComponent upper, WindowComponent lower) =>
        (upper.OrderLayer, upper.Transform.SiblingIndex).CompareTo((lower.OrderLayer, lower.Transform.SiblingIndex)) > 0;

    private void Reveal(GuideConfig step, Transform window)
    {
        if (step.ControlPath == "")
        {
            SetHole(radius: 0);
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
        // The player is already on the page that this tab opens, for example because the result of a lost battle has led him there.
        if (control.Get<UIToggle>() is { IsOn: true })
        {
            GuideManager.Instance.Advance();
            return;
        }
        if (control.Object.GetInParents<UIScroll>() is { } list) UIHelper.ScrollIntoView(list, control, margin: default);
        CloseIn(step, control);
    }

    /// <summary>Closes the hole until only the control can be seen.</summary>
    private void CloseIn(GuideConfig step, UIElement target)
    {
        Tweens.Value(0f, 1f, CloseTime, share =>
        {
            // Measured each time, because the window may still be growing.
            var rect = UIHelper.GetLocalRect(target, GuideMask.Element);
            GuideMask.Material?.Values[RenderValues.Centre] = new Vector4(rect.Centre, 0, 0);
            SetHole(float.Lerp(StartRadius, rect.Size.Length() / 2, share));
        }).Ease(Ease.InOutQuad).Id(this).OnDone(() =>
        {
            ShowHand(step);
            ShowText(step);
            isReady = true;
        });
    }

    private void ShowHand(GuideConfig step)
    {
        if (step.HandMode != GuideConfig.WithHand) return;
        var sheet = (UIElement)Transform;
        var centre = UIHelper.GetLocalRect(control!, sheet).Centre;
        var isLow = centre.Y < HandEdge - sheet.Size.Y / 2;
        var scale = Mirroring(step) * new Vector3(1, isLow ? -1 : 1, 1);
        GuideHand.At = centre;
        GuideHand.LocalScale = scale;
        GuideHand.ShowCanvasGroup();
        Tweens.Fade(GuideHand.Get<UIGroup>()!, 1, CloseTime).From(0).Ease(Ease.InOutQuad).Id(this);
        Tweens.Scale(GuideHand, scale * 0.85f, CloseTime).Ease(Ease.InOutQuad).Loops(-1, turnBack: true).Id(this);
    }

    private void ShowText(GuideConfig step)
    {
        if (step.TextKey == "") return;
        // Mirrors the speech bubble. The text in it is mirrored twice, and so can be read.
        GuideText.LocalScale = TextSide.LocalScale = Mirroring(step);
        GuideText.At = new Vector2(0, GetTextY(step));
        ButtonSkip.At = new Vector2(0, control is not null && control.Position.Y < GuideText.Position.Y ? SkipDistance : -SkipDistance);
        voice?.Stop();
        voice = LanguageManager.Instance.HasVoices ? AudioPoolManager.Instance.PlaySound(step.VoiceName) : null;
        GuideText.ShowCanvasGroup();
        TextGuide.OnStart(LanguageManager.Instance.GetValue(step.TextKey));
    }

    /// <summary>
    /// Returns the vertical position of the text: above, beside or below the control, or at the foot of the screen, whatever is there. Without a control: top,
    /// middle or bottom.
    /// </summary>
    private float GetTextY(GuideConfig step)
    {
        var side = step.TextPlace switch { "above" => 1, "below" or "foot" => -1, _ => 0 };
        var sheet = (UIElement)Transform;
        var edge = sheet.Size.Y / 2;
        var y = side * edge;
        if (control is not null && step.TextPlace != "foot")
        {
            var rect = UIHelper.GetLocalRect(control, sheet);
            var isUnderSpeaker = step.Side == "right" ? rect.Right > -SpeakerEdge : rect.Left < SpeakerEdge;
            y = side < 0 && isUnderSpeaker ? rect.Bottom - RoomAbove : rect.Centre.Y + side * TextDistance;
        }
        return Math.Clamp(y, RoomBelow - edge, edge - RoomAbove);
    }

    private void OnPress(PointerEvent press, PointerKind kind)
    {
        if (GoOn() || !isReady || Step is not { } step) return;
        if (TextGuide.IsTyping) TextGuide.Stop();
        else if (step.HandMode == GuideConfig.WithHand && control is not null) PassOn(press, kind);
        else if (step.HandMode == GuideConfig.WithHand) GuideManager.Instance.Advance();
    }

    /// <summary>Passes a press on to the control, which does what it always does, and goes on with the guide.</summary>
    private void PassOn(PointerEvent press, PointerKind kind)
    {
        if (!UI.HitAll(press.Position).Contains(control!)) return;
        UI.Send(control!.Object.GetInParents<UIControl>()?.Object ?? control.Object, kind, press);
        GuideManager.Instance.Advance();
    }

    private void SetHole(float radius) => GuideMask.Material?.Values[RenderValues.Radius] = new Vector4(radius);

    /// <summary>Returns the scale that turns the hand and the speech bubble to the side of the character.</summary>
    private static Vector3 Mirroring(GuideConfig step) => new(step.Side == "right" ? -1 : 1, 1, 1);

    private void OnClickButtonSkip() => GuideManager.Instance.Skip();
}
