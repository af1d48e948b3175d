using LiteNetLib;

namespace Engine;

/// <summary>One end of a connection over the network.</summary>
/// <param name="service">What the client wants to talk to.</param>
/// <param name="ticket">Proves who the client is.</param>
/// <param name="socket">The client's own; a server's is shared and belongs to its listener.</param>
internal sealed class UdpConnection(string service, byte[] ticket, LiteNetManager? socket = null) : Connection(service, ticket)
{
    private LiteNetPeer? peer;

    public override int Ping => peer?.RoundTripTime ?? 0;

    public override void Poll()
    {
        if (peer is null) TellClosed("no answer", []);
        else if (!IsClosed) socket?.PollEvents();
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
        peer.NetManager.TriggerUpdate();
        return true;
    }

    protected override void CloseWith(byte[] parting)
    {
        peer?.NetManager.DisconnectPeer(peer, parting);
        // Its threads take a while to end, and no frame should wait for them.
        if (socket is not null) Task.Run(socket.Stop);
    }
}
