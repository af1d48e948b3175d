using LiteNetLib;

namespace Engine;

/// <summary>One end of a connection over the network.</summary>
/// <param name="service">Name of the service that the client wants to use.</param>
/// <param name="ticket">Proves who the client is.</param>
/// <param name="socket">The socket. Each client has its own; all connections of a server share that of the listener.</param>
/// <param name="isClient">Whether this is the client's end, which owns its socket.</param>
internal sealed class UdpConnection(string service, byte[] ticket, UdpSocket socket, bool isClient) : Connection(service, ticket)
{
    /// <summary>The other end; null if it was clear from the start that no connection is possible.</summary>
    private LiteNetPeer? peer;

    public override int Ping => peer?.RoundTripTime ?? 0;

    public override void Poll()
    {
        if (peer is null) RaiseClosed("no answer", []);
        else if (!IsClosed) socket.Poll();
    }

    internal void Attach(LiteNetPeer? other)
    {
        peer = other;
        if (peer is not null) peer.Tag = this;
    }

    protected override bool SendBytes(byte[] bytes)
    {
        if (peer?.ConnectionState != ConnectionState.Connected) return false;
        peer.Send(bytes, DeliveryMethod.ReliableOrdered);
        socket.Flush();
        return true;
    }

    protected override void CloseWith(byte[] parting)
    {
        if (peer is not null) socket.Manager.DisconnectPeer(peer, parting);
        if (isClient) socket.Manager.Stop();
    }
}
