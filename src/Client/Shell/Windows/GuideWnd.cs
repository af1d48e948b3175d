namespace Client;

/// <summary>Shows one step of a guide over its window: darkness with a hole round what has to be pressed, a hand, and somebody who explains.</summary>
public sealed class GuideWnd : WindowComponent
{
    private const float CloseTime = 0.5f, WideOpen = 2000, Open = 3000, TextDistance = 500;

    /// <summary>How long a hint stays in any case: whoever is steering presses keys before he has read it.</summary>
    private const float ReadTime = 1;

    /// <summary>What the text needs above and below its middle: the speaker stands on it, on one side.</summary>
    private const float RoomAbove = 960, RoomBelow = 300, SpeakerEdge = 170, SkipDistance = 212;

    /// <summary>What lies lower on the screen is pointed at from above.</summary>
    private const float HandEdge = 400;

    private static readonly Key[] Onward = [Key.W, Key.A, Key.S, Key.D, Key.Up, Key.Left, Key.Down, Key.Right, Key.Space, Key.Enter];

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

    /// <summary>Ends the writing first, then the step. False where a certain control has to be pressed.</summary>
    public bool GoOn()
    {
        if (!isReady || Step is not { HandMode: 1 }) return false;
        if (TextGuide.IsTyping) TextGuide.Stop();
        else GuideManager.Instance.Advance();
        return true;
    }

    /// <summary>Begins the current step on its window.</summary>
    public void Bind(Transform window)
    {
        if (Step is not { } step) return;
        StopAllRoutines();
        Start(Accompany(step, window));
    }

    /// <summary>The next step belongs to a window that is still to open: until then the player is free.</summary>
    public void AwaitWindow()
    {
        StopAllRoutines();
        Conceal();
        this.HideCanvasGroup();
    }

    /// <summary>Who has read a hint and walks on needs no mouse for that.</summary>
    protected override void WhenFrame(float delta)
    {
        var goesOn = isReady && !TextGuide.IsTyping && Step is { HandMode: 1 };
        TextContinue.SetActive(goesOn);
        if (!goesOn) readFrom = Clock.Unscaled;
        else if (Clock.Unscaled >= readFrom + ReadTime && Array.Exists(Onward, Device.IsPressed)) GuideManager.Instance.Advance();
    }

    protected override void WhenClicked(PointerEvent press)
    {
        if (Step?.TriggerMode == 1) OnPress(press, PointerKind.Click);
    }

    protected override void WhenReleased(PointerEvent press)
    {
        if (Step?.TriggerMode == 2) OnPress(press, PointerKind.Release);
    }

    /// <summary>Nobody speaks over another page or dialog, or behind a loading window. The step waits for its own, as often as it takes.</summary>
    private IEnumerator<WaitFor?> Accompany(GuideConfig step, Transform window)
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
        (control, isReady) = (null, false);
    }

    /// <summary>Pages and dialogs stop presses in the middle of the screen; the town's own bars and doors lie at its edges.</summary>
    private static bool IsInSight(Transform window)
    {
        if (Device.SceneIsCovered || window is not { IsDestroyed: false, Object.ActiveInTree: true } || window.Get<UIGroup>() is { BlocksHits: false }) return false;
        // Hints of battles speak of the whole screen.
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

    /// <summary>The hole closes until only the control can be seen.</summary>
    private void CloseIn(GuideConfig step, UIElement target)
    {
        Tweens.Value(0, 1, CloseTime, share =>
        {
            // Its window may still be growing.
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
        // The bubble is mirrored, what is written in it is not.
        GuideText.LocalScale = TextSide.LocalScale = Side(step);
        GuideText.At = new Vector2(0, PlaceOfText(step));
        ButtonSkip.At = new Vector2(0, control is not null && control.Position.Y < GuideText.Position.Y ? SkipDistance : -SkipDistance);
        voice?.Stop();
        voice = LanguageManager.Instance.HasVoices ? AudioPoolManager.Instance.PlaySound(step.VoiceName) : null;
        GuideText.ShowCanvasGroup();
        TextGuide.OnStart(LanguageManager.Instance.GetValue(step.TextKey));
    }

    /// <summary>Above, level with or below the control; without one, at the top, in the middle or at the bottom.</summary>
    private float PlaceOfText(GuideConfig step)
    {
        var way = step.TextPlace switch { "above" => 1, "below" or "foot" => -1, _ => 0 };
        var sheet = (UIElement)Transform;
        var edge = sheet.Size.Y / 2;
        var y = way * edge;
        if (control is not null && step.TextPlace != "foot")
        {
            var spot = UIHelper.GetLocalRect(control, sheet);
            var isUnderSpeaker = step.Side == "right" ? spot.Right > -SpeakerEdge : spot.Left < SpeakerEdge;
            y = way < 0 && isUnderSpeaker ? spot.Bottom - RoomAbove : spot.Centre.Y + way * TextDistance;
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

    /// <summary>A press on the control does what it always does, and the guide goes on.</summary>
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
