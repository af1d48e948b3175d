using System.Diagnostics;
using LiteNetLib;

namespace Engine;

/// <summary>Sends at once, and receives when it is polled. It has no threads, which would have to wake each other for every message.</summary>
internal sealed class UdpSocket(LiteNetManager manager, UdpEvents events)
{
    /// <summary>Milliseconds between two updates, which confirm messages, repeat them or give them up.</summary>
    private const double Interval = 10;

    /// <summary>Longest time that one update counts, in milliseconds. Connections would otherwise time out after a pause of the program.</summary>
    private const double MaxInterval = 100;

    private long lastUpdate = Stopwatch.GetTimestamp();

    public LiteNetManager Manager => manager;

    public void Poll()
    {
        manager.PollEvents();
        events.HandleAll();
        if (Stopwatch.GetElapsedTime(lastUpdate).TotalMilliseconds >= Interval) Flush();
    }

    /// <summary>Sends everything that is waiting to be sent.</summary>
    public void Flush()
    {
        var passed = Math.Min(Stopwatch.GetElapsedTime(lastUpdate).TotalMilliseconds, MaxInterval);
        lastUpdate = Stopwatch.GetTimestamp();
        manager.ManualUpdate((float)passed);
    }
}
