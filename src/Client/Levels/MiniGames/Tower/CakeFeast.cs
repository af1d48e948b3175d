namespace Client;

/// <summary>How the feast takes part in the tower: guests, sparks, sounds and points.</summary>
public sealed class CakeFeast(Transform guests)
{
    /// <summary>So many perfect layers in a row are cheered.</summary>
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

    /// <summary>Each one in a row sounds higher and shines further, up to the cheers.</summary>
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

    public static void Bump(Vector3 place)
    {
        Play("snd/cake-bump");
        Burst("fx/cake/land", place, 0.6f);
    }

    /// <summary>The band stops, and a music box runs down.</summary>
    public static void End()
    {
        AudioPoolManager.Instance.StopMusic();
        Play("snd/cake-over");
    }

    /// <summary>Tells what was won or lost beside the tower.</summary>
    public static void Tell(int points, bool isMany, Vector3 lastLayer)
    {
        var place = lastLayer + new Vector3(CakeLayer.Width * 0.85f, 0.2f, 0);
        if (Host.Headless || DamagePopupPoolManager.Instance.Spawn(place, $"{points:+0;-0}") is not { } popup) return;
        popup.TextDamage.Style = isMany ? "crit" : "hit";
        popup.SetScore();
    }

    private static void Touch(Vector3 seam)
    {
        Play("snd/cake-land");
        Burst("fx/cake/land", seam);
    }

    private static void Play(string sound) => AudioPoolManager.Instance.PlaySound(sound);

    private static void Burst(string effect, Vector3 place, float size = 1)
    {
        var item = FxPoolManager.Instance.Spawn(effect, place, Quaternion.Identity);
        item.Transform.LocalScale = new Vector3(size);
        FxPoolManager.Instance.Despawn(item, EffectTime);
    }

    private void React(int state)
    {
        foreach (var guest in guests) guest.SetTrigger(state);
    }
}
