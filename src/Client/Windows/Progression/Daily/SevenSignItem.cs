namespace Client;

/// <summary>A day of a calendar whose rewards can be claimed once.</summary>
public sealed class SevenSignItem : SignItem;
