namespace Client;

/// <summary>A screen, dialog or bar of the game. <see cref="Window{T}"/> opens and closes it.</summary>
public abstract class WindowComponent : UIView
{
    private Action? askFirst;

    public virtual EWindowOrder OrderLayer => EWindowOrder.UI2;

    /// <summary>Covers everything: what lies below rests meanwhile.</summary>
    public virtual bool HasFullScreen => false;

    /// <summary>Covers the pages of the hub and their menu.</summary>
    public virtual bool HasHalfScreen => false;

    protected static PlayerData Player => PlayerManager.Instance.PlayerData;

    /// <summary>Once, when it has its place. The first refresh comes before a window's own set-up and before anything is bound.</summary>
    public virtual void Init()
    {
        OnRefresh();
        OnRefreshScreen();
        WindowManager.Register(this);
    }

    /// <summary>Once, when it closes. Its tweens end. Overrides let go of what else they hold and then call this.</summary>
    public virtual void UnInit()
    {
        Tweens.Kill(this);
        foreach (var preview in Object.GetAll<PreviewCtrl>()) preview.UnInit();
        WindowManager.CoverScreen(this, false);
        WindowManager.Unregister(this);
        Object.Destroy();
    }

    public virtual void OnShow() { }

    public virtual void OnHide() { }

    /// <summary>Shows the player as he is now: runs when it opens and after everything that changed him.</summary>
    public virtual void OnRefresh() { }

    /// <summary>The way out that most windows have. An answer may find it already closed.</summary>
    protected virtual void OnClickButtonClose()
    {
        if (!IsDestroyed) NamedWindow.Close(GetType().Name);
    }

    /// <summary>Asks the server. The answer comes also when this window has closed meanwhile: then only the player changes, nothing here.</summary>
    public static void Request(EOpCode code, RequestMessage request, ResponseCallback? callback) =>
        ClientNetworkManager.Instance.SendRequest(code, request, callback);

    /// <summary>
    /// A page that asks first and shows then: it stays unseen until the first answer is there, and as it is until there is a newer one.
    /// What comes when the window has closed is dropped.
    /// </summary>
    /// <param name="page">Holds all that the answer fills.</param>
    /// <param name="code">What is asked.</param>
    /// <param name="request">With what.</param>
    /// <param name="show">Gets the record; a new one where the server has none.</param>
    protected void AskFirst<T>(UIElement page, EOpCode code, RequestMessage request, Action<T> show) where T : class, new()
    {
        if (askFirst is null) page.HideCanvasGroup();
        askFirst = () => AskFirst(page, code, request, show);
        Ask(code, request, reply =>
        {
            if (IsDestroyed) return;
            show(reply.Get<T>() ?? new T());
            page.ShowCanvasGroup();
        });
    }

    /// <summary>What the server has told holds no more: it was yesterday, or answers were lost since.</summary>
    public virtual void AskAgain() => askFirst?.Invoke();

    /// <summary>Asks for what costs something. Nothing is asked when the player cannot pay: he is shown where to find what is missing.</summary>
    /// <param name="price">All that it costs.</param>
    /// <param name="code">What is asked.</param>
    /// <param name="request">With what.</param>
    /// <param name="rule">Does it to the player, as the server has done.</param>
    /// <param name="then">Shows it. This window may be closed by then.</param>
    protected static void Spend(
        IReadOnlyCollection<GoodsEntry> price, EOpCode code, RequestMessage request, Func<PlayerData, string> rule, Action? then = null)
    {
        if (!CanPay(price)) return;
        Ask(code, request, _ =>
        {
            Follow(rule(Player));
            then?.Invoke();
        });
    }

    /// <summary>Opens another window in the place of this one, which comes back when that closes.</summary>
    protected internal void OpenInPlace<T>(Action<T> bind) where T : WindowComponent, new()
    {
        Window<T>.OpenAsync(window =>
        {
            // One that comes too late, because the player has gone on meanwhile, leaves again.
            if (IsDestroyed)
            {
                Window<T>.Close(true);
                return;
            }
            bind(window);
            Leave();
        });
        Window<T>.OnClose = Return;
    }

    /// <summary>Lays what it covers to rest; one that comes back from behind another window does so again.</summary>
    public virtual void OnRefreshScreen() => WindowManager.CoverScreen(this, true);

    private void Leave()
    {
        this.HideCanvasGroup();
        OnHide();
    }

    private void Return()
    {
        if (IsDestroyed) return;
        this.ShowCanvasGroup();
        OnShow();
        OnRefreshScreen();
        OnRefresh();
    }
}
