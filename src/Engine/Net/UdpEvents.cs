using System.Net;
using System.Net.Sockets;
using LiteNetLib;

namespace Engine;

/// <summary>Hands what a socket reports to the connection that it is about.</summary>
internal sealed class UdpEvents : ILiteNetEventListener
{
    internal Action<LiteConnectionRequest>? Asked;

    public void OnConnectionRequest(LiteConnectionRequest request)
    {
        if (Asked is null) request.RejectForce();
        else Asked(request);
    }

    public void OnPeerConnected(LiteNetPeer peer) => Of(peer)?.TellOpened();

    public void OnNetworkReceive(LiteNetPeer peer, NetPacketReader reader, DeliveryMethod method) =>
        Of(peer)?.TellReceived(reader.GetRemainingBytes());

    public void OnPeerDisconnected(LiteNetPeer peer, DisconnectInfo info) =>
        Of(peer)?.TellClosed(Cause(info.Reason), info.AdditionalData?.GetRemainingBytes() ?? []);

    public void OnNetworkError(IPEndPoint end, SocketError error) => Log.Debug($"Network: {error}");

    public void OnNetworkReceiveUnconnected(IPEndPoint end, NetPacketReader reader, UnconnectedMessageType type) { }

    public void OnNetworkLatencyUpdate(LiteNetPeer peer, int latency) { }

    public void OnPeerAddressChanged(LiteNetPeer peer, IPEndPoint previous) { }

    public void OnMessageDelivered(LiteNetPeer peer, object? data) { }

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
