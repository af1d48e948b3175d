namespace Client;

/// <summary>Accompanies the game: the guests' reactions, effects, sounds, and points that float beside the tower.</summary>
public sealed class TowerFeedback(Transform guests)
{
    /// <summary>Number of perfect layers in a row for which there is loud applause.</summary>
    private const int Streak = 7;

    private const float EffectTime = 2;

    private static readonly int Cheer = NameHash.Of("Cheer"), Mourn = NameHash.Of("Mourn");

    private readonly List<Animator> guests = guests.Object.GetAll<Animator>();
    private int perfects;

    public static void Drop() => Play("snd/cake-drop");

    public void Land(Vector3 seam)
    {
        perfects = 0;
        Touch(seam);
    }

    /// <summary>Called for a perfect layer. Each one in a row plays a higher note and a larger effect, until applause ends the row.</summary>
    public void LandPerfectly(Vector3 seam)
    {
        perfects++;
        Touch(seam);
        Play($"snd/note-{perfects}");
        Burst("fx/cake/perfect", seam, 0.9f + perfects * 0.1f);
        React(Cheer);
        if (perfects < Streak) return;
        perfects = 0;
        Play("snd/cheer");
        Burst("fx/cake/cheer", seam + new Vector3(0, CakeLayer.Height, 0));
    }

    public void Miss()
    {
        perfects = 0;
        Play("snd/cake-miss");
        React(Mourn);
    }

    public static void Bump(Vector3 position)
    {
        Play("snd/cake-bump");
        Burst("fx/cake/land", position, 0.6f);
    }

    /// <summary>Stops the music and plays the final sound, a music box that runs down.</summary>
    public static void End()
    {
        AudioPoolManager.Instance.StopMusic();
        Play("snd/cake-over");
    }

    /// <summary>Shows beside the tower how many points were won or lost.</summary>
    public static void ShowPoints(int points, bool isMany, Vector3 lastLayer)
    {
        var position = lastLayer + new Vector3(CakeLayer.Width * 0.85f, 0.2f, 0);
        if (Host.Headless || DamagePopupPoolManager.Instance.Spawn(position, $"{points:+0;-0}") is not { } popup) return;
        popup.TextDamage.Style = isMany ? "crit" : "hit";
        // Larger than in battles, and for longer.
        popup.SetScore();
    }

    private static void Touch(Vector3 seam)
    {
        Play("snd/cake-land");
        Burst("fx/cake/land", seam);
    }

    private static void Play(string sound) => AudioPoolManager.Instance.PlaySound(sound);

    private static void Burst(string effect, Vector3 position, float size = 1)
    {
        var item = FxPoolManager.Instance.Spawn(effect, position, Quaternion.Identity);
        item.Transform.LocalScale = new Vector3(size);
        FxPoolManager.Instance.Despawn(item, EffectTime);
    }

    private void React(int state)
    {
        foreach (var guest in guests) guest.SetTrigger(state);
    }
}
