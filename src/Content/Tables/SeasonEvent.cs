/*
 * Ties each event's activity type to its text key and the item id of its token, as fixed instances
 * that other code can name singly or walk through in All.
 */
using Data;

namespace Content;

/// <summary>The events of the year that sell packs, with what their shops and draws take as money.</summary>
internal sealed record SeasonEvent(ActivityType Id, string Name, int Token)
{
    public static readonly SeasonEvent
        ValentinesDay = new(ActivityType.ValentinesDay, "event.valentine", ItemIds.LoveLetter),
        SummerJubilee = new(ActivityType.SummerJubilee, "event.summer", ItemIds.SummerToken),
        Halloween = new(ActivityType.Halloween, "event.halloween", ItemIds.HalloweenToken),
        Christmas = new(ActivityType.Christmas, "event.christmas", ItemIds.ChristmasToken),
        Anniversary = new(ActivityType.Anniversary, "event.anniversary", ItemIds.AnniversaryToken),
        SpringFestival = new(ActivityType.SpringFestival, "event.spring-festival", ItemIds.SpringFestivalToken);

    /// <summary>
    /// Must stay below the fields it lists: static fields are set in textual order, so above them
    /// it would hold only nulls.
    /// </summary>
    public static readonly SeasonEvent[] All = [ValentinesDay, SummerJubilee, Halloween, Christmas, Anniversary, SpringFestival];
}
