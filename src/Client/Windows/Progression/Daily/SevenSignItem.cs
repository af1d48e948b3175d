namespace Client;

/// <summary>A day of a calendar in which every day is signed once.</summary>
public sealed class SevenSignItem : SignItem;
