namespace Client;

/// <summary>Lets icons of won items fly to their counters. This is only an animation: it does not change what the player owns.</summary>
public sealed class CoinsPoolManager : Singleton<CoinsPoolManager>, IScenePool
{
    private const int MaxCoins = 10;

    /// <summary>Seconds between two icons, and in which an icon springs out of the reward.</summary>
    private const float Interval = 0.03f, ScatterTime = 0.5f;

    /// <summary>Least distance in units to which icons spring, and by how much it can be greater.</summary>
    private const float MinDistance = 0.25f, Spread = 0.5f;

    /// <summary>Speed of the flight in units a second.</summary>
    private const float Speed = 10;

    private readonly PoolBase<CoinsItem> pool = new("pool/coin", WindowManager.RootLoading);

    public void SpawnGold(Vector3 startPos, Vector3 endPos, int amount) => SpawnItem(startPos, endPos, ItemIds.Gold, amount, "coins");

    public void SpawnGem(Vector3 startPos, Vector3 endPos, int amount) => SpawnItem(startPos, endPos, ItemIds.Gem, amount, "gems");

    public void SpawnExp(Vector3 startPos, Vector3 endPos, int amount) => SpawnItem(startPos, endPos, ItemIds.Experience, amount);

    public void SpawnEnerge(Vector3 startPos, Vector3 endPos, int amount) => SpawnItem(startPos, endPos, ItemIds.Energy, amount, "energy");

    /// <summary>Lets the icon of an item fly. An item that is not in the tables has no icon.</summary>
    public void SpawnItem(Vector3 startPos, Vector3 endPos, int itemConfigId, int amount, string sound = "item") =>
        Spawn(startPos, endPos, ItemConfigTable.Instance.Get(itemConfigId)?.Icon ?? "", amount, sound);

    /// <summary>Lets points for achievements fly.</summary>
    public void SpawnScroll(Vector3 startPos, Vector3 endPos, int amount) => SpawnMission(startPos, endPos, amount);

    /// <summary>Lets points for daily and weekly tasks fly.</summary>
    public void SpawnMission(Vector3 startPos, Vector3 endPos, int amount) => Spawn(startPos, endPos, "round-star:gold", amount);

    /// <summary>Lets points for tasks of the first seven days fly.</summary>
    public void SpawnCarnival(Vector3 startPos, Vector3 endPos, int amount) => SpawnMission(startPos, endPos, amount);

    public void Clear() => pool.Clear(destroyRoot: false);

    private void Spawn(Vector3 from, Vector3 to, string picture, int amount, string sound = "item")
    {
        if (amount > 0) AudioPoolManager.Instance.PlaySound($"snd/{sound}");
        for (var i = 0; i < Math.Min(amount, MaxCoins); i++)
        {
            if (pool.Spawn() is not { } coin) return;
            coin.ImageIcon.Load(picture);
            Animate(coin, from, to, i * Interval);
        }
    }

    /// <summary>Lets the icon spring out of the reward to a random point near it, and then fly to the counter.</summary>
    private void Animate(CoinsItem coin, Vector3 from, Vector3 to, float delay)
    {
        // RingPoint returns a point on the ground. Its z becomes the height on the screen.
        var offset = RandomUtil.RingPoint(Vector3.Zero, MinDistance, Spread);
        var scattered = from + new Vector3(offset.X, offset.Z, 0);
        coin.Transform.Position = from;
        coin.Transform.LocalScale = Vector3.Zero;
        coin.ImageIcon.Colour.W = 0;
        Tweens.Sequence()
            .Wait(delay)
            .Append(Tweens.Move(coin.Transform, scattered, ScatterTime).Ease(Ease.InOutQuad))
            .Append(Tweens.Move(coin.Transform, to, Vector3.Distance(scattered, to) / Speed).Ease(Ease.InBack))
            .Insert(delay, Tweens.Scale(coin.Transform, 1, ScatterTime).Ease(Ease.InOutQuad))
            .Insert(delay, Tweens.Fade(coin.ImageIcon, 1, ScatterTime).Ease(Ease.Linear))
            .OnDone(() => Arrive(coin));
    }

    private void Arrive(CoinsItem coin)
    {
        pool.Despawn(coin, keepActive: false, setParent: false, park: true);
        AudioPoolManager.Instance.PlaySound("snd/fly-in");
    }
}
