namespace Server;

/// <summary>Keeps players in memory. After an error a player is dropped and read from the file again, without the changes that were not saved.</summary>
internal sealed class Accounts(PlayerFile file)
{
    private readonly Dictionary<int, Account> loadedAccounts = [];

    static Accounts() => SerializeHelper.Compile<Account>();

    public Account? Get(int player)
    {
        if (loadedAccounts.TryGetValue(player, out var account)) return account;
        if (file.Load(player) is not { } record) return null;
        var loaded = SerializeHelper.Deserialize<Account>(record);
        return loadedAccounts[player] = loaded;
    }

    public Account? Find(string profile) => file.FindPlayer(profile) is > 0 and var player ? Get(player) : null;

    /// <summary>Adds a profile that plays for the first time, and returns the id of its player.</summary>
    public int Add(string profile) => file.Add(profile);

    /// <summary>Saves the player as a part of the running transaction.</summary>
    public void Save(Account account)
    {
        file.Save(account.Id, SerializeHelper.Serialize(account));
        loadedAccounts[account.Id] = account;
    }

    public void Unload(int player) => loadedAccounts.Remove(player);

    /// <summary>Whether nobody has this name, neither in the game nor on the title page. The given player may have it already.</summary>
    public bool IsNameFree(string name, int player = 0) => !GetAll().Any(entry => entry.Account.Id != player
        && (NameRules.IsSame(entry.Account.ProfileName, name) || NameRules.IsSame(entry.Account.Player.UserAttributes.Name, name)));

    /// <summary>Returns all players of this machine with the ids of their profiles.</summary>
    public IEnumerable<(string Profile, Account Account)> GetAll()
    {
        foreach (var (player, profile) in file.GetPlayers())
        {
            if (Get(player) is { } account) yield return (profile, account);
        }
    }
}
