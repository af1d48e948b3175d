namespace Engine;

/// <summary>Receives the channel's answers: on the main thread, and never inside the request itself.</summary>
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

    /// <summary>The player has watched a video to its end and gets the reward.</summary>
    void OnRewardArrived();

    /// <summary>The video was closed, whether it was watched to the end or skipped.</summary>
    void OnAdClosed();

    void OnVideoError();

    void OnVideoSkipped();
}

/// <summary>An account and the token that proves it. Not a record, because the ToString of a record would reveal the token.</summary>
public sealed class ChannelLogin(string userId, string userName, string token)
{
    /// <summary>Never changes: the player's progress in the game is stored under it.</summary>
    public string UserId { get; } = userId;

    public string UserName { get; } = userName;

    public string Token { get; } = token;
}

/// <summary>The player's character in the game, as it is reported to the channel.</summary>
public sealed record ChannelRole(
    string ServerId, string RoleId, string UserId, string Level, string Vip, string NickName, string ServerName);
