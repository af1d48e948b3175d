using System.Security.Cryptography;

namespace Server;

/// <summary>Orders of purchases for real money. The player pays in the dialog of the payment channel, and then the goods are delivered once.</summary>
internal sealed class Orders(PlayerFile file)
{
    /// <summary>Milliseconds after which an order that was not paid for is deleted.</summary>
    private const long MaxOpenTime = TimeSpan.MillisecondsPerDay;

    public enum State
    {
        Open,
        Paid,
        Delivered,
    }

    /// <summary>Adds an order and returns its id. Deletes orders that nobody has paid for within a day.</summary>
    public string Add(int player, string product)
    {
        var id = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
        var now = TimeHelper.ServerTime;
        file.Run("DELETE FROM orders WHERE state = $1 AND created < $2", (int)State.Open, now - MaxOpenTime);
        file.Run("INSERT INTO orders (id, player, product, state, created) VALUES ($1, $2, $3, $4, $5)", id, player, product, (int)State.Open, now);
        return id;
    }

    /// <summary>Notes that an order was paid. The payment may be reported again if the answer was lost. Returns false when there is no such order.</summary>
    public bool MarkPaid(string id) => file.Run("UPDATE orders SET state = max(state, $1) WHERE id = $2", (int)State.Paid, id) == 1;

    /// <summary>Whether the player has paid for the product but does not have it yet.</summary>
    public bool IsOnItsWay(int player, string product) =>
        file.Read("SELECT 1 FROM orders WHERE player = $1 AND product = $2 AND state = $3", player, product, (int)State.Paid) is not null;

    /// <summary>Returns the product of an order that was paid but not delivered yet, or null.</summary>
    public string? FindPaid(int player, string id) =>
        file.Read("SELECT product FROM orders WHERE id = $1 AND player = $2 AND state = $3", id, player, (int)State.Paid) as string;

    /// <summary>
    /// Returns orders that are more than an hour old and were paid for, but not collected by the game. Orders from the future count as well: a wrong clock has
    /// dated them, and they would have to wait until then.
    /// </summary>
    public List<(string Id, string Product)> FindForgotten(int player) => file.ReadAll(
        "SELECT id, product FROM orders WHERE player = $1 AND state = $2 AND abs(created - $3) > $4",
        row => (row.GetString(0), row.GetString(1)), player, (int)State.Paid, TimeHelper.ServerTime, TimeSpan.MillisecondsPerHour);

    public void MarkDelivered(string id, PurchaseResult answer) =>
        file.Run("UPDATE orders SET state = $1, answer = $2 WHERE id = $3", (int)State.Delivered, SerializeHelper.Serialize(answer), id);

    /// <summary>Returns the answer that was sent when the order was delivered, in case the game did not receive it.</summary>
    public PurchaseResult? FindAnswer(int player, string id) =>
        file.Read("SELECT answer FROM orders WHERE id = $1 AND player = $2", id, player) is byte[] answer
            ? SerializeHelper.Deserialize<PurchaseResult>(answer)
            : null;
}
