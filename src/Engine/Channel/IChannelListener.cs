namespace Engine;

/// <summary>Hears what a channel answers, on the game's own thread and never inside the request.</summary>
public interface IChannelListener
{
    void OnInitSuccess();

    void OnInitFailed();

    void OnLoginSuccess(ChannelLogin login);

    void OnLoginFailed(string error);

    /// <summary>The player has changed the account in the channel's own windows.</summary>
    void OnSwitchAccountSuccess(ChannelLogin login);

    void OnLogoutSuccess();

    void OnPaySuccess(string storeId, string orderId);

    void OnPayFailed(string error);

    /// <summary>A video was seen to its end.</summary>
    void OnRewardArrived();

    /// <summary>The video is gone, whether it was seen or skipped.</summary>
    void OnAdClosed();

    void OnVideoError();

    void OnVideoSkipped();
}

/// <summary>An account and the proof of it. No record, since a record would print its token.</summary>
public sealed class ChannelLogin(string userId, string userName, string token)
{
    /// <summary>Stays the same for ever: the game's account belongs to it.</summary>
    public string UserId { get; } = userId;

    public string UserName { get; } = userName;

    public string Token { get; } = token;
}

/// <summary>Who the player is in the game, as the channel wants to know it.</summary>
public sealed record ChannelRole(
    string ServerId, string RoleId, string UserId, string Level, string Vip, string NickName, string ServerName);
