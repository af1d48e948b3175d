namespace Engine;

/// <summary>Something that the channel shows above all windows. The player answers it through its methods.</summary>
public abstract class ChannelDialog
{
    /// <summary>An answer counts once, and only while the dialog is shown.</summary>
    protected bool IsOpen => ChannelSdk.Dialog == this;

    /// <summary>The player wants none of it.</summary>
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
