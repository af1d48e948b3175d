/*
 * Lists the pictures that are painted in code, each as a Backdrop that joins an address to a paint
 * method, a canvas size and a resolution. Backdrops.All is the way in: it mixes rows written by
 * hand with rows made from Elements, Buildings, Growth.Veins, GameEvents.All, Modes and Banners,
 * while Frame and BoardOf fill in the size and scale that their groups share. Reading the list
 * only creates records; painting happens when a caller invokes Paint with a canvas. Pictures that
 * show photographed figures need Figures.Prepare to have run by then.
 */
using Data;
using SkiaSharp;
using static Content.PictureStyle;

namespace Content;

/// <summary>A picture painted in code.</summary>
/// <param name="Address">Address in the content, by which windows load it.</param>
/// <param name="Paint">Paints the picture, in canvas units.</param>
/// <param name="Width">Width in canvas units.</param>
/// <param name="Height">Height in canvas units.</param>
/// <param name="Scale">Pixels per canvas unit. At its usual size, the game's window shows half a pixel for each unit.</param>
internal sealed record Backdrop(
    string Address, Action<SKCanvas> Paint, float Width = PictureStyle.Width, float Height = PictureStyle.Height, float Scale = 0.5f);

/// <summary>
/// All painted pictures. To change one, find its address here, edit its method in the folder Art, and run "dotnet run --project src/Content". The result of
/// "bg/town" is then in content/bg/town.png.
/// </summary>
internal static class Backdrops
{
    /// <summary>Width of the offers that alternate in the hub.</summary>
    private const float OfferWidth = 592;

    /// <summary>Width of the cards that lead to game modes.</summary>
    private const float ModeWidth = 1376;

    /// <summary>
    /// The order matters, because the pictures under bg/stage/element are numbered by position:
    /// fire is 1, ice 2, lightning 3, poison 4 and wind 5. A new element in the middle would shift
    /// the numbers after it and give windows the wrong picture. The pictures under bg/growth/temple
    /// use the name itself in the address, so they do not depend on the order. The same strings are
    /// passed on as tones to Stage.Show and Growth.Sanctuary.
    /// </summary>
    private static readonly string[] Elements = ["fire", "ice", "lightning", "poison", "wind"];

    /// <summary>The buildings of the town in the order of their ids: 1000, 2000 and so on.</summary>
    public static readonly string[] Buildings = ["hall", "smithy", "mill", "tannery", "camp", "gate", "market", "arena", "vault"];

