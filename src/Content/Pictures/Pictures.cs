using System.Xml.Linq;
using Data;
using Engine;
using SkiaSharp;

namespace Content;

/// <summary>Packs all pictures: photographs of 3D figures, and the painted backdrops that show such figures.</summary>
public static class Pictures
{
    /// <summary>How figures are photographed: heroes from the front, small animals, monsters, buildings and chests from a little above.</summary>
    private static readonly PhotoSettings
        Face = new("Face", PixelsPerMetre: 180, Frame: new SquareFrame(Middle: new Vector2(0, 1.23f), Size: 1.36f)),
        Front = new(PixelsPerMetre: 300),
        Small = new(Yaw: 14, Pitch: 20, PixelsPerMetre: 220),
        Large = new(Yaw: 14, Pitch: 20, PixelsPerMetre: 90),
        House = new(Yaw: -24, Pitch: 34, PixelsPerMetre: 110),
        Temple = new(Yaw: 0, Pitch: 24, PixelsPerMetre: 160),
        Chest = new("Idle", Yaw: -24, Pitch: 20, PixelsPerMetre: 220);

    /// <summary>Tasks that compress and pack pictures while the next ones are being taken.</summary>
    private static readonly List<Task> PackingTasks = [];

    /// <summary>Hash of the interface's colour tones. Many pictures use them and are made again when one changes. Other styles do not matter.</summary>
    private static int tonesHash;

    public static void Pack(PackOutput output)
    {
        ContentStore.Open();
        PackingTasks.Clear();
        tonesHash = NameHash.Of(string.Concat(XDocument.Load(new MemoryStream(output.Read("styles"))).Descendants("Tone")));
        using var photographer = new Photographer(output.Read);
        try
        {
            PackAll(output, photographer);
        }
        finally
        {
            Task.WaitAll(PackingTasks);
        }
    }

    private static void PackAll(PackOutput output, Photographer photographer)
    {
        foreach (var figure in Roster.Figures) PackFigure(output, photographer, figure);
        PackTown(output, photographer);
        foreach (var (i, (hero, item)) in Heroes.Portraits.Index())
        {
            var figure = Roster.Find($"{hero}");
            Add(output, photographer, $"icon/avatar/{i + 1}", figure, Face);
            Add(output, photographer, $"icon/avatar/{i + 1}/figure", figure, Front with { PixelsPerMetre = 220 }, picture => picture.Centred());
            var hasOwnItem = item > 0 && item != hero;
            if (hasOwnItem) Add(output, photographer, $"icon/item/{item}", figure, Face);
        }
        Add(output, photographer, "bg/guide/regular", Roster.Find("Frost"), Front with { State = "Point", Yaw = 14 });
        Add(output, photographer, "bg/guide/alternative", Roster.Find("Thistle"), Front with { State = "Point", Yaw = 14 });
        Add(output, photographer, "bg/guide/hand", Roster.Find("glove"), Front with { Yaw = 8, Pitch = 4 });
        PackBackdrops(output, photographer);
        output.Add("icon/window", "data", "ico", AppIcon.IconFile());
    }

    /// <summary>Packs each building as an icon, and as it stands on the map of the town.</summary>
    private static void PackTown(PackOutput output, Photographer photographer)
    {
        const int margin = 150; // UIItemBuild.xml moves the pictures down by the same number
        for (var i = 0; i < Backdrops.Buildings.Length; i++)
        {
            var id = 1000 * (i + 1);
            var figure = Roster.Find(Backdrops.Buildings[i]);
            Add(output, photographer, $"icon/build/{id}", figure, House, picture => picture.Squared());
            Add(output, photographer, $"bg/plot/{id}", figure, House, picture => picture.Planted(margin));
        }
        Add(output, photographer, "bg/plot/scaffold", Roster.Find("scaffold"), House, picture => picture.Planted(margin));
    }

