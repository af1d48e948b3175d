using LiteNetLib;

namespace Engine;

/// <summary>Waits for clients on the network.</summary>
internal sealed class UdpListener : Listener
{
    private readonly UdpSocket socket;

    internal UdpListener(UdpSocket socket, UdpEvents events)
    {
        this.socket = socket;
        events.Asked = Accept;
    }

    public override int Port => socket.Manager.LocalPort;

    public override void Poll() => socket.Poll();

    public override void Dispose() => socket.Manager.Stop();

    private void Accept(LiteConnectionRequest request)
    {
        if (!request.Data.TryGetString(out var service) || !request.Data.TryGetBytesWithLength(out var ticket))
        {
            request.RejectForce();
            return;
        }
        var connection = new UdpConnection(service, ticket, socket, isClient: false);
        connection.Attach(request.Accept());
        Host.Guard(() => Accepted?.Invoke(connection), "Accepted connection");
    }
}
