using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>The proofs of who somebody is. They are kept in memory alone, and written nowhere.</summary>
internal sealed class Keys
{
    private const int Length = 32;

    private readonly Dictionary<string, string> tokens = [];
    private readonly Dictionary<int, byte[]> tickets = [];

    /// <summary>To log in with, valid until the profile is chosen again or logs out.</summary>
    public string IssueToken(string profile) => tokens[profile] = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(Length));

    public bool IsToken(string profile, string token) =>
        tokens.TryGetValue(profile, out var issued)
        && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(issued), Encoding.UTF8.GetBytes(token));

    /// <summary>Stands for the login on later connections. The one before it ends.</summary>
    public byte[] IssueTicket(int player) => tickets[player] = RandomNumberGenerator.GetBytes(Length);

    /// <summary>Whose ticket it is; 0 when it is nobody's.</summary>
    public int FindPlayer(byte[] ticket) => tickets.FirstOrDefault(one => CryptographicOperations.FixedTimeEquals(one.Value, ticket)).Key;

    public void EndToken(string profile) => tokens.Remove(profile);

    public void EndTicket(int player) => tickets.Remove(player);
}
