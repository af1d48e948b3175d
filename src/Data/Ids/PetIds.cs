namespace Data;

/// <summary>Pets: their items and units have the same ids.</summary>
public static class PetIds
{
    public const int Kindle = 10000, Chick = 10010, Grumble = 10020, Frog = 10030, Hoo = 10040, Magma = 10050, Sleet = 10060, Jolt = 10070;
    public const int Whiff = 10080, Swirl = 10090, Flurry = 10100, Static = 10110, Truffle = 10120, Wisp = 10130, Nari = 10140, Glimmer = 10150;
}
