using System.Diagnostics;
using LiteNetLib;

namespace Engine;

/// <summary>Sends at once and hears whenever it is polled. It has no threads, which would have to wake each other for every message.</summary>
internal sealed class UdpSocket(LiteNetManager manager, UdpEvents events)
{
    /// <summary>Milliseconds between two looks at what has to be confirmed, repeated or given up.</summary>
    private const double Interval = 10;

    /// <summary>A program that stood still, or a machine that slept, has not waited for anybody.</summary>
    private const double LongestInterval = 100;

    private long looked = Stopwatch.GetTimestamp();

    public LiteNetManager Manager => manager;

    public void Poll()
    {
        manager.PollEvents();
        events.TellAll();
        if (Stopwatch.GetElapsedTime(looked).TotalMilliseconds >= Interval) Flush();
    }

    /// <summary>Sends what waits.</summary>
    public void Flush()
    {
        var passed = Math.Min(Stopwatch.GetElapsedTime(looked).TotalMilliseconds, LongestInterval);
        looked = Stopwatch.GetTimestamp();
        manager.ManualUpdate((float)passed);
    }
}
