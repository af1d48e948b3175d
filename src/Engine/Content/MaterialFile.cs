/*
 * Turns the XML root's attributes into a Material: one picks the shader, one sets blending, and
 * the rest become vectors stored under hashed names.
 */
using System.Globalization;
using System.Xml.Linq;

namespace Engine;

/// <summary>Reads materials such as &lt;Material shader="ui-fade" fade="1"/&gt;: a shader and its values.</summary>
internal static class MaterialFile
{
    public static Material Read(ContentFile file)
    {
        var root = XDocument.Load(new MemoryStream(file.Read())).Root!;
        // Dashes and case are ignored, so "ui-fade" matches a member UiFade; a missing attribute
        // fails like an unknown name.
        if (!Enum.TryParse<Shader>(((string?)root.Attribute("shader"))?.Replace("-", ""), ignoreCase: true, out var shader))
            throw new InvalidDataException($"There is no shader '{root.Attribute("shader")?.Value}'.");
        var material = new Material(shader) { Additive = (bool?)root.Attribute("additive") ?? false };
        foreach (var value in root.Attributes().Where(attribute => attribute.Name.LocalName is not ("shader" or "additive")))
            material.Values[NameHash.Of(value.Name.LocalName)] = Parse(value.Value);
        return material;
    }

    private static Vector4 Parse(string text)
    {
        // Colours are tried first, so only other text must be numeric.
        if (Colours.TryParse(text, out var colour)) return colour;
        var numbers = text.Split(',').Select(number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray();
        // "0.5" fills all four components, while "1,2" gives (1, 2, 0, 0).
        if (numbers.Length == 1) return new Vector4(numbers[0]);
        return new Vector4(numbers[0], numbers[1], numbers.ElementAtOrDefault(2), numbers.ElementAtOrDefault(3));
    }
}
