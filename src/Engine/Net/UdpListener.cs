/*
 * Polling the socket runs the queued connection requests through Accept, which rejects each or
 * hands it on as a connection.
 */
using LiteNetLib;

namespace Engine;

/// <summary>Accepts clients on the network.</summary>
internal sealed class UdpListener : Listener
{
    private readonly UdpSocket socket;

    internal UdpListener(UdpSocket socket, UdpEvents events)
    {
        this.socket = socket;
        // Also switches the events to server mode, with its message and time limits.
        events.ConnectionRequested = Accept;
    }

    public override int Port => socket.Manager.LocalPort;

    public override void Poll() => socket.Poll();

    public override void Dispose() => socket.Manager.Stop();

    private void Accept(LiteConnectionRequest request)
    {
        // An empty ticket passes; a missing one does not.
        if (NetMessage.Read(request.Data.GetRemainingBytes()) is not { } greeting || greeting.Values.GetValueOrDefault(NetMessage.Ticket) is not byte[] ticket)
        {
            request.RejectForce();
            return;
        }
        var connection = new UdpConnection(greeting.Text, ticket, socket, isClient: false);
        // Sets the peer's tag, by which later events find this connection.
        connection.Attach(request.Accept());
        Host.RunSafely(() => Accepted?.Invoke(connection), "Accepted connection");
    }
}
