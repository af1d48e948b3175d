using System.Text;

namespace Engine;

/// <summary>How a kind of content becomes what the game asks for.</summary>
/// <param name="Read">Runs in the background and touches nothing of the scene.</param>
/// <param name="Make">Makes the result of what was read, on the main thread: for everything that consists of scene objects.</param>
/// <param name="Release">Nobody holds the result any more.</param>
public sealed record ContentReader(
    Func<ContentFile, object> Read, Func<ContentFile, object, object?>? Make = null, Action<object>? Release = null)
{
    public static readonly Dictionary<string, ContentReader> Of = new()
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
        ["sound"] = new(SoundClip.Of, (_, clip) => ((SoundClip)clip).ToTemplate()),
        ["mixer"] = new(_ => SoundMixer.Main),
    };

    private static string ReadText(ContentFile file) => Encoding.UTF8.GetString(file.Read());

    private static SceneObject? MakeTemplate(ContentFile file, object text)
    {
        var (template, faults) = TemplateReader.Read(file.Entry.File, (string)text, file.Entry.Address.Contains('/') ? null : file.Entry.Address);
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
