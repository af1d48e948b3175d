namespace Client;

/// <summary>Base class of all screens, dialogs and bars. <see cref="Window{T}"/> opens and closes them.</summary>
public abstract class WindowComponent : UIView
{
    private Action? loadData;

    public virtual EWindowOrder OrderLayer => EWindowOrder.UI2;

    /// <summary>Whether the window covers the whole screen. The pages, dialogs and signs of battle below it are switched off meanwhile.</summary>
    public virtual bool HasFullScreen => false;

    /// <summary>Whether the window covers the pages of the hub and their menu, which are switched off meanwhile.</summary>
    public virtual bool HasHalfScreen => false;

    protected static PlayerData Player => PlayerManager.Instance.PlayerData;

    /// <summary>
    /// Called once, when the window has been created and before it is filled. Runs <see cref="OnRefresh"/>: overrides set what that method needs, and then
    /// call this.
    /// </summary>
    public virtual void Init()
    {
        OnRefresh();
        OnRefreshScreen();
        WindowManager.Register(this);
    }

    /// <summary>Called once, when the window closes: ends its tweens and destroys it. Overrides release what else they hold, and also call this.</summary>
    public virtual void UnInit()
    {
        Tweens.Kill(this);
        foreach (var preview in Object.GetAll<PreviewCtrl>()) preview.UnInit();
        WindowManager.CoverScreen(this, isCovered: false);
        WindowManager.Unregister(this);
        Object.Destroy();
    }

    public virtual void OnShow() { }

    public virtual void OnHide() { }

    /// <summary>Shows the player's current data. Called when the window opens and after every change of the player.</summary>
    public virtual void OnRefresh() { }

    /// <summary>Closes the window. Does nothing if it is closed already, so the callback of a request may call it too.</summary>
    protected virtual void OnClickButtonClose()
    {
        if (!IsDestroyed) NamedWindow.Close(GetType().Name);
    }

    /// <summary>
    /// Asks the server for data without blocking touches. The callback also gets refusals, and runs even if the window is closed by then. To change the player,
    /// use ChangePlayer.
    /// </summary>
    public static void Request(EOpCode code, RequestMessage request, ResponseCallback? callback) =>
        ClientNetworkManager.Instance.SendRequest(code, request, callback);

    /// <summary>
    /// Hides a page until the server has sent its data. <see cref="ReloadData"/> repeats the request, and the old data stays visible meanwhile. Answers for a
    /// closed window are dropped.
    /// </summary>
    /// <param name="page">Parent of everything that the answer fills.</param>
    /// <param name="code">Command of the request.</param>
    /// <param name="request">Data of the request.</param>
    /// <param name="show">Called with the record of the answer; with a new, empty one if the server has none yet.</param>
    protected void LoadData<T>(UIElement page, EOpCode code, RequestMessage request, Action<T> show) where T : class, new()
    {
        if (loadData is null) page.HideCanvasGroup();
        loadData = () => LoadData(page, code, request, show);
        QueryServer(code, request, reply =>
        {
            if (IsDestroyed) return;
            show(reply.Get<T>() ?? new T());
            page.ShowCanvasGroup();
        });
    }

    /// <summary>Asks the server again for the data of this window. Called when a new day has begun or answers were lost.</summary>
    public virtual void ReloadData() => loadData?.Invoke();

    /// <summary>Changes the player for a price. If he cannot pay, nothing is sent, and he is shown where to find what is missing.</summary>
    /// <param name="price">The whole price.</param>
    /// <param name="code">Command of the request.</param>
    /// <param name="request">Data of the request.</param>
    /// <param name="rule">Makes the same change to the player here.</param>
    /// <param name="show">Shows the result. This window may be closed by then.</param>
    /// <param name="rewards">What the player gets for the price, if a table says so.</param>
    protected static void Spend(
        IReadOnlyCollection<GoodsEntry> price, EOpCode code, RequestMessage request, Func<PlayerData, string> rule, Action? show = null,
        IEnumerable<GoodsEntry>? rewards = null)
    {
        if (CanPay(price)) ChangePlayer(code, request, rule, show, rewards);
    }

    /// <summary>Hides this window and opens another one instead. This one comes back when the other closes.</summary>
    protected internal void OpenInPlace<T>(Action<T>? bind = null) where T : WindowComponent, new()
    {
        Window<T>.OpenAsync(window =>
        {
            // This window was closed while the other one was loading: the player is elsewhere, and the other one is not wanted any more.
            if (IsDestroyed)
            {
                Window<T>.Close();
                return;
            }
            bind?.Invoke(window);
            Leave();
        });
        Window<T>.OnClose = Return;
    }

    /// <summary>Switches off what this window covers. Called when it opens, and again when it comes back from behind another window.</summary>
    public virtual void OnRefreshScreen() => WindowManager.CoverScreen(this, isCovered: true);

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
