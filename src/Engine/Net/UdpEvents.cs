using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using LiteNetLib;

namespace Engine;

/// <summary>Queues the events that a socket reports. <see cref="HandleAll"/> later passes them on to the connections they belong to.</summary>
internal sealed class UdpEvents : ILiteNetEventListener
{
    /// <summary>Maximum number of messages of one client that wait to be handled. The game never reaches it; a client that does is disconnected.</summary>
    private const int MaxPending = 1000;

    /// <summary>Milliseconds after which a server interrupts <see cref="HandleAll"/> to receive new messages.</summary>
    private const int MaxHandlingTime = 10;

    /// <summary>Key under which the requests of clients that are not connected yet are queued.</summary>
    private static readonly object NewClients = new();

    /// <summary>Queued events of each peer. Compared by reference, as two peers that use the same port one after the other would count as equal.</summary>
    private readonly Dictionary<object, Queue<Action>> pending = new(ReferenceEqualityComparer.Instance);

    /// <summary>Keys of all queues with events, in the order in which the next event of each is handled.</summary>
    private readonly Queue<object> order = new();

    /// <summary>Called when a client wants to connect. Set on a server only.</summary>
    internal Action<LiteConnectionRequest>? ConnectionRequested;

    private bool IsServer => ConnectionRequested is not null;

    public void OnConnectionRequest(LiteConnectionRequest request)
    {
        if (ConnectionRequested is null) request.RejectForce();
        else Add(NewClients, () => ConnectionRequested(request));
    }

    public void OnPeerConnected(LiteNetPeer peer) => Add(peer, () => ConnectionOf(peer)?.RaiseOpened());

    public void OnNetworkReceive(LiteNetPeer peer, NetPacketReader reader, DeliveryMethod method)
    {
        var bytes = reader.GetRemainingBytes();
        Add(peer, () => ConnectionOf(peer)?.RaiseReceived(bytes));
        if (!IsServer || pending[peer] is not { Count: >= MaxPending } queue) return;
        // The waiting messages are dropped. A client that sends too many, is disconnected and comes back would otherwise keep the server busy with all of them.
        queue.Clear();
        queue.Enqueue(() => ConnectionOf(peer)?.RaiseClosed("too many messages", []));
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

    /// <summary>Handles one message of each client in turn, so that a busy client delays only its own messages.</summary>
    internal void HandleAll()
    {
        var start = Stopwatch.GetTimestamp();
        while (order.TryDequeue(out var key))
        {
            var queue = pending[key];
            var callback = queue.Dequeue();
            if (queue.Count > 0) order.Enqueue(key);
            else pending.Remove(key);
            callback();
            if (IsServer && Stopwatch.GetElapsedTime(start).TotalMilliseconds > MaxHandlingTime) return;
        }
    }

    private void Add(object key, Action callback)
    {
        if (!pending.TryGetValue(key, out var queue))
        {
            pending[key] = queue = new Queue<Action>();
            order.Enqueue(key);
        }
        queue.Enqueue(callback);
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
