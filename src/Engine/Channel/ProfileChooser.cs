namespace Engine;

/// <summary>One of the players who share this server.</summary>
public sealed record ChannelProfile(string Id, string Name);

/// <summary>Asks who is playing.</summary>
public sealed class ProfileChooser : ChannelDialog
{
    public const string Cancelled = "channel.cancelled";

    private const string LastPlayer = "channel.last";

    /// <summary>Whoever played last on this device stands first.</summary>
    public IReadOnlyList<ChannelProfile> Profiles { get; private set; } = [];

    /// <summary>The server has been asked and has not answered yet; nothing can be chosen meanwhile.</summary>
    public bool IsWaiting { get; private set; } = true;

    /// <summary>Why the last choice was refused; empty otherwise.</summary>
    public string Error { get; private set; } = "";

    public void Choose(ChannelProfile profile) => LogIn(profile.Name, new() { [1] = profile.Id });

    /// <summary>Plays on as somebody new. An advanced profile starts with a grown account.</summary>
    public void Create(string name, bool isAdvanced) =>
        LogIn(name, new() { [1] = "", [2] = name, [3] = (byte)(isAdvanced ? 1 : 0) });

    public override void Dismiss()
    {
        if (IsOpen) Fail(Cancelled);
    }

    protected internal override void Open()
    {
        ChannelSdk.Use(null);
        ProfileCall.Ask(ProfileCode.List, [], (error, answer) =>
        {
            if (!IsOpen) return;
            IsWaiting = false;
            Profiles = [.. answer.GetText(1).Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(ReadProfile)
                .OrderByDescending(profile => profile.Id == LocalStore.Get(LastPlayer, ""))];
            if (error.Length > 0) Fail(error);
        });
    }

    private static ChannelProfile ReadProfile(string line)
    {
        var tab = line.IndexOf('\t');
        return tab < 0 ? new ChannelProfile(line, line) : new ChannelProfile(line[..tab], line[(tab + 1)..]);
    }

    private void LogIn(string name, Dictionary<byte, object> choice)
    {
        if (!IsOpen || IsWaiting) return;
        IsWaiting = true;
        ProfileCall.Ask(ProfileCode.Choose, choice, (error, answer) =>
        {
            if (!IsOpen) return;
            IsWaiting = false;
            Error = error;
            if (error.Length > 0) return;
            Close();
            var login = new ChannelLogin(answer.GetText(1), name, answer.GetText(2));
            ChannelSdk.Use(login);
            LocalStore.Set(LastPlayer, login.UserId);
            LocalStore.Save();
            ChannelSdk.Tell(listener => listener.OnLoginSuccess(login));
        });
    }

    private void Fail(string error)
    {
        Close();
        ChannelSdk.Tell(listener => listener.OnLoginFailed(error));
    }
}
