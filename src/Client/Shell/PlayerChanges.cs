namespace Client;

/// <summary>
/// Sends the requests that change the player, one after another. If an answer is lost with the connection, the request is repeated, and the server knows it by
/// its number. It remembers only one answer for each player, so each request waits for the answer to the one before it.
/// </summary>
internal sealed class PlayerChanges
{
    /// <summary>Changes that the server has not answered yet. Only the first one was sent.</summary>
    private readonly Queue<PlayerChange> waiting = [];

    public bool AreWaiting => waiting.Count > 0;

    public void Add(PlayerChange change)
    {
        waiting.Enqueue(change);
        if (waiting.Count == 1) change.Send();
    }

    /// <summary>Called when the first change has been answered and made here, too. Sends the next one.</summary>
    public void SendNext()
    {
        waiting.Dequeue();
        if (waiting.TryPeek(out var next)) next.Send();
    }

    /// <summary>
    /// Called when the player has logged in again. If an answer was lost before, asks the server for it, to show what the player has won. If the server has not
    /// made the change, it is dropped: the player was told that he has to log in again, and can decide anew.
    /// </summary>
    public void RecoverAnswer()
    {
        var lost = waiting.FirstOrDefault();
        waiting.Clear();
        if (lost is null || lost.UserId != PlayerManager.Instance.PlayerData.UserId) return;
        waiting.Enqueue(lost);
        lost.Send(onlyAnswer: true);
    }
}
