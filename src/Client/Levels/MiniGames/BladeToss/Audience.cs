namespace Client;

/// <summary>The spectators at the counter. They hop for joy, or are shocked when the player fails.</summary>
public sealed class Audience
{
    private const float HopTime = 0.34f, Height = 0.45f, Delay = 0.09f, Stretch = 0.2f;

    private static readonly int Calm = NameHash.Of("Locomotion"), Shocked = NameHash.Of("Dizzy");

    private readonly List<(Transform Place, Vector3 Floor, Vector3 Size)> guests =
        Scenes.Tagged("Audience").ConvertAll(guest => (guest.Transform, guest.Transform.LocalPosition, guest.Transform.LocalScale));

    private float age = float.MaxValue;
    private int hops;

    public void Cheer(int times)
    {
        age = 0;
        hops = times;
    }

    public void SetSad(bool isSad)
    {
        foreach (var (guest, _, _) in guests) guest.Get<Animator>()?.CrossFade(isSad ? Shocked : Calm, 0.15f);
    }

    public void Update(float delta)
    {
        age += delta;
        for (var i = 0; i < guests.Count; i++)
        {
            var (guest, floor, size) = guests[i];
            var hop = age / HopTime - i * Delay / HopTime;
            var share = hop > 0 && hop < hops ? hop % 1 : 0;
            guest.LocalPosition = floor + new Vector3(0, Height * 4 * share * (1 - share), 0);
            // Flat when the feet touch the ground, stretched in the air.
            var stretch = share > 0 ? -Stretch * MathF.Cos(share * MathF.Tau) : 0;
            guest.LocalScale = size * new Vector3(1 - stretch / 2, 1 + stretch, 1 - stretch / 2);
        }
    }
}
