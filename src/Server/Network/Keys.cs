using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>The secrets with which clients prove who they are. They exist only in memory and are never stored.</summary>
internal sealed class Keys
{
    private const int Length = 32;

    private readonly Dictionary<string, string> tokens = [];
    private readonly Dictionary<int, byte[]> tickets = [];

    /// <summary>Creates the token for logging in. It is valid until the profile is chosen again or logs out.</summary>
    public string IssueToken(string profile) => tokens[profile] = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(Length));

    public bool IsToken(string profile, string token) =>
        tokens.TryGetValue(profile, out var issued)
        && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(issued), Encoding.UTF8.GetBytes(token));

    /// <summary>Creates a ticket that replaces the login on later connections. The player's previous ticket becomes invalid.</summary>
    public byte[] IssueTicket(int player) => tickets[player] = RandomNumberGenerator.GetBytes(Length);

    /// <summary>Returns the player to whom a ticket belongs, or 0.</summary>
    public int FindPlayer(byte[] ticket) => tickets.FirstOrDefault(issued => CryptographicOperations.FixedTimeEquals(issued.Value, ticket)).Key;

    public void EndToken(string profile) => tokens.Remove(profile);

    public void EndTicket(int player) => tickets.Remove(player);
}
