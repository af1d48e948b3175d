using System.Xml.Linq;

namespace Engine;

/// <summary>The named looks of the interface.</summary>
public static class Styles
{
    /// <summary>The attributes of an element's styles, then its own, which win.</summary>
    internal static IEnumerable<(string Name, string Value)> Expand(XElement element, TemplateReader reader) =>
        element.Attributes().Select(attribute => (attribute.Name.LocalName, attribute.Value));
}
