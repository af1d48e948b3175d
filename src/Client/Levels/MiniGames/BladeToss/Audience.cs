namespace Client;

/// <summary>The spectators at the counter. They hop for joy, or are shocked when the player fails.</summary>
public sealed class Audience
{
    /// <summary>Seconds that a hop takes, its height in units, seconds between the hops of neighbours, and share by which a figure stretches.</summary>
    private const float HopTime = 0.34f, HopHeight = 0.45f, HopDelay = 0.09f, Stretch = 0.2f;

    private static readonly int Calm = NameHash.Of("Locomotion"), Shocked = NameHash.Of("Dizzy");

    private readonly List<(Transform Transform, Vector3 Position, Vector3 Scale)> guests =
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
        foreach (var (guest, _, _) in guests) guest.Get<Animator>()?.CrossFade(isSad ? Shocked : Calm, seconds: 0.15f);
    }

    public void Update(float delta)
    {
        age += delta;
        for (var i = 0; i < guests.Count; i++)
        {
            var (guest, position, scale) = guests[i];
            var hop = (age - i * HopDelay) / HopTime;
            var progress = hop > 0 && hop < hops ? hop % 1 : 0;
            // 0 on the ground and 1 at the top of the hop.
            var height = 4 * progress * (1 - progress);
            guest.LocalPosition = position + new Vector3(0, HopHeight * height, 0);
            // Flat when the feet touch the ground, stretched in the air.
            var stretch = progress > 0 ? -Stretch * MathF.Cos(progress * MathF.Tau) : 0;
            guest.LocalScale = scale * new Vector3(1 - stretch / 2, 1 + stretch, 1 - stretch / 2);
        }
    }
}
