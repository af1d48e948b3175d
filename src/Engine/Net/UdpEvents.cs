using System.Net;
using System.Net.Sockets;
using LiteNetLib;

namespace Engine;

/// <summary>Hands what a socket reports to the connection that it is about, once the socket is done with it.</summary>
internal sealed class UdpEvents : ILiteNetEventListener
{
    private readonly Queue<Action> untold = new();

    internal Action<LiteConnectionRequest>? Asked;

    public void OnConnectionRequest(LiteConnectionRequest request)
    {
        if (Asked is null) request.RejectForce();
        else untold.Enqueue(() => Asked(request));
    }

    public void OnPeerConnected(LiteNetPeer peer) => untold.Enqueue(() => Of(peer)?.TellOpened());

    public void OnNetworkReceive(LiteNetPeer peer, NetPacketReader reader, DeliveryMethod method)
    {
        var bytes = reader.GetRemainingBytes();
        untold.Enqueue(() => Of(peer)?.TellReceived(bytes));
    }

    public void OnPeerDisconnected(LiteNetPeer peer, DisconnectInfo info)
    {
        var parting = info.AdditionalData?.GetRemainingBytes() ?? [];
        untold.Enqueue(() => Of(peer)?.TellClosed(Cause(info.Reason), parting));
    }

    public void OnNetworkError(IPEndPoint end, SocketError error) => Log.Debug($"Network: {error}");

    public void OnNetworkReceiveUnconnected(IPEndPoint end, NetPacketReader reader, UnconnectedMessageType type) { }

    public void OnNetworkLatencyUpdate(LiteNetPeer peer, int latency) { }

    public void OnPeerAddressChanged(LiteNetPeer peer, IPEndPoint previous) { }

    public void OnMessageDelivered(LiteNetPeer peer, object? data) { }

    internal void TellAll()
    {
        while (untold.TryDequeue(out var tell)) tell();
    }

    private static UdpConnection? Of(LiteNetPeer peer) => peer.Tag as UdpConnection;

    private static string Cause(DisconnectReason reason) => reason switch
    {
        DisconnectReason.Timeout => "timeout",
        DisconnectReason.ConnectionFailed or DisconnectReason.HostUnreachable => "no answer",
        DisconnectReason.ConnectionRejected => "refused",
        DisconnectReason.RemoteConnectionClose => "closed",
        _ => reason.ToString(),
    };
}
