namespace Server;

/// <summary>The players who are in memory. What is not saved is forgotten when something goes wrong, and read again from the file.</summary>
internal sealed class Accounts(PlayerFile file)
{
    private readonly Dictionary<int, Account> known = [];

    static Accounts() => SerializeHelper.Compile<Account>();

    public Account? Get(int player)
    {
        if (known.TryGetValue(player, out var account)) return account;
        if (file.Load(player) is not { } record) return null;
        var loaded = SerializeHelper.Deserialize<Account>(record);
        return known[player] = loaded;
    }

    public Account? Find(string profile) => file.FindPlayer(profile) is > 0 and var player ? Get(player) : null;

    /// <summary>Makes room for a profile that plays for the first time.</summary>
    public int Add(string profile) => file.Add(profile);

    /// <summary>Takes part in the transaction that runs.</summary>
    public void Save(Account account)
    {
        file.Save(account.Id, SerializeHelper.Serialize(account));
        known[account.Id] = account;
    }

    public void Forget(int player) => known.Remove(player);

    /// <summary>No two players have the same name, be it in the game or on the title page, which lists nothing else of them.</summary>
    public bool IsFree(string name, int player) => !GetAll().Any(one => one.Account.Id != player
        && (NameRules.IsSame(one.Account.ProfileName, name) || NameRules.IsSame(one.Account.Player.UserAttributes.Name, name)));

    /// <summary>Everybody who ever played here, with the profile's id.</summary>
    public IEnumerable<(string Profile, Account Account)> GetAll()
    {
        foreach (var (player, profile) in file.GetPlayers())
        {
            if (Get(player) is { } account) yield return (profile, account);
        }
    }
}
