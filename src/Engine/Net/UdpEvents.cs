using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using LiteNetLib;

namespace Engine;

/// <summary>Queues the events that a socket reports. <see cref="HandleAll"/> later passes them on to the connections they belong to.</summary>
internal sealed class UdpEvents : ILiteNetEventListener
{
    /// <summary>Messages of one client that may wait to be handled. No honest client reaches this; one that does is disconnected.</summary>
    private const int MaxPending = 1000;

    /// <summary>Milliseconds after which a server interrupts <see cref="HandleAll"/> to receive new messages.</summary>
    private const int MaxRoundTime = 10;

    /// <summary>Key for the requests of clients that are not connected yet.</summary>
    private static readonly object Strangers = new();

    /// <summary>Queued events of each peer. Compared by reference, as two peers that use the same port one after the other would count as equal.</summary>
    private readonly Dictionary<object, Queue<Action>> pending = new(ReferenceEqualityComparer.Instance);

    private readonly Queue<object> turns = new();

    /// <summary>Called when a client wants to connect. Set on a server only.</summary>
    internal Action<LiteConnectionRequest>? ConnectionRequested;

    public void OnConnectionRequest(LiteConnectionRequest request)
    {
        if (ConnectionRequested is null) request.RejectForce();
        else Add(Strangers, () => ConnectionRequested(request));
    }

    public void OnPeerConnected(LiteNetPeer peer) => Add(peer, () => ConnectionOf(peer)?.RaiseOpened());

    public void OnNetworkReceive(LiteNetPeer peer, NetPacketReader reader, DeliveryMethod method)
    {
        var bytes = reader.GetRemainingBytes();
        Add(peer, () => ConnectionOf(peer)?.RaiseReceived(bytes));
        if (ConnectionRequested is null || pending[peer] is not { Count: >= MaxPending } own) return;
        // Its waiting messages are dropped: a client that floods, is disconnected and comes back would otherwise keep the server busy with all of them.
        own.Clear();
        own.Enqueue(() => ConnectionOf(peer)?.RaiseClosed("too many messages", []));
    }

    public void OnPeerDisconnected(LiteNetPeer peer, DisconnectInfo info)
    {
        var parting = info.AdditionalData?.GetRemainingBytes() ?? [];
        Add(peer, () => ConnectionOf(peer)?.RaiseClosed(Cause(info.Reason), parting));
    }

    public void OnNetworkError(IPEndPoint end, SocketError error) => Log.Debug($"Network: {error}");

    public void OnNetworkReceiveUnconnected(IPEndPoint end, NetPacketReader reader, UnconnectedMessageType type) { }

    public void OnNetworkLatencyUpdate(LiteNetPeer peer, int latency) { }

    public void OnPeerAddressChanged(LiteNetPeer peer, IPEndPoint previous) { }

    public void OnMessageDelivered(LiteNetPeer peer, object? data) { }

    /// <summary>Handles one message of each client in turn, so that a busy one delays only itself.</summary>
    internal void HandleAll()
    {
        var start = Stopwatch.GetTimestamp();
        while (turns.TryDequeue(out var end))
        {
            var own = pending[end];
            var callback = own.Dequeue();
            if (own.Count > 0) turns.Enqueue(end);
            else pending.Remove(end);
            callback();
            if (ConnectionRequested is not null && Stopwatch.GetElapsedTime(start).TotalMilliseconds > MaxRoundTime) return;
        }
    }

    private void Add(object end, Action callback)
    {
        if (!pending.TryGetValue(end, out var own))
        {
            pending[end] = own = new Queue<Action>();
            turns.Enqueue(end);
        }
        own.Enqueue(callback);
    }

    private static UdpConnection? ConnectionOf(LiteNetPeer peer) => peer.Tag as UdpConnection;

    private static string Cause(DisconnectReason reason) => reason switch
    {
        DisconnectReason.Timeout => "timeout",
        DisconnectReason.ConnectionFailed or DisconnectReason.HostUnreachable => "no answer",
        DisconnectReason.ConnectionRejected => "refused",
        DisconnectReason.RemoteConnectionClose => "closed",
        _ => reason.ToString(),
    };
}
