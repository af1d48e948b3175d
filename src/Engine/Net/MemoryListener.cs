namespace Engine;

/// <summary>Accepts clients inside the program, without a network.</summary>
internal sealed class MemoryListener(MemoryTransport net, int port) : Listener
{
    private readonly Queue<MemoryConnection> waiting = new();
    private readonly List<MemoryConnection> guests = [];

    public override int Port => port;

    public override void Poll()
    {
        while (waiting.TryDequeue(out var client))
        {
            if (client.IsClosed) continue;
            var guest = new MemoryConnection(net, client.Service, client.Ticket) { Other = client };
            client.Other = guest;
            client.QueueIncoming(client.RaiseOpened);
            guests.Add(guest);
            Host.RunSafely(() => Accepted?.Invoke(guest), "Accepted connection");
        }
        guests.RemoveAll(guest => guest.IsClosed);
        foreach (var guest in guests.ToArray()) guest.Poll();
    }

    public override void Dispose()
    {
        foreach (var guest in guests) guest.Close();
        net.Listeners.Remove(port);
    }

    internal void QueueClient(MemoryConnection client) => waiting.Enqueue(client);
}