    /// <summary>Packs the pictures that a figure needs. Which ones depends on its group: heroes, pets, monsters and so on.</summary>
    private static void PackFigure(PackOutput output, Photographer photographer, Figure figure)
    {
        switch (figure.Address.Split('/'))
        {
            case [_, "hero", var id]:
                Add(output, photographer, $"icon/hero/{id}", figure, Face);
                Add(output, photographer, FragmentOf(id), figure, Face, picture => Fragment.Of(picture.Image, ToneOf(figure)));
                Add(output, photographer, $"icon/show/{id}", figure, Front, picture => picture.Centred());
                AddMoods(output, photographer, figure, id);
                break;
            case [_, "skin", var id]:
                Add(output, photographer, $"icon/skin/{id}", figure, Face);
                Add(output, photographer, $"icon/skinshow/{id}", figure, Front, picture => picture.Centred());
                AddMoods(output, photographer, figure, id);
                break;
            case [_, "pet", var id]:
                Add(output, photographer, $"icon/pet/{id}", figure, Small, picture => picture.Squared());
                Add(output, photographer, FragmentOf(id), figure, Small, picture => Fragment.Of(picture.Squared(), ToneOf(figure)));
                break;
            case [_, "fox" or "cat"]:
                Add(
                    output, photographer, $"icon/companion/{figure.Address.Split('/')[1]}", figure, Small with { PixelsPerMetre = 560 },
                    picture => picture.Squared());
                break;
            case [_, "brook" or "fair", ("bud" or "blade") and var player]:
                // What the player steers in a mini-game. The offer to revive shows this picture instead of a hero.
                Add(output, photographer, $"icon/fallen/{player}", figure, Front with { State = "Opened" }, picture => picture.Centred());
                break;
            case [_, "unit", ['3' or '4', ..] id]: // elites and bosses are large
                Add(output, photographer, $"icon/unit/{id}", figure, Large, picture => picture.Squared());
                break;
            case [_, "unit", var id]:
                Add(output, photographer, $"icon/unit/{id}", figure, Small, picture => picture.Squared());
                break;
            case [_, "temple", var id]:
                // TempleHallItem.xml moves the picture down by the same margin.
                Add(output, photographer, $"bg/temple/{id}", figure, Temple, picture => picture.Planted(margin: 110));
                break;
            case [_, "chest", var id]:
                Add(output, photographer, $"icon/chest/{id}", figure, Chest, picture => picture.Squared());
                Add(output, photographer, $"icon/chest/{id}-open", figure, Chest with { State = "Opened" }, picture => picture.Squared());
                break;
        }
    }

    /// <summary>Packs the cheering and the mourning hero, for the end of a battle.</summary>
    private static void AddMoods(PackOutput output, Photographer photographer, Figure figure, string id)
    {
        Add(
            output, photographer, $"icon/cheer/{id}", figure, Front with { State = "Cheer", Progress = 0.3f, PixelsPerMetre = 220 },
            picture => picture.Centred());
        Add(output, photographer, $"icon/mourn/{id}", figure, Front with { State = "Mourn", PixelsPerMetre = 220 }, picture => picture.Centred());
    }

    private static string FragmentOf(string id) => $"icon/item/{ItemIds.Fragment(int.Parse(id))}";

    private static string ToneOf(Figure figure) => figure.Element.ToString().ToLowerInvariant();

    /// <summary>Packs a picture of a figure. It is only taken again when the model or a tone of the interface has changed.</summary>
    private static void Add(
        PackOutput output, Photographer photographer, string address, Figure figure, PhotoSettings settings, Func<FigurePicture, SKImage>? arrange = null)
    {
        if (output.Keep(address, $"{output.HashOf(Models.ShowAddress(figure) ?? figure.Address)} {tonesHash}")) return;
        var picture = photographer.Take(figure, settings);
        var image = arrange?.Invoke(picture) ?? picture.Image;
        PackingTasks.Add(Task.Run(() => output.AddPicture(address, Encode(image))));
    }

    private static void PackBackdrops(PackOutput output, Photographer photographer)
    {
        var models = string.Concat(Roster.Figures.Select(figure => output.HashOf(figure.Address)[..8]));
        var missing = Backdrops.All.Where(backdrop => !output.Keep(backdrop.Address, $"{models} {tonesHash}")).ToList();
        if (missing.Count == 0) return;
        PictureStyle.Load();
        Figures.Prepare(photographer);
        Parallel.ForEach(missing, backdrop => output.AddPicture(backdrop.Address, Paint(backdrop)));
    }

    private static byte[] Paint(Backdrop backdrop)
    {
        var info = new SKImageInfo((int)(backdrop.Width * backdrop.Scale), (int)(backdrop.Height * backdrop.Scale), SKColorType.Rgba8888,
            SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(backdrop.Scale);
        backdrop.Paint(surface.Canvas);
        return Encode(surface.Snapshot());
    }

    private static byte[] Encode(SKImage image)
    {
        using (image)
        {
            using var pixels = image.PeekPixels();
            return Png.Encode(pixels);
        }
    }
}
