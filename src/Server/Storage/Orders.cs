namespace Server;

/// <summary>Purchases for money: ordered by the game, paid in the channel's dialog, delivered once.</summary>
internal sealed class Orders(PlayerFile file)
{
    private enum State
    {
        Open,
        Paid,
        Delivered,
    }

    public bool MarkPaid(string id) =>
        file.Run("UPDATE orders SET state = $1 WHERE id = $2 AND state = $3", (int)State.Paid, id, (int)State.Open) == 1;
}