    /// <summary>
    /// Builds new records at each reading, so a caller that goes through them repeatedly should
    /// keep the result. Addresses must be unique, because windows load pictures by them. Rows
    /// without a size take the defaults of Backdrop: the size in PictureStyle and half a pixel per
    /// unit. Numbered rows count from the index: the hall, at index 0, becomes bg/build/1000, and
    /// the vault, at index 8, bg/build/9000. Reordering such a source therefore swaps pictures
    /// between addresses. One method may serve two addresses, as Story.Gathering does for a loading
    /// screen and the story, so editing it changes both.
    /// </summary>
    public static IEnumerable<Backdrop> All =>
    [
        new("bg/logo", Logo.Paint, Logo.Width, Logo.Height, Scale: 1),
        new("bg/page", Scenery.Page),
        new("bg/page/mail", c => Stage.Evening(c, ("lamp", 1130, 240), ("hoo", 720, 420))),
        new("bg/page/market", c => Stage.Evening(c, ("market", 860, 190), ("pilfer", 330, 260))),
        new("bg/page/tokens", c => Stage.Evening(c, ("gale", 700, 250), ("hoard", 1100, 150))),
        new("bg/ranks", Stage.Summit),
        new("bg/title/spring", TitleScene.Spring.Paint),
        new("bg/title/summer", TitleScene.Summer.Paint),
        new("bg/title/winter", TitleScene.Winter.Paint),
        new("bg/loading/single-1", LoadingPicture.Paint),
        new("bg/loading/single-2", Story.Gathering),
        new("bg/versus", Stage.Versus),
        new("bg/story/1", Story.Awakening),
        new("bg/story/2", Story.Gathering),
        new("bg/story/3", Story.Departure),
        new("bg/chapter/10000", ChapterMap.Garden.Paint),
        new("bg/chapter/10010", ChapterMap.IceCave.Paint),
        new("bg/chapter/20000", ChapterMap.Clockwork.Paint),
        new("bg/town", TownSquare.Paint),
        new("bg/town/map", TownMap.Paint, TownMap.Width, TownMap.Height),
        .. Buildings.Select((name, i) => new Backdrop($"bg/build/{1000 * (i + 1)}", c => Stage.Plot(c, name))),
        new("bg/tower", Stage.Tower),

        // Behind previews. The window shows its figure on the painted floor.
        new("bg/stage/package", c => Stage.Show(c, "steel", feet: 1000, floor: 400)),
        new("bg/stage/reward-hero", c => Stage.Show(c, "gold", feet: 1480, floor: 600)),
        new("bg/stage/hero", c => Stage.Show(c, "blue", feet: 1282)),
        new("bg/stage/player", c => Stage.Show(c, "wind", feet: 1180, floor: 480)),
        new("bg/stage/artifact", Growth.Time),
        .. Elements.Select((tone, i) => new Backdrop($"bg/stage/element/{i + 1}", c => Stage.Show(c, tone, feet: 1400))),
        new("bg/stage/skin", c => Stage.Show(c, "divine", feet: 1400)),
        new("bg/stage/pet", c => Stage.Show(c, "fine", feet: 1180)),
        new("bg/stage/chest-a", c => Stage.Show(c, "rare", feet: 1960, floor: 640, light: 620)),
        new("bg/stage/chest-b", c => Stage.Show(c, "legendary", feet: 1960, floor: 640, light: 620)),
        new("bg/stage/chest-c", c => Stage.Show(c, "fine", feet: 1960, floor: 640, light: 620)),
        new("bg/stage/chest-d", c => Stage.Show(c, "wind", feet: 1960, floor: 640, light: 620)),
        new("bg/stage/team", c => Stage.Show(c, "rare", feet: 1282, floor: 620)),
        new("bg/stage/peak", c => Stage.Show(c, "legendary", feet: 1282, floor: 620)),

        new("bg/growth/tree", Growth.Tree),
        .. Growth.Veins.Select((vein, i) => new Backdrop($"bg/growth/vein/{i + 1}", c => Growth.Vein(c, vein), Width, Growth.VeinsHeight)),
        new("bg/growth/temple", Growth.Temple),
        new("bg/growth/temple/statue", c => Growth.Sanctuary(c, "gold", feet: 1240)),
        .. Elements.Select(tone => new Backdrop($"bg/growth/temple/{tone}", c => Growth.Sanctuary(c, tone, feet: 1010))),
        new("bg/growth/tree-card", Growth.TreeCard, Growth.CardWidth, Growth.CardHeight, Scale: 0.75f),
        new("bg/growth/time-card", Growth.TimeCard, Growth.CardWidth, Growth.CardHeight, Scale: 0.75f),
        new("bg/growth/temple-card", Growth.TempleCard, Growth.CardWidth, Growth.CardHeight, Scale: 0.75f),

        new("bg/event/summer", Beach.Paint),
        new("bg/event/halloween", Festival.Halloween.Paint),
        new("bg/event/christmas", Festival.Christmas.Paint),
        new("bg/event/new-year", Festival.NewYear.Paint),
        new("bg/event/spring-day", Festival.SpringDay.Paint),
        new("bg/event/spring-festival", Festival.SpringFestival.Paint),
        new("bg/event/anniversary", Festival.Anniversary.Paint),
        new("bg/event/valentines", Festival.Valentines.Paint),
        new("bg/event/moon", Festival.Moon.Paint),

        // Behind figures on the pages of events.
        new("bg/event/summer/stage", Beach.Stage),
        new("bg/event/halloween/stage", Festival.Halloween.Stage.Paint),
        new("bg/event/halloween/endless", FestivalPlaces.Graveyard.Paint),
        new("bg/event/halloween/skin", OutfitBackdrops.Tent),
        new("bg/event/christmas/stage", Festival.Christmas.Stage.Paint),
        new("bg/event/christmas/endless", FestivalPlaces.Village.Paint),
        new("bg/event/christmas/skin", OutfitBackdrops.Workshop),
        new("bg/event/new-year/stage", Festival.NewYear.Stage.Paint),
        new("bg/event/spring-day/stage", Festival.SpringDay.Stage.Paint),
        new("bg/event/spring-festival/stage", FestivalPlaces.Gate.Paint),
        new("bg/event/spring-festival/skin", Festival.SpringFestival.Stage.Paint),
        new("bg/event/anniversary/stage", Festival.Anniversary.Stage.Paint),
        new("bg/event/valentines/stage", FestivalPlaces.Garden.Paint),

        new("bg/event/camp", Festival.Camp.Paint),
        new("bg/event/clearing", Festival.Clearing.Paint),
        new("bg/event/fair", Fairground.Paint),
        new("bg/event/lucky-spin", c => Stage.Show(c, "epic", feet: 1500, floor: 0)),
        new("bg/event/wheel", PrizeWheel.Paint, PrizeWheel.Size, PrizeWheel.Size, Scale: 0.75f),
        new("bg/event/wheel-pointer", PrizeWheel.Pointer, PrizeWheel.PointerWidth, PrizeWheel.PointerHeight, Scale: 1),
        new("bg/event/lamps", LampBoard.PaintLitLamps, LampBoard.Size, LampBoard.Size, Scale: 0.75f),
        .. GameEvents.All.Where(gameEvent => gameEvent.DrawCode != 0).Select(BoardOf),
        new("bg/event/card", PlayingCard.Paint, PlayingCard.Width, PlayingCard.Height, Scale: 0.75f),
        new("bg/event/seven-days", c => Stage.Show(c, "ice", feet: 900, floor: 420)),
        new("bg/event/first-purchase", c => Stage.Show(c, "fire", feet: 1560, floor: 640)),
        new("bg/event/offers", c => Stage.Show(c, "blue", feet: 620, floor: 0)),
        new("bg/event/pass", c => Stage.Bust(c, "blue", "volt", edge: 820)),
        new("bg/event/growth", c => Stage.Bust(c, "green", "thistle", edge: 820)),
        new("bg/event/fund", c => Stage.Bust(c, "wind", "kite", edge: 760)),
        new("bg/event/vault", c => Stage.Show(c, "gold", feet: 900, floor: 420)),

        Frame("icon/frame/1", "steel"),
        Frame("icon/frame/2", "blue"),
        Frame("icon/frame/3", "epic", hasStuds: true),
        Frame("icon/frame/4", "gold", hasStuds: true, hasCrest: true),
        Frame($"icon/item/{ItemIds.Frames}", "epic", hasStuds: true),
        Frame($"icon/item/{ItemIds.Frames + 1}", "gold", hasStuds: true, hasCrest: true),

        .. Modes.Select(mode => new Backdrop($"bg/mode/{mode.Name}", mode.Card.Paint, mode.Card.Width, Card.Height, 1)),
        .. Banners.Select(banner => new Backdrop($"bg/banner/{banner.Name}", banner.Card.Paint, banner.Card.Width, Card.Height, 1)),
    ];

