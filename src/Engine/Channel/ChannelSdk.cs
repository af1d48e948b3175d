namespace Engine;

/// <summary>
/// Accounts, purchases and advertisements of the channel, which is the platform that the game is sold on. This one is a local stand-in: accounts
/// are profiles on the game's server, purchases cost nothing, and a picture takes the place of a video.
/// </summary>
public static class ChannelSdk
{
    private static readonly Queue<Action<IChannelListener>> pending = new();

    private static ChannelLogin? login;

    /// <summary>Receives all answers, each in a later frame than the request.</summary>
    public static IChannelListener? Listener { get; set; }

    /// <summary>The dialog that the channel shows above all windows right now, or null.</summary>
    public static ChannelDialog? Dialog { get; private set; }

    public static void Initialise() => QueueCallback(listener => listener.OnInitSuccess());

    public static void LogIn()
    {
        if (Dialog is ProfileChooser) return;
        if (!Show(new ProfileChooser())) QueueCallback(listener => listener.OnLoginFailed("channel.busy"));
    }

    /// <summary>Reports the character with which the player has entered the game. This channel only logs it.</summary>
    public static void ReportRole(ChannelRole role) => Log.Debug($"Role {role.RoleId} '{role.NickName}', level {role.Level}");

    public static void Pay(string storeId, string orderId)
    {
        if (!Show(new PurchaseDialog(storeId, orderId))) QueueCallback(listener => listener.OnPayFailed("channel.busy"));
    }

    public static void ShowRewardedVideo()
    {
        if (!Show(new VideoDialog())) QueueCallback(listener => listener.OnVideoError());
    }

    public static void OpenStorePage(string page) => Show(new StorePage(page));

    internal static void Deliver()
    {
        ProfileCall.PollAll();
        Dialog?.Update();
        for (var due = pending.Count; due > 0; due--) RunCallback(pending.Dequeue());
    }

    internal static void Reset()
    {
        ProfileCall.CancelAll();
        pending.Clear();
        Listener = null;
        Dialog = null;
        login = null;
    }

    internal static void QueueCallback(Action<IChannelListener> callback) => pending.Enqueue(callback);

    internal static void Close(ChannelDialog dialog)
    {
        if (Dialog == dialog) Dialog = null;
    }

    /// <summary>Logs out the present profile and remembers the next one, or null for no profile.</summary>
    internal static void Use(ChannelLogin? next)
    {
        if (login is not null) ProfileCall.Send(ProfileCode.LogOut, new() { [ProfileKey.Id] = login.UserId, [ProfileKey.Token] = login.Token }, (_, _) => { });
        login = next;
    }

    private static void RunCallback(Action<IChannelListener> answer)
    {
        if (Listener is { } listener) Host.RunSafely(() => answer(listener), "Channel listener");
    }

    /// <summary>Opens a dialog. Returns false while another one is open.</summary>
    private static bool Show(ChannelDialog dialog)
    {
        if (Dialog is not null) return false;
        Dialog = dialog;
        dialog.Open();
        return true;
    }
}
