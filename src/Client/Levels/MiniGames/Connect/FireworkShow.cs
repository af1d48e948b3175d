namespace Client;

/// <summary>Rockets rise from the board and burst behind the roofs. Their light falls on the town and the board, and people cheer the large ones.</summary>
internal sealed class FireworkShow(GameGrid grid)
{
    /// <summary>Seconds: from launch to burst; and for which the trail, the flash of the launch and the burst are still visible.</summary>
    private const float FlightTime = 0.42f, TrailTime = 0.3f, PopTime = 0.6f, BurstTime = 2.6f;

    /// <summary>How quickly the light on the town fades, and how strongly a grand firework of size 1 shakes the board.</summary>
    private const float FadeSpeed = 2.6f, ShakeStrength = 0.06f;

    /// <summary>From this size on a firework bursts with a grander effect, which fills the sky.</summary>
    private const float GrandSize = 1;

    /// <summary>Greatest share of its colour that the light keeps when another firework bursts. Otherwise the town would flicker at midnight.</summary>
    private const float Steadiness = 0.9f;

    private static readonly int Cheer = NameHash.Of("Cheer");

    /// <summary>Folders of the effects that every kind of firework has.</summary>
    private static readonly string[] Effects = ["", "grand/", "pop/", "touch/", "trail/"];

    /// <summary>Middle of the part of the sky that no window covers, and its extent from there: to the sides, and up and down.</summary>
    private static readonly Vector2 Sky = new(0, 4.1f), SkyRadius = new(2.5f, 0.9f);

    private static readonly Vector3 OffScreen = new(0, -100, 0);

    private static readonly Vector4 Moonlight = new(0.7f, 0.75f, 1, 0.5f);

    private readonly List<Rocket> rising = [];
    private readonly List<ModelRenderer> houses = Scenes.Named("Town")!.GetAll<ModelRenderer>();
    private readonly List<Animator> spectators = Scenes.Named("Spectators")!.GetAll<Animator>();
    private readonly DiscMark reflection = Scenes.Named("Reflection")!.Get<DiscMark>()!;
    private readonly RenderValues light = new();
    private float time, brightness;
    private Vector4 colour;
    private int launched;

    private readonly record struct Rocket(FxItem Trail, string Name, Vector4 Colour, Vector3 From, Vector3 To, float Size, float Launched);

    /// <summary>Loads all effects before the game begins. They would otherwise come late when the first firework goes off.</summary>
    public void Prepare()
    {
        foreach (var kind in grid.Kinds.Children)
        {
            foreach (var effect in Effects) Show($"fx/firework/{effect}{kind.Object.Name}", OffScreen, size: 1, seconds: 0);
        }
    }

    /// <summary>Launches a firework of a line. Each bursts larger than the one before, and the longer the line the larger the last one.</summary>
    public void Launch(GameGridElement element, int number, int count)
    {
        if (number < count - 1) Launch(element, NextPosition(), 0.45f + number * 0.04f);
        else Launch(element, Sky, 0.6f + MathF.Min(count, 16) * 0.12f);
    }

    /// <summary>Launches one of the fireworks that are left at midnight. Every eighth is a grand one.</summary>
    public void Launch(GameGridElement element) => Launch(element, NextPosition(), launched % 8 == 0 ? 1.5f : 0.6f);

    public void OnUpdate(float delta)
    {
        time += delta;
        for (var i = rising.Count - 1; i >= 0; i--)
        {
            var rocket = rising[i];
            var progress = MathF.Min(1, (time - rocket.Launched) / FlightTime);
            rocket.Trail.Transform.Position = Vector3.Lerp(rocket.From, rocket.To, 1 - (1 - progress) * (1 - progress));
            if (progress < 1) continue;
            rising.RemoveAt(i);
            Burst(rocket);
        }
        brightness *= MathF.Exp(-delta * FadeSpeed);
        var share = MathF.Min(1, brightness);
        light[RenderValues.Rim] = Vector4.Lerp(Moonlight, colour with { W = 1.8f }, share);
        foreach (var house in houses) house.Apply(light);
        reflection.Colour = colour with { W = 0.24f * share };
    }

    private static void Show(string address, Vector3 position, float size, float seconds)
    {
        var effect = FxPoolManager.Instance.Spawn(address, position, Quaternion.Identity);
        effect.Transform.LocalScale = new Vector3(size);
        FxPoolManager.Instance.Despawn(effect, seconds);
    }

    /// <summary>Returns a position in the sky that is not near the previous one.</summary>
    private Vector2 NextPosition()
    {
        launched++;
        return Sky + SkyRadius * new Vector2(MathF.Sin(launched * 2.4f), MathF.Sin(launched * 1.7f));
    }

    private void Launch(GameGridElement element, Vector2 to, float size)
    {
        var name = element.Name;
        var from = element.Position;
        Show($"fx/firework/pop/{name}", from, size: 1, PopTime);
        var trail = FxPoolManager.Instance.Spawn($"fx/firework/trail/{name}", from, Quaternion.Identity);
        rising.Add(new Rocket(trail, name, element.Colour, from, new Vector3(to, 0), size, time));
        AudioPoolManager.Instance.PlaySound("snd/firework-pop");
        AudioPoolManager.Instance.PlaySound("snd/firework-rise");
    }

    private void Burst(in Rocket rocket)
    {
        FxPoolManager.Instance.Despawn(rocket.Trail, TrailTime);
        var isGrand = rocket.Size >= GrandSize;
        Show(isGrand ? $"fx/firework/grand/{rocket.Name}" : $"fx/firework/{rocket.Name}", rocket.To, rocket.Size, BurstTime);
        AudioPoolManager.Instance.PlaySound(isGrand ? "snd/firework-grand" : "snd/firework-burst");
        colour = Vector4.Lerp(rocket.Colour, colour, MathF.Min(Steadiness, brightness));
        brightness = MathF.Max(brightness, 0.5f + rocket.Size);
        if (!isGrand) return;
        grid.Shake(ShakeStrength * rocket.Size);
        foreach (var spectator in spectators) spectator.SetTrigger(Cheer);
    }
}
