/*
 * Pairs each client waiting in the queue with a new server end during Poll, then polls the server
 * ends, so a handler of Accepted can set callbacks before the first message is delivered. Until it
 * is paired, a client has no other end and its Send returns false.
 */
namespace Engine;

/// <summary>Accepts clients inside the program, without a network.</summary>
internal sealed class MemoryListener(MemoryTransport net, int port) : Listener
{
    private readonly Queue<MemoryConnection> newClients = new();
    private readonly List<MemoryConnection> connections = [];

    public override int Port => port;

    public override void Poll()
    {
        while (newClients.TryDequeue(out var client))
        {
            // A client that closed while it waited gets no server end, and Accepted is not called
            // for it.
            if (client.IsClosed) continue;
            var connection = new MemoryConnection(net, client.Service, client.Ticket) { Other = client };
            client.Other = connection;
            client.QueueIncoming(client.RaiseOpened);
            connections.Add(connection);
            Host.RunSafely(() => Accepted?.Invoke(connection), "Accepted connection");
        }
        connections.RemoveAll(connection => connection.IsClosed);
        // Loops over a copy, since a callback that polls the listener again may change the list,
        // which would make the loop throw.
        foreach (var connection in connections.ToArray()) connection.Poll();
    }

    public override void Dispose()
    {
        foreach (var connection in connections) connection.Close();
        while (newClients.TryDequeue(out var client)) client.QueueIncoming(() => client.RaiseClosed("no answer", []));
        // Frees the port for a new Listen; until then, clients that connect to it get "no answer".
        net.Listeners.Remove(port);
    }

    internal void QueueClient(MemoryConnection client) => newClients.Enqueue(client);
}
