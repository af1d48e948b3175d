namespace Client;

/// <summary>Shows how many minutes of the year are left. The fewer there are, the larger the light around the clock.</summary>
internal sealed class TownClock
{
    private const float DegreesPerMinute = 6;

    /// <summary>How quickly the hands move to a new time.</summary>
    private const float HandSpeed = 12;

    /// <summary>Minutes before midnight at which the light begins to grow, and speed of its pulse in radians a second.</summary>
    private const float LastMinutes = 6, PulseSpeed = 7;

    private readonly Transform minuteHand = Scenes.Named("MinuteHand")!.Transform, hourHand = Scenes.Named("HourHand")!.Transform;
    private readonly DiscMark halo = Scenes.Named("ClockLight")!.Get<DiscMark>()!;
    private readonly float haloRadius;
    private float minutes, shownMinutes;

    public TownClock(int minutes)
    {
        this.minutes = minutes;
        shownMinutes = minutes;
        haloRadius = halo.Radius;
        OnUpdate(delta: 0);
    }

    public void Show(int minutesLeft)
    {
        minutes = minutesLeft;
        AudioPoolManager.Instance.PlaySound("snd/clock-tick");
    }

    public void OnUpdate(float delta)
    {
        shownMinutes += (minutes - shownMinutes) * MathF.Min(1, delta * HandSpeed);
        minuteHand.LocalEulerAngles = new Vector3(0, 0, -shownMinutes * DegreesPerMinute);
        hourHand.LocalEulerAngles = new Vector3(0, 0, -shownMinutes * DegreesPerMinute / 12);
        var glow = Num.Clamp01(1 - shownMinutes / LastMinutes);
        halo.Radius = haloRadius * (1 + glow * (0.5f + 0.12f * MathF.Sin(Clock.Game * PulseSpeed)));
    }
}
