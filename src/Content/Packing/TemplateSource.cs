using System.Xml;
using System.Xml.Linq;

namespace Content;

/// <summary>Reads from an XML file what the packer has to know about it.</summary>
internal static class TemplateSource
{
    public static XElement? Read(string file, byte[] bytes, Action<string, string> fault)
    {
        try
        {
            return XDocument.Load(new MemoryStream(bytes)).Root;
        }
        catch (XmlException exception)
        {
            fault($"{file}({exception.LineNumber})", exception.Message);
            return null;
        }
    }

    public static string KindOf(XElement root) => root.Name.LocalName switch
    {
        "Scene" => "scene",
        "Material" => "material",
        _ => "template",
    };

    /// <summary>Returns the addresses of the cells that the file uses, and of the pictures for ground and sky.</summary>
    public static string[]? UsesOf(XElement root)
    {
        var cells = root.Descendants("Use").Select(use => (string?)use.Attribute("cell") ?? "");
        var pictures = root.Descendants().Where(element => element.Name.LocalName is "Sky" or "Ground")
            .Select(element => (string?)element.Attribute("picture") ?? "");
        var uses = cells.Concat(pictures).Distinct().Order(StringComparer.Ordinal).ToArray();
        return uses is [] ? null : uses;
    }
}
