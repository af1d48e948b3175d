namespace Client;

/// <summary>Shows how many minutes of the year are left. The fewer there are, the larger the light around the clock.</summary>
internal sealed class TownClock
{
    private const float DegreesPerMinute = 6, Pace = 12, LastMinutes = 6, Beat = 7;

    private readonly Transform minuteHand = Scenes.Named("MinuteHand")!.Transform, hourHand = Scenes.Named("HourHand")!.Transform;
    private readonly DiscMark halo = Scenes.Named("ClockLight")!.Get<DiscMark>()!;
    private readonly float haloRadius;
    private float minutes, shownMinutes;

    public TownClock(int minutes)
    {
        this.minutes = minutes;
        shownMinutes = minutes;
        haloRadius = halo.Radius;
        OnUpdate(0);
    }

    public void Show(int minutesLeft)
    {
        minutes = minutesLeft;
        AudioPoolManager.Instance.PlaySound("snd/clock-tick");
    }

    public void OnUpdate(float delta)
    {
        shownMinutes += (minutes - shownMinutes) * MathF.Min(1, delta * Pace);
        minuteHand.LocalEulerAngles = new Vector3(0, 0, -shownMinutes * DegreesPerMinute);
        hourHand.LocalEulerAngles = new Vector3(0, 0, -shownMinutes * DegreesPerMinute / 12);
        var nearness = Num.Clamp01(1 - shownMinutes / LastMinutes);
        halo.Radius = haloRadius * (1 + nearness * (0.5f + 0.12f * MathF.Sin(Clock.Game * Beat)));
    }
}
