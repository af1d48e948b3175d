/*
 * Puts an event's picture and a stand in the event's colour behind other windows. The abstract
 * class does all the work in Init, and the sealed classes only choose the event and supply a class
 * name for each.
 */
namespace Client;

/// <summary>The picture of an event with a stand for a figure, which windows over it show. Whoever opens it closes it.</summary>
public abstract class EventBackdropWnd(GameEvent one) : BackdropWnd
{
    public UIImage ImageBackdrop = null!;
    public UIElement Stand = null!;

    public override void Init()
    {
        base.Init();
        Stand.Tone = one.Tone;
        // The address is the event's picture path plus "/stage", so a new event needs a picture
        // there.
        ImageBackdrop.Load($"{one.Picture}/stage");
    }
}

public sealed class ChristmasBackgroundWnd() : EventBackdropWnd(GameEvents.Christmas);

public sealed class HalloweenBackgroundWnd() : EventBackdropWnd(GameEvents.Halloween);

public sealed class SpringFestivalBackgroundWnd() : EventBackdropWnd(GameEvents.SpringFestival);

public sealed class ValentinesDayBackgroundWnd() : EventBackdropWnd(GameEvents.ValentinesDay);

public sealed class AnniversaryBackgroundWnd() : EventBackdropWnd(GameEvents.Anniversary);

public sealed class NewYearBackgroundWnd() : EventBackdropWnd(GameEvents.NewYear);

public sealed class SummerJubileeBackgroundWnd() : EventBackdropWnd(GameEvents.SummerJubilee);

public sealed class SpringDayBackgroundWnd() : EventBackdropWnd(GameEvents.SpringDay);