    /// <summary>
    /// Makes a square picture at one pixel per unit. The caller gives the full address, since
    /// frames appear both under icon/frame and as items under icon/item. The two items repeat the
    /// tone and ornaments of frames 3 and 4: epic with studs, and gold with studs and crest.
    /// Whoever changes one of these rows must change its twin as well, or the item will no longer
    /// look like the frame.
    /// </summary>
    private static Backdrop Frame(string address, string tone, bool hasStuds = false, bool hasCrest = false) =>
        new(address, c => AvatarFrame.Paint(c, tone, hasStuds, hasCrest), AvatarFrame.Size, AvatarFrame.Size, Scale: 1);

    /// <summary>
    /// Called for the events whose DrawCode is not 0; the others get no board. The address ends in
    /// the event's name, so renaming an event moves its picture, and two such events must not share
    /// a name. The size and scale equal those of bg/event/lamps, which gives a lamp the same pixel
    /// position in both pictures if it has the same canvas position. Change the two rows together.
    /// </summary>
    private static Backdrop BoardOf(GameEvent gameEvent) =>
        new($"bg/event/board/{gameEvent.Name}", c => LampBoard.Paint(c, gameEvent.Tone), LampBoard.Size, LampBoard.Size, Scale: 0.75f);

    /// <summary>
    /// The name becomes the end of the address under bg/mode and is independent of the tone: the
    /// mode gold has a card in leather. Figures after the first leave out the argument names but
    /// keep their order, so the pilfer stands at X 790, Y 264 with scale 170. With a width of 1376
    /// the middle is at 688, and the figures here stand to the right of it. All reads the width
    /// back from the card, so the canvas follows when the initializer changes.
    /// </summary>
    private static (string Name, Card Card)[] Modes =>
    [
        ("gold", new Card("leather", [new("hoard", X: 1030, Y: 262, Scale: 110), new("pilfer", 790, 264, 170)]) { Width = ModeWidth }),
        ("endless", new Card("ice", [new("gate", X: 1040, Y: 262, Scale: 62), new("gale", 840, 264, 112)]) { Width = ModeWidth }),
        ("tower", new Card("epic", [new("tower", X: 1040, Y: 262, Scale: 58), new("volt", 840, 264, 112)]) { Width = ModeWidth }),
        ("boss", new Card("red", [new("drake", X: 960, Y: 264, Scale: 78)]) { Width = ModeWidth }),
        ("team", new Card("green", [new("ember", X: 960, Y: 258, Scale: 112), new("frost", 800, 264, 112), new("thistle", 1120, 264, 112)])
        {
            Width = ModeWidth,
        }),
        ("arena", new Card("blue", [new("arena", X: 960, Y: 250, Scale: 80)]) { Width = ModeWidth }),
        ("idle", new Card("wind", [new("camp", X: 1030, Y: 258, Scale: 66), new("kite", 830, 264, 112)]) { Width = ModeWidth }),
    ];

