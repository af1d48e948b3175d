using System.Text;

namespace Engine;

/// <summary>Makes objects of the game from the files of one kind of content.</summary>
/// <param name="Read">Reads the file. It runs in the background and must not touch the scene.</param>
/// <param name="Make">Makes the result from what was read. It runs on the main thread, as everything that creates scene objects must.</param>
/// <param name="Release">Frees the result when it is no longer used.</param>
public sealed record ContentReader(
    Func<ContentFile, object> Read, Func<ContentFile, object, object?>? Make = null, Action<object>? Release = null)
{
    /// <summary>The reader for each kind that the manifest names.</summary>
    public static readonly Dictionary<string, ContentReader> ByKind = new()
    {
        ["data"] = new(file => file.Read()),
        ["template"] = new(ReadText, MakeTemplate),
        ["scene"] = new(ReadText, MakeTemplate),
        ["sprite"] = new(file => Sprite.Read(file.Read()), Release: sprite => ((Sprite)sprite).Release()),
        ["icon"] = new(file => Sprite.Icon(file.Entry.Icon!)),
        ["font"] = new(file => file.Read()),
        ["model"] = new(file => ModelReader.Read(file.Read()), MakeModel,
            template => ((SceneObject)template).Get<ModelRenderer>()!.Model.Release()),
        ["texture"] = new(file => PictureFile.Read(file, repeats: true), Release: ReleasePicture),
        ["material"] = new(MaterialFile.Read),
        ["tree"] = new(ReadText, (file, text) => TreeAsset.Load(file.Entry.File, (string)text)),
        ["curve"] = new(file => AnimCurve.Parse(file.Read())),
        ["sound"] = new(SoundClip.FromFile, (_, clip) => ((SoundClip)clip).ToTemplate()),
        ["mixer"] = new(_ => SoundMixer.Main),
    };

    private static string ReadText(ContentFile file) => Encoding.UTF8.GetString(file.Read());

    private static SceneObject? MakeTemplate(ContentFile file, object text)
    {
        // The address of a window or cell is the name of its class. All other addresses contain a slash.
        var owner = file.Entry.Address.Contains('/') ? null : file.Entry.Address;
        var (template, faults) = TemplateReader.Read(file.Entry.File, (string)text, owner);
        foreach (var fault in faults) Log.Error(fault.ToString());
        return template;
    }

    private static SceneObject MakeModel(ContentFile file, object model)
    {
        AnimationStates.Load();
        return ModelReader.MakeTemplate(Path.GetFileName(file.Entry.Address), (Model)model);
    }

    private static void ReleasePicture(object picture) => ((Picture)picture).Release();
}
