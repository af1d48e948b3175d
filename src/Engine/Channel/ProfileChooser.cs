namespace Engine;

/// <summary>One of the players who share this server.</summary>
public sealed record ChannelProfile(string Id, string Name);

/// <summary>Dialog in which the player chooses a profile or creates one.</summary>
public sealed class ProfileChooser : ChannelDialog
{
    public const string Cancelled = "channel.cancelled";

    /// <summary>Key in <see cref="LocalStore"/> of the profile that was last used on this device.</summary>
    private const string LastProfileKey = "channel.last";

    /// <summary>All profiles of the server. The one that was last used on this device comes first.</summary>
    public IReadOnlyList<ChannelProfile> Profiles { get; private set; } = [];

    /// <summary>Whether the server still has to answer. The player cannot choose meanwhile.</summary>
    public bool IsWaiting { get; private set; } = true;

    /// <summary>Why the last choice was refused; empty otherwise.</summary>
    public string Error { get; private set; } = "";

    public void Choose(ChannelProfile profile) => LogIn(profile.Name, new() { [ProfileKey.Id] = profile.Id });

    /// <summary>Creates a profile and logs in with it. An advanced profile starts with an account that has already made progress.</summary>
    public void Create(string name, bool isAdvanced) =>
        LogIn(name, new() { [ProfileKey.Id] = "", [ProfileKey.Name] = name, [ProfileKey.IsAdvanced] = (byte)(isAdvanced ? 1 : 0) });

    public override void Dismiss()
    {
        if (IsOpen) Fail(Cancelled);
    }

    protected internal override void Open()
    {
        ChannelSdk.Use(null);
        ProfileCall.Send(ProfileCode.List, [], (error, answer) =>
        {
            if (!IsOpen) return;
            IsWaiting = false;
            Profiles = [.. answer.GetText(ProfileKey.List).Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(ReadProfile)
                .OrderByDescending(profile => profile.Id == LocalStore.Get(LastProfileKey, defaultValue: ""))];
            if (error.Length > 0) Fail(error);
        });
    }

    private static ChannelProfile ReadProfile(string line)
    {
        var tab = line.IndexOf('\t');
        return tab < 0 ? new ChannelProfile(line, line) : new ChannelProfile(line[..tab], line[(tab + 1)..]);
    }

    private void LogIn(string name, Dictionary<byte, object> values)
    {
        if (!IsOpen || IsWaiting) return;
        IsWaiting = true;
        ProfileCall.Send(ProfileCode.Choose, values, (error, answer) =>
        {
            if (!IsOpen) return;
            IsWaiting = false;
            Error = error;
            if (error.Length > 0) return;
            Close();
            var login = new ChannelLogin(answer.GetText(ProfileKey.Id), name, answer.GetText(ProfileKey.Token));
            ChannelSdk.Use(login);
            LocalStore.Set(LastProfileKey, login.UserId);
            LocalStore.Save();
            ChannelSdk.QueueCallback(listener => listener.OnLoginSuccess(login));
        });
    }

    private void Fail(string error)
    {
        Close();
        ChannelSdk.QueueCallback(listener => listener.OnLoginFailed(error));
    }
}