    /// <summary>
    /// Addresses under bg/banner come from the names, so the order of these rows is free, unlike
    /// that of Elements or Buildings. The cards are 592 wide, drawn at one pixel per unit, and hold
    /// two figures: the first at X 170 to 200, the second at 420 to 460, on either side of the
    /// middle at 296. Scales are chosen for each card: the hoard has 60 here but 110 on the wider
    /// card of the mode gold. The figure 1001 is a name like the others, not a number.
    /// </summary>
    private static (string Name, Card Card)[] Banners =>
    [
        ("equip-pack", new Card("epic", [new("ember", X: 190, Y: 264, Scale: 118), new("hoard", 430, 250, 60)]) { Width = OfferWidth }),
        ("legend-pack", new Card("legendary", [new("kite", X: 170, Y: 264, Scale: 118), new("zephyr", 420, 264, 112)]) { Width = OfferWidth }),
        ("mystic-box", new Card("rare", [new("drake", X: 200, Y: 262, Scale: 66), new("hoard", 460, 250, 60)]) { Width = OfferWidth }),
        ("mystic-pack", new Card("divine", [new("thistle", X: 180, Y: 264, Scale: 112), new("fox", 420, 258, 150)]) { Width = OfferWidth }),
        ("lucky-spin", new Card("gold", [new("1001", X: 180, Y: 264, Scale: 112), new("cat", 420, 258, 150)]) { Width = OfferWidth }),
        ("chapter-invest", new Card("green", [new("gale", X: 180, Y: 264, Scale: 112), new("signpost", 420, 250, 110)]) { Width = OfferWidth }),
    ];
}
