namespace Engine;

/// <summary>A dialog of the channel, above all windows. The window that displays it passes on the player's answer by calling its methods.</summary>
public abstract class ChannelDialog
{
    /// <summary>Whether the dialog is still shown. Answers count only then, so that each dialog is answered once.</summary>
    protected bool IsOpen => ChannelSdk.Dialog == this;

    /// <summary>Closes the dialog because the player declines.</summary>
    public abstract void Dismiss();

    protected internal virtual void Open() { }

    protected internal virtual void Update() { }

    protected void Close() => ChannelSdk.Close(this);
}

/// <summary>The game's page in the channel's store.</summary>
public sealed class StorePage(string page) : ChannelDialog
{
    public string Page { get; } = page;

    public override void Dismiss() => Close();
}
