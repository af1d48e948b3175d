using System.Security.Cryptography;

namespace Server;

/// <summary>Lists, creates and chooses the profiles of this machine, and issues the tokens with which they log in. Also marks orders as paid.</summary>
internal sealed class ProfileService(GameServer server)
{
    /// <summary>Maximum number of new profiles. If there are more, the oldest is dropped: most of these never log in.</summary>
    private const int MaxNewProfiles = 100;

    /// <summary>New profiles by id, until their first login creates the player.</summary>
    private readonly OrderedDictionary<string, (string Name, bool IsAdvanced)> newProfiles = [];

    public void Accept(Connection connection) => connection.Received = message => connection.Send(Handle(message));

    /// <summary>Creates the player at a new profile's first login; null if it is unknown. If the name is no longer free, the player gets another.</summary>
    public Account? CreatePlayer(string profile)
    {
        if (!newProfiles.TryGetValue(profile, out var newProfile)) return null;
        Account? account = null;
        server.File.RunInTransaction(() =>
        {
            var isFree = server.Accounts.IsNameFree(newProfile.Name);
            var id = server.Accounts.Add(profile);
            account = PlayerFactory.Make(id, isFree ? newProfile.Name : $"Player{id}", newProfile.IsAdvanced, server.Random);
            server.Accounts.Save(account);
            return true;
        });
        newProfiles.Remove(profile);
        server.File.MakeBackup();
        return account;
    }

    /// <summary>Answers a request. <see cref="ProfileCode"/> describes the numbered values of each request and answer.</summary>
    private NetMessage Handle(NetMessage message)
    {
        var answer = new NetMessage(message.Code);
        try
        {
            var refusal = (ProfileCode)message.Code switch
            {
                ProfileCode.List => List(answer),
                ProfileCode.Choose when message.GetText(ProfileKey.Id) is not "" and var profile => Choose(profile, answer),
                ProfileCode.Choose => Create(
                    message.GetText(ProfileKey.Name).Trim(), message.Values.GetValueOrDefault(ProfileKey.IsAdvanced) is (byte)1, answer),
                ProfileCode.LogOut => LogOut(message.GetText(ProfileKey.Id), message.GetText(ProfileKey.Token)),
                ProfileCode.OrderPaid => server.Orders.MarkPaid(message.GetText(ProfileKey.Order)) ? Refusal.None : Refusal.BadRequest,
                _ => Refusal.BadRequest,
            };
            return refusal == Refusal.None ? answer : new NetMessage(message.Code) { Text = refusal };
        }
        catch (Exception exception)
        {
            Log.Fault(exception, "Profiles");
            return new NetMessage(message.Code) { Text = StorageFault.RefusalOf(exception) };
        }
    }

    private string List(NetMessage answer)
    {
        answer.Values[ProfileKey.List] = string.Join('\n', server.Accounts.GetAll().Select(player => $"{player.Profile}\t{player.Account.ProfileName}"));
        return Refusal.None;
    }

    private string Create(string name, bool isAdvanced, NetMessage answer)
    {
        if (!NameRules.IsValid(name)) return Refusal.NameBad;
        if (!server.Accounts.IsNameFree(name)) return Refusal.NameUsed;
        if (newProfiles.Count >= MaxNewProfiles)
        {
            server.Keys.EndToken(newProfiles.GetAt(0).Key);
            newProfiles.RemoveAt(0);
        }
        var profile = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(8));
        newProfiles[profile] = (name, isAdvanced);
        return Choose(profile, answer);
    }

    private string Choose(string profile, NetMessage answer)
    {
        if (!newProfiles.ContainsKey(profile) && server.File.FindPlayer(profile) == 0) return Refusal.BadRequest;
        answer.Values[ProfileKey.Id] = profile;
        answer.Values[ProfileKey.Token] = server.Keys.IssueToken(profile);
        return Refusal.None;
    }

    /// <summary>Only the current token ends a login: a client that was replaced by a newer login must not log that one out.</summary>
    private string LogOut(string profile, string token)
    {
        if (!server.Keys.IsToken(profile, token)) return Refusal.None;
        server.Keys.EndToken(profile);
        server.Keys.EndTicket(server.File.FindPlayer(profile));
        return Refusal.None;
    }
}
